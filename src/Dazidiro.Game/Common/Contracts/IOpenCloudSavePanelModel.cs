namespace Dazidiro.Common;

/// <summary>Whether the savegames in the cloud ask for the player.</summary>
public interface IOpenCloudSavePanelModel
{
    /// <summary>The player has to choose between two games.</summary>
    IReadOnlyReactiveProperty<bool> HasConflict { get; }

    /// <summary>He has to do that, or to sign in. Otherwise the cloud minds itself.</summary>
    IReadOnlyReactiveProperty<bool> NeedsPlayer { get; }

    /// <summary>He is looking at them, or at what they ask.</summary>
    bool IsPanelOpen { get; }
}
