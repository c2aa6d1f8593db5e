/*
 * Translates wishes for films into English with a table of phrases, and leaves the remaining words
 * to the reader for pictures. The table is turned into search patterns once, when the module
 * loads, with the longest phrases first. A wish is split at its quotations; in the parts outside
 * them each known phrase becomes a numbered mark, the reader then works on what is left, and at
 * last the marks are exchanged for their English. The marks keep the two steps from translating
 * each other's results.
 */
import { literally } from '@/helpers/text/literally';
import { inEnglish as read } from '../drawing/abroad';

/**
 * What people say of films in other languages, beside the words that pictures have as well: English, German, Spanish,
 * French and Japanese. Where several mean the same they stand apart by commas; "~" is whatever stands between two parts.
 */
const ROWS = `
camera|kamera|cámara|caméra|カメラ
follows him|folgt ihm,folgt ihr,folgt ihnen,fährt mit,begleitet ihn,begleitet sie|lo sigue,la sigue,le sigue,los sigue|le suit,la suit,les suit|が追う,が追いかける
slow motion|zeitlupe,in zeitlupe|cámara lenta,en cámara lenta,a cámara lenta|au ralenti,ralenti|スローモーション,スローモーションで
timelapse of|zeitraffer von,zeitraffer,im zeitraffer|time-lapse de,cámara rápida|accéléré|タイムラプス
close-up of|nahaufnahme von,nahaufnahme,großaufnahme|primer plano de,primer plano|gros plan sur,gros plan de,gros plan|クローズアップ
aerial shot of|luftaufnahme von,luftaufnahme,drohnenaufnahme von|vista aérea de,toma aérea de,plano aéreo de|vue aérienne de,vue aérienne d',plan aérien de|空撮
drone flight over|drohnenflug über,kameraflug über|vuelo de dron sobre,dron sobre|vol de drone au-dessus,drone au-dessus|
from above|von oben,aus der vogelperspektive|desde arriba,a vista de pájaro|vu du ciel,vue du ciel,vu d'en haut,d'en haut|上から
from behind|von hinten|desde atrás,de espaldas|de dos|後ろから
zooms in|zoomt heran,zoomt rein,zoomt langsam heran|se acerca,hace zoom|zoome,se rapproche|がズームする
zooms out|zoomt heraus,zoomt raus,fährt zurück|se aleja|recule,s'éloigne|
loop|endlosschleife,dauerschleife,schleife|en bucle,bucle|en boucle,boucle|ループ
trailer|filmtrailer|tráiler|bande-annonce|予告編
hatches out of|schlüpft aus|eclosiona de,sale del huevo|éclot de,sort de l'œuf|が孵化する
sneezes|niest|estornuda|éternue|くしゃみをする
crosses|überquert,durchquert|cruza,atraviesa|traverse|を渡る
turns around|dreht sich um,dreht sich langsam um|se da la vuelta,se gira,se voltea,se vuelve|se retourne,se tourne|振り向く,振り返る
turns into|verwandelt sich in|se convierte en,se transforma en|se transforme en,se change en|に変わる
lets go of|lässt~los|suelta|lâche|を放す,を離す
knocks over|wirft~um,stößt~um|tira al suelo,vuelca,derriba|renverse|を倒す
jumps onto|springt auf|salta sobre,salta a,se sube a|saute sur|に飛び乗る
jumps over|springt über|salta por encima de|saute par-dessus|を飛び越える
rises into|steigt in|sube al,sube a la,asciende al|monte dans,monte au,s'envole dans|に昇る
flies away|fliegt weg,fliegt davon|se va volando|s'envole|飛んでいく
runs away|rennt weg,läuft weg|huye,sale corriendo|s'enfuit|逃げる
falls asleep|schläft ein|se duerme,se queda dormido,se queda dormida|s'endort|眠りに落ちる
wakes up|wacht auf|se despierta,despierta|se réveille|目を覚ます
stands up|steht auf|se levanta,se pone de pie|se lève|立ち上がる
sits down|setzt sich|se sienta|s'assoit,s'assied|座る
falls|fällt,stürzt|cae,se cae|tombe|落ちる
sinks|sinkt,geht unter|se hunde|coule|沈む
lands|landet|aterriza|atterrit|着陸する
takes off|hebt ab|despega|décolle|離陸する
explodes|explodiert|explota,estalla|explose|爆発する
burns|brennt|arde,se quema|brûle|燃える,燃えている
glows|leuchtet,glüht|brilla|brille|光る,輝く
lights|zündet~an,entzündet|enciende|allume|に火をつける
blows out|bläst~aus,pustet~aus|sopla,apaga|souffle,éteint|を吹き消す
catches|fängt|atrapa,agarra|attrape|を捕まえる
raises|hebt|levanta,alza|lève,brandit|を上げる
gallops|galoppiert|galopa|galope|駆ける
floats|schwebt,treibt|flota|flotte|漂う
appears|erscheint,taucht auf|aparece|apparaît|現れる
disappears|verschwindet|desaparece|disparaît|消える
grows|wächst|crece|grandit,pousse lentement|育つ
blooms|blüht,blüht auf|florece|fleurit|咲く
roars|brüllt|ruge|rugit|吠える
comes out of|kommt aus|sale de,sale del|sort de,sort du,sort d'|から出てくる
walks into|geht in,tritt in,betritt|entra en,entra a,entra al|entre dans|に入る
gets|wird|se pone|devient|になる
flame|flamme|llama|flamme|炎
glass|glas|vaso|verre|グラス
harbour|hafen|puerto|port|港
drone shot|drohnenaufnahme,drohne|toma de dron,dron|prise de drone|ドローン
stirs|braut,mischt|prepara,mezcla|prépare,mélange|を混ぜる
breaks|zerbricht,geht kaputt|se rompe|se brise,se casse|割れる
erupts|bricht aus|entra en erupción|entre en éruption|噴火する
the door|die tür|la puerta|la porte|ドア
broom|besen|escoba|balai|ほうき
sky|himmel|cielo|ciel|空
high|hohe,hohen|alto,alta|haut,haute|高い
steam train|dampflok,dampfzug|tren de vapor|train à vapeur|蒸気機関車
`;

