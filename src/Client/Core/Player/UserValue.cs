/*
 * Holds the state of the logged-in player, both what the server sends and what only the client
 * keeps. GlobalModel has a single instance, which Copy fills in place and pushes then change field
 * by field. Many pushes find a field by its name, so the names are part of the protocol as much as
 * the numbers are. The slot counts are computed from the level on each call and need no update.
 */
using ProtoBuf;

namespace Sixfold;

/// <summary>The logged-in player. There is one per login, held by <see cref="GlobalModel"/>.</summary>
[ProtoContract]
[ForScripts]
public sealed class UserValue
{
    /// <summary>
    /// The number identifies the field in the encoded message. Changing or reusing one makes
    /// existing messages decode into the wrong field.
    /// </summary>
    [ProtoMember(1)] public int id;
    [ProtoMember(2)] public string accountId = "";
    [ProtoMember(3)] public string nickname = "";
    /// <summary>
    /// During the game SetLevel changes it, together with the main hero's level and levelupTime.
    /// </summary>
    [ProtoMember(4)] public int level;
    [ProtoMember(5)] public int hero_id;
    [ProtoMember(6)] public int sex;
    [ProtoMember(7)] public int exp;
    [ProtoMember(8)] public int max_exp;
    [ProtoMember(9)] public int is_newer;
    [ProtoMember(10)] public int family_id;
    [ProtoMember(11)] public string family_name = "";
    [ProtoMember(12)] public int family_place;
    /// <summary>
    /// Gold and silver are long. Owned returns a long, too, so the int currencies widen without
    /// loss.
    /// </summary>
    [ProtoMember(13)] public long gold;
    [ProtoMember(14)] public FirstPayModelVO? first_pay_flag;
    /// <summary>
    /// Pushed changes are added by Refill, which compares them with orders_max.
    /// </summary>
    [ProtoMember(15)] public int orders;
    [ProtoMember(16)] public int orders_max;
    [ProtoMember(17)] public long silver;
    [ProtoMember(18)] public int vip_lv;
    /// <summary>
    /// Seconds to the next order. The client counts them down to 0 by itself, and a pushed change
    /// of orders sets them to 300, or to 0 at the maximum.
    /// </summary>
    [ProtoMember(19)] public int order_left_time;
    [ProtoMember(20)] public int order_full_time;
    /// <summary>
    /// The spelling matters: ChangeUser compares the pushed name with exactly this text.
    /// </summary>
    [ProtoMember(21)] public int endurace;
    [ProtoMember(22)] public int endu_max;
    /// <summary>
    /// Works like order_left_time, with 900 seconds.
    /// </summary>
    [ProtoMember(23)] public int endu_left_time;
    [ProtoMember(24)] public int endu_full_time;
    [ProtoMember(25)] public int hero_soul;
    [ProtoMember(26)] public int[]? form_data;
    [ProtoMember(27)] public int fate_lv;
    [ProtoMember(28)] public int seyen;
    [ProtoMember(29)] public long battle_num;
    [ProtoMember(30)] public int step_point;
    [ProtoMember(31)] public int[]? activity_id;
    /// <summary>
    /// Indexed by the constants in Marks. It may be null or shorter than Marks.Count; GetMark then
    /// answers 0 for the places that are absent.
    /// </summary>
    [ProtoMember(32)] public int[]? ext_icon;
    [ProtoMember(33)] public int vip_point;
    [ProtoMember(34)] public int haspay;
    [ProtoMember(35)] public int mcard;
    [ProtoMember(36)] public DiamondBattleUserVal? diamond;
    [ProtoMember(37)] public int feats;
    [ProtoMember(38)] public string huid = "";
    [ProtoMember(39)] public int fsign;
    [ProtoMember(40)] public int fsiege;
    [ProtoMember(41)] public int clb;
    [ProtoMember(42)] public int godjade;
    [ProtoMember(43)] public string cname = "";
    [ProtoMember(44)] public HandUpLeaveValue? gj;
    [ProtoMember(45)] public int money;
    [ProtoMember(46)] public int normalskill_id;
    [ProtoMember(47)] public int rageskill_id;
    [ProtoMember(48)] public int image_id;
    [ProtoMember(49)] public int[]? pay_money;
    [ProtoMember(50)] public int wlevel;
    [ProtoMember(51)] public int paper;
    /// <summary>
    /// From here on the fields have no ProtoMember, so decoding a message does not fill them, and
    /// Copy leaves them alone.
    /// </summary>
    public int service_gift;
    public int max_hero;
    public int max_direct;
    public int max_dress;
    public int max_equip;
    public int max_equip_fragment;
    public int max_treasure;
    public int max_treasure_fragment;
    public int max_genuine;
    public int max_level = 200;
    public int max_hero_expand = 300;
    public int max_direct_expand = 200;
    public int max_dress_expand = 200;
    public int max_equip_fragment_expand = 100;
    public int max_equip_expand = 200;
    public int max_treasure_expand = 200;
    public int max_treasure_fragment_expand = 200;
    public int max_genuine_expand = 200;
    public string real_icon = "";
    public string real_half_body = "";
    public string real_full_body = "";
    /// <summary>
    /// Null until something assigns it, unlike the text fields, which start out empty.
    /// </summary>
    public List<int>? collection;
    public List<UserHeroPowerValue>? heroPower;
    public int createTime;
    /// <summary>
    /// Server time of the last change of level, set by SetLevel before it notifies.
    /// </summary>
    public int levelupTime;

