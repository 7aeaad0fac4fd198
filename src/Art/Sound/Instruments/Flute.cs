namespace Sixfold.Art.Sound;

/// <summary>A bamboo flute: one breath carries a whole phrase, so the notes of a part are one line and glide into each other.</summary>
sealed class Flute : Instrument
{
    /// <summary>How much of the wind is heard beside the tone.</summary>
    public required double Breath { get; init; }

    public required double[] Overtones { get; init; }

    public override void Play(IReadOnlyList<Note> notes, float[] into)
    {
        var noise = new Noise(7);
        var (phase, pitch, level) = (0.0, 0.0, 0.0);
        var wind = Filter.Band(1200, 1.2);
        for (var n = 0; n < notes.Count; n++)
        {
            var note = notes[n];
            var isBound = n > 0 && note.Start - notes[n - 1].End < 0.02;
            var goesOn = n + 1 < notes.Count && notes[n + 1].Start - note.End < 0.02;
            wind = Filter.Band(note.Frequency * 1.5, 1.4);
            if (!isBound)
                (pitch, level) = (note.Frequency * 0.97, 0);
            var start = Recording.Samples(note.Start);
            var end = Math.Min(into.Length, Recording.Samples(goesOn ? notes[n + 1].Start : note.End + 0.25));
            for (var i = start; i < end; i++)
            {
                var seconds = (i - start) / (double)Recording.Rate;
                var sway = Math.Sin(2 * Math.PI * 4.9 * seconds) * Math.Min(1, Math.Max(0, seconds - 0.22) / 0.5) * (note.Touch == Touch.Sway ? 1.7 : 1);
                pitch += (note.Frequency - pitch) * 0.0016;
                level += (Level(note, seconds, isBound) - level) * (seconds > note.Length ? 0.0005 : 0.0011);
                phase += pitch * (1 + 0.0045 * sway) / Recording.Rate;
                into[i] += (float)(level * (1 + 0.1 * sway) * (Tone(phase, level) + wind.Next(noise.Next()) * Breath * (0.22 + 0.5 * Math.Exp(-seconds / 0.05))));
            }
            phase -= Math.Floor(phase);
        }
    }

    /// <summary>The tongue parts the notes of a breath; a long note swells and leans back.</summary>
    static double Level(Note note, double seconds, bool isBound)
    {
        if (seconds > note.Length)
            return 0;
        var tongue = isBound && seconds < 0.03 ? 0.55 : 1;
        var swell = note.Length < 0.6 ? 0.9 : 0.82 + 0.24 * Math.Sin(Math.PI * Math.Min(1, seconds / note.Length));
        return note.Strength * 0.42 * tongue * swell;
    }

    /// <summary>The louder, the richer.</summary>
    double Tone(double phase, double level)
    {
        var sum = 0.0;
        for (var i = 0; i < Overtones.Length; i++)
            sum += Overtones[i] * (i == 0 ? 1 : 0.35 + 1.6 * level) * Math.Sin(2 * Math.PI * phase * (i + 1));
        return sum;
    }
}
