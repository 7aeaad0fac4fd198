/*
 * Sets a name and the line to it on the picture, from the first row of the skill's part_sat: side,
 * height, x and y, in this order. With fewer than four numbers all stays as it was.
 */
namespace Sixfold;

/// <summary>Says on the large picture who strikes together.</summary>
[ForScripts]
[OnTemplate("Linkage/LinkageModule", "Strengthen/Image/Parter")]
public sealed class UILinkageParter : UIScriptBehaviour
{
    const int right = 2;
    const int up = 1;

    static readonly Vector2 lineEnd = new(80, 80);
    static readonly Vector2 namePlace = new(145, 121);

    [Child("Name")] Label mName;
    [Child("Line")] SceneObject mLine;

    protected override void CommitData()
    {
        if (mData is not XmlLinkage row || TableText.Rows(row.part_sat) is not [[var side, var height, var x, var y, ..], ..])
            return;
        // Side 1 with height 2 gives (-1, -1): the line is mirrored both ways, its end lies at
        // (-80, -80) and the name at (-145, -121).
        var way = new Vector2(side == right ? 1 : -1, height == up ? 1 : -1);
        Object.Position = new Vector2((float)x, (float)y);
        mLine.Scale = way;
        mLine.Position = lineEnd * way;
        mName.Pivot = side == right ? Pivot.Left : Pivot.Right;
        mName.Object.Position = namePlace * way;
        mName.Text = row.part_name;
    }
}
