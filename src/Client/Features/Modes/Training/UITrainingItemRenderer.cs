/*
 * Draws one way to grow, with its picture on one side of the path and the text on the other. A tap
 * goes to eventHandler only if the cell has a record and ModuleGate finds the module open.
 */
namespace Sixfold;

/// <summary>A way to grow, at the left or the right of the path.</summary>
[ForScripts]
[OnTemplate("Training/TrainingItemRenderer")]
public sealed class UITrainingItemRenderer : Cell<TrainningValue>
{
    const int aside = 160;
    const int slope = 20;

    [Child("Image")] Sprite mImage;
    [Child("Image/Locker")] SceneObject mLocker;
    [Child("Image/Locker/Number")] NumberSprite mLevel;
    [Child("Image/Name")] Label mName;
    [Child("Line")] SceneObject mLine;
    [Child("Desc")] Label mDesc;

    protected override void OnStart()
    {
        // A new level can open a lock, so the cell is drawn again.
        this.Hear<LevelReached>(_ => InvalidNow());
        base.OnStart();
    }

    protected override void Show(TrainningValue way)
    {
        // For dir -1 the picture stands at -160, the text at 160, and the line is turned by -20;
        // for 1 the signs are swapped.
        mImage.Object.X = way.dir * aside;
        mDesc.Object.X = way.dir * -aside;
        mLine.Turn = way.dir * slope;
        mLine.Active = !way.isLast;
        // Draws the lock and also tells whether the way is locked, which picks the picture with
        // _D.
        var isLocked = FeatureLock.Show(way.module, mLocker, mLevel);
        mImage.Picture = isLocked ? way.module + "_D" : way.module;
        RedDot.Follow(mImage.Object, way.module).Asks = way.IsFlagged;
        var row = XmlModel.Get<XmlOpenConditions>(way.module);
        mName.Text = row?.name ?? "";
        mDesc.Text = TableText.Lines(row?.output);
    }

    public void OnTapped()
    {
        if (Record is { } way && ModuleGate.IsOpen(way.module))
            eventHandler?.Invoke(ActivityEventType.CLICK, way);
    }
}
