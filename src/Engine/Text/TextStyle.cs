namespace Sixfold.Engine;

/// <summary>Everything that decides how a text is set.</summary>
/// <param name="Width">Where lines break; 0 never breaks them.</param>
/// <param name="Height">Only asked for when the text shrinks to fit.</param>
/// <param name="Column">0 aligns to the left of the origin's column, 1 centres, 2 aligns to the right.</param>
/// <param name="Row">0 begins at the origin, 1 centres on it, 2 ends there.</param>
/// <param name="IsTyped">A short last line gets no company, or lines would jump under the player's hands.</param>
readonly record struct TextStyle(
    string Font,
    float Size,
    Vector2 Spacing,
    float Width,
    float Height,
    bool Shrinks,
    int Column,
    int Row,
    (Colour Top, Colour Bottom)? Gradient,
    bool IsTyped);
