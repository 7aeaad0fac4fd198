namespace Sixfold;

/// <summary>A treasure that can be put on the pedestal.</summary>
[ForScripts]
[OnTemplate("TreasureEvoluation/TreasureEvoluationListRenderer")]
public sealed class UITreasureEvoluationListRenderer : Cell<TreasureValue>
{
    TreasureTexts mTexts;

    protected override void OnStart()
    {
        mTexts = new TreasureTexts(Object);
        base.OnStart();
    }

    /// <summary>Nobody wears it, or it would not be here.</summary>
    protected override void Show(TreasureValue treasure)
    {
        if (XmlModel.Get<XmlItemTreasure>(treasure.item_id) is { } row)
            mTexts.ShowChoice(treasure, row, UIGoodsItemRenderer.ShowTapped);
    }

    public void OnEvolve() => eventHandler?.Invoke(TreasureEvoluationEventType.CHOOSE_TREASURE_EVOLUATION, Record);
}
