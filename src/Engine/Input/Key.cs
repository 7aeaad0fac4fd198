namespace Sixfold.Engine;

/// <summary>The keys that the game knows, whatever the keyboard; typed and pasted characters come as text.</summary>
public enum Key
{
    Back,
    Submit,

    /// <summary>On to the next input; with shift to the one before.</summary>
    Next,
    Backspace,
    Delete,
    Left,
    Right,
    Up,
    Down,
    Home,
    End,
    SelectAll,
    Copy,
    Cut,
}
