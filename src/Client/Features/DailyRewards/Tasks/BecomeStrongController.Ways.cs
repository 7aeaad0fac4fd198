/*
 * Turns a jump from a row into an open module. GoToElite prepares the dungeon for an achievement's
 * stage; Go(object) reads module and type from the kind of row and passes them to Go(string),
 * which stores the type with the target's model. The choice is stored before ModuleGate opens the
 * module, so that it is in place by then.
 */
namespace Sixfold;

/// <summary>Where the tasks lead.</summary>
public sealed partial class BecomeStrongController
{
    const int boxes = 2;

    /// <summary>Suggestions that are followed on other pages of the line-up than the first.</summary>
    static readonly Dictionary<int, FormationPromoteType> pages = new() { [5] = FormationPromoteType.Relive, [6] = FormationPromoteType.Equip };

    /// <summary>To the stage that the achievement waits for, or else to its first one.</summary>
    static void GoToElite(List_taskValue task)
    {
        // With limits "3|7|12", num 7 opens 7, while num 5 is not among them and opens 3; without
        // a table row it is 0.
        var stages = XmlModel.Get<XmlAchievement>(task.id)?.achievement_limit.Split('|') ?? ["0"];
        var dungeon = ModelManager.GetModel<DungeonModel>();
        (dungeon.EliteOpenID, dungeon.NodeId) = (int.Parse(stages.Contains($"{task.num}") ? $"{task.num}" : stages[0]), 0);
        ModuleGate.Open(ModuleName.Dungeon);
    }

    void Go(object? row)
    {
        switch (row)
        {
            // Has to stand before the general XmlEveryday case, which would match this row too.
            case XmlEveryday { id: boxes }:
                MoreActivityModel.Open(ModuleName.BoxActivity);
                break;
            case XmlEveryday task:
                Go(task.module_name, task.module_type);
                break;
            case XmlAchievement achievement:
                Go(achievement.module_name, achievement.module_type);
                break;
            case XmlBestrong way:
                // Ids missing from pages give the enum's zero value, which also overwrites what an
                // earlier jump left.
                ModelManager.GetModel<FormationModel>().FormationOpenType = (int)pages.GetValueOrDefault(way.id);
                // The suggestion is judged anew, and the first hero among its things is passed on;
                // there is none if it no longer applies or holds no HeroValue.
                Go(way.module_name, way.module_type, mModel.JudgeAddStrong(way.id)?.reward?.OfType<HeroValue>().FirstOrDefault());
                break;
        }
    }

    /// <param name="about">The hero for whom the player goes there.</param>
    void Go(string module, int type, HeroValue? about = null)
    {
        switch (module)
        {
            // A row without a module leads nowhere.
            case "":
                return;
            case ModuleName.Sign:
                MoreActivityModel.Open(module);
                return;
            // Becomes the bag with a fixed 1, whatever type the row gives.
            case "Treasure":
                (module, BagModel.DefaultOpen) = (ModuleName.Bag, 1);
                break;
            case ModuleName.Bag:
                BagModel.DefaultOpen = type;
                break;
            case ModuleName.Shop:
                ModelManager.GetModel<ShopModel>().ShowType = type;
                break;
            case ModuleName.Dungeon:
                ModelManager.GetModel<DungeonModel>().TabType = type;
                break;
            case ModuleName.Friend:
                FriendModel.ShowType = type;
                break;
            case ModuleName.Formation:
                FormationModel.openType = type;
                var lineup = ModelManager.GetModel<FormationModel>();
                // Without a particular hero the line-up picks the place itself.
                if (about is null)
                    lineup.OpenOnWeakest();
                else
                    lineup.FormationOpenHPos = about.hpos;
                break;
            case ModuleName.ArmyGroup:
                ArmyGroupModel.ShowType = type;
                break;
        }

        ModuleGate.Open(module);
    }
}
