namespace Sixfold;

/// <summary>One thing that affection gives: bright once the hero is fond enough.</summary>
[ForScripts]
[OnTemplate("DaoHeng/DaoHengNatureItemRenderer")]
public sealed class DaoHengNatureItemRendererController : Cell<DaoHengImprovement>
{
    /// <summary>Dim, and still to be read.</summary>
    static readonly Colour dim = Colour.From(0.62f, 0.6f, 0.64f);

    [Child("Bg")] SceneObject mStripe;
    [Child("Icon")] Sprite mIcon;
    [Child("Label")] Label mLevel;
    [Child("LabelName")] Label mName;
    [Child("LabelValue")] Label mValue;

    protected override void Show(DaoHengImprovement gain)
    {
        mStripe.Active = gain.index % 2 == 0;
        mIcon.Tint = gain.is_on ? ColorConfig.White : ColorConfig.Gray;
        mLevel.Tint = mName.Tint = mValue.Tint = gain.is_on ? ColorConfig.Orange : dim;
        mLevel.Text = $"{gain.level}";
        mName.Text = gain.name;
        mValue.Text = "+" + gain.value;
    }
}
