namespace Sixfold;

/// <summary>Who can be raided for one kind of pearl, and who could go along.</summary>
[ForScripts]
public sealed class GrabPearlValue
{
    public ActionResult? actionResult;

    /// <summary>Raids that are left.</summary>
    public int grab_num;
    public List<FamilyDragonInfValue> family_list = [];
    public List<int> hostile_list = [];

    /// <summary>Seconds until there is one more.</summary>
    public int recover_time;

    /// <summary>Without the player.</summary>
    public List<MyCrewInfoValue> crew_list = [];

    /// <summary>The guilds by nines, those with most pearls first.</summary>
    public ListCollection page_list = new();
}
