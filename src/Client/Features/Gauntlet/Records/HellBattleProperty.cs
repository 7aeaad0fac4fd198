namespace Sixfold;

/// <summary>An attribute and by how many per cent the heroes have more of it.</summary>
[ForScripts]
public sealed class HellBattleProperty
{
    /// <summary>A row of <see cref="XmlNumericBaseCell"/>.</summary>
    public int type;
    public string value = "0";

    [NotForScripts] public static string NameOf(int type) => XmlModel.Get<XmlNumericBaseCell>(type)?.display_st ?? "";
}
