/*
 * Holds the three handbook collections, for equipment, treasures and costumes, in lists of the
 * same entry type. Each has its own Belongings, filled by its own reply on load, and all share
 * UpdateCollect for changes and GetOwned for filtering. The handbook attributes and the activity
 * entries are plain lists beside them, which the load fills directly.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    /// <summary>
    /// An entry is found by id alone. There is no separate instance id as there is for items in the
    /// bag, and no count to empty.
    /// </summary>
    readonly Belongings<CollectInfoVO> mEquipCollect = new()
    {
        Key = item => item.id,
    };

    public List<CollectInfoVO> EquipCollect => mEquipCollect.Items;

    public CollectInfoVO? GetEquipCollectByID(int id) => mEquipCollect.Find(id);

    public void AddEquipCollect(CollectInfoVO? item) => mEquipCollect.Add(item);

    public void AddEquipCollect(List<CollectInfoVO>? items) => mEquipCollect.Add(items);

    public void RemoveEquipCollect(int id) => mEquipCollect.Remove(id);

    public void RemoveEquipCollect(CollectInfoVO? item) => mEquipCollect.Remove(item);

    /// <summary>
    /// Passes its own Belongings to UpdateCollect, so an id that also occurs among treasures or
    /// costumes is not touched there.
    /// </summary>
    public CollectInfoVO? UpdateEquipCollect(CollectInfoVO pushed) => UpdateCollect(mEquipCollect, pushed);

    readonly Belongings<CollectInfoVO> mTreasuresCollect = new()
    {
        Key = item => item.id,
    };

    public List<CollectInfoVO> TreasuresCollect => mTreasuresCollect.Items;

    public CollectInfoVO? GetTreasuresCollectByID(int id) => mTreasuresCollect.Find(id);

    public void AddTreasuresCollect(CollectInfoVO? item) => mTreasuresCollect.Add(item);

    public void AddTreasuresCollect(List<CollectInfoVO>? items) => mTreasuresCollect.Add(items);

    public void RemoveTreasuresCollect(int id) => mTreasuresCollect.Remove(id);

    public void RemoveTreasuresCollect(CollectInfoVO? item) => mTreasuresCollect.Remove(item);

    public CollectInfoVO? UpdateTreasuresCollect(CollectInfoVO pushed) => UpdateCollect(mTreasuresCollect, pushed);

    readonly Belongings<CollectInfoVO> mDressCollect = new()
    {
        Key = item => item.id,
    };

    public List<CollectInfoVO> DressCollect => mDressCollect.Items;

    public CollectInfoVO? GetDressCollectByID(int id) => mDressCollect.Find(id);

    public void AddDressCollect(CollectInfoVO? item) => mDressCollect.Add(item);

    public void AddDressCollect(List<CollectInfoVO>? items) => mDressCollect.Add(items);

    public void RemoveDressCollect(int id) => mDressCollect.Remove(id);

    public void RemoveDressCollect(CollectInfoVO? item) => mDressCollect.Remove(item);

    public CollectInfoVO? UpdateDressCollect(CollectInfoVO pushed) => UpdateCollect(mDressCollect, pushed);

    /// <summary>
    /// Copies activate and level, the two values that change for an entry. The id stays out because
    /// it is what the entry was found by.
    /// </summary>
    static CollectInfoVO? UpdateCollect(Belongings<CollectInfoVO> entries, CollectInfoVO pushed) => entries.Update(pushed.id, stored =>
    {
        stored.activate = pushed.activate;
        stored.level = pushed.level;
    });

    /// <summary>
    /// Takes entries whose activate is exactly 1, so 0 and 2 are both left out. The result is a new
    /// list that holds the stored entries themselves: sorting it leaves the collection alone, but
    /// changing an entry changes the collection.
    /// </summary>
    static List<CollectInfoVO> GetOwned(List<CollectInfoVO> entries) => entries.FindAll(entry => entry.activate == 1);

    // Owned and not yet activated.

    public List<CollectInfoVO> GetEquipByActivate() => GetOwned(EquipCollect);

    public List<CollectInfoVO> GetTreasureByActivate() => GetOwned(TreasuresCollect);

    public List<CollectInfoVO> GetDressByActivate() => GetOwned(DressCollect);

    /// <summary>
    /// Has no setter, since the reply to (36, 11) fills this very list and the Listed news names it
    /// to listeners.
    /// </summary>
    public List<HandbookAttributesDataValue> HandbookAttributes { get; } = [];

    /// <summary>
    /// The reply to (24, 12) fills the list that the property holds when the reply comes.
    /// </summary>
    public List<MoreActivityActiveValue> ActivityCollect { get; set; } = [];

    /// <summary>The entry of a server in the server list.</summary>
    public ChannelValue? GetChannelDataByServerId(string serverId) =>
        ModelManager.GetModel<LoginModel>().ChannelCollection.OfType<ChannelValue>().FirstOrDefault(server => server.serverid == serverId);
}
