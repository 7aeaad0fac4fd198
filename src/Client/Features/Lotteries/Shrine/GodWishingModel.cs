/*
 * Sends the shrine's requests and turns their answers into GodWishingEventType events. Opening the
 * shrine or making a wish replaces OpenGodWisherListValue as a whole. A claim or a card leaves it
 * as it is and passes the request's fields on, from which the controllers update the shrine they
 * hold. Values are stored before observers are told, as some of them read the model while handling
 * the event.
 */
namespace Sixfold;

/// <summary>The shrine where wishes are made.</summary>
[ForScripts]
public sealed class GodWishingModel : RemoteModel
{
    /// <summary>
    /// Command numbers under the base's 44. A request and its Answer must use the same one.
    /// </summary>
    const int Open = 1;
    const int Card = 2;
    const int Wish = 3;
    const int Gathered = 4;
    const int Exchange = 5;
    const int Paid = 6;
    const int Spent = 7;

    public OpenGodWisherValue? OpenGodWisherListValue { get; set; }

    public ProcGodWisherListValue? ProcGodWisherListValue { get; set; }

    public GodWishingModel() : base(44)
    {
        // The answer has the same shape as a wish's, but only the shrine in it is kept.
        Answer<ProcGodWisherListValue>(Open, answer => NotifyAnObserver(GodWishingEventType.GET_GOD_LIST_SUCCEED, OpenGodWisherListValue = answer.listvo));
        // The answer's own content is not used; the request's type tells observers which card was
        // taken.
        Answer<ASObject>(Card, (_, request) => NotifyAnObserver(GodWishingEventType.BUY_DISCOUNT_WISH_SUCCEED, request));
        Answer<ProcGodWisherListValue>(Wish, wish =>
        {
            (ProcGodWisherListValue, OpenGodWisherListValue) = (wish, wish.listvo);
            // Must follow the assignment, because the controller draws its red dots from
            // OpenGodWisherListValue on this event.
            NotifyAnObserver(GodWishingEventType.PROC_WISH_SUCCEED, wish);
        });
        AnswerClaim(Gathered, GodWishingEventType.DAY_WISH_PROC_SUCCEED);
        AnswerClaim(Exchange, GodWishingEventType.REPLACE_WISH_SHOP_SUCCEED);
        AnswerClaim(Paid, GodWishingEventType.DAY_WISH_PAY_SUCCEED);
        AnswerClaim(Spent, GodWishingEventType.DAY_WISH_CONSUME_SUCCEED);
    }

    public void DoGetGodList(int type) => Ask(Open, new ASObject { ["type"] = type });

    /// <summary>Uses a card, or buys one and uses it.</summary>
    public void DoBuyDiscountWish(int type) => Send(Card, new ASObject { ["type"] = type });

    /// <param name="ticket">1 to use the ticket for the best.</param>
    public void DoProcWish(int ticket) => Send(Wish, new ASObject { ["ticket"] = ticket });

    public void DoDayWishProc(int id) => Claim(Gathered, id);

    public void DoReplaceWishShop(int id) => Claim(Exchange, id);

    public void DoDayWishPayShop(int id) => Claim(Paid, id);

    public void DoDayWishConsumeShop(int id) => Claim(Spent, id);

    void Claim(int command, int id) => Send(command, new ASObject { ["id"] = id });

    /// <summary>
    /// The four claims differ only in command and event. The request goes along because its id
    /// names the claimed row.
    /// </summary>
    void AnswerClaim(int command, string happened) => Answer<ProcGodWisherListValue>(command, (claim, request) =>
    {
        ProcGodWisherListValue = claim;
        NotifyAnObserver(happened, request);
    });
}
