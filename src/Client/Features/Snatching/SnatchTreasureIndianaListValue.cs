namespace Sixfold;

/// <summary>Who has a piece.</summary>
[ForScripts]
public sealed class SnatchTreasureIndianaListValue
{
    public List<SnatchTreasureUserList> userlist = [];
}
