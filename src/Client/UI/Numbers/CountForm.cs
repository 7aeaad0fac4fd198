using System.Globalization;

namespace Sixfold;

/// <summary>Lets the player choose how many: typed, or by steps of one and ten.</summary>
public sealed class CountForm : Component
{
    const int ten = 10;

    [Child("Input")] Input mInput;
    [Child("Reduce")] Button mReduce;
    [Child("Reduce10")] Button mReduceTen;
    [Child("Increase")] Button mIncrease;
    [Child("Increase10")] Button mIncreaseTen;

    int mMost = 1;

    /// <summary>The last button leads at once to the most there can be. It says that number, or <see cref="most"/>.</summary>
    public bool toMost;
    public string most = "";

    /// <summary>Hears each new number, the first one too.</summary>
    public Action<int>? onChange;

    /// <summary>An empty field means one.</summary>
    public int Count => int.TryParse(mInput.Text, CultureInfo.InvariantCulture, out var count) ? count : 1;

    /// <summary>From one on; there is always one.</summary>
    /// <param name="first">What it proposes.</param>
    public void Begin(int most, int first = 1)
    {
        mMost = Math.Max(most, 1);
        if (toMost)
            mIncreaseTen.Text = this.most.Length > 0 ? this.most : $"{mMost}";
        Write(first);
    }

    protected override void OnStart()
    {
        mInput.Changed.Add(OnTyped);
        mReduce.Clicked.Add(() => Write(Count - 1));
        mReduceTen.Clicked.Add(() => Write(Count - ten));
        mIncrease.Clicked.Add(() => Write(Count + 1));
        mIncreaseTen.Clicked.Add(() => Write(toMost ? mMost : Count + ten));
    }

    /// <summary>Who empties the field is about to type another number.</summary>
    void OnTyped()
    {
        if (mInput.Text.Length > 0)
            Write(Count);
        else
            onChange?.Invoke(Count);
    }

    void Write(int count)
    {
        mInput.Text = Math.Clamp(count, 1, mMost).ToString(CultureInfo.InvariantCulture);
        onChange?.Invoke(Count);
    }
}
