namespace Sixfold;

/// <summary>One slot of a line-up list, with whatever its cell shows.</summary>
[ForScripts]
public sealed class FormationItemValue
{
    public HeroValue? hero;
    public bool isSelected;
    public bool isEmpty;

    /// <summary>The cell shows the mark of partners instead of a hero. Scripts may set it.</summary>
    public bool isPartner;

    public bool isLock;

    /// <summary>The level that opens the slot.</summary>
    public int lockLevel;

    /// <summary>1 is the lord's, 2 to 6 are the others who fight, partners stand from 7 on.</summary>
    public int hpos;

    // Entries of another player's list that are no heroes.
    public bool isTactics;
    public bool isLockTactics;
    public bool isStone;
    public bool isLockStone;
    public bool isCollection;
    public bool isLockCollection;

    public bool isLevelUpRedDot;
    public bool isEquipRedDot;
    public bool isReliveRedDot;
    public bool isFriendShipRedDot;
    public bool isEvolutionRedDot;

    /// <summary>Belongs to another player: nothing can be changed.</summary>
    public bool isCheckOthers;
}
