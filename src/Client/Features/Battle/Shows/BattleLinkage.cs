/*
 * Draws one side's three skill slots and the dial, and plays the show of a slot that fires.
 * CommitData places the bar and mirrors it for the enemy, SetSkill fills the slots, and
 * SetProgress turns the dial. PlaySkill lights a slot and goes on to Burst, whose second ghost
 * reports the end. IsMine has to be set before CommitData and Lock, which both read it. The ids
 * and levels parsed by SetSkill are kept for the click handler, and both effects are made on first
 * use and kept for later skills.
 */
namespace Sixfold;

/// <summary>A side's linked skills during a fight, with the dial that charges them; a padlock while the player has none.</summary>
[ForScripts]
[OnTemplate("Battle/BattleLinkage")]
public sealed class BattleLinkage : UIScriptBehaviour
{
    const int slots = 3;
    /// <summary>
    /// The charge at which the dial has made its half turn.
    /// </summary>
    const float full = 200;

    /// <summary>From the side's edge of the picture to the free middle.</summary>
    const int beyondFigures = 486;

    /// <summary>
    /// Player levels for the slots, by index; CommitData compares the player's level with them.
    /// </summary>
    static readonly int[] opening = [26, 50, 75];

    [Child("Linkage")] SceneObject mLinkage;
    [Child("Linkage/Progress")] SceneObject mProgress;
    [Child("Locker")] SceneObject mLocker;

    readonly SceneObject[] mSkillCell = new SceneObject[slots];
    readonly Sprite[] mSkill = new Sprite[slots];
    readonly SceneObject[] mLight = new SceneObject[slots];
    /// <summary>
    /// "0" stands for an empty slot, so a click before SetSkill finds no skill.
    /// </summary>
    readonly string[] mId = ["0", "0", "0"];
    readonly int[] mLevel = [1, 1, 1];
    UIAnimation? mAnimation1;
    UIAnimation? mAnimation2;

    /// <summary>The side is the player's own, not one that he only watches.</summary>
    public bool IsMine { get; set; }

    /// <summary>The stage comes forward again.</summary>
    public Action? onReset;

    protected override void OnCreated()
    {
        for (var i = 0; i < slots; i++)
        {
            // Template names count from 1 and the arrays from 0: Skill1 is slot 0.
            var cell = mSkillCell[i] = Object.Find($"Linkage/Skill{i + 1}")!;
            mSkill[i] = cell.Find<Sprite>("Icon")!;
            mLight[i] = cell.Find("Sprite")!;
            cell.Clicked.Add(OnClickSkill);
        }

        mLocker.Clicked.Add(_ => ModuleGate.IsOpen(ModuleName.Linkage));
    }

    protected override void CommitData()
    {
        var isEnemy = mData is BattleDirection.Enemy;
        Object.Position = isEnemy ? new Vector2(-320, -beyondFigures) : new Vector2(320, beyondFigures);
        Object.Scale = new Vector2(isEnemy ? -1 : 1, 1);
        // Slot 0 is left out, so it gets no padlock here.
        for (var i = 1; i < slots; i++)
        {
            // Texts stay readable in the mirrored bar.
            mSkillCell[i].Find("Label")?.Scale = Object.Scale;
            var level = GlobalModel.GetUser().level;
            // At level 30 slots 1 and 2 are locked, at 60 only slot 2, from 75 neither. Below 26
            // nothing is marked here.
            if (IsMine && level >= opening[0] && level < opening[i])
                SetCell(mSkillCell[i], true);
        }
    }

    /// <summary>Each is "id|level", or "0" for an empty slot.</summary>
    public void SetSkill(string id1, string id2, string id3, bool locker)
    {
        var texts = new[] { id1, id2, id3 };
        for (var i = 0; i < slots; i++)
        {
            var parts = texts[i].Split('|');
            mId[i] = parts[0];
            // A text without a readable level, such as "0", leaves the slot's level as it was.
            if (parts.Length > 1 && int.TryParse(parts[1], out var level))
                mLevel[i] = level;
            // Zero and anything that isn't a number count as empty, without a lookup.
            var row = int.TryParse(mId[i], out var id) && id != 0 ? XmlModel.Get<XmlLinkage>(id) : null;
            mSkill[i].Object.Active = row is not null;
            if (row is not null)
                mSkill[i].Picture = row.icon_1;
            else if (i > 0 && locker)
                SetCell(mSkillCell[i], true);
        }
    }

