namespace Sixfold;

/// <summary>One tree, more closely.</summary>
[ForScripts]
public sealed class CheckFactoryPosInfoValue
{
    public ActionResult actionResult;
    public List<FactoryUserInfoValue> selfinfo = [];
    public FactoryPageInfoValue pageinfo = new();
    public int totalpage;
    public long nowtime;
    public string accountid = "";

    /// <summary>Not sent, like the next ones: what was asked for.</summary>
    public int page_id;
    public int region_id;
    public int page_pos;
}
