/*
 * Reads Spanish messages by a table of tell-tale patterns, and rewords a short sentence for use in
 * an answer. `slotsOf` looks at the last sentence or clause in small letters: without a question
 * mark it is tried as a deed and put in the infinitive, otherwise it becomes an indirect question.
 * Word order stays as it is, apart from a pronoun that moves behind the infinitive, so most of the
 * work is done by lookup tables for verbs and persons.
 */
import type { Slot } from '../slots';
import type { Signs } from './signs';

/**
 * 'speech' must come before 'do', whose pattern takes nearly any opening word in "-o": "tengo
 * hambre" would otherwise count as a deed.
 */
export const signs: Signs = [
  ['greet', /^¡?(?:hola|buenas|buenos días|qué tal)/],
  ['bye', /^¡?(?:adiós|adios|hasta (?:luego|mañana)|chao)/],
  ['thank', /\bgracias\b/],
  ['sorry', /\b(?:perdón|perdona|perdone|lo siento|disculp\w+)\b/],
  ['insult', /\b(?:idiota|tont[oa]|imbécil|estúpid[oa]|fe[oa]|mentiros[oa]|loc[oa]|cállate|mierda|gilipollas)\b/],
  [
    'praise',
    /\b(?:eres|es usted|qué) .{0,20}(?:guap[oa]|bonit[oa]|valiente|genial|maravillos[oa]|list[oa]|buen[oa])\b/,
  ],
  ['bored', /\b(?:aburrid[oa]|qué más da|me da igual|sigue|y qué)\b[.! ]*$/],
  ['confused', /^¿?(?:qué|cómo|eh|ayuda)[?!. ]*$|\bno (?:lo )?entiendo\b|\bqué (?:hago|puedo hacer)\b/],
  ['question', /\?\s*$|^¿/],
  ['refuse', /^(?:no|nunca|jamás|ni hablar)\b/],
  ['agree', /^(?:sí|si|vale|claro|bueno|de acuerdo|está bien|por supuesto)\b/],
  ['leave', /\b(?:me voy|me marcho|vuelvo a casa|huyo)\b/],
  ['fight', /\b(?:golpeo|pego|mato|ataco|disparo|pateo)\b/],
  ['embrace', /\b(?:abrazo|beso|le doy la mano)\b/],
  ['wait', /\b(?:espero|me callo|no digo nada)\b/],
  ['perform', /^(?:canto|bailo|silbo|tarareo)\b/],
  [
    'speech',
    /^(?:soy|estoy|tengo|creo|pienso|quiero|sé|vivo|trabajo|mi|tu|eres|es|hay|somos|me (?:gusta|llamo|duele|da))\b/,
  ],
  ['do', /^(?:yo )?(?:(?:me|te|le|lo|la|les|los|las|se) )*\w+o\b|^(?:yo )?(?:(?:le|te|les) )?(?:doy|voy)\b/],
];

/** What is not simply "-ar": "como" is "comer", "cierro" is "cerrar". */
const irregular = new Map(
  'como comer|bebo beber|corro correr|leo leer|meto meter|rompo romper|vendo vender|aprendo aprender|escondo esconder|cojo coger|recojo recoger|coso coser|tejo tejer|barro barrer|muerdo morder|enciendo encender|muevo mover|vuelvo volver|devuelvo devolver|huelo oler|veo ver|pongo poner|hago hacer|traigo traer|caigo caer|tengo tener|enciendo encender|ofrezco ofrecer|subo subir|abro abrir|escribo escribir|parto partir|sacudo sacudir|duermo dormir|pido pedir|sigo seguir|salgo salir|digo decir|río reír|sonrío sonreír|oigo oír|vengo venir|finjo fingir|cubro cubrir|exprimo exprimir|escupo escupir|doy dar|voy ir|juego jugar|cuento contar|pienso pensar|cierro cerrar|empiezo empezar|siento sentar|acuesto acostar|cuelgo colgar|pruebo probar|riego regar|vuelo volar|sueño soñar|despierto despertar|friego fregar|enseño enseñar|muestro mostrar|encuentro encontrar|caliento calentar'
    .split('|')
    .map(row => row.split(' ') as [string, string]),
);

const LONGEST = 9;

/** "Me como la naranja": "comerse la naranja". */
function deedIn(words: string[]): string | undefined {
  // Spanish seldom names the subject, so "yo" is dropped and the verb, or the pronoun before it,
  // comes first.
  const [first = '', ...others] = words[0] === 'yo' ? words.slice(1) : words;
  const isJoined = /^(?:me|te|le|lo|la|les|los|las)$/.test(first);
  const verb = isJoined ? (others[0] ?? '') : first;
  const rest = isJoined ? others.slice(1) : others;
  // The table goes first because the rule knows only "-ar": "lanzo" rightly becomes "lanzar", but
  // "como" would become "comar". A verb in "-er" or "-ir" therefore needs a row of its own.
  const base = irregular.get(verb) ?? (/o$/.test(verb) ? verb.replace(/o$/, 'ar') : undefined);
  if (!base) return undefined;
  // "lo tiro por la ventana" becomes "tirarlo por la ventana"; "me" turns into "se", as in
  // "lavarse".
  const joined = isJoined ? base + (first === 'me' ? 'se' : first) : base;
  return [joined, ...rest.map(word => ({ mi: 'tu', mis: 'tus', tu: 'mi', tus: 'mis' })[word] ?? word)].join(' ');
}

/** How whoever was asked says it of themselves. */
const ownForms: Record<string, string> = {
  eres: 'soy',
  estás: 'estoy',
  tienes: 'tengo',
  puedes: 'puedo',
  quieres: 'quiero',
  sabes: 'sé',
  vas: 'voy',
  haces: 'hago',
  vienes: 'vengo',
  comes: 'como',
  vives: 'vivo',
  crees: 'creo',
  duermes: 'duermo',
  has: 'he',
  te: 'me',
  tu: 'mi',
  tus: 'mis',
  mi: 'tu',
  mis: 'tus',
  me: 'te',
  soy: 'eres',
  estoy: 'estás',
  tengo: 'tienes',
  puedo: 'puedes',
  llego: 'llegas',
  hago: 'haces',
  he: 'has',
  debo: 'debes',
};

export function slotsOf(typed: string): Partial<Record<Slot, string>> {
  const sentence = typed
    .toLowerCase()
    .split(/(?<=[.!?]) |, /)
    .at(-1)!;
  const words = sentence.match(/\p{L}+/gu) ?? [];
  // One word is enough here, unlike in German, because the verb holds its subject: "corro" gives
  // "correr".
  if (!words.length || words.length > LONGEST) return {};
  if (!/\?|^¿/.test(sentence)) return { do: deedIn(words) };
  const isWh = /^(?:quién|quiénes|qué|dónde|cuándo|por|cómo|cuánt\w+|cuál|cuáles|de|a|en|con)$/u.test(words[0]!);
  // Each word is looked up once, so "mi" and "tu" can trade places without being turned back.
  // "¿Puedo entrar?" becomes "si puedes entrar", and "¿Dónde está mi reloj?" becomes "dónde está
  // tu reloj".
  const said = words.map(word => ownForms[word] ?? word).join(' ');
  // A lone "¿Qué?" has nothing to repeat and fills no slot.
  return words.length > 1 ? { asked: isWh ? said : `si ${said}` } : {};
}
