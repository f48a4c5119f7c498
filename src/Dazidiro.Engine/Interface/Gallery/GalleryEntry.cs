namespace Dazidiro.Engine.Interface;

/// <summary>A widget or panel that can be seen alone, with made-up data.</summary>
/// <param name="Name">By which it is asked for, "Button.Green".</param>
/// <param name="Build">Makes it anew; it is put into the middle of an empty screen.</param>
public sealed record GalleryEntry(string Name, Func<UiNode> Build);
