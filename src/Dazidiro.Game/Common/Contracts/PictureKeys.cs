namespace Dazidiro.Common;

/// <summary>Keys of the pictures that the interface shows. Each is taken of one of the game's models.</summary>
public static class PictureKeys
{
    /// <summary>A manager's portrait, by his id.</summary>
    public static string Manager(int id) => $"Portrait.{id}";

    /// <param name="name">Marga, Kito or Gloss.</param>
    /// <param name="expression">Default, Explaining, Shocked, CountSmirk, Angry or Happy.</param>
    public static string Speaker(string name, string expression) => $"Portrait.{name}.{expression}";
}
