/*
 * Shows the equipment popup with four kinds of piece: one that the player wears, a changed copy of
 * another, and two built by hand from an item id. Each sample calls Enter before it reads the
 * model or opens the popup.
 */
namespace Sixfold.Workbench.Samples;

static class EquipmentInfo
{
    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    [Sample("Controls/EquipSuitPopup", "worn")]
    static void Worn(ClientHost host)
    {
        host.Enter();
        EquipPopup.Show(Player.GetEquipsByHPos(1)[0], EquipPopup.All, null, EquipPopup.Type.Owner);
    }

    [Sample("Controls/EquipSuitPopup", "forged")]
    static void Forged(ClientHost host)
    {
        host.Enter();
        // Works on a copy, so the evolve_lv set below does not reach the piece in the model. Index
        // 1 asks for at least two pieces in position 1.
        var piece = ObjectHelper.Copy(Player.GetEquipsByHPos(1)[1]);
        piece.evolve_lv = 2;
        EquipPopup.Show(piece, EquipPopup.All, null, EquipPopup.Type.Owner);
    }

    [Sample("Controls/EquipSuitPopup", "nobody's")]
    static void Nobodys(ClientHost host)
    {
        host.Enter();
        EquipPopup.Show(new EquipValue { item_id = 21008, level = 1, num = 1 }, "Back|DropSearch", null, EquipPopup.Type.Other);
    }

    [Sample("Controls/EquipBasePopup")]
    static void Plain(ClientHost host)
    {
        host.Enter();
        EquipPopup.Show(new EquipValue { item_id = 22015, level = 12, refine = 3, num = 1, hpos = 1 }, EquipPopup.All, null, EquipPopup.Type.Owner);
    }
}
