import type { Topic } from './topics';

/** For what no topic knows: wider fields, and at the end what goes with everything. */
export const FIELDS: readonly Topic[] = [
  {
    words:
      /\b(?:sea|seas|ocean|ships?|boats?|sail\w*|harbou?rs?|light ?houses?|waves?|tides?|beach|island|coast|shore|pirates?|ferry|whales?|mermaids?|fish\w*|anchor)\b/i,
    lines: `
The harbour keeps its lanterns low / And counts the boats that come and go
There's salt on every word I say / The wind has taken half away
-I wrote your name above the tide / The water read it, and replied
-The beam goes round, the beam goes by / On empty sea and empty sky
+The morning throws its net of gold / On every boat the bay can hold
+Come hoist the sail, the wind is kind / We'll leave the heavy shore behind
We learned to steer by what we missed / A star, a bell, a hand we kissed
The deep has rooms no lamp has shown / And one of them is mine alone`,
  },
  {
    words: /\b(?:rain\w*|storms?|thunder|clouds?|umbrellas?|wet|puddles?)\b/i,
    lines: `
The gutters hum, the windows run / The streetlights drown there one by one
-It rained the day you packed your things / It's raining yet. The phone still rings
+We danced the way that puddles do / All upside down, and full of blue
I keep an extra coat for you / It's never dry, and I'm not too
-The thunder walks about upstairs / Like someone counting all the chairs
+Let it come down, let it come down / There's not a dry hat left in town`,
  },
  {
    words: /\b(?:roads?|drive|driving|highway|cars?|travel\w*|journey|trains?|station|miles?|wander\w*|bus|tram)\b/i,
    lines: `
The white lines tick beneath the wheel / And say out loud the way I feel
I packed the little that was mine / And left the key on the garden line
-I watched the town fold up behind / It wasn't cruel, it wasn't kind
+Roll down the glass and let it in / The whole wide night against your skin
The signs go by, I don't read one / I'll know the place when the road is done
+There's half a tank and half a moon / And nobody needs us back too soon
-The platform clock was right all day / It only lied when you went away`,
  },
  {
    words: /\b(?:city|town|streets?|neon|downtown|rooftops?|subway|traffic|apartment|skyline|cafe|café|club)\b/i,
    lines: `
The neon spells what no one means / In bottle blues and traffic greens
The last tram sighs and shuts its doors / There's dancing on the upper floors
+The whole town hums beneath our feet / The crossing blinks along the beat
-A thousand windows, all lit through / And not a single one with you
I know a roof, I know a stair / The city can't quite find us there
+We own the night from door to sign / The dark is yours, the dawn is mine`,
  },
  {
    words: /\b(?:night|midnight|moon\w*|dreams?|sleep\w*|stars?|lullaby|shadows?|evening|dusk)\b/i,
    lines: `
The moon has climbed the garden wall / It wants to hear, it wants it all
The clock has nothing left to say / It strikes, and puts the hour away
-I leave a chair, I leave a light / It's only me again tonight
-There's something standing on the stair / It has my name, it has my hair
+Sleep now, the dark is only deep / It holds the things you meant to keep
+The stars are out, the cats are too / And all the roofs belong to you
I counted up to ninety-nine / The hundredth dream was never mine`,
  },
  {
    words:
      /\b(?:love\w*|kiss\w*|heart\w*|romance|romantic|darling|crush|wedding|marry|valentine|together|girlfriend|boyfriend|husband|wife)\b/i,
    lines: `
You laughed before the joke was done / And that was how it had begun
Your hand found mine beneath the coat / It's still the only thing I wrote
+I'd cross the town for half a word / The sweetest half I ever heard
+You hum off-key, you burn the bread / I want it all, just like I said
-I kept your side, I kept your cup / I keep forgetting to give up
-We said forever like a date / And then we both turned up too late
You sleep like somebody who won / I guard you from the morning sun`,
  },
  {
    words: /\b(?:loss|goodbye|farewell|grie\w+|funeral|death|alone|lonely|lonel\w+|heartbr\w+|breakup|tears?)\b/i,
    lines: `
-They left the hat, they left the chair / The shape of you is sitting there
-I set two plates and put one back / The evening comes in white and black
-I said I'm fine to all who came / They nodded, and they did the same
The garden grows without a hand / It does not have to understand
-Some mornings I forget, and then / I have to hear the news again
+And still the kettle starts to sing / And still it is, somehow, the spring`,
  },
  {
    words:
      /\b(?:battle|war|sword\w*|knights?|soldiers?|army|warriors?|hero\w*|king\w*|queen\w*|throne|castle|revolution|rebel\w*|enemy|victory|vengeance|revenge)\b/i,
    lines: `
The drums have started in the hill / The birds are up, the grass is still
We sharpened what we had to hand / A spade, a song, a strip of land
-They read the names out, row by row / The wind knew more than we will know
+Stand up, stand up, the gate still stands / It's made of nothing but our hands
+The banner's torn, the banner's high / You'll have to come and ask us why
I wore the crown, it wore me thin / The cold got out, the cold got in
-The field was green, the field was ours / They'll say that it was always flowers`,
  },
  {
    words:
      /\b(?:home|family|mother|father|mum|mom|dad|sister|brother|kitchen|childhood|village|grand\w+|garden|hometown|daughter|son|baby)\b/i,
    lines: `
The kitchen light is always on / For anyone who's late or gone
The creaking gate, the kitchen clock / The spare key underneath the rock
+There's muddy boots along the hall / And someone's height on every wall
-The swing still moves, the paint has peeled / There's no one calling from the field
I know which stair will give me away / It's told on me since I could play
+Come in, come in, you're late, you're thin / There's soup, there's noise, there's room, come in`,
  },
  {
    words:
      /\b(?:party|danc\w+|disco|friday|saturday|weekend|celebrat\w+|birthday|summer|holiday|festival|friends?|friendship)\b/i,
    lines: `
+The chairs are stacked, the lamps are strung / We're old enough to be this young
+Turn up whatever makes it shake / There's no one here we have to wake
+The sun forgot to go to bed / So we went out with it instead
Your borrowed shoes, my brother's tie / We look like somebody, you and I
+One more, one more, the floor's still warm / We'll dance a hole right through the storm
-The songs run out, the floor goes bare / I'm dancing still with what was there`,
  },
  {
    words: /\b(?:winter|snow\w*|ice|frost|christmas|december|frozen)\b/i,
    lines: `
The snow has come to hush the street / It keeps the print of both our feet
-The river stopped, the mill stopped too / I would have stopped if I'd had you
+There's smoke on every roof in town / And all the sledges coming down
The breath I had turned white and flew / It went the way I wanted to
-The frost has written on the pane / I breathe, and it is gone again
+Come closer, there's a fire to share / And half the winter in your hair`,
  },
  {
    words:
      /\b(?:forest\w*|woods?|trees?|wolf|wolves|witch\w*|magic\w*|dragons?|elf|elves|fair(?:y|ies)|spells?|wizards?|fox\w*|river|mountains?|wild)\b/i,
    lines: `
The path was there, the path was gone / The trees leaned in and passed it on
The old folk never say its name / They leave it milk there all the same
+There's gold in every fern tonight / The owls are drunk on candlelight
-I gave my shadow for the fee / It has a better life than me
The river knows a word or two / It won't be hurried, nor will you
+I met a fox who wore a crown / He bowed, and let the evening down
-Don't answer when the birches call / They never meant your name at all`,
  },
  {
    words:
      /\b(?:space|planets?|galax\w+|rockets?|astronauts?|robots?|machines?|future|cyber\w*|computers?|android\w*|alien\w*|orbit|universe|satellites?|coding)\b/i,
    lines: `
The engines hum a single note / It's in the walls, it's in my throat
I send you words at speed of light / They'll reach you some November night
-The earth's a coin I cannot spend / It has no edge, it has no end
+Ten thousand suns, and every one / Looks like somebody's morning sun
I have a heart, it's made of wire / It still leans in to any fire
-They asked if I could feel a thing / I said no, and I heard it ring`,
  },
  {
    words: /./,
    lines: `
I kept the ticket, kept the tune / I said I'd come, I said it soon
I wrote it on the back of my hand / By evening it read like a foreign land
The streetlamp buzzed, the gate swung wide / There's always someone still outside
+The postman hums it, the milkman, too / It's only a matter of time till you do
+There's a coin in the fountain, a hat on the statue / And half of the pigeons are looking right at you
+We sang it to the window, we sang it to the door / The spoons fell off the table, the spoons wanted more
~I asked the plumber, I asked the priest / The one with the sandwich knew the least
~I've got a theory, I've got a chart / I've coloured it in, and it's falling apart
~I told my mother, I told the cat / One of them nodded, and that was that
-There's one shoe waiting by the stair / It's pointing out, to anywhere
-I swept the floor, I swept it twice / The dust came back, it's being nice
There's always one light left to burn / For everyone who can't return
+I've got a pocketful of day / And I don't mind what people say
+We'll laugh about it, wait and see / The best of it is still to be
-I turned the page, it turned on me / It's hard to read what used to be
-The door's not locked, it's only closed / I'm not as brave as you supposed
We made it up as we went along / That's how you get to have a song
The years go round, the wheel goes wide / We take our turn on either side`,
  },
];

