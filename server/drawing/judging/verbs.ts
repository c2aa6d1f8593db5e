import { gaits, deeds as poses } from '../words';

/** What people have somebody do, beside what is known as an act. */
const VERBS = new Set(
  (
    'attack bake balance bark beg bite blow break brew bring brush build burn buy carry catch chase cheat cheer chew chop clean climb comb cook crawl cross cry cut dance dig dive drag draw dream drink drive eat ' +
    'escape explain fall feed fight find fix flee float fly follow forge get give glow grab graze grow guard hammer hang haunt hide hit hold hug hunt iron juggle jump kick kiss knit laugh lead lean learn leave lick lie lift listen look ' +
    'lose make march meditate melt mend nibble offer open paint peek pet pick plant play point pop pour pray propose protect pull punch push race read repair rescue ride rise run sail scream search sell send serve sew shake ' +
    'share shine shoot shop shout show sing sit skate ski sleep slide smell smile smoke sneak sniff spill spit splash stand stare steal steer stir study surf sweep swim swing take talk tango teach tell think throw tickle tie touch ' +
    'travel try wait wake walk wash watch water wave weave weep whisper win work wrap wrestle write yawn yell'
  ).split(' '),
);

/** "Steals", "hides", "plays": as one does it, or several. */
export const isVerb = (word: string) =>
  VERBS.has(word) ||
  VERBS.has(word.replace(/s$/, '')) ||
  VERBS.has(word.replace(/es$/, '')) ||
  VERBS.has(word.replace(/ies$/, 'y')) ||
  (/s$/.test(word) && (poses.has(word) || gaits.has(word)));

const DOUBLED = /^(?:.*[^aeiou])?[aeiou][bdgklmnprt]$/;
/** "Steals" and "steal" as "stealing". */
export function gerundOf(verb: string): string {
  if (/ing$/.test(verb) || !isVerb(verb)) return verb;
  const base = VERBS.has(verb)
    ? verb
    : ([verb.replace(/s$/, ''), verb.replace(/es$/, ''), verb.replace(/ies$/, 'y')].find(one => VERBS.has(one)) ??
      verb);
  if (/ie$/.test(base)) return `${base.slice(0, -2)}ying`;
  if (/[^e]e$/.test(base)) return `${base.slice(0, -1)}ing`;
  const isShort = DOUBLED.test(base) && base.length < 5 && !/[aeiou]{2}.$/.test(base);
  return `${base}${isShort ? base.at(-1) : ''}ing`;
}
