namespace Sixfold;

/// <summary>A fighter's name, from top to bottom on a plate that is edged in the colour of his quality: it is read on any ground.</summary>
public sealed class FighterName : Component
{
    const int edge = 3;
    static readonly Vector2 margin = new(8, 6);

    [Child] Label mLabel;
    [Child("Plate")] Sprite mPlate;
    [Child("Edge")] Sprite mEdge;

    public int Quality
    {
        set => mEdge.Tint = QualityName.ColourOf(value);
    }

    public void Show(string? name)
    {
        mLabel.Text = UprightText.Of(name);
        var size = mLabel.PrintedSize + margin;
        mPlate.Object.Active = mEdge.Object.Active = mLabel.Text.Length > 0;
        mPlate.Size = size;
        mEdge.Size = size with { X = edge };
        mEdge.Object.X = -size.X / 2;
    }
}