/**
 * Whole verses around a line in the words of whoever asked, where nothing rhymes with it: only their second and their
 * fourth lines do.
 */
export const TALES = `
And that's how it began / With nothing but a pocket comb / And not much of a plan
I heard it on the stair / By supper half the street had come / And each had brought a chair
The moon came out to see / It put its elbows on the roof / And hummed along with me
I'd tell it any day / But someone always dries a plate / And looks the other way
It's all that people say / It's chalked up on the baker's wall / And won't be washed away
+I've told it to the sea / The sea said that it knew a bit / And told the rest to me
+The kettle knows it, too / It whistles it at breakfast time / The way that kettles do
+And, oh, you should have seen / The milkman threw his hat so high / It hasn't come back clean
+And that's the best of news / The barber danced, the baker danced / In one another's shoes
+So somebody ring a bell / And somebody put the kettle on / There's such a lot to tell
+Now isn't that a thing / I told it to a passing bird / And off it went to sing
+And all the lamps are lit / There's dancing on the garden path / And we're the most of it
+I'd shout it from the hill / I did it once, the hill went hoarse / It's whispering it still
~I wish that I were joking / The neighbours came to have a look / And one of them was choking
~I've got it all in writing / My aunt says it's a stroke of luck / My uncle says it's lightning
~I know, I know, I know / I laughed so hard I dropped my tea / And watered every toe
~The vicar had to sit / He asked me if I'd say it twice / I only said a bit
~You'll want to hold my hat / There's worse to come, there's better, too / And something with a cat
~I've got the scars to show / I'd roll my trouser up for you / But here's the chorus, though
~Don't look at me like that / I swear it on my mother's soup / And on my Sunday hat
-And no one said a word / The clock went on across the hall / The only thing I heard
-The evening came in blue / I told it to the window pane / The rain was listening, too
-It's raining on the stair / I put a saucer down for it / And sit and listen there
-The lamps come on at four / I lay my hand upon the latch / And leave it on the door
-There's nothing left to mend / I know the way the story goes / I stop before the end
-It's not a thing you say / You fold it up, you put it on / And wear it every day`;

