namespace Dazidiro.Engine.Systems;

/// <summary>Shows an address that has been checked.</summary>
public interface IBrowser
{
    /// <summary>Fails as soon as it is clear that nothing here can show it.</summary>
    Task Show(Uri address);
}
