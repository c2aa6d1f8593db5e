import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { StorylineSnapshot } from '@/types/storyline';
import { upperFirst, withArticle } from '../../language/pronouns';
import { splitSentencesKeepingMarkup } from '../../language/sentences';
import { applyCodexChanges } from '../codex';
import { baseFormOf, isVerb } from '../reading';
import { addMissingSubject } from './characterSections';
import { isDocumentEntry, isLocked, sentencesOfEntry } from './codexReader';
import type { CompiledCharacter } from './compiledCharacter';
import type { Fact } from './facts';
import { isCluesHeading } from './headings';
import { createPlayerToYouConverter } from './playerInPlot';
import type { Plot } from './plot';
import { removeLeadingConnectives } from './plotEvents';
import { decisionIn } from './plotOptions';
import { narrateClue } from './scenes';
import { speakingMannerPattern } from './secretTelling';
import {
  isRemarkAboutStructure,
  isSecret,
  isSecretCondition,
  isSecretsHeading,
  isStorytellerInstruction,
  removeSecretsHeading,
  statRulePattern,
} from './statementKinds';
import {
  hasVerb,
  removeTitlePeriods,
  type Statement,
  splitAuthorText,
  splitEnumeration,
  toTypographicQuotes,
} from './statements';

const isOfTelling =
  /\bends?\b|ending|finale|decision|choice|tone|style|guideline|instruction|note|format|reminder|mechanic|mood|pacing/;

/** Sentences about possible events, which are no facts. */
const open =
  /^From [^,]+, or\b|^(?:If|Whoever|When(?:ever)?|Unless|Or|Maybe|Perhaps|Later|Best of all)\b|^You (?:can|may|could)\b|^(?:It|This) (?:all )?ends\b|^This is where\b/;

const hasDeed = (text: string) =>
  hasVerb(text) ||
  text
    .replace(/\b(?:the|an?|his|her|their|your|its|of) \p{L}+/giu, '')
    .split(' ')
    .slice(1)
    .some(
      word =>
        /^\p{Ll}/u.test(word) && (isVerb(word) || isVerb(baseFormOf(word)) || /ed$/.test(word)) && !/ing$/.test(word),
    );

const isTellable = (text: string) =>
  text.length > 12 &&
  hasDeed(text.replace(/[.,;:!?]/g, '')) &&
  !open.test(text) &&
  !statRulePattern.test(text) &&
  !isStorytellerInstruction(text) &&
  !isRemarkAboutStructure(text) &&
  !isSecretCondition(text);

/**
 * Returns an event's facts, which become known later, and the place of the thing that it reveals: "You find Biscuit in
 * a shoebox."
 */
const asHappens = (found: readonly Fact[], after: string): Fact[] =>
  found.flatMap(fact => {
    const event: Fact = { ...fact, text: removeLeadingConnectives(fact.text), isAhead: true, after };
    const [, thing = '', where = ''] =
      /^You (?:[^.]*? and )?(?:find|see|discover|notice) ((?:\p{Lu}\p{L}+ ?){1,3}|(?:the|an?|his|her|your) [^.,]+?) ((?:in|on|under|behind|inside|locked|tied|lying|sitting|asleep|hidden|dead)\b[^.!]*)[.!]$/iu.exec(
        after,
      ) ?? [];
    return thing ? [event, { ...event, text: `${upperFirst(thing.trim())} is ${where}.` }] : [event];
  });

/** Returns facts from subordinate clauses: "Your best friend is Walter, who has a plan". */
const besides = ({ text, block }: Statement, people: readonly CompiledCharacter[]): Fact[] =>
  people.flatMap(({ name, short, meant }) => {
    const [, rest = ''] =
      new RegExp(
        `(?:${meant.names.map(escapeRegExp).join('|')}),? (?:an? [^,]+, )?who ((?!is\\b|was\\b|are\\b)\\p{Ll}+s? [^.,]+)`,
        'u',
      ).exec(text) ?? [];
    return rest && !isSecret(text) ? [{ text: `${short} ${rest}.`, block: `${name}-besides-${block}` }] : [];
  });

