/*
 * Writes an attribute's name and value, coloured by the direction of its change, with an arrow
 * beside it. A type without a row leaves the cell as it was.
 */
namespace Sixfold;

/// <summary>A <see cref="TacticsAttributeValue"/> in a list. Scripts show it.</summary>
[ForScripts]
public sealed class UITacticsAttributeRender : Cell<TacticsAttributeValue>
{
    [Child("Label")] Label mLabel;
    [Child("Sprite")] Sprite mArrow;

    protected override void Show(TacticsAttributeValue line)
    {
        if (XmlModel.Get<XmlNumericBaseCell>(line.type) is not { } cell)
            return;
        var sign = line.change switch
        {
            > 0 => "[00ff00]+",
            < 0 => "[ff0000]+",
            _ => "[ffff00]+",
        };
        mLabel.Text = $"{cell.display_st}:{sign}{cell.Say(line.value)}";
        // No change hides the arrow, so the down_arrow chosen for zero isn't seen.
        mArrow.Object.Active = line.change != 0;
        mArrow.Picture = line.change > 0 ? "up_arrow" : "down_arrow";
        // Read after the text is set, since it depends on the printed width.
        mArrow.Object.X = mLabel.PrintedSize.X / 2;
    }
}
