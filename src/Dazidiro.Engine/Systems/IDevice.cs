namespace Dazidiro.Engine.Systems;

public interface IDevice
{
    /// <summary>Random, made on the first start and kept in the profile; it says nothing about the computer.</summary>
    string Id { get; }
}
