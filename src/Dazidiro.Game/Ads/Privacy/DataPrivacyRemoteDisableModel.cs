using Dazidiro.Engine.Composition;

namespace Dazidiro.Ads;

/// <summary>Lets the maker stop all sharing of data from afar.</summary>
public sealed class DataPrivacyRemoteDisableModel(
    IDataPrivacyService privacy, NotesConsent notes, IRemoteConfigService remoteConfig, IDisposer disposer) : IInitializable
{
    public void Initialize() => remoteConfig.GetRemoteConfig<DataPrivacyRemoteDisableDto?>("DataPrivacyRemoteDisable", default(DataPrivacyRemoteDisableDto))
        .Subscribe(record =>
        {
            privacy.SetDataSharingDisabledByRemote(record is { OptOutUser: true });
            notes.Update(); // now, not at the next start
        }).AddTo(disposer);
}

[CreateSchema(Configuration = "DataPrivacyRemoteDisable")]
public sealed class DataPrivacyRemoteDisableDto
{
    public bool OptOutUser;
}
