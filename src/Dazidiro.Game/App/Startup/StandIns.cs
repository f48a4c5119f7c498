using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Analytics;
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;
using Dazidiro.Remote;

namespace Dazidiro.App;

// In the place of services that the game can start without: each says at once that all is well.

/// <summary>Nobody reminds the player.</summary>
sealed class NoReminders : ILocalPushNotificationService, ILocalPushNotificationsPermissionModel
{
    public IReadOnlyReactiveProperty<bool> IsEnabled { get; } = new ReactiveProperty<bool>(false);
    public void SetIsEnabled(bool value) { }
    public bool Schedule(LocalPushNotification notification) => false;
    public void Cancel(string type) { }
}

/// <summary>Nobody looks where the player is.</summary>
sealed class UnknownPlace : IGeoLocationProvider
{
    public Task<string> GetCountryCode() => Task.FromResult("");
}

sealed class ShippedContentOnly : IRemoteContentInitializer, IQuorrelContentSetupService
{
    public Task Initialize() => Task.CompletedTask;
    public Task<bool> Setup() => Task.FromResult(true);
}

/// <summary>Reports say nothing about the player.</summary>
sealed class NoMetadata : IMetadataModel
{
    public void SetAllowIncompleteMetadata(bool value) { }
    public void AllowGeoClientCall() { }
}

/// <summary>Everybody belongs to the first group that gets something new.</summary>
sealed class NoTestGroups : IClientAbTestingService
{
    readonly Dictionary<string, IClientAbTestingVariant> variants = [];

    public void RegisterClientAbTest(string abTestIdentifier, IClientAbTestingVariant[] variants, IClientAbTestingVariant? controlVariant) =>
        this.variants[abTestIdentifier] = variants[0];

    public IClientAbTestingVariant GetClientVariant(string abTestIdentifier) => variants[abTestIdentifier];
    public bool IsClientVariantNull(string abTestIdentifier) => false;
    public void PublishAbTestingEvent(string abTestIdentifier, bool isPublishedImmediately, bool isExcludingMetaData) { }
}
