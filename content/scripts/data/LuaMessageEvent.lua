-- The events of the client that scripts hear: name = { number, owned }. With owned 1 the client's own observers
-- hear nothing of the event any more. Numbers must differ.

LuaMessageEvent = {
  ReconnectLogin = { 1, 0 },
}

-- Calls the function whenever one of these events was raised, at the end of that tick.
function listen(event, listener)
  LuaHelper.GetMessageManager():LuaAddListener(LuaMessageEvent[event][1], listener)
end
