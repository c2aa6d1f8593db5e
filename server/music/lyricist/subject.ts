/** What a song is to be about, as far as its description says. */
export interface Subject {
  /** "the lighthouse keeper", as it stands within a line. */
  it?: string;
  /** "a letter": what else there is. */
  things: string[];
}

const DETERMINERS = /\b(?:an?|the|my|your|our|his|her|their|two|three|some|these|those)\b/gi;
/** Here a name for something ends. */
const ENDS =
  /[,;:.!?()–—]|\b(?:who|that|which|whose|with|without|and|or|but|of|in|on|at|to|from|for|by|into|under|over|through|after|before|as|is|are|was|were|has|have|had|waits?|waiting|loves?|loving|finds?|finding|leaves?|leaving|comes?|coming|goes|going|wants?|falls?|falling|dreams?|meets?|meeting|misses|missing|lost|when|where|while|because|than|so|using|featuring)\b/i;
/** What speaks of the music and not of its story. */
const MUSICAL =
  /\b(?:songs?|beats?|tracks?|tunes?|melod\w+|vocals?|voices?|guitars?|pianos?|drums?|bass|synths?|strings|tempo|bpm|chords?|chorus|verses?|ballad|anthem|rock|pop|jazz|metal|folk|hip ?hop|lo-?fi|techno|house|style|mood|vibe|feel|feeling|sound|genre|intro|solo|rhythm|groove|lyrics|singer|key)\b/i;

const phrase = (text: string) => {
  const end = text.search(ENDS);
  const words = (end < 0 ? text : text.slice(0, end)).trim().split(/\s+/).filter(Boolean).slice(0, 4);
  return words
    .join(' ')
    .replace(/[^\p{L}\p{N}' -]+/gu, '')
    .trim();
};

/** Finds the names of things in what somebody wants to have sung about. */
export function subjectOf(description: string): Subject {
  const text = description.replace(/\s+/g, ' ').replace(/[’‘]/g, "'");
  const [, about = ''] =
    /\b(?:about|telling of|tells of|dedicated to|tribute to|ode to|story of)\b(?: how)? ([^.;:!?\n]{2,160})/i.exec(
      text,
    ) ?? [];
  const named = [...(about || text).matchAll(DETERMINERS)].flatMap(({ 0: determiner, index }) => {
    const name = phrase((about || text).slice(index + determiner.length));
    return name && !MUSICAL.test(name) ? [{ determiner: determiner.toLowerCase(), name }] : [];
  });
  const [first, ...others] = named;
  const isFirst = first !== undefined && (!about || about.toLowerCase().startsWith(`${first.determiner} `));
  const plain = phrase(about.replace(/,.*/, ''));
  const it = isFirst
    ? `${/^an?$/.test(first.determiner) ? 'the' : first.determiner} ${first.name}`
    : plain && !MUSICAL.test(plain)
      ? plain
      : undefined;
  // What is only "a letter" can lie on a chair; somebody's town can't.
  const things = (isFirst ? others : named)
    .filter(({ determiner }) => /^an?$/.test(determiner))
    .map(({ determiner, name }) => `${determiner} ${name}`);
  return { it: it && it[0]!.toLowerCase() + it.slice(1), things: [...new Set(things)] };
}
