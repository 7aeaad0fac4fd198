namespace Sixfold;

/// <summary>The view that the top fight's screen opens with.</summary>
[ForScripts]
public enum StrongesMatchOpenType
{
    None,
    StrongestMatchShow,
    StrongestMatchRank,
}
