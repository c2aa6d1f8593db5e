import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { StorylineSnapshot } from '@/types/storyline';
import { upperFirst, withArticle } from '../../language/pronouns';
import { sentencesIn } from '../../language/sentences';
import { codexAfter } from '../codex';
import { baseOf, isVerb } from '../reading';
import { withSubject } from './aspects';
import { decisionIn } from './choices';
import { ofManner } from './earned';
import type { Fact } from './facts';
import { isOfClues } from './headings';
import type { Person } from './person';
import { addressing } from './player';
import type { Plot } from './plot';
import { noticed } from './scenes';
import { isLocked, isPaper, sentencesOfEntry } from './shelf';
import { apart, hasVerb, printed, type Statement, statementsOf, withoutStops } from './statements';
import { told } from './steps';
import { isDirection, isMeta, isOfSecrets, isSecret, isShutBy, numbered, withoutHead } from './telling';

const isOfTelling =
  /\bends?\b|ending|finale|decision|choice|tone|style|guideline|instruction|note|format|reminder|mechanic|mood|pacing/;

/** What only says what may happen is no news of what is so. */
const open =
  /^From [^,]+, or\b|^(?:If|Whoever|When(?:ever)?|Unless|Or|Maybe|Perhaps|Later|Best of all)\b|^You (?:can|may|could)\b|^(?:It|This) (?:all )?ends\b|^This is where\b/;

const hasDeed = (text: string) =>
  hasVerb(text) ||
  text
    .replace(/\b(?:the|an?|his|her|their|your|its|of) \p{L}+/giu, '')
    .split(' ')
    .slice(1)
    .some(
      word => /^\p{Ll}/u.test(word) && (isVerb(word) || isVerb(baseOf(word)) || /ed$/.test(word)) && !/ing$/.test(word),
    );

const isTellable = (text: string) =>
  text.length > 12 &&
  hasDeed(text.replace(/[.,;:!?]/g, '')) &&
  !open.test(text) &&
  !numbered.test(text) &&
  !isDirection(text) &&
  !isMeta(text) &&
  !isShutBy(text);

/** What only happens later, and what it leaves to be seen: "You find Biscuit in a shoebox." */
const asHappens = (found: readonly Fact[], after: string): Fact[] =>
  found.flatMap(fact => {
    const event: Fact = { ...fact, text: told(fact.text), isAhead: true, after };
    const [, thing = '', where = ''] =
      /^You (?:[^.]*? and )?(?:find|see|discover|notice) ((?:\p{Lu}\p{L}+ ?){1,3}|(?:the|an?|his|her|your) [^.,]+?) ((?:in|on|under|behind|inside|locked|tied|lying|sitting|asleep|hidden|dead)\b[^.!]*)[.!]$/iu.exec(
        after,
      ) ?? [];
    return thing ? [event, { ...event, text: `${upperFirst(thing.trim())} is ${where}.` }] : [event];
  });

/** "Your best friend is Walter, who has a plan": what is said of somebody in passing is so, too. */
const besides = ({ text, block }: Statement, people: readonly Person[]): Fact[] =>
  people.flatMap(({ name, short, meant }) => {
    const [, rest = ''] =
      new RegExp(
        `(?:${meant.names.map(escapeRegExp).join('|')}),? (?:an? [^,]+, )?who ((?!is\\b|was\\b|are\\b)\\p{Ll}+s? [^.,]+)`,
        'u',
      ).exec(text) ?? [];
    return rest && !isSecret(text) ? [{ text: `${short} ${rest}.`, block: `${name}-besides-${block}` }] : [];
  });

