import { whereOf } from '../habits';
import { drawnAs } from '../reading';
import { lookUp } from '../reading/naming';
import { colours, dresses } from '../words';
import { isMended } from './looks';
import type { Taken } from './parts';
import type { Witness } from './witness';

const set = (text: string) => new Set(text.trim().split(/\s+/));

/** They join what is asked for, and ask for nothing. */
const JOINING = set(`
  a an the my his her its their your our some any this that these those and or but nor with without in on at by near under underneath beneath beside besides next while as during
  through from across behind inside outside before after against around about along above over below into onto upon for to of is are was were be been being who whom whose which
  it he she they we you me him them us one two three four five six seven eight nine ten up down out off away not no towards toward between among amid past like than then there here
  where when what how why so too very just only even still again also both each every other others another same own all many several few lot lots much more most until because if
  has have had having does do did doing get gets getting gets can could will would should may might must let lets please want wants need needs
`);
/** Nobody who looks at a picture could say whether it has that, or every picture of the thing does. */
const FAINT = set(`
  little small tiny big large great huge tall short long young old new fresh full half whole rich poor good nice fine lovely beautiful pretty handsome cute sweet cool awesome epic
  amazing stunning gorgeous wonderful perfect simple plain clean soft hard gentle quiet silent alone lonely lone single solo busy brave famous important favourite favorite best
  typical classic classical traditional modern real realistic photorealistic detailed highly ultra super extremely quality masterpiece resolution high low deep wide close near far
  picture image photo photograph photography portrait painting drawing illustration artwork art artist render rendering shot view scene scenery landscape composition concept character
  style styles styled background foreground setting atmosphere atmospheric mood moody vibe vibes feel feeling aesthetic cinematic dramatic epic mysterious mystical magical magic fantasy
  cozy cosy warm cold light lights lighting lit bright dark dim natural steam film movie medium mid way side left right middle centre center front back top bottom corner edge end
  time day moment today wearing holding standing looking having showing falling wooden stone brick dressed called named something somebody someone everything nothing thing things
  piece pile bunch group pair couple set kind sort type together slowly quickly happily carefully quietly gently proudly suddenly outside inside
  first second third last next final main own elderly middle-aged adult teenage teenager grown
  birthday christmas heavy wind spell spells herself himself itself themselves skinned tanned year years lots bit body head face hand hands arm arms leg legs eye eyes neck shoulder shoulders
`);
/** What is said of how the whole picture is to look. */
const MANNER = /\b(?:styles?|aesthetic|colou?rs?|tones?|palette|look|art)$/i;
const ADVERB = /ly$/;

const isServed = (word: string) => {
  const name = drawnAs(word);
  return name !== undefined && name !== 'person' && whereOf(name) === 'table';
};

/** Every word that asked for something to be seen, and without which the same picture would be drawn. */
export function unaccounted({ text, parts, isTranslated }: Taken, witness: Witness, told: readonly string[]): string[] {
  if (isTranslated) return [];
  const known = told.join(' ').toLowerCase();
  return [...text.matchAll(/\p{L}[\p{L}-]{2,}(?!['’\p{L}])/gu)].flatMap(({ 0: found, index }) => {
    const word = found.toLowerCase();
    if (JOINING.has(word) || FAINT.has(word) || ADVERB.test(word) || known.includes(word)) return [];
    // Names are nobody's look.
    if (/^\p{Lu}/u.test(found) && index > 0) return [];
    const at = { from: index, to: index + found.length };
    if (witness.changes(at)) return [];
    const part = parts.find(one => one.from <= index && index < one.to);
    if (part && (part.head === word ? witness.shows(part) === true : part.isLess)) return [];
    // What is in a pie is seen in none.
    if (part && part.head !== word && drawnAs(word) && isServed(part.head)) return [];
    // "An oak tree", "a castle hall": either word alone would have drawn it, or both are one word.
    if (part && part.head !== word) {
      const isOne = drawnAs(word + part.head) !== undefined || lookUp(dresses, word + part.head) !== undefined;
      if (
        isOne ||
        (!colours.has(word) && witness.shows({ ...part, ...at, head: word, text: found, lead: '' }) === true)
      )
        return [];
    }
    if (isMended(word, witness)) return [];
    // A bear is brown already: what counts is whether it could be of another colour.
    if (colours.has(word) && witness.differs(at, word === 'green' ? 'red' : 'green')) return [];
    const clause = /^[^,.;]*/.exec(text.slice(index))![0].trim();
    if (MANNER.test(clause) && clause.split(' ').length < 4) return [clause];
    return part && part.kind === 'noun' && part.head !== word && !part.text.includes(' of ')
      ? [`${found} ${part.head}`]
      : [found];
  });
}
