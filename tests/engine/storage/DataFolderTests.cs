/*
 * Checks that a DataFolder loses nothing and mixes nothing up when programs are killed, power
 * fails, or the disk refuses to work. A write can be read back at once, while Flush waits until
 * the disk has it. Changes pass through a log, Changes-1, which the next DataFolder on the same
 * path reads when it is made. BrittleDisk collects the states a stop could leave, and its Restore
 * puts one into a new folder and opens it, so that reading there shows what the next start would
 * find.
 */
using System.Text;
using Engine;

namespace Tests.Storage;

public sealed class DataFolderTests : IDisposable
{
    /// <summary>
    /// Only a name: nothing is created here, as one test needs a file in this place. The Guid keeps
    /// tests that run side by side apart.
    /// </summary>
    private readonly string _path = Path.Combine(Path.GetTempPath(), $"data-{Guid.NewGuid():N}");

    public static TheoryData<bool> Places => [true, false];

    [Theory]
    [MemberData(nameof(Places))]
    public void Files_are_kept_whole_under_their_names(bool isOnDisk)
    {
        var folder = Make(isOnDisk);
        // A missing file reads as null. Names with and without the leading slash mean the same
        // file, as the read below shows.
        Assert.Null(folder.ReadText("/Save.dat"));

        folder.Write("/Save.dat", "old and long");
        // Shorter than the first content, so a write that only covers the beginning would leave an
        // old tail behind.
        folder.Write("/Save.dat", "new ü");
        Assert.Equal("new ü", folder.ReadText("Save.dat"));

        folder.Delete("/Save.dat");
        // Deleting what is already gone is no failure.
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

        // Each call must find a new name, or the second damaged file would replace the first.
        Assert.False(folder.Exists("Save.dat"));
        Assert.Equal(["first", "second"], [folder.ReadText(first)!, folder.ReadText(second)!]);
    }

    [Fact]
    public async Task The_place_of_a_damaged_file_is_never_empty()
    {
        var (folder, isOver) = (Make(isOnDisk: true), false);
        folder.Write("Save.dat", "0");
        // The file must stand on the disk before the task starts to look, or the wait for it would
        // count as a gap.
        folder.Flush();

        var gaps = Task.Run(() =>
        {
            var found = 0;

            // Volatile, so that this thread sees the end that the other one sets.
            while (!Volatile.Read(ref isOver))
                found += File.Exists(Path.Combine(_path, "Save.dat")) ? 0 : 1;

            return found;
        });

        // Each round puts in the next digit and gets back the name under which the previous one
        // was set aside: round 0 puts in "1" and finds "0". Nine rounds end at "9", the last
        // single digit.
        for (var i = 0; i < 9; i++)
            Assert.Equal($"{i}", folder.ReadText(folder.SetAside("Save.dat", [(byte)('1' + i)])));

        Volatile.Write(ref isOver, true);
        Assert.Equal(0, await gaps);
    }

    [Fact]
    public void Wherever_a_computer_stops_and_stops_again_after_its_next_start_no_change_is_half_there()
    {
        var found = new HashSet<int>();

        // The first run writes 1, 2, 3 and then 4 for home alone. From each state it may leave, a
        // second run writes 11 to 14 in the same way. The gap between the numbers tells which run
        // a content comes from.
        foreach (var (i, first) in Play(new BrittleDisk(), [], "first", from: 1).Index())
        {
            foreach (var (j, second) in Play(new BrittleDisk(), first, $"{i}", from: 11).Index())
            {
                var left = new BrittleDisk().Restore(second, Path.Combine(_path, $"{i}-{j}"));
                var (home, raid) = (Read(left, "home"), Read(left, "raid"));
                Assert.Empty(left.Findings);
                // Both files must carry the same number. Only the changes 4 and 14 touch home
                // alone, so only there may it be one ahead.
                Assert.True(home == raid || (home is 4 or 14 && home == raid + 1), $"home {home}, raid {raid}");
                found.Add(home);
            }
        }

        // Each change must turn up, and 0 for a stop before the first one. Otherwise the loops
        // could pass without having tried much.
        Assert.Equal([0, 1, 2, 3, 4, 11, 12, 13, 14], found.Order());

        // Three changes of both files, and one of home alone.
        List<Dictionary<string, byte[]>> Play(BrittleDisk disk, Dictionary<string, byte[]> files, string name, int from)
        {
            disk.IsWatched = true;
            var folder = disk.Restore(files, Path.Combine(_path, name));

            for (var change = from; change < from + 3; change++)
            {
                folder.InOneWrite(() =>
                {
                    folder.Write("home", $"{change}");
                    folder.Write("raid", $"{change}");
                });
            }

            folder.Flush();
            folder.Write("home", $"{from + 3}");
            folder.Flush();
            return disk.Remains;
        }

        // A file that doesn't exist yet counts as change 0.
        static int Read(DataFolder folder, string name) => int.Parse(folder.ReadText(name) ?? "0");
    }

