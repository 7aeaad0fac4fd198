/*
 * Stores in the world only the places that players hold; any other place gets a townsperson worked
 * out from its position. Take fights the present holder and, on a win, swaps his yard for a new
 * one; Extend moves its end and Leave gives it up. Copper isn't credited as it grows but computed
 * from Since and Until when a yard ends. No timer ends a yard: it stays in the list until Settle
 * runs for its holder, at entry or from Show and Take, so lookups by place go through Find, which
 * skips expired ones.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>
/// Places that make copper for whoever holds them, for some hours: one of the first two regions and one of the third. People of the town hold them all;
/// when a player's time is over his place is theirs again.
/// </summary>
[Needs("Copper")]
static class CopperYards
{
    const int Hour = 60 * 60;
    /// <summary>
    /// Counted apart from the other regions when Take checks whether the player already holds a
    /// place.
    /// </summary>
    const int CopperRegion = 3;
    const int MostExtensions = 2;
    const int FirstLevel = 24;
    const int MostTold = 30;

    /// <summary>Seconds between the hours at which neighbours change places.</summary>
    const int Stagger = 1973;

    /// <summary>Copper in an hour for each unit of output.</summary>
    const int Copper = 24;

    const string DearFrom = "20:00";
    const string DearUntil = "22:00";

    public sealed class State
    {
        /// <summary>What players hold.</summary>
        public List<Yard> Held = [];

        /// <summary>The last one is the newest.</summary>
        public List<CopperMsgVO> Log = [];
    }

    /// <summary>
    /// Region, Page and Place together name the spot, Page and Place counted from one. Since and
    /// Until are in seconds of the world's clock, and the harvest is reckoned from them alone.
    /// </summary>
    public sealed class Yard
    {
        public int Region;
        public int Page;
        public int Place;
        public int Holder;
        public int Since;
        public int Until;
        public int Extensions;
    }

    /// <summary>The page that the player has looked at last, and who held its places.</summary>
    public sealed class Seen
    {
        public int Region;
        public int Page;
        /// <summary>
        /// Ids in the order of the places, so place 1 is at index 0. Take compares them with the
        /// present holder.
        /// </summary>
        public List<int> Holders = [];

        public bool IsAt(int region, int page) => (Region, Page) == (region, page);
    }

    /// <summary>
    /// Every access to the list comes through here, so a start in the future is put right before
    /// anyone reckons with it. Both times move by the same amount: the yard begins now and keeps
    /// its full length, and a harvest can't turn negative.
    /// </summary>
    static List<Yard> Held(World world)
    {
        var held = world.Part<State>().Held;
        // This machine's clock was ahead once.
        foreach (var yard in held.Where(yard => yard.Since > world.Now))
            (yard.Since, yard.Until) = (world.Now, yard.Until - yard.Since + world.Now);
        return held;
    }

    static XmlPeentoPage RegionOf(World world, int region) => world.Tables.Get<XmlPeentoPage>(region);

    /// <summary>
    /// Null when there is no such page. Zero and negative numbers all become index -1, for which
    /// ElementAtOrDefault gives null.
    /// </summary>
    static int[]? PageOf(World world, int region, int page) => RegionOf(world, region).Pages.ElementAtOrDefault(Math.Max(page, 0) - 1);

    static XmlPeento KindOf(World world, int region, int page, int place) =>
        world.Tables.Get<XmlPeento>(PageOf(world, region, page)?.ElementAtOrDefault(Math.Max(place, 0) - 1) ?? 0);

    /// <summary>The farther a place, the higher its holder's level.</summary>
    static Person PersonAt(World world, int region, int page, int place)
    {
        // The order must stay by level, because the index below picks from it. Nobody is stored,
        // so a change in people's levels can move the holders about.
        var people = world.People.Where(static person => person.Level >= FirstLevel).OrderBy(static person => person.Level).ToList();
        var before = world.Tables.All<XmlPeentoPage>().Where(row => row.id < region).Sum(static row => row.Pages.Sum(static kinds => kinds.Length));
        // Numbers all places in one row: those of lower regions, then those of earlier pages, then
        // this one. In the first region, place 3 of page 2 after a page of 10 is index 0 + 10 + 3
        // - 1 = 12. The remainder starts again from the lowest level when places outnumber people.
        return people[(before + RegionOf(world, region).Pages.Take(page - 1).Sum(static kinds => kinds.Length) + place - 1) % people.Count];
    }

    /// <summary>Whose time is over has his copper by letter.</summary>
    [AtEntry]
    static void Settle(Player player)
    {
        // The copy is needed because End removes from the list that is being searched.
        foreach (var yard in Held(player.World).Where(yard => yard.Holder == player.Id && yard.Until <= player.World.Now).ToList())
            End(player, yard);
    }

    /// <summary>
    /// Serves both a yard whose time is over and one lost in a fight, whose holder may be offline;
    /// hence the letter.
    /// </summary>
    static void End(Player player, Yard yard)
    {
        var copper = Harvest(player.World, yard);
        Held(player.World).Remove(yard);
        if (copper > 0)
            Mailbox.Post(player, new Letter { Kind = Letter.FromTown, Sender = "占矿", Title = "占领收益", Text = "您占领的工厂已经换了主人，这是这段时间的收益。", Reward = $"9,{MajorType.Silver},{copper}" });
    }

    /// <summary>
    /// Time after Until earns nothing, however late the holder comes. An output of 100 held for
    /// 5400 seconds gives 24 * 100 * 5400 / 3600 = 3600. The product is a long since it can outgrow
    /// an int before the division.
    /// </summary>
    static int Harvest(World world, Yard yard) =>
        (int)((long)Copper * KindOf(world, yard.Region, yard.Page, yard.Place).base_output * (Math.Min(world.Now, yard.Until) - yard.Since) / Hour);

    [Answers(30, 1)]
    static object Show(Player player, int region_id, int page_id)
    {
        // Must come first, or the player's expired yards would still be listed as his with a
        // negative time left.
        Settle(player);
        var world = player.World;
        var kinds = PageOf(world, region_id, page_id) ?? throw new Refusal("没有这一页");
        var (places, seen) = (kinds.Select((_, index) => Describe(world, region_id, page_id, index + 1)).ToList(), player.Part<Seen>());
        (seen.Region, seen.Page, seen.Holders) = (region_id, page_id, places.ConvertAll(static place => place.cuser_id));
        return new
        {
            selfinfo = Held(world).Where(yard => yard.Holder == player.Id).Select(yard => new CopperUserInfoVO
            {
                region_id = yard.Region, page_id = yard.Page, page_pos = yard.Place, end_time = yard.Until - world.Now, overtime = yard.Extensions, gold = PriceOfExtension(world, yard),
            }),
            pageinfo = places,
        };
    }

    static Yard? Find(World world, int region, int page, int place) => Held(world).Find(yard => yard.Region == region && yard.Page == page && yard.Place == place && yard.Until > world.Now);

    static CopperPageInfoVO Describe(World world, int region, int page, int place)
    {
        var (yard, kind) = (Find(world, region, page, place), KindOf(world, region, page, place));
        var holder = HolderOf(world, region, page, place);
        var turn = kind.base_time * Hour;
        // A townsperson's countdown is only for show and restarts by itself. With a turn of 28800
        // seconds, id 10 and the clock at 20000: (20000 + 19730) % 28800 = 10930, which leaves
        // 17870.
        return new CopperPageInfoVO
        {
            region_id = region, page_id = page, page_pos = place, nickname = holder.Name, family_name = holder.Guild, pattern = holder.Badge, level = holder.Level, cuser_id = holder.Id,
            end_time = yard is null ? turn - (int)((world.Now + (long)holder.Id * Stagger) % turn) : yard.Until - world.Now,
            overtime = yard?.Extensions ?? 0, gold = yard is null ? 0 : PriceOfExtension(world, yard),
        };
    }

    /// <summary>
    /// Falls back to the townsperson when no yard is running there, or when its holder can't be
    /// found in town.
    /// </summary>
    static Citizen HolderOf(World world, int region, int page, int place) =>
        Find(world, region, page, place) is { } yard && Town.Find(world, yard.Holder) is { } player ? player : Citizen.Of(PersonAt(world, region, page, place), world);

    static int PriceOfExtension(World world, Yard yard) => (int)ResourceValue.ParseAll(KindOf(world, yard.Region, yard.Page, yard.Place).extend_cost)[0].num;

    [Answers(30, 2)]
    static BattleFightValue Take(Player player, int region_id, int page_id, int page_pos)
    {
        Settle(player);
        var (world, kind) = (player.World, KindOf(player.World, region_id, page_id, page_pos));
        var holder = HolderOf(world, region_id, page_id, page_pos);
        if (holder.Id == player.Id)
            throw new Refusal("这里已经是您的了");
        // Regions 1 and 2 share one allowance and region 3 has its own: a yard in region 1 blocks
        // region 2 but not 3. Expired yards don't count, as Settle has just removed them.
        if (Held(world).Exists(yard => yard.Holder == player.Id && (yard.Region == CopperRegion) == (region_id == CopperRegion)))
            throw new Refusal("您已经占领了一座这样的工厂");
        // Nobody pays for a fight against another player than he saw there.
        if (holder.Player is not null && player.Part<Seen>() is var seen && seen.IsAt(region_id, page_id) && seen.Holders.ElementAtOrDefault(page_pos - 1) != holder.Id)
            throw new Refusal($"这里刚刚换了主人，现在是{holder.Name}，看清楚再挑战");
        var region = RegionOf(world, region_id);
        // Between 20:00 and 22:00 the latest 20:00 is more recent than the latest 22:00, so
        // special_consume applies. Payment follows all the refusals above and precedes the fight,
        // so a defeat costs as much as a victory.
        player.Pay(world.Last(DearFrom) > world.Last(DearUntil) ? region.special_consume : region.gold_consume);
        var fight = Fight.Play(world, Sides.Rival(player), Sides.Rival(world, holder));
        Replays.Keep(world, fight.Record, Robbery.Shelf, Robbery.MostKept);
        Report(player, holder, kind.info, fight);
        if (!fight.IsWon)
            return fight.Record;
        // The loser's yard has to go before the new one is added, or Find would still return his.
        // He is paid up to this moment.
        if (holder.Player is { } loser && Find(world, region_id, page_id, page_pos) is { } lost)
            End(loser, lost);
        Held(world).Add(new Yard { Region = region_id, Page = page_id, Place = page_pos, Holder = player.Id, Since = world.Now, Until = world.Now + kind.base_time * Hour });
        Tell(world, $"{player.User.nickname}从{holder.Name}手中夺下了{kind.info}");
        foreach (var other in world.Online.Where(other => other != player && other.Part<Seen>().IsAt(region_id, page_id)))
            other.Notify("new_peento");
        return fight.Record;
    }

    /// <summary>Both read it, and can see the fight.</summary>
    static void Report(Player player, Citizen holder, string yard, Fight fight)
    {
        var (name, key) = (player.User.nickname, fight.Record.battleInfo!.battle_key);
        OrchardReports.Write(player, fight.IsWon ? "占领成功" : "占领失败", fight.IsWon ? $"您从{holder.Name}手中夺下了{yard}。" : $"{holder.Name}守住了{yard}。", key);
        if (holder.Player is not { } other)
            return;
        OrchardReports.Write(other, fight.IsWon ? "工厂被占" : "防守成功", fight.IsWon ? $"{name}夺走了您的{yard}。" : $"{name}想夺您的{yard}，被您赶了出去。", key);
        other.Notify("new_peento");
    }

    static void Tell(World world, string message)
    {
        var log = world.Part<State>().Log;
        log.Add(new CopperMsgVO { message = message, time_str = world.Clock.GetLocalNow().ToString("M月d日 HH:mm", CultureInfo.InvariantCulture) }, MostTold);
    }

    [Answers(30, 3)]
    static object Search(World world, int tree_id, int region_id)
    {
        // FindIndex gives -1 when no page has the kind, so 0 means not found; otherwise this is
        // the first such page, counted from one.
        var page = RegionOf(world, region_id).Pages.FindIndex(kinds => kinds.Contains(tree_id)) + 1;
        if (page == 0)
            throw new Refusal("这个区域没有这样的工厂");
        return new { page_id = page, region_id, actionResult = new { msg = $"在{page}号资源区找到了" } };
    }

    [Answers(30, 4)]
    static object Reports(Player player, int page) => OrchardReports.Show(player, page);

    [Answers(30, 5)]
    static object Log(World world) => new { mailinfo = Enumerable.Reverse(world.Part<State>().Log) };

    /// <summary>
    /// A yard whose time is over counts as lost even while it is still in the list, so it can be
    /// neither extended nor left; Settle pays for it.
    /// </summary>
    static Yard Own(Player player, int region, int page, int place) =>
        Find(player.World, region, page, place) is { } yard && yard.Holder == player.Id ? yard : throw new Refusal("这里已经不是您的了");

    [Answers(30, 6)]
    static void Leave(Player player, int region_id, int page_id, int page_pos)
    {
        var yard = Own(player, region_id, page_id, page_pos);
        // Paid directly, without a letter, for the time held so far.
        player.Add(MajorType.Silver, Harvest(player.World, yard));
        Held(player.World).Remove(yard);
    }

    [Answers(30, 7)]
    static void Extend(Player player, int region_id, int page_id, int page_pos)
    {
        var yard = Own(player, region_id, page_id, page_pos);
        if (yard.Extensions >= MostExtensions)
            throw new Refusal("不能再延长了");
        var kind = KindOf(player.World, region_id, page_id, page_pos);
        player.Pay(kind.extend_cost);
        yard.Extensions++;
        // Added to the old end, not to the present time, so extending early loses nothing. The
        // extra hours yield copper at the same rate.
        yard.Until += kind.extend_time * Hour;
    }
}
