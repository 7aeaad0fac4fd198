/*
 * Fills the list with the player's dojo records; it listens before it asks, so that the answer
 * can't be missed.
 */
namespace Sixfold;

/// <summary>What happened to the player in the dojos.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyBattleRecordView")]
public sealed class WarFamilyBattleRecordController : DojoList
{
    protected override void OnStart()
    {
        this.Observe(Model, WarFamilyEventType.GET_WAR_FAMILY_BATTLE_RECORD, records => Show(((WarBattleRecordInfoValue)records!).info));
        Model.DoGetWarFamilyBattleRecord();
    }
}
