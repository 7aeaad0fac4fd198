/*
 * Shows books of groups, and activates a group once everything in it has been entered at the
 * wanted level. The entered things come from the player's heroes and from the collect lists that
 * Collections fills. Activated groups are kept in State, and everything else is worked out from
 * them: the progress of a book, whether the next one is open, and the bonus. The bonus is summed
 * anew at each activation and replaces the one before.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Groups of collected things. A complete one is activated once, and strengthens all who fight.</summary>
[Needs(ModuleName.CollectActivity)]
static class Handbook
{
    /// <summary>
    /// Marks the one bonus entry that this class owns in HandbookAttributes; entries with another
    /// stype are left alone.
    /// </summary>
    const int Treasures = 3;

    public sealed class State
    {
        /// <summary>
        /// Ids of activated groups. Their number matters too, as it decides which milestones count
        /// in Sum.
        /// </summary>
        public List<int> Groups = [];
    }

    [Answers(36, 8)]
    static object Chapters(Player player) => new
    {
        info = player.World.Tables.All<XmlHandbook>().Select(book => new HandbookOpenInfoValue
        {
            id = book.id,
            openF = IsOpen(player, book) ? 1 : 0,
            curNum = Completed(player, book),
            maxNum = GroupsOf(book).Count,
        }),
    };

    [Answers(36, 9)]
    static object Content(Player player) => new
    {
        info = new HandbookDataValue
        {
            data = Entered(player),
            content = player.Part<State>().Groups,
        },
    };

    [Answers(36, 10)]
    static void Activate(Player player, int handbook_cell_id)
    {
        var (tables, state) = (player.World.Tables, player.Part<State>());
        // The group must exist and be named by at least one open book. A group that no book names
        // can't be activated.
        if (tables.Find<XmlHandbookCell>(handbook_cell_id) is not { } group || !tables.All<XmlHandbook>().Any(book => GroupsOf(book).Contains(group.id) && IsOpen(player, book)))
            throw new Refusal("该图鉴未开放");
        if (state.Groups.Contains(group.id))
            throw new Refusal("已经激活过了");
        var entered = Entered(player);
        // Of each row only [1], the id, and [2], the least level, are read: with 501 and 3, thing
        // 501 must be entered at level 3 or above. The kind of thing isn't compared, so this
        // relies on ids that differ between heroes, equipment and treasures.
        if (!Array.TrueForAll(TableText.Rows(group.couple_cell), thing => entered.Exists(entry => entry.id == (int)thing[1] && entry.level >= thing[2])))
            throw new Refusal("收集尚未完成");
        state.Groups.Add(group.id);
        // The old sum is dropped before the new one is added, or earlier groups would count twice.
        // The group must already be in the state here, as Sum reads it from there.
        player.Things.HandbookAttributes.RemoveAll(static bonus => bonus.stype == Treasures);
        player.Things.HandbookAttributes.Add(new HandbookAttributesDataValue { stype = Treasures, list = Sum(tables, state.Groups) });
    }

    /// <summary>Heroes, equipment and treasures, which all have numbers of their own. A hero has one level.</summary>
    static List<HandbookCollectInfoValue> Entered(Player player) =>
    [
        .. player.Things.DaohengHeroes.Where(static hero => hero.activate == 1).Select(static hero => new HandbookCollectInfoValue { id = hero.hero_id, level = 1 }),
        .. player.Things.EquipCollect.Concat(player.Things.TreasuresCollect).Select(static entry => new HandbookCollectInfoValue { id = entry.id, level = entry.level }),
    ];

    static List<HandbookAttributesAddValue> Sum(Tables tables, List<int> groups)
    {
        // Each milestone is a number of groups, a colon and its gains. With "2:A;B|5:C" and three
        // active groups, the first is reached and becomes "A|B", which TableText.Rows can read
        // like a group's own attribute; the second is left out. Reached milestones add up, they
        // don't replace each other.
        var milestones = tables.All<XmlHandbookTarget>().SelectMany(static target => target.couple_group.Split('|')).Select(static text => text.Split(':'))
            .Where(milestone => int.Parse(milestone[0]) <= groups.Count).Select(static milestone => milestone[1].Replace(';', '|'));
        // Gains of the same type, from groups and milestones alike, are added into one value.
        return groups.Select(id => tables.Get<XmlHandbookCell>(id).attribute).Concat(milestones).SelectMany(TableText.Rows)
            .GroupBy(static gain => (int)gain[0]).Select(static same => new HandbookAttributesAddValue { type = same.Key, value = (int)same.Sum(static gain => gain[1]) }).ToList();
    }

    /// <summary>
    /// A book with no predecessor by id is open. Otherwise the limit stands in the book before: if
    /// that of book 1 is "3", book 2 opens with three active groups of book 1.
    /// </summary>
    static bool IsOpen(Player player, XmlHandbook book) =>
        player.World.Tables.Find<XmlHandbook>(book.id - 1) is not { } before || Completed(player, before) >= int.Parse(before.limit);

    static int Completed(Player player, XmlHandbook book) => GroupsOf(book).Count(player.Part<State>().Groups.Contains);

    static List<int> GroupsOf(XmlHandbook book) => [.. book.couple_group.Split(',').Select(int.Parse)];
}
