namespace Sixfold;

/// <summary>Asks how to pay, where an edition has two ways.</summary>
[ForScripts]
[OnTemplate("Shop/SelectRechargeWayPopup")]
public sealed class SelectRechargeWayPopup : SinglePopup<SelectRechargeWayPopup>
{
    int mId;
    double mPrice;

    /// <param name="id">What is sold: a row of <see cref="XmlCharge"/>.</param>
    public static void Show(double price, int id)
    {
        if (!IsOpen && OpenOne() is { } popup)
            (popup.mPrice, popup.mId) = (price, id);
    }

    public void OnFirst() => Pay(RechargePopup.firstWay);

    public void OnSecond() => Pay(RechargePopup.secondWay);

    void Pay(int way)
    {
        Close();
        RechargePopup.Pay(mPrice, $"{mId},{way}");
    }
}
