/*
 * Shows the name, quality and price of one collection entry and sends the request to enter it once
 * the player agrees. Show turns the record into a CollectionEntry, stores it and has the popup
 * drawn. The yes button follows the player's means through two events of GlobalModel, and the
 * request goes to the model that fits the kind of the entry.
 */
namespace Sixfold;

/// <summary>Asks whether to enter something into its collection, and names the price.</summary>
[ForScripts]
[OnTemplate("HeroBuff/HeroBuffAlert")]
public sealed class HeroBuffAlert : SinglePopup<HeroBuffAlert>
{
    [Child("LabelDesc")] Label mAbout;
    [Child("LabelName")] Label mName;
    [Child("LabelItem")] Label mItem;
    [Child("LabelSliver")] Label mSilver;
    [Child("BtnYes")] Button mYes;

    CollectionEntry mEntry;

    /// <param name="record">One of the player's collections; its type says which.</param>
    public static void Show(object record)
    {
        // The record is checked before a popup is opened, so one that gives no entry opens
        // nothing.
        if (CollectionEntry.Of(record) is not { } entry || OpenOne() is not { } popup)
            return;
        // The entry must be set before drawing, because CommitData and ShowWhetherPayable read it
        // without a check.
        popup.mEntry = entry;
        popup.InvalidNow();
    }

    public void OnClickYes()
    {
        // Without enough silver the popup stays and nothing is sent.
        if (!CollectionCost.HasSilver(mEntry.Price))
            return;
        Enter(mEntry);
        Close();
    }

    public void OnClickNo() => Close();

    protected override void OnStart()
    {
        // Silver and the collecting item can change while the popup is open, and each change only
        // sets the button anew, not the texts.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => ShowWhetherPayable());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_DIRECT, _ => ShowWhetherPayable());
        base.OnStart();
    }

    protected override void CommitData()
    {
        // Whatever is neither hero nor equipment is called a treasure here, as it is in Enter.
        var kind = mEntry.Kind switch { ResourceType.HeroBid => "武将", ResourceType.EquipBid => "装备", _ => "宝物" };
        mAbout.Text = $"你要点亮的是{QualityName.Markup(mEntry.Quality)}{mEntry.Quality}星[-]{kind}";
        mName.WriteName(mEntry.Name, mEntry.Quality);
        mItem.Text = $"{XmlModel.Get<XmlItemDirect>(NavigationHelper.collectItem)?.name}  {ColorConfig.GreenString}{mEntry.Price.Find(static cost => cost.id == NavigationHelper.collectItem)?.num}个";
        mSilver.Text = $"{XmlModel.Get<XmlResourceBaseCell>(MajorType.Silver)?.name}  {ColorConfig.YellowString}{StringHelper.Short(ResourceValue.SumOf(mEntry.Price, MajorType.Silver))}";
        ShowWhetherPayable();
    }

    void ShowWhetherPayable() => mYes.IsDim = !CollectionCost.CanPay(mEntry.Price);

    /// <summary>Who lacks silver may be led to another screen.</summary>
    [Hears]
    static void OnModule(ModuleEntered module) => Hide();

    static void Enter(CollectionEntry entry)
    {
        if (entry.Kind == ResourceType.HeroBid)
        {
            // A hero needs two values, its own id and the HeroTid that the model holds; the other
            // kinds need only their id.
            var heroes = ModelManager.GetModel<DaoHengModel>();
            heroes.DoActivateHeroRequest(new ASObject { ["hero_id"] = entry.Id, ["tid"] = heroes.HeroTid });
        }
        else if (entry.Kind == ResourceType.EquipBid)
            ModelManager.GetModel<EquipBuffModel>().DoGetActivationItemRequest(new ASObject { ["itemid"] = entry.Id });
        else
            ModelManager.GetModel<TreasureBuffModel>().DoGetActivationTreasureRequest(new ASObject { ["treasureid"] = entry.Id });
    }
}
