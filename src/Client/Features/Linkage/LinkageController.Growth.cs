/*
 * Serves the tab where skills grow: a list, a large picture of one skill and icons of its
 * neighbours. ShowGrowing refills the list and picks an entry. Picking, swiping and centring a
 * cell end in SetLinkageImage, which keeps mSelectValue, picture and icons in step.
 */
namespace Sixfold;

public sealed partial class LinkageController
{
    [Child("Strengthen")] SceneObject mStrengthen;
    [Child("Strengthen/ScrollView/Layout")] UIListContent mStrengthenList;
    [Child("Strengthen/ScrollView/Layout")] CentreOnChild mCentre;
    [Child("Strengthen/Image")] Picture mImage;
    [Child("Strengthen/Image")] SwipeArea mSwipe;
    [Child("Strengthen/Image/Parter")] UILinkageParter mParter;
    [Child("Strengthen/Preview/LeftIcon")] UILinkageIconRender mLeftIcon;
    [Child("Strengthen/Preview/RightIcon")] UILinkageIconRender mRightIcon;

    LinkageStrengthenValue? mSelectValue;

    ListCollection Growing => mStrengthenList.DataProvider ?? new ListCollection();

    /// <summary>Begins with what can grow now. A skill that has just risen stays where it is.</summary>
    void ShowGrowing()
    {
        // Remembered by id, because the list is about to be replaced and its entries with it.
        var shown = mSelectValue?.item?.id;
        mStrengthenList.DataProvider = mModel.GetStrengthenLinkages();
        var list = Growing.Cast<LinkageStrengthenValue>().ToList();
        // Tries the skill shown before, then the first that can grow, then the last one. An empty
        // list gives null, which Select ignores.
        Select(list.Find(entry => entry.item.id == shown && (SocketManager.IsUnasked || CanGrow(entry))) ?? list.Find(CanGrow) ?? list.LastOrDefault());
    }

    /// <summary>
    /// Without a table row the limit is null and the comparison false, so the skill counts as
    /// unable to grow.
    /// </summary>
    static bool CanGrow(LinkageStrengthenValue entry) => entry.status > 0 && entry.item.lv < XmlModel.Get<XmlLinkage>(entry.item.id)?.level_limit;

    void Select(LinkageStrengthenValue? entry)
    {
        if (entry is null)
            return;
        mStrengthenList.MoveTo(Growing.IndexOf(entry));
        SetLinkageImage(entry);
    }

    void SetLinkageImage(LinkageStrengthenValue entry)
    {
        if (XmlModel.Get<XmlLinkage>(entry.item.id) is { } row)
        {
            mImage.Image = AssetManager.Instace.LoadTexture(AssetURI.GetLinkagePath(row.png_name));
            mImage.UseNaturalSize();
            mParter.Data = row;
        }

        // Must come before the previews, since Neighbour counts from mSelectValue.
        mSelectValue = entry;
        Preview(mLeftIcon, -1);
        Preview(mRightIcon, 1);
    }

    void Preview(UILinkageIconRender icon, int way)
    {
        var neighbour = Neighbour(way);
        icon.Object.Active = neighbour is not null;
        icon.Data = neighbour?.item;
    }

    /// <summary>
    /// At index 0 of three entries, -1 leads to -1 and gives null, while 1 leads to index 1. Null
    /// hides the icon and makes a swipe do nothing.
    /// </summary>
    LinkageStrengthenValue? Neighbour(int way) =>
        mSelectValue is not null && Growing.IndexOf(mSelectValue) + way is var index && index >= 0 && index < Growing.Count ? (LinkageStrengthenValue)Growing[index]! : null;

    void OnCenter(SceneObject cell)
    {
        if (cell.Get<UILinkageStrengthenRender>()?.Data is LinkageStrengthenValue entry)
            SetLinkageImage(entry);
    }
}
