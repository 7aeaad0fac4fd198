using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Three of a guild go for a pearl of another one. People in town do so, too.</summary>
[Needs("ArmyGroup")]
static class PearlGrab
{
    const int MostRaids = 10;
    const int Team = 3;

    /// <summary>What a raid is worth in strength.</summary>
    const double Worth = 0.5;

    /// <summary>To call somebody again costs this part of his power in copper.</summary>
    const float PartOfPower = 20;

    /// <summary>For each level of the defenders' hall of activities.</summary>
    const double Bonus = 0.005;

    /// <summary>In parts of whom they meet.</summary>
    const double WeakestGuard = 0.85;
    const double StrongestGuard = 1.05;

    const int MostKept = 200;
    const int Day = 24 * 60 * 60;
    const int LongestGrudge = 7 * Day;

    /// <summary>One visit in so many ends in a raid.</summary>
    const int Restless = 4;

    public sealed class State
    {
        /// <summary>The last one is the newest.</summary>
        public List<Raid> Raids = [];
    }

    public sealed class Raid
    {
        public int Time;
        public int By;
        public int Attacker;
        public int Defender;
        public int Pearl;
        public bool IsWon;
    }

    public sealed class Attempts
    {
        public int Left = MostRaids;

        /// <summary>Since when the next one has been growing.</summary>
        public int Since;
    }

    /// <summary>Members who went along today. Once a day they do it for nothing.</summary>
    public sealed class Today : DailyState
    {
        public List<int> Called = [];

        protected override void BeginDay() => Called.Clear();
    }

    /// <summary>Somebody of the player's own guild who has not gone anywhere with him today.</summary>
    public static bool CanCall(Player player, int member) => member != player.Id && Guilds.Own(player).Find(member) is not null && !player.Part<Today>().Called.Contains(member);

    static XmlBallRob Rules(World world) => world.Tables.All<XmlBallRob>().First();

    static (int Left, int Next) Grow(Player player)
    {
        var attempts = player.Part<Attempts>();
        (attempts.Left, attempts.Since, var next, _) = Stamina.Grow(attempts.Left, MostRaids, attempts.Since, player.World.Now, Rules(player.World).recover_time);
        return (attempts.Left, next);
    }

    [AtEntry, AtNewLevel]
    public static void Mark(Player player) => player.Mark(Marks.PearlGrabs, IsWaiting(player) ? 1 : 0);

    /// <summary>Only who has all of them is reminded: one comes back every hour. A new guild has no team yet.</summary>
    public static bool IsWaiting(Player player) =>
        player.HasReached(ModuleName.GrabPearl) && Grow(player).Left == MostRaids && Guilds.Of(player.World, player.Id) is not { Members.Count: < Team };

    static List<Citizen> Defenders(World world, Guild guild) => [.. guild.People(world).OrderByDescending(static citizen => citizen.Power).Take(Team)];

    /// <summary>The strongest meets the strongest. Whoever is far above his visitor leaves it to his apprentices.</summary>
    static List<Contender> Guards(World world, List<Citizen> against, Guild guild)
    {
        var (guards, bonus) = (Defenders(world, guild), BonusOf(guild));
        var order = against.OrderByDescending(static visitor => visitor.Power).ToList();
        return
        [
            .. from visitor in against
               let place = order.IndexOf(visitor)
               where place < guards.Count
               let strength = Power.AtItsBest(visitor)
               let power = Math.Clamp(guards[place].Power, (long)(strength * WeakestGuard), (long)(strength * StrongestGuard))
               select Contender.Of(world, guards[place], power, hero => hero.Raised(bonus, bonus, bonus)),
        ];
    }

    static double BonusOf(Guild guild) => Bonus * guild.LevelOf(GuildBuilding.Activities);

    static IEnumerable<Guild> Targets(World world, Guild of, int pearl) =>
        Guilds.Everywhere(world).Where(guild => guild != of && GuildPearls.Of(world, guild).GetValueOrDefault(pearl) >= Rules(world).can_rob);

    /// <param name="dragon_type">A pearl, or 0 when only the members are asked for.</param>
    [Answers(9, 37)]
    static object Show(Player player, int dragon_type)
    {
        var (world, guild, called) = (player.World, Guilds.Own(player), player.Part<Today>().Called);
        var (left, next) = Grow(player);
        return new
        {
            grab_num = left,
            recover_time = next,
            family_list = Targets(world, guild, dragon_type).Select(target => new
            {
                family_id = target.Id,
                family_name = target.Name,
                level = target.Level,
                pearl_num = GuildPearls.Of(world, target)[dragon_type],
                crew_num = target.Members.Count,
                battle_num = target.People(world).Sum(static citizen => citizen.Power),
                defend_rate = (BonusOf(target) * 100).ToString("0.#", CultureInfo.InvariantCulture),
            }),
            hostile_list = world.Part<State>().Raids.Where(raid => raid.Defender == guild.Id && world.Now - raid.Time < LongestGrudge).Select(static raid => raid.Attacker).Distinct(),
            crew_list = guild.People(world).Select(citizen => new
            {
                user_id = citizen.Id,
                img_id = citizen.Hero,
                nick_name = citizen.Name,
                level = citizen.Level,
                battle_num = citizen.Power,
                have_call = called.Contains(citizen.Id),
            }),
        };
    }

