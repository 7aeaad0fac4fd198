/*
 * Carries the answer to message 65: its result and the world level data.
 */
namespace Sixfold;

[ForScripts]
public sealed class GetWorldBuffRetVO
{
    public ActionResult actionResult;
    public WorldBuffRetVO listvo = new();
}
