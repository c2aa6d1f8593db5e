// Translates the interface:
//   npx tsx scripts/texts.ts write de             missing translations, 150 texts per file, in .texts/de
//   npx tsx scripts/texts.ts write de sortModal   one section of the table only
//   npx tsx scripts/texts.ts build de             src/locales/de.json from the translations, and a list of errors
// Messages of the local server are in the section "fromServer", in a separate folder.
//
// Translators answer a file "03-chat.txt" in a file "03-chat.done.txt", one line per text:
//   12 Speichern            the number, then the translation; "\n" breaks the line
//   12.one {{count}} Tag    one form for each kind of number, where the text asks for them
//   12! Speichern           ignores warnings, except for placeholders and line breaks
//   chat.save Sichern       a key instead of a number: for this place only
// In the same folder, "glossary.txt" lists fixed translations of words ("storyline = Story|Geschichte": a translation
// must contain one of these parts), and "settled.txt" lists confirmed texts ("KEY text"). If several files translate the
// same text, the last one is used, so corrections can be in "review.done.txt".

import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { TranslationTable } from '../src/config/i18n';
import {
  createTranslationEntries,
  findTranslationFaults,
  flattenTranslations,
  groupPluralForms,
  hasCountDependentForms,
  isUntranslated,
  type PluralForms,
  pluralFormsOfLanguage,
} from '../src/locales/translationTables';
import { findTranslationCalls } from '../src/locales/usedTexts';

const PER_FILE = 150;
const root = join(__dirname, '..');

/**
 * A list may hold groups but no bare strings, which is why sortLikeEnglishFile casts a finished
 * list to Tree[].
 */
type Tree = { [key: string]: string | Tree | Tree[] };
/**
 * One question for the translators. Keys that share the same English text are collected in one
 * task, so a single numbered answer fills all of them.
 */
interface Task {
  number: number;
  english: Record<string, string>;
  keys: string[];
}

const readJson = <T>(path: string): T => JSON.parse(readFileSync(path, 'utf8'));
const pathOf = (name: string) => join(root, `src/locales/${name}.json`);
/**
 * Lays the server messages into the main table as the section "fromServer", so the rest of the
 * script handles one tree. build() takes that section out again before saving.
 */
const tableOf = (name: string): Tree => ({
  ...readJson<Tree>(pathOf(name)),
  fromServer: readJson<Tree>(pathOf(`fromServer/${name}`)),
});
/**
 * A file that can't be read counts as empty, so the glossary, the settled texts and similar files
 * are optional. An existing file gives at least one line, even if it is blank, so a length of 0
 * also serves as a test for absence.
 */
const readLines = (path: string) => {
  try {
    return readFileSync(path, 'utf8').split(/\r?\n/);
  } catch {
    return [];
  }
};

/**
 * Merges two tables without changing either. Groups on both sides are merged key by key; in every
 * other case, lists included, the value of the second table replaces the first.
 */
function together(one: Tree, other: Tree): Tree {
  const result = { ...one };
  for (const [key, value] of Object.entries(other)) {
    const before = result[key];
    const areGroups = [before, value].every(part => typeof part === 'object' && !Array.isArray(part));
    result[key] = areGroups ? together(before as Tree, value as Tree) : value;
  }
  return result;
}

const english = together(tableOf('en'), readJson(pathOf('en.first')));
const families = groupPluralForms(flattenTranslations(english as TranslationTable));
/**
 * The text that stands for a whole family: the form "other", else the form without a plural
 * ending, else whichever form comes first.
 */
const mainText = ({ forms }: Pick<PluralForms, 'forms'>) => forms.other ?? forms[''] ?? Object.values(forms)[0]!;

/**
 * Finds for each key a piece of code that shows translators where the text appears. Direct
 * translation calls are recorded first, and quoted keys fill the gaps afterwards; the first place
 * found for a key is kept.
 */
