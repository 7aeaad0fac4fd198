/*
 * Draws each head picture twice, in parallel, and compares SHA-256 hashes, so a drawing may depend
 * neither on chance nor on what other threads draw, and two heroes may not share one.
 */
using System.Security.Cryptography;
using Sixfold.Art;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class HeroPictureTests
{
    [Fact]
    public void EveryHeroIsDrawnTheSameEachTimeAndLikeNoOther()
    {
        var faces = Makers.List(Project.Content).Where(file => file.Path.StartsWith("Atlases/Common/HeadIcon/head_", StringComparison.Ordinal))
            .AsParallel().Select(file => (file.Path, First: Drawn(file), Again: Drawn(file))).ToList();

        // Without a least count, an empty list would pass both checks below.
        Assert.True(faces.Count >= 80);
        Assert.All(faces, face => Assert.Equal(face.First, face.Again));
        Assert.Empty(faces.GroupBy(face => face.First).Where(alike => alike.Count() > 1).Select(alike => string.Join(" = ", alike.Select(face => face.Path))));
    }

    static string Drawn(MadeFile file) => Convert.ToHexString(SHA256.HashData(file.Make()));
}
