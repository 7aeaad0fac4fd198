/*
 * Collects the steps of a fight in the order in which they are added. The fight calls Add or Note
 * as things happen, and builds the changes of single heroes with the static methods, which write
 * nothing down themselves. The round and the charge of both sides are copied when a step is added,
 * so they must be right by then. Add returns the step, so that callers can fill in further fields.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Writes down what happens in a fight, in the steps that the client plays one after the other.</summary>
sealed class Chronicle
{
    readonly List<BattleCourseValue> courses = [];

    /// <summary>From 0.</summary>
    public int Round { get; set; }

    /// <summary>
    /// The array is new, but its steps are the very ones that Add has returned: what a caller fills
    /// in later shows here too.
    /// </summary>
    public BattleCourseValue[] Courses => [.. courses];

    /// <summary>A step of one side. Without a target it is about the other side.</summary>
    public BattleCourseValue Add(int action, Side by, IEnumerable<BattleActionValue> own, IEnumerable<BattleActionValue> others, Side? target = null)
    {
        target ??= by.Foes;
        var course = new BattleCourseValue
        {
            action = action,
            round = Round,
            operServerid = by.Leader.serverid,
            operId = by.Leader.userid,
            targetServerid = target.Leader.serverid,
            targetId = target.Leader.userid,
            link_age_num_oper = by.Charge,
            link_age_num_target = target.Charge,
            killer_update = [.. own],
            be_killer_update = [.. others],
        };
        courses.Add(course);
        return course;
    }

    /// <summary>A step that shows at once and takes no time, when there is anything to show.</summary>
    public void Note(int action, Side by, IEnumerable<BattleActionValue> own, IEnumerable<BattleActionValue>? others = null)
    {
        // Both are run through once, own before others. Callers pass sequences that change anger
        // while they are read: a second run would change it again, and the other order would empty
        // the foes before a theft is counted.
        var (first, second) = (own.ToArray(), others?.ToArray() ?? []);
        if (first.Length + second.Length > 0)
            Add(action, by, first, second);
    }

    /// <summary>A step in which a hero uses a skill.</summary>
    public BattleCourseValue Add(int action, Fighter hero, Skill skill, IEnumerable<BattleActionValue> own, IEnumerable<BattleActionValue> others, Side? target = null)
    {
        var course = Add(action, hero.Side, own, others, target);
        course.hero_id_att = hero.Hero;
        if (hero.Card.awakenLv > 0 && !skill.IsRage)
            course.awake_skill = skill.Cell;
        else
            course.hero_skill = skill.Cell;
        // The first change decides whom the hero flies at, so targets must keep the order in which
        // Aim named them. It is 0 when nobody is touched.
        course.flyHeroid = course.be_killer_update!.FirstOrDefault()?.hero_id ?? 0;
        return course;
    }

    public static BattleActionValue Change(Fighter of, int action) => new()
    {
        serverid = of.Side.Leader.serverid,
        userid = of.Side.Leader.userid,
        hero_id = of.Hero,
        action = action,
    };

    public static BattleActionValue Change(Blow blow, int action = BattleAction.Strike)
    {
        var change = Change(blow.At, action);
        // Damage is positive here; healing puts a negative number into the same field.
        change.killNum = blow.Damage;
        change.isBao = Mark(blow.IsCritical);
        change.isBi = Mark(blow.IsDodged);
        change.isDang = Mark(blow.IsBlocked);
        change.isDie = Mark(blow.Kills);
        return change;
    }

    public static BattleActionValue Anger(Fighter of, int points)
    {
        // Points of 0 count as an increase.
        var change = Change(of, points < 0 ? BattleAction.ReduceRage : BattleAction.IncreaseRage);
        change.rageCur = points;
        return change;
    }

    public static BattleActionValue Conditions(Fighter of, int action, IEnumerable<Condition> conditions)
    {
        var change = Change(of, action);
        change.buff = string.Join(',', conditions.Select(condition => ((int)condition).ToString(CultureInfo.InvariantCulture)));
        return change;
    }

    static string Mark(bool isSo) => isSo ? "Y" : "";
}
