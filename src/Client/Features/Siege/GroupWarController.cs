namespace Sixfold;

/// <summary>The week of the siege: who takes part, and its six evenings.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarModule")]
public sealed class GroupWarController : Controller
{
}
