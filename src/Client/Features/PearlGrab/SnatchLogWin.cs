namespace Sixfold;

/// <summary>Raids that the guild made and suffered, the last one first.</summary>
[ForScripts]
[OnTemplate("GrabPearl/GrabPearlModule", "SnatchLogWin")]
public sealed class SnatchLogWin : Cell<ListCollection>
{
    [Child("ScrollView/ListContent")] UIListContent mList;
    [Child("Empty")] SceneObject mEmpty;

    protected override void Show(ListCollection raids)
    {
        mList.DataProvider = raids;
        mEmpty.Active = raids.Count == 0;
    }

    public void OnClose() => Object.Active = false;
}
