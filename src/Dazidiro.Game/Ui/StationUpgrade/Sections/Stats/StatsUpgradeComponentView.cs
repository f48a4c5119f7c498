using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Something about a station that gets better with every level: how far it is, what the next level brings, and the button for it.</summary>
public class StatsUpgradeComponentView : Column
{
    const float BarHeight = 44, ButtonHeight = 116, DeltasWidth = 256;
    const int MostDeltas = 2;

    readonly Label maxedContainer = new("", UiStyle.Dark(44) with { Color = UiStyle.Good }) { Align = Align.Centre, Height = ButtonHeight };

    public StatsUpgradeComponentView(string name)
    {
        Name = name;
        Spacing = UiStyle.Gap;
        Deltas = [.. MostDeltas.TimesSelect(() => new Delta())];
        DeltasContainer = new() { Width = DeltasWidth, Spacing = 6, Children = { Deltas } };
        UpgradeButton = new("", ButtonStyle.Green, PictureKeys.Currency(CurrencyType.Cash))
        {
            Name = "Upgrade", Grow = 1, Height = ButtonHeight, HasPrice = true,
        };
        UpgradeButton.Face.SetText(() => LocalizationService.Localize("Label.Upgrade"));
        UpgradeButton.Face.Sound.SoundIdOnClick = SoundEffectId.ButtonUpgrade;
        UpgradeButton.KnownAs(ArrowLocation.UpgradeMainComponentButton);
        CostText = UpgradeButton.Face.Put(new Label("", UiStyle.Number));
        maxedContainer.SetText(LocalizationService.Max);

        Heading = Add(new Row { Spacing = UiStyle.Gap, MinHeight = 64, Children = { IconImage, TitleText, LevelSlider } });
        UpgradeRow = Add(new Row { Spacing = UiStyle.Gap, Children = { DeltasContainer, UpgradeButton } });
        Add(maxedContainer);
        HasReachedMaxLevel = false;
    }

    public IconTile IconImage { get; } = new(null, 64);
    public Label TitleText { get; } = new("", UiStyle.Strong) { MinWidth = 170 };

    /// <summary>To the next milestone, with the level on it.</summary>
    public ProgressBar LevelSlider { get; } = new(UiStyle.Amber, BarHeight) { Name = "Level", Grow = 1 };

    public HoldButton UpgradeButton { get; }
    public Label CostText { get; }

    /// <summary>What the next level brings.</summary>
    public IReadOnlyList<Delta> Deltas { get; }
    public Column DeltasContainer { get; }

    /// <summary>What the next level brings and costs, or that there is none.</summary>
    public bool HasReachedMaxLevel { set => (UpgradeRow.Active, maxedContainer.Active) = (!value, value); }

    /// <summary>Put at its end what the next milestone gives.</summary>
    public Row Heading { get; }

    /// <summary>Between heading and button: what the levels so far have brought.</summary>
    public void AddFacts(UiNode facts) => Children.Insert(1, facts);

    protected Row UpgradeRow { get; }

    public sealed class Delta : Row
    {
        public Delta()
        {
            Spacing = 10;
            Justify = Align.Centre;
            Children.Add([IconImage, ValueText]);
        }

        public IconTile IconImage { get; } = new(null, 44);
        public Label ValueText { get; } = new("", UiStyle.Dark(36) with { Color = UiStyle.Good });
    }
}
