/*
 * Draws a dojo's icon and name over an inner list of its guilds. A dojo without a data row changes
 * nothing.
 */
namespace Sixfold;

/// <summary>A dojo with its guilds, the best one first.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyRankItemRender")]
public sealed class UIWarFamilyRankItemRenderer : Cell<RankFamilyAllValue>
{
    [Child("Icon")] Sprite mSprIcon;
    [Child("Icon/Label")] Label mLblName;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    protected override void Show(RankFamilyAllValue dojo)
    {
        if (XmlModel.Get<XmlAllTeamFight>(dojo.dojo) is not { } row)
            return;
        mSprIcon.Picture = $"battle_icon_{row.quality}";
        mLblName.Text = row.name;
        // The place isn't sent, so it comes from the order, starting at 1, before the cells read
        // it.
        foreach (var (index, guild) in dojo.info.Index())
            guild.index = index + 1;
        mListContent.DataProvider = new ListCollection(dojo.info);
    }
}
