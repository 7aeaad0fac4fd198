/*
 * Counts spoils, soul and silver while a fight runs, and shows the totals of its summary once
 * there is one. An arriving drop goes through Add to Count, which raises the number and its label
 * only as long as no summary is set. Setting Data stores the summary and calls InvalidNow;
 * CommitData writes the totals to the labels and leaves the running numbers alone.
 */
namespace Sixfold;

/// <summary>The round, and counters that grow as drops reach them. With the summary of a fight they show its totals.</summary>
[ForScripts]
[OnTemplate("Battle/BattleModule", "Foreground/Top")]
[OnTemplate("HandUp/HandUpBattleView", "Foreground/Top")]
public sealed class BattleRewardController : UIAutoCommitBehaviour
{
    public Label round;

    [Child("Spoils/Label")] Label mSpoils;
    [Child("Soul/Label")] Label mSoul;
    [Child("Silver/Label")] Label mSilver;

    BattleRewardValue? mData;
    long mSpoilsNum;
    long mSoulNum;
    long mSilverNum;

    /// <summary>Taken away, the counters begin anew.</summary>
    public BattleRewardValue? Data
    {
        set
        {
            if (value is null)
                mSpoilsNum = mSoulNum = mSilverNum = 0;
            mData = value;
            InvalidNow();
        }
    }

    public void SetRound(int value) => round.Text = $"回合:   {value}/30";

    public void AddSpoils(long value) => Count(ref mSpoilsNum, value, mSpoils);

    public void AddSoul(long value) => Count(ref mSoulNum, value, mSoul);

    public void AddSilver(long value) => Count(ref mSilverNum, value, mSilver);

    public Vector2 GetSpoilsPos() => mSpoils.Object.WorldPosition;

    public Vector2 GetSoulPos() => mSoul.Object.WorldPosition;

    public Vector2 GetSilverPos() => mSilver.Object.WorldPosition;

    /// <summary>Where drops of a type fly to.</summary>
    public Vector2 PositionOf(string type) => type switch
    {
        "spoils" => GetSpoilsPos(),
        "soul" => GetSoulPos(),
        _ => GetSilverPos(),
    };

    /// <summary>A drop has arrived.</summary>
    public void Add(BattleDropoutValue item)
    {
        // The types are sorted as in PositionOf, with silver for whatever is not named. Both must
        // change together, or a drop flies to one counter and raises another.
        if (item.type == "spoils")
            AddSpoils(item.value);
        else if (item.type == "soul")
            AddSoul(item.value);
        else
            AddSilver(item.value);
    }

    protected override void CommitData()
    {
        if (mData is null)
            return;
        // A missing list leaves the label as it is, while an empty one shows 0.
        if (mData.rewards is { } things)
            mSpoils.Text = $"{things.Count}";
        mSoul.Text = StringHelper.Short(mData.soul);
        mSilver.Text = StringHelper.Short(mData.silver);
    }

    void Count(ref long number, long value, Label label)
    {
        // The addition sits inside the condition, so a drop that lands after the summary changes
        // neither the number nor the label, and the totals stay as shown.
        if (mData is null)
            label.Text = StringHelper.Short(number += value);
    }
}
