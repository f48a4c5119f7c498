/*
 * Lets callers read and replace the clipboard's text through one property.
 */
namespace Dazidiro.Engine.Systems;

public interface IClipboard
{
    string Text { get; set; }
}
