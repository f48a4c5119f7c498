namespace Dazidiro.Engine.Systems;

public enum NetworkReachability
{
    NotReachable = 0,
    CarrierDataNetwork = 1,
    LocalAreaNetwork = 2,
}

public interface IReachability
{
    /// <summary>Cheap enough to read in every frame.</summary>
    NetworkReachability Current { get; }
}