/** What a plot says of its world, and anybody in it may know. */
function ofPlot({ statements: all, ahead, ends, behind }: Plot, people: readonly Person[]): Fact[] {
  const before = new Map<number, string>();
  const first = new Map<number, Statement>();
  for (const one of all) if (!first.has(one.block)) first.set(one.block, one);
  const areSecretsApart = all.some(({ label = '' }) => isOfSecrets(label));
  /** From there on a paragraph tells of the end. */
  const last = new Set<number>();
  const isSaidAt = ({ text, block }: Statement) => {
    if (/^(?:In|At|Towards) the (?:very )?end\b(?! of\b)/.test(text)) last.add(block);
    return last.has(block);
  };
  return all.flatMap((one, i): Fact[] => {
    if (ends.has(one) || decisionIn(one.text)) return [];
    const found = [...factsIn(one), ...besides(one, people)];
    if (isSaidAt(one)) return asHappens(found, one.text.replace(/^(?:In|At|Towards) the (?:very )?end,? /, ''));
    if (ahead.has(one)) return asHappens(found, told(one.text));
    const isBehind = i > behind && !one.label && !/\byou(?:r|rs)?\b/i.test(one.text);
    return isBehind ? found.map(fact => ({ ...fact, isHidden: true })) : found;
  });
  function factsIn({ text: written, label = '', block }: Statement): Fact[] {
    // "The manager, Mrs Crane, tells you three rules: never use the lift": what she has to say is hers.
    const [, who = '', what = '', said = ''] =
      /^([^:“]{2,60}?),? (?:tells|warns|reminds|teaches|explains to|asks) (?:you|everybody|everyone)(?: that)?([^:“]{0,40}): (\p{L}[^“]+)$/u.exec(
        written,
      ) ?? [];
    const teller = said ? people.find(({ meant }) => meant.names.some(name => who.includes(name))) : undefined;
    if (teller)
      return [
        {
          text: `${said[0]!.toUpperCase()}${said.slice(1)}`,
          block: `said-${block}`,
          by: teller.name,
          title: `${what} rule`,
        },
      ];
    const [, thing = '', where = ''] =
      /^((?:The|An?|His|Her|Their) [^.,]{3,40}?) ((?:in|under|behind|inside|on|beneath) (?:the|his|her|an?|their|your) [^.,]+)\.$/u.exec(
        written,
      ) ?? [];
    // "Grandma forgot: the recipe book in the piano"
    if (thing && !hasVerb(thing))
      return [
        {
          text: `${where[0]!.toUpperCase()}${where.slice(1)} is ${thing[0]!.toLowerCase()}${thing.slice(1)}.`,
          block: `plot-${block}`,
          isHidden: isOfSecrets(label) || /\b(?:forg[eo]t|lost|missing|hid|buried)\b/.test(label),
        },
      ];
    // "Knows about the crush" is said of whoever stands before it.
    const last = people.findLast(({ short }) => before.get(block)?.includes(short));
    before.set(block, `${before.get(block) ?? ''} ${written}`);
    const full = last ? withSubject(written, last.short) : written;
    // "Ogle, the market town where everybody wants something"
    const text = full.replace(
      /^((?:The )?\p{Lu}[\p{L}’]+(?: \p{Lu}[\p{L}’]+)*), ((?:an?|the) [^,.]+)\.$/u,
      '$1 is $2.',
    );
    // A paragraph that begins with an order is one to the end.
    const isOrder = isDirection(first.get(block)!.text) && !isOfSecrets(label);
    if (isOfClues(label) && !hasDeed(text.split(/[,;]/)[0]!.replace(/[.!?]/g, '')))
      return [{ text: noticed([text]), block: `plot-${block}` }];
    const isDark =
      isSecret(first.get(block)!.text) && /\b(?:secret|truth|really|actually)\b/i.test(first.get(block)!.text);
    const isKept = isOfSecrets(label) || (!areSecretsApart && (isDark || isSecret(text)));
    // "The secret is that the key lies under the mat": whoever lifts it finds the key.
    if (isKept && !isOrder && !label.endsWith('(secret)') && isTellable(text))
      return [
        {
          text: withoutHead(text).replace(/^The (?:secret|truth) is(?: that)? (\p{L})/u, (_, letter: string) =>
            letter.toUpperCase(),
          ),
          block: `plot-${block}`,
          isHidden: true,
        },
      ];
    return isOrder || isKept || isOfTelling.test(label) || !isTellable(text) ? [] : [{ text, block: `plot-${block}` }];
  }
}

/** "A witch, 211 years old" */
const fragment = /^(?:An?|The) \p{L}+/u;

