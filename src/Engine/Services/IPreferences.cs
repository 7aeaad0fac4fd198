namespace Sixfold.Engine;

/// <summary>Small values that outlive the process.</summary>
public interface IPreferences
{
    bool Has(string key);

    int GetInt(string key, int otherwise = 0);

    float GetFloat(string key, float otherwise = 0);

    string GetText(string key, string otherwise = "");

    void Set(string key, int value);

    void Set(string key, float value);

    void Set(string key, string value);

    /// <summary>Writes now what has changed; otherwise that happens a moment later.</summary>
    void Save();
}
