/*
 * Draws one of the top places, filled or vacant; an empty headid makes it vacant, which swaps the
 * head for the vacant mark and the name for a fixed text.
 */
namespace Sixfold;

/// <summary>One of the first three, or a place that is still to be had.</summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondBattleRankTopItemRenderer")]
public sealed class DiamondBattleTopRankItemRenderer : Cell<DiamondBattleRankVal>
{
    [Child("Bg")] Sprite mBg;
    [Child("HeadBorder")] HeroHead mItem;
    [Child("Label")] Label mLblName;
    [Child("Diamond/Label")] Label mLblNum;
    [Child("Sprite")] Sprite mRank;
    [Child("nullRank")] SceneObject mNullRank;

    protected override void Show(DiamondBattleRankVal somebody)
    {
        // Background and rank picture follow the rank alone, so the record of a vacant place must
        // carry its rank too.
        mBg.Picture = $"win{somebody.rank}";
        var isEmpty = string.IsNullOrEmpty(somebody.headid);
        mItem.Object.Active = !isEmpty;
        mNullRank.Active = isEmpty;
        if (!isEmpty)
            mItem.Show(somebody.Hero);
        mLblName.Text = isEmpty ? "未产生" : $"S{somebody.serverid}·{Label.LiteralLine(somebody.nickname)}";
        // A vacant place shows the 0 of its fresh record.
        mLblNum.Text = $"{somebody.goldNum}";
        mRank.Picture = $"rank_num_{somebody.rank}";
    }
}
