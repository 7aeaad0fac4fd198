/*
 * Writes a small looped score, has SoundMaker turn it into Ogg Vorbis and decodes the result to
 * check its length, its seam and its loudness.
 */
using NVorbis;
using Sixfold.Art.Sound;

namespace Sixfold.Tests;

public sealed class SoundTests
{
    /// <summary>Played for an hour, a click or a gap at the end of a loop would be heard every minute.</summary>
    [Fact]
    public void LoopsGoOnWithoutAClick()
    {
        var folder = Directory.CreateTempSubdirectory("sixfold");
        Directory.CreateDirectory(Path.Combine(folder.FullName, "sounds"));
        File.WriteAllText(Path.Combine(folder.FullName, "sounds", "test.score"), """
            sound Music/test
            loop
            tempo 90
            part flute flute
            part zither zither octave -1
            flute  3 5 | 6 1'
            zither 1 5 | 6, 3
            """);

        var made = new SoundMaker().List(folder.FullName).Single().Make();
        using var file = new VorbisReader(new MemoryStream(made));
        // TotalSamples counts per channel, while ReadSamples fills left and right in turn, hence
        // the factor 2.
        var samples = new float[(int)file.TotalSamples * 2];
        Assert.Equal(samples.Length, file.ReadSamples(samples, 0, samples.Length));
        folder.Delete(true);

        // Each part has four beats, so at tempo 90 the loop lasts 4 * 60 / 90 = 2.667 seconds. A
        // longer tail would be heard as a gap.
        Assert.Equal(4 * 60.0 / 90, file.TotalSamples / (double)file.SampleRate, 0.0001);
        Assert.Equal(4 * 60.0 / 90, SoundClip.Read("test", made)!.Length, 0.0001);
        var left = samples.Where((_, index) => index % 2 == 0).ToArray();
        var steps = left.Zip(left.Skip(1), (one, next) => Math.Abs(next - one));
        // Going from the last sample back to the first may jump no further than the largest step
        // inside the loop.
        Assert.True(Math.Abs(left[0] - left[^1]) <= steps.Max());
        // The peak must show that something sounds, yet stay below full scale.
        Assert.InRange(left.Max(Math.Abs), 0.05f, 0.9f);
    }
}
