/*
 * Writes its fixed text at start; ChartController activates the object when a treasure is searched
 * for, and closing only deactivates it, so it can be shown again.
 */
namespace Sixfold;

/// <summary>Tells where treasures come from. It lies over the catalogue.</summary>
[ForScripts]
public sealed class ChartTreasureTipController : Controller
{
    [Child("LabelTittle")] Label mTitle;
    [Child("LabelDesc")] Label mDescription;

    protected override void OnStart()
    {
        mTitle.Text = "宝物掉落";
        mDescription.Text = "1.参与夺宝，有几率获得宝物碎片奖励。\n\n2.获得宝物的碎片后，可通过夺宝集齐其余碎片并合成完整宝物。\n\n3.挂机或挑战宝物副本，有几率获得随机宝物。\n\n"
            + "4.在零件商店中，有几率发现宝物商品，可直接兑换。\n\n5.开启科技宝箱可获得宝物。";
    }

    public void OnClose() => Object.Active = false;
}
