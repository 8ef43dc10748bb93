/*
 * Checks that engine::Settings keeps its numbers through kills, damaged files, a full disk and
 * missing rights. A test prepares the folder by hand, lets one object read or flush, and reads the
 * result through a fresh object, which knows only what was stored. Beside the file, settings.new
 * is where the next state is written, and settings.damaged1 and so on keep damaged files. An entry
 * is a line with a name and a number, and a whole file closes with the line "end".
 */
#include "engine/device/DataFolder.hpp"
#include "engine/device/Settings.hpp"
#include "tests/Player.hpp"

#include <sys/fsuid.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <fstream>

class Settings : public GameTest {
protected:
    std::filesystem::path file = home / "settings";

    // The stream is a temporary that closes with the statement, so the text is in the file before
    // a Settings object reads it.
    void write(const std::string& text) const { std::ofstream{file} << text; }
    [[nodiscard]] static std::string text(const std::filesystem::path& path) {
        std::ifstream input{path};
        // Takes the bytes as they are, white space included; a file that can't be opened gives an
        // empty text.
        return {std::istreambuf_iterator{input}, {}};
    }
};

TEST_F(Settings, outliveTheProgram) {
    engine::Settings settings{file};
    EXPECT_EQ(settings.get("level"), 0);
    settings.set("level", 12);
    settings.set("level12", 3);
    settings.flush();
    EXPECT_EQ(engine::Settings{file}.get("level"), 12);
    EXPECT_EQ(engine::Settings{file}.get("level12"), 3);
}

// Both entries are always written together, so no kill may part them.
TEST_F(Settings, surviveAKillInTheMiddleOfAWrite) {
    int last = 0;
    for (unsigned round = 0; round < 50; ++round) {
        const pid_t writer = fork();
        if (writer == 0) {
            engine::Settings settings{file};
            // Starts above what the last round left, so that the parent can tell new values from
            // old ones. The loop has no end, which keeps the child from running on into the other
            // tests.
            for (int value = last + 1;; ++value) {
                settings.set("first", value);
                settings.set("second", value);
                settings.flush();
            }
        }
        while (engine::Settings{file}.get("first") == last) {
            usleep(100); // until it has stored something
        }
        // Kills a little later in each round, from 0 up to 1813 microseconds, to meet the writer
        // at different points.
        usleep(37 * round);
        kill(writer, SIGKILL);
        // Once the child is reaped, nothing writes any more and the checks see its final state.
        waitpid(writer, nullptr, 0);
        const engine::Settings settings{file};
        EXPECT_EQ(settings.get("first"), settings.get("second"));
        EXPECT_GT(settings.get("first"), last);
        last = settings.get("first");
    }
    EXPECT_FALSE(std::filesystem::exists(home / "settings.damaged1"));
}

TEST_F(Settings, setADamagedFileAsideAndKeepWhatItStillTells) {
    // The second text lacks nothing but its closing line, and that alone makes it damaged.
    for (const std::string damaged :
         {"level 7\nlevel1 3\nlev", "level 7\nlevel1 3\n", "level 7\nlevel1 3\nlevel2 x\nend\n",
          "\x01\x02\xff level\nlevel 7\nlevel1 3\nend\n"}) {
        // Frees the number 1 for each round. The copy of the last round stays, so the nonsense
        // below becomes number 2.
        std::filesystem::remove_all(home / "settings.damaged1");
        write(damaged);
        EXPECT_EQ(engine::Settings{file}.get("level"), 7);
        EXPECT_EQ(text(home / "settings.damaged1"), damaged);
        EXPECT_EQ(engine::Settings{file}.get("level1"), 3);
    }
    write("nonsense");
    EXPECT_EQ(engine::Settings{file}.get("level"), 0);
    EXPECT_EQ(text(home / "settings.damaged2"), "nonsense") << "the first one stays";
}

TEST_F(Settings, goOnWhereADamagedFileCanBeNeitherLinkedNorCopied) {
    std::filesystem::create_directory(file);
    engine::Settings settings{file};
    settings.set("level", 1);
    settings.flush();
    EXPECT_EQ(engine::Settings{file}.get("level"), 1);
    EXPECT_TRUE(std::filesystem::is_directory(home / "settings.damaged1"));
}

TEST_F(Settings, makeNoCopiesOfADamagedFileWhileTheDiskIsFull) {
    write("level 7\nlev");
    // Whatever is written through this link fails for want of space.
    std::filesystem::create_symlink("/dev/full", home / "settings.new");
    EXPECT_EQ(engine::Settings{file}.get("level"), 7);
    EXPECT_FALSE(std::filesystem::exists(home / "settings.damaged1"));
}

TEST_F(Settings, leaveAFileAloneThatCantBeOpenedJustNow) {
    using std::filesystem::perms;
    write("level 7\nend\n");
    // The folder is open to everyone, so that the file alone refuses. Its rights shut out the
    // owner too, for runs without root, where setfsuid can't change the user.
    permissions(home, perms::all);
    permissions(file, perms::none);
    testing::internal::CaptureStderr();
    constexpr uid_t nobody = 65534; // root may open anything
    setfsuid(nobody);
    engine::Settings settings{file};
    setfsuid(getuid());
    EXPECT_NE(testing::internal::GetCapturedStderr().find("Permission denied"), std::string::npos);

    permissions(file, perms::owner_all);
    // This object couldn't read the old state, so its flush must not replace the 7, although the
    // file is accessible again.
    settings.set("level", 1);
    settings.flush();
    EXPECT_EQ(engine::Settings{file}.get("level"), 7);
}

TEST_F(Settings, keepTheOldStateWhenTheNewOneCantBeStored) {
    write("level 7\nend\n");
    std::filesystem::create_directory(
        home / "settings.new"); // nothing can be written there, not even by root
    engine::Settings settings{file};
    settings.set("level", 8);
    settings.flush();
    EXPECT_EQ(settings.get("level"), 8);
    EXPECT_EQ(engine::Settings{file}.get("level"), 7);
    std::filesystem::remove(home / "settings.new");
    // Nothing was set since the failed flush, so the 8 must have remained due for storing.
    settings.flush();
    EXPECT_EQ(engine::Settings{file}.get("level"), 8);
}

TEST_F(Settings, belongToOneProgramAtATime) {
    // Asking also takes the lock and keeps it, so the two calls answer differently.
    EXPECT_FALSE(engine::isPlayedElsewhere("Gangway"));
    EXPECT_TRUE(engine::isPlayedElsewhere("Gangway"))
        << "a second lock, as another process would ask for";
}
