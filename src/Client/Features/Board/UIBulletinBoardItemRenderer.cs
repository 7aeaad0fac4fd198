/*
 * Shows one announcement as a single text with reward rows beneath. OnStart makes ten hidden rows
 * for reuse; CommitData writes the text, then places the rows by the height the text has taken,
 * then resizes, so this order matters.
 */
using System.Text;

namespace Sixfold;

/// <summary>An announcement of the older board, with its lines of rewards.</summary>
[ForScripts]
[OnTemplate("BulletinBoard/BulletinBoardItemRenderer")]
public sealed class UIBulletinBoardItemRenderer : UIAdaptiveItemRenderer
{
    const int MostRows = 10;
    const int Gap = 50;

    [Child("From")] SceneObject mFrom;
    [Child("From/Title")] Label mTitle;
    [Child("From/Info")] Label mInfo;
    [Child] UIAutoSize mAutoSize;

    readonly List<UIBBRewardItemRenderer> mArray = [];

    protected override void OnStart()
    {
        var template = AssetManager.Instace.LoadAtModule("BBRewardItemRenderer", "BulletinBoard");
        // When the template can't be loaded no rows are made, and ShowRewards then has nothing to
        // place.
        for (var i = 0; i < MostRows && template is not null; i++)
        {
            var row = template.Make(mFrom);
            row.Active = false;
            mArray.Add(row.Get<UIBBRewardItemRenderer>()!);
        }

        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is BoardsNewsInfoValue news)
        {
            mTitle.Text = "[BD0007]" + news.title;
            mInfo.Text = Describe(news);
            ShowRewards(news.detail_str ?? []);
            mAutoSize.Resize();
        }

        base.CommitData();
    }

    static string Describe(BoardsNewsInfoValue news)
    {
        var text = new StringBuilder();
        if (!string.IsNullOrEmpty(news.content))
            text.Append("[422100]").Append(BoardText.Lines(news.content)).Append('\n');
        // A heading is written only when its value has text, so an empty field leaves no gap.
        foreach (var (heading, value) in ((string, string)[])
            [("【活动入口】", news.enter_str), ("【活动时间】", news.time_str), ("【活动范围】", news.scope_str), ("【活动规则+】", news.rule_str)])
            if (!string.IsNullOrEmpty(value))
                text.Append(heading).Append('\n').Append(BoardText.Lines(value)).Append('\n');
        return text.Append('\n').ToString();
    }

    void ShowRewards(BoardsRewardInfoValue[] rewards)
    {
        // Downwards is negative: with Info at -40 and 200 high, the first row stands at -290, and
        // after a row 60 high the next at -350.
        var y = mInfo.Object.Y - mInfo.Height - Gap;
        for (var i = 0; i < mArray.Count; i++)
        {
            var row = mArray[i];
            // Rewards beyond the rows in mArray are not shown.
            row.Object.Active = i < rewards.Length;
            if (i >= rewards.Length)
                continue;
            row.Object.Position = new Vector2(0, y);
            row.Data = rewards[i];
            y -= row.Object.Get<TouchArea>()!.Size.Y;
        }
    }
}
