namespace Sixfold;

// What the next level costs and gives, and how far it is to the next great one.
public sealed partial class FateController
{
    const string count = "[00EEEE]";

    static readonly Dictionary<string, string> gains = new() { ["1"] = "生命", ["2"] = "攻击", ["6"] = "物防", ["7"] = "法防" };

    [Child("Attribute/Shadow")] SceneObject mEvolution;
    [Child("Attribute/Shadow/Evolution2")] Label mEvolutionSteps;
    [Child("Attribute/Shadow/Evolution4")] Label mEvolutionName;
    [Child("Attribute/EquipTips")] SceneObject mBonds;
    [Child("Attribute/EquipTips/Evolution2")] Label mBondsSteps;
    [Child("Attribute/EquipTips/Evolution4")] Label mBondsName;

    public void UpdateAddAttribute()
    {
        var row = XmlModel.Get<XmlFate>(mFateLevel);
        mHint.Active = row is not null;
        mAddAttribute.Text = row is null ? allLit : FateModel.IsEvolution(row) ? "本次主角将进化" : GainOf(row);
        ShowCosts(row);
        ShowGlow();
        ShowGoal(row);
    }

    void ShowCosts(XmlFate? row)
    {
        mStarCost.Text = row is null ? "X0" : Cost(mFateValue.star, row.star_cost);
        mSilverCost.Text = row is null ? "X0" : Cost(mGlobalModel.User.silver, row.coins_cost);
    }

    static string Cost(long owned, long price) => (owned < price ? CostText.Red : "") + StringHelper.Short(price);

    void OnRicher(object? data)
    {
        // The wheel still shows the level before.
        if (mOverlay.Active)
            return;
        ShowCosts(XmlModel.Get<XmlFate>(mFateLevel));
        ShowGlow();
    }

    /// <summary>The ball in the middle shines when it can be lit.</summary>
    void ShowGlow()
    {
        if (mOverlay.Active)
            return;
        var canLight = XmlModel.Get<XmlFate>(mFateLevel) is { } row && mGlobalModel.User.silver >= row.coins_cost && mFateValue.star >= row.star_cost;
        if (canLight == mGlow.Object.Active)
            return;
        mGlow.Object.Active = canLight;
        if (canLight)
            mGlow.ResetToBeginning();
    }

    static string GainOf(XmlFate row) => string.Concat(row.fate_supply_c.Split('|').Select(static item => item.Split(','))
        .Where(static item => item is [var attribute, _, ..] && gains.ContainsKey(attribute)).Select(static item => $"{gains[item[0]]}[00FF00]+{item[1]}[-]"));

    /// <summary>The lord's stars and the bonds that open follow each other on the ladder; the next of them is named.</summary>
    void ShowGoal(XmlFate? row)
    {
        mEvolution.Active = mBonds.Active = false;
        if (row is null)
            return;
        (XmlFate? Row, bool IsEvolution, string Name)[] goals =
        [
            (mFateModel.GetEvolutionPosition(), true, "[ff6600]5星品质[-]"), (mFateModel.GetUnionEvolutionPosition(), false, "[ff6600]5星装备缘分[-]"),
            (mFateModel.GetEvolutionRedPosition(), true, ColorConfig.GetColorStr(6) + "6星品质[-]"), (mFateModel.GetUnionEvolutionRedPosition(), false, "[ff6600]6星装备缘分[-]"),
        ];
        // A ladder without one of them says nothing of those behind it.
        if (Array.Find(goals, goal => goal.Row is null || row.fate_level <= goal.Row.fate_level) is not { Row: { } next } found)
            return;
        var steps = next.fate_level - row.fate_level;
        var (place, number, name) = found.IsEvolution ? (mEvolution, mEvolutionSteps, mEvolutionName) : (mBonds, mBondsSteps, mBondsName);
        place.Active = true;
        // "Left: this time" would make no sense.
        place.Find("Evolution3")!.Active = steps > 0;
        number.Text = $"{count}{(steps > 0 ? $"{steps}" : found.IsEvolution ? "本次" : "下个")}[-]";
        name.Text = found.Name;
    }
}
