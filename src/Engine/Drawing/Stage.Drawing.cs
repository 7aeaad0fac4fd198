using SkiaSharp;

namespace Sixfold.Engine;

public sealed partial class Stage
{
    readonly Painter painter = new();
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
    public void Draw(SKCanvas canvas, float scale = 1, Vector2 offset = default) => painter.Draw(DrawList, canvas, scale, offset);
}
