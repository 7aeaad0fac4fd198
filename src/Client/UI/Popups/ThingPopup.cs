namespace Sixfold;

/// <summary>A popup about one thing, with buttons that its opener names. The first one that is pressed closes it, and the opener hears the answer.</summary>
[ForScripts]
public abstract class ThingPopup<T, TThing> : SinglePopup<T>
    where T : ThingPopup<T, TThing>
    where TThing : class
{
    protected TThing? mData;
    protected string mFlags = "";
    protected TypeEventHandler? mHandler;

    public ScriptFunction? LuaHandler;

    /// <summary>Names of the buttons, with "|" between them.</summary>
    public string Flags
    {
        set => mFlags = value;
    }

    protected abstract Grid Buttons { get; }

    public static void SetLuaHandler(ScriptFunction luaFunc) => mInstance.Live()?.LuaHandler ??= luaFunc;

    /// <summary>What the opener hears when a button is pressed; none for one that only closes.</summary>
    protected abstract string? AnswerOf(string button);

    /// <summary>False keeps the popup open; the player has been told why.</summary>
    protected virtual bool MayPress(string button) => true;

    /// <param name="change">Whether something better could take the thing's place; none when that is nobody's question.</param>
    protected void ShowButtons(string flags, bool? change) => PopupButtons.Fill(Buttons, flags, OnClickButton, change);

    protected override void OnClosed() => (mData, mHandler, LuaHandler) = (null, null, null);

    void OnClickButton(string type, object? data)
    {
        if (PopupButtons.Pressed(type, data) is not { } button || !MayPress(button))
            return;
        var (thing, handler, script) = (mData, mHandler, LuaHandler);
        Close();
        if (AnswerOf(button) is not { } answer)
            return;
        handler?.Invoke(answer, thing);
        script?.Call(answer, thing is null ? null : Json.Write(thing));
    }
}
