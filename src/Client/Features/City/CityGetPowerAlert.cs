/*
 * Shows the size of a power change as a coloured number with an arrow, then removes itself. Show
 * builds the popup from its template and sets mPower before it calls Begin, which reads it, fades
 * the label and chains the last fade to End.
 */
namespace Sixfold;

/// <summary>Floats up when the player's battle power has changed, and goes by itself.</summary>
[ForScripts]
public sealed class CityGetPowerAlert : DisableBehaviour
{
    const int depth = 999;

    static readonly Vector2 place = new(0, -70);

    [Child("Label")] Label mLabel;
    [Child("Label/Sprite")] Sprite mSprArrow;
    [Child("Label/Label")] Label mTitle;

    long mPower;

    public static void Show(long power, SceneObject? parent = null)
    {
        // Without the template, or with neither a live parent nor a popup root, nothing is shown.
        if (AssetManager.Instace.LoadAtModule("CityGetPowerAlert", ModuleName.City) is not { } template || (parent.Live() ?? PopupManager.Root) is not { } root)
            return;
        var popup = template.Make(root);
        popup.Position = place;
        popup.Get<Panel>()?.Depth = depth;
        var alert = popup.Get<CityGetPowerAlert>()!;
        alert.mPower = power;
        alert.Begin();
    }

    public void Begin()
    {
        var isLoss = mPower < 1;
        var colour = isLoss ? ColorConfig.Red : ColorConfig.Green;
        mLabel.Tint = mTitle.Tint = colour;
        mLabel.OutlineColour = mTitle.OutlineColour = QualityName.RimOf(colour);
        mSprArrow.Picture = isLoss ? "down_arrow" : "up_arrow";
        // Colour and arrow carry the sign instead: -120 shows as a red 120 with the arrow down.
        mLabel.Text = $"{mPower}".Replace("-", "");
        Fade.Begin(mLabel.Object, 0.1f, 1, 0);
        UIDelayCall.Begin(mLabel.Object, 1, () => Fade.Begin(mLabel.Object, 1, 0).Ended.AddOnce(End));
    }

    public void End()
    {
        mLabel.Alpha = 0;
        Object.Destroy();
    }
}
