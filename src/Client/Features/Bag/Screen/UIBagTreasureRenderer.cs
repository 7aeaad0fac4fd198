namespace Sixfold;

/// <summary>A treasure; those that are worn can grow.</summary>
[ForScripts]
[OnTemplate("Bag/BagTreasureRenderer")]
public sealed class UIBagTreasureRenderer : UIItemRenderer
{
    [Child("Item/New")] SceneObject mNew;
    [Child("Item/RedDot")] SceneObject mRedDot;
    [Child("SetupTips")] WearerLabel mWearer;
    [Child("ButtonStrengthen")] Button mStrengthen;
    [Child("ButtonRefine")] Button mRefine;

    TreasureTexts mTexts;

    protected override void OnStart()
    {
        mTexts = new TreasureTexts(Object);
        mStrengthen.Clicked.Add(() => eventHandler?.Invoke(GlobalEventType.TREASURE_STRENGTHEN, mData));
        mRefine.Clicked.Add(() => eventHandler?.Invoke(GlobalEventType.TREASURE_REFINE, mData));
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not TreasureValue treasure || XmlModel.Get<XmlItemTreasure>(treasure.item_id) is not { } template)
            return;
        mTexts.Show(treasure, template, (_, data) => eventHandler?.Invoke(BagEventType.CLICK_TREASURE, data));
        mNew.Active = treasure.isNew;
        mRedDot.Active = TreasureStoneHelper.IsWaiting(treasure);
        mWearer.Show(treasure.hpos);
        mStrengthen.Usable = mRefine.Usable = treasure.hpos > 0;
    }
}
