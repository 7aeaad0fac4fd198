namespace Sixfold;

/// <summary>A treasure that can be put on the pedestal.</summary>
[ForScripts]
[OnTemplate("TreasureEvoluation/TreasureEvoluationListRenderer")]
public sealed class UITreasureEvoluationListRenderer : Cell<TreasureValue>
{
    [Child("ButtonEvoluation")] Button mEvolve;

    TreasureTexts mTexts;

    protected override void OnStart()
    {
        mTexts = new TreasureTexts(Object);
        mEvolve.Clicked.Add(() => eventHandler?.Invoke(TreasureEvoluationEventType.CHOOSE_TREASURE_EVOLUATION, mData));
        base.OnStart();
    }

    /// <summary>Nobody wears it, or it would not be here.</summary>
    protected override void Show(TreasureValue treasure)
    {
        if (XmlModel.Get<XmlItemTreasure>(treasure.item_id) is { } row)
            mTexts.Show(treasure, row, UIGoodsItemRenderer.ShowTapped);
    }
}
