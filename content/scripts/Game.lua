-- Modules that scripts own. Their names stand in ModuleName; what each does stands in a file of the folder
-- "module" that is named like it and returns a table with the functions open and close, either of which may be missing.

Game = {}

local function report(failure)
  Logger.LogError(debug.traceback(tostring(failure)))
end

-- True when the module has done it. A module whose file is missing or fails leaves it to the client.
local function call(name, step)
  return select(2, xpcall(function()
    local module = require(name)
    if module[step] then
      module[step](name)
      return true
    end
  end, report))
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
