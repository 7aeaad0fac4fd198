/*
 * Turns clicks on sockets and wishes from popups into model calls, further popups or a list of
 * stones. A filled socket opens StonePopup, an empty one asks for the list; both report to
 * OnTypeEvent, which acts on the type together with the kind of data and then passes the event to
 * the screen. One list is held at a time, in mListPopup, so ShowListPopup closes the old one
 * first.
 */
namespace Sixfold;

// What the player wants to do with the stone in a socket, or with an empty one.
public sealed partial class StoneInsertController
{
    const int empty = 1;
    const int replaced = 2;

    const string rules = """
        1.符石的主属性会在获得符石时随机生成，5星以上的符石可以在仓库中通过置换功能刷新主属性。

        2. 符石强化可以提高主属性数值。

        3. 符石强化到5、10、15、20级会分别解锁一个副属性，可以通过符石洗练来提高副属性数值，符石等级越高副属性可洗练的上限越高

        4. 副属性未确定属性类型时，可以进行洗练随机获得属性类型，确定属性类型后，副属性洗练只会发生数值变化。

        5. 符石的星数越高，强化提升的属性越多，副属性的上限也会越高。

        6. 同一个伙伴身上只要有足够的符石套装组件即可激活，无需对应位置。

        7. 副属性洗练有洗练1次、10次、50次三种类型，使用某一类型洗练一定次数后，下一次洗练必然会增加属性。三种类型的次数单独计算。

        8. 副属性重置将会返还大部分洗练资源。

        9. 第一、二条副属性只能洗练出攻击、生命、双防、最终伤害、治疗加成、受疗加成；第三、四条副属性只能洗练出命中、闪避、暴击、抗暴、格挡、破击。
        """;

    StoneSelectController? mListPopup;

    /// <summary>
    /// Null when no StoneController lies above; events then end here.
    /// </summary>
    StoneController? Screen => Object.GetAbove<StoneController>();

    void OnClickInsertStone(UIStonePart part)
    {
        // A filled socket can be opened on another player's hero too, an empty one does nothing
        // there. Sockets count from 1, so the first part asks for socket 1.
        if (part.value is { } stone)
            StonePopup.Show(stone, IsCheckOthers, OnTypeEvent);
        else if (!IsCheckOthers)
            OnTypeEvent(StoneEventType.SHOW_LIST_EQUIP_POPUP, Array.IndexOf(mStoneParts, part) + 1);
    }

    /// <summary>Hears the popups and the list; the screen hears of it, too.</summary>
    public void OnTypeEvent(string type, object? data)
    {
        // A pair without a case, such as DO_INSERT_STONE while no hero is shown, does nothing here
        // but still reaches the screen.
        switch (type, data)
        {
            case (StoneEventType.DO_INSERT_STONE, StoneValue stone) when mHero is { } hero:
                mModel.DoInsertStone(hero.hpos, stone.etid);
                break;
            case (StoneEventType.DROP_STONE, StoneValue stone):
                mModel.DoDropStone(stone.etid);
                break;
            case (StoneEventType.DO_REFINE, ASObject wish):
                mModel.DoRefineStone((string)wish["lock"]!, (int)wish["etid"]!);
                break;
            case (StoneEventType.SHOW_REFINE, StoneValue stone):
                StoneRefinePopup.Show(stone, OnTypeEvent);
                break;
            // Must stand before the general case, which would take this stone too. It returns, so
            // the screen does not hear of the refusal.
            case (StoneEventType.SHOW_IDENTIFY_STONE, StoneValue { is_can: 0 }):
                LabelAlert.Show("符石已达到鉴定的最大等级!");
                return;
            case (StoneEventType.SHOW_IDENTIFY_STONE, StoneValue stone):
                mModel.SelectStone = stone;
                Screen?.OnChangeIdentify();
                break;
            case (StoneEventType.CLOSE_POPUP, _):
                CloseListPopup();
                break;
            case (StoneEventType.SHOW_LIST_EQUIP_POPUP, int socket):
                ShowListPopup(socket, empty, null);
                break;
            case (StoneEventType.SHOW_LIST_POPUP, StoneValue stone) when XmlModel.Get<XmlFushi>(stone.item_id) is { } row:
                ShowListPopup(row.minor_type, replaced, stone);
                break;
        }

        // SHOW_UPGRADE, for one, has no case above: it is the screen that opens the view for it.
        Screen?.EventHandler(type, data);
    }

    /// <param name="type">The socket.</param>
    /// <param name="openType">1 for an empty one, 2 to replace the stone in it.</param>
    public void ShowListPopup(int type, int openType, StoneValue? stone)
    {
        CloseListPopup();
        mListPopup = AssetManager.Instace.LoadAtModule("StoneSelectRender", ModuleName.Stone)?.Make(Object).Get<StoneSelectController>();
        if (mListPopup is not { } list)
            return;
        // Sent only once the list exists, so the host is not told of one that could not be made.
        Handler?.Invoke(StoneEventType.ShowSelectRender, null);
        (list.mOpenType, list.onTrigger, list.mReplaceStoneData, list.Data) = (openType, OnTypeEvent, stone, type);
    }

    public void CloseListPopup()
    {
        // The list may have gone already, hence the question whether it is live; the field is
        // emptied either way.
        mListPopup.Live()?.Object.Destroy();
        mListPopup = null;
    }
}
