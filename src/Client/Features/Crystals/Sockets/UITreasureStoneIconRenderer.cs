/*
 * Draws a crystal's icon, frame and, where the template has the labels, its name and number. All
 * looks come from GoodsLook; a crystal without one changes nothing. A click is reported with the
 * crystal.
 */
namespace Sixfold;

/// <summary>A crystal in its frame.</summary>
[ForScripts]
public sealed class UITreasureStoneIconRenderer : Cell<TreasureStoneValue>
{
    [Child("Color")] Sprite mColor;
    [Child("Icon")] Sprite mIcon;
    [Child("Border")] Sprite mBorder;
    [Child("Name", Optional = true)] Label? mName;
    [Child("Num", Optional = true)] Label? mNum;

    protected override void Show(TreasureStoneValue crystal)
    {
        if (GoodsLook.Of(crystal) is not { } look)
            return;
        mColor.Picture = $"frame_color_{look.Quality}";
        // Border pictures are numbered one lower than the colours: quality 4 takes frame_color_4
        // and item_frame_3.
        mBorder.Picture = $"item_frame_{look.Quality - 1}";
        (mIcon.Atlas, mIcon.Picture) = (look.Atlas, look.Icon);
        mName?.WriteName(look.Name, look.Quality);
        // Only a batch is more than one.
        mNum?.Object.Active = crystal.isGamble;
        mNum?.Text = $"{crystal.num}";
    }

    protected override void OnClick() => eventHandler?.Invoke("Click", Record);
}
