namespace Sixfold;

/// <summary>A list over the hero ranking: the best of last week, or fights among the first.</summary>
public sealed class HeroRankListPopup : Component
{
    public Template row;

    [Child("ScrollView/ListContent")] UIListContent mListContent;

    public void Show(ListCollection rows)
    {
        mListContent.ItemRenderer = row;
        mListContent.DataProvider = rows;
    }

    public void OnClose() => Object.Destroy();
}
