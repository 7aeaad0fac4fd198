/*
 * Draws a title from the picture named in its XmlCallBoard row, found by seri_id, and shows the
 * select mark when select is 1. A tap sends the record up through eventHandler to
 * NewBulletinBoardTittle.
 */
namespace Sixfold;

/// <summary>The title of one announcement, as a picture.</summary>
[ForScripts]
[OnTemplate("BulletinBoard/NewBuletinBoardTittleItemRenderer")]
public sealed class NewBulletinBoardTittleItemRenderer : Cell<BoardsNewsInfoValue>
{
    public const string Click = "Click";

    [Child("Tittle")] Sprite mPicture;
    [Child("Select")] SceneObject mSelect;

    protected override void OnClick() => eventHandler?.Invoke(Click, Record);

    protected override void Show(BoardsNewsInfoValue news)
    {
        if (XmlModel.Get<XmlCallBoard>(news.seri_id) is { } row)
            mPicture.Picture = row.board_picture;
        mPicture.UseNaturalSize();
        mSelect.Active = news.select == 1;
    }
}
