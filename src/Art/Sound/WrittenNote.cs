namespace Sixfold.Art.Sound;

/// <summary>One note in beats and half tones above the key note.</summary>
/// <param name="Delay">Seconds by which it follows its beat: the strings of a chord are not struck all at once.</param>
readonly record struct WrittenNote(double Beat, double Length, int Semitones, double Strength, Touch Touch, double Delay);
