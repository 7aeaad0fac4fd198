/*
 * Lets the player pick a number for one gift and hands it back through a handler. Show stores gift
 * and handler before the popup is drawn, CommitData takes the number of choices from
 * OptionalGiftModel, and OnConfirm calls the handler and closes.
 */
namespace Sixfold;

/// <summary>Asks how many of one gift the player wants.</summary>
[ForScripts]
[OnTemplate("OptionalGift/OptionalGiftBatchSelectPopup")]
public sealed class OptionalGiftBatchSelectPopup : SinglePopup<OptionalGiftBatchSelectPopup>
{
    [Child("Number")] Label mNumber;
    [Child("Form")] CountForm mForm;

    EventHandler? mHandler;
    ExchangeListValue? mGift;

    /// <param name="handler">Hears "num", how many, and "data", the gift.</param>
    public static void Show(ExchangeListValue data, EventHandler? handler)
    {
        // If no popup opens, nothing is stored and the handler is not called.
        if (OpenOne() is not { } popup)
            return;
        (popup.mGift, popup.mHandler) = (data, handler);
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        var owned = ModelManager.GetModel<OptionalGiftModel>().OpenOptionalGiftValue.tnum;
        mNumber.Text = $"共拥有 [ffd502]{owned}[-] 个";
        mForm.Begin(owned);
    }

    public void OnConfirm()
    {
        mHandler?.Invoke(new ASObject { ["num"] = mForm.Count, ["data"] = mGift });
        Close();
    }
}
