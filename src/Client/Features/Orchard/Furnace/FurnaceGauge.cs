namespace Sixfold;

/// <summary>How far the furnace has come: its level, the peaches in it, and what it makes in an hour.</summary>
public sealed class FurnaceGauge : Component
{
    const float rise = 1;

    [Child("Level")] Label mLevel;
    [Child("Exp/Progress")] Bar mProgress;
    [Child("Exp/Progress/Label")] Label mExp;
    [Child("Rate/Label")] UIAddSpriteAtLabel mRate;

    /// <summary>"49 (a coin) /小时".</summary>
    public static string Rate(XmlFactoryWork? level) => $"{level?.output_vgold}  {IconCode.OfResource(MajorType.OrchardCoin)} /小时";

    public static float FillOf(OpenFactoryWorkInfoValue furnace) => XmlModel.Get<XmlFactoryWork>(furnace.lv) is { need_num: > 0 and var need } ? Math.Min(1, furnace.exp / (float)need) : 1;

    public void Show(OpenFactoryWorkInfoValue furnace)
    {
        ShowLevel(furnace.lv);
        ShowPeaches(furnace);
        mProgress.Value = FillOf(furnace);
    }

    public void ShowLevel(int level) => mLevel.Text = $"精炼炉等级: {ColorConfig.GreenString}{level}";

    /// <summary>All but the level and the bar, which follow by themselves.</summary>
    public void ShowPeaches(OpenFactoryWorkInfoValue furnace)
    {
        var level = XmlModel.Get<XmlFactoryWork>(furnace.lv);
        mExp.Text = $"{StringHelper.Short(furnace.exp)}/{level?.need_num}";
        mRate.Write(Rate(level));
    }

    public void Empty() => mProgress.Value = 0;

    public void Rise(float to, Action reached)
    {
        if (mProgress.Value == to)
            reached();
        else
            UITweenBar.Begin(mProgress, to, rise, onFinish: reached);
    }
}
