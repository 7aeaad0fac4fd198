/*
 * Turns a score into a finished stereo recording. Each part that has notes is loosened, played
 * into a buffer of its own and added to the mix; then the hall is laid over the sum. A looping
 * score is folded at its written length, another is faded and cut. Scaling comes after that,
 * because loudness must be measured on what remains, and softening comes last, because scaling can
 * lift peaks too high.
 */
namespace Sixfold.Art.Sound;

/// <summary>Plays a score and records it.</summary>
static class Stage
{
    const double ringsOn = 8;
    const double peak = 0.89;

    public static Recording Play(Score score)
    {
        var length = Recording.Samples(score.Length);
        var recording = new Recording(length + Recording.Samples(ringsOn));
        var parts = score.Parts.Where(part => part.Notes.Count > 0).ToList();
        foreach (var (number, part) in parts.Index())
            recording.Add(Play(part, number, recording.Length), part.Volume, part.Place);
        Hall.Add(recording, score.Room);
        if (score.Loops)
            recording.Fold(length);
        else
            Fade(recording, length);
        // Loudness is in decibels: −20 asks for a level of 0.1, so a mix measured at 0.05 is
        // doubled.
        recording.Scale(Math.Pow(10, score.Loudness / 20) / Loudness(recording));
        Soften(recording.Left);
        Soften(recording.Right);
        return recording;
    }

    static float[] Play(Part part, int number, int length)
    {
        var sound = new float[length];
        Instrument.Named(part.Instrument).Play(Loosen(part.Notes, number), sound);
        return sound;
    }

    /// <summary>Nobody plays as evenly as it is written.</summary>
    static List<Note> Loosen(List<Note> notes, int number)
    {
        var noise = new Noise((uint)number + 11);
        // Max keeps a note at the very beginning from starting before the buffer.
        return [.. notes.Select(note => note with { Start = Math.Max(0, note.Start + noise.Next() * 0.006), Strength = note.Strength * (1 + noise.Next() * 0.09) })];
    }

    /// <summary>A hand is laid on what still rings when the score is over, and the sound ends where nothing more is heard.</summary>
    static void Fade(Recording recording, int length)
    {
        // Starts at full strength, so there is no step at the written end, and halves about every
        // 11,550 samples.
        for (var (i, left) = (length, 1f); i < recording.Length; i++, left *= 0.99994f)
        {
            recording.Left[i] *= left;
            recording.Right[i] *= left;
        }
        var loudest = Math.Max(recording.Left.Max(Math.Abs), recording.Right.Max(Math.Abs));
        var end = recording.Length;
        // Both channels together must stay under a hundredth of the loudest sample; in silence
        // nothing is below zero, so nothing is cut.
        while (end > 1 && Math.Abs(recording.Left[end - 1]) + Math.Abs(recording.Right[end - 1]) < loudest * 0.01)
            end--;
        recording.Cut(end);
        var fade = Math.Min(end, Recording.Samples(0.08));
        for (var i = 0; i < fade; i++)
        {
            // The last sample is multiplied by 0, so the sound ends without a click.
            recording.Left[end - 1 - i] *= i / (float)fade;
            recording.Right[end - 1 - i] *= i / (float)fade;
        }
    }

    /// <summary>Of the louder half, so that rests don't count.</summary>
    static double Loudness(Recording recording)
    {
        var window = Math.Min(recording.Length, Recording.Samples(0.1));
        var levels = new List<double>();
        for (var start = 0; start + window <= recording.Length; start += window)
        {
            var sum = 0.0;
            for (var i = start; i < start + window; i++)
                sum += recording.Left[i] * recording.Left[i] + recording.Right[i] * recording.Right[i];
            levels.Add(sum / (2 * window));
        }
        // Rounds up: of five windows the three loudest count, and a single window counts itself.
        return Math.Sqrt(levels.OrderDescending().Take((levels.Count + 1) / 2).Average());
    }

    /// <summary>Rounds off the few peaks that would clip.</summary>
    static void Soften(float[] sound)
    {
        const double knee = 0.6;
        for (var i = 0; i < sound.Length; i++)
        {
            var level = Math.Abs(sound[i]);
            // Levels up to the knee stay as they are; above it they approach peak without passing
            // it, so 0.89 becomes about 0.82.
            if (level > knee)
                sound[i] = (float)(Math.Sign(sound[i]) * (knee + (peak - knee) * Math.Tanh((level - knee) / (peak - knee))));
        }
    }
}
