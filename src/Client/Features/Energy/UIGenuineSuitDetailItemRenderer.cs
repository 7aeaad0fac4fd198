namespace Sixfold;

/// <summary>One suit of orbs with a cell for each number of pieces.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuineSuitDetailItemRenderer")]
public sealed class UIGenuineSuitDetailItemRenderer : Cell<XmlZhenqiSuit>
{
    [Child("Title")] Label mTitle;
    [Child("Levels")] Label mLevels;
    [Children] UIGenuineSuitDetailCellItemRenderer[] mItems = [];

    protected override void Show(XmlZhenqiSuit suit)
    {
        mTitle.Text = ColorConfig.GreenString + suit.name;
        mLevels.Text = "总等级 " + string.Join(" / ", XmlZhenqiSuit.AllLevel(suit.effect_2));
        foreach (var cell in mItems)
            cell.Data = suit;
    }
}
