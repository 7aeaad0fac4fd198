using SkiaSharp;

namespace Sixfold.Engine;

public sealed partial class Stage
{
    readonly Painter painter = new();
    readonly CallPlayer player = new();
    DrawList? drawList;

    /// <summary>Everything shown, in order and up to date.</summary>
    internal DrawList DrawList
    {
        get
        {
            drawList ??= new DrawList(this);
            drawList.Update();
            return drawList;
        }
    }

    /// <summary>Draws the picture of 640 × 1138 units, scaled and shifted as a whole. Whatever lay there before shows through.</summary>
    public void Draw(SKCanvas canvas, float scale = 1, Vector2 offset = default)
    {
        painter.Draw(DrawList);
        player.Play(painter.Calls, canvas, new Letterbox(scale, offset));
    }

    /// <summary>Draws only what differs from the last picture, which must still lie on the canvas.</summary>
    internal void Redraw(SKCanvas canvas, Letterbox box, ChangedParts changed)
    {
        painter.Draw(DrawList);
        changed.Find(painter.Calls, box, TreeChanges, canvas.DeviceClipBounds);
        if (changed.Region.IsEmpty)
            return;
        canvas.Save();
        canvas.ClipRegion(changed.Region);
        canvas.Clear(SKColors.Black);
        player.Play(painter.Calls, canvas, box, changed.Region);
        canvas.Restore();
    }
}
