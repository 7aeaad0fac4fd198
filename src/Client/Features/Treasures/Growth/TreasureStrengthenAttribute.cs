/*
 * Writes the words and bars about the treasure on the strengthening page. It keeps no numbers of
 * its own: the page works them out and calls the setters again on each redraw, in whatever order
 * suits it.
 */
namespace Sixfold;

/// <summary>The treasure that is being fed, and how it will be afterwards.</summary>
[ForScripts]
public sealed class TreasureStrengthenAttribute : Component
{
    [Child("Name")] Label treasureName;
    [Child("Addition")] Label addition;
    [Child("Level")] Label level;
    [Child("Level")] Fade levelTween;
    [Child("Attribute")] Label attribute;
    [Child("Change")] Label attributeChange;
    [Child("Skill")] Label skill;
    [Child("Exp")] Bar expProgress;
    [Child("Exp/Light")] Bar expLight;
    [Child("Exp/Label")] Label exp;

    public void SetName(string name, int quality) => treasureName.WriteName(name, quality);

    public void SetLevel(int value) => level.Text = $"等级: {value}";

    public void SetAddition(int value) => addition.Text = value > 0 ? $"+{value}" : "";

    public void SetExpProgress(float value) => expProgress.Value = value;

    /// <summary>
    /// A max of 0 stands for the top level, where no further experience is counted.
    /// </summary>
    public void SetExpLabel(int now, int max) => exp.Text = max == 0 ? "Max" : $"{now}/{max}";

    /// <summary>As far as the chosen food would bring it.</summary>
    public void SetExpLight(float value)
    {
        // With no food chosen the light is hidden altogether instead of standing at zero.
        expLight.Object.Active = value > 0;
        expLight.Value = value;
    }

    public void SetAttribute(string text) => attribute.Text = text;

    public void SetSkill(string text) => skill.Text = text;

    /// <param name="text">None when the level stays.</param>
    public void SetAttributeChange(string? text)
    {
        attributeChange.Text = text ?? "";
        level.Tint = text is null ? ColorConfig.Minium : ColorConfig.DarkGreen;
        if (text is not null)
        {
            levelTween.Restart();
            return;
        }

        // Stopping may catch the fade halfway, so the level is made fully visible again by hand.
        levelTween.Stop();
        level.Alpha = 1;
    }
}
