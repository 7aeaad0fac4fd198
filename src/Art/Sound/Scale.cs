namespace Sixfold.Art.Sound;

static class Scale
{
    static readonly int[] steps = [0, 2, 4, 5, 7, 9, 11];

    /// <summary>Half tones from the key note up to degree 1 to 7.</summary>
    public static int Semitones(int degree) => steps[degree - 1];

    /// <summary>Of a note such as D4 or F#3.</summary>
    public static double Frequency(string name)
    {
        var half = steps["CDEFGAB".IndexOf(name[0])] + (name[1] == '#' ? 1 : 0);
        return 440 * Math.Pow(2, (half - 9 + 12 * (name[^1] - '4')) / 12.0);
    }
}
