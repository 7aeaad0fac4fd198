namespace Sixfold.Art.Sound;

/// <summary>Smears sharp pulses over time and leaves every tone as loud as it was, as wood and walls do.</summary>
static class Blur
{
    const float share = 0.6f;

    public static void Add(float[] sound, params ReadOnlySpan<int> lengths)
    {
        foreach (var length in lengths)
            Add(sound, length);
    }

    static void Add(float[] sound, int length)
    {
        var (line, at) = (new float[length], 0);
        for (var i = 0; i < sound.Length; i++)
        {
            var inside = sound[i] + line[at] * share;
            sound[i] = line[at] - inside * share;
            line[at] = inside;
            at = at + 1 == length ? 0 : at + 1;
        }
    }
}
