using System.Globalization;

namespace Sixfold;

/// <summary>A god that guilds call with their pearls.</summary>
[ForScripts]
public sealed class XmlBoss : IXmlRecord
{
    public int id;

    /// <summary>Its hero.</summary>
    public int dragon_id;

    /// <summary>kind,id,count of the pearls.</summary>
    public string ballneed = "";

    /// <summary>What each member gets when it falls.</summary>
    public string kill_reward_each = "";
    public int times_reload;
    public int time_max;

    /// <summary>Of one more attack: the first one, what each adds, and the limit.</summary>
    public string price = "";

    /// <summary>What it wants of its pearls.</summary>
    [NotForScripts]
    public ResourceValue Pearls => ResourceValue.ParseAll(ballneed)[0];

    /// <summary>Gold for one more attack.</summary>
    [NotForScripts]
    public int PriceOf(int bought)
    {
        var numbers = price.Split(',').Select(static part => int.Parse(part, CultureInfo.InvariantCulture)).ToArray();
        return Math.Min(numbers[0] + (numbers[1] * bought), numbers[2]);
    }

    internal static XmlBoss? Of(int dragon) => XmlModel.GetAll<XmlBoss>().FirstOrDefault(row => row.dragon_id == dragon);
}
