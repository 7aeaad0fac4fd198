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

    /// <param name="isFought">Who lost without a fight isn't marked.</param>
    public void Show(GroupWarFightValue fighter, bool hasWon, bool isFought)
    {
        mHead.Show(fighter.hero_id);
        mBlack.Active = !hasWon && isFought;
        mWin.Object.Active = hasWon || isFought;
        mWin.Picture = hasWon ? "winTab" : "loseTab";
        mLblName.Text = fighter.iself == 1 ? $"[00ff00]{Label.LiteralLine(fighter.name)}[-]" : Label.LiteralLine(fighter.name);
        mGuild.Text = UserText.Guild(fighter.fname);
    }
}
