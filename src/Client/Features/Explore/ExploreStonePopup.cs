/*
 * Offers follow-ups for one stone: each button passes its event name and the stone to the handler
 * from Show, then closes the popup.
 */
namespace Sixfold;

/// <summary>The stone that was just bought.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreStonePopup")]
public sealed class ExploreStonePopup : NewStonePopup<ExploreStonePopup>
{
    public TypeEventHandler? onTrigger;

    public static void Show(StoneValue value, TypeEventHandler? handler)
    {
        if (Open(value) is { } popup)
            popup.onTrigger = handler;
    }

    public void OnClickRefine() => Leave(StoneEventType.SHOW_REFINE);

    public void OnClickForge() => Leave(StoneEventType.SHOW_FORGE);

    public void OnClickReplace() => Leave(StoneEventType.SHOW_LIST_POPUP);

    void Leave(string wish)
    {
        // The handler runs first, while the popup is still open.
        onTrigger?.Invoke(wish, Data);
        Close();
    }
}
