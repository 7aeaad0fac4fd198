namespace Sixfold.Art.Sound;

/// <summary>One note of a part, in seconds and hertz.</summary>
readonly record struct Note(double Start, double Length, double Frequency, double Strength, Touch Touch)
{
    public double End => Start + Length;
}
