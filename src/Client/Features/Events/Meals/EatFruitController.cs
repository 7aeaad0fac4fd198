/*
 * Shows whether a meal is served and lets the player eat it. The model's status reaches Serve
 * through OnOpen; a finished meal calls Serve directly, so the counter clears without another
 * question.
 */
namespace Sixfold;

/// <summary>The sushi counter: the cook serves at his hours, and says so.</summary>
[ForScripts]
[OnTemplate("EatFruit/EatFruitModule")]
public sealed class EatFruitController : Controller
{
    const int served = 1;

    [Child("MoveCanvas/Fruit")] SceneObject mFruit;
    [Child("MoveCanvas/Table")] SceneObject mTable;
    [Child("MoveCanvas/EatBtn")] SceneObject mEatBtn;
    [Child("MoveCanvas/Human/TalkCanvas/Label")] Label mTalkLabel;

    EatFruitModel mModel;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<EatFruitModel>();
        this.Observe(mModel, EatFruitEventType.OPEN_FRUIT, state => OnOpen((int)state!));
        this.Observe(mModel, EatFruitEventType.EAT_FRUIT, _ => Serve(false, "记得按时\n再来哦！"));
        this.KeepAsking(mModel.DoOpenFruit);
    }

    public void OnEat() => mModel.DoEatFruit();

    void OnOpen(int state)
    {
        // Any status but 1 counts as not served.
        if (state == served)
            Serve(true, "寿司已经\n准备好了，\n快尝尝吧！");
        else
            Serve(false, "再等一会，\n寿司马上就\n捏好了！");
    }

    void Serve(bool isServed, string says)
    {
        // Fruit and table exclude each other, and the button goes with the fruit, so it shows only
        // while there is a meal.
        mFruit.Active = mEatBtn.Active = isServed;
        mTable.Active = !isServed;
        mTalkLabel.Text = says;
    }
}
