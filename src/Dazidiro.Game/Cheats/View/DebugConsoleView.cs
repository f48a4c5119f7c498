using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>
/// Categories, the options of one of them, and what the log says. It leaves a part of the game to be seen: above it, or
/// beside it in a wide window.
/// </summary>
sealed class DebugConsoleView : Box
{
    const float SideWidth = 1080, ShareOfHeight = 0.64f, CategoriesWidth = 244, LogHeight = 112, LargeLogHeight = 640;

    static readonly string[] SearchTypes = ["Name", "Category", "Both"];

    readonly UiNode rest = new() { TakesTouches = false };
    readonly IReadOnlyReactiveStack<string> visited;
    readonly Action<CheatOption, string> run;
    readonly Action<string> choose;
    readonly TextField term = new(style: ConsoleStyle.Field) { Name = "Search", Grow = 1 };
    readonly Column categories = new() { Name = "Categories", Spacing = 4 };
    readonly Column options = new() { Name = "Options", Spacing = 10 };
    readonly Column log = new() { Spacing = 4, Padding = new(14, 10) };
    readonly Scroll optionsWindow, logWindow;
    readonly List<ConsoleOptionRow> rows = [];

    /// <param name="cameras">What they show moves into the part that the console leaves.</param>
    /// <param name="visited">Categories to which one can go back.</param>
    /// <param name="run">Gives an option a value.</param>
    /// <param name="search">Called with every new search.</param>
    /// <param name="choose">Called with the category that shall be shown.</param>
    /// <param name="back">Called by its button.</param>
    /// <param name="close">Called by the other one.</param>
    public DebugConsoleView(
        ICameraViewPool cameras, IReadOnlyReactiveStack<string> visited, Action<CheatOption, string> run, Action<CheatSearch> search,
        Action<string> choose, Action back, Action close) : base(ConsoleStyle.Panel)
    {
        this.visited = visited;
        this.run = run;
        this.choose = choose;
        Name = "Cheats";
        var type = CheatSearch.All.Type;
        var typeButton = new ConsoleButton(SearchTypes[(int)type], () => { }, 160);
        term.Typed += text => search(new(text, type));
        typeButton.Clicked = () =>
        {
            type = type.NextWrap();
            typeButton.Text = SearchTypes[(int)type];
            search(new(term.Text, type));
        };
        var backButton = new ConsoleButton("Back", back, 110) { Name = "Back" };
        visited.ObserveCountChanged(notifyCurrentCount: true).Subscribe(count => backButton.Active = count > 0).AddTo(Lifetime);
        optionsWindow = new(options) { Grow = 1 };
        logWindow = new(log) { Grow = 1, Height = LogHeight };
        Add(rest).Add(new ViewportRectTransformTracker(rest, cameras));
        Add(new Column
        {
            Anchor = Anchor.Fill,
            Padding = 18,
            Spacing = 14,
            Children =
            {
                new Row { Spacing = 12,
                    Children =
                    {
                        backButton, new Label("Find", ConsoleStyle.Heading), term, typeButton, new ConsoleButton("Close", close, 130) { Name = "Close" },
                    } },
                new Row { Grow = 1, Height = 0, Spacing = 16, Align = Align.Stretch,
                    Children = { new Scroll(categories) { Width = CategoriesWidth }, optionsWindow } },
                new Row { Gradient = ConsoleStyle.Well, Radius = 12, Align = Align.Start,
                    Children = { logWindow, new ConsoleButton("Log", ToggleLog, 90) { Name = "Log", Margin = 8 } } },
            },
        });
    }

    /// <summary>The keyboard is for the search at once.</summary>
    public void StartTyping() => term.TakeKeyboard();

    public void ForgetSearch() => term.Clear();

    /// <param name="names">All categories.</param>
    /// <param name="chosen">The one that is shown; none while somebody searches.</param>
    public void ShowCategories(IEnumerable<string> names, string? chosen)
    {
        categories.Children.Clear();
        foreach (var name in names)
        {
            var button = categories.Add(new ConsoleButton(name, () => choose(name))
            {
                Name = CheatOption.Plain(name), Height = 46, Style = ConsoleStyle.Small, Align = Align.Start, IsChosen = name == chosen,
            });
            visited.ObserveContains(category => category == name)
                .Subscribe(isVisited => button.Gradient = isVisited ? ConsoleStyle.Control : ConsoleStyle.Line).AddTo(button.Lifetime);
        }
    }

    /// <summary>Buttons stand side by side, everything else in a line of its own.</summary>
    /// <param name="shown">In this order.</param>
    /// <param name="heading">For options from anywhere, which then have their category in their names; else each category has its own.</param>
    public void ShowOptions(IEnumerable<CheatOption> shown, string? heading = null)
    {
        options.Children.Clear();
        optionsWindow.Offset = 0;
        rows.Clear();
        foreach (var category in shown.GroupBy(option => heading ?? option.Category))
        {
            options.Add(new Label(category.Key, ConsoleStyle.Heading) { Margin = new(4, rows.Count > 0 ? 14 : 2, 0, 0) });
            Grid? buttons = null;
            foreach (var option in category)
            {
                var row = new ConsoleOptionRow(option, heading is null ? option.Label : $"{option.PlainCategory}: {option.Label}", run);
                rows.Add(row);
                if (row.IsButton) (buttons ??= options.Add(new Grid { Spacing = new(10) })).Add(row);
                else (buttons, _) = (null, options.Add(row));
            }
        }
    }

    /// <param name="lines">The latest first.</param>
    public void ShowLog(IEnumerable<LogLine> lines)
    {
        log.Children.Clear();
        log.Children.Add(lines.Select(line =>
            new Label(line.Text, ConsoleStyle.Log) { Tint = ConsoleStyle.ColorOf(line.Level), Wraps = true, Shrinks = false }));
    }

    public void Refresh()
    {
        foreach (var row in rows) row.Refresh();
    }

    protected override void OnUpdate()
    {
        var isWide = Tree!.Size.X > SideWidth * 1.4f;
        Anchor = isWide ? Anchor.FillRight : Anchor.FillBottom;
        Width = isWide ? SideWidth : null;
        Height = isWide ? null : Tree.Size.Y * ShareOfHeight;
        rest.Size = isWide ? Tree.Size with { X = Tree.Size.X - SideWidth } : Tree.Size with { Y = Tree.Size.Y * (1 - ShareOfHeight) };
        rest.Position = isWide ? new(-rest.Size.X, 0) : new(0, -rest.Size.Y);
    }

    void ToggleLog() => logWindow.Height = logWindow.Height == LogHeight ? LargeLogHeight : LogHeight;
}
