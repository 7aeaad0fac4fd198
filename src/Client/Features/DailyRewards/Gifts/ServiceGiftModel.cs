/*
 * Fetches and claims two lists of daily gifts, for logins and for payments, with separate events
 * for each. Read stamps the type on each gift and remembers the first day listed, from which the
 * answer to a claim works out the row for the popup. The screen must keep Rewards filled with the
 * list it shows.
 */
namespace Sixfold;

/// <summary>Gifts for the first days in a new town: one for each login, and a better one for each day with enough payments.</summary>
[ForScripts]
public sealed class ServiceGiftModel : GiftModel
{
    public const string NEW_SERVER_INFO_RESULT = "NewServerInfoResult";
    public const string NEW_SERVER_AWARD_RESULT = "NewServerAwardResult";
    public const string LUXURY_INFO_RESULT = "LuxuryInfoResult";
    public const string LUXURY_AWARD_RESULT = "LuxuryAwardResult";

    /// <summary>What <see cref="ServiceGiftVO.type"/> says.</summary>
    public const int ForLogin = 1;
    public const int ForPayment = 2;

    const int Logins = 5;
    const int ClaimLogin = 6;
    const int Payments = 27;
    const int ClaimPayment = 28;

    /// <summary>
    /// The day in the first row of each list, replaced whenever that list is read.
    /// </summary>
    int mNewServerFirstDay = 1;
    int mLuxuryFirstDay = 1;

    /// <summary>Those for logins, as they were last told.</summary>
    public List<ServiceGiftVO> ServiceGifts { get; private set; } = [];

    public ServiceGiftModel()
    {
        Answer<ASObject>(Logins, (reply, request) =>
        {
            // The city's own question.
            if (request.ContainsKey("type"))
                return;
            ServiceGifts = Read(reply, ForLogin, ref mNewServerFirstDay);
            NotifyAnObserver(NEW_SERVER_INFO_RESULT, ServiceGifts);
        });
        Answer<ASObject>(Payments, reply => NotifyAnObserver(LUXURY_INFO_RESULT, Read(reply, ForPayment, ref mLuxuryFirstDay)));
        // Turns the day into a row: if the list begins with day 3, a claim for day 5 opens row 2.
        // Observers still get the day itself, 5.
        Answer<ASObject>(ClaimLogin, (_, request) => TellClaimed(NEW_SERVER_AWARD_RESULT, request.Int("day") - mNewServerFirstDay, request.Int("day")));
        Answer<ASObject>(ClaimPayment, (_, request) => TellClaimed(LUXURY_AWARD_RESULT, request.Int("day") - mLuxuryFirstDay, request.Int("day")));
    }

    public void DoNewServerInfoRequest() => Ask(Logins);

    public void DoLuxuryInfoRequest() => Ask(Payments);

    public void DoNewServerAwardRequest(ASObject args) => Send(ClaimLogin, args);

    public void DoLuxuryAwardRequest(ASObject args) => Send(ClaimPayment, args);

    static List<ServiceGiftVO> Read(ASObject reply, int type, ref int firstDay)
    {
        var gifts = ObjectHelper.Get<List<ServiceGiftVO>>(reply["dayAwardList"]);
        // The screen picks the title of a row by this type, so it is set before the list is handed
        // out.
        gifts.ForEach(gift => gift.type = type);
        // An empty list has no first day, and 1 is used instead.
        firstDay = gifts.FirstOrDefault()?.day ?? 1;
        return gifts;
    }
}
