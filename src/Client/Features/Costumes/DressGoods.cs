namespace Sixfold;

/// <summary>Costumes that were tapped among other goods.</summary>
static class DressGoods
{
    [TellsAbout]
    static void Tell(EquipDressValue dress) => DressPopup.Show(dress, DressPopup.Confirm, null);
}
