/*
 * Carries one row of the stage table as plain public fields, without logic or checks of its own,
 * so whoever reads a field must himself deal with a zero or a missing text.
 */
namespace Sixfold;

/// <summary>A stage of the road on which the line-up fights by itself.</summary>
[ForScripts]
public sealed class XmlGuaji : IXmlRecord
{
    public int id;
    public int coin_num;
    public int exp_num;
    public int fight_time;
    public int drop_time;
    public string sweep_resources;
    public int next_stronghold;
    public int cost_energy;
    public int army_ids_simple;
    public string pass_gift;
    public string fire_scene;
    public string fire_music;
    public long recommend;
    public int client_coin_num;
    public int client_exp_num;
    public int pre_dialog_id;
    public int victor_dialog_id;
    public string name;
    public string head_icon;
    public int story_show;
    public int difficulty;
}
