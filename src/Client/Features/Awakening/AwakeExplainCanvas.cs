/*
 * Fills a label with fixed rules of the daily legion war (军团战) when it starts, and hides its panel
 * on closing.
 */
namespace Sixfold;

/// <summary>Rules on a panel of a screen.</summary>
[ForScripts]
[OnTemplate("Awake/AwakeExplainCanvas")]
public sealed class AwakeExplainCanvas : UIScriptBehaviour
{
    const string rules = "1.军团战在每天20:00举行。\n2.报名时间：当天的00:00-20:00\n3.只要参加军团战，即可获得一份参与奖励。\n3. 军团战参加军团必须多于2个，否则当天的军团战取消。\n4.军团战将以随机2人一组的方式进行匹配，匹配至同组的双方进行对抗。\n5.同组对抗中，获胜的一方可为自己的军团赢取1点积分并进入下一轮匹配，而失败的一方将退出本场军团战。\n6..军团战过程中，胜者在上一场战斗中损失的血量不会恢复。\n7.当场只剩下1个军团的玩家时，军团战结束并开始统计各个军团的累计积分，积分最高的军团获胜。\n8.如果出现相同积分的军团，则优先排名先达到最高积分的军团。";

    [Child("Desc/LabelDesc")] Label mText;

    protected override void OnStart()
    {
        mText.Text = rules;
        base.OnStart();
    }

    /// <summary>
    /// The object is only hidden, so its text is still there when it is activated again.
    /// </summary>
    public void OnClose() => Object.Active = false;
}
