/*
 * Builds ten cups and ten prize cells, shows the prizes that are left, and plays the shuffle when
 * OnStartGame is called. CommitData pairs cups, cells and prizes by place, so place i means the
 * same slot in both lists. The shuffle is a chain of callbacks: Cover hides the prizes left, Run
 * moves the cups round, and Offer lights them for the pick. A touched cup reaches the owner
 * through onTrigger.
 */
namespace Sixfold;

/// <summary>The table. Cups cover the prizes that are left, run in a circle and come back to their places.</summary>
[ForScripts]
public sealed class CupPlayCanvas : UIScriptBehaviour
{
    const float moveTime = 0.5f;
    const float pause = 0.2f;

    static readonly int[] Xpos = [-120, 120, -230, 0, 230, -120, 120, -230, 0, 203];
    static readonly int[] Ypos = [32, 32, -87, -87, -87, -196, -196, -322, -322, -322];

    readonly List<CupPlayItemRenderer> mListItem = [];
    readonly List<CupPlayGoodItemRenderer> mListGood = [];

    [Child("Cup")] SceneObject mCupCanvas;
    [Child("Item")] SceneObject mItemCanvas;
    [Child("BtnStart")] Button mBtnStart;
    [Child("Hint")] SceneObject mHint;

    /// <summary>Keeps touches off while the cups run.</summary>
    [Child("Box")] SceneObject mBox;

    /// <summary>
    /// Set once by OnStartGame and not cleared here; from then on CommitData ignores new data, so a
    /// late answer can't uncover prizes or move cups.
    /// </summary>
    bool mIsShuffled;

    protected override void OnStart()
    {
        if (GlobalModel.GetUser().GetMark(Marks.CupGame) != 1)
            AudioManager.GetInstance().PlayMusic("main_bg", false);
        for (var i = 0; i < Xpos.Length; i++)
        {
            // Cups start in a pile, each 15 lower than the one before: cup 0 at y 165, cup 9 at y
            // 30.
            mListItem.Add(Make<CupPlayItemRenderer>("CupPlayItem", mCupCanvas, new Vector2(234, 165 - 15 * i)));
            mListItem[i].eventHandler = OnCup;
            mListGood.Add(Make<CupPlayGoodItemRenderer>("CupPlayGood", mItemCanvas, Slot(i)));
        }

        mBox.Active = false;
        mBtnStart.Usable = false;
        base.OnStart();
    }

    /// <summary>Those that were won come first. The last one needs no shuffle.</summary>
    protected override void CommitData()
    {
        if (Data is not CupPlayInfoVO info || mIsShuffled)
            return;
        // Sorting by get puts won prizes (1) before the others (0), so with three won, cells 0 to
        // 2 lose their cups and the last cell holds a prize that is left.
        foreach (var ((cup, cell), prize) in mListItem.Zip(mListGood).Zip(info.reward.OrderByDescending(static prize => prize.get)))
        {
            cell.Data = prize;
            cup.Object.Active = !cell.IsWon;
        }

        var left = mListGood.Count(static cell => !cell.IsWon);
        mBtnStart.Usable = left > 1;
        if (left != 1)
            return;
        // With one prize left, its cup goes straight to the last slot and is lit at once, as there
        // is nothing to shuffle.
        mListGood[^1].Object.Active = false;
        mListItem[^1].Object.Position = Slot(mListItem.Count - 1);
        mListItem[^1].Data = mHint.Active = true;
    }

    public void OnStartGame()
    {
        if (mIsShuffled)
            return;
        mIsShuffled = true;
        mBtnStart.Usable = false;
        mBox.Active = true;
        MoveCups(Slot, Cover);
    }

    void Cover()
    {
        foreach (var cell in mListGood)
            cell.Object.Active = cell.IsWon;
        UIDelayCall.Begin(Object, pause, () => MoveCups(static i => OnCircle(36 * i), Run));
    }

    void Run()
    {
        AudioManager.GetInstance().PlaySound("cupplay_play");
        MoveCups(static i => OnCircle(216 + 36 * i), () => UIDelayCall.Begin(Object, pause, () => MoveCups(Slot, Offer)));
    }

    void Offer()
    {
        foreach (var cup in mListItem)
            cup.Data = true;
        mHint.Active = true;
        mBox.Active = false;
    }

    /// <summary>The last cup is always there: prizes that were won come first.</summary>
    void MoveCups(Func<int, Vector2> place, Action then)
    {
        // Each visible cup moves for the same time, so the end of the last cup's move stands for
        // the end of all, and the next step is hooked to it for one call.
        foreach (var (i, cup) in mListItem.Index())
            if (cup.Object.Active)
                Move.Begin(cup.Object, moveTime, place(i));
        mListItem[^1].Object.Get<Move>()!.Ended.AddOnce(then);
    }

    void OnCup(string type, object? data)
    {
        AudioManager.GetInstance().PlaySound("cupplay_open");
        onTrigger?.Invoke(type, data);
    }

    static Vector2 Slot(int i) => new(Xpos[i], Ypos[i]);

    /// <summary>The angle is in radians, which throws the cups about.</summary>
    static Vector2 OnCircle(float angle) => new(30 * MathF.Cos(angle), 30 * MathF.Sin(angle) - 189);

    static T Make<T>(string template, SceneObject parent, Vector2 place) where T : Component
    {
        var made = AssetManager.Instace.LoadAtModule(template, "CupPlay")!.Make(parent);
        made.Position = place;
        return made.Get<T>()!;
    }
}
