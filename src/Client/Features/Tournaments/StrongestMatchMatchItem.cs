namespace Sixfold;

/// <summary>A match of a bracket, as far as it has come: a line leads on from whoever has won, and its button to the games. None while nobody knows who meets here.</summary>
[ForScripts]
public abstract class StrongestMatchMatchItem : DataView<TopFightWedndayBattleVO>
{
    [Child("CheckFight")] Button mCheckFight;
    [Child("Line1")] SceneObject mLine1;
    [Child("Line2")] SceneObject mLine2;

    /// <inheritdoc cref="StrongestMatchTeamFightView.CurState"/>
    public int CurState { get; set; }

    protected override void OnStart()
    {
        mCheckFight.Clicked.Add(OnCheckFight);
        base.OnStart();
    }

    protected override void CommitData()
    {
        var winner = mData?.WinnerAt(CurState);
        mLine1.Active = winner is not null && winner == mData!.ak;
        mLine2.Active = winner is not null && winner == mData!.df;
        mCheckFight.Normal = winner is null ? "jian" : "check";
    }

    void OnCheckFight()
    {
        if (mData is { finish: > 0 } match)
            StrongestMatchReportPopup.Show(match);
        else
            LabelAlert.Show("战斗还未开始，请耐心等待");
    }
}
