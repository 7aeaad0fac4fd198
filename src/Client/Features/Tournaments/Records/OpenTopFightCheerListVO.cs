namespace Sixfold;

/// <summary>On whom people have bet how much.</summary>
[ForScripts]
public sealed class OpenTopFightCheerListVO
{
    public ActionResult? actionResult;
    public TopFightCheerSelListVO selflist = new();
    public List<TopFightCheerChalleListVO> listvo = [];
    public int money;
}
