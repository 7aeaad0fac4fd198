namespace Sixfold;

// What the player can do for everything at once.
public sealed partial class FormationHeroEquipController
{
    const int gearAndTreasures = 3;

    public void PutOnBest()
    {
        if (Hero is not { } hero)
            return;
        if (OpenType == FormationPromoteType.Genuine)
        {
            lineup.DoOneSetGenuine(hero.hpos);
            return;
        }

        lineup.intensifyType = gearAndTreasures;
        lineup.DoOneSetEquip(hero.hpos);
    }

    /// <summary>Asks the server only when there is something to strengthen and silver for it.</summary>
    public void StrengthenAll()
    {
        if (Hero is not { } hero)
            return;
        var worn = Player.GetEquipsByHPos(hero.hpos);
        var costs = CostsOfNextLevels(worn);
        if (worn.Count == 0)
            LabelAlert.Show("您身上空空如也，请先佩戴装备哦！");
        else if (costs.Count == 0)
            LabelAlert.Show("强化已到上限");
        else if (costs.Min() > Player.User.silver)
            ItemAlert.Show(ItemAlert.SILVER, 0);
        else
            lineup.DoOneKeyIntensify(hero.hpos);
    }

    /// <summary>All that the button would take now; while the silver isn't enough for anything, what the cheapest level costs.</summary>
    void ShowStrengthenPrice()
    {
        var worn = Player.GetEquipsByHPos(Hero?.hpos ?? 0);
        var costs = CostsOfNextLevels(worn);
        strengthenPrice.Object.Active = costs.Count > 0;
        strengthenPrice.Show(ResourceValue.Silver(Math.Max(EquipHelper.CostOfAll(worn), costs.DefaultIfEmpty().Min())));
    }

    static List<long> CostsOfNextLevels(List<EquipValue> worn) =>
        worn.Where(static equip => equip.level < EquipHelper.MostLevel).Select(EquipHelper.CostOfNextLevel).OfType<long>().ToList();

    public void ShowOrbMasters()
    {
        var worn = Player.GetGenuinesByHPos(Hero?.hpos ?? 0);
        if (worn.Exists(static orb => XmlModel.Get<XmlZhenqi>(orb.item_id)?.suit > 0))
            FormationGenuineMasterPopup.Show(worn);
        else
            LabelAlert.Show("需要先装备橙色品质真气");
    }
}
