namespace Sixfold;

/// <summary>The one scene of the game: the root "Index" and the object under which all screens and popups hang.</summary>
public static class Scenes
{
    /// <summary>World space is 2 units high, the picture 1138.</summary>
    const float scale = 2f / Screen.Height;

    /// <summary>At the end of the tick, in place of the present scene.</summary>
    /// <param name="between">Runs when the old scene has ended and before anything of the new one begins.</param>
    public static void LoadMain(Action? between = null) => Stage.Current.LoadScene(() =>
    {
        between?.Invoke();
        return Make();
    });

    static SceneObject Make()
    {
        var index = new SceneObject("Index");
        new SceneObject("UI Root", index).Scale = new Vector2(scale);
        index.Add<Index>();
        return index;
    }
}
