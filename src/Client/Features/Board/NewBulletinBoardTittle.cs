/*
 * Shows the titles in a list that is set up in OnStart and filled in CommitData. Taps go from the
 * cell through OnClickItem to onTrigger; the controller answers with OnUpdataItem, which moves the
 * mark.
 */
using System.Collections;

namespace Sixfold;

/// <summary>The titles of all announcements.</summary>
[ForScripts]
[OnTemplate("NewBulletinBoard/NewBulletinBoardModule", "Popup/TittleCanvas")]
public sealed class NewBulletinBoardTittle : UIScriptBehaviour
{
    public const string ONCLICKITEM = "clickitem";

    readonly ListCollection mListCollection = new();
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    protected override void OnStart()
    {
        mListContent.itemSize = 105;
        mListContent.childrenCount = 10;
        mListContent.ItemRenderer = AssetManager.Instace.LoadAtModule("NewBuletinBoardTittleItemRenderer", "BulletinBoard");
        mListContent.eventHandler = OnClickItem;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not IList news)
            return;
        // Copied into a list of its own: given this same collection, Clear would empty the source
        // before AddRange reads it.
        mListCollection.Clear();
        mListCollection.AddRange(news);
        mListContent.DataProvider = mListCollection;
    }

    /// <summary>Marks the one that is described now.</summary>
    public void OnUpdataItem(object? data)
    {
        foreach (BoardsNewsInfoValue news in mListCollection)
        {
            // Compared by seri_id, not by reference; data of another type, or null, clears the
            // mark of every title.
            news.select = data is BoardsNewsInfoValue chosen && chosen.seri_id == news.seri_id ? 1 : 0;
            mListCollection.UpdateItem(news);
        }
    }

    void OnClickItem(string type, object? data)
    {
        if (type == NewBulletinBoardTittleItemRenderer.Click)
            onTrigger?.Invoke(ONCLICKITEM, data);
    }
}
