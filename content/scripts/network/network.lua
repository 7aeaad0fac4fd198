-- Requests and replies of the pairs that stand in Protocal.

local json = require "cjson.safe"

network = {}

local handlers, listeners = {}, {}

function network.Initialize()
  SocketManager.onMessage = function(_, pair, payload, kind)
    local handler = handlers[pair]
    if handler then handler(kind == 1 and json.decode(payload) or payload) end
  end
  SocketManager.onRequest = function(key, arguments)
    local listener = listeners[key:match("^%d+%-(.*)$")]
    if listener then listener(totable(arguments)) end
  end
end

-- The reply as a table, or as a ByteBuffer when its delivery is 2.
function network.onreply(pair, handler) handlers[pair] = handler end

-- The arguments of every request that the client sends for this pair.
function network.onrequest(pair, listener) listeners[pair] = listener end

function network.send(module, command, arguments)
  SocketManager.GetInstance():LuaPushMessage(0, module, command, arguments or {})
end