/** Between the two halves of a line that is too long for one breath, and the line that rhymes with them. */
export const PAUSES = `
And when the evening settles down
And if you ask me how I know
And by the time the lamps come on
And somewhere on the other side
And, as my mother used to say
And in between the rain and noon
And just before the morning comes
And while the kettle hums along
And half a mile along the road
And where the road goes down the hill
And, rain or shine, and come what may
And every time the clock goes round
And when I look, and when I don't`;

/** For somebody who has a name. */
export const NAMED = `
+{name} walks in, and all the room / Forgets the rain, and starts to bloom
+Write {name} upon the window pane / And on the street, and on the rain
+{name}, {name}, say it slow / It's the sweetest tune I know
+Ring for {name}, and ring it twice / Once for luck, and once for nice
+If they ask who lit the town / Tell them "{name}", and write it down
{name}, {name}, there's the sound / That turns the tired world around
~Who's that laughing? {name}, of course / You'd hear it from a galloping horse
~Three cheers for {name}, and four for luck / Whatever comes, we're thunderstruck
-They asked for {name}, I shook my head / I spoke about the rain instead
~{name} laughed, and the teacups shook / The postman had to come and look
+Go tell the town that {name} is here / The band's too loud, the moon is near
-{name}, I say it to the rain / It hands me back the word again
-I set a place for {name} tonight / I left the door, I left the light
There's {name} in everything we sing / The first, the last, the middle string`;

