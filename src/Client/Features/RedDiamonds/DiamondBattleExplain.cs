namespace Sixfold;

/// <summary>The rules once more, with the days after which the mine opens. Only scripts lead here.</summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondBattleModule", "Explain")]
public sealed class DiamondBattleExplain : UIScriptBehaviour
{
    [Child("Desc/LabelDesc")] Label mLblDesc;

    public void OnClose() => Object.Active = false;

    protected override void OnStart()
    {
        base.OnStart();
        mLblDesc.Text = "1.开服七天后，红钻争夺战会在每天的21:30-22:30开放。\n2.开服十四天后，红钻争夺战将进行跨服开启。\n3.活动开始后，玩家可进入活动界面挖掘红钻。\n"
            + "4.挖掘的30秒过程中可能会遭遇其他玩家的争夺而展开战斗。战斗胜利方除了能立即获得正在挖掘的全额红钻以外，还能掠夺负方正在挖掘的红钻的50%归自己所有。若顺利完成挖掘，也能立即收获全额红钻。\n"
            + "5.每日登录红钻活动，均可收获一笔由上一场红钻活动排名前3的玩家冠名送出的特殊参与奖励。\n6.红钻可用于在红钻商城中兑换稀有商品，活动中战斗胜利数越高，可获得额外奖励越丰富。";
    }
}