    [Fact]
    public void Written_files_reach_the_disk_without_being_asked()
    {
        new DataFolder(_path).Write("Save.dat", "new");
        // Nobody calls Flush, so the folder must write by itself. The single file also shows that
        // no log stays behind.
        Assert.True(SpinWait.SpinUntil(() => Directory.GetFiles(_path) is [var file] && Path.GetFileName(file) == "Save.dat", TimeSpan.FromSeconds(20)));
    }

    [Fact]
    public void What_a_full_disk_refuses_comes_with_the_next_write()
    {
        var disk = new BrittleDisk();
        var folder = new DataFolder(_path, disk);
        folder.Write("Save.dat", "old");
        folder.Flush();

        disk.IsFull = true;
        Assert.Throws<IOException>(() => folder.Write("Save.dat", "new"));
        // A second DataFolder on the same path sees what is on the disk, not what the first one
        // still holds in memory.
        Assert.Equal("old", new DataFolder(_path).ReadText("Save.dat"));

        disk.IsFull = false;
        // The refused content of Save.dat is still waiting and goes along with this write,
        // although it names another file.
        folder.Write("RaidsSave.dat", "new");
        Assert.Equal(("new", "new"), (folder.ReadText("Save.dat"), folder.ReadText("RaidsSave.dat")));
    }

    [Fact]
    public void A_file_that_cannot_be_replaced_stops_no_other_and_the_next_start_knows_its_last_content()
    {
        var folder = Make(isOnDisk: true);
        // A folder under the name of the file, so that no file can take its place.
        var obstacle = Directory.CreateDirectory(Path.Combine(_path, "Save.dat"));

        foreach (var content in new[] { "first", "second" })
        {
            folder.InOneWrite(() =>
            {
                folder.Write("Save.dat", content);
                folder.Write("RaidsSave.dat", content);
            });
            folder.Flush();

            // Flush doesn't throw for this. It reports the obstacle and still brings the other
            // file to its place.
            Assert.StartsWith("Save.dat can't be replaced", folder.Obstacle);
            Assert.Equal(content, File.ReadAllText(Path.Combine(_path, "RaidsSave.dat")));
        }

        var next = new DataFolder(_path);
        using var claim = next.Claim();
        // Save.dat never reached its own name, so its content can only come from the log.
        Assert.Equal(("second", "second"), (next.ReadText("Save.dat"), next.ReadText("RaidsSave.dat")));
        // One more change while the obstacle stands: the log must go on carrying "second" for
        // Save.dat next to it.
        next.Write("RaidsSave.dat", "third");
        next.Flush();

        obstacle.Delete();
        // Nothing new was written, yet Flush tries again what was blocked before. After that no
        // log is left, only the file of the claim.
        next.Flush();
        Assert.Null(next.Obstacle);
        Assert.Equal(["Lock", "RaidsSave.dat", "Save.dat"], Directory.GetFiles(_path).Select(Path.GetFileName).Order());
        Assert.Equal(("second", "third"), (File.ReadAllText(Path.Combine(_path, "Save.dat")), File.ReadAllText(Path.Combine(_path, "RaidsSave.dat"))));
    }

