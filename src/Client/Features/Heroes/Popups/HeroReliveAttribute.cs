/*
 * Writes one life of a hero into labels; HeroRelivePopup uses one panel for the present life and
 * one for the next. SetAttribute has to come before SetAttributeChange, which measures the printed
 * text to find its own place.
 */
namespace Sixfold;

/// <summary>A hero in one of its lives: name, aptitude and attributes, with what they gain.</summary>
[ForScripts]
public sealed class HeroReliveAttribute : Component
{
    public Label heroName;
    public Label reliveLevel;
    public Label qualification;
    public Label attribute;
    public Label? change;

    public void SetHeroName(string text) => heroName.Text = text;

    public void SetReliveLevel(int level) => reliveLevel.Text = $"+{level}";

    public void SetQualification(int value) => qualification.Text = $"资质: {value}";

    /// <summary>
    /// Level comes first, then the four attributes; SetAttributeChange relies on this order.
    /// </summary>
    public void SetAttribute(int level, AttributeValue sum) => attribute.Text = string.Join('\n',
        ColorConfig.GetAttribute("等    级: ", $"{level}"),
        ColorConfig.GetAttribute("生    命: ", StringHelper.Whole(sum.hp)),
        ColorConfig.GetAttribute("攻    击: ", StringHelper.Whole(sum.damage)),
        ColorConfig.GetAttribute("物理防御: ", StringHelper.Whole(sum.phyDefend)),
        ColorConfig.GetAttribute("法术防御: ", StringHelper.Whole(sum.magDefend)));

    /// <summary>Beside the values, if the template has a place for it.</summary>
    public void SetAttributeChange(AttributeValue old, AttributeValue now)
    {
        if (change is not { } label)
            return;
        var gain = HeroGain.Between(old, now);
        // Five units right of the printed values, so longer numbers push the gains along.
        label.Object.X = attribute.Object.X + attribute.PrintedSize.X + 5;
        // The leading line break skips the level's line, so that each gain stands beside its own
        // attribute.
        label.Text = $"\n+{StringHelper.Whole(gain.hp)}\n+{StringHelper.Whole(gain.damage)}\n+{StringHelper.Whole(gain.phyDefend)}\n+{StringHelper.Whole(gain.magDefend)}";
    }
}
