-- After a lost connection the client connects again by itself. It is logged in again here, as the player logged in.

local reconnect = {}
local login

local function again()
  if not login then return end
  local model = ModelManager.GetModel("LoginModel")
  local function enter()
    model:RemoveOnceObserver("LoginFailed")
    model:DoRawEnter()
  end
  local function fail(message)
    model:RemoveOnceObserver("LoginSucceed")
    model:NotifyAnObserver("EnterFailed", message)
  end
  model:RemoveOnceObserver("LoginSucceed")
  model:RemoveOnceObserver("LoginFailed")
  model:AddOnceObserver("LoginSucceed", enter)
  model:AddOnceObserver("LoginFailed", fail)
  -- The account may have got another name or password since.
  login.userName, login.passWord = model.LoginAccount.username, model.LoginAccount.password
  network.send(99, 1, login)
end

function reconnect.start()
  network.onrequest("99-1", function(arguments) login = arguments end)
  listen("ReconnectLogin", again)
end

return reconnect