/** What everybody can see or knows of somebody. */
function ofPerson({ short, name, secrets, meant }: Person, about: string, page: number): Fact[] {
  const address = addressing([], false);
  const they = meant.pronoun ?? 'they';
  const own = { he: 'His', she: 'Her', they: 'Their', it: 'Its' }[they];
  const kept = new Set(secrets.flatMap(secret => sentencesIn(secret.about)));
  /** "School secretary for forty-one years." */
  const inWhole = (text: string) => {
    const [, job = '', rest = ''] =
      /^((?:The |An? )?\p{L}+(?: \p{Ll}+)?)((?: (?:for|of|over|at|in|from|with)\b[^.]*)?)\.$/u.exec(text) ?? [];
    const isJob = page === SUMMARY && working.test(job) && !hasVerb(text);
    const bare = `${job[0]?.toLowerCase() ?? ''}${job.slice(1)}`;
    return isJob
      ? `${short} ${/ years/.test(rest) ? 'has been' : 'is'} ${/^(?:the|an?) /.test(bare) ? bare : withArticle(bare)}${rest}.`
      : text;
  };
  const named: [RegExp, string][] = [
    [new RegExp(`^${escapeRegExp(they)}\\b`, 'i'), short],
    [new RegExp(`^${escapeRegExp(own)}\\b`), `${short}’s`],
    [new RegExp(`^${escapeRegExp(name)}(?!\\p{L})`, 'u'), short],
  ];
  return statementsOf(about)
    .map(one =>
      fragment.test(one.text) && !hasVerb(one.text)
        ? { ...one, text: `${short} is ${one.text[0]!.toLowerCase()}${one.text.slice(1)}` }
        : one,
    )
    .flatMap(apart)
    .flatMap(({ text, label = '', block }) => {
      if (isOfSecrets(label) || isOfTelling.test(label) || ofManner.test(text) || isSecret(text)) return [];
      const told = named.reduce(
        (all, [said, meant]) => all.replace(said, () => meant),
        inWhole(withSubject(address(text), short)),
      );
      // "Posy doesn’t know that she is dead": nobody is told, and she least of all.
      if (
        /\b(?:doesn’t|does not|has no idea|don’t) (?:yet )?know (?:that )?(?:he|she|it|they|the|his|her|\p{Lu})\b/u.test(
          text,
        )
      )
        return [];
      // "Thin, correct" says nothing by itself.
      if (page === SUMMARY && !told.startsWith(short)) return [];
      // "Everybody likes him" says nothing without a name.
      const whole = meant.names.some(one => told.includes(one))
        ? told
        : told.replace(/\b(he|she|him)\b|\bher\b(?=[.,]| (?:and|but|for|in|at|on)\b)/, () => short);
      return kept.has(text) || !isTellable(whole) ? [] : { text: whole, block: `${name}-${page}-${block}` };
    });
}

/** "She has packed. One suitcase, under the bed.": whoever looks there finds it. */
const ofHidingPlaces = (people: readonly Person[]): Fact[] =>
  people.flatMap(({ name, short, secrets }) =>
    secrets
      .flatMap(({ about }) => sentencesIn(about))
      .flatMap((text): Fact | [] => {
        // "A corner of it is still stuck in his beard, for anybody who looks"
        const [, seen] =
          /^((?!He|She|It|They).+?),? (?:for (?:anybody|anyone|whoever|somebody|someone|everybody) (?:who )?looks?|if (?:you|somebody|anybody|anyone) looks?)\b[^.]*\.$/u.exec(
            text,
          ) ?? [];
        const whose = seen?.replace(/\b(?:his|her|their)\b/, () => `${short}’s`);
        if (whose) return { text: `${whose}.`, block: `hidden-${name}`, isHidden: true };
        const [, thing = '', where = ''] =
          /^((?:One|Two|Three|An?|The|Her|His|Their) [^.,]{3,40}), ((?:in|under|behind|inside|on|beneath) (?:the|his|her|an?|their|your) [^.,]+)\.$/u.exec(
            text,
          ) ?? [];
        return thing && !hasVerb(thing)
          ? {
              text: `${where[0]!.toUpperCase()}${where.slice(1)} is ${thing[0]!.toLowerCase()}${thing.slice(1)}.`,
              block: `hidden-${name}`,
              isHidden: true,
            }
          : [];
      }),
  );

/** "At the stop she looks out of the window", on a page that speaks of Wanda only. */
function withName(text: string, content: string, people: readonly Person[]): string {
  const said = /\b(?:she|he)\b/i.exec(text)?.[0].toLowerCase();
  const [only, other] = people.filter(({ short, meant }) => meant.pronoun === said && content.includes(short));
  return !only || other || text.includes(only.short)
    ? text
    : text.replace(new RegExp(`\\b${escapeRegExp(said ?? '')}\\b`, 'i'), () => only.short);
}

