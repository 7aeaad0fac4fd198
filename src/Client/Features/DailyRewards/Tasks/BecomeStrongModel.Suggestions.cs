/*
 * Judges numbered suggestions by the player's heroes, gear, stocks and flags. TellSuggestions runs
 * JudgeAddStrong over the whole range, merges in the ids from the server and sends the list to the
 * screen, which calls JudgeAddStrong again to find the hero a jump is about. When makes a
 * suggestion from a plain condition, About from the things it concerns; both give null when there
 * is nothing to suggest.
 */
namespace Sixfold;

/// <summary>Looks through what the player has for ways to grow that he doesn't use.</summary>
public sealed partial class BecomeStrongModel
{
    /// <summary>
    /// The highest id that is judged, inclusive; a case above it would not reach the list by
    /// itself.
    /// </summary>
    const int suggestions = 24;
    /// <summary>
    /// A hero with 3 pieces and 2 treasures is named by suggestion 6, one with 4 and 2 is not.
    /// </summary>
    const int pieces = 4;
    const int treasures = 2;
    const int ordersOfFight = 5;
    const int enduranceOfFight = 2;
    /// <summary>
    /// Having exactly this much is already enough for suggestion 23.
    /// </summary>
    const int silver = 50_000;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    /// <param name="fromServer">None after a refusal.</param>
    void TellSuggestions(List<int>? fromServer)
    {
        // Nulls fall out through OfType. Without server ids the list stays in order of id; with
        // them it is ordered by the table's sort, then by id, and an id without a row comes first,
        // since null sorts lowest.
        var found = Enumerable.Range(1, suggestions).Select(JudgeAddStrong).OfType<List_StrongValue>().ToList();
        if (fromServer is not null)
            found = [.. found.Concat(fromServer.Select(static id => new List_StrongValue { id = id })).OrderBy(static way => XmlModel.Get<XmlBestrong>(way.id)?.sort).ThenBy(static way => way.id)];
        NotifyAnObserver(BecomeStrongEventType.GET_STRONG_SUCC, new ListCollection(found));
    }

    /// <summary>None when the player does it already.</summary>
    public List_StrongValue? JudgeAddStrong(int sid)
    {
        var user = GlobalModel.GetUser();
        var city = ModelManager.GetModel<CityModel>();
        // Ids without a case, such as 14 or 24, give null and are listed only if the server names
        // them. In 8 and 9 a treasure without a table row is compared with null, which is false,
        // so it doesn't count.
        return sid switch
        {
            1 or 2 or 3 => new List_StrongValue { id = sid },
            4 => About(sid, Player.GetLineupHeroes().Where(hero => hero.hero_level < user.level)),
            5 => About(sid, Player.GetLineupHeroes().Where(JinJie)),
            6 => About(sid, Line().Where(static hero => Player.GetTreasuresByHPos(hero.hpos).Count < treasures || Player.GetEquipsByHPos(hero.hpos).Count < pieces)),
            7 => About(sid, Places().SelectMany(Player.GetEquipsByHPos).Where(piece => piece.level < user.level)),
            8 => About(sid, Places().SelectMany(Player.GetTreasuresByHPos).Where(static treasure => treasure.level < XmlModel.Get<XmlItemTreasure>(treasure.item_id)?.level_max)),
            9 => About(sid, Places().SelectMany(Player.GetTreasuresByHPos).Where(static treasure => treasure.refine < XmlModel.Get<XmlItemTreasure>(treasure.item_id)?.refine_limitlv)),
            10 => When(sid, user.orders >= ordersOfFight),
            11 or 13 => When(sid, user.endurace >= enduranceOfFight),
            12 => When(sid, city.GetFlag(ModuleName.Sign)),
            15 => When(sid, city.GetFlag(ModuleName.SecretStore)),
            18 => When(sid, Player.GetPartnerHeroes().Count < user.GetLineupPartnerCount(-1)),
            19 => About(sid, Places().SelectMany(Player.GetEquipsByHPos).Where(XiLianMax)),
            21 => When(sid, user.GetMark(Marks.Ghosts) == 1),
            22 => About(sid, Line().Where(hero => Player.GetGenuinesByHPos(hero.hpos).Count < user.OpenGenuineCount)),
            23 => When(sid, user.silver >= silver),
            _ => null,
        };
    }

    /// <summary>The hero can be relived with what lies in the bag.</summary>
    public bool JinJie(HeroValue hero) =>
        XmlModel.Get<XmlHero>(hero.hero_id) is { awake_consume: > 0 } row && (hero.is_on == 1 || row.quality >= 4) && hero.relive_level <= 6
        && XmlModel.Get<XmlAwakeLevelUp>(row.awake_consume)?.spend_resouce_lv.ElementAtOrDefault(hero.relive_level) is { } price
        && ResourceValue.ParseAll(price).TrueForAll(static cost => cost.bid != ResourceType.DirectBid || Player.GetDirectCountByID(cost.id) >= cost.num);

    /// <summary>Washing can still bring more.</summary>
    public bool XiLianMax(EquipValue equip) =>
        XmlModel.Get<XmlItemArm>(equip.item_id) is { } row && equip.property_add is not null && EquipWash.HasRoom(row, equip);

    public int ComputingSuccinctCeiling(string? ceiling, int level) => EquipWash.Ceiling(ceiling, level);

    static IEnumerable<int> Places() => Enumerable.Range(1, 6);

    /// <summary>
    /// Places without a hero give null and are dropped here.
    /// </summary>
    static IEnumerable<HeroValue> Line() => Places().Select(Player.GetHeroByHPos).OfType<HeroValue>();

    static List_StrongValue? When(int id, bool isSo) => isSo ? new List_StrongValue { id = id } : null;

    /// <summary>
    /// ToList runs the query once, and what it found goes along as the reward, from which the
    /// screen picks a hero.
    /// </summary>
    static List_StrongValue? About(int id, IEnumerable<object> things) => things.ToList() is { Count: > 0 } found ? new List_StrongValue { id = id, reward = found } : null;
}
