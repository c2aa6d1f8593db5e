/*
 * Holds stock lyrics for songs that are not tied to a life event: villains, battles, sport,
 * travel, sleepless nights and the like, with general-purpose sets at the end. The earlier entries
 * are found by testing text against their patterns, while the closing ones share a pattern that
 * cannot match and so must be picked by some other means, such as their name. Stanzas are stored
 * as rows of text with separators, tags and brace markers that have to be resolved before singing.
 * The order of the entries matters to a first-match scan, since their patterns overlap.
 */
import type { SongTheme } from './theme';

/**
 * An empty negative lookahead fails at every position, because the empty pattern inside it always
 * succeeds. It therefore matches no text at all, not even an empty string. It lets an entry fill
 * its words field with a real RegExp, so a scan can call test on every entry without a special
 * case, yet never select these. An empty pattern would do the opposite and match everything. The
 * one object is shared by several entries, which is harmless because it has no flags and keeps no
 * state.
 */
const NEVER = /(?!)/;

/**
 * The entries from self onward all use NEVER, so quiet is the last one that text can reach through
 * its pattern. Giving one of them a live pattern would make it compete with the entries above it.
 * The reverse holds too: a new entry meant to be found by its words needs a pattern of its own,
 * and its place among the others decides who wins when both match.
 */
