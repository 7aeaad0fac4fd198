namespace Sixfold;

/// <summary>The page on which a stone is worked on.</summary>
[ForScripts]
public enum StonePromoteType
{
    Strengthen = 0,
    Wash = 1,
}
