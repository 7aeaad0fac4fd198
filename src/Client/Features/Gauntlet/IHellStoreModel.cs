namespace Sixfold;

/// <summary>What the merchant's screen needs of its model.</summary>
public interface IHellStoreModel : IModel
{
    void DoOpenHellStore();

    void DoBuyHellStoreItem(int sid, int id);

    void DoRefreshHellStore(int from);

    /// <summary>What the player is about to buy.</summary>
    void UpdateSelected(HellStoreItemValue value);

    /// <summary>From now on the offer is heard.</summary>
    void AddHellStoreCallback();

    void RemoveHellStoreCallback();

    HellStoreValue? HellStoreValue { get; }

    ListCollection? HellStoreItemCollection { get; }
}
