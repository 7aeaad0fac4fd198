namespace Sixfold.Engine;

/// <summary>
/// A switch, alone or one of a group in which only one is on. Before its own start a state is only stored;
/// at the start it reports once: always without a group, in a group only when on.
/// </summary>
public sealed class Toggle : Component
{
    [Copied] Handlers<Toggle>? changed;
    [Copied] bool isOn;

    /// <summary>Hears every change.</summary>
    public Handlers<Toggle> Changed => changed ??= new Handlers<Toggle>();

    /// <summary>0 is no group. A group reaches up to the nearest screen or popup root.</summary>
    public int Group { get; set; }

    public bool IsOn
    {
        get => isOn;
        set => isOn = value;
    }

    /// <summary>Sets the state without a notice.</summary>
    public void SetSilently(bool on) => isOn = on;
}
