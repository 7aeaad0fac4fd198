/*
 * Writes name, step and attribute text into the labels of one side; TreasureRefinePopup fills two
 * of these, for the present step and the next.
 */
namespace Sixfold;

/// <summary>A treasure at one step of its refining.</summary>
[ForScripts]
public sealed class TreasureRefineAttribute : Component
{
    [Child("Name")] Label itemName;
    [Child("Level")] Label itemLevel;
    [Child("Attribute")] Label refineAttribute;

    public void SetName(XmlItemTreasure row) => itemName.WriteName(row.name, row.quality);

    public void SetRefine(int value) => itemLevel.Text = $"+{value}";

    public void SetRefineAttribute(string text) => refineAttribute.Text = text;
}
