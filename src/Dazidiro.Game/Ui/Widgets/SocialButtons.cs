using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A button for each of the game's pages outside. Their names are the same in every language.</summary>
public sealed class SocialButtons : Row
{
    public SocialButtons() => (Name, Spacing) = ("Socials", UiStyle.Gap);

    /// <param name="types">Those that there are. Without any it takes no room.</param>
    /// <param name="open">Shows one of them.</param>
    public void Show(IReadOnlyCollection<SocialType> types, Action<SocialType> open)
    {
        Children.Clear();
        Active = types.Count > 0;
        foreach (var type in types)
        {
            var button = new PushButton(type.ToString(), ButtonStyle.Blue, PictureKeys.Link) { Name = type.ToString(), Grow = 1 };
            button.OnClickAsObservable().Subscribe(() => open(type)).AddTo(button.Lifetime);
            Add(button);
        }
    }
}
