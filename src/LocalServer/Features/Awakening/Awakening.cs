/*
 * Raises heroes through their awakening levels and rerolls the skills that those levels open.
 * PutIn and BuyIn fill the slots with what the next step needs; Awaken then takes the step's costs
 * and hero copies, raises the level and empties the slots. Try draws a candidate beside the
 * present skill, and Replace puts it in or, for the points that Try has gathered in State, a skill
 * of the player's choice. Find sends heroes through Complete, so the handlers can rely on slots
 * and skill lists being there.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Great heroes awaken: four items and a price for each time, and now and then a skill that can be tried for again.</summary>
static class Awakening
{
    const int Places = 4;
    const int MostAtOnce = 10;

    /// <summary>So many tries earn a skill of one's own choice.</summary>
    const int PointsForChoice = 20;

    /// <summary>
    /// Points belong to the hero, not to a place: tries at one place also count towards a choice at
    /// another.
    /// </summary>
    public sealed class State
    {
        /// <summary>Tries of each hero since the last choice.</summary>
        public Dictionary<int, int> Points = [];
    }

    [Answers(2, 14)]
    static object Look(Player player, int etid) => new { heroinfo = Find(player, etid) };

    [Answers(2, 15), Needs("Awake")]
    static object PutIn(Player player, int place, int etid, int htid)
    {
        // Here htid is the hero and etid the item, while in BuyIn etid is the hero. The slot is
        // checked before Use, so a refusal costs no item.
        var (hero, item) = NeededBy(player, htid, place);
        var owned = player.Own<AwakeBagValue>(etid);
        if (owned.item_id != item)
            throw new Refusal("这里不需要这件觉醒材料");
        player.Use(owned);
        SetSlot(hero.awaken_equip!, place, item);
        return new { heroinfo = hero };
    }

    [Answers(2, 19), Needs("Awake")]
    static object BuyIn(Player player, int place, int etid)
    {
        var (hero, item) = NeededBy(player, etid, place);
        player.Pay(MajorType.Gold, player.World.Tables.Get<XmlHeroAwakenDirect>(item).buy_price);
        SetSlot(hero.awaken_equip!, place, item);
        return new { heroinfo = hero };
    }

    [Answers(2, 16), Needs("Awake")]
    static object Awaken(Player player, int etid, string keep = "")
    {
        var (hero, step) = NextOf(player, etid);
        // The items were used up or paid for when they went into the slots, so only costs and
        // copies are still to be taken.
        if (Enumerable.Range(1, Places).Any(place => hero.awaken_equip!.At(place) == 0))
            throw new Refusal("请先放满四件觉醒材料");
        player.Pay(step.Costs);
        Growth.TakeCopies(player, hero, step.Copies, keep);
        hero.awaken_lv = step.Level;
        hero.awaken_equip = new AwakeEquipVO();
        // Complete has to run after the level has risen, so that a place opened by this very
        // awakening already has its skill in the answer.
        return new { heroinfo = Complete(player, hero) };
    }

    /// <param name="op">0 only asks how many tries there were.</param>
    [Answers(2, 17), Needs("Awake")]
    static object Try(Player player, int place, int etid, int op)
    {
        var hero = Find(player, etid);
        var points = player.Part<State>().Points;
        if (op == 1)
        {
            var skill = SkillAt(hero, place);
            var row = player.World.Tables.Get<XmlHeroAwakenSkillrandom>(place);
            player.Pay(row.clear_awaken_spend);
            points[etid] = points.GetValueOrDefault(etid) + 1;
            // The draw only waits here as a candidate; the hero keeps the present skill until
            // Replace is called.
            hero.awaken_wash_skill![place - 1] = new AwakenSkillVO { id = Draw(player.World, row, skill.id), level = 1 };
        }

        return new { heroinfo = hero, val = new[] { points.GetValueOrDefault(etid), PointsForChoice } };
    }

    /// <param name="skid">0 takes what the last try has brought, a skill is chosen for many tries.</param>
    [Answers(2, 18), Needs("Awake")]
    static object Replace(Player player, int place, int etid, int skid)
    {
        var hero = Find(player, etid);
        var skill = SkillAt(hero, place);
        var candidate = hero.awaken_wash_skill![place - 1];
        // Refused before Choose runs, because Choose would spend the points on a skill that the
        // hero already has.
        if (skid > 0 && skid == skill.id)
            throw new Refusal("该武将已有这个觉醒技");
        if (skid > 0)
            Choose(player, place, etid, skid);
        else if (candidate.id == 0)
            throw new Refusal("请先洗练");
        (skill.id, skill.level) = (skid > 0 ? skid : candidate.id, 1);
        // A candidate can be taken once. A chosen skill leaves it waiting, so it can still be
        // taken later.
        if (skid == 0)
            candidate.id = 0;
        return new { heroinfo = hero };
    }

    /// <summary>
    /// Both checks come before the points are spent. All of them go, not just the price: somebody
    /// with 23 starts again from 0.
    /// </summary>
    static void Choose(Player player, int place, int number, int skill)
    {
        var points = player.Part<State>().Points;
        if (points.GetValueOrDefault(number) < PointsForChoice)
            throw new Refusal("洗练值未满");
        if (!Pool(player.World.Tables.Get<XmlHeroAwakenSkillrandom>(place)).Any(chance => chance.Skill == skill))
            throw new Refusal("这里不能觉醒该技能");
        points[number] = 0;
    }

    [Answers(3, 36), Needs("Awake")]
    static object Smelt(Player player, int num, int etid)
    {
        var owned = player.Own<AwakeBagValue>(etid);
        if (num is < 1 or > MostAtOnce)
            throw new Refusal("数量不正确");
        player.Use(owned, num);
        return new { list = player.Add(player.World.Tables.Get<XmlHeroAwakenDirect>(owned.item_id).waken_resolve, num) };
    }

    /// <summary>For all awakenings, and what lies ready for the next one. Tries for skills don't come back.</summary>
    public static IEnumerable<ResourceValue> Spent(Player player, HeroValue hero)
    {
        var tables = player.World.Tables;
        // A hero without an awakening line has had no steps to pay for, so nothing is listed.
        if (AwakeningStep.LineOf(hero.hero_id, tables) is not { } line)
            yield break;
        // Adds up the steps already taken: a hero at level 3 yields the items, costs and copies of
        // steps 1, 2 and 3.
        for (var level = 1; level <= hero.awaken_lv; level++)
            if (AwakeningStep.Of(line, level) is { } step)
            {
                foreach (var cost in step.Items.Concat(step.Costs))
                    yield return cost;
                yield return new ResourceValue { bid = ResourceType.HeroBid, id = Growth.CopyOf(tables, hero), num = step.Copies };
            }

        // Filled slots belong to a step not yet taken, so the loop above has missed them. Each
        // comes back as the item, even if it was bought with gold.
        for (var place = 1; place <= Places; place++)
            if (hero.awaken_equip?.At(place) is > 0 and var item)
                yield return new ResourceValue { bid = ResourceType.AwakenEquipBid, id = item, num = 1 };
    }

    /// <summary>
    /// Wipes the level and slots that Spent reads, so Spent has to be read to its end before this
    /// is called.
    /// </summary>
    public static void Undo(Player player, HeroValue hero)
    {
        player.Part<State>().Points.Remove(hero.htid);
        (hero.awaken_lv, hero.awaken_equip, hero.awaken_skill, hero.awaken_wash_skill) = (0, new AwakeEquipVO(), [], []);
    }

    /// <summary>
    /// Places count from 1 and items from 0, so place 1 needs Items[0]. The range is checked first,
    /// which keeps the index within the step's items.
    /// </summary>
    static (HeroValue Hero, int Item) NeededBy(Player player, int number, int place)
    {
        var (hero, step) = NextOf(player, number);
        if (place < 1 || place > step.Items.Count || hero.awaken_equip!.At(place) != 0)
            throw new Refusal("这里已经放好了");
        return (hero, step.Items[place - 1].id);
    }

    /// <summary>
    /// The step looked up is the one after the present level: a hero at level 0 gets step 1. No
    /// such step means that the line has ended.
    /// </summary>
    static (HeroValue Hero, AwakeningStep Step) NextOf(Player player, int number)
    {
        var hero = Find(player, number);
        if (!AwakeGate.IsReady(hero) || AwakeningStep.LineOf(hero.hero_id, player.World.Tables) is not { } line)
            throw new Refusal(AwakeGate.Reason);
        return (hero, AwakeningStep.Of(line, hero.awaken_lv + 1) ?? throw new Refusal("已达到最高觉醒等级"));
    }

    static HeroValue Find(Player player, int number) => Complete(player, player.Own<HeroValue>(number));

    /// <summary>Each place that the hero's awakenings have opened holds a skill, and room for another one to choose.</summary>
    static HeroValue Complete(Player player, HeroValue hero)
    {
        hero.awaken_equip ??= new AwakeEquipVO();
        hero.awaken_skill ??= [];
        hero.awaken_wash_skill ??= [];
        // Counts the opening levels already reached: if a line opened places at levels 2 and 5, a
        // hero at level 4 would have one.
        var open = AwakeningStep.LineOf(hero.hero_id, player.World.Tables) is { } line ? AwakeningStep.OpeningsOf(line).Count(level => level <= hero.awaken_lv) : 0;
        // Starts behind the skills already there, so calling this again never redraws one. A
        // present skill of 0 stands for none.
        for (var place = hero.awaken_skill.Count + 1; place <= open; place++)
            hero.awaken_skill.Add(new AwakenSkillVO { id = Draw(player.World, player.World.Tables.Get<XmlHeroAwakenSkillrandom>(place), 0), level = 1 });
        // Both lists share their index, place - 1. An id of 0 marks a place without a candidate,
        // which is what Replace tests.
        while (hero.awaken_wash_skill.Count < hero.awaken_skill.Count)
            hero.awaken_wash_skill.Add(new AwakenSkillVO());
        return hero;
    }

    static AwakenSkillVO SkillAt(HeroValue hero, int place) => place >= 1 && place <= hero.awaken_skill!.Count ? hero.awaken_skill[place - 1] : throw new Refusal("该觉醒技尚未开启");

    /// <summary>Another one than the hero has.</summary>
    static int Draw(World world, XmlHeroAwakenSkillrandom place, int present) =>
        world.Pick([.. Pool(place).Where(chance => chance.Skill != present)], static chance => chance.Weight).Skill;

    /// <summary>
    /// Each row of awaken_spend starts with the skill's id, followed by its weight in the draw.
    /// </summary>
    static IEnumerable<(int Skill, int Weight)> Pool(XmlHeroAwakenSkillrandom place) => TableText.Rows(place.awaken_spend).Select(static chance => ((int)chance[0], (int)chance[1]));

    static void SetSlot(AwakeEquipVO slots, int place, int item)
    {
        switch (place)
        {
            case 1: slots.awaken_equip1 = item; break;
            case 2: slots.awaken_equip2 = item; break;
            case 3: slots.awaken_equip3 = item; break;
            case Places: slots.awaken_equip4 = item; break;
        }
    }
}
