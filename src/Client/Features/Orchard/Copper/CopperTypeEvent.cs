/*
 * Names the events that carry answers from the model to the panels; CHANGED comes with null, the
 * others with data.
 */
namespace Sixfold;

/// <summary>What <see cref="CopperModel"/> tells.</summary>
static class CopperTypeEvent
{
    public const string PAGE = "GetCopperResult";
    public const string CHANGED = "OccupPeentoPosResult";
    public const string FOUND = "FindpeentoResult";
    public const string REPORTS = "OpenPeentoMailResult";
    public const string LOG = "OpenServerOccupResult";
}
