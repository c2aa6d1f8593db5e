/*
 * Sorts a German message into a kind by its opening words or by telling phrases anywhere in it.
 * The patterns expect lower case, and their word boundaries are adapted to umlauts before use.
 * Special kinds come before general ones, since the first match decides.
 */
import type { RemarkPatterns } from './remarkPatterns';

/**
 * "hallo, wer bist du?" is a greeting because that pattern precedes the questions. "ich bin müde"
 * has to reach the speech pattern before the last one, which takes "ich" or "wir" with whatever
 * word follows.
 */
export const remarkPatterns: RemarkPatterns = [
  ['greet', /^(?:hallo|hi|hey|guten (?:tag|morgen|abend)|moin|servus|grüß)/],
  ['bye', /^(?:tschüss|auf wiedersehen|ciao|gute nacht|bis (?:bald|morgen))/],
  ['thank', /\b(?:danke|vielen dank)\b/],
  ['sorry', /\b(?:entschuldig\w*|tut mir leid|verzeih\w*|sorry)\b/],
  [
    'insult',
    /\b(?:idiot\w*|blöd\w*|dumm\w*|hässlich|komisch|verrückt|doof|spinnst|halt die klappe|halt's maul|scheiß\w*|arsch\w*)\b/,
  ],
  ['praise', /\b(?:sie sind|du bist|ihr seid) .{0,20}(?:schön|toll|klug|nett|lieb|mutig|wunderbar|großartig|süß)\b/],
  ['bored', /\b(?:langweilig|egal|weiter|na und)\b[.! ]*$/],
  [
    'confused',
    /^(?:was|hä|wie bitte|hilfe)[?!. ]*$|\b(?:verstehe (?:ich )?nicht|was (?:soll|kann) ich (?:tun|machen))\b/,
  ],
  [
    'question',
    /\?\s*$|^(?:wer|was|wo|wann|warum|wieso|wie|welche\w*|woher|wohin|kann|kannst|können|hast|haben|bist|sind|ist)\b/,
  ],
  ['refuse', /^(?:nein|nee|niemals|nie|ich (?:will|werde|kann|mag) (?:das )?nicht)\b/],
  ['agree', /^(?:ja|gut|klar|okay|ok|einverstanden|gern|na gut|natürlich)\b/],
  ['leave', /\b(?:gehe? (?:nach hause|weg|fort|heim)|haue ab|verlasse)\b/],
  ['fight', /\b(?:schlage|trete|töte|greife .{0,60} an|schieße|ohrfeige|boxe)\b/],
  ['embrace', /\b(?:umarme|küsse|halte (?:seine|ihre) hand)\b/],
  ['wait', /\b(?:warte|schweige|sage nichts)\b/],
  ['perform', /^ich (?:singe|tanze|pfeife|summe|jongliere)\b/],
  [
    'speech',
    /^(?:ich (?:bin|habe|war|hatte|mag|liebe|hasse|glaube|denke|weiß|finde|wohne|arbeite|komme)|mein\w*|du|sie|er|es|wir|das)\b/,
  ],
  ['do', /^(?:ich|wir) \w+/],
];
