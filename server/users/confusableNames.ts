/** Lower-case letters, each followed by the Latin letter that it can be confused with in upper or lower case. */
const ALIKE = [
  // Latin letters: small capitals, phonetic letters, a dotless i.
  'ĸkⱱvƅbɑaᴀaʙbᴄcᴅdᴇeꜰfɡgɢgʜhıiɪiɩiȷjᴊjᴋkʟlᴍmɴnᴏoᴘpꞯqʀrꜱsᴛtᴜuᴠvᴡwʏyᴢz',
  'аaвbеeкkмmнhоoрpсcтtуyхxіiјjѕsһhԁdԛqԝwѵvӏlԍg',
  'αaβbεeηhιiκkμmνvοoρpτtυyχxζzϳj',
  'օoսuոnհhցgքf',
  'ꭰdꭱrꭲtꭹyꭺaꭻjꭼeꮃwꮎoꮇmꮋhꮐgꮓzꮟbꮢrꮤwꮥsꮩvꮪsꮮlꮯcꮲpꮶkᏼb',
  'ꓐbꓑpꓓdꓔtꓖgꓗkꓙjꓚcꓜzꓝfꓠnꓡlꓢsꓣrꓦvꓧhꓪwꓫxꓬyꓮaꓰeꓲiꓳoꓴuꓟm',
  'ᗅaᗩaᗷbᑕcᗞdᗪdᕮeᖴfᕼhᒍjᒪlᗰmᑎnᑭpᖇrᔕsᑌuᐯvᗯw',
];
const LOOKS = new Map(
  ALIKE.flatMap(pairs => {
    const letters = [...pairs];
    return letters.flatMap((letter, i) => (i % 2 ? [] : [[letter, letters[i + 1]!] as const]));
  }),
);

/** Latin letters in dark circles and squares, which Unicode normalization doesn't convert. */
const ON_SIGNS = /[\u{1f150}-\u{1f169}\u{1f170}-\u{1f189}]/gu;
const letterOn = (sign: string) => String.fromCharCode(97 + ((sign.codePointAt(0)! - 0x1f150) % 32));

const ofScripts = (...scripts: string[]) => scripts.map(script => `\\p{Script=${script}}`).join('');

/**
 * Alphabets with letters that look the same. Combining marks are ignored for them, because their accented letters also
 * exist as single characters.
 */
const SHARING = ['Latin', 'Cyrillic', 'Greek', 'Armenian'];
const marked = new RegExp(`([${ofScripts(...SHARING)}])\\p{M}+`, 'gu');

/**
 * Converts decorative forms of Latin letters, such as mathematical, circled or full-width ones, into normal letters.
 */
export const replaceDecorativeLetters = (name: string) =>
  name.replace(/(?!\p{Extended_Pictographic})[^\0-\x7f]/gu, letter => {
    const plain = letter.normalize('NFKC');
    return /^[a-z\d]+$/i.test(plain) ? plain : letter;
  });

/**
 * Two names with the same key look the same. Ignores case, width, alphabet, invisible characters and strokes through
 * letters.
 */
export const nameKey = (name: string) =>
  name
    .normalize('NFKC')
    .replace(/[\p{Default_Ignorable_Code_Point}\p{Cf}]+/gu, '')
    .trim()
    .toLowerCase()
    // Marks that don't form a single character with their letter are only decoration.
    .replace(marked, '$1')
    .replace(ON_SIGNS, letterOn)
    .replace(/[^\0-\x7f]/gu, letter => LOOKS.get(letter) ?? letter);

/** A hyphen or underscore between two digits stays. */
export const removePunctuationFromNameKey = (key: string) =>
  key.replace(/(?![_-])[\p{P}\p{Sm}\p{Sk}\s]|^\p{M}+/gu, '').replace(/(?<!\p{N})[_-]|[_-](?!\p{N})/gu, '') || key;

/** Letters with a hook, tail or stroke, each followed by the letter that it looks like at first sight. */
const HOOKED = [
  ...'ɓbƀbƃbƈcȼcɕcɖdɗdđdƌdȡdɇeƒfɠgǥgħhɦhɧhɨiɟjɉjʝjƙkⱪkɫlɭlƚlłlɬlⱡlȴlǀlɱmŋnɲnɳnƞnȵnɵoøoƥpᵽpɋqʠqɽrɾrɼrɍrʂsȿsʃsƭtʈtŧtƫtȶtʉuʋvⱴvⱳwƴyɏyʐzʑzƶzɀzȥz',
  ...'ⱥaʌaɐaßbꞓcðdɛeəeǝeꞙfꞡgⱨhꞣkꞑnꞥnɔoþpꞧrƨsꞩsⱦtʊuꞹuɣyⱬz',
  ...'ҫcҽeғfқkҝkҟkӄkөoҏpүyұyҳxӽx',
];
const WITHOUT_HOOK = new Map(HOOKED.flatMap((letter, i) => (i % 2 ? [] : [[letter, HOOKED[i + 1]!] as const])));

