-- Small screens that the client leaves to scripts: the resource bar at the top of a screen, and the help text.

local screens = {}

local function find(name)
  return LuaHelper.GetAssetManager():LoadAtControls(name)
end

local function showbar(parent, depth, y, order, kind, bid, id, num)
  local bar = find("SubUserInfo"):Make(parent, "SubUserInfo")
  bar.Position = Vector2(0, y)
  local panel, controller = bar:Get("Panel"), bar:Get("SubUserInfoController")
  panel.Depth, panel.Order = depth, order
  controller.mDepth, controller.mSortingOrder = depth, order
  controller.mType, controller.mBid, controller.mId, controller.mNum = kind or 0, bid or 0, id or 0, num or 0
  SubUserInfoController.mInstance = controller
end

local function showhelp(_, text)
  local view = find("ExplainPopup"):Make(nil, "ExplainPopup"):Get("ExplainPopup")
  view.Data = text
  view:Open()
end

-- Without its template the client shows what it can by itself.
function screens.start()
  if SubUserInfoController and find("SubUserInfo") then SubUserInfoController.onShow = showbar end
  if ExplainPopup and find("ExplainPopup") then ExplainPopup.onShow = showhelp end
end

return screens
