/*
 * Pairs the child buttons of Times with the rows of XmlExploreCost by position, and reports the
 * chosen length as DO_EXPLORE.
 */
namespace Sixfold;

/// <summary>How long the journey shall last.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreTimeSelector")]
public sealed class UIExploreTimeSelector : JourneyPopup<UIExploreTimeSelector>
{
    const int hour = 3600;

    [Child("Times")] SceneObject mTimes;

    /// <summary>The buttons stand in the order of the table.</summary>
    public void OnTime(SceneObject button)
    {
        Close();
        Tell(ExploreEventType.DO_EXPLORE, XmlModel.GetAll<XmlExploreCost>()[mTimes.Children.ToArray().IndexOf(button)].Length);
    }

    protected override void OnStart()
    {
        // Zip ends with the shorter side: a button without a row keeps its template's look, and a
        // row without a button isn't offered.
        foreach (var (button, row) in mTimes.Children.ToArray().Zip(XmlModel.GetAll<XmlExploreCost>()))
            Show(button.Get<Button>()!, row);
        base.OnStart();
    }

    static void Show(Button button, XmlExploreCost row)
    {
        var price = ResourceValue.Parse(row.price ?? "");
        // Whole hours only: a Length of 7200 gives 2, and 5400 gives 1.
        button.Text = $"游历{row.Length / hour}小时     {(price is null ? "免费" : $"{price.num}元宝")}";
        button.IsDim = price is not null && !CostText.CanPay(price);
    }
}
