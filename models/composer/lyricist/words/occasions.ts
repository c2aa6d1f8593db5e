/*
 * Holds stock lyrics for songs about an occasion in someone's life, from an apology to Christmas,
 * as plain data checked against SongTheme. Each entry pairs a case-blind pattern, which tells
 * whether a piece of text speaks of that occasion, with pools of choruses, verses and bridges that
 * suit it. Several patterns can match the same text, so the order of the entries matters to a scan
 * that stops at the first hit. Nothing runs here beyond building the array when the module loads,
 * and importers share that one array and its pattern objects.
 */
import type { SongTheme } from './theme';

/**
 * Each pool is a single template string with one stanza to a row. Inside a row, " / " parts the
 * sung lines: choruses and bridges have two, verses have four. "Make a wish, and keep it in /
 * Don't tell a soul, just blow and grin" is therefore one complete bridge. The string opens with a
 * newline, so splitting it on newlines gives an empty first piece that is not a stanza. Slash and
 * upright bar serve as separators throughout, so a new lyric should not use either as ordinary
 * punctuation.
 */
export const OCCASION_SONG_THEMES: readonly SongTheme[] = [
  {
    name: 'apology',
    words: /\b(?:sorry|apolog\w+|forgive me|make up for)\b/i,
    isSungTo: true,
    hook: "I'm sorry, {N}",
    mood: '~+',
    choruses: `
I'm wrong, I'm wet, I'm at your door / I won't do that one any more
I had it coming, yes, I do / There's half a bunch of flowers for you
If I could wind the whole day back / I'd start with flowers, not with that`,
    verses: `
The flowers I brought are half afraid / They've heard about what I have done / I know by heart the mess I made / I'm not defending anyone
I've thought it out, I've thought it through / I've thought it up and down the street / And all of me belongs to you / Except for my own two left feet | ours
I wrote it down, I learned it, too / I said it to the bathroom shelf / And now I'm here in front of you / And I've forgotten it myself`,
    bridges: `
Be cross till noon, be cross till three / But then come here and laugh at me
I can't undo it, that's the thing / So let me cook, and let me sing`,
  },
  {
    name: 'birthday',
    words: /\bbirthday\b|['’]s \d+(?:st|nd|rd|th)\b|\bturn(?:s|ing|ed) \d|\b\d+(?:st|nd|rd|th) b-?day\b/i,
    isSungTo: true,
    hook: 'Happy birthday, {N}',
    mood: '+~',
    choruses: `
{age} candles, {age} cheers / And here's to all the coming years
We brought the noise, we brought the cake / We'll sing until the windows shake
You made it once more round the sun / Now cut a slice for everyone
Pull up a chair and stay till late / There's frosting left on every plate
It's your day, from the start to the end / Our favourite reason to spend`,
    verses: `
We're not in tune, we never are / The high note's always far too high / But you can hear us from the car / And no one's eye is fully dry
The card is signed by half the street / There's glitter on the stairs again / There's not a thing you have to beat / Just be you, as you've always been
There's paper hats and paper plates / There's someone's uncle on the floor / There's four who say they can't stay late / And said the same the year before
I wrapped your present in the dark / It has a corner sticking out / You'll guess it's either a bike or a shark / I'm fairly sure you'll laugh, no doubt`,
    bridges: `
Make a wish, and keep it in / Don't tell a soul, just blow and grin
And when the candles have gone out / It's you that this is all about
Another year, another ring / That's how a tree learns everything
We'd like to say, while no one's cool / You're our best friend, you lovely fool`,
  },
  {
    name: 'golden wedding',
    words:
      /\banniversary\b|\b(?:golden|silver|diamond) wedding\b|\bmarried (?:for )?\d+ years\b|\b\d+ years married\b/i,
    isSungTo: true,
    mood: '+',
    choruses: `
I'd say "I do" to you again / I'd say it louder now than then | ours
Two coats still hanging on one hook / The best part of a good, thick book
All these years, and still it's true / The best of every day is you | ours`,
    verses: `
The photographs have lost their blue / The suit has shrunk, or so one says / But when one laughs, the other does, too / It's been that way for all these days
There's one who sleeps, there's one who reads / There's one light on, there's two cold feet / You know by heart what either needs / You know who'll get the window seat`,
    bridges: `
Your hair's gone silver, mine's gone, too / And I still save the crust for you | ours
So lift a glass, and lift it high / To all the years still passing by`,
  },
  {
    name: 'wedding',
    words:
      /\b(?:wedding(?! (?:rings?|dress\w*|guests?|cakes?))|get(?:s|ting)? married|bride|groom|first dance|newlyweds?)\b/i,
    isSungTo: true,
    mood: '+',
    choruses: `
Two coats are hanging on one hook / The first page of a good, thick book
Say it once and say it true / The rain can come, there's two of you
Hold on tight, and turn around / Your feet don't have to touch the ground
One umbrella, two wet sleeves / And no one wants to be the first who leaves`,
    verses: `
The aunts have cried, the uncles, too / The cake is leaning to the right / There's no one looking but at you / We'd like to stay like this all night
The flowers are up, the ties undone / The speeches were a little long / And now there's nothing to be done / But hold each other through this song
You'll fight about the way to park / You'll laugh about it by the sea / You'll find each other in the dark / By reaching where the hand should be`,
    bridges: `
For better, worse and washing up / For two spoons in the same old cup
And when the band has packed and gone / You two just go on dancing on
And may you never both be cross / On the same day, at the same loss`,
  },
  {
    name: 'proposal',
    words: /\bpropos(?:e|al|ing)\b|\bmarry me\b|\bask (?:her|him) to marry\b/i,
    isSungTo: true,
    hook: 'Marry me, {N}',
    mood: '+',
    choruses: `
I've got a ring, I've got one knee / And all my days, if you'll have me
Say it fast or say it slow / There's just one word I need to know`,
    verses: `
I wrote a speech, I lost the speech / I had it in my other coat / There's one small box within my reach / There's one large frog inside my throat
I asked your mother, asked your cat / They both said yes, the cat said less / I'd planned it here, right where you sat / With all the town in evening dress`,
    bridges: `
So that's the question, that's the song / I've carried it for much too long`,
  },
  {
    name: 'lullaby',
    words: /\blullab(?:y|ies)\b|\b(?:bedtime|good ?night) song\b|\bcradle song\b/i,
    isSungTo: true,
    hook: 'Sleep, {N}',
    mood: '.+',
    choruses: `
{C} is sleepy, too / The moon will keep a light for you
The moon has left a light for you / The stars are in their blankets, too
The dark is only night's warm coat / And you're the moon, and bed's your boat
The day's tucked in, and so are you / I'll sing it once, I'll hum it through
Over the roofs and far from here / The night goes by, and I stay near`,
    verses: `
The stairs have stopped their creaking now / The clock has turned its ticking low / The day has made a sleepy bow / There's nowhere that you have to go
One for the sheep, and two for the sea / And three for the cat on the sill / Four for the stars, and five for me / I'll sit here until you're still
The spoons are sleeping in a row / The shoes are sleeping, two by two / The street has let its colours go / And everything is thinking of you
A little boat, a little breeze / A little lamp upon the shore / We'll sail around the chairs and knees / And softly back to bed once more`,
    bridges: `
Hush now, hush now, close your eyes / I'll wake you when the sun's on the rise
The house breathes out, the house breathes in / And that's where all the dreams begin
Count the breaths, and I'll count, too / By number nine, I'll watch for you`,
  },
  {
    name: 'newborn',
    words:
      /\b(?:newborn|unborn|(?:my|our) (?:\S+ )?baby|expecting|just born|baptism|christening|was born (?:today|yesterday|last))\b/i,
    isSungTo: true,
    hook: 'Hello, {little}',
    mood: '+',
    choruses: `
The world's been waiting at the door / We'd no idea what love was for
Come on in and take your time / We've kept you the best place in the line`,
    verses: `
There's tiny socks, there's names in lists / We talk to you as if you're there / You wave at us with both your fists / And someone's crying on the stair
We've read the books, we've bought the chair / We've practised on a bag of rice / And none of it prepared us there / For someone yawning once or twice`,
    bridges: `
We don't know much, we'll learn it all / You just be here, and you be small`,
  },
  {
    name: 'mourning',
    words:
      /\b(?:funeral|memorial|in memory of|(?:my|our) late (?:mum|mom|dad|mother|father|wife|husband|brother|sister|friend|uncle|aunt|grand\w+)|(?<!\b(?:phone|battery|car|laptop|computer|engine|plant|plants|router) )(?:died|passed away)|in heaven|(?:lost|losing) (?:my|our) (?:\S+ )?(?:mum|mom|dad|mother|father|wife|husband|brother|sister|son|daughter|friend|dog|cat|grand\w+))\b/i,
    isSungTo: true,
    mood: '-+',
    choruses: `
I've left the light on in the hall / You never really left at all
There's one chair more than people here / And still I'd swear you're somewhere near | person
-+You were so small, and you were here / You're part of every day, and near | baby
-+We gave you a name, and we keep it warm / It's soft as a blanket, and safe in a storm | baby
Four feet less upon the floor / I never heard the quiet before | furry
Run ahead, I'll come behind / You always knew what I would find | dog
The sun still comes, and looks for you / It lies there, where you used to, too | pet
I say your name, and then I smile / And you're back with us for a while
The stars are doing what stars do / And one of them has learned from you
You went ahead, you know the way / I'll tell you all of it one day`,
    verses: `
-The room is painted, still and light / The little coat was never worn / I hum to you most every night / You had a song when you were born | baby
-+We held you once, we know your face / We know the weight of you, asleep / There's no such thing as a smaller place / That anybody's heart could keep | baby
I nearly rang you up today / I had a thing to ask you, too / I know exactly what you'd say / I asked you anyway. You knew | person
Your bowl is where it always was / I step around it in the night / I couldn't tell you why. Because / Without it, nothing here looks right | pet
I found your writing on a list / It said "some bread, some milk, some string" / It's funny what a heart can miss / I'd buy the lot, I'd buy the thing | person
The lead's still hanging in the hall / I touch it when I'm going by / There's half a yellow tennis ball / I keep it. Please don't ask me why | dog
I still leave that one window wide / I shake the box when it gets late / There's no one coming from outside / I know. I stand there, and I wait | cat
There's still your hair on all my coats / I used to mind. I never will / I say your name, it catches, floats / And settles on the window sill | furry`,
    bridges: `
-+Sleep now, sleep now, we are near / There's room for you in every year | baby
And if there's somewhere, wait for me / You'll know my step. You'll hear the key
There's other dogs, they tell me so / There's other rain. There's other snow | dog
The world goes on, and so do we / A little slower. Wait and see
Love doesn't go where people go / It stays and puts the kettle on, so | person`,
  },
  {
    name: 'farewell',
    words:
      /\b(?:goodbye|farewell|retire(?:s|d|ment|ing)?|leaving (?:do|party|us)|(?:moves|moving|is leaving|leaves) (?:away|to|for|us|our|the)|last day at work|clos(?:es|ed|ing) (?:down|after|for (?:good|ever)|its doors?|forever|next|this|last))\b/i,
    isSungTo: true,
    hook: 'So long, {N}',
    mood: '+~',
    choruses: `
The door stays open, you know where / We'll keep your cup, we'll keep your chair | person
Go on, go on, before we cry / We're good at "so long", not "goodbye"
It won't be quiet, it won't be the same / We'll all still answer to your name | person
You took me there, you brought me back / You've earned your rest, you've earned that crack | machine
One last turn, and one last hum / You got me there. Look how far we've come | machine
Leave the key and close the door / It's only walls. It was so much more | home
Every stair and every stain / I'd know you in the dark again | home
The shelf is bare, the blind is down / There's one light less in half the town | shop
Turn the sign and turn the key / You knew my order, you knew me | shop`,
    verses: `
Who'll know what everybody takes / Who'll know whose knee is playing up / Who'll mend the mornings no one makes / And keep my name on half a cup | shop
I came for milk, I came for string / I came for nothing, more than twice / I didn't need a single thing / I came because the bell was nice | shop
We made a card, it got too small / So people signed it on the back / And someone signed it on the wall / And someone signed your anorak | person
Who'll tell the jokes we've heard before / Who'll know exactly when to laugh / We'll leave your coat hook by the door / We'll leave your face in each photograph | person
The rooms are bigger with no chairs / My footsteps sound like someone new / There's one loose board upon the stairs / I stepped across it. So would you | home
The garden's kept a ball or two / The fence still leans the way it did / I told the swing that someone new / Would come along. Some other kid | home
There's still a map, there's half a sweet / There's sand from somewhere by the sea / There's every song beneath that seat / We sang them badly, you and me | machine
You coughed at dawn, you coughed at dusk / You had your moods, and so had I / You smelled of rain and fuel and dust / I've got no speech. I'll just stand by | machine`,
    bridges: `
It's not the end, it's just the part / Where no one quite knows how to start | person
So write us soon, and write us long / And if you don't, we'll send this song | person
One more look, and one more light / I've said good morning. I'll say good night | home
The street is longer than before / It's got a gap. It had a door | shop`,
  },
  {
    name: 'thanks',
    words: /\b(?:thank(?:s|ing|ful)?(?: you)?|grateful|tribute|mother's day|father's day)\b/i,
    isSungTo: true,
    hook: 'Thank you, {N}',
    mood: '+',
    choruses: `
For all the things I never said / I'm singing them to you instead
For every small and heavy thing / You carried it. I only sing
You'll say it's nothing. It was not / It's half of everything I've got`,
    verses: `
You never had a cape to wear / You had a coat, you had a list / And every time I looked, right there / You were the one I'd most have missed
I should have said it at the time / I had my mouth full, or was late / So here it is, with tune and rhyme / And nothing that you have to plate`,
    bridges: `
And if I'm half of what you are / I'll have come well, I'll have come far
There is no bill, there is no debt / There's just what I will not forget`,
  },
  {
    name: 'graduation',
    words: /\b(?:graduat\w+|class of \S+|diploma|prom|school leavers?|finished (?:school|university|college))\b/i,
    mood: '+~',
    choruses: `
Throw it high and let it fall / We didn't know it. We learned it all
Say it loud before we go / The best of it's not what we know
Half of us slept, and all of us knew / The best was the bench, and the best was you`,
    verses: `
We learned a lot we've since forgot / The capital of who knows where / We learned which wall the sun makes hot / And who'd be sitting with us there
We drew on desks, we slept in class / We learned to spell "responsible" / We thought those years would never pass / They passed. It seemed impossible`,
    bridges: `
They'll call our names, we'll cross the floor / And then there's no bell any more
And if we ever meet again / We'll say, "Remember?" There and then`,
  },
  {
    name: 'christmas',
    words: /\b(?:christmas|xmas|santa|advent|new year's)\b/i,
    mood: '+~',
    choruses: `
Bells on the door and snow on the sill / We laughed till ten. We're laughing still
Leave a light on, set one more plate / It's never perfect, it's never late
Somebody's singing, somebody's late / Somebody's eaten from everyone's plate`,
    verses: `
The tree is leaning to the left / The lights have blinked and given up / There's been a little biscuit theft / The crumbs are all in Grandpa's cup
There's paper up to both my knees / There's someone asking where's the tape / The dog has chosen one of these / And given it a different shape`,
    bridges: `
And what I'd like from year to year / Is all of this, and all of us here
It's cold out there, it's loud in here / Let's never learn, let's do it next year`,
  },
];
