namespace Sixfold;

/// <summary>
/// A static method that is told of every piece of <see cref="News"/> of the type that it takes:
/// <c>[Hears] static void OnHero(Change&lt;HeroValue&gt; change)</c>.
/// </summary>
sealed class HearsAttribute : FoundAttribute
{
    public static Action<T>? Of<T>()
    {
        Action<T>? all = null;
        foreach (var (method, _) in Find<HearsAttribute>())
            if (method.GetParameters()[0].ParameterType == typeof(T))
                all += method.CreateDelegate<Action<T>>();
        return all;
    }
}
