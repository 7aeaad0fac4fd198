namespace Sixfold;

/// <summary>The shrine, with all its lists.</summary>
[ForScripts]
public sealed class OpenGodWisherValue
{
    public GodWisherListOneValue list1 = new();
    public List<GodWisherListTwoValue> list2 = [];
    public List<GodWisherListTwoValue> list3 = [];
    public List<GodWisherListTwoValue> list4 = [];
    public List<GodWisherListTwoValue> list5 = [];
    public string startTime;
    public string endTime;

    /// <summary>Lamps that the player has.</summary>
    public int xys;
    public int sx;

    /// <summary>What the cards cost.</summary>
    public List<int> dig = [];
    public int remainingTime;
}
