namespace Sixfold.Engine;

/// <summary>A line of text that the player types, shown by the child "Label".</summary>
public sealed class Input : Component
{
    [Copied] Handlers<Input>? changed;
    [Copied] Handlers<Input>? submitted;
    [Copied] string text = "";

    /// <summary>Typed and code-set text alike, never from inside its own notice.</summary>
    public Handlers<Input> Changed => changed ??= new Handlers<Input>();

    public Handlers<Input> Submitted => submitted ??= new Handlers<Input>();

    public string Text
    {
        get => text;
        set => text = value ?? "";
    }

    public string Placeholder { get; set; } = "";

    public bool IsPassword { get; set; }

    /// <summary>Most characters; 0 is no limit.</summary>
    public int Limit { get; set; }

    public bool HasFocus { get; set; }
}
