namespace Sixfold.LocalServer;

/// <summary>A part of the state as it lies in the world's file.</summary>
/// <param name="Id">0 before it is written for the first time.</param>
sealed record KeptRow(long Id, string Owner, string Part, byte[] Text);
