namespace Sixfold;

/// <summary>A skill that can be chosen.</summary>
[ForScripts]
public sealed class AwakiSkillChooseItemValue
{
    public ResourceValue res;
    public bool isSelected;
}
