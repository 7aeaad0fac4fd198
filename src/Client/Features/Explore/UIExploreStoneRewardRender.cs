/*
 * Draws a stone from its XmlFushi row and its own level, and opens StonePopup for it on a tap.
 */
namespace Sixfold;

/// <summary>A stone that was bought with others. A tap tells about it.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreStoneRewardRender")]
public sealed class UIExploreStoneRewardRender : Cell<StoneValue>
{
    [Child] FramedIcon mFrame;
    [Child("Name")] Label mName;
    [Child("Level")] Label mLevel;
    [Child("Quality")] QualityStars mGrid;

    protected override void OnClick()
    {
        if (Record is { } stone)
            StonePopup.Show(stone, true, null);
    }

    protected override void Show(StoneValue stone)
    {
        // A stone whose item_id has no row leaves the cell as it was, though a tap still opens the
        // popup for it.
        if (XmlModel.Get<XmlFushi>(stone.item_id) is not { } row)
            return;
        mFrame.Show(row.head_icon, row.quality);
        mName.WriteName(row.name, row.quality);
        mLevel.Text = $"Lv.{stone.level}";
        mGrid.Show(row.star);
    }
}
