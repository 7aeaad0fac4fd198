namespace Sixfold;

/// <summary>One of the four lines on the page for washing. It can be chosen as soon as the stone's level has opened it.</summary>
public sealed class StoneWashLine : Component
{
    [Child("Line")] StoneLineView mView;
    [Child("TipBg/Tip")] SceneObject mTip;
    [Child("Wash")] Button mWash;

    const float besideBar = 16;
    const float blinkTime = 0.8f;

    int mLine;

    public bool IsChosen
    {
        set => mTip.Active = value;
    }

    public void Start(int line, Action<int> choose, Action<int> wash)
    {
        mLine = line;
        Object.Clicked.Add(_ => choose(line));
        mWash.Clicked.Add(() => wash(line));
    }

    public void Show(StoneValue stone)
    {
        var isOpen = stone.level >= StoneRules.LevelOf(mLine);
        var washed = stone.stone_add_data?.ElementAtOrDefault(mLine - 1);
        if (washed is null || !mView.Show(stone, washed, ColorConfig.GetColorStr(2)))
            mView.Show(isOpen ? "[ffffff]洗练后可获得副属性" : $"[A3A3A3]符石等级达到{CostText.Red}{StoneRules.LevelOf(mLine)}[-]级自动解锁");
        // It calls for its first wash.
        var calls = isOpen && washed is null;
        var blink = Fade.Begin(mView.Object, calls ? blinkTime : 0, calls ? 0.3f : 1, from: 1);
        blink.Rate = 12;
        if (calls)
            blink.Repeat = Repeat.PingPong;
        // Without a bar below, the text stands in the middle.
        mView.Object.Y = washed is null ? 0 : besideBar;
        mWash.Object.Active = isOpen || washed is not null;
    }
}
