/*
 * Runs the screen where a treasure is chosen and crystals are put into its sockets. Sockets,
 * lists, popups, wheel and store all report to OnEventTypeHandler, which asks the model or
 * switches the view. Results come back as notifications observed in OnStart. ShowTreasure draws
 * the treasure and hands it to the model; the sockets are filled in OnUpdateSelectedTreasure, when
 * the model sends their list.
 */
namespace Sixfold;

/// <summary>The stand on which crystals are set into a treasure. From here the player comes to the wheel, and from there to the store.</summary>
[ForScripts]
[OnTemplate("TreasureStone/TreasureStoneModule")]
public sealed class TreasureStoneController : Controller
{
    const string rules = """
        [000000]1.点击 + 号按钮可以放置宝物，放置宝物后可以对该宝物品进行结晶镶嵌。

        2.宝物可以镶嵌的结晶数量是根据宝物精炼等级决定的，宝物精炼等级越高，可镶嵌的结晶越多。一个宝物最多可镶嵌四颗结晶，相同属性的结晶只能镶嵌两颗。

        3.结晶可以通过镇妖塔的晶袋或“赌石”获得，赌石需要消耗结晶进行抽取。赌石中消耗的结晶等级越高，获得奖励也越丰富（赌石不能使用六级结晶来进行抽奖）。

        4.结晶总共有三种类型，红色代表伤害类，绿色代表生命类，蓝色代表防御类。
        """;

    [Child("Center/Treasure/Add")] SceneObject mAdd;
    [Child("Center/Treasure/TreasureBody")] Picture mTreasureBody;
    [Child("Center/Treasure/Tips")] SceneObject mTips;
    [Child("Center/Treasure/TreasureDesc")] SceneObject mTreasureDesc;
    [Child("Center/Treasure/TreasureDesc/Name")] Label mTreasureName;
    [Children("Bottom/AttributeAdd")] Label[] mAttributes = [];
    [Child("Bottom/Grid")] Grid mGrid;

    readonly ITreasureStoneModel mModel = ModelManager.GetModel<TreasureStoneModel>();
    /// <summary>
    /// Shares its index with mAttributes: socket i writes its crystal's gains into label i.
    /// </summary>
    readonly List<UITreasureStoneInsertItemRenderer> mStoneInsert = [];
    TreasureStoneGamble? mTreasureStoneGamble;
    TreasureStoneStore? mTreasureStoneStore;

    /// <summary>The socket that was touched last.</summary>
    int mInsertPos = 1;

    protected override void OnStart()
    {
        // As many sockets are made as the template has attribute labels, so a further socket needs
        // a further label.
        for (var i = 0; i < mAttributes.Length; i++)
        {
            var socket = Load("TreasureStoneInsertItemRenderer")!.Make(mGrid.Object).Get<UITreasureStoneInsertItemRenderer>()!;
            socket.eventHandler = OnEventTypeHandler;
            mStoneInsert.Add(socket);
        }

        mGrid.Place();
        this.Observe(mModel, TreasureStoneEventType.UPDATE_SELECTED_TREASURE, OnUpdateSelectedTreasure);
        this.Observe(mModel, TreasureStoneEventType.STONE_EXCHANGE_SUCCEED, _ => ShowShards());
        this.Observe(mModel, TreasureStoneEventType.GET_GAMBLE_INIT_SUCCEED, _ => ShowShards());
        this.Observe(mModel, TreasureStoneEventType.DO_INSERT_STONE_SUCCEEED, _ => ShowTreasure());
        // After a lost answer the crystal may or may not have been set, so the treasure is drawn
        // again.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => ShowTreasure());
        this.KeepAsking(mModel.DoGambleInit);
        // A treasure chosen earlier is kept only if the flag was set before opening; OnDestroyed
        // takes the flag back each time.
        if (!mModel.IsSelectedTreasure)
            mModel.SelectedTreasure = null;
        // Comes after the observers are set up, as it makes the model work out the sockets and
        // they are drawn only on its notification.
        ShowTreasure();
        // 1 asks for the wheel at once. It is reset below, so the next opening starts at the
        // stand.
        if (mModel.OpenType == 1)
            OnClickGambleStone();
        mModel.OpenType = 0;
    }

    public void OnDescription() => ExplainPopup.Show(rules);

    protected override void OnDestroyed()
    {
        mModel.IsSelectedTreasure = mModel.IsGambling = false;
        mModel.SelectHeroHPos = 0;
    }

