/*
 * Draws one answer of the server about a piece. Show takes the answer, reads the piece itself back
 * from GlobalModel and fills chance, pictures, progress, costs and bonuses; with no such piece
 * stored, Clear empties the page instead. The helpers share mOldEquipValue, mNewEquipValue, mLine
 * and mNeedSilver, and their order matters, since later ones read what earlier ones left, down to
 * whether a label is active. ShowCosts also runs alone when the gold box or the user's money
 * changes, so it must cope with having no piece.
 */
namespace Sixfold;

/// <summary>How the page shows a piece, its costs and its next step.</summary>
public sealed partial class ForgeEquipController
{
    /// <summary>
    /// Needs the piece to be stored before the call, because the answer gives only numbers about
    /// it. ShowChance must come before ShowPieces, which overwrites the same three tips at the end
    /// of the line, and ShowPieces before ShowBonuses, which reads mLevelUp and mNewEquipValue.
    /// </summary>
    void Show(ForgeEquipItemEvolveValue forged)
    {
        mBaseValue = forged;
        mLine = ForgeLine.Of(forged.item_id, XmlModel.GetInstance());
        // OnForged compares this level with the answer's after the model has stored the new step,
        // so the page keeps a copy of its own.
        mOldEquipValue = ModelManager.GetModel<GlobalModel>().GetEquipByTID(forged.etid) is { } stored ? ObjectHelper.Copy(stored) : null;
        if (mOldEquipValue is not { } piece)
        {
            Clear();
            return;
        }

        mModel.SelectedEquip = piece;
        ShowChance(forged.random);
        ShowPieces(piece);
        var need = mLine?.Need(piece.evolve_lv);
        // No need means no further step, which shows a full bar without numbers. The cast keeps
        // the fraction: 30 of 120 gives 0.25, where whole numbers would give 0.
        mProgressBar.Value = need is null ? 1 : (float)forged.evolve_exp / need.Value;
        mLblProgress.Text = need is null ? "" : $"{forged.evolve_exp}/{need}";
        mExplanation.Text = mLine?.Explanation ?? "";
        ShowCosts();
        ShowBonuses(piece);
    }

    void ShowChance(int random)
    {
        // The division drops the remainder and row 1 is the lowest: 57 reads row 5, and 0 to 19
        // all read row 1. Without a row the tips stay as they were.
        if (XmlModel.Get<XmlItemEvolveRandom>(Math.Max(1, random / 10)) is not { } chance)
            return;
        var text = ColorConfig.GetColorStr(chance.info_color) + chance.info;
        Say("[EE7600]锻造值满后必然升级，当前有[-]", text, "[EE7600]直接升级[-]");
        // The rising text plays only when the chance reads differently, so repeated blows within
        // one row don't replay it.
        if (mTips4.Text == text)
            return;
        mTips4.Text = text;
        mTips4.Object.Active = true;
        Grow.Begin(mTips4.Object, 0.8f, new Vector2(2), Vector2.One);
        Fade.Begin(mTips4.Object, 0.8f, 0, 1).Ended.AddOnce(() => mTips4.Object.Active = false);
    }

    void Say(string before, string chance, string after) => (mTips1.Text, mTips2.Text, mTips3.Text) = (before, chance, after);

    void ShowPieces(EquipValue piece)
    {
        mAdd.Object.Active = false;
        ShowPicture(mOldPicture, piece.item_id);
        Badge(mOldQuality, piece.evolve_lv);
        var isEnd = mLine?.Need(piece.evolve_lv) is null;
        // The piece turns when the coming step is the turning point: with LevelUpPoint 5, a piece
        // of level 4 does. The id must be set too, as a line that ends without a successor has 0
        // there.
        var isTurning = !isEnd && mLine!.LevelUpPoint == piece.evolve_lv + 1 && mLine.LevelUpEquipId != 0;
        mNewEquipValue = isEnd ? null : isTurning ? Turned(piece, mLine!.LevelUpEquipId) : ObjectHelper.Copy(piece);
        ShowPicture(mNewPicture, mNewEquipValue?.item_id ?? 0);
        Badge(mNewQuality, isEnd || isTurning ? 0 : piece.evolve_lv + 1);
        // ShowBonuses takes this label's being active as the sign that there are no bonuses to
        // list.
        mLevelUp.Object.Active = isEnd || isTurning;
        if (!isEnd)
            return;
        mLevelUp.Text = "锻造已达到上限";
        Say("[EE7600]锻造值满后必然升级，当前[-]", "[FFFFFF] 达到上限 [-]", "[EE7600]无法锻造[-]");
    }

