namespace Sixfold;

/// <summary>What one orb of genuine energy gives.</summary>
public sealed class GenuineCalculator(ITables tables, AttributeScripts? scripts = null)
{
    /// <summary>Adds to the map, also attributes that it lacks.</summary>
    public void CalculateBaseAttribute(GenuineValue genuine, Dictionary<int, float> result)
    {
        if (tables.Find<XmlZhenqi>(genuine.item_id)?.base_attrl is not { Length: > 0 } text)
            return;
        // "1:100,1:20": first what it has at level 1, then what each further level adds. The first may be missing.
        var isGrowth = text[0] == ',';
        foreach (var pairs in TableText.Rows(text))
            for (var i = 0; i + 1 < pairs.Length; i += 2, isGrowth = true)
                if (tables.Find<XmlNumericBaseCell>((int)pairs[i]) is { } cell)
                {
                    var amount = (float)pairs[i + 1] * (isGrowth ? genuine.level - 1 : 1);
                    result.Raise(cell.id, cell.IsAmount ? amount : amount / 1000);
                }

        scripts?.Add(GenuineHelper.onCalculateGenuineBase, genuine, result);
    }
}
