namespace Sixfold;

/// <summary>Keeps one model per class, made when first asked for. Main thread only.</summary>
[ForScripts]
public sealed class ModelManager
{
    static ModelManager? instance;

    readonly Dictionary<string, IModel> mModels = [];

    internal int Count => mModels.Count;

    public static ModelManager GetInstance() => instance ??= new ModelManager();

    public static void DisposeInstance()
    {
        instance?.Dispose();
        instance = null;
    }

    [NotForScripts]
    public static T GetModel<T>() where T : class, IModel, new()
    {
        var models = GetInstance().mModels;
        if (models.TryGetValue(typeof(T).Name, out var model))
            return (T)model;
        var made = new T();
        models[typeof(T).Name] = made;
        return made;
    }

    /// <summary>For scripts, and for models that are known by an interface only.</summary>
    public static IModel? GetModel(string name)
    {
        var models = GetInstance().mModels;
        if (models.TryGetValue(name, out var model))
            return model;
        if (ClassNames.Make<IModel>(name) is not { } made)
            return null;
        models[name] = made;
        return made;
    }

    /// <summary>The models with this interface; those that nobody has needed yet are made.</summary>
    internal static IEnumerable<T> All<T>() where T : class => ClassNames.AllOf<T>().Select(static name => (T)GetModel(name)!);

    public IModel? Get(string name) => mModels.GetValueOrDefault(name);

    public void Add(string name, IModel model)
    {
        if (!mModels.TryAdd(name, model))
            Logger.Log("已经存在的Model: " + name);
    }

    /// <summary>Forgets a model without destroying it; the next request makes a new one.</summary>
    public static void RemoveModel(string name) => GetInstance().mModels.Remove(name);

    [NotForScripts]
    public static void RemoveModel<T>() where T : class, IModel => RemoveModel(typeof(T).Name);

    public static void LuaNotifyObserver(string name, string eventName, object? data) => GetModel(name)?.NotifyAnObserver(eventName, data);

    /// <summary>Destroys all models; one that fails at it does not keep the others alive.</summary>
    public void Dispose()
    {
        foreach (var (name, model) in mModels.ToArray())
        {
            try
            {
                model.Destroy();
            }
            catch (Exception exception)
            {
                Log.Error($"Destroying {name} failed", exception);
            }
        }

        mModels.Clear();
    }
}
