/*
 * Turns changes in what the player owns, and the closing of modules, into checks of the city's
 * buttons. The handlers marked Hears take a typed message and pass the changed value to the rules
 * of this partial class, which raise flags. Check skips a rule when the change leaves no value
 * behind. Closing a module works the other way: OnClosed and OnBack both hear it and may take a
 * flag away.
 */
namespace Sixfold;

/// <summary>When the rules are applied.</summary>
public static partial class NavigationHelper
{
    static readonly string[] activityModules = [ModuleName.LockDemonTower, ModuleName.MatchMagical, ModuleName.Activity];
    static readonly string[] trainingModules = [ModuleName.Ghost, ModuleName.HellBattle, ModuleName.Fighting, ModuleName.Expedition, ModuleName.Training];

    [Hears]
    static void OnHero(Change<HeroValue> change)
    {
        // A new hero gets the full check. One known before and after counts only when his level
        // differs: from 10 to 11 runs the checks below, while a change of another field at level
        // 10 runs none.
        if (change is { IsNew: true, After: { } added })
            CheckHero(added);
        else if (change is { Before: { } before, After: { } hero } && before.hero_level != hero.hero_level)
        {
            CheckHeroRelive(hero);
            if (hero.is_on == 1)
                CheckHeroDress();
        }
    }

    [Hears]
    static void OnDebris(Change<HeroDebrisValue> change) => Check(change.After, CheckHeroDebris);

    [Hears]
    static void OnDress(Change<EquipDressValue> change) => CheckHeroDress();

    [Hears]
    static void OnEquip(Change<EquipValue> change)
    {
        if (change.IsNew)
            CheckEquip(change.Thing);
    }

    [Hears]
    static void OnEquipFragment(Change<EquipFragmentValue> change) => Check(change.After, CheckEquipFragment);

    [Hears]
    static void OnTreasure(Change<TreasureValue> change)
    {
        // Runs for a lost or altered treasure too, since the rule looks through all treasures and
        // may have to take the mark away.
        CheckTreasureStone();
        if (change.IsNew)
            CheckTreasure(change.Thing);
    }

    [Hears]
    static void OnTreasureStone(Change<TreasureStoneValue> change) => CheckTreasureStone();

    [Hears]
    static void OnDirect(Change<DirectValue> change)
    {
        if (change.IsNew)
            CheckDirect(change.Thing);
        // With no After there is no item left to count, so the two rules below are skipped.
        if (change.After is not { } item)
            return;
        CheckCollect(item);
        CheckDirectRelive(item);
    }

    [Hears]
    static void OnTactics(Change<TacticsFragmentValue> change) => Check(change.After, CheckTactics);

    [Hears]
    static void OnListed(Listed listed)
    {
        if (listed.List == Player.HandbookAttributes)
            CheckTreasureStone();
    }

    /// <summary>Some buttons of the city stand for several screens; their mark goes out with the last reason for it.</summary>
    [Hears]
    static void OnClosed(ModuleClosed module)
    {
        // One closed module is not enough. If LockDemonTower closes while the Tournament mark is
        // still 1, the flag stays until a later closing finds both marks at 0.
        if (activityModules.Contains(module.Name) && AreIconsOff(Marks.TowerResets, Marks.Tournament))
            RemoveFlag("Activity");
        else if (trainingModules.Contains(module.Name) && AreIconsOff(Marks.Ghosts, Marks.Gauntlet, Marks.Fighting, Marks.Expedition))
            RemoveFlag("Training");
    }

    /// <summary>The player comes back with what he has found, or has seen to it.</summary>
    [Hears]
    static void OnBack(ModuleClosed module)
    {
        CheckLineup();
        if (module.Name == ModuleName.Formation && !IsLineupWaiting())
            RemoveFlag(ModuleName.Formation);
    }

    /// <summary>
    /// True when no given mark differs from 0, and so also for an empty list.
    /// </summary>
    static bool AreIconsOff(params ReadOnlySpan<int> slots)
    {
        foreach (var slot in slots)
            if (GlobalModel.GetUser().GetMark(slot) != 0)
                return false;
        return true;
    }
}
