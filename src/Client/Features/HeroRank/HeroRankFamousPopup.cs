/*
 * Shows a ready-made list of hall-of-fame rows in a single popup: Show opens it, stores the list
 * and invalidates it, and CommitData hands that list to the scroll content.
 */
namespace Sixfold;

/// <summary>The best of last week's race for ranks.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankFamousPopup")]
public sealed class HeroRankFamousPopup : SinglePopup<HeroRankFamousPopup>
{
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    List<HeroRankFamousItemValue> mList = [];

    public static void Show(List<HeroRankFamousItemValue> list, SceneObject? parent = null)
    {
        if (OpenOne(parent) is not { } popup)
            return;
        popup.mList = list;
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        mListContent.DataProvider = new ListCollection(mList);
    }
}
