// The bundler loads every module that two pages share before it shows anything. This step distributes the modules
// again: one file for the start, one for the home page, and the others are loaded with the pages that need them.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const folderInSite = '_expo/static/js/web';
/** Minimum size of a shared file in characters; smaller modules are copied into each file that needs them. */
const worthAFile = 24_000;

/**
 * Patterns of addresses and the screens they open. They are strings because they reach the browser
 * as JSON. "/chats/7" matches, but "/chats/7/edit" doesn't.
 */
const COMMON_START_PAGES = {
  '^/$': '(tabs)/index',
  '^/explore$': '(tabs)/explore',
  '^/storylines/[^/]+$': 'storylines/[_storylineId]/index',
  '^/characters/[^/]+$': 'characters/[_characterId]/index',
  '^/chats/[^/]+$': 'chats/[_chatId]/index',
  '^/music$': 'music/index',
};
const HOME = '(tabs)/index';

/**
 * Matches the end of a definition, such as ",10,[1,20,2,30]);": the module's id and its table of
 * imports, which is a list or an object with at most one object inside.
 */
const moduleTail = /,(\d+),(\[[\d,]*\]|\{[^{}]*(?:\{[^{}]*\}[^{}]*)?\})\);\s*$/;
/**
 * Captures the position in the import table of a module that is loaded later.
 */
const asyncCall = /\bd\[(\d+)\],d\.paths/g;

/**
 * Cuts a bundle at the lines that begin with "__d(". What comes before the first is the preamble,
 * and everything from the first "__r(…);" line on starts the application.
 */
