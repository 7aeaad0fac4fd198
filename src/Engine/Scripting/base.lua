-- Runs first in every state. It takes out what downloaded scripts must not have, makes the client's classes
-- look like tables and objects of scripts, and adds what scripts need besides the language itself.
-- `client` holds functions of the client. They never raise: they give one result, or nil and a message.
local client = ...
local error, type, tostring, tonumber, rawget, rawset = error, type, tostring, tonumber, rawget, rawset
local setmetatable, xpcall, traceback = setmetatable, xpcall, debug.traceback

local function trace(message)
  return traceback(tostring(message), 1)
end

-- A client function as scripts call it: its failure is an error at the place of the call.
local function open(call)
  return function(...)
    local result, failure = call(...)
    if failure then error(failure, 2) end
    return result
  end
end

-- Classes and objects. What a class has is asked from the client once for each name.

local function learn(class, name, static, methods, getters, setters)
  local kind, first, second = client.member(class, name, static)
  if kind == "call" then
    rawset(methods, name, open(first))
  elseif kind == "constant" then
    rawset(methods, name, first)
  elseif kind == "value" then
    getters[name], setters[name] = first, second
  else
    if first then error(first, 0) end
    getters[name], setters[name] = false, false
  end
  return rawget(methods, name)
end

local function makeclass(class, name)
  local methods, getters, setters = {}, {}, {}
  local construct
  return setmetatable(methods, {
    __index = function(_, key)
      local get = getters[key]
      if get == nil then
        local method = learn(class, key, true, methods, getters, setters)
        if method ~= nil then return method end
        get = getters[key]
      end
      if get then
        local value, failure = get()
        if failure then error(failure, 2) end
        return value
      end
    end,
    __newindex = function(_, key, value)
      if setters[key] == nil then learn(class, key, true, methods, getters, setters) end
      local set = setters[key]
      if not set then error(name .. " has no " .. tostring(key) .. " that can be set", 2) end
      local _, failure = set(value)
      if failure then error(failure, 2) end
    end,
    __call = function(_, ...)
      if not construct then
        local kind, new = client.member(class, ".new", true)
        construct = kind and new
        if not construct then error(name .. " cannot be made by scripts", 2) end
      end
      local object, failure = construct(...)
      if failure then error(failure, 2) end
      return object
    end,
    __tostring = function() return name end,
    __metatable = false,
  })
end

-- The collector may run while the client pushes a value on a stack that is almost full, and an error in a finaliser would end
-- the process. So this one needs next to no room, and the client looks here later.
local dropped = client.dropped
local function drop(object) dropped[object] = true end

local function makemetatable(class, name)
  local methods, getters, setters = {}, {}, {}
  local item, setitem = client.item, client.setitem
  return {
    __index = function(self, key)
      local method = methods[key]
      if method ~= nil then return method end
      local get = getters[key]
      if get == nil and type(key) == "string" then
        method = learn(class, key, false, methods, getters, setters)
        if method ~= nil then return method end
        get = getters[key]
      end
      local value, failure
      if get then value, failure = get(self) else value, failure = item(self, key) end
      if failure then error(failure, 2) end
      return value
    end,
    __newindex = function(self, key, value)
      if setters[key] == nil and type(key) == "string" then learn(class, key, false, methods, getters, setters) end
      local set, failure, _ = setters[key]
      if set then _, failure = set(self, value) else _, failure = setitem(self, key, value) end
      if failure then error(failure, 2) end
    end,
    __call = open(client.invoke),
    __len = open(client.count),
    __tostring = open(client.text),
    __gc = drop,
    __metatable = false,
  }
end

setmetatable(_G, {
  __index = function(_, name)
    local class, failure = client.class(name)
    if failure then error(failure, 2) end
    if class then rawset(_G, name, class) end
    return class
  end,
  __metatable = false,
})

print = open(client.print)
isnil = open(client.isnil)         -- true for nil and for an object that was destroyed
totable = open(client.totable)     -- a copy of a list or map of the client
component = open(client.component) -- component(name, class): makes a component class of a table

-- More handlers for one field or event: handlers.add(SocketManager, "onStop", f).
handlers = { add = open(client.addhandler), remove = open(client.removehandler) }

-- Whole numbers beyond 2^53. They count, compare and print like numbers; results that a number can hold are numbers again.

local ffi = require "ffi"
local long, box = ffi.typeof("int64_t"), ffi.typeof("struct { const int64_t value; }")
local known = setmetatable({}, { __mode = "v" })

local function wide(bytes)
  local value = known[bytes]
  if not value then
    value = box()
    ffi.copy(value, bytes, 8)
    known[bytes] = value
  end
  return value
end

local function narrow(value)
  if ffi.istype(box, value) then return ffi.string(value, 8) end
  if ffi.istype(long, value) then return ffi.string(box(value), 8) end
end

local function rough(value)
  return ffi.istype(box, value) and tonumber(value.value) or tonumber(value)
end

local function exact(value)
  return ffi.istype(box, value) and value.value or long(value)
end

local function iswhole(value)
  return type(value) == "cdata" or value % 1 == 0
end

local function exactly(operate)
  return function(left, right)
    local estimate = operate(rough(left), rough(right))
    if not (estimate > -2^63 and estimate < 2^63 and iswhole(left) and iswhole(right)) then return estimate end
    local result = operate(exact(left), exact(right))
    if result >= -2^53 and result <= 2^53 then return tonumber(result) end
    return wide(ffi.string(box(result), 8))
  end
