using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>What we must know to help: so much, and the player reads all of it.</summary>
public sealed class HelpFactsView : Column
{
    readonly Label title = new("", UiStyle.Text);
    readonly Label facts = new("", UiStyle.Small) { Name = "Facts", Wraps = true, Grow = 1 };

    readonly Label notes = new("", UiStyle.Small with { Font = FontFace.Medium }) { Name = "Notes", Wraps = true, Active = false };

    public HelpFactsView()
    {
        (Radius, Gradient, Shadow, Padding, Spacing) = (UiStyle.CardRadius, UiStyle.Row, UiStyle.PillShadow, new(30, 24, 24, 24), 10);
        Children.Add([
            title,
            new Row { Spacing = 20, Align = Align.Centre, Children = { facts, CopyButton } },
            notes,
        ]);
    }

    public PushButton CopyButton { get; } = new("", ButtonStyle.Gray, PictureKeys.Copy) { Name = "CopyFacts", Width = 110 };
    /// <summary>Where the game writes down what happens. Null if it doesn't.</summary>
    public string? NotesFolder
    {
        set => (notes.Text, notes.Active) = (value is null ? "" : LocalizationService.Localize("Panel.Help.Notes", value), value is not null);
    }

    /// <summary>Whether there is somebody to whom all this can be sent.</summary>
    public bool IsForLetters { set => title.Text = LocalizationService.Localize(value ? "Panel.Help.Facts" : "Panel.Help.Game"); }

    public string Text { get => facts.Text; set => facts.Text = value; }
}
