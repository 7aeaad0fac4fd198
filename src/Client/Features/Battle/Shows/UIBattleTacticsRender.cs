/*
 * Fades in and grows the layers of a formation's emblem, turns them, then fades the whole out and
 * destroys it. OnStart must hide the layers first, since Show brings them in by fading up to 1;
 * the ghost is a passing copy of layer 0.
 */
namespace Sixfold;

/// <summary>The emblem of a side's tactic: three layers that pop in and turn, then it is gone.</summary>
[ForScripts]
[OnTemplate("Battle/BattleTacticsRender")]
public sealed class UIBattleTacticsRender : Cell<XmlFormation>
{
    const float turnTime = 10;

    [Children] Sprite[] mParts;

    protected override void OnStart()
    {
        foreach (var part in mParts)
            part.Alpha = 0;
        base.OnStart();
    }

    protected override void Show(XmlFormation tactic)
    {
        TacticsEmblem.Paint(mParts, tactic);
        if (mParts.Length >= 3)
        {
            Fade.Begin(mParts[2].Object, 0.1f, 1);
            AnimatePart(mParts[1]);
            AnimatePart(mParts[0]);
            MakeGhost(mParts[0]);
        }

        TacticsEmblem.Rotate(mParts, tactic, turnTime);
        // Half a second of view and a quarter of fading make 0.75 seconds in all; the ghost, with
        // 0.25 and 0.15, is done after 0.4.
        UIDelayCall.Begin(Object, 0.5f, () => Fade.Begin(Object, 0.25f, 0).Ended.AddOnce(Object.Destroy));
    }

    static void AnimatePart(Sprite part)
    {
        Fade.Begin(part.Object, 0.15f, 1);
        Grow.Begin(part.Object, 0.15f, new Vector2(1.2f), Vector2.Zero).Ease = Easing.In;
    }

    static void MakeGhost(Sprite part)
    {
        var ghost = part.Object.CopyImage(part.Object.Parent!);
        // As a child of the part, the ghost turns along with it.
        ghost.Parent = part.Object;
        Fade.Begin(ghost, 0.25f, 0.5f, from: 0);
        var grow = Grow.Begin(ghost, 0.25f, new Vector2(1.5f), Vector2.Zero);
        grow.Ease = Easing.Out;
        grow.Ended.AddOnce(() => Fade.Begin(ghost, 0.15f, 0).Ended.AddOnce(ghost.Destroy));
    }
}
