namespace Sixfold;

/// <summary>What both popups about a treasure have in common.</summary>
[ForScripts]
public abstract class TreasureInfoPopup<T> : ThingPopup<T, TreasureValue> where T : TreasureInfoPopup<T>
{
    public const string Normal = TreasurePopup.Normal;

    const int neededLevel = 5;

    /// <summary>Set by scripts: the popup's object, the treasure as JSON text, and the buttons.</summary>
    public static Action<SceneObject, string, string>? onShow;

    static readonly Dictionary<string, string> answers = new()
    {
        [PopupBtnType.Replace] = "TreasureReplace",
        [PopupBtnType.Setdown] = "TreasureSetdown",
        [PopupBtnType.Strengthen] = "TreasureStrengthen",
        [PopupBtnType.Refine] = "TreasureRefine",
        [PopupBtnType.DropSearch] = "DropSearch",
    };

    /// <summary>Opens the one of both that fits the treasure.</summary>
    public static void Show(TreasureValue data, string flags, TypeEventHandler? handler) => TreasurePopup.Show(data, flags, handler);

    public static void LuaShow(TreasureValue data, string flags, ScriptFunction? handler) => TreasurePopup.Show(data, flags, null, handler);

    internal static void Open(TreasureValue data, string flags, TypeEventHandler? handler, ScriptFunction? script)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mData, popup.mFlags, popup.mHandler, popup.LuaHandler) = (data, flags, handler, script);
        popup.InvalidNow();
        onShow?.Invoke(popup.Object, Json.Write(data), flags);
    }

    public void Question() => ThingHelp.Show(MajorType.Treasure);

    /// <summary>Nobody does anything with a treasure that no hero wears, but ask where there are more.</summary>
    protected string FlagsOf(TreasureValue treasure) => treasure.hero_id > 0 || mFlags.Contains(PopupBtnType.DropSearch, StringComparison.Ordinal) ? mFlags : PopupBtnType.Confirm;

    protected override string? AnswerOf(string button) => answers.GetValueOrDefault(button);

    protected override bool MayPress(string button)
    {
        // No level helps what can't be refined at all; whoever opens the page says so.
        if (button != PopupBtnType.Refine || mData?.level >= neededLevel || XmlModel.Get<XmlItemTreasure>(mData?.item_id ?? 0)?.refine_able == 1)
            return true;
        LabelAlert.Show("宝物需要强化等级5级或以上才能精炼");
        return false;
    }
}
