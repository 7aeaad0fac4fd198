-- Texts of templates that name one by module and number instead of holding it.

local texts = {
  common = { "确定", "取消", "返回", "关闭", "提示", "领取", "前往" },
}

languagemanager = {}

function languagemanager.getlanguagebyid(module, index)
  return texts[module] and texts[module][index]
end
