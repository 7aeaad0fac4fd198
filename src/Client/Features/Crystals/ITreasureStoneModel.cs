/*
 * Lets screens choose a treasure, list and insert crystals, and use the wheel and the store.
 * TreasureStoneController also keeps state here that has to outlast the screen: OpenType and
 * SelectHeroHPos are read when it opens or closes, and reset by it afterwards.
 */
namespace Sixfold;

/// <summary>What screens use of <see cref="TreasureStoneModel"/>.</summary>
public interface ITreasureStoneModel : IModel
{
    void DoTreasureInsert(ASObject args);

    void UpdateSelectedTreasure(TreasureValue treasure);

    ListCollection TreasureStoneListCollection(int id);

    void DoGambleStone(ASObject args);

    void DoGambleInit();

    void DoStoneExchange(ASObject args);

    void DoGambleGemBatch(ASObject args);

    void OpenPacks(List<ResourceValue> things);

    ListCollection TreasureListCollection { get; }

    TreasureValue? SelectedTreasure { get; set; }

    ListCollection GambleStoneList { get; }

    List<XmlGemExchange> StoreStones { get; }

    bool IsSelectedTreasure { get; set; }

    int CuilianZhi { get; set; }

    bool IsGambling { get; set; }

    int OpenType { get; set; }

    int SelectHeroHPos { get; set; }
}
