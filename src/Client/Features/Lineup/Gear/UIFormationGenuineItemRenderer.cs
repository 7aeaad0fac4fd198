/*
 * Draws one orb place from its record: a lock with the level that opens it, a free place, or the
 * orb's name, level and flame. A tap passes the record on in whatever state it is, so the listener
 * has to tell these apart.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>One of a slot's eight places for orbs: closed until a level, free, or with an orb that burns in it.</summary>
[ForScripts]
[OnTemplate("Formation/FormationGenuineItemRenderer")]
public sealed class UIFormationGenuineItemRenderer : Cell<FormationGenuineItemValue>
{
    [Child("Lock")] public Sprite locked;
    [Child("Lock/Open")] Label opening;
    [Child("Genuine")] public Sprite genuine;
    [Child("Genuine")] public UIAnimation genuineMC;
    [Child("Level")] public Sprite lvBg;
    [Child("Level/Label")] public Label lv;
    [Child("Addition")] public Sprite addition;
    [Child("Name")] public Label geunineName;

    protected override void OnClick() => eventHandler?.Invoke("ClickGenuine", Record);

    protected override void Show(FormationGenuineItemValue place)
    {
        // A locked place counts as having no orb even if its record carries one, so lock and orb
        // never show together.
        var orb = place.isLock ? null : place.genuine;
        var row = orb is null ? null : XmlModel.Get<XmlZhenqi>(orb.item_id);
        genuine.Object.Active = row is not null;
        geunineName.Object.Active = row is not null;
        geunineName.WriteName(row?.name ?? "", row?.quality ?? 1);
        if (row is not null)
            genuineMC.Burn(row);
        locked.Object.Active = place.isLock;
        opening.Text = $"{place.lockLevel}级\n开放";
        // Only an open, empty place of the player's own invites an orb.
        addition.Object.Active = place is { isEmpty: true, isLock: false, isCheckOhters: false };
        lvBg.Object.Active = row is not null;
        lv.Text = orb?.level.ToString(CultureInfo.InvariantCulture) ?? "";
    }
}
