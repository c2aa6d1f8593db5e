import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { upperFirst } from '../../language/pronouns';
import { isRemarkAboutStructure, isSecretCondition, isStorytellerInstruction } from './statementKinds';
import type { Statement } from './statements';
import { narrateStoryTime, type StoryTime, splitTimeAndEvent } from './storyTimes';

/** A time or place of the story, in a fixed order. */
export interface StoryStage {
  /** Narration of the stage and its events. */
  text: string;
  hour?: StoryTime;
  place?: string;
  /** Names of things there; going to one of them also starts the stage. */
  also?: string[];
  /** Starts by itself after the previous stage. */
  isNext?: boolean;
  /** Happens at the current place. */
  isThere?: boolean;
}

const ofWay = /\b(?:road|route|journey|stations?|stops|stages|way there|path|itinerary|trail|tour)\b/;
const ofRun =
  /^(?:how (?:it|this|the story) (?:runs|goes|plays|unfolds)|course|timeline|what happens|events?|plan of|schedule)/;
const ofOthers = /\bends?\b|ending|decision|choice|secret$|truth|rule|tone|style/;
const lower = (text: string) => text.replace(/^The (?=\p{Lu})/u, 'the ');

/** Number of sentences that are told at once. */
const TOGETHER = 3;
/** "He does it to her as well" can't be understood alone. */
const vague = /\b(?:does|did) (?:it|so|the same|that)\b/;
/** Possible actions are left for the player to discover. */
const offered = /^(?:You (?:can|may|could)|This is where|Later|From \p{Lu}\p{L}+,? or|Perhaps|Maybe|If|Or)\b/u;
const isTold = (text: string) =>
  !offered.test(text) &&
  !vague.test(text) &&
  !isStorytellerInstruction(text) &&
  !isRemarkAboutStructure(text) &&
  !isSecretCondition(text);

/** Headings of ordered lists without places: "PROBLEMS (in this order)", "Test 1: parking". */
const ofDays = /^(?:day|night|week|evening|morning) (?:\d+|one|two|three|four|five|six|seven)$/;
const ofList =
  /^(?:the )?(?:problems?|obstacles?|complications?|incidents?|troubles|dangers|events|beats|steps|tests?|trials?|tasks?|challenges?|rounds?)\b/;

/** Example: "Ogle, the market town where everyone wants something." */
const naming = /^((?:The )?\p{Lu}[\p{L}’'-]*(?: (?:of |the )?\p{Lu}[\p{L}’'-]*){0,3})(?:, ([^.]+)|: ([^.]+))?\.$/u;

/** Returns the times and places of a plot in order, and the sentences that they were made from. */
export function findStoryStages(
  all: readonly Statement[],
  opening: string,
  names: readonly string[],
): { stages: StoryStage[]; used: ReadonlySet<Statement> } {
  const used = new Set<Statement>();
  const blocks = new Map<number, Statement[]>();
  for (const one of all) blocks.set(one.block, [...(blocks.get(one.block) ?? []), one]);
  const places = new Map<string, StoryStage[]>();
  for (const block of blocks.values()) {
    const [, place = '', more = '', told = more] = naming.exec(block[0]!.text) ?? [];
    if (!place || !ofWay.test(block[0]!.label ?? '')) continue;
    const rest = block.slice(1).flatMap(({ text }) => (isTold(text) ? text : []));
    const text =
      `You come to ${lower(place)}${told ? `, ${told}` : ''}. ${rest.slice(0, TOGETHER - 1).join(' ')}`.trim();
    const within = new RegExp(
      `((?:\\p{Lu}\\p{Ll}+ ?){1,3}) in (?:the )?${escapeRegExp(place.replace(/^The /, ''))}(?!\\p{L})`,
      'gu',
    );
    const also = all.flatMap(one =>
      [...one.text.matchAll(within)].map(([, name = '']) => name.trim().toLowerCase().replace(/^the /, '')),
    );
    places.set(place, [{ text, place, also: also.filter(name => name.includes(' ')) }]);
    for (const one of block) used.add(one);
  }
  const settings = [...places.keys()]
    .map(name => name.replace(/^The /, ''))
    .map(escapeRegExp)
    .join('|');
  const at = places.size ? new RegExp(`^(?:On|In|At|Near|From) ((?:the )?(?:${settings})),? (.+)$`, 'iu') : /(?!)/;
  const listed = [...blocks.values()].filter(
    ([one]) => (ofList.test(one!.label ?? '') || ofDays.test(one!.label ?? '')) && !used.has(one!),
  );
  const list: StoryStage[] = [];
  for (const block of listed.length > 1 ? listed : []) {
    const { label = '' } = block[0]!;
    for (const one of block) used.add(one);
    const told = block.flatMap(({ text }) => (isTold(text) ? text : [])).slice(0, TOGETHER);
    const [first = '', ...rest] = told;
    // Example: "Test 1: parking."
    const hour = ofDays.test(label) ? { name: label, words: label.split(' ') } : undefined;
    const isNamed = first.split(' ').length > 3;
    const name = /\d$/.test(label)
      ? `${upperFirst(label)}: ${isNamed ? first : `${first[0]?.toLowerCase() ?? ''}${first.slice(1)}`}`
      : first;
    if (first) list.push({ text: [name, ...rest].join(' '), isNext: true, ...(hour && { hour }) });
  }
  const hours: StoryStage[] = [];
  for (const block of blocks.values()) {
    let open: StoryStage | undefined;
    let last = '';
    let count = 0;
    for (const one of block) {
      if (used.has(one)) break;
      const { label = '' } = one;
      const [, place = '', there = ''] = at.exec(one.text) ?? [];
      const { hour, rest = '' } = (ofRun.test(label) && !place && splitTimeAndEvent(one.text)) || {};
      const begun = names.find(name => one.text.startsWith(`${name} `));
      if (begun) last = begun;
      if (place || hour) {
        // The pronoun in "There he sits on a stone" means the character mentioned last.
        const event = upperFirst((place ? there : rest).replace(/^(?:he|she)\b/, pronoun => last || pronoun));
        open = undefined;
        used.add(one);
        if (vague.test(event)) continue;
        open = place ? { text: event, place, isThere: true } : { text: `${narrateStoryTime(hour!)} ${event}`, hour };
        count = 1;
        if (place)
          [...places]
            .find(([name]) => lower(name).toLowerCase().endsWith(place.replace(/^the /i, '').toLowerCase()))?.[1]
            .push(open);
        else hours.push(open);
      } else if (open && !ofOthers.test(label)) {
        used.add(one);
        if (count < TOGETHER && isTold(one.text)) {
          open.text += ` ${one.text}`;
          count++;
        }
      }
    }
  }
  const isBegun = ({ hour, place }: StoryStage) =>
    hour
      ? hour.words.every(word => opening.toLowerCase().includes(word))
      : places.size > 1 && opening.includes(`You are in ${lower(place ?? '')}`);
  return { stages: [...[...places.values()].flat(), ...list, ...hours].filter(stage => !isBegun(stage)), used };
}
