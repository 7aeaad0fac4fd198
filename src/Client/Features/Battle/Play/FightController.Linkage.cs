/*
 * Shows what belongs to tactics and linkages: emblems before a record, a charge bar for each side,
 * and the splash. At the start of a record CreateTactics shows the emblems, if any, and leads to
 * StartPlayback, while CreateLinkage readies the bars. During the record ShowCharge updates them
 * from each step it is given, and OnResetLinkage, which the bars call back, brings the stage
 * forward again. EndLinkage clears up after a skip.
 */
namespace Sixfold;

public abstract partial class FightController
{
    const float emblemSize = 0.55f;

    /// <summary>Above the figures, below the emblems.</summary>
    internal const int Dimmed = 94;

    BattleLinkage? mOwnerLinkage;
    BattleLinkage? mEnemyLinkage;
    UIBattleLinkageSplashInk? mSplashLinkage;

    /// <summary>The bar of whoever acts.</summary>
    internal BattleLinkage? LinkageOf(BattleCourseValue course) => (IsOwner(course.operId) ? mOwnerLinkage : mEnemyLinkage).Live();

    internal bool IsOwner(string? userid) => userid == Model.OwnerUser?.userid;

    /// <summary>Where a linkage takes the fight; none stays on the scene.</summary>
    internal virtual string LinkageScene => scene?.name ?? "";

    /// <summary>
    /// The splash is reused while it is live and made anew after EndLinkage has destroyed it.
    /// </summary>
    internal UIBattleLinkageSplashInk? GetLinkageSplash() =>
        mSplashLinkage.Live() ?? (mSplashLinkage = Make("BattleLinkageSplashInk", Object)?.Get<UIBattleLinkageSplashInk>());

    /// <summary>Both charges after a step.</summary>
    internal void ShowCharge(BattleCourseValue course)
    {
        Show(mOwnerLinkage, Model.OwnerUser);
        Show(mEnemyLinkage, Model.EnemyUser);

        void Show(BattleLinkage? bar, BattleUserValue? user)
        {
            if (bar == null || user is null)
                return;
            // Bars are matched by user id. Who acts takes the first number, even when he is also
            // the target; a side that is neither keeps its charge.
            if (course.operId == user.userid)
                bar.SetProgress(course.link_age_num_oper);
            else if (course.targetId == user.userid)
                bar.SetProgress(course.link_age_num_target);
        }
    }

    /// <summary>After a linkage the stage comes forward again, in its own scene.</summary>
    protected void OnResetLinkage()
    {
        // A scale below 1 is the sign that a linkage has pushed the stage back; otherwise there is
        // nothing to undo.
        if (battleground.Scale.X >= 1)
            return;
        Grow.Begin(battleground, 0.5f / Speed, Vector2.One).Ease = Easing.Out;
        sceneController.ChangeScene(scene?.name ?? "", 1, Speed, null);
    }

    /// <summary>Emblems of the tactics in use on a darkened stage; then the record begins.</summary>
    void CreateTactics()
    {
        var (own, other) = (Tactic(Model.OwnerUser), Tactic(Model.EnemyUser));
        if (own is null && other is null)
        {
            StartPlayback();
            return;
        }

        CreateOverlay(Dimmed, 0.15f);
        ShowTactic(own, BattleDirection.Owner, sceneController.GetBottomCenerPosition());
        ShowTactic(other, BattleDirection.Enemy, sceneController.GetTopCenterPosition());
        // Closing starts at 0.5 and takes 0.1, so the stage is bright again before the record
        // begins at 0.75.
        playback.After(0.5f, () => CloseOverlay(0.1f));
        playback.After(0.75f, StartPlayback);
    }

    void ShowTactic(XmlFormation? tactic, BattleDirection side, Vector2 place)
    {
        if (tactic is null || Make("BattleTacticsRender", effectTransform) is not { } emblem)
            return;
        emblem.Position = place;
        emblem.Scale = new Vector2(Size * emblemSize);
        emblem.Get<UIBattleTacticsRender>()?.Data = tactic;
        playback.After(0.5f, () =>
        {
            // Cards are looked up when the delay ends, so only those live by then get the word.
            foreach (var card in CardsOf(side))
                Damage.ShowText(PositionOf(card) - new Vector2(0, 70 * Size), "power_up", true, 1);
        });
    }

    /// <summary>Made for the first record, kept for the others.</summary>
    void CreateLinkage()
    {
        if (mOwnerLinkage == null)
            mOwnerLinkage = MakeLinkage(bottom, BattleDirection.Owner, Model.OwnerUser);
        // Foes get a bar only if they have linkages to show; the own bar is made in any case and
        // locked below when there are none.
        if (mEnemyLinkage == null && Model.EnemyUser?.link_age_show > 0)
            mEnemyLinkage = MakeLinkage(top, BattleDirection.Enemy, Model.EnemyUser);
        if (Model.OwnerUser?.link_age_show is null or 0)
            mOwnerLinkage?.Lock();
        SetLinkageProgress(true);
    }

    BattleLinkage? MakeLinkage(SceneObject place, BattleDirection side, BattleUserValue? user)
    {
        if (Make("BattleLinkage", place)?.Get<BattleLinkage>() is not { } bar)
            return null;
        // Mine means the own side played by the logged-in user, or by nobody named; a record of
        // someone else's fight doesn't qualify.
        bar.IsMine = side == BattleDirection.Owner && (user is null || user.userid == $"{GlobalModel.GetUser().id}");
        bar.Data = side;
        bar.onReset = OnResetLinkage;
        // At least three parts are needed: "1_2_3_4" sets 1, 2 and 3 and ignores the rest, while
        // "1_2" sets nothing.
        if (user?.skill_str?.Split('_') is [var first, var second, var third, ..])
            bar.SetSkill(first, second, third, !bar.IsMine);
        return bar;
    }

    void SetLinkageProgress(bool enable)
    {
        foreach (var bar in new[] { mOwnerLinkage, mEnemyLinkage })
        {
            if (bar == null)
                continue;
            // Charges go back to zero whether the bars are being shown or hidden.
            bar.SetProgress(0);
            bar.Object.Active = enable;
        }
    }

    /// <summary>For a skip: it would go on where it was when it is next shown.</summary>
    void EndLinkage()
    {
        mSplashLinkage.Live()?.Object.Destroy();
        LinkageMask.Active = false;
        SetLinkageProgress(true);
    }

    /// <summary>
    /// No user, or a campid of 0, means no tactic.
    /// </summary>
    static XmlFormation? Tactic(BattleUserValue? user) => user is { campid: not 0 } ? XmlModel.Get<XmlFormation>(user.campid) : null;
}
