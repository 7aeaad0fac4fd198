namespace Sixfold;

/// <summary>Hears one named event of a model.</summary>
[ForScripts]
public delegate void NotificationObserver(object? data);

/// <summary>Something happened in a cell, screen or popup: what it was, and with which data.</summary>
[ForScripts]
public delegate void TypeEventHandler(string type, object? data);

/// <summary>The same from one of several senders.</summary>
[ForScripts]
public delegate void DataTypeEventHandler(string type, object? sender, object? data);

[ForScripts]
public delegate void VoidEventHandler();

/// <summary>A popup was closed: 1 for yes, 2 for no.</summary>
[ForScripts]
public delegate void CloseEventHandler(int detail);

[ForScripts]
public delegate void EventHandler(object? sender);

/// <summary>Called every frame with its length in seconds.</summary>
[ForScripts]
public delegate void UpdateHandler(float deltaTime);

/// <summary>A list changed: the value concerned.</summary>
[ForScripts]
public delegate void DataChangeHandler(object? data);
