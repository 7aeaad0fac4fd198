-- Runs first in every state. It takes out what downloaded scripts must not have, makes the client's classes
-- look like tables and objects of scripts, and adds what scripts need besides the language itself.
-- `client` holds functions of the client. They never raise: they give one result, or nil and a message.
local client = ...
local error, type, tostring, tonumber, rawget, rawset = error, type, tostring, tonumber, rawget, rawset
local setmetatable, xpcall, traceback = setmetatable, xpcall, debug.traceback
local never

local function trace(message)
  return traceback(tostring(message), 1)
end

-- A client function as scripts call it: its failure is an error at the place of the call, or passed on as a second result.
-- The client puts values on the stack of the script that calls it, and may call other scripts from there. An error raised
-- meanwhile for want of places would end the process. So the frame here is wide: a stack that is too full for the client
-- fails before it gets there, as an error of the script.
local function open(call, passes)
  return function(...)
    if never then
      local _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _,
        _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _, _
    end
    local first, second, third = call(...)
    if passes then return first, second, third end
    if second then error(second, 2) end
    if third ~= nil then return first, third end
    return first
  end
end

local member, classnamed, file, report = open(client.member, true), open(client.class), open(client.file, true), open(client.report)

-- Classes and objects. What a class has is asked from the client once for each name.

local function learn(class, name, static, methods, getters, setters)
  local kind, first, second = member(class, name, static)
  if kind == "call" then
    rawset(methods, name, open(first))
  elseif kind == "constant" then
    rawset(methods, name, first)
  elseif kind == "value" then
    getters[name], setters[name] = first and open(first), second and open(second)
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
      if get then return get() end
    end,
    __newindex = function(_, key, value)
      if setters[key] == nil then learn(class, key, true, methods, getters, setters) end
      local set = setters[key]
      if not set then error(name .. " has no " .. tostring(key) .. " that can be set", 2) end
      return set(value)
    end,
    __call = function(_, ...)
      if not construct then
        local kind, new = member(class, ".new", true)
        construct = kind and open(new)
        if not construct then error(name .. " cannot be made by scripts", 2) end
      end
      return construct(...)
    end,
    __tostring = function() return name end,
    __metatable = false,
  })
end

local function makemetatable(class, name)
  local methods, getters, setters = {}, {}, {}
  local item, setitem = open(client.item), open(client.setitem)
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
      if get then return get(self) end
      return item(self, key)
    end,
    __newindex = function(self, key, value)
      if setters[key] == nil and type(key) == "string" then learn(class, key, false, methods, getters, setters) end
      local set = setters[key]
      if set then return set(self, value) end
      return setitem(self, key, value)
    end,
    __call = open(client.invoke),
    __len = open(client.count),
    __tostring = open(client.text),
    __metatable = false,
  }
end

setmetatable(_G, {
  __index = function(_, name)
    local class = classnamed(name)
    if class then rawset(_G, name, class) end
    return class
  end,
  __metatable = false,
})

print = open(client.print)
isnil = open(client.isnil)         -- true for nil and for an object that was destroyed
totable = open(client.totable)     -- a copy of a list or map of the client
component = open(client.component) -- component(name, class): makes a component class of a table

-- More handlers for one field or event: handlers.add(RewardPopup, "onShow", f).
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
      if not fine then report(failure) end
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
  if not fine then report(traceback(work.thread, tostring(wait))) end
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

-- These run script functions from native code, which takes of the thread's own stack. Only the client knows its end, so it
-- is asked first: endless calls through them are errors of the script, too.

local room = open(client.room)

local function careful(call)
  return function(...)
    room()
    return call(...)
  end
end

string.gsub, string.format, table.sort = careful(string.gsub), careful(string.format), careful(table.sort)
load, require, _G.xpcall = careful(load), careful(require), careful(xpcall)

-- Each routine also has a whole script stack of its own, so only so many may run each other.
local create, continue, nested = coroutine.create, coroutine.resume, 0

local function leave(...)
  nested = nested - 1
  return ...
end

function coroutine.resume(...)
  room()
  if nested == 100 then return false, "too many routines run each other" end
  nested = nested + 1
  return leave(continue(...))
end

local function pass(fine, ...)
  if fine then return ... end
  error(..., 0)
end

function coroutine.wrap(run)
  local thread = create(run)
  return function(...) return pass(coroutine.resume(thread, ...)) end
end

-- Files come from the client alone, libraries of the system only under the names known here.

local loadlib, searchpath, libraries = package.loadlib, package.searchpath, package.cpath:gsub("^%./[^;]*;?", "")

-- Compiled code is not checked when it is loaded, so beside the client's files scripts load text only.
local compile, read = loadstring, load
function loadstring(code, name) return compile(code, name, "t") end
function load(code, name, _, ...) return read(code, name, "t", ...) end

function loadfile(name)
  local code, failure = file(name)
  if not code then return nil, failure or "there is no script " .. name end
  return compile(code, "@" .. name)
end

function dofile(name)
  return assert(loadfile(name))()
end

local function find(name)
  local code, failure = file((name:gsub("%.lua$", ""):gsub("%.", "/")))
  if not code then return "\n\t" .. (failure or "the client has no such script") end
  return assert(compile(code, "@" .. name))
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
os.execute, io.popen, io.tmpfile, os.tmpname = nil, nil, nil, nil

-- Files lie in the client's own folder.
local place = open(client.place)

local function placed(call)
  return function(name, ...)
    if type(name) == "string" then name = place(name) end
    return call(name, ...)
  end
end

io.open, io.lines, io.input, io.output, os.remove = placed(io.open), placed(io.lines), placed(io.input), placed(io.output), placed(os.remove)
local rename = os.rename
function os.rename(from, to) return rename(place(from), place(to)) end

-- Finalisers run in the middle of client code, so scripts have none of their own.
local metatable = getmetatable
newproxy = nil
function getmetatable(value)
  if type(value) ~= "userdata" then return metatable(value) end
end
-- The rest of this library reaches into closures, and so to what was taken out here.
debug = { traceback = traceback, getinfo = debug.getinfo }
package.loaded.debug = debug

package.loaded.cjson = { encode = open(client.encode), decode = open(client.decode), null = client.null() }
package.loaded["cjson.safe"] = { encode = open(client.encode, true), decode = open(client.decode, true), null = client.null() }

return trace, wide, narrow, makeclass, makemetatable, frame, late, fixed, advance
