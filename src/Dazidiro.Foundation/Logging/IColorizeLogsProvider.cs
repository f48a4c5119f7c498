/*
 * Switches the colour tags in console text on or off at run time.
 */
namespace Dazidiro.Foundation;

public interface IColorizeLogsProvider
{
    void SetUseColorize(bool value);
}
