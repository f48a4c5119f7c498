/*
 * Backs the settings entry that reopens the consent panel. CanOpen is computed again when the
 * connection changes, CanModify when the kit's status does.
 */
using System.Reactive.Linq;

namespace Dazidiro.Ads;

public sealed class DataPrivacySettingsModel : IDataPrivacySettingsModel
{
    readonly IDataPrivacyProcessor processor;

    public DataPrivacySettingsModel(IDataPrivacyProcessor processor, INetworkConnectionProvider connection, IDisposer disposer)
    {
        this.processor = processor;
        CanOpen = connection.IsConnected.Select(isConnected => isConnected && !processor.IsEditor && processor.IsInitialized).ToReactiveProperty()
            .AddTo(disposer);
        CanModify = processor.IsCMPStatusAvailable.Select(_ => processor.GetCanModifySettings()).ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> CanModify { get; }
    public IReadOnlyReactiveProperty<bool> CanOpen { get; }

    public void Open()
    {
        // Checked anew at the click, since the connection may have gone in the meantime; obstacles
        // are not logged here.
        if (processor.CanEnterConsentFlow(logError: false) && processor.GetCanModifySettings()) processor.ShowConsentPanel(onComplete: null);
    }
}
