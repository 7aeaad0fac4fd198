namespace Sixfold;

/// <summary>How long the journey shall last.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreTimeSelector")]
public sealed class UIExploreTimeSelector : SinglePopup<UIExploreTimeSelector>
{
    const int hour = 3600;

    [Child("Times")] SceneObject mTimes;

    int mArea;

    public static void Show(int area)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mArea = area;
        popup.InvalidNow();
    }

    /// <summary>The buttons stand in the order of the table.</summary>
    public void OnTime(SceneObject button)
    {
        var row = XmlModel.GetAll<XmlExploreCost>()[mTimes.Children.ToArray().IndexOf(button)];
        Close();
        ModelManager.GetModel<ExploreModel>().DoStartExplore(mArea, row.Length);
    }

    protected override void CommitData()
    {
        foreach (var (button, row) in mTimes.Children.ToArray().Zip(XmlModel.GetAll<XmlExploreCost>()))
            button.Get<Button>()!.Text = $"游历{row.Length / hour}小时  {(ResourceValue.Parse(row.price ?? "") is { } price ? $"{price.num}元宝" : "免费")}";
    }
}
