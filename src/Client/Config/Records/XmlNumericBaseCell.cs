namespace Sixfold;

[ForScripts]
public sealed class XmlNumericBaseCell : IXmlRecord
{
    public int id;
    public string display;
    public float num_type;
    public string display_st;
    public int xishu;

    /// <summary>Whether tables write it as it is. All else is in thousandths.</summary>
    public bool IsAmount => num_type == 1;

    /// <summary>Whether screens show it in per cent.</summary>
    public bool IsRate => num_type is 2 or 3;

    /// <summary>An amount of it as screens write it: rates, which are parts of the whole, in per cent.</summary>
    public string Write(float amount) => IsAmount ? TypeHelper.ToString(amount) : TypeHelper.ToString((float)Math.Round(amount * 100, 1)) + (IsRate ? "%" : "");

    /// <summary>The same for an amount as tables have it.</summary>
    public string WriteStored(double amount) => Write((float)(IsAmount ? amount : amount / 1000));
}
