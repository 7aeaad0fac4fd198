/*
 * Opens the promotion popup on one of its pages, and the separate strengthening popup, for the
 * first piece worn in position 1. The page samples differ only in the type they hand to Show, and
 * Strike goes on from the strengthen page with a tap. At least one piece must be worn there, as
 * index 0 is read without a check.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>Where gear grows, page by page.</summary>
static class GearGrowth
{
    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    [Sample("Equip/EquipPromotePopup", "strengthen")]
    static void Strengthen(ClientHost host) => Show(host, EquipPromoteType.Strengthen);

    [Sample("Equip/EquipPromotePopup", "refine")]
    static void Refine(ClientHost host) => Show(host, EquipPromoteType.Succinct);

    [Sample("Equip/EquipPromotePopup", "forge")]
    static void Forge(ClientHost host) => Show(host, EquipPromoteType.Forge);

    [Sample("Equip/EquipPromotePopup", "a hammer's blow")]
    static void Strike(ClientHost host)
    {
        Strengthen(host);
        host.Run(0.5f);
        host.Tap("EquipPromotePopup(Clone)/EquipStrengthenView/Bottom/More");
        host.Run(0.3f);
    }

    [Sample("Equip/EquipStrengthenPopup")]
    static void Alone(ClientHost host)
    {
        host.Enter();
        // This popup gets a copy to work on, while Show below hands over the piece as the model
        // returns it.
        EquipStrengthenPopup.Show(ObjectHelper.Copy(Player.GetEquipsByHPos(1)[0]), null, null);
        host.Run(0.5f);
        host.Tap("EquipStrengthenPopup(Clone)/buttonGroup/AutomaticBtn");
        host.Run(2);
    }

    static void Show(ClientHost host, EquipPromoteType type)
    {
        host.Enter();
        EquipPromotePopup.Show(type, Player.GetEquipsByHPos(1)[0], null, null, 0);
        host.Run(0.5f);
    }
}
