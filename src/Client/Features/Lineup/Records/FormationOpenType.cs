namespace Sixfold;

/// <summary>On which view the line-up opens; the same numbers as <see cref="FormationPromoteType"/>.</summary>
[ForScripts]
public enum FormationOpenType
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
