namespace Sixfold;

/// <summary>What the tutorial says, or whom it brings on. Columns come for men ("_m") and women ("_fe"); most rows fill only the first.</summary>
[ForScripts]
public sealed class XmlTeach : IXmlRecord
{
    const string own = "we";

    public int id;
    public int teach_type;

    /// <summary>1 reads the column for the player's own sex.</summary>
    public int maleorfe;

    /// <summary>How cards appear, and a sound with its delay.</summary>
    public string card_join;

    /// <summary>Cards as "side,place,,,hero", one behind the other with "|".</summary>
    public string card_join_m;
    public string card_join_fe;
    public string dialogue_m_mp3;
    public string dialogue_fe_mp3;

    /// <summary>Who speaks: his side L or R, 0 for the player's name, the hero.</summary>
    public string dialogue_m;
    public string dialogue_fe;
    public string dialogue;

    /// <summary>An army as "place:hero", one behind the other with ",".</summary>
    public string fight_m;
    public string fight_fe;
    public string sence_set;
    public int shake;
    public int dark;

    public string? Speaker(int sex) => Of(sex, dialogue_m, dialogue_fe);

    public string? Voice(int sex) => Of(sex, dialogue_m_mp3, dialogue_fe_mp3);

    /// <summary>The foes, and behind a "|" the own side.</summary>
    public IEnumerable<(int Place, int Hero)> Army(int sex, bool isOwn = false)
    {
        foreach (var card in ((Of(sex, fight_m, fight_fe) ?? "").Split('|').ElementAtOrDefault(isOwn ? 1 : 0) ?? "").Split(','))
            if (card.Split(':') is [var place, var hero, ..] && int.TryParse(place, out var at) && int.TryParse(hero, out var id))
                yield return (at, id);
    }

    public IEnumerable<(bool IsOwn, int Place, int Hero)> Cards(int sex)
    {
        foreach (var card in (Of(sex, card_join_m, card_join_fe) ?? "").Split('|'))
            if (card.Split(',') is [var side, var place, _, _, var hero, ..] && int.TryParse(place, out var at) && int.TryParse(hero, out var id))
                yield return (side == own, at, id);
    }

    string? Of(int sex, string? male, string? female) => maleorfe == 1 && sex != 1 ? female : male;
}
