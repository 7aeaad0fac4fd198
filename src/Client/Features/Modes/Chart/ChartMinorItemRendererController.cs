namespace Sixfold;

/// <summary>Chooses one kind among heroes, equipment or treasures. The chosen one can't be pressed.</summary>
[ForScripts]
[OnTemplate("Chart/ChartMinorItemRenderer")]
public sealed class ChartMinorItemRendererController : Cell<ASObject>
{
    public const string CLICK = "clickMinor";

    [Child("Button")] Button mButton;
    [Child("Chosen")] SceneObject mChosen;

    /// <summary>"majorType" and "minor" say what it chooses, "is_on" what is chosen.</summary>
    protected override void Show(ASObject kind)
    {
        mButton.Normal = (kind.Int("majorType") == ResourceType.HeroBid ? "race_" : "minor_") + kind.Int("minor");
        mChosen.Active = kind.Int("minor") == kind.Int("is_on");
        mButton.Usable = !mChosen.Active;
    }

    public void OnButton()
    {
        AudioManager.GetInstance().PlaySound("icon_button");
        eventHandler?.Invoke(CLICK, Record);
    }
}
