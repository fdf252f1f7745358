/*
 * Lays a template's XML over a root object in two phases. Build first walks the parts, later ones
 * refining earlier ones, and creates, finds or removes children and components; component values
 * are only noted in settings. Once all objects stand, the noted values are read and written.
 * Position, tag and the like skip the second phase and are set at once. The notes are never
 * cleared, so a second Build on the same builder would apply them again.
 */
using System.Xml.Linq;

namespace Engine;

/// <summary>Makes the objects of one template. Whatever is wrong is logged with its line and left out.</summary>
internal sealed class TemplateBuilder(Assets assets, TemplateLibrary library)
{
    /// <summary>
    /// Keyed by component and value, so a later part's word replaces an earlier one's. Scope and
    /// root are kept along because reading happens after the walk that knew them.
    /// </summary>
    private readonly OrderedDictionary<(Component, TemplateValue), Setting> settings = [];
    /// <summary>
    /// Templates whose laying has begun but not ended, known by their last part's element. Lay
    /// takes each out again, so two siblings may use the same one.
    /// </summary>
    private readonly HashSet<XElement> open = [];

    private sealed record Setting(XObject At, TemplateFile File, TemplateScope Scope, SceneObject Root);

    public void Build(SceneObject root, List<TemplatePart> parts)
    {
        Lay(root, parts, including: null);

        // Values come last: they may refer to any child, and only what the outermost part says is read.
        var reader = new TemplateReader(assets, library);
        // A component may have been removed after its values were noted; those are passed over.
        foreach (var ((component, value), setting) in settings)
            if (!component.Destroyed && reader.TryRead(value.Type, setting.At, setting.File, setting.Scope, new(component.Object, setting.Root), out var read))
                value.Write(component, read);
    }

    /// <param name="including">The element that asks for another template as a child, with the scope and root it stands in.</param>
    private void Lay(SceneObject target, List<TemplatePart> parts, (TemplatePart Part, TemplateScope Scope, SceneObject Root)? including)
    {
        if (!open.Add(parts[^1].Element))
        {
            var at = including?.Part ?? parts[^1];
            at.File.Report(at.Element, "The template contains itself.");
            return;
        }
        var scope = new TemplateScope();
        // Order decides the parameters: an attribute counts as one only if an earlier part
        // declared it. If a base declares speed as 1, a derived part says speed 3 and the
        // including element says speed 5, the result is 5.
        foreach (var (file, element) in parts)
        {
            foreach (var attribute in element.Attributes())
                if (scope.Has(attribute.Name.LocalName)) scope.Set(attribute.Name.LocalName, new(attribute.Value, file, attribute));
            foreach (var parameter in element.Elements("parameter"))
                if (parameter.Attribute("name") is not { } name) file.Report(parameter, "A parameter needs a name.");
                else scope.Set(name.Value, new(parameter.Attribute("value")?.Value ?? "", file, parameter));
        }
        // The including element's words are filled from the scope it stands in, not from the new
        // one; those that can't be filled leave the parameter as it was.
        if (including is { } outer)
            foreach (var attribute in outer.Part.Element.Attributes())
                if (scope.Has(attribute.Name.LocalName) && outer.Scope.Fill(new(attribute.Value, outer.Part.File, attribute)) is { } value)
                    scope.Set(attribute.Name.LocalName, value);

        foreach (var part in parts) Lay(target, part, scope, target, scope);
        // The including element's own content comes last, so that it overrides the template, and
        // keeps its outer scope and root. The new scope goes along just to tell which attributes
        // were parameters.
        if (including is var (own, around, root)) Lay(target, own, around, root, scope);
        open.Remove(parts[^1].Element);
    }

    /// <summary>Adds what one element says: first what stands in it, then its attributes, save those that are parameters.</summary>
    private void Lay(SceneObject target, TemplatePart part, TemplateScope scope, SceneObject root, TemplateScope? parameters)
    {
        // Elements come before attributes because SetOnAny needs the components to exist; it also
        // lets an attribute override the same value said inside.
        foreach (var element in part.Element.Elements())
            switch (element.Name.LocalName)
            {
                case "parameter" or "template" or "group": break;
                case "object": LayChild(target, part with { Element = element }, scope, root); break;
                default: LayComponent(target, part with { Element = element }, scope, root); break;
            }
        foreach (var attribute in part.Element.Attributes())
        {
            string name = attribute.Name.LocalName;
            if (name is "name" or "base" or "if" or "remove" || parameters?.Has(name) == true) continue;
            if (scope.Fill(new(attribute.Value, part.File, attribute)) is { } words && !TryPlace(target, name, words)) SetOnAny(target, attribute, part.File, scope, root);
        }
    }

