import { translateToEnglish } from '../translateToEnglish';
import { type ActDefinition, type ActName, actDefinitions } from './acts';
import { findActForVerb } from './actVerbs';

export interface ActionInPrompt {
  act: ActName;
  /** The verb and its object, as typed. */
  said: string;
  object: string;
  /** The words before the verb, which name the person. */
  before: string;
  /** The prompt without the action and its subject. */
  rest: string;
  /** All people in the picture do the action, as in "fishing with her dad". */
  isShared?: boolean;
}

const OBJECT_END =
  /[,.;:!?()\n]|\b(?:in|on|at|by|near|under|beside|next|while|as|during|through|from|across|behind|inside|outside|before|after|against|around|along|above|over|below|beneath|into|onto|with|without|for|to|who|that|which|where|when|wearing|and (?=\w+ing\b)|holding|(?<!\b(?:an?|the|his|her|their) )(?!(?:wedding|building|painting|drawing|pudding|evening|morning)s?\b)\w{4,12}ing(?= \w))\b/;
/** Verbs whose object follows a preposition, such as "playing with a ball" or "digging for treasure". */
const LEADS =
  /^(?:out |up |down |back )?(?:with|for|at|after|to|into|on|against|under|underneath|beneath|behind|from behind) (?=(?:an?|the|his|her|their|my|some|two|three|four|five|\w+s?\b(?= *(?:$|[,.]| (?:in|on|at|by|under)\b)))\b)/;
const ADJECTIVE =
  /\b(?:from|of|at|to|over|beside|near|behind|under|past|around|before|with|and|on|holding|carrying|hugging|petting|watching|rocking|waking(?: up)?) (?:an?|the|his|her|two|three|some) $/;
const WITH = /\b(?:with|while) (?:an?|the|his|her|its) (?:[\w-]{2,12} )?[\w-]{2,12} $/;
const MANY = /\b(?:three|four|five|group|gang|crew|several)\b/i;
const SEVERAL = /\b(?:two|three|four|and|couple|both|friends|brothers|sisters|people|men|women)\b/i;
const HUNG =
  /\b(?:an?|the|his|her|this|that|my|their) (?:(?:stolen|old|famous|large|huge|small|ancient|cursed|beautiful|valuable|priceless|rare|ruined|burning) ){0,2}$/i;
const TOGETHER = /^ ?(?:together )?with ((?:an?|his|her|their) (?:[\w-]{2,12} )?[\w-]{2,12})/;
const HANDY = /^(?:play|throw|catch|read|hold)ing$/i;
const IN_WHEELCHAIR = /^(?:\w{2,12} )?in (?:an?|the|his|her) (?:[\w-]{2,12} )?wheelchair\b/i;
const WHEN = /\b(?:sunset|sunrise|dawn|dusk|night|noon|midnight|home|work|school|morning|evening)\b/;

/** `whoDoes` returns whether the words before the verb name a person or an animal that could do the action. */
export function findAction(
  text: string,
  whoDoes: (before: string) => boolean,
  isSomebody: (words: string) => boolean,
): ActionInPrompt | undefined {
  const spoken = translateToEnglish(text);
  for (const found of spoken.matchAll(/\b\p{L}{2,14}ing\b/gu)) {
    const from = found.index + found[0].length;
    const start = from + Math.max(0, spoken.slice(from, from + 9).search(/\S/));
    const tail = spoken.slice(start, start + 200);
    const deed = findActForVerb(found[0].toLowerCase(), tail.toLowerCase());
    const others = spoken.slice(0, found.index);
    if (!deed || !whoDoes(others)) continue;
    const act: ActDefinition = actDefinitions[deed.act];
    // "Oil painting" after a comma names the style of the picture, not an action.
    const clause = /[^,.;]*$/.exec(others)![0];
    if (
      /^(?:paint|draw|sketch)ing$/i.test(found[0]) &&
      !/^\p{L}/u.test(tail) &&
      clause !== others &&
      !isSomebody(clause)
    )
      continue;
    // After an article or an adjective, "painting" is a thing, not an action.
    if (/^(?:paint|draw)ing$/i.test(found[0]) && HUNG.test(others)) continue;
    // In "runs from a sleeping dragon", "sleeping" only describes the dragon, so it isn't the action of the picture.
    const said = ADJECTIVE.exec(others);
    if (said && /^\p{L}/u.test(tail) && whoDoes(spoken.slice(0, said.index))) continue;
    if (deed.act === 'behold' && /\b(?:sitting|riding|lying|standing on|sits) /i.test(others)) continue;
    if (HANDY.test(found[0]) && (/\bwheelchair,? $/i.test(others) || IN_WHEELCHAIR.test(tail))) continue;
    // In "a thief running past, with a guard sleeping", only the guard sleeps.
    if (/^(?:sleep|nap|doze)$/.test(deed.act) && WITH.test(others)) continue;
    if (act.isSolo && SEVERAL.test(others) && !MANY.test(others)) continue;
    if (act.isAlone && isSomebody(/^[^,.;:!?]*/.exec(tail)?.[0] ?? '')) continue;
    const [lead = ''] = LEADS.exec(tail) ?? [];
    const rest = tail.slice(lead.length);
    const end = rest.search(OBJECT_END);
    const whole = lead.length + (end < 0 ? rest.length : end);
    const long = act.to ? Math.max(deed.known, whole) : deed.known;
    const object = tail
      .slice(lead.length, long)
      .trim()
      .replace(/^(?:down )?(?:from|off|out of|over|above|beside|before|next to|in front of|by) /, '');
    // In "smoking at a bar", the bar is the place and not the object of the verb.
    const isWhere = (act.isAlways || act.to?.isHeld) && /^(?:at|in|on|under|behind) /.test(lead);
    const isDone = !act.isSeenThere && object !== '' && !(lead && WHEN.test(object)) && !isWhere;
    if (isDone && isSomebody(object)) continue;
    const taken = isDone ? start + long : from;
    return {
      act: deed.act,
      said: spoken.slice(found.index, taken).trim(),
      before: spoken.slice(0, found.index),
      object: act.to && !act.isAlways && isDone ? object : '',
      rest: `${spoken.slice(0, found.index)} ${spoken.slice(taken)}`,
      isShared: isSomebody(TOGETHER.exec(spoken.slice(taken))?.[1] ?? ''),
    };
  }
}
