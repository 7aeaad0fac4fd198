/*
 * Leads the player through his group one opponent at a time. Each panel from the model becomes
 * Data, and CommitData draws the player's figures and lets ShowOpponent pick the next fight.
 * OnFight only sends the challenge; the model replays the battle and raises an event at its end,
 * upon which LetOpponentGo fades the opponent and asks for the panel again. That answer brings the
 * next one, so the view keeps no progress of its own.
 */
namespace Sixfold;

/// <summary>The fights of a group: the player, and whoever is next.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchPreView")]
public sealed class StrongestMatchPreView : StrongestMatchView
{
    const int lastRank = 256;

    public Template mark;

    [Child("Top/ScoreLabel/ScoreNum")] Label mScoreNum;
    [Child("Top/RankLabel/RankNum")] Label mRankNum;
    [Child("Top/Grid")] Grid mGrid;
    [Child("ScrollView/CountLabel")] Label mCountLabel;
    [Child("ScrollView/NoVsLabel")] SceneObject mNoVsLabel;
    [Child("ScrollView/FightEndLabel")] SceneObject mFightEndLabel;
    [Child("ScrollView/CheckFormation")] SceneObject mCheckFormationBtn;
    [Child("ScrollView/Fight")] Button mFightBtn;
    [Child("ScrollView/Left")] StrongestMatchPreRoleItem mLeftRoleItem;
    [Child("ScrollView/Right")] StrongestMatchPreRoleItem mRightRoleItem;
    [Child("ScrollView/Right/Body")] Fade mRightBodyAlpha;

    /// <summary>None when all have been fought.</summary>
    TopFightTusedayVO? mCurRightRoleData;
    StrongestMatchPrimaryRankView? mRanking;

    public override string CloseEvent => "StrongestMatchPreEvent";

    protected override void OnStart()
    {
        base.OnStart();
        this.Observe(mModel, StrongestMatchEventType.TOP_FIGHT_TUSEDAY_SUCCESS, panel => Data = panel);
        this.Observe(mModel, StrongestMatchEventType.TOP_FIGHT_TUSEDAY_BATTLE_SUCCESS, _ => LetOpponentGo());
        CloseAfter(TopFightStage.Groups);
        this.KeepAsking(mModel.DoTopFightTuseday);
    }

    protected override void CommitData()
    {
        if (Data is not TopFightTusedayPanelVO { selfdata: { } self } panel)
            return;
        mScoreNum.Text = $"{self.score}";
        // Ranks 1 to 256 are shown as numbers; 0 or 257 gives the text for being beyond them.
        mRankNum.Text = self.order is > 0 and <= lastRank ? $"{self.order}" : "256以后";
        mLeftRoleItem.Data = self;
        // Undoes the fade of the opponent before, or the next one would stay invisible.
        mRightBodyAlpha.Rewind();
        ShowOpponent(panel.challenge);
    }

    void ShowOpponent(List<TopFightTusedayVO> opponents)
    {
        // An empty battle_key means not yet fought. With the keys "a", "b" and "", next is 2 and
        // the label counts the third opponent; -1 means that all are done.
        var next = opponents.FindIndex(static one => one.battle_key.Length == 0);
        mCurRightRoleData = next < 0 ? null : opponents[next];
        var isOver = mCurRightRoleData is null;
        mCountLabel.Object.Active = !isOver;
        mCountLabel.Text = isOver ? "" : $"第{next + 1}个对手";
        mRightRoleItem.Object.Active = !isOver;
        mRightRoleItem.Data = mCurRightRoleData;
        mNoVsLabel.Active = mFightEndLabel.Active = isOver;
        mCheckFormationBtn.Active = mFightBtn.Object.Active = !isOver;
        // In the evening the opponent stays in view, but the button is refused with the note that
        // ranks are being worked out.
        if (StageClock.IsEvening)
            mFightBtn.Refuse("正在排名");
        else
            mFightBtn.Offer("挑战");
        // One mark for each fight so far and one for the next: a win, a loss and an open fight
        // give winTab, loseTab, noTab. Opponents further on get none; once all is over, every
        // fight has its mark.
        ShowMarks([.. opponents.Take(isOver ? opponents.Count : next + 1).Select(static one => one.battle_key.Length == 0 ? "noTab" : one.win == 1 ? "winTab" : "loseTab")]);
    }

    /// <summary>
    /// Marks are added when too few exist and hidden when there are too many, so later calls use
    /// them again. The grid is placed last, when it is settled which of them are visible.
    /// </summary>
    void ShowMarks(string[] pictures)
    {
        while (mGrid.Object.Children.Count < pictures.Length)
            mark.Make(mGrid.Object);
        foreach (var (index, one) in mGrid.Object.Children.Index())
        {
            one.Active = index < pictures.Length;
            if (one.Active)
                one.Get<Sprite>()!.Picture = pictures[index];
        }

        mGrid.Place();
    }

    public void OnCheckFormation()
    {
        if (mCurRightRoleData is { } opponent)
            CheckFormationPopup.Show(0, opponent.accountid, opponent.serverid, null);
        else
            LabelAlert.Show("查看对手阵容失败");
    }

    public void OnFight()
    {
        if (mCurRightRoleData is { } opponent)
            mModel.DoTopFightTusedayPerson(opponent.accountid);
        else
            LabelAlert.Show("您已经强大的没有对手了");
    }

    /// <summary>He fades, and the next one comes.</summary>
    void LetOpponentGo()
    {
        // Keeps the player from challenging the same opponent again while he fades.
        mFightBtn.Usable = false;
        // Hooked up before the fade starts, and for one time only; otherwise each further fight
        // would add another request.
        mRightBodyAlpha.Ended.AddOnce(mModel.DoTopFightTuseday);
        mRightBodyAlpha.Restart();
    }

    public void OnRank()
    {
        // Does nothing while a ranking is open or if its template cannot be loaded.
        if (mRanking.Live() is not null || AssetManager.Instace.LoadAtModule("StrongestMatchPrimaryRankView", ModuleName.StrongestMatch)?.Make(Object).Get<StrongestMatchPrimaryRankView>() is not { } ranking)
            return;
        mRanking = ranking;
        ranking.eventHandler = OnRanking;
    }

    /// <summary>
    /// Any event from the ranking closes it; Live guards against one that is gone already.
    /// </summary>
    void OnRanking(string type, object? data) => mRanking.Live()?.Object.Destroy();
}
