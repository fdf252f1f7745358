using System.Collections.Immutable;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace TableRows;

/// <summary>
/// Part of the game's build: makes a row class of every table in assets/Excel, and the list of all tables.
/// Common_Sheet1.csv becomes MatchGame.Tables.Common.Sheet1, with a property for each column.
/// </summary>
[Generator]
public sealed class RowClassGenerator : IIncrementalGenerator
{
    private static readonly DiagnosticDescriptor unusable = new("TABLE1", "Unusable table", "{0}: {1}", "Tables", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var tables = context.AdditionalTextsProvider.Where(file => file.Path.EndsWith(".csv", StringComparison.Ordinal)).Select(Read);
        context.RegisterSourceOutput(tables.Collect(), Write);
    }

    private static Table Read(AdditionalText file, CancellationToken stop)
    {
        var lines = file.GetText(stop)!.Lines;
        string Line(int index) => index < lines.Count ? lines[index].ToString().Replace("\"", "") : "";
        return new Table(Path.GetFileNameWithoutExtension(file.Path), Line(0), Line(1));
    }

    private static void Write(SourceProductionContext context, ImmutableArray<Table> tables)
    {
        foreach (var table in tables.Where(table => table.Fault is not null))
            context.ReportDiagnostic(Diagnostic.Create(unusable, null, table.File, table.Fault));
        var sound = tables.Where(table => table.Fault is null).OrderBy(table => table.File, StringComparer.Ordinal).ToList();
        var classes = sound.GroupBy(table => (table.Workbook, table.Sheet)).Select(same => same.First());
        context.AddSource("Tables.g.cs", SourceText.From($$"""
            #nullable enable
            #pragma warning disable CS8981 // Sheets may have names in lower case.
            using UIFramework;

            {{string.Join("\n", classes.Select(RowClass))}}
            namespace MatchGame.Tables
            {
                internal static class AllTables
                {
                    /// <summary>Every table but the languages'.</summary>
                    public static void Load(ExcelMgr manager)
                    {
            {{string.Join("\n", sound.Where(table => !table.IsLanguage).Select(table =>
                $"            manager.Load<{table.Columns[0]!.Type}, {table.Workbook}.{table.Sheet}>(\"{table.File}\", {table.Workbook}.{table.Sheet}.Header);"))}}
                    }
                }
            }

            """, Encoding.UTF8));
    }

    // Few members, and fields in place of setters: whatever runs here is compiled at each start of the game.
    private static string RowClass(Table table)
    {
        var columns = table.Columns.Select(column => column!).ToList();
        string own = $"ISheetRow<{columns[0].Type}, {table.Sheet}>";
        return $$"""
            namespace MatchGame.Tables.{{table.Workbook}}
            {
                /// <summary>A row of assets/Excel/{{(table.IsLanguage ? "Language*" : table.Workbook)}}_{{table.Sheet}}.csv.</summary>
                public sealed class {{table.Sheet}} : {{own}}
                {
            {{string.Join("\n", columns.Select(column =>
                $"        private {column.Type} _{column.Name}{column.Type switch { "string" => " = \"\"", "int[]" => " = []", _ => "" }};\n"
                + $"        public {column.Type} {column.Name} {{ get => _{column.Name}; set => _{column.Name} = value; }}"))}}

                    /// <summary>The names and the types of the columns, a line each.</summary>
                    internal const string Header = "{{table.Header}}";

                    static {{table.Sheet}} {{own}}.Read(SheetReader cells, out {{columns[0].Type}} key) => new()
                    {
            {{string.Join("\n", columns.Select(column => $"            _{column.Name} = {(column == columns[0] ? "key = " : "")}cells.{column.Reader}(),"))}}
                    };
                }
            }

            """;
    }
}
