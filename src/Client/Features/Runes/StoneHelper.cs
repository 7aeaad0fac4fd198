namespace Sixfold;

/// <summary>The attributes of rune stones.</summary>
[ForScripts]
public static class StoneHelper
{
    /// <summary>Set by scripts: gets the number of a line-up slot; the table it returns is added.</summary>
    [FromScripts("stonehelper.calculatestoneattribute")] public static ScriptFunction? onCalculateStone;

    /// <summary>What the stones of a line-up slot give together.</summary>
    public static Dictionary<int, float> CalculateAttribute(int hpos) =>
        new StoneCalculator(XmlModel.GetInstance(), AttributeScripts.Instance).CalculateAttribute(hpos, ModelManager.GetModel<GlobalModel>().GetStoneByHPos(hpos));

    public static void AddAttribute(Dictionary<int, float> result, int type, float value) => result.Raise(type, value);
}
