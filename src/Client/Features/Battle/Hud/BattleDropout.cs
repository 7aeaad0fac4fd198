/*
 * Shows a drop by the picture named in Data and animates it: up by 50, back down, a rest, then the
 * flight to the target while it fades to 0.8. Each move starts the next one when it ends.
 */
namespace Sixfold;

/// <summary>A little thing that hops out of a fallen foe and flies to its counter.</summary>
[ForScripts]
[OnTemplate("Battle/BattleDropout")]
[OnTemplate("HandUp/HandUpBattleDropout")]
public sealed class BattleDropout : UIScriptBehaviour
{
    [Children] Sprite[] mSprites;

    protected override void CommitData()
    {
        foreach (var sprite in mSprites)
            sprite.Picture = Data as string ?? "";
    }

    public void StartDrop(Vector2 target, float speed, Action onfinish)
    {
        var ground = Object.Position;
        Go(ground + new Vector2(0, 50), 0.15f, Easing.Out, () => Go(ground, 0.15f, Easing.In, () =>
        {
            Fade.Begin(Object, 0.3f / speed, 0.8f).Delay = 1 / speed;
            Go(target, 0.3f, Easing.In, () =>
            {
                // The object is given up before the caller is told, so onfinish shouldn't count on
                // it.
                Object.Destroy();
                onfinish();
            }).Delay = 1 / speed;
        }));

        Move Go(Vector2 to, float time, Easing ease, Action next)
        {
            // Speed shortens moves and rests alike: at speed 2 the hop takes 0.075 s each way and
            // the rest 0.5 s.
            var move = Move.Begin(Object, time / speed, to);
            move.Ease = ease;
            move.Ended.AddOnce(next);
            return move;
        }
    }
}
