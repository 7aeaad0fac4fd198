/*
 * Asks for the ranking when it starts and lists the dojos by rising number, leaving out those
 * without an XmlAllTeamFight entry.
 */
namespace Sixfold;

/// <summary>The best guilds of each dojo.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyRankView")]
public sealed class WarFamilyRankController : DojoList
{
    protected override void OnStart()
    {
        this.Observe(Model, WarFamilyEventType.GET_WAR_FAMILY_RANK_DOJO,
            dojos => Show(((WarFamilyAllValue)dojos!).info.FindAll(static dojo => XmlModel.Get<XmlAllTeamFight>(dojo.dojo) is not null).OrderBy(static dojo => dojo.dojo).ToList()));
        Model.DoGetWarFamilyRankDojo();
    }
}
