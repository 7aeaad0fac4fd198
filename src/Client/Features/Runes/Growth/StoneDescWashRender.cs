/*
 * Lets the player choose one of a stone's lines, pay in one of two ways and wash it once or ten
 * times. Choose keeps the line in mCurSelectIndex, and Wash finds the matching XmlFushiWish row
 * and sends the request. The answer comes as an event of StoneModel, upon which OnWashed opens the
 * popup for that line. While a result is undecided, washing the line leads back to the popup.
 * Replacing or resetting redraws the lines, and changed direct counts redraw the paper.
 */
namespace Sixfold;

/// <summary>The page on which a stone's lines are washed.</summary>
[ForScripts]
[OnTemplate("Stone/StoneUpgradeRender", "Wash/StoneDescWashRender")]
public sealed class StoneDescWashRender : UIScriptBehaviour
{
    /// <summary>
    /// The levels in it are plain text; a change in StoneRules doesn't reach them.
    /// </summary>
    const string rules = """
        1.符石的主属性会在获得符石时随机生成，5星以上的符石可以在仓库中通过置换功能刷新主属性。
        2. 符石强化可以提高主属性数值。
        3. 符石强化到5、10、15、20级会分别解锁一个副属性，可以通过符石洗练来提高副属性数值，符石等级越高副属性可洗练的上限越高
        4. 副属性未确定属性类型时，可以进行洗练随机获得属性类型，确定属性类型后，副属性洗练只会发生数值变化。
        5. 符石的星数越高，强化提升的属性越多，副属性的上限也会越高。
        6. 同一个武将身上只要有足够的符石套装组件即可激活，无需对应位置。
        7. 当前有副属性的符石无法作为升级材料。
        8. 可以使用转换功能将某个符石的已洗练属性转移到一个相同位置的空白符石上，但属性值不能超过空白符石的上限。
        9. 副属性洗练有洗练1次、10次、50次三种类型，使用某一类型洗练一定次数后，下一次洗练必然会增加属性。三种类型的次数单独计算。
        10. 副属性重置将会返还大部分洗练资源。
        11. 第一、二条副属性只能洗练出攻击、生命、双防、最终伤害、治疗加成、受疗加成；第三、四条副属性只能洗练出命中、闪避、暴击、抗暴、格挡、破击。
        """;

    const int effectDepth = 45;

    [Child("Attribute")] Label mAttribute;
    [Child("Level")] Label mLevel;
    [Child("IconRender")] UIStoneIconRender mRender;
    [Child("WashBackground/Wash1")] Button mBtnWash1;
    [Child("WashBackground/Wash10")] Button mBtnWash10;
    [Child("WashBackground/Wash1/Cost")] StoneCost mCost1;
    [Child("WashBackground/Wash10/Cost")] StoneCost mCost10;
    [Child("WashBackground/WashGold/TipBg")] Toggle mToggleWashGold;
    [Child("BoardNum/Label")] Label mAllBoardNum;
    [Children("WashBackground/Grid")] StoneWashLine[] mLines = [];

    readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();
    StoneWashReplacePopup? mWashPopup;

    /// <summary>The chosen line, 1 to 4; 0 without one.</summary>
    int mCurSelectIndex;

    /// <summary>The way in which it was washed last.</summary>
    int mWashType = 1;

    public TypeEventHandler? eventHandler;