export function readBundle(text) {
  const starts = [...text.matchAll(/^__d\(/gm)].map(({ index }) => index);
  const runs = text.search(/^__r\(\d+\);/m);
  const end = runs < 0 ? text.length : runs;
  const definitions = starts.map((start, at) => text.slice(start, starts[at + 1] ?? end));
  return { preamble: text.slice(0, starts[0] ?? end), modules: definitions.map(readModule), runs: text.slice(end) };
}

function readModule(text) {
  const tail = text.match(moduleTail);
  if (!tail) throw new Error(`A module ends in an unknown way: …${text.slice(-120)}`);
  const table = JSON.parse(tail[2]);
  // Number-like keys of an object come in ascending order, so {"0":1,"1":2,"2":10,"paths":…}
  // becomes [1,2,10] and positions in the code still fit.
  const ids = Array.isArray(table)
    ? table
    : Object.keys(table)
        .filter(key => key !== 'paths')
        .map(key => table[key]);
  const code = text.slice(0, tail.index);
  // With ids [1,2,10], the code "d[2],d.paths" marks module 10 as loaded later; 1 and 2 remain
  // imports needed at once.
  const later = new Set([...code.matchAll(asyncCall)].map(([, at]) => ids[Number(at)]));
  return { id: Number(tail[1]), code, ids, later, now: ids.filter(id => !later.has(id)) };
}

/**
 * Follows only immediate imports, beginning with the roots. Modules already found or known are
 * skipped, which also ends circular imports.
 */
function findImportedModules(modules, roots, known = new Set()) {
  const found = new Set();
  const open = [...roots];
  while (open.length) {
    const id = open.pop();
    if (found.has(id) || known.has(id)) continue;
    const module = modules.get(id);
    if (!module) throw new Error(`Module ${id} is in no file`);
    found.add(id);
    open.push(...module.now);
  }
  return found;
}

/**
 * Decides which modules go into which file. Modules of the start are left out of all later files;
 * each other module is grouped by the targets that need it.
 */
export function pack(modules, { start, first }) {
  const atStart = findImportedModules(modules, start);
  const targets = [...new Set([...modules.values()].flatMap(({ later }) => [...later]))].filter(id => !atStart.has(id));
  const needs = new Map(targets.map(id => [id, findImportedModules(modules, [id], atStart)]));
  const onFirst = new Set(first.filter(id => needs.has(id)).flatMap(id => [...needs.get(id)]));

  const groups = new Map();
  for (const id of modules.keys()) {
    const askers = targets.filter(target => needs.get(target).has(id));
    if (!askers.length) continue;
    // Targets are filtered in a fixed order, so modules with the same askers get the same key.
    // Whatever the first page needs shares one group, even if other pages need it too.
    const key = onFirst.has(id) ? 'first' : askers.join();
    if (!groups.has(key)) groups.set(key, { askers: new Set(), ids: [], size: 0 });
    const group = groups.get(key);
    for (const asker of askers) group.askers.add(asker);
    group.ids.push(id);
    group.size += modules.get(id).code.length;
  }

  const files = [];
  const own = new Map(targets.map(id => [id, []]));
  const filesOf = new Map(targets.map(id => [id, []]));
  for (const [key, { askers, ids, size }] of groups) {
    // The first page's group is a file of any size, and every asker loads it whole. Of the others,
    // 30,000 characters shared by three targets become one file, but 10,000 are copied into all
    // three.
    if (key === 'first' || (askers.size > 1 && size >= worthAFile)) {
      for (const asker of askers) filesOf.get(asker).push(files.length);
      files.push(ids);
    } else for (const asker of askers) own.get(asker).push(...ids);
  }
  for (const [id, ids] of own) {
    if (!ids.length) continue;
    filesOf.get(id).push(files.length);
    files.push(ids);
  }
  return { atStart, files, filesOf };
}

/**
 * Writes a definition back with its table. Imports [1,20,2,30] with 30 loaded later become
 * {"0":1,"1":20,"2":2,"3":30,"paths":{"30":"30"}}. A target that is already at the start needs no
 * path.
 */
const define = ({ id, code, ids, later }, atStart) => {
  const paths = [...later].filter(target => !atStart.has(target));
  const table = paths.length
    ? { ...ids, paths: Object.fromEntries(paths.map(target => [target, String(target)])) }
    : ids;
  return `${code},${id},${JSON.stringify(table)});`;
};

/**
 * Runs in the browser and loads the files. They arrive in any order but run together, because a module fails for good
 * if an import is missing when it runs.
 */
function loader(site, files, filesOf, arrivals, tables, forMembers) {
  const arrived = {};
  const asked = {};
  // Each file calls this with its name and a function that defines its modules; the function is
  // kept until load runs it.
  self.__part = (name, open) => {
    arrived[name] = open;
  };
  // Two tries left mean up to three attempts, 600 milliseconds apart.
  const fetchFile = (name, triesLeft) =>
    new Promise((resolve, reject) => {
      const script = document.createElement('script');
      script.src = `${site}${name}.js`;
      script.onload = resolve;
      script.onerror = () => {
        script.remove();
        if (triesLeft) setTimeout(() => fetchFile(name, triesLeft - 1).then(resolve, reject), 600);
        else reject(new Error(`A part of the application could not be loaded: ${name}`));
      };
      document.head.append(script);
    });
  // Callers share one request for each file. A failed one is forgotten, so that a later call can
  // try again.
  const need = name => {
    asked[name] ??= fetchFile(name, 2).catch(error => {
      delete asked[name];
      throw error;
    });
    return asked[name];
  };
  const [, forPage] = arrivals.find(([address]) => new RegExp(address).test(location.pathname)) ?? [];
  // The home page in English asks for no translation file in advance. A missing or unknown
  // language counts as English, as does storage that can't be read.
  const listTranslationFiles = () => {
    let language = 'en';
    try {
      language = localStorage.getItem('@app_language');
    } catch {}
    if (!Object.hasOwn(tables, language)) language = 'en';
    return language === 'en' && location.pathname === '/' ? [] : tables[language];
  };
  // Firebase keeps a signed-in user under such a key, so this can be told before its code is
  // loaded.
  const isMember = () => {
    try {
      return Object.keys(localStorage).some(key => key.startsWith('firebase:authUser:'));
    } catch {
      return false;
    }
  };
  // Fetches early what the address will probably need. Errors are ignored here because load asks
  // again and reports them.
  for (const at of [...(isMember() ? forMembers : []), ...(forPage ? [...forPage, ...listTranslationFiles()] : [])])
    need(files[at]).catch(() => {});
  // Waits for all files before opening any. Each is opened once, even if several pages share it.
  const load = async id => {
    const names = filesOf[id].map(at => files[at]);
    await Promise.all(names.map(need));
    for (const name of names) {
      arrived[name]?.();
      arrived[name] = undefined;
    }
  };
  // The empty setter makes later assignments to this name have no effect, so this loader stays in
  // place.
  Object.defineProperty(self, '__loadBundleAsync', { get: () => load, set: () => {} });
}

export function readSite(folder) {
  const scripts = join(folder, folderInSite);
  const html = readFileSync(join(folder, 'index.html'), 'utf8');
  const tags = [...html.matchAll(/<script src="\/([^"]+\.js)" defer><\/script>/g)];
  const bundles = new Map(
    readdirSync(scripts)
      .filter(name => name.endsWith('.js'))
      .map(name => [`${folderInSite}/${name}`, readBundle(readFileSync(join(scripts, name), 'utf8'))]),
  );
  // A module that occurs in several bundles is kept once, by its id.
  const modules = new Map([...bundles.values()].flatMap(({ modules }) => modules.map(module => [module.id, module])));
  const startBundles = tags.map(([, name]) => bundles.get(name));
  const runs = startBundles.map(bundle => bundle.runs).join('');

  const routes = [...modules.values()].find(({ code }) => code.includes('"./(tabs)/index.tsx":'));
  // Finds the module of a screen: the first later-loaded import after the screen's file name in
  // the table of routes.
  const route = name => {
    const at = routes.code.split(`"./${name}.tsx":`)[1].match(/d\[(\d+)\],d\.paths/);
    return routes.ids[Number(at[1])];
  };
  // The router needs the layouts of all screens before it can show one.
  const frames = [...routes.code.matchAll(/"\.\/((?:[^"]*\/)?_layout)\.tsx":/g)].map(([, name]) => route(name));
  const start = [...[...runs.matchAll(/__r\((\d+)\)/g)].map(([, id]) => Number(id)), ...frames];
  return { html, tags, bundles, modules, startBundles, runs, route, start };
}

