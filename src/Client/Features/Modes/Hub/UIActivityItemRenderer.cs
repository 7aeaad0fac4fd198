/*
 * Draws one mode of the hub and decides whether a tap may open it. Show combines the card with its
 * lock, the offers in ActivityModel and the row in XmlOpenConditions. OnTapped checks the gate and
 * then the days, and raises CLICK, which the hub turns into opening the module. LevelReached
 * redraws the cell, since a new level may lift the lock.
 */
namespace Sixfold;

/// <summary>A mode: its picture, what it is about, and what keeps it closed.</summary>
[ForScripts]
[OnTemplate("Activity/ActivityItemRenderer")]
public sealed class UIActivityItemRenderer : Cell<ActivityValue>
{
    /// <summary>Where the words stand below an offer, and without one.</summary>
    const int below = -157;
    const int middle = -141;

    static readonly Colour dim = new(110, 110, 130);

    [Child("Image")] Picture mImage;
    [Child("Image/Locker")] SceneObject mLocker;
    [Child("Image/Locker/Number")] NumberSprite mLevel;
    [Child("Image/Time")] SceneObject mTime;
    [Child("Image/Time/Number")] NumberSprite mDays;
    [Child("Name")] Label mName;
    [Child("Desc")] Label mDesc;
    [Child("Offer")] Label mOffer;

    protected override void OnStart()
    {
        this.Hear<LevelReached>(_ => InvalidNow());
        base.OnStart();
    }

    protected override void Show(ActivityValue mode)
    {
        mImage.Image = AssetManager.Instace.LoadTexture(AssetURI.GetActivityPath(mode.module + "_bg"));
        var isLocked = FeatureLock.Show(mode.module, mLocker, mLevel);
        mOffer.Text = isLocked ? "" : ModelManager.GetModel<ActivityModel>().Offers.GetValueOrDefault(mode.module, "");
        // Reads the offer written just above, so the order matters: any offer moves the words to
        // -157, none leaves them at -141.
        mDesc.Object.Y = mOffer.Text.Length > 0 ? below : middle;
        mTime.Active = mode.time > 0;
        mDays.Number = $"{mode.time}";
        // The function reads the card anew whenever it is asked: while days remain there is no
        // dot, from 0 on the card's flag decides.
        RedDot.Follow(mImage.Object, mode.module).Asks = () => mode.time <= 0 && mode.IsFlagged();
        mImage.Tint = isLocked || mode.time > 0 ? dim : Colour.White;
        if (XmlModel.Get<XmlOpenConditions>(mode.module) is not { } row)
            return;
        mName.Text = row.name;
        mDesc.Text = TableText.Lines(row.output);
    }

    public void OnTapped()
    {
        if (Record is not { } mode || !ModuleGate.IsOpen(mode.module))
            return;
        if (mode.time > 0)
            LabelAlert.Show($"{mode.time}天后开放");
        else
            eventHandler?.Invoke(ActivityEventType.CLICK, mode);
    }
}
