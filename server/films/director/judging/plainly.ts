/*
 * Judges whether a verb from a wish fits the deed that a picture was given to show. The word lists
 * are split once, when the module loads, into sets that nothing changes afterwards, so each
 * judgement is a lookup by deed, narrowed by feeling or pose where there is a list for that. The
 * answer has three values: true, false, and undefined for a deed without a list, which says
 * nothing against the verb. Two further checks stand apart from those lists: one for verbs so
 * common that their absence matters little, the other for pairs of a wanted and a played deed.
 */
import { table } from '../../../../kit/table';
import { waysOf } from '../../../../models/language/ancestry';
import type { Beat, Deed } from '../../script';

/**
 * Some deeds stand in for many: somebody bends over something, or is only there. These are the verbs that one would still say
 * of such a picture; with any other, what was told isn't done in it. All other deeds are what their verbs say.
 */
const PLAINLY = table<Partial<Record<string, string>>>({
  stay: 'stick stand wait be live stay hang rest lie sit remain linger float soak work exist keep loom tower hide pose watch listen sleep breathe have face belong gather relax lean hold grow cover fill surround lodge perch nest share stop pause freeze abduct kidnap steal crackle',
  look: 'press lean miss look watch stare see gaze glance peer notice peek observe admire study search inspect examine spot glare squint behold wait view regard witness check face discover recognise recognize eye stand turn blink',
  go: 'cycle pedal bike go walk run come move march step cross lead pass stroll wander rush hurry travel race roll sail drive ride fly gallop trot wade hike creep sneak stride pace charge sprint jog dash enter leave approach return drift glide swim slide follow patrol advance head make take carry continue chase flow stream crawl prowl limp tiptoe stagger stumble row paddle speed cruise steam slip trek roam flee escape journey trudge shuffle strut parade circle climb push',
  'feel=calm': 'breathe hold linger stay relax freeze stop be feel calm become get look seem go',
  'feel=crying': 'cry weep sob tear mourn grieve bawl',
  'feel=fear': 'fear back shrink flinch cower be feel look seem get become panic recoil',
  'feel=surprise':
    'find discover learn notice forget gasp startle wince surprise amaze shock freeze pause realise realize recognise recognize be feel look seem get become stop',
  'feel=thinking':
    'think wonder remember imagine dream listen hear ponder consider reflect hesitate contemplate decide',
  'feel=worry': 'worry fear be feel look seem get become hesitate doubt fret strain',
  'feel=sorrow': 'sigh mourn regret grieve miss be feel look seem get become despair',
  'feel=anger': 'frown scowl glare sulk rage fume be feel look seem get become snarl',
  eat: 'eat drink share take taste sip swallow munch chew devour lick gulp nibble bite slurp gobble graze feed try feast dine lunch have get enjoy',
  hover: 'float hover drift levitate circle orbit fly glide soar hang swim sail',
  perform: 'perform play blow read strum drum study examine practise practice sing give',
  'pose:point': 'point gesture snap show indicate',
  howl: 'howl roar growl bark meow hiss screech neigh squawk chirp sneeze cough cry scream shout sing croak crow quack moo bleat purr snarl whine snort call',
  speak:
    'speak blame accuse scold tease flirt comfort lie brag say tell talk explain announce ask answer whisper reply call mutter argue chat promise beg order shout practise practice teach recite swear insist thank greet apologize apologise confess plead warn negotiate debate discuss narrate read invite murmur complain gossip question interview lecture preach mumble pray joke address',
  'handle:possession':
    'sell offer trade own have keep hold show present deliver display advertise give swap exchange buy',
  'work:haircut': 'cut snip trim chop shave hack crop slice',
  'handle:making': 'put pitch set build construct assemble make form pile stack copy create mould sculpt bake',
  'handle:motion': 'lift carry push pull move shake lower raise drag roll heave swing turn',
  handle:
    'pin fasten attach clip find discover touch hold examine inspect study handle feel check sort adjust fiddle fumble put pet feed tie strap knock splash pinch poke nudge tickle bite sniff',
  work: 'bandage tie knot count work use operate study examine inspect check turn touch handle adjust tinker fiddle tend hover practise practice prepare make repair fix build craft assemble mend feed start press push pull load cook wind type play put set clean wash wipe polish oil sew bake mix fold paint draw scratch ring switch fasten strap clip steer flip',
  strike: 'hit punch strike slap kick smack beat knock smash attack stab slay kill defeat',
  fight:
    'fight battle duel attack spar box wrestle clash ambush struggle defend collide charge practise practice train',
  appear: 'appear emerge show surface arise materialize materialise form come rise peel step manifest return',
  approach:
    'approach come go walk run find discover reach meet catch near rush creep join enter follow notice spot hurry crawl step climb',
  wake: 'wake open blink awaken wake stir come awake',
  hug: 'forgive thank save rescue catch grab hug embrace cuddle hold kiss comfort stroke touch pat pet nuzzle put lay place rest press lick snuggle cling',
  haul: 'haul lift carry pull drag raise heave hold pick scoop take tow tug rescue bring hoist cradle drop lower',
  glow: 'glow shine gleam glitter sparkle flash blink light come fall stream sweep pass burn reflect shimmer glisten twinkle pulse glint',
  shake:
    'shake tremble rattle creak rock wobble sway move swing bang knock beat ring buzz vibrate blow flutter wave flap lean tilt topple turn rustle hum',
  open: 'open unlock unfold unroll unwrap uncork pry unseal unbolt spread swing fly burst slide creak spring pull search rummage lift crack part',
  take: 'take steal pick grab snatch seize collect fetch pluck draw retrieve find discover pull slip get catch answer lift receive remove choose gather accept hold',
  wield:
    'wield share kiss hug hold carry raise lift show brandish wave point shine swing take have press turn bring clutch unsheathe draw grip balance reach present',
});
/**
 * Words are parted at single spaces and later compared exactly, so an entry has to be one
 * lower-case verb in its base form, with one space between neighbours: a line break or a comma
 * inside a list would stick to a word, and that word would never match. Both spellings of a verb
 * need their own entry, as with "realise" and "realize". A word given twice in one list does no
 * harm, since a set keeps it once.
 */
