namespace Sixfold;

/// <summary>Somebody in the ranking of red diamonds.</summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondBattleRankItemRenderer")]
public sealed class DiamondBattleRankItemRenderer : Cell<DiamondBattleRankVal>
{
    const int best = 3;

    [Child] Sprite mBackground;
    [Child("Place")] Label mLblRank;
    [Child("Head")] HeroHead mHead;
    [Child("Name")] Label mLblName;
    [Child("About")] Label mLblLevel;
    [Child("Reached")] Label mReached;

    protected override void Show(DiamondBattleRankVal somebody)
    {
        mBackground.Picture = "rank_item_bg" + (somebody.rank <= best ? $"{somebody.rank}" : "");
        mLblRank.Text = $"{somebody.rank}";
        mHead.Show(somebody.Hero);
        mLblName.Text = Label.LiteralLine(somebody.nickname);
        mLblLevel.Text = $"[ffdf9a]S{somebody.serverid}[-]　{Label.LiteralLine(somebody.familyName)}";
        mReached.Text = $"{somebody.goldNum}";
    }
}
