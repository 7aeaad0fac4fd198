/*
 * Checks two readings of attribute text: a ladder of levels with their gains, and the adding up of
 * gains into lines for the player.
 */
namespace Sixfold.Tests;

public sealed class PartnerTests : IDisposable
{
    readonly ClientLog log = new();

    /// <summary>
    /// The second test puts rows into a model shared through ModelManager, so the instance is
    /// dropped after each case.
    /// </summary>
    public void Dispose()
    {
        log.Dispose();
        ModelManager.DisposeInstance();
    }

    [Theory]
    [InlineData(5, false, "0,0;0,0 at 5, 1,100 at 10")]
    [InlineData(25, false, "0,0;0,0|1,100|1,200 at 25, 1,300 at 30")]
    [InlineData(40, false, "0,0;0,0|1,100|1,200|1,300 at -1, 0,0;0,0 at -1")]
    [InlineData(1, true, "0,0;0,0|1,100|1,200|1,300 at -1, 0,0;0,0 at -1")]
    public void ALadderTellsWhatIsReachedAndWhatIsNext(int reached, bool isFull, string expected)
    {
        // Reached 25 has passed 10 and 20, so both gains follow the zero entry and 30 is next; -1
        // stands where nothing is left to reach.
        var (now, next) = PartnerLadder.Read("10:1,100|20:1,200|30:1,300", reached, isFull);
        Assert.Equal(expected, $"{now.attributes} at {now.level}, {next.attributes} at {next.level}");
    }

    [Theory]
    [InlineData("1,200;2,50|1,100", "生命: +300\n伤害: +5%")]
    [InlineData("3,50;;4,", "命中: +0.05%\n闪避: +0")]
    [InlineData("9,1", "暂无加成")]
    [InlineData("0,0;0,0", "")]
    public void GainsAreAddedUpByAttribute(string attributes, string expected)
    {
        // num_type decides how a sum is written: 50 becomes 5% for type 2 and 0.05% for type 3.
        // Attribute 9 has no row here, so it counts as no gain.
        ModelManager.GetModel<XmlModel>().AddXml(nameof(XmlNumericBaseCell), new()
        {
            ["1"] = new XmlNumericBaseCell { display = "生命", num_type = 1 },
            ["2"] = new XmlNumericBaseCell { display = "伤害", num_type = 2 },
            ["3"] = new XmlNumericBaseCell { display = "命中", num_type = 3 },
            ["4"] = new XmlNumericBaseCell { display = "闪避", num_type = 0 },
        });
        Assert.Equal(expected, UIAttributeCellRenderer.Write(UIAttributeCellRenderer.Sum(attributes)));
    }
}
