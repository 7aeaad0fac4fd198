namespace Sixfold;

public partial class UIGoodsItemRenderer
{
    /// <summary>Another cell below an object.</summary>
    public static UIGoodsItemRenderer Make(SceneObject parent) => AssetManager.Instace.LoadAtControls("GoodsItemRenderer")!.Make(parent).Get<UIGoodsItemRenderer>()!;

    /// <summary>For cells and their lists whose <c>eventHandler</c> has nothing else to do than to tell about what was tapped.</summary>
    public static void ShowTapped(string type, object? data)
    {
        if (type == ITEM_CLICK)
            ShowItem(data);
    }

    /// <summary>Opens the popup that tells about this kind of thing. What the record lacks is filled in on a copy: it may be the player's own.</summary>
    public static void ShowItem(object? data)
    {
        switch (data)
        {
            case DirectValue or TacticsFragmentValue or ResourceValue:
                DirectPopup.Show(data);
                break;
            case EquipValue equip:
                Show(equip);
                break;
            case EquipFragmentValue piece when XmlModel.Get<XmlItemFragment>(piece.item_id) is { } row:
                Show(new EquipValue { item_id = row.compose, num = 1 });
                break;
            case EquipDressValue dress:
                DressPopup.Show(dress, DressPopup.Confirm, null);
                break;
            case TreasureValue treasure:
                TreasurePopup.Show(treasure, TreasurePopup.Confirm, null);
                break;
            case TreasureFragmentValue piece when XmlModel.Get<XmlItemTreasureFragment>(piece.item_id) is { } row:
                TreasurePopup.Show(new TreasureValue { item_id = row.treasure_id, num = 1 }, TreasurePopup.Confirm, null);
                break;
            case HeroValue hero:
                Show(hero, XmlModel.Get<XmlHero>(hero.hero_id)?.name ?? "");
                break;
            case HeroDebrisValue piece when XmlModel.Get<XmlHerosDebris>(piece.id) is { } row:
                Show(new HeroValue { hero_id = row.compose_hero_id }, "");
                break;
            case GenuineValue orb:
                orb = ObjectHelper.Copy(orb);
                orb.level = Math.Max(1, orb.level);
                GenuineAlert.Show(orb, null, "", "关闭", false, "");
                break;
            case AwakenSkillVO skill:
                AwakeHeroSkillPopup.Show(skill);
                break;
            case AwakeBagValue item:
                item = ObjectHelper.Copy(item);
                item.isShow = 1;
                AwakeEquipPopup.Show(item, null);
                break;
            case TreasureStoneValue stone:
                TreasureStonePopup.Show(stone, true, null);
                break;
        }
    }

    static void Show(EquipValue equip)
    {
        equip = ObjectHelper.Copy(equip);
        equip.level = Math.Max(1, equip.level);
        equip.property_add ??= new AttributeAddValue();
        EquipPopup.Show(equip, EquipPopup.None, null, EquipPopup.Type.Owner);
    }

    static void Show(HeroValue hero, string name)
    {
        hero = ObjectHelper.Copy(hero);
        hero.hero_level = Math.Max(1, hero.hero_level);
        hero.hero_name = name;
        HeroPopup.Show(hero, HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);
    }
}
