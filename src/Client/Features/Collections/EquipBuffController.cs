/*
 * Supplies the equipment entries, and leaves the rest to HeroBuffController.
 */
namespace Sixfold;

/// <summary>The collection of equipment.</summary>
[ForScripts]
public sealed class EquipBuffController : HeroBuffController
{
    private protected override List<CollectionEntry> Entries => CollectionEntry.Equips();
}
