namespace Sixfold.Art.Sound;

/// <summary>Adds the notes of one part to a single-channel recording at <see cref="Recording.Rate"/>.</summary>
abstract class Instrument
{
    public abstract void Play(IReadOnlyList<Note> notes, float[] into);

    public static Instrument Named(string name) => name switch
    {
        "zither" => new PluckedString { Ring = 4.8, Softness = 0.42, PluckedAt = 0.21, Body = [(190, 3, 4), (430, 2.5, 3), (2600, -4, 0.8)] },
        "lute" => new PluckedString { Ring = 1.9, Softness = 0.3, PluckedAt = 0.12, Body = [(310, 4, 3), (720, 3, 2.5), (3400, -5, 0.8)] },
        "bass" => new PluckedString { Ring = 2.2, Softness = 0.62, PluckedAt = 0.3, Body = [(110, 3, 3), (1800, -6, 0.7)] },
        "flute" => new Flute { Breath = 1.5, Overtones = [1, 0.34, 0.16, 0.05, 0.02] },
        "pipe" => new Flute { Breath = 0.8, Overtones = [1, 0.1, 0.22, 0.03, 0.05] },
        "drum" => new Drum { Fall = 0.55, Ring = 0.32, Slap = 0.3 },
        "gong" => new Struck { Ring = 2.4, Partials = [(1, 1, 1), (1.48, 0.5, 0.8), (2.02, 0.45, 0.7), (2.71, 0.3, 0.45), (3.6, 0.16, 0.3)], Bend = -0.03 },
        "bell" => new Struck { Ring = 0.9, Partials = [(1, 1, 1), (2.76, 0.32, 0.45), (5.4, 0.1, 0.2)] },
        "block" => new Struck { Ring = 0.07, Partials = [(1, 1, 1), (2.35, 0.3, 0.6), (3.9, 0.08, 0.4)] },
        "wind" => new Wind(),
        _ => throw new FormatException($"no instrument is called '{name}'"),
    };
}
