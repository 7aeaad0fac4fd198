/*
 * Carries the talent tree of an answer, with an empty tree until one is filled in.
 */
namespace Sixfold;

[ForScripts]
public sealed class GetHeroNatureListValue
{
    public ActionResult? actionResult;
    public NatureTreeValue listvo = new();
}
