/*
 * Sorts a Spanish message into a kind, with the first match deciding. It relies on verb endings
 * where the subject is usually left out, and expects text in lower case.
 */
import type { RemarkPatterns } from './remarkPatterns';

/**
 * "no entiendo" is confusion only because that pattern precedes the refusals, which take whatever
 * begins with "no". Likewise "tengo hambre" is caught as speech before the last pattern, which
 * accepts an opening verb in "-o" as an action.
 */
export const remarkPatterns: RemarkPatterns = [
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