const IGNORED_SYMBOLS =
  /[\u02b0-\u02ff\u0640\u07f4\u07f5\u07fa\ua788-\ua78f\ufbb2-\ufbc2\p{So}\p{Regional_Indicator}\p{Emoji_Modifier}\p{Extended_Pictographic}]|\s\p{M}+|^-|-$/gu;
const withoutAsides = (key: string) => key.replace(IGNORED_SYMBOLS, '').trim() || key;

/**
 * A name as it looks at first sight: without accents, hooks and emoji, and with letter pairs such as "rn" read as "m".
 */
const atAnEasyGlance = (key: string) =>
  withoutAsides(key)
    .normalize('NFD')
    .replace(/(\p{Script=Latin})\p{M}+/gu, '$1')
    .normalize('NFC')
    .replace(/[^\0-\x7f]/gu, letter => WITHOUT_HOOK.get(letter) ?? letter)
    .replaceAll('rn', 'm')
    .replaceAll('vv', 'w');

/**
 * Maximum number of ambiguous letters that are tried separately. More of them are all replaced together, because the
 * number of combinations grows quickly.
 */
const MAX_TRIED = 4;

/** The keys of all names that look like this one, because a letter can look like a pair of letters (m and rn). */
const passingFor = (key: string) => {
  const parted = (one: string, two: string) => (text: string) => {
    const parts = text.split(one);
    const eachAlone = parts
      .slice(1, 1 + MAX_TRIED)
      .map((_, i) => parts.slice(0, i + 1).join(one) + two + parts.slice(i + 1).join(one));
    return [text, ...eachAlone, parts.join(two)];
  };
  return [atAnEasyGlance(key)].flatMap(parted('m', 'rn')).flatMap(parted('w', 'vv'));
};

/** All variants of a name in which each vertical line is an upper-case I or a lower-case L. */
function drawnWith(name: string, line: RegExp) {
  let drawn = [''];
  let seen = 0;
  for (const letter of name) {
    if (!line.test(letter)) drawn = drawn.map(before => before + letter);
    else if (seen++ < MAX_TRIED) drawn = drawn.flatMap(before => [`${before}l`, `${before}I`]);
    else drawn = drawn.map(before => before + before.match(/[lI]/)![0]);
  }
  return drawn;
}

/**
 * Keys of all names that this one can be confused with: an upper-case I, a lower-case L and a 1 look the same, and so
 * do 0 and O.
 */
export const listConfusableNameKeys = (name: string) => {
  const inLetters = name.replaceAll('0', 'o');
  const lines = [...drawnWith(name, /[Ilıǀ|]/), ...drawnWith(inLetters, /[Ilıǀ|1]/)];
  const keys = [name, ...lines].map(nameKey);
  return [...new Set([...keys, ...keys.flatMap(passingFor)])];
};

const RARE_SIMILAR_ALPHABETS = ['Cherokee', 'Lisu', 'Canadian_Aboriginal'];
const SCRIPTS_ALLOWED_EVERYWHERE = ['Common', 'Inherited', 'Han', 'Hiragana', 'Katakana', 'Hangul', 'Bopomofo'];
const ALPHABETS = [...SHARING, ...RARE_SIMILAR_ALPHABETS].map(script => ({
  own: new RegExp(`[${ofScripts(script)}]`, 'u'),
  others: new RegExp(`[^${ofScripts(script, ...SCRIPTS_ALLOWED_EVERYWHERE)}]|(?!\\d)\\p{Nd}`, 'u'),
}));
const rare = new RegExp(`[${ofScripts(...RARE_SIMILAR_ALPHABETS)}]`, 'u');

/**
 * Mixed alphabets can imitate another name. Words are separated only by spaces; in rare alphabets, the whole name must
 * use one alphabet.
 */
export function hasMixedAlphabets(name: string): boolean {
  const text = name.normalize('NFKC');
  const words = rare.test(text) ? [text.replace(/\s+/g, '')] : text.split(/\s+/);
  return words.some(word => ALPHABETS.some(({ own, others }) => own.test(word) && others.test(word)));
}

