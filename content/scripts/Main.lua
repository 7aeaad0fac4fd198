-- The first script. The client calls Main once, before it reads the tables below and runs Game.

require "ModuleName"
require "LuaMessageEvent"
require "Protocal"
require "network"
require "herohelper"
require "languagemanager"

function Main()
  Config.IsHideNewModules = false
  require("reconnect").start()
end