export const LULLED = `
Close your eyes, {name}, close them slow / There's nowhere that you have to go
{name}, the moon is at the door / It only came to hear you snore
The stars have learned your name by heart / "{name}," they hum, and that's the start
Sleep, {name}, sleep, the boats are in / The blanket's up beneath your chin`;

/** Where something has lasted. */
export const YEARS = `
{years} years, and look at us / Still running for the selfsame bus
+{years} years of it, day by day / I wouldn't give a week away
~{years} years, and not one day / Has anything been put away
-{years} years, I knew the way / My feet still walk it every day`;

/** For what somebody does, and for whatever nobody has written lines about. */
export const DEEDS = `
{doing}, with the radio on / I looked up, and the hour was gone
~{doing}, I have got the knack / Three steps forward, two steps back
+{doing}, singing out of key / The whole street's doing it with me
-{doing}, as the light grows thin / I let the evening all come in`;
export const OTHERS = `
I walked by {it} late last night / One lamp was on, one little light
~I've talked of {it}, I've talked for days / There's room for doubt, there's room for praise
~They've put up signs, they've made a plan / It's {it}. Save yourself who can
+Go hang a lantern, bring a broom / For {it} we'll clear the room
+I thought of {it}, and I laughed / I let in half the morning draught
-They all went by, they all went on / And {it} stood till the light was gone
-I think of {it} when it rains / With all that weather down the panes`;
/** For somebody who does something: they are he, she or they by now. */
export const LIVING = `
{he} knew a road that no one knew / And whistled when the wind came through
{he} had a pocket full of string / And half an answer to everything
{he} went to bed with muddy feet / And dreamed the length of all the street
{he} kept a window open wide / In case the moon would step inside
+{he} laughed, and all the pigeons flew / The baker laughed, the postman, too
+{he} waved at me, I waved right back / With half a sandwich from my pack
+{he} danced along the garden wall / And didn't fall, and didn't fall
~{he} tried it once, {he} tried it twice / And asked the cat for some advice
~They asked {him} why. {he} scratched {his} head / "It seemed a good idea," {he} said
~{he} had a plan, {he} wrote it down / It blew away through half the town
-{he} put the evening in a drawer / And no one heard {him} any more
-{he} left the gate to swing and creak / I oiled it, and it still can speak
-{he} looked for it in rain and snow / And found the place, and let it go`;
export const PAIRED = `
+{pair}, hand in hand / The best-kept secret in the land
+Ring for {pair}, ring it twice / Once for luck, and once for rice
{pair}, here you are / Two lamps, one road, one falling star
+Write {pair} upon the wall / With room for weather, room for all
~{pair}, thick as thieves / With half the orchard up their sleeves
-{pair}, say it slow / It's something that the stones still know`;

/** What was asked for and has not been sung by the end. */
export const LEFT = `
And, oh, {left} / I nearly left it out / And, oh, {left} / It's what it's all about
There's one thing more: {left} / So sing it loud and plain / There's one thing more: {left} / And then we start again
Remember {left} / Before the song is through / Remember {left} / It's half the reason, too`;

/** What is called out where songs of a kind have always had it. */
export const CRIES: readonly (readonly [kind: RegExp, cry: string])[] = [
  [/\bshant(?:y|ies)\b/i, 'Heave away, boys, haul away'],
  [/\blullab(?:y|ies)\b|\bsleep\b/i, 'Hush now, hush now, close your eyes'],
  [/\bbirthday\b/i, 'Hip hip, hip hip, hooray'],
  [/\bpunk\b/i, 'Hey, hey, hey, hey'],
  [/\bmetal\b/i, 'Louder, louder, one more time'],
  [/\breggae\b|\bska\b/i, 'Easy now, easy now'],
  [/\bgospel\b/i, 'Oh, let it shine, let it shine'],
  [/\bblues\b/i, 'Lord, I said, I said it plain'],
  [/\bdisco\b|\bfunk\b/i, "Don't stop now, don't stop now"],
  [/\bbossa\b|\bsamba\b/i, 'La la la, and slow, and slow'],
];

