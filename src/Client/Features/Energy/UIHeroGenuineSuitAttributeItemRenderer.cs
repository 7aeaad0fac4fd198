namespace Sixfold;

/// <summary>What a suit of orbs gives at the levels that all its orbs have together, or at the next step.</summary>
[ForScripts]
public sealed class UIHeroGenuineSuitAttributeItemRenderer : UIItemRenderer
{
    const int now = 1;
    static readonly string[] counts = ["二件", "四件", "六件", "八件"];

    /// <summary>1 the present step, 2 the next one.</summary>
    public int type;

    /// <summary>All that the hero wears, to be set before the suit: the levels of other orbs count, too.</summary>
    public List<GenuineValue>? Worn { get; set; }

    [Child("Title")] Label mTitle;
    [Child("Name")] Label mName;
    [Child("Suit")] Label mGains;
    [Child("SuitNum")] Label mCounts;
    [Child("Tips")] Label mTips;

    protected override void CommitData()
    {
        mGains.Text = mCounts.Text = mTips.Text = mName.Text = "";
        var orbs = (Data as ListCollection)?.OfType<GenuineValue>().ToList() ?? [];
        if (orbs.Count == 0 || XmlModel.Get<XmlZhenqi>(orbs[0].item_id) is not { } row || XmlModel.Get<XmlZhenqiSuit>(row.suit) is not { } suit)
            return;
        var steps = XmlZhenqiSuit.AllLevel(suit.effect_2);
        var worn = Worn ?? orbs;
        var levels = worn.Sum(static orb => orb.level);
        var reached = steps.Count(step => step <= levels);
        if (type != now && reached == steps.Count)
        {
            (mTitle.Text, mTips.Text) = ($"全身真气等级:{steps[^1]}", "已达上限");
            return;
        }

        var shown = type == now ? reached : reached + 1;
        if (shown == 0)
        {
            mTitle.Text = "暂未达到条件";
            mTips.Text = $"所有真气的总等级达到{steps[0]}开启属性加成";
            return;
        }

        mTitle.Text = $"全身真气等级:{steps[shown - 1]}";
        mName.Text = $"真气大师{shown}级";
        WriteGains(suit, type == now && reached == steps.Count ? levels : steps[shown - 1], suit.PiecesIn(worn, XmlModel.GetInstance()));
    }

    /// <summary>A line for each gain, green when enough orbs are worn.</summary>
    void WriteGains(XmlZhenqiSuit suit, int level, int count)
    {
        var (gains, numbers) = (new List<string>(), new List<string>());
        for (var i = 0; i < counts.Length; i++)
        {
            var pieces = (i + 1) * 2;
            var colour = count >= pieces ? ColorConfig.GreenString : ColorConfig.WhiteString;
            var number = counts[i];
            foreach (var (cell, amount) in suit.GainsOf(pieces, level))
            {
                gains.Add($"{colour}{cell.display}+{cell.Write(amount)}[-]");
                numbers.Add($"{colour}{number}[-]");
                number = "";
            }
        }

        mGains.Text = string.Join('\n', gains);
        mCounts.Text = string.Join('\n', numbers);
    }
}
