namespace Sixfold;

/// <summary>What the right end of the resource bar shows: level and experience, or one resource of the screen's choice.</summary>
[ForScripts]
public enum SubUserInfoType
{
    Normal = 0,
    Other = 1,
}
