namespace Sixfold;

/// <summary>For scripts that list a hero's bonds.</summary>
[ForScripts]
public sealed class FormationHeroUnionValue
{
    public string union = "";
    public bool isActive;
}