export function codeOf({ modules, start, route }, routes) {
  const ids = findImportedModules(modules, [...start, ...routes.map(route)]);
  return [...ids].map(id => modules.get(id).code).join('\n');
}

/** The beginning of a text as the bundler escapes it, up to the first character that can be escaped in two ways. */
const inCode = text =>
  text.split(/["'`\\\n]/)[0].replace(/[^\x20-\x7e]/g, letter => {
    const code = letter.charCodeAt(0).toString(16);
    return code.length > 2 ? `\\u${code.padStart(4, '0')}` : `\\x${code.padStart(2, '0')}`;
  });

export function splitWeb(folder, textOfEachTable) {
  const scripts = join(folder, folderInSite);
  const { html, tags, bundles, modules, startBundles, runs, route, start } = readSite(folder);
  const first = [route(HOME)];
  const { atStart, files, filesOf } = pack(modules, { start, first });

  // The old bundles can go now, because readSite has read them all into memory.
  for (const name of bundles.keys()) rmSync(join(folder, name));
  // The name comes from the content, so changed content gets a new address. It is computed before
  // saving because the saved text contains the name itself.
  const write = text => {
    const name = createHash('sha1').update(text).digest('hex').slice(0, 16);
    return { name, save: content => writeFileSync(join(scripts, `${name}.js`), content) };
  };
  const names = files.map(ids => {
    const text = ids.map(id => define(modules.get(id), atStart)).join('\n');
    const { name, save } = write(text);
    save(`__part("${name}",()=>{${text}\n})`);
    return name;
  });
  // Searches the code of the later-loaded modules themselves, not of their imports, and stops the
  // build if none holds the text.
  const filesWith = text => {
    const found = [...filesOf.keys()].find(id => modules.get(id).code.includes(text));
    if (!found) throw new Error(`Nothing that comes later holds "${text}"`);
    return filesOf.get(found);
  };
  const tables = Object.entries(textOfEachTable).map(([language, text]) => [language, filesWith(inCode(text))]);
  const arrivals = Object.entries(COMMON_START_PAGES).map(([address, screen]) => [address, filesOf.get(route(screen))]);
  // The order must match the parameters of loader.
  const known = [
    `/${folderInSite}/`,
    names,
    Object.fromEntries(filesOf),
    arrivals,
    Object.fromEntries(tables),
    filesWith('signInAnonymously'),
  ];
  // The loader is inserted as source text, so it can use only its parameters and what the browser
  // offers. It comes before the runs, which start the application and may already load pages.
  const startText = [
    ...startBundles.map(({ preamble }) => preamble),
    `(${loader})(${known.map(part => JSON.stringify(part)).join()});`,
    ...[...atStart].map(id => define(modules.get(id), atStart)),
    runs,
  ].join('\n');
  const { name, save } = write(startText);
  save(startText);

  const tag = `<script src="/${folderInSite}/${name}.js" defer></script>`;
  let shown = html;
  for (const [old] of tags) shown = shown.replace(old, '');
  // Placed before styles and fonts, because the page waits longest for its scripts.
  writeFileSync(
    join(folder, 'index.html'),
    shown.replace('<style', () => `${tag}<style`),
  );
}
