using Dazidiro.Engine.Composition;

namespace Dazidiro.Analytics;

/// <summary>From the root context on events also say how far the player is, and since when he plays.</summary>
public sealed class MetadataRegistrationModel : IInitializable
{
    public MetadataRegistrationModel(IMetadataModel metadataModel, IProgressMetadataService progress, ISessionMetadata session)
    {
        metadataModel.AddOrReplaceProvider(progress);
        metadataModel.AddOrReplaceProvider(session);
    }

    public void Initialize() { }
}
