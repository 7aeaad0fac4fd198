namespace Sixfold;

/// <summary>Tells scripts what happens in the animation of a figure.</summary>
[ForScripts]
public sealed class LuaBonar : ScriptListener<LuaBonar>
{
    /// <summary>Gets 1 when a blow lands and 2 when a hit is taken.</summary>
    public ScriptFunction? onEventHandler;
    public ScriptFunction? onAnimationStart;
    public ScriptFunction? onAnimationEnd;
    public ScriptFunction? onAnimationComplete;

    /// <summary>Each call connects once more, and events then arrive as often.</summary>
    public void AddEventHandler()
    {
        if (Object.Get<Skeleton>() is not { } skeleton)
            return;
        skeleton.Custom += OnCustom;
        skeleton.Started += track => onAnimationStart?.Call(track);
        skeleton.Completed += track => onAnimationComplete?.Call(track);
        skeleton.Ended += _ => onAnimationEnd?.Call();
    }

    public void SetColor(Colour color)
    {
        if (Object.Get<Skeleton>() is { } skeleton)
            skeleton.Tint = color;
    }

    void OnCustom(Skeleton.Track track, string name)
    {
        if (name == BonarEventController.Attack)
            onEventHandler?.Call(1);
        else if (name == BonarEventController.Hurt)
            onEventHandler?.Call(2);
    }
}
