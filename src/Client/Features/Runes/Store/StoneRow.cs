/*
 * Fills what the rows about a stone have in common, from the icon down to the attribute texts.
 * CommitData asks the subclass for its Stone, finds the XmlFushi row by item_id, writes the shared
 * labels and ends with Show for the subclass's own part.
 */
namespace Sixfold;

/// <summary>A row that tells about one stone.</summary>
public abstract class StoneRow : UIItemRenderer
{
    [Child("Item")] UIStoneIconRender mRender;
    [Child("Name")] Label mName;
    [Child("Level/Label")] Label mLevel;
    [Child("Quality/Label")] Label mQuality;
    [Child("Attribute/Label1")] Label mAttribute1;
    [Child("Attribute/Label2")] Label mAttribute2;

    protected abstract StoneValue? Stone { get; }

    protected override void CommitData()
    {
        // Show is reached only with a stone and its table row, which is why subclasses may write
        // Stone! there.
        if (Stone is not { } stone || XmlModel.Get<XmlFushi>(stone.item_id) is not { } row)
            return;
        mRender.Data = stone;
        mName.WriteName(row.name, row.quality);
        mLevel.Text = $"Lv.{stone.level}";
        mQuality.Text = $"{row.quality}";
        mAttribute1.Text = string.Join('\n', StoneText.FullAttributesOf(stone));
        var washed = ModelManager.GetModel<StoneModel>().GetStoneWashPercent(stone);
        mAttribute2.Text = washed > 0 ? $"洗练 {washed}%" : "";
        Show(row);
    }

    /// <summary>What only this kind of row has.</summary>
    protected abstract void Show(XmlFushi row);
}
