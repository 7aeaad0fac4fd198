namespace Sixfold;

/// <summary>Tells about a piece that the player has, in the screen, so that the other pieces can be touched meanwhile.</summary>
[ForScripts]
public sealed class SnatchTreasureInfoController : DataView<TreasureFragmentValue>
{
    [Child("Icon")] FramedIcon mIcon;
    [Child("FragName")] Label mName;
    [Child("FragDesc")] Label mAbout;
    [Child("NowPartNumber")] Label mNumber;

    public void OnClose() => Object.Active = false;

    protected override void CommitData()
    {
        if (mData is not { } piece || XmlModel.Get<XmlItemTreasureFragment>(piece.item_id) is not { } row || GoodsLook.Of(piece) is not { } look)
            return;
        mIcon.Show(look.Icon, look.Quality, look.Atlas);
        mName.WriteName(row.name, row.quality);
        mAbout.Text = row.info;
        mNumber.Text = $"当拥有数量: {piece.num}";
    }
}
