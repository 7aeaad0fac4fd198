/*
 * Shows the furnace and lets the player light it, lengthen its burning or buy quick batches. Every
 * drawing starts from the model's OPEN_FACTORY_WORK_SUCCEED event: actions and the end of the
 * countdown only ask again through AskForFurnace, and the answer redraws the page. The same answer
 * is passed on to the two popups, which do not listen for it themselves, so this page has to be
 * there for them to stay current.
 */
namespace Sixfold;

/// <summary>The orchard's page with the furnace, which makes money of peaches as long as it burns.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryProcesseView")]
public sealed class FactoryProcesseController : Controller
{
    static readonly Vector2 alone = new(0, -35);
    static readonly Vector2 besideTime = new(200, -35);

    [Child("Center")] FurnaceGauge mGauge;
    [Child("Center/Body/Light")] SceneObject mLight;
    [Child("Center/RateNext/Label")] UIAddSpriteAtLabel mRateNext;
    [Child("Center/Limit")] SceneObject mLimit;
    [Child("Center/Gold")] UIAddSpriteAtLabel mGold;
    [Child("Bottom/Confirm")] Button mConfirm;
    [Child("Bottom/Time")] Countdown mTime;

    readonly FactoryModel mModel = ModelManager.GetModel<FactoryModel>();

    protected override void OnStart()
    {
        this.Observe(mModel, FactoryTypeEvent.OPEN_FACTORY_WORK_SUCCEED, _ => OpenFactoryWorkSucceed());
        this.Observe(mModel, FactoryTypeEvent.OVER_FACTORY_TIME_SUCCEED, start => OverFactoryTimeSucceed((int)start!));
        this.KeepAsking(AskForFurnace);
    }

    void AskForFurnace() => mModel.DoOpenFactoryWork(0);

    void OpenFactoryWorkSucceed()
    {
        if (mModel.OpenFactoryWorkInfoValue is not { } furnace)
            return;
        mGauge.Show(furnace);
        // There is no row above the highest level, so null means the furnace is fully grown.
        var next = XmlModel.Get<XmlFactoryWork>(furnace.lv + 1);
        mRateNext.Write(ColorConfig.GreenString + (next is null ? "等级已满" : FurnaceGauge.Rate(next)));
        // FillOf caps at exactly 1, so the comparison holds for 120 of 120 as for 150 of 120. The
        // mark shows only if a higher level exists.
        mLimit.Active = next is not null && FurnaceGauge.FillOf(furnace) == 1;
        mGold.Write($"您拥有的桃元  {IconCode.OfResource(MajorType.OrchardCoin)} : {ColorConfig.YellowString}{StringHelper.Short(furnace.vgold)}");
        ShowFire(furnace.ctime);
        FactoryAddTimePopup.Data(furnace);
        FactoryOTPopup.Data(furnace);
    }

    void ShowFire(int seconds)
    {
        var isBurning = seconds > 0;
        mLight.Active = isBurning;
        mTime.Object.Active = isBurning;
        // When the time runs out the server is asked, and its answer puts out the light and moves
        // the button back to the middle.
        mTime.Begin(seconds, $"生产持续时间: {ColorConfig.BlueString}{{0}}", AskForFurnace);
        mConfirm.Object.Position = isBurning ? besideTime : alone;
        mConfirm.Text = isBurning ? "延长时间" : "开始生产";
    }

    /// <summary>
    /// start is the value sent with the request, so the message tells which of the two actions
    /// succeeded.
    /// </summary>
    void OverFactoryTimeSucceed(int start)
    {
        LabelAlert.Show(start == FactoryModel.Light ? "开始生产" : "延长成功");
        AskForFurnace();
    }

    /// <summary>How long it still burns and rests is asked for anew: both have been running down since.</summary>
    public void OnClickConfirm()
    {
        // Uses the running countdown, not the stored ctime, which does not shrink between answers.
        // Once it reaches zero the click lights the furnace instead.
        if (mTime.Left > 0 && mModel.OpenFactoryWorkInfoValue is { } furnace)
        {
            // The popup opens at once with the stored value; the answer to the request then
            // corrects its times through FactoryAddTimePopup.Data.
            FactoryAddTimePopup.Show(furnace);
            AskForFurnace();
        }
        else
        {
            mModel.DoOverFactoryTime(FactoryModel.ForNothing, FactoryModel.Light);
        }
    }

    public void OnClickOT()
    {
        // Before the first answer there is no level or day count to price a batch with, so the
        // click does nothing.
        if (mModel.OpenFactoryWorkInfoValue is { } furnace)
            FactoryOTPopup.Show(furnace);
    }
}
