namespace Sixfold;

/// <summary>Asks whether to enter something into its collection, and names the price.</summary>
[ForScripts]
[OnTemplate("HeroBuff/HeroBuffAlert")]
public sealed class HeroBuffAlert : SinglePopup<HeroBuffAlert>
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("LabelName")] Label mName;
    [Child("Gain")] Label mGain;
    [Child("Costs")] Grid mCosts;
    [Child("BtnYes")] Button mYes;

    CollectionEntry mEntry;

    /// <param name="record">One of the player's collections; its type says which.</param>
    public static void Show(object record)
    {
        if (CollectionEntry.Of(record) is not { } entry || OpenOne() is not { } popup)
            return;
        popup.mEntry = entry;
        popup.InvalidNow();
    }

    public void OnClickYes()
    {
        if (!CollectionCost.HasSilver(mEntry.Price))
            return;
        Enter(mEntry);
        Close();
    }

    public void OnClickNo() => Close();

    protected override void OnStart()
    {
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => ShowCosts());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_DIRECT, _ => ShowCosts());
        base.OnStart();
    }

    protected override void CommitData()
    {
        mItem.Data = mEntry.ToValue();
        mName.WriteName(mEntry.Name, mEntry.Quality);
        mGain.Text = $"所有上阵武将 {ColorConfig.GreenString}{mEntry.SayGain(1)}";
        ShowCosts();
    }

    void ShowCosts() => CollectionCost.Show(mCosts, mYes, mEntry.Price);

    /// <summary>Who lacks silver may be led to another screen.</summary>
    [Hears]
    static void OnModule(ModuleEntered module) => Hide();

    static void Enter(CollectionEntry entry)
    {
        if (entry.Kind == ResourceType.HeroBid)
        {
            var heroes = ModelManager.GetModel<DaoHengModel>();
            heroes.DoActivateHeroRequest(new ASObject { ["hero_id"] = entry.Id, ["tid"] = heroes.HeroTid });
        }
        else if (entry.Kind == ResourceType.EquipBid)
            ModelManager.GetModel<EquipBuffModel>().DoGetActivationItemRequest(new ASObject { ["itemid"] = entry.Id });
        else
            ModelManager.GetModel<TreasureBuffModel>().DoGetActivationTreasureRequest(new ASObject { ["treasureid"] = entry.Id });
    }
}
