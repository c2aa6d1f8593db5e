/** "At the vet's", "takes her cat to the vet": not "shouts at the vet". */
const OWN_PLACE = (who: string) =>
  `(?:${who})['’]?s(?: (?:shop|salon|office|surgery|clinic))?|(?<=\\b(?:tak|bring|driv|go)(?:es?|s|ing) [^.,;]{0,30}to the )(?:${who})`;

/** Where people say that something happens, by what goes on there or what it is called: where that is, and who is there. */
const VENUES: readonly (readonly [names: string, place: string, company?: string])[] = [
  [
    'meeting|conference|presentation|job interview|interview|zoom call|boardroom|workplace',
    'office',
    'two businessmen',
  ],
  ['exam|exams|lesson|lecture|detention|college|kindergarten|preschool|daycare|math class|test', 'classroom'],
  ['funeral|burial|wake', 'graveyard', 'a coffin'],
  ['birthday party|house party|party|sleepover|family dinner|thanksgiving|baby shower|living ?room', 'livingroom'],
  ['dinner|breakfast|lunch|dinner table|kitchen table', 'kitchen'],
  ['parade|protest|demonstration|pride', 'street', 'three people'],
  ['mall|shopping mall|shopping cent(?:er|re)|ikea|walmart|costco|target|aldi', 'shop'],
  [
    "mc ?donald[’']?s|burger king|drive[- ]?(?:thru|through)|kfc|wendy[’']?s|taco bell|pizzeria|buffet|food court",
    'restaurant',
  ],
  ["starbucks|coffee ?shop|dunkin[’']?(?: donuts)?", 'cafe'],
  ['airport|airport terminal|departure lounge|departures|arrivals|boarding gate', 'airport'],
  [
    '(?:dining|restaurant|sleeping|buffet|club) (?:car|carriage)|(?:train|railway) (?:car|carriage|compartment)|compartment',
    'office',
    'a carriagewall',
  ],
  ['bank|casino|hotel reception|reception|embassy|cinema|movie theat(?:er|re)', 'lobby'],
  ['courtroom|court|trial|parliament|congress', 'hall'],
  ['football field|soccer field|football pitch|soccer pitch|olympics|super ?bowl|world cup', 'stadium'],
  ['prison yard|exercise yard|playground', 'courtyard'],
  ['junk ?yard|scrap ?yard|landfill|garbage dump|rubbish dump', 'fallencity'],
  ['construction site|parking lot|car park|traffic jam|suburbs?|neighbou?rhood|driveway', 'street'],
  ['barbecue|bbq|garden party|backyard|back garden', 'garden'],
  ['camp|campsite|campground', 'forest', 'a tent'],
  ['zoo|petting zoo', 'park'],
  ['ranch', 'farm'],
  ['backstage|talent show|school play|concert hall', 'stage'],
  ['spa|sauna', 'bathroom'],
  [`(?:(?:hair|beauty|nail) )?salon|barber ?shop|${OWN_PLACE('barber|hair ?dresser')}`, 'office', 'a salonwall'],
  ['bunker|bomb shelter', 'basement'],
  ['laundromat|laundry(?: room)?|launderettes?|laund(?:er|r)ettes?|washeteria', 'office', 'a laundrywall'],
  [`pharmacy|drug ?store|${OWN_PLACE('chemist|pharmacist')}`, 'office', 'a pharmacywall'],
  [
    `vet(?:erinary)? (?:clinic|surgery|office|practice)|animal (?:shelter|hospital|clinic)|${OWN_PLACE('vet')}`,
    'office',
    'a vetwall',
  ],
  [
    '(?:tax|insurance|registry|passport|immigration|benefits|council|record) office|job ?cent(?:er|re)|tax authority|archives?',
    'office',
    'a taxwall',
  ],
  ['lostroom', 'office', 'a lostwall'],
  // Where its passengers are.
  ['buscabin', 'office', 'a buswall'],
  ['post ?office|sorting office|mail ?room', 'office', 'a postwall'],
  ["police (?:station|office)|sheriff[’']?s office", 'office', 'a policewall'],
  ['morgue|mortuary', 'office', 'a morguewall'],
  ['(?:amusement |video |games? )?arcade', 'office', 'an arcadewall'],
  ['bowling (?:alley|hall|cent(?:er|re)|lanes?)', 'office', 'a bowlingwall'],
  ["clinic|doctor[’']?s(?: (?:office|surgery))?|surgery|operating (?:room|theat(?:er|re))", 'hospital'],
  ['fire station|car repair shop|body shop', 'workshop'],
  ['courthouse|town hall|city hall', 'hall'],
  ["newsroom|call cent(?:er|re)|estate agent[’']?s?|real estate office", 'office'],
  ["care home|nursing home|retirement home|old people[’']?s home|orphanage", 'livingroom'],
  ['service station|truck ?stop', 'gasstation'],
  ['(?:locker|changing|dressing) room', 'corridor', 'three lockers'],
  ['bus (?:station|depot|terminal)', 'street', 'a bus'],
  ['allotment|greenhouse|nursery garden|garden cent(?:er|re)', 'garden'],
  ['hawaii|miami|the bahamas|maldives', 'beach'],
  ['himalayas?|mount everest|everest', 'snowy mountains'],
  ['heaven|paradise|afterlife|pearly gates', 'cloudcity'],
];

