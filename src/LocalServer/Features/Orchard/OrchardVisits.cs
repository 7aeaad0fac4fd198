/*
 * Answers players' requests about peach trees: looking at them, taking, robbing or leaving one,
 * buying further robberies and collecting a basket. Orchard finds the trees and changes their
 * holders, Harvest works out the yield, and Growers.Give credits it, doubled during an event. Take
 * turns into Rob when the tree has a holder. Today keeps the day's counts, which Show reports and
 * which Rob and BuyRobbery raise.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>What players see of the orchard, and what they do there.</summary>
[Needs("Factory")]
static class OrchardVisits
{
    const int FreeRobberies = 5;
    const int RewardedRobberies = 3;
    const int EnduranceToTake = 10;
    const int EnduranceToRob = 20;

    public sealed class Today : DailyState
    {
        public int Robberies;
        public int Rewarded;
        public int Bought;

        /// <summary>
        /// With 2 bought and 6 robberies done, 5 + 2 - 6 = 1 is left. Bought ones lapse with the
        /// day, as BeginDay clears all three counts.
        /// </summary>
        public int Left => FreeRobberies + Bought - Robberies;

        protected override void BeginDay() => Robberies = Rewarded = Bought = 0;
    }

    /// <summary>As clients know people here: with the number of their server.</summary>
    public static string AccountOf(int id) => id == 0 ? "" : string.Create(CultureInfo.InvariantCulture, $"{id}_1");

    [Offers("Factory")]
    static string Offer(Player player) => Orchard.HeldBy(player.World, player.Id) is { } own ? $"已结 {Harvest.Of(player.World, own).Peaches} 个桃子" : "还没有桃树";

    [Answers(30, 11)]
    static object Show(Player player, int region_id, int page_id)
    {
        var (world, today) = (player.World, player.Part<Today>());
        // Lower regions may be looked at, though Take accepts only the region of the player's own
        // level.
        if (region_id > OrchardRegion.Of(player.User.level))
            throw new Refusal(OrchardRegion.Closed);
        // The last page shows a single tree, the player's own small one or a free one made up for
        // him. Find ignores the place there, so the 1 has no effect.
        var trees = page_id == Orchard.LastPage(world, region_id) ? [Orchard.Find(player, region_id, page_id, 1)]
            : Orchard.Trees(world).Where(tree => tree.Region == region_id && tree.Page == page_id).ToList();
        return new
        {
            selfinfo = OwnTree(player),
            pageinfo = trees.Select(tree => Describe(world, tree)),
            totalpage = Orchard.LastPage(world, region_id),
            nowtime = world.Now,
            accountid = AccountOf(player.Id),
            fight = new[] { today.Bought, 0, 0, 0, today.Left, Math.Max(0, RewardedRobberies - today.Rewarded) },
            bag = player.Part<Robbery.State>().Basket,
            kb = Growers.Of(world, player.Id).Reputation,
        };
    }

    [Answers(30, 12)]
    static object Inspect(Player player, int region_id, int page_id, int page_pos) =>
        new { pageinfo = Describe(player.World, Orchard.Find(player, region_id, page_id, page_pos)), nowtime = player.World.Now };

    static List<FactoryUserInfoValue> OwnTree(Player player) => Orchard.HeldBy(player.World, player.Id) is { } tree
        ? [new FactoryUserInfoValue { region_id = tree.Region, page_id = tree.Page, page_pos = tree.Place, start_time = tree.Since, ftype = tree.Kind }] : [];

    /// <summary>
    /// A tree whose holder Town doesn't find gets empty names and zeros. Weather that has run out
    /// is sent as zeros too, even though the tree still carries its old values.
    /// </summary>
    static FactoryPageInfoValue Describe(World world, Tree tree)
    {
        var (holder, harvest, hasWeather) = (Town.Find(world, tree.Holder), Harvest.Of(world, tree), tree.WeatherUntil > world.Now);
        return new FactoryPageInfoValue
        {
            region_id = tree.Region,
            page_id = tree.Page,
            page_pos = tree.Place,
            ftype = tree.Kind,
            start_time = tree.Since,
            accountid = AccountOf(tree.Holder),
            nickname = holder?.Name ?? "",
            family_name = holder?.Guild ?? "",
            level = holder?.Level ?? 0,
            power = holder?.Power ?? 0,
            buffid = hasWeather ? tree.Weather : 0,
            bs = hasWeather ? tree.WeatherFrom : 0,
            be = hasWeather ? tree.WeatherUntil : 0,
            psilver = harvest.Silver,
            pexp = harvest.Peaches,
        };
    }

    /// <param name="df">Who held the tree when the player looked.</param>
    [Answers(30, 13)]
    static object Take(Player player, int region_id, int page_id, int page_pos, string df = "")
    {
        var (world, tree) = (player.World, Orchard.Find(player, region_id, page_id, page_pos));
        if (region_id != OrchardRegion.Of(player.User.level))
            throw new Refusal(region_id > OrchardRegion.Of(player.User.level) ? OrchardRegion.Closed : "您的等级已经超出该区域");
        if (tree.Holder == player.Id || Orchard.HeldBy(world, player.Id) is not null)
            throw new Refusal("您已经占领了一棵桃树，领取奖励后才能占领别的");
        // Guards against acting on an outdated view: if holder 7 was shown, df must be "7_1". A
        // free tree gives "", which is also the default of df, so a request that names nobody
        // passes only while nobody holds it.
        if (AccountOf(tree.Holder) != df)
            throw new Refusal("这棵桃树刚刚易主，请重新查看");
        // A held tree has to be fought for, at the higher endurance price; Rob charges that
        // itself, so the payment below is for free trees only.
        if (Town.Find(world, tree.Holder) is { } holder)
            return Rob(player, tree, holder);
        player.Pay(MajorType.Endurace, EnduranceToTake);
        Orchard.Take(world, tree, player.Id);
        return new OccupFactoryBattleValue { win = 1, nowtime = world.Now };
    }

    static OccupFactoryBattleValue Rob(Player player, Tree tree, Citizen holder)
    {
        var (world, today) = (player.World, player.Part<Today>());
        if (today.Left <= 0)
            throw new Refusal("今日抢夺次数已用完");
        // Endurance and the attempt are spent before the fight, so a defeat costs as much as a
        // victory.
        player.Pay(MajorType.Endurace, EnduranceToRob);
        today.Robberies++;
        var (fight, name) = (Robbery.Fight(world, Citizen.Of(player), tree, holder), Robbery.NameOf(world, tree));
        var result = new OccupFactoryBattleValue { battle_key = fight.Record.battleInfo!.battle_key, win = fight.IsWon ? 1 : 0, nowtime = world.Now };
        if (!fight.IsWon)
        {
            OrchardReports.Write(player, "抢夺失败", $"您想抢夺{holder.Name}的{name}，被对方赶了出来。", result.battle_key);
            if (holder.Player is { } defender)
                Robbery.Repel(defender, tree, player.User.nickname, fight);
            return result;
        }

        // End runs after every victory, but its harvest is credited only for the first three of
        // the day. From the fourth on silver and exp stay 0, and the report says that nothing was
        // carried off.
        var stolen = Robbery.End(world, tree, player.Id, (player.User.battle_num, holder.Power), fight);
        if (today.Rewarded < RewardedRobberies)
        {
            today.Rewarded++;
            (result.silver, result.exp) = Growers.Give(world, player.Id, stolen);
        }

        // Told from the result and not from stolen, so that the report names the amounts after any
        // doubling by Give.
        OrchardReports.Write(player, "抢夺成功", $"您从{holder.Name}手中夺下了{name}，{new Harvest(result.silver, result.exp).Tell("带走", "没有带走什么")}。", result.battle_key);
        return result;
    }

    [Answers(30, 14)]
    static object Leave(Player player, int region_id, int page_id, int page_pos)
    {
        var (world, tree) = (player.World, Orchard.Find(player, region_id, page_id, page_pos));
        if (tree.Holder != player.Id)
            throw new Refusal("这棵桃树已经不是您的了");
        // Has to come before Orchard.Leave, which sets the holder to 0: Harvest.Of would then
        // return nothing.
        var picked = Harvest.Of(world, tree);
        Orchard.Leave(world, tree);
        var harvest = Growers.Give(world, player.Id, picked);
        return new { silver = harvest.Silver, exp = harvest.Peaches, nowtime = world.Now };
    }

    [Answers(30, 15)]
    static void BuyRobbery(Player player)
    {
        var today = player.Part<Today>();
        // Buy is told how many were bought today before this one. The count rises only after it
        // returns, so a refusal thrown there adds no attempt.
        new ExtraAttempts(player.Vip.factory_fighttime, player.Vip.factory_fighttimecost).Buy(player, today.Bought);
        today.Bought++;
    }

    /// <summary>What was left to him when he was robbed.</summary>
    [Answers(30, 24)]
    static object Collect(Player player)
    {
        var state = player.Part<Robbery.State>();
        var basket = state.Basket ?? throw new Refusal("没有可以领取的收益");
        // Emptied as it is paid out, so a second request meets the refusal above. Give applies the
        // event of the moment of collecting, not that of the robbery.
        state.Basket = null;
        var harvest = Growers.Give(player.World, player.Id, new Harvest(basket.silver, basket.exp));
        return new { silver = harvest.Silver, exp = harvest.Peaches };
    }
}
