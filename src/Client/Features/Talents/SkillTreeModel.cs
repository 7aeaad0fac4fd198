namespace Sixfold;

/// <summary>The talents of the player's own hero. Attributes count them, so they are known from the entry on.</summary>
[ForScripts]
public sealed class SkillTreeModel : Model
{
    const int module = 2;

    /// <summary>Rows above that stand for many levels.</summary>
    const int mMaxLevel = 5;

    readonly SocketManager mSocketManager = SocketManager.GetInstance();
    readonly List<XmlTree> mXmls = XmlModel.GetAll<XmlTree>();

    public SkillTreeModel()
    {
        mSocketManager.RegisterCallback(module, 27, OpenCallback, isShowConnecting: true);
        Register(28, SkillTreeTypeEvent.UP_NATURE_TREE_SUCCEED, static request => request?["id"]);
        Register(29, SkillTreeTypeEvent.RESET_NATURE_TREE_SUCCEED, static _ => null);
        Register(30, SkillTreeTypeEvent.REPLACE_NATURE_TREE_SUCCEED, static request => request);
        Register(31, SkillTreeTypeEvent.CHANGE_GEM_POINT_SUCCEED, static request => request?["istr"]);
    }

    /// <summary>None before they were asked for.</summary>
    public GetHeroNatureListValue? GetHeroNatureListValue { get; set; }

    /// <summary><see cref="SkillTreeItemValue"/>s; none before they were asked for.</summary>
    public ListCollection? SkillTreeListCollection { get; set; }

    [NotForScripts]
    public NatureTreeValue? Tree => GetHeroNatureListValue?.listvo;

    public void DoOpenNatureTree() => mSocketManager.Ask(module, 27);

    /// <param name="id">The row of the level to learn.</param>
    public void DoUpNatureTree(int id) => mSocketManager.PushMessage(module, 28, new ASObject { ["id"] = id });

    public void DoResetNatureTree() => mSocketManager.PushMessage(module, 29, null);

    /// <param name="type">1 is the plain blow, 2 what rage brings.</param>
    /// <param name="skill_tpye">The talent; 0 for the lord's own skill.</param>
    /// <param name="id">The row that the talent has reached, or 0.</param>
    public void DoReplaceNatureTree(int type, int skill_tpye, int id) =>
        mSocketManager.PushMessage(module, 30, new ASObject { ["type"] = type, ["skill_tpye"] = skill_tpye, ["id"] = id });

    /// <param name="istr">Numbers of the crystals, joined by |.</param>
    public void DoChangeGemPoint(string istr) => mSocketManager.PushMessage(module, 31, new ASObject { ["istr"] = istr });

    /// <summary>The talent that has this row.</summary>
    public SkillTreeItemValue? GetSkillTreeItemByID(int id) => mXmls.Find(row => row.id == id) is { } row
        ? SkillTreeListCollection?.OfType<SkillTreeItemValue>().FirstOrDefault(talent => talent.skill_type == row.skill_tpye) : null;

    /// <summary>The status of these replies stands at their top.</summary>
    void Register(int command, string eventName, Func<ASObject?, object?> news) => mSocketManager.RegisterCallback(module, command, (reply, request) =>
    {
        if (ActionResult.Check(reply, ActionResult.Type.ALERT))
            NotifyAnObserver(eventName, news(request));
    }, true);

    void OpenCallback(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply?["actionResult"], ActionResult.Type.ALERT))
            return;
        GetHeroNatureListValue = ObjectHelper.Get<GetHeroNatureListValue>(reply);
        Build(GetHeroNatureListValue.listvo.skill_tree);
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
