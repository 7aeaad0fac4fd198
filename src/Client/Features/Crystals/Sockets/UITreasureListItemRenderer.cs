/*
 * Lists one treasure with its texts and its wearer, and reports it with CHOOSE_TREASURE_TO_INSERT
 * when the player picks it. A treasure without a template leaves the row as it was.
 */
namespace Sixfold;

/// <summary>A treasure that can be put on the stand.</summary>
[ForScripts]
[OnTemplate("TreasureStone/TreasureListItemRenderer")]
public sealed class UITreasureListItemRenderer : Cell<TreasureValue>
{
    [Child("SetupTips")] WearerLabel mWearer;

    TreasureTexts mTexts;

    protected override void OnStart()
    {
        // Made before base.OnStart, so that it exists by the time Show uses it.
        mTexts = new TreasureTexts(Object);
        base.OnStart();
    }

    protected override void Show(TreasureValue treasure)
    {
        if (XmlModel.Get<XmlItemTreasure>(treasure.item_id) is not { } template)
            return;
        mTexts.ShowChoice(treasure, template, (_, _) => TreasurePopup.Show(treasure, TreasurePopup.Confirm, null));
        mWearer.Show(treasure.hpos);
    }

    public void OnEvoluation() => eventHandler?.Invoke(TreasureStoneEventType.CHOOSE_TREASURE_TO_INSERT, Record);
}
