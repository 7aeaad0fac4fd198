/*
 * Shows the player's head, names, riches, stamina, level and power, and keeps them current.
 * OnStart makes the badge, fetches the model and subscribes to two of its events. A user update
 * rewrites the whole panel through CommitData, while a new huid redraws the badge alone. A click
 * opens UserPopup, and OnAbility opens the power ranking.
 */
namespace Sixfold;

/// <summary>The player at a glance, at the top of the city.</summary>
[ForScripts]
[OnTemplate("City/User")]
public sealed class UserController : UIAutoCommitBehaviour
{
    static readonly Vector2 badgeDistance = new(20, 2);

    [Child("HeadInfo")] HeroHead mHead;
    [Child("NickName")] Label mNickName;
    [Child("FamilyName")] Label mFamilyName;
    [Child("SilverCoin")] Label mSilverCoin;
    [Child("GoldCoin")] Label mGoldCoin;
    [Child("ExpProgress")] Bar mExpProgress;
    [Child("ExpProgress/Label")] Label mExpLabel;
    [Child("VitValue")] Label mVitValue;
    [Child("EnduValue")] Label mEnduValue;
    [Child("Vip")] Label mVip;
    [Child("Ability/Number")] Label mAbilityNumber;
    [Child("Level/Number")] NumberSprite mLevel;

    FamilyWarLogo? mFamilyWarLogo;
    GlobalModel mGlobalModel;

    protected override void OnStart()
    {
        mFamilyWarLogo = FamilyWarLogo.Make(mNickName);
        // Must come before the Observe calls and base.OnStart, since the handlers and CommitData
        // read the user from this field.
        mGlobalModel = ModelManager.GetModel<GlobalModel>();
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_USER_AFTER, OnUpdateUser);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_HUID, OnUpdateHuid);
        mVip.Object.Active = Config.IsShowVip;
        mInvalidate = true;
        base.OnStart();
    }

    protected override void OnClick() => UserPopup.Show();

    protected override void CommitData()
    {
        var user = mGlobalModel.User;
        // Without a table row for the hero, the head shown before stays.
        if (XmlModel.Get<XmlHero>(user.hero_id) is { } lord)
            mHead.Show(lord);
        mLevel.Number = $"{user.level}";
        mNickName.Text = Label.LiteralLine(user.nickname);
        mFamilyName.Text = UserText.Guild(user.family_name);
        mSilverCoin.Text = StringHelper.FormatNumber(user.silver);
        mGoldCoin.Text = $"{user.gold}";
        mAbilityNumber.Text = StringHelper.FormatNumber(user.battle_num);
        // 50 of 120 stays plain. 120 of 120 turns gold, and so does 130 of 120, because the test
        // is now < most.
        mVitValue.Text = Stamina(user.orders, user.orders_max);
        mEnduValue.Text = Stamina(user.endurace, user.endu_max);
        // Rank 15 gives "VIP 15" and rank 16 gives "GM 1", as staff ranks count from 1 again.
        mVip.Text = UserText.Vip(user.vip_lv, " ");
        // At max_level or above the label says "Max" and the bar is full, so max_exp is not used
        // as a divisor there.
        UserText.WriteExperience(user, mExpProgress, mExpLabel);
        // Runs after the nickname is written, because the badge is placed against that label.
        ShowBadge();
    }

    public void OnAbility() => ModuleGate.Open(ModuleName.AbilityRank);

    void OnUpdateUser(object? data) => CommitData();

    void OnUpdateHuid(object? data) => ShowBadge();

    /// <summary>Behind the name.</summary>
    void ShowBadge()
    {
        // The badge may be null. Each ?. then skips its whole assignment or call, and the rest of
        // the panel still works.
        mFamilyWarLogo?.Depth = mNickName.Depth;
        mFamilyWarLogo?.Data = mGlobalModel.User.huid;
        mFamilyWarLogo?.Place(mNickName, badgeDistance);
    }

    /// <summary>Gold while it is full.</summary>
    static string Stamina(int now, int most) => now < most ? $"{now}/{most}" : $"[ffd257]{now}[-]/{most}";
}
