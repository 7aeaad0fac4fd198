/*
 * Draws one place of the team that GrabTeamWin keeps, with the name in the colour of the hero's
 * quality. A free place comes as null and gets an empty name.
 */
namespace Sixfold;

/// <summary>A place in the team.</summary>
[ForScripts]
[OnTemplate("GrabPearl/GrabPearlModule", "GrabTeamWin/Team/Place1")]
public sealed class UIPlayCanvasItemRenderer : UIItemRenderer
{
    [Child("Head")] HeroHead mHead;
    [Child("Name")] Label mName;
    [Child("Crown")] SceneObject mCrown;

    protected override void CommitData()
    {
        var member = mData as MyCrewInfoValue;
        var hero = member is null ? null : XmlModel.Get<XmlHero>(member.img_id);
        mHead.Show(hero);
        mName.Text = member is null ? "" : ColorConfig.GetColorStr(hero?.quality ?? 0) + Label.LiteralLine(member.nick_name);
        // For a free place null is compared with the id, which is false, so no crown shows.
        mCrown.Active = member?.user_id == GlobalModel.GetUser().id;
    }
}
