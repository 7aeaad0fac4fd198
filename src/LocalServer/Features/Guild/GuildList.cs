/*
 * Lets players browse and search guilds, found one, or apply to one and withdraw again. List and
 * Search both pass through Ordered and Describe, which also gives the client the prices and
 * whether founding is open. Found and Apply begin with CheckFree, which refuses players who have a
 * guild or are still resting. The rest hangs on State.Left, which BeginRest writes and RestOf
 * reads.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What is there for those who look for a guild, or for a name for their own.</summary>
[Needs("ArmyGroup")]
static class GuildList
{
    const int Gold = 300;
    const int Silver = 300_000;
    const int PaidInSilver = 1;
    const int ShortestName = 2;
    const int LongestName = 7;

    /// <summary>After leaving one.</summary>
    const int Rest = 24 * 60 * 60;

    public sealed class State
    {
        /// <summary>When the player left his last guild by himself.</summary>
        public int Left;
    }

    [Answers(9, 1)]
    static object List(Player player, int page_id) => Describe(player, Ordered(player.World).Page(page_id));

    /// <summary>Nothing found is an empty list: after a refusal the client leaves the screen.</summary>
    [Answers(9, 36)]
    static object Search(Player player, string family_name) =>
        Describe(player, Ordered(player.World).Where(guild => guild.Name.Contains(family_name.Trim(), StringComparison.OrdinalIgnoreCase)));

    /// <summary>
    /// Higher levels come first, and of two guilds on one level the one with the smaller Founded,
    /// so pages and search results share one order.
    /// </summary>
    static IEnumerable<Guild> Ordered(World world) => Guilds.All(world).OrderByDescending(static guild => guild.Level).ThenBy(static guild => guild.Founded);

    static object Describe(Player player, IEnumerable<Guild> guilds) => new
    {
        listVO = guilds.Select(guild =>
        {
            var leader = Town.Find(player.World, guild.Leader);
            return new
            {
                family_id = guild.Id,
                family_name = guild.Name,
                cur_player = guild.Members.Count,
                max_player = guild.Room,
                outside_desc = guild.Manifesto,
                owner_name = leader?.Name ?? "",
                own_lv = leader?.Level ?? 0,
                have_apply = guild.Applicants.Contains(player.Id) ? 1 : 0,
                huid = guild.Badge,
                level = guild.Level,
                allscore = guild.Points,
                creator_time = guild.Founded,
                pattern = guild.Banner,
            };
        }),
        spend_list = new[] { new { type = "gold", num = Gold }, new { type = "silver", num = Silver } },
        ctime = RestOf(player),
        can_create = player.User.family_id == 0 && RestOf(player) == 0 ? 1 : 0,
    };

    /// <summary>
    /// Zero means that the rest is over: CheckFree refuses anything above it, and can_create needs
    /// exactly zero.
    /// </summary>
    static int RestOf(Player player) => player.World.Until(player.Part<State>().Left + Rest, Rest);

    /// <summary>Refuses whoever may not belong to another guild yet.</summary>
    public static void CheckFree(Player player)
    {
        if (player.User.family_id != 0)
            throw new Refusal("您已经有军团了");
        if (RestOf(player) > 0)
            throw new Refusal("退出军团后24小时内不能再加入其它军团");
    }

    public static void BeginRest(Player player) => player.Part<State>().Left = player.World.Now;

    [Answers(9, 2)]
    static void Found(Player player, int ctype, string family_name)
    {
        CheckFree(player);
        var name = family_name.Trim();
        // Both bounds are allowed, and spaces at the ends do not count: a single character between
        // two spaces has length 1 and is refused.
        if (name.Length is < ShortestName or > LongestName)
            throw new Refusal($"军团名字须为{ShortestName}到{LongestName}个字");
        if (TypedText.HasMarks(name))
            throw new Refusal("军团名字不能含有特殊符号");
        if (Guilds.Find(player.World, name) is not null)
            throw new Refusal("已经有同名的军团了");
        // Paying comes after the checks above, so a refused name costs nothing. A ctype of 1 takes
        // 300000 silver, and whatever else is sent takes 300 gold.
        player.Pay(ctype == PaidInSilver ? MajorType.Silver : MajorType.Gold, ctype == PaidInSilver ? Silver : Gold);
        var guild = Guilds.Found(player.World, name, GuildBanner.OfFounders(player.World.Tables), player.Id);
        GuildLife.Hear(player.World, guild);
    }

    [Answers(9, 4)]
    static object Apply(Player player, int family_id)
    {
        CheckFree(player);
        var guild = Guilds.All(player.World).FirstOrDefault(guild => guild.Id == family_id) ?? throw new Refusal("这个军团已经不在了");
        if (guild.IsFull)
            throw new Refusal("军团人数已满");
        // Whoever has applied already gets the same answer, but his application is not handed on a
        // second time.
        if (!guild.Applicants.Contains(player.Id))
            GuildLife.Apply(player.World, guild, player.Id);
        return new { msg = "申请已送出，请等候团长的回音" };
    }

    [Answers(9, 9)]
    static object Withdraw(Player player, int family_id)
    {
        // Remove is true only for an id that was in the list, so nobody is told when nothing has
        // changed; the answer is the same in either case.
        if (Guilds.All(player.World).FirstOrDefault(guild => guild.Id == family_id) is { } guild && guild.Applicants.Remove(player.Id))
            GuildLife.TellOfApplicants(player.World, guild);
        return new { msg = "申请已取消" };
    }
}