function findPlaces() {
  const places = new Map<string, string>();
  const files = new Map<string, string[]>();
  // The cache is also the list of files that the search for quoted keys goes through below, so
  // calling this just to load a file has an effect.
  const linesOf = (path: string) => {
    const lines = files.get(path) ?? readLines(join(root, path));
    files.set(path, lines);
    return lines;
  };
  const describe = (path: string, line: number) => {
    const lines = linesOf(path);
    // A line with only "{t('common.save')}" says nothing, so the lines before it are included.
    const start = /^\s*(\{?t\(|[?:&|])/.test(lines[line]!) ? Math.max(0, line - 2) : line;
    const code = lines.slice(start, line + 1).map(one => one.trim());
    return `${path.replace(/^src\/components\//, '')}: ${code.join(' ').slice(0, 220)}`;
  };
  const asked = findTranslationCalls(root);
  for (const { place, line, known } of asked) {
    for (const key of known) if (!places.has(key)) places.set(key, describe(place.split(': ')[0]!, line));
  }
  // Files whose calls have no known key haven't been loaded by describe(), but may still contain
  // keys as plain strings.
  for (const path of new Set(asked.map(({ place }) => place.split(': ')[0]!))) linesOf(path);
  for (const path of readdirSync(join(root, 'src/constants')))
    if (/\.tsx?$/.test(path)) linesOf(`src/constants/${path}`);
  // describe() calls linesOf() during this loop, but for a path that is already in the map, so the
  // map doesn't grow while it is being read.
  for (const [path, lines] of files) {
    lines.forEach((text, line) => {
      // Matches quoted words joined by dots, such as 'chat.save'. File names and other dotted
      // strings look the same, so the next line accepts known keys alone.
      for (const [, key] of text.matchAll(/'((?:[\w-]+\.)+[\w-]+)'/g)) {
        if (families.has(key!) && !places.has(key!)) places.set(key!, describe(path, line));
      }
    });
  }
  return places;
}

/** Width of a text; Chinese, Japanese and Korean characters count twice. */
const widthOf = (text: string) =>
  [...text.replace(/\{\{[^{}]*\}\}/g, '00')].filter(letter => !/\p{M}/u.test(letter)).length +
  (text.match(/[\u1100-\u11ff\u3000-\u9fff\uac00-\ud7af\uff00-\uff60]/g)?.length ?? 0);

/**
 * Gives short texts without sentence punctuation or line breaks a width limit, and others
 * undefined. "Save" is 4 wide, so its translation may be 4 * 1.5 + 6 = 12 wide.
 */
function getMaxLabelWidth(text: string) {
  const isLabel = text.length <= 28 && !/[.!?:]\s|[.!?]$|\n/.test(text);
  return isLabel ? Math.ceil(widthOf(text) * 1.5) + 6 : undefined;
}

/**
 * Keeps a text on one line, because answers are read line by line; unescaped() restores the
 * breaks.
 */
const escaped = (text: string) => text.replaceAll('\n', '\\n');
const unescaped = (text: string) => text.replaceAll('\\n', '\n').trim();

/**
 * Placeholders that hold a number in texts without plural forms. The translator is then told to
 * choose wording that fits any number.
 */
const NUMBER_WITH_PLURAL =
  /\{\{(n|days|day|hours|minutes|min|max|total|limit|remaining|failed|removed|selected|current|required)\}\}/;

/**
 * Asks for each text that is not yet translated, settled or part of an earlier task. Running it
 * again therefore adds new files with new texts and leaves the earlier files alone.
 */
function write(language: string, folder: string, section?: string) {
  mkdirSync(folder, { recursive: true });
  const translated = groupPluralForms(flattenTranslations(tableOf(language) as TranslationTable));
  const settled = new Set(
    readLines(join(folder, 'settled.txt')).map(line => readLine(line, name => families.has(name)).id),
  );
  const before = readTasks(folder);
  const asked = new Set(before.flatMap(({ keys }) => keys));
  const tasks = new Map<string, Task>();
  for (const family of families.values()) {
    const { key, forms } = family;
    if (translated.has(key) || settled.has(key) || asked.has(key)) continue;
    if (section && key.split('.')[0] !== section) continue;
    // Texts are joined only if they also agree on whether they depend on a count; otherwise one
    // answer would have to be both a single text and a set of forms.
    const same = JSON.stringify([mainText(family), hasCountDependentForms(family)]);
    // Numbers continue after the earlier tasks: with 150 in tasks.json, the next is 151. Answers
    // refer to these numbers, so entries must not be removed from tasks.json or renumbered.
    const task = tasks.get(same) ?? { number: before.length + tasks.size + 1, english: forms, keys: [] };
    task.keys.push(key);
    tasks.set(same, task);
  }
  const open = [...tasks.values()];
  if (!open.length) return console.log('Everything has been asked for already.');
  const places = findPlaces();
  // Counts question files such as "03-chat.txt" but not their answers "03-chat.done.txt". The next
  // file number is this count plus one, so it relies on earlier question files staying in the
  // folder.
  const fileCount = readdirSync(folder).filter(name => /^\d+-.*(?<!\.done)\.txt$/.test(name)).length;
  const forms = pluralFormsOfLanguage(language);
  for (let start = 0, file = fileCount + 1; start < open.length; start += PER_FILE, file++) {
    const part = open.slice(start, start + PER_FILE);
    const text = part.map(({ number, english, keys }) => {
      const main = mainText({ forms: english });
      const room = getMaxLabelWidth(main);
      const notes = [
        hasCountDependentForms({ key: '', forms: english }) && forms.length > 1 && `forms: ${forms.join(', ')}`,
        !hasCountDependentForms({ key: '', forms: english }) &&
          NUMBER_WITH_PLURAL.test(main) &&
          'no ending may hang on the number',
        room && `at most ${room} wide`,
      ].filter(Boolean);
      const shown = [...new Set(keys.map(key => places.get(key)).filter(Boolean))].slice(0, 4);
      return [
        `${number} ${escaped(main)}`,
        notes.length ? `    (${notes.join('; ')})` : '',
        `    ${keys.slice(0, 8).join(' ')}${keys.length > 8 ? ` and ${keys.length - 8} more` : ''}`,
        ...shown.map(place => `    ${place}`),
      ]
        .filter(Boolean)
        .join('\n');
    });
    // The name comes from the section of the first text; the file may contain texts of other
    // sections too.
    const name = `${String(file).padStart(2, '0')}-${part[0]!.keys[0]!.split('.')[0]}.txt`;
    writeFileSync(join(folder, name), `${text.join('\n\n')}\n`);
    console.log(`${join('.texts', language, name)}: ${part.length} texts`);
  }
  // Written after the question files, so texts count as asked only once their files exist.
  // readAnswers() needs this list to turn numbers back into keys.
  writeFileSync(join(folder, 'tasks.json'), JSON.stringify([...before, ...open]));
}

/**
 * Lists the numbers of a text in a comparable form, without placeholders, thousands separators or
 * order. "1,000 of 5" and "5 von 1.000" both give "1000 5".
 */
const digits = (text: string) =>
  (
    text
      .replace(/\{\{[^{}]*\}\}/g, '')
      .replace(/(\d)[.,\s\u00a0\u202f](?=\d{3}(?!\d))/g, '$1')
      .match(/\d+/g) ?? []
  )
    .sort()
    .join(' ');

type Glossary = { term: RegExp; parts: string[] }[];

/**
 * Lines without a term, a translation or spaces around "=" are skipped. A term matches as a whole
 * word in any case, with an optional "s": "storyline" is found in "Storylines" but not in
 * "storyliner".
 */
const readGlossary = (folder: string): Glossary =>
  readLines(join(folder, 'glossary.txt')).flatMap(line => {
    const [term, translation] = line.split(/\s+=\s+/);
    if (!term || !translation) return [];
    const plain = term.trim().replace(/[^\p{L}\p{N} ]/gu, '\\$&');
    return [{ term: new RegExp(`(?<!\\p{L})${plain}s?(?!\\p{L})`, 'iu'), parts: translation.toLowerCase().split('|') }];
  });

/**
 * Collects the warnings that "!" turns off. For settled texts, width and glossary are not checked,
 * but numbers and leftover English still are.
 */
function findPossibleErrors(original: string, text: string, glossary: Glossary, isSettled: boolean) {
  const doubts: string[] = [];
  if (digits(original) !== digits(text)) doubts.push(`has other numbers than "${digits(original)}"`);
  if (isUntranslated(original, text)) doubts.push('is still English');
  if (isSettled) return doubts;
  const room = getMaxLabelWidth(original);
  if (room && widthOf(text) > room) doubts.push(`is ${widthOf(text)} wide, and has room for ${room}`);
  for (const { term, parts } of glossary) {
    // One of the parts is enough, and it may stand inside a longer word: "Hauptgeschichte"
    // satisfies "Geschichte".
    if (term.test(original) && !parts.some(part => text.toLowerCase().includes(part.trim()))) {
      doubts.push(`lacks "${parts.join('" or "')}" of the glossary`);
    }
  }
  return doubts;
}

/**
 * The forms are stored by plural form, with '' for an answer that names none. "from" is the file
 * that gave the answer.
 */
interface Answer {
  forms: Record<string, string>;
  isMeant: boolean;
  from: string;
}

/** Parses an answer such as "12.one! Text": number, plural form, and whether the text is confirmed. */
function readLine(line: string, isKnown: (id: string) => boolean) {
  // "12.one! Text" gives the name "12.one", the mark "!" and the text; the next line splits the
  // name into "12" and "one". A line that doesn't fit the pattern gets the id '' and an empty
  // text.
  const [, name = '', meant, text = ''] = /^([\w.-]+)(!?)[ \t]+(.+)$/.exec(line) ?? [];
  // A name that is already known is not split, so a key that itself ends in ".other" stays whole.
  const [, stem = name, form = ''] = (!isKnown(name) && /^(.+)[._](zero|one|two|few|many|other)$/.exec(name)) || [];
  return { id: stem, form, isMeant: meant === '!', text: unescaped(text) };
}

const readTasks = (folder: string): Task[] =>
  existsSync(join(folder, 'tasks.json')) ? readJson(join(folder, 'tasks.json')) : [];

/**
 * Gathers the answers of all files by key. Lines that belong to no task and no English text are
 * returned separately, for the report.
 */
function readAnswers(folder: string) {
  const tasks = new Map(readTasks(folder).map(task => [String(task.number), task]));
  const byNumber = new Map<string, Answer>();
  const byKey = new Map<string, Answer>();
  const unknown: string[] = [];
  const names = readdirSync(folder).filter(name => name.endsWith('.done.txt'));
  // Settled texts come first, so answers of the same kind in later files replace them. In the
  // sorted names digits come before letters, which puts "review.done.txt" after
  // "03-chat.done.txt".
  for (const from of ['settled.txt', ...names.sort()]) {
    // Ids already seen in this file. "12.one" and "12.other" in the same file add up to one
    // answer, while the first line for 12 in a later file discards the forms of earlier files, so
    // old and new wording don't mix.
    const begun = new Set<string>();
    for (const line of readLines(join(folder, from))) {
      if (!line.trim() || line.startsWith('#')) continue;
      const { id, form, isMeant, text } = readLine(line, name => tasks.has(name) || families.has(name));
      const task = tasks.get(id);
      if (!task && !families.has(id)) {
        unknown.push(`${from}: "${line.slice(0, 80)}" answers no text`);
        continue;
      }
      // A number answers every key of its task, a key just itself.
      for (const [map, key] of task ? task.keys.map(key => [byNumber, key] as const) : [[byKey, id] as const]) {
        const before = begun.has(id) ? map.get(key) : undefined;
        const forms = { ...before?.forms, [form]: text };
        map.set(key, { forms, isMeant: isMeant || before?.isMeant === true, from });
      }
      begun.add(id);
    }
  }
  // Answers by key are spread last, so they win over answers by number, even those from a later
  // file.
  return { answers: new Map([...byNumber, ...byKey]), unknown };
}

/**
 * A text that is followed by another one needs a space at its end, which translators don't see. After full-width
 * punctuation, no space is needed.
 */
const gapAfter = (family: PluralForms, text: string) =>
  mainText(family).endsWith(' ') && !/[\s\u3000-\u303f\uff00-\uffef]$/.test(text) ? ' ' : '';

/**
 * Rebuilds the nested table in the order of the English one. Texts whose key English no longer has
 * are dropped, untranslated ones are left out, and a group without any text becomes undefined so
 * that no empty objects are saved.
 */
function sortLikeEnglishFile(part: Tree[string], texts: Map<string, string>, path = ''): Tree[string] | undefined {
  if (typeof part === 'string') return texts.get(path);
  const inner = (key: string) => (path ? `${path}.${key}` : key);
  if (Array.isArray(part)) {
    const list = part.map((one, index) => sortLikeEnglishFile(one, texts, inner(String(index))));
    // One element without any translation drops the whole list, because leaving out just that
    // element would shift the others to wrong positions.
    return list.includes(undefined) ? undefined : (list as Tree[]);
  }
  const result: Tree = {};
  for (const [key, value] of Object.entries(part)) {
    const translated = sortLikeEnglishFile(value, texts, inner(key));
    if (translated !== undefined) result[key] = translated;
    const name = key.replace(/_(one|other)$/, '');
    // Adds plural forms that English lacks right beside the English ones: next to "days_other", a
    // language may need "days_few". Forms that English has are skipped here, since the outer loop
    // reaches them itself.
    for (const form of typeof value === 'string' ? ['zero', 'one', 'two', 'few', 'many', 'other'] : []) {
      const own = texts.get(inner(`${name}_${form}`));
      if (own !== undefined && !(`${name}_${form}` in part)) result[`${name}_${form}`] = own;
    }
  }
  return Object.keys(result).length ? result : undefined;
}

/**
 * Starts from the saved translations and overwrites them with the answers that have no faults. A
 * faulty answer goes to back.txt, and the earlier translation, if there is one, remains.
 */
function build(language: string, folder: string) {
  mkdirSync(folder, { recursive: true });
  const glossary = readGlossary(folder);
  const { answers, unknown } = readAnswers(folder);
  const texts = new Map(flattenTranslations(tableOf(language) as TranslationTable));
  const stayPath = join(root, `src/locales/asInEnglish/${language}.json`);
  // Texts confirmed as identical to English. The saved list is kept and extended, so earlier
  // confirmations survive even when their answers are gone.
  const stays = new Set<string>(readLines(stayPath).length ? readJson<string[]>(stayPath) : []);
  // The message is the map key, so a fault shared by several keys of one task is reported once.
  const back = new Map(unknown.map(line => [line, '']));
  const wanted = pluralFormsOfLanguage(language);
  for (const [key, { forms, isMeant, from }] of answers) {
    const family = families.get(key)!;
    const faults = new Set<string>();
    // If all plural forms have the same text, one is enough. Otherwise, every form that English doesn't have is
    // required.
    const isForAll = new Set(Object.values(forms)).size === 1;
    // An answer without a form can stand for "one" and "other", but for further forms only if all
    // given texts are equal. If a language needs one, few, many and other, a plain text plus a
    // different "few" still lacks "many".
    const lacks = wanted.filter(
      form => !(form in forms) && !('' in forms && (isForAll || form === 'one' || form === 'other')),
    );
    if (hasCountDependentForms(family) && lacks.length) faults.add(`lacks the forms ${lacks.join(', ')}`);
    for (const [form, text] of Object.entries(forms)) {
      // The singular is compared with the English singular if there is one, so that "1 day" isn't
      // measured against the plural text.
      const original = (form === 'one' ? family.forms.one : undefined) ?? mainText(family);
      // These faults count even for answers marked with "!"; the mark skips only the doubts below.
      for (const fault of findTranslationFaults(original, text, language, form)) faults.add(fault);
      const isSettled = from === 'settled.txt';
      if (!isMeant) for (const doubt of findPossibleErrors(original, text, glossary, isSettled)) faults.add(doubt);
      if (isMeant && isUntranslated(original, text)) stays.add(text);
    }
    if (faults.size) {
      const answer = Object.entries(forms).map(([form, text]) => (form ? `${form}: ` : '') + escaped(text));
      back.set(`${from}: ${escaped(mainText(family))}\n    ${answer.join(' / ')}\n    ${[...faults].join('; ')}`, key);
    } else {
      // One answer may produce several table entries, and each gets its own closing space if the
      // English text ends with one.
      for (const [full, text] of createTranslationEntries(family, language, forms))
        texts.set(full, text + gapAfter(family, text));
    }
  }
  const table = (sortLikeEnglishFile(english, texts) ?? {}) as Tree;
  // Undoes the merge of tableOf(), because the server messages have their own file.
  const { fromServer = {}, ...own } = table;
  writeFileSync(pathOf(language), `${JSON.stringify(own, null, 2)}\n`);
  writeFileSync(pathOf(`fromServer/${language}`), `${JSON.stringify(fromServer, null, 2)}\n`);
  mkdirSync(dirname(stayPath), { recursive: true });
  if (stays.size) writeFileSync(stayPath, `${JSON.stringify([...stays].sort(), null, 2)}\n`);
  writeFileSync(join(folder, 'back.txt'), `${[...back.keys()].join('\n\n')}\n`);
  // Counts from the table just saved rather than from the collected texts, so whatever sorting
  // dropped is reported as missing.
  const has = groupPluralForms(flattenTranslations(table as TranslationTable));
  const missing = [...families.keys()].filter(key => !has.has(key));
  console.log(`${has.size} of ${families.size} texts stand in src/locales/${language}.json.`);
  if (back.size) console.log(`${back.size} have to be mended: .texts/${language}/back.txt says why.`);
  if (missing.length) console.log(`Missing: ${missing.slice(0, 10).join(', ')}${missing.length > 10 ? ' …' : ''}`);
}

const [command, language = '', section] = process.argv.slice(2);
const folder = join(root, '.texts', language);
/**
 * English is the source and is refused, as is any name starting with "en-". Other languages need
 * an existing file in src/locales; tableOf() also reads the one in fromServer, so a new language
 * must start with both.
 */
const isLanguage = /^(?!en\b)[\w-]+$/.test(language) && readLines(pathOf(language)).length > 0;
if (command === 'write' && isLanguage) write(language, folder, section);
else if (command === 'build' && isLanguage) build(language, folder);
else {
  console.error('Say "write" or "build", and one of the languages in src/locales.');
  process.exitCode = 1;
}
