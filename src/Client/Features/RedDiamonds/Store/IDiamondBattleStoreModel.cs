namespace Sixfold;

public interface IDiamondBattleStoreModel : IModel
{
    void DoFlashDiamondStoreRequest(int from);

    /// <param name="sid">The row of the price.</param>
    void DoBuyDiamondStoreRequest(int sid, int id);

    void DoOpenDiamondShopRequest();
}
