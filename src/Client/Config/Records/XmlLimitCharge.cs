namespace Sixfold;

/// <summary>A payment that brings something more for a while.</summary>
[ForScripts]
public sealed class XmlLimitCharge : IXmlRecord
{
    public int id;

    /// <summary>The player's level from which on it is offered.</summary>
    public string limit_type;

    /// <summary>Price of the payment.</summary>
    public int charge_num;

    /// <summary>Hours that it stays.</summary>
    public int time;
    public string reward;

    /// <summary>A hero's full picture.</summary>
    public string photo;

    /// <summary>Of the button.</summary>
    public string text;

    /// <summary>What the hero says.</summary>
    public string text_2;
}
