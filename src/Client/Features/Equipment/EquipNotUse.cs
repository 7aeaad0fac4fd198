namespace Sixfold;

/// <summary>Marks worn equipment that was never washed.</summary>
[ForScripts]
public static class EquipNotUse
{
    /// <summary>The city whose line-up this rule has marked. What others have marked is not put out here.</summary>
    static CityModel? mMarked;

    public static void SetEquipNotWash()
    {
        if (!ModuleGate.IsReached("EquipForce", isOpenWithout: false))
            return;
        var player = ModelManager.GetModel<GlobalModel>();
        var city = ModelManager.GetModel<CityModel>();
        var canWash = player.GetDirectByID(EquipWash.Stone) is not null;
        var isMissing = false;
        foreach (var piece in player.Equips)
        {
            if (piece.hpos == 0 || XmlModel.Get<XmlItemArm>(piece.item_id) is not { quality: >= Quality.Purple })
                continue;
            piece.isWash = canWash && IsUnwashed(piece.property_add) ? 1 : 0;
            isMissing |= piece.isWash == 1;
        }

        if (isMissing)
        {
            mMarked = city;
            city.UpdateFlag(ModuleName.Formation, true, 0);
        }
        else if (mMarked == city)
        {
            mMarked = null;
            city.UpdateFlag(ModuleName.Formation, false, 0);
        }
    }

    static bool IsUnwashed(AttributeAddValue? kept) =>
        kept is null or { hp_area: 0, attack_area: 0, phy_def: 0, mag_def: 0, attack_add: 0, def_reduce: 0 };

    [Hears]
    static void OnEquip(Change<EquipValue> change) => SetEquipNotWash();
}
