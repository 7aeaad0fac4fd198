namespace Sixfold;

/// <summary>What is bought for three skipped passes: their number and the bonus's price.</summary>
[ForScripts]
public sealed class HellChooseValue
{
    public int id;
    public int star;

    public override string ToString() => $"{id}:{star}";
}
