using System.Collections.Immutable;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Rules;

/// <summary>
/// A destroyed scene object or component counts as none, but the language doesn't know. What a field, property or list has kept is
/// therefore asked with <c>Exists()</c> or filtered with <c>OrNone()</c>, never tested against null as it is.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class DestroyedCountsAsNone : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor rule = new(
        id: "DUV001",
        title: "A destroyed object counts as none",
        messageFormat: "'{0}' may have been destroyed, which this test doesn't see. Write '{1}'.",
        category: "Engine",
        defaultSeverity: DiagnosticSeverity.Error,
        isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [rule];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(start =>
        {
            // The engine itself knows what it destroys.
            if (start.Compilation.GetTypeByMetadataName("Engine.IMortal") is { } mortal && !IsSame(mortal.ContainingAssembly, start.Compilation.Assembly))
                start.RegisterOperationAction(it => Check(it, mortal),
                    OperationKind.ConditionalAccess, OperationKind.Coalesce, OperationKind.CoalesceAssignment,
                    OperationKind.IsPattern, OperationKind.IsType, OperationKind.PropertySubpattern, OperationKind.Binary);
        });
    }

    private static void Check(OperationAnalysisContext context, INamedTypeSymbol mortal)
    {
        var (tested, instead) = context.Operation switch
        {
            IConditionalAccessOperation it => (it.Operation, "{0}.OrNone()?."),
            ICoalesceOperation it => (it.Value, "{0}.OrNone() ??"),
            ICoalesceAssignmentOperation it => (it.Target, "{0} = {0}.OrNone() ??"),
            IIsPatternOperation { Pattern: IConstantPatternOperation } it => (it.Value, "!{0}.Exists()"),
            IIsPatternOperation { Pattern: INegatedPatternOperation { Pattern: IConstantPatternOperation } } it => (it.Value, "{0}.Exists()"),
            IIsPatternOperation it => (it.Value, "{0}.OrNone() is"),
            IIsTypeOperation it => (it.ValueOperand, "{0}.OrNone() is"),
            IPropertySubpatternOperation it => (it.Member, "{0}.OrNone() is"),
            IBinaryOperation { OperatorKind: BinaryOperatorKind.Equals } it => (ComparedToNull(it), "!{0}.Exists()"),
            IBinaryOperation { OperatorKind: BinaryOperatorKind.NotEquals } it => (ComparedToNull(it), "{0}.Exists()"),
            _ => default,
        };
        while (tested is IConversionOperation conversion)
            tested = conversion.Operand;
        if (tested?.Type is { } type && type.AllInterfaces.Any(it => IsSame(it, mortal)) && IsKept(tested, mortal))
            context.ReportDiagnostic(Diagnostic.Create(
                rule, tested.Syntax.GetLocation(), tested.Syntax, string.Format(instead, tested.Syntax)));
    }

    private static IOperation? ComparedToNull(IBinaryOperation it) =>
        IsNull(it.RightOperand) ? it.LeftOperand : IsNull(it.LeftOperand) ? it.RightOperand : null;

    private static bool IsNull(IOperation operand) => operand.ConstantValue is { HasValue: true, Value: null };

    /// <summary>It was stored earlier and may have been destroyed since. What the engine hands out exists.</summary>
    private static bool IsKept(IOperation tested, INamedTypeSymbol mortal) => tested switch
    {
        IArrayElementReferenceOperation => true,
        IMemberReferenceOperation { Member: var member } when IsSame(member.ContainingAssembly, mortal.ContainingAssembly) => false,
        IFieldReferenceOperation => true,
        IPropertyReferenceOperation { Property: var property } => property.IsIndexer || IsStored(property),
        ILocalReferenceOperation { Local: var local } => StartOf(local, tested.SemanticModel!) is { } start && IsKept(start, mortal),
        _ => false,
    };

    /// <summary>Without code of its own, which could have filtered.</summary>
    private static bool IsStored(IPropertySymbol property) =>
        property.GetMethod is { } getter && getter.GetAttributes().Any(it => it.AttributeClass?.Name == "CompilerGeneratedAttribute")
        || property.ContainingType.GetMembers().OfType<IFieldSymbol>().Any(field => IsSame(field.AssociatedSymbol, property));

    private static IOperation? StartOf(ILocalSymbol local, SemanticModel model) =>
        local.DeclaringSyntaxReferences.FirstOrDefault()?.GetSyntax() is { } declaration
            ? (model.GetOperation(declaration) as IVariableDeclaratorOperation)?.Initializer?.Value
            : null;

    private static bool IsSame(ISymbol? one, ISymbol? other) => SymbolEqualityComparer.Default.Equals(one, other);
}