end

local function digits(value)
  return ffi.istype(box, value) and tostring(value.value):sub(1, -3) or tostring(value)
end

local function isnumber(value)
  return type(value) == "number" or type(value) == "cdata"
end

ffi.metatype(box, {
  __add = exactly(function(left, right) return left + right end),
  __sub = exactly(function(left, right) return left - right end),
  __mul = exactly(function(left, right) return left * right end),
  __mod = exactly(function(left, right)
    local rest = left % right
    return rest ~= 0 and (rest < 0) ~= (right < 0) and rest + right or rest
  end),
  __div = function(left, right) return rough(left) / rough(right) end,
  __unm = function(value) return 0 - value end,
  __eq = function(left, right)
    return isnumber(left) and isnumber(right) and rough(left) == rough(right) and exact(left) == exact(right)
  end,
  __lt = function(left, right)
    if rough(left) ~= rough(right) then return rough(left) < rough(right) end
    return exact(left) < exact(right)
  end,
  __le = function(left, right)
    if rough(left) ~= rough(right) then return rough(left) < rough(right) end
    return exact(left) <= exact(right)
  end,
  __concat = function(left, right) return digits(left) .. digits(right) end,
  __tostring = digits,
})

int64 = open(client.int64)         -- int64("9007199254740993")

-- Events of every tick: looper.frame:add(function(seconds) end), and the same for looper.late and looper.fixed.

local function event()
  local listeners, self = {}, {}
  function self:add(listener)
    local longer = { unpack(listeners) }
    longer[#longer + 1] = listener
    listeners = longer
  end
  function self:remove(listener)
    local shorter, removed = {}, false
    for _, other in ipairs(listeners) do
      if other == listener and not removed then removed = true else shorter[#shorter + 1] = other end
    end
    listeners = shorter
  end
  local function raise(...)
    local current = listeners
    for i = 1, #current do
      local fine, failure = xpcall(current[i], trace, ...)
      if not fine then client.report(failure) end
    end
  end
  return self, raise
end

local frame, late, fixed
looper = {}
looper.frame, frame = event()
looper.late, late = event()
looper.fixed, fixed = event()

-- Work that spreads over ticks: routine.start(function() routine.seconds(2) ... end).

local routines, yield = {}, coroutine.yield

local function resume(work, ...)
  local fine, wait = coroutine.resume(work.thread, ...)
  if not fine then client.report(traceback(work.thread, tostring(wait))) end
  if not fine or coroutine.status(work.thread) == "dead" then
    work.thread = nil
  else
    work.left, work.ending = tonumber(wait) or 0, wait == "ending"
  end
end

local function advance(ending, elapsed)
  local count, kept = #routines, 0
  for i = 1, count do
    local work = routines[i]
    if work.thread and work.ending == ending then
      work.left = work.left - elapsed
      if work.left <= 1e-5 then resume(work) end
    end
  end
  for i = 1, #routines do
    local work = routines[i]
    routines[i] = nil
    if work.thread then
      kept = kept + 1
      routines[kept] = work
    end
  end
end

routine = {}

function routine.start(run, ...)   -- runs until its first wait now
  local work = { thread = coroutine.create(run) }
  resume(work, ...)
  if work.thread then routines[#routines + 1] = work end
  return work
end

function routine.stop(work) work.thread = nil end
function routine.frame() yield() end
function routine.ending() yield("ending") end
function routine.seconds(seconds) yield(seconds) end

-- Files come from the client alone, libraries of the system only under the names known here.

local loadlib, searchpath, libraries = package.loadlib, package.searchpath, package.cpath:gsub("^%./[^;]*;?", "")

function loadfile(name)
  local code, failure = client.file(name)
  if not code then return nil, failure or "there is no script " .. name end
  return loadstring(code, "@" .. name)
end

function dofile(name)
  return assert(loadfile(name))()
end

local function find(name)
  local code, failure = client.file((name:gsub("%.lua$", ""):gsub("%.", "/")))
  if not code then return "\n\t" .. (failure or "the client has no such script") end
  return assert(loadstring(code, "@" .. name))
end

for _, name in ipairs { "pb", "sproto.core", "protobuf.c", "lpeg", "socket.core" } do
  package.preload[name] = function(...)
    local file = searchpath(name, libraries)
    local start = file and loadlib(file, "luaopen_" .. name:gsub("%.", "_"))
    if not start then error("the library '" .. name .. "' is not installed on this system", 0) end
    return start(...)
  end
end

package.loaders = { package.loaders[1], find }
package.path, package.cpath, package.loadlib, package.searchpath = "", "", nil, nil
-- The libraries for foreign code, and one whose buffers give out raw addresses.
package.loaded.ffi, package.preload.ffi, package.preload["string.buffer"] = nil, nil, nil
os.execute, io.popen = nil, nil
-- With it scripts could write finalisers that fail.
newproxy = nil
-- The rest of this library reaches into closures, and so to what was taken out here.
debug = { traceback = traceback, getinfo = debug.getinfo }
package.loaded.debug = debug

package.loaded.cjson = { encode = open(client.encode), decode = open(client.decode), null = client.null() }
package.loaded["cjson.safe"] = { encode = client.encode, decode = client.decode, null = client.null() }

return trace, wide, narrow, makeclass, makemetatable, frame, late, fixed, advance
