/*
 * Draws one bonus with its price, its mark of choice and an overlay while it can't be had. A tap
 * reports it to the grid or shows the reason.
 */
namespace Sixfold;

/// <summary>A bonus that a tap chooses, or that says why it can't be had.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleWinBuffOneClickItemRenderer")]
public sealed class HellBattleWinBuffOneClickItemRenderer : Cell<HellBattleWinBuffVO>
{
    const int tooFewStars = 1;

    [Child("Label")] Label mLbl;
    [Child("Tips")] SceneObject mTips;
    [Child("Overlay")] SceneObject mOverlay;
    [Child("Star/Label")] Label mStar;

    protected override void Show(HellBattleWinBuffVO bonus)
    {
        mLbl.Text = bonus.Text;
        mStar.Text = $"{bonus.star}";
        mTips.Active = bonus.isSelect;
        // An enable of 0 means that the bonus can be chosen.
        mOverlay.Active = bonus.enable != 0;
    }

    public void OnTap()
    {
        if (Record is not { } bonus)
            return;
        if (bonus.enable == 0)
            eventHandler?.Invoke(HellBattleWinBuffOneClickGrid.Select, bonus);
        else
            LabelAlert.Show(bonus.enable == tooFewStars ? "没有足够星数激活加成" : "请先激活前面的关卡加成");
    }
}
