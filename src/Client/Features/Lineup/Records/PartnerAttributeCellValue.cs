namespace Sixfold;

/// <summary>One cell of a partner's three ladders. Odd numbers are what the partner gives now, even ones the next step.</summary>
[ForScripts]
public sealed class PartnerAttributeCellValue
{
    public int id;

    /// <summary>"1,200;2,30": an attribute and its amount.</summary>
    public string attributes = "";

    /// <summary>The level of the step; -1 beyond the last one.</summary>
    public int level;
}
