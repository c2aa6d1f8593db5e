/*
 * Holds the stock material from which a persona with a given occupation is furnished: appearance,
 * past, abilities, belongings and a moment for the opening scene. Each entry covers a family of
 * related occupations that share the same details. In staging.ts, the calling of an invented
 * persona supplies fields of these names: `beat` goes into the first scene, `skills` and `items`
 * fill the character sheet, and `good` raises matching stats. The texts differ in who they speak
 * about, which decides where pronoun placeholders may stand. A default entry, tied to no trade,
 * stands apart from the list.
 */
import type { AbilityKind } from './traits';

/**
 * An occupation, and details of people who have it. The sentences begin with a verb or a noun, because they follow the
 * persona's name. {her}, {them} and {self} become the persona's pronouns.
 */
export interface Occupation {
  /** Words for this occupation, separated by "|". */
  words: string;
  /**
   * Alternatives for the persona's appearance, written in the third person and without naming the
   * persona. An entry may be more than one sentence, but it has to make sense by itself, without
   * the other alternatives. Where a pronoun is needed it is a placeholder: "Stands with {her} back
   * to a wall" has to work for each gender. "You" in these texts means whoever is looking at the
   * persona, as in "Eyes that read you like a footnote".
   */
  looks: string[];
  /**
   * Alternatives for the persona's background, each a small story with an open end. They leave out
   * the subject, so they begin with forms such as "Kept", "Was" or "Has". Only words about the
   * persona become placeholders: in the text about the understudy, "hers" and "her" stay as they
   * are, because they mean the star. A verb after {she} must suit "they" as well, as in "{she}
   * should not have been".
   */
  past: string[];
  /**
   * Pairs of a name and a description, and all of them go on the sheet, not one chosen by chance.
   * fillCharacterSheet fills placeholders in the description only, so a name with {her} in it
   * would be shown with the braces. When the fill_sheet tool stores the rows, it cuts names at 100
   * characters and descriptions at 500. A skill whose name is already on the sheet, whatever its
   * case, is not added again.
   */
  skills: [name: string, what: string][];
  /**
   * Pairs like those of `skills`, with the same rule for placeholders. Each becomes one inventory
   * row, and the fill_sheet tool gives it a quantity of 1, even for a tin with forty kinds of
   * seed. Names matter beyond a single entry: both the scholars and the writers own a "Notebook",
   * so a sheet that already has the scholar's keeps that description when the writer's is offered.
   */
  items: [name: string, what: string][];
  /**
   * Moments for the opening scene, of which writeFirstScene picks one, so there has to be at least
   * one. They are addressed to the player as "you" and stand in the present tense, unlike the
   * other texts. They go into the scene exactly as written, without a step that fills in pronouns,
   * so they must not contain {her} or similar placeholders. Each becomes a paragraph of its own,
   * either before the last paragraph of the story's opening or between two stock lines, and so
   * can't rely on what stands around it.
   */
  beat: string[];
  /**
   * The kinds of ability that this occupation is good at. fillCharacterSheet joins them with the
   * strengths of the tempers in a set, so neither order nor repetition matters. A stat of such a
   * kind rises by one step: on a scale from 0 to 100 with a default of 50, a soldier's stat for
   * `body` becomes 60. If a temper is bad at the same kind, the weakness wins and the result is
   * 40.
   */
  good: AbilityKind[];
}

/**
 * The words are in lower case and no phrase is listed twice, so each leads to a single entry. Some
 * phrases contain a word of another entry, though: "con artist" is with the thieves and "artist"
 * with the painters; "captain" is with the soldiers and "captain of a ship" with the sailors.
 * Short words such as "vet" and "count" are also the beginning of others, "veteran" and
 * "countess". Keep this in mind when adding words. Quotation marks and apostrophes inside the
 * texts are typographic, so they don't end the string.
 */
