namespace Dazidiro.Backend;

/// <summary>Hides single items, to see how the game does without them.</summary>
public sealed class HiddenItemsAspect(IReadOnlyList<string> ids) : IRemoteDataFilterAspect
{
    public bool IsIncluded(RemoteDataItem dataItem) => !ids.Contains(dataItem.Id);
}
