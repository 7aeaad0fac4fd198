/*
 * Fills each guild's store in the morning and gives things out of it. Deliver adds the goods and,
 * where no player leads, passes some on at once; elsewhere the leader does so through HandOut.
 * Both ways end in Give, which takes from the stock, writes to the receiver if he is a player, and
 * adds to the log that Log shows.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>What a guild has in store. Something comes every morning, and its leader hands it out; where people in town lead, they do that at once.</summary>
[Needs("ArmyGroup")]
static class GuildStock
{
    const int MostOfOne = 99;
    const int MostKept = 30;

    /// <summary>Levels of the hall for one more delivery.</summary>
    const int LevelsForMore = 3;

    public sealed class State
    {
        /// <summary>Who was given what, by guild, the newest last.</summary>
        public SortedDictionary<int, List<Gift>> Given = [];
    }

    public sealed class Gift
    {
        public int Time;
        public int To;
        public string What = "";
    }

    [At("5:00")]
    static void Deliver(World world)
    {
        var goods = world.Tables.List("guild").Where(static row => row.Name == "stock").ToList();
        // Without any "stock" rows there is nothing to pick from, and nothing is handed out
        // either.
        if (goods.Count == 0)
            return;
        foreach (var guild in Guilds.All(world))
        {
            // One delivery for each member and one more for every three full levels: ten members
            // at level 5 get 10 + 5 / 3 = 11.
            for (var i = 0; i < guild.Members.Count + guild.Level / LevelsForMore; i++)
            {
                var thing = Goods.Read(world.Pick(goods, static row => (double)row.Attribute("weight")!).Text("what")).Single();
                // What goes beyond 99 of a kind is lost: 98 and a delivery of 3 make 99.
                guild.Stock[thing.id] = Math.Min(guild.Stock.GetValueOrDefault(thing.id) + (int)thing.num, MostOfOne);
            }

            // Each member gets one piece, with every kind in store equally likely, however many
            // there are of it. The stock is counted anew for each member, because Give may just
            // have taken the last piece.
            if (world.Find(guild.Leader) is null)
                foreach (var member in guild.Members)
                    if (guild.Stock.Count > 0)
                        Give(world, guild, member.Id, new() { [guild.Stock.Keys.ElementAt(world.Random.Next(guild.Stock.Count))] = 1 });
        }
    }

    /// <summary>Players find it in a letter.</summary>
    static void Give(World world, Guild guild, int to, Dictionary<int, int> things)
    {
        foreach (var (thing, count) in things)
        {
            // A count below 1 has to be refused here, as subtracting a negative one would add to
            // the stock.
            if (count < 1 || guild.Stock.GetValueOrDefault(thing) < count)
                throw new Refusal("仓库里没有那么多");
            guild.Stock[thing] -= count;
            // Kinds that have run out must not stay at 0, since Deliver picks among the keys and
            // Show counts them.
            if (guild.Stock[thing] == 0)
                guild.Stock.Remove(thing);
        }

        // Written as bid, id and count with commas, and a bar between things. The same text is the
        // letter's reward and the log's entry, which Log reads back with Goods.Read.
        var what = string.Join('|', things.Select(static thing => string.Create(CultureInfo.InvariantCulture, $"{ResourceType.DirectBid},{thing.Key},{thing.Value}")));
        // People in town get no letter; for them the entry in the log is all that remains.
        if (world.Find(to) is { } player)
            Mailbox.Post(player, new Letter { Kind = Letter.FromTown, Sender = guild.Name, Title = "团长的分配", Text = "军团仓库里有你的一份。", Reward = what });
        var given = world.Part<State>().Given;
        if (!given.TryGetValue(guild.Id, out var log))
            given[guild.Id] = log = [];
        log.Add(new Gift { Time = world.Now, To = to, What = what }, MostKept);
    }

    [Answers(9, 49)]
    static object Show(Player player)
    {
        var guild = Guilds.Own(player);
        return new { have = guild.Stock.Count, itemListVO = guild.Stock.Select(static thing => Goods.Make(ResourceType.DirectBid, thing.Key, thing.Value)) };
    }

    /// <param name="reward_str">"id:count" with commas between them.</param>
    [Answers(9, 50)]
    static object HandOut(Player player, int to_userid, string reward_str)
    {
        var guild = Guilds.Led(player);
        var member = guild.Find(to_userid) ?? throw new Refusal("他已经不在军团里了");
        var things = new Dictionary<int, int>();
        // "12:3,15:1" asks for three of 12 and one of 15. A part that is not two whole numbers, or
        // an id named twice, refuses the whole request, and this is settled before Give touches
        // the stock.
        foreach (var part in reward_str.Split(',', StringSplitOptions.RemoveEmptyEntries))
            if (part.Split(':') is [var id, var num] && int.TryParse(id, out var thing) && int.TryParse(num, out var count) && things.TryAdd(thing, count))
                continue;
            else
                throw new Refusal("数量不正确");
        if (things.Count == 0)
            throw new Refusal("请先选择要分配的物品");
        Give(player.World, guild, member.Id, things);
        return new { msg = "分配成功" };
    }

    [Answers(9, 51)]
    static object Log(Player player)
    {
        var world = player.World;
        return new
        {
            listVO = from gift in Enumerable.Reverse(world.Part<State>().Given.GetValueOrDefault(Guilds.Own(player).Id) ?? [])
                     let to = Town.Find(world, gift.To)
                     where to is not null
                     select new
                     {
                         timestr = world.LocalTime(gift.Time).ToString("MM-dd HH:mm", CultureInfo.InvariantCulture),
                         nickname = to.Name,
                         reward = Goods.Read(gift.What),
                     },
        };
    }
}
