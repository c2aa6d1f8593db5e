/*
 * Decides the genres of a song from the words of its prompt and a list of genres already chosen.
 * Genres named in the prompt lead, in the order in which they appear there, followed by the chosen
 * ones. If the prompt names none, the chosen list is used, and if that holds nothing but "pop",
 * the topic of the prompt decides. The order of rows matters in both tables. Their patterns
 * contain lowercase letters and do not ignore case, so the texts must arrive in lowercase.
 */
import { findWantedOrUnwantedMention, type PromptPattern } from './promptMatching';

/** Genres that a prompt can name. They have priority over genres from the list. Longer names come first. */
const GENRES: readonly PromptPattern<string>[] = [
  [/\blullab(?:y|ies)\b|\bcradle songs?\b/g, 'lullaby'],
  [/\bshant(?:y|ies)\b/g, 'shanty'],
  [/\b(?:synth[ -]?pop|synth[ -]?wave|retro ?wave|new wave|80s|eighties)\b/g, 'synthwave'],
  [/\b(?:k-?pop)\b/g, 'kpop'],
  [/\b(?:j-?pop)\b/g, 'jpop'],
  [/\bcity pop\b/g, 'city-pop'],
  [/\b(?:pop[ -])?punk\b/g, 'punk'],
  [/\b(?:heavy |death |power |thrash |black |doom )?metal\b/g, 'metal'],
  [/\blo-?fi\b|\bchill-?hop\b/g, 'lofi'],
  [/\btrap(?= (?:beats?|music|songs?|track)| {0,2}(?:,|$))/g, 'trap'],
  [/\bphonk\b/g, 'phonk'],
  [/\b(?:hip[ -]?hop|rap|boom bap)\b/g, 'hiphop'],
  [/\b(?:drum (?:and|&|n) bass|dnb)\b/g, 'drum-and-bass'],
  [/\bdubstep\b/g, 'dubstep'],
  [/\btechno\b/g, 'techno'],
  [/\btrance\b/g, 'trance'],
  [/\bhardstyle\b/g, 'hardstyle'],
  [/\b(?:deep |tech |acid )house\b|\bhouse (?:music|beats?|track)\b/g, 'house'],
  [/\b(?:edm|eurodance|(?:club|dance) (?:music|track|banger|song|beat|hit)s?)\b/g, 'edm'],
  [/\bdisco\b/g, 'disco'],
  [/\bfunk(?:y)?\b/g, 'funk'],
  [/\b(?:r ?& ?b|rnb)\b/g, 'rnb'],
  [/\bgospel\b|\bspirituals?\b|\bchurch choir\b/g, 'gospel'],
  [/\b(?:soul(?= (?:music|songs?|ballad)| {0,2}(?:,|$))|soulful|motown)\b/g, 'soul'],
  [/\bska\b/g, 'ska'],
  [/\breggaeton\b|\breguet[oó]n\b|\bdembow\b/g, 'reggaeton'],
  [/\b(?:reggae|dub)\b/g, 'reggae'],
  [/\b(?:calypso|soca|steel ?(?:band|pans?)(?= (?:music|song|tune)))\b/g, 'calypso'],
  [/\b(?:hawaiian|hula|island (?:music|song|vibes?))\b/g, 'island'],
  [/\bblues\b/g, 'blues'],
  [/\bbossa(?: nova)?\b/g, 'bossa-nova'],
  [/\bsamba\b/g, 'samba'],
  [/\b(?:film )?noir\b/g, 'noir'],
  [/\b(?:swing(?= (?:music|songs?|band|tune|track|style)| {0,2}(?:,|$))|electro ?swing|big band)\b/g, 'swing'],
  [/\b(?:(?:gypsy|manouche) (?:jazz|swing)|(?:jazz )?manouche|django)\b/g, 'manouche'],
  [/\b(?:jazz|jazzy)\b/g, 'jazz'],
  [/\b(?:mariachi|ranchera|norte[nñ]o|corridos?)\b/g, 'mariachi'],
  [/\b(?:bolero|bachata)\b/g, 'bolero'],
  [/\bflamenco\b|\brumba\b|\bsevillanas?\b/g, 'flamenco'],
  [/\bfado\b/g, 'fado'],
  [/\b(?:salsa|mambo|cumbia|merengue)\b/g, 'salsa'],
  [/\btango\b/g, 'tango'],
  [/\blatin\b/g, 'latin'],
  [/\b(?:afro ?beats?|highlife|african)\b/g, 'afrobeat'],
  [/\b(?:bollywood|indian (?:music|song|style)|bhangra)\b/g, 'bollywood'],
  [/\b(?:arabic|oriental|middle eastern|turkish|persian|egyptian|belly ?dance)\b/g, 'oriental'],
  [/\b(?:chanson|musette)\b/g, 'chanson'],
  [/\b(?:schlager|polka|oompah|oktoberfest|volksmusik)\b/g, 'schlager'],
  [
    /\bbrass band\b|\bmarching band\b|\b(?<!\b(?:in|last|since|this|next|until|by|on|of|every) )march(?= {0,2}(?:,|$)| (?:for|of|about|music|song)\b)|\bfanfares?\b/g,
    'march',
  ],
  [
    /\b(?:football|soccer|stadium|fan|team|club|rugby|sports?)(?:['’]s)? (?:anthem|song|chant|hymn)\b|\banthem for (?:our|my|the) (?:\w+ )?(?:team|club)\b|\bfc\b.*\banthem\b|\banthem\b.*\bfc\b/g,
    'anthem',
  ],
  [
    /\b(?:tavern|drinking|pub|bar room|beer) (?:songs?|music|tunes?|style)\b|\b(?:in|from|at) (?:a|the) (?:\w+ )?(?:tavern|inn)\b|\btavern(?= {0,2}(?:,|$))/g,
    'tavern',
  ],
  [
    /\b(?:kids'?|children's|nursery|toddler) (?:songs?|music|rhymes?|tune)\b|\b(?:songs?|rap) for (?:my |our |the )?(?:little )?(?:kids|children|toddlers|kindergarten|preschool\w*)\b/g,
    'kids',
  ],
  [
    /\b(?:christmas|xmas) (?:songs?|carols?|music|tune)\b|\bcarols?\b(?! (?:who|is|and|has))|\bjingle bells\b/g,
    'carol',
  ],
  [/\b(?:viking|norse|nordic folk|pagan)(?= (?:music|songs?|chant|style|ballad|folk|war)| {0,2}(?:,|$))/g, 'nordic'],
  [/\b(?:klezmer|balkan|gypsy)\b/g, 'klezmer'],
  [
    /\b(?:fairground|fun ?fair|carousel|merry-go-round|circus)(?= (?:music|tune|song|theme|march|waltz))/g,
    'fairground',
  ],
  [
    /\b(?:spaghetti|wild) western?\b|\bwestern(?= (?:music|theme|song|scene|soundtrack|style))|\b(?:style of|like) an? (?:old )?western\b/g,
    'western',
  ],
  [
    /\b(?:rockabilly|rock ?(?:and|n|'n'?|&) ?roll|50s|fifties|doo-?wop|(?<=\b(?:like|early|young|late|of) )elvis|elvis(?= (?:style|songs?|vibes?|impression)))\b/g,
    'rocknroll',
  ],
  [/\b(?:britpop|surf music)\b/g, 'rock'],
  [/\b(?:shoegaze|dream pop)\b/g, 'indie'],
  [/\b(?:trip[ -]?hop|downtempo)\b/g, 'lofi'],
  [/\b(?:drill|grime)(?= (?:beats?|music|songs?|track|rap)| {0,2}(?:[,./]|$))/g, 'trap'],
  [
    /\b(?:show ?tunes?|broadway|cabaret|music hall|vaudeville|musical theat(?:re|er)|(?:disney|villain|musical)(?: \w+)? (?:song|number|tune)|musical(?= (?:number|style)| {0,2}(?:,|$)))\b/g,
    'musical',
  ],
  [/\bbattle (?:hymn|song|anthem|march|cry)\b/g, 'epic'],
  [/\bhymn\b/g, 'hymn'],
  [/\b(?:baroque|string quartet|minuet)\b/g, 'classical'],
  [/\b(?:country(?= (?:songs?|music|ballad|rock|tune|track)| {0,2}(?:,|$))|honky[ -]tonk)\b/g, 'country'],
  [/\bbluegrass\b|\bhillbilly\b/g, 'bluegrass'],
  [/\b(?:celtic|irish|scottish)\b/g, 'celtic'],
  [/\b(?:medieval|minstrel|bardic)\b/g, 'medieval'],
  [/\b(?:epic|trailer music)\b/g, 'epic'],
  [/\b(?:orchestra|orchestral|symphon\w+)\b/g, 'orchestral'],
  [
    /\b(?:horror(?= (?:scene|film|movie|game|story|music|soundtrack|theme))|(?:creepy|eerie|scary|haunted) (?:music(?: box)?|melody|tune|theme|piano|sounds?))\b/g,
    'horror',
  ],
  [/\b(?:cinematic|(?:film|movie) (?:music|score|theme)|soundtrack)\b/g, 'soundtrack'],
  [/\b(?:chip ?tune|8-?bit)\b/g, 'chiptune'],
  [/\belectro(?:nic|nica)?\b(?! (?:drums?|piano|guitar))/g, 'electronic'],
  [/\bopera(?= (?:song|aria|music)| {0,2}(?:,|$))/g, 'opera'],
  [/\bambient\b/g, 'ambient'],
  [/\bmeditat\w+\b/g, 'meditation'],
  [/\b(?:folk|singer-songwriter)\b/g, 'folk'],
  [/\bindie\b/g, 'indie'],
  [/\b(?:grunge|(?:hard |soft |punk |surf |pop |pop-)?rock)\b/g, 'rock'],
  [/\bpower ballad\b/g, 'rock'],
  [/\bpiano (?:songs?|ballad)\b/g, 'ballad'],
  [/\bpiano piece\b/g, 'soundtrack'],
  [/\bukulele\b|\bacoustic\b(?! (?:guitars?|bass|drums?))|\bballad\b/g, 'acoustic'],
  [/\bpop\b/g, 'pop'],
];

/**
 * Only the first matching row counts here, so the order is a ranking: "a pirate battle" gives
 * "epic", because the battle row stands above the pirates, and a sad Christmas song gives "ballad"
 * before the plain Christmas row is reached. General words such as "piano" therefore stand near
 * the end. These patterns must not get the "g" flag: test() would then remember its position
 * between calls and could miss a match in the next prompt.
 */
const GENRES_BY_TOPIC: readonly (readonly [words: RegExp, genre: string])[] = [
  [/\b(?:angry|anger|furious|rage|pissed)\b/, 'rock'],
  [
    /\b(?:funeral|memorial|in memory of|passed away|breakup|break-up|heart ?broken|(?<!\b(?:phone|battery|car|laptop|computer|engine|plant|plants|router) )died)\b/,
    'ballad',
  ],
  [/\b(?:yoga|spa|massage|breathing exercises?)\b/, 'meditation'],
  [/\b(?:monks?|abbey|convent|nuns?)\b/, 'hymn'],
  [/\b(?:first|wedding) dance\b/, 'ballad'],
  // Music for dancing needs a clear beat, so this entry comes before all occasions.
  [/\b(?:dance to|danceable)\b/, 'pop'],
  [
    /\b(?:villain|battle|last stand|victor(?:y|ious) (?:song|theme|music) for (?!our|my|the)|dark lord|siege|boss fight)\b/,
    'epic',
  ],
  [/\b(?:pirates?|sailors?)\b/, 'shanty'],
  [/\b(?:tavern|inn|pub|ale|mead)\b/, 'tavern'],
  [
    /\b(?:bards?|lutes?|rpg|dungeons?|medieval|renaissance|minstrels?|dwar(?:f|ves)|elves|elven|kingdom|knights?|kings?|jesters?|castle|throne)\b/,
    'medieval',
  ],
  [/\b(?:vikings?|norse|fjords?)\b/, 'nordic'],
  [/\b(?:football|soccer|rugby|our team|stadium|fc)\b/, 'anthem'],
  [/\b(?:detectives?|private eye|murder mystery)\b/, 'noir'],
  [/\bsad\b.*\bchristmas\b/, 'ballad'],
  [/\bchristmas\b|\bsanta\b/, 'carol'],
  [/\bprotest\b/, 'folk'],
  [/\b(?:carnival|oktoberfest|beer tent)\b/, 'schlager'],
  [/\b(?:space ?ships?|galaxy|cyberpunk|neon|androids?|robots?)\b/, 'synthwave'],
  [/\b(?:haunted|spooky|creepy|eerie|halloween|s[eé]ance)\b/, 'spooky'],
  [/\b(?:circus|fairground|carousel|clowns?)\b/, 'fairground'],
  [/\b(?:duel at noon|high noon|saloon|gunslingers?|wild west)\b/, 'western'],
  [/\bcowboys?\b/, 'country'],
  [/\b(?:kids?|children|toddlers?)['’]?s? (?:song|music|tune)\b|\bcampfire\b/, 'acoustic'],
  [/\bacoustic guitars?\b|\bnostalgi\w+|\b(?:a|one|just a|only a) guitar\b/, 'acoustic'],
  [/\bwaltz\b|\baccordions?\b/, 'chanson'],
  [/\b(?:sitar|tablas?)\b/, 'bollywood'],
  [/\bouds?\b|\bdeserts?\b/, 'oriental'],
  [/\b(?:banjos?|mandolins?)\b/, 'bluegrass'],
  [/\bukuleles?\b|\bbeach\b/, 'island'],
  [/\b(?:bagpipes?|fiddles?)\b/, 'celtic'],
  [/\b(?:sax(?:ophone)?|smoky|cocktails?|lounge)\b/, 'jazz'],
  [/\b(?:violins?|cellos?|strings|orchestra|harpsichord)\b/, 'classical'],
  [/\b(?:distorted|heavy|headbang\w*|mosh)\b/, 'metal'],
  [/\b(?:rave|club|dance ?floor|dj)\b/, 'edm'],
  [/\b(?:crackle|study(?:ing)?|homework)\b/, 'lofi'],
  [
    /\b(?:for|about) (?:my|our)\b|\b(?:birthday|wedding|goodbye|farewell|sorry|apolog\w+|thank\w*|friends?|home ?town)\b/,
    'songwriter',
  ],
  [/\b(?:sad|heartbreaking|mournful|melanchol\w+)\b/, 'ballad'],
  [/\b(?:guitars?|harmonicas?)\b/, 'acoustic'],
  [/\bpianos?\b/, 'ballad'],
  [/\b(?:flutes?|harps?|whistles?)\b/, 'folk'],
  [/\b(?:trumpets?|horns|brass|snares?)\b/, 'march'],
];

/** Genres in the prompt come before those that were selected from the list. */
export function chooseGenresForPrompt(text: string, chosen: readonly string[], match: string, isFrench: boolean) {
  // This working copy loses each genre name once a row has claimed it, so the rows must be tried
  // one after another, in table order.
  let left = text;
  const named = GENRES.flatMap(([words, name]) => {
    // The position has to be read before the match is blanked out below. A mention that is not
    // wanted gets -1 and adds no genre, but its words are still blanked, so that a broader row
    // further down cannot pick up a part of them.
    const at = findWantedOrUnwantedMention(left, words) === 'wanted' ? left.search(words) : -1;
    // Underscores of the same length keep all later positions valid. In "city pop and jazz", "city
    // pop" becomes eight underscores: the row for "pop" finds nothing any more, and "jazz" is
    // still found at position 13.
    left = left.replace(words, found => '_'.repeat(found.length));
    // Position 0 is a real match at the start of the prompt, so only negative values are dropped.
    return at < 0 ? [] : [{ name: name!, at }];
  });
  // The rows ran in table order; sorting by position restores the order of the prompt, so the
  // genre mentioned first comes first in the result.
  const all = named.sort((a, b) => a.at - b.at).map(({ name }) => name);
  // Whether a genre is too general to be used beside another: an acoustic folk song is a folk song. In French,
  // "chanson" means any song.
  const isAny = (name: string) => /^(?:acoustic|pop)$/.test(name) || (isFrench && name === 'chanson');
  // A general genre is kept if it is the only one: "acoustic" alone stays, while "acoustic folk
  // song" leaves just "folk".
  const names = all.length > 1 ? all.filter(name => !isAny(name)) : all;
  // The set keeps the first occurrence of each name, so genres from the prompt stay in front, and
  // two rows with the same genre count once. With "jazz" in the prompt and "pop", "jazz" and
  // "soul" chosen, the result is "jazz", "soul".
  if (names.length) return [...new Set([...names, ...chosen.filter(slug => slug !== 'pop')])];
  // An empty list passes every(), so it is treated like a list of just "pop" and goes on to the
  // topics. A list with some other genre is returned unchanged, including any "pop" in it.
  if (!chosen.every(slug => slug === 'pop')) return chosen;
  // The topics are searched in the separate match text, not in the prompt text used for the genre
  // names above.
  const fitting = GENRES_BY_TOPIC.find(([words]) => words.test(match))?.[1] ?? 'pop';
  // For French, only the two general results become "chanson"; a more specific topic, such as
  // "ballad" for a funeral, is kept.
  return [isFrench && /^(?:pop|songwriter)$/.test(fitting) ? 'chanson' : fitting];
}
