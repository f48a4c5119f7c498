namespace Dazidiro.Remote;

/// <summary>Finds out where content that is not shipped comes from.</summary>
public interface IRemoteContentInitializer
{
    Task Initialize();
}

/// <summary>Makes sure that the content packages are there which the player needs now.</summary>
public interface IQuorrelContentSetupService
{
    Task<bool> Setup();
}
