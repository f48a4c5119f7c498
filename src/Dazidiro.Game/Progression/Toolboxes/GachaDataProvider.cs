namespace Dazidiro.Progression;

public interface IGachaDataProvider
{
    /// <summary>Null for a box that nobody knows.</summary>
    GachaToolboxDto? GetToolbox(int id);

    /// <summary>Boxes in which a card of this kind and rarity may be, from the smallest on.</summary>
    IEnumerable<int> FindToolboxesWith(GameItemType randomCard, Rarity rarity);
}

/// <summary>The shipped boxes, and what the maker makes of them. Entries from afar that make no sense are left out.</summary>
public sealed class GachaDataProvider : IGachaDataProvider
{
    readonly ILogger logger;
    readonly GachaRemoteDto shipped;
    GachaToolboxDto[] toolboxes;

    public GachaDataProvider(IRemoteConfigService remoteConfigService, IGachaConfig config, ILogger logger, IDisposer disposer)
    {
        this.logger = logger;
        shipped = config.FallbackDto;
        toolboxes = shipped.Toolboxes;
        remoteConfigService.GetRemoteConfig("Gacha", shipped).Subscribe(Learn).AddTo(disposer);
    }

    public GachaToolboxDto? GetToolbox(int id) => Array.Find(toolboxes, box => box.Id == id) ?? Array.Find(shipped.Toolboxes, box => box.Id == id);

    public IEnumerable<int> FindToolboxesWith(GameItemType randomCard, Rarity rarity) => toolboxes
        .Where(box => Array.Exists(box.GachaItems, item => item.GameItemType == randomCard && item.Rarity == rarity)).Select(box => box.Id).Order();

    void Learn(GachaRemoteDto settings) => toolboxes =
    [
        .. settings.Toolboxes.Select(box => box with { GachaItems = [.. box.GachaItems.Where(item => MakesSense(box.Id, item))] })
            .Where(box => box.GachaItems.Length > 0),
    ];

    bool MakesSense(int box, GachaItemDto item)
    {
        if (ToolboxRules.FindFault(item) is not { } fault) return true;
        logger.Error("Box {0} goes without one of its prizes: {1}", box, fault);
        return false;
    }
}
