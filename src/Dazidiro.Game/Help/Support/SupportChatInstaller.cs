/*
 * Registers what the support chat needs and starts it. SupportChatInstaller binds the config, the
 * classes that answer questions about player and device, the listener and the logger, then pulls
 * in SupportChatWrapperInstaller for the service and the wrapper. When SupportChatSetupModel is
 * initialized, it calls Setup on that service.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Help;

/// <summary>Game context.</summary>
public sealed class SupportChatInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // The file is read while the bindings are being installed. Two entries for one platform
        // throw here, since the config keys its entries by platform.
        binder.Instance(ConfigFile.Read<SupportChatConfig>());
        binder.Bind<SupportChatSetupModel>();
        binder.Bind<SupportChatDurnhalIdProvider>();
        binder.Bind<SupportChatSpenderContextProvider>();
        binder.Bind<SupportChatProgressionInfoFieldProvider>();
        binder.Bind<SupportChatApplicationInformationProvider>();
        binder.Bind<SupportChatDeviceInformationProvider>();
        binder.Bind<SupportChatPlatformProvider>();
        binder.Bind<SupportChatAbTestProvider>();
        binder.Bind<SupportChatAccountDataProvider>();
        binder.Bind<SupportChatFacebookProvider>();
        binder.Bind<SupportChatEventListener>();
        binder.Bind<SupportChatLogger>();
        binder.Bind<SupportChatLanguageProvider>();
        binder.Install<SupportChatWrapperInstaller>();
    }
}

public sealed class SupportChatWrapperInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<MobileSupportChatService>().Eager();
        binder.Bind<BasicCustomIssueFieldProvider>();
        binder.Bind<SupportChatSdkWrapper>();
    }
}

/// <summary>The support is there as soon as somebody plays.</summary>
public sealed class SupportChatSetupModel(ISupportChatService support, ISupportChatWrapperLogger logger) : IInitializable
{
    public void Initialize()
    {
        // Setup runs only while the service says that it is not initialized, so a second call
        // after a finished setup does no harm to a running support.
        if (support.Initialized.Value) logger.Debug("[SupportChatSetupModel] Already Initialized, skipping");
        else
        {
            logger.Debug("[SupportChatSetupModel] Setting Up");
            support.Setup();
        }
        // This only reports; nothing is set up for push notifications here.
        if (support.PushNotificationsInitialized.Value) logger.Debug("[SupportChatSetupModel] Push Notifications Already Initialized, skipping");
    }
}
