namespace Sixfold;

/// <summary>Something that can be ticked for the workshop.</summary>
public sealed class RecycledThing(object thing) : ITickable
{
    public object Thing => thing;

    public bool IsSelected { get; set; }

    /// <summary>How far it has grown: its level, and its lives or refinements.</summary>
    public (int Level, int Steps) Growth => thing switch
    {
        HeroValue hero => (hero.hero_level, hero.relive_level),
        EquipValue piece => (piece.level, piece.refine),
        TreasureValue treasure => (treasure.level, treasure.refine),
        StoneValue stone => (stone.level, 0),
        EquipDressValue dress => (dress.level, 0),
        _ => default,
    };
}
