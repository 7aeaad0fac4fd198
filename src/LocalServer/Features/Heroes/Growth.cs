/*
 * Raises heroes in level and in life. Rise leads either to Buy, which spends silver, or to Learn,
 * which uses up idle heroes for their experience; both read the same Steps, where the entry at
 * level - 1 is the cost of the next level. Relive takes silver, things and untouched copies for
 * the next life. Give is the common way to use up objects, for treasures as well as copies.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Heroes rise by levels, for silver or by learning from others, and go on to further lives.</summary>
static class Growth
{
    /// <summary>
    /// The is_on of a hero who is idle; only such heroes may be used up as teachers.
    /// </summary>
    const int OnBench = 8;
    const int MostLevels = 5;

    /// <summary>
    /// With stype 1 the teachers in istr count and num is ignored; otherwise it is the other way
    /// round.
    /// </summary>
    [Answers(2, 10)]
    static object Rise(Player player, int htid, int num = 1, int stype = 0, string istr = "")
    {
        var hero = player.Own<HeroValue>(htid);
        if (hero.is_on == 1)
            throw new Refusal("主角随自身等级成长");
        var steps = Steps(player, hero);
        // A kind without a level table has no steps, so the limit is 0 and it is refused here,
        // before Learn or Buy could index the empty array.
        if (hero.hero_level >= Math.Min(player.User.level, steps.Length))
            throw new Refusal("武将的等级不能超过主角");
        if (stype == 1)
            Learn(player, hero, istr, steps);
        else
            Buy(player, hero, Math.Clamp(num, 1, MostLevels), steps);
        return new { heroinfo = hero };
    }

    /// <summary>As many levels as the silver is enough for.</summary>
    static void Buy(Player player, HeroValue hero, int levels, int[] steps)
    {
        var before = hero.hero_level;
        for (var i = 0; i < levels && hero.hero_level < Math.Min(player.User.level, steps.Length); i++)
        {
            var price = steps[hero.hero_level - 1];
            // The first level goes straight to Pay. From the second on, too little silver just
            // ends the loop, and the levels already bought remain.
            if (i > 0 && player.User.silver < price)
                break;
            player.Pay(MajorType.Silver, price);
            hero.hero_level++;
        }

        // Counts the levels gained, not the request, so three levels at once count as three.
        Deeds.Count(player, "teach", hero.hero_level - before);
    }

    /// <summary>Others leave for the hero, who learns what they knew. Each point costs a coin.</summary>
    static void Learn(Player player, HeroValue hero, string numbers, int[] steps)
    {
        var teachers = player.OwnAll<HeroValue>(numbers);
        // The hero cannot be his own teacher, or he would be used up by his own lesson.
        if (teachers.Count == 0 || teachers.Exists(teacher => teacher.is_on != OnBench || teacher == hero))
            throw new Refusal("请选择闲置的武将");
        // Summed before the teachers are used, since their worth depends on their level and
        // experience.
        var experience = teachers.Sum(teacher => Worth(player, teacher));
        player.Pay(MajorType.Silver, experience);
        teachers.ForEach(teacher => player.Use(teacher));
        hero.exp += experience;
        // With steps of 100, 200 and 300, a hero of level 1 with 350 points pays 100, then 200,
        // and stops at level 3 with 50 left. The increment yields the old level, so the step
        // subtracted is the one just tested. Points beyond the level limit stay in exp.
        while (hero.hero_level < Math.Min(player.User.level, steps.Length) && hero.exp >= steps[hero.hero_level - 1])
            hero.exp -= steps[hero.hero_level++ - 1];
        Deeds.Count(player, "teach");
    }

    /// <summary>
    /// Kinds without a level table are worth their fixed value alone; others add all the points put
    /// into them.
    /// </summary>
    static int Worth(Player player, HeroValue hero) => player.World.Tables.Get<XmlHero>(hero.hero_id) is var row && row.level_exp == 0
        ? row.value_exp : row.value_exp + Learned(player.World, hero);

    /// <summary>Each point has cost a coin.</summary>
    public static int Learned(World world, HeroValue hero) => hero.exp + Steps(world, hero).Take(hero.hero_level - 1).Sum();

    static int[] Steps(Player player, HeroValue hero) => Steps(player.World, hero);

    /// <summary>
    /// A missing table becomes an empty array, which callers take as no levels to gain.
    /// </summary>
    static int[] Steps(World world, HeroValue hero) => world.Tables.Find<XmlHeroLevelUp>(world.Tables.Get<XmlHero>(hero.hero_id).level_exp)?.lv ?? [];

    /// <param name="keep">Numbers of copies that stay, joined by commas.</param>
    [Answers(2, 9), Needs("HeroRelive")]
    static object Relive(Player player, int htid, string keep = "")
    {
        var hero = player.Own<HeroValue>(htid);
        var tables = player.World.Tables;
        var row = tables.Get<XmlHero>(hero.hero_id);
        // Looks up the step to the next life; none means the hero can go no further.
        if (ReliveStep.Of(row, hero.relive_level + 1, LastLife(player.World), tables) is not { } step)
            throw new Refusal("此武将已进阶至最高等级");
        if (hero.hero_level < step.Level)
            throw new Refusal($"{step.Level}级才能继续进阶");
        var affection = ReliveStep.AffectionFor(hero, tables);
        if (hero.daoheng_lv < affection)
            throw new Refusal($"情义值达到{affection}级才能继续进阶");

        player.Pay(MajorType.Silver, step.Silver);
        // Treasures are single objects, so untouched ones with this id are picked and used up one
        // by one. Other kinds are paid as an amount.
        foreach (var (_, kind, id, count) in step.Things)
            if (kind == ResourceType.TreasureBid)
                Give(player, player.Things.Treasures.FindAll(thing => thing.item_id == id && thing.IsUntouched()), count, "材料不足");
            else
                player.Pay(kind, id, count);
        // Must come before hero_id changes below, because CopyOf starts from the hero's present
        // kind.
        TakeCopies(player, hero, step.Copies, keep);

        hero.relive_level++;
        if (step.ChangesFigure && row.change_hero_id > 0)
            hero.hero_id = row.change_hero_id;
        return new { heroinfo = hero };
    }

    /// <summary>Untouched heroes of the same kind leave for good.</summary>
    public static void TakeCopies(Player player, HeroValue hero, int count, string keep)
    {
        var kept = keep.Split(',');
        var copy = CopyOf(player.World.Tables, hero);
        // The hero himself, heroes already worked on and those the player wants to keep are left
        // out before counting, so they can cause a shortage but are not taken.
        Give(player, player.Things.Heroes.FindAll(other => other.hero_id == copy && other != hero && other.IsUntouched() && !kept.Contains($"{other.htid}")), count, "没有足够的武将数量");
    }

    /// <summary>Whose copies the hero takes.</summary>
    public static int CopyOf(Tables tables, HeroValue hero) => tables.Get<XmlHero>(hero.hero_id).union_realid is > 0 and var copy ? copy : hero.hero_id;

    static void Give<T>(Player player, List<T> free, int count, string shortage) where T : class
    {
        // Tested before the first one is used, so a shortage takes nothing from this list. Callers
        // pass the result of FindAll, a list of its own, so using things up does not disturb the
        // loop.
        if (free.Count < count)
            throw new Refusal(shortage);
        foreach (var thing in free.Take(count))
            player.Use(thing);
    }

    /// <summary>Clients are told of it with the channel's settings.</summary>
    static int LastLife(World world) => (int?)world.Tables.Read("channel/nwtest.xml").Element("dataset")?.Attribute("relive") ?? 0;
}
