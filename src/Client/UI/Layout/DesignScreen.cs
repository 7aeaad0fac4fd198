namespace Sixfold;

/// <summary>The screen for which all templates were laid out.</summary>
static class DesignScreen
{
    public const float Aspect = 0.5633803f;

    /// <summary>The same the other way round.</summary>
    public const float Tallness = 1.775f;

    /// <summary>A hair more than needed, so that no rim shows.</summary>
    public const float Rim = 0.005f;

    /// <summary>Width by height of the present screen.</summary>
    public static float Present => (float)Screen.Width / Screen.Height;
}
