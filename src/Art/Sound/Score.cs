namespace Sixfold.Art.Sound;

/// <summary>One sound or piece of music, ready to be played.</summary>
sealed class Score
{
    /// <summary>The files it is stored as: "Music/main_bg".</summary>
    public required string[] Names { get; init; }

    /// <summary>Its own lines of the description.</summary>
    public string Source { get; set; } = "";

    /// <summary>Seconds.</summary>
    public double Length { get; set; }

    /// <summary>What rings on after the end is heard at the beginning.</summary>
    public bool Loops { get; set; }

    /// <summary>Of the whole, in decibels below full scale.</summary>
    public double Loudness { get; set; } = -20;

    /// <summary>How much of the room is heard, 0 to 1.</summary>
    public double Room { get; set; } = 0.25;

    public List<Part> Parts { get; } = [];
}
