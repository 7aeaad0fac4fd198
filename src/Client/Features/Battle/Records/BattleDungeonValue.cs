namespace Sixfold;

/// <summary>A fight on the campaign map.</summary>
[ForScripts]
public sealed class BattleDungeonValue
{
    /// <summary>The chapter.</summary>
    public int dungeonID;

    /// <summary>The stage, a row of <see cref="XmlStronghold"/>.</summary>
    public int npcID;

    /// <summary>1 easy, 2 normal, 3 hard.</summary>
    public int armyType;
    public List<BattleArmyValue> heroes;
}
