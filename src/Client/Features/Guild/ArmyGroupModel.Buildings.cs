namespace Sixfold;

// What the guild has built, and what its members do there.
public sealed partial class ArmyGroupModel
{
    /// <summary>The guild's pearls, as they were last told.</summary>
    public static List<ResourceValue>? dragonList;

    public ArmyGroupActivityValue? armyGroupActivityValue;

    /// <summary>The hall has grown, so the banner may have more parts now.</summary>
    public bool buildFamily;

    /// <summary>Kept for whoever wants to.</summary>
    public int HallFlag { get; set; }

    void HearBuildings()
    {
        Answer<FamilyHallValue>(12, ArmyGroupEventType.OPEN_FAMILY_HALL);
        Answer<ASObject>(13, (reply, _) => Tell(Words(reply), AskForHall), refused: OnGiftRefused);
        Answer<ASObject>(14, OnBuilt);
        Answer<ASObject>(19, OnWorshipped);
        Answer<ArmyGroupActivityValue>(47, OnPearls);
    }

    public void OnOpenFamilyHall() => Ask(12);

    /// <param name="con_id">The kind of gift.</param>
    /// <param name="need">What it costs.</param>
    public void OnFamilyDayDevote(int con_id, int need) => Send(13, new ASObject { ["con_id"] = con_id, ["need"] = need });

    public void OnFamilyBuildUplevel(int tid) => Send(14, new ASObject { ["tid"] = tid });

    /// <param name="nlevel">The temple's, which decides what there is.</param>
    public void OnCallOnTemple(int nlevel) => Send(19, new ASObject { ["nlevel"] = nlevel });

    public void OnGetDragonList() => Ask(47);

    void AskForHall()
    {
        OnOpenSelfFamily();
        OnOpenFamilyHall();
    }

    /// <summary>Only silver can be had at once.</summary>
    static void OnGiftRefused(ASObject request)
    {
        if (request.Int("con_id") == 1 && request.Int("need") > User.silver)
            ItemAlert.Show(ItemAlert.SILVER, 0);
    }

    void OnBuilt(ASObject reply, ASObject request)
    {
        Tell(Words(reply), OnOpenSelfFamily);
        if (request.Int("tid") != FamilyTeachInfoValue.Hall)
            return;
        buildFamily = true;
        UpdateFlag(new ArmyNavigationUpdateFlagValue { type = ArmyNavigations.Pattern, state = 1 });
    }

    /// <summary>What the table says of that level is what the server has given.</summary>
    void OnWorshipped(ASObject reply, ASObject request)
    {
        User.SetMark(Marks.GuildWorship, 1);
        if (XmlModel.Get<XmlBpTemple>(request.Int("nlevel")) is { } salary)
        {
            RewardPopup.Show(RewardCells.ByKind(ResourceValue.ParseAll(salary.temple_reward)));
            MyFamilyData.pcon -= salary.gx_cost;
        }

        MyFamilyData.temple = 1;
        NotifyAnObserver(ArmyGroupEventType.TEMPLE_SUCC);
    }

    void OnPearls(ArmyGroupActivityValue value)
    {
        armyGroupActivityValue = value;
        dragonList = [.. value.listInfo.OfType<ASObject>().Select(static pearl => new ResourceValue { id = pearl.Int("id"), num = pearl.Int("num"), ctype = ResourceType.Resource })];
        NotifyAnObserver(ArmyGroupEventType.GET_DRAGON_LIST);
    }
}
