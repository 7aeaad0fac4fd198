/*
 * Lists the elite groups and lays the bracket of a chosen one over them. Both come from the same
 * request: OnStart asks with gid 0 for the player's own group, and OnGroup asks with the number
 * that was touched. The answer's event carries the gid that was asked for, by which Show tells the
 * two apart, while the bracket itself is read from the model.
 */
namespace Sixfold;

/// <summary>The sixteen elite groups, and the bracket of the one that is touched.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchElitesView")]
public sealed class StrongestMatchElitesView : StrongestMatchView
{
    const int groups = 16;

    [Child("ScrollView/Layout")] UIListLayoutTiled mLayout;
    [Child("Top/TeamNum")] Label mTeamNum;

    StrongestMatchTeamFightView? mBracket;

    public override string CloseEvent => "StrongestMatchElitesView";

    protected override void OnStart()
    {
        mLayout.EventHandler = OnGroup;
        base.OnStart();
        this.Observe(mModel, StrongestMatchEventType.TOP_FIGHT_WEDEDAY_SUCCESS, gid => Show((int)gid!));
        mModel.DoTopFightWededayList(0);
    }

    void Show(int gid)
    {
        if (gid == 0)
            ShowGroups(mModel.OpenTopFightWedndayRet?.gid ?? 0);
        else if (!SocketManager.IsUnasked)
            ShowBracket(gid);
    }

    void ShowGroups(int own)
    {
        // The rows are made here and not sent by the server: ids 1 to 16, of which the player's
        // own is marked. An own group of 0 matches none of them, so nothing is marked.
        mLayout.DataProvider = new ListCollection(Enumerable.Range(1, groups).Select(id => new ElitesTeamValue { id = id, isFight = id == own ? TopFightStage.TakesPart : 0 }).ToArray());
        mTeamNum.Text = own == 0 ? "您没有入围，但您可以观看本次\n精英赛的比赛" : $"我所在的组：[ffdf9a]精英赛 {own} 组[-]";
    }

    void ShowBracket(int gid)
    {
        // Reuses a bracket that is still open and loads one only otherwise, so that repeated
        // answers do not stack views. It stays null if the template cannot be loaded.
        mBracket = mBracket.Live() ?? AssetManager.Instace.LoadAtModule("StrongestMatchTeamFightView", ModuleName.StrongestMatch)?.Make(Object).Get<StrongestMatchTeamFightView>();
        if (mBracket is not { } bracket)
            return;
        (bracket.eventHandler, bracket.CurState, bracket.CurGid) = (OnBracket, StrongestMatchTeamFightView.Elites, gid);
        // Comes after CurState and CurGid, so that the view knows its stage and group when the
        // data arrives.
        bracket.Data = mModel.OpenTopFightWedndayRet;
    }

    void OnBracket(string type, object? data) => mBracket.Live()?.Object.Destroy();

    void OnGroup(string type, object? data)
    {
        if (data is ElitesTeamValue group)
            mModel.DoTopFightWededayList(group.id);
    }
}
