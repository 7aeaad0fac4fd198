namespace Sixfold.LocalServer.Features;

/// <summary>
/// Guilds with enough pearls of a colour call its god in the afternoon. Until midnight all members wear it down together, people in town as well.
/// </summary>
[Needs(ModuleName.DragonBossBattle)]
static partial class DragonGods
{
    const string Arrival = "15:00";
    const int FightsADay = 5;

    /// <summary>What a fight is worth in strength.</summary>
    const int Worth = 2;

    /// <summary>Those in town strike so often before midnight; it takes a little less than what all members do together.</summary>
    const int BlowsInTown = 5;
    const double Endurance = 0.95;
    const int MostListed = 10;

    /// <summary>By guild.</summary>
    public sealed class State
    {
        public SortedDictionary<int, List<God>> Of = [];
    }

    public sealed class God
    {
        /// <summary>Its hero.</summary>
        public int Id;
        public DateOnly Day;
        /// <summary>When it can be struck, if a member has called it himself.</summary>
        public int Ready;

        public long Full;
        public long Health;

        /// <summary>By member.</summary>
        public SortedDictionary<int, long> Damage = [];
        public SortedDictionary<int, int> Blows = [];
    }

    public sealed class Today : DailyState
    {
        public int Fought;
        public int Bought;

        /// <summary>The god that was looked at last, whose attacks are sold.</summary>
        public int Seen;

        protected override void BeginDay() => (Fought, Bought, Seen) = (0, 0, 0);
    }

    /// <summary>Those that were called today, also when they have fallen.</summary>
    static List<God> Of(World world, Guild guild) => world.Part<State>().Of.GetValueOrDefault(guild.Id)?.FindAll(god => god.Day == world.Today) ?? [];

    static XmlBoss Row(World world, int god) => world.Tables.All<XmlBoss>().First(row => row.dragon_id == god);

    static string NameOf(World world, int god) => world.Tables.Get<XmlHero>(god).name;

    /// <summary>Each of them comes once a day, if the guild has pearls enough.</summary>
    static bool CanCome(World world, Guild guild, XmlBoss row) =>
        row.Pearls is var need && guild.Pearls.GetValueOrDefault(need.id) >= need.num && !Of(world, guild).Exists(god => god.Id == row.dragon_id);

    [At(Arrival)]
    static void Call(World world)
    {
        var all = world.Part<State>().Of;
        foreach (var guild in all.Keys.Where(guild => all[guild].TrueForAll(god => god.Day != world.Today)).ToList())
            all.Remove(guild);
        foreach (var guild in Guilds.All(world))
        {
            var called = world.Tables.All<XmlBoss>().Where(row => CanCome(world, guild, row)).ToList();
            foreach (var row in called)
                Call(world, guild, row, guild.Leader, called.Count);
        }
    }

    /// <param name="others">How many share the blows of the day, this one included.</param>
    static void Call(World world, Guild guild, XmlBoss row, int by, int others)
    {
        var need = row.Pearls;
        GuildPearls.Add(world, guild, need.id, -(int)need.num);
        var blows = guild.People(world).Select(citizen => BossBlow.AtItsBest(world, citizen)).DefaultIfEmpty().ToList();
        var all = blows.Sum() * BlowsInTown / others;
        // Of the last blow a part is always lost, which is much where few strike.
        var health = (long)Math.Clamp(Math.Min(all * Endurance, all - blows.Max()), 1, int.MaxValue);
        world.Part<State>().Of[guild.Id] = [.. Of(world, guild), new God { Id = row.dragon_id, Day = world.Today, Full = health, Health = health }];
        GuildNews.Write(world, guild, by, $"用灵珠唤来了{NameOf(world, row.dragon_id)}");
    }

    [At("16:00 18:00 20:00 21:30 23:00")]
    static void StrikeInTown(World world)
    {
        foreach (var guild in Guilds.All(world))
            foreach (var person in world.People.Where(person => guild.Find(person.Id) is not null))
                if (Of(world, guild).Find(static god => god.Health > 0) is { } god)
                    Strike(world, guild, god, person.Id, BossBlow.Damage(world, BossBlow.Usual(world, Citizen.Of(person, world))));
    }

