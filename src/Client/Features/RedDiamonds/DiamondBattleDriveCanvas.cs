/*
 * Lets the best of the last evening appear one by one, then the button that asks for the present.
 */
namespace Sixfold;

/// <summary>The three best of the last evening, in whose names everybody gets a present.</summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondBattleModule", "DriveCanvas")]
public sealed class DiamondBattleDriveCanvas : UIScriptBehaviour
{
    const float oneAfterAnother = 0.3f;
    const float buttonComes = 1.2f;

    [Child("BtnDrive")] Button mBtnDrive;
    [Child("Panel")] SceneObject mPanel;

    public void OnDrive() => onTrigger?.Invoke("ClickDrive", null);

    protected override void CommitData()
    {
        if (mData is not DiamondBattleInfoValue info)
            return;
        // Set before the rows are shown, because they read it there: three people start at 0.3,
        // 0.6 and 0.9 seconds, ahead of the button at 1.2.
        foreach (var (index, best) in info.driver_list.Index())
            best.delay = (index + 1) * oneAfterAnother;
        mPanel.GetBelow<DiamondBattleDriveItemRenderer>(true).ShowEach(info.driver_list);
        Grow.Begin(mBtnDrive.Object, oneAfterAnother, Vector2.One, from: Vector2.Zero).Delay = buttonComes;
    }
}
