/*
 * Draws one treasure through TreasureTexts and adds what depends on its wearer: the buttons to
 * strengthen and refine it, or a hint at what an unworn one is for. Taps on the item and both
 * buttons go to the cell's handler as separate events.
 */
namespace Sixfold;

/// <summary>A treasure; those that are worn can grow.</summary>
[ForScripts]
[OnTemplate("Bag/BagTreasureRenderer")]
public sealed class UIBagTreasureRenderer : Cell<TreasureValue>
{
    [Child("Item/New")] SceneObject mNew;
    [Child("Item/RedDot")] SceneObject mRedDot;
    [Child("SetupTips")] WearerLabel mWearer;
    [Child("Growth/ButtonStrengthen")] Button mStrengthen;
    [Child("Growth/ButtonRefine")] Button mRefine;
    [Child("Growth/Purpose")] Label mPurpose;

    TreasureTexts mTexts;

    protected override void OnStart()
    {
        // It looks up its labels in the cell's own object and must exist before the first Show.
        mTexts = new TreasureTexts(Object);
        base.OnStart();
    }

    protected override void Show(TreasureValue treasure)
    {
        if (XmlModel.Get<XmlItemTreasure>(treasure.item_id) is not { } template)
            return;
        mTexts.Show(treasure, template, (_, data) => eventHandler?.Invoke(BagEventType.CLICK_TREASURE, data));
        mNew.Active = treasure.isNew;
        mRedDot.Active = TreasureStoneHelper.IsWaiting(treasure);
        // One answer of the wearer label decides on both buttons, so they appear and vanish
        // together.
        mStrengthen.Object.Active = mRefine.Object.Active = mWearer.Show(treasure.hpos);
        mPurpose.Text = treasure.hpos > 0 ? "" : template.minor_type switch
        {
            5 or 6 => "给武将带上\n才能强化",
            7 => "升级宝物图鉴\n用的材料",
            8 => "强化坐骑\n用的材料",
            9 => "强化兵书\n用的材料",
            _ => "",
        };
    }

    public void OnStrengthen() => eventHandler?.Invoke(GlobalEventType.TREASURE_STRENGTHEN, Record);

    public void OnRefine() => eventHandler?.Invoke(GlobalEventType.TREASURE_REFINE, Record);
}
