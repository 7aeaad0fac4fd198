namespace Sixfold.LocalServer.Features;

/// <summary>Strengthens all that a hero wears, the weakest piece first, as far as the silver goes.</summary>
[Needs("EquipStrengthen")]
static class Strengthening
{
    [Answers(3, 23)]
    static object StrengthenAll(Player player, int pos)
    {
        Gear.Wearer(player, pos);
        var worn = player.Things.Equips.FindAll(equip => equip.hpos == pos);
        if (worn.Count == 0)
            throw new Refusal("您身上空空如也，请先佩戴装备哦！");
        var steps = new EquipCalculator(player.World.Tables).StepsOfAll(worn, MostLevel(player), player.User.silver);
        if (steps.Count == 0)
            throw worn.Exists(piece => Rest(player, piece).Levels > 0) ? new Refusal("铜币不足", MajorType.Silver) : new Refusal("强化已到上限");
        player.Pay(MajorType.Silver, steps.Sum(static step => step.Silver));
        foreach (var (piece, silver) in steps)
        {
            piece.level++;
            piece.sellPrice += silver;
        }

        Deeds.Count(player, "reinforce", steps.Count);
        return new { itemvo = steps.Select(static step => step.Piece).Distinct() };
    }

    /// <summary>Looks at the pieces as if they were strengthened as far as possible, where so much silver is enough for all of them.</summary>
    public static T Foresee<T>(Player player, List<EquipValue> pieces, long silver, Func<T> look)
    {
        var rest = pieces.ConvertAll(piece => Rest(player, piece));
        if (rest.Sum(static piece => piece.Silver) > silver)
            return look();
        for (var i = 0; i < pieces.Count; i++)
            pieces[i].level += rest[i].Levels;
        var seen = look();
        for (var i = 0; i < pieces.Count; i++)
            pieces[i].level -= rest[i].Levels;
        return seen;
    }

    /// <summary>By how many levels a piece can still rise, and the silver for all of them.</summary>
    public static (int Levels, long Silver) Rest(Player player, EquipValue piece)
    {
        var costs = new EquipCalculator(player.World.Tables).CostsOfLevels(piece).Take(MostLevel(player) - piece.level).ToList();
        return (costs.Count, costs.Sum());
    }

    /// <summary>Equipment may have twice its owner's level.</summary>
    public static int MostLevel(Player player) => player.User.level * 2;
}
