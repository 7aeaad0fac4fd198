namespace Sixfold;

public sealed partial class StrongestMatchController
{
    readonly Dictionary<string, StrongestMatchView> mViews = [];

    /// <summary>Set by scripts: hear of every view that was added, with its number, and of all that happens in one.</summary>
    public ScriptFunction? onAddRender;
    public ScriptFunction? onEventHandler;

    /// <summary>A view that is open already is only shown its data.</summary>
    /// <param name="number">By which scripts know it.</param>
    void Open<T>(string template, int number, Action<T>? prepare = null, params object[] arguments) where T : StrongestMatchView
    {
        var view = mViews.Values.OfType<T>().FirstOrDefault(static view => view.Live() is not null) ?? Load(template)?.Make(Object).Get<T>();
        if (view is null)
            return;
        mViews[view.CloseEvent] = view;
        view.eventHandler = EventHandler;
        prepare?.Invoke(view);
        NoticeLuaAddRender([number, view.Object, .. arguments]);
    }

    void EventHandler(string type, object? data)
    {
        if (data is StrongestMatchView.Closed && mViews.Remove(type, out var view))
            view.Live()?.Object.Destroy();
        onEventHandler?.Call(type, data);
    }

    /// <summary>Tells the scripts at the end of the tick that the view stands.</summary>
    public void NoticeLuaAddRender(object?[]? args) => StartRoutine(AddedRender.Tell(() => onAddRender, args));
}
