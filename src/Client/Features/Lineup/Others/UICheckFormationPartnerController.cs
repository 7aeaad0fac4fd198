namespace Sixfold;

/// <summary>The partners of the player who was looked at last, for screens of scripts.</summary>
[ForScripts]
[OnTemplate("CheckFormation/CheckFormationPartner")]
public sealed class UICheckFormationPartnerController : UIScriptBehaviour
{
    [Child("FormationPartner")] UIFormationPartnerController mPartners;

    protected override void OnStart()
    {
        mPartners.IsCheckOthers = true;
        mPartners.onTrigger = (type, data) => onTrigger?.Invoke(type, data);
        mPartners.CommitData();
        base.OnStart();
    }
}
