/*
 * Shows one line-up slot with the hero in the middle and his gear or orbs around him. ShowHosted
 * stores the mode and the slot, CommitData redraws the view from them, and Fill gives each cell
 * its piece, from the player's own model or from that of the player looked at, as IsCheckOthers
 * says. Touches on cells and picture are passed on to the host through Tell. The figures for the
 * next comparison lie in the shared FormationModel, so they are made void on each redraw and when
 * the view is destroyed.
 */
namespace Sixfold;

/// <summary>What a hero wears: four pieces and two treasures around him, or eight orbs. Another player's gear can only be looked at.</summary>
[ForScripts]
[OnTemplate("Formation/HeroEquip")]
public sealed partial class FormationHeroEquipController : HostedHeroView, IHostedView
{
    [Child("Center/HeroBody")] HeroPicture picture;
    [Child("Center/HeroInfo")] FormationHeroInfoController info;
    [Child("Center/HeroAttribute")] FormationAttributeController attributes;
    [Child("Center/HeroEquip")] SceneObject gear;
    [Child("Center/HeroGenuine")] SceneObject orbs;
    [Children("Center/HeroEquip")] UIFormationBaseCellRenderer[] cells = [];
    [Children("Center/HeroGenuine")] UIFormationGenuineItemRenderer[] orbCells = [];
    [Child("Bottom/AutoEquip")] Button autoEquip;
    [Child("Bottom/OneKeyIntensify")] Button strengthenAll;
    [Child("Bottom/OneKeyIntensify/Price")] PriceTag strengthenPrice;
    [Child("Bottom/IntensifyMaster")] Button masters;
    [Child("Bottom/GenuineMaster")] Button orbMasters;
    [Child("Bottom/Quest")] Button orbSuits;

    readonly FormationModel lineup = ModelManager.GetModel<FormationModel>();
    readonly CheckFormationModel others = ModelManager.GetModel<CheckFormationModel>();

    /// <summary>The gear or the orbs.</summary>
    public FormationPromoteType OpenType { get; set; } = FormationPromoteType.Equip;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    void IHostedView.ShowHosted(FormationItemValue? slot, FormationPromoteType type, TypeEventHandler? handler, bool isCheckOthers)
    {
        (OpenType, Handler, IsCheckOthers) = (type, handler, isCheckOthers);
        // The slot comes last, because CommitData, which draws it, reads the mode and
        // IsCheckOthers set above.
        Data = slot;
    }

    protected override void OnStart()
    {
        foreach (var cell in cells)
            cell.Object.Clicked.Add(touched => Tell("OnClickCell", touched));
        foreach (var cell in orbCells)
            cell.Object.Clicked.Add(touched => Tell("OnClickHeroGenuine", touched));
        info.Handler = Tell;
        Listen();
        base.OnStart();
    }

    protected override void OnDestroyed()
    {
        // The model outlives this view. With htid 0 the figures match no hero, so the next view
        // won't take them for its own measure.
        lineup.nowAttribute.htid = 0;
        lineup.ForgeEquipFormationPos = 0;
    }

    protected override void CommitData()
    {
        picture.Show(Hero);
        info.Object.Active = Hero is not null;
        (info.Type, info.IsCheckOthers) = (FormationPromoteType.Evolution, IsCheckOthers);
        info.Data = Data;
        gear.Active = OpenType == FormationPromoteType.Equip;
        orbs.Active = OpenType == FormationPromoteType.Genuine;
        var isOwn = !IsCheckOthers;
        autoEquip.Object.Active = isOwn;
        // Reads back what was just set on gear, as the next lines do with orbs, so both must be
        // switched before the buttons. The list of orb suits is the one button here that also
        // shows for another player.
        strengthenAll.Object.Active = masters.Object.Active = isOwn && gear.Active;
        orbMasters.Object.Active = isOwn && orbs.Active;
        orbSuits.Object.Active = orbs.Active;

        // What the hero is now is the measure for the next change.
        lineup.nowAttribute.htid = 0;
        // Emptied before Fill, because UpdateAttribute writes nothing for an empty slot and no
        // figures for a hero who came without values; those of the hero before would stay.
        attributes.Clear();
        attributes.SetUnion([]);
        Fill();
        HeroVoice.Play(Hero);
    }

