import { readClauses, type Told } from './clauses';
import { type Fact, factOf, isPet } from './facts';
import { definite, hookOf, LOVES } from './hooks';
import { BREAK, capital, lowered, syllablesIn } from './lines';
import { marksOf } from './mood';
import { type Hero, heroOf } from './people';
import { themeOf } from './theming';
import { isKnown } from './topics';
import { asSung, sentenceOf, type Voice } from './voice';
import { readWish } from './wish';
import { THEMES, type Theme } from './words';

/** What a song is to be: whom it is about, what is told of them, and what its chorus calls. */
export interface Song extends Voice {
  facts: Fact[];
  /** What is only named: "yellow trams", "steep hills". */
  things: string[];
  theme: Theme;
  marks: string;
  hook: string;
  /** What can be said of this song, for lines that need it. */
  truths: ReadonlySet<string>;
  values: Readonly<Record<string, string | undefined>>;
}

const THEIR_DAY =
  /(?:['’]s?) (?:\S+ )?(?:wedding|birthday|funeral|memorial|anniversary|graduation|retirement|engagement|farewell|baptism|christening|communion|confirmation|\d+(?:st|nd|rd|th))(?: party)?$/i;

const COLLECTIVE = /\b(?:brigade|team|band|choir|class|family|crew|club|company|orchestra|council|crowd)\b/i;

const isNamed = (who: string) =>
  !/^(?:I|we|you|it|he|she|they|there|someone|somebody|everyone|everybody|nobody)$/i.test(who);

/** Whom or what it is about: what is named first. A song for an occasion is for somebody. */
function findHero(wish: string, { named, clauses }: Told, around: string): Hero | undefined {
  const isForSomebody = THEMES.some(({ isOccasion, isSungTo, words }) => isOccasion && isSungTo && words.test(wish));
  // A song for somebody's wedding is for them.
  const whom = (text: string) => (isForSomebody ? text.replace(THEIR_DAY, '') : text);
  const heroes = [...named.map(whom), ...clauses.map(({ who }) => who).filter(isNamed)]
    .map(text => {
      const hero = heroOf(text, around);
      // Whoever is somebody "who" does things is no thing.
      const isWho = !hero.isSomebody && wish.includes(`${text} who `);
      const own = isWho ? { isSomebody: true, he: COLLECTIVE.test(text) ? ('they' as const) : ('he' as const) } : {};
      return { ...hero, ...own, at: wish.indexOf(text) };
    })
    .sort((a, b) => a.at - b.at);
  const first = (isForSomebody ? heroes.find(({ isSomebody }) => isSomebody) : undefined) ?? heroes[0];
  // "Two dads, Mark and Stefan": those who have a name go by it.
  const next = first && heroes[heroes.indexOf(first) + 1];
  const hero = first?.isSomebody && !first.name && next?.isSomebody && next.name && next.he === first.he ? next : first;
  if (hero) return hero;
  const [pronoun] = clauses.map(({ who }) => who).filter(who => /^(?:he|she|they)$/.test(who));
  return pronoun ? { text: pronoun, he: pronoun as Hero['he'], isSomebody: true } : undefined;
}

/** "A detective in love with somebody" has more to tell than that there is one. */
const MORE = / (?:in love|with|from|on|at|under|who|that|between|without|against) /;

const AGE = /, (\d{1,3})(?= *(?:,|$|years old))|\b(\d{1,3})(?:st|nd|rd|th)\b|\b(\d{1,3}) years old\b/;
const FURRY = /\b(?:cat|dog|kitten|puppy|rabbit|bunny|husky|poodle|retriever|terrier|pug)\b/i;

/** "My villain Lord Vex" is a villain of whoever writes the story, and Lord Vex in it. */
const OF_A_STORY = /^(?:my|our) (?:villain|hero|heroine|character|protagonist|antagonist|oc) (?=\p{Lu})/iu;

/** "A breakup" says only what kind of song it is. */
const OCCASION =
  /^(?:(?:an?|the|my|our) )?(?:break-?up|heart ?break|love|divorce|separation|friendship|birthday|wedding|anniversary|funeral|graduation|retirement|christmas)(?: party)?$/i;

export function songOf(prompt: string, elsewhere: string, title = ''): Song {
  const wish = readWish(prompt);
  // What somebody calls a song may be all that they say of it: "lost umbrella song".
  const fallback = wish.kind.includes(' ') && isKnown(wish.kind) ? `the ${wish.kind.toLowerCase()}` : elsewhere;
  // "An epic battle theme" is what it is to be, and nothing that happens in it.
  const parts = wish.told.filter(
    part =>
      !/^(?!(?:my|our|the) ).*\b(?:theme|songs?|music|soundtrack|anthem|tune|jingle)$/i.test(part) &&
      !OCCASION.test(part),
  );
  const told = readClauses(
    (parts.length ? parts : [fallback]).map(part => asSung(part.replace(OF_A_STORY, ''), prompt)),
  );
  const around = [...told.named, ...told.clauses.map(({ who, does }) => `${who} ${does}`)].join(' . ');
  const hero = findHero(parts.join(' . '), told, around);
  const theme = themeOf(prompt.replace(/\brap battle\b/i, 'rap'), marksOf(prompt, ''), hero, told.clauses);
  const marks = marksOf(prompt, theme.mood);
  const isSungTo = Boolean(theme.isSungTo && (hero?.isSomebody || /^(?:my|our) /i.test(hero?.text ?? '')));
  const voice = { hero, isSungTo };
  const isMourned = theme.name === 'mourning';
  const clauses = told.clauses.map(({ who, does }) => ({
    who,
    does: isMourned ? does.replace(/\b(?:just |sadly |suddenly )?(?:died|passed away)\b/, 'left us') : does,
  }));
  // "Tom, 18" and "her 7th birthday" say how old they are, too.
  const age = AGE.exec(prompt)?.slice(1).find(Boolean);
  if (theme.name === 'birthday' && hero && age && !clauses.some(({ does }) => does.includes(age)))
    clauses.unshift({ who: hero.text, does: `is ${age} today` });
  const facts = clauses.map(clause => factOf(clause, voice));
  const [first] = [...facts].sort((a, b) => syllablesIn(a.clause.does) - syllablesIn(b.clause.does));
  const found =
    title ||
    (hookOf(theme, hero, facts, told.called, told.named) ??
      (first && sentenceOf(first.clause, voice).replaceAll(BREAK, '')));
  // Whoever is sung of needs no list; what the chorus doesn't call has to be named somewhere.
  const isCalled = (text: string) => found?.toLowerCase().includes(definite(text).toLowerCase());
  const isSaid = (text: string) =>
    text.replace(THEIR_DAY, '') === hero?.text &&
    (isCalled(text) || (hero.isSomebody && !MORE.test(text) && Boolean(hero.name ?? /^(?:my|our) /i.exec(text))));
  const things = told.named.filter(text => !isSaid(text));
  // "My best friend from school" is said to them: "You're my best friend from school".
  const more = isSungTo && hero ? things.indexOf(hero.text) : -1;
  if (more >= 0) facts.unshift(factOf({ who: hero!.text, does: `is ${things.splice(more, 1)[0]}` }, voice));
  const values = {
    h: found && syllablesIn(found) < 6 ? lowered(found) : undefined,
    age: facts.find(({ kinds }) => kinds[0] === 'turns')?.x,
    C: facts
      .map(({ kinds, x }) =>
        kinds[0] === 'loves' && x && /^(?:his|her|their) /.test(x) ? x.replace(/^\S+/, 'Your') : undefined,
      )
      .find(Boolean),
  };
  const text = hero?.text ?? '';
  const truths = Object.entries({
    ours: LOVES.test(text),
    you: isSungTo,
    pet: isPet(text),
    person: !isPet(text),
    furry: FURRY.test(text),
    o: theme.name === 'roast' && found?.includes(' and '),
    dark: marks.startsWith('*') || /\bdark\b/.test(around),
    child: theme.name === 'child' || /\b(?:daughter|son|kid|child|boy|girl|niece|nephew)\b/i.test(text),
  }).flatMap(([truth, isSo]) => (isSo ? truth : []));
  return { hero, isSungTo, facts, things, theme, marks, hook: capital(found ?? ''), truths: new Set(truths), values };
}
