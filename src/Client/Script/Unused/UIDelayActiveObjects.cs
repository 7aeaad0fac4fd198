namespace Sixfold;

/// <summary>Shows each of its objects after a time of its own.</summary>
[ForScripts]
public class UIDelayActiveObjects : Component
{
    /// <summary>Seconds, by position; an object without one appears at once.</summary>
    public List<float> delayTimes = [];
    public List<SceneObject?> objects = [];

    protected override void OnStart()
    {
        for (var i = 0; i < objects.Count; i++)
            UpdateManager.GetInstance().DelayCall(Show, i < delayTimes.Count ? delayTimes[i] : 0, objects[i]);
    }

    static void Show(object? parameter)
    {
        if ((parameter as SceneObject).Live() is { } hidden)
            hidden.Active = true;
    }
}
