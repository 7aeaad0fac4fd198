namespace Sixfold;

/// <summary>The views of a line-up hero. Events carry the number.</summary>
[ForScripts]
public enum FormationPromoteType
{
    Strengthen = 0,
    Relive = 1,
    Equip = 2,
    Evolution = 3,
    Skill = 4,
    Friendship = 5,
    Stone = 6,
    Genuine = 7,
    Awake = 8,
    Association = 9,
    Others = 999,
}
