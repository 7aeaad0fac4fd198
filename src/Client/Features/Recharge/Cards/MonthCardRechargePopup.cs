/*
 * Tells how much must still be recharged and how much has been. Show stores the texts and the
 * handler before InvalidNow, and CommitData writes the texts into the labels.
 */
namespace Sixfold;

/// <summary>How much is still to be recharged before a card can be bought.</summary>
[ForScripts]
[OnTemplate("MonthCard/MonthCardRechargePopup")]
public sealed class MonthCardRechargePopup : SinglePopup<MonthCardRechargePopup>
{
    [Child("Missing")] Label mMissing;
    [Child("Paid")] Label mPaid;

    string mStill = "";
    string mSoFar = "";
    EventHandler? mHandler;

    public static void Show(string still, string paid, EventHandler? handler)
    {
        // When no popup opens, the handler is dropped without being called.
        if (OpenOne() is not { } popup)
            return;
        (popup.mStill, popup.mSoFar, popup.mHandler) = (still, paid, handler);
        popup.InvalidNow();
    }

    public void OnConfirm()
    {
        // Taken before Close and called after it, so that what the handler opens doesn't meet this
        // popup still open.
        var handler = mHandler;
        Close();
        handler?.Invoke(null);
    }

    protected override void CommitData()
    {
        mMissing.Text = $"再充值 [ffff00]{mStill}[-] 元宝就能购买";
        mPaid.Text = $"已累计充值 {mSoFar} 元宝";
    }
}
