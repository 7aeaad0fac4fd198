namespace Sixfold.Art.Sound;

/// <summary>What one instrument plays, and where it sits.</summary>
/// <param name="Place">-1 is the left, 1 the right.</param>
sealed record Part(string Instrument, double Volume, double Place, List<Note> Notes);
