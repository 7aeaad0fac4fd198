namespace Sixfold;

/// <summary>Something that the player owns has come, changed or gone.</summary>
/// <param name="Before">A copy of what it was; none when it is new.</param>
/// <param name="After">The stored record; none when it is gone.</param>
readonly record struct Change<T>(T? Before, T? After) where T : class
{
    public T Thing => After ?? Before!;

    public bool IsNew => Before is null;
}
