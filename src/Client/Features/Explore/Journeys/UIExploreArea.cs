namespace Sixfold;

/// <summary>A journey while it lasts: the land that passes, and what happens there.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreArea")]
public sealed class UIExploreArea : JourneyPopup<UIExploreArea>
{
    /// <summary>With more seconds to the next event the last one is over already.</summary>
    const int longest = 300;

    [Child("Title")] Label mName;
    [Child("Time")] Countdown mTime;
    [Child("Ability")] Label mAbility;
    [Child("Map")] UIExploreMap mMap;
    [Child("Story/Label")] Countdown mDescription;
    [Child("Story")] ScrollView mScroll;
    [Child("Buttons")] Grid mButtons;
    [Child("Buttons/Special")] Button mSpecial;
    [Child("Buttons/Finish")] SceneObject mFinish;

    ExploreModel mModel;

    /// <summary>The newest event that the player knows; none before the first answer.</summary>
    int? mLastIndex;
    string mText = "";

    public override void OnClose() => Tell(ExploreEventType.CLOSE_AREA);

    public void OnRefresh() => Tell(ExploreEventType.CLICK_REFRESH);

    public void OnTotal() => Tell(ExploreEventType.CLICK_TOTAL);

    public void OnSpecial() => Tell(ExploreEventType.CLICK_MEETING);

    public void OnFinish() => Tell(ExploreEventType.CLICK_FINISH);

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<ExploreModel>();
        this.Observe(mModel, ExploreEventType.INIT_SUCCEED, _ => OnNews());
        this.Observe(mModel, ExploreEventType.REFRESH_SUCCEED, _ => InvalidNow());
        this.Observe(mModel, ExploreEventType.MEETING_SUCCEED, gains => OnDecided((List<ResourceValue>)gains!));
        this.Observe(mModel, ExploreEventType.FINISH_SUCCEED, _ => Close());
        mInvalidate = true;
        base.OnStart();
        // What is known may be as old as the screen below.
        mModel.DoInitialize();
    }

    protected override void CommitData()
    {
        var area = mModel.Area;
        mName.Text = XmlModel.Get<XmlExploreArea>(area.area_id)?.name ?? "";
        if (area.area_id > 0)
            mMap.Enter(area.area_id);
        mAbility.Text = $"战力 {StringHelper.FormatNumber(area.battle_num)}";
        if (area.adv_cout > 0)
            mSpecial.Offer($"奇遇 {area.adv_cout}");
        else
            mSpecial.Refuse("暂无奇遇");
        mFinish.Active = area.dstatus == ExploreAreaValue.Over;
        mButtons.Place();
    }

    /// <summary>What happens while the player looks on is played; how it ends is told afterwards.</summary>
    void OnNews()
    {
        var area = mModel.Area;
        // Home already, but the answer that said so was lost.
        if (area.area_id == 0)
        {
            Close();
            return;
        }

        var newest = area.eventlist.LastOrDefault();
        var isNew = mLastIndex < newest?.idx && area.ctime > 0 && area.nexttime < longest;
        mLastIndex = newest?.idx ?? -1;
        if (area.ctime <= 0)
            mMap.Stand();
        else
            mMap.Walk();
        if (isNew && newest!.etype_id == XmlExploreCase.Story)
            mMap.Story(area);
        else if (isNew)
            mMap.Battle(area, newest!);
        TellStory(area, isNew);
        InvalidNow();
    }

    /// <summary>What is new is seen at once.</summary>
    void TellStory(ExploreAreaValue area, bool isOpen)
    {
        var text = ExploreStory.Tell(area, isOpen);
        if (area.ctime > 0)
        {
            mTime.Begin(area.ctime, "剩余冒险时间: {0}");
            mDescription.Begin(Math.Min(area.nexttime, area.ctime), text + " （{s}）", mModel.DoInitialize);
        }
        else
        {
            mTime.Stop("");
            mDescription.Stop(text);
        }

        if (text == mText)
            return;
        mText = text;
        mScroll.ShowEnd();
    }

    void OnDecided(List<ResourceValue> gains)
    {
        InvalidNow();
        RewardPopup.Show(gains);
    }
}
