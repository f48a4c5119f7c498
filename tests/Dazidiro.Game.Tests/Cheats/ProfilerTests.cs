/*
 * Tests the measuring tools: frame rate, loading times, entity systems, parts of a frame, cost of
 * options and single procedures. Some tests play a game for a while and read the figures or the
 * report; the last two use ValueTracker and ProcedureProfiler without a game. Where a tool is
 * switched on and off, what is to be measured has to happen in between.
 */
using System.Globalization;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;
using Dazidiro.Engine.Time;
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Testing;

namespace Dazidiro.Cheats.Tests;

public class ProfilerTests
{
    [Fact]
    public async Task The_frame_rate_counts_pictures_and_leaves_out_what_stood_still()
    {
        await using var game = PlayedGame.Start();
        var (tree, fps) = (game.Resolve<UiTree>(), game.Resolve<FpsProfiler>());
        using (fps.Run())
        {
            Draw(everyFrames: 1);
            Assert.Equal((60, 60, 60), (fps.CurrentFps, fps.MinFps, fps.MaxFps));
            Draw(everyFrames: 2);
            // A picture every second frame gives 30 in this second; the average of the two seconds
            // is (60 + 30) / 2 = 45.
            Assert.Equal((30, 30, 60, 45), (fps.CurrentFps, fps.MinFps, fps.MaxFps, fps.AverageFps));
            game.Run(TimeSpan.FromSeconds(1));
            // A second without a picture shows in the current rate only: a minimum of 0 or an
            // average of 30 would mean it was counted.
            Assert.Equal((0, 30, 60, 45), (fps.CurrentFps, fps.MinFps, fps.MaxFps, fps.AverageFps));
        }
        Draw(everyFrames: 1);
        Assert.Equal(0, fps.CurrentFps); // nobody looks

        // Runs 60 frames, one second of the game, and draws on those whose number divides by
        // everyFrames.
        void Draw(int everyFrames)
        {
            var list = new UiDrawList();
            list.Begin(UiTree.ReferenceSize);
            for (var frame = 0; frame < 60; frame++)
            {
                if (frame % everyFrames == 0) tree.Draw(list);
                game.Run(FrameLoop.LengthOf(1));
            }
        }
    }

    [Fact]
    public async Task Each_level_has_its_loading_time()
    {
        await using var game = PlayedGame.Start();
        game.Do(() => game.Resolve<ILevelManagementService>().TryLoadLevel(LevelId.Dazidiro_0, LoadingScreenType.None).Forget());
        game.Run(TimeSpan.FromSeconds(3));

        var lines = game.Resolve<ILoadingTimeProfiler>().ToCsvString().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);
        Assert.Equal(["LevelId", "App Launch", "Dazidiro_0"], lines.Select(line => line.Split(';')[0]));
        Assert.All(lines.Skip(1), line => Assert.True(double.Parse(line.Split(';')[1], CultureInfo.InvariantCulture) > 0, line));
    }

    [Fact]
    public async Task The_entity_systems_of_a_level_are_timed_by_kind()
    {
        await using var game = PlayedGame.Start();
        using var profiler = new SystemsProfiler(game.Resolve<EntityWorldRegistry>().Runner);
        // Three lines read -1.000ms, which stands for no measurement yet; after two seconds of
        // play none may be left.
        Assert.Equal(3, profiler.GetLogableResults().Split('\n').Count(line => line.EndsWith("-1.000ms", StringComparison.Ordinal)));
        game.Run(TimeSpan.FromSeconds(2));
        Assert.DoesNotContain("-1.000ms", profiler.GetLogableResults());
    }

    [Fact]
    public async Task The_parts_of_a_frame_are_measured_as_long_as_somebody_wants_to_know()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Performance/MeasureFrame", "true");
        // The lookups are switched on after the measuring and off before it ends, so that their
        // time gets into the report.
        game.Cheat("Performance/TestLookups", "true");
        game.Run(TimeSpan.FromSeconds(2));
        game.Cheat("Performance/TestLookups", "false");
        game.Cheat("Performance/MeasureFrame", "false");

        var report = AutoProfilerMarker.GetReport();
        foreach (var part in new[] { "RecycleSystem", "Running Calculators", "OnJunkBurnt", "Lookup in a dictionary" })
            Assert.Contains($"{part}: ", report, StringComparison.Ordinal);
        game.Run(TimeSpan.FromSeconds(1));
        // After switching off, a further second of play must add no line.
        Assert.Equal(report.Split('\n').Length, AutoProfilerMarker.GetReport().Split('\n').Length);
    }

    [Fact]
    public async Task What_options_cost_becomes_one_table()
    {
        await using var game = PlayedGame.Start();
        // LogFrame runs while the options are measured and is the one looked for below; the report
        // is made after measuring has ended.
        foreach (var (option, value) in new[] { ("MeasureOptions", "true"), ("LogFrame", ""), ("MeasureOptions", "false"), ("ReportOptions", "") })
            game.Cheat("Performance/" + option, value);
        var lines = File.ReadAllLines(Directory.GetFiles(Path.Combine(game.Profile, "Reports"), "Options*.csv").Single());
        Assert.StartsWith("Id,Time ms,", lines[0], StringComparison.Ordinal);
        Assert.Single(lines, line => line.StartsWith("Performance/LogFrame,", StringComparison.Ordinal));
        Assert.Equal(lines.Length, lines.DistinctBy(line => line.Split(',')[0]).Count());
    }

    /// <summary>
    /// The buffer holds the last 3 values, and zeros take a place but are not averaged: 2, 0, 4
    /// give 6 / 2 = 3. In the second case the fourth value pushes out the 100. With zeros only
    /// there is nothing to average, and the answer is -1.
    /// </summary>
    [Theory]
    [InlineData(new double[] { 2, 0, 4 }, 3)]
    [InlineData(new double[] { 100, 2, 0, 4 }, 3)]
    [InlineData(new double[] { 0, 0 }, -1)]
    public void The_last_measurements_count_if_there_was_anything(double[] measured, double average)
    {
        var tracker = new ValueTracker(bufferLength: 3);
        foreach (var value in measured) tracker.AddValue(value);
        Assert.Equal(average, tracker.GetAverage());
    }

    [Fact]
    public void A_procedure_is_measured_from_its_last_start()
    {
        ProcedureProfiler.Stop("Never started");
        ProcedureProfiler.Start("Wait");
        // The condition never comes true, so this simply waits 20 ms; the check for 10 leaves room
        // for coarse timers.
        SpinWait.SpinUntil(() => false, millisecondsTimeout: 20);
        ProcedureProfiler.Stop("Wait");

        Assert.DoesNotContain("Never started", ProcedureProfiler.Entries.Keys);
        // The second line holds the values: its second column is the time in ms and its third the
        // GC time, and the text for the log must show the same two.
        var figures = ProcedureProfiler.Entries["Wait"].ToCSV().Split('\n')[1].Split(',');
        Assert.True(int.Parse(figures[1], CultureInfo.InvariantCulture) >= 10);
        Assert.StartsWith($"Wait | {figures[1]}ms\nGC Time {figures[2]}ms\nHeap Start", ProcedureProfiler.Entries["Wait"].ToLoggable().ReplaceLineEndings("\n"),
            StringComparison.Ordinal);
    }
}
