namespace Sixfold.Engine;

/// <summary>Handlers that a template names with press="…": called when the pointer goes down on the object.</summary>
public sealed class PressHandlers : Component, ITouched
{
    [Copied] Handlers<SceneObject>? pressed;

    public Handlers<SceneObject> Pressed => pressed ??= new Handlers<SceneObject>();

    void ITouched.OnTouch(Touch touch)
    {
        if (touch.Kind == TouchKind.Pressed)
            Pressed.Invoke(Object);
    }
}
