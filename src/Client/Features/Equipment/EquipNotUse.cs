/*
 * Sets isWash on worn pieces of purple quality or better. The marks are worked out again whenever
 * the game is entered, equipment changes, a level is reached or the wash stone's record changes.
 */
namespace Sixfold;

/// <summary>Marks worn equipment that was never washed.</summary>
[ForScripts]
public static class EquipNotUse
{
    public static void SetEquipNotWash()
    {
        if (!ModuleGate.IsReached("EquipForce", isOpenWithout: false))
            return;
        var player = ModelManager.GetModel<GlobalModel>();
        var canWash = player.GetDirectByID(EquipWash.Stone) is not null;
        foreach (var piece in player.Equips)
        {
            // Skipped pieces keep the isWash they had: taking a piece off does not clear its mark
            // here.
            if (piece.hpos == 0 || XmlModel.Get<XmlItemArm>(piece.item_id) is not { quality: >= Quality.Purple })
                continue;
            piece.isWash = canWash && !piece.WasWashed() ? 1 : 0;
        }
    }

    [Hears]
    static void OnEntered(GameEntered game) => SetEquipNotWash();

    [Hears]
    static void OnEquip(Change<EquipValue> change) => SetEquipNotWash();

    [Hears]
    static void OnLevel(LevelReached level) => SetEquipNotWash();

    /// <summary>The first one to wash with has come, or the last one has gone.</summary>
    [Hears]
    static void OnStone(Change<DirectValue> change)
    {
        if (change.Thing.item_id == EquipWash.Stone)
            SetEquipNotWash();
    }
}
