/*
 * Defines what all instruments share and holds the table that turns a name from a score into a
 * configured one. The kinds differ in how they make sound, and the table only sets their figures.
 * These can't be carried from one kind to another: Body is in hertz, while Partials are multiples
 * of the note's frequency.
 */
namespace Sixfold.Art.Sound;

/// <summary>Adds the notes of one part to a single-channel recording at <see cref="Recording.Rate"/>.</summary>
abstract class Instrument
{
    /// <summary>
    /// Sound is added to the buffer, not written over it. Still, give each part a buffer of its
    /// own, since PluckedString runs its blur and body filters over all that is in it. Flute
    /// compares each note with the one before, so notes must come in order of time.
    /// </summary>
    public abstract void Play(IReadOnlyList<Note> notes, float[] into);

    /// <summary>
    /// Names must match exactly; an unknown one throws.
    /// </summary>
    public static Instrument Named(string name) => name switch
    {
        "zither" => new PluckedString
        {
            Ring = 9, Softness = 0.45, PluckedAt = 0.19, Sympathy = 0.3,
            Body = [(104, 4, 4), (187, 3.5, 5), (268, -2.5, 4), (392, 3, 5), (618, 2, 4), (940, -2.5, 3), (2900, -5, 0.7)],
        },
        "lute" => new PluckedString
        {
            Ring = 3.2, Softness = 0.38, PluckedAt = 0.13, Knock = 0.35,
            Body = [(212, 4, 4), (318, 3, 5), (470, -3, 4), (566, 3, 4), (830, 2.5, 3), (1420, -2, 2), (3300, -6, 0.7)],
        },
        "bass" => new PluckedString { Ring = 3, Softness = 0.66, PluckedAt = 0.3, Body = [(96, 2.5, 3), (210, 3, 3), (1700, -6, 0.7)] },
        "flute" => new Flute { Breath = 1, Overtones = [1, 0.3, 0.17, 0.05, 0.025, 0.01] },
        "pipe" => new Flute { Breath = 0.7, Overtones = [1, 0.14, 0.24, 0.04, 0.05, 0.015] },
        "drum" => new Drum { Fall = 0.4, Ring = 0.17, Slap = 0.22 },
        "gong" => new Struck { Ring = 2.4, Partials = [(1, 1, 1), (1.48, 0.5, 0.8), (2.02, 0.45, 0.7), (2.71, 0.3, 0.45), (3.6, 0.16, 0.3)], Bend = -0.03 },
        "bell" => new Struck { Ring = 0.9, Partials = [(1, 1, 1), (2.76, 0.32, 0.45), (5.4, 0.1, 0.2)] },
        "block" => new Struck { Ring = 0.07, Partials = [(1, 1, 1), (2.35, 0.3, 0.6), (3.9, 0.08, 0.4)] },
        "cymbal" => new Struck { Ring = 0.34, Partials = [(1, 1, 1), (1.34, 0.8, 0.9), (1.71, 0.8, 0.7), (2.24, 0.7, 0.8), (2.63, 0.6, 0.5), (3.17, 0.6, 0.6), (4.07, 0.5, 0.4), (5.31, 0.45, 0.35), (6.83, 0.35, 0.25)], Bend = 0.02 },
        "embers" => new Crackle { Rate = 46, Ring = 0.006 },
        "stones" => new Crackle { Rate = 26, Ring = 0.03 },
        "wind" => new Wind(),
        _ => throw new FormatException($"no instrument is called '{name}'"),
    };
}
