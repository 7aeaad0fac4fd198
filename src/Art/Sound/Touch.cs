namespace Sixfold.Art.Sound;

/// <summary>How a note is played.</summary>
enum Touch
{
    Plain,

    /// <summary>The string is pressed behind the bridge, or the breath trembles: the pitch comes from below and sways.</summary>
    Sway,

    /// <summary>Struck again and again for as long as the note lasts.</summary>
    Roll,

    /// <summary>Damped at once.</summary>
    Short,
}
