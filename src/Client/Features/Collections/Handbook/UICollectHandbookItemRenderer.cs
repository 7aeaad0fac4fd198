/*
 * Draws a chapter as a cover picture with its title and progress, and reports a tap with the whole
 * record. Show takes the fixed texts from the table row and the open state from
 * handbookOpenInfoValue. CoverOf finds the picture by going from chapter to group to thing.
 */
namespace Sixfold;

/// <summary>The cover of a chapter.</summary>
[ForScripts]
[OnTemplate("CollectActivity/CollectHandbookItemRenderer")]
public sealed class UICollectHandbookItemRenderer : Cell<CollectHandbookOpenItemValue>
{
    static readonly Colour dark = new(90, 90, 100);

    [Child("Cover")] Picture mCover;
    [Child("Lock")] SceneObject mLock;
    [Child("Title")] Label mTitle;
    [Child("Progress")] Label mProgress;

    public void OnTap() => eventHandler?.Invoke(CollectActivityEventType.ON_CLICK_ASSOCIATION_DETAIL, Record);

    protected override void Show(CollectHandbookOpenItemValue chapter)
    {
        var (row, state) = (chapter.xmlHandbook, chapter.handbookOpenInfoValue);
        var isOpen = state.openF == 1;
        mLock.Active = !isOpen;
        mCover.Tint = isOpen ? Colour.White : dark;
        mCover.Image = CoverOf(row) is { } cover ? AssetManager.Instace.LoadTexture(cover) : null;
        mTitle.Text = row.info;
        // An open chapter counts its own progress. A locked one names the chapter with the id one
        // lower and the first number of that chapter's limit, so a limit of "5,2" there shows 5.
        if (isOpen)
            mProgress.Text = $"{ColorConfig.GreenString}完成度:{state.curNum}/{state.maxNum}";
        else if (XmlModel.Get<XmlHandbook>(row.id - 1) is { } before)
            mProgress.Text = $"{ColorConfig.RedString}{before.info}{before.limit.Split(',')[0]}项开启";
        RedDot.Show(Object, chapter.isHasCanActivate);
    }

    /// <summary>The first thing of the last group.</summary>
    static string? CoverOf(XmlHandbook row)
    {
        // The chapter must hold exactly one row of groups. If that ends in 7, cell 7 is read, and
        // a couple_cell of "3,31001,2" gives kind 3 and id 31001, a treasure. Any other shape
        // gives no cover.
        if (TableText.Rows(row.couple_group) is not [[.., var last]] || TableText.Rows(XmlModel.Get<XmlHandbookCell>((int)last)?.couple_cell) is not [[var kind, var id, ..], ..])
            return null;
        return XmlHandbookCell.KindOf((int)kind) switch
        {
            ResourceType.HeroBid => XmlModel.Get<XmlHero>((int)id) is { } hero ? AssetURI.GetHeroPath(hero.body_img) : null,
            ResourceType.EquipBid => XmlModel.Get<XmlItemArm>((int)id) is { } piece ? AssetURI.GetEquipPath(piece.body_img) : null,
            _ => XmlModel.Get<XmlItemTreasure>((int)id) is { } treasure ? AssetURI.GetTreasureBodyPath(treasure.body_img) : null,
        };
    }
}
