namespace Sixfold;

/// <summary>Raids that the guild made and suffered, the last one first.</summary>
[ForScripts]
[OnTemplate("GrabPearl/GrabPearlModule", "SnatchLogWin")]
public sealed class SnatchLogWin : UIItemRenderer
{
    public Template row;

    [Child("ScrollView/ListContent")] UIListContent mList;
    [Child("Empty")] SceneObject mEmpty;

    protected override void CommitData()
    {
        if (mData is not ListCollection raids)
            return;
        mList.ItemRenderer = row;
        mList.DataProvider = raids;
        mEmpty.Active = raids.Count == 0;
    }

    public void OnClose() => Object.Active = false;
}
