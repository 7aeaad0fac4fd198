/*
 * Leads a player along a route of fights, boxes and altars, where reaching one place opens those
 * it leads to. Requests for a place pass through Go, which checks it and changes nothing; Fight,
 * OpenBox and Choose then write Reached, and that opens the way further. Blessings chosen at
 * altars strengthen the player's side in fights, and won fights give score, which BuyBox spends.
 * The way lasts over days until Reset clears it, while the score stays.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>A way of fights against people who are like the player, with boxes and altars between them.</summary>
[Needs("AttributeGame")]
static class Mirror
{
    const int FreeResets = 1;
    /// <summary>
    /// In gold, for each blessing already chosen at the same altar.
    /// </summary>
    const int PriceOfBlessing = 10;
    const int KeptFights = 40;

    /// <summary>From so many of about the player's level the next opponent comes.</summary>
    const int Alike = 8;
    const string Shelf = "mirror";
    const double Thousand = 1000;

    /// <summary>In strength's worth of silver.</summary>
    const double PayOfFight = 0.3;

    public sealed class State : DailyState
    {
        /// <summary>Places that were reached, and what is left there.</summary>
        public SortedDictionary<int, int> Reached = [];

        /// <summary>Who stands where, as far as the player has looked.</summary>
        public SortedDictionary<int, int> Opponents = [];

        /// <summary>By place, the kinds that were chosen.</summary>
        public SortedDictionary<int, List<int>> Blessings = [];
        /// <summary>
        /// Rises with won fights and falls in BuyBox; Reset doesn't touch it.
        /// </summary>
        public int Score;

        // Today.
        public int Resets;

        /// <summary>
        /// Only the count of resets belongs to the day; the way itself goes on the next morning.
        /// </summary>
        protected override void BeginDay() => Resets = 0;
    }

    /// <summary>
    /// The mark stands for a free reset that is still left, not for places to visit.
    /// </summary>
    [AtEntry, AtNewLevel]
    static void Mark(Player player) => player.Mark(Marks.AttributeGame, player.Part<State>().Resets < FreeResets ? 1 : 0, "AttributeGame");

    [Offers("AttributeGame")]
    static string Offer(Player player) => player.Part<State>().Resets < FreeResets ? "今日可免费重置" : "今日已重置";

    [Answers(41, 1)]
    static object Show(Player player)
    {
        // Bought resets are those beyond the free one: after 3 resets with a limit of 5, num_free
        // is 0 and num_cost is 5 - 2 = 3.
        var state = player.Part<State>();
        return new
        {
            info = new
            {
                num_free = Math.Max(FreeResets - state.Resets, 0),
                num_cost = player.Vip.xunbao_limit - Math.Max(state.Resets - FreeResets, 0),
                score = state.Score,
                route = state.Reached.Select(static place => new { id = place.Key, type = place.Value }),
                attribute = Additions(player.World, state).Select(static addition => new { type = addition.Key, value = addition.Value.ToString(CultureInfo.InvariantCulture) }),
            },
        };
    }

    /// <summary>What all blessings give, in thousandths by attribute.</summary>
    static Dictionary<int, int> Additions(World world, State state) => state.Blessings.Values.SelectMany(static kinds => kinds)
        .Select(kind => world.Tables.Get<XmlAttributegameAltar>(kind).add_attribute.Split(',').Select(int.Parse).ToArray())
        .GroupBy(static addition => addition[0]).ToDictionary(static same => same.Key, static same => same.Sum(static addition => addition[1]));

    /// <summary>The place, when the player can go there and something is left to do.</summary>
    static XmlAttributegameRoute Go(Player player, State state, int place, int style)
    {
        var rows = player.World.Tables.All<XmlAttributegameRoute>().ToList();
        var row = rows.Find(row => row.id == place);
        // A place is open when it is the first row of the table or a reached place names it in
        // Next. An unknown id gives no row, which fails the comparison of styles and is refused
        // too.
        if (row?.level_style != style || !(place == rows[0].id || rows.Exists(other => state.Reached.ContainsKey(other.id) && other.Next.Contains(place))))
            throw new Refusal("前面的路还没有打通");
        // Nothing is left after a won fight or an opened box. An altar can still be entered then,
        // so that its blessings can be looked at; Choose keeps the limit there.
        if (state.Reached.TryGetValue(place, out var left) && left == 0 && style != XmlAttributegameRoute.Altar)
            throw new Refusal("这里已经走过了");
        return row;
    }

    /// <summary>
    /// Looking also settles who stands there, as Meet keeps him, so the fight that follows is
    /// against the same one.
    /// </summary>
    [Answers(41, 2)]
    static object Look(Player player, int route_id)
    {
        var (level, opponent) = Meet(player, route_id);
        return new
        {
            info = new
            {
                nickName = opponent.Name,
                level = opponent.Level,
                family_name = opponent.Guild,
                power = PowerOf(player, level),
                level.level_num,
                rule = int.Parse(level.rule, CultureInfo.InvariantCulture),
                heroId = (int[])[opponent.Hero, .. opponent.Person?.Team ?? []],
            },
        };
    }

    static (XmlAttributeGameLevel Level, Citizen Opponent) Meet(Player player, int place)
    {
        var (world, state) = (player.World, player.Part<State>());
        var row = Go(player, state, place, XmlAttributegameRoute.Battle);
        // Somebody who was kept but can't be found any longer is replaced by a new draw.
        if (!state.Opponents.TryGetValue(place, out var id) || Town.Find(world, id) is not { } opponent)
        {
            // Those already standing somewhere on the way are left out, so the new one is nobody
            // the player has waiting at another place.
            var others = world.People.Where(person => person.IsComplete && !state.Opponents.ContainsValue(person.Id)).OrderBy(person => Math.Abs(person.Level - player.User.level)).Take(Alike).ToList();
            opponent = Citizen.Of(world.Pick(others), world);
            state.Opponents[place] = opponent.Id;
        }

        return (world.Tables.Get<XmlAttributeGameLevel>(int.Parse(row.level_style_01, CultureInfo.InvariantCulture)), opponent);
    }

    /// <summary>
    /// Comes from the player's own power at the moment of asking, whoever the opponent is: a
    /// difficulty of 1.2 makes 1200 out of 1000.
    /// </summary>
    static long PowerOf(Player player, XmlAttributeGameLevel level) => (long)(player.User.battle_num * double.Parse(level.difficulty, CultureInfo.InvariantCulture));

    /// <summary>
    /// A loss writes nothing about the place, so it can be tried again against the same opponent. A
    /// win closes it and opens those after it.
    /// </summary>
    [Answers(41, 3)]
    static object Fight(Player player, int route_id)
    {
        var (level, opponent) = Meet(player, route_id);
        var (world, state) = (player.World, player.Part<State>());
        var additions = Additions(world, state);
        // Only the player's side is blessed. Doubled is called once for each side, because each
        // needs its own draw and its own count.
        var own = Sides.Of(player, change: Doubled(world, level, hero => Bless(hero, additions)));
        var other = Sides.Of(world, opponent, PowerOf(player, level), Doubled(world, level, static hero => hero));
        // Positions are changed on the finished sides, so this has to stand between building them
        // and Play.
        if (level.rule == "2")
            foreach (var side in (Side[])[own, other])
                Scatter(world.Random, side);
        var fight = Features.Fight.Play(world, own, other);
        Replays.Keep(world, fight.Record, Shelf, KeptFights);
        var won = new List<ResourceValue>();
        if (fight.IsWon)
        {
            state.Reached[route_id] = 0;
            state.Score += level.level_num;
            won = [player.Add(MajorType.Silver, world.Tables.Silver(player.User.level, PayOfFight)), .. player.Add(level.reward)];
        }

        return new { info = new { reward_info = won, battle_key = fight.Record.battleInfo!.battle_key, win_flag = fight.IsWon ? 1 : 0 } };
    }

    /// <summary>
    /// Additions are in thousandths: blessings of 50 and 30 for one attribute make 0.08. The
    /// defences are multiplied by 1.08 then, while rage damage and healing have 0.08 added to them.
    /// </summary>
    static Prowess Bless(Prowess hero, Dictionary<int, int> additions)
    {
        double Part(int attribute) => additions.GetValueOrDefault(attribute) / Thousand;
        var raised = hero.Raised(health: Part(AttributeId.HpRate), attack: Part(AttributeId.AttackRate));
        return raised with
        {
            PhysicalDefence = raised.PhysicalDefence * (1 + Part(AttributeId.PhysicalDefenceRate)),
            MagicDefence = raised.MagicDefence * (1 + Part(AttributeId.MagicDefenceRate)),
            RageDamage = raised.RageDamage + Part(AttributeId.RageDamage),
            Healing = raised.Healing + Part(AttributeId.Healing),
        };
    }

    /// <summary>After the first rule somebody on each side is twice as strong.</summary>
    static Func<Prowess, Prowess> Doubled(World world, XmlAttributeGameLevel level, Func<Prowess, Prowess> change)
    {
        // With 2 drawn, the calls see 2, 1 and 0, so the third hero is raised. From -1 the count
        // only moves away from 0, so under other rules nobody is.
        var left = level.rule == "1" ? world.Random.Next(6) : -1;
        // The count lives on between calls, so one function must not serve two sides. Doubling
        // comes after the change and therefore includes the blessings.
        return hero => left-- == 0 ? change(hero).Raised(1, 1, 1) : change(hero);
    }

    /// <summary>
    /// The shuffled places 1 to 6 are handed out in turn, so no two fighters share one; a side can
    /// have six at most.
    /// </summary>
    static void Scatter(Random random, Side side)
    {
        var places = Enumerable.Range(1, 6).ToArray();
        random.Shuffle(places);
        foreach (var (index, fighter) in side.Fighters.Index())
            fighter.Card.pos = places[index];
    }

    [Answers(41, 4)]
    static object OpenBox(Player player, int route_id)
    {
        var state = player.Part<State>();
        var row = Go(player, state, route_id, XmlAttributegameRoute.Box);
        // Go refuses a box with 0 left, so this entry keeps it from being opened twice, besides
        // opening the way behind it.
        state.Reached[route_id] = 0;
        return Draw(player, player.World.Tables.Get<XmlAttributeGameTreasure>(int.Parse(row.level_style_01, CultureInfo.InvariantCulture)).random);
    }

    /// <summary>
    /// Picks one of the entries joined by | and gives it; the answer shows the first thing that Add
    /// returns.
    /// </summary>
    static object Draw(Player player, string things)
    {
        var choices = things.Split('|');
        return new { info = player.Add(player.World.Pick(choices))[0] };
    }

    [Answers(41, 5)]
    static object ShowBlessings(Player player, int route_id)
    {
        var state = player.Part<State>();
        Go(player, state, route_id, XmlAttributegameRoute.Altar);
        // A missing list counts as empty, and looking doesn't store one.
        var chosen = state.Blessings.GetValueOrDefault(route_id) ?? [];
        // The price is the same for each kind and rises with the number chosen at this altar: 0,
        // then 10, then 20.
        return new
        {
            info = player.World.Tables.All<XmlAttributegameAltar>().Select(altar =>
            {
                var addition = altar.add_attribute.Split(',');
                return new { altar.id, value = addition[1], type = int.Parse(addition[0], CultureInfo.InvariantCulture), money = chosen.Count * PriceOfBlessing, finish = chosen.Contains(altar.id) ? 1 : 0, aid = altar.id };
            }),
        };
    }

    [Answers(41, 6)]
    static void Choose(Player player, int route_id, int attribute_id)
    {
        var state = player.Part<State>();
        Go(player, state, route_id, XmlAttributegameRoute.Altar);
        if (!state.Blessings.TryGetValue(route_id, out var chosen))
            state.Blessings[route_id] = chosen = [];
        if (chosen.Count >= XmlAttributegameRoute.MostBlessings)
            throw new Refusal("每个祭坛最多选择3个祝福");
        // A kind the table doesn't have is refused like one already chosen here. The same kind at
        // another altar is allowed, and Additions sums both.
        if (player.World.Tables.Find<XmlAttributegameAltar>(attribute_id) is null || chosen.Contains(attribute_id))
            throw new Refusal("这个祝福已经得到了");
        // The new blessing isn't counted yet, so the first one at each altar costs 0.
        player.Pay(MajorType.Gold, chosen.Count * PriceOfBlessing);
        chosen.Add(attribute_id);
        // The altar counts as reached from its first blessing on, so the way goes on even if the
        // others are left.
        state.Reached[route_id] = XmlAttributegameRoute.MostBlessings - chosen.Count;
    }

    [Answers(41, 7)]
    static object BuyBox(Player player, int score)
    {
        var state = player.Part<State>();
        // The price serves as the name of the box: score has to equal exchang_num exactly, not
        // just be enough for it.
        var box = player.World.Tables.All<XmlAttributeGameReward>().FirstOrDefault(box => box.exchang_num == score) ?? throw new Refusal("没有这种宝箱");
        if (state.Score < score)
            throw new Refusal("鉴识点不足");
        state.Score -= score;
        return Draw(player, box.random);
    }

    [Answers(41, 8)]
    static void Reset(Player player)
    {
        var (state, vip) = (player.Part<State>(), player.Vip);
        // A look alone has settled an opponent, so it is enough to allow a reset.
        if (state.Reached.Count == 0 && state.Opponents.Count == 0)
            throw new Refusal("还没有出发，不用重置");
        // Bought resets are numbered from 0, so the second reset of a day passes 0. Buying stands
        // before the clearing, so the way is given up only after that.
        if (state.Resets >= FreeResets)
            new ExtraAttempts(vip.xunbao_limit, vip.xunbao_cost).Buy(player, state.Resets - FreeResets);
        state.Resets++;
        // Has to follow the new count, which it reads.
        Mark(player);
        state.Reached.Clear();
        state.Opponents.Clear();
        state.Blessings.Clear();
    }
}
