/*
 * Writes the numbers around a hero's next level into labels, one setter for each number. Nothing
 * is stored or calculated here, so a caller has to set a number again whenever it changes. Three
 * numbers have a title label of their own.
 */
namespace Sixfold;

/// <summary>What the next level costs, and what the player has of it.</summary>
[ForScripts]
public sealed class HeroStrengthenSoulInfo : Component
{
    public Label soulCount;
    public Label soulCost;
    public Label silverCost;
    public Label expCount;
    public Label soulCountTitle;
    public Label soulCostTitle;
    public Label sliverCostTitle;

    public void SetSoulCount(long value) => Write(soulCountTitle, "现有元气:", soulCount, value);

    public void SetSoulCost(long value) => Write(soulCostTitle, "升至下级需元气:", soulCost, value);

    public void SetSilverCost(long value) => Write(sliverCostTitle, "消耗铜币:", silverCost, value);

    /// <summary>
    /// Title and number share one label here, so the colours come from GetAttribute instead of
    /// Write.
    /// </summary>
    public void SetExpCount(long value) => expCount.Text = ColorConfig.GetAttribute("获得经验: ", $"{value}");

    static void Write(Label title, string text, Label label, long value)
    {
        title.Text = ColorConfig.MiniumString + text;
        label.Text = ColorConfig.BlackString + value;
    }
}
