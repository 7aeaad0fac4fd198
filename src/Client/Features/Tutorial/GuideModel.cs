namespace Sixfold;

/// <summary>Where the tutorial stands.</summary>
[ForScripts]
public sealed class GuideModel : Model
{
    int mStep;

    /// <summary>The next one to run; 0 while none does.</summary>
    public int Step
    {
        get => mStep;
        set => mStep = value;
    }
}
