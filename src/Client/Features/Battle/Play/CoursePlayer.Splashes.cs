/*
 * Plays the two kinds of step that stop the fight for a show: rage skills and linkages. A rage
 * skill runs from SplashInkCourse through an optional splash to ActionInkCourse; a linkage runs
 * from SplashLinkageCourse through BeginLinking or GoOnLinking to ShowLinkage. Callbacks chain the
 * stages, and the usual end is ImmediateCourse, which applies the changes and finishes the step. A
 * missing picture or table row only shortens the show: the chain must still reach ImmediateCourse
 * or GiveUp, or the record waits for the step's time limit.
 */
namespace Sixfold;

/// <summary>Steps that take the whole sheet before anything happens: rage skills and linkages.</summary>
sealed partial class CoursePlayer
{
    void SplashInkCourse(BattleCourseValue value)
    {
        // Most rage is not announced.
        if (value.hero_skill_big == 0 || XmlModel.Get<XmlBaseSkill>(value.hero_skill_big) is not { } skill)
        {
            ImmediateCourse(value);
            return;
        }

        if (string.IsNullOrEmpty(skill.skill_effect_id))
        {
            ActionInkCourse(value, skill);
            return;
        }

        if (screen.GetCard(value) is not { } card || screen.Make("BattleSplashInk", screen.effectTransform)?.Get<UIBattleSplashInk>() is not { } splash)
        {
            GiveUp(course!);
            return;
        }

        splash.Object.Position = screen.Centre;
        splash.HasSound = !screen.IsSilent;
        splash.Data = WithPictureOf(card, skill);
        splash.Direction = card.Direction;
        splash.TimeScale = Speed;
        splash.onFinished = Playback.Then(() =>
        {
            splash.Object.Destroy();
            ActionInkCourse(value, skill);
        });
    }

    /// <summary>A row of its own: the table's is everybody's.</summary>
    static XmlBaseSkill WithPictureOf(UIBattleHalfBodyRender card, XmlBaseSkill skill) => new()
    {
        id = skill.id,
        name = skill.name,
        skill_effect_id = skill.skill_effect_id,
        head_effect_id = string.IsNullOrEmpty(skill.head_effect_id) ? "" : card.Figure,
    };

    /// <summary>What is seen around the hero before his blow.</summary>
    void ActionInkCourse(BattleCourseValue value, XmlBaseSkill skill)
    {
        // The offset from the card starts at field 0 and the animation stands in field 2, so with
        // fewer than three fields there is nothing to draw and the changes are applied at once.
        var fields = SkillText.Fields(skill.action_effect_id);
        if (fields.Length < 3 || screen.GetCard(value) is not { } card)
        {
            ImmediateCourse(value);
            return;
        }

        screen.PlayVoice(skill.skill_voice);
        if (screen.CreateAnimation(fields[2]) is not { } effect)
        {
            ImmediateCourse(value);
            return;
        }

        effect.Object.Position = screen.PositionOf(card) + fields.Place(0);
        // The changes wait until the effect is over. PlayOnce has a timer of its own, so an
        // animation that never reports its end can't hold them back.
        screen.Effects.PlayOnce(effect, () => ImmediateCourse(value));
    }

    /// <summary>
    /// An order of 1 or less opens a linkage and draws the stage back; 2 or more goes on with only
    /// a short dimming. Without a bar or a table row the changes are applied with no show.
    /// </summary>
    void SplashLinkageCourse(BattleCourseValue value)
    {
        if (screen.LinkageOf(value) is not { } bar || XmlModel.Get<XmlLinkage>(value.link_age_skill_big) is not { } linkage)
            ImmediateCourse(value);
        else if (value.link_age_order > 1)
            GoOnLinking(value, linkage, bar);
        else
            BeginLinking(value, linkage, bar);
    }

    /// <summary>The stage draws back into another light.</summary>
    void BeginLinking(BattleCourseValue value, XmlLinkage linkage, BattleLinkage bar)
    {
        Grow.Begin(screen.battleground, 0.5f / Speed, new Vector2(0.85f)).Ease = Easing.Out;
        // It gets dark once: the mask comes with the other light, and goes as the splash comes.
        screen.LinkageMask.Active = true;
        Fade.Begin(screen.LinkageMask, 0.5f / Speed, 0.6f, from: 0);
        screen.PlaySound("250001", Speed);
        screen.sceneController.ChangeScene(screen.LinkageScene, 1.4f, Speed, Playback.Then(() =>
        {
            if (BattleEffects.Make(linkage.link_effect, screen.effectTransform) is { } light)
            {
                light.Object.Position += screen.Centre;
                light.depth = 5;
                // Must be set before PlayOnce, which works out its time limit from the frame rate.
                // At Speed 2 this gives 16.
                light.framerate = (int)(Speed * 8);
                // Nothing waits for this light: the bar's own motion leads on to the splash, so a
                // missing picture costs nothing but the picture.
                screen.Effects.PlayOnce(light, null);
            }

            bar.PlaySkill(Speed, value.link_age_order, Playback.Then(() =>
            {
                Fade.Begin(screen.LinkageMask, 0.1f, 0);
                ShowLinkage(value, linkage);
            }));
        }));
    }

    void GoOnLinking(BattleCourseValue value, XmlLinkage linkage, BattleLinkage bar)
    {
        screen.CreateOverlay(FightController.Dimmed, 0.3f / Speed);
        screen.PlaySound("250003", Speed);
        if (screen.CreateAnimation("140303") is not { } light)
        {
            // The overlay is already up, so the way without a light goes through Charge as well,
            // which closes it before the bar moves.
            Charge();
            return;
        }

        light.framerate = (int)(Speed * 6);
        light.Object.Position = screen.Centre + new Vector2(0, 50);
        screen.Effects.PlayOnce(light, Charge);

        void Charge()
        {
            screen.CloseOverlay(0.1f);
            bar.PlaySkill(Speed, value.link_age_order, Playback.Then(() => ShowLinkage(value, linkage)));
        }
    }

    void ShowLinkage(BattleCourseValue value, XmlLinkage linkage)
    {
        if (screen.GetLinkageSplash() is not { } splash)
        {
            ImmediateCourse(value);
            return;
        }

        var place = screen.IsOwner(value.operId) ? screen.sceneController.GetBottomCenerPosition() : screen.sceneController.GetTopCenterPosition();
        splash.Object.Position = screen.Centre;
        splash.Object.Active = true;
        splash.Data = linkage;
        // The splash stands at the centre, so its goal is given as a distance from there: with the
        // centre at (0, 20) and a goal at (0, -400) it gets (0, -420). The changes reach the cards
        // only when it is done.
        splash.Show(Speed, place - screen.Centre, screen.Shaker, value.link_age_order, Playback.Then(() => ImmediateCourse(value)));
    }
}