    /// <param name="fight_ids">The player and two of his guild.</param>
    [Answers(9, 38), Needs(ModuleName.GrabPearl)]
    static BattleTeamFightValue Go(Player player, string fight_ids, int enemy_family_id, int dragon_type)
    {
        var (world, guild, called) = (player.World, Guilds.Own(player), player.Part<Today>().Called);
        var team = guild.People(world).Where(member => fight_ids.Split('|').Contains(member.Id.ToString(CultureInfo.InvariantCulture))).OrderBy(member => member.Id != player.Id).ToList();
        if (team.Count != Team || team[0].Id != player.Id)
            throw new Refusal("请组织好一个3人队伍再开战");
        if (team.Exists(member => called.Contains(member.Id)))
            throw new Refusal("有队员今天已经召集过了");
        if (Targets(world, guild, dragon_type).FirstOrDefault(target => target.Id == enemy_family_id) is not { } enemy)
            throw new Refusal("该军团的灵珠已经所剩无几");
        if (Grow(player).Left == 0)
            throw new Refusal("抢夺次数已用完");
        player.Part<Attempts>().Left--;
        Grow(player);
        called.AddRange(team.Skip(1).Select(static member => member.Id));

        var record = TeamFight.Play(world, team.ConvertAll(member => Contender.Of(world, member)), Guards(world, team, enemy));
        End(world, guild, enemy, player.Id, dragon_type, record.win == 1, world.Now);
        if (record.win == 1)
        {
            var won = Winnings.Give(player, player.User.level, Worth, "raid", isLesson: false);
            (record.silver, record.getexp) = (won.Silver, won.Experience);
            record.rewardinfo = [Goods.Make(ResourceType.ResourceBid, dragon_type, 1), .. won.Things];
        }
        else
        {
            // The finish screen promises that something is left of a lost one, too.
            record.silver = world.Tables.Silver(player.User.level, Worth / 2);
            player.Add(MajorType.Silver, record.silver);
        }

        Mark(player);
        return record;
    }

    static void End(World world, Guild attacker, Guild defender, int by, int pearl, bool isWon, int time)
    {
        if (isWon)
        {
            GuildPearls.Add(world, defender, pearl, -1);
            GuildPearls.Add(world, attacker, pearl, 1);
        }

        var raids = world.Part<State>().Raids;
        raids.Add(new Raid { Time = time, By = by, Attacker = attacker.Id, Defender = defender.Id, Pearl = pearl, IsWon = isWon }, MostKept);
    }

    /// <summary>Now and then somebody in town calls two others. No guild is visited so more than once a day.</summary>
    public static void RaidFor(World world, Guild guild, Person person, int time)
    {
        var pearl = GuildPearls.Any(world);
        if (world.Random.Next(Restless) != 0)
            return;
        var targets = Targets(world, guild, pearl).Where(target => !world.Part<State>().Raids.Exists(raid => raid.Defender == target.Id && time - raid.Time < Day && world.Find(raid.By) is null)).ToList();
        if (targets.Count == 0)
            return;
        var enemy = world.Pick(targets);
        var (own, other) = (UsualPower(world, guild), UsualPower(world, enemy));
        End(world, guild, enemy, person.Id, pearl, world.Random.NextDouble() * (own + other) < own, time);
    }

    /// <summary>By level alone: nobody has to know what people in other towns wear before somebody looks.</summary>
    static double UsualPower(World world, Guild guild) => guild.People(world).Select(static citizen => citizen.Level).OrderDescending().Take(Team).Sum(level => world.Tables.Curve("power", level));

    /// <summary>The client says of each raid of one's own that it was won.</summary>
    [Answers(9, 48)]
    static object Log(Player player)
    {
        var (world, guild) = (player.World, Guilds.Own(player));
        return new
        {
            log_list = from raid in Enumerable.Reverse(world.Part<State>().Raids)
                       let isOwn = raid.Attacker == guild.Id
                       where isOwn ? raid.IsWon : raid.Defender == guild.Id
                       let other = Guilds.Find(world, isOwn ? raid.Defender : raid.Attacker)
                       let who = Town.Find(world, raid.By)
                       where other is not null && who is not null
                       select new
                       {
                           time = raid.Time,
                           nickname = who.Name,
                           enemy_family_id = other.Id,
                           enemy_family_name = other.Name,
                           win_flag = raid.IsWon ? 1 : 0,
                           dragon_type = raid.Pearl,
                           dragon_num = 1,
                           fight_side = isOwn ? "ak" : "df",
                       },
        };
    }

    /// <summary>Somebody who went along today comes once more.</summary>
    [Answers(9, 61)]
    static void Call(Player player, int cuser_id)
    {
        var called = player.Part<Today>().Called;
        if (!called.Contains(cuser_id) || Guilds.Own(player).Find(cuser_id) is null || Town.Find(player.World, cuser_id) is not { } member)
            throw new Refusal("现在不用召集他");
        player.Pay(MajorType.Silver, (int)MathF.Ceiling(member.Power / PartOfPower));
        called.Remove(cuser_id);
    }
}
