namespace Sixfold;

/// <summary>
/// What has happened, told to whoever wants to know: the ground speaks to features this way without knowing them. Main thread only.
/// </summary>
static class News
{
    /// <summary>Calls everybody who hears of this type: first the methods marked with <see cref="HearsAttribute"/>, then the screens.</summary>
    public static void Tell<T>(T news) => Of<T>.Heard?.CallEach(hear => hear(news));

    /// <summary>Tells a screen until its object is gone.</summary>
    public static void Hear<T>(this Component screen, Action<T> hear)
    {
        Of<T>.Heard += hear;
        screen.Object.GetOrAdd<Observing>().AtEnd(() => Of<T>.Heard -= hear);
    }

    static class Of<T>
    {
        public static Action<T>? Heard = HearsAttribute.Of<T>();
    }
}
