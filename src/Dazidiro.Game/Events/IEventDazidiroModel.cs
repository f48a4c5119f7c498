using Dazidiro.Progression;
using Dazidiro.Remote;

namespace Dazidiro.Events;

/// <summary>One event yard, from its announcement until it has been closed with the player.</summary>
public interface IEventDazidiroModel : IRemoteEventModel, IEventProgress
{
    IEventDazidiroMetaModel DazidiroMetaModel { get; }
    IReadOnlyReactiveProperty<bool> HasSeenEventEndedPopup { get; }
    bool HasParticipatedInEvent { get; }

    /// <summary>The last one whose prize the player had before the event began anew; -1 for none.</summary>
    int LastPaidMilestone { get; }

    void MarkEventStartPopupAsSeen();
    void MarkEventEndPopupAsSeen();
}

public interface IEventDazidiroMetaModel : IEventMetaModel
{
    IEventMetaModel EventMetaModel { get; }

    /// <summary>The large picture that announces it; null for the game's own.</summary>
    IRemoteAsset? KeyArtImage { get; }

    /// <summary>The same for the HUD.</summary>
    IRemoteAsset? BubbleImage { get; }

    /// <summary>Null when the shipped balance holds as it is.</summary>
    string? EventStageBalanceConfigId { get; }
}

/// <summary>The event yard of the moment.</summary>
public interface IEventDazidiroFeatureModel
{
    /// <summary>The player enters it. Nothing happens unless it runs and he has not been there yet.</summary>
    void SetEventAsStarted();

    IReadOnlyReactiveProperty<IOptional<IEventDazidiroModel>> Current { get; }
}
