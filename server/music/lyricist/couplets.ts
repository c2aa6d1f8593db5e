/*
 * Holds the stock of rhymed lines and short phrases for songs, sorted by subject, by song part and
 * by kind of music. Nearly every row is a couplet whose halves are parted by " / ", and the halves
 * rhyme with each other. A first character of +, ~, - or ! is a mark for the tone, going by the
 * texts bright, comic, sad or angry, and not part of the words; rows without one are neutral.
 * Names in braces are gaps to be filled before the line is sung. In tables that end with the
 * pattern /./, that entry matches any ordinary text, so specific entries belong before it.
 */
import type { Topic } from './topics';

/** For what no topic knows: wider fields, and at the end what goes with everything. */
export const FIELDS: readonly Topic[] = [
  {
    words:
      /\b(?:printers?|computers?|laptops?|phones?|boilers?|washing machines?|dishwashers?|fridges?|toasters?|vacuums?|wi-?fi|elevators?|lawn ?mowers?|machines?|apps?|updates?)\b/i,
    lines: `
~I hit it once, said "sorry", then / It worked for a minute. I hit it again
~The helpline said, "Is it plugged in?" / I said, "Of course." I plugged it in
~The guarantee ran out last night / It heard it go. It died all right
~I read the book, I pressed the key / The light went red, and looked at me
!I bought it new, I bought it dear / It's lasted for the half of a year`,
  },
  {
    words: /\b(?:cats?|dogs?|kittens?|pupp(?:y|ies)|hamsters?|rabbits?|parrots?|pets?|horses?|goats?|ferrets?)\b/i,
    lines: `
~I said "no", and {he} heard "yes" / That is a gift, I must confess
+The day was long, the news was bad / {he} leaned on me, and I was glad
~{he} ate at six. {he} told me, "No / I've never eaten. Quick. Let's go"
+{he} asked for little: food, a lap / A scratch, a word, another nap`,
  },
  {
    words:
      /\b(?:food|eat(?:s|ing)?|hungry|dinner|lunch|breakfast|supper|soup|curry|barbecue|bbq|pizza|tacos?|cheese|pancakes?|noodles|kebabs?|burgers?)\b/i,
    lines: `
+Somebody stir it, somebody taste / There's nothing here will go to waste
~I came for one, I stayed for three / The spoon has got attached to me
+There's steam upon the window pane / We've cleared the pot. Let's start again
~It's burned on top, it's raw below / I called it art. They ate it, though`,
  },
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
    words:
      /\b(?:roads?|drive|driving|highway|cars?|travel\w*|journey|trains?|(?<!\b(?:gas|petrol|police|fire) )station|miles?|wander\w*|bus|tram)\b/i,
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
+I've got my window open wide / There's such a lot of day outside
+Some days are heavy, this one's not / I'll take whatever it has got
+We've laughed till no one could recall / What we were laughing at at all
+My shoes know where they want to go / My heart went on an hour ago
+If I could bottle one fine day / It's this I'd drink when skies are grey
+I watch the steam, I watch the street / The quiet settles round my feet
+A page, a cup, a bit of sky / I let the hour wander by
+There's nowhere that I need to be / The window does the world for me
+I kept a smile for days like this / It fits. It's one I'd hate to miss
~I had a plan, I had a chart / It lasted till we had to start
~I'm not quite sure how it began / There was a ladder. Then I ran
~I stayed quite calm, I kept my head / I screamed a bit. I went bright red
~I'd like to blame it on the rain / It hadn't rained. I'll think again
~It could be worse. It was, at ten / I wouldn't go through that again
~I thought it through for half a day / Then did it all the other way
~My friends all said, "Just let it be" / They've never been as wrong as me
-Some doors don't slam, they only close / You hear it later, I suppose
-It's not the nights, the nights are long / It's noon, when nothing much is wrong
-I left the light on in the hall / It isn't for anyone at all
-The rooms are bigger than before / I hear my own feet cross the floor
-I keep a drawer I never use / With all the things I couldn't lose
!I counted up to ninety-three / It hasn't done a thing for me
!I kept it in, I kept it neat / Now hear it coming down the street
!I'm done with "please", I'm done with "wait" / I'm kicking dents into the gate
!My teeth are clenched, my fists are, too / I've got a scream that's overdue
!They smiled, they said they'd let me know / That smile was three long years ago
!You hear that noise? That's not the drum / That's me, and there is more to come`,
  },
];

/** For somebody who has a name. */
export const NAMED = `
+{name}, there's nobody like you, no / I've looked, I've asked, I ought to know
+If luck's a person, then it's you / {name}, that's nothing very new
+The room warms up when you come in / {name}, you've only to begin
~{name}, they broke the mould, they say / They saw you coming, and ran away
-{name}, I say it to the rain / It hands me back the word again`;

/**
 * Each couplet has {name} once, and never at the end of a half, so the rhyme holds whatever the
 * name is. In the second one it opens the line, so the name needs its capital letter: "Rosie"
 * gives "Rosie, the moon is at the door". In the third it stands inside quotation marks with a
 * comma after it, so the filling should bring no punctuation of its own. No row carries a tone
 * mark, unlike those in NAMED, so a choice by mark alone would find nothing here. The template
 * starts with a line break, which leaves an empty first row.
 */
export const LULLED = `
Close your eyes, {name}, close them slow / There's nowhere that you have to go
{name}, the moon is at the door / It only came to hear you snore
The stars have learned your name by heart / "{name}," they hum, and that's the start
Sleep, {name}, sleep, the boats are in / The blanket's up beneath your chin`;

/** For what a lullaby is to be about, beside whoever sleeps. */
export const LULLED_BY = `
{A} is yawning by your bed / And wants to hear what mother said
Good night to {a}, good night, my dear / The morning comes to find us here
{A} has closed one tired eye / The other one is on the sky`;

/**
 * Works for several sleepers named together, such as "the rabbits": "There's room for the rabbits
 * beside your bed". LULLED_BY cannot take such a filling throughout, because "{A} is yawning" and
 * "{A} has closed one tired eye" need a singular. New rows here should therefore avoid a verb that
 * depends on {a}. The gap is always inside a sentence, so the small-letter form is enough. The
 * first couplet is the same as one in LULLED_BY; a song that drew from both lists could sing it
 * twice, and a change of wording has to be made in both places to keep them alike.
 */
export const LULLED_MANY = `
Good night to {a}, good night, my dear / The morning comes to find us here
There's room for {a} beside your bed / And one soft pillow for each head`;

/** The same between the calls of a chorus. */
export const LULLED_CHORUS = `
{A} and {b} are here with you / And both of them are sleepy, too
Here comes {a}, here comes {b} to stay / And they will not go far away`;
/**
 * Needs just one sleeper, while LULLED_CHORUS needs both {a} and {b} in every couplet. {A} is the
 * form with a capital for the start of a line and {a} the one for inside a sentence: "the owl"
 * gives "The owl is here to stay with you" and "Look, the owl has come to say good night". Both
 * couplets go on with "It", and their verbs are singular, so a plural such as "the owls" would
 * read wrongly, as would a person who should be he or she. The gap never ends a half, so the
 * rhymes you/too and night/light do not depend on the filling.
 */
export const LULLED_CALL = `
{A} is here to stay with you / It wants to close its eyes now, too
Look, {a} has come to say good night / It leaves you just a little light`;

/** What stands between a long thing that is told and the line that rhymes with it. */
export const BETWEEN = `
I've told it twice, I'll tell it again
And that's the way it always goes
+And every time, it makes me smile
+Ask anyone who lives round here
~I've asked around, it's not just me
~I wrote it down so you'd believe
-I say it slowly to myself
-There's nothing more to it than that
!I've had it up to here with this
!You want to know what makes me shout`;

/** Where something has lasted. */
export const YEARS = `
{years} years, and look at us / Still running for the selfsame bus
+{years} years of it, day by day / I wouldn't give a week away
~{years} years, and not one day / Has anything been put away
-{years} years, I knew the way / My feet still walk it every day`;

/** For what somebody does, and for whatever nobody has written lines about. */
export const DEEDS = `
~{doing}: that's my whole career / I've done it now for half a year
~If {doing} were a sport, you'd see / A medal on the likes of me
+{doing}, and I don't care who knows / I feel it right down to my toes
-{doing}. It's a quiet thing / No bell, no drum, no anything`;
/**
 * {it} takes a thing, such as "tea": "Some have their gold, some have their fame / It's tea for
 * me, all the same". DEEDS needs an activity instead, because "{doing}: that's my whole career"
 * makes no sense with a thing. The gap always follows other words, so the filling is written as
 * inside a sentence, without an added capital. It never closes a half either, so any filling
 * leaves the rhyme alone. The third couplet also says "it's small" and "it's slight" of the thing,
 * which suits a singular best. Every tone mark occurs at least once, and one row has none.
 */
export const OTHERS = `
+Give me {it}, and I'm all right / I'll take the day, I'll take the night
Without {it}, what would we do? / There'd be a hole the rain came through
~You think it's small, you think it's slight? / Try going without {it} for a night
+Some have their gold, some have their fame / It's {it} for me, all the same
!It's {it} by day, it's {it} by night / I'm shouting, and I'm in the right
-There's {it}, there's me, there's not much more / And weather leaning on the door`;
/** For somebody who does something: they are he, she or they by now. */
export const LIVING = `
!{he} had {his} way, {he} had {his} say / I'm kicking down what's in the way
!{he} thought I'd bend, {he} thought I'd break / I'm wide awake, I'm wide awake
!I know {his} face, I know {his} tune / It's over, and it's over soon
"It can't be done," the others said / {he} nodded, and went straight ahead
+{he} laughed, and all the room grew wide / As if someone had let summer inside
~{he} had a plan, {he} drew it neat / It's upside down, it's incomplete
~"It's going well," I heard {him} say / There was smoke. {he} waved the smoke away
~{he} tried it left, {he} tried it right / {he} tried it once without a light
-{he} left a lamp on by the door / And never said who it was for
-{he} talked a bit to stars and rain / They didn't talk. {he} talked again
{he} kept a photo, creased in two / And looked at it when the day was through`;
/**
 * {pair} stands for two names already joined, as in "Ann and Ben, that's how it reads / Two names,
 * one door, that's all it needs". It opens every couplet, so it needs a capital, and a comma or
 * colon follows it directly, so it must not end in punctuation. Where a mark comes first, as in
 * "+{pair}", the mark has to be taken off before the first letter is looked at, or the plus sign
 * would be treated as that letter. The first halves are short because the names bring syllables of
 * their own. There are no ~ or ! rows.
 */
export const PAIRED = `
+{pair}, that's how it reads / Two names, one door, that's all it needs
+{pair}: say it, it's a song / It's been one sentence all along
{pair}, here you are / Two lamps, one road, one falling star
-{pair}, say it slow / It's something that the stones still know`;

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
!Shout it loud and shout it long / Somebody's got to say it's wrong
!No more nice and no more wait / Kick the bin and slam the gate
!One, two, three, and here we go / I've got one word left, and it's "No"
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
~Don't ask me how, don't ask me when / I know I'll do it all again
~Laugh all you like, I'm laughing, too / It could have happened to one of you
~It went so well till it began / So much for me, so much for the plan
~Nobody warned me, nobody said / I should have stayed an hour in bed
~That's my story, that's my luck / Half the town has come unstuck
-And nobody comes, and nobody calls / Just the shape of the light on the walls
-I said I would never look round / It's the quietest kind of a sound
-It's only the wind at the door / I've heard it a hundred times before
-Slow, the river, slow, the snow / I was the last of us to know
-Turn the page and close the door / Nobody asks me any more
-Leave the lamp and leave the chair / I keep on talking to who's not there`;

/**
 * These rows have no gaps, so they fit a song on any subject and need no filling. "-Take it down,
 * take it low / Some things only basements know" splits into the mark -, then two halves that
 * rhyme on low and know. Only the slash with a space on each side parts the halves; commas and
 * apostrophes belong to the text. There are rows for +, ~ and - and some without a mark, but none
 * for !, so an angry song can only be served by the unmarked ones. A new row must not contain a
 * backtick, which would end the template.
 */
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
/**
 * Kept apart from BRIDGES because rows there call for clapping, banging pots and stamping, which
 * would spoil a soft song. New rows should keep to that: nothing loud, and no order to the crowd.
 * Four of the six couplets have no mark, one has + and one has -. A choice by ~ or ! alone would
 * come back empty, so the unmarked rows are what remains for those tones. As in BRIDGES there are
 * no gaps to fill. With so few rows, a song that takes more than one should leave out those
 * already used, or the same couplet soon returns.
 */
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
