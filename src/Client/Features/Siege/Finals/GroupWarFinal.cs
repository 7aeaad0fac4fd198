/*
 * Draws the siege map for one of three evenings, chosen by type, and opens what belongs to a
 * clicked building. OnStart enters the buildings in mBuildings by id, sets up the observers and
 * then asks; StayUpToDate repeats the question. Answers about towns and strongholds go through
 * OnHolders to the buildings, those about the palace through the other half of the class. A click
 * reaches OnBuilding, which picks an information window, a fight to watch or the holder's page.
 * Type has to be set before OnStart, which derives the day, the title and the first question from
 * it.
 */
namespace Sixfold;

/// <summary>The map on which the last three evenings of the siege are fought: four towns, their strongholds, and the palace.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarFinal")]
public sealed partial class GroupWarFinal : UIScriptBehaviour
{
    const int towns = 1;
    const int strongholds = 2;
    const int palaceDay = 3;
    /// <summary>
    /// Ids run on without a gap: towns from here, strongholds from 100005, the palace last.
    /// Comparisons such as id &lt; firstStronghold depend on this order.
    /// </summary>
    const int firstTown = 100001;
    const int firstStronghold = 100005;
    const int palace = 100009;
    const int daysBefore = 3;

    /// <summary>When the evening's results are told.</summary>
    const int hourOfResults = 22;

    static readonly string[] titles = ["", "城市争夺战", "附属争夺战", "皇城争夺战"];

    /// <summary>1 towns, 2 strongholds, 3 the palace. Set by the screen around it before it starts.</summary>
    public int type = towns;

    [Child("Title")] Label mTitle;
    [Child("Tips")] SceneObject mTips;
    [Child("Center/City")] SceneObject mCity;
    [Child("Center/Stronghold")] SceneObject mStronghold;
    [Child("Center/Palace")] UIGroupWarFinalBuildingRender mPalace;

    readonly Dictionary<int, UIGroupWarFinalBuildingRender> mBuildings = [];
    GroupWarCityInfo? mCityInfo;
    GroupWarStrongholdInfo? mStrongholdInfo;
    GroupWarPalaceInfo? mPalaceInfo;
    GroupWarFinalFighting? mFighting;

    static GroupWarModel Model => ModelManager.GetModel<GroupWarModel>();

    /// <summary>Whether a day's fights are over, and players wait to be told what they have won.</summary>
    internal static bool AwaitsResults(int day) => Model.GetDayStatus(day) == 1 && TimeHelper.GetTime(TimeHelper.ServerTime).Hour < hourOfResults;

    public void OnClose() => Object.Destroy();

    protected override void OnStart()
    {
        mTitle.Text = titles.ElementAtOrDefault(type) ?? "";
        // Types 1 to 3 become days 4 to 6 of the week, after the three preliminaries.
        Model.Day = type + daysBefore;
        // Comes before the observers and PreparePalace, as they look buildings up in mBuildings.
        ListBuildings();
        mStronghold.Active = type != towns;
        PreparePalace();
        this.Observe(Model, GroupWarEventType.GET_CITY_MASTER_SUCCEED, buildings => OnHolders((List<GroupWarBuildingInfoValue>)buildings!, towns));
        this.Observe(Model, GroupWarEventType.GET_STRONGHOLD_MASTER_SUCCEED, buildings => OnHolders((List<GroupWarBuildingInfoValue>)buildings!, strongholds));
        this.Observe(Model, GroupWarEventType.TIME_FINISH, _ => Questions.AskAgain(Ask));
        // Whoever fights for a stronghold wants to know whose town it belongs to.
        if (type == strongholds)
            AskForTowns();
        Ask();
        StartRoutine(StayUpToDate());
        base.OnStart();
    }

    void ListBuildings()
    {
        // The id follows from the position in the scene: the third building below mCity becomes
        // 100003, the second below mStronghold 100006. Moving them there changes which town they
        // stand for.
        foreach (var (first, place) in (ReadOnlySpan<(int, SceneObject)>)[(firstTown, mCity), (firstStronghold, mStronghold)])
            foreach (var (index, building) in place.GetBelow<UIGroupWarFinalBuildingRender>(true).Index())
                mBuildings[first + index] = building;
        mBuildings[palace] = mPalace;
        foreach (var (id, building) in mBuildings)
        {
            building.ShowName(XmlModel.Get<XmlGvGCity>(id)?.name ?? "");
            // The id is captured for each building, so a click is understood even when the
            // building has no data yet.
            building.eventHandler = (_, chosen) => OnBuilding((GroupWarBuildingInfoValue?)chosen, id);
            // Lights what is fought for on this evening: 100006 counts as a stronghold, so it
            // lights up when type is 2.
            if (type == (id < firstStronghold ? towns : id < palace ? strongholds : palaceDay))
                building.Light();
        }
    }

