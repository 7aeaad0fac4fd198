/*
 * Fills the cell from a hero row: the figure is loaded by the path built from body_img, and the
 * god mark shows when if_god is above 0.
 */
namespace Sixfold;

/// <summary>A cell with a hero's figure and name.</summary>
[ForScripts]
public sealed class UIHeroHalfBodyRender : Cell<XmlHero>
{
    [Child("Body")] Picture mBody;
    [Child("Name")] Label mName;
    [Child("God")] SceneObject mGod;

    protected override void Show(XmlHero row)
    {
        mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(row.body_img));
        mName.Text = row.name;
        mGod.Active = row.if_god > 0;
    }
}
