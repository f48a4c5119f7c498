namespace Dazidiro.Backend;

/// <summary>Which items the game gets to see of those that the service has sent.</summary>
public interface IRemoteDataFilter
{
    /// <summary>What it says counts from the next full synchronisation on.</summary>
    void Add(IRemoteDataFilterAspect aspect);

    /// <summary>Back to what is meant for this version of the game.</summary>
    void Clear();

    bool IsIncluded(RemoteDataItem dataItem);
}

/// <summary>One reason to hide an item.</summary>
public interface IRemoteDataFilterAspect
{
    bool IsIncluded(RemoteDataItem dataItem);
}

public sealed class RemoteDataFilter(VersionFilterAspect version) : IRemoteDataFilter
{
    readonly List<IRemoteDataFilterAspect> aspects = [version];

    public void Add(IRemoteDataFilterAspect aspect) => aspects.Add(aspect);

    public void Clear()
    {
        aspects.Clear();
        aspects.Add(version);
    }

    public bool IsIncluded(RemoteDataItem dataItem) => aspects.TrueForAll(aspect => aspect.IsIncluded(dataItem));
}
