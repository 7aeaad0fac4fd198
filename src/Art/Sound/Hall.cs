namespace Sixfold.Art.Sound;

/// <summary>A small wooden hall: eight echoes that never meet, blurred, darker with each return.</summary>
static class Hall
{
    static readonly int[] echoes = [1557, 1617, 1491, 1422, 1277, 1356, 1188, 1116];
    static readonly int[] blurs = [556, 441, 341, 225];
    const float keep = 0.82f, dark = 0.42f;
    const int widening = 23;

    public static void Add(Recording recording, double amount)
    {
        if (amount <= 0)
            return;
        var sent = new float[recording.Length];
        var high = Filter.High(160);
        for (var i = 0; i < sent.Length; i++)
            sent[i] = (float)high.Next((recording.Left[i] + recording.Right[i]) * 0.03 * amount);
        Mix(sent, recording.Left, 0);
        Mix(sent, recording.Right, widening);
    }

    static void Mix(float[] sent, float[] into, int longer)
    {
        var sum = new float[sent.Length];
        foreach (var echo in echoes)
            Echo(sent, sum, echo + longer);
        foreach (var blur in blurs)
            Blur(sum, blur + longer);
        for (var i = 0; i < into.Length; i++)
            into[i] += sum[i];
    }

    static void Echo(float[] sent, float[] into, int length)
    {
        var (line, at, soft) = (new float[length], 0, 0f);
        for (var i = 0; i < sent.Length; i++)
        {
            var heard = line[at];
            into[i] += heard;
            soft = heard + (soft - heard) * dark;
            line[at] = sent[i] + soft * keep;
            at = at + 1 == length ? 0 : at + 1;
        }
    }

    static void Blur(float[] sound, int length)
    {
        var (line, at) = (new float[length], 0);
        for (var i = 0; i < sound.Length; i++)
        {
            var heard = line[at];
            line[at] = sound[i] + heard * 0.5f;
            sound[i] = heard - sound[i];
            at = at + 1 == length ? 0 : at + 1;
        }
    }
}