/** The title comes twice; the lines between rhyme. */
export const CHORUSES = `
I'd know it anywhere I've been / By lamplight, or by tangerine
Sing it once for those who know / And once for those who have to go
There's a light on, there's a door / There's a bit of room for more
All the way and back again / Over the hill and through the rain
+Put your hands where the stars can see / There's nobody here but you and me
+Sing it from the roof, sing it from the stair / Let them hear it in the square
+Shake the windows, wake the street / There's a drum in both my feet
+Hold it up, let it catch the sun / There's enough for everyone
+One for the morning, one for the road / One for whoever carries the load
+Throw it up and catch it again / Shout it out of the morning train
+Everyone up and everyone round / Feet on the table, ears to the ground
+Up with the window, in with the air / Who's that singing? Everyone there
+Oh, what a morning, oh, what a day / Nobody's taking this one away
~Ask my mother, ask the priest / I'm the one who planned it least
~Laugh all you like, I'm laughing, too / It could have happened to one of you
~Don't tell mother, don't tell Sue / Don't tell anyone I told you
~Nobody warned me, nobody said / I should have stayed an hour in bed
~That's my story, that's my luck / Half the town has come unstuck
-And nobody comes, and nobody calls / Just the shape of the light on the walls
-I said I would never look round / It's the quietest kind of a sound
-It's only the wind at the door / I've heard it a hundred times before
-Slow, the river, slow, the snow / I was the last of us to know
-Turn the page and close the door / Nobody asks me any more
-Leave the lamp and leave the chair / I keep on talking to who's not there`;

export const BRIDGES = `
And if it breaks, then let it break / There's light that only cracks can make
One more time, from the start / Leave out every clever part
Hold that note and let it ring / There's always one more verse to sing
+Higher now, and higher still / The whole sky's rolling down the hill
+Everybody, even you / The one who says he never knew
+Sing it to the window, sing it to the wall / Sing it to the ones who can't sing at all
+Here it comes, the best of it yet / The part that nobody will forget
+Lift me up so I can see / Who's on the roof there next to me
+Clap it once and clap it twice / It's never the same, and it's always nice
~The drummer's late, he's lost a shoe / Clap your hands, and that will do
~If you don't know this part, just hum / The words will follow, the words will come
~Bang the pots and stamp the floor / The neighbours want it twice, or more
~Hold my tea and hold my coat / This next part has a difficult note
~Grandpa's dancing, so's the cat / Nobody saw it end like that
-Take it down, take it low / Some things only basements know
-One more breath and one more line / Then I'll tell you that I'm fine`;
export const QUIET_BRIDGES = `
Quiet now, and quieter still / The moon is on the window sill
Say it now, say it slow / Say the thing you think I know
Let it fade and let it go / The lamps are out, the coals are low
One soft chord and one long rest / The birds have folded, east and west
+There's a little light to spare / I left it burning on the stair
-Something hums behind the wall / It might be nothing, nothing at all`;

/** What is sung of where nobody says what, by the kind of music. */
export const ELSEWHERE: readonly (readonly [kind: RegExp, stories: readonly string[]])[] = [
  [/\bshant(?:y|ies)\b|\bsea\b|\bpirate/i, ['the last boat home', 'a captain who lost his hat']],
  [/\blullab(?:y|ies)\b/i, ['a sleepy moon', 'a boat made of blankets']],
  [/\blove\b|\bromantic\b|\br&b\b|\bsoul\b/i, ['dancing in the kitchen', 'a light in your window']],
  [/\bchristmas\b/i, ['coming home for Christmas']],
  [/\bsad\b|\bmelanchol|\bheartbr|\bblues\b/i, ['missing the last train home', 'the letter I never sent']],
  [/\bmetal\b|\bpunk\b|\brock\b/i, ['a storm over the car park', 'breaking out of this town']],
  [
    /\btechno\b|\bhouse\b|\bedm\b|\bdisco\b|\bdance\b|\btrance\b|\bfunk\b/i,
    ['dancing until the morning', 'the last ones on the floor'],
  ],
  [/\blo-?fi\b|\bchill|\bambient\b|\bjazz\b|\bcalm\b/i, ['rain on the window', 'a lamp at midnight']],
  [/\bcountry\b|\bbluegrass\b/i, ['an old truck and a dog', 'the long way home']],
  [
    /./,
    [
      'a cat on a roof',
      'the first day of summer',
      'dancing in the rain',
      'a cat who missed the bus',
      'dancing in the kitchen',
    ],
  ],
];
