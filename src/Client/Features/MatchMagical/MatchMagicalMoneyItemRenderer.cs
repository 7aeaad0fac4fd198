/*
 * Shows one stake with its price and the gold it may bring, and reports a tap as CheckSelect. It
 * doesn't mark itself: the popup sets select on the stakes and has the cells drawn again.
 */
namespace Sixfold;

/// <summary>A stake that can be chosen.</summary>
[ForScripts]
[OnTemplate("MatchMagical/MatchMagicalMoneyItemRenderer")]
public sealed class MatchMagicalMoneyItemRenderer : Cell<MagicBattleSupport>
{
    public const string CheckSelect = "checkSelect";

    [Child("Bet/LabelMoney")] Label mLabelMoney;
    [Child("LabelBack")] Label mLabelBack;
    [Child("ImgSelect")] SceneObject mImgSelect;

    protected override void Show(MagicBattleSupport stake)
    {
        mLabelMoney.Text = StringHelper.Short(stake.num);
        mLabelBack.Text = $"{stake.bonus}元宝分红";
        mImgSelect.Active = stake.select == 1;
    }

    public void OnTouch() => eventHandler?.Invoke(CheckSelect, Record);
}
