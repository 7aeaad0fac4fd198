namespace Sixfold.Workbench.Samples;

/// <summary>Writes the record of a fight by hand, step by step, to look at what each kind of step shows.</summary>
public sealed class FightScript
{
    readonly List<BattleCourseValue> courses = [];

    public BattleUserValue Own { get; } = new() { serverid = "1", userid = $"{GlobalModel.GetUser().id}", nickName = "试玩者", power = 163000 };

    public BattleUserValue Other { get; } = new() { serverid = "1", userid = "0", nickName = "听雨客", power = 98000 };

    public int[] OwnHeroes { get; init; } = [15034, 11002, 11010, 12001, 13004, 14001];

    public int[] OtherHeroes { get; init; } = [11003, 11013, 13012, 14012, 12018, 13019];

    public int Round { get; set; }

    /// <summary>Of the own linkage, after the steps that follow.</summary>
    public int Charge { get; set; }

    /// <summary>What a blow does to a hero of the other side; "x" in the marks is critical, "d" dodged, "b" blocked, "k" deadly.</summary>
    public BattleActionValue Change(bool onOwn, int hero, long amount, string marks = "") => new()
    {
        serverid = "1",
        userid = (onOwn ? Own : Other).userid,
        hero_id = hero,
        killNum = amount,
        action = BattleAction.Strike,
        isBao = marks.Contains('x') ? "Y" : "",
        isBi = marks.Contains('d') ? "Y" : "",
        isDang = marks.Contains('b') ? "Y" : "",
        isDie = marks.Contains('k') ? "Y" : "",
    };

    public BattleCourseValue Add(bool byOwn, int hero, int action, int cell, params BattleActionValue[] onTargets)
    {
        var course = new BattleCourseValue
        {
            operServerid = "1", operId = (byOwn ? Own : Other).userid, targetServerid = "1", targetId = (byOwn ? Other : Own).userid,
            hero_id_att = hero, action = action, hero_skill = cell, round = Round, be_killer_update = onTargets, killer_update = [], flyHeroid = onTargets.FirstOrDefault()?.hero_id ?? 0,
            link_age_num_oper = byOwn ? Charge : 60, link_age_num_target = byOwn ? 60 : Charge,
        };
        courses.Add(course);
        return course;
    }

    public BattleFightValue Record() => new()
    {
        actionResult = new ActionResult { result = 1 },
        silver = 12000,
        getexp = 350,
        battleInfo = new BattleInfoValue
        {
            akObj = Own, dfObj = Other, akArmy = Cards(OwnHeroes, ""), dfArmy = Cards(OtherHeroes, "0-"),
            result = [.. courses], btResult = BattleInfoValue.Attacker, battle_first = 1, rounds = Round + 1, battle_key = "sample",
        },
    };

    static BattleCardValue[] Cards(int[] heroes, string owner) =>
        [.. heroes.Select((hero, index) => new BattleCardValue { hero_id = hero, pos = index + 1, hp = 10000, maxHp = 10000, remain_hp = 4000, rage = 2, userid = owner + (index + 1), race_type = hero / 1000 % 2 + 1 })];
}
