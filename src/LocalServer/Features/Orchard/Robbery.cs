using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>How a tree changes hands against its holder's will.</summary>
static class Robbery
{
    /// <summary>Where fights lie of which reports tell.</summary>
    public const string Shelf = "orchard";
    public const int MostKept = 200;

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
        var loss = WearinessOf(world, tree);
        // With all that he has: by the number alone, hardly anybody would keep his tree against somebody as strong.
        var defence = Sides.Rival(world, holder, change: hero => hero.Raised(-loss, -loss, -loss));
        defence.Leader.power = (long)(holder.Power * (1 - loss));
        var fight = Features.Fight.Play(world, Sides.Rival(world, robber), defence);
        Replays.Keep(world, fight.Record, Shelf, MostKept);
        return fight;
    }

    /// <summary>The robber has won: a part of the harvest is his, by what people think of the holder, who keeps the rest.</summary>
    /// <param name="strengths">How strong the robber and the holder are usually. To rob the weak is a shame.</param>
    /// <param name="fight">None between people in town.</param>
    /// <returns>What is the robber's.</returns>
    public static Harvest End(World world, Tree tree, int robber, (double Robber, double Holder) strengths, Fight? fight = null)
    {
        Growers.Judge(world, robber, -(int)Math.Clamp(LeastBlame + (MostBlame - LeastBlame) * (1 - strengths.Holder / strengths.Robber), LeastBlame, MostBlame));
        var (harvest, part) = (Harvest.Of(world, tree), PartOf(world, Growers.Of(world, tree.Holder).Reputation));
        var stolen = harvest.Part(part);
        if (world.Find(tree.Holder) is { } holder)
            Lose(holder, tree, Town.Find(world, robber)?.Name ?? "", stolen, harvest - stolen, part, fight);
        else
            Growers.Give(world, tree.Holder, harvest - stolen);
        Orchard.Take(world, tree, robber);
        return stolen;
    }

    /// <summary>What is left waits for the holder.</summary>
    static void Lose(Player holder, Tree tree, string robber, Harvest stolen, Harvest kept, double part, Fight? fight)
    {
        var name = NameOf(holder.World, tree);
        Keep(holder, tree, kept, part, $"{robber}抢走了您的{name}，树下还剩一些收成。");
        Tell(holder, "桃树被抢", $"{robber}趁您疲惫夺走了{name}，{stolen.Tell("带走", "没有带走什么")}，{kept.Tell("您还剩", "树下也没剩什么")}。", fight);
    }

    static void Keep(Player holder, Tree tree, Harvest kept, double lost, string message)
    {
        var basket = holder.Part<State>().Basket ??= new FactoryBagValue();
        basket.silver += kept.Silver;
        basket.exp += kept.Peaches;
        (basket.ctime, basket.sad, basket.msg) = (holder.World.Now - tree.Since, lost.ToString(CultureInfo.InvariantCulture), message);
    }

    /// <summary>Nobody's fault: the holder keeps all that it has borne.</summary>
    public static void GiveUp(World world, Tree tree)
    {
        var harvest = Harvest.Of(world, tree);
        if (world.Find(tree.Holder) is not { } holder)
        {
            Growers.Give(world, tree.Holder, harvest);
            return;
        }

        var name = NameOf(world, tree);
        Keep(holder, tree, harvest, 0, $"您的{name}废弃了，收成都在这里。");
        Orchard.Take(world, Orchard.SmallOne(world, tree.Region), holder.Id);
        Tell(holder, "桃树废弃", $"{name}废弃了，您搬到了小桃树下，已经生产的收成一点没少。", null);
    }

    /// <summary>The holder hears who came in vain.</summary>
    public static void Repel(Player holder, Tree tree, string robber, Fight fight) => Tell(holder, "防守成功", $"{robber}想抢您的{NameOf(holder.World, tree)}，被您赶了出去。", fight);

    static void Tell(Player holder, string title, string text, Fight? fight)
    {
        OrchardReports.Write(holder, title, text, fight?.Record.battleInfo!.battle_key ?? "");
        holder.Notify("new_factory");
    }

    public static string NameOf(World world, Tree tree) => world.Tables.Get<XmlFactory>(tree.Kind).name;

    static double PartOf(World world, int reputation) =>
        double.Parse(world.Tables.All<XmlFactoryEvaluate>().First(row => row.num_down <= reputation && reputation <= row.num_up).loss_num, CultureInfo.InvariantCulture);
}
