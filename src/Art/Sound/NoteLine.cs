namespace Sixfold.Art.Sound;

/// <summary>A line of notes as it was written.</summary>
readonly record struct NoteLine(int Number, string[] Words);