    private void LayChild(SceneObject parent, TemplatePart part, TemplateScope scope, SceneObject root)
    {
        var element = part.Element;
        if (!Wanted(part, scope)) return;
        if (element.Attribute("name") is not { } attribute || scope.Fill(new(attribute.Value, part.File, attribute)) is not { } name)
        {
            part.File.Report(element, "An object needs a name.");
            return;
        }
        // A name that is already there means changing the inherited child, not adding a second
        // one.
        var child = parent.Find(name.Text);
        if (element.Attribute("remove") is not null)
        {
            if (child is null) name.Report($"There is no child '{name.Text}' to remove.");
            child?.Destroy();
            return;
        }
        if (child is null)
        {
            // For 'arm/hand' the holder is 'arm' and the new child 'hand'; a missing 'arm' is
            // reported, not created.
            int slash = name.Text.LastIndexOf('/');
            var holder = slash < 0 ? parent : parent.Find(name.Text[..slash]);
            if (holder is null)
            {
                name.Report($"There is no child '{name.Text[..slash]}'.");
                return;
            }
            child = new SceneObject(name.Text[(slash + 1)..], holder);
        }
        // Without a base, or with one that can't be filled, the content belongs to the surrounding
        // template's scope and root. With one, the child becomes the root of that template. An
        // unknown base leaves the child in place but without this element's content.
        if (element.Attribute("base") is not { } built) Lay(child, part, scope, root, parameters: null);
        else if (scope.Fill(new(built.Value, part.File, built)) is not { } other) Lay(child, part, scope, root, parameters: null);
        else if (library.PartsOf(other.Text, part.File) is { } parts) Lay(child, parts, (part, scope, root));
        else other.Report($"There is no template '{other.Text}'.");
    }

    private static Type? Component(XElement element, TemplateFile file)
    {
        string name = element.Name.LocalName;
        try
        {
            if (ComponentTypes.Find(name) is { } type) return type;
            file.Report(element, $"There is no component '{name}'.");
        }
        catch (InvalidOperationException fault)
        {
            file.Report(element, fault.Message);
        }
        return null;
    }

    private void LayComponent(SceneObject target, TemplatePart part, TemplateScope scope, SceneObject root)
    {
        var element = part.Element;
        if (!Wanted(part, scope)) return;
        if (Component(element, part.File) is not { } type) return;
        // Only the exact class counts, so a component of a derived class does not stand in for it.
        var component = target.Components.FirstOrDefault(item => item.GetType() == type);
        if (element.Attribute("remove") is not null)
        {
            if (component is null) part.File.Report(element, $"There is no {type.Name} to remove.");
            component?.Destroy();
            return;
        }
        component ??= target.Add(ComponentValues.New(type));
        // Elements follow attributes, so where both name the same value the element wins.
        foreach (var said in element.Attributes().Concat<XObject>(element.Elements()))
        {
            string name = NameOf(said);
            if (name == "if") continue;
            if (Find(type, name) is { } value) Set(component, value, said, part.File, scope, root);
            else part.File.Report(said, $"{type.Name} has no value '{name}'.");
        }
    }

    /// <summary>Rows of tables give the values of the root's components as attributes of their own.</summary>
    private void SetOnAny(SceneObject target, XAttribute attribute, TemplateFile file, TemplateScope scope, SceneObject root)
    {
        // The first component that has such a value takes it, and later ones with the same name
        // are left alone.
        foreach (var component in target.Components)
            if (Find(component.GetType(), attribute.Name.LocalName) is { } value)
            {
                Set(component, value, attribute, file, scope, root);
                return;
            }
        file.Report(attribute, $"'{attribute.Name.LocalName}' is neither a parameter nor a value of the object or its components.");
    }

    private void Set(Component component, TemplateValue value, XObject at, TemplateFile file, TemplateScope scope, SceneObject root) =>
        settings[(component, value)] = new Setting(at, file, scope, root);

    /// <summary>
    /// No condition means yes. One that can't be filled means no, as do 'no' and 'false'; other
    /// text, even an empty one, means yes.
    /// </summary>
    private static bool Wanted(TemplatePart part, TemplateScope scope) =>
        part.Element.Attribute("if") is not { } condition || scope.Fill(new(condition.Value, part.File, condition)) is { Text: not ("no" or "false") };

    private static bool TryPlace(SceneObject target, string name, TemplateWords words)
    {
        try
        {
            switch (name)
            {
                case "active": target.SetActive(TemplateText.Flag(words.Text)); break;
                case "tag": target.Tag = words.Text; break;
                case "layer": target.Layer = words.Text; break;
                case "position": target.LocalPosition = TemplateText.Triple(words.Text, 0); break;
                case "angle": target.LocalAngle = TemplateText.Number(words.Text); break;
                case "angles": target.LocalAngles = TemplateText.Triple(words.Text, 0); break;
                case "scale": target.LocalScale = TemplateText.Triple(words.Text, 1); break;
                default: return false;
            }
        }
        catch (FormatException fault)
        {
            words.Report(fault.Message);
        }
        // True after a fault too: the name was known, and false would make the caller search the
        // components and complain a second time.
        return true;
    }

    internal static string NameOf(XObject said) => said is XAttribute attribute ? attribute.Name.LocalName : ((XElement)said).Name.LocalName;

    /// <summary>A value by its name; the first letter may be small.</summary>
    internal static TemplateValue? Find(Type type, string name)
    {
        // The exact name goes first; 'speed' finds Speed only when no value is itself called
        // 'speed'.
        var values = ComponentValues.Of(type);
        return values.FirstOrDefault(value => value.Name == name)
            ?? values.FirstOrDefault(value => value.Name.Length == name.Length && char.ToLowerInvariant(value.Name[0]) == name[0] && value.Name.AsSpan(1).SequenceEqual(name.AsSpan(1)));
    }
}
