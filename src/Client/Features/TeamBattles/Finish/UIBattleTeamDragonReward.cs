/*
 * Shows the pearl's icon, name and count, or the empty notice when the data is no resource or its
 * row can't be found.
 */
namespace Sixfold;

/// <summary>The pearl that a won raid has brought, or the word that there was none.</summary>
[ForScripts]
[OnTemplate("BattleTeam/BattleTeamDragonReward")]
public sealed class UIBattleTeamDragonReward : UIScriptBehaviour
{
    [Child("NoItem")] SceneObject mNoItem;
    [Child("GetItem")] SceneObject mGetItem;
    [Child("GetItem/Icon")] Sprite mIcon;
    [Child("GetItem/Number")] Label mNumber;

    public void OnClose() => Object.Destroy();

    protected override void CommitData()
    {
        var pearl = mData as ResourceValue;
        var row = pearl is null ? null : XmlModel.Get<XmlResourceBaseCell>(pearl.id);
        mNoItem.Active = row is null;
        mGetItem.Active = row is not null;
        if (row is null)
            return;
        mIcon.Picture = row.head_icon;
        // A row is looked up only for a pearl, so pearl can't be null here. Three of them read as
        // the name with X3 below.
        mNumber.Text = $"{row.name}\nX{pearl!.num}";
    }
}
