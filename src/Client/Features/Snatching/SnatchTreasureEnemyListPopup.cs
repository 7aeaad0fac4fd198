/*
 * Lists the rivals who have the piece in selectFragId and starts one fight, or several at once,
 * against the one that is clicked. Show makes the popup if none is kept in the static field, then
 * draws title, rows and truce from the model, so selectFragId and the list must be set before.
 * While open it hears the model: changed rivals redraw everything, and a new treasure list closes
 * it or redraws the truce.
 */
namespace Sixfold;

/// <summary>Who has the piece that is missing. It lies in the screen, where the tutorial finds it as "Enemy".</summary>
[ForScripts]
[OnTemplate("SnatchTreasure/SnatchTreasureEnemyListPopup")]
public sealed class SnatchTreasureEnemyListPopup : Component
{
    const string place = "Enemy";

    static SnatchTreasureEnemyListPopup? mInstance;

    [Child("Title")] Label mTitle;
    [Child("ScrollView/ListContent")] UIListContent mList;
    [Child("ShieldTime")] Countdown mShieldTime;

    readonly SnatchTreasureModel mModel = ModelManager.GetModel<SnatchTreasureModel>();

    /// <summary>One that is open shows the new list.</summary>
    public static void Show(SceneObject parent)
    {
        if (mInstance == null)
            mInstance = AssetManager.Instace.LoadAtModule("SnatchTreasureEnemyListPopup", ModuleName.SnatchTreasure)?.Make(parent, place).Get<SnatchTreasureEnemyListPopup>();
        mInstance?.Draw();
    }

    public static void Hide()
    {
        mInstance.Live()?.Object.Destroy();
        mInstance = null;
    }

    public void OnClose() => Hide();

    /// <summary>
    /// The answer only replaces the list in the model. The rows here change when Show is called
    /// again or AFTER_CHANGE_ENEMY is raised.
    /// </summary>
    public void OnRefresh() => mModel.DoGetIndianaList(mModel.selectFragId);

    protected override void OnCreated()
    {
        mList.eventHandler = (type, rival) => Attack((SnatchTreasureUserList)rival!, type == SnatchTreasureType.CLICK_SNATCH_FIVE_ENEMY);
        this.Observe(mModel, SnatchTreasureType.GET_FRAGMENT_LIST_SUCCEED, _ => OnTreasures());
        this.Observe(mModel, SnatchTreasureType.AFTER_CHANGE_ENEMY, _ => Draw());
    }

    void Draw()
    {
        DrawTruce();
        mTitle.Text = XmlModel.Get<XmlItemTreasureFragment>(mModel.selectFragId)?.name ?? "";
        mList.DataProvider = mModel.GetEnemyList();
    }

    /// <summary>The piece may have been won without a word.</summary>
    void OnTreasures()
    {
        // Without a treasure list the comparison with true fails, so the popup stays open. A num
        // of 0 counts as not having the piece.
        if (mModel.snatchTreasureValue?.fragment.Exists(treasure => treasure.frag.Exists(piece => piece.item_id == mModel.selectFragId && piece.num > 0)) == true)
            Hide();
        else
            DrawTruce();
    }

    void DrawTruce()
    {
        mShieldTime.Object.Active = mModel.Truce > 0;
        mShieldTime.Begin(mModel.Truce, "免战剩余：[00ff00]{words}[-]", () => mShieldTime.Object.Active = false);
    }

    /// <summary>Whoever takes from the town ends his own truce.</summary>
    void Attack(SnatchTreasureUserList rival, bool isSeveral)
    {
        void Begin()
        {
            if (isSeveral)
                mModel.DoSnatchTreasureFive(mModel.selectFragId, rival.steal_type, rival.id);
            else
                mModel.DoSnatchTreasure(mModel.selectFragId, rival.steal_type, rival.id);
        }

        // Checked before the question about the truce, so that nobody agrees to lose it for a
        // fight he can't pay for.
        if (!SnatchTreasureModel.HasEndurance())
            return;
        // With 300 seconds of truce left, a rival of steal_type 1 brings up the question, and
        // Begin runs only as its answer; one of type 2 is fought at once.
        if (rival.steal_type != SnatchTreasureUserList.Stroller && mModel.Truce > 0)
            Alert.Ask("免战期间内夺取其他玩家将会解除免战时间，是否继续抢夺？", Begin, "提示");
        else
            Begin();
    }
}
