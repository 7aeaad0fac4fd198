/*
 * The palace's share of the map: it receives the answers about the palace and draws the way from
 * the four towns to the final. OnStart calls PreparePalace once the buildings are listed and
 * before the first question is sent. A bracket that arrives goes through OnBracket, which sets
 * arrows, fight buttons, the banquet button and either the winner or, through ShowFinalists, the
 * two teams. Guilds are told apart by their cityid here, not by their order in the list.
 */
namespace Sixfold;

/// <summary>The evening on which the holders of the towns fight for the palace.</summary>
public sealed partial class GroupWarFinal
{
    const int semiFinals = 4;
    const int final = 2;

    [Child("Center/Arrows")] SceneObject mArrows;
    [Child("Center/Palace/Locker")] SceneObject mLocker;
    [Child("Center/Fighting1")] Button mPalaceFight1;
    [Child("Center/Fighting2")] Button mPalaceFight2;
    [Child("Center/Fighting")] Button mPalaceFight3;
    [Child("Center/Party")] Button mParty;
    [Child("Center/Encounter")] SceneObject mFinalEncounter;
    [Child("Center/Encounter/Versus")] SceneObject mVersus;
    [Child("Center/Encounter/Time")] Countdown mFinalTime;
    [Child("Center/Encounter/Team1")] UIGroupWarFinalGroupRender mFinalTeam1;
    [Child("Center/Encounter/Team2")] UIGroupWarFinalGroupRender mFinalTeam2;

    public void OnParty() => Model.DoCelebration();

    public void OnPalaceFight(SceneObject marker)
    {
        // The first two buttons are semi-finals 1 and 2; what remains is the final, which is fight
        // 3.
        var (round, fight) = marker == mPalaceFight1.Object ? (semiFinals, 1) : marker == mPalaceFight2.Object ? (semiFinals, 2) : (final, 3);
        Watch(new WatchedFight(Model.Day, palace, fight, GroupWarEventType.GET_PALACE_FIGHT_SUCCEED, () => Model.DoGetFinal3(round, 1, fight, "")));
    }

    void PreparePalace()
    {
        // On the palace evening the flag goes to every building, not just the palace. It has to be
        // set before data arrives, since a building reads it when it is drawn.
        foreach (var building in mBuildings.Values)
            building.isPalace = type == palaceDay;
        mLocker.Active = type != palaceDay;
        this.Observe(Model, GroupWarEventType.GET_PALACE_MASTER_SUCCEED, buildings =>
        {
            // Buildings whose id isn't on the map are passed over.
            foreach (var building in (List<GroupWarBuildingInfoValue>)buildings!)
                if (mBuildings.TryGetValue(building.cityid, out var shown))
                    shown.Data = building;
        });
        this.Observe(Model, GroupWarEventType.GET_PALACE_INFO_SUCCEED, guilds => OnBracket(new Bracket((List<GroupWarGroupInfoValue>)guilds!)));
        this.Observe(Model, GroupWarEventType.GET_PALACE_PARTY_SUCCEED, party => this.Host<GroupWarFinalWinner>("GroupWarFinalWinner", ModuleName.GroupWar)?.Data = party);
    }

    void OnBracket(Bracket guilds)
    {
        // Arrow 0 belongs to town 100001, arrow 1 to 100002 and so on, and shows when the guild of
        // that town has won its semi-final.
        foreach (var (index, arrow) in mArrows.Children.Index())
            arrow.Active = guilds.Entrants.Exists(guild => guild.cityid == firstTown + index && guilds.IsThrough(guild));
        // One town speaks for each semi-final: 100001 for the first, 100003 for the second.
        mPalaceFight1.Object.Active = IsFighting(firstTown);
        mPalaceFight2.Object.Active = IsFighting(firstTown + 2);
        // The final can be watched when its countdown has run out, a finalist is fighting and
        // nobody has won yet.
        mPalaceFight3.Object.Active = guilds.Winner is null && Model.FinalTime < 1 && guilds.Finalists.Exists(static guild => guild.finish == GroupWarGroupInfoValue.Fighting);
        // Needs both finalists; with one alone there is no encounter to show yet.
        mFinalEncounter.Active = guilds is { Winner: null, Finalists.Count: > 1 };
        // These can't be touched, and would be taken for those that can.
        mVersus.Active = !mPalaceFight3.Object.Active;
        mParty.Object.Active = guilds.Winner is not null && Model.PartyStatus > 0;
        mParty.ShowParty(Model.PartyStatus);
        if (guilds.Winner is { } winner)
        {
            mTips.Active = AwaitsResults(Model.Day);
            // The winner is drawn as a holder on the building that his cityid names, so the value
            // is put together here from the guild's own data.
            if (mBuildings.TryGetValue(winner.cityid, out var won))
                won.Data = new GroupWarBuildingInfoValue
                {
                    cityid = winner.cityid,
                    flag = GroupWarBuildingInfoValue.Decided,
                    family_name = winner.family_name,
                    platformid = winner.platformid,
                    huid = winner.huid,
                    pattern = winner.pattern,
                };
        }
        else if (mFinalEncounter.Active)
            ShowFinalists(guilds.Finalists);

        bool IsFighting(int town) => guilds.Entrants.Exists(guild => guild.cityid == town && guild.finish == GroupWarGroupInfoValue.Fighting);
    }

    void ShowFinalists(List<GroupWarGroupInfoValue> finalists)
    {
        // Guilds of towns 100001 and 100002 stand as team 1, those of the other towns as team 2,
        // whatever their order in the list.
        foreach (var guild in finalists)
            (guild.cityid < firstTown + 2 ? mFinalTeam1 : mFinalTeam2).Data = guild;
        // When the countdown ends, Ask fetches the bracket again, which brings OnBracket back with
        // the new state. Without time left a fixed text takes its place.
        if (Model.FinalTime > 0)
            mFinalTime.Begin(Model.FinalTime, "{0}", Ask);
        else
            mFinalTime.Stop("决战");
    }
}
