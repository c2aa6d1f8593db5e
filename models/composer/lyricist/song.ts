/*
 * Plans a song from a prompt: who it is about, who sings to whom, which facts it tells, its mood
 * and its hook. The content of the prompt leads to a theme, the theme to a voice, and the voice to
 * classified facts. Mood and hook are then derived from the facts, so these steps must keep their
 * order. The result also holds a set of truths and some gap values, by which the response writer
 * decides which prepared rows fit.
 */
import { isSingerMainCharacter } from './asides';
import { classifyClause, isPhraseAboutOwnPet } from './facts';
import {
  chorusPhraseOrDefault,
  findChorusHook,
  PARTNER_PATTERN,
  shortenForChorus,
  withDefiniteArticles,
} from './hooks';
import { capitalizeLine, countSyllables, lowerCaseForMidLine, PREFERRED_LINE_BREAK } from './lines';
import { findMoodSymbols } from './mood';
import { clauseToSungSentence, isSongSubject } from './narrativeVoice';
import { extractPromptContent, PERSONAL_OCCASION_PATTERN } from './promptContent';
import { chooseSongTheme } from './theming';
import type { SongContents } from './types';

const CONTINUES_DESCRIPTION = / (?:in love|with|from|on|at|under|who|that|between|without|against) /;

/**
 * Only one of the three groups is filled: the first by "my son, 7", the second by "40th", and the
 * third by "12-year-old".
 */
const AGE = /, (\d{1,3})(?= *(?:,|$|years old))|\b(\d{1,3})(?:st|nd|rd|th)\b|\b(\d{1,3})[- ]years?[- ]old\b/;
const MACHINE =
  /\b(?:machine|cars?|van|truck|bike|motorbike|scooter|bus|boat|printer|laptop|computer|phone|router|toaster|fridge|boiler|heating|oven|dishwasher|television|tv|remote|clock|vacuum)\b/i;
const BABY = /\b(?:lost|losing|buried) (?:my|our) (?:\S+ )?(?:bab(?:y|ies)|twins?|little one)\b|\bstillb\w+/i;
/**
 * The lookbehind keeps "not alone" from counting as alone.
 */
const ALONE = /(?<!\bnot )\b(?:alone|on my own|by myself)\b/i;
/**
 * Matches every theme name except the six listed, since being alone belongs to those themes
 * anyway.
 */
const NOT_LOVE_OR_LOSS = /^(?!breakup$|apart$|missing$|mourning$|love$|crush$)/;
const SHOP =
  /\b(?:bakery|shop|store|caf[eé]|restaurant|bar|pub|inn|brewery|salon|cinema|library|market|diner|butcher|kiosk)\b/iu;
/**
 * A machine takes precedence where this is used, so "our kitchen clock" counts as a machine and
 * not as a home.
 */
const HOME =
  /\b(?:house|home|flat|apartment|cottage|school|classroom|kitchen|garden|office|pub|caf[eé]|shop|store|farm)\b/i;
const DOG =
  /\b(?:dog|puppy|husky|poodle|retriever|terrier|pug|labrador|beagle|dachshund|collie|spaniel|greyhound|corgi|chihuahua|alsatian)\b/i;
const FURRY = /\b(?:cat|dog|kitten|puppy|rabbit|bunny|husky|poodle|retriever|terrier|pug)\b/i;

