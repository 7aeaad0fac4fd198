/*
 * Holds sixteen steps of limits and costs for each id.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlAwakeLevelUp : IXmlRecord
{
    public int id;
    public string name;
    /// <summary>
    /// Step 1, from level_limit_lv1, lies at index 0.
    /// </summary>
    public int[] level_limit_lv = new int[16];
    public string?[] spend_resouce_lv = new string[16];
    public string?[] spend_oneself_lv = new string[16];
    public int[] change_charter_lv = new int[16];
}
