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
    words: /\b(?:rain\w*|storms?|thunder|clouds?|umbrellas?|wet|puddles?|grey|gray)\b/i,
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
      /\b(?:roads?|drive|driving|highway|cars?|travel\w*|journey|leav\w+|trains?|station|miles?|wander\w*|run\w*|escape|away|bus|tram)\b/i,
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
    words:
      /\b(?:city|town|streets?|neon|lights?|downtown|rooftops?|subway|traffic|apartment|skyline|cafe|café|club)\b/i,
    lines: `
The neon spells what no one means / In bottle blues and traffic greens
The last tram sighs and shuts its doors / There's dancing on the upper floors
+The whole town hums beneath our feet / The crossing blinks along the beat
-A thousand windows, all lit through / And not a single one with you
I know a roof, I know a stair / The city can't quite find us there
+We own the night from door to sign / The dark is yours, the dawn is mine`,
  },
  {
    words: /\b(?:night|midnight|moon\w*|dark\w*|dreams?|sleep\w*|stars?|lullaby|shadows?|evening|dusk)\b/i,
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
    words:
      /\b(?:loss|lost|gone|goodbye|farewell|miss\w*|grie\w+|funeral|die\w*|dead|death|alone|lonely|lonel\w+|heartbr\w+|breakup|tears?|cry\w*|ghosts?|empty)\b/i,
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
      /\b(?:battle|war|fight\w*|sword\w*|knights?|soldiers?|army|warriors?|hero\w*|king\w*|queen\w*|throne|castle|revolution|rebel\w*|enemy|victory|vengeance|revenge)\b/i,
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
      /\b(?:home|house|family|mother|father|mum|mom|dad|sister|brother|kitchen|childhood|village|grand\w+|garden|hometown|daughter|son|baby)\b/i,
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
      /\b(?:party|danc\w+|disco|friday|saturday|weekend|celebrat\w+|birthday|summer|fun|happy|joy\w*|sun\w*|holiday|festival|friends?|friendship)\b/i,
    lines: `
+The chairs are stacked, the lamps are strung / We're old enough to be this young
+Turn up whatever makes it shake / There's no one here we have to wake
+The sun forgot to go to bed / So we went out with it instead
Your borrowed shoes, my brother's tie / We look like somebody, you and I
+One more, one more, the floor's still warm / We'll dance a hole right through the storm
-The songs run out, the floor goes bare / I'm dancing still with what was there`,
  },
  {
    words: /\b(?:winter|snow\w*|ice|frost|cold|christmas|december|frozen)\b/i,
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
      /\b(?:space|planets?|galax\w+|rockets?|astronauts?|robots?|machines?|future|cyber\w*|computers?|android\w*|alien\w*|orbit|universe|satellites?|code)\b/i,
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
There's always one light left to burn / For everyone who can't return
+I've got a pocketful of day / And I don't mind what people say
+We'll laugh about it, wait and see / The best of it is still to be
-I turned the page, it turned on me / It's hard to read what used to be
-The door's not locked, it's only closed / I'm not as brave as you supposed
We made it up as we went along / That's how you get to have a song
The years go round, the wheel goes wide / We take our turn on either side`,
  },
];

/** They say in its own words what the song is about; each needs what stands in it. The most telling ones come first. */
export const SAYINGS: readonly string[] = [
  `
+{pair}, hand in hand / The best-kept secret in the land
+This is for {pair}, right here / There's something in my eye, a tear
{pair}, who would have known / You'd each have half of one front door of your own`,
  `
+Happy birthday, {name}, you're {age} now / You don't look a day of it, take a bow
+{age} candles, one big breath / {name}, you'll laugh us all to death`,
  `
+{name}, {name}, put down your phone / There's far too much {cake} for one alone
{name}, this one's got your name on / We'll sing it till the moon is gone`,
  `
You've heard of {it} {whom}, right? / Well, pull a chair up, we've got all night
This is for {it} {whom}, they say / And no one would have it another way
-I think of {it} {whom}, and then / I put the light out, and think again
+So here's to {it} {whom}, my friend / We'll sing it loud from end to end`,
  `
{doing}, that's what I do / I'd do it better next to you
Here I am, {doing} again / I've done it now since who knows when
+If {doing} were a sport, my friend / I'd have a medal in the end
-{doing}, and no one there / It's harder than it looks, I swear`,
  `
+{years} years, and look at us / Still running for the selfsame bus
+{years} years of it, day by day / I wouldn't give a week away
-{years} years, and then a letter / It said that I would soon feel better
-{years} years, I knew the way / My feet still walk it every day`,
  `
In {town} the stones were wet / I haven't left that evening yet
+All of {town} leaned out to hear / The summer laughing in its ear
-There's half of me in {town} still / It's waiting on a window sill`,
  `
They talk about {it} in town / The kind of talk that won't lie down
I think about {it} a lot / It's most of what the evening's got
-You'd find {it} if you looked near / By what goes quiet when you hear
-I closed my eyes, {it} was there / I opened them on empty air
+Here's to {it}, and here's to light / And here's to getting home all right
+I'd sing about {it} all day / And still have better things to say
If anybody asks you why / Say {it}, and let the rest go by
Ask me once, I'll say it twice / It's {it}, and it has no price`,
];

/** What is called out where songs of a kind have always had it. */
export const CRIES: readonly (readonly [kind: RegExp, cry: string])[] = [
  [/\bshant(?:y|ies)\b/i, 'Heave away, boys, haul away'],
  [/\blullab(?:y|ies)\b|\bsleep\b/i, 'Hush now, hush now, close your eyes'],
  [/\bbirthday\b/i, 'Hip hip, hip hip, hooray'],
  [/\bpunk\b/i, 'Hey, hey, hey, hey'],
  [/\bmetal\b/i, 'Louder, louder, one more time'],
  [/\breggae\b|\bska\b/i, 'Easy now, easy now'],
  [/\bgospel\b/i, 'Oh, let it shine, let it shine'],
  [/\bcountry\b|\bbluegrass\b/i, 'Oh, the long road, the long road'],
  [/\bblues\b/i, 'Lord, I said, I said it plain'],
  [/\bdisco\b|\bfunk\b|\bdance\b/i, "Don't stop now, don't stop now"],
  [/\bbossa\b|\bsamba\b/i, 'La la la, and slow, and slow'],
];

/** The title comes twice; the lines between rhyme. */
export const CHORUSES = `
I'd know it in any crowd / Sing it soft and sing it loud
Hold on till the night is through / Every road goes back to you
+It's all that I wanted to say / It's lighting up all of the way
+Put your hands where the stars can see / There's nobody here but you and me
-And nobody comes, and nobody calls / Just the shape of the light on the walls
-I said I would never look round / It's the quietest kind of a sound
-It's only the wind at the door / I've heard it a hundred times before
It's never too far, it's never too late / I'll sing it from here to the garden gate`;

export const BRIDGES = `
And if it breaks, then let it break / There's light that only cracks can make
Say it now, say it slow / Say the thing you think I know
+Higher now, and higher still / The whole sky's rolling down the hill
-Quiet now, and quieter still / It doesn't stop, it never will
One more time, from the start / Leave out every clever part
Hold that note and let it ring / There's always one more verse to sing
If you forget the words, just hum / The rest will know, the rest will come
+Everybody, even you / The one who says he never knew
-Take it down, take it low / Some things only basements know`;
