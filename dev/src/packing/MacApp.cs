using System.Security.Cryptography;
using System.Xml.Linq;

namespace Dev.Packing;

/// <summary>
/// Seals an app for macOS: lists all its files with their hashes, and signs its program together with that list. macOS
/// compares them when a downloaded app is opened for the first time.
/// </summary>
public static class MacApp
{
    /// <summary>Which files an app has to list, as macOS expects it: of the patterns that fit a file, the weightiest holds.</summary>
    private static readonly (string Pattern, int Weight, string? Kind)[] Rules =
    [
        (@"^.*", 1, null),
        (@"^.*\.dSYM($|/)", 11, null),
        (@"^(.*/)?\.DS_Store$", 2000, "omit"),
        (@"^(Frameworks|SharedFrameworks|PlugIns|Plug-ins|XPCServices|Helpers|MacOS|Library/(Automator|Spotlight|LoginItems))/", 10, "nested"),
        (@"^Info\.plist$", 20, "omit"),
        (@"^PkgInfo$", 20, "omit"),
        (@"^Resources/", 20, null),
        (@"^Resources/.*\.lproj/", 1000, "optional"),
        (@"^Resources/.*\.lproj/locversion.plist$", 1100, "omit"),
        (@"^Resources/Base\.lproj/", 1010, null),
        (@"^[^/]+$", 10, "nested"),
        (@"^embedded\.provisionprofile$", 20, null),
        (@"^version\.plist$", 20, null),
    ];

    /// <summary>Returns the exit code.</summary>
    /// <param name="app">The folder that ends in .app. Beside its program, all files lie in Contents/Resources.</param>
    public static int Seal(string app)
    {
        var contents = Path.Combine(app, "Contents");
        var info = File.ReadAllBytes(Path.Combine(contents, "Info.plist"));
        var program = Path.Combine(contents, "MacOS", Value(info, "CFBundleExecutable"));

        var list = Path.Combine(contents, "_CodeSignature", "CodeResources");
        Directory.CreateDirectory(Path.GetDirectoryName(list)!);
        File.WriteAllText(list, $"""<?xml version="1.0" encoding="UTF-8"?>{'\n'}{List(contents)}""");

        var signed = new MacProgram(File.ReadAllBytes(program)).Sign(Value(info, "CFBundleIdentifier"), info, File.ReadAllBytes(list));
        File.WriteAllBytes(program, signed);
        return 0;
    }

    private static XElement List(string contents)
    {
        var files = Directory.EnumerateFiles(Path.Combine(contents, "Resources"), "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal);
        return new XElement("plist", new XAttribute("version", "1.0"), Dictionary(
            ("files2", Dictionary(files.Select(file => (Path.GetRelativePath(contents, file).Replace('\\', '/'), Hash(file))))),
            ("rules2", Dictionary(Rules.Select(rule => (rule.Pattern, Rule(rule.Weight, rule.Kind)))))));
    }

    private static XElement Hash(string file) =>
        Dictionary(("hash2", new XElement("data", Convert.ToBase64String(SHA256.HashData(File.ReadAllBytes(file))))));

    private static XElement Rule(int weight, string? kind)
    {
        if (weight == 1)
            return new XElement("true");

        var weighs = ("weight", new XElement("real", weight));
        return kind is null ? Dictionary(weighs) : Dictionary((kind, new XElement("true")), weighs);
    }

    private static XElement Dictionary(params IEnumerable<(string Key, XElement Value)> entries) =>
        new("dict", entries.Select(entry => new[] { new XElement("key", entry.Key), entry.Value }));

    private static string Value(byte[] info, string key) =>
        XDocument.Load(new MemoryStream(info)).Descendants("key").First(element => element.Value == key).ElementsAfterSelf().First().Value;
}
