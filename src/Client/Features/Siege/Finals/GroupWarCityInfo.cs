/*
 * Shows the bracket of one town and lets its running fights be watched. CommitData fills title and
 * rewards and asks the model; the answer reaches the observer set in OnStart, is sorted into a
 * Bracket and drawn by OnBracket, which asks again after a delay while there is no winner. The
 * places in mGroups are the shared state: 0 to 3 are the entrants, 4 and 5 the finalists, 6 the
 * winner, and the pairs, markers and OnCheck rely on that order. Closing hides the window, so it
 * can be opened again with another town.
 */
namespace Sixfold;

/// <summary>Four guilds fight for a town: who meets whom, who is through, and which fights can be watched.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarCityInfo")]
public sealed class GroupWarCityInfo : UIScriptBehaviour
{
    const int bracket = 1;
    const int semiFinals = 4;
    const int final = 2;
    const int entrants = 4;
    const int winner = 6;

    /// <summary>Until somebody holds the town.</summary>
    const float askAgain = 3;

    /// <summary>Who meets whom: the first the third, the second the fourth, and then the winners each other.</summary>
    static readonly (int One, int Other)[] pairs = [(0, 2), (1, 3), (4, 5)];

    [Child("Title")] Label mTitle;
    [Child("Reward/Grid")] Grid mGrid;
    [Child("Fight")] SceneObject mFight;
    [Child("Fight/Arrows")] SceneObject mArrows;
    [Child("Fight/Checks")] SceneObject mChecks;
    [Child("Fight/Town")] SceneObject mTown;
    [Child("Fight/Groups")] SceneObject mPlaces;

    List<UIGroupWarFinalGroupRender> mGroups;
    GroupWarFinalFighting? mFighting;

    static GroupWarModel Model => ModelManager.GetModel<GroupWarModel>();

    int City => (mData as GroupWarBuildingInfoValue)?.cityid ?? 0;

    /// <summary>
    /// The map listens to onTrigger and asks for the towns anew, as it doesn't do so while this
    /// window is open.
    /// </summary>
    public void OnClose()
    {
        mFight.Active = false;
        Object.Active = false;
        onTrigger?.Invoke("", null);
    }

    /// <summary>The markers stand in the order of the pairs.</summary>
    public void OnCheck(SceneObject marker)
    {
        // Markers 0 and 1 lead to entrants and thus to a semi-final. Marker 2 gives the pair (4,
        // 5), which isn't below entrants, so the final is asked for, as fight number 3.
        var (one, other) = pairs[marker.Index];
        // Both guilds are needed to name the fight, so nothing opens while one of the two places
        // is without data.
        if (mGroups[one].Data is not GroupWarGroupInfoValue { unique: var first } || mGroups[other].Data is not GroupWarGroupInfoValue { unique: var second })
            return;
        var (city, round) = (City, one < entrants ? semiFinals : final);
        mFighting.Live()?.Object.Destroy();
        // It fills the screen, which hangs from the top like the map around this window.
        mFighting = GroupWarFinalFighting.Watch(Object.Parent!, new WatchedFight(Model.Day, city, marker.Index + 1, GroupWarEventType.GET_CITY_FIGHT_SUCCEED,
            () => Model.DoGetFinal1(city, round, 1, first, second), first, second));
    }

    protected override void OnStart()
    {
        mGroups = mPlaces.GetBelow<UIGroupWarFinalGroupRender>(true);
        this.Observe(Model, GroupWarEventType.GET_CITY_INFO_SUCCEED, guilds => OnBracket(new Bracket((List<GroupWarGroupInfoValue>)guilds!)));
        base.OnStart();
    }

    protected override void CommitData()
    {
        mTitle.Text = XmlModel.Get<XmlGvGCity>(City)?.name ?? "";
        SiegeRewards.Fill(mGrid, City);
        Ask();
    }

    void Ask() => Model.DoGetFinal1(City, bracket, 1, "", "");

    void OnBracket(Bracket guilds)
    {
        // The places must be filled before the markers are set, because those read the guilds back
        // from mGroups.
        for (var i = 0; i < entrants; i++)
            ShowEntrant(i, guilds);
        // Place 1 goes to index 4 and place 2 to index 5.
        foreach (var place in (ReadOnlySpan<int>)[1, 2])
            ShowFinalist(mGroups[entrants + place - 1], guilds.Finalists.Find(guild => guild.place == place), guilds.Winner);
        mGroups[winner].Object.Active = guilds.Winner is not null;
        mTown.Active = guilds.Winner is null;
        Show(mGroups[winner], guilds.Winner);
        // The first guild of a pair speaks for both: the marker shows while its finish is
        // Fighting.
        foreach (var (index, marker) in mChecks.Children.Index())
            marker.Active = mGroups[pairs[index].One].Data is GroupWarGroupInfoValue { finish: GroupWarGroupInfoValue.Fighting };
        mFight.Active = true;
        // Begun with each answer, but disabled once there is a winner, which ends the asking.
        UIDelayCall.Begin(mFight, askAgain, () => Questions.AskAgain(Ask)).Enabled = guilds.Winner is null;
    }

    /// <summary>
    /// Show makes the place normal first, and the special states come after it, else they would be
    /// wiped out. With no entrants the place is unknown; with three of them, index 3 is empty.
    /// </summary>
    void ShowEntrant(int index, Bracket guilds)
    {
        var guild = guilds.Entrants.ElementAtOrDefault(index);
        var isThrough = guild is not null && guilds.IsThrough(guild);
        mArrows.Children[index].Active = isThrough;
        Show(mGroups[index], guild);
        if (guilds.Entrants.Count == 0)
            mGroups[index].SetUnknown();
        else if (guild is null)
            mGroups[index].SetEmpty();
        else if (guild.finish == GroupWarGroupInfoValue.Decided)
            mGroups[index].SetWinStatus(isThrough ? 1 : 0);
    }

    /// <summary>
    /// A finalist is marked as winner or loser only when the town has a winner; until then he
    /// stands there normally.
    /// </summary>
    static void ShowFinalist(UIGroupWarFinalGroupRender place, GroupWarGroupInfoValue? guild, GroupWarGroupInfoValue? winner)
    {
        Show(place, guild);
        if (guild is null)
            place.SetUnknown();
        else if (winner is not null)
            place.SetWinStatus(guild.unique == winner.unique ? 1 : 0);
    }

    static void Show(UIGroupWarFinalGroupRender place, GroupWarGroupInfoValue? guild)
    {
        place.SetNormal();
        place.Data = guild;
    }
}
