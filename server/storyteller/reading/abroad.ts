/*
 * Guesses what a message in German, Spanish or Japanese does from tell-tale words, without taking
 * the sentence apart. Each language has rows of a moment and a pattern, which are rewritten once
 * at load so that accented letters count as letters. A lookup tries the rows from the top and the
 * first match wins, so the order of rows carries meaning: "ich gehe nach hause" fits both 'leave'
 * and 'go', and is 'leave' because that row stands higher. A message that fits no row is 'speech',
 * while a language without rows gives undefined.
 */
import type { Moment } from '../../world/story';

/** What is said and done in languages whose sentences are not taken apart: by the words that give it away. */
const signs: Record<string, [Moment, RegExp][]> = {
  de: [
    ['greet', /^(?:hallo|hi|hey|guten (?:tag|morgen|abend)|moin|servus|grüß)/],
    ['bye', /^(?:tschüss|auf wiedersehen|ciao|gute nacht|bis (?:bald|morgen))/],
    ['thank', /\b(?:danke|vielen dank)\b/],
    ['sorry', /\b(?:entschuldig\w*|tut mir leid|verzeih\w*|sorry)\b/],
    ['insult', /\b(?:idiot|blöd\w*|dumm\w*|halt die klappe|halt's maul|scheiß\w*|arsch\w*)\b/],
    ['bored', /\b(?:langweilig|egal|weiter|na und)\b[.! ]*$/],
    [
      'confused',
      /^(?:was|hä|wie bitte|hilfe)[?!. ]*$|\b(?:verstehe (?:ich )?nicht|was (?:soll|kann) ich (?:tun|machen))\b/,
    ],
    ['question', /\?\s*$|^(?:wer|was|wo|wann|warum|wieso|wie|welche\w*|kann|kannst|können|hast|haben|bist|sind|ist)\b/],
    ['refuse', /^(?:nein|nee|niemals|nie|ich (?:will|werde|kann|mag) (?:das )?nicht)\b/],
    ['agree', /^(?:ja|gut|klar|okay|ok|einverstanden|gern|na gut|natürlich)\b/],
    ['leave', /\b(?:gehe? (?:nach hause|weg|fort|heim)|haue ab|verlasse)\b/],
    ['look', /\b(?:schaue?|sehe|blicke|untersuche|betrachte|lese)\b/],
    ['take', /\b(?:nehme|greife|hebe|packe|hole)\b/],
    ['give', /\b(?:gebe|reiche|schenke|zeige)\b/],
    ['open', /\b(?:öffne|mache .{0,60} auf|schließe .{0,60} auf|klopfe)\b/],
    ['fight', /\b(?:schlage|trete|töte|greife .{0,60} an|schieße|ohrfeige)\b/],
    ['embrace', /\b(?:umarme|küsse|halte (?:seine|ihre) hand)\b/],
    ['wait', /\b(?:warte|schweige|sage nichts)\b/],
    ['go', /\b(?:gehe|laufe|renne|folge|betrete|steige)\b/],
  ],
  es: [
    ['greet', /^¡?(?:hola|buenas|buenos días|qué tal)/],
    ['bye', /^¡?(?:adiós|adios|hasta (?:luego|mañana)|chao)/],
    ['thank', /\bgracias\b/],
    ['sorry', /\b(?:perdón|perdona|perdone|lo siento|disculp\w+)\b/],
    ['insult', /\b(?:idiota|tont[oa]|imbécil|estúpid[oa]|cállate|mierda|gilipollas)\b/],
    ['bored', /\b(?:aburrid[oa]|qué más da|me da igual|sigue|y qué)\b[.! ]*$/],
    ['confused', /^¿?(?:qué|cómo|eh|ayuda)[?!. ]*$|\bno (?:lo )?entiendo\b|\bqué (?:hago|puedo hacer)\b/],
    ['question', /\?\s*$|^¿/],
    ['refuse', /^(?:no|nunca|jamás|ni hablar)\b/],
    ['agree', /^(?:sí|si|vale|claro|bueno|de acuerdo|está bien|por supuesto)\b/],
    ['leave', /\b(?:me voy|me marcho|vuelvo a casa|huyo)\b/],
    ['look', /\b(?:miro|observo|examino|busco|leo)\b/],
    ['take', /\b(?:tomo|cojo|agarro|recojo|levanto)\b/],
    ['give', /\b(?:doy|ofrezco|enseño|entrego)\b/],
    ['open', /\b(?:abro|llamo a la puerta|empujo)\b/],
    ['fight', /\b(?:golpeo|pego|mato|ataco|disparo|pateo)\b/],
    ['embrace', /\b(?:abrazo|beso|le doy la mano)\b/],
    ['wait', /\b(?:espero|me callo|no digo nada)\b/],
    ['go', /\b(?:voy|camino|corro|sigo|entro|subo|bajo)\b/],
  ],
  ja: [
    ['greet', /^(?:こんにちは|こんばんは|おはよう|はじめまして|やあ)/],
    ['bye', /さようなら|さよなら|じゃあね|おやすみ/],
    ['thank', /ありがと|感謝/],
    ['sorry', /ごめん|すみません|申し訳/],
    ['insult', /ばか|バカ|馬鹿|うるさい|だまれ|黙れ/],
    ['bored', /つまらない|どうでもいい|^次/],
    ['confused', /^(?:え|は|何|なに)[？?。]*$|わからない|分からない|どうすれば/],
    ['question', /[？?]\s*$|ですか|ますか|何|なぜ|だれ|誰|どこ|いつ/],
    ['refuse', /^(?:いいえ|いや|だめ|無理)|しない|したくない/],
    ['agree', /^(?:はい|うん|ええ|いいよ|もちろん|わかった|分かった)/],
    ['leave', /帰る|帰ります|出ていく|逃げ/],
    ['look', /見る|見ます|見回|調べ|読む|読み/],
    ['take', /取る|取り|拾う|拾い|持つ|持ち/],
    ['give', /あげる|渡す|渡し|見せ/],
    ['open', /開ける|開け|ノック/],
    ['fight', /殴|蹴|殺|たたく|叩/],
    ['embrace', /抱きし|キス|手を(?:にぎ|つな)/],
    ['wait', /待つ|待ち|黙って/],
    ['go', /行く|行き|歩|走|ついて/],
  ],
};

/** To a pattern, "ö" and "é" are no letters by themselves: here they are. */
const edge = String.raw`(?:(?<!\p{L})(?=\p{L})|(?<=\p{L})(?!\p{L}))`;
/**
 * Plain `\b` sees no boundary between a space and "ö", so "ich öffne die tür" would miss the
 * 'open' row; the replacement looks for a change between letter and non-letter instead. `\p{L}`
 * needs the 'u' flag, which also makes a needless escape in a row a syntax error at load. Flags of
 * the row itself are dropped, an "i" included, so rows are written in small letters and expect
 * text in small letters.
 */
const spelled = ({ source }: RegExp) =>
  new RegExp(source.replaceAll(String.raw`\b`, edge).replaceAll(String.raw`\w`, String.raw`\p{L}`), 'u');
/**
 * The patterns carry no 'g' flag, so `test` remembers no position and the same objects can serve
 * message after message. Rows keep their order here, which the lookup relies on.
 */
const patterns = new Map(
  Object.entries(signs).map(([language, rows]) => [
    language,
    rows.map(([moment, words]) => [moment, spelled(words)] as const),
  ]),
);

/** Undefined for a language that is read word by word, or not at all. */
export const momentAbroad = (language: string, text: string): Moment | undefined =>
  patterns.has(language) ? (patterns.get(language)!.find(([, words]) => words.test(text))?.[0] ?? 'speech') : undefined;
