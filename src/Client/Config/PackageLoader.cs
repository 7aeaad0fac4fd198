namespace Sixfold;

/// <summary>Fills the table store from the local package, away from the main thread.</summary>
static class PackageLoader
{
    const string mapName = "Config.txt";

    /// <summary>The package's scripts; null, with the reason in the log, when the package is no good.</summary>
    /// <param name="signed">As it was on the server.</param>
    /// <param name="tables">Filled table by table; a stay that is over fills no more.</param>
    public static Dictionary<string, byte[]>? Read(string path, SignedFile signed, XmlModel tables, CancellationToken closed, Action<float> progress)
    {
        Logger.Log("开始解析VT专用格式配置包...");
        var package = File.ReadAllBytes(path);
        if (!ContentSignature.IsIntact(path, signed, package))
        {
            Log.Error("The package has been damaged since it was fetched");
            return null;
        }

        if (VTDecryptorUtil.ParseVTRBinFile(package, CfgMgr.zipPassword, true) is not { Count: > 0 } files)
        {
            Log.Error("VT专用文件解析失败或内容为空");
            return null;
        }

        Logger.Log($"VT专用文件XML解析成功，共加载{files.Count}个条目");
        if (files.Find(static file => file.name == mapName) is not { data.Length: > 0 } config)
        {
            Log.Error("Config.txt未找到，无法建立XML名称映射");
            return null;
        }

        var classes = VTDecryptorUtil.ParseConfigTxt(config.data);
        var mapped = files.Select(file => (Class: classes.GetValueOrDefault(VTDecryptorUtil.TableFile(file.name), ""), file.data)).Where(static table => table.Class.Length > 0).ToList();
        Logger.Log($"映射后可用配置表: {mapped.Count}");
        for (var i = 0; i < mapped.Count && !closed.IsCancellationRequested; i++)
        {
            Add(tables, mapped[i].Class, mapped[i].data);
            progress((i + 1f) / mapped.Count);
        }

        return Scripts(package);
    }

    static void Add(XmlModel tables, string name, string text)
    {
        try
        {
            tables.AddXml(name, TableReader.Read(text, name));
        }
        catch (Exception exception)
        {
            Logger.Log($"Error: Load {name}.xml failed!{exception.Message}");
        }
    }

    /// <summary>The game goes on without them.</summary>
    static Dictionary<string, byte[]> Scripts(byte[] package)
    {
        var scripts = VTDecryptorUtil.ExtractVTLuaBytes(package, CfgMgr.zipPassword, true) ?? [];
        Logger.Log($"VT专用文件Lua解析成功，共提取{scripts.Count}个Lua文件");
        return scripts;
    }
}