/** What stands in the codex for everybody to read. */
const ofCodex = ({ codex }: StorylineSnapshot, people: readonly Person[]): Fact[] =>
  codexAfter(codex ?? []).flatMap(page =>
    page.hidden || page.writable || isLocked(page) || isPaper(page)
      ? []
      : sentencesOfEntry(page.content, page.title).flatMap(text =>
          isTellable(text)
            ? {
                text: withName(text, page.content, people),
                block: `codex-${page.slug}`,
                slug: page.slug,
                title: /^(?:the |an? |in the |trying to )?[\p{L}’-]+(?: [\p{L}’-]+){0,3}\.?$/iu.test(page.description)
                  ? `${page.title} ${page.description}`
                  : page.title,
              }
            : [],
        ),
  );

/** What is quoted is one thing, however many sentences it has. */
const closed = (sentences: readonly string[]): string[] => {
  const all: string[] = [];
  for (const text of sentences) {
    const last = all.at(-1);
    const isWithin = last !== undefined && last.split('“').length > last.split('”').length;
    if (isWithin) all[all.length - 1] = `${last} ${text}`;
    else all.push(text);
  }
  return all;
};

/** What somebody says in the opening they can say again: "Jun is eating with us." */
const ofTalk = (opening: string, people: readonly Person[]): Fact[] =>
  opening.split(/\n+/).flatMap((paragraph, i) => {
    const text = printed(paragraph);
    const by = people.find(({ short }) =>
      new RegExp(`” (?:says|asks) ${escapeRegExp(short)}(?!\\p{L})`, 'u').test(text),
    );
    return by
      ? [...text.matchAll(/“([^“”]+)”/g)].flatMap(([, said = '']) =>
          sentencesIn(said.replace(/,$/, '.')).flatMap(one =>
            one.length > 12 && !/\?$/.test(one) && !/\b(?:I|me|my)\b/.test(one)
              ? { text: one, block: `talk-${i}`, by: by.name }
              : [],
          ),
        )
      : [];
  });

/** What the opening has told is known to everybody who was there. */
const ofOpening = (opening: string): Fact[] =>
  opening.split(/\n+/).flatMap((paragraph, i) =>
    closed(sentencesIn(withoutStops(printed(paragraph)).replace(/[*_]/g, ''))).flatMap(text =>
      // Whose hand "her hand" is nobody can tell who only asks.
      text.length > 12 && !/\?”?$/.test(text) && !/\b(?:he|she|his|her|him)\b/i.test(text.replace(/“[^“”]*”/g, ''))
        ? { text, block: `opening-${i}` }
        : [],
    ),
  );

const working =
  /(?:[^aeiou]er|or|ist|ary|ian|man|woman|ess|guide|nurse|chef|clerk|cook|captain|thief|spy|student|friend|widow)$/;

/** Of the three texts about somebody the last one is the shortest. */
const SUMMARY = 2;
/** Nobody is asked for more than this about themselves. */
const LONGEST = 12_000;

/** All that may be told of a story to whoever asks, sentence by sentence. */
export function notebookOf(plot: Plot, people: readonly Person[], storyline: StorylineSnapshot): Fact[] {
  const { characterSnapshots = [], firstMessages } = storyline;
  const opening = [firstMessages ?? []].flat()[0] ?? '';
  const sheets = people.flatMap((person, i) => {
    const { promptDescription, description, descriptionSummary } = characterSnapshots[i] ?? {};
    return [promptDescription, description, descriptionSummary].flatMap((text, page) =>
      ofPerson(person, (text ?? '').slice(0, LONGEST), page),
    );
  });
  const seen = new Set<string>();
  const named = new Set<string>();
  /** "She wound it every night" says nothing where nobody has said who. */
  const isClear = ({ text, block }: Fact) => {
    if (
      /(?<=[\p{L},’] |^)(?:(?!The|It|In|On|At|He|She|His|Her|They|There|When|Without|Nobody|Everybody|If|And|But|So|You|Your|This|That|One|Two|Some|For|From|Behind|Under|Beside|As|A|An)\p{Lu}\p{Ll}{2,})|\b(?:man|woman|girl|boy|goat|dog|lady)\b/u.test(
        text,
      )
    )
      named.add(block);
    return named.has(block) || !/\b(?:he|she|him|his|her)\b/i.test(text);
  };
  return [
    ...ofPlot(plot, people),
    ...sheets,
    ...ofHidingPlaces(people),
    ...ofOpening(opening),
    ...ofTalk(opening, people),
    ...ofCodex(storyline, people),
  ].filter(fact => {
    const isNew = !seen.has(fact.text);
    seen.add(fact.text);
    return isClear(fact) && isNew;
  });
}