    protected override void OnStart()
    {
        for (var i = 0; i < mLines.Length; i++)
            mLines[i].Start(i + 1, Choose, OpenPopup);
        mToggleWashGold.Changed.Add(_ => ShowCosts());
        this.Observe(mModel, StoneEventType.WASH_STONE_SUCCESS, _ => OnWashed());
        this.Observe(mModel, StoneEventType.REPLACE_STONE_WASH_SUCCESS, _ => ShowLines());
        this.Observe(mModel, StoneEventType.RETSET_STONE_PROPERY_SUCCESS, _ => ShowLines());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_DIRECT, _ => ShowPaper());
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not StoneValue stone)
            return;
        mRender.Data = stone;
        mLevel.Text = $"Lv.{stone.level}";
        mAttribute.Text = StoneText.MainOf(stone) ?? "";
        // The choice is dropped with each commit, since a line that is open in one stone may be
        // locked in the next.
        Mark(0);
        ShowLines();
        ShowCosts();
        ShowPaper();
        // Below the level of the first line there is nothing to wash.
        mBtnWash1.Usable = mBtnWash10.Usable = stone.level >= StoneRules.LevelOf(1);
    }

    public void OnWash1() => Wash(1);

    public void OnWash10() => Wash(10);

    public void OnWashDesc() => ExplainPopup.Show(rules);

    void ShowLines()
    {
        if (mData is StoneValue stone)
            foreach (var line in mLines)
                line.Show(stone);
    }

    void ShowPaper() => mAllBoardNum.Text = $"{ModelManager.GetModel<GlobalModel>().GetDirectCountByID(StoneRules.Paper)}";

    void ShowCosts()
    {
        // Needs exactly three amounts; with any other number the prices stay as they are.
        if (mData is not StoneValue stone || mModel.GetWashCost(stone) is not [var silver, var board, var gold])
            return;
        // The count of amounts tells StoneCost what to show: one is gold, two are silver and
        // paper. Ten washes cost ten times one, so 20 gold becomes 200.
        if (mToggleWashGold.IsOn)
        {
            mCost1.Show(gold);
            mCost10.Show(gold * 10);
        }
        else
        {
            mCost1.Show(silver, board);
            mCost10.Show(silver * 10, board * 10);
        }
    }

    void Choose(int line)
    {
        // A click on a locked line also takes away the choice made before.
        var isOpen = mData is StoneValue stone && stone.level >= StoneRules.LevelOf(line);
        Mark(isOpen ? line : 0);
        if (!isOpen)
            LabelAlert.Show("该符石附属性未解锁");
    }

    void Mark(int line)
    {
        mCurSelectIndex = line;
        for (var i = 0; i < mLines.Length; i++)
            mLines[i].IsChosen = i + 1 == line;
    }

    /// <summary>The way to wash that is so many at once and paid as the player has chosen.</summary>
    void Wash(int times)
    {
        if (mCurSelectIndex == 0 || mData is not StoneValue stone)
        {
            LabelAlert.Show("请选择要洗练的副属性");
            return;
        }

        // A cost with a comma holds two amounts, silver and paper; one without is gold. The
        // comparison therefore wants a comma while the toggle is off and none while it is on.
        // Without a fitting row nothing is sent.
        if (XmlModel.GetAll<XmlFushiWish>().Find(way => way.time == times && way.cost.Contains(',') != mToggleWashGold.IsOn) is not { } kind)
            return;
        mWashType = kind.id;
        // Another wash would take its place.
        if (StoneRules.ResultOf(stone, mCurSelectIndex) is not null)
        {
            OpenPopup(mCurSelectIndex);
            return;
        }

        AudioManager.GetInstance().PlaySound("xilian");
        // Nothing is shown yet: WASH_STONE_SUCCESS leads to OnWashed once the wash is done.
        mModel.DoWashStone(stone.etid, mCurSelectIndex, kind.id, times);
    }

    /// <summary>The result waits for the player's choice in the popup of its line.</summary>
    void OnWashed()
    {
        // The model's event can arrive while the page is hidden or no line is chosen, and then no
        // popup may open; one that is already there isn't opened again.
        if (mWashPopup == null && mCurSelectIndex > 0 && Object.IsShown)
            OpenPopup(mCurSelectIndex);
    }

    void OpenPopup(int line)
    {
        // One popup serves all lines: it is made at the first need and afterwards only gets
        // another index and the stone.
        if (mWashPopup == null)
        {
            mWashPopup = AssetManager.Instace.LoadAtModule("StoneWashReplacePopup", ModuleName.Stone)?.Make(Object).Get<StoneWashReplacePopup>();
            mWashPopup?.WashType = mWashType;
            PopupManager.AddPopup(mWashPopup?.Object, Object);
        }

        // Loading may have given nothing; then there is no popup to fill.
        if (mWashPopup is not { } popup)
            return;
        popup.Index = line;
        popup.Data = mData;
    }

    /// <summary>A flash over the lines, then the word for success.</summary>
    public void PlayEffect()
    {
        var flash = EffectManager.PlayOnce("Strengthen", "hit_", Object, new Vector2(640, 194), 18, effectDepth);
        flash.Object.Position = new Vector2(0, 88);
        flash.onFinished = () => EffectManager.ShowName("strengthen_succ", Object, DepthConfig.Alert);
    }

    public void RemoveNewWashPopup()
    {
        PopupManager.RemovePopup(mWashPopup.Live()?.Object);
        // Forgotten here, so that the next OpenPopup makes a new one.
        mWashPopup = null;
    }

    public void OnChange()
    {
        // Turns away a stone whose first line is still locked. Otherwise the event leaves it to
        // the owner to open the page for changing.
        if (mData is StoneValue stone && stone.level < StoneRules.LevelOf(1))
            LabelAlert.Show("符石转换需要该符石已强化至5级以上");
        else
            eventHandler?.Invoke(StoneEventType.ON_OPEN_CHANGE, null);
    }
}
