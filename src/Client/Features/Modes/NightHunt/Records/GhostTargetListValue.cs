namespace Sixfold;

/// <summary>Four who are worth more together.</summary>
[ForScripts]
public sealed class GhostTargetListValue
{
    public string title = "";
    public List<GhostTargetValue> list = [];
}
