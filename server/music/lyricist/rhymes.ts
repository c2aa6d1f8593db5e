/**
 * What can follow a line that ends with one of these words, whatever that line has told: it rhymes, and says what comes
 * of it. "+" is for bright songs, "-" for dark ones, "~" for those that may make one laugh, and the rest goes with all.
 */
const ROWS: readonly (readonly [words: string, lines: string])[] = [
  [
    'start heart part art cart smart apart chart dart',
    `That was the quiet, easy part
-It wasn't much, it broke my heart
~The rest of it's a work of art
+And, oh, that's only just the start`,
  ],
  [
    'tooth truth youth booth',
    `And that's the plain and simple truth
+The widest grin is all the proof
-And there it goes, the end of youth`,
  ],
  [
    'sea me be free tree see three key tea knee he she we degree bee agree company guarantee tv pea flea ski',
    `And half of it comes home to me
It's plain for anyone to see
-With all that grey from you to me
+And there's no place I'd rather be
~I need a chair, I need some tea`,
  ],
  [
    'city family memory party happy baby country lonely early country body somebody nobody everybody',
    `It's how it is, it's how we'll be
-There's no one here to hear but me
+And everyone's invited, free`,
  ],
  [
    'night light right sight fight white bright tonight kite bite flight knight might write quite polite height midnight moonlight daylight starlight sunlight',
    `And every window has a light
The moon leans in to get it right
-And no one's there to say good night
+I think the world will be all right
~It isn't going well, not quite`,
  ],
  [
    'day way away say play stay today grey gray may bay pay birthday holiday okay everyday yesterday highway runaway café ballet delay',
    `And that is all I'll have to say
-It took the best of me away
+It's going to be that kind of day
~I've given up. I let it stay
It's half the reason that I stay`,
  ],
  ['home foam roam comb dome chrome', `However far we had to roam\n+The long way round, the way we roam`],
  [
    'alone phone stone bone own known grown throne thrown flown unknown loan zone telephone microphone saxophone shown blown',
    `It's something that I've always known
-There's no one calling on the phone
+And no one here's too old, too grown
~My mother told me on the phone`,
  ],
  ['house mouse spouse blouse', `With nobody awake but the mouse\n+The loudest, brightest, happiest house`],
  [
    'rain train again pain plane lane chain brain spain pane explain champagne airplane cane insane hurricane remain vain',
    `And nobody can quite explain
-I can't go past that door again
+I'd do it all, and all again
~And no one's ever going to explain`,
  ],
  [
    'cat hat that flat mat rat bat chat fat sat cravat acrobat',
    `And no one argues much with that
~I had to sit down, holding my hat
+I'd throw into the air my hat`,
  ],
  ['dog fog log frog jog blog hedgehog', `You'd hear it through the thickest fog\n~I wrote it in the captain's log`],
  [
    'car far star bar guitar are scar jar tar superstar bizarre cigar caviar',
    `It's brought us here, it's brought us far
-It's left me with a little scar
+You'd see it from the nearest star
~We haven't got so very far`,
  ],
  ['road load code toad ode mode owed episode', `It's half the joy, and half the load\n-I felt it like a heavy load`],
  [
    'street feet heat beat sweet meet eat seat meat wheat sheet repeat complete defeat concrete treat tweet',
    `You'd hear it halfway down the street
+It gets into the tapping feet
-I haven't slept, I didn't eat
~I'd stand, but I have seen my feet`,
  ],
  [
    'door floor more before war store four shore roar core poor score adore ignore anymore snore explore drawer dinosaur chore bore',
    `Like nothing that I've seen before
-And no one's knocking at the door
+And everybody's wanting more
~I'm laughing on the kitchen floor`,
  ],
  [
    'wall fall all call ball tall small hall football mall crawl waterfall alcohol basketball',
    `And that's the story, that is all
-You hear the clock out in the hall
+And I feel more than ten feet tall
~I laughed till I slid down the wall`,
  ],
  [
    'sky fly high goodbye cry why eye die pie lie by try shy july butterfly lullaby tie dry reply spy fry hi',
    `And nobody can tell me why
-I never learned to say goodbye
+You'd almost think that we could fly
~I laughed until I had to cry`,
  ],
  [
    'blue you true new two through do shoe zoo view few knew flew too who grew queue glue stew canoe shampoo tattoo kangaroo crew screw bamboo barbecue review interview choo blew',
    `I didn't make it up, it's true
-The window's dark, the evening's blue
+The sky went every kind of blue
~I couldn't make it up, could you?`,
  ],
  [
    'snow go know slow show below blow grow glow though ago toe radio piano tomorrow hello no so rainbow throw video disco window pillow shadow volcano bungalow ago flamingo tango',
    `It feels like yesterday, you know
-I held on tight, I let it go
+And all the lamps begin to glow
~I told the neighbours. Now they know`,
  ],
  [
    'now how cow wow bow vow allow plough somehow meow',
    `-And no one living told us how\n+Come on, come on, let's have it now`,
  ],
  [
    'town down crown brown clown frown drown gown upside-down downtown',
    `The news is all around the town
+And nothing's going to get us down
-The rain comes in, the rain comes down
~I laughed, I had to lay me down`,
  ],
  [
    'song long wrong strong along belong gong ping-pong',
    `We'll sing it as we go along
-And, oh, the nights are far too long
+It's here, it's here that we belong
~So tell me, what could well go wrong?`,
  ],
  [
    'sing ring king thing spring bring string swing wing everything anything cling sting wellbeing',
    `And that, you know, is everything
+And all the birds begin to sing
-I'm waiting for the phone to ring`,
  ],
  [
    'mind find kind behind blind remind signed designed combined',
    `It's never very far behind
-It's always somewhere on my mind
+The best that you will ever find
~I think we must have lost our mind`,
  ],
  [
    'time rhyme climb crime dime lime bedtime lifetime summertime prime sometime overtime chime',
    `And here it is, in time, in rhyme
+We're going to have a lovely time
-And I was there, but not in time
~It's hardly what you'd call a crime`,
  ],
  ['life wife knife strife nightlife', `And that's the way it goes in life\n+The brightest morning of my life`],
  ['love above glove dove', `With half a moon hung up above\n+The kind of thing that songs speak of`],
  [
    'hand land stand band sand understand grand planned demand wonderland island brand hometown husband',
    `You have to see to understand
-It ran like water through my hand
+The finest thing in all the land
~It didn't go the way we planned`,
  ],
  [
    'head bed red bread said dead instead thread fed led ahead spread shed read wed gingerbread sled overhead',
    `"That's life for you," my neighbour said
-The words go round inside my head
+I'd rather this than go to bed
~I should have stayed at home in bed`,
  ],
  [
    'eyes skies lies surprise rise prize wise cries goodbyes fries pies ties flies sunrise exercise butterflies apologise disguise',
    `It took the whole town by surprise
-I'm no good at the long goodbyes
+There's morning in a pair of eyes
~I'd like to give it second prize`,
  ],
  [
    'face place space race grace case base trace embrace fireplace workplace suitcase staircase ace',
    `There's nothing like it any place
+You should have seen the look, the face
-And gone, with hardly any trace
~You should have seen my mother's face`,
  ],
  [
    'name game flame same came shame fame blame frame lame tame became aim',
    `And nothing after was the same
+The whole street learned to shout the name
-I'd turn, if someone said the name
~And no one here will take the blame`,
  ],
  [
    'cake lake make wake break take mistake snake ache sake steak awake shake bake earthquake heartache pancake headache toothache',
    `It's more than one small heart can take
-I lay there counting, wide awake
+So ring the bells, for heaven's sake
~It's just an everyday mistake`,
  ],
  [
    'sun fun run one done begun won gun son ton bun everyone anyone none undone nun',
    `And that is how it was begun
+There's room in it for everyone
-And no one called when it was done
~I can't believe the things we've done`,
  ],
  [
    'moon soon tune noon june spoon balloon afternoon cartoon baboon dune honeymoon lagoon raccoon saloon',
    `And still it hums its little tune
+We'll dance it all the afternoon
-It's over, as it is, too soon
~And it's not even half past noon`,
  ],
  [
    'room gloom bloom broom doom tomb groom perfume mushroom bathroom bedroom costume',
    `It takes up every inch of room\n+And all the garden's come to bloom\n-The clock sounds loud in an empty room`,
  ],
  [
    'book look cook took hook nook brook notebook cookbook',
    `You'd better come and have a look\n~You should have seen how long it took\n-I've pressed it in a heavy book`,
  ],
  [
    'boat coat note float throat goat wrote vote quote remote',
    `I wrote it down, a little note\n-There's still a lump inside my throat\n~I laughed till I had to undo my coat`,
  ],
  [
    'ship trip lip slip whip grip chip tip skip relationship spaceship friendship',
    `With half a smile upon the lip\n~I'm hanging on, I've lost my grip`,
  ],
  [
    'ground sound round found around drowned bound hound pound crowned underground merry-go-round background playground',
    `The whole town came and gathered round
-And no one, no one made a sound
+It spins the tired world around`,
  ],
  [
    'hill still will chill until bill thrill pill grill windowsill skill ill mill uphill treadmill',
    `And if it hasn't stopped, it will
-And after that the house was still
+It runs like laughter down the hill
~The neighbours have not slept, not still`,
  ],
  [
    'well tell bell smell hell shell fell spell hotel farewell sell motel seashell cell',
    `There's more to it than I can tell
+Go on and ring the Sunday bell
-I dropped a wish into the well
~It isn't going very well`,
  ],
  [
    'friend end send bend mend weekend pretend spend girlfriend boyfriend legend trend',
    `And who can say how it will end
-There's some of it you cannot mend
+And round the corner comes a friend`,
  ],
  [
    'year here near fear beer ear clear tear dear deer cheer appear disappear career pier reindeer volunteer engineer souvenir atmosphere',
    `You'd hear it, if you stood right here
+So lift your voice and give a cheer
-It's been that way for half a year
~I'd laugh, but someone's bound to hear`,
  ],
  [
    'hair air chair stair care bear there where fair prayer square share everywhere dare nightmare pair repair underwear armchair scare millionaire teddy-bear affair despair wear',
    `They talk about it in the square
+There's something sunny in the air
-I looked, and nobody was there
~I laughed so hard I broke a chair`,
  ],
  [
    'word bird heard third absurd herd',
    `The strangest thing I ever heard\n+As light, as easy as a bird\n-And no one said a single word`,
  ],
  ['girl world pearl curl twirl', `It gave the whole wide town a whirl\n+And set the streetlamps in a twirl`],
  [
    'hurt shirt dirt dessert skirt flirt alert',
    `-And nobody said it wouldn't hurt\n~There's some of it still on my shirt\nYou wear it like a favourite shirt`,
  ],
  ['work clerk jerk lurk quirk', `~I'd call it just a little quirk\nWe whistle it on the way to work`],
  [
    'fire wire desire tire tyre choir higher liar entire retire inspire campfire vampire empire',
    `You'd think the sky had caught on fire\n+And all the sparrows form a choir\n-It left me humming like a wire`,
  ],
  ['bus us fuss plus discuss platypus', `It makes no noise, it makes no fuss\n+There's no one luckier than us`],
  [
    'dance chance france romance pants plants ants glance circumstance',
    `It started with a sideways glance\n+I'd give that kind of thing a chance\n~The sofa never stood a chance`,
  ],
  [
    'dream stream team scream cream steam beam theme extreme scheme ice-cream daydream moonbeam',
    `It rises like the morning steam
+We must have stepped inside a dream
-I thought that it was just a dream
~I'd laugh, but first I'd have to scream`,
  ],
  [
    'machine queen green seen scene screen clean mean between keen caffeine bean sixteen 16 seventeen eighteen 18 trampoline magazine tangerine halloween submarine routine teen evergreen limousine sardine',
    `The finest thing I've ever seen
-With all that silence in between
~The oddest thing I've ever seen`,
  ],
  [
    'rose nose toes knows goes clothes close those shows chose snows pose suppose prose grows',
    `And how it ends, well, no one knows
+From sunny head to tapping toes
~From foggy glasses to frozen toes
-And that's the way the cold wind blows`,
  ],
  [
    'mine line wine shine fine sign nine pine divine design define spine sunshine valentine online skyline coastline deadline moonshine',
    `And somehow it will all be fine
+The sun leans in to give a shine
-I said, "I'm fine." I wasn't fine
~I must have missed the warning sign`,
  ],
  [
    'ice nice twice rice mice price advice dice spice paradise slice lice device',
    `You don't see that kind of thing twice\n~I'd like to give you some advice\n-I paid for it, I paid it twice`,
  ],
  [
    'side ride tide wide pride hide cried died tried guide bride outside inside beside slide countryside seaside homicide',
    `The whole sky opened, high and wide
-I said it's rain. I think I cried
+And every one of us burst with pride
~You can't say nobody has tried`,
  ],
  [
    'hole soul whole goal coal roll stroll control pole bowl role patrol',
    `It's good for body, good for soul\n~The whole thing's slightly past control\n-It's left behind a little hole`,
  ],
  [
    'old cold gold told hold sold bold rolled fold marigold household scold',
    `The half of it has not been told
+And all the windows turned to gold
-And then the evening air went cold
~At least, that's how I have been told`,
  ],
  [
    'hope soap rope slope telescope envelope pope cope',
    `It takes a bit of luck and hope\n-I'm hanging on by half a rope\n~I'm holding on, but it's wet rope`,
  ],
  [
    'joke smoke broke woke spoke folk cloak oak coke',
    `And off it goes, like chimney smoke\n~I swear to you, it's not a joke\n-And that was how the morning broke`,
  ],
  [
    "rock clock sock knock lock block shock dock o'clock peacock",
    `You'd set your watch, you'd set your clock\n~It came as something of a shock`,
  ],
  ['walk talk chalk hawk fork cork', `It gives the neighbours cause to talk\n+There's music in the way we walk`],
  [
    'sleep sheep deep keep weep creep jeep cheap steep heap asleep',
    `It's just the kind of thing you keep
-The river's wide, the river's deep
+As soft as wool, as warm as sheep
~I'd count it, if I could, like sheep`,
  ],
  [
    'week speak cheek leak peek creek weak antique unique sneak peak seek',
    `-And I can hear the floorboards creak\n+We danced about it cheek to cheek\n~We've talked of nothing else all week`,
  ],
  [
    'leaf grief thief brief belief relief chief beef reef handkerchief',
    `It's strange, it's strange beyond belief\n-The night is long, the day is brief`,
  ],
  [
    'gone on dawn lawn swan upon marathon drawn yawn',
    `And still the music carries on\n-I turned around, and it was gone\n+We'll dance it barefoot on the lawn`,
  ],
  ['lost cost frost crossed tossed', `-And no one tells you what it cost\nYou'd see it written in the frost`],
  ['luck duck truck stuck buck struck', `~It's what I'd call a spot of luck\nWe stood there grinning, thunderstruck`],
  [
    'up cup pup ketchup breakup makeup',
    `It shook the tea inside my cup\n+And all the morning lights right up\n~I sat right down, I stood right up`,
  ],
  [
    'drum thumb come mum some dumb crumb gum plum',
    `There's better yet, there's more to come\n+It sets you tapping, finger and thumb`,
  ],
  ['mom calm', `And all the sea was flat and calm`],
  [
    'dad sad mad bad glad had',
    `+And that's the best I've ever had\n-I tell them that it's not so bad\n~It's not that good, it's not that bad`,
  ],
  [
    'shoes blues news lose choose snooze cruise booze',
    `It should have been the evening news\n+We danced right through our Sunday shoes\n-It gave the kitchen clock the blues\n~You'd laugh, if you were in my shoes`,
  ],
  [
    'pool school cool fool rule stool cruel jewel',
    `You'll learn it neither at home nor school\n~I've never felt so great a fool\n+It feels like summer after school
+Like jumping in the swimming pool`,
  ],
  [
    'tears years ears fears beers cheers',
    `+So lift your glass and give three cheers
-I said it's dust. I meant the tears
~You'd know it, if you've still got ears
The best that I have heard in years\n-I've kept it in for years and years\n+I haven't laughed like this in years`,
  ],
  [
    'hours flowers showers powers towers ours',
    `I could go on like this for hours\n+It smells of summer, after showers\n-I've looked at nothing now for hours`,
  ],
  [
    'plan man can fan van pan began ran than japan caravan snowman superman',
    `And that's the way it all began
~It isn't what you'd call a plan
+Come catch us, catch us if you can`,
  ],
  [
    'hands stands lands plans bands sands understands',
    `It's something no one understands\n+And everybody's clapping hands`,
  ],
  [
    'back black track snack sack crack pack attack jack heart-attack backpack setback',
    `The road goes on, we don't look back
-And some things won't be coming back
~I had to stop and have a snack`,
  ],
  [
    'best rest chest west test nest guest dressed quest pest guessed arrest vest obsessed stressed',
    `And you can guess at all the rest
-There's something heavy on my chest
+We're who we are, and at our best
~I'd say we did our level best`,
  ],
  ['past last fast cast blast breakfast', `It happened slow, it happened fast\n-The good things never seem to last`],
  [
    'ex next text complex',
    `~I'd put it in a morning text\n~And I can't wait to see who's next\nYou never know what's coming next`,
  ],
  ['dust trust must rust crust bust', `You do the things you feel you must\n-And all the rest has gone to dust`],
  ['storm warm form swarm dorm uniform', `+And somehow it has kept us warm\nThe sky drew up into a storm`],
  [
    'dark park spark shark bark mark ark remark',
    `You'd hear it halfway through the park\n-And here I'm whistling in the dark\n+It only takes a little spark`,
  ],
  ['story glory', `+So here's to luck, and here's to glory\n~And that's not half of all the story`],
  ['mother brother other another', `One door shuts, and then another\n+You'll never meet with such another`],
  ['water daughter', `~And things don't go the way they oughter\nIt rang like bells across the water`],
  ['winter splinter', `It got in like a little splinter`],
  ['summer drummer', `+We marched behind some sunburnt drummer`],
  ['dinner winner thinner beginner', `~It's not a sport for a beginner\n+And everyone's a kind of winner`],
  [
    'letter better sweater together weather leather feather',
    `It may get worse, it may get better\nAnd no one's going to blame the weather`,
  ],
  ['morning warning', `And no one gave us any warning`],
  [
    'money honey funny sunny bunny',
    `~It's awful, and it's awful funny\n+And half the street is bright and sunny\n-I tried to laugh. It wasn't funny`,
  ],
  ['river shiver forever never whatever', `It gave the moon a little shiver`],
  ['singing ringing bringing', `And all the little bells are ringing`],
  ['farm arm charm alarm harm', `It has its own peculiar charm\n-I feel it like a heavy arm`],
  [
    'dinosaurs roars floors doors claws',
    `+You hear them stamping over floors\n~With all their manners, and their claws`,
  ],
  ['garden', `~I'd tell you more, I beg your pardon\n+It's where the sun forgets to harden`],
  ['neighbours neighbors', `~It's all they get for all their labours`],
  ['talking walking', `+And off we go, we just keep walking\n~The kettle's tired, the clock is squawking`],
  ['sister mister', `-And don't you ask me if I missed her\n+The sun got up on time, and kissed her`],
  ['loses chooses bruises', `~It's not the kind of thing one chooses`],
  ['80 eighty', `+So light them up! The cake is weighty`],
  ['30 thirty', `+Still loud, still late, still rather flirty`],
  ['50 fifty', `+Still first to dance, and still quite nifty`],
  ['five 5 alive drive arrive jive dive', `+It's good, it's good to be alive\n-I don't know when we will arrive`],
  ['six 6 tricks sticks bricks', `+With half a hundred brand-new tricks`],
  ['seven 7 heaven eleven', `+It's half past cake, it's nearly heaven`],
  ['ten 10 pen men then again', `+And if we could, we'd start again`],
  [
    'crocodile smile while mile style file aisle isle',
    `It's stayed with me for quite a while\n+And all the street's begun to smile\n~It's danger, but it's danger with style`,
  ],
  ['am', `~With no one up to say "ahem"`],
  ['computers phones bones stones', `I feel it in my very bones`],
  ['kitchens chickens', `~And that is how the story thickens`],
  ['dancing romancing', `+And even all the chairs are prancing`],
  ['working shirking', `~The only thing that isn't working`],
  ['crying trying flying lying dying buying', `-I'm not all right, but I am trying\n+And for a moment we were flying`],
  ['waiting skating', `-The kettle's cold, the lamp is waiting`],
  ['sleeping weeping keeping', `It's something that is worth the keeping`],
  ['battle rattle cattle', `You hear the kitchen windows rattle`],
  ['table able stable', `+And I would help, if I were able`],
  ['apple chapel', `It's going round the village chapel`],
  ['castle hassle', `~It's charming, but it's such a hassle`],
  ['trouble bubble double', `~It started small, and then went double`],
  ['candle handle', `It's more than one man's heart can handle`],
  ['paper caper', `~It may have been a foolish caper`],
  ['lover cover over', `-And some of it I won't get over`],
  ['power hour flower shower tower', `It's growing on me by the hour`],
  ['laundry', `~It's put me in a kind of quandary`],
  ['coffee toffee', `~It's gone as stiff and dark as toffee`],
  ['computer scooter commuter', `~I should have gone and bought a scooter`],
  ['friday', `+It's going to be, it's going to be my day`],
  [
    'monday sunday someday',
    `+We'll make of it a fun day, sun day
It's going to be all right, one day
!He'll hear from me, he'll hear it one day`,
  ],
  [
    'cheese knees please trees breeze keys bees seas freeze peas ease disease expertise overseas',
    `You'd hear it whispered by the trees
+As easy as a summer breeze
-It went right through me like a breeze
~I laughed until I hurt my knees`,
  ],
  [
    'socks box rocks fox clocks locks lunchbox mailbox',
    `~I keep the proof inside a box\n-I keep what's left inside a box`,
  ],
  ['boots roots suits flutes fruits', `It goes right down into the roots`],
  ['heels wheels feels meals deals', `I only know the way it feels`],
  ['laugh half giraffe photograph', `You haven't heard the better half\n+It only made the others laugh`],
  ['bath path', `It led us down a crooked path`],
  ['dreams seems streams teams', `It's never quite the way it seems`],
  [
    'wait late gate plate fate hate great date weight straight eight skate debate chocolate',
    `+Come in, come in, it's not too late\n-I said it, but I said it late\n~The rest of us can only wait\nThere's someone swinging on the gate`,
  ],
  [
    'stars cars bars guitars mars scars',
    `And half the sky came down in stars
With nothing but two old guitars`,
  ],
  ['desk risk', `It's only life, it's worth the risk`],
  [
    'tent went sent rent spent bent argument moment',
    `And no one knew just what it meant\n~And no one here has got a cent
~I can't say where the morning went`,
  ],
  [
    'wind grin bin skin in begin win twin thin violin',
    `+You should have seen the morning grin\nIt's time to let the others in\n-It's cold, it gets beneath the skin`,
  ],
  ['leave believe sleeve eve grieve', `It's more than most folk would believe`],
  ['bridge fridge ridge', `~The proof of it is in the fridge`],
  [
    'shop stop top pop drop cop mop rooftop laptop hop',
    `And once it starts, it doesn't stop\n+From tapping toe to tippy-top`,
  ],
  ['lamp stamp damp camp', `I read it by the kitchen lamp`],
  ['kid did hid lid bid', `I'd not believe it, but they did\n+And, oh, I'm glad, I'm glad they did`],
  ['nurse verse worse purse universe', `It may get better, may get worse`],
  ['boy toy joy', `+There's no such thing as too much joy`],
  ['child wild smiled', `+You should have seen how someone smiled\nThe night was warm, the night was wild`],
];

