/*
 * Draws one row of the ranking, with the place shown either as a badge or as a number.
 */
namespace Sixfold;

/// <summary>Somebody in the ranking of red diamonds.</summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondBattleRankItemRenderer")]
public sealed class DiamondBattleRankItemRenderer : Cell<DiamondBattleRankVal>
{
    const int best = 3;
    const int badges = 2;

    [Child] Sprite mBackground;
    [Child("Place")] Label mLblRank;
    [Child("imgRank")] Sprite mImgRank;
    [Child("Head")] HeroHead mHead;
    [Child("Name")] Label mLblName;
    [Child("About")] Label mLblLevel;
    [Child("Reached")] Label mReached;

    protected override void Show(DiamondBattleRankVal somebody)
    {
        // Ranks 1 to 3 have backgrounds of their own, such as rank_item_bg2; from 4 on the name
        // carries no number.
        mBackground.Picture = "rank_item_bg" + (somebody.rank <= best ? $"{somebody.rank}" : "");
        // Number and badge exclude each other: ranks 1 and 2 get the badge, while 3 gets the
        // number on its special background.
        mLblRank.Object.Active = somebody.rank > badges;
        mLblRank.Text = $"{somebody.rank}";
        mImgRank.Object.Active = somebody.rank <= badges;
        // Rank 7 would give rank_num_2 here, on a sprite that is hidden anyway.
        mImgRank.Picture = $"rank_num_{Math.Min(somebody.rank, badges)}";
        mHead.Show(somebody.Hero);
        mLblName.Text = Label.LiteralLine(somebody.nickname);
        mLblLevel.Text = $"[ffdf9a]S{somebody.serverid}[-]{UserText.Guild(somebody.familyName)}";
        mReached.Text = $"{somebody.goldNum}";
    }
}
