namespace Sixfold;

/// <summary>Somebody at the winners' banquet.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarMemberHeroRender")]
public sealed class UIGroupWarMemberHeroRender : UIItemRenderer
{
    [Child] HeroHead mHead;
    [Child("Name")] Label mName;

    protected override void CommitData()
    {
        if (mData is not GroupWarMemberHeroValue member)
            return;
        mHead.Show(member.hero_id);
        mName.Text = Label.LiteralLine(member.nickname);
    }
}