export const occupations: Occupation[] = [
  {
    words:
      'botanist|gardener|herbalist|florist|farmer|forester|beekeeper|druid|naturalist|biologist|mycologist|horticulturist',
    looks: [
      'Soil under every fingernail, and no soap has ever won.',
      'A green coat with eleven pockets, nine of them labelled.',
      'A leaf in {her} hair, most days. Nobody likes to say.',
    ],
    past: [
      'Kept the cold house of a botanical garden, until something in it bloomed that was not on the list.',
      'Inherited a greenhouse, a debt and one plant that nobody has been able to name.',
    ],
    skills: [
      ['Green memory', 'Knows a plant by its smell, in the dark, after rain.'],
      ['Patient hands', 'Can take apart anything that grows or tangles without breaking it.'],
    ],
    items: [
      ['Field glass', 'A brass magnifier, scratched on the side that faces the world.'],
      ['Seed tin', 'Forty kinds. One of them rattles when it is hungry.'],
    ],
    beat: [
      'Something green has found its way through a crack by your foot. You have already thought of its Latin name, and of a better one.',
    ],
    good: ['mind', 'hands'],
  },
  {
    words: 'healer|doctor|nurse|medic|surgeon|physician|midwife|apothecary|paramedic|vet|veterinarian|pharmacist',
    looks: [
      'Sleeves rolled to the elbow, whatever the weather.',
      'Very clean hands, and shadows under the eyes that could carry luggage.',
    ],
    past: [
      'Lost one patient who should have lived, and still knows the time to the minute.',
      'Learned the trade in a winter when there were more wounded than beds.',
    ],
    skills: [
      ['Steady hands', 'They stop shaking as soon as somebody else’s begin.'],
      ['Diagnosis', 'Sees what is wrong with people. Seldom says it at dinner.'],
    ],
    items: [
      ['Leather bag', 'Needles, thread, and a flask that is strictly for the patient.'],
      ['Pocket watch', 'For counting heartbeats. It has never been used to be on time.'],
    ],
    beat: ['You have counted the people here who are hurt before you have counted the doors.'],
    good: ['mind', 'nerve'],
  },
  {
    words:
      'soldier|knight|guard|mercenary|warrior|veteran|captain|swordsman|swordswoman|samurai|bodyguard|sergeant|fighter|paladin|gladiator|archer|squire',
    looks: [
      'Stands with {her} back to a wall, even at parties.',
      'A scar through one eyebrow, with four different stories to it.',
    ],
    past: [
      'Held a bridge once, for a side that then sold it.',
      'Left the army with a good blade, a bad knee and a letter that was never delivered.',
    ],
    skills: [
      ['First to move', 'Is between you and the trouble before there is any.'],
      ['Camp sleep', 'Can sleep anywhere, and wake before the door has finished opening.'],
    ],
    items: [
      ['Old blade', 'Notched near the hilt. Don’t ask at which end it started.'],
      ['Undelivered letter', 'Sealed. The name on it has been rained on.'],
    ],
    beat: ['You know where the doors are. You always know where the doors are.'],
    good: ['body', 'nerve'],
  },
  {
    words:
      'thief|burglar|pickpocket|smuggler|outlaw|rogue|bandit|forger|con artist|conman|conwoman|gambler|assassin|grifter|hacker|safecracker',
    looks: [
      'Soft shoes, and a face that three witnesses have described as “sort of average”.',
      'Gloves with the fingertips cut off. A ring that is plainly somebody else’s.',
    ],
    past: [
      'Was caught only once, by somebody who let {them} go and has not yet said why.',
      'Stole the wrong box from the right house, and has been moving ever since.',
    ],
    skills: [
      ['Light fingers', 'The purse is not missed until the second drink.'],
      ['Ways out', 'Never enters a room by its only door.'],
    ],
    items: [
      ['Picks', 'Rolled in velvet, like good cutlery.'],
      ['A key', 'Fits something. That is all anybody knows.'],
    ],
    beat: ['There is a purse within reach of your left hand. You put your left hand in your pocket, and tell it no.'],
    good: ['hands', 'heart'],
  },
  {
    words:
      'scholar|librarian|historian|archivist|professor|student|scientist|archaeologist|linguist|philosopher|astronomer|mathematician|cartographer|academic|bookseller|researcher|apprentice',
    looks: [
      'Ink on the cuff, and a pencil somewhere in the hair that {her} friends have stopped mentioning.',
      'Spectacles, mended with thread. Eyes that read you like a footnote.',
    ],
    past: [
      'Found a page that should not exist, and made the mistake of putting it back.',
      'Was asked to leave a very old library very quietly.',
    ],
    skills: [
      ['Footnotes', 'Remembers where {she} read it, and which page had the coffee on it.'],
      ['Dead languages', 'Three of them. One has started to answer.'],
    ],
    items: [
      ['Notebook', 'Nearly full. The last page is already written, in another hand.'],
      ['Stub of pencil', 'Has outlived two pens and a supervisor.'],
    ],
    beat: ['You have read about moments like this. The book ended rather suddenly.'],
    good: ['mind'],
  },
  {
    words:
      'detective|investigator|inspector|policeman|policewoman|police officer|cop|spy|agent|sleuth|forensic expert|sheriff|constable',
    looks: [
      'A good coat that has been slept in. Eyes that stay a second longer than is polite.',
      'Never quite finishes a cup of tea: something always moves.',
    ],
    past: [
      'Closed a case that everybody was happy with, and has been reopening it at night.',
      'Was told to drop it. Dropped it, from a height, in public.',
    ],
    skills: [
      ['Second look', 'The first one is for what people want seen.'],
      ['Silence', 'Asks a question, and then waits until it hurts.'],
    ],
    items: [
      ['Matchbook', 'From a bar that burned down a year before it was printed.'],
      ['Photograph', 'Five people. Four have been crossed out, one by one.'],
    ],
    beat: ['Somebody here has already lied to you. It was a small one. You put it by, for later.'],
    good: ['mind', 'nerve'],
  },
  {
    words: 'sailor|pirate|fisherman|fisherwoman|navigator|ferryman|diver|captain of a ship|lighthouse keeper|mermaid',
    looks: [
      'Salt in every seam, and a walk that expects the floor to move.',
      'A tattoo of a harbour that is on no chart.',
    ],
    past: [
      'Was the only one who came back from a very short voyage.',
      'Signed on at twelve under another name, and never gave it back.',
    ],
    skills: [
      ['Weather nose', 'Smells rain an hour before it has made up its mind.'],
      ['Knots', 'Ties what cannot be untied, and the other way round.'],
    ],
    items: [
      ['Compass', 'It does not point north. It has been right so far.'],
      ['Length of rope', 'You never need it until you do.'],
    ],
    beat: ['The air has changed. You could not say how, only that you would take in sail.'],
    good: ['body', 'hands'],
  },
  {
    words: 'musician|singer|bard|violinist|pianist|guitarist|drummer|composer|dj|rock star|cellist|idol|opera singer',
    looks: ['Long fingers that are always playing something on the nearest table.', 'Dresses for the last row.'],
    past: [
      'Wrote one song that everybody knows, and cannot stand to hear it.',
      'Stopped in the middle of a concert once, because somebody in the dark was singing the other part.',
    ],
    skills: [
      ['Perfect pitch', 'Hears a lie. It is about a quarter-tone flat.'],
      ['Hold the room', 'Can make forty strangers breathe in together.'],
    ],
    items: [
      ['Tuning fork', 'Hums by itself, now and then, when there is no reason to.'],
      ['Half a song', 'On the back of a bill. Somebody has the other half.'],
    ],
    beat: ['Somewhere near there is a hum, a little below the note it wants to be. Nobody else has turned their head.'],
    good: ['heart', 'hands'],
  },
  {
    words:
      'painter|artist|sculptor|illustrator|tailor|seamstress|designer|photographer|tattooist|tattoo artist|potter|weaver|calligrapher|architect|dressmaker',
    looks: [
      'Paint on one ear. It is a different colour every week.',
      'Looks at people as if deciding where the light should go.',
    ],
    past: [
      'Made a portrait that was so like its owner that he asked for it to be burned.',
      'Sold everything in one night, to one buyer, who has never shown {her} face.',
    ],
    skills: [
      ['The eye', 'Sees what has been moved, mended or painted over.'],
      ['Likeness', 'Five lines, and it is you on a bad day.'],
    ],
    items: [
      ['Sketchbook', 'Full of strangers. Two of them have turned up since.'],
      ['Tin of blue', 'The last of a colour that nobody makes any more.'],
    ],
    beat: ['The light here is wrong by about one window. You look for the one that is missing.'],
    good: ['hands', 'mind'],
  },
  {
    words: 'cook|baker|chef|innkeeper|bartender|barista|waiter|waitress|brewer|confectioner|butcher|tea master',
    looks: [
      'Flour on the collar, burns to the elbow, and the best smell in any room.',
      'Ties {her} hair back before an argument.',
    ],
    past: [
      'Fed both sides of a war from one pot, and was thanked by neither.',
      'Lost the family kitchen at cards. Was not the one playing.',
    ],
    skills: [
      ['Taste', 'Can name what is in it, including what should not be.'],
      ['Feed them first', 'Nobody stays an enemy through a second helping.'],
    ],
    items: [
      ['Good knife', 'Has never cut anything but dinner. Everybody assumes otherwise.'],
      ['Sourdough', 'Older than {she} would like to say. It has a name.'],
    ],
    beat: ['Nobody here has eaten. You can tell by the way that they are standing.'],
    good: ['heart', 'hands'],
  },
  {
    words:
      'mage|witch|wizard|sorcerer|sorceress|alchemist|necromancer|warlock|enchanter|enchantress|oracle|seer|fortune teller|medium|shaman|fairy|fae|elf',
    looks: [
      'One eye that arrives a moment before the other.',
      'Sleeves singed at the hem, and candle wax in places where there was no candle.',
    ],
    past: [
      'Passed every examination but the last, which has not been seen since.',
      'Made one bargain, young. The small print has begun to move.',
    ],
    skills: [
      ['Small magic', 'Lights lamps, finds keys, upsets clocks.'],
      ['Read the room', 'Literally. Rooms are gossips.'],
    ],
    items: [
      ['Chalk', 'For circles. Also for prices, when times are hard.'],
      ['Borrowed book', 'Growls at librarians.'],
    ],
    beat: ['Your fingertips prickle. There has been magic in this place, or there is about to be.'],
    good: ['mind', 'nerve'],
  },
  {
    words:
      'priest|priestess|monk|nun|exorcist|cleric|vicar|preacher|pilgrim|cultist|prophet|saint|gravedigger|undertaker',
    looks: [
      'Plain clothes, bare wrists, and a calm that makes people confess on trains.',
      'Always a little candle smoke.',
    ],
    past: [
      'Left the order after one question, which nobody there could answer.',
      'Has buried people who were kind enough to come back and say thank you.',
    ],
    skills: [
      ['Listening', 'People hear themselves say it.'],
      ['Last words', 'Knows the right ones, in nine traditions.'],
    ],
    items: [
      ['Beads', 'One is missing. It was given away at the right moment.'],
      ['Bell', 'Small. Some things leave when it rings.'],
    ],
    beat: ['You say the short prayer, the one that is mostly a question.'],
    good: ['heart', 'nerve'],
  },
  {
    words:
      'noble|nobleman|noblewoman|princess|prince|heir|heiress|duchess|duke|lady|lord|queen|king|countess|count|courtier|emperor|empress|aristocrat|socialite',
    looks: [
      'Posture by three governesses. A signet ring turned inwards.',
      'Very good gloves, mended where {she} thought that nobody would look.',
    ],
    past: [
      'Was promised to somebody for a harbour and two castles, and left by the kitchen door.',
      'Is the last of a great house, or at least of its furniture.',
    ],
    skills: [
      ['Manners', 'Can insult a duke so that he thanks {them} for it.'],
      ['Never heard of it', 'Has not once in {her} life queued.'],
    ],
    items: [
      ['Signet ring', 'Opens some doors and closes others.'],
      ['Unpaid bill', 'From a hat maker. It is the only honest letter {she} kept.'],
    ],
    beat: ['You wait for somebody to announce you. Nobody does. It is rather wonderful.'],
    good: ['heart', 'mind'],
  },
  {
    words:
      'mechanic|engineer|smith|blacksmith|inventor|clockmaker|watchmaker|programmer|electrician|carpenter|locksmith|tinkerer|technician|miner|builder|plumber',
    looks: [
      'Oil in the lines of both hands, like a map of somewhere useful.',
      'A screwdriver behind one ear and, when it matters, behind the other.',
    ],
    past: [
      'Built something that worked far too well, and then was asked for a hundred of them.',
      'Mended a clock for a stranger. It has struck thirteen ever since, and people have begun to ask.',
    ],
    skills: [
      ['Make do', 'Wire, spit and a hairpin. It will hold until Thursday.'],
      ['What is that noise', 'Hears which part will break, and roughly when.'],
    ],
    items: [
      ['Tool roll', 'Everything in it has been something else before.'],
      ['A spare part', 'Of what, nobody has found out.'],
    ],
    beat: [
      'Something near you is ticking that has no reason to tick. Your hand is already looking for the screwdriver.',
    ],
    good: ['hands', 'mind'],
  },
  {
    words:
      'merchant|trader|shopkeeper|clerk|accountant|lawyer|banker|secretary|bureaucrat|businessman|businesswoman|office worker|salesman|saleswoman|ceo|diplomat|politician|pawnbroker',
    looks: [
      'A pen that costs more than the coat. A coat that hopes you will look at the pen.',
      'Counts the change, the spoons and the exits.',
    ],
    past: [
      'Found a mistake of one penny in a very large account, and pulled.',
      'Sold the same horse four times. Is not proud of the third.',
    ],
    skills: [
      ['The price of things', 'And what you would really pay.'],
      ['Small print', 'Reads it. All of it. Aloud, if provoked.'],
    ],
    items: [
      ['Ledger', 'Debts on the left. The right-hand side is blank, and hopeful.'],
      ['Visiting cards', 'Six professions. All of them {hers}, at one time or another.'],
    ],
    beat: [
      'You have worked out what everything here would fetch. Force of habit. One thing you could not price at all.',
    ],
    good: ['heart', 'mind'],
  },
  {
    words:
      'hunter|huntress|ranger|scout|tracker|explorer|trapper|bounty hunter|guide|mountaineer|adventurer|cowboy|cowgirl',
    looks: [
      'Weathered like a good gate. Walks on the outside of the foot.',
      'A coat the colour of the nearest hillside.',
    ],
    past: [
      'Followed one set of tracks for a whole winter, and found that they were {hers}.',
      'Brought eleven people over the mountains. Twelve had set out.',
    ],
    skills: [
      ['Tracks', 'Who, how many, how heavy, and who was limping on purpose.'],
      ['Stillness', 'Birds sit down next to {them}.'],
    ],
    items: [
      ['Bone whistle', 'Too high for people. Something always comes.'],
      ['Flint', 'Worn to the shape of a thumb.'],
    ],
    beat: ['The birds have stopped. You notice it half a breath before anybody else would.'],
    good: ['body', 'nerve'],
  },
  {
    words:
      'writer|journalist|poet|translator|novelist|reporter|editor|playwright|interpreter|storyteller|blogger|screenwriter|ghostwriter|author',
    looks: [
      'Writes on {her} own wrist when there is no paper, so there is always something to read there.',
      'Looks out of windows for a living.',
    ],
    past: [
      'Published something true, once, and had to move.',
      'Wrote other people’s letters for a penny each, and knows what the whole town wanted to say.',
    ],
    skills: [
      ['The right word', 'Comes at once. The wrong ones come too, in company.'],
      ['Overhearing', 'Can follow three conversations and a quarrel upstairs.'],
    ],
    items: [
      ['Notebook', 'The good lines are underlined. The guilty ones are in code.'],
      ['Press card', 'Expired. Held up quickly, it still works.'],
    ],
    beat: ['You have the first sentence already. You would give a good deal not to be in the second.'],
    good: ['mind', 'heart'],
  },
  {
    words: 'pilot|driver|courier|messenger|astronaut|racer|biker|taxi driver|coachman|postman|postwoman|trucker|spacer',
    looks: [
      'A jacket with somebody else’s name on it. Sits down like a person who is just leaving.',
      'Goggle marks, all year.',
    ],
    past: [
      'Has never been late. Has once been early, which was much worse.',
      'Delivered something without asking what it was. Reads the papers very carefully now.',
    ],
    skills: [
      ['Short cuts', 'They are not on the map, for reasons.'],
      ['Anything with a handle', 'Drives it, flies it, and apologises to it after.'],
    ],
    items: [
      ['Undelivered parcel', 'No sender. Your own address, spelled right.'],
      ['Gloves', 'Lucky. The left one, anyway.'],
    ],
    beat: ['Your feet have found the quickest way out, and are waiting for the rest of you.'],
    good: ['hands', 'nerve'],
  },
  {
    words:
      'dancer|acrobat|footballer|boxer|wrestler|athlete|runner|actor|actress|performer|clown|magician|ballerina|gymnast|skater|comedian|puppeteer|stuntman|stuntwoman|model',
    looks: [
      'Never simply sits down: it is always a small entrance.',
      'Strapped ankles, straight back, and glitter from a show that closed years ago.',
    ],
    past: [
      'Fell once, in front of two thousand people, and bowed. They still think that it was planned.',
      'Understudied a star for six years. Knows every line of hers, and most of her secrets.',
    ],
    skills: [
      ['Balance', 'On rails, on ropes, between two people who are quarrelling.'],
      ['Cry at will', 'Left eye first.'],
    ],
    items: [
      ['Greasepaint', 'Three colours make a duke, a drowned man or a guard.'],
      ['Ticket stub', 'Row F, seat nine. It was empty that night.'],
    ],
    beat: ['It has gone quiet in the way that means a cue. You only wish that you had seen the script.'],
    good: ['body', 'heart'],
  },
  {
    words:
      'teacher|tutor|governess|nanny|coach|mother|father|grandmother|grandfather|widow|widower|parent|caretaker|babysitter',
    looks: [
      'A look over the glasses that has ended bar fights.',
      'A handkerchief, a biscuit and a plaster, always, in that order.',
    ],
    past: [
      'Taught half the town to read, and the other half to own up.',
      'Raised somebody who then became famous for the wrong thing.',
    ],
    skills: [
      ['That voice', 'Everybody stops. Some of them sit.'],
      ['Knows who did it', 'Always. Is waiting for them to say.'],
    ],
    items: [
      ['Red pencil', 'Has corrected a royal decree.'],
      ['Biscuit tin', 'Does not contain biscuits. Well, one.'],
    ],
    beat: ['Somebody here is about to do something silly. You can always tell. You clear your throat.'],
    good: ['heart', 'nerve'],
  },
  {
    words:
      'ghost|vampire|werewolf|demon|devil|angel|android|robot|cyborg|alien|god|goddess|dragon|immortal|zombie|shapeshifter|spirit|monster',
    looks: [
      'Nearly right. People count {her} fingers afterwards, and there are always ten.',
      'Casts a shadow about a second late.',
    ],
    past: [
      'Has had this conversation before, with somebody’s great-grandmother.',
      'Was made, or called, for one purpose. It was cancelled.',
    ],
    skills: [
      ['Not quite human', 'Does not need what you need. Misses it.'],
      ['Long memory', 'Remembers when this street was a wood.'],
    ],
    items: [
      ['Old coin', 'The face on it is familiar.'],
      ['List of rules', 'For passing as a person. Number four is “blink”.'],
    ],
    beat: ['You remember to blink. You remember to breathe. So far, so good.'],
    good: ['body', 'mind'],
  },
];

