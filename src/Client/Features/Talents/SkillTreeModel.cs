namespace Sixfold;

/// <summary>The talents of the player's own hero. Attributes count them, so they are known from the entry on.</summary>
[ForScripts]
public sealed class SkillTreeModel : RemoteModel
{
    /// <summary>Rows above that stand for many levels.</summary>
    const int mMaxLevel = 5;

    readonly List<XmlTree> mXmls = XmlModel.GetAll<XmlTree>();

    public SkillTreeModel() : base(2, ActionResult.Type.ALERT)
    {
        Answer<GetHeroNatureListValue>(27, OnTree);
        Answer<ASObject>(28, (_, request) => NotifyAnObserver(SkillTreeTypeEvent.UP_NATURE_TREE_SUCCEED, request["id"]));
        Answer<ASObject>(29, _ => NotifyAnObserver(SkillTreeTypeEvent.RESET_NATURE_TREE_SUCCEED));
        Answer<ASObject>(30, (_, request) => NotifyAnObserver(SkillTreeTypeEvent.REPLACE_NATURE_TREE_SUCCEED, request));
        Answer<ASObject>(31, (_, request) => NotifyAnObserver(SkillTreeTypeEvent.CHANGE_GEM_POINT_SUCCEED, request["istr"]));
    }

    /// <summary>None before they were asked for.</summary>
    public GetHeroNatureListValue? GetHeroNatureListValue { get; set; }

    /// <summary><see cref="SkillTreeItemValue"/>s; none before they were asked for.</summary>
    public ListCollection? SkillTreeListCollection { get; set; }

    [NotForScripts]
    public NatureTreeValue? Tree => GetHeroNatureListValue?.listvo;

    public void DoOpenNatureTree() => Ask(27);

    /// <param name="id">The row of the level to learn.</param>
    public void DoUpNatureTree(int id) => Send(28, new ASObject { ["id"] = id });

    public void DoResetNatureTree() => Send(29, null);

    /// <param name="type">1 is the plain blow, 2 what rage brings.</param>
    /// <param name="skill_tpye">The talent; 0 for the lord's own skill.</param>
    /// <param name="id">The row that the talent has reached, or 0.</param>
    public void DoReplaceNatureTree(int type, int skill_tpye, int id) =>
        Send(30, new ASObject { ["type"] = type, ["skill_tpye"] = skill_tpye, ["id"] = id });

    /// <param name="istr">Numbers of the crystals, joined by |.</param>
    public void DoChangeGemPoint(string istr) => Send(31, new ASObject { ["istr"] = istr });

    /// <summary>The talent that has this row.</summary>
    public SkillTreeItemValue? GetSkillTreeItemByID(int id) => mXmls.Find(row => row.id == id) is { } row
        ? SkillTreeListCollection?.OfType<SkillTreeItemValue>().FirstOrDefault(talent => talent.skill_type == row.skill_tpye) : null;

    void OnTree(GetHeroNatureListValue tree)
    {
        GetHeroNatureListValue = tree;
        Build(tree.listvo.skill_tree);
        HeroHelper.InvalidateCache();
        NotifyAnObserver(SkillTreeTypeEvent.OPEN_NATURE_TREE_SUCCEED);
    }

    /// <summary>Rows of one talent follow each other in the table.</summary>
    void Build(List<NatureSkillValue> learnt)
    {
        var talents = SkillTreeListCollection ??= new ListCollection();
        talents.Clear();
        SkillTreeItemValue? talent = null;
        foreach (var row in mXmls)
        {
            if (talent?.skill_type != row.skill_tpye)
                talents.Add(talent = new SkillTreeItemValue { skill_type = row.skill_tpye, belong = row.belong, isSelected = talent is null });
            talent.skills.Add(row);
            foreach (var known in learnt.Where(known => known.id == row.id))
                talent.nowLevel = row.talent_lv > mMaxLevel ? known.num : Math.Max(talent.nowLevel, row.talent_lv);
        }
    }

    /// <summary>Whoever counts attributes needs it before any screen does.</summary>
    [Hears]
    static void OnEntered(GameEntered game) => ModelManager.GetModel<SkillTreeModel>();
}
