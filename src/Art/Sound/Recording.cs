/*
 * Holds the stereo mix: mono parts are added at their place between the sides, then the whole can
 * be folded, cut or scaled.
 */
namespace Sixfold.Art.Sound;

/// <summary>Two channels of samples.</summary>
sealed class Recording(int length)
{
    public const int Rate = 44100;

    public float[] Left { get; private set; } = new float[length];
    public float[] Right { get; private set; } = new float[length];
    public int Length => Left.Length;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    /// <summary>
    /// The sound must not be longer than the recording.
    /// </summary>
    public void Add(float[] sound, double volume, double place)
    {
        // Cosine and sine keep the power equal at every place: the middle gets 0.707 on both
        // sides.
        var angle = (place + 1) * Math.PI / 4;
        var (left, right) = ((float)(volume * Math.Cos(angle)), (float)(volume * Math.Sin(angle)));
        for (var i = 0; i < sound.Length; i++)
        {
            Left[i] += sound[i] * left;
            Right[i] += sound[i] * right;
        }
    }

    /// <summary>Cuts at the length and lets what came after it sound at the beginning.</summary>
    public void Fold(int length)
    {
        // A long tail wraps more than once: at length 100, sample 250 lands on 50. The cut has to
        // wait until all of it is added.
        for (var i = length; i < Length; i++)
        {
            Left[i % length] += Left[i];
            Right[i % length] += Right[i];
        }
        Cut(length);
    }

    /// <summary>
    /// Both channels become new, shorter arrays, so don't hold on to the old ones across a cut or
    /// fold.
    /// </summary>
    public void Cut(int length) => (Left, Right) = (Left[..length], Right[..length]);

    public void Scale(double factor)
    {
        for (var i = 0; i < Length; i++)
        {
            Left[i] *= (float)factor;
            Right[i] *= (float)factor;
        }
    }
}
