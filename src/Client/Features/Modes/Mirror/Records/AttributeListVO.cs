namespace Sixfold;

/// <summary>What an altar offers.</summary>
[ForScripts]
public sealed class AttributeListVO
{
    public ActionResult? actionResult;
    public List<AttributeNatureInfoVO> info = [];

    /// <summary>The altar's place.</summary>
    [NotForScripts]
    public int Route;
}
