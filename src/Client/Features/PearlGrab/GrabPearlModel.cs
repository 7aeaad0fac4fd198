namespace Sixfold;

/// <summary>Raids on other guilds for their pearls. Others ask it who could go along with the player.</summary>
[ForScripts]
public sealed class GrabPearlModel : RemoteModel
{
    const int pageSize = 9;

    /// <summary>The kind of pearl that was asked for last; 0 for none.</summary>
    public static int dragon_type;

    /// <summary>Guilds that have raided the player's own.</summary>
    public static List<int> hostile_list = [];

    /// <summary>The player, as one of those who go.</summary>
    public static MyCrewInfoValue? mine;

    /// <summary>Of the last answer.</summary>
    ActionResult mStatus;

    public GrabPearlModel() : base(9)
    {
        Answer<GrabPearlValue>(37, OnInfo, refused: () => NotifyAnObserver(ArmyGroupEventType.GET_ACTIVITY_TYPE, mStatus));
        Message<BattleTeamFightValue>(38, OnFight);
        Answer<ASObject>(48, reply => NotifyAnObserver(GrabPearlEventType.OPEN_LOG, new ListCollection(ObjectHelper.Get<List<GrabLogValue>>(reply["log_list"]))));
        Answer<ASObject>(61, (_, request) => NotifyAnObserver(GrabPearlEventType.GRABTEAM_BUY_RESULT, request));
    }

    static UserValue User => GlobalModel.GetUser();

    /// <summary>A pearl's picture among those of resources.</summary>
    internal static string PictureOf(int pearl) => XmlModel.Get<XmlResourceBaseCell>(pearl)?.head_icon ?? "";

    /// <param name="id">A kind of pearl, or 0 when only the members are wanted.</param>
    public void DoGetGrabGradonInfo(int id)
    {
        dragon_type = id;
        Ask(37, new ASObject { ["dragon_type"] = id });
    }

    public void DoStartGrab(ASObject args) => Send(38, args);

    public void DoGetGrabLog() => Ask(48);

    /// <param name="obj">With the member as "cuser_id".</param>
    public void DoGrabTeamBuyRequest(ASObject obj) => Send(61, obj);

    protected override bool IsFine(object status, ActionResult.Type say)
    {
        mStatus = ObjectHelper.Get<ActionResult>(status);
        return base.IsFine(status, say);
    }

    void OnInfo(GrabPearlValue info)
    {
        hostile_list = info.hostile_list;
        if (info.crew_list.Find(static member => member.user_id == User.id) is { } own)
        {
            mine = own;
            info.crew_list.Remove(own);
        }

        info.page_list = new ListCollection(info.family_list.OrderByDescending(static guild => guild.pearl_num).Chunk(pageSize).Select(static page => page.ToList()).ToList());
        if (info.grab_num < 1)
            User.SetMark(Marks.PearlGrabs, 0);
        NotifyAnObserver(GrabPearlEventType.GET_GRAB_GRADON_INFO, info);
        NotifyAnObserver(ArmyGroupEventType.GET_ACTIVITY_TYPE, info.actionResult);
    }

    /// <summary>The battle itself is for <see cref="BattleTeamModel"/>, which also says why there is none.</summary>
    void OnFight(BattleTeamFightValue record)
    {
        if (record.teamInfo is null)
            return;
        NotifyAnObserver(GrabPearlEventType.OPEN_FIGHT, record);
        DoGetGrabGradonInfo(dragon_type);
    }
}
