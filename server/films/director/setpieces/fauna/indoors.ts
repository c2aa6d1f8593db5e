import { BEASTS, type Scenery } from './scenery';

/** At home, in offices, and before the doors of clubs. */
export const indoors: readonly Scenery[] = [
  {
    pose: 'hoovering',
    who: BEASTS,
    tells: [/\bappliances?\b/],
    unless: /\b(?:fights?|fighting|attacks?|broken|repair\w*)\b/,
    does: /^(?:sit|ride|go|be|stand|glide|drive|chase|look|wear|spin|stay|hide|sleep|run|follow|pass|travel|hunt)$/,
    has: /^(?:appliance|king|queen|crown|throne|kitchen|floor|living room|room|costume|.* costume|house)$/,
    to: BEASTS,
    place: 'living room',
    hour: 'day',
  },
  {
    pose: 'overloaded',
    who: /^(?:.*elephant|mammoth|hippo|rhino|whale|dinosaur|tyrannosaurus|bear|polar bear|giraffe|horse|cow|bull|moose|gorilla|walrus)$/,
    tells: [/\b(?:elevators?|lift)\b/],
    unless: /\blifts? (?:up|him|her|it|them|weights?|an?)\b|\bski lift\b/,
    does: /^(?:get|be|squeeze|ride|go|enter|come|walk|press|push|stand|wait|look|break|fall|fit|try|take|step)$/,
    has: /^(?:lift|elevator|wall|everybody|everyone|people|button|door|office|floor)$/,
    place: 'lift',
  },
  {
    pose: 'coated',
    who: BEASTS,
    tells: [
      /\btrench ?coats?\b|\b(?:in|inside|under|wearing|sharing) (?:a|one|the same) (?:\w+ )?(?:long |big )?coat\b/,
      /\b(?:two|three|four|\d|several|some) \w+/,
    ],
    does: /^(?:try|get|sneak|enter|go|come|wear|be|look|pretend|want|buy|stand|stop|ask|check|suspect|walk|stare|stack|share|hide|pay|see|watch|sit|order|notice)$/,
    has: /^(?:trench ?coat|coat|nightclub|club|cinema|movie|film|theater|theatre|ticket|door|hat|night|shoulder|bar|bank|school|adult|human|person|man|id|entrance)$/,
    to: /^(?:bouncer|doorman|guard|cashier|usher|policeman|bartender|waiter|ticket seller|security)$/,
    place: 'street',
    hour: 'night',
  },
  {
    pose: 'lecturing',
    tells: [
      /\b(?:giv\w*|hold\w*|does|doing|present\w*|teach\w*|read\w*)\b/,
      /\b(?:presentations?|powerpoint|slides|lectures?|lessons?|weather forecast|weather report|forecast|the weather)\b/,
    ],
    unless: /\b(?:reading|piano|dancing|swimming|driving|ski\w*|knit\w*) lessons?\b|\bkiss\w*\b/,
    does: /^(?:give|hold|do|present|teach|read|explain|speak|talk|sleep|be|listen|go down|go|fall|snore|clap|cheer|look|point|wear|yawn|show|stand|laugh)$/,
    has: /^(?:presentation|powerpoint|slide|lecture|lesson|forecast|weather forecast|weather report|weather|report|chart|graph|suit|tie|meeting|office|everybody|everyone|colleague|class|boardroom|team|screen|clown|baby|potato)$/,
    place: 'office',
    hour: 'day',
  },
  {
    pose: 'lecturing',
    who: BEASTS,
    tells: [/\bmeetings?\b/, /\b(?:asleep|sleep\w*|bor(?:ed|ing)|snor\w*|yawn\w*|suit|boss|talk\w*)\b/],
    unless: /\b(?:two|three|four|five|lily ?pads?|\w+s having)\b/,
    does: /^(?:have|hold|be|sleep|fall|snore|yawn|talk|speak|explain|listen|nod|wear|sit|lead|run)$/,
    has: /^(?:meeting|suit|tie|everybody|everyone|colleague|office|boss|team|chart)$/,
    place: 'office',
    hour: 'day',
  },
  {
    pose: 'juggler',
    tells: [/\bjuggl\w*/],
    unless:
      /\b(?:two|three|four|five) (?:clowns|people|men|women|friends|jugglers)\b|\beach other\b|\bunicycle|\btightrope|\bhorse\b/,
    what: /^(?!(?:suit|tie|costume|circus|office|desk)$)/,
    does: /^(?:juggle|be|wear|ring|stand|smile|laugh|try|sweat|throw|catch|look|drop)$/,
    has: /^(?:suit|tie|clown|desk|office|air|hand|call)$/,
    place: 'office',
    hour: 'day',
  },
  {
    pose: 'overwrought',
    tells: [
      /\b(?:cry\w*|cries|sob\w*|weep\w*|tantrum|tears)\b/,
      /\b(?:desk|printer|copier|computer|office|at work|laptop|deadline|spreadsheet|excel)\b/,
    ],
    unless: /\b(?:letter|photo\w*|hug\w*|comfort\w*|rain|window|phone)\b/,
    does: /^(?:cry|sob|weep|jam|break|sit|be|have|throw|scream|shout|wear|drum|hit|print|stop|work|refuse)$/,
    has: /^(?:desk|printer|copier|computer|office|laptop|deadline|spreadsheet|suit|tie|tantrum|tear|paper|fist|baby|work)$/,
    place: 'office',
    hour: 'day',
  },
];
