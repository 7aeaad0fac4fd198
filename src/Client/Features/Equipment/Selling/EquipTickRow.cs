/*
 * Keeps a row's toggle and its record's priceValue in step. ShowTick carries the record into the
 * toggle silently; OnTick carries the player's tick back and reports it through eventHandler.
 */
namespace Sixfold;

/// <summary>What rows with a tick and a price share.</summary>
public abstract class EquipTickRow<T> : EquipRowRenderer<T> where T : EquipItemValue
{
    [Child("CheckToggle")] protected Toggle mCheckToggle;

    protected override void OnStart()
    {
        mCheckToggle.Changed.Add(OnTick);
        base.OnStart();
    }

    /// <summary>Without a word: drawing a row changes nothing.</summary>
    protected void ShowTick(EquipItemValue item)
    {
        mCheckToggle.SetSilently(item.priceValue);
        mCheckToggle.Text = $"{SellItemWin.PriceOf(item)}";
    }

    void OnTick()
    {
        // Nothing is reported without a record, or when the record already agrees with the toggle.
        if (Record is not { } item || item.priceValue == mCheckToggle.IsOn)
            return;
        // Written before the event, so that listeners find the record already changed.
        item.priceValue = mCheckToggle.IsOn;
        eventHandler?.Invoke(EquipEventType.CLICK_CHECK, new SellItemValue
        {
            value = item.priceValue,
            itid = item.etid,
            num = item.num,
            sellPrice = SellItemWin.PriceOf(item),
            sellType = item is CopyEquipValue ? ResourceType.EquipBid : ResourceType.EquipFragmentBid,
        });
    }
}
