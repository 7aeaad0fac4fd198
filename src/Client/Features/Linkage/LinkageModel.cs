namespace Sixfold;

/// <summary>The skills that a whole side makes, one after the other: which are known, and which fight.</summary>
[ForScripts]
public sealed class LinkageModel : RemoteModel, ILinkageModel
{
    /// <summary>The player's level from which on each place is there.</summary>
    public static readonly int[] OpenLV = [0, 50, 75];

    List<LinkageValue>? mLinkages;

    public LinkageModel() : base(37)
    {
        Answer<ASObject>(1, OnList);
        Answer<ASObject>(2, reply =>
        {
            LabelAlert.Show(ObjectHelper.Get<ActionResult>(reply["actionResult"]).msg);
            Update(reply, LinkageEventType.SETUP_SUCCEED);
        });
        Answer<ASObject>(3, reply => Update(reply, LinkageEventType.STRENGTHEN_SUCCEED));
    }

    public void DoInitialize() => Ask(1);

    public void DoSetup(int id, int pos) => Send(2, new ASObject { ["id"] = id, ["pos"] = pos });

    public void DoStrengthen(int id) => Send(3, new ASObject { ["id"] = id });

    /// <summary>None before they were asked for.</summary>
    public List<LinkageValue>? GetLinkages() => mLinkages;

    public LinkageValue? GetLinkageByID(int id) => mLinkages?.Find(skill => skill.id == id);

    public LinkageValue? GetLinkageByPos(int pos) => mLinkages?.Find(skill => skill.pos == pos);

    public LinkageCellValue GetLinkageCell(int pos)
    {
        var opening = OpenLV[pos - 1];
        return new LinkageCellValue { item = GetLinkageByPos(pos), pos = pos, openLV = opening, isLock = GlobalModel.GetUser().level < opening };
    }

    /// <summary>Those that can be placed; first those that are, from the last place on.</summary>
    public ListCollection GetBackupLinkages() =>
        new((mLinkages ?? []).Where(static skill => skill.st > 0).OrderByDescending(static skill => skill.pos).ThenBy(static skill => skill.id).ToArray());

    /// <summary>All of them; the one that is learnt next stands behind the one that leads to it.</summary>
    public ListCollection GetStrengthenLinkages()
    {
        var list = new ListCollection();
        LinkageValue? next = null;
        foreach (var skill in mLinkages ?? [])
        {
            if (skill == next)
                continue;
            list.Add(new LinkageStrengthenValue { item = skill, status = skill.st });
            if (next is not null || GetLinkageByID(XmlModel.Get<XmlLinkage>(skill.id)?.open_limit ?? 0) is not { st: < 1 } following)
                continue;
            next = following;
            list.Add(new LinkageStrengthenValue { item = next, status = -1, parent = skill.id });
        }

        return list;
    }

    void OnList(ASObject reply)
    {
        mLinkages = Listed(reply);
        mLinkages.Sort(LinkageComparer.Instance);
        NotifyAnObserver(LinkageEventType.INIT_SUCCEED);
    }

    /// <summary>The reply names what has changed.</summary>
    void Update(ASObject reply, string eventName)
    {
        var changed = Listed(reply);
        foreach (var skill in changed)
            if (GetLinkageByID(skill.id) is { } known)
                (known.lv, known.pos, known.st) = (skill.lv, skill.pos, skill.st);
        NotifyAnObserver(eventName, changed);
    }

    static List<LinkageValue> Listed(ASObject reply) => ObjectHelper.Get<List<LinkageValue>>(reply["list"]);
}
