namespace Sixfold;

/// <summary>The attributes of genuine-energy orbs.</summary>
[ForScripts]
public static class GenuineHelper
{
    /// <summary>Set by scripts: gets the orb; the table it returns is added.</summary>
    [FromScripts("genuinehelper.calculatebaseattribute")] public static ScriptFunction? onCalculateGenuineBase;

    /// <summary>Adds what the orb gives to the map, also attributes that it lacks.</summary>
    public static void CalculateBaseAttribute(GenuineValue genuine, Dictionary<int, float> result) =>
        new GenuineCalculator(XmlModel.GetInstance(), AttributeScripts.Instance).CalculateBaseAttribute(genuine, result);

    /// <summary>A line for each value above 0, the last one's end included.</summary>
    public static string GetAttributeString(AttributeValue value) => string.Concat(value.Labelled()
        .Where(static line => line.Value > 0).Select(static line => $"{line.Label}{TypeHelper.ToString(line.Value)}\n"));
}
