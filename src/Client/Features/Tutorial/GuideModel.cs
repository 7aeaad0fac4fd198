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

    /// <summary>Begins the guide of a feature that has just opened.</summary>
    public void Execute(XmlOpenConditions opened) => Execute(opened.guide_step);

    /// <summary>Goes on with the tutorial from this step.</summary>
    public void Execute(int step) => mStep = step;
}
