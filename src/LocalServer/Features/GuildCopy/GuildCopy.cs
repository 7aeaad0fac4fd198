namespace Sixfold.LocalServer.Features;

/// <summary>
/// Ten bosses in a row behind a guild's field, new ones each Monday. All members wear them down together; people in town strike every day.
/// </summary>
[Needs("ArmyGroup")]
static class GuildCopy
{
    const int FightsADay = 3;
    const int DaysAWeek = 7;
    const int Song = 5;

    /// <summary>What a fight is worth in strength, apart from what lies about there.</summary>
    const int Worth = 3;
    const int Contribution = 2;

    /// <summary>One fight in so many finds something.</summary>
    const int Finds = 3;

    /// <summary>As many stages fall in a week to a guild that fights as usual.</summary>
    const int UsualStages = 8;

    /// <summary>By guild.</summary>
    public sealed class State
    {
        public SortedDictionary<int, Chain> Of = [];
    }

    /// <summary>One guild's bosses of a week.</summary>
    public sealed class Chain
    {
        public DateOnly Monday;

        /// <summary>Of all stages, in their order.</summary>
        public List<long> Full = [];
        public List<long> Health = [];

        /// <summary>By member.</summary>
        public SortedDictionary<int, long> Damage = [];
    }

    public sealed class Today : DailyState
    {
        public int Fought;
        public int Bought;
        public int Songs;

        protected override void BeginDay() => (Fought, Bought, Songs) = (0, 0, 0);
    }

    /// <summary>Stages whose reward the player has, and the Monday of their week.</summary>
    public sealed class Claimed
    {
        public DateOnly Day;
        public List<int> Stages = [];
    }

    static List<XmlBpDungeon> Stages(World world) => [.. world.Tables.All<XmlBpDungeon>()];

    static Chain Of(World world, Guild guild, DateOnly day, int? time = null)
    {
        var chains = world.Part<State>().Of;
        var monday = WeekTimes.MondayOf(day);
        if (!chains.TryGetValue(guild.Id, out var chain) || chain.Monday < monday || IsAhead(world, chain.Monday))
        {
            foreach (var member in guild.Members)
                KeepRewards(world, guild, member.Id, time);
            chains[guild.Id] = chain = Begin(world, guild, monday);
            foreach (var gone in chains.Keys.Where(id => Guilds.Find(world, id) is null).ToList())
                chains.Remove(gone);
        }

        return chain;
    }

    /// <summary>No week begins so early: this machine's clock was ahead once.</summary>
    static bool IsAhead(World world, DateOnly monday) => monday > world.Monday;

    /// <summary>Stages that have fallen, and whose reward the player doesn't have from this guild or another.</summary>
    static List<XmlBpDungeon> Ready(Player player, Chain chain)
    {
        var claimed = player.Part<Claimed>();
        if (claimed.Day < chain.Monday || (claimed.Day != chain.Monday && IsAhead(player.World, claimed.Day)))
            (claimed.Day, claimed.Stages) = (chain.Monday, []);
        // Guilds don't begin their week at the same hour.
        return claimed.Day > chain.Monday ? [] : Stages(player.World).Take(Current(chain)).Where(stage => !claimed.Stages.Contains(stage.id)).ToList();
    }

    static string Take(Player player, List<XmlBpDungeon> ready)
    {
        player.Part<Claimed>().Stages.AddRange(ready.Select(static stage => stage.id));
        return string.Join('|', ready.Select(static stage => stage.pass_gift));
    }

    /// <summary>For a member whose bosses go, or who goes himself.</summary>
    public static void KeepRewards(World world, Guild guild, int member, int? time = null)
    {
        if (world.Find(member) is { } player && world.Part<State>().Of.TryGetValue(guild.Id, out var chain) && Ready(player, chain) is { Count: > 0 } left)
            RewardCenter.Give(player, "演武场", "军团击倒了首领，您没有领的奖励替您收在这里。", Take(player, left), time);
    }

    /// <summary>As strong as the guild: each boss a little more than the one before.</summary>
    static Chain Begin(World world, Guild guild, DateOnly monday)
    {
        var week = guild.People(world).Sum(citizen => BossBlow.AtItsBest(world, citizen)) * FightsADay * DaysAWeek;
        static int Share(int stage) => 4 + stage;
        var whole = Enumerable.Range(1, UsualStages).Sum(Share);
        List<long> full = [.. Stages(world).Select((_, index) => Math.Max((long)(week * Share(index + 1) / whole), 1))];
        return new Chain { Monday = monday, Full = full, Health = [.. full] };
    }

    /// <summary>The first one that stands, or as many as there are.</summary>
    static int Current(Chain chain) => chain.Health.FindIndex(static health => health > 0) is >= 0 and var stage ? stage : chain.Health.Count;

    /// <summary>Returns what it really took.</summary>
    static long Strike(World world, Guild guild, Chain chain, int by, long damage, int? time = null)
    {
        var stage = Current(chain);
        damage = Math.Min(damage, chain.Health[stage]);
        chain.Health[stage] -= damage;
        chain.Damage[by] = chain.Damage.GetValueOrDefault(by) + damage;
        if (chain.Health[stage] == 0)
            GuildNews.Write(world, guild, by, $"击倒了{Stages(world)[stage].name}的首领", time);
        return damage;
    }

