/*
 * Puts two bonuses on one centred line, each turned from table text into words by Say.
 */
namespace Sixfold;

/// <summary>Two bonuses that the next step of forging brings.</summary>
[ForScripts]
[OnTemplate("ForgeEquip/ForgeEquipAttributeItemRenderer")]
public sealed class UIForgeEquipAttributeItemRenderer : Cell<ForgeEquipAttributeValue>
{
    [Child("Center")] Label mCenter;

    /// <summary>
    /// Trim drops the gap when either side is empty.
    /// </summary>
    protected override void Show(ForgeEquipAttributeValue row) => mCenter.Text = $"{Say(row.leftAttribute)}   {Say(row.rightAttribute)}".Trim();

    /// <summary>
    /// Only the first row counts, and it must have exactly two entries, id and value; otherwise the
    /// bonus is empty.
    /// </summary>
    static string Say(string bonus) => TableText.Rows(bonus) is [[var id, var value], ..] && XmlModel.Get<XmlNumericBaseCell>((int)id) is { } cell
        ? $"[3CFD00]每级{cell.display}加成：+{cell.Say(value)}[-]" : "";
}
