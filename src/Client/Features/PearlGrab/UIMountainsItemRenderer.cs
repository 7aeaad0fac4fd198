/*
 * Draws a guild as a mountain whose picture and name colour follow from its pearls, and reports a
 * click with OPEN_SNATCH_WIN. LevelOf finds the level in the building_change text of the first
 * XmlBallRob record.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>A guild, and what it has of the pearl that is wanted.</summary>
[ForScripts]
[OnTemplate("GrabPearl/MountainsItemRenderer")]
public sealed class UIMountainsItemRenderer : Cell<FamilyDragonInfValue>
{
    [Child("Image")] Sprite mImage;
    [Child("NameLabel")] Label mNameLabel;
    [Child("Icon")] Sprite mIcon;
    [Child("Icon/Label")] Label mNumLabel;
    [Child("Didui")] SceneObject mDiDui;

    protected override void Show(FamilyDragonInfValue guild)
    {
        // Steps are "pearls,level" pairs and have to rise. With "0,1|50,2|200,3", 120 pearls reach
        // the first two, and the later one gives "2"; when no step is reached the level is "1".
        var level = LevelOf(guild.pearl_num);
        mImage.Picture = $"mountains{level}";
        mNameLabel.Text = $"{(level == "3" ? "[FFAE00]" : level == "2" ? "[FF00C6]" : "[00A2FF]")}{Label.LiteralLine(guild.family_name)}[-]";
        mIcon.Picture = GrabPearlModel.PictureOf(GrabPearlModel.dragon_type);
        mNumLabel.Text = $"X{guild.pearl_num}";
        mDiDui.Active = GrabPearlModel.hostile_list.Contains(guild.family_id);
    }

    /// <summary>The last step of the table that the pearls reach.</summary>
    static string LevelOf(int pearls) =>
        XmlModel.GetAll<XmlBallRob>().First().building_change.Split('|').Select(static step => step.Split(','))
            .LastOrDefault(step => pearls >= int.Parse(step[0], CultureInfo.InvariantCulture))?[1] ?? "1";

    protected override void OnClick() => eventHandler?.Invoke(GrabPearlEventType.OPEN_SNATCH_WIN, Record);
}
