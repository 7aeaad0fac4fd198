using Material.Icons;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Descriptions;

/// <summary>Pictograms as shapes to cut: name, middle, and how wide they shall be.</summary>
static class Signs
{
    const float Box = 24;

    public static SKPath Shape(string name, float x, float y, float size)
    {
        var path = Cut.Svg(MaterialIconDataProvider.GetData(Enum.Parse<MaterialIconKind>(name)));
        var scale = size / Box;
        path.Transform(new SKMatrix(scale, 0, x - size / 2, 0, scale, y - size / 2, 0, 0, 1));
        return path;
    }
}
