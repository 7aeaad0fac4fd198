/*
 * Opens the views over the screen and routes what they report. An opener gets its view through
 * Open, which reuses a live one or makes it and tells the host; it then gives the view
 * EventHandler and its data, and announces it to scripts through Tell. What the view reports comes
 * back to EventHandler, which may open the next view, and ends at onEventHandler.
 */
namespace Sixfold;

// What lies over the screen: one view for each thing that can be done. They close by themselves.
public sealed partial class StoneController
{
    /// <summary>
    /// By template name. An entry can outlast its view, so Find asks whether it is live before
    /// handing it out.
    /// </summary>
    readonly Dictionary<string, SceneObject> mViews = [];

    public void OnClickShop()
    {
        if (Open("ExploreShop", ModuleName.Explore) is not { } shop || shop.Get<UIExploreShop>() is not { } view)
            return;
        view.onTrigger = EventHandler;
        view.Data = ModelManager.GetModel<GlobalModel>().GetDirectCountByID(StoneRules.Paper);
        Tell(2, shop);
    }

    public void OnClickDecom()
    {
        if (Open("StoneDecomRender") is not { } decom || decom.Get<StoneDecomController>() is not { } view)
            return;
        view.eventHandler = EventHandler;
        view.InvalidNow();
        Tell(3, decom);
    }

    public void OnClickWareHouse()
    {
        if (Open("StoneWarehouseRender") is not { } warehouse || warehouse.Get<StoneWarehouseController>() is not { } view)
            return;
        view.eventHandler = EventHandler;
        view.InvalidNow();
        Tell(4, warehouse);
    }

    /// <param name="data">The stone.</param>
    /// <param name="type">1 for one among those of its hero, 0 for a stone alone.</param>
    public void AddUpgradeRender(object? data, int type, StonePromoteType opentype)
    {
        // The stone is tested before Open, so that other data neither makes a view nor sends
        // ShowSelectRender to the host.
        if (data is not StoneValue stone || Open("StoneUpgradeRender") is not { } upgrade || upgrade.Get<StoneUpgradeController>() is not { } view)
            return;
        (view.HeadType, view.Handler, view.OpenType, view.Data) = (type, EventHandler, opentype, stone);
        Tell(1, upgrade, stone.etid, type, (int)opentype);
    }

    /// <summary>Hears the sockets and the views.</summary>
    public void EventHandler(string type, object? data)
    {
        switch (type)
        {
            case StoneEventType.SHOW_UPGRADE:
                AddUpgradeRender(data, 0, StonePromoteType.Strengthen);
                break;
            case StoneEventType.SHOW_HERO_UPGRADE:
                AddUpgradeRender(data, 1, StonePromoteType.Strengthen);
                break;
            case StoneEventType.SHOW_HERO_WASH:
                AddUpgradeRender(data, 1, StonePromoteType.Wash);
                break;
            case StoneEventType.SHOW_WASH:
                AddUpgradeRender(data, 0, StonePromoteType.Wash);
                break;
            case StoneEventType.SHOW_DECOM:
                OnClickDecom();
                break;
            // Other data under this type matches no case and goes only to the scripts.
            case ExploreEventType.CLICK_EXCHANGE when data is ExploreShopValue goods:
                Exchange(goods);
                break;
            // Both types reach the host as HideSelectRender, the counterpart of the
            // ShowSelectRender that Open sends.
            case StoneEventType.CLOSE_STONE_SELECT or StoneEventType.HideSelectRender:
                Handler?.Invoke(StoneEventType.HideSelectRender, null);
                break;
            // A screen without a host turns to its own tab; this case also ensures that Handler is
            // there in the next one.
            case StoneEventType.GotoInsert when Handler is null:
                mTabInsert.IsOn = true;
                break;
            case StoneEventType.GotoInsert:
                Handler.Invoke(StoneEventType.GotoInsert, null);
                break;
        }

        // Types without a case above get here too, so scripts can answer events that the screen
        // itself does not know.
        onEventHandler?.Call(type, data);
    }

    /// <summary>For scripts, which add views of their own.</summary>
    public void NoticeLuaAddRender(object?[]? obj) => StartRoutine(AddedRender.Tell(() => onAddRender, obj));

    /// <summary>Goods of which there are many ask for a number first.</summary>
    void Exchange(ExploreShopValue goods)
    {
        if (!goods.xml.IsSoldInNumbers)
        {
            ModelManager.GetModel<ExploreModel>().DoExchange(goods.xml.id, 1);
            return;
        }

        // Find instead of Open: the form is shown without another ShowSelectRender to the host.
        if (Find("ExploreExchange", ModuleName.Explore) is not { } form)
            return;
        form.Active = true;
        form.Get<UIExploreExchange>()!.Data = goods;
        Tell(5, form);
    }

    SceneObject? Open(string name, string module = ModuleName.Stone)
    {
        if (Find(name, module) is not { } view)
            return null;
        view.Active = true;
        Handler?.Invoke(StoneEventType.ShowSelectRender, null);
        return view;
    }

    /// <summary>The one that is open, or a new one.</summary>
    SceneObject? Find(string name, string module)
    {
        if (mViews.GetValueOrDefault(name).Live() is { } open)
            return open;
        if (AssetManager.Instace.LoadAtModule(name, module)?.Make(Object) is not { } made)
            return null;
        return mViews[name] = made;
    }

    /// <summary>
    /// The first value is the number by which scripts tell the views apart: 1 upgrade, 2 shop, 3
    /// decomposing, 4 warehouse, 5 exchange form. The view follows, and for 1 also the stone's
    /// etid, the head type and the open type.
    /// </summary>
    void Tell(params object?[] view) => NoticeLuaAddRender(view);
}