/** A thing in between, in a few words. */
const BETWEEN = '((?: [^\\s.,;:]{1,24}){1,5}) ';
/**
 * The order matters, because each phrase is replaced in turn. "Hebt ab" has to come before "hebt":
 * otherwise a plane that takes off would become one that "raises", with a stray "ab" behind it.
 * Phrases of equal length keep the order of the table.
 */
const PHRASES = ROWS.trim()
  .split('\n')
  .flatMap(row => {
    // The first cell is the English and all others are what it translates. Which language a cell
    // belongs to is not kept, so every wish is searched for the phrases of all four.
    const [english = '', ...cells] = row.split('|');
    // Each alternative becomes a pair of its own: the row of "camera" gives four. A row that lacks
    // a language ends in an empty cell, and the filter below removes it, since an empty pattern
    // would match between any two characters that aren't letters.
    return cells.flatMap(cell => cell.split(',').map(words => ({ english, words })));
  })
  .filter(({ words }) => words)
  .sort((a, b) => b.words.length - a.words.length)
  .map(({ english, words }) => {
    // "Lässt~los" finds "lässt den Ball los" and captures " den Ball", one to five words without
    // punctuation. BETWEEN is put in after the parts have gone through literally, so that it stays
    // a pattern. Use one "~" at most in a phrase: the replacement below carries over the first gap
    // only.
    const own = words.split('~').map(literally).join(BETWEEN);
    // Japanese is written without spaces, so a phrase there usually has other letters right beside
    // it and can't be held to the borders of words.
    const isJapanese = /[\p{sc=Hiragana}\p{sc=Katakana}\p{sc=Han}]/u.test(words);
    // The other languages need a border on both sides, so that "glas" isn't found inside
    // "glasklar". It is spelled out with \p{L} because \b doesn't count letters such as "é" or "ß"
    // as parts of words.
    return [new RegExp(isJapanese ? own : `(?<!\\p{L})${own}(?!\\p{L})`, 'giu'), english] as const;
  });

/** What people say in a film stays in their language. */
const SPOKEN = /(["“„«][^"“”„«»]{0,300}["“”»])/;

/** A wish for a film in the words of this reader; what is not known stays as it is. */
export function inEnglish(wish: string): string {
  // The reader decides whether there is anything to translate. If it changes nothing, as with
  // plain English, the wish comes back untouched and the phrases of the table aren't tried.
  if (read(wish) === wish) return wish;
  // The pattern captures the quotation, so split keeps it: parts with an even index are outside
  // quotations and those with an odd index are the quotations, which pass unchanged.
  return wish
    .split(SPOKEN)
    .map((part, i) => (i % 2 ? part : translated(part)))
    .join('');
}

/**
 * Works on a part without quotations. The list of English phrases lives for one call only, so the
 * numbers in the marks start at 0 again each time.
 */
function translated(part: string) {
  // Numbers stand for what is English by now: the reader passes over them.
  const known: string[] = [];
  // Every phrase searches the text that the longer ones before it have left. What these found is
  // already a mark and no longer a word, so a shorter phrase can't match inside it or inside its
  // English.
  const told = PHRASES.reduce(
    (text, [words, english]) =>
      text.replace(words, (_, between) => {
        // Each hit is stored separately, even when the same phrase occurs twice, so its number is
        // the last index of the list.
        known.push(english);
        // For a phrase without "~" the second argument is the position of the hit, a number, and
        // must not get into the text. For one with "~" it is the captured words, which are put
        // behind the mark so that the reader can still translate them: "lässt den Ball los"
        // becomes the mark followed by " den Ball".
        return `⟦${known.length - 1}⟧${typeof between === 'string' ? between : ''}`;
      }),
    part,
  );
  // The marks go back only after the reader is done. Each gets a space on both sides, since it may
  // touch its neighbours, and the next steps tidy up: "Kamera, Zeitlupe" first gives " camera ,
  // slow motion " and then "camera, slow motion".
  return read(told)
    .replace(/⟦(\d+)⟧/g, (_, i) => ` ${known[Number(i)]} `)
    .replace(/ +/g, ' ')
    .replace(/ (?=[,.;:!?])/g, '')
    .trim();
}
