/*
 * Setting Data parses the text as an id and writes the matching row's name to the label.
 */
namespace Sixfold;

/// <summary>Names a buff.</summary>
[ForScripts]
public sealed class UIBattleBuffRenderer : Component
{
    public Label label;

    string? mData;

    /// <summary>Key of <see cref="XmlBuf"/>.</summary>
    public string? Data
    {
        get => mData;
        set
        {
            mData = value;
            // Text that isn't a number, or an id without a row, leaves the label unchanged.
            if (int.TryParse(value, out var id) && XmlModel.Get<XmlBuf>(id) is { } row)
                label.Text = row.name;
        }
    }
}
