/** Words that say how a song sounds, and the small ones between them. */
const SOUNDS = new Set(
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
  dance too gloomy cheesy scary stuff nostalgic bittersweet uplifting moody intense wild raw smooth sweet sentimental heartfelt theatrical bouncy danceable driving honest clever witty sincere cosy cozy lively swinging creepy smoky summery wintry
  ironic proud grand serious seriously completely totally absolutely hilarious chanson schlager cumbia salsa bolero mariachi klezmer tavern polka noir flamenco
  reggaeton ranchera bachata fado calypso broadway musical marching western wild-west afrobeat bollywood viking-style rockabilly
  seconds minutes minute long short first last half 70s 80s 90s 2000s 60s 50s style-ish vibey end middle beginning finish finale`
    .split(/\s+/)
    .filter(Boolean),
);
/** Those of them that anything else may have, too. */
const SMALL = new Set(
  'a an the and or but with of to in at it its is some any very little bit i me us that just all more no not'.split(
    ' ',
  ),
);

/** Music, and what somebody may be called. */
const CALLED = /^(?:Carol|Melody|Harmony|Viola|Piper)$/;

export const isSound = (word: string) => {
  if (CALLED.test(word)) return false;
  const plain = word.toLowerCase().replace(/[^\p{L}\p{N}&'-]/gu, '');
  return !plain || SOUNDS.has(plain) || /^\d+$/.test(plain);
};
const wordsOf = (text: string) => text.split(' ').filter(Boolean);

/** What people leave out when they type. */
const TYPED = new Map(
  Object.entries({
    wont: "won't",
    cant: "can't",
    dont: "don't",
    doesnt: "doesn't",
    didnt: "didn't",
    isnt: "isn't",
    wasnt: "wasn't",
    couldnt: "couldn't",
    wouldnt: "wouldn't",
    im: "I'm",
    ive: "I've",
    i: 'I',
    grandmas: "grandma's",
    grandpas: "grandpa's",
    mums: "mum's",
    moms: "mom's",
    dads: "dad's",
    peoples: "people's",
    freind: 'friend',
    mondays: 'Mondays',
    fridays: 'Fridays',
    sundays: 'Sundays',
    monday: 'Monday',
    tuesday: 'Tuesday',
    wednesday: 'Wednesday',
    thursday: 'Thursday',
    friday: 'Friday',
    saturday: 'Saturday',
    sunday: 'Sunday',
    christmas: 'Christmas',
    halloween: 'Halloween',
  }),
);

const LEADS =
  /\b(?:about|(?:that teaches|to teach|teaching) (?:(?:my|our|the) )?(?:\p{L}+ )?(?:kids|children|class|toddlers|pupils|students|graders|son|daughter)(?: about)?|thanking|remembering|(?:apology|goodbye|farewell|toast|ode|thanks) to|telling of|tells of|tale of|story of|dedicated to|tribute to|ode to|in honou?r of|in memory of|celebrating|in which|where|between|(?:love )?letter to)\b/iu;
/** "A breakup song but like I'm better off" says it without any "about". */
const SAID = /\bsong (?:but )?(?:like )?(?=(?:I|I'm|he|she|we|they)\b)/;
const JOINED = /^(?:for|about|of|to|with|from|in|on|and|called|songs?|track|tune|beat)$/i;
const GENRE =
  /^(?:rnb|lo-?fi|synthwave|synthpop|techno|trance|dubstep|phonk|edm|r&b|reggae|ska|\d0s|chillhop|vaporwave)$/i;
/** "In my novel" is where it will be heard, and nothing to sing of. */
const FRAMED =
  /\s(?:(?:in|of|from) (?:my|our)|for (?:my|our|the|an?)) (?:\w+ )?(?:story|novel|book|game|film|movie|video|podcast|channel|play|campaign|show|stream)\b.*|\sfrom (?:her|his|their|my|your) (?:mum|mom|dad|mother|father|sister|brother|friends?|family|wife|husband|son|daughter|kids|grandma|grandpa)$/i;

/** What the song is to do for somebody: it is about them. */
const AIM =
  /^(?:propose to|ask out|surprise|celebrate|cheer up|thank|honou?r|impress|say (?:goodbye|sorry|thanks|thank you) to) (?=(?:my|our|her|his|their|the)\b|\p{Lu})/u;
/** "The times table for my third graders": they are to learn it. */
const LEARNERS =
  /^((?!.*\b(?:who|that|which|he|she|I|we)\b).{3,80}?) for (?:(?:my|our|the|a|some) )?(?:\S+ )?(?:kids|children|toddlers|pupils|students|class|(?:\S+ )?graders|kindergart\w+|preschoolers)(?: .*)?$/i;

/** Those who will hear it, where it is about something else. */
const AUDIENCE =
  /^(?:my|our|the|a) (?:[\w-]+ )?(?:group|class|party|guests|friends|kids|choir|band|office|colleagues|pub|regulars)$/i;

/** Without "with banjo and a deep voice" at its end. */
function withoutBand(text: string) {
  const words = wordsOf(text);
  const at = words.findIndex(
    (word, i) =>
      i > 0 &&
      /^(?:with|featuring|using|sung|played|in|for|on|and)$/i.test(word) &&
      // "On piano" is how it is played, and on a piano somebody may sleep.
      !(word === 'on' && /^(?:an?|the|my|his|her)$/i.test(words[i + 1] ?? '')) &&
      words.slice(i + 1).every(isSound) &&
      words.slice(i + 1).some(one => !SMALL.has(one.toLowerCase())),
  );
  return (at < 0 ? words : words.slice(0, at)).join(' ');
}

/** What is said of how it is sung or written, and of nothing that happens in it. */
const OF_MUSIC =
  /\b(?:lyrics?|vocals?|voices?|sing(?:s|ing|ers?)?|sung|scream\w*|shouted|shouting|growl\w*|chorus(?:es)?|verses?|refrain|choir|duet|instrumental|guitars?|ukulele|piano|strings|violin|trumpets?|saxophone|drums?|(?:stomping|clapping)|(?:the )?words)\b/i;
const OF_SOMEBODY =
  /(?<!wom[ae]n|m[ae]n|children|boy|girl)'s (?:piano|guitar|violin|trumpet|drums?)\b|\b(?:my|our|his|her|their|I|we|he|she|they|who|whose)\b/i;
const WHERE_HEARD =
  /^(?:it(?:['’]?s| is)|this is) (?:for|a part of|part of) (?:my|our|the|a) (?:\w+ )?(?:novel|book|story|game|film|movie|video|podcast|play|show|channel)\b/i;

/** What people say to whoever they ask. */
/** How it is to be, and who is to join in: nobody sings that. */
const TO_BE =
  /^(?:something|one) (?:that )?(?:he|she|they|we|you|I|everyone|everybody|people) can |^(?:and )?so (?:that )?(?:they|he|she|everyone|everybody|people|we|the \p{L}+|it) |^(?!(?:he|she|they|we|I|it|my|our|who)\b)(?=.*\b(?:join in|(?:sing|clap|stamp|dance|shout) (?:it )?along|over the top|dead(?:ly)? serious|tongue in cheek|not too|nothing too|(?:easy|simple|clear) (?:words|lyrics|to))\b)(?!.*\babout\b)/iu;
/** "I want to say sorry" says why there is to be a song. */
const PURPOSE =
  /^(?:and |but |so )*(?:I|we)(?:'d| would| just| really)* (?:want|wanna|need|like|have|wish) (?:to )?(?:say|tell|apologi[sz]e|thank|make (?:it )?up|surprise|cheer|sing|play|give|use)\b/i;

const WHY =
  /,? (?:and|so|but) (?:i|we) (?:just )?(?:want|wanna|would like|need|['’]d like)(?: to)? (?:say|tell|apologi[sz]e|thank|make up|make it up)\b[^,.;:!?]{0,80}/gi;

/** What people say to whoever they ask. */
const POLITE =
  /^(?:please\b|in (?:that|this|any) order|(?:make|keep|give) (?:it|this|the song)\b|(?:(?:it|they|everyone|everybody|people|you|the (?:kids|children)) )?(?:should|must) (?:be|sound|feel|know|learn|remember|sing)\b|(?:hey|hi|hello|ok|okay|so|thanks?|thank you|cheers)(?: (?:there|guys|a lot|in advance))?$)/i;

/** Words that somebody wants to hear just so: "the chorus should go "…"". */
const GIVEN = /\b(?:chorus|hook|refrain)\b[^"“”.;]{0,40}["“]([^"“”]{6,300})["”]/i;

/** The chorus that was sent along, and the wish without it. */
export function givenIn(prompt: string) {
  const given = GIVEN.exec(prompt);
  return given
    ? {
        chorus: given[1]!,
        prompt: prompt.replace(/(?:,? (?:and|with))?(?: the)? (?=(?:chorus|hook|refrain)\b)/i, ' ').replace(GIVEN, ' '),
      }
    : { prompt };
}

const OCCASION =
  /^(?:my|our|the|an?) (?:\S+ )?(?:dance|wedding|party|ceremony|anniversary|reception|reunion)\b(?!.*\p{Lu})/u;

const GOES_ON = /^(?:and )?(?:(?:always|never|still|also|often|really) )?(\p{Ll}{2,}s) (?!and\b|or\b|of\b|with\b)/u;

export interface Wish {
  /** What is to be told, one thing after the other: "two sisters who write to each other". */
  told: string[];
  /** What kind of song it is, beside its music: "birthday", "sea". */
  kind: string;
}

/** Takes apart what a song is about and how it is to sound. */
export function readWish(prompt: string): Wish {
  const text = prompt
    .replace(/[’‘]/g, "'")
    .replace(/[“”"]/g, '')
    .replace(/\brap battle\b/gi, 'rap')
    // "In the style of an old western" is how it sounds.
    .replace(
      /,? \b(?:in|with) (?:the|a) (?:style|manner|vein|spirit) of (?:(?! (?:about|for|where|who)\b)[^,.;])+/gi,
      '',
    )
    .replace(
      /\bis (?:totally |completely |absolutely )?(?:crazy|mad|nuts|wild|obsessed) (?:about|with|for) (?=\p{L})/giu,
      'loves ',
    )
    .replace(
      /'s(?<=\bfor (?:my|our) \p{L}+(?: \p{L}+)?'s) (?:stag|hen|bachelor(?:ette)?) (?:do|night|party|weekend)\b/giu,
      '',
    )
    // "Is a rescue and scared of thunder but she guards": three things.
    .replace(/ but (?=(?:he|she|they|it|we) )/g, ', ')
    .replace(/\b(is (?:an? )?\p{L}+) and (?=(?:scared|afraid|allergic|terrified|proud|tired|bad|good)\b)/gu, '$1, is ')
    // "Uncle Bob and his toupee": it is dear to him.
    .replace(
      / and(?<=\b(?:[Mm]y|[Oo]ur) (?:\p{L}+ ){1,2}\p{L}+ and) (his|her) (?!(?:husband|wife|\p{Ll}+friend|friends?|partner|fianc\p{L}+|kids|child\p{L}*|baby|family|dog|cat|son|daughter|brother|sister|team|band|new)\b)(?=\p{Ll}+(?: \p{Ll}+)?(?:$|[,.]))/gu,
      (_, whose: string) => (whose === 'his' ? ', he loves his ' : ', she loves her '),
    )
    // "I miss my mum, she used to hum" is for her.
    .replace(
      /^i (?:really |still )?(?:miss|love) (?=my (?:\p{L}+ )?\p{L}+(?:,|\.| who\b| and (?:he|she)\b))/iu,
      'song for ',
    )
    // "Happy birthday Marcus!" says for whom it is.
    .replace(/^happy (?:\w+ )?birthday,? (?:to )?(?!songs?\b|tune\b)(?=\p{Lu})/iu, 'birthday song for ')
    .replace(/\b(?:can|could|would) (?:you|u) (?:please )?(?=(?:make|write|do|create|compose)\b)/gi, '')
    // "I forgot our anniversary and need a song" says first why.
    .replace(
      /^((?:i|my|our|we) [^,.;]+?),? (?:and|so)(?: i| we)?(?: now)? (?:need|want|would like|['’]d like) /i,
      '$1. ',
    )
    .replace(WHY, ' ')
    .replace(
      /\b(?:i|we) (?:just )?want (?:her|him|them) to (?:know|feel|hear|remember) (?:that )?(?=(?:he|she|they|I|we)\b)/gi,
      '',
    )
    .replace(/\b(Mrs?|Ms|Dr|St)\. /g, '$1 ')
    .replace(/^(?:tomorrow|today|tonight) (?=my |our )/i, '')
    .replace(/\bgets married\b/gi, 'is getting married')
    .replace(/\b(he|she)'s (?=\p{L}+ing\b)/giu, '$1 is ')
    .replace(/\s+/g, ' ')
    .trim()
    .split(' ')
    .map((word, i, all) => {
      // "Two dads who sing" are no dad's.
      if (
        /^(?:mums|moms|dads|grandmas|grandpas)\b/i.test(word) &&
        !/^\p{L}+$/u.test(
          `${/[,.;:!?]$/.test(word) ? '' : (all[i + 1] ?? '').replace(/^(?:who|and|are|were|have|that|in|on|from|with)$/, '')}`,
        )
      )
        return word;
      const end = /[,.;:!?]$/.exec(word)?.[0] ?? '';
      const meant = TYPED.get(word.slice(0, word.length - end.length).toLowerCase());
      return meant ? meant + end : word;
    })
    .join(' ');
  const [told, dedicated, others, kinds]: string[][] = [[], [], [], []];
  let [who, isWith] = ['', false];
  for (const clause of text.split(/[,;:.!?()–—\n]+(?=\s|$)/)) {
    const own = clause.replace(/[^\p{L}\p{N}&' -]+/gu, ' ').trim();
    // "He snores, collects stamps": he does both.
    const [, verb = ''] = GOES_ON.exec(own) ?? [];
    const goesOn = who && verb && (!isSound(verb) || /^(?:sings|dances)$/.test(verb));
    if (PURPOSE.test(own)) continue;
    const words = wordsOf(goesOn ? `${who} ${own}` : own);
    who = /^(?:he|she)\b/i.exec(own)?.[0] ?? (goesOn ? who : '');
    if (!words.length || words.every(isSound)) continue;
    const said = words.join(' ');
    const isMeans =
      OF_MUSIC.test(said) &&
      !LEADS.test(said) &&
      !OF_SOMEBODY.test(said) &&
      !/\b(?:songs?|ballad|lullaby)\b/i.test(said);
    if (isMeans || [WHERE_HEARD, POLITE, TO_BE, PURPOSE].some(one => one.test(said))) continue;
    // "80s synthwave driving at night" is no song about synthwave.
    while (words.length > 1 && GENRE.test(words[0]!) && !JOINED.test(words[1]!)) words.shift();
    while (words.length > 1 && GENRE.test(words.at(-1)!)) words.pop();
    const plain = words.join(' ');
    // "My grandfather, who kept a lighthouse" is one telling.
    const last = [others!, told!].find(list => list.length);
    if (last && /^(?:who|whose)\b/i.test(plain)) {
      last.push(`${last.pop()} ${plain}`);
      continue;
    }
    // "They argue about the map": that is what they do, and not what the song is about.
    const lead = /^(?:he|she|they|we) /i.test(plain) ? null : (LEADS.exec(plain) ?? SAID.exec(plain));
    const before = lead ? wordsOf(plain.slice(0, lead.index)) : words;
    // "Techno for running", "a love song to my wife": what comes after the music.
    const after = (joint: RegExp) =>
      before.findIndex(
        (word, i) => i > 0 && joint.test(word) && isSound(before[i - 1]!) && !SMALL.has(before[i - 1]!.toLowerCase()),
      );
    const purpose = after(/^(?:for|to|of|from|against|called)$/i);
    // "She has led us for twenty years"
    const isDeed = /^(?:he|she|they|we) /i.test(plain);
    const at = isDeed ? -1 : purpose < 0 && !lead ? after(/^with$/i) : purpose;
    const isMusic =
      at > 0 ||
      Boolean(lead) ||
      before.some(
        word => /^(?:songs?|ballad|anthem|lullaby|shanty|tune|track|carol|hymn)$/i.test(word) && !CALLED.test(word),
      );
    // "From a vampire to a baker" is about both of them.
    const rest = at > 0 ? before.slice(at + 1).join(' ') : '';
    const meant = before[at]?.toLowerCase() === 'from' ? rest.replace(' to ', ' and ') : rest;
    const aim = AIM.exec(meant)?.[0] ?? '';
    kinds!.push(...aim.split(' ').slice(0, 1).filter(Boolean));
    const tidy = (part: string) =>
      withoutBand(` ${part}`.replace(FRAMED, '').trim().replace(LEARNERS, '$1')).replace(
        /^(?:how (?:much|often) |how |that |when |why |the fact that |with |sorry (?:that |but )?(?=I\b|we\b))/i,
        '',
      );
    // "For our first dance, about how we met": the dance is only when it is heard.
    if (lead) dedicated!.push(...told!.splice(0).filter(one => OCCASION.test(one) || !told!.unshift(one)));
    if (lead) told!.push(tidy(plain.slice(lead.index + lead[0].length)));
    if (meant && !wordsOf(meant).every(isSound))
      (lead || AUDIENCE.test(meant) ? dedicated! : told!).push(tidy(meant.slice(aim.length)));
    if (isMusic) kinds!.push(...before.slice(0, at > 0 ? at : undefined).filter(word => !isSound(word)));
    else others!.push(tidy(plain));
    isWith ||= told!.length === 1 && /^with\b/i.test(plain);
  }
  // "Tea, blankets and my cat" is one list.
  if (
    told!.length === 1 &&
    !isWith &&
    !told![0]!.includes(' ') &&
    /^(?!(?:I|he|she|it|we|they|you|who|with)\b).* and /i.test(others![0] ?? '')
  )
    told!.splice(0, 1, `${told![0]}, ${others!.shift()}`);
  const all = [...told!, ...others!, ...dedicated!].filter(part => part && !wordsOf(part).every(isSound));
  return { told: all, kind: kinds!.join(' ') };
}
