/*
 * Leads client code and scripts to one private Show, which differs between them only in where the
 * closing handler is kept: CloseHandler or LuaHandler. Text, bytes and entry lists first become
 * goods through RewardCells.ByNumber. Since OpenOne returns a popup that is already open, a second
 * call refills that one instead of stacking another.
 */
using System.Collections;

namespace Sixfold;

public sealed partial class RewardPopup
{
    public static void Show(List<ResourceValue>? data, EventHandler? closeHandler = null, string tittle = "", int depth = usualDepth, int anima = 0, string btnName = usualButton)
    {
        // With null nothing opens and closeHandler is not called; an empty list goes on to open
        // the popup.
        if (data is not null)
            Show(RewardCells.ByNumber(data), closeHandler, tittle, depth, anima, btnName);
    }

    public static void Show(IList? data, EventHandler? closeHandler = null, string tittle = "", int depth = usualDepth, int anima = 0, string btnName = usualButton) =>
        Show(data, popup => popup.CloseHandler = closeHandler, tittle, depth, anima, btnName);

    /// <summary>Entries "kind,id,count" with "|" between them.</summary>
    public static void LuaShowStr(string? data, CloseEventHandler? closeHandler = null, string tittle = "", int depth = usualDepth, int anima = 0, string btnName = usualButton)
    {
        if (!string.IsNullOrEmpty(data))
            LuaShow(RewardCells.ByNumber(ResourceValue.ParseAll(data)), closeHandler, tittle, depth, anima, btnName);
    }

    /// <summary>A protobuf array of entries.</summary>
    public static void LuaShow(byte[]? data, CloseEventHandler? closeHandler = null, string tittle = "", int depth = usualDepth, int anima = 0, string btnName = usualButton)
    {
        if (data is { Length: > 0 })
            LuaShow(RewardCells.ByNumber([.. ProtobufCoder.Decode<ResourceValue[]>(data)]), closeHandler, tittle, depth, anima, btnName);
    }

    public static void LuaShow(IList? listVO, CloseEventHandler? closeHandler = null, string tittle = "", int depth = usualDepth, int anima = 0, string btnName = usualButton) =>
        Show(listVO, popup => popup.LuaHandler = closeHandler, tittle, depth, anima, btnName);

    /// <summary>For scripts that complete a popup which the client has opened.</summary>
    public static void SetLuaHandler(CloseEventHandler handler)
    {
        // A handler given at opening is kept, and with no popup open the call does nothing.
        if (mInstance.Live() is { } popup)
            popup.LuaHandler ??= handler;
    }

    static void Show(IList? data, Action<RewardPopup> setHandler, string title, int depth, int animation, string button)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mDepth = depth;
        popup.TitleString = title;
        popup.AnimaFlag = animation;
        popup.BtnNameString = button;
        popup.Data = data;
        // Set before InvalidNow like the rest. On a popup that was already open the other kind of
        // handler stays, and OnClosed calls both.
        setHandler(popup);
        popup.InvalidNow();
        // Scripts get the title as it was passed, even when empty, and null for the JSON when
        // there is no data.
        onShow?.Invoke(popup.Object, data is null ? null : Json.Write(data), title, depth, animation, button);
    }
}
