namespace Sixfold;

/// <summary>A journey while it lasts: the land that passes, and what happens there.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreArea")]
public sealed class UIExploreArea : SinglePopup<UIExploreArea>
{
    [Child("Title")] Label mName;
    [Child("Time")] Countdown mTime;
    [Child("Next")] Countdown mNext;
    [Child("Ability")] Label mAbility;
    [Child("Map")] ExploreTrack mMap;
    [Child("Map")] ExploreScene mScene;
    [Child("Story/Label")] Label mDescription;
    [Child("Story")] ScrollView mScroll;
    [Child("Special")] Button mSpecial;
    [Child("Finish")] Button mFinish;

    ExploreModel mModel;

    /// <summary>The newest event that the player knows; none before the first answer.</summary>
    int? mLastIndex;

    public static void Show() => OpenOne();

    public void OnTotal() => UIExploreTotal.Show();

    /// <summary>Adventures bring something, too, and are gone with the journey.</summary>
    public void OnFinish()
    {
        if (mModel.Advs.Count == 0)
        {
            mModel.DoFinish();
            return;
        }

        LabelAlert.Show("路上的奇遇还等着你决定");
        OnSpecial();
    }

    public void OnSpecial()
    {
        if (mModel.Area.adventurelist is [var only])
            UIExploreMeetSelector.Show(only);
        else
            UIExploreMeeting.Show();
    }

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
        mAbility.Text = $"战力 {StringHelper.Short(area.battle_num)}";
        mMap.IsWalking = area.ctime > 0 && !mScene.IsPlaying;
        Count(mTime, area.ctime, "剩余冒险时间: {0}");
        Count(mNext, Math.Min(area.nexttime, area.ctime), "下一段见闻: {0}");
        mDescription.Text = ExploreStory.Tell(area, mScene.IsPlaying);
        mScroll.MeasureAgain();
        mScroll.Reset();
        mSpecial.Text = $"奇遇 {area.adventurelist.Count}";
        mSpecial.Usable = area.adventurelist.Count > 0;
        mFinish.Usable = area.dstatus == ExploreAreaValue.Over;
    }

    /// <summary>What happens while the player looks on is played; how it ends is told afterwards.</summary>
    void OnNews()
    {
        // Home already, but the answer that said so was lost.
        if (mModel.Area.area_id == 0)
        {
            Close();
            return;
        }

        var newest = mModel.Area.eventlist.LastOrDefault();
        if (mLastIndex < newest?.idx && mModel.Area.ctime > 0)
            mScene.Play(newest, InvalidNow);
        mLastIndex = newest?.idx ?? -1;
        InvalidNow();
    }

    void Count(Countdown countdown, int seconds, string text)
    {
        if (seconds > 0)
            countdown.Begin(seconds, text, mModel.DoInitialize);
        else
            countdown.Stop("");
    }

    void OnDecided(List<ResourceValue> gains)
    {
        InvalidNow();
        RewardPopup.Show(gains);
    }
}
