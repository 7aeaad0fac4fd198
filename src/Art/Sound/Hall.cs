namespace Sixfold.Art.Sound;

/// <summary>
/// A small wooden hall: eight ways between its walls that all feed each other, so no echo stands out, each darker with every return.
/// </summary>
static class Hall
{
    const int ways = 8;
    static readonly int[] lengths = [1229, 1399, 1613, 1787, 2003, 2207, 2437, 2699];
    const double fadesIn = 1.5;
    const float dark = 0.4f;

    /// <summary>Samples until the first wall answers.</summary>
    const int gap = 530;

    public static void Add(Recording recording, double amount)
    {
        if (amount <= 0)
            return;
        var sent = new float[recording.Length];
        var high = Filter.High(180);
        for (var i = gap; i < sent.Length; i++)
            sent[i] = (float)high.Next((recording.Left[i - gap] + recording.Right[i - gap]) * 0.17 * amount);
        Blur.Add(sent, 149, 263, 421);
        Walk(sent, recording);
    }

    static void Walk(float[] sent, Recording into)
    {
        var lines = lengths.Select(length => new float[length]).ToArray();
        var keeps = lengths.Select(length => (float)Math.Pow(10, -3 * length / (fadesIn * Recording.Rate))).ToArray();
        var at = new int[ways];
        Span<float> heard = stackalloc float[ways], soft = stackalloc float[ways];
        soft.Clear();
        for (var i = 0; i < sent.Length; i++)
        {
            for (var way = 0; way < ways; way++)
                heard[way] = soft[way] += (lines[way][at[way]] * keeps[way] - soft[way]) * (1 - dark);
            into.Left[i] += heard[0] - heard[2] + heard[4] - heard[6];
            into.Right[i] += heard[1] - heard[3] + heard[5] - heard[7];
            Mingle(heard);
            for (var way = 0; way < ways; way++)
            {
                lines[way][at[way]] = sent[i] + heard[way];
                at[way] = at[way] + 1 == lengths[way] ? 0 : at[way] + 1;
            }
        }
    }

    /// <summary>Every way gets an equal share of all, and nothing is added or lost.</summary>
    static void Mingle(Span<float> heard)
    {
        for (var step = 1; step < ways; step *= 2)
            for (var i = 0; i < ways; i++)
                if ((i & step) == 0)
                    (heard[i], heard[i + step]) = (heard[i] + heard[i + step], heard[i] - heard[i + step]);
        for (var i = 0; i < ways; i++)
            heard[i] *= 0.35355339f;
    }
}
