using System.Reflection;

namespace Sixfold;

/// <summary>A popup of which there is one at a time, made from the template that its class stands on.</summary>
[ForScripts]
public abstract class SinglePopup<T> : UIAutoCommitBehaviour where T : SinglePopup<T>
{
    protected static T? mInstance;

    public static bool IsOpen => mInstance != null;

    /// <summary>Whether it swallows the touches beside it. Others have a blocker of their own.</summary>
    protected virtual bool IsModal => true;

    public static void Hide() => mInstance.Live()?.Close();

    public virtual void Open(SceneObject? parent = null) => PopupManager.AddPopup(Object, IsModal, true, parent);

    public void Close()
    {
        if (IsDestroyed)
            return;
        if (mInstance == this)
            mInstance = null;
        PopupManager.RemovePopup(Object);
        OnClosed();
    }

    /// <summary>What a look's own cross asks for.</summary>
    public virtual void OnClose() => Close();

    /// <summary>Last of all, since who hears of it may open the next one.</summary>
    protected virtual void OnClosed()
    {
    }

    /// <summary>The open one, or a new one; none when its template is missing.</summary>
    /// <param name="parent">Where a new one hangs; without it under all screens.</param>
    protected static T? OpenOne(SceneObject? parent = null)
    {
        if (mInstance != null)
            return mInstance;
        var template = typeof(T).GetCustomAttribute<OnTemplateAttribute>()!.Template.Split('/');
        mInstance = AssetManager.Instace.LoadAtModule(template[1], template[0])?.Make().Get<T>();
        mInstance?.Open(parent);
        return mInstance;
    }
}
