/*
 * Shows the mine's news, keeping told lines in mTold and waiting ones in mComing, from which
 * TellNext takes one after each pause.
 */
namespace Sixfold;

/// <summary>What happens in the mine, line by line. What was told before is not told again.</summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondBattleModule", "Background/DescCanvas")]
public sealed class DiamondBattleDescCanvas : UIScriptBehaviour
{
    const float pause = 1.5f;

    [Child("Ground")] SceneObject mGround;
    [Child("Ground/TextList")] TextList mTextList;

    readonly HashSet<string> mTold = [];
    readonly Queue<string> mComing = [];

    public void OnSetDesc(int ac) => mGround.Active = ac == 1;

    protected override void CommitData()
    {
        if (mData is not DiamondBattleMsgVO news)
            return;
        OnSetDesc(news.stat);
        // Whoever comes in finds some of it there.
        var isFirst = mTold.Count == 0;
        // The filter runs line by line, so mTold already counts the current one. Of five different
        // lines in a first batch, four appear at once and the fifth waits (5 < 5 fails); later
        // batches wait entirely.
        foreach (var line in news.msgList.Select(static message => message.record).Where(mTold.Add))
            if (isFirst && mTold.Count < news.msgList.Count)
                mTextList.Add(line);
            else
                mComing.Enqueue(line);
        if (mComing.Count > 0)
            UIDelayCall.Begin(mGround, pause, TellNext);
    }

    void TellNext()
    {
        if (mComing.TryDequeue(out var line))
            mTextList.Add(line);
        if (mComing.Count > 0)
            UIDelayCall.Begin(mGround, pause, TellNext);
    }
}
