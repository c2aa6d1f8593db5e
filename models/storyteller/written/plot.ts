import type { SampleStoryEnding, StoryOption } from '../../../world/story';
import { isFirstName } from '../../language/firstNames';
import { lowerFirst, upperFirst } from '../../language/pronouns';
import { isVerb } from '../reading';
import { equivalentOptionPhrases } from './optionPhrases';
import { hasAuthorMarkedSecrets, isSentence, isStoryEndingStatement, kindOfStatement } from './statementKinds';
import { type StoryTextSentence, splitAuthorText } from './statements';
import { isThirdPerson, secondPersonOf } from './verbForms';

export interface ParsedStoryPlot {
  /** All sentences about the story's world, in order. */
  known: (StoryTextSentence & { isHidden: boolean; isOfPlace: boolean })[];
  events: string[];
  places: { name: string; narration: string }[];
  /** What follows from an action of the player: "If you row out to it, you find an empty boat." */
  results: { when: string; narration: string }[];
  /** The sentence that begins the last scene. */
  finale: string;
  /** Rules for the limits of stats. */
  rules: string[];
  /** What players find when they look round. */
  clues: string[];
  options: StoryOption[];
  endings: SampleStoryEnding[];
}

/**
 * Sentences with a subject of their own, in which "they" doesn't mean the player: "The villagers want their mill back",
 * "Tick has told her where they are"
 */
const ofOthers =
  /^(?:(?:The |Some |Many )?\p{L}+[^s’]s (?!\p{Ll}+s\b)|(?!The|They|This|That|Then|You|Everybody|Nobody)\p{Lu}\p{Ll}+,? (?:the [^,]+, )?(?:is|was|has|had|\p{Ll}+ed)\b)/u;

/**
 * Speaks to the player: "The player finds a boat" becomes "You find a boat". Undefined where more than the first verb
 * would have to change.
 */
export function addressSentenceToPlayer(written: string, isThirdPerson = false): string | undefined {
  // In a list of choices, "they" includes the player.
  const own = /^If they (?!.*\bthem\b)/.test(written)
    ? written.replace(/\bthey\b/g, 'you').replace(/\btheir\b/g, 'your')
    : written;
  // "They" may be the player: "A pipe bursts and they have to fix it".
  if (isThirdPerson && !ofOthers.test(own) && /\b(?:they|their|them)\b/i.test(own)) return undefined;
  const text = own.replace(/\b(?:the player|the user|\{\{user\}\})(?=\P{L})/giu, '{{user}}');
  if (!text.includes('{{user}}')) return text;
  const textForPlayer = text.replace(/\{\{user\}\}’s\b/g, 'your');
  const [match = '', verb = ''] = /^\{\{user\}\} (\p{Ll}+)\b/u.exec(textForPlayer) ?? [];
  const rest = textForPlayer.slice(match.length);
  const isDoing =
    match !== '' && !/\b(?:they|their|them|he|his|him|she|her)\b|(?:,| and| or| but) \p{Ll}+s\b/u.test(rest);
  if (match && !isDoing) return undefined;
  const begun = match ? `You ${secondPersonOf(verb)}${rest}` : textForPlayer;
  // As a subject later in the sentence the player needs another verb form.
  return /\{\{user\}\} (?:is|was|has|\p{Ll}+s)\b/u.test(begun)
    ? undefined
    : upperFirst(begun.replaceAll('{{user}}', 'you'));
}

/** States and results that a player can't choose: "If you win, …" */
const noDeed = /^(?:are|were|be|have|had|do|don’t|can|can’t|never|fail|win|lose|die|find|\p{L}+ly)\b/u;
const isDeed = (text: string) =>
  isVerb(text.split(' ')[0]!) && !isThirdPerson(text.split(' ')[0]!) && !noDeed.test(text);

function splitCondition(text: string): { when: string; narration: string } | undefined {
  const [, when = '', narration = ''] = /^(?:If|When|Once) (?:you|they) ([^,]+), (?:then )?(.+)$/su.exec(text) ?? [];
  return when && !noDeed.test(when) ? { when, narration: upperFirst(narration) } : undefined;
}

