namespace Sixfold;

/// <summary>One of the four places that an awakening fills: the item that belongs there, grey as long as it is missing.</summary>
[ForScripts]
[OnTemplate("Awake/AwakeMaterial")]
public sealed class AwakeMaterial : DragonMaterial
{
    [Child("itemnone")] Sprite mIcon;
    [Child("Label")] Label mName;

    AwakeBagValue? mData;

    /// <summary>What belongs here. <see cref="SetData"/> says that it is there.</summary>
    public AwakeBagValue? Data
    {
        get => mData;
        set
        {
            mData = value;
            var row = value is null ? null : XmlModel.Get<XmlHeroAwakenDirect>(value.item_id);
            mIcon.Object.Active = mAdd.Object.Active = row is not null;
            mIcon.Picture = row?.icon ?? "";
            mAdd.Picture = value?.num > 0 ? "plus" : "plus_disabled";
            mName.Text = row is null ? "" : "[cecece]" + row.name;
        }
    }

    public override void SetData(object? data)
    {
        base.SetData(data is AwakeBagValue item ? new AwakeBagValue { item_id = item.item_id, num = 1 } : null);
        if (data is not AwakeBagValue owned)
            return;
        mData = owned;
        mIcon.Object.Active = false;
        mName.Text = "";
    }
}
