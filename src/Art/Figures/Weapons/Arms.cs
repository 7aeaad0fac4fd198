/*
 * Holds the weapon drawer for empty hands, which draws nothing.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Weapons;

static partial class Arms
{
    public static void None(Figure f) { }
}
