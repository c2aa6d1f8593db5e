/*
 * Compares platform twins: for each tracked .web.ts or .web.tsx file under src it looks for the
 * module of the same name without .web, and fails if that one exports a runtime value which the
 * web one lacks. Both are turned into CommonJS first, so that types vanish and a plain pattern can
 * read the names of the exports.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';

const root = join(__dirname, '..');

function listExportedValues(file: string) {
  const text = readFileSync(join(root, file), 'utf8');
  const { outputText } = ts.transpileModule(text, {
    compilerOptions: { module: ts.ModuleKind.CommonJS, jsx: ts.JsxEmit.ReactJSX, target: ts.ScriptTarget.ESNext },
  });
  const named = [...outputText.matchAll(/^exports\.(\w+) = |^Object\.defineProperty\(exports, "(\w+)"/gm)];
  return new Set(
    named.flatMap(([, assigned, defined]) => assigned ?? defined ?? []).filter(name => name !== '__esModule'),
  );
}

it('finds no export that is missing in a .web file but exists for the other platforms', () => {
  const files = String(execFileSync('git', ['ls-files', 'src/**/*.web.ts', 'src/**/*.web.tsx'], { cwd: root })).trim();
  const missing = files.split('\n').flatMap(file => {
    const others = [
      file.replace('.web.', '.'),
      file.replace(/\.web\.tsx?$/, '.ts'),
      file.replace(/\.web\.tsx?$/, '.tsx'),
    ];
    // The first candidate that exists wins, so a.web.tsx may be the twin of a.ts. A web file
    // without a twin adds nothing.
    const base = others.find(other => existsSync(join(root, other)));
    const own = listExportedValues(file);
    return base ? [...listExportedValues(base)].filter(name => !own.has(name)).map(name => `${name} in ${file}`) : [];
  });
  expect(missing).toEqual([]);
});
