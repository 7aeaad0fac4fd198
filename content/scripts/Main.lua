-- The first script. The client calls Main once, before it reads the tables below and runs Game.

require "ModuleName"
require "LuaMessageEvent"
require "Protocal"
require "network"
require "herohelper"
require "languagemanager"

function Main()
  Config.IsHideNewModules = false
  Config.ChargeRate = 10 -- VIP points for one unit of money
  require("reconnect").start()
end