    /// <summary>Hears the sockets, the lists and popups that open here, the wheel and the store.</summary>
    public void OnEventTypeHandler(string type, object? data)
    {
        // A list or popup opened from here can still call after the screen is gone.
        if (IsDestroyed)
            return;
        // Cases also test the data: a known event with data of another class matches none and is
        // ignored.
        switch (type, data)
        {
            case (TreasureStoneEventType.CHOOSE_TREASURE_TO_INSERT, TreasureValue treasure):
                mModel.SelectedTreasure = treasure;
                ShowTreasure();
                break;
            // Accepts any data, because null has a meaning here: no treasure is chosen, and the
            // player is told so.
            case (TreasureStoneEventType.CLICK_STONE, _):
                OnClickStone(data as TreasureStoneInsertValue);
                break;
            // Comes from the popup of a set crystal; its etid tells the model which one is to be
            // replaced.
            case (TreasureStoneEventType.SHOW_LIST_POPUP, TreasureStoneValue crystal):
                ShowCrystals(crystal.etid);
                break;
            case (TreasureStoneEventType.DO_INSERT_STONE, TreasureStoneValue crystal):
                // The socket is the one remembered by OnClickStone, since the list reports only
                // the crystal.
                mModel.DoTreasureInsert(new ASObject { ["etid"] = mModel.SelectedTreasure?.etid ?? 0, ["gtid"] = crystal.etid, ["pos"] = mInsertPos });
                break;
            case (TreasureStoneEventType.CLICK_EXCHAGE, XmlGemExchange goods):
                mModel.DoStoneExchange(new ASObject { ["id"] = goods.id });
                break;
            // Store and wheel take turns: opening one hides the other, and closing the store leads
            // back to the wheel.
            case (TreasureStoneEventType.OPEN_TREASURE_STONE_STORE, _):
                mTreasureStoneStore = Turn(mTreasureStoneGamble, mTreasureStoneStore, "TreasureStoneStore");
                break;
            case (TreasureStoneEventType.CLOSE_SHOP, _):
                mTreasureStoneGamble = Turn(mTreasureStoneStore, mTreasureStoneGamble, "TreasureStoneGamble");
                break;
            case (TreasureStoneEventType.CLICK_INSERT, _):
                mTreasureStoneStore?.Object.Active = false;
                break;
            case (TreasureStoneEventType.CLOSE_STONE_GAMBLE, _):
                mTreasureStoneGamble?.Object.Active = false;
                break;
        }
    }

    public void OnClickTreasure() => CommonListPopup.Show(mModel.TreasureListCollection, OnEventTypeHandler, Object, "TreasureListItemRenderer", ModuleName.TreasureStone, "选择宝物");

    void ShowTreasure()
    {
        var treasure = mModel.SelectedTreasure;
        var row = XmlModel.Get<XmlItemTreasure>(treasure?.item_id ?? 0);
        mAdd.Active = mTips.Active = row is null;
        mTreasureDesc.Active = mTreasureBody.Object.Active = row is not null;
        // With nothing chosen the model is not called, so the sockets are left as they are.
        if (treasure is null || row is null)
            return;
        mTreasureBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetTreasureBodyPath(row.body_img));
        mTreasureName.Text = $"{ColorConfig.GetColorStr(row.quality)}{row.name}[-] [00FF00]精炼+{treasure.refine}";
        mModel.UpdateSelectedTreasure(treasure);
    }

    /// <summary>A treasure may have fewer sockets than the stand.</summary>
    void OnUpdateSelectedTreasure(object? data)
    {
        var sockets = (List<TreasureStoneInsertValue>)data!;
        for (var i = 0; i < mStoneInsert.Count; i++)
        {
            // With two sockets in the list, the third and later ones are hidden and get null data
            // and an empty label.
            mStoneInsert[i].Object.Active = i < sockets.Count;
            mStoneInsert[i].Data = sockets.ElementAtOrDefault(i);
            mAttributes[i].Text = sockets.ElementAtOrDefault(i)?.treasureStone is { } crystal ? CrystalText.Line(crystal) : "";
        }

        mGrid.Place();
    }

    void OnClickStone(TreasureStoneInsertValue? socket)
    {
        if (socket is null)
        {
            LabelAlert.Show("未选择宝物");
            return;
        }

        if (socket.isLock)
        {
            LabelAlert.Show("开启孔位需要提升宝物的精炼等级");
            return;
        }

        // Set only for an open socket, before any list can open, so an insert request always has a
        // valid target.
        mInsertPos = socket.pos;
        if (socket.treasureStone is { } crystal)
            TreasureStonePopup.Show(crystal, false, OnEventTypeHandler);
        else
            ShowCrystals(0);
    }

    /// <param name="replaced">The crystal in whose place another one shall go; 0 for none.</param>
    void ShowCrystals(int replaced)
    {
        var crystals = mModel.TreasureStoneListCollection(replaced);
        // An empty list would be a dead end, so the player is shown where crystals come from.
        if (crystals.Count == 0)
            DropForwardPopup.Show(DropForwardPopup.CRYSTAL);
        else
            CommonListPopup.Show(crystals, OnEventTypeHandler, Object, "TreasureStoneDetailItemRender", ModuleName.TreasureStone, "选择结晶");
    }

    /// <summary>
    /// Nothing is hidden first, as the wheel opens over the stand.
    /// </summary>
    public void OnClickGambleStone() => mTreasureStoneGamble = Turn(null, mTreasureStoneGamble, "TreasureStoneGamble");

    /// <summary>Hides one of the views above the stand and shows the other, which is made when it is first needed.</summary>
    T? Turn<T>(UIScriptBehaviour? from, T? to, string template) where T : UIScriptBehaviour
    {
        from?.Object.Active = false;
        // A view made once is only hidden later and used again. If the template gives none, null
        // is returned and the next call tries again.
        to ??= Load(template)?.Make(Object).Get<T>();
        to?.onTrigger = OnEventTypeHandler;
        to?.Object.Active = true;
        // Set on every showing, since the shards may have changed while the view was hidden.
        to?.Data = mModel.CuilianZhi;
        return to;
    }

    void ShowShards()
    {
        mTreasureStoneGamble?.Data = mModel.CuilianZhi;
        mTreasureStoneStore?.Data = mModel.CuilianZhi;
    }

    /// <summary>Who has come from the line-up goes back to the same hero.</summary>
    public void OnClose()
    {
        var lineup = ModelManager.GetModel<FormationModel>();
        // Has to be read before the screen goes, because OnDestroyed sets the slot to 0. A slot of
        // 0 means the player did not come from a hero, and the line-up is left alone.
        if (mModel.SelectHeroHPos is > 0 and var slot)
            (lineup.FormationOpenType, lineup.FormationOpenHPos) = ((int)FormationPromoteType.Equip, slot);
        ModuleManager.Back(Object);
    }
}
