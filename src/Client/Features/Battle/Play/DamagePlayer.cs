namespace Sixfold;

/// <summary>Shows what happens to cards: when each blow lands, its number, and the words beside it.</summary>
sealed class DamagePlayer(FightController screen)
{
    /// <summary>Raised words stand so far above the figure's middle.</summary>
    const float raised = 80;

    /// <summary>Several numbers of one blow lie side by side.</summary>
    const int scatter = 20;

    /// <summary>A figure that is hit again and again is pushed back no farther.</summary>
    const float near = 50;

    Playback Playback => screen.Playback;

    float Speed => screen.Speed;

    /// <summary>All changes of a course, if its cell names this stage and point.</summary>
    public void ShowGroupDamage(BattleCourseValue value, XmlSkillCell cell, int timing, int point)
    {
        if (!IsDue(cell, timing, point))
            return;
        var last = 0f;
        foreach (var change in value.be_killer_update!)
            last = Show(change, cell);
        foreach (var change in value.killer_update!)
            Show(change, cell);
        if (SkillText.Fields(cell.damage_type).Word(2) != "1")
            return;
        var total = value.be_killer_update.Sum(static change => Math.Max(0, change.killNum));
        Playback.Land(last + 0.2f, () => ShowGlobalDamageNumber(total, screen.IsOwner(value.targetId) ? BattleDirection.Owner : BattleDirection.Enemy));
    }

    public void ShowSingleDamage(BattleActionValue change, XmlSkillCell cell, int timing, int point)
    {
        if (IsDue(cell, timing, point))
            Show(change, cell);
    }

    /// <summary>One blow on one card.</summary>
    /// <param name="change">What the record says of it.</param>
    /// <param name="number">HP lost by this blow; healing is below 0.</param>
    /// <param name="cell">Of the skill; none for a plain blow.</param>
    /// <param name="checkDie">The card may die of it.</param>
    /// <param name="random">One of several, whose numbers are scattered.</param>
    /// <param name="times">How many are still to come.</param>
    public void ParseDamage(BattleActionValue change, long number, XmlSkillCell? cell, bool checkDie, bool random, int times)
    {
        Playback.Settle(change);
        if (screen.GetCard(change) is not { } card)
            return;
        var place = screen.PositionOf(card);
        var isHealing = change.action == BattleAction.IncreaseHP;
        if (change.action is not (BattleAction.IncreaseRage or BattleAction.AddBuff) && change.isBi != "Y")
        {
            var shift = random ? new Vector2(Services.Random.Next(-scatter, scatter + 1), Services.Random.Next(-scatter, scatter + 1)) : Vector2.Zero;
            screen.ShowDamageNumber(place + shift, number, isHealing ? '+' : '-');
            if (!isHealing && random)
                card.InjureMore(times, Speed);
            else if (!isHealing)
                card.InjureOnce(Speed);
        }

        card.ChangeRage(change.rageCur);
        card.ChangeHP(number, Speed, checkDie && change.isDie == "Y");
        ShowWords(change, card, place);
        ParseBuffEffect(cell, place);
    }

    /// <summary>What else happened: struck back, critical, dodged, blocked.</summary>
    public void ShowWords(BattleActionValue change, UIBattleHalfBodyRender card, Vector2 place)
    {
        if (change.isFan == "Y")
            ShowText(place, "fightback", false, 1);
        if (change.isBao == "Y")
            ShowText(place, "critical", true, 1);
        if (change.isBi == "Y")
        {
            ShowText(place, "dodge", false, 1);
            card.Dodge(Speed);
        }

        if (change.isDang != "Y")
            return;
        ShowText(place, "block", true, 1);
        if (screen.CreateAnimation("130121") is not { } shield)
            return;
        shield.Object.Position = place;
        screen.Effects.PlayOnce(shield, null);
    }

    /// <summary>A word as a picture. What each blow of a series says stands there once.</summary>
    public void ShowText(Vector2 position, string name, bool offset, float scale)
    {
        var place = offset ? position + new Vector2(0, raised * screen.Size) : position;
        var word = screen.Object.Children.FirstOrDefault(said => said.Name == name && Vector2.Distance(said.Position, place) < near) ?? MakeWord(name, place, scale);
        word?.Get<UIBattleTextRenderer>()?.StartTween(Speed);
    }

    public void ShowLabel(Vector2 position, string text)
    {
        if (screen.Make("BattleLabelRenderer", screen.Object) is not { } label)
            return;
        label.Name = text;
        label.Position = position + new Vector2(0, raised);
        var renderer = label.Get<UIBattleLabelRenderer>();
        renderer?.SetText(text);
        renderer?.StartTween();
    }

    /// <summary>The word that a skill leaves on whom it touches.</summary>
    public void ParseBuffEffect(XmlSkillCell? cell, Vector2 position)
    {
        var fields = SkillText.Fields(cell?.buf_effect);
        if (fields.Length >= 5)
            ShowText(position + fields.Place(2), fields[4], false, 1.5f);
    }

    SceneObject? MakeWord(string name, Vector2 place, float scale)
    {
        var word = screen.Make("BattleTextRenderer", screen.Object);
        word?.Name = name;
        word?.Scale = new Vector2(scale * screen.Size);
        word?.Position = place;
        word?.Get<UIBattleTextRenderer>()?.SetText(name);
        return word;
    }

    void ShowGlobalDamageNumber(long number, BattleDirection side)
    {
        if (screen.Make("BattleGlobalDamageRenderer", screen.effectTransform) is not { } banner)
            return;
        banner.Position = side == BattleDirection.Enemy ? screen.sceneController.GetTopCenterPosition() : screen.sceneController.GetBottomCenerPosition();
        banner.Get<UIBattleGlobalDamageRenderer>()?.SetNumber(number, Speed);
    }

    static bool IsDue(XmlSkillCell cell, int timing, int point) =>
        SkillText.Fields(cell.damage_time) is [var stage, var moment, _, ..] && stage == $"{timing}" && moment == $"{point}";

    /// <summary>Sends the blows of one change on their way; returns when the last one lands.</summary>
    float Show(BattleActionValue change, XmlSkillCell cell)
    {
        var (time, type) = (SkillText.Fields(cell.damage_time), SkillText.Fields(cell.damage_type));
        var blows = type.Word(0) switch
        {
            "1" => 1,
            "2" => type.Whole(1),
            _ => 0,
        };
        if (blows < 1)
            return 0;
        if (time.Length < blows + 2)
        {
            Logger.Log("Damage Time配置错误!! skillID:" + cell.id);
            return 0;
        }

        Playback.Settle(change);
        var isSeries = type[0] == "2";
        // Rounded up, so several blows may take a little more than the whole.
        var number = isSeries ? change.killNum / blows + (change.killNum % blows > 0 ? 1 : 0) : change.killNum;
        var left = blows;
        var delay = 0f;
        for (var i = 0; i < blows; i++)
        {
            delay = time.Number(i + 2) * FightController.FRAME_TIME / Speed;
            Playback.Land(delay, () =>
            {
                left--;
                ParseDamage(change, number, cell, left == 0, isSeries, left);
            });
        }

        return delay;
    }
}
