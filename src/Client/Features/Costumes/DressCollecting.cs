namespace Sixfold;

static class DressCollecting
{
    /// <summary>Whether the player has it, or once had.</summary>
    public static bool HasCollected(this GlobalModel player, XmlDress dress) =>
        player.GetEquipDressByID(dress.id) is not null || GlobalModel.GetUser().collection?.Contains(dress.id) == true;
}
