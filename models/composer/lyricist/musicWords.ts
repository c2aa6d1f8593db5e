/**
 * Separates words about the sound of a song from words that belong to its story. isMusicWord looks
 * up a single word in this set, and isMusicDescription uses it to judge a whole phrase.
 * replaceSingerDescriptions turns phrases such as "an old man humming" into "vocals", which is in
 * the set, so that a singer counts as sound too. Entries must be in lower case and are split at
 * spaces, so "hip hop" is stored as two words.
 */
const SOUND_AND_LINKING_WORDS = new Set(
  `a an the and or but with without very little bit quite more less no not some any at in of to then than gets get getting starts
  start starting ends end ending begins beginning like feel feeling vibe vibes style please song songs music track tune piece make
  write me us create generate i want would need something kind sort it its is be should that just only all around about almost near
  pop rock jazz metal folk folksy hip hop hiphop hip-hop lofi lo-fi lo fi techno house trance ambient edm electronic electro synth
  synths synthpop synthwave blues bluesy country reggae ska punk soul soulful funk funky disco gospel rnb r&b rap trap classical
  orchestral orchestra opera epic cinematic indie acoustic bluegrass grunge swing latin bossa nova samba tango waltz polka march
  celtic medieval chiptune 8-bit drum bass dubstep hardstyle phonk drill kpop k-pop jpop j-pop new wave gothic hard heavy ballad
  anthem lullaby shanty chant hymn carol jingle serenade theme beat beats riff riffs hook chorus verse bridge intro outro melody
  melodies harmony harmonies tempo bpm minor major key rhythm groove instrumental instrumentals lyrics words vocal vocals voice
  voices sung singing singer sing singers rapping choir choirs duet solo band female male woman's women's man's men's boys girls
  children's kids deep high raspy husky breathy soft softly loud louder quiet quietly huge big small building builds grows growing
  guitar guitars ukulele piano pianos drums percussion strings violin violins fiddle cello harp flute trumpet brass horns saxophone
  sax clarinet accordion banjo harmonica organ mandolin bagpipes whistle bells box musical glockenspiel marimba steel pan pans
  distorted electric nylon upright tambourine claps clapping stomping stomp stomps handclaps whistling humming hum crackle vinyl
  loving surf viking power track hit groovy happy sad funny calm gentle relaxed relaxing chill chilled dreamy dark light bright warm upbeat slow fast slowly quick mid-tempo
  uptempo melancholic melancholy melancholy hopeful cheerful energetic angry aggressive playful silly cute romantic tender emotional
  powerful dramatic mysterious eerie spooky peaceful soothing catchy simple minimal modern old-school oldschool retro vintage
  bleak sombre somber stark restrained understated quirky wry deadpan requiem elegy eulogy aria symphony sonata rhapsody nocturne jig reel rant mantra thing number dance too gloomy cheesy scary stuff nostalgic bittersweet uplifting moody intense wild raw smooth sweet sentimental heartfelt theatrical bouncy danceable driving honest clever witty sincere cosy cozy lively swinging creepy smoky summery wintry
  ironic proud grand serious seriously completely totally absolutely hilarious chanson schlager cumbia salsa bolero mariachi klezmer tavern polka noir flamenco
  reggaeton ranchera bachata fado calypso broadway musical marching western wild-west afrobeat bollywood viking-style rockabilly
  seconds minutes minute long short first last half 70s 80s 90s 2000s 60s 50s style-ish vibey end middle beginning finish finale`
    .split(/\s+/)
    .filter(Boolean),
);
/** Short words that don't prove that a phrase describes music. */
export const AMBIGUOUS_SHORT_WORDS = new Set(
  'a an the and or but with of to in at it its is some any very little bit i me us that just all more no not'.split(
    ' ',
  ),
);

/**
 * Matches a person together with a way of singing. What follows must be the end, punctuation or a
 * linking word, so "a man singing opera" is left alone, while "an old man humming, piano" becomes
 * "vocals, piano".
 */
const SINGER_DESCRIPTION =
  /\b(?:(?:an?|the|one|two|some|several) )?(?:(?:young|old|older|little|single|lone|sad|lonely|deep|soft|quiet|gentle|drunk|tired|husky|female|male) )*(?:wom[ae]n|m[ae]n|girls?|boys?|lad(?:y|ies)|guys?|child|children|kids|sailors?|people|crowd|somebody|someone) (?:(?:softly|quietly|gently|sadly|loudly) )?(?:singing|rapping|humming|crooning|chanting|whispering|whistling|screaming|on vocals|(?:who|that) sings?|with an? (?:\p{L}+,? ){1,3}voice)(?: (?:softly|quietly|gently|sadly|loudly|along))?(?=\s*(?:$|[,;.:!?()–—\n]|(?:and|over|with|in [A-Z]|to|about)\b))/giu;
/** Matches words after which a singing person belongs to the story, such as "about". */
const IS_ABOUT = /\b(?:about|of|where|story|tells|for|between|to)\b[^,;.!?\n]*$/i;

export const replaceSingerDescriptions = (prompt: string) =>
  prompt.replace(SINGER_DESCRIPTION, (said, ...rest) => {
    // The position is the first number among the arguments of the callback. Searching for it keeps
    // this correct if the pattern ever gets capturing groups, whose texts would come before it.
    const at = rest.find(one => typeof one === 'number') as number;
    return IS_ABOUT.test(prompt.slice(0, at)) ? said : 'vocals';
  });

const INSTRUMENT_CONNECTORS = /^(?:on|over|by|under|featuring|plus|using|played|behind|backed|mostly|mainly|only)$/i;
/**
 * Connectors are allowed but prove nothing: "played on piano" is a description because of "piano",
 * while "played by" is not. An empty list counts as a description, so callers get true when no
 * words are left.
 */
export const isMusicDescription = (words: readonly string[]) =>
  words.every(word => isMusicWord(word) || INSTRUMENT_CONNECTORS.test(word)) &&
  (words.length === 0 || words.some(isMusicWord));

/**
 * Only the capital letter tells these names from music words, so "Melody" is a person and "melody"
 * is sound. The pattern must therefore stay case-sensitive and be tested before the word is put in
 * lower case.
 */
export const NAMES_LIKE_MUSIC_WORDS_PATTERN = /^(?:Carol|Melody|Harmony|Viola|Piper|March)$/;

export const isMusicWord = (word: string) => {
  if (NAMES_LIKE_MUSIC_WORDS_PATTERN.test(word)) return false;
  // Keeps the characters that entries such as "r&b", "women's" and "8-bit" need, and removes the
  // rest, so "ballad." is found as "ballad".
  const plain = word.toLowerCase().replace(/[^\p{L}\p{N}&'-]/gu, '');
  // A word of punctuation alone and a plain number such as "120" count as music, so they don't
  // turn a description into a topic.
  return !plain || SOUND_AND_LINKING_WORDS.has(plain) || /^\d+$/.test(plain);
};
