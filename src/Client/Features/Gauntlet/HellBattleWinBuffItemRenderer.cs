/*
 * Draws one bonus with its price, and a button that either offers it or refuses it for want of
 * stars.
 */
namespace Sixfold;

/// <summary>A bonus that stars buy.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleWinBuffItemRenderer")]
public sealed class HellBattleWinBuffItemRenderer : Cell<HellBattleWinBuffVO>
{
    public const string ClickBuff = "onClickBuff";

    [Child("Label")] Label mLbl;
    [Child("Star/Label")] Label mStar;
    [Child("Btn")] Button mBtn;

    protected override void Show(HellBattleWinBuffVO bonus)
    {
        mLbl.Text = bonus.Text;
        mStar.Text = $"{bonus.star}";
        if (bonus.cc == 0)
            mBtn.Refuse("星数不足");
        else
            mBtn.Offer("激活");
    }

    /// <summary>
    /// The record goes along with the event, so the listener needn't know which cell was tapped.
    /// </summary>
    public void OnChoose() => eventHandler?.Invoke(ClickBuff, Record);
}
