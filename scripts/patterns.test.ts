/*
 * Checks the application's own source code for four kinds of mistakes: unescaped text in regular
 * expressions, lookups in objects with a prototype, expressions that backtrack excessively, and
 * sizes outside the design's scale. The files are parsed once into syntax trees, which the checks
 * walk without a type checker, so they judge by names and written types. The backtracking check
 * also loads some modules and times their expressions on made-up texts. Findings are texts that
 * name the place, so a failed expectation shows where to look. The three checks on syntax alone
 * first prove themselves on a faulty sample.
 */
import { execFileSync } from 'node:child_process';
import { basename, join } from 'node:path';
import { performance } from 'node:perf_hooks';
import ts from 'typescript';

const root = join(__dirname, '..');

let parsed: readonly ts.SourceFile[] | undefined;
const getParsedSourceFiles = () => (parsed ??= parseSources());

function parseSources() {
  // Lists tracked files and also new ones that Git doesn't ignore, so that code is checked before
  // it is committed.
  const files = execFileSync(
    'git',
    ['ls-files', '-co', '--exclude-standard', 'app', 'kit', 'models', 'server', 'src'],
    { cwd: root },
  );
  return String(files)
    .split('\n')
    .filter(file => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
    .map(file => read(file, ts.sys.readFile(join(root, file)) ?? ''));
}

/**
 * The last argument sets the `parent` links, which the searches for scopes, callers and positions
 * follow upwards.
 */
const read = (file: string, text: string) => ts.createSourceFile(file, text, ts.ScriptTarget.Latest, true);

function placeOf(node: ts.Node) {
  const source = node.getSourceFile();
  return `${source.fileName}:${source.getLineAndCharacterOfPosition(node.getStart()).line + 1}`;
}

function childrenOf(node: ts.Node) {
  const children: ts.Node[] = [];
  // `forEachChild` stops at the first truthy result, and `push` returns the new length. Without
  // `void`, only the first child would be found.
  ts.forEachChild(node, child => void children.push(child));
  return children;
}

function* walkSyntaxTree(node: ts.Node): Generator<ts.Node> {
  yield node;
  for (const child of childrenOf(node)) yield* walkSyntaxTree(child);
}

/**
 * Keyed by the text of the literal, so an expression that occurs in several places is timed once
 * and reported with all of them.
 */
function findRegularExpressions() {
  const found = new Map<string, string[]>();
  for (const source of getParsedSourceFiles())
    for (const node of walkSyntaxTree(source))
      if (ts.isRegularExpressionLiteral(node)) found.set(node.text, [...(found.get(node.text) ?? []), placeOf(node)]);
  return found;
}

const isFunction = (node?: ts.Node): node is ts.FunctionLikeDeclaration =>
  Boolean(node && (ts.isArrowFunction(node) || ts.isFunctionExpression(node) || ts.isFunctionDeclaration(node)));

type Named = ts.ParameterDeclaration | ts.VariableDeclaration | ts.PropertySignature;
const isNamed = (node: ts.Node): node is Named =>
  ts.isParameter(node) || ts.isVariableDeclaration(node) || ts.isPropertySignature(node);

/**
 * Picks the declaration with the smallest scope around the place, so that an inner variable hides
 * an outer one. Properties of types count as visible in the whole file: `user.name` finds `name:
 * string` in any type there, unless a closer variable or parameter is called `name`.
 */
function findDeclaration(name: string, place: ts.Node) {
  const scopeOf = (node: ts.Node): ts.Node =>
    !node.parent || isFunction(node) || ts.isBlock(node) || ts.isForOfStatement(node) ? node : scopeOf(node.parent);
  const around = [...walkSyntaxTree(place.getSourceFile())].filter(isNamed).flatMap(one => {
    const { pos, end } = ts.isPropertySignature(one) ? place.getSourceFile() : scopeOf(one.parent);
    return one.name.getText() === name && pos <= place.pos && end >= place.end ? [{ one, size: end - pos }] : [];
  });
  return around.sort((a, b) => a.size - b.size)[0]?.one;
}

/**
 * Judges by syntax whether an expression is a string made at run time. A plain literal such as
 * `'a'` doesn't count, but `'a' + name` does if `name` is declared as a string. A parameter
 * without a written type counts as no text.
 */
function isText(node: ts.Node): boolean {
  if (ts.isTemplateExpression(node)) return true;
  if (ts.isParenthesizedExpression(node) || ts.isAsExpression(node)) return isText(node.expression);
  if (ts.isBinaryExpression(node)) return isText(node.left) || isText(node.right);
  if (ts.isCallExpression(node))
    return /(?:^String|\.(?:toLowerCase|toUpperCase|trim|slice|replace|replaceAll|join))$/.test(
      node.expression.getText(),
    );
  const name = ts.isPropertyAccessExpression(node) ? node.name.text : ts.isIdentifier(node) && node.text;
  const meant = name ? findDeclaration(name, node) : undefined;
  const type = meant?.type?.getText();
  // Accepts `string` and `string | undefined`, but not `string[]`, `Record<string, number>` or
  // `(text: string) => void`.
  if (type) return /\bstring\b(?!\[)/.test(type) && !/RegExp|=>|[<{]/.test(type);
  return Boolean(meant && ts.isVariableDeclaration(meant) && meant.initializer && isText(meant.initializer));
}

const findCallsInOtherFiles = (source: ts.SourceFile, name: string, all: readonly ts.SourceFile[]) => {
  const module = basename(source.fileName).replace(/\.tsx?$/, '');
  // The three parents lead from the imported name to the whole import declaration. Its path is
  // compared only by the last part, so modules with the same file name in different folders count
  // as one.
  const isIts = (node: ts.Node) =>
    ts.isImportSpecifier(node) &&
    node.name.text === name &&
    node.parent.parent.parent.moduleSpecifier.getText().slice(1, -1).endsWith(`/${module}`);
  return all
    .filter(other => other !== source && [...walkSyntaxTree(other)].some(isIts))
    .flatMap(other =>
      [...walkSyntaxTree(other)].filter(node => ts.isCallExpression(node) && node.expression.getText() === name),
    );
};
const isInFunction = ({ parent }: ts.Node): boolean => Boolean(parent) && (isFunction(parent) || isInFunction(parent));

/**
 * Finds strings that are inserted into a regular expression or a replacement without escaping. A user named "(a+)+b"
 * could block the server, and "$&" would restore removed text.
 */
function unguarded(source: ts.SourceFile, all: readonly ts.SourceFile[] = []) {
  const imported = new Set<string>();
  // All values that a name gets anywhere in the file, whatever the scope; a name passes only if
  // each of them does. Parameters are entered as undefined, because callers choose their value,
  // and so they never pass.
  const made = new Map<string, (ts.Node | undefined)[]>();
  for (const node of walkSyntaxTree(source)) {
    if (ts.isImportSpecifier(node)) imported.add(node.name.text);
    if ((ts.isVariableDeclaration(node) || ts.isParameter(node) || ts.isFunctionDeclaration(node)) && node.name) {
      const name = node.name.getText();
      const value = ts.isFunctionDeclaration(node) ? node : ts.isParameter(node) ? undefined : node.initializer;
      made.set(name, [...(made.get(name) ?? []), value]);
    }
  }
  const isOwn = (node: ts.Node) =>
    ts.isIdentifier(node) && made.get(node.text)?.every(value => value && isConstantOrEscaped(value));
  // Goes down the tree until every part is known. Literals have no children and pass, so `'a' + b`
  // depends on `b` alone. `escapeRegExp(name)` passes as a whole, without a look at `name`.
  const isConstantOrEscaped = (node: ts.Node): boolean => {
    if (ts.isCallExpression(node) && /^escapeRegExp\(|\.map\(escapeRegExp\)$/.test(node.getText())) return true;
    if (isFunction(node)) return true;
    // The source of another regular expression needs no escaping.
    if (ts.isPropertyAccessExpression(node)) return node.name.text === 'source' || isConstantOrEscaped(node.expression);
    if (ts.isIdentifier(node))
      return imported.has(node.text) || /^(?:String|Object|RegExp)$/.test(node.text) || isOwn(node)!;
    return childrenOf(node).every(isConstantOrEscaped);
  };
  // Replacements must be literals or functions. What a function returns is inserted as it is,
  // whereas `$&` in a replacement string has a special meaning. A template with `${…}` isn't
  // accepted.
  const isWritten = (node: ts.Node): boolean =>
    ts.isStringLiteralLike(node) ||
    isFunction(node) ||
    (ts.isConditionalExpression(node) && isWritten(node.whenTrue) && isWritten(node.whenFalse)) ||
    Boolean(ts.isIdentifier(node) && made.get(node.text)?.every(value => value && isWritten(value)));
  const calls = new Map<string, ts.Node[]>();
  for (const node of walkSyntaxTree(source))
    if (ts.isCallExpression(node)) {
      const name = node.expression.getText();
      calls.set(name, [...(calls.get(name) ?? []), node]);
    }
  /** Functions that run only while their module loads never receive user input. */
  const isForLoading = ({ parent }: ts.Node) => {
    // A callback of `.map` runs where `.map` is called, so the functions around that call decide.
    if (ts.isCallExpression(parent)) return /\.map$/.test(parent.expression.getText());
    if (!ts.isVariableDeclaration(parent)) return false;
    // An exported function is judged by its calls in other files. If none is found, it counts as
    // one that may receive user input.
    if (/^export/.test(parent.parent.parent.getText())) {
      const elsewhere = findCallsInOtherFiles(source, parent.name.getText(), all);
      return elsewhere.length > 0 && !elsewhere.some(isInFunction);
    }
    // Calls of the function within itself are left out, because following them would lead back
    // here without end.
    const isOutside = (call: ts.Node) => call.pos < parent.pos || call.pos > parent.end;
    const callers = (calls.get(parent.name.getText()) ?? []).filter(isOutside);
    return callers.length > 0 && !callers.some(isAtWork);
  };
  // True if any function around the node may run after loading. A function that only serves
  // loading is passed over, and the search goes on outwards.
  const isAtWork = (node: ts.Node): boolean =>
    Boolean(node.parent) && ((isFunction(node.parent) && !isForLoading(node.parent)) || isAtWork(node.parent));
  return [...walkSyntaxTree(source)].flatMap(node => {
    if (!ts.isCallExpression(node) && !ts.isNewExpression(node)) return [];
    const [first, second] = node.arguments ?? [];
    const called = node.expression.getText();
    const isPattern = called === 'RegExp' && first && isAtWork(node) && !isConstantOrEscaped(first);
    // `native.replace` belongs to the phone's audio player, not to a string.
    const isReplacement = /(?<!^native)\.replace(?:All)?$/.test(called) && second && !isWritten(second);
    // These methods turn a string into a regular expression, so text is as risky here as in
    // `RegExp(…)`.
    const isSought = /\.(?:match|matchAll|search)$/.test(called) && first && isText(first);
    return isPattern || isReplacement || isSought ? [`${placeOf(node)}: ${node.getText()}`] : [];
  });
}

it('finds no unescaped variable text in regular expressions and replacements', () => {
  const risky = `
    const find = (name: string, text: string) => new RegExp(\`\\b\${name}\\b\`).test(text);
    const called = (people: string[]) => RegExp(people.join('|'));
    const fill = (text: string, name: string) => text.replaceAll('{{user}}', name);
    const at = (text: string, name: string) => text.search(name);
    const all = (text: string, user: { name: string }) => text.match(user.name) ?? text.matchAll(\`\${user.name}s\`);
  `;
  // One each in `find`, `called`, `fill` and `at`, and two in `all`.
  expect(unguarded(read('risky.ts', risky))).toHaveLength(6);
  const all = getParsedSourceFiles();
  expect(all.flatMap(source => unguarded(source, all))).toEqual([]);
});

/** Finds objects that are indexed with user input: "constructor" exists in every object that has a prototype. */
function openTables(source: ts.SourceFile) {
  // Goes by the written type: `Readonly<Record<string, X>>` counts, but a record with a narrower
  // key type or an empty `{}` doesn't. Only variables at the top level of a module are looked at.
  const isOpen = ({ type, initializer }: ts.VariableDeclaration) =>
    /^(?:Partial<|Readonly<)*Record<string,/.test(type?.getText() ?? '') &&
    initializer &&
    ts.isObjectLiteralExpression(initializer) &&
    initializer.properties.length > 0;
  const declared = source.statements
    .filter(ts.isVariableStatement)
    .flatMap(one => [...one.declarationList.declarations]);
  return declared.filter(isOpen).map(placeOf);
}

it('finds no string lookups in objects whose prototype adds keys such as "constructor"', () => {
  expect(openTables(read('open.ts', 'const colours: Record<string, string> = { red: "#f00" };'))).toHaveLength(1);
  // The sample world and the drawings are excluded, because they never look up user input.
  const others = getParsedSourceFiles().filter(({ fileName }) =>
    /^(?:kit|server|models\/(?!artist|composer\/studio))/.test(fileName),
  );
  expect(others.flatMap(openTables)).toEqual([]);
});

// The modules listed below are really loaded, and this is all they get of `react-native`. One that
// uses more of it while loading needs an addition here.
jest.mock('react-native', () => ({ Platform: { OS: 'web' } }));

const MODULES_WITH_WORD_LISTS = [
  'models/storyteller',
  'models/assistant/house',
  'src/components/kit/richText/richTextParser',
  'src/config/editionWords',
];

/**
 * Replaces the global `RegExp` while the module loads and notes each expression made with `new
 * RegExp`. Literals don't pass through here; `findRegularExpressions` collects those from the
 * syntax trees.
 */
function getPatternsOfModule(module: string) {
  const found = new Map<string, string[]>();
  const Plain = globalThis.RegExp;
  globalThis.RegExp = new Proxy(Plain, {
    construct(target, parts, type) {
      const pattern: RegExp = Reflect.construct(target, parts, type);
      found.set(String(pattern), [module]);
      return pattern;
    },
  });
  try {
    // A fresh module registry makes the module run again. One that was already loaded would come
    // from the cache and create no expressions.
    jest.isolateModules(() => require(join(root, module)));
  } finally {
    globalThis.RegExp = Plain;
  }
  return found;
}

/**
 * Tried in this order, and the first that fits stands for a part of an expression: `.` becomes
 * "a", `\d` becomes "1" and `\s` a space.
 */
const LETTERS = [...'a1 .,-_"“A\n\t!?#*/<>@=:é、'];

/**
 * Reads one part at a time: the start of a group with its prefix, a whole character class, an
 * escape, or else a single character. The `y` flag ties the match to the current position, so
 * nothing is skipped.
 */
const PATTERN_TOKEN =
  /\((?:\?(?:<?[=!]|:|<\w+>))?|\[(?:[^\]\\]|\\.)*\]|\\(?:[pPux]\{[^}]*\}|u[\da-f]{4}|x[\da-f]{2}|k<\w+>|.)|[\s\S]/iy;
/**
 * Captures the lower limit of `{2,5}`. For `*`, `+` and `?` there is none, and the reader below
 * assumes 1.
 */
const TIMES = /(?:[*+?]|\{(\d+)(?:,\d*)?\})\??/y;

/**
 * Example text for each part of a regular expression, with the text before it, so that the expression almost matches.
 */
function piecesOf(pattern: string) {
  const pieces = new Set<string>();
  let at = 0;
  const take = (part: RegExp) => {
    part.lastIndex = at;
    const found = part.exec(pattern);
    if (found) at = part.lastIndex;
    return found;
  };
  const letterFor = (part: string) => {
    // Anchors, word boundaries and back references add no text of their own.
    if (/^(?:[$^]|\\[bBk\d])/.test(part)) return '';
    const one = new RegExp(`^${part}$`, /\\p|\\u\{/i.test(part) ? 'su' : 's');
    // If no letter fits, a single character stands for itself, such as "Z", and anything longer
    // becomes "a".
    return LETTERS.find(letter => one.test(letter)) ?? (/^\\?(.)$/s.exec(part)?.[1] || 'a');
  };
  // Reads up to the closing bracket and returns an example of the first alternative, while each
  // longer beginning is added to `pieces`. For `(ab)+c`, the inner call adds "a" and "ab" and
  // returns "ab"; the outer one then adds "abc".
  const readGroup = (): string => {
    const examples = [''];
    while (at < pattern.length) {
      const [part = ''] = take(PATTERN_TOKEN)!;
      if (part === ')') break;
      if (part === '|') {
        examples.push('');
        continue;
      }
      const inner = part.startsWith('(') ? readGroup() : letterFor(part);
      // Lookaheads and lookbehinds consume no text, so the example doesn't grow. Their content has
      // already been added to `pieces` by the inner call.
      const isLook = /^\(\?<?[=!]/.test(part);
      const [times, least = '1'] = take(TIMES) ?? [];
      const before = examples.pop()!;
      // Repeated at least once and at most five times: `{0,90}` gives one copy, `{20}` gives five.
      const example = isLook ? before : before + inner.repeat(Math.max(1, Math.min(Number(least), 5)));
      examples.push(example);
      for (const piece of [example, times ? inner : '']) if (piece) pieces.add(piece);
    }
    return examples[0]!;
  };
  readGroup();
  return [...pieces];
}

/**
 * CPU time in milliseconds, the best of several runs because the machine may be busy. The first run is measured by the
 * clock, which is read faster and never shows less.
 */
function timeOf(pattern: RegExp, text: string, enough: number) {
  const search = () => {
    // Expressions with the flag `g` or `y` would otherwise go on from where the last run ended.
    pattern.lastIndex = 0;
    if (pattern.global) text.replace(pattern, '');
    else pattern.exec(text);
  };
  const began = performance.now();
  search();
  let best = performance.now() - began;
  // Repeats only while the best time is over the limit, so quick expressions run once. `cpuUsage`
  // counts microseconds, hence the division by 1000.
  for (let run = 0; run < 3 && best > enough; run++) {
    const start = process.cpuUsage();
    search();
    const { user, system } = process.cpuUsage(start);
    best = Math.min(best, (user + system) / 1000);
  }
  return best;
}

/**
 * Compares the machine with a reference search that should take 4 ms: 12 ms gives a factor of 3.
 * The factor is never below 1, so a fast machine doesn't tighten the limits.
 */
const getMachineSlowdown = () => Math.max(1, timeOf(/a+b/, 'a'.repeat(3000), 4) / 4);

/** Text lengths with their time limits. Only expressions with excessive backtracking exceed them. */
const TRIALS = [
  { length: 60, most: 2 },
  { length: 600, most: 4 },
  { length: 4000, most: 0.6 },
  { length: 40_000, most: 40 },
] as const;

/**
 * Long lookbehinds are the slowest, because they run at every character: `(?<=\bboat\b[^.]{0,90}) sinks`. A lookahead
 * before them avoids that: `(?= sinks)(?<=\bboat\b[^.]{0,90}) sinks`.
 */
function slowText(literal: string) {
  const end = literal.lastIndexOf('/');
  const tried = new RegExp(literal.slice(1, end), literal.slice(end + 1));
  // At most 24 pieces after 13 beginnings, which makes up to 312 texts of each length.
  const pieces = piecesOf(literal.slice(1, end)).slice(0, 24);
  for (const before of ['', ...pieces.slice(0, 12)]) {
    for (const piece of pieces) {
      // The ending is meant to make the match fail late, which forces backtracking. After a piece
      // of only whitespace, a line break could be matched as well, so it is left out.
      const end = piece.trim() ? '\n\0' : '\0';
      const timeFor = ({ length, most }: (typeof TRIALS)[number]) =>
        timeOf(tried, `${before}${piece.repeat(Math.ceil(length / piece.length))}${end}`, most);
      const isSlow = (trial: (typeof TRIALS)[number]) => {
        const time = timeFor(trial);
        // The machine is measured only after a limit is exceeded, which saves time and reflects
        // the load at that moment.
        return time > trial.most && time > trial.most * getMachineSlowdown();
      };
      // Slowness at 4000 characters isn't reported by itself; it only leads to the test with
      // 40,000. If 0.6 ms grows in proportion to the length, it becomes 6 ms and passes. If it
      // grows with the square, it becomes 60 ms and exceeds the limit of 40.
      const [short, medium, long, longest] = TRIALS;
      // The longest text is tested last, because it takes much more time than the others.
      if (isSlow(short) || isSlow(medium) || (timeFor(long) > long.most && isSlow(longest))) {
        return `${JSON.stringify(before)} and many ${JSON.stringify(piece)}`;
      }
    }
  }
  return undefined;
}

it('finds no regular expression with excessive backtracking', () => {
  const all = [
    ...findRegularExpressions(),
    ...MODULES_WITH_WORD_LISTS.flatMap(module => [...getPatternsOfModule(module)]),
  ];
  const slow = all.flatMap(([literal, places]) => {
    const text = slowText(literal);
    return text ? [`${places.join(', ')}: ${literal} on ${text}`] : [];
  });
  expect(slow).toEqual([]);
});

/**
 * Allowed corner radii; 99 makes round ends. Inside a border, the radius is smaller by the border's width: `20 - 1`.
 */
const RADII = ['0', '4', '6', '8', '12', '16', '20', '99'];

const FILES_WITH_OWN_SIZES =
  /\/(?:developer|richText)\/|\/(?:chatText|textSizes|StoryOpeningExcerpt|DiceRollOutcomeCard|ShareCard|InstallAppBadge|HsvColorPicker|CommentGifView)\.tsx?$/;

const ownSizes = (source: ts.SourceFile) =>
  [...walkSyntaxTree(source)].filter(ts.isPropertyAssignment).flatMap(node => {
    const { name, initializer: value } = node;
    // For `20 - 1`, the 20 is compared with the allowed radii. Values that aren't written as
    // numbers, such as constants, pass.
    const first = ts.isBinaryExpression(value) ? value.left : value;
    const isOwn =
      (name.getText() === 'fontSize' && ts.isNumericLiteral(value)) ||
      (/^border\w*Radius$/.test(name.getText()) && ts.isNumericLiteral(first) && !RADII.includes(first.text));
    return isOwn ? [`${placeOf(node)}: ${node.getText()}`] : [];
  });

it('finds no font sizes outside TEXT_SIZES and no corner radii outside RADII', () => {
  const styles = 'const styles = { a: { fontSize: 13, borderRadius: 14 }, b: { borderRadius: 20 - 1 } };';
  // The two are the font size 13 and the radius 14; `20 - 1` is allowed.
  expect(ownSizes(read('own.ts', styles))).toHaveLength(2);
  const drawn = getParsedSourceFiles().filter(
    ({ fileName }) => /^(?:app|src)\//.test(fileName) && !FILES_WITH_OWN_SIZES.test(fileName),
  );
  expect(drawn.flatMap(ownSizes)).toEqual([]);
});
