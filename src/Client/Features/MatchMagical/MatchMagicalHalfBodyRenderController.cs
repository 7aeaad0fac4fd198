/*
 * Draws a player of a match at half length, in addition to what MatchPlayerCell shows, and greys
 * him when beaten; without a picture name for the hero it loads body_none.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("MatchMagical/MatchMagicalHalfBodyRender")]
public sealed class MatchMagicalHalfBodyRenderController : MatchPlayerCell
{
    const string nobody = "body_none";

    static readonly Colour shade = new(128, 128, 128);

    [Child("Body")] Picture mBody;

    protected override void Show(MatchPlayer player)
    {
        base.Show(player);
        mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(XmlModel.Get<XmlHero>(player.id)?.body_img ?? nobody));
        mBody.Tint = player.IsBeaten ? shade : Colour.White;
    }
}
