/*
 * Recognises what a Spanish clause does and retells the player's own actions in the second person.
 * As the subject is mostly omitted, a verb ending in "-o" or "-oy" marks an action as the
 * player's. Narration replaces that verb and the pronouns in place and keeps the word order.
 */
import { table } from '../../../../kit/table';
import type { SentencePatterns } from './sentencePatterns';

const irregularTuForms: Record<string, string> = table({
  pongo: 'pones',
  hago: 'haces',
  traigo: 'traes',
  caigo: 'caes',
  tengo: 'tienes',
  salgo: 'sales',
  digo: 'dices',
  oigo: 'oyes',
  vengo: 'vienes',
  sigo: 'sigues',
  cojo: 'coges',
  recojo: 'recoges',
  finjo: 'finges',
  doy: 'das',
  voy: 'vas',
  estoy: 'estás',
  soy: 'eres',
  veo: 'ves',
  leo: 'lees',
  río: 'ríes',
  sonrío: 'sonríes',
  ofrezco: 'ofreces',
  quiero: 'quieres',
  puedo: 'puedes',
});

/**
 * Regular verbs that take "-es", as in "como" and "comes". A verb missing both here and among the
 * irregular forms is given "-as", as in "canto" and "cantas".
 */
const erAndIrStems =
  /^(?:com|beb|corr|met|romp|vend|aprend|escond|cos|tej|barr|muerd|enciend|muev|vuelv|devuelv|huel|sub|abr|escrib|part|sacud|duerm|pid|cubr|exprim|escup|permit|viv|prometo?|respond|recorr|defiend|pierd|entiend|repit|sirv|vist|mid|despid)o$/;

/**
 * The player becomes "tú" and the character addressed becomes a third person: "Te doy mi lámpara"
 * turns into "Le das tu lámpara." Each typed word is replaced once, so a "te" made from "me"
 * doesn't go on to become "le".
 */
const persons: Record<string, string> = table({
  me: 'te',
  mi: 'tu',
  mis: 'tus',
  conmigo: 'contigo',
  te: 'le',
  tu: 'su',
  tus: 'sus',
});

const LONGEST = 14;

/**
 * "Abro la puerta y salgo" is split at "y" because a first-person verb follows; a "y" between two
 * nouns normally stays. "Me voy" must be tested as leaving before plain "voy" counts as going.
 */
export const spanishSentencePatterns: SentencePatterns = {
  clauses: /(?<=[.!?…])\s+|[;\n()]+|,\s+(?=¿|yo\b|me\b|le\b|\p{L}+o\b)/iu,
  joined: /(?<!\s)\s+y\s+(?=(?:(?:me|te|le|lo|la|les|los|las) )*\p{L}+(?:o|oy)\b)/iu,
  own: /^(?:(?:vale|bueno|pues|entonces|y|sí|no),? )*(?:yo )?(?:(?:me|te|le|lo|la|les|los|las|se) )*\p{L}+(?:o|oy)\b/iu,
  asks: /\?\s*$|^¿/,
  proposes: /^¿?(?:puedo|podemos|vamos|quieres que|te apetece)/i,
  bids: /^(?:por favor,? )?(?:ven|dame|dime|vete|espera|siéntate|mira|ayúdame|canta|baila|sube|baja|toma|coge|escucha|cuéntame|enséñame)\b|^¿?(?:puedes|podrías)\b/iu,
  refuses: /^(?:no|nunca|jamás)\b/i,
  deeds: [
    ['left', /me voy(?: a casa)?|me marcho|vuelvo a casa/],
    ['given', /\b(?:le|les|te) (?:doy|regalo|ofrezco|traigo|paso)|\bdoy\b|regalo|ofrezco/],
    ['held', /abrazo|beso|acaricio|consuelo|ayudo|la mano/],
    ['hurt', /golpeo|pego|empujo|pateo|disparo|muerdo/],
    ['broken', /rompo|quemo|tiro|lanzo|arrojo|destrozo|escupo/],
    ['taken', /cojo|tomo|agarro|recojo|robo|guardo|levanto/],
    ['eaten', /como|bebo|pruebo|trago/],
    ['looked', /miro|busco|escucho|leo|huelo|cuento|examino|observo/],
    ['gone', /\bvoy|corro|subo|bajo|entro|salgo|camino|salto|sigo|trepo|escondo/],
    ['played', /canto|bailo|silbo|río|saludo|juego|aplaudo|finjo/],
    ['rested', /espero|siento|duermo|callo|descanso|acuesto/],
    ['made', /abro|cierro|pongo|escribo|dibujo|hago|arreglo|pinto|enciendo|apago|limpio|construyo|coso|ato/],
  ],
  narrate(clause) {
    const words = (clause.match(/[\p{L}\d]+/gu) ?? [])
      .map(word => (word.toLowerCase() === 'yo' ? '' : word))
      .filter(Boolean);
    // Short words such as "lo" and "pero" share the verb ending and would otherwise be conjugated.
    const at = words.findIndex(word => /(?:o|oy)$/.test(word) && !/^(?:lo|no|yo|pero|solo|cuando|todo)$/i.test(word));
    const verb = words[at]?.toLowerCase();
    // Two words may precede the verb, as in "se lo doy". A later match is more likely a noun, so
    // nothing is narrated.
    if (!verb || at > 2 || words.length > LONGEST) return undefined;
    const form =
      irregularTuForms[verb] ?? (erAndIrStems.test(verb) ? verb.replace(/o$/, 'es') : verb.replace(/o$/, 'as'));
    const turned = words.map((word, i) => (i === at ? form : (persons[word.toLowerCase()] ?? word)));
    // Other clauses within the sentence may have verbs of their own, which would keep the wrong
    // person.
    if (turned.some(word => /^(?:que|porque|si)$/i.test(word))) return undefined;
    const sentence = turned.join(' ');
    return `${sentence[0]!.toUpperCase()}${sentence.slice(1)}.`;
  },
};
