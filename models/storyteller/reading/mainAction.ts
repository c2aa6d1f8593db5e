import type { PlayerActionKind } from '../../../world/story';
import { baseFormsOfIrregularVerbs } from '../../language/inflect';
import { type ActionClause, type ParsedNounPhrase, parseActionClause, parseNounPhrase } from './clause';
import { type ParserContext, tokens } from './parserContext';
import { findActionVerb, isStateOrSpeechVerb, isVerb } from './verbs';

export interface ParsedAction {
  /** The part of the message that describes the action. */
  source: string;
  verb: string;
  actionKind: PlayerActionKind;
  clause: ActionClause;
  /** The object or destination, unless it is a person. */
  thing?: ParsedNounPhrase;
  isToSomebody: boolean;
}

const intentionPhrases =
  /^(?:i |we )?(?:(?:'ll|will|'m going to|am going to|'m gonna|gonna|want to|wanna|would like to|'d like to|would rather(?! not)|'d rather(?! not)|would prefer to|'d prefer to|try to|attempt to|decide to|begin to|start to|have to|need to|must|can|let me|let's|let us|quickly|slowly|carefully|quietly|gently|just|then|simply|suddenly|immediately|now|finally) )+/;

export const removeActionSubject = (clause: string) =>
  clause
    .replace(/^(i|we)'(ll|m|d)\b/, "$1 '$2")
    .replace(intentionPhrases, '')
    .replace(/^(?:i|we) /, '')
    .replace(/^(?:\w+ly )+/, '');

/** In "I unzip it" any word counts as a verb, because it stands between "I" and an object. */
function anyVerb(clause: string) {
  const [, verb] =
    /^(?!the |his |her |our |your |their |its |some |all |that |this |these |those )([a-z]{3,}) (?:(?:up|down|out|off|on|in|into|over|at|around|away|back) ?)?(?:the|an?|my|his|her|it|this|that|some)?\b/.exec(
      clause,
    ) ?? [];
  return verb && !isStateOrSpeechVerb(verb) && !findActionVerb(verb)
    ? { verb, actionKind: 'do' as const, isSaying: false }
    : undefined;
}

function adaptKindToObject(
  actionKind: PlayerActionKind,
  isToSomebody: boolean,
  { verb, object, place, isDouble }: ActionClause,
): PlayerActionKind {
  // Taking something to a person means giving it: "I take her a slice of cake".
  if (isDouble && /^(?:take|carry)$/.test(verb)) return 'give';
  if (actionKind === 'tease' && verb === 'pinch' && object && !isToSomebody) return 'steal';
  if (isToSomebody && actionKind === 'cover') return 'help';
  if (isToSomebody) return /^(?:throw|break|burn|wet)$/.test(actionKind) ? 'fight' : actionKind;
  if (actionKind === 'fight' && object) return place ? 'throw' : 'break';
  if (verb === 'slip' && object) return 'put';
  if (actionKind === 'jump' && object) return 'throw';
  return actionKind === 'hide' && object ? 'cover' : actionKind;
}

const kindsWithPreposition = new Set<PlayerActionKind>(
  'look listen go follow swim leave sit rest hide climb jump stunt wait open knock smell shout blow gesture address think ignore laugh'.split(
    ' ',
  ) as PlayerActionKind[],
);

/** In "I spill ink on the map" the map is the object. */
const pouring = new Set<PlayerActionKind>(['wet', 'fill']);

function thingOf(
  actionKind: PlayerActionKind,
  { verb, object, place, to }: ActionClause,
): ParsedNounPhrase | undefined {
  // "I take a bow" has no object.
  if (verb === 'take' && !/^(?:take|steal|wear)$/.test(actionKind)) return undefined;
  if (pouring.has(actionKind) && place && !place.isSomebody && /^(?:on|onto|in|into|over)$/.test(place.preposition))
    return place;
  // In "I go to the cellar in my slippers" the cellar is the destination.
  const aim = actionKind === 'go' ? (to ?? place) : (place ?? to);
  // In "I blow a kiss to the sea" the gesture is for the sea.
  const thing =
    (actionKind === 'gesture' ? to : undefined) ?? object ?? (kindsWithPreposition.has(actionKind) ? aim : undefined);
  return thing?.isSomebody || !thing?.isSure ? undefined : thing;
}

const auxiliary = /^(?:is|are|am|was|were|has|have|had|can|will|would|could|should|does|did)$/;
const questionBeginnings =
  /^(?:can|could|will|would|should|shall|may|must|do|did|am|are|have) (?:i|we|you|they)\b|^want to\b/;
/** "Let's" before most verbs is only a proposal, as in "let's rob a bank", but "let's go" is an action. */
const setsOut = /^(?:let's|let us|we'll) (?!go |run|leave|wait|follow|move|climb|open|sit|rest|look|hide|enter)/;

const lessImportantKinds = new Set<PlayerActionKind>(['go', 'sit', 'take', 'look', 'wait', 'gesture', 'touch', 'body']);

export function findMainAction(
  messageText: string,
  isQuoted: boolean,
  parserContext: ParserContext,
): ParsedAction | undefined {
  const found: ParsedAction[] = [];
  // Commands to others are requests, not the player's actions: "Ilse, sit down", "You look tired. Sit down."
  const isAsked = /^you\b/.test(messageText) || parserContext.people.some(name => messageText.startsWith(`${name},`));
  let isOwn = false as boolean;
  for (const part of messageText.split(
    /[.!?;:]+|, *|\s-+\s|\s(?=and (?!(?:the|an?|my|some|half|all|both|one|two|three|four|five|ten|twenty|fifty|\d+) )(?:i |then )?[a-z]+ |(?:so|but|then) i )/,
  )) {
    const bare = part.trim().replace(/^(?:(?:and|then|so|but|well|ok|okay) )+/, '');
    if (questionBeginnings.test(bare) || setsOut.test(bare)) continue;
    const isI: boolean = /^(?:i|we|let's|let me)\b/.test(bare) || (isOwn && /^and\b/.test(part.trim()));
    const action = readClause(bare, isI, isAsked, parserContext);
    // In "I tell her that I jump" the player speaks and doesn't jump.
    if (action === 'said' && !isQuoted) break;
    if (!action || action === 'said') continue;
    isOwn = isI;
    found.push({ ...action, source: part.trim() });
  }
  const best = found.find(({ actionKind }) => !lessImportantKinds.has(actionKind)) ?? found[0];
  // In "I take the lamp and throw it at him" the lamp is thrown.
  const before = found.slice(0, best ? found.indexOf(best) : 0).findLast(({ thing }) => thing)?.thing;
  return best && before && best.thing && /^(?:it|them)$/.test(best.thing.narratedText)
    ? { ...best, thing: before }
    : best;
}

const bodily =
  /^(?:neck|shoulders?|arms?|hands?|head|face|nose|lap|back|hair|cheeks?|forehead|feet|foot|knees?|ears?)$/;

const ownerOf = (thing: string) => {
  const [first = ''] = thing.split(' ');
  return (
    { his: 'him', her: 'her', their: 'them', '{who}’s': 'you' }[first] ??
    /^(\p{L}+)’s$/u.exec(first)?.[1]?.toLowerCase()
  );
};

const isAboutPast = (clause: string) => {
  // "I left the oven on" is a confession.
  if (/^i (?:left|forgot|lost) .* (?:on|open|behind|at home|running|there)$/.test(clause)) return true;
  const [, past = ''] = /^(?:(?:i|we) (?:(?:only )?just|already|once) |we )(\p{L}+)/u.exec(clause) ?? [];
  return baseFormsOfIrregularVerbs.has(past) && baseFormsOfIrregularVerbs.get(past) !== past;
};

function readClause(
  bare: string,
  isI: boolean,
  isAsked: boolean,
  parserContext: ParserContext,
): Omit<ParsedAction, 'source'> | 'said' | undefined {
  if (isAboutPast(bare) || /^\p{L}+ (?:it|that) (?:is|was)\b/u.test(bare)) return undefined;
  const plain = removeActionSubject(bare)
    .replace(/\bset fire to /, 'burn ')
    .replace(/\b(?:put|press|hold|lay) my ears? (?:to|on|against) /, 'listen to ')
    .replace(/\bset (.{1,40}) (?:on fire|alight)\b/, 'burn $1');
  if (
    !isI &&
    /^(?:here )?(?:take|have|borrow|wear|hold) my (?!hand|arm|word|time|place|(?:\p{L}+ )?\p{L}+ (?:off|up|out|over|high|against|on|down|behind)\b|(?:\p{L}+ )?\p{L}+'s )/u.test(
      plain,
    )
  ) {
    const clause = parseActionClause('give', plain.replace(/^here /, ''), parserContext);
    return { verb: 'give', actionKind: 'give', clause, thing: clause.object, isToSomebody: false };
  }
  if (/^i can \p{L}+$/u.test(bare)) return undefined;
  // "Loads" as an answer is no verb.
  if (!isI && /^\p{L}+[^s]s$/u.test(plain)) return undefined;
  const known = findActionVerb(plain) ?? (isI ? anyVerb(plain) : undefined);
  if (isAsked && !isI) return undefined;
  if (!known?.actionKind) return known?.isSaying ? 'said' : undefined;
  const rest = tokens(plain).slice(1);
  // "Water is wet" is a statement, and "do trees talk" is a question.
  if (
    !isI &&
    (auxiliary.test(rest[0] ?? '') || known.verb === 'do' || (known.verb === 'name' && isVerb(rest[0] ?? '')))
  )
    return undefined;
  // Verbs followed by "me" or "yourself" are requests to others: "Give me the key", "help me", "show yourself".
  if (!isI && /^(?:me|us|yourself|yourselves)\b/.test(rest.join(' '))) return undefined;
  if (
    /'(?:ll|m|d)\b/.test(bare.slice(0, 6)) &&
    rest.includes('you') &&
    !/^(?:give|write|make|perform|play|feed)$/.test(known.actionKind)
  )
    return undefined;
  const clause = parseActionClause(known.verb, plain, parserContext);
  // An action on a part of the body is done to its owner: "I shake Rook's hand" is done to Rook.
  const owner =
    known.actionKind === 'embrace' &&
    /^hands?$/.test(clause.object?.head ?? '') &&
    ownerOf(clause.object!.narratedText);
  const bearer = clause.place && bodily.test(clause.place.head) ? ownerOf(clause.place.narratedText) : undefined;
  if (owner || bearer) clause.owner = parseNounPhrase([owner || bearer!], parserContext);
  if (known.actionKind === 'embrace' && !owner && clause.tool?.isSomebody) clause.object = clause.tool;
  const { object, to, place } = clause;
  const addressee = object ?? to;
  if (known.actionKind === 'address' && (!isI || !addressee || addressee.head === 'you')) return undefined;
  const isToSomebody = Boolean(
    object?.isSomebody ||
      clause.owner ||
      (to?.isSomebody && (!object || /^(?:feed|teach|address)$/.test(known.actionKind))) ||
      (place?.isSomebody && /^(?:on|at|over)$/.test(place.preposition)) ||
      /\b(?:in|at|on) (?:his|her|your|their) (?:face|head|nose)\b/.test(plain),
  );
  const actionKind = adaptKindToObject(known.actionKind, isToSomebody && !(object && to), clause);
  return { verb: known.verb, actionKind, clause, thing: thingOf(actionKind, clause), isToSomebody };
}
