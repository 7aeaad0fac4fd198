namespace Sixfold;

[ForScripts]
public sealed class XmlTeach : IXmlRecord
{
    public int id;
    public int teach_type;
    public int maleorfe;
    public string card_join;
    public string card_join_m;
    public string card_join_fe;
    public string dialogue_m_mp3;
    public string dialogue_fe_mp3;
    public string dialogue_m;
    public string dialogue_fe;
    public string dialogue;
    public string fight_m;
    public string fight_fe;
    public string sence_set;
    public int shake;
    public int dark;
}
