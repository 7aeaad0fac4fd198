namespace Sixfold.LocalServer.Features;

/// <summary>Whether a reward can be had, in the numbers that most lists use.</summary>
static class Claim
{
    public const int NotYet = 0;
    public const int Ready = 1;
    public const int Taken = 2;

    public static int Of(bool isTaken, bool isReached) => isTaken ? Taken : isReached ? Ready : NotYet;

    /// <summary>Refuses what is not ready.</summary>
    public static void Check(int state)
    {
        if (state != Ready)
            throw new Refusal(state == Taken ? "奖励已领取" : "尚未达到领取条件");
    }
}