const verbs = new Map(Object.entries(PLAINLY).map(([deed, words]) => [deed, new Set(words!.split(' '))]));

/** Whoever is in a picture does these, and nobody misses them. */
export const isOrdinary = (verb: string) =>
  /^(?:look|watch|see|stare|gaze|glance|face|stand|wait|stay|remain|be|live|have|wear|smile|grin|speak|say|talk|tell|ask|answer)$/.test(
    verb,
  );

/** Of these there are many ways, and most look alike. */
const MANNERS = /^(?:go|look|speak)$/;

/** Whether one would say that verb of such a picture; nothing where the deed is the only one of its kind. */
export function isPlainly(
  verb: string,
  { deed, feel, pose }: Pick<Beat, 'deed' | 'feel' | 'pose'>,
): boolean | undefined {
  // The narrower list replaces the general one and isn't added to it: "handle" with the pose
  // "making" finds "handle:making", where "touch" is missing though "handle" has it. A feeling
  // goes before a pose, so with both given the pose isn't looked up at all. Without either, the
  // key ends in ":undefined", matches no entry, and the deed's own list is taken. "feel" has no
  // general list, so a feeling without an entry, such as "asleep", ends as undefined.
  const known = verbs.get(feel ? `${deed}=${feel}` : `${deed}:${pose}`) ?? verbs.get(deed);
  // A missing list passes through as undefined, so whoever calls this must tell it from false: a
  // plain negation would treat "close", which has no list, like a verb that failed. The verb
  // itself is tried first, and its related words are asked for only if it isn't listed and the
  // deed is "go", "look" or "speak"; there one listed relative is enough. For "hug", "punch" is
  // false at once, however it may be related.
  return known && (known.has(verb) || (MANNERS.test(deed) && waysOf(verb, 1, true).some(one => known.has(one))));
}

/** What nearly shows it, and still isn't its contrary or somebody who only stands there. */
const CONTRARY: Partial<Record<Deed, readonly Deed[]>> = {
  close: ['open', 'work'],
  give: ['approach'],
  throw: ['wield'],
  break: ['work', 'vanish', 'shake'],
  tear: ['work'],
  eat: ['work', 'take'],
  pour: ['work'],
  write: ['work'],
  fight: ['howl', 'approach'],
  shoot: ['wield'],
  rescue: ['approach'],
  hug: ['approach'],
  push: ['work', 'approach'],
  haul: ['approach'],
  strike: ['push', 'approach'],
  dance: ['shake', 'go'],
  perform: ['work', 'dance'],
  open: ['work', 'shake', 'approach'],
};
/**
 * The order of the two matters: with "close" wanted and "open" done it is true, the other way
 * round false, because the list for "open" has no "close". Nor do the pairs chain: "strike" lists
 * "push" and "push" lists "work", yet "strike" with "work" is false. The comparison with true
 * makes a deed without a list answer false instead of undefined, and a deed set against itself is
 * false too, as none lists itself.
 */
export const isContrary = (wanted: Deed, done: Deed) => CONTRARY[wanted]?.includes(done) === true;