    /// <summary>The map is kept up to date as long as it is looked at.</summary>
    IEnumerator<Wait?> StayUpToDate()
    {
        while (true)
        {
            yield return Wait.Seconds(Config.GroupWarRequestTime);
            // An open town window asks by its own delay, so the map pauses and catches up when
            // that window closes.
            if (mCityInfo is not { Object.Active: true })
                Questions.AskAgain(Ask);
        }
    }

    void Ask()
    {
        if (type == towns)
            AskForTowns();
        else if (type == strongholds)
            Model.DoGetFinal2(0, 0, 1, "");
        else
            Model.DoGetFinal3(0, 1, 0, "");
    }

    static void AskForTowns() => Model.DoGetFinal1(0, 0, 1, "", "");

    /// <summary>
    /// Kind tells which answer it is. On the stronghold evening both arrive, the towns as well as
    /// the strongholds.
    /// </summary>
    void OnHolders(List<GroupWarBuildingInfoValue> buildings, int kind)
    {
        foreach (var building in buildings)
            if (mBuildings.TryGetValue(building.cityid, out var shown))
            {
                // Has to come before the data, because drawing the building can then hide the sign
                // but not bring it up. With no stronghold chosen each gets the status; with 100006
                // chosen, 100005 gets 0.
                if (kind == strongholds)
                    shown.SetSignStatus(Model.ChosenStronghold is 0 || Model.ChosenStronghold == building.cityid ? Model.FinalSignStatus : 0);
                shown.Data = building;
            }

        // The towns' answer mustn't decide the tips on another evening. The count is checked
        // because TrueForAll is true for an empty list.
        if (kind == type && buildings.Count > 0 && buildings.TrueForAll(static building => building.flag == GroupWarBuildingInfoValue.Decided))
            mTips.Active = AwaitsResults(Model.Day);
    }

    /// <summary>
    /// The palace opens even without data, and its window copes with null. Other buildings do
    /// nothing until they have some. Strongholds then go by their flag: fighting is watched,
    /// decided shows the holder, anything else leads to the sign-up.
    /// </summary>
    void OnBuilding(GroupWarBuildingInfoValue? building, int id)
    {
        if (id == palace)
            Open(ref mPalaceInfo, "GroupWarPalaceInfo", building);
        else if (building is null)
            return;
        else if (id < firstStronghold)
        {
            Open(ref mCityInfo, "GroupWarCityInfo", building);
            // What has been decided meanwhile is seen at once.
            mCityInfo?.onTrigger = (_, _) => Questions.AskAgain(Ask);
        }
        else if (building.flag == GroupWarBuildingInfoValue.Fighting)
            Watch(new WatchedFight(Model.Day, id, 0, GroupWarEventType.GET_STRONGHOLD_FIGHT_SUCCEED, () => Model.DoGetFinal2(id, 1, 1, "")));
        else if (building.flag == GroupWarBuildingInfoValue.Decided)
            this.Host<GroupWarFinalStrongholdMaster>("GroupWarStrongholdMaster", ModuleName.GroupWar)?.cityID = id;
        else
            Open(ref mStrongholdInfo, "GroupWarStrongholdInfo", building);
    }

    /// <summary>These are made once, and hidden when they are closed.</summary>
    void Open<T>(ref T? panel, string template, GroupWarBuildingInfoValue? building) where T : UIScriptBehaviour
    {
        // The field is passed by ref so that the new window is kept in it. This relies on the
        // OnClose of these windows hiding them and not destroying them.
        panel ??= this.Host<T>(template, ModuleName.GroupWar);
        panel?.Object.Active = true;
        panel?.Data = building;
    }

    void Watch(WatchedFight fight)
    {
        // One fight is watched at a time: the earlier view goes before the field takes the new
        // one.
        mFighting.Live()?.Object.Destroy();
        mFighting = GroupWarFinalFighting.Watch(Object, fight);
    }
}
