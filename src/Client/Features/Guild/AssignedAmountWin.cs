namespace Sixfold;

/// <summary>How many of a thing a member gets.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyWarehouse", "AssignedAmountWin")]
public sealed class AssignedAmountWin : UIItemRenderer
{
    [Child("Form")] CountForm mForm;

    /// <param name="most">How many there are.</param>
    public void Show(int most)
    {
        if (most < 1)
            return;
        Object.Active = true;
        mForm.Begin(most);
    }

    public void OnDefine()
    {
        var count = mForm.Count;
        OnClose();
        if (count > 0)
            eventHandler?.Invoke(ArmyGroupEventType.JOIN_ALLOCATION_NUM, count);
    }

    public void OnClose() => Object.Active = false;
}