    /// <summary>
    /// Padlock and label switch together. OnClickSkill reads the label to tell whether a slot is
    /// locked, so the two must not part.
    /// </summary>
    public void SetCell(SceneObject cell, bool locker)
    {
        cell.Find("Locker")?.Active = locker;
        cell.Find("Label")?.Active = locker;
    }

    /// <summary>Half a turn for the whole charge.</summary>
    public void SetProgress(int value)
    {
        // An empty charge also puts out the lights and effects and calls onReset.
        if (value == 0)
            ResetSkill();
        // 0 gives -180 degrees, 100 gives -270 and 200 gives -360.
        mProgress.Turn = value / full * -180 - 180;
    }

    public void ResetSkill()
    {
        foreach (var light in mLight)
            light.Active = false;
        mAnimation1.Live()?.Object.Active = false;
        mAnimation2.Live()?.Object.Active = false;
        onReset?.Invoke();
    }

    /// <summary>Nothing is linked. The padlock tells the player from when on it could be.</summary>
    public void Lock()
    {
        mLinkage.Active = false;
        mLocker.Active = IsMine && !ModuleGate.IsReached(ModuleName.Linkage);
    }

    /// <summary>Lights the skill's slot up, until its picture bursts.</summary>
    public void PlaySkill(float speed, int index, Action? onFinish)
    {
        // 1 and 2 become slots 0 and 1; any other index falls to slot 2.
        var slot = index is 1 or 2 ? index - 1 : 2;
        mLight[slot].Active = true;
        if (mAnimation1 == null)
        {
            mAnimation1 = BattleEffects.Make("140510", mLinkage);
            mAnimation1?.Object.Position = new Vector2(-140, 14);
        }

        // Without an effect of at least two pictures the burst comes at once, so onFinish is still
        // reached.
        if (mAnimation1 is not { SpriteNames.Count: > 1 } light)
        {
            Burst(speed, slot, onFinish);
            return;
        }

        // Twelve pictures a second at speed 1, eighteen at 1.5; fractions are cut off.
        light.framerate = (int)(speed * 12);
        // The effect has to outlive its run, because the next skill plays it again.
        light.loop = light.destroyOnFinish = false;
        light.onFinished = () =>
        {
            light.Object.Active = false;
            Burst(speed, slot, onFinish);
        };
        light.ShowAnew();
    }

    void Burst(float speed, int slot, Action? onFinish)
    {
        var icon = mSkill[slot];
        if (mAnimation2 == null)
            mAnimation2 = BattleEffects.Make("140511", icon.Object);
        if (mAnimation2 is { } glow)
        {
            // One glow serves all slots, so it moves to the slot that bursts now.
            glow.Object.Parent = icon.Object;
            glow.Object.Active = true;
            glow.Object.Turn = 0;
            glow.Object.Position = new Vector2(-10, 2);
            glow.destroyOnFinish = false;
            glow.ResetToBeginning();
        }

        Ghost(speed, icon, 1, 0.3f, 0, null);
        // This ghost starts growing 0.3 later and ends last, at 0.8 / speed, so it carries
        // onFinish.
        Ghost(speed, icon, 2, 0.2f, 0.3f, onFinish);
    }

    static void Ghost(float speed, Sprite icon, int above, float alpha, float delay, Action? then)
    {
        // A sibling of the icon at the same place, so its growth leaves the icon itself alone.
        var ghost = new SceneObject("Ghost", icon.Object.Parent) { Position = icon.Object.Position };
        var sprite = ghost.Add<Sprite>();
        (sprite.Atlas, sprite.Picture, sprite.Size, sprite.Depth) = (icon.Atlas, icon.Picture, icon.Size, icon.Depth + above);
        Fade.Begin(ghost, 0.5f / speed, alpha).Ease = Easing.Out;
        var grow = Grow.Begin(ghost, 0.5f / speed, new Vector2(1.6f));
        (grow.Delay, grow.Ease) = (delay / speed, Easing.Out);
        grow.Ended.AddOnce(() =>
        {
            ghost.Destroy();
            then?.Invoke();
        });
    }

    void OnClickSkill(SceneObject cell)
    {
        var slot = Array.IndexOf(mSkillCell, cell);
        var isLocked = slot > 0 && cell.Find("Label") is { Active: true };
        _ = int.TryParse(mId[slot], out var id);
        // Only slots 1 and 2 answer with the notice when empty. Slot 0 opens the popup even with
        // id 0, and a locked slot does nothing.
        if (slot > 0 && !isLocked && id == 0)
            LabelAlert.Show("未装备连锁技");
        else if (!isLocked)
            LinkageSettingPopup.Show(PopupManager.Root, id, slot + 1, mLevel[slot]);
    }
}