    /// <summary>A day's blows of somebody in town.</summary>
    public static void StrikeFor(World world, Guild guild, Person person, DateOnly day, int time)
    {
        var chain = Of(world, guild, day, time);
        // Somebody has seen the new ones before last week was made up for.
        if (WeekTimes.MondayOf(day) < chain.Monday)
            return;
        var usual = BossBlow.Usual(world, Citizen.Of(person, world));
        for (var fight = 0; fight < FightsADay && Current(chain) < chain.Health.Count; fight++)
            Strike(world, guild, chain, person.Id, BossBlow.Damage(world, usual), time);
    }

    static int Left(Today today) => Math.Max(FightsADay + today.Bought - today.Fought, 0);

    /// <summary>Until Monday.</summary>
    static bool HaveAllFallen(World world, Guild guild) =>
        world.Part<State>().Of.TryGetValue(guild.Id, out var chain) && chain.Monday == world.Monday && Current(chain) >= chain.Health.Count;

    /// <summary>Nobody is called to bosses that are gone.</summary>
    [AtEntry, AtNewLevel]
    public static void Mark(Player player) =>
        player.Mark(Marks.GuildCopy, Guilds.Of(player.World, player.Id) is { } guild && HaveAllFallen(player.World, guild) ? 0 : Left(player.Part<Today>()), "ArmyGroup");

    [Answers(9, 64)]
    static object Show(Player player)
    {
        var world = player.World;
        var (chain, today) = (Of(world, Guilds.Own(player), world.Today), player.Part<Today>());
        var (current, ready) = (Current(chain), Ready(player, chain));
        Mark(player);
        return new
        {
            listvo = new
            {
                ht_add = today.Songs * Song,
                fightnum = Left(today),
                buy_proc = today.Bought,
                inspir_proc = today.Songs,
                ctime = Math.Max(world.Next("Mon 0:00") - world.Now, 1),
                fblist = Stages(world).Select((stage, index) => new
                {
                    fuben_id = stage.id,
                    opend = index < current ? 2 : index == current ? 1 : 0,
                    rstatus = index >= current ? 0 : ready.Contains(stage) ? 1 : 2,
                    hp = chain.Health[index],
                    maxhp = chain.Full[index],
                }),
            },
        };
    }

    /// <summary>Nobody pays for fights of which there are none until Monday.</summary>
    static void NeedBoss(Player player)
    {
        if (HaveAllFallen(player.World, Guilds.Own(player)))
            throw new Refusal("本周的首领都已击倒");
    }

    /// <summary>The client shows the whole bonus.</summary>
    [Answers(9, 65)]
    static object Inspire(Player player)
    {
        NeedBoss(player);
        var today = player.Part<Today>();
        // Courage is gone tomorrow.
        if (Left(today) == 0 && today.Bought >= player.Vip.bpfb_time)
            throw new Refusal("今天的挑战次数已用完，明天再鼓舞");
        new ExtraAttempts(player.Vip.bpgw_time, player.Vip.bpgw_cost).Buy(player, today.Songs);
        today.Songs++;
        return new { cold_time = today.Songs * Song };
    }

    [Answers(9, 66)]
    static void BuyFight(Player player)
    {
        NeedBoss(player);
        var today = player.Part<Today>();
        if (Left(today) > 0)
            throw new Refusal("请先使用完挑战次数");
        new ExtraAttempts(player.Vip.bpfb_time, player.Vip.bpfb_cost).Buy(player, today.Bought);
        today.Bought++;
        Mark(player);
    }

    /// <param name="batch">1 for all that there is.</param>
    [Answers(9, 67)]
    static object Claim(Player player, int fbid, int batch)
    {
        var world = player.World;
        var ready = Ready(player, Of(world, Guilds.Own(player), world.Today)).FindAll(stage => batch == 1 || stage.id == fbid);
        if (ready.Count == 0)
            throw new Refusal("没有奖励可以领取");
        return new { listvo = ResourceValue.Merge(player.Add(Take(player, ready))) };
    }

    [Answers(9, 68)]
    static BattleFightValue Fight(Player player, int fbid)
    {
        var (world, guild, today) = (player.World, Guilds.Own(player), player.Part<Today>());
        var chain = Of(world, guild, world.Today);
        var (stages, current) = (Stages(world), Current(chain));
        if (current >= stages.Count || stages[current].id != fbid)
            throw new Refusal("该副本BOSS已被击杀");
        if (Left(today) == 0)
            throw new Refusal("挑战次数已用完");
        today.Fought++;
        var record = BossBlow.Fight(world, Citizen.Of(player), today.Songs * Song, stages[current].hero_id, chain.Health[current]);
        record.kill_hp = Strike(world, guild, chain, player.Id, record.kill_hp);
        // Only who fells it has won.
        record.battleInfo!.btResult = chain.Health[current] > 0 ? BattleInfoValue.Defender : BattleInfoValue.Attacker;
        record.silver = world.Tables.Silver(player.User.level, Worth);
        player.Add(MajorType.Silver, record.silver);
        var things = stages[current].mission_rewards.Split('|');
        record.spoils = [.. player.Add($"9,{MajorType.Contribution},{Contribution}" + (world.Random.Next(Finds) == 0 ? "|" + world.Pick(things) : ""))];
        Mark(player);
        return record;
    }

    [Answers(9, 69)]
    static object Best(Player player)
    {
        var (world, guild) = (player.World, Guilds.Own(player));
        return new
        {
            listvo = from row in Of(world, guild, world.Today).Damage
                     let citizen = Town.Find(world, row.Key)
                     where citizen is not null
                     orderby row.Value descending
                     select new { uid = citizen.Id, level = citizen.Level, nickname = citizen.Name, hero_id = citizen.Hero, family_name = guild.Name, hp = row.Value },
        };
    }
}