const EXTINCT_ALPHABETS = [
  'Coptic',
  'Deseret',
  'Gothic',
  'Old_Italic',
  'Carian',
  'Lycian',
  'Lydian',
  'Phoenician',
  'Runic',
  'Ogham',
  'Old_Permic',
  'Elbasan',
  'Caucasian_Albanian',
  'Vithkuqi',
  'Shavian',
  'Warang_Citi',
  'Linear_A',
  'Linear_B',
  'Cypriot',
];
const dead = new RegExp(`[${ofScripts(...EXTINCT_ALPHABETS)}]`, 'u');
const OLD_LATIN_LETTERS =
  /[\u0195\u01a7\u01a8\u01bc\u01bd\u01bf\u01f6\u01f7\u0222\u0223\u0250\u0252\u025c\u0265\u1efa-\u1efd\u2132\u214e\u2180-\u2188\u2c6d-\u2c70\u2c75\u2c76\ua722-\ua787\ua78d\ua790-\ua7ff]/;
const SMALL_LATIN = /(?=\p{Script=Latin})[\p{Ll}\p{Lo}]/gu;
/** Phonetic letters and small capitals have no upper-case form, and no language uses them in names. */
const isOfNoLanguage = (letter: string) => letter.toUpperCase() === letter && letter !== 'ʔ';

const ALLOWED_SYMBOL =
  '[\\0-\\x7f\\xa1\\xa8\\xab\\xb0\\xb4\\xb7\\xbb-\\xbf\\u2010-\\u2015\\u2018-\\u2027\\u2030-\\u203b\\u2044\\u2150-\\u215f\\u2212\\u2600-\\u2757\\u275b-\\u2767\\u2794-\\u27bf\\u3001-\\u3003\\u3008-\\u3011\\u3014-\\u3020\\u3030\\u30fb\\p{Extended_Pictographic}\\p{Emoji_Component}]';
/**
 * All other symbols can look like a letter or a line, such as box-drawing characters, currencies and geometric symbols.
 */
const strange = new RegExp(`(?!${ALLOWED_SYMBOL}|\\p{Lm}|\\p{M}|\\p{Nd}|\\s)\\p{Script=Common}`, 'u');

/** East Asian strokes and frames, and a few emoji, look like an I or O next to Latin letters. */
const STROKES = '[ㅣᅵㅡㅇᄋㅁᄆ丨亅一〡〇口囗ロ工エ⏸‼⭕⚪]';
const LETTER = `[${ofScripts(...SHARING)}]`;
const amongLetters = new RegExp(`${LETTER}${STROKES}|${STROKES}${LETTER}`, 'u');

export const hasObsoleteLetters = (name: string) => {
  const text = name.normalize('NFKC');
  return (
    [dead, OLD_LATIN_LETTERS, strange, amongLetters].some(one => one.test(text)) ||
    (text.match(SMALL_LATIN) ?? []).some(isOfNoLanguage)
  );
};

/** Check marks and trademark symbols are not allowed in names, because they look like the badge of verified users. */
export const BADGE_LIKE_SYMBOLS_REGEX =
  /[\u00a9\u00ae\u2122\u2705\u2713\u2714\u2611\u221a\u237b\u{1f5f8}\u{1f5f9}\u{1fbb1}]\ufe0f?/gu;

/** Like `atAnEasyGlance`, also with digits and symbols read as the letters that they stand for. */
const atAGlance = (name: string) =>
  atAnEasyGlance(nameKey(name.replaceAll('\\/', 'v')).replace(/[0134578@$!|l∨]/g, sign => GLANCE.get(sign)!));
const GLANCE = new Map(
  [...'0o1i3e4a5s7t8b@a$s!i|ili∨v'].flatMap((sign, i, all) => (i % 2 ? [] : [[sign, all[i + 1]!] as const])),
);

const OFFICIAL_WORDS =
  'veskara renvi verified verificado verifiziert vérifié admin admins administrator administrators moderator moderators moderation support staff official soporte suporte administrador moderador moderación hilfe админ администратор администрация модератор модерация поддержка الدعم الإدارة'
    .split(' ')
    .map(atAGlance);
const HOUSE = ['veskara', 'вескара', 'velmoranuvo'].map(atAGlance);
/** Words that make a name look official, in languages without spaces between words. */
const UNPARTED = [
  '管理员',
  '管理員',
  '管理者',
  '客服',
  'サポート',
  '고객센터',
  '官方',
  '公式',
  '運営',
  '운영자',
  '관리자',
]
  .map(atAGlance)
  .concat(HOUSE);