/**
 * Its details fit any trade: pockets, shoes, a note, a knife. It has the same fields as the listed
 * occupations, so code that reads a calling needs no special case for it. The first beat depends
 * on an item: it says that "the note is there", which is the "Folded note" below, so the two have
 * to change together. The second beat stands by itself. The abilities, `heart` and `nerve`, raise
 * stats in the same way as those of a listed occupation.
 */
export const DEFAULT_OCCUPATION: Occupation = {
  words: '',
  looks: [
    'The sort of face that people think they have met before. A coat with good pockets.',
    'Shoes that have come a long way, and eyes that would go further.',
    'One sleeve always pushed up, as if in the middle of something.',
  ],
  past: [
    'Left home with one bag. It was the wrong one, and has been interesting ever since.',
    'Was somewhere {she} should not have been, and saw something that nobody has explained.',
    'Grew up over a shop that sold everything but answers.',
  ],
  skills: [
    ['Notice things', 'The wrong door, the warm chair, the second cup.'],
    ['Talk to anybody', 'And be told what they have told nobody.'],
  ],
  items: [
    ['Folded note', 'In {her} own writing. From next Tuesday.'],
    ['Pocket knife', 'Two blades and a thing for horses.'],
  ],
  beat: [
    'You put your hand in your pocket, and the note is there, folded small. Not yet, you think.',
    'You have the feeling of having been expected, which is odd, for you told nobody.',
  ],
  good: ['heart', 'nerve'],
};
