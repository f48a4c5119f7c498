/*
 * Keeps two flags in the savegame: whether the rating panel and the feedback panel have been
 * shown. Each class wraps one savegame field in a reactive property, which starts from the saved
 * value.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Help;

public interface IRateUsPersistence
{
    IReactiveProperty<bool> HasSeenRateUsPanel { get; }
}

public sealed class RateUsPersistence : AbstractPersistence, IRateUsPersistence
{
    /// <summary>
    /// The lambda puts a new value into the savegame object, so nobody else has to copy it there.
    /// </summary>
    public RateUsPersistence(RateUsSavegame savegame, IDisposer disposer) : base(disposer) =>
        HasSeenRateUsPanel = CreateSyncedProperty(savegame.HasSeenRateUsPanel, value => savegame.HasSeenRateUsPanel = value);

    public IReactiveProperty<bool> HasSeenRateUsPanel { get; }
}

public interface IPlayerFeedbackPersistence
{
    IReactiveProperty<bool> HasShownPlayerFeedbackPanel { get; }
}

public sealed class PlayerFeedbackPersistence : AbstractPersistence, IPlayerFeedbackPersistence
{
    public PlayerFeedbackPersistence(PlayerFeedbackSavegame savegame, IDisposer disposer) : base(disposer) =>
        HasShownPlayerFeedbackPanel = CreateSyncedProperty(savegame.HasShownPlayerFeedbackPanel, value => savegame.HasShownPlayerFeedbackPanel = value);

    public IReactiveProperty<bool> HasShownPlayerFeedbackPanel { get; }
}