export function planSong(prompt: string, elsewhere: string, title = ''): SongContents {
  const { told, hero, around } = extractPromptContent(prompt, elsewhere);
  const theme = chooseSongTheme(
    prompt.replace(/\brap battle\b/i, 'rap'),
    findMoodSymbols(prompt, ''),
    hero,
    told.clauses,
  );
  const isSungTo = Boolean(theme.isSungTo && (hero?.isSomebody || /^(?:my|our) /i.test(hero?.text ?? '')));
  // A singer who is the main character isn't addressed, so this overrides isSungTo in the voice
  // below.
  const isSelf = Boolean(hero && hero.he !== 'they' && isSingerMainCharacter(prompt));
  const voice = { hero, isSungTo: isSungTo && !isSelf, isSelf };
  const isMourned = theme.name === 'mourning';
  // The wording is softened before the clauses are classified, so the facts and the hook built
  // from them both see "left us".
  const clauses = told.clauses.map(({ who, does }) => ({
    who,
    does: isMourned ? does.replace(/\b(?:just |sadly |suddenly )?(?:died|passed away)\b/, 'left us') : does,
  }));
  // "A birthday song for my dad, 60" gets the clause "is 60 today" in front of the others, unless
  // a clause already contains the number.
  const age = AGE.exec(prompt)?.slice(1).find(Boolean);
  if (theme.name === 'birthday' && hero && age && !clauses.some(({ does }) => does.includes(age)))
    clauses.unshift({ who: hero.text, does: `is ${age} today` });
  const facts = clauses.map(clause => classifyClause(clause, voice));
  // If the prompt itself shows no mood, a sad first fact puts "-" before the mood of the theme, so
  // "+" becomes "-+".
  const isSad = !findMoodSymbols(prompt, '') && facts[0]?.marks?.startsWith('-');
  const marks = findMoodSymbols(prompt, isSad ? `-${theme.mood}` : theme.mood);
  // The fact with the fewest syllables is the fallback for the hook. A copy is sorted, because the
  // order of the facts matters elsewhere.
  const [first] = [...facts].sort((a, b) => countSyllables(a.clause.does) - countSyllables(b.clause.does));
  // A given title wins over everything. A singer without a name gets no hook from the hero, so the
  // shortest fact is tried next.
  const found =
    title ||
    chorusPhraseOrDefault(
      (theme.name === 'two'
        ? 'You and me'
        : isSelf && !hero?.name
          ? undefined
          : findChorusHook(theme, hero, facts, told.called, told.named)) ??
        (first && shortenForChorus(clauseToSungSentence(first.clause, voice).replaceAll(PREFERRED_LINE_BREAK, ''))),
      theme,
    );
  // Whether the chorus already names a person or thing; all others must appear in a verse.
  const isCalled = (text: string) =>
    found.toLowerCase().includes(withDefiniteArticles(text).toLowerCase()) ||
    (text === hero?.text &&
      !hero.isSomebody &&
      Boolean(hero.name && found.includes(hero.name)) &&
      // If there is other content, the chorus uses only the name, such as "the Crimson Owls" for "my guild the Crimson
      // Owls".
      (told.named.length > 1 || facts.length > 0 || theme.name === 'battle'));
  // Decides whether the hero needs no further mention in a verse. In a tale whose first fact is
  // about someone else, nothing counts as said. Otherwise the text must be the hero's, and either
  // the chorus names it or it is a plain description of somebody, without an addition such as
  // "from school".
  const isSaid = (text: string) =>
    !(theme.isTale && !(facts[0] && isSongSubject(facts[0].clause, hero))) &&
    text.replace(PERSONAL_OCCASION_PATTERN, '') === hero?.text &&
    (isCalled(text) ||
      (hero.isSomebody && !CONTINUES_DESCRIPTION.test(text) && Boolean(hero.name ?? /^(?:my|our) /i.exec(text))));
  const things = told.named.filter(text => !isSaid(text) && !PERSONAL_OCCASION_PATTERN.test(text));
  // "My best friend from school" is sung as "You're my best friend from school".
  const more = isSungTo && hero ? things.indexOf(hero.text) : -1;
  // A hero without an article or a possessive is just removed from the things. Any other becomes
  // the first fact, but mood and hook are already settled and don't change.
  if (more >= 0 && !/^(?:my|our|the|an?) /i.test(hero!.text)) things.splice(more, 1);
  else if (more >= 0)
    facts.unshift(classifyClause({ who: hero!.text, does: `is ${things.splice(more, 1)[0]}` }, voice));
  // A hook of six or more syllables is too long to stand within a line. Its value is then
  // undefined, which drops the rows that have this gap.
  const values = {
    h:
      countSyllables(found) < 6
        ? /^\S+ing\b/.test(found)
          ? found.toLowerCase()
          : lowerCaseForMidLine(found)
        : undefined,
    age: facts.find(({ kinds }) => kinds[0] === 'turns')?.x,
    C: facts
      .map(({ kinds, x }) =>
        kinds[0] === 'loves' && x && /^(?:his|her|their) /.test(x) ? x.replace(/^\S+/, 'Your') : undefined,
      )
      .find(Boolean),
  };
  const text = hero?.text ?? '';
  // Without an age this is NaN, and each comparison below is false. An age of 60 makes both "old"
  // and "grown" true, and an age of 6 both "small" and "young".
  const years = Number(age ?? facts.map(({ clause }) => /^is (\d+) today/.exec(clause.does)?.[1]).find(Boolean) ?? NaN);
  // Collects the names of the conditions that hold. A row that ends in " | dog" can be chosen only
  // if "dog" is among them.
  const truths = Object.entries({
    alone:
      !voice.isSungTo &&
      NOT_LOVE_OR_LOSS.test(theme.name) &&
      facts.some(({ clause }) => clause.who === 'I' && ALONE.test(clause.does)),
    light: !facts.some(fact => fact.marks?.startsWith('-')),
    ours: PARTNER_PATTERN.test(text),
    you: voice.isSungTo,
    of: !voice.isSungTo && !isSelf,
    home: HOME.test(text) && !MACHINE.test(text),
    shop: SHOP.test(text),
    self: isSelf,
    gone: /^(?:mourning|missing)$/.test(theme.name),
    cat: /\b(?:cat|kitten|kitty|tomcat)\b/i.test(text),
    dog: DOG.test(text),
    sea: /\b(?:sea|ships?|lighthouse|harbou?r|boats?|sailor|captain|pirates?|smuggler|island)\b/i.test(
      `${text} ${around}`,
    ),
    pet: isPhraseAboutOwnPet(text),
    baby: BABY.test(`${prompt} ${text}`),
    person:
      !BABY.test(prompt) && !isPhraseAboutOwnPet(text) && !MACHINE.test(text) && !HOME.test(text) && !SHOP.test(text),
    furry: FURRY.test(text),
    o: theme.name === 'roast' && found.includes(' and '),
    dark: marks.startsWith('*') || /\bdark\b/.test(around),
    place: Boolean(hero?.name && !hero.isSomebody),
    apology: theme.name === 'apology',
    machine: MACHINE.test(text),
    awake: theme.name !== 'lullaby',
    villain: theme.name === 'villain',
    birthday: theme.name === 'birthday',
    small: years < 7,
    young: years < 14 || theme.name === 'child',
    old: years > 49,
    grown: years > 17,
    child: theme.name === 'child' || /\b(?:daughter|son|kid|child|boy|girl|niece|nephew)\b/i.test(text),
  }).flatMap(([truth, isSo]) => (isSo ? truth : []));
  return { ...voice, facts, things, theme, marks, hook: capitalizeLine(found), truths: new Set(truths), values };
}
