/*
 * Shows the party, the place and the last chat line before a treasure fight. The state lies in
 * TreasureMapModel: the buttons call the model, and its update event leads back to DrawParty. When
 * the party is dissolved, left or sent into the fight, the screen goes back. Closing it hides the
 * invitations and clears the model.
 */
namespace Sixfold;

/// <summary>Before the treasure: who goes, what lies there, and who guards it.</summary>
[ForScripts]
[OnTemplate("TreasureMap/TreasureMapModule")]
public sealed class TreasureMapController : Controller
{
    const string rules = "[000000]1.藏宝副本所有对战部队胜利后都会保持战后的血量状态继续迎战下一场战斗。\n2. 每个藏宝副本共设置6个部队，玩家需要战胜全部部队才可以获得胜利。\n3. 每次挑战藏宝副本，每位玩家队员最多胜利4场战斗后，将会无法继续迎战。[-]";

    [Child("Top/Place")] Label mPlace;
    [Child("Top/Stars")] Grid mStars;
    [Child("Top/Reward/Grid")] Grid mRewards;
    [Child("Center/LeftUser")] TreasureMapUser mLeft;
    [Child("Center/RightUser")] TreasureMapUser mRight;
    [Child("Center/Kick")] SceneObject mKick;
    [Child("Center/Invite")] SceneObject mInvite;
    [Child("Center/Start")] Button mStart;
    [Child("Center/Waiting")] SceneObject mWaiting;
    [Child("Center/Quit")] Button mQuit;
    [Child("Center/Chat/MessageRender")] UICityMessageRender mMessage;

    TreasureMapModel mModel;

    /// <summary>
    /// Looked up at each use by the model's FubenID. It is null if there is no such row, and then
    /// the place is not drawn and a tap on the stars does nothing.
    /// </summary>
    XmlWealth? Place => XmlModel.Get<XmlWealth>(mModel.FubenID);

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<TreasureMapModel>();
        this.Observe(mModel, TreasureMapEventType.UPDATE_SUCCEED, _ => DrawParty());
        // All three events end the stay here, so they share one answer.
        foreach (var end in (string[])[TreasureMapEventType.DELETE_SUCCEED, TreasureMapEventType.QUIT_SUCCEED, TreasureMapEventType.START_SUCCEED])
            this.Observe(mModel, end, _ => ModuleManager.Back(Object));
        this.Observe(ModelManager.GetModel<ChatModel>(), ChatEventType.RECV_SUCCEED, _ => DrawChat());
        if (Place is { } place)
            DrawPlace(place);
        DrawParty();
        DrawChat();
    }

    protected override void OnDestroyed()
    {
        // The invitations are hidden from here, as DrawParty will no longer do it.
        TreasureMapInviteController.Hide();
        mModel?.Clear();
    }

    public void OnDescription() => ExplainPopup.Show(rules);

    public void OnStartFight() => mModel.DoStart(mModel.FubenID);

    /// <summary>
    /// The same call serves the captain and the companion; only the button's text differs.
    /// </summary>
    public void OnQuit() => mModel.DoClose();

    /// <summary>
    /// The button shows only for a captain with a companion; without one the id would be 0.
    /// </summary>
    public void OnKick() => mModel.DoKick(mModel.RightUserValue?.userid ?? 0);

    public void OnInvite() => TreasureMapInviteController.Show();

    /// <summary>Names in the chat can be invited, too.</summary>
    public void OnChat()
    {
        // Set before the chat opens, and true only for the captain.
        ModelManager.GetModel<ChatModel>().IsTreasureMap = mModel.IsCaptain;
        ModuleManager.Show(ModuleName.Chat, ModuleManager.Parent, false);
    }

    public void OnStars()
    {
        if (Place is { } place)
            TreasureMapDescription.Show(place);
    }

    void DrawPlace(XmlWealth place)
    {
        mPlace.Text = place.name;
        // The stars follow the quality of the place's map item: quality 3 lights indexes 0 to 2,
        // and a missing item lights none.
        var stars = XmlModel.Get<XmlItemDirect>(place.map)?.quality ?? 0;
        foreach (var (index, star) in mStars.Object.Children.Index())
            star.Active = index < stars;
        mStars.Place();
        // Who goes along gets his part of the coins.
        var rewards = mModel.IsCaptain ? ResourceValue.ParseAll(place.mission_rewards) : [ResourceValue.Silver(place.coins)];
        // The captain sees all mission rewards, anyone else only the coins as silver.
        RewardCells.Fill(mRewards, rewards.ConvertAll(static reward => reward.ToValueByBID()));
    }

    /// <summary>What was said last in all the town.</summary>
    void DrawChat()
    {
        // With no messages the line stays as it is.
        if (ModelManager.GetModel<ChatModel>().GetMessages(ChatChannelType.WORLD) is not [.., var last])
            return;
        mMessage.Object.Active = true;
        mMessage.Data = last;
    }

    void DrawParty()
    {
        // The party is complete once the right place is taken; the left one is not checked.
        var isComplete = mModel.RightUserValue is not null;
        mLeft.Show(mModel.LeftUserValue);
        mRight.Show(mModel.RightUserValue);
        mKick.Active = isComplete && mModel.IsCaptain;
        mInvite.Active = !isComplete;
        mStart.Object.Active = mModel.IsCaptain;
        // The captain sees the start button from the beginning, but can use it only with a
        // companion.
        mStart.Usable = isComplete;
        mWaiting.Active = !mModel.IsCaptain;
        mQuit.Text = mModel.IsCaptain ? "解散队伍" : "离开队伍";
        // Any change of the party closes the invitations, whoever has come or gone.
        TreasureMapInviteController.Hide();
    }
}
