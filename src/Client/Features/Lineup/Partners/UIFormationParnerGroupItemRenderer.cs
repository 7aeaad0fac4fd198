namespace Sixfold;

/// <summary>One hero and up to three of his bonds, each with the heroes it asks for.</summary>
[ForScripts]
public sealed class UIFormationParnerGroupItemRenderer : Cell<FormationPartnerItemValue>
{
    const int mostHeads = 5;

    public HeroHead head;
    public Label heroName;
    public Label awakeLevel;
    public Label unionCount;

    // Top, bottom, middle: two bonds take the outer places.
    public SceneObject group1;
    public SceneObject group2;
    public SceneObject group3;

    [Child("Line")] Sprite mLine;
    [Child("NoPartner")] Label mNoPartner;

    BondGroup[] mGroups = [];

    /// <summary>How the groups stand for so many bonds: the group, its height, and its thread from above.</summary>
    static readonly (int Group, float Y, int Thread)[][] places =
    [
        [],
        [(0, -145, 1)],
        [(0, -60, 1), (2, -230, 2)],
        [(0, 0, 1), (2, -290, 3), (1, -145, 2)],
    ];

    /// <summary>The threads reach so far down for so many bonds.</summary>
    static readonly int[] threads = [0, 330, 340, 435];

    protected override void OnStart()
    {
        mNoPartner.Text = "该武将没有小武将缘分";
        var template = AssetManager.Instace.LoadAtModule("FormationPartnerHeadGridItemRenderer", ModuleName.Formation)!;
        mGroups = [.. new[] { group1, group2, group3 }.Select((place, i) => new BondGroup(place, template, mostHeads, mLine.Object.Find<Sprite>($"Line{i + 1}")!))];
        base.OnStart();
    }

    protected override void Show(FormationPartnerItemValue bonds)
    {
        if (bonds.hero is not { } hero)
            return;
        var template = XmlModel.Get<XmlHero>(hero.hero_id);
        head.Show(template);
        heroName.WriteName(HeroHead.NameOf(hero, template), template?.quality ?? 0);
        awakeLevel.Text = $"+{hero.relive_level}";
        unionCount.Text = $"{ColorConfig.GreenString}({bonds.nowAcitveUnions}/{bonds.maxUnion})[-]";
        ShowGroups(bonds);
    }

    void ShowGroups(FormationPartnerItemValue bonds)
    {
        foreach (var group in mGroups)
            group.Hide();
        var count = Math.Min(bonds.parnerHeadItemData.Count, places.Length - 1);
        var ids = bonds.unions.Split('|');
        mNoPartner.Object.Active = count == 0;
        mLine.Object.Active = count > 0;
        mLine.Picture = count switch { 1 => "line-one", 2 => "line-two", _ => "line-three" };
        mLine.Size = mLine.Size with { Y = threads[count] };
        for (var i = 0; i < count; i++)
        {
            var (group, y, thread) = places[count][i];
            mGroups[group].Show(bonds.parnerHeadItemData[i], i < ids.Length ? BondText.Of(ids[i]) : "", y, mLine, thread);
        }
    }
}
