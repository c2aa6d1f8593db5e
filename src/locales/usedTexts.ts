/*
 * Finds the calls of `t` and `i18n.t` in the program's sources and works out which keys each can
 * ask for. The TypeScript compiler supplies the types: literal types give the keys directly, while
 * templates, constants and parameters of helper functions are traced to their values. Each step
 * returns `known` keys together with `isOpen`, and `together` joins the results of alternatives.
 * An unknown value thus stays visible up to the finished list instead of being dropped.
 */
import ts from 'typescript';

interface PossibleTranslationKeys {
  known: string[];
  /** True if the expression can be any string, so that its possible keys are unknown. */
  isOpen: boolean;
}

export interface TranslationCall extends PossibleTranslationKeys {
  place: string;
  /**
   * Counted from 0, as the compiler does.
   */
  line: number;
  /** Key with "*" for each inserted value. */
  pattern: string;
  hasDefault: boolean;
}

const together = (all: PossibleTranslationKeys[]): PossibleTranslationKeys => ({
  known: all.flatMap(({ known }) => known),
  isOpen: all.some(({ isOpen }) => isOpen),
});
/**
 * Means that there is no value at all, for example with `undefined`; `OPEN` means that nothing is
 * known about the value.
 */
const NONE: PossibleTranslationKeys = { known: [], isOpen: false };
const OPEN: PossibleTranslationKeys = { known: [], isOpen: true };

export function findTranslationCalls(root: string): TranslationCall[] {
  const { config } = ts.readConfigFile(`${root}/tsconfig.json`, ts.sys.readFile);
  const { fileNames, options } = ts.parseJsonConfigFileContent(config, ts.sys, root);
  // Expects paths that begin with `root`, and a `root` without a slash at its end.
  const isOurs = (path: string) => /^\/(src|app)\/.*(?<!\.test|\.d)\.tsx?$/.test(path.slice(root.length));
  // Declaration files are loaded for their types, although their calls aren't searched.
  const program = ts.createProgram(
    fileNames.filter(path => isOurs(path) || path.endsWith('.d.ts')),
    options,
  );
  const checker = program.getTypeChecker();

  function ofType(type: ts.Type): PossibleTranslationKeys {
    if (type.isUnion()) return together(type.types.map(ofType));
    if (type.isStringLiteral() || type.isNumberLiteral()) return { known: [String(type.value)], isOpen: false };
    const isNothing = type.flags & (ts.TypeFlags.Undefined | ts.TypeFlags.Null | ts.TypeFlags.Never);
    return isNothing ? NONE : OPEN;
  }

  function valuesOf(code: ts.Expression): PossibleTranslationKeys {
    if (ts.isParenthesizedExpression(code)) return valuesOf(code.expression);
    if (ts.isConditionalExpression(code)) return together([valuesOf(code.whenTrue), valuesOf(code.whenFalse)]);
    // Joins each beginning with each possible value: `a.${x}.z` with x as 'b' or 'c' gives "a.b.z"
    // and "a.c.z". A value with no known strings empties the list, and `isOpen` then tells that
    // keys are missing from it.
    if (ts.isTemplateExpression(code)) {
      const start: PossibleTranslationKeys = { known: [code.head.text], isOpen: false };
      return code.templateSpans.reduce((before, { expression, literal }) => {
        const next = valuesOf(expression);
        return {
          known: before.known.flatMap(text => next.known.map(value => text + value + literal.text)),
          isOpen: before.isOpen || next.isOpen,
        };
      }, start);
    }
    const typed = ofType(checker.getTypeAtLocation(code));
    // Tracing is needed only if the type says too little, and it works only from a plain name.
    if (!typed.isOpen || !ts.isIdentifier(code)) return typed;
    const origin = checker.getSymbolAtLocation(code)?.valueDeclaration;
    if (origin && ts.isParameter(origin) && ts.isIdentifier(origin.name)) return handedTo(origin);
    // Only a `const` is followed to its first value, since other variables may be given a new one
    // later.
    const isConstant = origin && ts.isVariableDeclaration(origin) && origin.parent.flags & ts.NodeFlags.Const;
    return isConstant && origin.initializer ? valuesOf(origin.initializer) : typed;
  }

  /**
   * Values that the file passes to its own helper functions, such as `const text = (key: string) => t(`gifts.${key}`)`.
   */
  function handedTo(parameter: ts.ParameterDeclaration): PossibleTranslationKeys {
    const helper = parameter.parent;
    // An arrow function has no name of its own, so the name of its variable is used. Without
    // either, the callers can't be found.
    const name = ts.isVariableDeclaration(helper.parent) ? helper.parent.name : helper.name;
    if (!name) return OPEN;
    const symbol = checker.getSymbolAtLocation(name);
    const position = helper.parameters.indexOf(parameter);
    const handed: PossibleTranslationKeys[] = [];
    walk(parameter.getSourceFile(), node => {
      if (node === name || !ts.isIdentifier(node) || checker.getSymbolAtLocation(node) !== symbol) return;
      const isCall = ts.isCallExpression(node.parent) && node.parent.expression === node;
      const value = isCall && (node.parent as ts.CallExpression).arguments[position];
      // A call that leaves out the argument adds no value. If the helper is mentioned without
      // being called, for example handed on as a callback, its arguments are unknown.
      handed.push(value ? valuesOf(value) : isCall ? NONE : OPEN);
    });
    return together(handed);
  }

  // All members of a union must be strings: `string | undefined` is no certain default text.
  const isText = (type: ts.Type): boolean =>
    type.isUnion() ? type.types.every(isText) : Boolean(type.flags & ts.TypeFlags.StringLike);

  return program
    .getSourceFiles()
    .filter(({ fileName }) => isOurs(fileName))
    .flatMap(file => {
      const asked: TranslationCall[] = [];
      walk(file, node => {
        if (!ts.isCallExpression(node) || !/^(i18n\.)?t$/.test(node.expression.getText())) return;
        const [key, more] = node.arguments;
        if (!key) return;
        // The second argument is either the default text itself or an object of options that may
        // contain `defaultValue`.
        const type = more && checker.getTypeAtLocation(more);
        asked.push({
          ...valuesOf(key),
          place: `${file.fileName.slice(root.length + 1)}: ${key.getText()}`,
          line: file.getLineAndCharacterOfPosition(node.getStart()).line,
          pattern: ts.isTemplateExpression(key)
            ? key.head.text + key.templateSpans.map(({ literal }) => `*${literal.text}`).join('')
            : '',
          hasDefault: type !== undefined && (isText(type) || type.getProperty('defaultValue') !== undefined),
        });
      });
      return asked;
    });
}

function walk(node: ts.Node, visit: (node: ts.Node) => void) {
  visit(node);
  ts.forEachChild(node, child => walk(child, visit));
}
