-- Small screens that the client leaves to scripts: the resource bar at the top of a screen, and the help text.

local screens = {}

local function make(name, parent)
  local template = LuaHelper.GetAssetManager():LoadAtControls(name)
  return template and template:Make(parent, name)
end

local function showbar(parent, depth, y, order, kind, bid, id, num)
  local bar = make("SubUserInfo", parent)
  if not bar then return end
  bar.Position = Vector2(0, y)
  local panel, controller = bar:Get("Panel"), bar:Get("SubUserInfoController")
  panel.Depth, panel.Order = depth, order
  controller.mDepth, controller.mSortingOrder = depth, order
  controller.mType, controller.mBid, controller.mId, controller.mNum = kind or 0, bid or 0, id or 0, num or 0
  SubUserInfoController.mInstance = controller
end

local function showhelp(_, text)
  local popup = make("ExplainPopup")
  if not popup then return end
  local view = popup:Get("ExplainPopup")
  view.Data = text
  view:Open()
end

function screens.start()
  if SubUserInfoController then SubUserInfoController.onShow = showbar end
  if ExplainPopup then ExplainPopup.onShow = showhelp end
end

return screens
