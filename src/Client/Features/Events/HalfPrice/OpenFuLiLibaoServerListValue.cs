namespace Sixfold;

/// <summary>Packs that are sold for less.</summary>
[ForScripts]
public sealed class OpenFuLiLibaoServerListValue
{
    public ActionResult actionResult;
    public List<FuLiLibaoServerListValue> listInfo = [];
}
