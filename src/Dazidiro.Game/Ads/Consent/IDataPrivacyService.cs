using System.Reactive;

namespace Dazidiro.Ads;

/// <summary>What the player has agreed to.</summary>
public interface IDataPrivacyService
{
    /// <summary>Whether he was asked.</summary>
    bool HasConsentStatusStored { get; }

    /// <summary>Content that the service chooses for him.</summary>
    bool HasConsentPBPersonalizedContent { get; }

    IObservable<Unit> OnPrivacyStateChanged { get; }
}
