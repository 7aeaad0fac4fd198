namespace Sixfold;

/// <summary>A bonus that stars buy.</summary>
[ForScripts]
public sealed class HellBattleWinBuffVO
{
    /// <summary>Its price, which also tells it from the others of the same pass.</summary>
    public int star;
    public int type;

    /// <summary>In per cent.</summary>
    public string value = "0";

    /// <summary>Not 0 when it can be bought now.</summary>
    public int cc;

    /// <summary>Where several are chosen at once: whether it is.</summary>
    public bool isSelect;

    /// <summary>0 when it can be chosen, 1 when there are not enough stars, 2 when another one comes first.</summary>
    public int enable;

    [NotForScripts] public string Text => $"[f8e406]{HellBattleProperty.NameOf(type)}[-]\n[01fd30]+{value}%[-]";
}