    public void OnPicture() => Tell("OnClickBody", Data);

    public void OnMasters() => Tell("OnClickIntensifyMaster", null);

    public void OnOrbSuits() => GenuineSuitDetailPopup.Show();

    /// <summary>Puts everything that the slot wears into its places.</summary>
    void Fill()
    {
        UpdateEquipCellRender();
        UpdateTreasureCellRender();
        UpdateGenuineCellRender();
        UpdateAttribute();
    }

    public void UpdateEquipCellRender()
    {
        var worn = Hero is not { } hero ? [] : IsCheckOthers ? others.GetEquipsByHPos(hero.hpos) : Player.GetEquipsByHPos(hero.hpos);
        // The counts are written into the pieces themselves, so this has to come before the cells
        // receive them.
        CountSuits(worn);
        foreach (var cell in cells.OfType<UIFormationEquipCellRenderer>())
        {
            cell.IsCheckOthers = IsCheckOthers;
            // A cell named "Equip3" takes the first worn piece whose minor_type is 3. If there is
            // none, it gets null, which also removes a piece that was taken off.
            cell.Data = worn.Find(equip => XmlModel.Get<XmlItemArm>(equip.item_id)?.minor_type == cell.MinorType);
        }

        ShowStrengthenPrice();
    }

    /// <summary>How many pieces of one suit are worn together, each kind once.</summary>
    static void CountSuits(List<EquipValue> worn)
    {
        foreach (var equip in worn)
        {
            var suit = XmlModel.Get<XmlItemArm>(equip.item_id)?.suit is > 0 and var id ? XmlModel.Get<XmlSuit>(id) : null;
            var members = TableText.Rows(suit?.suit_items) is [var items, ..] ? items : [];
            // The 1 is the piece itself. If a suit has the members 11, 12, 13 and 14 and the hero
            // wears 11, 12 and 20, then 11 and 12 each get 2, while 20, which belongs to no suit,
            // gets 1.
            equip.onSuit_Count = 1 + worn.Count(other => other.item_id != equip.item_id && members.Contains(other.item_id));
        }
    }

    public void UpdateTreasureCellRender()
    {
        var worn = Hero is not { } hero ? [] : IsCheckOthers ? others.GetTreasuresByHPos(hero.hpos) : Player.GetTreasuresByHPos(hero.hpos);
        foreach (var cell in cells.OfType<UIFormationTreasureCellRenderer>())
        {
            cell.IsCheckOthers = IsCheckOthers;
            cell.Data = worn.Find(treasure => XmlModel.Get<XmlItemTreasure>(treasure.item_id)?.minor_type == cell.MinorType);
        }
    }

    public void UpdateGenuineCellRender()
    {
        var places = Places();
        // Runs over the cells and not the places, so cells without a place are emptied.
        for (var i = 0; i < orbCells.Length; i++)
            orbCells[i].Data = i < places.Count ? places[i] : null;
    }

    /// <summary>The slot's places for orbs. The models fill new ones only.</summary>
    ListCollection Places()
    {
        if (IsCheckOthers)
        {
            others.InitGenuineItemData();
            return others.GetNowLineUpHeroGenuineData();
        }

        lineup.InitGenuineItemData();
        return lineup.GetNowLineUpHeroGenuineData();
    }

    public void ShowAutoStrengthEffect()
    {
        // Goes over equipment and treasures alike; a cell without a piece skips the flash by
        // itself.
        foreach (var cell in cells)
            cell.ShowStrengthEffect();
    }
}
