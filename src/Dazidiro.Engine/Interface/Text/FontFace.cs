namespace Dazidiro.Engine.Interface;

/// <summary>The fonts of the game; each is a file "Roboto-….ttf". The numbers stand in the draw list.</summary>
public enum FontFace : byte
{
    Black,
    Medium,
}
