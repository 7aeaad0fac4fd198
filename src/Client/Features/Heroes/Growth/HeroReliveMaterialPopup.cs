/*
 * Lists what each life of one hero costs. Show makes a new popup on every call and gives it the
 * hero's id as Data; CommitData turns the cost table into one entry per life for the layout.
 */
namespace Sixfold;

/// <summary>All lives of a hero, each with what it asks for. Several can be open.</summary>
[ForScripts]
[OnTemplate("Controls/HeroReliveMaterialPopup")]
public sealed class HeroReliveMaterialPopup : UIScriptBehaviour
{
    [Child("ScrollView/Layout")] UIListLayoutVertical mLayout;

    public static void Show(int heroID)
    {
        if (PopupManager.Root is { } root && AssetManager.Instace.LoadAtControls("HeroReliveMaterialPopup") is { } template)
            template.Make(root).Get<HeroReliveMaterialPopup>()!.Data = heroID;
    }

    protected override void CommitData()
    {
        if (Data is not int id || XmlModel.Get<XmlHero>(id) is not { } row || XmlModel.Get<XmlAwakeLevelUp>(row.awake_consume) is not { } costs)
            return;
        var steps = new ListCollection();
        // Entry i belongs to life i + 1, and lives with a level limit of 0 are left out. If the
        // other two columns are shorter, ElementAtOrDefault fills in a default instead of failing.
        for (var i = 0; i < Math.Min(Config.Relive, costs.level_limit_lv.Length); i++)
            if (costs.level_limit_lv[i] > 0)
                steps.Add(new ASObject { ["level"] = i + 1, ["cost"] = costs.spend_resouce_lv.ElementAtOrDefault(i), ["self"] = costs.spend_oneself_lv.ElementAtOrDefault(i), ["own"] = row });
        mLayout.DataProvider = steps;
    }

    public void OnClose() => Object.Destroy();
}
