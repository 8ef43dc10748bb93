<?xml version="1.0" encoding="UTF-8"?>
<tileset version="1.8" name="board" tilewidth="240" tileheight="240" tilecount="36" columns="6">
 <image source="board.png" width="1440" height="1440"/>
</tileset>
