-- On each of a character's first days the notices open by themselves as soon as the town is there. The server marks the entry with
-- which that happens; the same mark names the picture that follows them.

local mark = 22
local notices = {}

function notices.start()
  routine.start(function()
    while isnil(ModuleManager.City) do routine.seconds(0.5) end
    routine.seconds(1)
    local user, screen = GlobalModel.GetUser(), ModuleManager.Current
    local marks = user.ext_icon
    if user.is_newer == 0 or #marks <= mark or marks[mark] == 0 then return end
    if isnil(screen) or screen.Name == "City" then ModuleManager.Show("NewBulletinBoard") end
  end)
end

return notices
