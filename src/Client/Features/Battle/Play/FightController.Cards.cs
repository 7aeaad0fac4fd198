/*
 * Keeps the cards of both sides by slot and brings them on, moves them and takes them off the
 * stage. CreateCard fills the slot arrays. RelateCard, run for both sides when a record starts and
 * mAllCards has been cleared, makes the cards still missing, sets their figures and enters them
 * under the keys by which GetCard finds them for each step. Between waves SetMoveAnimate strips
 * own cards for the walk and RebirthOwnerCard raises the fallen. RemoveCard leaves its entry in
 * the array, so check Live() before using a card from there.
 */
namespace Sixfold;

public abstract partial class FightController
{
    /// <summary>
    /// Positions count from 1 to 6 in two rows of three, so the arrays below have one entry more
    /// and entry 0 stays empty.
    /// </summary>
    protected const int Slots = 6;

    readonly UIBattleHalfBodyRender?[] mOwnerCards = new UIBattleHalfBodyRender?[Slots + 1];
    readonly UIBattleHalfBodyRender?[] mEnemyCards = new UIBattleHalfBodyRender?[Slots + 1];

    /// <summary>Cards of the present record, as its steps name them.</summary>
    readonly Dictionary<string, UIBattleHalfBodyRender> mAllCards = [];

    /// <summary>Those that the present record names and doesn't have.</summary>
    readonly HashSet<string> mMissed = [];

    /// <summary>How far figures stand from their slots, towards the middle.</summary>
    protected virtual float HeroOffset => 80;

    protected virtual float BossOffset => 100;

    /// <summary>From a slot to the feet, for foes who appear with an effect.</summary>
    protected virtual float AppearOffset => 40;

    /// <summary>
    /// Depth of the rearmost card; DepthOf adds 0 to 3 to it.
    /// </summary>
    protected virtual int LowestCard => 70;

    protected virtual string HeroTemplate => "BattleHeroBodyRender";

    /// <summary>How a step of the record names a card.</summary>
    internal static string Key(string? server, string? user, int hero) => $"{server}-{user}-{hero}";

    /// <summary>None, and a complaint, when the record names a card that it doesn't have.</summary>
    internal UIBattleHalfBodyRender? GetCard(string key)
    {
        if (mAllCards.GetValueOrDefault(key).Live() is { } card)
            return card;
        // Each step may name it again.
        if (mMissed.Add(key))
            Alert.Show("战斗数据出错!!\n 找不到卡牌TID: " + key, "提示");
        return null;
    }

    internal UIBattleHalfBodyRender? GetCard(BattleActionValue change) => GetCard(Key(change.serverid, change.userid, change.hero_id));

    /// <summary>Whoever acts in a step.</summary>
    internal UIBattleHalfBodyRender? GetCard(BattleCourseValue course) => GetCard(Key(course.operServerid, course.operId, course.hero_id_att));

    /// <summary>
    /// Measured against the controller's own object, because the cards of the two sides hang on
    /// different parents.
    /// </summary>
    internal Vector2 PositionOf(UIBattleHalfBodyRender card) => card.GetPosition(Object);

    /// <summary>
    /// Goes through the side in slot order while it is enumerated; empty slots and cards no longer
    /// live drop out.
    /// </summary>
    protected IEnumerable<UIBattleHalfBodyRender> CardsOf(BattleDirection side) => Side(side).Select(static card => card.Live()).OfType<UIBattleHalfBodyRender>();