export const OTHER_SONG_THEMES: readonly SongTheme[] = [
  {
    name: 'villain',
    words: /\b(?:villain\w*|evil|tyrant|dark lord|antagonist|nemesis|sorceress|necromancer|usurper|warlord)\b/i,
    isTale: true,
    mood: '*!',
    choruses: `
Lock the windows, bar the door / There was a heart there once before
Say it low or not at all / The shadow's longer than the wall
Bow your head and hold your breath / There's someone here who's not met death
Three times knock, and then be still / There's a light going up on the hill`,
    verses: `
There's frost on every cup {he} fill{s} / There's silence where {he} put{s} {his} hand / And one red lamp upon the hills / To show whose name is on the land
They wrote the name in ink, it burned / They wrote the name in stone, it cracked / They say that somewhere, something turned / And never once was given back`,
    bridges: `
And still, some nights, behind the throne / Somebody hums, and hums alone
Ask what it cost, and no one will say / The bill is still being paid today`,
  },
  {
    name: 'battle',
    words:
      /\b(?:battle\w*|last stand|siege|war(?:riors?)?|final fight|boss fight|army|armies|sword\w*|charge of|guild|clan|legion)\b/i,
    isTale: true,
    mood: '*',
    choruses: `
Shields together, hold the line / One for your hand, and one for mine
Let them come, we're standing yet / They will remember, if we forget
Drum on the shield and stamp on the floor / We've been here once. We've held it before`,
    verses: `
We were not many, we were tired / We had one song, we sang it low / The arrows came, the night caught fire / And no one took a step to go
The horns went up, the birds went still / The morning came up black and red / And every torch upon the hill / Was one for every word we'd said
My father's sword, my mother's name / My brother's boots, a size too wide / The dark came up, the same old same / I looked, and you were by my side`,
    bridges: `
And if we fall, then let it be / With faces up, and standing free
Count us at dawn, count us again / If there's but one, that one is ten`,
  },
  {
    name: 'business',
    words:
      /\b(?:jingle|advert\w*|commercial|(?:my|our) (?:\S+ )?(?:bakery|shop|store|caf[eé]|restaurant|company|business|salon|bar|pub|brewery|podcast|channel|studio|start-?up|food truck))\b/iu,
    mood: '+~',
    choruses: `
The door's wide open, come on in / You'll leave it wearing half a grin
Just round the corner, just for you / And tell your mother. Bring her, too`,
    verses: `
There's someone there who knows your name / There's someone there who likes your hat / No two days ever are the same / And we are rather proud of that
We open up before the birds / We sweep the step, we light the sign / We're not so good with clever words / Come in and see. You'll be just fine`,
    bridges: `
Come once, and we'll remember you / Come twice, and you'll be family, too`,
  },
  {
    name: 'sport',
    words:
      /\b(?:(?:football|soccer|rugby|hockey|basketball|netball|handball|volleyball|baseball|cricket|swim|our(?! (?:office|work|sales|support|project|marketing|design|night|kitchen|cleaning|ward|care|book|research|\S+ing)\b)) (?:\S+ )?(?:team|club|chant|song|anthem)|under[- ]?\d+s|fc \S+|stadium|championship|world cup)\b/i,
    mood: '+!~',
    choruses: `
Sing it if we win or fall / One for the badge and one for all
Scarves up high and voices, too / The sky can do what it wants to do
Up on your feet and off your chair / There's something like hope in the evening air`,
    verses: `
It's raining sideways in the stand / The pie is cold, the tea is, too / There's nowhere better in the land / There's nothing I would rather do
My father brought me, small and cold / He bought me chips, he held my hat / We lost by six. I was six years old / I've never been cured of that`,
    bridges: `
Win or lose, we're here, we're loud / One small team and one proud crowd
One more minute, one more try / Nobody sits, and nobody's dry`,
  },
  {
    name: 'motivation',
    words:
      /\b(?:motivat\w+|workout|(?<!behind the )gym|marathon|never giv(?:e|ing) up|keep going|training|no excuses|anthem for (?:me|myself)|believe in (?:myself|yourself))\b/i,
    mood: '!+',
    choruses: `
One more time, and then one more / That's what the morning's waiting for
Up when I fall, and up when I stand / I've got the day by the back of the hand
Nobody's coming, nobody's late / It's me and the day, and the day can wait`,
    verses: `
Nobody claps at half past five / There's just the breath, there's just the street / There's just the fact that I'm alive / And that I've got two working feet
I've been the last, I've been the slow / I've been the one who had to stop / But every hill I've come to know / Is shorter seen from near the top`,
    bridges: `
Not for the photo, not for the cup / The whole of the secret is getting up
Fall down seven, get up eight / That's all I know of being great`,
  },
  {
    name: 'home town',
    words:
      /\b(?:grow(?:ing)? up|grew up|(?:home|small) ?town|childhood|where I(?:'m| am) from|my (?:village|hometown))\b/i,
    mood: '+-',
    choruses: `
You're in the way I say my name / I've changed a lot. You stay the same
I left you with a suitcase and a grin / You left a light on, so I'd come back in
One road in and one road out / That's what the songs are all about`,
    verses: `
There's one who waves from every car / They know my mother, know my shoes / You're never just the one you are / You're someone's kid, and someone's news
We kissed behind the petrol pump / We swore we'd leave and never write / I still know where the road goes "bump" / I still slow down for it at night`,
    bridges: `
I said I'd go, and so I did / I've got your dust on me. I'm still that kid
They'll ask me where I'm from, and then / I'll see that street light flicker again`,
  },
  {
    name: 'away',
    words:
      /\b(?:summer|holidays?|vacation|road ?trip|beach|island|trip to|city|streets of|travel\w*|backpack\w*|camp)\b/i,
    mood: '+',
    choruses: `
Don't wake me up, don't call me in / I've got the sunlight on my skin
We'll say we only stayed a day / And half of me will always stay
Shoes in my hand and salt in my hair / If anyone asks, I'm still out there`,
    verses: `
We've lost the map, we've lost the time / We've found a wall to sit upon / The bells are ringing half past nine / The light says it will carry on
I can't pronounce a thing I eat / I point, I smile, it comes with rice / There's music going down the street / I've waved at it. It's waved back twice`,
    bridges: `
Send a postcard, write it small / "It's perfect here." And that is all
I'll bring home sand in every shoe / I'll find it in winter. I always do`,
  },
  {
    name: 'tavern',
    words: /\b(?:taverns?|drinking songs?|pub songs?|last round|the inn)\b/i,
    mood: '~+*',
    choruses: `
Fill it high and pass it round / There's not a thirst that can't be drowned
One for the road, and one for the door / And one for the fellow asleep on the floor
Clap on the table and stamp on the stair / Whoever's not singing can pay for a chair`,
    verses: `
The landlord says he's closing soon / He's said it since a quarter past / There's someone dancing with a spoon / There's one who swore this was his last
The fire is low, the stories aren't / That fish was small an hour ago / It now could swallow half the barn / And nobody has told it so
We've drunk to kings, we've drunk to queens / We've drunk to someone's cousin's cow / We've drunk to what the next verse means / We'll drink to that one, too, and how`,
    bridges: `
And if the roof should leak tonight / We'll hold our mugs where the dripping's right
The moon looked in and shook her head / She's had to carry some home to bed`,
  },
  {
    name: 'party',
    words: /\b(?:party|parties|dancing|dance ?floor|club|nightclub|disco|saturday night|friday night|rave|karaoke)\b/i,
    mood: '+~',
    choruses: `
Turn it up, the night is ours / We'll give it back in a couple of hours
One more time around the floor / And if it ends, then ask for more
Shoes off, lights on, windows wide / There isn't a wall that can keep us inside`,
    verses: `
My shoes said no, my knees said wait / The music said, "Don't ask them, then" / It's much too loud, it's far too late / Oh, play the first one once again
There's glitter in my only coat / There's someone singing on the stair / I've lost my voice, I've lost my note / I've found a feather in my hair`,
    bridges: `
The lights come on, and no one goes / We've got the beat still in our toes
Tomorrow's got a lot to say / Tomorrow isn't here. Let's play`,
  },
  {
    name: 'sleepless',
    words:
      /\b(?:anxi\w+|panic|insomnia|can(?:'t|not) sleep|not being able to sleep|depress\w+|burn ?out|overthink\w*|mental health)\b/i,
    mood: '-+',
    choruses: `
Breathe in four and breathe out six / It's just a night, it's just its tricks
It's loud in here for such a small room / But mornings come, and this one's soon
Hand on my heart, and feet on the floor / I've been here before, I'll be here no more`,
    verses: `
I know the hour by its hum / I know which floorboard will complain / I know the thoughts before they come / They wipe their feet. They come again
They say to count, they say to breathe / They say to think about the sea / I think of something said to me / In nineteen hundred ninety-three`,
    bridges: `
And when it's light, I'll make some tea / And be quite kind, for once, to me
It's not the truth, it's just the hour / The night has much more mouth than power`,
  },
  {
    name: 'quiet',
    words:
      /\b(?:rain\w*|caf[eé]|lo-?fi|chill|midnight|window|snow\w*|autumn|fog|calm|evening|sunset|sunrise|coffee)\b/iu,
    mood: '.-',
    choruses: `
Let it all go by out there / One more cup, and one more chair
Nothing to do and nowhere to be / Just the window, the lamp and me
Slow is the hand and low is the light / There's nothing to win, and no one to fight`,
    verses: `
The streetlights swim along the pane / A spoon goes round, a page is turned / It's all been said, it's said again / There's nothing here that must be learned
Somebody's laughing two doors down / Somebody's drying off a plate / There's half a moon above the town / It isn't early, isn't late`,
    bridges: `
And if it stops, I'll stay some more / I don't know what the hurry's for
Breathe in the dark, breathe out the day / It wasn't heavy, anyway`,
  },
  {
    name: 'self',
    words: NEVER,
    mood: '~+',
    choruses: `
Take off your hat when I come through / I'm terribly kind, and I'm talking to you
I don't explain, I don't say why / I'm who I am, with my head held high
You fill the bowl, you hold the door / I've never found out what else you're for | pet`,
    verses: `
I've looked around, I've looked you through / I've looked at what the others do / I'd change a thing, or maybe two / But not in me. I mean in you
They say I'm proud, they say I'm loud / They say I've got a certain walk / I've never thought much of a crowd / I let them look. I let them talk
You think you chose me, long ago / You think I came because you called / I'd seen your shoes. I liked them, though / I've had the left one since. Enthralled | pet`,
    bridges: `
So that was me, and that was that / I'll take the applause on the welcome mat
And if you liked it, do say so / I knew it anyway. But go`,
  },
  {
    name: 'two',
    words: NEVER,
    mood: '+-',
    choruses: `
Half of me stays, and half of me goes / And which of us wins it, nobody knows
You say the left, and I say the right / And still we meet in the middle at night`,
    verses: `
We've had this talk in every room / We've had it soft, we've had it loud / We've had it leaning on a broom / And once on tiptoe, in a crowd
You've got a point, and so have I / We've got two points, and one front door / We've got one bed, we've got one sky / I couldn't tell you what it's for`,
    bridges: `
So ask me now, and ask me slow / I'd hate to stay. I'd hate to go`,
  },
  {
    name: 'trouble',
    words: NEVER,
    mood: '~!',
    choruses: `
Why today, and why this way / I've counted to ten since yesterday
I've asked you nicely, I've asked you twice / I'm running out of good advice
Somebody, somebody, tell me why / I've used up every curse and sigh
Some have the sun, and some have the sea / And some have exactly what's happened to me`,
    verses: `
I've been a patient, decent soul / I've paid my bills, I've washed my socks / I had my life under control / And then I met this paradox
I rang the number on the back / They played me music, soft and slow / I know that tune now, front to back / I hum it everywhere I go`,
    bridges: `
And one day I'll be old and wise / And this will still be a surprise
And still, if it were gone, it's true / I wouldn't know what else to do`,
  },
  {
    name: 'thing',
    words: NEVER,
    mood: '+~',
    choruses: `
Some have the money, some have the fame / I have this, and I know its name
If you know it, sing along / If you don't, I'll sing it long
Write it large and write it red / It's the first thing in my head
Ask me once, and I'll tell you why / Ask me twice, and I'll start to cry
Hang it up in a golden frame / There's nothing else that is quite the same
Sing it in the bath, sing it on the stair / Sing it to the people who couldn't care`,
    verses: `
I've looked it up, I've written it down / I've asked the oldest man in town / He took his hat off, scratched his head / "You mean {h}?" was all he said
We had a vote, we raised our hands / We voted rivers, kings and lands / And when they asked what came in first / It was {h}, unrehearsed
Some people sing of love and pain / Some people sing about the sea / I'm singing of {h} again / It's all the same to me
The world has wars, the world has kings / The world has clever things to say / And I have {h}, of all things / It's got me up and through the day
They'll ask me, "What was that about?" / I'll say it's {h}. They will stare / I'll say it twice, and once I'll shout / And some will nod, and some will care
!Don't talk to me of moon and rain / Don't talk to me of what is wise / It's {h}, it's {h} again / It's smoke and salt in both my eyes
It isn't much to look at, no / You'd walk right by it, most of you / But I was there. I had to know / And now I'm telling it to you
Some things you choose, and some choose you / I never had it on my list / It came on in, the way things do / And showed me all that I had missed
And if they ask me what I'd save / If all the rest should have to go / I'd say it loud, I'd say it brave / They'd shake their heads. But I would know`,
    bridges: `
There's books on love, there's books on war / This is what no one wrote before
And when I'm old, and when I'm through / I'll still remember this. Will you?`,
  },
  {
    name: 'tale',
    words: NEVER,
    isTale: true,
    mood: '*+',
    choruses: `
It's all quite true, or nearly so / I heard it from one who ought to know
Tell it again, and tell it slow / I want to hear how the good parts go | light
Nobody knows it, nobody knew / And now it's been told to me and you
Over the hill and over again / It started small, and look at it then
Here's to the small, and here's to the strange / To all of those who never change | light
Nobody's looking, nobody knows / That's how the best of stories goes`,
    verses: `
They say that when the wind is right / And all the shutters closed and barred / You'll hear a step there, late at night / Go once around the empty yard | dark
And if you ask what happened then / They pour a cup, they pull a chair / They start it from the top again / And every time, there's more in there
The years went by, as they will do / The road grew grass, the sign fell down / But ask the old ones, one or two / They'll tell you who once came through town
{He} never {was} the one they'd choose / {He} never had the sort of name / {He} had a pair of worn-out shoes / And set off early, all the same
They laughed at first, they always do / They laughed until they lost the thread / And then they stood and wondered, too / And no one said what could be said
The road was long, the night was wide / The stars were not much help at all / {He} kept one little hope inside / No bigger than a rubber ball
And some will say {he} should have known / And some will say {he} should have run / {He} stood there, rather small, alone / And did the thing that must be done
-At night {he} hear{s} the floorboards speak / {He} count{s} the names {he} used to call / There's rain behind the glass all week / There's half a photo on the wall
~The papers came, they took a shot / They spelled the name a different way / {He} cut it out, {he} liked it a lot / {He} read{s} it still on washing day`,
    bridges: `
And that's the tale, and if it's wrong / It's only wrong by half a song
So shut the book, but leave a thumb / There may be something yet to come
The moon has heard it, so has the sea / They told the wind. The wind told me
If you should meet {him} on the way / Say that we sang of {him} today
A little luck, a little nerve / It's more than most of us deserve`,
  },
  {
    name: 'own',
    words: NEVER,
    mood: '+~',
    choruses: `
Say it once and say it loud / I'm half in tune and wholly proud
That's the story, that's the song / And if you know it, hum along
Nobody asked, and here I am / With half a tune and half a plan
Write it down and hang it high / I'd do it again, and I'd wonder why`,
    verses: `
I've never had a better plan / Than just to go and see what's there / I'll tell you all of it I can / I've grass stains, and I've windblown hair
I told my mother, told my friend / I told the man who fixed the door / They all said, "And how does it end?" / I said, "I think there's something more."`,
    bridges: `
And if I get to choose, and when / I'd like to have it all again
It's not a lesson, it's not a sign / It's just a day, and it was mine
So if you see me in the street / Don't ask me now. I'm on my feet`,
  },
];
