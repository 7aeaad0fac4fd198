namespace Sixfold;

/// <summary>Shows its objects when a control or an animation tells it to.</summary>
[ForScripts]
public class UIActiveObjects : Component
{
    public List<SceneObject?> objects = [];

    public void ActiveObject()
    {
        foreach (var hidden in objects)
            if (hidden != null)
                hidden.Active = true;
    }
}
