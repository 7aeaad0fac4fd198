using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>A piece rises by levels. The silver is not lost: it comes back when the piece is sold.</summary>
[Needs("EquipStrengthen")]
static class Reinforcing
{
    readonly record struct Step(int nlv, int dodge, int d_lv);

    /// <summary>Without the silver for one level the piece comes back as it was, and the client tells where to get more.</summary>
    [Answers(3, 2)]
    static object Rise(Player player, int etid, int num = 1)
    {
        if (num is not (1 or 5))
            throw new Refusal("强化次数不正确");
        var piece = player.Own<EquipValue>(etid);
        // Five levels cost five times the next one: that is the price that was shown.
        var steps = Climb(player, piece, num, new EquipCalculator(player.World.Tables).CostOfNextLevel(piece));
        return new { itemvo = piece, dodge = steps.Exists(static step => step.dodge == 1) ? 1 : 0, d_lv = steps.Sum(static step => step.d_lv) };
    }

    [Answers(3, 20)]
    static object RiseToTheTop(Player player, int etid)
    {
        var piece = player.Own<EquipValue>(etid);
        return new { itemvo = piece, proc_list = Climb(player, piece, int.MaxValue) };
    }

    /// <param name="price">Of every level; without it each has its own.</param>
    static List<Step> Climb(Player player, EquipValue piece, int times, long? price = null)
    {
        var most = Strengthening.MostLevel(player);
        var calculator = new EquipCalculator(player.World.Tables);
        if (piece.level >= most || calculator.CostOfNextLevel(piece) is null)
            throw new Refusal("强化已到上限");
        var luck = int.Parse(player.Vip.strengthen_crit, CultureInfo.InvariantCulture);
        List<Step> steps = [];
        while (steps.Count < times && piece.level < most && calculator.CostOfNextLevel(piece) is { } cost && (price ?? cost) is var silver && silver <= player.User.silver)
        {
            player.Pay(MajorType.Silver, silver);
            piece.sellPrice += silver;
            var isCritical = piece.level + 1 < most && player.World.Random.Next(100) < luck;
            var gained = isCritical ? 2 : 1;
            piece.level += gained;
            steps.Add(new Step(piece.level, isCritical ? 1 : 0, gained));
        }

        Deeds.Count(player, "reinforce", steps.Count);
        return steps;
    }
}
