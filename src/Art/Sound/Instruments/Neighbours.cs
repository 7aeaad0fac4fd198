/*
 * Runs one tuned feedback delay per open string over the finished sound and mixes their ringing
 * back into it.
 */
namespace Sixfold.Art.Sound;

/// <summary>The open strings beside the plucked one: each takes up what it hears of its own tones and gives it back slowly.</summary>
static class Neighbours
{
    const double ring = 3;
    const int most = 12;

    public static void Ring(IEnumerable<double> frequencies, double amount, float[] sound)
    {
        // The range makes a copy, so each string hears only the plucked sound and not the strings
        // added before it.
        var heard = sound[..];
        foreach (var frequency in frequencies.Distinct().Order().Take(most))
            Ring(frequency, (float)amount, heard, sound);
    }

    static void Ring(double frequency, float amount, float[] heard, float[] into)
    {
        var period = Recording.Rate / frequency;
        var line = new float[(int)period + 1];
        var share = (float)(period - (int)period);
        // Loss per swing, chosen so that a thousandth is left after the ring time at any pitch.
        var keep = (float)Math.Pow(10, -3 / (frequency * ring));
        var (at, last) = (0, 0f);
        for (var i = 0; i < heard.Length; i++)
        {
            var next = at + 1 == line.Length ? 0 : at + 1;
            // The delay lies between two samples: at 440 Hz it is 100.23, so the slot about to be
            // overwritten, 101 samples old, counts 0.23 and the next one 0.77.
            var now = line[next] + (line[at] - line[next]) * share;
            var soft = (now + last) / 2;
            last = now;
            line[at] = heard[i] * (1 - keep) + soft * keep;
            into[i] += soft * amount;
            at = next;
        }
    }
}
