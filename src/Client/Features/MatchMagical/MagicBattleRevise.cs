namespace Sixfold;

/// <summary>The bracket: a page for each round, the final first. It opens on the one that is fought now, or was the last.</summary>
[ForScripts]
public sealed class MagicBattleRevise : DataView<List<MagicBattleReviseVO>>
{
    const string last = "上届";

    [Child("RevisePnl")] ScrollView mPnlRevise;
    [Child("RevisePnl/Grid")] public CentreOnChild Grid;
    [Child("RevisePnl/Grid/Grid2")] Grid mLst2;
    [Child("RevisePnl/Grid/Grid4")] Grid mLst4;
    [Child("RevisePnl/Grid/Grid8")] Grid mLst8;
    [Child("RevisePnl/Grid/Grid16")] Grid mLst16;
    [Child("LabelPnl/LabelRun")] Label mLblRun;
    [Child("LabelPnl/LabelLeftTime")] Countdown mLblLeftTime;
    [Child("LabelPnl/Earlier")] Button mEarlier;
    [Child("LabelPnl/Later")] Button mLater;

    readonly MatchMagicalModel mMatchMagicalModel = ModelManager.GetModel<MatchMagicalModel>();

    /// <summary>The page of the last round that it knows; the player may have turned to another one.</summary>
    Grid? mOpened;

    /// <summary>Seconds until the next round, counted from the moment when <see cref="DataView{T}.Data"/> is set; 0 when all are over.</summary>
    public int LeftTime { get; set; }

    /// <summary>From the final on, as the pages lie.</summary>
    (int Round, Grid Page)[] Pages => [(XmlDuelRule.Final, mLst2), (XmlDuelRule.Last4, mLst4), (XmlDuelRule.Last8, mLst8), (XmlDuelRule.Last16, mLst16)];

    protected override void OnStart()
    {
        this.Observe(mMatchMagicalModel, MatchMagicalEventType.CHEER_BATTLE_RESULT, _ => OnCheerBattleResult());
        Grid.Picked.Add(OnMoveFinish);
        base.OnStart();
    }

    protected override void CommitData()
    {
        Grid? open = null;
        foreach (var (number, page) in Pages)
        {
            var round = mData?.Find(round => round.round == number);
            page.Object.Active = round is not null;
            if (round is null)
                continue;
            open ??= page;
            foreach (var match in round.battle_info)
                (match.round, match.support) = (round.round, round.support);
            page.Object.ShowEach<MatchBattleItemRenderer>(round.battle_info);
            page.Object.GetBelow<MatchBattleItemRenderer>().ForEach(cell => cell.eventHandler = OnCheer);
            page.Place();
        }

        if (open is not null && open != mOpened)
            Open(open);
        // The final is over, or somebody was cheered and the answer got lost.
        if (mData?.Exists(static round => round.battle_info.Exists(static match => match.sup == 1)) != true)
            MatchMagicCheerPopup.Hide();
        if (LeftTime > 0)
            mLblLeftTime.Begin(LeftTime, "开战时间:\n{0}", mMatchMagicalModel.DoMagicBattleReviseRequest);
        else
            mLblLeftTime.Stop(last);
    }

    /// <summary>Whoever comes back to the bracket asks for it anew.</summary>
    public void ResetPnlPos()
    {
        LeftTime = 0;
        mOpened = null;
        mLblLeftTime.Stop("");
    }

    void Open(Grid page)
    {
        mOpened = page;
        // Whoever was to be cheered there has fought by now.
        MatchMagicCheerPopup.Hide();
        mPnlRevise.MeasureAgain();
        mPnlRevise.ScrollBy(mPnlRevise.Window.Centre - page.Object.PointIn(mPnlRevise.Object, Vector2.Zero));
        Grid.CentreAgain();
    }

    void OnMoveFinish(SceneObject page)
    {
        var shown = Pages.Where(static page => page.Page.Object.Active).ToList();
        var index = shown.FindIndex(one => one.Page.Object == page);
        mLblRun.Text = XmlModel.Get<XmlDuelRule>(shown[index].Round)?.duel_round ?? "";
        mLater.Object.Active = index > 0;
        mEarlier.Object.Active = index < shown.Count - 1;
    }

    public void OnLater() => Step(-1);

    public void OnEarlier() => Step(1);

    void Step(int pages)
    {
        var shown = Grid.Object.Children.Where(static page => page.Active).ToList();
        if (shown.ElementAtOrDefault(shown.IndexOf(Grid.Centred!) + pages) is { } next)
            Grid.CentreOn(next);
    }

    void OnCheer(string type, object? data)
    {
        if (data is not MagicBattleInfo match)
            return;
        if (type == MatchBattleItemRenderer.Replay)
            ModelManager.GetModel<ReportModel>().DoReport(match.battle_key);
        else
            MatchMagicCheerPopup.Show(match);
    }

    void OnCheerBattleResult()
    {
        LabelAlert.Show($"成功对{Label.LiteralLine(mMatchMagicalModel.Name)}助威{mMatchMagicalModel.Sliver}铜币，获胜后可获得{mMatchMagicalModel.MoneyBack}元宝的分红奖励");
        MatchMagicCheerPopup.Hide();
        foreach (var match in (mData ?? []).SelectMany(static round => round.battle_info))
            match.sup = 0;
        Grid.Object.GetBelow<MatchBattleItemRenderer>(true).ForEach(static cell => cell.InvalidNow());
    }
}
