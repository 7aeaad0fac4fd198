namespace Sixfold;

/// <summary>A match of a bracket: a line leads on from whoever has won, and its button to the games.</summary>
[ForScripts]
public class StrongestMatchMatchItem : Component
{
    [Child("CheckFight")] Button mCheckFight;
    [Child("Line1")] SceneObject mLine1;
    [Child("Line2")] SceneObject mLine2;

    TopFightWedndayBattleVO? mMatch;

    /// <summary>None while nobody knows who meets here.</summary>
    /// <param name="match">As far as it has come.</param>
    /// <param name="games">That decide it.</param>
    public virtual void Show(TopFightWedndayBattleVO? match, int games)
    {
        mMatch = match;
        mLine1.Active = match?.ak.win >= games;
        mLine2.Active = !mLine1.Active && match?.df.win >= games;
        mCheckFight.Normal = mLine1.Active || mLine2.Active ? "check" : "jian";
    }

    protected override void OnStart() => mCheckFight.Clicked.Add(OnCheckFight);

    void OnCheckFight()
    {
        if (mMatch is { finish: > 0 } match)
            StrongestMatchReportPopup.Show(match);
        else
            LabelAlert.Show("战斗还未开始，请耐心等待");
    }
}
