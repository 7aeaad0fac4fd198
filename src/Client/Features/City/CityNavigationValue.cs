namespace Sixfold;

/// <summary>A mark on one of the city's buttons, which is named after its module.</summary>
[ForScripts]
public sealed class CityNavigationValue
{
    public string name;
    public int number;
    public bool value;
}
