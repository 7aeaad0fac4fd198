namespace Sixfold.Engine;

/// <summary>
/// The base of component classes written as a script table. Its functions created, start, shown, frame, late, hidden, click
/// and destroyed are the steps of the component; each gets the component's own table, in which "component" is this object.
/// </summary>
[ForScripts]
public abstract class ScriptComponent : Component
{
    ScriptTable? steps;
    ScriptTable? self;
    Action<ScriptTable, float>? frame;
    Action<ScriptTable, float>? late;

    /// <summary>What the script keeps about this component.</summary>
    public ScriptTable? Table => self;

    protected internal override bool AnswersClicks => steps?.Get<ScriptFunction>("click") is not null;

    protected internal override void OnCreated()
    {
        if (ScriptComponents.ClassOf(GetType()) is not { IsVoid: false } table)
            return;
        steps = table;
        self = table.NewChild();
        self["component"] = this;
        frame = table.Get<ScriptFunction>("frame")?.As<Action<ScriptTable, float>>();
        late = table.Get<ScriptFunction>("late")?.As<Action<ScriptTable, float>>();
        Do("created");
    }

    protected internal override void OnStart() => Do("start");

    protected internal override void OnShown() => Do("shown");

    protected internal override void OnFrame(float elapsed) => frame?.Invoke(self!, elapsed);

    protected internal override void OnLate(float elapsed) => late?.Invoke(self!, elapsed);

    protected internal override void OnHidden() => Do("hidden");

    protected internal override void OnClick() => Do("click");

    protected internal override void OnDestroyed() => Do("destroyed");

    void Do(string step) => steps?.Get<ScriptFunction>(step)?.Call(self);
}
