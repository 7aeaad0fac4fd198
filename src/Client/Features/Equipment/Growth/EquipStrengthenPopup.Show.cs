/*
 * Turns the model's answers into a show. A single strengthening plays one Strike and redraws at
 * its end; an automatic run goes through Replay, which plays a Strike for each step in turn. Both
 * first pass Risen, which drops answers about other pieces. mAuto is shared with Ask, which sends
 * nothing while a run is shown.
 */
namespace Sixfold;

// What each strengthening looks like.
public sealed partial class EquipStrengthenPopup
{
    /// <summary>
    /// Seconds between two steps of a run, and also the length of the fade of mAdd.
    /// </summary>
    const float stepTime = 1.5f;

    [Child("AniPanel/Collection")] Sprite mCollection;
    [Child("AniPanel/Collection/Crit")] SceneObject mCrit;
    [Child("AniPanel/Collection/LevelUp/Label")] Label mGained;
    [Child("AniPanel/Add")] Label mAdd;

    /// <summary>The model has stored the piece; it is drawn when the show ends.</summary>
    void OnOneUpItem(object? data)
    {
        if (Risen(data) is not { } risen)
            return;
        Data = risen;
        // The answer itself is read as the step here, whereas an automatic run has a list of them.
        Strike(ObjectHelper.Get<EquipStrengthenStep>(data), InvalidNow);
    }

    void OnAutoUpItem(object? data)
    {
        if (Risen(data) is not { } risen)
            return;
        // Strike turns the buttons on after each blow, so this flag is what holds back requests
        // until the run is over.
        mAuto = true;
        Data = risen;
        InvalidNow();
        StartRoutine(Replay(risen, ObjectHelper.Get<List<EquipStrengthenStep>>(((ASObject)data!)["proc_list"])));
    }

    /// <summary>None when the answer is about another piece.</summary>
    EquipValue? Risen(object? reply) =>
        reply is ASObject answer && ObjectHelper.Get<EquipValue>(answer["itemvo"]) is var risen && risen.etid == Piece?.etid ? risen : null;

    IEnumerator<Wait?> Replay(EquipValue risen, List<EquipStrengthenStep> steps)
    {
        foreach (var step in steps)
        {
            Strike(step, null);
            // A copy takes the step's level because risen is also Data, which must keep the final
            // level. Steps with nlv 11 and 13 show 11, then 13 after 1.5 seconds.
            var then = ObjectHelper.Copy(risen);
            then.level = step.nlv;
            ShowLevel(then);
            yield return Wait.Seconds(stepTime);
        }

        mAuto = false;
        // A run that ends below the highest level is taken to have run out of silver.
        if (risen.level < EquipHelper.MostLevel)
            ItemAlert.Show(ItemAlert.SILVER, 0);
    }

    void Strike(EquipStrengthenStep step, Action? onFinished)
    {
        AllowButtons(false);
        mHammer.Play(() =>
        {
            ShowGain(step);
            AllowButtons(true);
            onFinished?.Invoke();
        });
    }

    void AllowButtons(bool allowed) => mStrengthen.Enabled = mAutomatic.Enabled = allowed;

    void ShowGain(EquipStrengthenStep step)
    {
        mCrit.Active = step.dodge == 1;
        mGained.Text = $"[de11ff]{step.d_lv}[-]";
        // Growth is in hundredths per level and is cut to a whole number: 250 over 2 levels gives
        // +5.
        mAdd.Text = Piece is { } piece ? EquipGain.Of(piece, step.d_lv) : "";
        Grow.Begin(mCollection.Object, 0.2f, Vector2.One, new Vector2(1.5f));
        // A delay of 1 and a fade of 0.5 end together with the fade of mAdd, at 1.5.
        Fade.Begin(mCollection.Object, 0.5f, 0, 1).Delay = 1;
        Move.Begin(mAdd.Object, 1, new Vector2(0, -39), new Vector2(0, -69));
        Fade.Begin(mAdd.Object, stepTime, 0, 1);
    }
}