    /// <param name="army">Who it is.</param>
    /// <param name="dir">On which side.</param>
    /// <param name="effect">How it appears: 0 is simply there, 1 falls from above, 2 fades in, 3 lands with a jolt.</param>
    /// <param name="nickname">Instead of the hero's name.</param>
    public void CreateCard(BattleArmyValue? army, BattleDirection dir, int effect = 0, string nickname = "")
    {
        // Null, or a position outside 1 to 6, makes no card, and the caller isn't told.
        if (army is not { pos: >= 1 and <= Slots })
            return;
        var isEnemy = dir == BattleDirection.Enemy;
        var template = army.isBoss ? "BattleBossBodyRender" : HeroTemplate;
        if (MakeCard(template, isEnemy ? enemyTransform : ownerTransform)?.Get<UIBattleHalfBodyRender>() is not { } card)
            return;
        // With the default hero offset an own figure moves by +80 and a foe by -80, as the middle
        // lies in opposite directions for them.
        card.root.Position = new Vector2(0, (army.isBoss ? BossOffset : HeroOffset) * (isEnemy ? -1 : 1));
        card.Direction = dir;
        card.SetHero(army);
        card.Ghost = Model.Ghostable;
        // The bar stays hidden until RelateCard has health from a record to fill it.
        card.SetHPActive(false);
        card.SetPosition(isEnemy ? sceneController.GetTopCardPosition(army.pos, Model.WaveIndex) : sceneController.GetBottomCardPosition(army.pos));
        card.Depth = DepthOf(army.pos, dir);
        Side(dir)[army.pos] = card;
        // In these four types an own card takes its awaken level from the player's lineup,
        // provided the hero is found there.
        if (!isEnemy && Model.Type is BattleType.Dungeon or BattleType.Elite or BattleType.Activity or BattleType.Money
            && ModelManager.GetModel<GlobalModel>().GetLineupHeroByID(army.hero_id) is { } hero)
            card.SetAwakenLevel(army.hero_id, hero.awaken_lv);
        if (nickname.Length > 0)
            card.SetName(nickname);
        Appear(card, effect);
    }

    public void CreateListCard(List<BattleArmyValue>? armys, BattleDirection dir)
    {
        foreach (var army in armys ?? [])
            CreateCard(army, dir);
    }

    /// <summary>Smoke rises, and he stands there.</summary>
    public void CreateEffectCard(BattleArmyValue? army, BattleDirection dir, string nickname = "")
    {
        if (army is null)
            return;
        // The card is made by the event set at 1 below, so smoke with fewer than two pictures
        // isn't used and the card just fades in.
        if (CreateAnimation("130078") is not { SpriteNames.Count: > 1 } smoke)
        {
            CreateCard(army, dir, 2, nickname);
            return;
        }

        var (side, feet) = dir == BattleDirection.Enemy
            ? (enemyTransform, sceneController.GetTopCardPosition(army.pos, Model.WaveIndex) - new Vector2(0, AppearOffset))
            : (ownerTransform, sceneController.GetBottomCardPosition(army.pos) + new Vector2(0, HeroOffset));
        // Slot places are relative to the side's own object while the smoke hangs on the effect
        // layer, so the point has to be converted.
        smoke.Object.Position = side.PointIn(effectTransform, feet);
        // Replaces the rate that CreateAnimation derived from the fight's speed, so the smoke
        // keeps one pace at every speed.
        smoke.framerate = 10;
        smoke.loop = false;
        smoke.destroyOnFinish = true;
        smoke.AddEvent(1, () => CreateCard(army, dir, 2, nickname));
        smoke.Play();
    }

    public void CreateListEffectCard(List<BattleArmyValue>? armys, BattleDirection dir)
    {
        foreach (var army in armys ?? [])
            CreateEffectCard(army, dir);
    }

    /// <summary>Ties the cards of a record to those on the field.</summary>
    public void RelateCard(BattleCardValue[]? cards, BattleDirection dir)
    {
        var user = (dir == BattleDirection.Enemy ? Model.EnemyUser : Model.OwnerUser) ?? new BattleUserValue();
        var related = new List<UIBattleHalfBodyRender>();
        foreach (var value in cards ?? [])
        {
            // CreateCard may refuse, for instance at position 7; the lookup after it then finds
            // nothing and this value is skipped.
            if (Side(dir).ElementAtOrDefault(value.pos) == null)
                CreateCard(FightModel.ToArmy(value), dir);
            if (Side(dir).ElementAtOrDefault(value.pos).Live() is not { } card)
                continue;
            card.SetRage(value.rage);
            card.SetMaxHP(value.maxHp);
            card.SetHP(value.hp);
            card.SetHPRemain(value.remain_hp);
            card.SetHPActive(true);
            card.SetStatus(false);
            card.SetFaction(value.race_type);
            // Only the first card tied on a side can bear the player's nickname, and not if its
            // user id contains a dash; a missing id counts as having none.
            if (related.Count == 0 && value.userid?.Contains('-') != true)
                card.SetName(user.nickName);
            related.Add(card);
            // The key takes server and user from the side, not from the card's value, and must
            // match the ids that the steps carry. If a hero id occurs twice on a side, the first
            // card keeps the key.
            mAllCards.TryAdd(Key(user.serverid, user.userid, value.hero_id), card);
        }

        if (dir == BattleDirection.Enemy)
            DealDrops(related);
    }

