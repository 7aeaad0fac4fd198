namespace Sixfold;

/// <summary>Asks how many scrolls of a stack tactics are to learn from.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsUseFragmentPopup")]
public sealed class UITacticsUseFragmentPopup : UIScriptBehaviour
{
    [Child("Form")] CountForm mForm;
    [Child("Form/Number")] Label mNumber;
    [Child("Form/Name")] Label mName;

    /// <summary>More would be wasted. To be set before the data.</summary>
    public int Need { get; set; }

    protected override void CommitData()
    {
        if (mData is not TacticsFragmentValue scrolls)
            return;
        mNumber.Text = $"共拥有 [ffff00]{scrolls.num}[-] 个";
        mName.Text = XmlModel.Get<XmlFormationFragment>(scrolls.item_id)?.name ?? "";
        mForm.Begin((int)Math.Min(scrolls.num, Need));
    }

    public void OnConfirm()
    {
        onTrigger?.Invoke("use_fragment", mForm.Count);
        Leave();
    }

    public void Leave() => Object.Active = false;
}
