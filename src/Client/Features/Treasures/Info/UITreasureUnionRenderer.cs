/*
 * Fills one cell of the bond list from a TreasureBond; a bond without a hero leaves the cell as it
 * was.
 */
namespace Sixfold;

/// <summary>A bond that a treasure is part of: with whom, and what it does for him.</summary>
[ForScripts]
[OnTemplate("Controls/TreasureUnionRenderer")]
public sealed class UITreasureUnionRenderer : Cell<TreasureBond>
{
    [Child("Head")] HeroHead mHead;
    [Child("HeroName")] Label heroName;
    [Child("UnionName")] Label unionName;
    [Child("Description")] Label unionDescription;
    [Child("Flag")] Sprite flag;

    protected override void Show(TreasureBond bond)
    {
        if (bond.Hero is not { } hero)
            return;
        mHead.Show(hero);
        heroName.Text = bond.Name;
        unionName.Text = bond.Union.name;
        unionDescription.Text = bond.Union.info;
        var player = ModelManager.GetModel<GlobalModel>();
        // The flag is hidden for a hero the player lacks, "being_fronted" for one in the
        // formation, and "being_have" for one owned but not placed there.
        flag.Object.Active = player.GetHeroByID(hero.id) is not null;
        flag.Picture = player.GetFormationHeroByID(hero.id) is not null ? "being_fronted" : "being_have";
    }
}