    /// <summary>Returns what it really took. When the god falls, every player of the guild who could have been there gets his part.</summary>
    static long Strike(World world, Guild guild, God god, int by, long damage)
    {
        damage = Math.Min(damage, god.Health);
        god.Health -= damage;
        god.Damage[by] = god.Damage.GetValueOrDefault(by) + damage;
        god.Blows[by] = god.Blows.GetValueOrDefault(by) + 1;
        TellHit(world, guild, god, by, damage);
        if (god.Health > 0)
            return damage;
        var name = NameOf(world, god.Id);
        GuildNews.Write(world, guild, by, $"给了{name}最后一击");
        foreach (var player in guild.Players(world).Where(static player => player.HasReached(ModuleName.DragonBossBattle)))
            Mailbox.Post(player, new Letter { Kind = Letter.FromGuild, Sender = guild.Name, Title = $"{name}回家了", Text = "大家齐心，它认输了。这是你的那一份。", Reward = Row(world, god.Id).kill_reward_each });
        TellEnd(world, guild, god, by);
        return damage;
    }

    static int Left(Today today) => Math.Max(FightsADay + today.Bought - today.Fought, 0);

    [Answers(9, 52)]
    static object List(Player player)
    {
        var (world, guild, today) = (player.World, Guilds.Own(player), player.Part<Today>());
        return new
        {
            listvo = world.Tables.All<XmlBoss>().Select(row => new
            {
                draid = row.dragon_id,
                alive = Of(world, guild).Exists(god => god.Id == row.dragon_id && god.Health > 0) ? 1 : 0,
                num = guild.Pearls.GetValueOrDefault(row.Pearls.id),
            }),
            cnum = Left(today),
            mnum = FightsADay,
            bnum = today.Bought,
        };
    }

    /// <param name="dragon_id">0 for any that is there.</param>
    static God? Find(Player player, int dragon_id) => Of(player.World, Guilds.Own(player)).Find(god => dragon_id == 0 ? god.Health > 0 : god.Id == dragon_id);

    /// <summary>One is there, and the player can still fight it today.</summary>
    public static bool IsWaiting(Player player) => player.HasReached(ModuleName.DragonBossBattle) && Left(player.Part<Today>()) > 0 && Find(player, 0) is not null;

    [Answers(9, 42)]
    static BattleFightValue Fight(Player player, int dragon_id)
    {
        var (world, today) = (player.World, player.Part<Today>());
        if (Find(player, dragon_id) is not { Health: > 0 } god)
            throw new Refusal("龙神已经离开了");
        if (world.Until(god.Ready, Preparation) > 0)
            throw new Refusal("龙神刚刚到来，还在准备");
        if (Left(today) == 0)
            throw new Refusal("攻打次数已用完");
        today.Fought++;
        var record = BossBlow.Fight(world, Citizen.Of(player), player.Part<Hunt>().Songs * Song, god.Id, god.Health);
        record.kill_hp = Strike(world, Guilds.Own(player), god, player.Id, record.kill_hp);
        record.battleInfo!.btResult = god.Health > 0 ? BattleInfoValue.Defender : BattleInfoValue.Attacker;
        var won = Winnings.Give(player, player.User.level, Worth, "god", isLesson: false);
        record.rewardInfo = [.. won.All];
        return record;
    }

    [Answers(9, 46)]
    static object Best(Player player, int dragon_id)
    {
        var (world, guild) = (player.World, Guilds.Own(player));
        return new
        {
            listvo = (from row in Find(player, dragon_id)?.Damage ?? []
                      let citizen = Town.Find(world, row.Key)
                      where citizen is not null
                      orderby row.Value descending
                      select new { user_id = citizen.Id, nickname = citizen.Name, level = citizen.Level, family_name = guild.Name, hurt_hp = row.Value }).Take(MostListed),
        };
    }

    /// <summary>Each costs more than the one before, up to a limit.</summary>
    [Answers(9, 53)]
    static void Buy(Player player)
    {
        var (world, today) = (player.World, player.Part<Today>());
        if (Find(player, 0) is null && world.Next(Arrival) > world.Next("0:00"))
            throw new Refusal("今天不会再有龙神来了");
        var seen = world.Tables.All<XmlBoss>().FirstOrDefault(row => row.dragon_id == today.Seen) ?? world.Tables.All<XmlBoss>().First();
        player.Pay(MajorType.Gold, seen.PriceOf(today.Bought));
        today.Bought++;
    }
}
