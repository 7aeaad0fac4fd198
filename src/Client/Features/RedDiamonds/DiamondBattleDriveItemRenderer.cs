/*
 * Fills one place on the podium from a ranked player and lets it grow from nothing, after the
 * delay that DiamondBattleDriveCanvas has put into the value.
 */
namespace Sixfold;

/// <summary>One of the three best.</summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondBattleDriveItemRenderer")]
public sealed class DiamondBattleDriveItemRenderer : Cell<DiamondBattleRankVal>
{
    const float growTime = 0.3f;

    [Child("Hero")] Picture mHero;
    [Child("Stand")] Sprite mStand;
    [Child("LabelName")] Label mLblName;
    [Child("LabelNum")] Label mLblNum;
    [Child("Pattern")] UIPatternItemRenderer mPatternItemRenderer;

    protected override void Show(DiamondBattleRankVal best)
    {
        mHero.Image = best.Hero is { } hero ? AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img)) : null;
        // The rank counts from 1, as the model numbers the list by its order before handing it
        // out.
        mStand.Picture = $"podium_{best.rank}";
        mLblName.Text = $"[00ff00]S{best.serverid}[-]\n{Label.LiteralLine(best.nickname)}";
        mLblNum.Text = $"{best.goldNum}";
        mPatternItemRenderer.Data = best.pattern;
        Grow.Begin(Object, growTime, Vector2.One, from: Vector2.Zero).Delay = (float)best.delay;
    }
}
