namespace Sixfold;

/// <summary>A task of a day.</summary>
[ForScripts]
public class XmlTarget : IXmlRecord
{
    public int ac_id_a;
    public int ac_id;
    public int reach_target;

    /// <summary>The number to reach, or the elite stage.</summary>
    public int reach_times;
    public string reach_ac_rewards;

    /// <summary>The words before and after the number.</summary>
    public string desc;

    /// <summary>1 for what is done or not.</summary>
    public int reach_true;
}
