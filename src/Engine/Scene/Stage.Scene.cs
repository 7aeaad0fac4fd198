namespace Sixfold.Engine;

public sealed partial class Stage
{
    Func<SceneObject>? pendingScene;
    bool releaseUnused;

    /// <summary>The root of the loaded scene.</summary>
    public SceneObject? SceneRoot { get; private set; }

    /// <summary>From the names of the objects that have no parent downwards.</summary>
    public SceneObject? Find(string path) => Top.Find(path);

    /// <summary>At the end of the tick everything that is not persistent is destroyed, and the scene's root is made anew.</summary>
    public void LoadScene(Func<SceneObject> scene) => pendingScene = scene;

    /// <summary>Frees at the end of the tick what no living object uses.</summary>
    public void ReleaseUnusedAssets() => releaseUnused = true;

    void LoadPendingScene()
    {
        if (pendingScene is not { } scene)
            return;
        pendingScene = null;
        foreach (var root in Top.Children)
            if (!root.IsPersistent)
                root.Destroy();
        FinishDestroyed();
        SceneRoot = scene();
    }

    void ReleaseUnusedNow()
    {
        releaseUnused = false;
        Assets.ReleaseUnused();
    }
}
