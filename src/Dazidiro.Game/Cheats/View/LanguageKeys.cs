using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;

namespace Dazidiro.Cheats;

/// <summary>For those who check texts: F3 and F4 build the level anew in the language before or after this one.</summary>
public sealed class LanguageKeys(UserInput input, ILanguageService languages, ISceneManagementService scenes) : ITickable
{
    public void Tick()
    {
        if (scenes.IsLoading.Value) return;
        if (input.WasPressed(Key.F3)) Speak(languages.CurrentLanguage.Value.PreviousWrap());
        else if (input.WasPressed(Key.F4)) Speak(languages.CurrentLanguage.Value.NextWrap());
    }

    void Speak(Language language)
    {
        languages.SetLanguage(language);
        scenes.ReloadLevel().Forget();
    }
}
