namespace Sixfold;

/// <summary>Fragments of a hero.</summary>
[ForScripts]
public sealed class HeroDebrisValue
{
    public int etid;
    public int id;
    public long num;
}