/** Returns the plot's facts about the world that any character may know. */
function ofPlot({ statements: all, ahead, ends, behind }: Plot, people: readonly CompiledCharacter[]): Fact[] {
  const before = new Map<number, string>();
  const first = new Map<number, Statement>();
  for (const one of all) if (!first.has(one.block)) first.set(one.block, one);
  const areSecretsApart = all.some(({ label = '' }) => isSecretsHeading(label));
  /** From "In the end" on, a paragraph describes the ending. */
  const last = new Set<number>();
  const isSaidAt = ({ text, block }: Statement) => {
    if (/^(?:In|At|Towards) the (?:very )?end\b(?! of\b)/.test(text)) last.add(block);
    return last.has(block);
  };
  return all.flatMap((one, i): Fact[] => {
    if (ends.has(one) || decisionIn(one.text)) return [];
    const found = [...factsIn(one), ...besides(one, people)];
    if (isSaidAt(one)) return asHappens(found, one.text.replace(/^(?:In|At|Towards) the (?:very )?end,? /, ''));
    if (ahead.has(one)) return asHappens(found, removeLeadingConnectives(one.text));
    const isBehind = i > behind && !one.label && !/\byou(?:r|rs)?\b/i.test(one.text);
    return isBehind ? found.map(fact => ({ ...fact, isHidden: true })) : found;
  });
  function factsIn({ text: written, label = '', block }: Statement): Fact[] {
    // Rules and warnings belong to the character who tells them: "The manager, Mrs Crane, tells you three rules: never
    // use the lift".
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
    // Example: "Grandma forgot: the recipe book in the piano"
    if (thing && !hasVerb(thing))
      return [
        {
          text: `${where[0]!.toUpperCase()}${where.slice(1)} is ${thing[0]!.toLowerCase()}${thing.slice(1)}.`,
          block: `plot-${block}`,
          isHidden: isSecretsHeading(label) || /\b(?:forg[eo]t|lost|missing|hid|buried)\b/.test(label),
        },
      ];
    // Adds the missing subject: "Knows about the crush" is about the character mentioned before.
    const last = people.findLast(({ short }) => before.get(block)?.includes(short));
    before.set(block, `${before.get(block) ?? ''} ${written}`);
    const full = last ? addMissingSubject(written, last.short) : written;
    // Example: "Ogle, the market town where everybody wants something"
    const text = full.replace(
      /^((?:The )?\p{Lu}[\p{L}’]+(?: \p{Lu}[\p{L}’]+)*), ((?:an?|the) [^,.]+)\.$/u,
      '$1 is $2.',
    );
    // If a paragraph begins with an instruction to the storyteller, all of it is one.
    const isOrder = isStorytellerInstruction(first.get(block)!.text) && !isSecretsHeading(label);
    if (isCluesHeading(label) && !hasDeed(text.split(/[,;]/)[0]!.replace(/[.!?]/g, '')))
      return [{ text: narrateClue([text]), block: `plot-${block}` }];
    const isDark =
      isSecret(first.get(block)!.text) && /\b(?:secret|truth|really|actually)\b/i.test(first.get(block)!.text);
    const isKept = isSecretsHeading(label) || (!areSecretsApart && (isDark || isSecret(text)));
    // "The secret is that the key lies under the mat" is found by looking under the mat.
    if (isKept && !isOrder && !label.endsWith('(secret)') && isTellable(text))
      return [
        {
          text: removeSecretsHeading(text).replace(/^The (?:secret|truth) is(?: that)? (\p{L})/u, (_, letter: string) =>
            letter.toUpperCase(),
          ),
          block: `plot-${block}`,
          isHidden: true,
        },
      ];
    return isOrder || isKept || isOfTelling.test(label) || !isTellable(text) ? [] : [{ text, block: `plot-${block}` }];
  }
}

/** Example: "A witch, 211 years old" */
const fragment = /^(?:An?|The) \p{L}+/u;

/** Returns the public facts about a character. */
function ofPerson({ short, name, secrets, meant }: CompiledCharacter, about: string, page: number): Fact[] {
  const address = createPlayerToYouConverter([], false);
  const they = meant.pronoun ?? 'they';
  const own = { he: 'His', she: 'Her', they: 'Their', it: 'Its' }[they];
  const kept = new Set(secrets.flatMap(secret => splitSentencesKeepingMarkup(secret.about)));
  /** Example: "School secretary for forty-one years." */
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
  return splitAuthorText(about)
    .map(one =>
      fragment.test(one.text) && !hasVerb(one.text)
        ? { ...one, text: `${short} is ${one.text[0]!.toLowerCase()}${one.text.slice(1)}` }
        : one,
    )
    .flatMap(splitEnumeration)
    .flatMap(({ text, label = '', block }) => {
      if (isSecretsHeading(label) || isOfTelling.test(label) || speakingMannerPattern.test(text) || isSecret(text))
        return [];
      const told = named.reduce(
        (all, [said, meant]) => all.replace(said, () => meant),
        inWhole(addMissingSubject(address(text), short)),
      );
      // Facts that a character doesn't know about themselves are secret: "Posy doesn’t know that she is dead".
      if (
        /\b(?:doesn’t|does not|has no idea|don’t) (?:yet )?know (?:that )?(?:he|she|it|they|the|his|her|\p{Lu})\b/u.test(
          text,
        )
      )
        return [];
      // Incomplete descriptions such as "Thin, correct" are left out.
      if (page === SUMMARY && !told.startsWith(short)) return [];
      // Adds the name: "Everybody likes him".
      const whole = meant.names.some(one => told.includes(one))
        ? told
        : told.replace(/\b(he|she|him)\b|\bher\b(?=[.,]| (?:and|but|for|in|at|on)\b)/, () => short);
      return kept.has(text) || !isTellable(whole) ? [] : { text: whole, block: `${name}-${page}-${block}` };
    });
}

