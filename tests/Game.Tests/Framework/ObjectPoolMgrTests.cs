using System.Numerics;
using Engine;
using Engine.Tests;
using MatchGame.Tests;

namespace UIFramework.Tests;

public sealed class ObjectPoolMgrTests : IDisposable
{
    private readonly AssetFixture files = new();
    private readonly Scene scene;
    private readonly SceneObject form;

    public ObjectPoolMgrTests()
    {
        files.Write("UITemplates/coin.xml", "<template position=\"3,4\"><object name=\"shine\" /></template>");
        scene = new Scene { Assets = files.Assets() };
        form = new SceneObject("form");
        Pool.Registered("coin", "UITemplates/coin");
        Pool.Registered("coin", "UITemplates/other");
    }

    private static ObjectPoolMgr Pool => ObjectPoolMgr.GetInstance();

    public void Dispose() => files.Dispose();

    [Fact]
    public void Copies_come_out_oldest_first_and_as_if_new()
    {
        var next = Pool.PreloadingTemplate("coin", 2)!;
        Assert.False(next.ActiveInHierarchy);
        var first = Pool.TakeTemplate("coin", form, new Vector3(1, 2, 0))!;
        var second = Pool.TakeTemplate("coin", form)!;
        Assert.Same(next, first);
        Assert.Equal((form, new Vector3(1, 2, 0), true, "coin"), (first.Parent, first.LocalPosition, first.ActiveSelf, first.Name));

        first.LocalScale = new Vector3(5);
        first.LocalAngle = 90;
        Pool.SaveTemplate("coin", second);
        Pool.SaveTemplate("coin", first);
        Pool.SaveTemplate("coin", first);
        Assert.Same(second, Pool.TakeTemplate("coin", form));
        Assert.Same(first, Pool.TakeTemplate("coin", form));
        Assert.NotSame(first, Pool.TakeTemplate("coin", form));
        Assert.Equal((Vector3.One, 0), (first.LocalScale, first.LocalAngle));
    }

    [Fact]
    public void What_died_with_its_form_is_not_handed_out_again()
    {
        var coin = Pool.TakeTemplate("coin", form)!;
        form.Destroy();
        scene.Step();
        Pool.SaveTemplate("coin", coin);
        Assert.True(Pool.TakeTemplate("coin", scene.Root).Exists());
    }

    [Fact]
    public void Unknown_pools_and_templates_give_nothing_and_say_so()
    {
        Pool.Registered("ghost", "UITemplates/ghost");
        using var log = Log.Collect();
        Assert.Null(Pool.TakeTemplate("life", form));
        Assert.Null(Pool.TakeTemplate("ghost", form));
        Assert.Equal(3, log.Lines.Count);
        Assert.Equal("Error: 没有注册: life", log.Lines[0]);
    }

    [Fact]
    public void Preloading_calls_once_when_everything_is_ready()
    {
        int ready = 0;
        var loader = ResourcesMgr.GetInstance();
        using (Log.Collect())
        {
            loader.Preloading("UITemplates/coin");
            loader.Preloading("UITemplates/missing");
            loader.PreloadingAction(() => ready++);
            Assert.Equal(0, ready);
            Steps.Until(() => ready == 1);
        }
        loader.Preloading("UITemplates/coin");
        for (int i = 0; i < 5; i++) scene.Step();
        Assert.Equal(1, ready);
    }
}
