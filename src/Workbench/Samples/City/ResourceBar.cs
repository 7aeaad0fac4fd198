/*
 * Shows the resource bar in its normal form, for endurance, for a consumable, and with huge values
 * that change while it is visible. The scenes go through Show, which enters and places the bar in
 * the host's module place.
 */
namespace Sixfold.Workbench.Samples;

static class ResourceBar
{
    [Sample("Controls/SubUserInfo", "own")]
    static void Own(ClientHost host) => Show(host, SubUserInfoType.Normal, 0, 0);

    [Sample("Controls/SubUserInfo", "endurance")]
    static void Endurance(ClientHost host) => Show(host, SubUserInfoType.Other, ResourceType.ResourceBid, MajorType.Endurace);

    [Sample("Controls/SubUserInfo", "a consumable")]
    static void Consumable(ClientHost host) => Show(host, SubUserInfoType.Other, ResourceType.DirectBid, 12020);

    [Sample("Controls/SubUserInfo", "huge, level cap, after a gain")]
    static void Huge(ClientHost host)
    {
        // Entered here already, because the user is needed before Show is called.
        host.Enter();
        var user = GlobalModel.GetUser();
        (user.level, user.gold, user.silver, user.battle_num) = (user.max_level, 2_000_000_000, 98_765_432_100, 123_456_789_012);
        Show(host, SubUserInfoType.Normal, 0, 0);
        // One tick passes with the old values on the bar before they change.
        host.Tick();
        user.battle_num += 1_250_000;
        user.silver -= 88_000;
        // The values change at once but observers hear of it only after a delay of 1.3. By then
        // battle_num is 123,458,039,012 and silver 98,765,344,100.
        UpdateManager.GetInstance().DelayCall(() => ModelManager.GetModel<GlobalModel>().NotifyAnObserver(GlobalEventType.UPDATE_USER_AFTER), 1.3f);
    }

    static void Show(ClientHost host, SubUserInfoType type, int kind, int id)
    {
        host.Enter();
        SubUserInfoController.Show(host.ModulePlace, 60, -32, type, kind, id, 0);
    }
}
