namespace Sixfold.Engine;

/// <summary>Keeps secrets for this user only; they are never among the preferences and never logged.</summary>
public interface ICredentials
{
    string? Read(string name);

    void Write(string name, string? secret);
}
