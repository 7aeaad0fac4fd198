/*
 * Keeps mSelectList in step with what the lists report, and sends it to the model when the player
 * upgrades. EventHandler receives the events of the child panels, and each change of the choice
 * ends in Sum, which shows the experience to be gained. Feed only sends the request. The result
 * comes back later through OnUpgraded, which celebrates and then draws the stone anew.
 */
namespace Sixfold;

// What the lists and panels on the pages tell.
public sealed partial class StoneUpgradeController
{
    public void EventHandler(string type, object? data)
    {
        switch (type, data)
        {
            case (StoneEventType.ON_SELECTED, UIStoneItemRender { Stone: { } stone } cell):
                // The mark on the cell is flipped first and then decides whether the stone joins
                // the list or leaves it.
                cell.IsSelect = !cell.IsSelect;
                if (cell.IsSelect)
                    mSelectList.Add(stone);
                else
                    mSelectList.Remove(stone);
                Sum();
                break;
            case (StoneEventType.ON_SELECTED_BY_STAR, _):
                mSelectList.Clear();
                // The new choice replaces the old one. Data of another type counts as an empty
                // choice.
                mSelectList.AddRange(data as List<StoneValue> ?? []);
                Sum();
                break;
            case (StoneEventType.ON_UPGRADE, _):
                Feed();
                break;
            case (StoneEventType.ON_OPEN_CHANGE, _):
                OpenMoving();
                break;
            case (UIGoodsItemRenderer.ITEM_CLICK, StoneValue stone):
                Choose(stone);
                break;
        }

        // Reached from every case, so the owner also hears the events that were dealt with here.
        Handler?.Invoke(type, data);
    }

    void Sum() => mDescUpgradeRender.SetExp(mSelectList.Sum(static stone => StoneRules.Step(XmlModel.GetInstance(), stone)?.cost_exp ?? 0));

    void Feed()
    {
        if (mSelectList.Count == 0)
        {
            LabelAlert.Show("请选择下方符石进行强化");
            return;
        }

        AudioManager.GetInstance().PlaySound("qianghua");
        // The ids go as one text, such as 12,15. The choice is not cleared here but in ShowStone,
        // once the answer has come.
        mModel.DoUpStoneLevel(Stone.etid, string.Join(',', mSelectList.Select(static stone => stone.etid)));
    }

    /// <summary>Another stone may be on show by now.</summary>
    void OnUpgraded(object? data)
    {
        if (data is not StoneValue fed)
            return;
        mListContent.DataProvider?.UpdateItem(mListContent.DataProvider.OfType<EquipPromoteItemValue>().FirstOrDefault(head => head.equip == fed));
        // Has to come before ShowStone, which overwrites mBefore with the new state and would
        // leave no difference to celebrate.
        if (fed.etid == Stone.etid)
            Celebrate(fed);
        ShowStone();
    }

    void Celebrate(StoneValue fed)
    {
        // Growing from one open line to two brings the popup, a level without a new line only the
        // effect. The popup gets a copy because mBefore is overwritten right afterwards.
        if (StoneRules.OpenLines(mBefore.level) < StoneRules.OpenLines(fed.level))
            StoneUpgradeSuccPopup.Show(ObjectHelper.Copy(mBefore), fed);
        else
            mDescUpgradeRender.PlayEffect();
    }

    void OpenMoving()
    {
        // A panel that is still live is used again, otherwise a new one is loaded. If loading
        // fails, nothing opens.
        mChangeRender = mChangeRender.Live() ?? AssetManager.Instace.LoadAtModule("StoneChangeRender", ModuleName.Stone)?.Make(Object).Get<StoneChangeRender>();
        mChangeRender?.Data = mData;
    }

    void OnMoved()
    {
        LabelAlert.Show("符石转换成功！");
        CloseMoving();
        ShowStone();
    }

    void CloseMoving()
    {
        mChangeRender.Live()?.Object.Destroy();
        // Forgotten as well as destroyed, so that the next OpenMoving makes a new panel.
        mChangeRender = null;
    }

    /// <summary>The lines may have moved.</summary>
    void OnAnswerLost()
    {
        CloseMoving();
        InvalidNow();
    }
}
