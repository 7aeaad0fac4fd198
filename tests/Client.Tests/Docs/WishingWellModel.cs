/*
 * Sends a wish's coins as command 1 of 90 and passes the resources in the answer to GRANTED's
 * observers.
 */
namespace Sixfold.Tests.Docs;

public sealed class WishingWellModel : RemoteModel
{
    public const string GRANTED = "WishGranted";

    public WishingWellModel() : base(90) => Answer<ASObject>(1, OnWish);

    public void DoWish(int coins) => Send(1, new ASObject { ["coins"] = coins });

    void OnWish(ASObject reply) => NotifyAnObserver(GRANTED, ObjectHelper.Get<List<ResourceValue>>(reply["listvo"]));
}
