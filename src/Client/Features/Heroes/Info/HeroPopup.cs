namespace Sixfold;

/// <summary>All about one hero, with the buttons that its opener names. The first touched answer closes it.</summary>
[ForScripts]
[OnTemplate("Controls/HeroPopup")]
public sealed partial class HeroPopup : SinglePopup<HeroPopup>
{
    public const string Replace = PopupBtnType.Replace;
    public const string Normal = PopupBtnType.Replace;
    public const string Relive = PopupBtnType.Relive;
    public const string Strengthen = PopupBtnType.Strengthen;
    public const string Back = PopupBtnType.Back;
    public const string Setdown = PopupBtnType.Setdown;
    public const string DropSearch = PopupBtnType.DropSearch;

    public enum Type
    {
        /// <summary>The player's own, or nobody's.</summary>
        Owner = 0,

        /// <summary>Another player's: the opener tells its attributes and bonds.</summary>
        Other = 1,
    }

    /// <summary>Set by scripts: the popup's object, the hero as JSON text, the buttons, the kind, the attributes, and the bonds as JSON text.</summary>
    public static Action<SceneObject, string, string, int, AttributeValue?, string?>? onShow;

    static readonly Dictionary<string, string> answers = new()
    {
        [Replace] = GlobalEventType.HERO_REPLACE,
        [Relive] = GlobalEventType.HERO_RELIVE,
        [Strengthen] = GlobalEventType.HERO_STRENGTHEN,
        [Setdown] = GlobalEventType.HERO_SETDOWN,
        [DropSearch] = GlobalEventType.DROPSEARCH,
    };

    public TypeEventHandler? Handler;
    public ScriptFunction? LuaHandler;

    HeroValue? mData;
    AttributeValue? mAttribute;
    List<int>? mUnions;
    string mFlags = "";
    Type mType;

    /// <param name="flags">Names of buttons, with "|" between them.</param>
    /// <param name="handler">Hears the answer and the hero.</param>
    /// <param name="att">Of another player's hero; none are computed.</param>
    /// <param name="unions">Another player's bonds that hold.</param>
    public static void Show(HeroValue? value, string flags, TypeEventHandler? handler, Type type, AttributeValue? att, List<int>? unions)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.Handler = handler;
        popup.Fill(value, flags, type, att, unions);
    }

    /// <summary>Nobody's hero, as it begins.</summary>
    public static void Show(XmlHero? xml, string flags, TypeEventHandler? handler, Type type, AttributeValue? att, List<int>? unions)
    {
        if (xml is not null)
            Show(new HeroValue { hero_id = xml.id }, flags, handler, type, att, unions);
    }

    /// <summary>For scripts: the player's hero with this number, else one of this template.</summary>
    public static void Show(int hero_id, int htid, int num, string flags, ScriptFunction? handler, int type, AttributeValue? att, ScriptTable? unions)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.LuaHandler = handler;
        var hero = htid > 0 ? ModelManager.GetModel<GlobalModel>().GetHeroByTID(htid)
            : new ResourceValue { bid = ResourceType.HeroBid, id = hero_id, num = num }.ToValueByBID() as HeroValue;
        popup.Fill(hero, flags, type != 0 ? Type.Other : Type.Owner, att, unions?.ToArray().Select(static id => TypeHelper.ToInt32(id)).ToList());
    }

    public static void Show(int hero_id, string flags, ScriptFunction? handler, int type, AttributeValue? att, ScriptTable? unions)
    {
        if (hero_id > 0)
            Show(hero_id, 0, 0, flags, handler, type, att, unions);
    }

    public static void SetLuaHandler(ScriptFunction luaFunc) => mInstance.Live()?.LuaHandler ??= luaFunc;

    /// <summary>Gives an answer to whoever opened the popup.</summary>
    public void HandlerClick(string type)
    {
        var (hero, script) = (mData, LuaHandler);
        Handler?.Invoke(type, hero);
        script?.Call(type, hero is null ? null : Json.Write(hero));
    }

    public void OnClickButton(string type, object? data)
    {
        if (PopupButtons.Pressed(type, data) is not { } button)
            return;
        if (answers.TryGetValue(button, out var answer))
            HandlerClick(answer);
        Close();
    }

    protected override void OnClosed()
    {
        (mData, Handler, LuaHandler) = (null, null, null);
        AudioManager.GetInstance().StopSound();
    }

    void Fill(HeroValue? hero, string flags, Type type, AttributeValue? attribute, List<int>? unions)
    {
        (mData, mFlags, mType, mAttribute, mUnions) = (hero, flags, type, attribute, unions);
        InvalidNow();
        onShow?.Invoke(Object, hero is null ? "" : Json.Write(hero), flags, (int)type, attribute, unions is null ? null : Json.Write(unions));
    }
}
