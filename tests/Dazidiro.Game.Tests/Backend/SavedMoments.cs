/*
 * Records a value from the preferences after every save of a running game, so that a test can look
 * at each state a kill could leave behind. Play starts the game with Store in place of the usual
 * key-value store; Store passes everything on and, after each Save, adds what the look function
 * returns to this list.
 */
using Dazidiro.App;
using Dazidiro.Engine.Storage;
using Dazidiro.Frame;
using Dazidiro.Testing;

namespace Dazidiro.Backend.Tests;

/// <summary>What the preferences say each time they have reached the disk: a kill may leave any of it.</summary>
sealed class SavedMoments<T>(Func<IKeyValueStore, T> look) : List<T>
{
    /// <summary>The whole game, with the service in its profile.</summary>
    public PlayedGame Play(string profile, ChosenAccount account)
    {
        var game = PlayedGame.Start(binder =>
        {
            binder.Instance(account);
            binder.Install<ProjectInstaller>();
            binder.Make(resolver => new Store((KeyValueStore)resolver.Create(typeof(KeyValueStore)), store => Add(look(store))))
                .Only<IKeyValueStore>().Replace();
        }, profile);
        // Returns once loading is over, so the list may already hold moments from the start.
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        return game;
    }

    sealed class Store(KeyValueStore store, Action<IKeyValueStore> onSaved) : IKeyValueStore, IDisposable
    {
        public int GetInt(string key, int absent) => store.GetInt(key, absent);
        public float GetFloat(string key, float absent) => store.GetFloat(key, absent);
        public string GetString(string key, string absent) => store.GetString(key, absent);
        public void SetInt(string key, int value) => store.SetInt(key, value);
        public void SetFloat(string key, float value) => store.SetFloat(key, value);
        public void SetString(string key, string value) => store.SetString(key, value);
        public bool Has(string key) => store.Has(key);
        public void Delete(string key) => store.Delete(key);
        public void DeleteAll() => store.DeleteAll();
        public void Dispose() => store.Dispose();

        public void Save()
        {
            store.Save();
            // Must follow the save: taken earlier, the moment would show values that are not on
            // disk yet.
            onSaved(store);
        }
    }
}
