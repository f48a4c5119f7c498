using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>Lists what the search finds, by category.</summary>
sealed class DebugConsoleView : Box
{
    static readonly string[] SearchTypes = ["Name", "Category", "Both"];

    readonly Action<CheatOption, string> run;
    readonly Column list = new() { Spacing = 10, Padding = new(0, 10) };
    readonly Label message = new("", ConsoleStyle.Text) { Wraps = true };
    readonly List<ConsoleOptionRow> rows = [];

    /// <param name="run">Gives an option a value.</param>
    /// <param name="search">Called with every new search.</param>
    /// <param name="close">Called by the button.</param>
    public DebugConsoleView(Action<CheatOption, string> run, Action<CheatSearch> search, Action close) : base(ConsoleStyle.Panel)
    {
        this.run = run;
        Name = "Cheats";
        Anchor = Anchor.Fill;
        var term = new TextField(style: ConsoleStyle.Field) { Name = "Search", Grow = 1 };
        var type = CheatSearch.All.Type;
        var typeButton = new ConsoleButton(SearchTypes[(int)type], () => { }, 190);
        term.Typed += text => search(new(text, type));
        typeButton.Clicked += () =>
        {
            type = (CheatSearchType)(((int)type + 1) % SearchTypes.Length);
            typeButton.Text = SearchTypes[(int)type];
            search(new(term.Text, type));
        };
        var scroll = new Scroll(list) { Grow = 1 };
        Add(new Column
        {
            Anchor = Anchor.Fill,
            Padding = 24,
            Spacing = 14,
            Children =
            {
                new Row { Spacing = 14, Align = Align.Centre, Height = 76,
                    Children = { new Label("Find", ConsoleStyle.Heading), term, typeButton, new ConsoleButton("Close", close, 150) } },
                scroll,
                message,
            },
        });
    }

    public string Message { set => message.Text = value; }

    public void Show(IEnumerable<CheatOption> options)
    {
        list.Children.Clear();
        rows.Clear();
        foreach (var category in options.GroupBy(option => option.Category))
        {
            list.Add(new Label(category.Key, ConsoleStyle.Heading) { Margin = new(0, 16, 0, 0) });
            foreach (var option in category) rows.Add(list.Add(new ConsoleOptionRow(option, run)));
        }
    }

    public void Refresh()
    {
        foreach (var row in rows) row.Refresh();
    }
}
