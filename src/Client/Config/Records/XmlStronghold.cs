/*
 * Holds one row of a stronghold table: its fight, dialogs, rewards and the numbers of what comes
 * next. Where two rows have the same id, TableReader keeps the later one.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlStronghold : IXmlRecord
{
    public int id;
    public string name;
    public int mission_id;
    public int star_num;
    public string head_icon;
    public int difficulty;
    public string coordinate;
    public int next_stronghold;
    public int next_mission_id;
    public int next_elite_dungeon_id;
    public int fight_times;
    public int cost_energy;
    public int pre_dialog_id;
    public int victor_dialog_id;
    public int fail_dialog_id;
    public string army_ids_simple;
    public int assarmy_npc_num;
    public string assarmy_npc_id;
    public string desc_vector_simple;
    public string mission_rewards;
    public string easy_rewards;
    public string normal_rewards;
    public string hard_rewards;
    public string fire_scene;
    public string fire_music;
    public int recommend_easy;
    /// <summary>
    /// Attributes are looked up by this exact spelling, so changing it here alone would leave the
    /// field at 0.
    /// </summary>
    public int recommend_nomal;
    public int recommend_hard;
}