    [Theory]
    [InlineData("other", "other")]
    [InlineData("other", null)]
    public void Files_that_come_from_elsewhere_outlive_a_log_that_a_killed_game_has_left(string home, string? raid)
    {
        var unused = 0;

        foreach (var (i, left) in RemainsOfAChange().Index())
        {
            left["home"] = Encoding.UTF8.GetBytes(home);
            // With null, raid stays as the kill left it, "old" or "new". Even then the log must
            // not touch it, since home no longer fits.
            left["raid"] = raid is null ? left["raid"] : Encoding.UTF8.GetBytes(raid);

            var next = new BrittleDisk().Restore(left, Path.Combine(_path, $"{i}"));
            Assert.Equal((home, Encoding.UTF8.GetString(left["raid"])), (next.ReadText("home"), next.ReadText("raid")));
            unused += next.Findings.Count;
        }

        // At least one state must have held a log that was turned down, or the test would show
        // nothing.
        Assert.NotEqual(0, unused);
    }

    [Theory]
    [InlineData("")]
    [InlineData(null)]
    public void A_log_that_a_killed_game_has_left_brings_back_a_file_that_is_empty_or_missing(string? home)
    {
        // The log has just been written.
        var left = RemainsOfAChange().MaxBy(files => files.GetValueOrDefault("Changes-1")?.Length)!;
        // A file that is missing or empty is taken for damage by the stop, not for one from
        // elsewhere, so here the log wins.
        left.Remove("home");

        if (home is not null)
            left["home"] = Encoding.UTF8.GetBytes(home);

        var next = new BrittleDisk().Restore(left, Path.Combine(_path, "next"));
        Assert.Equal(("new", "new"), (next.ReadText("home"), next.ReadText("raid")));
        Assert.Empty(next.Findings);
    }

