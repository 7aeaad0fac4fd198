namespace Sixfold.Engine;

/// <summary>
/// A switch, alone or one of a group in which only one is on. Before its own start a state is only stored;
/// at the start it reports once: always without a group, in a group only when on.
/// While handlers of any toggle run, code changes toggles without a notice.
/// </summary>
[ForScripts]
public sealed class Toggle : Component
{
    static int reporting;

    [Copied] Handlers<Toggle>? changed;
    [Copied] bool isOn;

    /// <summary>Hears every change.</summary>
    public Handlers<Toggle> Changed => changed ??= new Handlers<Toggle>();

    /// <summary>0 is no group. A group reaches up to the nearest screen or popup root; hidden toggles do not count.</summary>
    public int Group { get; set; }

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (IsDestroyed || isOn == value)
                return;
            if (IsStarted && reporting == 0)
                Change(value);
            else
                SetSilently(value);
        }
    }

    /// <summary>Name of the sound that a touch plays which changes it, in place of the usual one.</summary>
    public string Sound { get; set; } = "";

    /// <summary>Text of its child "Label".</summary>
    public string Text
    {
        get => Object.Find<Label>("Label")?.Text ?? "";
        set
        {
            if (Object.Find<Label>("Label") is { } label)
                label.Text = value;
        }
    }

    protected internal override bool AnswersClicks => Enabled && IsStarted && (!isOn || Group == 0);

    /// <summary>Sets the state, and the rest of its group off, without a notice. What shows the state follows.</summary>
    public void SetSilently(bool on)
    {
        Put(on);
        if (!on || Group == 0 || Object is null)
            return;
        // One that hasn't started may still lie in a hidden screen; of several set before, the last one holds.
        foreach (var other in Others(hidden: !IsStarted))
            if (IsStarted || !other.IsStarted)
                other.Put(false);
    }

    void Put(bool on)
    {
        isOn = on;
        Object?.Get<Toggled>()?.Apply(on);
    }

    protected internal override void OnStart()
    {
        if (Group == 0)
            Report();
        else if (isOn)
            TurnOn();
        else
            Object.Get<Toggled>()?.Apply(false);
    }

    protected internal override void OnClick()
    {
        if (!AnswersClicks)
            return;
        if (Sound.Length > 0)
            Button.SoundWanted?.Invoke(Sound);
        Change(!isOn);
    }

    void Change(bool on)
    {
        if (on && Group != 0)
        {
            TurnOn();
            return;
        }

        isOn = on;
        Report();
    }

    /// <summary>The others go off first, each with its notice.</summary>
    void TurnOn()
    {
        foreach (var other in Others(hidden: false))
        {
            if (!other.isOn)
                continue;
            other.isOn = false;
            if (other.IsStarted)
                other.Report();
        }

        if (IsDestroyed)
            return;
        isOn = true;
        Report();
    }

    void Report()
    {
        reporting++;
        try
        {
            changed?.Invoke(this);
        }
        finally
        {
            reporting--;
        }
    }

    IEnumerable<Toggle> Others(bool hidden)
    {
        var root = RootOf(Object);
        foreach (var other in root.GetBelow<Toggle>(hidden))
            if (other.Group == Group && !ReferenceEquals(other, this) && ReferenceEquals(RootOf(other.Object), root))
                yield return other;
    }

    static SceneObject RootOf(SceneObject place)
    {
        while (place.Get<Panel>() is not { IsRoot: true } && place.Parent is { } above)
            place = above;
        return place;
    }
}
