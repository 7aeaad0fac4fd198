/*
 * Holds both sides of one fight in paired ak and df fields; OnTopFights reads a list of them,
 * which the report view shows in reverse order.
 */
namespace Sixfold;

/// <summary>A fight among the first, to be seen by everybody.</summary>
[ForScripts]
public sealed class ArenaTopReportItemValue
{
    public string akServerid = "";
    public string akAccountid = "";
    public string akNickname = "";
    public int akHeroid;
    public int akOrder;
    public int akPower;
    public string dfServerid = "";
    public string dfAccountid = "";
    public string dfNickname = "";
    public int dfHeroid;
    public int dfOrder;
    public int dfPower;
    public string battleKey = "";
    public int winSide;
}
