namespace Sixfold;

/// <summary>Shakes whoever is being knocked out of his rank.</summary>
[ForScripts]
public sealed class ArenaShaker : GuideShaker
{
    protected override (int Least, int Most) Reach => (15, 20);
}
