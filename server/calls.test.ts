/*
 * Checks the application's API calls against the server's routes by reading source code as text
 * and syntax trees, without running the application. The calls are collected once, when the module
 * loads: git lists the files, each file's variables are gathered, and the path argument of each
 * call is worked out from them. The first two tests share that list; the last one searches the
 * server's files for area definitions instead.
 */
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import ts from 'typescript';
import { apiAreas } from './areas';
import { listRoutesOfArea } from './testing';

const root = join(__dirname, '..');

const UNKNOWN_PATH_PART = '*';

/**
 * Returns each text that an expression may stand for. Template parts are combined in every way:
 * `chats/${a ? 'x' : 'y'}/z` gives both "chats/x/z" and "chats/y/z".
 */
function listPossibleStrings(node: ts.Node | undefined, known: ReadonlyMap<string, ts.Node>, depth = 0): string[] {
  const read = (part: ts.Node | undefined) => listPossibleStrings(part, known, depth + 1);
  const joined = (parts: string[][]) =>
    parts.reduce((texts, part) => texts.flatMap(text => part.map(more => text + more)), ['']);
  // The depth limit also ends circles. When a helper's parameter `path` is given a variable that
  // is itself called `path`, the name leads back to itself until the limit turns it into an
  // unknown part.
  if (!node || depth > 12) return [UNKNOWN_PATH_PART];
  if (ts.isStringLiteralLike(node)) return [node.text];
  if (ts.isTemplateExpression(node)) {
    return joined([
      [node.head.text],
      ...node.templateSpans.flatMap(span => [read(span.expression), [span.literal.text]]),
    ]);
  }
  if (ts.isConditionalExpression(node)) return [...read(node.whenTrue), ...read(node.whenFalse)];
  if (ts.isParenthesizedExpression(node)) return read(node.expression);
  if (ts.isIdentifier(node)) return read(known.get(node.text));
  if (ts.isArrowFunction(node)) return ts.isBlock(node.body) ? [UNKNOWN_PATH_PART] : read(node.body);
  if (ts.isCallExpression(node) && ts.isIdentifier(node.expression)) {
    const callee = known.get(node.expression.text);
    if (!callee || !ts.isArrowFunction(callee) || ts.isBlock(callee.body)) return [UNKNOWN_PATH_PART];
    // A copy keeps the arguments of this call from leaking into other calls of the same helper. An
    // argument that is left out falls back to the parameter's default value.
    const given = new Map(known);
    callee.parameters.forEach((parameter, i) => {
      const value = node.arguments[i] ?? parameter.initializer;
      if (ts.isIdentifier(parameter.name) && value) given.set(parameter.name.text, value);
    });
    return listPossibleStrings(callee.body, given, depth + 1);
  }
  return [UNKNOWN_PATH_PART];
}

function findServerCalls(file: string) {
  const text = ts.sys.readFile(join(root, file)) ?? '';
  if (!/\b(?:api|globalApi)\b/i.test(text)) return [];
  const source = ts.createSourceFile(file, text, ts.ScriptTarget.Latest, true);
  const known = new Map<string, ts.Node>();
  const calls: { method: string; path: string; place: string; asserts: boolean }[] = [];
  // Names are gathered for the whole file without regard to scope, so a later declaration of the
  // same name replaces an earlier one.
  const collect = (node: ts.Node) => {
    if (ts.isVariableDeclaration(node) && ts.isIdentifier(node.name) && node.initializer) {
      known.set(node.name.text, node.initializer);
    }
    ts.forEachChild(node, collect);
  };
  const visit = (node: ts.Node) => {
    if (ts.isCallExpression(node) && ts.isPropertyAccessExpression(node.expression)) {
      const { name, expression } = node.expression;
      if (
        /^(?:get|post|put|patch|delete|stream)$/.test(name.text) &&
        /(?:^|\.)(?:api|globalApi)$/.test(expression.getText())
      ) {
        // A stream is compared with the POST routes, and its type arguments don't count as manual
        // ones.
        const method = name.text === 'stream' ? 'post' : name.text;
        const asserts = name.text !== 'stream' && node.typeArguments !== undefined;
        const place = `${file}:${source.getLineAndCharacterOfPosition(node.getStart()).line + 1}`;
        for (const path of listPossibleStrings(node.arguments[0], known)) calls.push({ method, path, place, asserts });
      }
    }
    ts.forEachChild(node, visit);
  };
  // Must run before `visit`, because a call may use a variable or helper that is declared further
  // down.
  collect(source);
  visit(source);
  return calls;
}

