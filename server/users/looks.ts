/** Letters in small, each followed by the Latin one that it passes for in large or in small. */
const ALIKE = [
  // Latin itself: small capitals, letters of phonetics, a dotless i.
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

/** Latin letters in dark circles and squares, which are signs to everything that compares texts. */
const ON_SIGNS = /[\u{1f150}-\u{1f169}\u{1f170}-\u{1f189}]/gu;
const letterOn = (sign: string) => String.fromCharCode(97 + ((sign.codePointAt(0)! - 0x1f150) % 32));

const ofScripts = (...scripts: string[]) => scripts.map(script => `\\p{Script=${script}}`).join('');

/** Alphabets that share letters to the eye. What other marks they write has letters of its own. */
const SHARING = ['Latin', 'Cyrillic', 'Greek', 'Armenian'];
const marked = new RegExp(`([${ofScripts(...SHARING)}])\\p{M}+`, 'gu');

/** Letters that are only drawn in another way, as in mathematics, in a circle or for a wide line, are written as all others. */
export const withPlainLetters = (name: string) =>
  name.replace(/(?!\p{Extended_Pictographic})[^\0-\x7f]/gu, letter => {
    const plain = letter.normalize('NFKC');
    return /^[a-z\d]+$/i.test(plain) ? plain : letter;
  });

/**
 * Names that look the same are the same name: letters of another size or width, or of another alphabet, unseen signs, a
 * second dot on an i, a line through a letter.
 */
export const nameKey = (name: string) =>
  name
    .normalize('NFKC')
    .replace(/[\p{Default_Ignorable_Code_Point}\p{Cf}]+/gu, '')
    .trim()
    .toLowerCase()
    // What has no letter of its own is a line through it or below.
    .replace(marked, '$1')
    .replace(ON_SIGNS, letterOn)
    .replace(/[^\0-\x7f]/gu, letter => LOOKS.get(letter) ?? letter);

/** Nobody tells two names apart by a space or a sign, but for a line between two numbers. */
export const bareKey = (key: string) =>
  key.replace(/(?![_-])[\p{P}\p{Sm}\p{Sk}\s]|^\p{M}+/gu, '').replace(/(?<!\p{N})[_-]|[_-](?!\p{N})/gu, '') || key;

/** Letters with a hook, a tail or a line, each followed by the one that it is to whoever reads quickly. */
const HOOKED = [
  ...'ɓbƀbƃbƈcȼcɕcɖdɗdđdƌdȡdɇeƒfɠgǥgħhɦhɧhɨiɟjɉjʝjƙkⱪkɫlɭlƚlłlɬlⱡlȴlǀlɱmŋnɲnɳnƞnȵnɵoøoƥpᵽpɋqʠqɽrɾrɼrɍrʂsȿsʃsƭtʈtŧtƫtȶtʉuʋvⱴvⱳwƴyɏyʐzʑzƶzɀzȥz',
  ...'ⱥaʌaɐaßbꞓcðdɛeəeǝeꞙfꞡgⱨhꞣkꞑnꞥnɔoþpꞧrƨsꞩsⱦtʊuꞹuɣyⱬz',
  ...'ҫcҽeғfқkҝkҟkӄkөoҏpүyұyҳxӽx',
];
const WITHOUT_HOOK = new Map(HOOKED.flatMap((letter, i) => (i % 2 ? [] : [[letter, HOOKED[i + 1]!] as const])));

/** Small signs that are written beside letters, and pictures: behind somebody's name they make no other. */
const ASIDE =
  /[\u02b0-\u02ff\u0640\u07f4\u07f5\u07fa\ua788-\ua78f\ufbb2-\ufbc2\p{So}\p{Regional_Indicator}\p{Emoji_Modifier}\p{Extended_Pictographic}]|\s\p{M}+|^-|-$/gu;
const withoutAsides = (key: string) => key.replace(ASIDE, '').trim() || key;

/** Without accents, hooks and signs beside it, and with letters that run together read as the one that they make. */
const atAnEasyGlance = (key: string) =>
  withoutAsides(key)
    .normalize('NFD')
    .replace(/(\p{Script=Latin})\p{M}+/gu, '$1')
    .normalize('NFC')
    .replace(/[^\0-\x7f]/gu, letter => WITHOUT_HOOK.get(letter) ?? letter)
    .replaceAll('rn', 'm')
    .replaceAll('vv', 'w');

/** So many letters or lines in a name are tried each by itself, and the others all alike: anybody can ask for any name. */
const MAX_TRIED = 4;

/** All that look so: any such letter, or each, may be two that run together in somebody's name. */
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

/** A name with each of its lines as a large I and as a small L. */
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

/** A large I, a small L and a 1 are one line to the eye, and a 0 is an O: the keys of the names that this one passes for. */
export const keysByLines = (name: string) => {
  const inLetters = name.replaceAll('0', 'o');
  const lines = [...drawnWith(name, /[Ilıǀ|]/), ...drawnWith(inLetters, /[Ilıǀ|1]/)];
  const keys = [name, ...lines].map(nameKey);
  return [...new Set([...keys, ...keys.flatMap(passingFor)])];
};

/** Alphabets with such letters that few can tell from Latin. */
const RARE = ['Cherokee', 'Lisu', 'Canadian_Aboriginal'];
/** What stands in words of any alphabet: signs, and what people in East Asia write beside it. */
const ANYWHERE = ['Common', 'Inherited', 'Han', 'Hiragana', 'Katakana', 'Hangul', 'Bopomofo'];
const ALPHABETS = [...SHARING, ...RARE].map(script => ({
  own: new RegExp(`[${ofScripts(script)}]`, 'u'),
  others: new RegExp(`[^${ofScripts(script, ...ANYWHERE)}]|(?!\\d)\\p{Nd}`, 'u'),
}));
const rare = new RegExp(`[${ofScripts(...RARE)}]`, 'u');

/**
 * Whether a word has letters or digits of another alphabet, so that it passes for another. Only a space ends a word. A name
 * in a rare alphabet has no words in others.
 */
export function isMixed(name: string): boolean {
  const text = name.normalize('NFKC');
  const words = rare.test(text) ? [text.replace(/\s+/g, '')] : text.split(/\s+/);
  return words.some(word => ALPHABETS.some(({ own, others }) => own.test(word) && others.test(word)));
}

/** Alphabets that nobody writes a name in any more, but whose letters look like those of others. */
const DEAD = [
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
const dead = new RegExp(`[${ofScripts(...DEAD)}]`, 'u');
/** Latin letters of old manuscripts and spellings. */
const OLD =
  /[\u0195\u01a7\u01a8\u01bc\u01bd\u01bf\u01f6\u01f7\u0222\u0223\u0250\u0252\u025c\u0265\u1efa-\u1efd\u2132\u214e\u2180-\u2188\u2c6d-\u2c70\u2c75\u2c76\ua722-\ua787\ua78d\ua790-\ua7ff]/;
/** Capitals aside: of a letter that is never one, these are all that there is. */
const SMALL_LATIN = /(?=\p{Script=Latin})[\p{Ll}\p{Lo}]/gu;
/** Those of phonetics, and small ones that are drawn as capitals, have no capital: no language writes names in them. */
const isOfNoLanguage = (letter: string) => letter.toUpperCase() === letter && letter !== 'ʔ';

/** What people set beside a name: the signs of their keyboard, quotes, stars, hearts and pictures. */
const SIGN =
  '[\\0-\\x7f\\xa1\\xa8\\xab\\xb0\\xb4\\xb7\\xbb-\\xbf\\u2010-\\u2015\\u2018-\\u2027\\u2030-\\u203b\\u2044\\u2150-\\u215f\\u2212\\u2600-\\u2757\\u275b-\\u2767\\u2794-\\u27bf\\u3001-\\u3003\\u3008-\\u3011\\u3014-\\u3020\\u3030\\u30fb\\p{Extended_Pictographic}\\p{Emoji_Component}]';
/** Any other is drawn as a letter or a line where one can't tell: a wall, a currency, a sign of geometry. */
const strange = new RegExp(`(?!${SIGN}|\\p{Lm}|\\p{M}|\\p{Nd}|\\s)\\p{Script=Common}`, 'u');

/** Strokes and frames of East Asia, and a few pictures, are a line, an I or an O where a letter of ours stands beside them. */
const STROKES = '[ㅣᅵㅡㅇᄋㅁᄆ丨亅一〡〇口囗ロ工エ⏸‼⭕⚪]';
const LETTER = `[${ofScripts(...SHARING)}]`;
const amongLetters = new RegExp(`${LETTER}${STROKES}|${STROKES}${LETTER}`, 'u');

export const isDead = (name: string) => {
  const text = name.normalize('NFKC');
  return (
    [dead, OLD, strange, amongLetters].some(one => one.test(text)) ||
    (text.match(SMALL_LATIN) ?? []).some(isOfNoLanguage)
  );
};

/** Ticks stand behind a name only where the house has put them: they are the badge of those whom it knows. So do marks of trade. */
export const TICKS = /[\u00a9\u00ae\u2122\u2705\u2713\u2714\u2611\u221a\u237b\u{1f5f8}\u{1f5f9}\u{1fbb1}]\ufe0f?/gu;

/** The same with the digits and signs that stand for letters, and without accents: what somebody reads at a glance. */
const atAGlance = (name: string) =>
  atAnEasyGlance(nameKey(name.replaceAll('\\/', 'v')).replace(/[0134578@$!|l∨]/g, sign => GLANCE.get(sign)!));
const GLANCE = new Map(
  [...'0o1i3e4a5s7t8b@a$s!i|ili∨v'].flatMap((sign, i, all) => (i % 2 ? [] : [[sign, all[i + 1]!] as const])),
);

/** Who speaks for the house, in any name that has one of these words. */
const OFFICES =
  'veskara renvi verified verificado verifiziert vérifié admin admins administrator administrators moderator moderators moderation support staff official soporte suporte administrador moderador moderación hilfe админ администратор администрация модератор модерация поддержка الدعم الإدارة'
    .split(' ')
    .map(atAGlance);
const HOUSE = ['veskara', 'вескара', 'velmoranuvo'].map(atAGlance);
/** The same where words are not parted. */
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
/** What stands beside an office, and what the house says where it names nobody. */
const BESIDE = ['lumari', 'team', 'help', 'helpdesk', 'mod', 'mods', 'service', 'system'].map(atAGlance);
const NOBODY = ['aguest', 'somebody', 'someone', 'anonymous', 'unknown', 'deleted', 'deleteduser'].map(atAGlance);
/** What a service signs with: a name that says only this. */
const DESKS =
  'velmora billing refund refunds security notification notifications announcement announcements payments withdrawals noreply mailerdaemon postmaster webmaster sysadmin sysop developer developers ceo founder operator livechat livehelp newlogin newdevice newmessage newmessages identitycheck idcheck agecheck creatorteam creatorsteam devteam appteam seguridad facturación servicioalcliente atenciónalcliente kundendienst kundenservice sicherheit rechnungsstelle sécurité facturation serviceclient безопасность'
    .split(' ')
    .map(atAGlance);
/** What a service is busy with. One of these is anybody's name ("Trust", "Reset"), two of them are a desk or its letter. */
const BUSINESS =
  'abuse account accounts age agent alert alerts appeals authentication automated automatic bonus bot care center centre claims closed code community compliance confirmation content copyright credit credits customer customers client clients cuenta data delete deleted deletion department dept desk device devices division dmca editorial email failed featured feedback finance fraud free gift gifts helper identity important inbox konto legal log login mail maintenance manager member members message messages moderate notice office officer partner partners passwort password passwords payment payout payouts policy premium press privacy prize prizes protection recovery report reports representative reset review reviews reward rewards safety server sign signin signup subscription success suspended suspension tech technical trust update updates urgent user users verification verify wallet warning winner'
    .split(' ')
    .map(atAGlance);
/** Small words between them say nothing. */
const BETWEEN = '(?:and|the|of|for|your|our|in|on|y|und|de|al|n)*';
const anyOf = (...words: string[][]) => `(?:${words.flat().join('|')})`;
const title = anyOf(OFFICES, BESIDE, NOBODY, DESKS);
const isTitle = new RegExp(
  `^(?:the|your|our)*(?:${title}|${anyOf(BUSINESS)}${BETWEEN}${anyOf(BUSINESS, [title])})(?:${BETWEEN}${anyOf(BUSINESS, [title])})*$`,
);

/** Behind a sign these look like what a page says of whoever wrote a story. */
const BYLINE = /[^\p{L}\p{M}\p{N}\s]\s*(?:author|creator|autor|autora|creador|creadora|auteur)[^\p{L}\p{N}]*$/iu;

/** Whether a title speaks of the house by its name, as only the house does. */
export const namesTheHouse = (title: string) => {
  const letters = atAGlance(title).replace(/[^\p{L}\p{N}]+/gu, '');
  return HOUSE.some(name => letters.includes(name));
};

/** Songs have that behind their title, and some before it. */
const OF_MUSIC = ['official', 'verified'].map(atAGlance);
const AT_ITS_DOORS = OFFICES.filter(word => !OF_MUSIC.includes(word));
const isUnparted = new RegExp(`^${anyOf(UNPARTED)}+$`);
const isHeading = new RegExp(`^(?:${anyOf(NOBODY, BESIDE, OF_MUSIC)})+$`);

/**
 * Whether a title speaks as the house does: it is an office ("Support team"), or what an office has to say ("Admin: your
 * account closes tonight"). Words of an office within a title are anybody's ("Support Me").
 */
export const speaksForTheHouse = (title: string) => {
  const wordsIn = (text: string) => text.split(/[^\p{L}\p{N}]+/u).filter(Boolean);
  const letters = atAGlance(title);
  const words = wordsIn(letters);
  const [head = ''] = letters.split(/[^\p{L}\p{N}\s&'’_]+/u).filter(part => wordsIn(part).length);
  const [whole, before] = [words.join(''), wordsIn(head).join('')];
  if (isUnparted.test(before)) return true;
  if (before !== whole && isTitle.test(before) && !isHeading.test(before)) return true;
  return isTitle.test(whole) && words.some(word => AT_ITS_DOORS.includes(word));
};

/** Whether a name passes for the house, or for what it calls those whom it does not name. A number behind it hides nothing. */
export const isOfTheHouse = (name: string): boolean =>
  BYLINE.test(name.normalize('NFKC')) ||
  [name, name.replace(/\p{N}+(?!\p{L})/gu, '')].some(one => {
    const words = atAGlance(one).split(/[^\p{L}\p{N}]+/u);
    const joined = words.join('');
    return (
      words.some(word => OFFICES.includes(word)) || UNPARTED.some(word => joined.includes(word)) || isTitle.test(joined)
    );
  });
