/*
 * Shows one piece with its level, attributes, washing and wearer, and passes clicks on to the
 * eventHandler. Show turns the copy back into an EquipValue, because the attribute and washing
 * calculations take that type. The two attribute texts share mDttributeIndex: the left one sets it
 * and the right one reads it, so the left must be made first, from the same values.
 */
namespace Sixfold;

/// <summary>A piece in the equipment bag.</summary>
[ForScripts]
[OnTemplate("Equip/EquipItemRenderer")]
public sealed class UIEquipItemRenderer : EquipRowRenderer<CopyEquipValue>
{
    [Child("Item/New")] SceneObject mNew;
    [Child("Item/Effect")] SceneObject mEffect;
    [Child("Level/Label")] Label mLevel;
    [Child("Attribute/LLabel")] Label mLAttribute;
    [Child("Attribute/BLabel")] Label mBAttribute;
    [Child("Quality/Label")] Label mQuality;
    [Child("Qualification/Sprite")] Sprite mQualification;
    [Child("Qualification/Title")] Label mQualificationTitle;
    [Child("SetupTips")] WearerLabel mWearer;
    [Child("Growth/ButtonStrengthen")] Button mButtonStrengthen;
    [Child("Growth/ButtonRefine")] Button mButtonRefine;
    [Child("Growth/NotWorn")] SceneObject mNotWorn;
    [Child("Type")] Sprite mType;
    [Child("ForgeFlag")] Sprite mForgeQuality;
    [Child("RefineLevel")] Label mLblRefine;

    /// <summary>How many attributes the left text has passed.</summary>
    int mDttributeIndex;

    /// <summary>The first two attributes that the piece has.</summary>
    public string GetLeftAttributeString(AttributeValue value, AttributeAddValue? add)
    {
        // While the loop runs this counts the lines written; at the second line it is replaced by
        // the position reached. Amounts of 500, 0, 30 and 20 write the first and third, and leave
        // 3 here.
        mDttributeIndex = 0;
        var text = "";
        var place = 0;
        foreach (var (label, amount) in value.Labelled())
        {
            place++;
            if (amount <= 0)
                continue;
            text += Line(label, amount);
            if (++mDttributeIndex < 2)
                continue;
            mDttributeIndex = place;
            break;
        }

        return text;
    }

    /// <summary>The defences that the left text has left out.</summary>
    public string GetRightAttributeString(AttributeValue value, AttributeAddValue? add)
    {
        // Zero means that the left text found no attribute or has not been made yet.
        if (mDttributeIndex <= 0)
            return "";
        // Goes on where the left text stopped: after 500, 0, 30, 20 the index is 3 and only the 20
        // is written; after 500, 80, 30, 20 it is 2 and both 30 and 20 are. The first two places
        // are left out in any case.
        return string.Concat(value.Labelled().Index()
            .Where(entry => entry.Index >= 2 && mDttributeIndex <= entry.Index && entry.Item.Value > 0).Select(entry => Line(entry.Item.Label, entry.Item.Value)));
    }

    /// <summary>How far the piece is washed; nothing for what cannot be.</summary>
    public string GetBomAttributeString(AttributeAddValue? add, EquipValue item)
    {
        // The last condition also protects the division below from a ceiling of zero.
        if (XmlModel.Get<XmlItemArm>(item.item_id) is not { } row || row.forge_able == 0 || GetMax(row, item.level) is var most && most <= 0)
            return "";
        // A piece that is back at its first level stays washed.
        var share = Math.Min(100, (double)EquipWash.Sum(add) / most * 100);
        // The ends are kept honest: 1 of 400 is 0.25 and shows 1%, 398 of 400 is 99.5 and shows
        // 99%, so 100% appears only when the ceiling is reached. Other shares are cut to whole
        // numbers.
        return share <= 0 ? "" : $"洗练程度:{(share < 1 ? 1 : share is > 99 and < 100 ? 99 : (int)share)}%";
    }

    public int GetMax(XmlItemArm item, int lv) => EquipWash.Most(item, lv);

    public int ComputingSuccinctCeiling(string? ceiling, int level) => EquipWash.Ceiling(ceiling, level);

    public void OnClickItem() => eventHandler?.Invoke(EquipEventType.SHOW_EQUIP_ITEM, Record);

    protected override void Show(CopyEquipValue copy)
    {
        // Without a table row the cell is left as it was.
        if (XmlModel.Get<XmlItemArm>(copy.item_id) is not { } row)
            return;
        var piece = copy.GetEquipValue();
        Paint(piece);
        mEffect.Active = false;
        mNew.Active = copy.isNew;
        mQuality.Text = $"[FFFFFF]{row.quality}";
        mLevel.Text = $"Lv.{copy.level}";
        mLblRefine.Text = copy.refine > 0 ? $"+{copy.refine}" : "";
        // These attributes include what refining adds, not only template and level.
        mLAttribute.Text = "[FFFFFF]" + GetLeftAttributeString(EquipHelper.CalculateAttribute(piece), copy.property_add);
        mBAttribute.Text = "[FFFFFF]" + GetBomAttributeString(copy.property_add, piece);
        mQualification.Picture = $"qualification_{row.qualifications}";
        mQualification.UseNaturalSize();
        mQualificationTitle.Text = "[FFFFFF]品";
        mType.Picture = TypePicture(row);
        mForgeQuality.Object.Active = copy.evolve_lv > 0;
        mForgeQuality.Picture = $"forge_quality_{copy.evolve_lv}";
        // Only what somebody wears can grow.
        mButtonStrengthen.Object.Active = mButtonRefine.Object.Active = mWearer.Show(copy.hpos);
        mNotWorn.Active = copy.hpos <= 0;
    }

    public void OnStrengthen() => eventHandler?.Invoke(EquipEventType.OPEN_STRENGTHEN_WIN, Record);

    /// <summary>
    /// Sends an EquipValue, while strengthening and the click on the item send the copy; a handler
    /// must cast accordingly.
    /// </summary>
    public void OnRefine() => eventHandler?.Invoke(EquipEventType.OPEN_SUCCINCT_WIN, Record?.GetEquipValue());

    /// <summary>
    /// Halves go to the even neighbour before formatting: 2.5 becomes 2 and 3.5 becomes 4.
    /// </summary>
    static string Line(string label, float amount) => $"{label}{Math.Round((double)amount, MidpointRounding.ToEven):0}\n";
}
