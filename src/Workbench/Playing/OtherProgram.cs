using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Sixfold.Workbench.Playing;

/// <summary>Another program of this project in a process of its own, which ends with its input and so never outlives this one.</summary>
sealed class OtherProgram : IDisposable
{
    readonly Process process;

    OtherProgram(Process process) => this.process = process;

    public static OtherProgram Start(string project, params string[] arguments)
    {
        // Wherever it was installed: nobody has to have it on his path.
        var dotnet = Path.Combine(RuntimeEnvironment.GetRuntimeDirectory(), "../../..", OperatingSystem.IsWindows() ? "dotnet.exe" : "dotnet");
        var start = new ProcessStartInfo(Path.GetFullPath(dotnet), [Path.Combine(AppContext.BaseDirectory, $"Sixfold.{project}.dll"), .. arguments])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            StandardOutputEncoding = System.Text.Encoding.UTF8,
        };
        start.Environment["SIXFOLD_BUILD_SETTINGS"] = Path.Combine(Project.Build, "program/build.json");
        return new OtherProgram(Process.Start(start)!);
    }

    /// <summary>The next thing it says; none once it has ended.</summary>
    public string? ReadLine() => process.StandardOutput.ReadLine();

    /// <summary>Whatever it still says is written where this program writes.</summary>
    public void PassOn() => Task.Run(() =>
    {
        while (ReadLine() is { } line)
            Console.WriteLine(line);
    });

    /// <summary>Commands for it that come out of a pipe or a file. A terminal is left alone: reading it would stop a game that runs in the background.</summary>
    public void TakeCommands()
    {
        if (Console.IsInputRedirected)
            Task.Run(() =>
            {
                while (Console.ReadLine() is { } line && !process.HasExited)
                    process.StandardInput.WriteLine(line);
            });
    }

    public bool HasSucceeded()
    {
        process.WaitForExit();
        return process.ExitCode == 0;
    }

    public void Dispose()
    {
        process.StandardInput.Close();
        process.WaitForExit();
        process.Dispose();
    }
}
