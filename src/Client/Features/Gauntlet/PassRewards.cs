/*
 * Writes the text and the number of stars, and fills the grid with the rewards after Merge has put
 * them together.
 */
namespace Sixfold;

/// <summary>What so many stars have brought.</summary>
public sealed class PassRewards : Component
{
    [Child("LabelDesc")] Label mLblDesc;
    [Child("Star/Label")] Label mLblStar;
    [Child("ScrollView/Grid")] Grid mGrid;

    public void Show(List<ResourceValue> rewards, string about, int stars)
    {
        mLblDesc.Text = about;
        mLblStar.Text = $"{stars}";
        RewardCells.Fill(mGrid, RewardCells.ByNumber(ResourceValue.Merge(rewards)));
    }
}
