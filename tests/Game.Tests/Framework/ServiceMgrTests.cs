using Engine;

namespace UIFramework.Tests;

public class ServiceMgrTests
{
    [Fact]
    public void The_first_service_of_a_name_stays_and_a_missing_one_is_reported()
    {
        _ = new Scene();
        using var log = Log.Collect();
        var first = new Lives();
        ServiceMgr.Register(first);
        ServiceMgr.Register(new Lives());
        Assert.Same(first, ServiceMgr.Get<Lives>());
        Assert.Null(ServiceMgr.Get<ServiceMgrTests>());
        Assert.Equal(["Error: service重复注册：Lives", "Error: 尝试获取的service不存在：ServiceMgrTests"], log.Lines);
    }

    private sealed class Lives;
}
