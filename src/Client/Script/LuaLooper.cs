/*
 * Passes the component's ticks on to a ScriptLooper: Fixed and then Frame in each frame, Late
 * afterwards, and EndOfFrame from a routine that runs from the start on. Ticks pass without effect
 * while Looper is null; LuaManager sets it just after adding the component.
 */
namespace Sixfold;

/// <summary>Raises the scripts' events of every tick.</summary>
public sealed class LuaLooper : Component
{
    public ScriptLooper? Looper { get; set; }

    protected override void OnStart() => StartRoutine(AtEnds());

    protected override void OnFrame(float elapsed)
    {
        Looper?.Fixed(elapsed);
        Looper?.Frame(elapsed);
    }

    protected override void OnLate(float elapsed) => Looper?.Late(elapsed);

    IEnumerator<Wait?> AtEnds()
    {
        while (true)
        {
            yield return Wait.EndOfTick;
            Looper?.EndOfFrame();
        }
    }
}
