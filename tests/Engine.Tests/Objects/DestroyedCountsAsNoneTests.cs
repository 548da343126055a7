using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Engine.Tests.Objects;

/// <summary>The rule that the build checks: what was kept and may have been destroyed is never tested against null as it is.</summary>
public class DestroyedCountsAsNoneTests
{
    [Fact]
    public async Task The_build_names_what_to_write_instead()
    {
        (string Code, string? Instead)[] cases =
        [
            ("_ = Kept is null;", "!Kept.Exists()"),
            ("_ = null != Kept;", "Kept.Exists()"),
            ("_ = Kept?.Name;", "Kept.OrNone()?."),
            ("_ = Property ?? Object;", "Property.OrNone() ??"),
            ("Kept ??= Object;", "Kept = Kept.OrNone() ??"),
            ("_ = this is { Property: { Active: true } };", "Property.OrNone() is"),
            ("_ = List[0] is { } first;", "List[0].OrNone() is"),
            ("var local = Kept; _ = local is null;", "!local.Exists()"),
            ("_ = Kept.OrNone()?.Name; _ = Kept.Exists();", null),
            ("_ = Get<Label>() is { } it ? it.Object?.Parent ?? Object : null;", null),
            ("_ = Filtered is null || Text is null;", null),
        ];
        var source = $$"""
            using Engine;
            using System.Collections.Generic;
            class Sample : Component
            {
                public SceneObject Kept, Other;
                public string Text;
                public SceneObject Property { get; set; }
                public SceneObject Filtered => Other.OrNone();
                public List<SceneObject> List;
                void Run()
                {
                    {{string.Join('\n', cases.Select(it => it.Code))}}
                }
            }
            """;
        var end = TestContext.Current.CancellationToken;
        var known = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator);
        var compilation = CSharpCompilation.Create(
            "Sample",
            [CSharpSyntaxTree.ParseText(source, cancellationToken: end)],
            known.Select(path => MetadataReference.CreateFromFile(path)),
            new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary));
        Assert.DoesNotContain(compilation.GetDiagnostics(end), it => it.Severity == DiagnosticSeverity.Error);

        var found = await compilation.WithAnalyzers([new Rules.DestroyedCountsAsNone()]).GetAnalyzerDiagnosticsAsync(end);
        Assert.Equal(
            cases.Where(it => it.Instead is not null).Select(it => $"Write '{it.Instead}'."),
            found.OrderBy(it => it.Location.SourceSpan).Select(it => it.GetMessage()[it.GetMessage().IndexOf("Write")..]));
    }
}
