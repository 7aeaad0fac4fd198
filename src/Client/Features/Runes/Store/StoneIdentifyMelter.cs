/*
 * Runs the melter of the identify page, with attributes in plain text and the quality names of
 * StoneIdentifyController. Melt plays one effect for each place and calls the given action when
 * the last place's effect ends, so the stones are sent once.
 */
namespace Sixfold;

/// <summary>The smaller place for smelting, below that for identifying.</summary>
[ForScripts]
[OnTemplate("Stone/StoneModule", "Identify/Bottom")]
public sealed class StoneIdentifyMelter : StoneMelter
{
    const int effectDepth = 15;

    /// <summary>
    /// Set from the press until the last effect has ended; a press in between returns at once, or
    /// the same stones would be sent twice.
    /// </summary>
    bool mIsSmelting;

    protected override string Describe(StoneValue? stone) => stone is null ? "[ffff00]请放入符石[-]" : StoneText.PlainOf(stone);

    protected override string Say(int quality) => StoneIdentifyController.Say(quality);

    protected override string Menu => StoneIdentifyController.Menu;

    protected override void Show(List<StoneValue> made) => RewardPopup.Show(made);

    /// <summary>Each stone gives its spirit back.</summary>
    protected override void Melt(Action finished)
    {
        if (mIsSmelting)
            return;
        mIsSmelting = true;
        foreach (var stone in mStones)
        {
            var spirit = EffectManager.PlayOnce("GhostEffects", "ghost_move_", stone.Object, new Vector2(50, 100), 10, effectDepth);
            if (stone == mStones[^1])
                spirit.onFinished = () =>
                {
                    mIsSmelting = false;
                    finished();
                };
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Keeps the quality that the model already holds and only writes it on the button.
        CheckDefault();
    }
}
