namespace Dazidiro.Engine.Systems;

/// <summary>Shows an address that has been checked.</summary>
public interface IBrowser
{
    void Show(Uri address);
}
