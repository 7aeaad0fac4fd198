namespace Sixfold;

/// <summary>Tells where a thing can be found.</summary>
[ForScripts]
public static class ChartDropSearchController
{
    /// <param name="id">Of a hero, a piece of equipment or a treasure.</param>
    public static void Show(int id, TypeEventHandler? handler)
    {
        var name = XmlModel.GetInstance().GetXml(nameof(XmlDropSearch))?.GetValueOrDefault($"{id}") is XmlDropSearch row ? row.name : "它";
        LabelAlert.Show($"{name}的碎片散落在征战的关卡里");
    }
}
