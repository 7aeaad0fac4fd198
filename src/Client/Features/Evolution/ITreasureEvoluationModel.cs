/*
 * Lets the workshop's screens ask for evolutions, store goods and the box, and read what the
 * replies have left. The Do methods return nothing: answers come as events, after which the
 * properties hold the new state.
 */
namespace Sixfold;

/// <summary>What screens use of <see cref="TreasureEvoluationModel"/>.</summary>
public interface ITreasureEvoluationModel : IModel
{
    void DoOpenTreasureEvoluation();

    void DoTreasureEvoluation(ASObject args);

    void DoOpenStore();

    void DoBuyStoreItem(int sid, int id);

    void DoRefreshStore(int from);

    void DoChangeTechnologyBox();

    /// <summary>
    /// Comes before DoBuyStoreItem, whose reply marks this entry as bought.
    /// </summary>
    void UpdateSelected(TreasureEvoluationStoreItemValue value);

    ListCollection EvoluationFailedList(int EvoluationType);

    /// <summary>
    /// Builds new places, so treasures put on the previous ones are forgotten.
    /// </summary>
    ListCollection EvoluationMaterialList(int level);

    void UpdateMaterial(int pos, TreasureValue? treasure);

    TreasureEvoluationStoreValue? StoreValue { get; }

    ListCollection EvoluationTargetListCollection { get; }

    ListCollection? StoreItemCollection { get; }

    ListCollection TreasureEvoluationListCollection { get; }

    TreasureValue SelectedTreasure { get; set; }

    int PeiTaiLevel { get; }

    TreasureEvoluationListValue? EvolutionRewardValue { get; }
}
