namespace Sixfold;

/// <summary>What a gift has cost, and what it costs now.</summary>
[ForScripts]
public sealed class RecordCostItemVO
{
    public int r;
    public int n;
}
