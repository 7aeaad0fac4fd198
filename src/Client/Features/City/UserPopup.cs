/*
 * Shows the player's details in a single popup and keeps them current while it is open. Show opens
 * it and asks for a redraw at once. OnStart subscribes to two events of the model: a user update
 * rewrites everything through CommitData, while the timer rewrites the recovery times alone.
 * CommitData splits its work between WriteWho, WriteName and WriteTimes, and fills the line-up and
 * riches itself.
 */
namespace Sixfold;

/// <summary>All about the player: name, power, line-up, riches, and when stamina is full again.</summary>
[ForScripts]
[OnTemplate("Controls/UserPopup")]
public sealed class UserPopup : SinglePopup<UserPopup>
{
    static readonly Vector2 badgeDistance = new(25, 0);

    [Child("Form1/Head")] HeroHead mHead;
    [Child("Form1/Level/Label")] Label mLevel;
    [Child("Form1/Nickname")] Label mNickname;
    [Child("Form1/Vip")] Label mVip;
    [Child("Form1/Ability/Number")] Label mAbility;
    [Child("Form1/Exp")] Bar mExp;
    [Child("Form1/Exp/Label")] Label mExpLabel;
    [Child("Form1/Limeng/Number")] Label mFamilyName;
    [Child("Form1/Title")] Sprite mTitle;
    [Child("Form2/HeroNum")] Label mHeroNum;
    [Child("Form2/GoldCoin")] Label mGoldCoin;
    [Child("Form2/SilverCoin")] Label mSilverCoin;
    [Child("Form2/HeroSoul")] Label mHeroSoul;
    [Child("Form2/Seyen")] Label mSeyen;
    [Child("Form3/Order")] Label mOrder;
    [Child("Form3/OrderTime")] Label mOrderTime;
    [Child("Form3/Endurace")] Label mEndurace;
    [Child("Form3/EnduraceTime")] Label mEnduraceTime;

    FamilyWarLogo? mFamilyWarLogo;
    GlobalModel mGlobalModel;

    /// <summary>
    /// OpenOne may give no popup, and then nothing is redrawn.
    /// </summary>
    public static void Show() => OpenOne()?.InvalidNow();

    protected override void OnStart()
    {
        mVip.Object.Active = Config.IsShowVip;
        mFamilyWarLogo = FamilyWarLogo.Make(mNickname);
        mGlobalModel = ModelManager.GetModel<GlobalModel>();
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_USER_TIMER, OnUpdateTimer);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_USER_AFTER, OnUpdateUser);
        // The subscriptions stand before this call, so an update raised while it runs already
        // reaches the popup.
        mGlobalModel.DoUpdatePower();
        base.OnStart();
    }

    protected override void CommitData()
    {
        var user = mGlobalModel.User;
        WriteWho(user);
        WriteName(user);
        // Heroes now in the line-up against the number the user has room for.
        mHeroNum.Text = $"上阵武将： {mGlobalModel.GetLineupHeroes().Count}/{user.GetLineupHeroCount(-1)}";
        mGoldCoin.Text = $"元宝：   {user.gold}";
        mSilverCoin.Text = $"铜币：   {user.silver}";
        mHeroSoul.Text = $"元气：   {user.hero_soul}";
        mSeyen.Text = $"武魂：   {user.seyen}";
        mOrder.Text = $"体力：    {user.orders}/{user.orders_max}";
        mEndurace.Text = $"耐力：    {user.endurace}/{user.endu_max}";
        // Shares its method with the timer, so both paths write the times in the same form.
        WriteTimes(user);
    }

    public void OnChange() => ChangeNamePopup.Show();

    /// <summary>
    /// The timer changes nothing but the remaining times, so names, pictures and riches are left
    /// alone.
    /// </summary>
    void OnUpdateTimer(object? data) => WriteTimes(mGlobalModel.User);

    void OnUpdateUser(object? data) => CommitData();

    void WriteWho(UserValue user)
    {
        mHead.Show(user.hero_id);
        mLevel.Text = $"{user.level}";
        mVip.Text = UserText.Vip(user.vip_lv);
        // A player without a guild, whether the name is null or empty, gets the word for "none".
        mFamilyName.Text = string.IsNullOrEmpty(user.family_name) ? "无" : Label.LiteralLine(user.family_name);
        mTitle.Picture = UserText.TitlePicture(user.cname);
        // 50 of 200 experience fills the bar to 0.25. At max_level it is 1 and the label reads
        // "Max".
        UserText.WriteExperience(user, mExp, mExpLabel);
    }

    void WriteName(UserValue user)
    {
        mNickname.Text = Label.LiteralLine(user.nickname);
        mAbility.Text = StringHelper.FormatNumber(user.battle_num);
        // Follows the nickname, which the badge is placed against. With no badge, these three
        // lines do nothing.
        mFamilyWarLogo?.Depth = mNickname.Depth;
        mFamilyWarLogo?.Data = user.huid;
        mFamilyWarLogo?.Place(mNickname, badgeDistance);
    }

    void WriteTimes(UserValue user)
    {
        // The time to the next point comes first, then the time until full. Swapping them would
        // compile, as both are ints.
        mOrderTime.Text = Times("体力", user.order_left_time, user.order_full_time);
        mEnduraceTime.Text = Times("耐力", user.endu_left_time, user.endu_full_time);
    }

    /// <summary>
    /// Times("体力", 300, 3600) puts 300 on the first line, as the next recovery, and 3600 on the
    /// second, as the full one.
    /// </summary>
    static string Times(string name, int next, int full) => $"{name}恢复时间：{TimeHelper.GetString(next)}[-]\n{name}全部回满：{TimeHelper.GetString(full)}[-]";
}
