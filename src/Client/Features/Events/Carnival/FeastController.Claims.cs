/*
 * Builds the rows for gifts and tasks and carries out claims. Gift and Goal turn a server state
 * and its table row into an ASObject through Row. A click goes through OnRow to Want, which notes
 * the thing in mWanted and sends the request; OnTaken then shows the rewards and updates the
 * matching row.
 */
namespace Sixfold;

public abstract partial class FeastController
{
    /// <summary>Of gifts and tasks, as their cells read it.</summary>
    protected static ASObject Row(SevenDayTaskVO state, string title, List<ResourceValue> rewards) => new()
    {
        ["id"] = state.id,
        ["round"] = title,
        ["rewards"] = rewards,
        ["rewardList"] = RewardCells.ByKind(rewards),
        ["flag"] = state.finish,
        ["isOver"] = state is { finish: 0, over: 1 },
    };

    /// <summary>
    /// The order of cases counts: a row with total_recharge 0 is a login gift, and any other shows
    /// the progress of recharging.
    /// </summary>
    protected static ASObject? Gift(SevenDayTaskVO state, XmlLoginGift? row, Func<string, List<ResourceValue>> read) => row switch
    {
        null => null,
        { total_recharge: 0 } => Login(state, read(row.up_rewards)),
        _ => Row(state, $"★★累计充值{row.total_recharge}元宝 {CostText.Progress(state.num, row.total_recharge)}", read(row.recharge_rewards)),
    };

    /// <summary>Only a day before the player's first one brings nothing.</summary>
    static ASObject Login(SevenDayTaskVO state, List<ResourceValue> rewards)
    {
        var row = Row(state, "今日登录赠送", rewards);
        // Replaces the value from Row, which also needs over to be 1; here an unfinished state is
        // enough.
        row["isOver"] = state.finish == 0;
        return row;
    }

    protected static ASObject? Goal(SevenDayTaskVO state, XmlTarget? row, Func<string, List<ResourceValue>> read)
    {
        // Needs at least two parts around a comma, one before the goal and one after it. A missing
        // row fails the pattern too.
        if (row?.desc.Split(',') is not [var before, var after, ..])
            return null;
        var isOnce = row.reach_true == 1;
        // For a goal reached once, reach_times serves as a dungeon id and the stage's name is
        // shown; without such a stage the number itself is.
        var goal = isOnce && XmlModel.Get<XmlEliteDungeon>(row.reach_times) is { } stage ? stage.name : StringHelper.Short(row.reach_times);
        // A single goal counts 0 or 1 of 1: finish 2, already claimed, is capped to 1.
        var progress = isOnce ? CostText.Progress(Math.Min(state.finish, 1), 1) : CostText.Progress(state.num, row.reach_times);
        return Row(state, $"{before}[00ff00]{goal}[-]{after} {progress}", read(row.reach_ac_rewards));
    }

    void OnRow(object row)
    {
        if (row is ASObject gift)
            Want(gift.Int("id"), (List<ResourceValue>)gift["rewards"]!);
        else if (row is SundriesShopItemValue goods)
            Want(goods.id, goods.list);
    }

    void Want(int id, List<ResourceValue> rewards)
    {
        // Noted before sending, since OnTaken gets no arguments and knows the claimed thing only
        // from here.
        mWanted = (id, rewards);
        Take(new ASObject { ["id"] = id, ["type"] = mType, ["day"] = mDay });
    }

    protected void OnTaken()
    {
        RewardPopup.Show(mWanted.Rewards);
        if (mSell.Object.Active)
            mSell.OnBought();
        // Goes over a copy, as UpdateItem works on the collection itself. A gift becomes claimed,
        // while goods lose one of hnum and may be bought again if some remain.
        foreach (var row in mRows.ToArray())
        {
            if (row is ASObject gift && gift.Int("id") == mWanted.Id)
                gift["flag"] = 2;
            else if (row is SundriesShopItemValue goods && goods.id == mWanted.Id)
                goods.hnum--;
            else
                continue;
            mRows.UpdateItem(row);
        }

        AskRed();
    }
}
