namespace Sixfold.Engine;

/// <summary>Shows its state through the sprite of its object. One that is not usable still catches the touch.</summary>
public sealed class Button : Component
{
    [Copied] Handlers<Button>? clicked;
    [Copied] bool isUsable = true;

    public Handlers<Button> Clicked => clicked ??= new Handlers<Button>();

    public string Normal { get; set; } = "";

    public string Hover { get; set; } = "";

    public string Pressed { get; set; } = "";

    public string Disabled { get; set; } = "";

    public Colour DisabledTint { get; set; } = new(128, 128, 128);

    /// <summary>Name of the sound that a click plays.</summary>
    public string Sound { get; set; } = "";

    public bool Usable
    {
        get => isUsable;
        set => isUsable = value;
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
}
