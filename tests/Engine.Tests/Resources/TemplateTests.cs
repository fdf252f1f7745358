/*
 * Writes template XML into a temporary folder, loads it through Assets and examines the built
 * object or the logged faults. Tests of sound templates mostly go through Load, which fails on any
 * line in the log; tests of faults collect the log themselves and load directly. The order leads
 * from single values through inheritance and tables to faults and copies. Each call of
 * files.Assets() opens the folder anew, so all files must be written before the load that needs
 * them.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class TemplateTests : IDisposable
{
    private readonly AssetFixture files = new();

    /// <summary>
    /// Makes Sample and both Twins known to templates by name, once for all tests of the class.
    /// </summary>
    static TemplateTests() => ComponentTypes.Add(typeof(Sample).Assembly);

    public void Dispose() => files.Dispose();

    /// <summary>
    /// Without a file it loads what the test has written before; with one, xml must be given too. A
    /// missing asset is logged, so the empty log also vouches that the result isn't null.
    /// </summary>
    private SceneObject Load(string key, string? file = null, string? xml = null)
    {
        if (file is not null) files.Write(file, xml!);
        using var log = Log.Collect();
        var template = files.Assets().Load<SceneObject>(key);
        Assert.Empty(log.Lines);
        return template!;
    }

    [Fact]
    public void Components_get_values_of_every_kind()
    {
        // The attribute template="template:part" below refers to this file, so it has to exist
        // before the load.
        files.Write("templates/part.xml", "<template/>");
        var root = Load("templates/piece", "templates/piece.xml", """
            <template layer="EHole">
              <Sample lives="3" speed="1.5" title="Two words" enableFall="yes" level="Warning" perLife="Error Info" offset="1,2" points="1,2,3 4,5"
                      color="#ff0000" curve="0:0 0.5:2 1:0" gradient="0:#ffffff 1:#ffffff00" show="wave/show" stages="wave/show/* none" other="wave" template="template:part">
                <texts><text>one thing</text><text>another</text></texts>
                <range from="1" to="2" names="a b"/>
                <ranges><range from="3"/><range to="4"/></ranges>
              </Sample>
              <object name="wave" position="1,2" angle="90" scale="2" active="no">
                <object name="show" tag="coin"><object name="1"/><object name="2"/></object>
                <Sample other="."/>
              </object>
            </template>
            """);
        var sample = root.Get<Sample>()!;
        var wave = root.Find("wave")!;
        Assert.Equal("EHole", root.Layer);
        Assert.Equal((3, 1.5f, "Two words", true, LogLevel.Warning), (sample.Lives, sample.speed, sample.Title, sample.enableFall, sample.level));
        Assert.Equal([LogLevel.Error, LogLevel.Info], sample.perLife);
        Assert.Equal(new Vector2(1, 2), sample.offset);
        // Parts that are left out become zero: "4,5" is read as (4, 5, 0).
        Assert.Equal([new(1, 2, 3), new(4, 5, 0)], sample.points);
        Assert.Equal(new Color(1, 0, 0), sample.Color);
        Assert.Equal(2, sample.curve!.Evaluate(0.5f));
        // Alpha falls from ff at 0 to 00 at 1, so halfway it is 0.5.
        Assert.Equal(0.5f, sample.gradient!.Evaluate(0.5f).A);
        Assert.Same(root.Find("wave/show"), sample.show);
        Assert.Equal([root.Find("wave/show/1"), root.Find("wave/show/2"), null], sample.stages);
        Assert.Same(wave.Get<Sample>(), sample.other);
        // A path starts at the object that bears the component, so "." on wave leads to wave's own
        // Sample.
        Assert.Same(sample.other, sample.other!.other);
        Assert.Equal("part", sample.template!.Name);
        Assert.Equal(["one thing", "another"], sample.texts);
        Assert.Equal(["a", "b"], sample.range!.names);
        Assert.Equal([(3, 0), (0, 4)], sample.ranges.Select(range => (range.from, range.to)));
        // A single number scales x and y and leaves z at 1; the position's missing z is 0.
        Assert.Equal((false, new Vector3(1, 2, 0), 90, new Vector3(2, 2, 1)), (wave.ActiveSelf, wave.LocalPosition, wave.LocalAngle, wave.LocalScale));
    }

    [Fact]
    public void A_template_changes_what_it_builds_on_by_name()
    {
        files.Write("templates/old.xml", """
            <template>
              <parameter name="hits" value="1"/>
              <Sample lives="{hits}" show="wave/show" title="old"/>
              <object name="wave"><object name="show" tag="old"/><object name="glow"/></object>
            </template>
            """);
        // Elements here meet those of the base: Sample changes the one already there, and an
        // object is found by its path and then extended or removed. The attribute hits sets the
        // base's parameter, separately for the root (2) and for inner (3).
        var root = Load("templates/new", "templates/new.xml", """
            <template base="old" hits="2">
              <Sample title="new"/>
              <object name="wave/show" tag="new"><object name="bear"/></object>
              <object name="wave/glow" remove="yes"/>
              <object name="inner" base="old" hits="3"/>
            </template>
            """);
        var sample = root.Get<Sample>()!;
        Assert.Equal((2, "new"), (sample.Lives, sample.Title));
        // show was written in the base, yet it refers to the object as changed here.
        Assert.Equal("new", sample.show!.Tag);
        Assert.NotNull(root.Find("wave/show/bear"));
        Assert.Null(root.Find("wave/glow"));
        Assert.Equal(3, root.Find("inner")!.Get<Sample>()!.Lives);
        // The inner copy of the base refers to its own children, not to those of the root.
        Assert.Same(root.Find("inner/wave/show"), root.Find("inner")!.Get<Sample>()!.show);
    }

    [Fact]
    public void A_row_of_a_table_takes_the_rest_from_its_groups_and_the_common_shape()
    {
        // A parameter without a value is empty, and an object whose if is empty is left out.
        // {levels * lives} makes a list of as many entries as lives says, repeating the last
        // level: Warning Error with 3 lives becomes Warning, Error, Error.
        files.Write("templates/shape.xml", """
            <template>
              <parameter name="lives" value="1"/>
              <parameter name="levels" value="Info"/>
              <parameter name="label"/>
              <Sample lives="{lives}" perLife="{levels * lives}" title="{label}" level="{levels last}"/>
              <object name="label" if="{label}"/>
            </template>
            """);
        // An attribute of a row or group sets a parameter of the shape if there is one, such as
        // lives, and otherwise a value of the component, such as enableFall.
        files.Write("templates/pieces.xml", """
            <templates base="shape">
              <template name="plain"/>
              <group enableFall="yes" lives="3">
                <object name="shared"/>
                <template name="falling"/>
                <template name="heavy" levels="Warning Error" label="{lives} hits" enableFall="no"/>
                <template name="heavier" base="heavy" lives="4"><object name="own"/></template>
              </group>
            </templates>
            """);
        // Rows are named by file and row; the group leaves no trace in the key.
        Assert.Equal(["templates/pieces/plain", "templates/pieces/falling", "templates/pieces/heavy", "templates/pieces/heavier", "templates/shape"], files.Assets().Templates("templates"));

        // Two spaces stand before False because the title is empty.
        Assert.Equal("1 Info  False label:False shared:False own:False", Say("plain"));
        Assert.Equal("3 Info,Info,Info  True label:False shared:True own:False", Say("falling"));
        Assert.Equal("3 Warning,Error,Error 3 hits False label:True shared:True own:False", Say("heavy"));
        // heavier takes levels and label from heavy, but the label is worked out with its own
        // lives, hence 4 hits. enableFall is True again: the group's yes goes before the no of the
        // base.
        Assert.Equal("4 Warning,Error,Error,Error 4 hits True label:True shared:True own:True", Say("heavier"));

        string Say(string name)
        {
            var root = Load("templates/pieces/" + name);
            var sample = root.Get<Sample>()!;
            return $"{sample.Lives} {string.Join(',', sample.perLife)} {sample.Title} {sample.enableFall} "
                + string.Join(' ', new[] { "label", "shared", "own" }.Select(child => $"{child}:{root.Find(child) is not null}"));
        }
    }

    /// <summary>
    /// Each row holds one mistake, which must give exactly one error. The piece that uses itself as
    /// a base must end in a fault too, instead of being built without end.
    /// </summary>
    [Theory]
    [InlineData("<Sampel/>", "There is no component 'Sampel'.")]
    [InlineData("<Twin/>", "'Twin' may be Engine.Tests.Left.Twin or Engine.Tests.Right.Twin: the template must say which.")]
    [InlineData("<Sample life='1'/>", "Sample has no value 'life'.")]
    [InlineData("<Sample lives='many'/>", "'many' is no whole number that fits.")]
    [InlineData("<Sample level='Loud'/>", "There is no LogLevel 'Loud'.")]
    [InlineData("<Sample enableFall='on'/>", "'on' is neither yes nor no.")]
    [InlineData("<Sample color='red'/>", "'red' is no colour; write #rrggbb or #rrggbbaa.")]
    [InlineData("<Sample curve='0:0 1'/>", "'0:0 1' is no curve; write time:value for each key.")]
    [InlineData("<Sample show='wave'/>", "'piece' has no child 'wave'.")]
    [InlineData("<Sample other='child'/><object name='child'/>", "'piece/child' has no Sample.")]
    [InlineData("<Sample template='template:none'/>", "There is no template 'none'.")]
    [InlineData("<Sample unwritable='x'/>", "A Thread cannot be written in a template.")]
    [InlineData("<Sample><range form='1'/></Sample>", "Range has no value 'form'.")]
    [InlineData("<Sample title='{name}'/>", "There is no parameter 'name'.")]
    [InlineData("<object/>", "An object needs a name.")]
    [InlineData("<object name='x' base='none'/>", "There is no template 'none'.")]
    [InlineData("<object name='x' base='piece'/>", "The template contains itself.")]
    [InlineData("<object name='x' color='1'/>", "'color' is neither a parameter nor a value of the object or its components.")]
    [InlineData("<object name='x' position='left'/>", "'left' is no number.")]
    [InlineData("<object name='x/y'/>", "There is no child 'x'.")]
    [InlineData("<object>", "The 'object' start tag on line 2 position 2 does not match the end tag of 'template'. Line 3, position 3.")]
    public void A_fault_is_logged_with_its_line_and_the_rest_is_built(string xml, string fault)
    {
        files.Write("templates/piece.xml", $"<template tag='built'>\n{xml}\n</template>");
        using var log = Log.Collect();
        var root = files.Assets().Load<SceneObject>("templates/piece");
        // Only errors are counted, so a line of another level doesn't disturb the test.
        string line = Assert.Single(log.Lines, text => text.StartsWith("Error"));
        Assert.Matches($"^Error: assets/templates/piece.xml:[23]: ", line);
        Assert.EndsWith(fault, line);
        // Where the XML itself can't be parsed there is no root to look at; after any other fault
        // the rest of the template must still be there.
        if (!fault.StartsWith("The 'object'")) Assert.Equal("built", root!.Tag);
    }

    /// <summary>
    /// Both Twins are registered, so the short name would be a fault; the full name as the
    /// element's name picks one.
    /// </summary>
    [Fact]
    public void The_namespace_tells_twins_apart() =>
        Assert.NotNull(Load("templates/piece", "templates/piece.xml", "<template><Engine.Tests.Right.Twin/></template>").Get<Right.Twin>());

    [Fact]
    public void A_fault_in_a_row_is_found_there_and_not_in_the_shape()
    {
        files.Write("templates/shape.xml", "<template><parameter name='lives'/><Sample lives='{lives}'/></template>");
        files.Write("templates/pieces.xml", "<templates base='shape'>\n<template name='a' lives='x'/>\n<template name='a'/>\n<template name='b' base='b'/></templates>");
        using var log = Log.Collect();
        // Both loads share these assets, and the doubled row is expected in the log only once.
        var assets = files.Assets();
        assets.Load<SceneObject>("templates/pieces/a");
        assets.Load<SceneObject>("templates/pieces/b");
        Assert.Equal([
            "Error: assets/templates/pieces.xml:3: There are two templates 'a'.",
            "Error: assets/templates/pieces.xml:2: 'x' is no whole number that fits.",
            "Error: assets/templates/pieces.xml:4: The template builds on itself.",
        ], log.Lines);
    }

    [Fact]
    public void A_missing_picture_leaves_a_placeholder()
    {
        files.Write("templates/piece.xml", "<template><SpriteRenderer sprite='art/none'/></template>");
        using var log = Log.Collect();
        // The missing picture is logged as an error, but the renderer still gets a sprite and not
        // null.
        Assert.Same(Sprite.Missing, files.Assets().Load<SceneObject>("templates/piece")!.Get<SpriteRenderer>()!.Sprite);
        Assert.Equal("Error: assets/templates/piece.xml:1: There is no Sprite 'art/none'.", Assert.Single(log.Lines));
    }

    [Fact]
    public void Copies_behave_like_objects_made_by_hand()
    {
        var template = Load("templates/piece", "templates/piece.xml", "<template><Sample perLife='Info Info' show='show'/><object name='show'/></template>");
        // Made after the template and passed to nobody, yet the copies below end up under its
        // root.
        var scene = new Scene();
        var one = template.Copy().Get<Sample>()!;
        one.perLife[0] = LogLevel.Error;
        // Copied only after the first copy's array was changed, so an array shared with the
        // template or between copies would show here.
        var two = template.Copy().Get<Sample>()!;
        Assert.Equal(LogLevel.Info, two.perLife[0]);
        // The reference into the template's children is turned to the same child of the copy.
        Assert.Same(two.Object.Find("show"), two.show);
        Assert.True(two.Running);
        Assert.Same(scene.Root, two.Object.Parent);
    }
}
