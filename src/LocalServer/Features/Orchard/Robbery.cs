using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>How a tree changes hands against its holder's will.</summary>
static class Robbery
{
    const string Shelf = "orchard";
    const int MostKept = 200;
    const int LeastBlame = 5;
    const int MostBlame = 20;

    /// <summary>What waits for a player who was robbed.</summary>
    public sealed class State
    {
        public FactoryBagValue? Basket;
    }

    /// <summary>The part of his strength that a holder has lost by watching his tree.</summary>
    public static double WearinessOf(World world, Tree tree) =>
        world.Tables.All<XmlFactoryOverload>().Where(row => row.hold_time <= world.Now - tree.Since).Select(static row => double.Parse(row.loss, CultureInfo.InvariantCulture)).LastOrDefault();

    public static Fight Fight(World world, Citizen robber, Tree tree, Citizen holder)
    {
        var fight = Features.Fight.Play(world, Sides.Of(world, robber), Sides.Of(world, holder, (long)(holder.Power * (1 - WearinessOf(world, tree)))));
        Replays.Keep(world, fight.Record, Shelf, MostKept);
        return fight;
    }

    /// <summary>The robber has won: a part of the harvest is his, by what people think of the holder, who keeps the rest.</summary>
    /// <param name="strengths">How strong the robber and the holder are usually. To rob the weak is a shame.</param>
    /// <returns>What is the robber's, and what the holder keeps.</returns>
    public static (Harvest Stolen, Harvest Kept) End(World world, Tree tree, int robber, (double Robber, double Holder) strengths)
    {
        var (holder, harvest, seconds) = (tree.Holder, Harvest.Of(world, tree), world.Now - tree.Since);
        var part = PartOf(world, Growers.Of(world, holder).Reputation);
        var stolen = harvest.Part(part);
        Growers.Judge(world, robber, -(int)Math.Clamp(LeastBlame + (MostBlame - LeastBlame) * (1 - strengths.Holder / strengths.Robber), LeastBlame, MostBlame));
        if (world.Find(holder) is { } player)
            Keep(player, harvest - stolen, seconds, part);
        else
            Growers.Give(world, holder, harvest - stolen);
        Orchard.Take(world, tree, robber);
        return (stolen, harvest - stolen);
    }

    static double PartOf(World world, int reputation) =>
        double.Parse(world.Tables.All<XmlFactoryEvaluate>().First(row => row.num_down <= reputation && reputation <= row.num_up).loss_num, CultureInfo.InvariantCulture);

    static void Keep(Player player, Harvest harvest, int seconds, double part)
    {
        var basket = player.Part<State>().Basket ??= new FactoryBagValue();
        basket.silver += harvest.Silver;
        basket.exp += harvest.Peaches;
        (basket.ctime, basket.sad) = (seconds, part.ToString(CultureInfo.InvariantCulture));
    }
}
