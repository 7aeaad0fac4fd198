namespace Sixfold;

/// <summary>How often somebody was among the last 16, 8 and 4, and has won.</summary>
[ForScripts]
public sealed class TopFightSixtenListVO
{
    public int order;
    public int type1;
    public int type2;
    public int type3;
    public int type4;
    public TopFightTWedndayVO userinfo = new();
}
