namespace Sixfold.Engine;

/// <summary>
/// Shows its state through the sprite of its object. One that is not usable still catches the touch.
/// A disabled component looks normal and takes no clicks. Pictures are names in the sprite's atlas or whole "Module/Atlas:name" ones.
/// </summary>
[ForScripts]
public sealed class Button : Component, ITouched
{
    [Copied] Handlers<Button>? clicked;
    [Copied] bool isUsable = true;
    [Copied] bool isDim;
    [Copied] string normal = "";
    [Copied] string hover = "";
    [Copied] string pressed = "";
    [Copied] string disabled = "";
    [Copied] Colour disabledTint = new(128, 128, 128);
    [Copied] Colour ownTint = Colour.White;
    [Copied] bool isGreyed;
    [Copied] string? shown;
    bool isHovered;
    bool isPressed;

    /// <summary>Hears the name of the sound that a click wants.</summary>
    public static Action<string>? SoundWanted { get; set; }

    /// <summary>Wanted by every click that something answered, on buttons or elsewhere, when no other sound began with it.</summary>
    public static string UsualSound { get; set; } = "";

    public Handlers<Button> Clicked => clicked ??= new Handlers<Button>();

    public string Normal
    {
        get => normal;
        set => Set(ref normal, value);
    }

    public string Hover
    {
        get => hover;
        set => Set(ref hover, value);
    }

    public string Pressed
    {
        get => pressed;
        set => Set(ref pressed, value);
    }

    public string Disabled
    {
        get => disabled;
        set => Set(ref disabled, value);
    }

    /// <summary>Multiplies the picture while the button is not usable.</summary>
    public Colour DisabledTint
    {
        get => disabledTint;
        set => Set(ref disabledTint, value);
    }

    /// <summary>Name of the sound that a click plays, in place of the usual one.</summary>
    public string Sound { get; set; } = "";

    public bool Usable
    {
        get => isUsable;
        set => Set(ref isUsable, value);
    }

    /// <summary>Looks like one that is not usable, and still answers.</summary>
    public bool IsDim
    {
        get => isDim;
        set => Set(ref isDim, value);
    }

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

    protected internal override bool AnswersClicks => isUsable && Enabled;

    void ITouched.OnTouch(Touch touch)
    {
        isHovered = touch.Kind is not TouchKind.Left && (isHovered || touch.Kind is TouchKind.Entered);
        isPressed = touch.Kind is TouchKind.Pressed || (isPressed && touch.Kind is not (TouchKind.Released or TouchKind.Left or TouchKind.DragStarted));
        Show();
    }

    internal void Click()
    {
        if (Sound.Length > 0)
            SoundWanted?.Invoke(Sound);
        clicked?.Invoke(this);
    }

    protected internal override void OnCreated() => Show();

    protected internal override void OnShown() => Show();

    protected internal override void OnHidden()
    {
        isHovered = isPressed = false;
        Show();
    }

    void Set<T>(ref T field, T value)
    {
        if (IsDestroyed || EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Show();
    }

    void Show()
    {
        if (!IsCreated || IsDestroyed || Object.Get<Sprite>() is not { } sprite)
            return;
        // A picture that was set past the button is its new normal one.
        if (normal.Length == 0 || (shown is not null && shown != sprite.Picture))
            normal = sprite.Picture;
        var wanted = !Enabled ? normal : !isUsable || isDim ? disabled : isPressed ? pressed : isHovered ? hover : normal;
        sprite.Show(wanted.Length > 0 ? wanted : normal);
        shown = sprite.Picture;
        Grey(sprite, Enabled && (!isUsable || isDim));
    }

    /// <summary>Leaves the sprite's own tint alone but for the time in which it is disabled.</summary>
    void Grey(Sprite sprite, bool isWanted)
    {
        if (isWanted && !isGreyed)
            ownTint = sprite.Tint;
        if (isWanted || isGreyed)
            sprite.Tint = isWanted ? ownTint * disabledTint : ownTint;
        isGreyed = isWanted;
    }
}
