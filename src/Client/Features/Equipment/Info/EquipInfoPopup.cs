namespace Sixfold;

/// <summary>What both popups about a piece have in common: its openers, and the buttons that answer them.</summary>
[ForScripts]
public abstract class EquipInfoPopup<T> : ThingPopup<T, EquipValue> where T : EquipInfoPopup<T>
{
    /// <summary>Set by scripts: the popup's object, the piece as JSON text, the buttons and the kind.</summary>
    public static Action<SceneObject, string, string, int>? onShow;

    static readonly Dictionary<string, string> answers = new()
    {
        [PopupBtnType.Replace] = "EquipReplace",
        [PopupBtnType.Setdown] = "EquipSetdown",
        [PopupBtnType.Strengthen] = "EquipStrengthen",
        [PopupBtnType.Forge] = "EquipForce",
        [PopupBtnType.DropSearch] = "DropSearch",
    };

    /// <summary>A piece in the bag is not changed, and grows only once somebody wears it.</summary>
    static readonly HashSet<string> needWearer = [PopupBtnType.Replace, PopupBtnType.Setdown, PopupBtnType.Strengthen, PopupBtnType.Forge];

    protected EquipPopup.Type mType;

    /// <summary>What the pieces of the player ask, and nobody else's.</summary>
    protected bool IsOwn => mType == EquipPopup.Type.Owner;

    [NotForScripts]
    public static void Show(EquipValue data, string flags, TypeEventHandler? handler, EquipPopup.Type type) => Show(data, flags, handler, null, type);

    /// <summary>For scripts.</summary>
    public static void Show(EquipValue data, string flags, ScriptFunction? handler, EquipPopup.Type type) => Show(data, flags, null, handler, type);

    internal static void Show(EquipValue data, string flags, TypeEventHandler? handler, ScriptFunction? script, EquipPopup.Type type)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mHandler, popup.LuaHandler, popup.mFlags, popup.mType, popup.mData) = (handler, script, flags, type, data);
        popup.InvalidNow();
        onShow?.Invoke(popup.Object, Json.Write(data), flags, (int)type);
    }

    protected override string? AnswerOf(string button) => answers.GetValueOrDefault(button);

    protected static bool IsWorn(EquipValue piece) => piece.hero_id > 0 || piece.hpos > 0;

    protected void ShowButtons(EquipValue piece, bool? change)
    {
        var flags = IsWorn(piece) ? mFlags : string.Join('|', mFlags.Split('|').Where(static name => !needWearer.Contains(name)));
        ShowButtons(flags.Length > 0 ? flags : EquipPopup.None, change);
    }
}