    /// <summary>Main line-up slots open at a level; -1 asks for the player's own.</summary>
    public int GetLineupHeroCount(int level) => (level == -1 ? this.level : level) switch
    {
        >= 30 => 6,
        >= 20 => 5,
        >= 12 => 4,
        >= 9 => 3,
        >= 2 => 2,
        _ => 1,
    };

    /// <summary>Partner slots open at a level; -1 asks for the player's own.</summary>
    public int GetLineupPartnerCount(int level) => Math.Clamp((level == -1 ? this.level : level) / 10 - 3, 0, 6);

    /// <summary>Genuine-orb slots open at the player's level.</summary>
    public int OpenGenuineCount => level < 35 ? 0 : Math.Min(level / 5 - 3, 8);

    /// <summary>One of the server's marks for things that wait; 0 for those it did not send.</summary>
    public int GetMark(int place) => ext_icon is { } marks && (uint)place < marks.Length ? marks[place] : 0;

    /// <summary>
    /// NoticeCallback calls this when the server changes a mark during the game.
    /// </summary>
    public void SetMark(int place, int value)
    {
        // Cast to uint, a negative place becomes a huge number, so one comparison rejects both
        // ends: -1 turns into 4294967295. Such a place is ignored, and the array does not grow.
        if (ext_icon is not { } marks || (uint)place >= marks.Length)
            return;
        // Stored before AskAgain, so that whatever is asked again reads the new value.
        marks[place] = value;
        Waiting.AskAgain();
    }

    /// <summary>
    /// Takes over what the server sends of a player. What only this client knows stays: bag capacities, the collection, powers and times.
    /// </summary>
    public void Copy(UserValue? other)
    {
        // Decode returns null for an unreadable buffer; the player then stays as he was.
        if (other is null)
            return;
        // Assigns field by field instead of replacing the object, because others hold references
        // to this instance. No event is raised here; LuaInitUser calls InitUser afterwards, which
        // sends UPDATE_USER_AFTER.
        id = other.id;
        accountId = other.accountId;
        nickname = other.nickname;
        level = other.level;
        hero_id = other.hero_id;
        sex = other.sex;
        exp = other.exp;
        max_exp = other.max_exp;
        is_newer = other.is_newer;
        family_id = other.family_id;
        family_name = other.family_name;
        family_place = other.family_place;
        gold = other.gold;
        first_pay_flag = other.first_pay_flag;
        orders = other.orders;
        orders_max = other.orders_max;
        silver = other.silver;
        vip_lv = other.vip_lv;
        // The countdowns go on from the server's values, which replace what was counted locally.
        order_left_time = other.order_left_time;
        order_full_time = other.order_full_time;
        endurace = other.endurace;
        endu_max = other.endu_max;
        endu_left_time = other.endu_left_time;
        endu_full_time = other.endu_full_time;
        hero_soul = other.hero_soul;
        form_data = other.form_data;
        fate_lv = other.fate_lv;
        seyen = other.seyen;
        battle_num = other.battle_num;
        step_point = other.step_point;
        activity_id = other.activity_id;
        // Arrays and nested objects are taken over by reference, not cloned: a later SetMark
        // writes into the array that the other record also holds.
        ext_icon = other.ext_icon;
        vip_point = other.vip_point;
        haspay = other.haspay;
        mcard = other.mcard;
        diamond = other.diamond;
        feats = other.feats;
        huid = other.huid;
        fsign = other.fsign;
        fsiege = other.fsiege;
        clb = other.clb;
        godjade = other.godjade;
        cname = other.cname;
        gj = other.gj;
        money = other.money;
        normalskill_id = other.normalskill_id;
        rageskill_id = other.rageskill_id;
        image_id = other.image_id;
        pay_money = other.pay_money;
    }
}
