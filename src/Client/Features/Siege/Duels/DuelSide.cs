namespace Sixfold;

/// <summary>One side of a duel: the figure, and what is said about whom it stands for.</summary>
public sealed class DuelSide : Component
{
    const float fading = 0.2f;

    [Child("Hero")] UIGroupWarHeroRender mHero;
    [Child("Info")] SceneObject mInfo;
    [Child("Info/Pattern")] UIPatternItemRenderer mPattern;
    [Child("Info/Power")] Label mPower;
    [Child("Info/Name")] Label mName;
    [Child("Info/Guild")] Label mGuild;
    [Child("Info/Survival")] Label mSurvival;
    [Child("Info/Self")] SceneObject mSelf;

    /// <summary>-1 on the left, 1 on the right.</summary>
    public int way;

    public UIGroupWarHeroRender Hero => mHero;

    public bool IsShown
    {
        set => mInfo.Active = mHero.Object.Active = value;
    }

    /// <summary>Returns whether it is somebody else than before; who was thrown out is.</summary>
    public bool Show(GroupWarFightValue fighter)
    {
        var isNew = mHero.IsDead || mHero.Data is not GroupWarFightValue last || last.name != fighter.name || last.pid != fighter.pid;
        mHero.Data = fighter;
        mPattern.Data = fighter.pattern;
        mPower.Text = $"战力 {StringHelper.FormatNumber((long)fighter.power)}";
        mName.Text = Label.LiteralLine(fighter.name);
        mGuild.Text = Write(fighter);
        mSurvival.Text = $"{fighter.curnum}人";
        mSelf.Active = fighter.iself == 1;
        IsShown = true;
        Fade.Begin(mInfo, 0, 1);
        return isNew;
    }

    /// <summary>Hops in from beyond the edge.</summary>
    public float Enter(float from, float to)
    {
        mHero.Object.Position = At(from);
        return mHero.Jump(At(to));
    }

    public float Step(float to, float time) => mHero.Move(At(to), time);

    public void Leave()
    {
        Fade.Begin(mInfo, fading, 0);
        Fade.Begin(mHero.Object, fading, 0);
    }

    static string Write(GroupWarFightValue fighter) => $"[ffff00][{Label.LiteralLine(fighter.pid)}][-] [00ff00]{Label.LiteralLine(fighter.fname)}[-]";

    Vector2 At(float distance) => new(way * distance, mHero.Object.Y);
}
