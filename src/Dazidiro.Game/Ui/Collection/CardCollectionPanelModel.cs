namespace Dazidiro.Ui;

public interface ICardCollectionPanelModel
{
    /// <summary>Which tab is to be shown; any one means the last one.</summary>
    CardCollectionPanelModel.Tab RequestedTab { get; }

    void OpenFor(CardCollectionPanelModel.Tab tab);
}

public sealed class CardCollectionPanelModel(IOpenPanelService openPanelService) : ICardCollectionPanelModel
{
    public enum Tab
    {
        Any = -1,
        SuperTrucks = 0,
        Managers = 1,
    }

    public Tab RequestedTab { get; private set; }

    public void OpenFor(Tab tab)
    {
        RequestedTab = tab;
        openPanelService.OpenPanel<CardCollectionPanelView>();
    }
}
