namespace Sixfold;

/// <summary>A picture in the frame of its quality.</summary>
public sealed class FramedIcon : Component
{
    [Child("Color")] Sprite mColor;
    [Child("Icon")] Sprite mIcon;
    [Child("Border")] Sprite mBorder;

    public Colour Tint
    {
        set => mColor.Tint = mIcon.Tint = mBorder.Tint = value;
    }

    /// <param name="atlas">None keeps the one it has.</param>
    public void Show(string icon, int quality, Atlas? atlas = null)
    {
        mColor.Picture = $"frame_color_{quality}";
        mIcon.Atlas = atlas ?? mIcon.Atlas;
        mIcon.Picture = icon;
        mBorder.Picture = $"item_frame_{quality}";
    }
}