function findDecisionOptions(text: string): string[] {
  const [, one = '', other = ''] =
    /\b(?:decides?|chooses?|choice|picks?)\b[^.]*?\b(?:whether to|whether you|if you|between|to|:) (.+?),? or (?:to |you )?(.+?)[.?!]$/u.exec(
      // The options may follow a colon: "decides what to do with it: burn it, or sell it".
      text.replace(/(\bdecides?\b)[^.:]*: /, '$1 between '),
    ) ?? [];
  const ways = [...one.split(', '), other];
  // "Burn it" is no option, because burning anything would end the story.
  return ways.every(isDeed) ? ways.filter(way => !/^\p{L}+ it(?: to \p{L}+)?$/u.test(way)) : [];
}

const findEndingActions = (text: string): string[] => {
  const [, deeds = ''] = /\bends? (?:when|if|once|as soon as) (.+)\.$/u.exec(text) ?? [];
  return deeds
    .split(/,? or (?:when |if )?/u)
    .map(
      part =>
        part
          .replace(/^(?:you|they|the player|\{\{user\}\}) (\p{Ll}+)/u, (_, verb: string) => secondPersonOf(verb))
          .split(/,? and /u)[0]!,
    )
    .filter(isDeed);
};

const listOfPlaces = /^(?:.*\b)?(?:places?|locations?|settings?|maps?|rooms?|areas?|world)\b.*: \S/;

const placeListLabel = /\b(?:places?|locations?|rooms?|areas?)\b/;

const statAtLimit = /\b(?:reaches|hits|drops to|falls to|gets to|goes to) (?:0|zero|\d+)\b/i;

const ofClues = /\b(?:clues?|evidence|hints|to find|(?:can|could|may|might) (?:be )?(?:find|found|discover|notice))\b/;

const listOfCharacters = /\b(?:people|characters?|cast|suspects?|npcs?|crew|who is who)\b.*: \S/;

const inOrder = /^(?:First|Then|After that|Next|Later|Soon after)\b,?/u;
const ofCourse =
  /^$|\b(?:happens?|events?|plot|story|course|timeline|scenes?|chapters?|acts?|days?|nights?|evenings?|mornings?|steps?|parts?|episodes?|goes|runs)\b/;
const ofHour =
  /^(?:chapter|scene|act|day|night|part|step|episode) \S+$|^(?:\d{1,2}(?:[:.]\d\d)? ?(?:am|pm|o’clock)?|noon|midnight|dawn|dusk)$/;

const isEvent = (one: StoryTextSentence, all: readonly StoryTextSentence[]) =>
  (one.isItem && ofCourse.test(one.label)) ||
  ofHour.test(one.label) ||
  (inOrder.test(one.text) && all.filter(({ text, block }) => block === one.block && inOrder.test(text)).length > 1);

/** The text of endings for which the author has written no text. */
export const closing = 'This is where the story ends.';

