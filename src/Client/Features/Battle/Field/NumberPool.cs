namespace Sixfold;

/// <summary>The numbers of one kind of fight: they are kept and used again, and each new one lies over those before it.</summary>
sealed class NumberPool(string module, string template, int lowestDepth)
{
    /// <summary>Those that rest.</summary>
    readonly List<SceneObject> list = [];
    int count;

    public SceneObject? Get(SceneObject parent, Vector2 position)
    {
        SceneObject? number = null;
        while (number == null && list.Count > 0)
        {
            number = list[^1];
            list.RemoveAt(list.Count - 1);
        }

        if (number == null)
            number = AssetManager.Instace.LoadAtModule(template, module)?.Make(parent, "DamageNumber");
        if (number is null)
            return null;
        // It may have faded before it had risen all the way.
        number.Get<Move>()?.Stop();
        number.Scale = Vector2.One;
        number.Position = position;
        number.Active = true;
        return number;
    }

    public void Add(SceneObject number) => list.Add(number);

    /// <summary>Forgets them; they go with their screen.</summary>
    public void Clear() => list.Clear();

    internal int Enter() => lowestDepth + count++;

    internal void Leave() => count--;
}
