using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>News of a value that has changed.</summary>
/// <param name="Header">Which value; a newer floater with the same one takes the place of an older.</param>
/// <param name="StatType">Gives the icon; none for news without one.</param>
/// <param name="ShowDelta">Whether the difference is shown, too.</param>
public sealed record UpgradeFloaterDto(string Header, UpgradeableStatType? StatType = null, bool ShowDelta = false)
{
    public string Previous { get; init; } = "";
    public string Current { get; init; } = "";
    public string Delta { get; init; } = "";
}

/// <summary>Small cards that rise over the junkyard, one at a time, when an upgrade has changed something.</summary>
public interface IUpgradeFloaterModel
{
    IObservable<UpgradeFloaterDto> OnShowUpgradeFloater { get; }

    void Show(UpgradeFloaterDto upgradeFloaterDto);

    /// <summary>One for every change of a stat, until the scope ends.</summary>
    /// <param name="dto">The stat.</param>
    /// <param name="disposer">The scope.</param>
    /// <param name="dtoTemplate">Everything but the values.</param>
    /// <param name="valueFormatter">Writes them.</param>
    void ListenForUpgradeFloater(UpgradeableStatDTO dto, IDisposer disposer, UpgradeFloaterDto dtoTemplate, Func<double, string> valueFormatter);
}

public sealed class UpgradeFloaterModel(IStatListenerRegistry statListenerRegistry, IDisposer disposer) : IUpgradeFloaterModel
{
    readonly Subject<UpgradeFloaterDto> onShowUpgradeFloater = new Subject<UpgradeFloaterDto>().AddTo(disposer);

    public IObservable<UpgradeFloaterDto> OnShowUpgradeFloater => onShowUpgradeFloater;

    public void Show(UpgradeFloaterDto upgradeFloaterDto) => onShowUpgradeFloater.OnNext(upgradeFloaterDto);

    public void ListenForUpgradeFloater(UpgradeableStatDTO dto, IDisposer disposer, UpgradeFloaterDto dtoTemplate, Func<double, string> valueFormatter) =>
        statListenerRegistry.RegisterListener(dto.CurrentStatId).Value.SelectNonNullValue().Pairwise()
            .WhereTuple((previous, current) => !previous.AlmostEqual(current))
            .Subscribe((previous, current) => Show(dtoTemplate with
            {
                Previous = valueFormatter(previous),
                Current = valueFormatter(current),
                Delta = dtoTemplate.ShowDelta ? valueFormatter(current - previous) : "",
            })).AddTo(disposer);
}
