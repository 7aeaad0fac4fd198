/*
 * Lists the invitations kept in CityModel.Invites and lets the player accept or refuse them.
 * OnStart binds the list and keeps asking for the invitation count; a choice in a row arrives at
 * OnTrigger, and a successful join closes the popup. HIDE_INVITE is sent when the list has been
 * emptied, SHOW_INVITE when the popup goes while some are left.
 */
namespace Sixfold;

/// <summary>The invitations to teams that wait for an answer.</summary>
[ForScripts]
public sealed class CityInvitePopup : UIScriptBehaviour
{
    [Child("ScrollView/Layout")] UIListLayout mLayout;
    [Child("Label")] Label mTimes;

    CityModel mCityModel;
    TreasureMapModel mTreasureMapModel;

    protected override void OnStart()
    {
        mCityModel = ModelManager.GetModel<CityModel>();
        mTreasureMapModel = ModelManager.GetModel<TreasureMapModel>();
        this.Observe(mTreasureMapModel, TreasureMapEventType.JOIN_SUCCEED, OnJoined);
        mLayout.EventHandler = OnTrigger;
        this.Observe(mCityModel, CityEventType.GET_INVITE_TIMES_SUCCEED, OnTimes);
        this.KeepAsking(mCityModel.DoGetInviteTimes);
        mLayout.DataProvider = mCityModel.Invites;
        base.OnStart();
    }

    /// <summary>Refuses all.</summary>
    public void OnClear()
    {
        LabelAlert.Show("拒绝成功");
        // Cleared before closing, because OnDestroyed would otherwise find invitations left and
        // send SHOW_INVITE.
        mCityModel.Invites?.Clear();
        mCityModel.NotifyAnObserver(CityEventType.HIDE_INVITE);
        OnClose();
    }

    /// <summary>Whoever was not answered still waits.</summary>
    public void OnClose() => Object.Destroy();

    protected override void OnDestroyed()
    {
        if (mCityModel?.Invites is { Count: > 0 })
            mCityModel.NotifyAnObserver(CityEventType.SHOW_INVITE);
    }

    void OnJoined(object? data) => OnClose();

    void OnTimes(object? data)
    {
        if (data is not ASObject reply)
            return;
        var most = reply.Int("maxnum");
        // With maxnum 10 and curnum 3 it shows 7/10.
        mTimes.Text = $"受邀次数：{most - reply.Int("curnum")}/{most}";
    }

    void OnTrigger(string type, object? data)
    {
        if (data is not CityInviteValue invite || mCityModel.Invites is not { } invites)
            return;
        // Only CONFIRM joins; with any other type the invitation just leaves the list, and neither
        // way waits for JOIN_SUCCEED.
        if (type == UICityInviteRender.CONFIRM)
            mTreasureMapModel.DoJoin(invite.wealth_id, invite.team_id, 0);
        invites.Remove(invite);
        if (invites.Count == 0)
            mCityModel.NotifyAnObserver(CityEventType.HIDE_INVITE);
    }
}
