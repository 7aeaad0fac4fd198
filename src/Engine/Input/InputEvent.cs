namespace Sixfold.Engine;

/// <summary>What the window or a test tells the input system; handed out at the beginning of the next tick.</summary>
/// <param name="Value">The new position in units of the picture, or the notches of the wheel.</param>
/// <param name="IsSecond">A press that makes a double click with the one before it.</param>
readonly record struct InputEvent(InputEvent.Of Kind, Vector2 Value = default, string Text = "", Key Key = default, bool WithShift = false, bool IsSecond = false)
{
    public enum Of
    {
        Move,
        Press,
        Release,
        LetGo,
        Wheel,
        Text,
        Composition,
        Key,
    }
}
