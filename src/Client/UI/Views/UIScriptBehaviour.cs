namespace Sixfold;

/// <summary>
/// A view of one piece of data. Setting <see cref="Data"/> draws it at once when the view has started, else exactly once at its start.
/// </summary>
[ForScripts]
public class UIScriptBehaviour : Component
{
    /// <summary>Set by the screen around an embedded view, to hear what the player does in it.</summary>
    public TypeEventHandler? onTrigger;

    /// <summary>After each <see cref="CommitData"/> that <see cref="Validate"/> made.</summary>
    public VoidEventHandler? onValidate;

    protected object? mData;
    protected bool mIsStart;
    protected bool mInvalidate;

    public virtual object? Data
    {
        get => mData;
        set
        {
            mData = value;
            InvalidNow();
        }
    }

    /// <summary>Views that look for their widgets here do that first and call this last.</summary>
    protected override void OnStart()
    {
        mIsStart = true;
        Validate();
    }

    public virtual void InvalidNow()
    {
        mInvalidate = true;
        if (mIsStart)
            Validate();
    }

    public virtual void Validate()
    {
        if (!mInvalidate)
            return;
        mInvalidate = false;
        CommitData();
        onValidate?.Invoke();
    }

    /// <summary>Redraws every widget from the data.</summary>
    protected virtual void CommitData()
    {
    }

    /// <summary>Calls a public method of the view by its name alone; none when there is no such method.</summary>
    public object? Call(string method) => Call(method, []);

    public object? Call(string method, object? parameter) => Call(method, [parameter]);

    public object? Call(string method, params object?[] parameters) => Helper.GetMethod(GetType(), method)?.Invoke(this, parameters);
}
