namespace Sixfold;

/// <summary>What <see cref="AttributeGameModel"/> tells.</summary>
[ForScripts]
public static class AttributeGameEventType
{
    public const string OPEN_ATTRIBUTE_VIEW_RESULE = "open_attribute_view_resule";
    public const string OPEN_BATTLE_VIEW_RESULT = "open_battle_view_result";
    public const string OPEN_ATTRIBUTE_NATURE_RESULT = "open_attribute_nature_result";
    public const string ADD_ATTRIBUTE_RESULT = "add_attribute_result";
}