/**
 * From a word to the lines that may follow it, so that a lookup needs no walk through the rows. It
 * is filled once, when the module loads, and after that rhymesWith only reads it. The keys are
 * compared exactly, so a word in ROWS has to be written as lastWord gives it back: in small
 * letters, with nothing but letters, digits, apostrophes and hyphens, like "o'clock" or
 * "ping-pong". One written with a capital would never be found. A Map also has no inherited keys,
 * so a song line that ends with "constructor" finds nothing.
 */
const lines = new Map<string, string[]>();
// Turns the rows inside out. A word that stands in two rows gets the lines of both, in the order
// of the rows: "again" takes four from the row of "rain" and then one from the row of "ten", five
// in all. The spread makes a new array for each word, so neighbours in a row share no list. Words
// must be parted by exactly one space, since two would make an entry for the empty word, which a
// blank line would then find. filter(Boolean) drops empty lines, but a line that is indented keeps
// its spaces, and its mark would no longer come first.
for (const [words, text] of ROWS)
  for (const word of words.split(' '))
    lines.set(word, [...(lines.get(word) ?? []), ...text.split('\n').filter(Boolean)]);

/**
 * The word a line rhymes on, as a key for the map. The sign class is taken out wherever it stands
 * in the last piece, so "could you?" gives "you" and a quoted "ahem" loses its quotes. \p{L} with
 * the u flag keeps letters beyond a to z, without which "café" would become "caf" and miss its
 * row. Digits stay for keys such as "80", the hyphen for "merry-go-round". Pieces are split at
 * spaces alone, so a space at the end leaves an empty last piece and the result is ''. An empty
 * line gives '' as well.
 */
const lastWord = (line: string) => (line.toLowerCase().split(' ').at(-1) ?? '').replace(/[^\p{L}\p{N}'-]/gu, '');

/** What rhymes with a line, and doesn't end like it. */
export function rhymesWith(line: string): string[] {
  // The trim matters, because lastWord takes whatever follows the last space: "out in the rain "
  // would give '' and find no rhyme, while trimmed it gives "rain". The lines of the table have no
  // space at their end, so the filter below can hand them to lastWord as they are.
  const last = lastWord(line.trim());
  // A word the table doesn't know gives an empty list, and so can one it knows: both lines in the
  // row of "home" end with "roam", so "home" gets two and "roam" none. For "again", three of its
  // five lines end with "again" and fall out, which leaves the two that end with "explain". Whole
  // words are compared, so after "midnight" a line that ends with "night" may still come. The
  // marks are left at the front for the caller to choose by and take off. filter makes a new
  // array, so a caller may change the result without touching the table.
  return (lines.get(last) ?? []).filter(one => lastWord(one) !== last);
}
