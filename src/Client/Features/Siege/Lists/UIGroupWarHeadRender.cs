namespace Sixfold;

/// <summary>One side of a duel that is over.</summary>
[ForScripts]
public sealed class UIGroupWarHeadRender : Component
{
    [Child("Head")] HeroHead mHead;
    [Child("ImgBlack")] SceneObject mBlack;
    [Child("Win")] Sprite mWin;
    [Child("Name")] Label mLblName;
    [Child("Guild")] Label mGuild;

    public void Show(GroupWarFightValue fighter, bool hasWon)
    {
        mHead.Show(fighter.hero_id);
        mBlack.Active = !hasWon;
        mWin.Picture = hasWon ? "winTab" : "loseTab";
        mLblName.Text = fighter.iself == 1 ? $"[00ff00]{Label.LiteralLine(fighter.name)}[-]" : Label.LiteralLine(fighter.name);
        mGuild.Text = Label.LiteralLine(fighter.fname);
    }
}
