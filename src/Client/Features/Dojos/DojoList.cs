/*
 * Gives the dojo lists their common parts: a subclass calls Show with its rows, which fills the
 * list and shows the empty sign if there are none.
 */
namespace Sixfold;

/// <summary>A list over the dojos' screen, which goes when it is closed.</summary>
public abstract class DojoList : Component
{
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("Empty")] SceneObject mGoNull;

    protected static WarFamilyModel Model => ModelManager.GetModel<WarFamilyModel>();

    protected ListCollection Rows { get; private set; } = new();

    protected void Show(System.Collections.ICollection rows, TypeEventHandler? handler = null)
    {
        mListContent.eventHandler = handler;
        // Rows and the list share this one collection, made anew on each call.
        mListContent.DataProvider = Rows = new ListCollection(rows);
        mGoNull.Active = rows.Count == 0;
    }

    public void OnClose() => Object.Destroy();
}
