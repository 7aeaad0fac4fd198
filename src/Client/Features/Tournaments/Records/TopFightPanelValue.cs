namespace Sixfold;

/// <summary>One of the week's five stages.</summary>
[ForScripts]
public sealed class TopFightPanelValue
{
    /// <summary>1 signing up, 2 groups, 3 elite brackets, 4 guessing, 5 the last bracket.</summary>
    public int id;

    /// <summary>Above 0 while it is under way.</summary>
    public int open;

    /// <summary>2 when the player takes part in it, else 1.</summary>
    public int sign;
}
