namespace Sixfold;

/// <summary>Named events and an end: what every model offers to screens, other models and scripts.</summary>
public interface IModel
{
    void AddObserver(string name, NotificationObserver observer);

    void RemoveObserver(string name, NotificationObserver observer);

    void RemoveObserver(string name);

    void RemoveAllObserver();

    void AddOnceObserver(string name, NotificationObserver observer);

    void RemoveOnceObserver(string name);

    bool HasObserver(string name);

    bool HasOnceObserver(string name);

    void NotifyAnObserver(string name, object? data);

    void Destroy();
}
