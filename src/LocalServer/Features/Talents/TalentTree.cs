namespace Sixfold.LocalServer.Features;

/// <summary>The lord's talents: learnt point by point, given back for gold. Some teach him a skill that can take the place of his own.</summary>
static class TalentTree
{
    public sealed class State
    {
        // The row whose skill has taken the place of the lord's own; 0 for none.
        public int Plain;
        public int Rage;
    }

    const int PlainKind = 1;
    const int RageKind = 2;
    const int PriceOfReset = 500;

    /// <summary>Rows of the table above that many levels count for each of them.</summary>
    const int RowsOfTalent = 5;

    [Answers(2, 27)]
    static object Show(Player player)
    {
        var (points, converted, state) = (TalentPoints.OfCostume(player), TalentPoints.Converted(player), player.Part<State>());
        return new
        {
            listvo = new
            {
                skill_tree = player.Things.Talents,
                pointdata = new[] { Spent(player), TalentPoints.All(player) },
                dressdata = new[] { TalentPoints.BestCostume(player), points, TalentPoints.Most(player.World) },
                gemdata = new[] { Math.Max(points - converted, 0), converted, TalentPoints.Most(player.World) },
                normalskill_id = new[] { 0, 0, state.Plain },
                rageskill_id = new[] { 0, 0, state.Rage },
            },
        };
    }

    /// <param name="id">The row of the next level.</param>
    [Answers(2, 28), Needs("SkillTree")]
    static void Learn(Player player, int id)
    {
        var tables = player.World.Tables;
        var row = tables.Get<XmlTree>(id);
        var level = LevelOf(player, row.skill_tpye);
        if (IsEndless(row) ? level >= row.talent_lv : level != row.talent_lv - 1)
            throw new Refusal("已达上限");
        var spent = Spent(player);
        if ((tables.Find<XmlTree>(row.limit_1) is { } before && LevelOf(player, before.skill_tpye) < before.talent_lv) || spent < row.limit_2)
            throw new Refusal("尚未满足激活条件");
        if (spent >= TalentPoints.All(player))
            throw new Refusal("天赋点不足");
        player.Things.Talents.RemoveAll(talent => tables.Find<XmlTree>(talent.id)?.skill_tpye == row.skill_tpye);
        player.Things.Talents.Add(new NatureSkillValue { id = id, num = level + 1 });
        var state = player.Part<State>();
        // A skill in use grows with its talent.
        foreach (var (kind, used) in ((int, int)[])[(PlainKind, state.Plain), (RageKind, state.Rage)])
            if (tables.Find<XmlTree>(used)?.skill_tpye == row.skill_tpye)
                Use(player, kind, row);
    }

    [Answers(2, 29), Needs("SkillTree")]
    static void Forget(Player player)
    {
        if (player.Things.Talents.Count == 0)
            throw new Refusal("还没有投入天赋点");
        player.Pay(MajorType.Gold, PriceOfReset);
        player.Things.Talents.Clear();
        Use(player, PlainKind, null);
        Use(player, RageKind, null);
    }

    /// <param name="type">1 is the plain blow, 2 what rage brings.</param>
    /// <param name="id">The row that the talent has reached; 0 brings the lord's own skill back.</param>
    [Answers(2, 30), Needs("SkillTree")]
    static void Replace(Player player, int type, int id)
    {
        var row = id == 0 ? null : player.World.Tables.Get<XmlTree>(id);
        if (type is not (PlainKind or RageKind) || (row is not null && (row.nororrage != type || LevelOf(player, row.skill_tpye) != row.talent_lv)))
            throw new Refusal("该技能尚未激活");
        Use(player, type, row);
    }

    static void Use(Player player, int kind, XmlTree? row)
    {
        var skill = row is null ? 0 : int.Parse(row.skill_num.Split('|')[player.User.sex - 1]);
        if (kind == PlainKind)
            (player.Part<State>().Plain, player.User.normalskill_id) = (row?.id ?? 0, skill);
        else
            (player.Part<State>().Rage, player.User.rageskill_id) = (row?.id ?? 0, skill);
    }

    public static int Spent(Player player) => player.Things.Talents.Sum(talent => player.World.Tables.Find<XmlTree>(talent.id) is { } row ? Level(talent, row) : 0);

    static int LevelOf(Player player, int kind) =>
        player.Things.Talents.Select(talent => (talent, Row: player.World.Tables.Find<XmlTree>(talent.id))).Where(known => known.Row?.skill_tpye == kind)
            .Select(static known => Level(known.talent, known.Row!)).DefaultIfEmpty().Max();

    static int Level(NatureSkillValue talent, XmlTree row) => IsEndless(row) ? talent.num : row.talent_lv;

    static bool IsEndless(XmlTree row) => row.talent_lv > RowsOfTalent;
}
