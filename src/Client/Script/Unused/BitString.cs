namespace Sixfold;

public sealed class BitString
{
    public int len;
    public int val;
}
