/*
 * Describes animals in water, above it, or behaving as if cups, clouds and stages were made for
 * them, as entries for asReader. All tells of an entry must be found, so two different ways of
 * asking for the same picture take two entries with one pose, as with onsen. No entry here has a
 * to or a what: whoever fits neither who nor has gets no part in by, to, what or drawn.
 */
import { BEASTS, type Scenery } from './scenery';

/** On ponds, in hot water, and in the air as if that were the sea. */
const FISH =
  /^(?:whale|shark|dolphin|fish|goldfish|orca|manta ray|ray|turtle|octopus|jellyfish|mermaid|narwhal|seal|hippo)$/;

/**
 * The second onsen asks for no tub: "a capybara relaxes with an orange on its head" fails the
 * first, which wants a hot tub, a spring or a spa, and passes the second, with orange and head for
 * drawn. In lilypad the word frog itself fills the first tells, so a frog with a banjo is enough,
 * while an otter with one also needs something like a pond or a leaf. In skywhale "clouds" counts
 * for the first and the third tells, so a whale that flies through clouds needs no village.
 */
export const waters: readonly Scenery[] = [
  {
    pose: 'teacup',
    who: /^(?:whale|shark|dolphin|fish|goldfish|orca|turtle|octopus|narwhal|seal|hippo|frog|dragon|duck|penguin|cat|crocodile)$/,
    tells: [
      /\b(?:cups?|mugs?|teacups?|bowls?)\b/,
      /\b(?:jump\w*|leap\w*|breach\w*|com(?:es|ing) out|out of|swim\w*|dives?|diving|burst\w*|emerg\w*)\b/,
    ],
    unless: /\b(?:drinks?|drinking|barista|pours?|knock\w*|push\w*|milk|foam)\b/,
    does: /^(?:jump|leap|breach|come|swim|dive|burst|emerge|splash|fall|fly|be)$/,
    has: /^(?:cup|mug|teacup|tea|coffee|bowl|soup|table|kitchen|spoon|saucer|steam)$/,
    place: 'kitchen',
    hour: 'day',
  },
  {
    pose: 'skywhale',
    who: FISH,
    tells: [
      /\b(?:clouds?|sky|skies|air|above|over) ?/,
      /\b(?:swim\w*|swam|fl(?:y|ies|ying)|float\w*|jump\w*|leap\w*|glid\w*|breach\w*|sail\w*|pass\w*|drift\w*)\b/,
      /\b(?:clouds?|sky|village|town|city|roofs?|rooftops?|houses|mountains)\b/,
    ],
    unless: /\b(?:boats?|ships?|plane|rid(?:es|ing)|sea|ocean|lake|hot air|aquarium|astronaut|dragon)\b/,
    does: /^(?:swim|fly|float|jump|leap|glide|breach|sail|pass|drift|sleep|sing|be|go|burst)$/,
    has: /^(?:cloud|sky|village|town|city|roof|rooftop|house|moon|star|night|window|mountain|air|street)$/,
    place: 'village',
    hour: 'night',
  },
  {
    pose: 'lilypad',
    who: /^(?:frog|toad|duck|turtle|mouse|otter|dragonfly|newt|salamander)$/,
    tells: [
      /\b(?:lily ?pads?|water lil(?:y|ies)|pond|leaf|frogs?|toads?)\b/,
      /\b(?:banjo|guitar|ukulele|fiddle|violin|song|sings?|singing|meetings?|business|conference|music\w*|band|choir|concert)\b/,
    ],
    does: /^(?:fall|sleep|rain|perform|play|sing|have|meet|hold|sit|be|discuss|talk|wear|strum|present|vote|negotiate|croak|drink)$/,
    has: /^(?:one|band|rain|choir|concert|lily ?pad|lily|water lily|pond|banjo|guitar|ukulele|fiddle|song|meeting|business|business meeting|suit|tie|conference|leaf|briefcase|fly|music|lake)$/,
    areKin: true,
    place: 'lake',
    hour: 'dusk',
  },
  {
    pose: 'onsen',
    who: BEASTS,
    tells: [/\b(?:hot ?tubs?|hot springs?|onsen|jacuzzi|whirlpool|spa|thermal)\b/],
    does: /^(?:sit|be|soak|relax|bathe|chill|enjoy|have|float|wear|look|sleep|snow|close|lie|take|balance)$/,
    has: /^(?:tub|hot tub|hot spring|spring|onsen|jacuzzi|whirlpool|spa|orange|lemon|mandarin|tangerine|yuzu|head|water|steam|snow|bird|mountain)$/,
    areKin: true,
    place: 'mountains',
    hour: 'dusk',
  },
  {
    pose: 'onsen',
    who: /^capybara$/,
    tells: [/\b(?:chill\w*|relax\w*|unbothered|oranges?|birds?|sits?|sitting|bath\w*|vibing|calm)\b/],
    unless: /\b(?:rid(?:es|ing)|driv\w*|runs?|running|fights?|pool party)\b/,
    does: /^(?:sit|be|soak|relax|bathe|chill|enjoy|have|float|look|sleep|lie|land|vibe|rest|take|care)$/,
    has: /^(?:bird|orange|head|water|bath|duck|tub|lake|pool|spring|lemon)$/,
    place: 'mountains',
    hour: 'dusk',
  },
  {
    pose: 'drumming',
    who: BEASTS,
    tells: [/\bdrum(?:s|mer|ming| kit| set| solo)?\b/],
    unless: /\b(?:band|guitar\w*|singer|march\w*|parade|bass player|piano|trumpet)\b/,
    does: /^(?:play|drum|be|have|sit|hit|bang|rock|perform|beat|smash|wear|go|cheer|solo)$/,
    has: /^(?:drum|drum kit|drum set|drummer|stick|drumstick|cymbal|stage|crowd|concert|solo|arm|tentacle|audience|light)$/,
    place: 'stage',
    hour: 'night',
  },
];
