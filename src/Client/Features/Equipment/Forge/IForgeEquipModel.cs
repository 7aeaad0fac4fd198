namespace Sixfold;

/// <summary>Forging, for those who know its model by name only.</summary>
public interface IForgeEquipModel : IModel
{
    void DoInitialize(int etid);

    /// <param name="type">1 pays with gold.</param>
    void DoForgeEquip(int etid, int type);

    void DoGetDiamondBattleInfoRequest();

    /// <summary>Everything that can be forged.</summary>
    ListCollection EquipsListCollection { get; }

    /// <summary>The piece with which the page opens.</summary>
    EquipValue SelectedEquip { get; set; }

    bool IsSelectedEquip { get; set; }

    bool IsCanLoop { get; set; }

    ForgeEquipBaseValue? Data { get; }

    bool RedDiamondOpen { get; }
}
