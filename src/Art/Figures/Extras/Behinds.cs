using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Extras;

static partial class Behinds
{
    public static void None(Figure f) { }
}
