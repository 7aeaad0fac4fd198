namespace Sixfold;

/// <summary>Tells a story. There is none yet, so it is over at once.</summary>
[ForScripts]
public static class GuideStoryPopup
{
    public static void Show(int id, Action? onClose) => onClose?.Invoke();
}
