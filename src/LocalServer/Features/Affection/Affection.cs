/*
 * Lets players raise a hero's affection with food or gold, and enter heroes they have owned into a
 * collection. Feed and FeedAll share one path: SitDown checks the hero and opens a Meal, the Meal
 * changes the hero's level and points, and Thank stores the luck and builds the reply. Describe
 * makes the same kind of entry for that reply and for the list of heroes. Luck is kept apart from
 * the hero's points, so that LuckOf can tell which of them were never paid for.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Heroes grow fond of a player who knows what they like to eat.</summary>
static class Affection
{
    public sealed class State
    {
        /// <summary>Points that lucky meals have given beyond what they were worth, by hero.</summary>
        public Dictionary<int, int> Luck = [];
    }

    /// <summary>Everybody who can be won, with the affection of whoever of that name knows the player best.</summary>
    [Answers(27, 2)]
    static object Heroes(Player player) => new
    {
        heroShenmoList = player.World.Tables.All<XmlHero>().Where(static row => row.piece_id > 0).Select(row =>
            Describe(player, row, player.Things.Heroes.Where(hero => hero.hero_id == row.id).MaxBy(static hero => (hero.daoheng_lv, hero.now_exp)))),
    };

    /// <summary>
    /// The id sent here is the stack's etid, which Feed expects back as food_id; item_id only names
    /// the kind of food.
    /// </summary>
    [Answers(27, 1)]
    static object Larder(Player player) => new
    {
        foodList = FoodOf(player).Select(food => new DaoHengFood
        {
            id = food.Stack.etid,
            item_id = food.Row.id,
            major_type = food.Row.major_type,
            minor_type = food.Row.minor_type,
            quality = food.Row.quality,
            sell_able = food.Row.sell_able,
            max_stack = food.Row.max_stack,
            award_exp = food.Row.award_exp,
            num = (int)Math.Min(food.Stack.num, int.MaxValue),
        }),
    };

    /// <summary>One portion, or for gold whatever is missing to the next level.</summary>
    [Answers(27, 3), Needs("HeroFriendship")]
    static object Feed(Player player, int hero_id, int food_id, int tid)
    {
        var meal = SitDown(player, hero_id, tid);
        if (food_id == 0)
        {
            // The price comes from the hero's present level and points, so it must be read before
            // FillLevel changes both. Gold bypasses Eat and therefore never yields luck.
            player.Pay(MajorType.Gold, meal.PriceOfRest);
            meal.FillLevel();
        }
        else if (FoodOf(player).FirstOrDefault(food => food.Stack.etid == food_id) is (var stack, { } row))
        {
            // If no stack matches, FirstOrDefault gives a pair of nulls, which the pattern above
            // rejects, so the stack is one of the player's own.
            player.Use(stack);
            // A lucky portion fills the level and still adds its own points. With 70 of 100 points
            // and a portion of 20, Luck grows by 30, the level rises and 20 points go towards the
            // next one.
            meal.Eat(row.award_exp);
        }
        else
            throw new Refusal("您没有这种食物");

        return Thank(player, meal);
    }

    /// <summary>The plainest food first, until none is left or a new level is reached.</summary>
    [Answers(27, 4), Needs("HeroFriendship")]
    static object FeedAll(Player player, int hero_id, int tid)
    {
        var meal = SitDown(player, hero_id, tid);
        var larder = FoodOf(player).OrderBy(static food => food.Row.award_exp).ThenBy(static food => food.Row.id).ToList();
        if (larder.Count == 0)
            throw new Refusal("已经没有食物了");
        // TakeWhile asks again before each stack, so stacks after the one that raised the level
        // stay untouched.
        foreach (var (stack, row) in larder.TakeWhile(_ => !meal.HasRisen))
        {
            var eaten = 0;
            // Luck can end this early, so portions are counted one by one. Without luck, 25
            // missing points and a stack of five worth 10 each make three eaten and two kept.
            for (; eaten < stack.num && !meal.HasRisen; eaten++)
                meal.Eat(row.award_exp);
            // Only what was eaten is taken, in one go for the whole stack.
            player.Use(stack, eaten);
        }

        return Thank(player, meal);
    }

    /// <summary>Enters a hero into the collection, for a bonus that all who fight have.</summary>
    [Answers(27, 5), Needs("HeroCollect")]
    static void Enter(Player player, int hero_id)
    {
        var entered = player.Things.DaohengHeroes;
        // "1,60:6,12093,6:9,99901,2000": the bonus, then what it costs.
        if (!player.HasOwned(ResourceType.HeroBid, hero_id) || player.World.Tables.Find<XmlHero>(hero_id)?.list_attribute.Split(':') is not [_, _, ..] terms)
            throw new Refusal("尚未拥有该武将");
        if (entered.Exists(friend => friend.hero_id == hero_id && friend.activate == 1))
            throw new Refusal("该武将已经激活");
        // Everything after the bonus is the price, rejoined with the separator that Pay reads: the
        // example above becomes "6,12093,6|9,99901,2000".
        player.Pay(string.Join('|', terms[1..]));
        // An entry may exist without being active; it is replaced, so that the hero stands in the
        // list once.
        entered.RemoveAll(friend => friend.hero_id == hero_id);
        entered.Add(new DaoHengHeroValue { hero_id = hero_id, activate = 1 });
    }

    /// <summary>What nobody has paid.</summary>
    public static int LuckOf(Player player, HeroValue hero) => player.Part<State>().Luck.GetValueOrDefault(hero.htid);

    public static void ForgetLuck(Player player, HeroValue hero) => player.Part<State>().Luck.Remove(hero.htid);

    static Meal SitDown(Player player, int template, int number)
    {
        // The number picks one hero of the player, while the template must agree with it, since
        // the affection table is chosen by template.
        var hero = player.Own<HeroValue>(number);
        if (hero.hero_id != template || AffectionTable.Of(template, player.World.Tables) is not { } table)
            throw new Refusal("该武将不能使用情义值功能");
        // At the top level Meal sets the points back to 0, so a further meal would be used up for
        // nothing.
        if (hero.daoheng_lv >= table.Top)
            throw new Refusal("情义值已到达上限");
        return new Meal(hero, table, player.World.Random);
    }

    static object Thank(Player player, Meal meal)
    {
        // Adds to the luck of earlier meals: 30 stored and 12 now make 42. Meals without luck
        // leave no entry, and LuckOf reads a missing one as 0.
        if (meal.Luck > 0)
            player.Part<State>().Luck[meal.Hero.htid] = LuckOf(player, meal.Hero) + meal.Luck;
        var friend = Describe(player, player.World.Tables.Get<XmlHero>(meal.Hero.hero_id), meal.Hero);
        friend.is_bj = meal.Luck > 0 ? 1 : 0;
        return new { afterEatFoodList = friend };
    }

    static DaoHengHeroValue Describe(Player player, XmlHero row, HeroValue? hero)
    {
        // A hero the player doesn't have is shown at level 0 with no points.
        var (level, experience) = (hero?.daoheng_lv ?? 0, hero?.now_exp ?? 0);
        var table = AffectionTable.Of(row.id, player.World.Tables);
        return new DaoHengHeroValue
        {
            hero_id = row.id,
            race = row.country,
            quality = row.quality,
            daoheng_lv = level,
            now_exp = experience,
            need_exp = table?.Need(level) ?? 0,
            baoji = table?.SayChance(level, experience) ?? "",
            is_have = player.HasOwned(ResourceType.HeroBid, row.id) ? 1 : 0,
            activate = player.Things.DaohengHeroes.Find(friend => friend.hero_id == row.id)?.activate ?? 0,
            buff = "",
        };
    }

    /// <summary>
    /// Food is whatever has award_gifts above 0, though the points of a portion come from
    /// award_exp. Items without a row drop out here, which is why the null-forgiving mark holds.
    /// The list is a copy, so callers can use up stacks while going through it.
    /// </summary>
    static IEnumerable<(DirectValue Stack, XmlItemDirect Row)> FoodOf(Player player) =>
        player.Things.Directs.Select(stack => (stack, Row: player.World.Tables.Find<XmlItemDirect>(stack.item_id)!)).Where(static food => food.Row is { award_gifts: > 0 }).ToList();
}
