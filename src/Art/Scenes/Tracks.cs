using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using Sixfold.Art.Fights;

namespace Sixfold.Art.Scenes;

/// <summary>What a road leaves in the air.</summary>
static class Tracks
{
    const int Puffs = 4;
    static readonly SKColor Earth = new(0xe6, 0xba, 0x88);

    /// <summary>Small clouds that rise at a walker's feet and stay behind on the left. It closes its circle.</summary>
    public static void Dust(Easel e)
    {
        for (var i = 0; i < Puffs; i++)
        {
            var age = (e.Moment + (float)i / Puffs) % 1;
            var place = e.At(e.Width * (.8f - .62f * Lamplit.Slowing(age)), e.Height * (.8f - .3f * age), 0, .14f + .3f * age);
            using var puff = Lamplit.Cloud();
            Lamplit.Paper(place, puff, Earth, MathF.Sin(MathF.PI * MathF.Sqrt(age)) * .85f, 0);
        }
    }
}