/**
 * The options list tracked files and also new ones that aren't ignored, so a call is checked
 * before its file is committed.
 */
const filesIn = (folder: string) =>
  String(execFileSync('git', ['ls-files', '-co', '--exclude-standard', folder], { cwd: root }))
    .split('\n')
    .filter(file => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file));

const calls = filesIn('src').flatMap(findServerCalls);

it('has a server route for every API call that the application makes', () => {
  const answered = apiAreas.flatMap(listRoutesOfArea);
  const isAnswered = ({ method, path }: (typeof calls)[number]) => {
    const asked = path.replace(/^\//, '').replace(/\?.*$/s, '');
    const pattern = asked.split(UNKNOWN_PATH_PART).map(part => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
    const folders = asked.split('/');
    // A parameter of the route matches any text, even a fixed word of the application's path.
    const filled = (route: string) => route.replace(/[^/]+/g, part => (part.startsWith(':') ? 'x' : part));
    // The second comparison covers fixed words: "chats/recent" doesn't equal "chats/x", but it has
    // as many parts as "chats/:id", and the parameter accepts "recent".
    const isRoute = (route: string) =>
      new RegExp(`^${pattern.join('.+')}$`).test(filled(route)) ||
      (route.split('/').length === folders.length &&
        route.split('/').every((part, i) => part.startsWith(':') || part === folders[i]));
    return answered.some(route => route.method.toLowerCase() === method && isRoute(route.path));
  };
  // Guards against an empty pass: if the search found nothing, the list of unanswered calls would
  // be empty too. Paths that are wholly unknown don't count, since they fit a route of any shape
  // with the same method.
  expect(calls.filter(({ path }) => path !== UNKNOWN_PATH_PART).length).toBeGreaterThan(50);
  expect(
    calls.filter(call => !isAnswered(call)).map(({ method, path, place }) => `${method} ${path} in ${place}`),
  ).toEqual([]);
});

it('finds no manual type argument on API calls whose response type is known from the path', () => {
  const named = filesIn('src/types/answers').flatMap(file =>
    [...(ts.sys.readFile(join(root, file)) ?? '').matchAll(/^ {2}'(\w+ .+?)':/gm)].map(([, call]) =>
      call!.replace(/:\w+/g, UNKNOWN_PATH_PART),
    ),
  );
  const made = calls
    .map(({ method, path, ...call }) => ({ name: `${method.toUpperCase()} ${path}`, ...call }))
    .filter(({ name }) => named.includes(name));
  expect(made.length).toBeGreaterThan(0);
  expect(made.filter(({ asserts }) => asserts).map(({ name, place }) => `${name} in ${place}`)).toEqual([]);
});

it('does not increase the number of API areas without typed responses', () => {
  const areasIn = (file: string) =>
    [...(ts.sys.readFile(join(root, file)) ?? '').matchAll(/ = defineApiArea(<\w+>)?\(/g)].map(([, type]) => ({
      file,
      type,
    }));
  const found = filesIn('server').flatMap(areasIn);
  // The text search has to find as many definitions as there are registered areas, or the count
  // below would rest on an incomplete list.
  expect(found.length).toBe(apiAreas.length);
  // Number of calls without a typed response. Lower it when an area gets types; never raise it.
  expect(found.filter(({ type }) => !type).length).toBeLessThanOrEqual(42);
});
