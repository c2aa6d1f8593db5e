/** What a song is to be about, as far as its description says. */
export interface Subject {
  /** "the lighthouse keeper", as it stands within a line. */
  it?: string;
  /** "a letter": what else there is. */
  things: string[];
  /** "who can't cook", "on a roof": what is said of the one it is about. */
  whom?: string;
  /** "missing the last bus home" */
  doing?: string;
  /** For whom it is: "Nora". */
  name?: string;
  /** How old they become. */
  age?: string;
  town?: string;
  /** "Julia and Tom" */
  pair?: string;
  /** "thirty", where something has lasted for so many years. */
  years?: string;
}

const DETERMINERS = /\b(?:an?|the|my|your|our|his|her|their|two|three|some|these|those)\b/gi;
/** Here a name for something ends. */
const ENDS =
  /[,;:.!?()–—]|\b(?:who|that|which|whose|with|without|and|or|but|of|in|on|at|to|from|for|by|into|under|over|through|after|before|as|is|are|was|were|has|have|had|waits?|waiting|loves?|loving|finds?|finding|leaves?|leaving|comes?|coming|goes|going|wants?|falls?|falling|dreams?|meets?|meeting|misses|missing|lost|when|where|while|because|than|so|using|featuring)\b/i;
/** What speaks of the music and not of its story. */
export const MUSICAL =
  /\b(?:songs?|beats?|tracks?|tunes?|melod\w+|vocals?|voices?|guitars?|pianos?|drums?|bass|synths?|strings|tempo|bpm|chords?|chorus|verses?|ballad|anthem|rock|pop|jazz|metal|folk|hip ?hop|lo-?fi|techno|house|style|mood|vibe|feel|feeling|sound|genre|intro|solo|rhythm|groove|lyrics|singer|key|banjo|accordion|harp|flute|saxophone|violin|choir|waltz|shanty)\b/i;

const PAIR = /\b(\p{Lu}\p{Ll}+) and (?:(?:her|his|their) \p{Ll}+ )?(\p{Lu}\p{Ll}+)\b/u;

const phrase = (text: string) => {
  const end = text.search(ENDS);
  const words = (end < 0 ? text : text.slice(0, end)).trim().split(/\s+/).filter(Boolean).slice(0, 4);
  return words
    .join(' ')
    .replace(/[^\p{L}\p{N}' -]+/gu, '')
    .trim();
};

const LONGEST_SAYING = 6;
/** What belongs together and isn't too long to be sung in one breath. */
const saying = (text: string | undefined) => {
  const words = text?.replace(/[^\p{L}\p{N}' -]+/gu, '').match(/\S+/g) ?? [];
  return words.length > 1 && words.length <= LONGEST_SAYING ? words.join(' ') : undefined;
};

/** "who turns 30 and loves cheese" says two things; the age is sung by itself. "on a roof" tells one cat from another. */
function whomIn(about: string) {
  const [, who = '', all = ''] = /\b(who|that) ([^,.;:!?\n]{2,80})/i.exec(about) ?? [];
  const said = all.split(/ and (?=\w+s\b)/).find(one => !/^(?:turns|is turning|becomes) \d/.test(one));
  if (who) return saying(said && `${who} ${said}`);
  return saying(/^(?:\S+ ){1,3}?((?:on|in|under|without|at) (?:\S+ ?){1,3})$/.exec(about.trim())?.[1]);
}

/** Finds the names of things in what somebody wants to have sung about. */
export function subjectOf(description: string): Subject {
  const text = description.replace(/\s+/g, ' ').replace(/[’‘]/g, "'");
  const [, told = ''] =
    /\b(?:about|telling of|tells of|dedicated to|tribute to|ode to|story of)\b(?: how)? ([^.;:!?\n]{2,160})/i.exec(
      text,
    ) ?? [];
  const [, meant = ''] = /\bfor ((?:an?|my|our|the|\p{Lu})[^.;:!?\n]{2,160})/u.exec(text) ?? [];
  const about = told || meant;
  const named = [...(about || text).matchAll(DETERMINERS)].flatMap(({ 0: determiner, index }) => {
    const name = phrase((about || text).slice(index + determiner.length));
    return name && !MUSICAL.test(name) ? [{ determiner: determiner.toLowerCase(), name }] : [];
  });
  const [first, ...others] = named;
  const isFirst = first !== undefined && (!about || about.toLowerCase().startsWith(`${first.determiner} `));
  const plain = phrase(about.replace(/,.*/, ''));
  const isDoing =
    /^(?!(?:morning|evening|wedding|king|ring|spring|string|thing|nothing|something|everything)\b)\p{L}+ing\b/iu.test(
      told,
    );
  const doing = isDoing ? (saying(told.replace(/,.*/, '')) ?? plain) : undefined;
  const it = isFirst
    ? `${/^an?$/.test(first.determiner) ? 'the' : first.determiner} ${first.name}`
    : plain && !isDoing && !MUSICAL.test(plain)
      ? plain
      : undefined;
  // What is only "a letter" can lie on a chair; somebody's town can't.
  const things = (isFirst ? others : named)
    .filter(({ determiner }) => /^an?$/.test(determiner))
    .map(({ determiner, name }) => `${determiner} ${name}`);
  return {
    it: it && (isFirst || /^\p{Lu}\p{Ll}+ing\b/u.test(it) ? it[0]!.toLowerCase() + it.slice(1) : it),
    things: [...new Set(things)],
    whom: whomIn(about),
    doing: doing && doing[0]!.toLowerCase() + doing.slice(1),
    name: /\b(?:for|named|called|(?:my|our)(?: \p{Ll}+){1,2}) (\p{Lu}[\p{L}'-]{1,20})\b/u.exec(text)?.[1],
    age:
      /\b(?:turns?|turning|becomes?|is) (\d{1,3})\b/.exec(text)?.[1] ?? /\b(\d{1,3})(?:st|nd|rd|th) b/.exec(text)?.[1],
    pair: PAIR.exec(text)?.slice(1).join(' and '),
    years: /\b(\d{1,2}|two|three|five|ten|twenty|thirty|forty|fifty|sixty) years\b/i.exec(text)?.[1],
    town: /\b(?:in|from|through|to) (\p{Lu}\p{Ll}{3,}(?: \p{Lu}\p{Ll}+)?)\b(?! (?:minor|major|style))/u.exec(
      about,
    )?.[1],
  };
}
