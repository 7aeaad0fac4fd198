namespace Sixfold;

/// <summary>What can be read over the siege's fights.</summary>
[ForScripts]
public abstract class SiegePopup : Component
{
    /// <summary>Set by whoever has opened it, and called once it is gone.</summary>
    public VoidEventHandler? OnClose;

    /// <summary>A new one over the opener's screen. While it is there, no blow shakes the duels below.</summary>
    internal static T? Open<T>(Component opener, string template) where T : SiegePopup
    {
        var popup = opener.Host<T>(template, ModuleName.GroupWar);
        if (popup is not null)
            opener.Object.GetAbove<GroupWarPreliminary>()?.Cover(popup);
        return popup;
    }

    public void OnClickClose()
    {
        Object.Destroy();
        OnClose?.Invoke();
    }
}
