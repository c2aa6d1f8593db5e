/*
 * Guesses the language of a message, first by its script and then by counting common short words.
 * A single character of a listed script decides at once; otherwise each language gets one hit for
 * every word of the message that is in its list. The user's own language wins ties, and any other
 * tie for first place gives no answer.
 */
import { table } from '../../kit/table';

/**
 * The order matters: Japanese mixes kana with Chinese characters, so kana must be tested before
 * the Chinese range.
 */
const scripts: [string, RegExp][] = [
  ['ja', /[\u3040-\u30ff]/],
  ['ko', /[\uac00-\ud7af]/],
  ['zh', /[\u4e00-\u9fff]/],
  ['ru', /[\u0400-\u04ff]/],
  ['el', /[\u0370-\u03ff]/],
  ['ar', /[\u0600-\u06ff]/],
  ['he', /[\u0590-\u05ff]/],
  ['hi', /[\u0900-\u097f]/],
  ['th', /[\u0e00-\u0e7f]/],
];

/**
 * Lists may overlap: "la" counts for Spanish, French and Italian, so other words must decide
 * between them.
 */
const distinctiveShortWords: Record<string, string> = table({
  en: "the i you is are am my what who where why how and of it that this to do not yes with for hello hi please have can want your she they we at i'm im ive id its dont cant hes shes youre was were get go going me him them so no if but just a an all out up here there ok now us let's lets would could should will did does",
  es: 'la de en su sus sobre debajo que qué el los las una para está estoy soy eres quiero hola gracias dónde donde cómo quién quien pero muy sí mi tú usted adiós abro miro tomo voy digo por con casa es y le lo un del al se te nos doy tu eres hay cuántos cuántas canto como subo tiro limpio escondo tengo me no a sé da puedo nada cosa otra',
  de: 'ich du der das und ist nicht wo wie wer ein eine einen mit bin bist hallo danke ja nein möchte warum sie dem mir mich auf auch aber bitte gehe nehme sage nach zum zur den des im am haben sind einem einer alle ihre seine mein meine putze werfe setze wir ihr ihm ihn uns euch es müssen muss müsst musst kann kannst können könnt wollen willst sagen etwas nichts hier dann noch schon nur von bei für über kein keine keinen wird werden habe hast habt seid sehr jetzt immer alles was wenn oder doch mal gut um zu',
  fr: "je tu ne pas le les une suis avec où qui quoi pourquoi bonjour merci oui mais très c'est j'ai veux moi toi vous nous salut dans qu'est-ce revoir la de",
  it: 'io sono il gli che dove chi perché ciao grazie voglio cosa di non questo sei buongiorno la mi',
  pt: 'eu você os uma para não sim olá obrigado obrigada onde quem porque muito quero estou meu isso é o que um',
  nl: 'ik het een niet waarom dank mijn jij naar jullie',
  pl: 'nie jest jestem cześć dziękuję dlaczego gdzie chcę się',
  sv: 'jag är inte vad och varför vill',
  tr: 've değil nerede neden merhaba evet hayır istiyorum bir',
});
const languages = Object.entries(distinctiveShortWords).map(
  ([code, words]) => [code, new Set(words.split(' '))] as const,
);

/**
 * Returns undefined if the message is too short for a decision, such as a name or "ok". `own` is the user's language.
 */
export function detectMessageLanguage(text: string, own?: string): string | undefined {
  const script = scripts.find(([, letters]) => letters.test(text))?.[0];
  // Short Japanese texts can consist of Chinese characters only.
  if (script) return script === 'zh' && own === 'ja' ? own : script;
  // Apostrophes and hyphens stay inside words, so that entries such as "i'm" and "qu'est-ce" can
  // match.
  const words = text.toLowerCase().match(/[\p{L}'-]+/gu) ?? [];
  const ranked = languages
    .map(([code, known]) => ({ code, hits: words.filter(word => known.has(word)).length }))
    .sort((a, b) => b.hits - a.hits);
  const [best, second] = ranked;
  // "De la" gives Spanish and French two hits each: a French user gets "fr", and without `own` the
  // tie below gives undefined. Without any hit, `own` is not returned either.
  if (best?.hits && ranked.some(({ code, hits }) => code === own && hits === best.hits)) return own;
  if (!best || !second || best.hits === second.hits) return undefined;
  return best.hits >= 2 || !second.hits ? best.code : undefined;
}