    [Fact]
    public void A_log_that_a_killed_game_has_left_waits_until_its_files_can_be_read()
    {
        // The longest log is the complete one. MaxBy passes over the states without a log, whose
        // length is null, and takes the first of equals, in which both files are still old.
        var left = RemainsOfAChange().MaxBy(files => files.GetValueOrDefault("Changes-1")?.Length)!;
        var folder = Directory.CreateDirectory(Path.Combine(_path, "next")).FullName;

        // Written by hand, because Restore would open the folder at once, before the file can be
        // locked.
        foreach (var (name, content) in left)
            File.WriteAllBytes(Path.Combine(folder, name), content);

        var backup = Path.Combine(folder, "home");
        File.WriteAllText(backup, "backup");

        // An unreadable file must not count as a missing one, or the log would overwrite the
        // backup. The start fails instead, names the file and leaves the log for the next try.
        using (File.Open(backup, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Assert.Equal(backup, Assert.Throws<FileTakenException>(() => new DataFolder(folder)).Path);

        var next = new DataFolder(folder);
        Assert.Equal(("backup", "old"), (next.ReadText("home"), next.ReadText("raid")));
        Assert.Single(next.Findings);
    }

    [Fact]
    public void What_a_disk_refuses_once_is_written_anew()
    {
        // Lets each of the first twelve waits for the disk fail in turn, one per round.
        for (var refusal = 1; refusal <= 12; refusal++)
        {
            var disk = new BrittleDisk { IsWatched = true };
            var folder = disk.Restore([], Path.Combine(_path, $"{refusal}"));
            disk.Refusal = refusal;

            foreach (var content in new[] { "first", "second" })
            {
                Try(() => folder.InOneWrite(() =>
                {
                    folder.Write("home", content);
                    folder.Write("raid", content);
                }));
                Try(folder.Flush);
                // Outside of Try, since only one wait fails and this one must succeed. The disk
                // doesn't complain twice about a file it has dropped, so forcing the same file
                // again would look fine and keep nothing. Only a newly written one passes the
                // check of Kept.
                folder.Flush();
                Assert.Equal((content, content), Read(disk.Kept, $"{refusal}-{content}"));
            }

            foreach (var (i, left) in disk.Remains.Index())
            {
                var (home, raid) = Read(left, $"{refusal}-{i}");
                // Before the first change both are null, which is equal too.
                Assert.Equal(home, raid);
            }
        }

        (string? Home, string? Raid) Read(Dictionary<string, byte[]> files, string name)
        {
            var folder = new BrittleDisk().Restore(files, Path.Combine(_path, name));
            return (folder.ReadText("home"), folder.ReadText("raid"));
        }

        // Swallows only the refusals of the disk; any other exception still fails the test.
        static void Try(Action write)
        {
            try
            {
                write();
            }
            catch (IOException)
            {
            }
        }
    }

    [Fact]
    public void A_log_from_somebody_else_writes_only_into_its_folder()
    {
        var change = new MemoryStream();
        using var writer = new BinaryWriter(change);

        // Each entry is a name, the length of its content and the content, here the single byte 7.
        foreach (var name in new[] { "../escaped", "inside" })
        {
            writer.Write(name);
            writer.Write(1);
            writer.Write((byte)7);
        }

        var content = change.ToArray();
        var folder = Path.Combine(_path, "folder");
        Directory.CreateDirectory(folder);
        // Length and checksum in front are right, so the log is accepted as a whole and only the
        // name can keep an entry out. The good entry must still be carried out.
        File.WriteAllBytes(Path.Combine(folder, "Changes-1"), [.. BitConverter.GetBytes(content.Length), .. BitConverter.GetBytes(Checksum.Of(content)), .. content]);

        Assert.Equal([7], new DataFolder(folder).ReadBytes("inside"));
        Assert.False(File.Exists(Path.Combine(_path, "escaped")));
    }

    /// <summary>
    /// A leading slash is allowed elsewhere, but alone it leaves no name. The drive path is refused
    /// on each system, not only on Windows.
    /// </summary>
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
        // The message must fit on one line.
        Assert.DoesNotContain('\n', failure.Message);
    }

    [Fact]
    public void One_program_at_a_time_claims_a_folder()
    {
        // Making a second DataFolder is allowed; only its Claim fails. Disposing the first claim
        // frees the folder for the next.
        using (new DataFolder(_path).Claim())
            Assert.Contains("already running", Assert.Throws<FolderTakenException>(new DataFolder(_path).Claim).Message);

        using var next = new DataFolder(_path).Claim();
        Assert.NotNull(next);
    }

    [Fact]
    public void A_folder_can_be_copied_while_a_program_has_it()
    {
        var (folder, copy) = (Make(isOnDisk: true), Make(isOnDisk: false));
        // Not flushed, so the copy must also contain what may not have reached the disk yet.
        folder.Write("Save.dat", "here");

        using (folder.Claim())
            folder.CopyTo(copy);

        Assert.Equal("here", copy.ReadText("Save.dat"));
    }

    public void Dispose()
    {
        // One test puts a file here, most make a folder, and those in memory leave nothing.
        if (File.Exists(_path))
            File.Delete(_path);
        else if (Directory.Exists(_path))
            Directory.Delete(_path, recursive: true);
    }

    /// <summary>All that may be left of a folder in which two old files get new contents together.</summary>
    private List<Dictionary<string, byte[]>> RemainsOfAChange()
    {
        var disk = new BrittleDisk();
        var folder = disk.Restore(new() { ["home"] = "old"u8.ToArray(), ["raid"] = "old"u8.ToArray() }, Path.Combine(_path, "killed"));
        disk.IsWatched = true;
        folder.InOneWrite(() =>
        {
            folder.Write("home", "new");
            folder.Write("raid", "new");
        });
        // Goes on until both files have their new contents, so the states reach from "old" in both
        // to "new" in both.
        folder.Flush();
        return disk.Remains;
    }

    private DataFolder Make(bool isOnDisk) => isOnDisk ? new DataFolder(_path) : new DataFolder();
}
