/*
 * Shows one costume with a choice of buttons and reports the button that was pressed. Show stores
 * the costume, the flags and the handler in the open popup and has it drawn; CommitData reads
 * them, and Answer closes the popup before it calls the handler.
 */
namespace Sixfold;

/// <summary>Tells about one costume.</summary>
[ForScripts]
[OnTemplate("Controls/DressPopup")]
public sealed class DressPopup : SinglePopup<DressPopup>
{
    /// <summary>
    /// Each flag is the bit of a child of ButtonGrid, counted from the first, so the order of the
    /// children in the template has to match these values.
    /// </summary>
    public const uint Replace = 1;
    public const uint Strengthen = 2;
    public const uint Setdown = 4;
    public const uint Confirm = 8;

    [Child("DressInfo/Card")] UIDressBodyRender mCard;
    [Child("DressInfo/Name")] Label mName;
    [Child("DressInfo/Level")] Label mLevel;
    [Child("DressInfo/Attribute/Label")] Label mAttribute;
    [Child("DressInfo/Description/Label")] Label mDescription;
    [Child("ButtonGrid")] Grid mButtons;
    [Child("ButtonGrid/Strengthen")] Button mStrengthen;

    EquipDressValue? mData;
    uint mFlags;

    public TypeEventHandler? Handler { get; set; }

    /// <param name="flags">The buttons it has.</param>
    /// <param name="handler">Hears "DressReplace", "DressStrengthen" or "DressSetdown" with the costume.</param>
    public static void Show(EquipDressValue value, uint flags, TypeEventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mData, popup.mFlags, popup.Handler) = (value, flags, handler);
        popup.InvalidNow();
    }

    public void OnReplace() => Answer(GlobalEventType.DRESS_REPLACE);

    public void OnStrengthen() => Answer(GlobalEventType.DRESS_STRENGTHEN);

    public void OnSetdown() => Answer(GlobalEventType.DRESS_SETDOWN);

    protected override void CommitData()
    {
        if (mData is not { } dress || XmlModel.Get<XmlDress>(dress.item_id) is not { } row)
            return;
        mCard.Data = dress;
        DressText.WriteTitle(mName, mLevel, row, dress.level);
        // Values of zero get no line, so the text can have fewer than six.
        mAttribute.Text = DressText.Lines(DressRules.Values(row, dress.level).Where(static value => value.Value > 0));
        mDescription.Text = row.info;
        var place = 0;
        // With flags 6 the first child is hidden (bit 1), the second and third are shown (bits 2
        // and 4).
        foreach (var button in mButtons.Object.Children)
            button.Active = (mFlags & (1u << place++)) != 0;
        // A costume whose template names no level table cannot be strengthened.
        mStrengthen.Usable = row.levelup_id != 0;
        mButtons.Place();
    }

    void Answer(string answer)
    {
        // Read before closing, so the call below does not depend on what closing does to the
        // fields.
        var (handler, dress) = (Handler, mData);
        Close();
        handler?.Invoke(answer, dress);
    }
}
