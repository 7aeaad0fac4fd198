namespace Sixfold;

/// <summary>Decides which of the city's buttons are marked for what the player owns.</summary>
[ForScripts]
public static partial class NavigationHelper
{
    static CityModel City => ModelManager.GetModel<CityModel>();

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    public static bool HasFlag(string name) => City.GetFlag(name);

    public static bool HasNewFlag(string name) => City.GetNewFlag(name);

    public static void RemoveFlag(string name) => City.UpdateFlag(name, false, 0);

    public static void RemoveNew(string name) => City.UpdateNewFlag(name, false);

    public static void CheckHero(int htid) => Check(Player.GetHeroByTID(htid), CheckHero);

    public static void CheckHero(HeroValue hero)
    {
        if (XmlModel.Get<XmlHero>(hero.hero_id)?.quality >= Quality.Purple)
            MarkNew(ModuleName.Hero, ref hero.isNew);
    }

    public static void CheckLineup()
    {
        if (IsLineupWaiting())
            City.UpdateFlag(ModuleName.Formation, true, 0);
    }

    /// <summary>Somebody could join the line-up, or those in it could wear something better.</summary>
    static bool IsLineupWaiting()
    {
        var heroes = Player.GetLineupHeroes();
        if (heroes.Count == 0)
            return false;
        var lineup = ModelManager.GetModel<FormationModel>();
        return lineup.isNewPartner
            || (heroes.Count < Player.User.GetLineupHeroCount(-1) && Player.GetBackupHeroes().Count > 0)
            || (ModuleGate.IsReached("HeroEquip") && lineup.HasBetterThings(heroes))
            || Player.Equips.Exists(static piece => piece.isWash == 1);
    }

    public static void CheckHeroRelive(int htid) => Check(Player.GetHeroByTID(htid), CheckHeroRelive);

    public static void CheckHeroRelive(HeroValue hero)
    {
        if (!HeroHelper.GetRevivable(hero))
            return;
        hero.isRevivable = true;
        City.UpdateFlag(ModuleName.Hero, true, 0);
    }

    public static void CheckHeroRelive() => Player.Heroes.ForEach(CheckHeroRelive);

    public static void CheckHeroDress()
    {
        if (Player.IsCanEquipDress())
            City.UpdateFlag(ModuleName.Hero, true, 0);
    }

    public static void CheckHeroDebris(int etid) => Check(Player.GetHeroDebrisByTID(etid), CheckHeroDebris);

    public static void CheckHeroDebris(HeroDebrisValue debris)
    {
        if (IsComplete(debris))
            City.UpdateFlag(ModuleName.Hero, true, 0);
    }

    public static void CheckHeroDebris()
    {
        if (Player.HeroDebris.Exists(IsComplete))
            City.UpdateFlag(ModuleName.Hero, true, 0);
    }

    public static void CheckEquip(int etid) => Check(Player.GetEquipByTID(etid), CheckEquip);

    public static void CheckEquip(EquipValue equip)
    {
        if (XmlModel.Get<XmlItemArm>(equip.item_id)?.quality >= Quality.Purple)
            MarkNew(ModuleName.Equip, ref equip.isNew);
    }

    public static void CheckEquipFragment(int etid) => Check(Player.GetEquipFragmentByTID(etid), CheckEquipFragment);

    public static void CheckEquipFragment(EquipFragmentValue fragment)
    {
        if (IsComplete(fragment))
            City.UpdateFlag(ModuleName.Equip, true, 0);
    }

    public static void CheckEquipFragment()
    {
        if (Player.EquipFragments.Exists(IsComplete))
            City.UpdateFlag(ModuleName.Equip, true, 0);
    }

    public static void CheckTreasure(int etid) => Check(Player.GetTreasureByTID(etid), CheckTreasure);

    public static void CheckTreasure(TreasureValue treasure)
    {
        if (XmlModel.Get<XmlItemTreasure>(treasure.item_id)?.quality >= Quality.Purple)
            MarkNew(ModuleName.Bag, ref treasure.isNew);
    }

    public static void RemoveHeroNew() => Player.Heroes.ForEach(static hero => hero.isNew = false);

    public static void RemoveHeroRelive() => Player.Heroes.ForEach(static hero => hero.isRevivable = false);

    public static void RemoveEquipNew() => Player.Equips.ForEach(static equip => equip.isNew = false);

    public static void RemoveDirectNew() => Player.Direct.ForEach(static item => item.isNew = false);

    public static void RemoveTreasureNew() => Player.Treasures.ForEach(static treasure => treasure.isNew = false);

    static bool IsComplete(HeroDebrisValue debris) => XmlModel.Get<XmlHerosDebris>(debris.id) is { } row && debris.num >= row.compose_num;

    static bool IsComplete(EquipFragmentValue fragment) => XmlModel.Get<XmlItemFragment>(fragment.item_id) is { } row && fragment.num >= row.need_part;

    static void MarkNew(string name, ref bool isNew)
    {
        isNew = true;
        City.UpdateNewFlag(name, true);
    }

    static void Check<T>(T? owned, Action<T> rule) where T : class
    {
        if (owned is not null)
            rule(owned);
    }
}
