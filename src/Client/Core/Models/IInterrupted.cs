namespace Sixfold;

/// <summary>A model that may be in the middle of something which cannot go on after a lost connection.</summary>
interface IInterrupted
{
    bool IsBusy { get; }

    /// <summary>The player has read that it is over.</summary>
    void Break(object? detail);
}
