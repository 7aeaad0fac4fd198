/*
 * Draws one guest's head and nickname; GroupWarFinalWinner makes one of these for each guest in a
 * block's grid.
 */
namespace Sixfold;

/// <summary>Somebody at the winners' banquet.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarMemberHeroRender")]
public sealed class UIGroupWarMemberHeroRender : Cell<GroupWarMemberHeroValue>
{
    [Child] HeroHead mHead;
    [Child("Name")] Label mName;

    protected override void Show(GroupWarMemberHeroValue member)
    {
        mHead.Show(member.hero_id);
        mName.Text = Label.LiteralLine(member.nickname);
    }
}
