using Newtonsoft.Json;

namespace Dazidiro.Savegames;

public sealed class TutorialCollectionSavegame : CollectionSavegame<TutorialSavegame>
{
    /// <summary>Some tutorial was broken off, so the player may have done by himself what it is about.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public bool HasLetGo;
}

public sealed class TutorialSavegame
{
    public TutorialId TutorialId;
    public TutorialExecutionState State;
    public int CurrentStepIndex;
}
