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
    [Child("Growth/NotWorn")] SceneObject mNotWorn;

    TreasureTexts mTexts;

    protected override void OnStart()
    {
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
        mStrengthen.Object.Active = mRefine.Object.Active = mWearer.Show(treasure.hpos);
        // The rest is food for others.
        mNotWorn.Active = treasure.hpos <= 0 && template.minor_type is 5 or 6;
    }

    public void OnStrengthen() => eventHandler?.Invoke(GlobalEventType.TREASURE_STRENGTHEN, Record);

    public void OnRefine() => eventHandler?.Invoke(GlobalEventType.TREASURE_REFINE, Record);
}