export function parseStoryPlot(written: string, title: string): ParsedStoryPlot {
  const plot: ParsedStoryPlot = {
    known: [],
    events: [],
    places: [],
    results: [],
    finale: '',
    rules: [],
    clues: [],
    options: [],
    endings: [],
  };
  const isThirdPerson = /\{\{user\}\}|\bthe player\b/i.test(written);
  const all = splitAuthorText(written).flatMap(one => {
    // Sentences about the ending are kept even if they can't be addressed to the player.
    const text =
      addressSentenceToPlayer(one.text, isThirdPerson) ??
      (isStoryEndingStatement(one) || findEndingActions(one.text).length ? one.text : undefined);
    return text ? { ...one, text } : [];
  });
  const end = (does: string, narration: string) => {
    const text = upperFirst(does.replace(/[.!]$/, ''));
    if (plot.options.some(one => one.do === `${text}.`)) return;
    const [clause = ''] = does.replace(/^You /, '').split(/,? and /);
    const on = [...equivalentOptionPhrases(text), ...(clause.includes(' ') ? [clause] : [])].join('|');
    plot.options.push({
      do: `${text}.`,
      so: does.startsWith('You ') ? does : `You ${does}.`,
      ending: plot.endings.length,
      ...(on && { on }),
    });
    plot.endings.push({ type: 'neutral', title: text, text: narration || closing, epilogue: narration || closing });
  };
  const last = all.at(-1)?.block;
  const isOver = all.some(({ text }) =>
    /\b(?:story|game) ends\b/.test(splitCondition(text)?.narration.toLowerCase() ?? ''),
  );
  const isLast = (one: StoryTextSentence) =>
    isStoryEndingStatement(one) ||
    (one.block === last && all.some(other => other.block === last && isStoryEndingStatement(other)));
  const areMarked = hasAuthorMarkedSecrets(all);
  let dark = -1;
  const kindOf = (one: StoryTextSentence) => {
    const kind = kindOfStatement(one);
    if (areMarked && kind === 'secret' && !hasAuthorMarkedSecrets([one])) return 'open';
    // A sentence with a pronoun continues the secret before it: "She lives in the cellar".
    const goesOn = kind === 'open' && one.block === dark && /\b(?:he|she|they|it|his|her|their)\b/i.test(one.text);
    if (kind === 'secret') dark = one.block;
    return goesOn ? 'secret' : kind;
  };
  for (const [i, one] of all.entries()) {
    const { text, label } = one;
    const found = splitCondition(text);
    const ways = findDecisionOptions(text);
    // The last sentences of a plot say what follows from a decision, even if the author doesn't call it one.
    const isOfEnd =
      isLast(one) || (found !== undefined && !isOver && all.slice(i).every(({ text }) => splitCondition(text)));
    const deeds = findEndingActions(text);
    // Splits a list of endings: "Possible endings: save them all; sell the ship; or die."
    const listed = isOfEnd
      ? text
          .split(/; (?:or )?/)
          .map(way => lowerFirst(way).replace(/^you /, ''))
          .filter(isDeed)
      : [];
    const kind = kindOf(one);
    if (found && isOfEnd) end(found.when, found.narration);
    else if (found) plot.results.push(found);
    else if (ways.length) {
      if (!/\b(?:story|player)\b/.test(text)) plot.finale = text;
      for (const way of ways) end(way, '');
    } else if (listed.length > 1) for (const way of listed) end(way, '');
    else if (deeds.length) for (const action of deeds) end(action, '');
    else if (isOfEnd && (one.isItem || label) && text.startsWith('You '))
      end(/,| and /.test(text) ? text : text.slice(4, -1), getOtherSentencesOfItem(all, one));
    else if (kind === 'ending') {
      if (/^(?:In|At) the end\b/.test(text) && isSentence(text)) plot.finale = text;
    } else if (statAtLimit.test(text)) plot.rules.push(text);
    else if (kind === 'direction' || listOfCharacters.test(label)) continue;
    else if (isEvent(one, all)) plot.events.push(text);
    else {
      const isOfPlace = listOfPlaces.test(label);
      if (ofClues.test(label)) {
        const things = text.replace(/\.$/, '').split(/, (?:and )?/);
        const isList = things.length > 2 && !/^\S+ (?:\S+ )?(?:is|are|was|has|had|says)\b/.test(text);
        // The first word keeps its capital letter only if it is a name, unlike "Sawdust" in "Sawdust under the shelf".
        const isName = isFirstName(text.split(/[^\p{L}]/u)[0]!.toLowerCase());
        const find = (thing: string) => `You find ${isName ? thing : lowerFirst(thing)}`;
        if (isList) plot.clues.push(...things.map(thing => `${find(thing)}.`));
        else plot.clues.push(isSentence(text) ? text : find(text));
        if (isList) continue;
      }
      if (isOfPlace) {
        const name = label.replace(/^.*: (?:the |an? )?/, '');
        const known = plot.places.find(place => place.name === name);
        if (known) known.narration += ` ${text}`;
        else plot.places.push({ name, narration: text });
      }
      plot.places.push(...parsePlaceList(text, placeListLabel.test(label)));
      const isFragment = / ?: \S/.test(label) && !/^(?:The|There|It|An?|Every|Nobody|Some)\b/.test(text);
      if (isSentence(text) && !isFragment) plot.known.push({ ...one, isHidden: kind === 'secret', isOfPlace });
    }
  }
  if (!plot.endings.length) plot.endings.push({ type: 'neutral', title, text: closing, epilogue: closing });
  return plot;
}

const getOtherSentencesOfItem = (all: readonly StoryTextSentence[], one: StoryTextSentence) =>
  all
    .filter(other => other.block === one.block && other !== one)
    .map(({ text }) => text)
    .join(' ');

const parsePlaceList = (text: string, isList: boolean) =>
  [
    ...text.matchAll(
      /(\d[).]|^|,) ?((?:the|an?) (?:\p{Ll}+ )*?(\p{Ll}+) (?:\(|(?:with|where|full of|of|in|on)\b)[^,;]*)(?=[,;.])/giu,
    ),
  ].flatMap(([, mark = '', place = '', name = '']) =>
    isList || /\d/.test(mark)
      ? { name, narration: `This is ${lowerFirst(place).replace(/ \(([^()]+)\)/, ': $1')}.` }
      : [],
  );
