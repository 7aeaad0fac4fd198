namespace Sixfold;

/// <summary>A kind of activity today.</summary>
[ForScripts]
public sealed class FubenActivityListVO
{
    /// <summary>The kind: <see cref="XmlActivityDungeon.new_type"/>.</summary>
    public int dungeon_id;

    /// <summary>Attempts that are left.</summary>
    public int proc;

    /// <summary>1 today, 2 on other days.</summary>
    public int cost_energy;

    /// <summary>Difficulties that were beaten.</summary>
    public List<int> ispass = [];
}
