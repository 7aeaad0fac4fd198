/*
 * Renders each stroke as two sines whose pitch drops after the attack, plus a short burst of
 * filtered noise, and adds it to what the buffer already holds.
 */
namespace Sixfold.Art.Sound;

/// <summary>A skin over a barrel: its tone falls while it rings, and the stick slaps.</summary>
sealed class Drum : Instrument
{
    /// <summary>By how much of itself the pitch stands higher at the stroke.</summary>
    public required double Fall { get; init; }

    public required double Ring { get; init; }
    public required double Slap { get; init; }

    public override void Play(IReadOnlyList<Note> notes, float[] into)
    {
        // A roll becomes twelve strokes a second that grow louder: half a second gives six, from
        // 0.35 to 0.77 of the note's strength.
        foreach (var note in notes)
            for (var (i, count) = (0, note.Touch == Touch.Roll ? (int)(note.Length * 12) : 1); i < count; i++)
                Strike(note with { Start = note.Start + i / 12.0, Strength = note.Strength * (note.Touch == Touch.Roll ? 0.35 + 0.5 * i / count : 1) }, into);
    }

    void Strike(Note note, float[] into)
    {
        var noise = new Noise((uint)(note.Start * 100) + 3);
        var slap = Filter.Band(note.Frequency * 5, 0.8);
        // Higher drums ring shorter: Ring holds at 120 Hz, and 480 Hz gets half of it.
        var ring = Ring * Math.Pow(120 / note.Frequency, 0.5) * (note.Touch == Touch.Short ? 0.35 : 1);
        var start = Recording.Samples(note.Start);
        var end = Math.Min(into.Length, start + Recording.Samples(ring * 5));
        var (phase, overtone) = (0.0, 0.0);
        for (var i = start; i < end; i++)
        {
            var seconds = (i - start) / (double)Recording.Rate;
            var pitch = note.Frequency * (1 + Fall * Math.Exp(-seconds / 0.028)) / Recording.Rate;
            // The phase is summed sample by sample because the pitch keeps changing; frequency
            // times time would bend the tone wrongly.
            phase += pitch;
            overtone += pitch * 1.59;
            var tone = Math.Sin(2 * Math.PI * phase) * Math.Exp(-seconds / ring) + 0.3 * Math.Sin(2 * Math.PI * overtone) * Math.Exp(-seconds / ring * 2.6);
            // Strength counts here and again in the sum below, so the slap grows with its square
            // and hard strokes sound sharper.
            var stick = slap.Next(noise.Next()) * Slap * 4 * note.Strength * Math.Exp(-seconds / 0.014);
            into[i] += (float)(note.Strength * Math.Min(1, seconds / 0.0015) * (tone + stick) * 0.6);
        }
    }
}
