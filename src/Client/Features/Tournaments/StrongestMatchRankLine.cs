namespace Sixfold;

/// <summary>Somebody in one of the top fight's rankings: a medal for the first three, a number for the others.</summary>
[ForScripts]
public sealed class StrongestMatchRankLine : Component
{
    const int medals = 3;

    [Child("Head")] UIStrongestMatchTeamFightHeadItem mHead;
    [Child("RankLabel")] Label mRankLabel;
    [Child("RankSprite")] Sprite mRankSprite;

    /// <param name="text">Shown where there is no medal.</param>
    [NotForScripts]
    public void Show(int order, TopFightTWedndayVO info, object text)
    {
        var hasMedal = order is > 0 and <= medals;
        mRankSprite.Object.Active = hasMedal;
        if (hasMedal)
            mRankSprite.Picture = $"rank_num_{order}";
        mRankLabel.Text = hasMedal ? "" : $"{text}";
        mHead.Data = info;
    }
}
