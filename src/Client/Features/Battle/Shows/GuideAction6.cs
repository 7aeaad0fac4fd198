/*
 * Plays the show of the opening eye. Strike brings the hero up, runs one of two middle parts, and
 * closes both with the pillar and then the day. The middle part is Strike(eye) with sounds and a
 * Hit, or Dawn without either when the show stands alone.
 */
namespace Sixfold;

/// <summary>He opens his eyes, and it is day.</summary>
[ForScripts]
[OnTemplate("GuideAction/GuideAction6")]
public sealed class GuideAction6 : GuideAction
{
    [Child("130048")] SceneObject eye;
    [Child("Image2/130048", Optional = true)] SceneObject? ownEye;
    [Child("Exploder/130021")] SceneObject pillar;
    [Child("130033")] SceneObject day;

    protected override IEnumerable<Wait?> Strike()
    {
        yield return Appear(0);
        foreach (var step in IsAlone ? Dawn() : Strike(eye))
            yield return step;
        mExploder.Active = true;
        // The pillar lies below the exploder, which therefore has to be active first.
        yield return Show(pillar);
        yield return Show(day);
    }

    IEnumerable<Wait?> Strike(SceneObject opening)
    {
        StartShake(BattleSceneShaker.Type.Vertical);
        yield return After(0.8f);
        Sound("240016");
        Show(opening);
        yield return After(0.2f);
        EndShake();
        MoveTo(mImage2, 0.3f, 0, 790, Easing.Out);
        yield return After(0.6f);
        BringMonster();
        StartShake(BattleSceneShaker.Type.Vertical);
        // It ends after 1 + 0.2, within the wait of 1.3, so the squeeze below starts from full
        // 0.7.
        GrowTo(mMonster, 0.2f, 0.7f, 0.7f, delay: 1);
        yield return After(1.3f);

        Sound("230061");
        GrowTo(mMonster, 0.2f, 0.7f, 0.35f, delay: 0.4f);
        EndShake();
        // Neither this nor the squeeze is waited for, so both run on into the pillar of light.
        Hit(3);
    }

    /// <summary>Alone, he strikes nobody: they are pressed flat by the light.</summary>
    IEnumerable<Wait?> Dawn()
    {
        StartShake(BattleSceneShaker.Type.Vertical);
        // The template may lack this eye; Show then does nothing and returns an empty wait.
        Show(ownEye);
        yield return After(0.4f);
        EndShake();
        MoveTo(mImage2, 0.3f, 0, 790, Easing.Out);
        yield return After(0.6f);
        BringMonster();
        GrowTo(mMonster, 0.2f, 0.7f, 0.7f);
        yield return After(0.3f);
        // Half the height at the same width presses them flat, while the pillar already plays.
        GrowTo(mMonster, 0.2f, 0.7f, 0.35f, delay: 0.4f);
    }
}
