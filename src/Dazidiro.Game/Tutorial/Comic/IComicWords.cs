namespace Dazidiro.Tutorial;

/// <summary>Words in a picture, so many seconds after it has come.</summary>
interface IComicWords
{
    void Show(float seconds);
}
