namespace Sixfold;

/// <summary>A guild that a member of another one looks at.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyGroupListItemRenderer")]
public sealed class UIArmyGroupListItemRenderer : GuildRow;
