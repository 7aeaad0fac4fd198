-- What washing has rolled into a hero's equipment. Rates don't raise it.

herohelper = {}

function herohelper.calculateattribute(hero)
  local hp, attack, physical, magic = 0, 0, 0, 0
  local worn = ModelManager.GetModel("GlobalModel"):GetEquipsByHPos(hero.hpos)
  for i = 0, #worn - 1 do
    local rolled = worn[i].property_add
    if rolled then
      hp, attack = hp + rolled.hp_area, attack + rolled.attack_area
      physical, magic = physical + rolled.phy_def, magic + rolled.mag_def
    end
  end
  return { [1001] = hp, [1002] = attack, [1006] = physical, [1007] = magic }
end

return herohelper