    /// <summary>Whoever has fallen rises for the next wave.</summary>
    public bool RebirthOwnerCard()
    {
        // True only if a dead card rises, for which OnCheckStart then waits; a card newly made for
        // an empty slot causes no delay.
        var hasRisen = false;
        foreach (var army in Model.GetOwnerArmy() ?? [])
        {
            if (mOwnerCards.ElementAtOrDefault(army.pos).Live() is not { } card)
            {
                CreateCard(army, BattleDirection.Owner);
            }
            else if (card.Dead)
            {
                card.Rebirth(Speed);
                hasRisen = true;
            }
        }

        return hasRisen;
    }

    public void RemoveCard(int pos, BattleDirection dir)
    {
        // The fade takes half a second whatever the speed, and only its end destroys the object.
        // An empty slot is passed over.
        if (Side(dir).ElementAtOrDefault(pos).Live() is { } card)
            Fade.Begin(card.Object, 0.5f, 0).Ended.AddOnce(card.Object.Destroy);
    }

    public void RemoveAllEnemy()
    {
        for (var pos = 1; pos <= Slots; pos++)
            RemoveCard(pos, BattleDirection.Enemy);
    }

    /// <summary>
    /// Spares the card at one position; a number outside 1 to 6 spares none.
    /// </summary>
    public void RemoveAllOwner(int withoutPos)
    {
        for (var pos = 1; pos <= Slots; pos++)
            if (pos != withoutPos)
                RemoveCard(pos, BattleDirection.Owner);
    }

    /// <summary>Own figures walk while the scene scrolls.</summary>
    protected void SetMoveAnimate(bool enable)
    {
        foreach (var card in CardsOf(BattleDirection.Owner))
        {
            if (!enable)
            {
                card.EndWalk();
                continue;
            }

            card.StartWalk(Speed);
            // Ending the walk doesn't bring these back: RelateCard sets health and rage anew from
            // the next record.
            card.SetHPActive(false);
            card.SetRage(0);
            card.RemoveAllBuff();
        }
    }

    protected void SetMoveAnimateSpeed()
    {
        // StartWalk was given the speed of its moment, so a change during the walk has to be
        // handed on to each card.
        foreach (var card in CardsOf(BattleDirection.Owner))
            card.SetWalkSpeed(Speed);
    }

    /// <summary>Middle columns lie in front, and so does the row nearer to the onlooker.</summary>
    protected int DepthOf(int pos, BattleDirection dir)
    {
        // Positions 1 to 3 are row 0, 4 to 6 row 1. With 70 as the lowest, own position 5 gets 70
        // + 2 + 1 = 73, while a foe at 5 gets 70 + 0 + 1 = 71 and one at 2 gets 73.
        var row = (pos - 1) / 3;
        return LowestCard + (dir == BattleDirection.Owner ? 2 * row : 2 - 2 * row) + (pos is 2 or 5 ? 1 : 0);
    }

    protected virtual SceneObject? MakeCard(string template, SceneObject parent) => Make(template, parent);

    UIBattleHalfBodyRender?[] Side(BattleDirection dir) => dir == BattleDirection.Enemy ? mEnemyCards : mOwnerCards;

    void Appear(UIBattleHalfBodyRender card, int effect)
    {
        // Any other number, 0 included, leaves the card standing as it was made.
        switch (effect)
        {
            case 1:
                // Raised above the others for the fall; the callback gives the card its own depth
                // back before the stage shakes.
                card.BeTopDepth();
                card.FallShow(() =>
                {
                    card.ResetDepth();
                    Shake(0.2f);
                });
                break;
            case 2:
                card.FadeShow();
                break;
            case 3:
                card.ShakerShow(() => Shake(0.2f));
                break;
        }
    }

    /// <summary>One after the other, until all are dealt.</summary>
    void DealDrops(List<UIBattleHalfBodyRender> cards)
    {
        var drops = Model.GetDropout();
        for (var i = 0; i < cards.Count; i++)
        {
            // Drop number modulo card count picks the card: of five drops for two cards, the first
            // gets 0, 2 and 4, the second 1 and 3. Without cards the loop never runs, so nothing
            // is divided by zero.
            var share = drops.Where((_, index) => index % cards.Count == i).ToList();
            if (share.Count == 0)
                continue;
            cards[i].SetDropoutCtrl(rewardController);
            cards[i].SetDropoutItem(share);
        }
    }
}
