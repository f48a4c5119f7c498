using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Ads;

/// <summary>Starts the game as soon as everything is settled with the player.</summary>
public sealed class DataPrivacyPromptModel(ISceneManagementService scenes, DataPrivacyInitializer privacy) : IInitializable
{
    public void Initialize() => SettleAndStart().Forget();

    /// <summary>A frame later, as the game cannot begin while this scene is still being made.</summary>
    async Task SettleAndStart()
    {
        await privacy.InitializeAsync();
        MainThread.Post(_ => scenes.InitializeGame());
    }
}
