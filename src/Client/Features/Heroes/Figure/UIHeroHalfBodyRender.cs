/*
 * Fills a cell straight from a hero's table row, without any player's hero behind it; data of
 * another type leaves the cell as it was.
 */
namespace Sixfold;

/// <summary>A cell with a hero's figure and name.</summary>
[ForScripts]
public sealed class UIHeroHalfBodyRender : UIItemRenderer
{
    [Child("Body")] Picture mBody;
    [Child("Name")] Label mName;
    [Child("God")] SceneObject mGod;

    protected override void CommitData()
    {
        if (Data is not XmlHero row)
            return;
        mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(row.body_img));
        mName.Text = row.name;
        mGod.Active = row.if_god > 0;
    }
}
