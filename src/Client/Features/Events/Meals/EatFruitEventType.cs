namespace Sixfold;

[ForScripts]
public static class EatFruitEventType
{
    /// <summary>With 1 when a meal is served.</summary>
    public const string OPEN_FRUIT = "Open_fruit";
    public const string EAT_FRUIT = "Eat_fruit";
}
