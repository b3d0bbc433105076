import { type Expression, Parser } from 'expr-eval-fork';

// A formula comes from a server: it may calculate, and reach nothing but its own values.
const parser = new Parser({
  operators: { assignment: false, fndef: false, array: false, in: false, concatenate: false } as object,
});
const { min, max, pow, round, ceil, floor } = Math;
parser.functions = Object.assign(Object.create(null), { min, max, pow, round, ceil, floor });

/** Reading a formula takes far longer than its calculation, which follows a finger on a slider. */
const known = new Map<string, Expression>();
function read(formula: string): Expression {
  const expression = known.get(formula) ?? parser.parse(formula);
  known.set(formula, expression);
  return expression;
}

/** The value of an arithmetic formula over named numbers; undefined when it has none. */
export function evaluateFormula(formula: string | undefined, values: Record<string, number | undefined>) {
  try {
    const expression = read(formula ?? '');
    const isKnown = (name: string) =>
      (Object.hasOwn(values, name) && values[name] !== undefined) || name in parser.functions;
    if (!expression.variables().every(isKnown)) return;
    const value: unknown = expression.evaluate(values as Record<string, number>);
    return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
  } catch {
    return;
  }
}