/** These words look official only next to another official word. */
const BESIDE = ['lumari', 'team', 'help', 'helpdesk', 'mod', 'mods', 'service', 'system'].map(atAGlance);
const NOBODY = ['aguest', 'somebody', 'someone', 'anonymous', 'unknown', 'deleted', 'deleteduser'].map(atAGlance);
/** Names of official departments; a name is reserved only if it consists of nothing else. */
const DESKS =
  'velmora billing refund refunds security notification notifications announcement announcements payments withdrawals noreply mailerdaemon postmaster webmaster sysadmin sysop developer developers ceo founder operator livechat livehelp newlogin newdevice newmessage newmessages identitycheck idcheck agecheck creatorteam creatorsteam devteam appteam seguridad facturación servicioalcliente atenciónalcliente kundendienst kundenservice sicherheit rechnungsstelle sécurité facturation serviceclient безопасность'
    .split(' ')
    .map(atAGlance);
/** Words used by official services. One alone is allowed as a name ("Trust", "Reset"), but not two together. */
const BUSINESS =
  'abuse account accounts age agent alert alerts appeals authentication automated automatic bonus bot care center centre claims closed code community compliance confirmation content copyright credit credits customer customers client clients cuenta data delete deleted deletion department dept desk device devices division dmca editorial email failed featured feedback finance fraud free gift gifts helper identity important inbox konto legal log login mail maintenance manager member members message messages moderate notice office officer partner partners passwort password passwords payment payout payouts policy premium press privacy prize prizes protection recovery report reports representative reset review reviews reward rewards safety server sign signin signup subscription success suspended suspension tech technical trust update updates urgent user users verification verify wallet warning winner'
    .split(' ')
    .map(atAGlance);
const IGNORED_SHORT_WORDS = '(?:and|the|of|for|your|our|in|on|y|und|de|al|n)*';
const anyOf = (...words: string[][]) => `(?:${words.flat().join('|')})`;
const title = anyOf(OFFICIAL_WORDS, BESIDE, NOBODY, DESKS);
const isTitle = new RegExp(
  `^(?:the|your|our)*(?:${title}|${anyOf(BUSINESS)}${IGNORED_SHORT_WORDS}${anyOf(BUSINESS, [title])})(?:${IGNORED_SHORT_WORDS}${anyOf(BUSINESS, [title])})*$`,
);

/** After punctuation, these words look like the application's label for an author. */
const BYLINE = /[^\p{L}\p{M}\p{N}\s]\s*(?:author|creator|autor|autora|creador|creadora|auteur)[^\p{L}\p{N}]*$/iu;

export const containsApplicationName = (title: string) => {
  const letters = atAGlance(title).replace(/[^\p{L}\p{N}]+/gu, '');
  return HOUSE.some(name => letters.includes(name));
};

/** These official words are allowed next to others in a title, because songs often have them. */
const OF_MUSIC = ['official', 'verified'].map(atAGlance);
const AT_ITS_DOORS = OFFICIAL_WORDS.filter(word => !OF_MUSIC.includes(word));
const isUnparted = new RegExp(`^${anyOf(UNPARTED)}+$`);
const isHeading = new RegExp(`^(?:${anyOf(NOBODY, BESIDE, OF_MUSIC)})+$`);

/**
 * Whether a title looks official: it is a department ("Support team") or a message from one ("Admin: your account
 * closes tonight"). Other titles may contain such words ("Support Me").
 */
export const isOfficialLookingTitle = (title: string) => {
  const wordsIn = (text: string) => text.split(/[^\p{L}\p{N}]+/u).filter(Boolean);
  const letters = atAGlance(title);
  const words = wordsIn(letters);
  const [head = ''] = letters.split(/[^\p{L}\p{N}\s&'’_]+/u).filter(part => wordsIn(part).length);
  const [match, before] = [words.join(''), wordsIn(head).join('')];
  if (isUnparted.test(before)) return true;
  if (before !== match && isTitle.test(before) && !isHeading.test(before)) return true;
  return isTitle.test(match) && words.some(word => AT_ITS_DOORS.includes(word));
};

/**
 * Whether a name looks official, or like a name that the application shows for unknown users. Numbers after the name
 * are ignored.
 */
export const isOfficialLookingName = (name: string): boolean =>
  BYLINE.test(name.normalize('NFKC')) ||
  [name, name.replace(/\p{N}+(?!\p{L})/gu, '')].some(one => {
    const words = atAGlance(one).split(/[^\p{L}\p{N}]+/u);
    const joined = words.join('');
    return (
      words.some(word => OFFICIAL_WORDS.includes(word)) ||
      UNPARTED.some(word => joined.includes(word)) ||
      isTitle.test(joined)
    );
  });
