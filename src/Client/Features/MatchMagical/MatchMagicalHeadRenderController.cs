/*
 * Draws a player of a match as a hero's head, in addition to what MatchPlayerCell shows, and
 * switches ImgBlack on when he is beaten.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("MatchMagical/MatchMagicalHeadRender")]
public sealed class MatchMagicalHeadRenderController : MatchPlayerCell
{
    [Child("Head")] HeroHead mHead;
    [Child("ImgBlack")] SceneObject mImgBlack;

    protected override void Show(MatchPlayer player)
    {
        base.Show(player);
        mHead.Show(player.id);
        mImgBlack.Active = player.IsBeaten;
    }
}