    /// <summary>It stays washed. Of the same quality it also keeps its levels.</summary>
    EquipValue Turned(EquipValue piece, int id)
    {
        var isSame = XmlModel.Get<XmlItemArm>(id)?.quality == XmlModel.Get<XmlItemArm>(piece.item_id)?.quality;
        mLevelUp.Text = "本次锻造升级后装备将进化\n" + (isSame ? "[00FF00]装备属性[-]大幅提升" : "更高的[00FF00]基础属性[-]、[00FF00]强化成长[-]");
        // With the same quality a level 40 piece stays at 40, otherwise it starts again at 1. No
        // forging level is set, so the preview has none.
        return new() { item_id = id, num = 1, level = isSame ? piece.level : 1, property_add = piece.property_add, wash_data = piece.wash_data };
    }

    static void ShowPicture(Picture picture, int id)
    {
        // Id 0, which ShowPieces passes when nothing follows, hides the picture just as an unknown
        // template does.
        var row = id > 0 ? XmlModel.Get<XmlItemArm>(id) : null;
        picture.Object.Active = row is not null;
        picture.Image = row is null ? null : AssetManager.Instace.LoadTexture(AssetURI.GetEquipPath(row.body_img));
    }

    static void Badge(Sprite badge, int level)
    {
        badge.Object.Active = level > 0;
        badge.Picture = $"evolve_{level}";
    }

    void ShowCosts()
    {
        var level = mOldEquipValue?.evolve_lv ?? 0;
        // Open means that there is a piece and that it has a step left; otherwise the lists below
        // are empty and both prices 0.
        var isOpen = mOldEquipValue is not null && mLine?.Need(level) is not null;
        mWithGold.Object.Active = isOpen;
        var gold = isOpen ? mLine!.Gold(level) : 0;
        Write(mGold, "{daoju_05} " + gold);
        var costs = isOpen ? mLine!.Materials(level) : [];
        var kept = isOpen ? mLine!.MaterialsBesideGold(level) : [];
        // Silver is left out because it has a price tag of its own. With the gold box ticked, a
        // material is free unless it is among those that gold does not cover.
        var things = costs.Where(static cost => cost.id != MajorType.Silver)
            .Select(cost => new ForgeEquipMaterialValue { resourceValue = cost, isFree = mWithGold.IsOn && !kept.Exists(other => other.id == cost.id) }).ToArray();
        mMaterials.DataProvider = new ListCollection(things);
        mNeedSilver = ResourceValue.SumOf(costs, MajorType.Silver);
        mCostSilver.Object.Active = mNeedSilver > 0;
        // Lack of gold or of a material closes the tag; lack of silver is left to OnForge, which
        // compares it with mNeedSilver.
        mCostSilver.isClosed = (mWithGold.IsOn && GlobalModel.GetUser().gold < gold) || Array.Exists(things, static thing => !thing.isFree && !CostText.CanPay(thing.resourceValue));
        mCostSilver.Show(ResourceValue.Silver(mNeedSilver));
        // Without a piece the button stays on offer, so that a tap reaches OnForge and its request
        // to choose one.
        if (isOpen || mOldEquipValue is null)
            mForge.Offer("锻造");
        else
            mForge.Refuse(ButtonState.TopReached);
    }

    static void Write(Label label, string text)
    {
        label.Text = text;
        label.Object.Get<UIAddSpriteAtLabel>()?.Refresh();
    }

    void ShowBonuses(EquipValue piece)
    {
        var bonuses = mLevelUp.Object.Active || mLine is null ? [] : mLine.Bonuses(piece.evolve_lv);
        mUp.Active = mDown.Active = bonuses.Length > 4;
        // Two bonuses share a row, so five make three rows, the last with an empty right side.
        mAttributes.DataProvider = new ListCollection(bonuses.Chunk(2).Select(static pair => new ForgeEquipAttributeValue { leftAttribute = pair[0], rightAttribute = pair.Length > 1 ? pair[1] : "" }).ToArray());
        // Only a piece that keeps its template gets the next level and bonus in the preview; a
        // turned one stays as Turned made it.
        if (mNewEquipValue is not { } next || next.item_id != piece.item_id)
            return;
        (next.evolve_lv, next.evolve_show) = (piece.evolve_lv + 1, mLine?.Bonus(piece.evolve_lv));
    }

    /// <summary>
    /// Leaves mOldEquipValue alone: it is null already, both at the start and when Show finds no
    /// piece.
    /// </summary>
    void Clear()
    {
        foreach (var part in (SceneObject[])[mOldPicture.Object, mNewPicture.Object, mOldQuality.Object, mNewQuality.Object, mLevelUp.Object, mTips4.Object, mUp, mDown])
            part.Active = false;
        mAdd.Object.Active = true;
        mNewEquipValue = null;
        mMaterials.DataProvider = new ListCollection();
        mAttributes.DataProvider = new ListCollection();
        mCostSilver.Object.Active = false;
        Say("[EE7600]锻造值满后必然升级，当前有[-]", "[FFFFFF] 零概率 [-]", "[EE7600]直接升级[-]");
    }
}
