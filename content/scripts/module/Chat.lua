-- The chat of the client, with a way to the list of those whose messages the player doesn't want to read.

return {
  open = function(name)
    LuaHelper.GetPanelManager():LuaShow(name, function(screen)
      local button = screen:Find("Bottom/BlackList")
      button.Active = true
      button:Get("Button").Clicked:Add(function() ModuleManager.Show("Blackuser", screen, false) end)
    end)
  end,
}
