using System.Xml.Linq;

namespace Engine;

/// <summary>
/// One of the elements that make up a template, one laid over the other: first those of the template it builds on, then the
/// groups of its table from the outside in, last its own.
/// </summary>
internal readonly record struct TemplatePart(TemplateFile File, XElement Element);
