/*
 * Joins an entry with the kind of its list, since the kind decides which table its id belongs to
 * and what ged means. Claim changes the shared State itself, so the shrine's list changes too.
 */
namespace Sixfold;

/// <summary>A row of one of the shrine's lists.</summary>
public sealed record GodWishingRow(GodWishType List, GodWisherListTwoValue State)
{
    /// <summary>As tables write it.</summary>
    public string Reward => List switch
    {
        GodWishType.DayScore => XmlModel.Get<XmlGodWishDay>(State.id)?.reward,
        GodWishType.Exchange => XmlModel.Get<XmlGodWishReplace>(State.id)?.reward,
        GodWishType.DayPay => XmlModel.Get<XmlGodWishRecharge>(State.id)?.reward,
        _ => XmlModel.Get<XmlGodWishSpend>(State.id)?.reward,
    } ?? "";

    public void Claim()
    {
        // An exchange with 3 left goes to 2 left, while in the other lists 2 means claimed.
        State.ged = List == GodWishType.Exchange ? State.ged - 1 : 2;
        if (List == GodWishType.DayPay)
            State.total--;
    }
}
