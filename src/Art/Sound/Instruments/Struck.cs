namespace Sixfold.Art.Sound;

/// <summary>Metal or wood that is struck and rings in a few tones of its own.</summary>
sealed class Struck : Instrument
{
    public required double Ring { get; init; }

    /// <summary>Frequency, loudness and length, all as parts of the first tone's.</summary>
    public required (double Frequency, double Loudness, double Length)[] Partials { get; init; }

    /// <summary>By how much of itself the pitch is off at the stroke.</summary>
    public double Bend { get; init; }

    public override void Play(IReadOnlyList<Note> notes, float[] into)
    {
        foreach (var note in notes)
            foreach (var partial in Partials)
                Strike(note, partial, into);
    }

    void Strike(Note note, (double Frequency, double Loudness, double Length) partial, float[] into)
    {
        var ring = Ring * partial.Length * (note.Touch == Touch.Short ? 0.4 : 1);
        var start = Recording.Samples(note.Start);
        var end = Math.Min(into.Length, start + Recording.Samples(ring * 5));
        var phase = 0.0;
        var loudness = note.Strength * partial.Loudness * 0.4;
        for (var i = start; i < end; i++)
        {
            var seconds = (i - start) / (double)Recording.Rate;
            phase += note.Frequency * partial.Frequency * (1 + Bend * Math.Exp(-seconds / 0.2)) / Recording.Rate;
            into[i] += (float)(loudness * Math.Min(1, seconds / 0.002) * Math.Exp(-seconds / ring) * Math.Sin(2 * Math.PI * phase));
        }
    }
}
