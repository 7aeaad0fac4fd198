/*
 * Scatters short bursts of band-filtered noise over each note, with gaps, pitches and strengths
 * drawn from a generator seeded by the note, so that the same notes give the same sound.
 */
namespace Sixfold.Art.Sound;

/// <summary>Many small things that break, one after the other: burning wood, falling stones, ice.</summary>
sealed class Crackle : Instrument
{
    /// <summary>How many break in a second.</summary>
    public required double Rate { get; init; }

    /// <summary>Seconds that each is heard.</summary>
    public required double Ring { get; init; }

    public override void Play(IReadOnlyList<Note> notes, float[] into)
    {
        foreach (var note in notes)
        {
            var chance = new Noise((uint)(note.Start * 1000) + (uint)note.Frequency);
            // The next burst follows after 0.6 / Rate to 2 / Rate seconds: 13 to 43 ms at a rate
            // of 46.
            for (var at = 0.0; at < note.Length; at += (0.3 + 0.7 * Math.Abs(chance.Next())) * 2 / Rate)
            {
                var place = at / note.Length;
                // The pitch strays up to an octave either way, and the last factor lets the bursts
                // fade towards the note's end.
                Break(note.Start + at, note.Frequency * Math.Pow(2, chance.Next()), note.Strength * (0.35 + 0.65 * Math.Abs(chance.Next())) * (1 - place * place), into);
            }
        }
    }

    void Break(double moment, double frequency, double strength, float[] into)
    {
        var noise = new Noise((uint)(moment * 7000) + 1);
        var body = Filter.Band(frequency, 2.2);
        var start = Recording.Samples(moment);
        // After five times Ring a burst is down to e^-5, under a hundredth, and can stop.
        var end = Math.Min(into.Length, start + Recording.Samples(Ring * 5));
        for (var i = start; i < end; i++)
            into[i] += (float)(body.Next(noise.Next()) * strength * 1.8 * Math.Exp(-(i - start) / (Ring * Recording.Rate)));
    }
}