/** Returns hiding places: "She has packed. One suitcase, under the bed." */
const ofHidingPlaces = (people: readonly CompiledCharacter[]): Fact[] =>
  people.flatMap(({ name, short, secrets }) =>
    secrets
      .flatMap(({ about }) => splitSentencesKeepingMarkup(about))
      .flatMap((text): Fact | [] => {
        // Example: "A corner of it is still stuck in his beard, for anybody who looks"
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

/** Replaces the pronoun by the only character whom the entry mentions: "At the stop she looks out of the window". */
function withName(text: string, content: string, people: readonly CompiledCharacter[]): string {
  const said = /\b(?:she|he)\b/i.exec(text)?.[0].toLowerCase();
  const [only, other] = people.filter(({ short, meant }) => meant.pronoun === said && content.includes(short));
  return !only || other || text.includes(only.short)
    ? text
    : text.replace(new RegExp(`\\b${escapeRegExp(said ?? '')}\\b`, 'i'), () => only.short);
}

/** Returns the facts of public codex entries. */
const ofCodex = ({ codex }: StorylineSnapshot, people: readonly CompiledCharacter[]): Fact[] =>
  applyCodexChanges(codex ?? []).flatMap(page =>
    page.hidden || page.writable || isLocked(page) || isDocumentEntry(page)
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

/** Keeps the sentences of a quotation together. */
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

/** Characters can repeat what they said in the opening: "Jun is eating with us." */
const ofTalk = (opening: string, people: readonly CompiledCharacter[]): Fact[] =>
  opening.split(/\n+/).flatMap((paragraph, i) => {
    const text = toTypographicQuotes(paragraph);
    const by = people.find(({ short }) =>
      new RegExp(`” (?:says|asks) ${escapeRegExp(short)}(?!\\p{L})`, 'u').test(text),
    );
    return by
      ? [...text.matchAll(/“([^“”]+)”/g)].flatMap(([, said = '']) =>
          splitSentencesKeepingMarkup(said.replace(/,$/, '.')).flatMap(one =>
            one.length > 12 && !/\?$/.test(one) && !/\b(?:I|me|my)\b/.test(one)
              ? { text: one, block: `talk-${i}`, by: by.name }
              : [],
          ),
        )
      : [];
  });

/** Facts from the opening are known to all characters present. */
const ofOpening = (opening: string): Fact[] =>
  opening.split(/\n+/).flatMap((paragraph, i) =>
    closed(
      splitSentencesKeepingMarkup(removeTitlePeriods(toTypographicQuotes(paragraph)).replace(/[*_]/g, '')),
    ).flatMap(text =>
      // Sentences with unclear pronouns are left out.
      text.length > 12 && !/\?”?$/.test(text) && !/\b(?:he|she|his|her|him)\b/i.test(text.replace(/“[^“”]*”/g, ''))
        ? { text, block: `opening-${i}` }
        : [],
    ),
  );

const working =
  /(?:[^aeiou]er|or|ist|ary|ian|man|woman|ess|guide|nurse|chef|clerk|cook|captain|thief|spy|student|friend|widow)$/;

/** Index of the shortest of the three texts about a character. */
const SUMMARY = 2;
/** In characters: maximum length of each text about a character. */
const LONGEST = 12_000;

/** Returns all facts of a story that may be told. */
export function collectTellableFacts(
  plot: Plot,
  people: readonly CompiledCharacter[],
  storyline: StorylineSnapshot,
): Fact[] {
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
  /** Whether the sentence can be understood alone; "She wound it every night" can't. */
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
