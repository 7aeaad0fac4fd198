namespace Sixfold;

/// <summary>What a popup about a treasure says in words. Each template has the lines that it needs.</summary>
[ForScripts]
public sealed class TreasureAttribute : Component
{
    public Label? treasureName;
    public Label? addition;
    public Label? level;
    public Label? description;
    public Label? normalAttribute;
    public Label? refineAttribute;
    public Label? unlockAttribute;

    public void SetName(string name, int quality) => treasureName?.WriteName(name, quality);

    /// <summary>How far it is refined.</summary>
    public void SetAddition(int value) => addition?.Text = value > 0 ? $"+{value}" : "";

    public void SetLevel(int value) => level?.Text = $"等级: {value}";

    public void SetDescription(string text) => description?.Text = text;

    public void SetNormalAttribute(string text) => normalAttribute?.Text = text;

    public void SetRefineAttribute(string text) => refineAttribute?.Text = text;

    public void SetUnlockAttribute(string text) => unlockAttribute?.Text = text;
}
