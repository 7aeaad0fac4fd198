/*
 * Read from the reply by OnFamous, which wraps it with a place and a server label.
 */
namespace Sixfold;

/// <summary>One of last week's best.</summary>
[ForScripts]
public sealed class HallOfFameValue
{
    public string serverid = "";
    public string accountid = "";
    public string nickname = "";
    public int heroid;
    public int power;
    public string familyName = "";
    public string herolist = "";
}
