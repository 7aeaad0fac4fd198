/*
 * Fills its list once, at the start, with every XmlBpTemple row; closing only switches the object
 * off, so the list is kept.
 */
namespace Sixfold;

/// <summary>The salaries of all levels of the temple.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyTempleWin", "RewardTipCanvas")]
public sealed class RewardTipCanvas : Component
{
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    protected override void OnStart() => mListContent.DataProvider = new ListCollection(XmlModel.GetAll<XmlBpTemple>());

    public void OnClose() => Object.Active = false;
}
