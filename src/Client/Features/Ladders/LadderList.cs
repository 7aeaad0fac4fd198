namespace Sixfold;

/// <summary>What a server has told of a ladder.</summary>
/// <param name="Record">As it was told; scripts hear it.</param>
/// <param name="Left">Seconds until the event ends.</param>
sealed record LadderList(object Record, int Left, IEnumerable<LadderStep> Steps);
