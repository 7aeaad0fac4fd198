namespace Sixfold;

/// <summary>A hero that can be chosen from a list.</summary>
[ForScripts]
public sealed class HeroSaleValue
{
    public HeroValue? hero;
    public bool selectFalg;
}
