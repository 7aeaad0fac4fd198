namespace Sixfold;

/// <summary>A view over the top fight's screen, which opens it and hears what happens in it.</summary>
[ForScripts]
public abstract class StrongestMatchView : UIScriptBehaviour
{
    public const string Closed = "Close";

    public TypeEventHandler? eventHandler;

    protected readonly StrongestMatchModel mModel = ModelManager.GetModel<StrongestMatchModel>();

    /// <summary>What the screen hears with <see cref="Closed"/> when the view wants to go.</summary>
    [NotForScripts]
    public abstract string CloseEvent { get; }

    /// <summary>The screen below asks with each half hour which stage has begun.</summary>
    protected void CloseAfter(int stage) => this.Observe(mModel, StrongestMatchEventType.GET_TOP_FIGHT_PANEL_SUCCESS, row =>
    {
        if (((TopFightPanelValue)row!).id != stage)
            OnClose();
    });

    public virtual void OnClose() => eventHandler?.Invoke(CloseEvent, Closed);
}
