-- Modules that scripts own. Their names stand in ModuleName; what each does stands in a file of the folder
-- "module" that is named like it and returns a table with the functions open and close, either of which may be missing.

Game = {}

local function call(name, step)
  local module = require(name)
  if module[step] then
    module[step](name)
    return true
  end
end

function Game.Initialize() end

-- In place of the client's own way of opening a module.
function Game.ModuleOpen(name)
  if not call(name, "open") then
    LuaHelper.GetPanelManager():LuaShow(name)
  end
end

function Game.ModuleClose(name)
  call(name, "close")
  LuaHelper.GetPanelManager():Close(name)
end

-- The tables are read, and the player's data is asked for next.
function Game.EnterGame()
  require("notices").start()
end
