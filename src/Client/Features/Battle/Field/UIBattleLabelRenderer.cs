/*
 * Fades a text in, holds it, fades it out and destroys its object, with one fade played forwards
 * and then backwards. The static count sets the panel depth.
 */
namespace Sixfold;

/// <summary>A plain text over a card for about a second.</summary>
[ForScripts]
[OnTemplate("Battle/BattleLabelRenderer")]
public sealed class UIBattleLabelRenderer : Component
{
    public static int count;

    public Panel panel;
    public Label label;

    bool isCounted;

    public void SetText(string text) => label.Text = text;

    public void StartTween()
    {
        var fade = Fade.Begin(Object, 0.1f, 1, from: 0);
        fade.Ended.AddOnce(() =>
        {
            fade.Delay = 0.9f;
            fade.Ended.AddOnce(Object.Destroy);
            fade.PlayBackward();
        });
    }

    protected override void OnStart()
    {
        isCounted = true;
        panel.Depth = 99 + count++;
    }

    /// <summary>
    /// Takes back only what OnStart added, so count stays right for a label destroyed before it
    /// started.
    /// </summary>
    protected override void OnDestroyed() => count -= isCounted ? 1 : 0;
}
