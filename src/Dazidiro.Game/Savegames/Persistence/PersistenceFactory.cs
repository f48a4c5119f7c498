using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

/// <summary>Makes the persistence of one record of a list: <c>binder.Bind&lt;PersistenceFactory&lt;ManagerSavegame, ManagerPersistence&gt;&gt;()</c>.</summary>
public sealed class PersistenceFactory<TSave, TPers>(CustomFactory factory) : CustomFactory<TSave, TPers, TPers>(factory)
    where TPers : class;
