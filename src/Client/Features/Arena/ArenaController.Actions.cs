/*
 * Turns what rows and the count window report into requests to the model, and handles the answers
 * that change more than the list. An exchange runs from Exchange, directly or through the window,
 * to DoExchangeGoods and comes back in OnExchanged. A fight leaves its opponent in mTarget, which
 * ShowVictory needs later to choose between the effect and a plain reload.
 */
namespace Sixfold;

/// <summary>What the rows' buttons do.</summary>
public sealed partial class ArenaController
{
    void OnTriggerEvent(string type, object? data)
    {
        switch (type)
        {
            // Once the figure has walked in, the guard fails and the event matches no case, so
            // reloaded lists don't replay the entry.
            case ArenaEventType.MARK_MY_RANK when !mHasEntered:
                mHasEntered = true;
                ((UIArenaItemRenderer)data!).PlayEntry();
                break;
            case ArenaEventType.REFRESH_CHALLENGE_LIST:
                mModel.DoChallengeRefeash();
                break;
            case ArenaEventType.RANKING_FIGHT:
                // Kept here because CHANGE_MY_RANK brings no data about who was beaten.
                mTarget = (ArenaDefianterInfoValue)data!;
                mModel.DoRankingFight(mTarget);
                break;
            case ArenaEventType.RANKING_MORE_FIGHT:
                ArenaOneKeyPopup.Show(data!, null);
                break;
            case ArenaEventType.EXCHANGE_ITEM:
                Exchange((ArenaExchangeListValue)data!);
                break;
            case ArenaEventType.EXCHANGE_ITEM_NUM when data is ArenaGoodsValue goods:
                mModel.DoExchangeGoods(goods.exid, goods.num);
                break;
            case ArenaEventType.SHOW_HERO:
                UIGoodsItemRenderer.ShowItem(data);
                break;
        }
    }

    void Exchange(ArenaExchangeListValue row)
    {
        // The window opens only if more than one is left, the row allows several and the player's
        // figures are known; otherwise exactly one is requested at once.
        if (row is { extime: > 1, moretimes: 1 } && mModel.athleticsVal is { } own)
            ArenaChangeWindowController.Show(new ArenaGoodsValue { exid = row.exid, num = row.extime, reputation = own.score, medal = own.medal }, OnTriggerEvent);
        else
            mModel.DoExchangeGoods(row.exid, 1);
    }

    /// <summary>Both what is left and what it has cost are known; the list stays where the player reads.</summary>
    void OnExchanged(ASObject result)
    {
        var (exid, num) = (result.Int("exid"), result.Int("num"));
        if (mModel.athleticsVal is { } own && XmlModel.Get<XmlRankingExchange>(exid) is { } goods)
        {
            // The currency is chosen by the same rule as in the count window: 3 pieces at 30
            // reputation take 90 off the score.
            if (goods.exchange_cost > 0)
                own.score -= goods.exchange_cost * num;
            else
                own.medal -= goods.exchange_cost_hz * num;
        }

        // Rows are changed in place and stop at zero. This has to precede the red dot, whose check
        // counts rows with extime above zero.
        foreach (var row in mModel.mExchangeList?.Cast<ArenaExchangeListValue>().Where(row => row.exid == exid) ?? [])
            row.extime = Math.Max(row.extime - num, 0);
        ShowFigures();
        mListContent.BindAnew();
        RedDot.Show(mTabExchange.Object, mModel.CheckExchangeGoodsRedDot());
    }

    void OnSeveralFights(List<ResourceValue> won)
    {
        if (won.Count > 0)
            RewardPopup.Show(won, static _ => LevelTours.CelebrateMissed());
        else
            LabelAlert.Show("一场也没赢");
        mModel.DoChallengeList();
    }

    /// <summary>Only who stood before the player is knocked out of his place.</summary>
    void ShowVictory()
    {
        // A smaller order_num is the better rank: from 50, beating 40 plays the effect, while
        // beating 60 only reloads the list. The own rank is the one from the last challenge list.
        if (mTarget is not { } target || target.order_num >= mOwn.order_num || this.Host<AreanWinEffectController>("ArenaEffect", ModuleName.Arena) is not { } effect)
        {
            mModel.DoChallengeList();
            return;
        }

        // Set while CHANGE_MY_RANK is being handled, since OnBattleFinish looks at it right
        // afterwards and would otherwise show the best-rank reward over the effect.
        mModel.IsEffectPlaying = true;
        effect.onTrigger = (_, _) =>
        {
            // A shown reward asks for the list itself when it is closed, so the list is asked for
            // here only when there was none.
            if (!mModel.ShowBestRank())
                mModel.DoChallengeList();
        };
        effect.Data = new AreanEffectValue { enemyValue = target, myValue = mOwn };
        effect.Show();
    }

    protected override void OnDestroyed()
    {
        // What the effect would have told comes all the same.
        if (mModel.IsEffectPlaying)
            mModel.ShowBestRank();
        base.OnDestroyed();
    }
}
