/*
 * Asks MatchMagicalModel for the contest's data and hands each answer to one of three views, of
 * which OnTab keeps the chosen one active. OnStart subscribes to the answers before it sends the
 * first bracket request. ShowBracket then picks the opening tab by the seconds left, and OnTab
 * ends this first phase by clearing mIs. Afterwards a change of tab, the repeated asking and the
 * end of the panel's countdown each request fresh data.
 */
namespace Sixfold;

/// <summary>The Saturday contest: signing up, the bracket, and the player's own matches. While it is fought out it opens on the bracket.</summary>
[ForScripts]
[OnTemplate("MatchMagical/MatchMagicalModule")]
public sealed class MatchMagicalController : Controller
{
    [Child("Tab/Sign")] Toggle mTabSign;
    [Child("Tab/Situation")] Toggle mTabSituation;
    [Child("Tab/MyGame")] Toggle mTabMyGame;
    [Child("MatchMagicalPanel")] MatchMagicalPanel mMatchMagicalPanel;
    [Child("MagicBattleRevise")] MagicBattleRevise mMagicBattleRevise;
    [Child("MatchMagicalMyGame")] MatchMagicalMyGame mMatchMagicalMyGame;

    readonly MatchMagicalModel mMatchMagicalModel = ModelManager.GetModel<MatchMagicalModel>();

    /// <summary>The first bracket decides which tab opens, and is not asked for again there.</summary>
    bool mIs = true;

    protected override void OnStart()
    {
        this.Observe(mMatchMagicalModel, MatchMagicalEventType.GET_MATCH_MAGICAL_RESULT, contest => mMatchMagicalPanel.Data = (MatchMagicalVO)contest!);
        this.Observe(mMatchMagicalModel, MatchMagicalEventType.GET_MAGIC_BATTLE_REVISE_RESULT, left => ShowBracket((int)left!));
        this.Observe(mMatchMagicalModel, MatchMagicalEventType.MATCH_MY_GAME_RESULT, games => ShowOwn((List<MatchMagicalMyGameVO>)games!));
        this.KeepAsking(AskAgain, atOnce: false);
        mMatchMagicalPanel.ContestBegan = AskAgain;
        mMatchMagicalModel.DoMagicBattleReviseRequest();
    }

    /// <summary>The bracket first: the other views depend on whether a contest is under way.</summary>
    void AskAgain()
    {
        mMatchMagicalModel.DoMagicBattleReviseRequest();
        if (mTabSign.IsOn)
            mMatchMagicalModel.DoGetMatchMagicalRequest();
        else if (mTabMyGame.IsOn)
            mMatchMagicalModel.DoMatchMyGameRequest();
    }

    void ShowBracket(int left)
    {
        // LeftTime has to be set before Data, because the bracket starts its countdown from it
        // when the data is committed.
        mMagicBattleRevise.LeftTime = left;
        mMagicBattleRevise.Data = mMatchMagicalModel.MagicBattleReviseVO;
        mTabSituation.Object.Active = mTabMyGame.Object.Active = mMatchMagicalModel.MagicBattleReviseVO.Count > 0;
        // Once a tab has opened, later brackets must not pull the player away from it. On the
        // first one, 3600 seconds left open the bracket, 0 the signing up.
        if (mIs)
            (left > 0 ? mTabSituation : mTabSign).IsOn = true;
    }

    void ShowOwn(List<MatchMagicalMyGameVO> games)
    {
        // The panel's last answer tells this; as long as there is none, the player counts as not
        // signed up. It goes before Data, since the view's text depends on it.
        mMatchMagicalMyGame.IsSignedUp = mMatchMagicalPanel.Data?.sign_status == MatchMagicalVO.SignedUp;
        mMatchMagicalMyGame.Data = games;
    }

    public void OnTab(Toggle tab)
    {
        if (!tab.IsOn)
            return;
        mMatchMagicalPanel.Object.Active = tab == mTabSign;
        mMagicBattleRevise.Object.Active = tab == mTabSituation;
        mMatchMagicalMyGame.Object.Active = tab == mTabMyGame;
        // Forgetting the opened page makes the bracket turn to its latest round again when the
        // player returns and new data comes.
        if (tab != mTabSituation)
            mMagicBattleRevise.ResetPnlPos();
        if (tab == mTabSign)
            mMatchMagicalModel.DoGetMatchMagicalRequest();
        else if (tab == mTabMyGame)
            mMatchMagicalModel.DoMatchMyGameRequest();
        else if (!mIs)
            mMatchMagicalModel.DoMagicBattleReviseRequest();
        // Cleared last because the branch above reads it: a bracket that has just chosen this tab
        // needs no second request.
        mIs = false;
    }

    public void OnReturn() => ModuleManager.Back(Object, ModuleName.Activity);
}
