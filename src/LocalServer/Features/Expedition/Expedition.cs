/*
 * Runs a chain of fights against line-ups taken from the town, which have to be beaten in order.
 * Of gathers the guards on first use, so the commands can rely on a filled list. Meet fights the
 * guard that Next finds; a win readies his chest for OpenChest, and a defeat sets IsFallen, which
 * blocks Meet until Revive or Reset clears it. Floors are numbered from 1, the list from 0.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Twelve line-ups of others, one behind the other, each with a chest. Who falls needs gold, or a new beginning.</summary>
static class Expedition
{
    const int Guards = 12;
    const int FreeResets = 1;
    const double Weakest = 0.5;
    const double Strongest = 0.98;
    const int ChestWaits = 1;
    const int ChestOpened = 2;

    public sealed class State : DailyState
    {
        public List<Guard> Guards = [];
        public bool IsFallen;

        // Today.
        public int Resets;
        public int Revivals;

        /// <summary>
        /// Guards and IsFallen stay as they are, so an expedition goes on into the next day and
        /// only the counts of resets and revivals start again.
        /// </summary>
        protected override void BeginDay() => (Resets, Revivals) = (0, 0);
    }

    public sealed class Guard
    {
        public int Person;
        public long Power;
        public bool IsBeaten;
        /// <summary>
        /// 0 until the guard is beaten, then ChestWaits, then ChestOpened.
        /// </summary>
        public int Chest;
    }

    static State Of(Player player)
    {
        var state = player.Part<State>();
        if (state.Guards.Count == 0)
            Gather(player, state);
        // Resets goes back to 0 on a new day without any deed of the player, so the mark is worked
        // out anew here, too.
        Mark(player);
        return state;
    }

    /// <summary>Also for who has never been there.</summary>
    [AtEntry, AfterDeed, AtNewLevel]
    static void Mark(Player player) => player.Mark(Marks.Expedition, player.Part<State>() is { IsFallen: false } or { Resets: < FreeResets } ? 1 : 0, "Expedition");

    /// <summary>People from town who lead a whole line-up; how strong each is follows from the player.</summary>
    static void Gather(Player player, State state)
    {
        // From the complete people it takes the 24 nearest to the player's level, draws 12 of them
        // and sorts these by level, so higher floors never have lower levels.
        var (world, power) = (player.World, Power.AtItsBest(player));
        // Nobody believes a beginner who is as strong as an old hand.
        var people = world.People.Where(static person => person.IsComplete).OrderBy(person => Math.Abs(person.Level - player.User.level)).Take(Guards * 2)
            .OrderBy(_ => world.Random.Next()).Take(Guards).OrderBy(static person => person.Level).ToList();
        state.IsFallen = false;
        // Power rises in even steps from 0.5 to 0.98 of the player's: at 10,000 the first guard
        // gets 5,000 and the last about 9,800. Dividing by Guards - 1 lets the last index, 11,
        // reach the top. The numbers are stored, so they don't follow the player's growth until
        // guards are gathered again.
        state.Guards = [.. people.Select((person, index) => new Guard
        {
            Person = person.Id,
            Power = (long)(power * (Weakest + (Strongest - Weakest) * index / (Guards - 1))),
        })];
    }

    /// <summary>
    /// -1 once all are beaten, in which case no floor is open.
    /// </summary>
    static int Next(State state) => state.Guards.FindIndex(guard => !guard.IsBeaten);

    [Answers(4, 22)]
    static object Show(Player player)
    {
        // Free and bought resets are told apart below: after three resets today dreset is 0 and
        // rnum is 2.
        var state = Of(player);
        return new
        {
            floorinfo = state.Guards.Select((guard, index) => Describe(player.World, guard, index, index == Next(state))),
            is_break = state.IsFallen ? 0 : 1,
            dreset = Math.Max(FreeResets - state.Resets, 0),
            bnum = state.Revivals,
            rnum = Math.Max(state.Resets - FreeResets, 0),
        };
    }

    static object Describe(World world, Guard guard, int index, bool isNext)
    {
        // A guard can have left town since he was gathered. He is still listed then, with level 1,
        // empty names and no heroes.
        var citizen = Town.Find(world, guard.Person);
        int[] heroes = citizen is null ? [] : [citizen.Hero, .. citizen.Person?.Team ?? []];
        // All lords look alike; the best of the others makes the face.
        var face = heroes.Skip(1).DefaultIfEmpty().MaxBy(hero => world.Tables.Find<XmlHero>(hero)?.quality);
        return new
        {
            df_userid = guard.Person,
            floor_id = index + 1,
            battle_num = guard.Power,
            level = citizen?.Level ?? 1,
            nickname = citizen?.Name ?? "",
            fname = citizen?.Guild ?? "",
            is_beat = guard.IsBeaten ? 1 : 0,
            open = isNext ? 1 : 0,
            box = guard.Chest,
            maginfo = heroes.Select(hero => new { hero_id = hero, is_show = hero == face ? 1 : 0 }),
        };
    }

    [Answers(4, 23), Needs("Expedition")]
    static BattleFightValue Meet(Player player, int floor_id)
    {
        var state = Of(player);
        // With all guards beaten Next + 1 is 0, so a floor_id of 0 would pass the second
        // condition; the first one keeps it from reading index -1.
        if (floor_id < 1 || floor_id != Next(state) + 1)
            throw new Refusal("请先征服前面的守关武将。");
        if (state.IsFallen)
            throw new Refusal("队伍已经倒下，请先复活");
        var guard = state.Guards[floor_id - 1];
        var citizen = Town.Find(player.World, guard.Person) ?? throw new Refusal("守关武将已经离开，请重置远征");
        // Guards have no linked skills.
        var fight = Fight.Play(player.World, Sides.Of(player), Sides.WithLinkages(Sides.Of(player.World, citizen, guard.Power), []));
        (guard.IsBeaten, state.IsFallen) = (fight.IsWon, !fight.IsWon);
        if (fight.IsWon)
            guard.Chest = ChestWaits;
        return fight.Record;
    }

    [Answers(4, 24), Needs("Expedition")]
    static object OpenChest(Player player, int floor_id)
    {
        // A floor_id outside the list finds no guard. Its missing chest then differs from
        // ChestWaits, so it is refused just like an unbeaten guard or an opened chest.
        var guard = Of(player).Guards.Where((_, index) => index + 1 == floor_id).FirstOrDefault();
        if (guard?.Chest != ChestWaits)
            throw new Refusal("请先征服本片区域的守关武将。");
        // Set before the goods are given, so that another call is refused.
        guard.Chest = ChestOpened;
        return new { rewardinfo = Winnings.Give(player, player.User.level, floor_id, "expedition", isLesson: false).All };
    }

    [Answers(4, 25), Needs("Expedition")]
    static void Revive(Player player)
    {
        var state = Of(player);
        if (!state.IsFallen)
            throw new Refusal("队伍状态良好，无需复活");
        var vip = player.Vip;
        // Buy gets the number of revivals so far, so the count is raised only afterwards. If it
        // throws, the team stays fallen and nothing is counted.
        new ExtraAttempts(vip.conquer_fight_limit, vip.conquer_fight_cost).Buy(player, state.Revivals);
        state.Revivals++;
        state.IsFallen = false;
    }

    [Answers(4, 26), Needs("Expedition")]
    static void Reset(Player player)
    {
        var state = Of(player);
        // Gather replaces the whole list, and a chest still waiting would be lost with it.
        if (state.Guards.Exists(static guard => guard.Chest == ChestWaits))
            throw new Refusal("请先打开路边的宝箱");
        // A standing team before an unbeaten first guard has nothing to reset. If that guard has
        // left town, though, Meet refuses to fight him, and a reset is the only way on.
        if (!state.IsFallen && Next(state) == 0 && Town.Find(player.World, state.Guards[0].Person) is not null)
            throw new Refusal("还没有出发，不用重置");
        // Free resets don't count as bought: the second one of the day calls Buy with 1 - 1 = 0.
        if (state.Resets >= FreeResets)
        {
            var vip = player.Vip;
            new ExtraAttempts(vip.conquer_reload_limit, vip.conquer_reload_cost).Buy(player, state.Resets - FreeResets);
        }

        state.Resets++;
        Gather(player, state);
    }
}
