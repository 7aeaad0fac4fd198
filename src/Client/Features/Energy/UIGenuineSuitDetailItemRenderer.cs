namespace Sixfold;

/// <summary>One suit of orbs with a cell for each number of pieces.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuineSuitDetailItemRenderer")]
public sealed class UIGenuineSuitDetailItemRenderer : UIItemRenderer
{
    [Child("Title")] Label mTitle;
    [Children] UIGenuineSuitDetailCellItemRenderer[] mItems = [];

    protected override void CommitData()
    {
        if (Data is not XmlZhenqiSuit suit)
            return;
        mTitle.Text = ColorConfig.GreenString + suit.name;
        foreach (var cell in mItems)
            cell.Data = suit;
    }
}
