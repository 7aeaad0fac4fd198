/*
 * Lists the duel rules in a popup, in the reverse of the order in which XmlModel gives them;
 * OnStart fills the list when Show has opened it.
 */
namespace Sixfold;

/// <summary>What winning each round brings, from the final on.</summary>
[ForScripts]
[OnTemplate("MatchMagical/MatchMagicReward")]
public sealed class MatchMagicReward : SinglePopup<MatchMagicReward>
{
    [Child("ScrollView/ListContent")] UIListContent mList;

    public static void Show() => OpenOne();

    protected override void OnStart()
    {
        mList.DataProvider = new ListCollection(XmlModel.GetAll<XmlDuelRule>().AsEnumerable().Reverse().ToArray());
        base.OnStart();
    }
}
