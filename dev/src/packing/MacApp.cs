using System.Security.Cryptography;
using System.Xml.Linq;

namespace Dev.Packing;

/// <summary>
/// Seals an app for macOS: lists all its files with their hashes, and signs its program together with that list. macOS takes a
/// downloaded app without a seal for a damaged one, which the player can't allow to run.
/// </summary>
public static class MacApp
{
    /// <summary>Which files an app has to list, in the words that macOS expects.</summary>
    private const string Rules =
        """
        <dict>
            <key>^.*</key><true/>
            <key>^.*\.dSYM($|/)</key><dict><key>weight</key><real>11</real></dict>
            <key>^(.*/)?\.DS_Store$</key><dict><key>omit</key><true/><key>weight</key><real>2000</real></dict>
            <key>^(Frameworks|SharedFrameworks|PlugIns|Plug-ins|XPCServices|Helpers|MacOS|Library/(Automator|Spotlight|LoginItems))/</key><dict><key>nested</key><true/><key>weight</key><real>10</real></dict>
            <key>^Info\.plist$</key><dict><key>omit</key><true/><key>weight</key><real>20</real></dict>
            <key>^PkgInfo$</key><dict><key>omit</key><true/><key>weight</key><real>20</real></dict>
            <key>^Resources/</key><dict><key>weight</key><real>20</real></dict>
            <key>^Resources/.*\.lproj/</key><dict><key>optional</key><true/><key>weight</key><real>1000</real></dict>
            <key>^Resources/.*\.lproj/locversion.plist$</key><dict><key>omit</key><true/><key>weight</key><real>1100</real></dict>
            <key>^Resources/Base\.lproj/</key><dict><key>weight</key><real>1010</real></dict>
            <key>^[^/]+$</key><dict><key>nested</key><true/><key>weight</key><real>10</real></dict>
            <key>^embedded\.provisionprofile$</key><dict><key>weight</key><real>20</real></dict>
            <key>^version\.plist$</key><dict><key>weight</key><real>20</real></dict>
        </dict>
        """;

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

    private static XElement List(string contents) =>
        new("plist", new XAttribute("version", "1.0"),
            new XElement("dict",
                new XElement("key", "files2"), new XElement("dict", Hashes(contents)),
                new XElement("key", "rules2"), XElement.Parse(Rules)));

    private static IEnumerable<XElement> Hashes(string contents) =>
        from file in Directory.EnumerateFiles(Path.Combine(contents, "Resources"), "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
        from element in new[]
        {
            new XElement("key", Path.GetRelativePath(contents, file).Replace('\\', '/')),
            new XElement("dict", new XElement("key", "hash2"), new XElement("data", Convert.ToBase64String(SHA256.HashData(File.ReadAllBytes(file))))),
        }
        select element;

    private static string Value(byte[] info, string key) =>
        XDocument.Load(new MemoryStream(info)).Descendants("key").First(element => element.Value == key).ElementsAfterSelf().First().Value;
}
