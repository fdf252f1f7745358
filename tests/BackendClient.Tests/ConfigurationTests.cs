/*
 * Checks what Init logs and builds from a configuration, and that logging can be switched off; the
 * SDK's state is static, so the test turns logging on again.
 */
using Nimbrel;
using static Nimbrel.NimbrelSdk;

namespace BackendClientTests;

public sealed class ConfigurationTests
{
    [Fact]
    public void Starting_prints_where_it_connects()
    {
        using var log = new LogLines();
        var config = new SdkConfig { hostName = "host", port = 81, projectId = "P", version = "1.2", platformId = 2, channelId = 1 };
        config.InitHttpsProtocol(true);
        Init(config);
        // Adds a single log line and leaves the former configuration in place.
        Init(null);
        Assert.Same(config, GetSDKConfig());
        Assert.Equal(
            [
                "### SdkVersion:2.4.0", "### Request url:https://host:81/nimbrelServer/", "### Project id:P", "### Game version:1.2", "### Language:", "### Res version:",
                "### PlatformID:2;ChannelID:1;UserCategory:", "### SDK config is null.Please set the config first.",
            ],
            log.All);
        Assert.Equal("""{"version":"1.2","platform":2,"userCategory":"","country":"","origin":"","campaign":""}""", config.baseLabel);

        SetLogStatus(false);
        Log("unheard");
        SetLogStatus(true);
        // Seven lines from the first Init and one from the second; "unheard" would make nine.
        Assert.Equal(8, log.All.Length);
    }
}
