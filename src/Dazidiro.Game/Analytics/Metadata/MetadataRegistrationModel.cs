using Dazidiro.Engine.Composition;

namespace Dazidiro.Analytics;

/// <summary>From the root context on events also say how far the player is, since when he has played, and in which groups he is.</summary>
public sealed class MetadataRegistrationModel : IInitializable
{
    public MetadataRegistrationModel(IMetadataModel metadataModel, IProgressMetadataService progress, ISessionMetadata session, IAbTestMetadataService abTests)
    {
        metadataModel.AddOrReplaceProvider(progress);
        metadataModel.AddOrReplaceProvider(session);
        metadataModel.AddOrReplaceProvider(abTests);
    }

    public void Initialize() { }
}
