import { hypernymsOfNoun } from '../language/hypernyms';
import { upperFirst } from '../language/pronouns';
import { type ParsedMessage, parseMessage } from './reading';
import type { ReplyInProgress } from './replyInProgress';

/** What became of a thing, by the verb of the player's action. */
const states = {
  gone: /^(?:burn|tear|rip|shred|crush|eat|swallow|drink|melt|destroy|throw)$/,
  broken: /^(?:break|smash|crack)$/,
  lit: /^light$/,
  put: /^(?:put|place|lay|hang|hide|set|stick|leave|lock|slide|drop|mend|fix|give|hand|post|sell|lose|bury)$/,
  worn: /^wear$/,
  kept: /^(?:take|pick|grab|fetch|get|catch|pocket|steal|buy|find|pull)$/,
};

type Clause = NonNullable<ParsedMessage['clause']>;

interface HandledThing {
  clause: Clause & { object: NonNullable<Clause['object']> };
  state: keyof typeof states;
}

/** Whether the text contains this noun as a whole word. */
const names = (text: string, head: string) =>
  text
    .toLowerCase()
    .split(/[^\p{L}’-]+/u)
    .includes(head);

/**
 * Returns the things that the player has used, by their noun, the latest last. They are read from the story's text
 * ("You burn the letter."), so that branches, edits and deleted replies are respected.
 */
export function findHandledThings({ memory, paragraphs, turn }: ReplyInProgress): Map<string, HandledThing> {
  const found = new Map<string, HandledThing>();
  const typed = turn.messages.flatMap(({ role, choices }) => (role === 'user' ? (choices[0]?.content ?? '') : []));
  let last: HandledThing['clause']['object'] | undefined;
  for (const [, verb = '', rest = ''] of [memory.all, ...paragraphs]
    .join('\n')
    .matchAll(/(?:^|[.\n”] ?)You (\p{L}+) ([^.“”\n]{2,80})(?=\.)/gu)) {
    const state = (Object.keys(states) as (keyof typeof states)[]).find(one => states[one].test(verb));
    if (!state || (verb === 'pull' && !rest.endsWith(' out')) || (verb === 'throw' && !lost.test(rest))) continue;
    const { clause } = parseMessage(`i ${verb} ${rest.replaceAll('’', "'").replace(/\byour\b/g, 'my')}`);
    // "You pull the knife out. You put it in your pocket."
    const object = clause?.object?.head === 'it' ? clause.place && last : clause?.object;
    last = object ?? last;
    // Scenes tell of other things in the same words.
    if (!clause || !object || !isPortable(object.head) || !typed.some(text => names(text, object.head))) continue;
    found.delete(object.head);
    const isWorn = clause.particle === 'on' && hypernymsOfNoun(object.head).includes('clothing');
    found.set(object.head, { clause: { ...clause, object }, state: isWorn ? 'worn' : state });
  }
  return found;
}

const isPortable = (noun: string) => {
  const kinds = hypernymsOfNoun(noun);
  return kinds.some(kind => /^(?:artefact|animal|food)$/.test(kind)) && !kinds.some(kind => fixed.test(kind));
};
/** After these, a thing stays where it was put. */
const staying = /^(?:in|into|inside|on|onto|under|behind|beside|between|near|below|above|against|round|around)$/;
/** "I throw it at the wall" doesn't lose the thing. */
const lost = / (?:(?:in|into|out of|off|over) (?:the|an?)\b|away$|out$)/;
const fixed = /^(?:structure|conveyance|way|room|body part)$/;

/** Returns a sentence about the thing that the player used last, for the beginning of a scene: "You still have the poker." */
export function recallHandledThing(page: ReplyInProgress, scene: string): string | undefined {
  const lines = [...findHandledThings(page).values()].map(({ state, clause: { object, place } }) => {
    const isInScene = names(scene, object.head);
    const thing = `${upperFirst(object.told)} ${object.isMany ? 'are' : 'is'}`;
    if (names(page.paragraphs.join(' '), object.head)) return undefined;
    if (state === 'put' && place?.told.includes(' ') && !place.isSomebody && staying.test(place.preposition))
      return `${thing} ${isInScene ? 'no longer' : 'still'} ${place.preposition.replace(/to$/, '')} ${place.told}.`;
    if (isInScene && state === 'kept' && !scene.includes('You have')) return `You have put ${object.told} back.`;
    if (isInScene || state === 'gone' || state === 'put') return undefined;
    if (state === 'worn') return `You are still wearing ${object.told}.`;
    return state === 'kept'
      ? `You still have ${object.told}.`
      : `${thing} still ${state === 'lit' ? 'burning' : 'broken'}.`;
  });
  return lines.findLast(line => line && !page.memory.mentioned(line));
}

/** Whether the player has destroyed the thing. */
export const isThingGone = (page: ReplyInProgress, thing: Clause['object']) =>
  thing !== undefined && isOne(thing) && findHandledThings(page).get(thing.head)?.state === 'gone';

/** Whether later scenes or choices still need the thing, so that it can't be destroyed. */
export function isThingNeededLater(
  { telling: { tale }, memory, follows = '' }: ReplyInProgress,
  thing: Clause['object'],
): boolean {
  if (!thing || !isOne(thing)) return false;
  const scenes = tale.acts.flat();
  const ahead = scenes.flatMap(({ text, ask = [] }) => {
    const isOver = memory.told(text) && ask.some(({ so }) => memory.told(so));
    return isOver ? [] : ask.map(way => way.do);
  });
  const ends = memory.told(scenes.at(-1)?.text ?? '') ? [] : [scenes.at(-1)?.text ?? ''];
  // Text that follows in the same reply may need it too.
  return [...ahead, ...ends, follows].some(text => names(text, thing.head));
}

/** Whether the phrase means one particular thing: "the letter", "my coat". */
const isOne = ({ said, isSomebody }: NonNullable<Clause['object']>) =>
  !isSomebody && /^(?:the|your|his|her|their|\{who\}’s) /.test(said);
