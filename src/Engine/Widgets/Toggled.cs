namespace Sixfold.Engine;

/// <summary>Shows some objects while the toggle of its object is on and others while it is off.</summary>
public sealed class Toggled : Component
{
    public List<SceneObject> Shows = [];
    public List<SceneObject> Hides = [];

    public void Apply(bool on)
    {
        foreach (var shown in Shows)
            shown.Active = on;
        foreach (var hidden in Hides)
            hidden.Active = !on;
    }

    protected internal override void OnCreated() => Object.Get<Toggle>()?.Changed.Add(Follow);

    void Follow(Toggle toggle) => Apply(toggle.IsOn);
}
