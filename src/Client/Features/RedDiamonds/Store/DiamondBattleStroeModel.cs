/*
 * Sends the store's requests for offer, purchase and refresh, and turns the answers into alerts,
 * events and further requests. After a purchase or a refresh it asks for the offer again, which
 * reaches the screen as OPEN_DIAMONDSHOP_RESULT.
 */
namespace Sixfold;

/// <summary>The store for red diamonds. Its screen keeps the offer.</summary>
[ForScripts]
public sealed class DiamondBattleStroeModel : RemoteModel, IDiamondBattleStoreModel
{
    public DiamondBattleStroeModel() : base(39)
    {
        Answer<HellStoreValue>(5, DiamondBattleEventType.OPEN_DIAMONDSHOP_RESULT);
        Answer<ASObject>(6, _ =>
        {
            DoOpenDiamondShopRequest();
            LabelAlert.Show("兑换成功");
            AudioManager.GetInstance().PlaySound("reward");
            NotifyAnObserver(DiamondBattleEventType.BUY_HELL_STORE_ITEM_SUCCEED);
        });
        // Raises no event of its own: the screen changes when the offer asked for here arrives.
        Answer<ASObject>(7, _ =>
        {
            LabelAlert.Show("刷新成功");
            DoOpenDiamondShopRequest();
        });
    }

    public void DoFlashDiamondStoreRequest(int from) => Send(7, new ASObject { ["from"] = from });

    public void DoBuyDiamondStoreRequest(int sid, int id) => Send(6, new ASObject { ["sid"] = sid, ["id"] = id });

    public void DoOpenDiamondShopRequest() => Ask(5);
}
