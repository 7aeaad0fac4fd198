/*
 * Gives the page inherited from HeroBuffController the treasure entries to draw.
 */
namespace Sixfold;

/// <summary>The collection of treasures.</summary>
[ForScripts]
public sealed class TreasureBuffController : HeroBuffController
{
    private protected override List<CollectionEntry> Entries => CollectionEntry.Treasures();
}
