/*
 * Sends the requests of the luxury draw and passes the answers on to observers. Only a claimed
 * gift is handled here: its prizes are shown in a popup and the state is asked for again.
 */
namespace Sixfold;

[ForScripts]
public sealed class LuxuryDrawModel : RemoteModel
{
    /// <summary>With the <see cref="LuxuryDrawVO"/>.</summary>
    public const string OPEN_RESULT = "LuxuryDrawOpenResult";

    /// <summary>With the list of what was won.</summary>
    public const string AWARD_RESULT = "LuxuryDrawAwardResult";

    const int Open = 20;
    const int Draw = 21;
    const int Gift = 22;

    /// <summary>
    /// The arguments of the last open request, kept so that the state can be asked for again after
    /// a gift.
    /// </summary>
    ASObject mObj = [];

    public LuxuryDrawModel() : base(24)
    {
        Answer<LuxuryDrawVO>(Open, OPEN_RESULT);
        Answer<ASObject>(Draw, reply => NotifyAnObserver(AWARD_RESULT, Won(reply)));
        Answer<ASObject>(Gift, reply =>
        {
            RewardPopup.Show(Won(reply));
            Ask(Open, mObj);
        });
    }

    public void DoLuxuryDrawOpenRequest(ASObject args) => Ask(Open, mObj = args);

    public void DoLuxuryDrawAwardRequest(ASObject args) => Send(Draw, args);

    public void DoLuxuryDrawGiftRequest(ASObject args) => Send(Gift, args);

    /// <summary>
    /// A null list becomes an empty one, so listeners can count it unchecked.
    /// </summary>
    static List<ResourceValue> Won(ASObject reply) => ObjectHelper.Get<List<ResourceValue>>(reply["item"]) ?? [];
}
