namespace Sixfold;

/// <summary>One ball of the wheel.</summary>
[ForScripts]
public sealed class FateBallValue
{
    /// <summary>In the middle, and the next to be lit.</summary>
    public bool isSelected;

    /// <summary>Its place on the arc, 0 to 6 from the left.</summary>
    public int ball_pos;

    /// <summary>The level that it stands for; one that doesn't exist shows nothing.</summary>
    public int ball_id;

    /// <summary>Whether it is lit.</summary>
    public bool ball_status;
}
