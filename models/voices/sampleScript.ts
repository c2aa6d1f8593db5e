/*
 * Chooses a short text that a voice can speak as a sample of itself. The language is decided
 * first: a voice whose first language has its own text gets that one, whatever its description
 * says. Otherwise the words that describe the voice select a row of English lines, then the age
 * group does, and a general line is the last resort. Where several lines fit, one is drawn at
 * random, so repeated calls can return different texts.
 */
import { table } from '../../kit/table';

interface Asked {
  name?: string;
  description?: string;
  voiceDescription?: string;
  gender?: string;
  ageGroup?: string;
  supportedLanguageCodes?: string[];
}

/** The first row that matches is used. */
const LINES: readonly [RegExp, ...string[]][] = [
  [
    /\b(?:pirate|sailor|captain|ship|sea|seafar\w*)\b/i,
    'The wind has turned, and so has our luck. Raise the sails, and somebody hide the map.',
    'I have crossed this water forty times. It has never once said thank you.',
  ],
  [
    /\b(?:robot|android|machine|computer|artificial|metallic)\b/i,
    'Good evening. I have counted the stairs, the windows and your excuses. Please sit down.',
    'I do not sleep. I have read every book in this house instead, and some of them twice.',
  ],
  [
    /\b(?:witch|wizard|sorcer\w+|magic\w*|spell|fairy|elf|elven|mage)\b/i,
    'Every spell has a price, my dear. This one only wants your second favourite memory.',
    'Do not touch the blue bottle. The last one who did still lives in it.',
  ],
  [
    /\b(?:king|queen|prince(?:ss)?|lord|noble|royal|emperor|empress)\b/i,
    'You may rise. Tell me what you saw at the border, and leave out the part where you ran.',
    'A crown is heavier than it looks. Most people only find out when they cannot put it down.',
  ],
  [
    /\b(?:detective|noir|inspector|police|spy|agent)\b/i,
    'The door was locked, the lamp was warm, and nobody had asked me in. So I went in.',
    'Three people knew about the letter. One is dead, and one of you is lying.',
  ],
  [
    /\b(?:ghost|horror|haunted|creepy|eerie|sinister|villain|vampire|demon|evil|menacing)\b/i,
    'You closed the door behind you. That was kind. It does not open from this side.',
    'I have waited a long time for company. Please, take off your coat. You will not need it.',
  ],
  [
    /\b(?:child|kid|little (?:girl|boy)|playful|cheerful|bubbly|excited|energetic)\b/i,
    'Wait, wait, wait! I found it! It was under the bed, and it has eyes, and can we keep it?',
    'I can hold my breath for a whole minute. Do you want to see? Count, but not too fast!',
  ],
  [
    /\b(?:grand(?:mother|father|ma|pa)|elderly|old|aged|kindly|wise)\b/i,
    'Sit by the fire, and I will tell you how this village lost its bell, and who has it now.',
    'When I was your age there was no bridge here. We had to want to cross the river.',
  ],
  [
    /\b(?:narrat\w+|story ?tell\w+|audiobook|warm|calm|soothing|gentle|soft\w*)\b/i,
    'It was the last evening of summer. The lake lay still, and for once nobody was in a hurry.',
    'Some stories begin with a knock at the door. This one begins with nobody there.',
  ],
  [
    /\b(?:soldier|knight|warrior|commander|general|gruff|gravel\w*|booming)\b/i,
    'We hold this gate until morning. After that you may all tell me how tired you are.',
    'I have one good eye, one good arm, and no patience. Begin with the bad news.',
  ],
];

/**
 * Used only if no row of `LINES` matches. The values are lists, even with a single line, because
 * they are spread in the same way as the rows.
 */
const BY_AGE: Record<string, string[]> = table({
  young: ['Nobody told me it was a secret! I only told four people, and two of them were asleep.'],
  'young-adult': ['I missed the last train, so I walked. That is how I found the house with no windows.'],
  'middle-age': ['I have moved house eleven times. There is always one box that I never open.'],
  senior: ['I kept every letter you wrote. I even read some of them, when my glasses let me.'],
});
/**
 * This must stay an array: a plain string would be spread into single characters, and the sample
 * would be one letter.
 */
const ANYBODY = ['The old lighthouse had been dark for years. Tonight, somebody lit it again.'];

/**
 * English has no entry here, which is what leads English voices on to the lines above.
 */
const SAMPLES_IN_OTHER_LANGUAGES: Record<string, string> = table({
  zh: '这座老灯塔已经黑了许多年。今晚，有人又把它点亮了，海面上的船都停了下来，静静地看着。',
  ja: '古い灯台は何年も暗いままだった。今夜、だれかがもう一度あかりをつけた。海の船はみな足を止めた。',
  ko: '낡은 등대는 몇 년 동안 어두웠다. 오늘 밤, 누군가 다시 불을 켰다. 바다의 배들이 모두 멈춰 섰다.',
  es: 'El viejo faro llevaba años a oscuras. Esta noche, alguien lo ha vuelto a encender.',
  fr: 'Le vieux phare était éteint depuis des années. Ce soir, quelqu’un l’a rallumé.',
  de: 'Der alte Leuchtturm war seit Jahren dunkel. Heute Nacht hat ihn jemand wieder angezündet.',
  it: 'Il vecchio faro era spento da anni. Stanotte qualcuno lo ha riacceso.',
  pt: 'O velho farol estava apagado havia anos. Esta noite, alguém voltou a acendê-lo.',
  ru: 'Старый маяк много лет стоял тёмным. Сегодня ночью кто-то снова зажёг его.',
  ar: 'ظلّت المنارة القديمة مظلمة سنوات طويلة. وفي هذه الليلة أشعلها أحدهم من جديد.',
  tr: 'Eski deniz feneri yıllardır karanlıktı. Bu gece biri onu yeniden yaktı.',
  th: 'ประภาคารเก่าแห่งนี้มืดมานานหลายปี แต่คืนนี้มีใครบางคนจุดไฟขึ้นมาอีกครั้ง',
  id: 'Mercusuar tua itu sudah gelap selama bertahun-tahun. Malam ini, seseorang menyalakannya lagi.',
  ms: 'Rumah api lama itu sudah gelap bertahun-tahun. Malam ini, seseorang menyalakannya semula.',
});

export function writeVoiceSampleText({
  name = '',
  description = '',
  voiceDescription = '',
  ageGroup = '',
  ...asked
}: Asked) {
  // Only the first code counts: `['fr', 'en']` gives the French text, but `['en', 'fr']` gives an
  // English line.
  const elsewhere = SAMPLES_IN_OTHER_LANGUAGES[asked.supportedLanguageCodes?.[0] ?? ''];
  if (elsewhere) return elsewhere;
  // The spaces keep the last word of one field apart from the first word of the next, as the
  // patterns look for whole words. The order of the fields has no influence, because the order of
  // the rows decides: "a gentle old pirate" gets a pirate line, although two later rows match too.
  const text = `${voiceDescription} ${description} ${name}`;
  // The first element, a pattern, is dropped. `null` takes its place in the fallback; without it,
  // the only line would be dropped. The patterns must not get the flag `g`, because `test` would
  // then remember its position between calls and miss matches.
  const [, ...fitting] = LINES.find(([words]) => words.test(text)) ?? [null, ...(BY_AGE[ageGroup] ?? ANYBODY)];
  // `Math.random()` stays below 1, so the index stays within the list: with two lines, 0.7 gives
  // 1. The `!` relies on at least one line in each row, which the type of `LINES` doesn't enforce.
  return fitting[Math.floor(Math.random() * fitting.length)]!;
}
