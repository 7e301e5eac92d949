using Engine;

namespace Tests.Storage;

public sealed class DataFolderTests : IDisposable
{
    private readonly string _path = Path.Combine(Path.GetTempPath(), $"data-{Guid.NewGuid():N}");

    public static TheoryData<bool> Places => [true, false];

    [Theory]
    [MemberData(nameof(Places))]
    public void Files_are_kept_whole_under_their_names(bool isOnDisk)
    {
        var folder = Make(isOnDisk);
        Assert.Null(folder.ReadText("/Save.dat"));

        folder.Write("/Save.dat", "old and long");
        folder.Write("/Save.dat", "new ü");
        Assert.Equal("new ü", folder.ReadText("Save.dat"));

        folder.Delete("/Save.dat");
        folder.Delete("/Save.dat");
        Assert.False(folder.Exists("/Save.dat"));
    }

    [Theory]
    [MemberData(nameof(Places))]
    public void Damaged_files_are_set_aside_one_by_one(bool isOnDisk)
    {
        var folder = Make(isOnDisk);
        Assert.Null(folder.SetAside("Save.dat"));

        folder.Write("Save.dat", "first");
        var first = folder.SetAside("Save.dat")!;
        folder.Write("Save.dat", "second");
        var second = folder.SetAside("Save.dat")!;

        Assert.False(folder.Exists("Save.dat"));
        Assert.Equal(["first", "second"], [folder.ReadText(first)!, folder.ReadText(second)!]);
    }

    [Fact]
    public void A_crash_in_the_middle_of_a_write_leaves_the_old_file()
    {
        var folder = Make(isOnDisk: true);
        folder.Write("Save.dat", "old");

        // Nothing can be written beside the file, so the write fails half way.
        Directory.CreateDirectory(Path.Combine(_path, "Save.dat.new"));

        Assert.ThrowsAny<Exception>(() => folder.Write("Save.dat", "new"));
        Assert.Equal("old", folder.ReadText("Save.dat"));
    }

    [Theory]
    [InlineData("../escape")]
    [InlineData("a/b")]
    [InlineData("..")]
    [InlineData("C:\\x")]
    [InlineData("/")]
    public void Names_never_lead_out_of_the_folder(string name) =>
        Assert.Throws<ArgumentException>(() => Make(isOnDisk: false).Write(name, "x"));

    [Fact]
    public void A_folder_that_cannot_be_used_fails_at_once_and_says_where()
    {
        File.WriteAllText(_path, "A file where the folder should be.");

        var failure = Assert.Throws<IOException>(() => Make(isOnDisk: true));
        Assert.Contains(_path, failure.Message);
        Assert.DoesNotContain('\n', failure.Message);
    }

    [Fact]
    public void One_program_at_a_time_claims_a_folder()
    {
        using (new DataFolder(_path).Claim())
            Assert.Contains("already running", Assert.Throws<IOException>(new DataFolder(_path).Claim).Message);

        using var next = new DataFolder(_path).Claim();
        Assert.NotNull(next);
    }

    [Fact]
    public void A_folder_can_be_copied_while_a_program_has_it()
    {
        var (folder, copy) = (Make(isOnDisk: true), Make(isOnDisk: false));
        folder.Write("Save.dat", "here");

        using (folder.Claim())
            folder.CopyTo(copy);

        Assert.Equal("here", copy.ReadText("Save.dat"));
    }

    [Fact]
    public void A_sure_write_keeps_its_place_among_the_other_calls()
    {
        var folder = new DataFolder(_path);

        folder.WriteSurely("copy", "one"u8);
        folder.WriteSurely("copy", "two"u8);
        Assert.Equal("two", folder.ReadText("copy"));

        folder.WriteSurely("copy", "three"u8);
        folder.Write("copy", "four");
        Assert.Equal("four", folder.ReadText("copy"));

        folder.WriteSurely("copy", "five"u8);
        folder.Delete("copy");
        folder.Flush();
        Assert.Empty(Directory.GetFiles(_path));
    }

    public void Dispose()
    {
        if (File.Exists(_path))
            File.Delete(_path);
        else if (Directory.Exists(_path))
            Directory.Delete(_path, recursive: true);
    }

    private DataFolder Make(bool isOnDisk) => isOnDisk ? new DataFolder(_path) : new DataFolder();
}
