namespace Sixfold;

/// <summary>As they stand in the line-up.</summary>
[ForScripts]
public sealed class FormationHeroComparer : IComparer<HeroValue>
{
    public static FormationHeroComparer Instance { get; } = new();

    public int Compare(HeroValue? a, HeroValue? b) => (a?.hpos ?? 0).CompareTo(b?.hpos ?? 0);
}
