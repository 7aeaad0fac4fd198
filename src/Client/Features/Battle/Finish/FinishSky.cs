namespace Sixfold;

/// <summary>What drifts behind the end of a fight.</summary>
public enum FinishSky
{
    Night = 1,
    Gold,
    Ashes,
}
