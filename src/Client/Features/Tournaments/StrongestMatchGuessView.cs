/*
 * Shows the candidates with the stakes and lets the player back one through
 * StrongestMatchGuessSelectView. Each list that arrives becomes Data and is drawn by CommitData; a
 * placed guess only triggers a new request, so the figures shown come from the server.
 */
namespace Sixfold;

/// <summary>Those who may win the last bracket, and how much people have bet on each.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchGuessView")]
public sealed class StrongestMatchGuessView : StrongestMatchView
{
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("Top/AllGoldNum/Label")] Label mAllGold;
    [Child("Top/MineGuess/Label")] Label mMineGuess;

    StrongestMatchGuessSelectView? mSelect;

    public override string CloseEvent => "StrongestMatchGuessView";

    protected override void OnStart()
    {
        mListContent.eventHandler = OnGuess;
        base.OnStart();
        this.Observe(mModel, StrongestMatchEventType.CHEER_WHAT_WIN_SUCCESS, list => Data = list);
        this.Observe(mModel, StrongestMatchEventType.CHEER_WHO_WIN_SUCCESS, _ => mModel.DoCheerWhatWin());
        CloseAfter(TopFightStage.Guessing);
        this.KeepAsking(mModel.DoCheerWhatWin);
    }

    protected override void CommitData()
    {
        if (Data is not OpenTopFightCheerListVO list)
            return;
        mAllGold.Text = StringHelper.Short(list.money);
        // Once a guess is placed, the choice of packs is shut and the backed account is copied
        // into every row, so that each can compare it with its own accountid.
        if (list.selflist.IsPlaced)
        {
            CloseSelect();
            foreach (var one in list.listvo)
                one.vote_accountid = list.selflist.vote_accountid;
        }

        // The backed candidate is the one whose own account equals the vote; without a match the
        // label keeps its text.
        if (list.listvo.Find(static one => one.vote_accountid == one.accountid) is { } backed)
            mMineGuess.Text = TopFightNames.Of(backed.userinfo.nickname);
        mListContent.DataProvider = new ListCollection(list.listvo);
    }

    void OnGuess(string type, object? data)
    {
        if (data is not TopFightCheerChalleListVO candidate || Data is not OpenTopFightCheerListVO list)
            return;
        mSelect = mSelect.Live() ?? this.Host<StrongestMatchGuessSelectView>("StrongestMatchGuessSelectView", ModuleName.StrongestMatch);
        if (mSelect is not { } select)
            return;
        // Whatever event the selection raises closes it.
        select.eventHandler = (_, _) => CloseSelect();
        // Must precede Data, whose commit hands the earlier guess to the packs.
        select.mSelfGuessData = list.selflist;
        select.Data = candidate;
    }

    void CloseSelect() => mSelect.Live()?.Object.Destroy();
}