/**
 * The way that is said is the first captured group, and wayTo decides whether it stays. "In"
 * stands before "into" and "inside" here, but a space has to follow the group, so the longer words
 * are still found.
 */
const WAYS = 'in|at|into|inside|to|during|through|from|outside';
/**
 * Up to two of these may stand before the name, each with an article of its own after it. "In the
 * middle of a big meeting" is read as "in", "the", "middle of a", "big" and "meeting", and becomes
 * "in the office beside two businessmen". Nouns such as "office" are here too, so "at an office
 * party" is a party, and leads to the livingroom.
 */
const HOW =
  'middle of|whole|entire|boring|big|small|huge|local|fancy|crowded|busy|important|wild|crazy|empty|own|school|company|work|office|public|own';
/**
 * Built once for all texts, one pattern for each row. No letter or hyphen may touch the match, and
 * a name doesn't count when a word such as "hat" or "cake" follows: "in a party hat" stays as it
 * is. "At the dinner table" is still found, since the row has "dinner table" as a name of its own.
 * The second half is what replaces the name. It begins with a space because the way is put right
 * before it, and it names company only if the row has some.
 */
const SAID = VENUES.map(([names, place, company]): [RegExp, string] => [
  new RegExp(
    `(?<![\\p{L}-])(${WAYS}) (?:(?:an?|the|my|his|her|their|our|your) )?(?:(?:${HOW}) (?:an?|the|my|his|her|their|our) |(?:${HOW}) ){0,2}(?:${names})(?![\\p{L}-]| (?:of|hall|table|invitation|card|cake|hat|dress)(?![\\p{L}-]))`,
    'giu',
  ),
  ` the ${place}${company ? ` beside ${company}` : ''}`,
]);
/** Whoever is at a restaurant is inside, and nobody sees their way to a place that has only its back wall. */
const wayTo = (said: string, known: string) =>
  /^(?:at|during)$/i.test(said) || (/^to$/i.test(said) && /wall$/.test(known)) ? 'in' : said;

/** In heaven everything else is among clouds. */
const IN_HEAVEN =
  / (?:an? |the )?(?:beautiful |big |endless )?(?:fields?|meadows?)(?: (?:full )?of (?:wild ?)?flowers)?(?=[^.]{0,30} the cloudcity\b)/gi;

/**
 * The rows run one after the other, each on the text that the rows before it have left, so their
 * order counts and a new place name must not be a name that a later row would replace again. "At
 * the pharmacy" becomes "in the office beside a pharmacywall", while "to the zoo" keeps its way
 * and becomes "to the park". Heaven has to come last, as its pattern looks for "the cloudcity",
 * which the rows put in: "through a field of flowers in heaven" ends as "through flowers in the
 * cloudcity".
 */
export const atKnownPlaces = (told: string) =>
  SAID.reduce((text, [said, known]) => text.replace(said, (_, way: string) => wayTo(way, known) + known), told).replace(
    IN_HEAVEN,
    ' flowers',
  );
