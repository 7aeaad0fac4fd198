namespace Sixfold;

/// <summary>The one scene of the game: the root "Index" and the object under which all screens and popups hang.</summary>
public static class Scenes
{
    /// <summary>World space is 2 units high, the picture 1138.</summary>
    const float scale = 2f / Screen.Height;

    /// <summary>At the end of the tick, in place of the present scene.</summary>
    public static void LoadMain() => Stage.Current.LoadScene(Make);

    static SceneObject Make()
    {
        var index = new SceneObject("Index");
        new SceneObject("UI Root", index).Scale = new Vector2(scale);
        index.Add<Index>();
        return index;
    }
}
