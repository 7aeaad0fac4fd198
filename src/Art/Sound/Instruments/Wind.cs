/*
 * Sends noise through a band filter around each note's frequency and shapes it with one smooth
 * swell.
 */
namespace Sixfold.Art.Sound;

/// <summary>Air that rises around a pitch and passes by.</summary>
sealed class Wind : Instrument
{
    public override void Play(IReadOnlyList<Note> notes, float[] into)
    {
        foreach (var note in notes)
        {
            var noise = new Noise((uint)note.Frequency);
            var (start, end) = (Recording.Samples(note.Start), Math.Min(into.Length, Recording.Samples(note.End)));
            var filter = Filter.Band(note.Frequency, 1.6);
            for (var i = start; i < end; i++)
            {
                // The squared sine is zero at the start and reaches its height halfway, so the
                // noise comes and goes without a click.
                var swell = Math.Sin(Math.PI * (i - start) / (end - start));
                into[i] += (float)(filter.Next(noise.Next()) * swell * swell * note.Strength);
            }
        }
    }
}
