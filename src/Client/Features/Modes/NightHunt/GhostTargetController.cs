/*
 * Shows the wanted set with what it is worth, and plays the effect when the set is complete.
 * UpdateGhostTarget makes the cells at the first list and reuses them afterwards. ShowEffect
 * chains two delays and then tells eventHandler, on which the owner relies to go on.
 */
namespace Sixfold;

/// <summary>The four who are wanted together.</summary>
[ForScripts]
public sealed class GhostTargetController : Component
{
    const int count = 4;
    const float flareTime = 0.6f;
    const float gatherTime = 0.8f;
    const int effectDepth = 40;

    static readonly Vector2 flare = new(176, 248);
    static readonly Vector2 burst = new(120, 120);

    [Child("GhostGas")] Label ghostGas;
    [Child("Grid")] Grid grid;

    public Template? cell;

    /// <summary>Hears when the effect is over.</summary>
    public TypeEventHandler? eventHandler;

    UIGhostTargetItemRenderer[] cells = [];

    public void UpdateGhostTarget(GhostListValue list)
    {
        if (cells.Length == 0)
        {
            cells = [.. Enumerable.Range(0, count).Select(_ => cell!.Make(grid.Object).Get<UIGhostTargetItemRenderer>()!)];
            grid.Place();
        }

        cells.ShowEach(list.Targets);
        // Each free target adds one to the bonus: ghost_gas 10 with three free shows 13.
        var left = list.Targets.Count(static target => target.status == 0);
        ghostGas.Text = $"捉齐[FF34B3]4[-]个赏金犯组合，奖励[00FF00]{list.ghost_gas + left}[-]赏金!";
    }

    /// <summary>All four are caught: each flares up, and their lights fly to where the bounty is counted.</summary>
    /// <param name="goal">In the scene.</param>
    public void ShowEffect(SceneObject goal)
    {
        // The cells are lit as caught through new records, so the records of the list that was
        // shown stay unchanged. With no cells yet nothing flares, but the handler is still called.
        foreach (var caught in cells)
        {
            if (caught.Data is GhostTargetValue target)
                caught.Data = new GhostTargetValue { pos = target.pos, target = target.target, status = 1 };
            EffectManager.PlayOnce("GhostEffects", "ghost_flame_", caught.Object, flare, 12, effectDepth);
        }

        UIDelayCall.Begin(Object, flareTime, () =>
        {
            foreach (var caught in cells)
                Gather(caught, goal);
            // Called 1.4 seconds after the start: 0.6 for the flare and 0.8 for the gathering.
            UIDelayCall.Begin(Object, gatherTime, () => eventHandler?.Invoke(GhostEventType.FINISH_GHOST_TARGET_EFFECT, null));
        });
    }

    void Gather(UIGhostTargetItemRenderer caught, SceneObject goal)
    {
        caught.ShowDisappearEffect(gatherTime / 2);
        var light = EffectManager.PlayOnce("GhostEffects", "ghost_burst_", caught.Object, burst, 12, effectDepth);
        // The light waits 0.2 seconds and flies for 0.4, so it arrives 0.2 seconds before the
        // handler is called.
        Move.Begin(light.Object, gatherTime / 2, caught.Object.FromWorld(goal.WorldPosition)).Delay = gatherTime / 4;
    }
}
