/*
 * Asks for the grocery with 30 and buys with 31. An opened shop is sorted in place before
 * INIT_SUCCEED hands it to observers. A purchase shows its rewards and has the shop asked for
 * again, so the remaining counts come from the server.
 */
namespace Sixfold;

/// <summary>The grocery: bundles that can be bought a few times while it is open.</summary>
[ForScripts]
public sealed class SundriesShopModel : RemoteModel
{
    public SundriesShopModel() : base(24)
    {
        Answer<SundriesShopValue>(30, OnOpen);
        Answer<ASObject>(31, reply =>
        {
            RewardPopup.Show(ObjectHelper.Get<List<ResourceValue>>(reply["rewardinfo"]));
            Questions.AskAgain(DoInitialize);
        });
    }

    /// <summary>
    /// Read anew for each request, so a purchase names the activity selected at that moment.
    /// </summary>
    static int Event => ModelManager.GetModel<MoreActivityModel>().selectID;

    public void DoInitialize() => Ask(30, new ASObject { ["activity_id"] = Event });

    public void DoBuyShopGoods(int id, int count) => Send(31, new ASObject { ["activity_id"] = Event, ["id"] = id, ["num"] = count });

    void OnOpen(SundriesShopValue shop)
    {
        shop.listInfo.Sort(SundriesShopItemComparer.Instance);
        NotifyAnObserver(SundriesShopType.INIT_SUCCEED, shop);
    }
}
