/*
 * Draws one attribute line in the wash window. CommitData first blanks the line, then fills it
 * from a WashBonusesValue, and hands over to ShowChange when a washed change is waiting to be
 * kept. Only that second path can show the arrow.
 */
namespace Sixfold;

/// <summary>One attribute in the wash window: its value, what washing has brought, the most it can bring, and a change to be kept.</summary>
[ForScripts]
[OnTemplate("Equip/EquipSuccinctWin", "TopPanel/WhitePanel/LifeBonuses")]
public sealed class UIBonusesItemRenderer : UIItemRenderer
{
    [Child("NameLabel")] Label mNameLabel;
    [Child("Num")] Label mNum;
    [Child("AddLabel")] Label mAddLabel;
    [Child("MaxLabel")] Label mMaxLabel;
    [Child("Arrow")] Sprite mArrow;

    protected override void CommitData()
    {
        // Everything is cleared before the check, so data of another type, or a row without a
        // name, leaves an empty line.
        mArrow.Object.Active = false;
        mNameLabel.Text = mNum.Text = mAddLabel.Text = mMaxLabel.Text = "";
        if (Data is not WashBonusesValue { name: { } name } row)
            return;
        mNameLabel.Text = name;
        mNum.Text = $"{row.num}";
        // A negative number brings its own minus, and zero gets no sign here.
        var sign = row.add < 1 ? "" : "+";
        if (row.isReplace)
        {
            // The bracket stays open because ShowChange closes it: add 12 and washAdd 3 read "(+12
            // +3)".
            ShowChange(row, $"{ColorConfig.BlueString}({sign}{row.add}");
        }
        else if (row.add != 0 || row.isBase)
        {
            mAddLabel.Text = $"{ColorConfig.BlueString}({(row.add == 0 ? "+" : sign)}{row.add})";
            mMaxLabel.Text = $"{ColorConfig.GrayString2}(最大{row.max})";
        }
    }

    void ShowChange(WashBonusesValue row, string kept)
    {
        // At the maximum only a gain reads "Max": add 20 of 20 with washAdd -2 still shows -2 and
        // an arrow.
        var isFull = row.add >= row.max && row.washAdd >= 1;
        mAddLabel.Text = kept + (isFull ? " [ff6a4a]Max)" : row.washAdd < 0 ? $" [ff6a4a]{row.washAdd})" : $" {ColorConfig.GreenString}+{row.washAdd})");
        mArrow.Object.Active = !isFull && row.washAdd != 0;
        mArrow.Picture = row.washAdd > 0 ? "up_arrow" : "down_arrow";
    }
}
