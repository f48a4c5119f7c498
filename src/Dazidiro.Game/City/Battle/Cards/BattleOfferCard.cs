/*
 * Builds the card shown before a fight, with crew and heap side by side, their powers below their
 * pictures, and the fight button under both. The powers arrive as finished texts and are not
 * compared here: the caller decides who is stronger by passing a danger word or null. That word
 * turns the crew's power from the good colour to the bad one and adds a red badge to the heading.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Whom one is up against.</summary>
sealed class BattleOfferCard : HeapCard
{
    /// <param name="danger">A word, if the heap is the stronger one.</param>
    public BattleOfferCard(int corner, string says, IEnumerable<int> crew, string crewPower, string heapPower, string? danger = null)
        : base(LocalizationService.Localize($"Name.Corner.{corner}"), new Picture(ModelKeys.Heap(corner), 560), says)
    {
        Frame.Body.Children.Add([
            new Row
            {
                Spacing = 20,
                Children =
                {
                    Side(LocalizationService.Localize("CityCleanup.Panel.BossInfo.Crew"), crewPower, danger is null ? UiStyle.Good : UiStyle.Bad,
                        Crew(crew, 130, -40)),
                    Side(LocalizationService.Localize("CityCleanup.Panel.BossInfo.Heap"), heapPower, UiStyle.Ink,
                        new Picture(ModelKeys.Heap(corner), 130) { AlignSelf = Align.Centre }),
                },
            },
            FightButton,
        ]);
        // Without a danger word the card is complete. The badge goes in at index 1, so the heading
        // must already hold at least one child.
        if (danger is null) return;
        Frame.Heading.Children.Insert(1, new Row
        {
            Height = 68, Padding = new(26, 0), AlignSelf = Align.Centre, Align = Align.Centre, Radius = 34, Gradient = UiStyle.Red,
            Children = { new Label(danger, UiStyle.Bright(36)) },
        });
    }

    public PushButton FightButton { get; } = new(LocalizationService.Localize("CityCleanup.Panel.BossInfo.Fight"), ButtonStyle.Green)
    {
        Name = "Load", Height = 146, Face = { TextStyle = new(60) },
    };

    /// <summary>
    /// Tile makes the column, so its spacing is set afterwards.
    /// </summary>
    static Column Side(string whose, string power, Rgba colour, UiNode picture)
    {
        var side = Tile(UiStyle.Row, picture, new Label(power, UiStyle.Dark(68) with { Color = colour }) { Align = Align.Centre },
            new Label(whose, UiStyle.Small) { Align = Align.Centre });
        side.Spacing = 4;
        return side;
    }
}
