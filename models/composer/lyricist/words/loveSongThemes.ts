/*
 * Supplies the song themes about people, pets and feelings, each joining a pattern that recognises
 * the subject in a text with the lyrics to sing about it. The lyrics are multi-line strings with
 * one entry per line, in which " / " separates sung lines and an optional " | " introduces a tag.
 * Three themes carry a pattern that cannot match, so they have to be chosen by some means other
 * than their words. The list is constant data, and since no pattern has a global or sticky flag,
 * testing one leaves no state behind for the next test.
 */
import type { SongTheme } from './theme';

/**
 * An empty negative lookahead fails at every position, so this matches no text at all, not even an
 * empty string. It fills the words field of pet, fed up and roast, which no wording can therefore
 * select; a lookup by name still finds them. An empty pattern would do the opposite and match
 * everything.
 */
const NEVER = /(?!)/;

/**
 * Several patterns overlap, so a first-match search depends on the order of the entries. "in love
 * with my colleague" fits crush and also love, through "in love with my", and crush stands first.
 * "my grandson" fits child and also the grand\w+ of family, again with the narrower theme first.
 * "my ex cheated" fits better off before breakup. Moving an entry can change the theme of such
 * texts without any pattern being edited.
 */
export const LOVE_SONG_THEMES: readonly SongTheme[] = [
  {
    name: 'better off',
    words:
      /\b(?:better off|moved on|moving on|over my ex|good riddance|don't need (?:him|her|you)|i'm free|empower\w+|revenge|my ex)\b/i,
    isSungTo: true,
    mood: '~!+',
    choruses: `
Thank you, next stop, and goodbye / I've never seen so much of the sky
I changed the lock, I cut my hair / And look at me, I hardly care
I sing in the shower, I sing in the hall / I never knew I had songs at all`,
    verses: `
I bought myself a bunch of flowers / I ate the good chocolate alone / I danced for two and a half hours / And never looked once at my phone
I've moved the chairs, I've moved the bed / I've moved the picture that you chose / I've got a plant. It isn't dead / I talk to it. I think it knows`,
    bridges: `
So take the couch, and take the blame / I'll keep the keys, I'll keep my name
I wish you well, I do, I do / I wish me well a bit more, too`,
  },
  {
    name: 'breakup',
    words:
      /\b(?:break-?up|broke up|heart ?br\w+|left me|dumped me|cheated|divorce\w*|(?:he|she) (?:left|is gone)|lost love|separation)\b/i,
    isSungTo: true,
    mood: '-',
    choruses: `
And I'm all right, I'm nearly fine / I only cry from nine to nine
The bed's too wide, the day's too long / And every station plays our song
I said I'd never call again / I got as far as half past ten
I've learned to sleep, I've learned to cook / I've learned the end of every book`,
    verses: `
I took the pictures off the wall / They've left their squares of paler paint / My mother asks me, when she calls / I say, "I'm good." It sounds quite faint
I know the silence by its weight / I know the hours by their sound / I still buy food for two, and wait / Till half of it has gone unbrowned
I walk the long way round your road / I know it adds a half a mile / My feet have learned it like a code / They've kept on doing it a while`,
    bridges: `
One day I'll wake and not look round / And that will be a lovely sound
I'll be all right, and so will you / It's only now that isn't true`,
  },
  {
    name: 'apart',
    words:
      /\b(?:long[- ]distance|far (?:away|apart)|other side of the world|between \p{Lu}\p{Ll}+ and \p{Lu}\p{Ll}+|miles (?:away|apart)|overseas|time zones?)\b/iu,
    isSungTo: true,
    mood: '+-',
    choruses: `
You say good night, I say good day / My heart is always half the way
The same old moon for me and you / It's late for one, it's light for two`,
    verses: `
I set my watch to where you are / I have my breakfast with your night / You hold the phone up to a star / I tell you it's your kitchen light
Your voice arrives a second late / I've learned to leave a little space / I talk, and then I laugh, and wait / And see it getting to your face`,
    bridges: `
One day a door, one day a train / One day we'll never wave again`,
  },
  {
    name: 'missing',
    words:
      /\b(?:miss(?:ing)? (?:you|him|her|my|home)|homesick|come back to me|lonely|loneliness|(?:doesn't|don't|never) (?:calls?|writes?|visits?|talks?)\b[^,.]{0,12}any ?more)\b/i,
    isSungTo: true,
    mood: '-+',
    choruses: `
The kettle sings, the window's grey / I pour for two most every day
It's quiet here without your shoes / I even miss the noise you used`,
    verses: `
I walk the way we used to go / The bench is there, the light's the same / The man who sells the papers, though / Has learned to not bring up your name`,
    bridges: `
And if you're thinking of it, too / The door's not locked. It never knew`,
  },
  {
    name: 'crush',
    words:
      /\b(?:crush|secretly in love|unrequited|(?:girl|boy|guy|woman|man|stranger)(?: who| that)? I (?:always |often )?(?:see|saw|pass|met)\b.*\b(?:never|once|don't|bus|train|every)|(?:in love with|falling for) (?:the|a|my) (?:guy|girl|boy|woman|man|barista|neighbou?r|colleague|best friend|teacher))\b/i,
    isSungTo: true,
    mood: '+~',
    choruses: `
If I could say it, I would sing / Your name goes well with everything
One of these days, I'll say hello / And that's as far as I ever go
Look at me now, look somewhere else / I've written your name on all my shelves`,
    verses: `
I've learned your bus, I've learned your street / I've learned the way you tie your shoes / I only say hello to my feet / They've heard by now about the news
You said, "Have you been waiting long?" / I said, "I'm good," and dropped my tea / I've put it all into this song / It hasn't got a word from me`,
    bridges: `
I had a line, I had it down / I've lost it halfway through the town
And if you hear this, it's not you / It's someone else. It isn't true`,
  },
  {
    name: 'love',
    words:
      /\b(?:love (?:song|ballad|letter|duet)|in love with (?:you|my)|valentine\w*|serenade|(?:my|our) (?:\p{L}+ ){0,2}(?:wife|husband|girlfriend|boyfriend|fianc[eé]e?|partner|fiancé|soulmate)|romantic)\b/iu,
    isSungTo: true,
    mood: '+',
    choruses: `
If I had one more life to spend / I'd start with you, right to the end
And every road I ever knew / Has turned around and come to you
Leave the dishes, leave the light / Come and dance with me tonight
I'd find you in a crowd, at night / By half a laugh, with half the light
I don't need more than this, it's true / A day, a door, a cup, and you`,
    verses: `
I know the way you close a door / I know your step, I know your key / I never liked my name before / I heard you say it back to me
You steal the blanket, steal the chair / You hum when you think no one hears / I've got your toothbrush and your hair / I'd like them for another hundred years
I've loved you in the supermarket / I've loved you in the pouring rain / I've loved you when we couldn't park it / I'd love you down that street again
The world is big, the news is long / And most of it I'll never know / But I know when you hum a song / And where your coldest fingers go`,
    bridges: `
And when our hands are old and slow / They'll know the way. They'll know, they'll know
Say what you like of stars and fate / I'm just so glad that I was late
So stay, or come along, or both / I've got no speech, I've got no oath`,
  },
  {
    name: 'crew',
    words:
      /\b(?:my|our) (?:\S+ ){0,2}(?:students|pupils|class|colleagues|co-?workers|crew|choir|volunteers|staff|neighbou?rs|scouts|trainees|nurses|department|book club)\b/i,
    isSungTo: true,
    mood: '+~',
    choruses: `
One of you hums, and then all of you do / There isn't a plan, but it always comes true
Each of you loud, and not one of you small / I'd know your noise from the end of the hall
Not one of you early, not one of you done / It takes all of you, and it's worth every one`,
    verses: `
There's always one who's lost a shoe / There's always one who knows who did / There's always one who says "Me, too" / And someone sitting on the lid
I've learned your names, I've learned your chairs / I've learned who giggles, and at whom / I hear you coming up the stairs / And then there's weather in the room
You never walk in quietly / You never all arrive on time / But ask for one, and there'll be three / And ask for help: you stand in line`,
    bridges: `
One alone is only one / But look what all of you have done
I'd choose you all, and here's the thing / I'd choose you even when you sing`,
  },
  {
    name: 'friend',
    words:
      /\b(?:best friends?|(?:my|our) (?:\S+ )?friends?|friendship|bestie|besties|buddy|(?:my|our) (?:\S+ )?(?:sister|brother|cousin))\b/i,
    isSungTo: true,
    mood: '+~',
    choruses: `
I'd know your laugh in any crowd / You say the quiet things out loud
Whatever's old, whatever's new / I'm glad it's me, I'm glad it's you
Call me at two, call me at four / You never need to knock on my door`,
    verses: `
You've held my coat, you've held my hair / You've told me "no" when it was true / And when I called, you were just there / You asked me nothing. You just knew
We've got a joke no one else gets / It's not that good, it's ten years old / We've got a list of old regrets / And every one is told and told`,
    bridges: `
When we are old, and twice as loud / We'll still be trouble. We'll be proud
You don't get many. I got you / I'd choose again, I'd choose it, too`,
  },
  {
    name: 'child',
    words:
      /\b(?:my|our) (?:(?!who\b|that\b)[\w-]+ ){0,4}(?:god)?(?:daughters?|sons?|kids?|toddlers?|child(?:ren)?|nieces?|nephews?|grand(?:sons?|daughters?|child(?:ren)?|kids?)|(?:little|baby) (?:girl|boy|one))\b/i,
    isSungTo: true,
    mood: '+',
    choruses: `
You're the noise inside my day / I wouldn't have it another way
Grow as tall as you want to be / There's always room on the end of my knee
Run ahead, and I'll be near / You look round once, and I'm still here`,
    verses: `
There's half a biscuit in my shoe / There's someone's drawing on the door / I'd nothing, once, that stuck like glue / I don't know what my days were for
You ask me why the moon is thin / You ask me where the old days go / I take a breath, and I begin / And say the truth: I just don't know`,
    bridges: `
One day you'll be too big to hold / I'll hold you then, and I'll be old
I learned to count by you, you know / One tooth, two shoes, and off you go`,
  },
  {
    name: 'teacher',
    words: /\b(?:my|our) (?:\S+ ){0,2}(?:teacher|coach|trainer|professor|tutor)\b/i,
    isSungTo: true,
    mood: '+~',
    choruses: `
You drew it up, you rubbed it out / And half of us know what it was about
Ten out of ten, and underlined twice / And this is our way of being nice
I've lost the book, I've kept the rest / And what wasn't in it was the best`,
    verses: `
You know who wrote upon the wall / You know who copied, know from whom / You never mentioned it at all / You only looked around the room
There's chalk on half of what you wear / There's thirty of us, one of you / You count to ten, you fix your chair / You start again at half past two
We'll all forget the year, the kings / The longest river, and its name / But there's a few quite other things / We learned from you, all the same`,
    bridges: `
And if you mark this, mark it low / We never did the work, you know
The bell has gone, and no one stirs / That's never happened. First of firsts`,
  },
  {
    name: 'family',
    words:
      /\b(?:my|our) (?:\S+ )?(?:mum|mom|dad|mother(?!-in-law| in law)|father(?!-in-law| in law)|grand\w+|granny|nana|nan|uncle|aunt|auntie|parents)\b|\bfor (?:grand(?:ma|pa|ad|dad)|granny|nana|nan|mum|mom|dad)\b/i,
    isSungTo: true,
    mood: '+',
    choruses: `
Half of all I am is you / The better half, the half that's true
You taught my hands, you taught my feet / To find the way back down your street
Your voice is in the things I say / It's in my shoes, it knows the way
Whatever I've got that's any good / I got from you. It's understood`,
    verses: `
You're in the way I hold a cup / You're in the way I say "we'll see" / And when I pick the telephone up / It's you I hear, and not just me
There's always soup, there's always bread / There's always "Text me when you're there" / There's half of everything you said / That I now say, with your own air
I see your hands when mine are tired / I hear your laugh when I laugh loud / I never said that I admired / The way you'd walk through any crowd`,
    bridges: `
And if I never said it, then / I'll say it now, and say it again
I'll come on Sunday, I'll bring the cake / I'll stay as long as you're awake
It takes a while to see it through / How much of home was only you`,
  },
  {
    name: 'pet',
    words: NEVER,
    mood: '~+',
    choruses: `
Who do you think pays for this place / And then you turn and show me that face
You don't say much, you never do / But half of my heart lives here with you
~+Muddy feet on a clean, white sheet / There's nobody else I'd rather meet | dog
~+Throw me a stick, and I'll throw you a shoe / There's no one as glad of a Monday as you | dog
~+Rain on the window and mud on the mat / You wag it away, and that is that | dog
~+You come when you like, you go when you please / And still you fall asleep on my knees | cat
~+You own the chair, you own the street / I only own the things you eat | cat
~+Queen of the cupboard and king of the stair / Nobody sits in that one good chair | cat
-You're getting slow, my good old friend / I'll walk with you, right to the end
-+The best of friends, and no word said / The warmest corner of the bed
You've got the sofa, you've got my heart / I should have read the smaller part`,
    verses: `
I said, "Just once." I said, "The floor." / I said, "No pets upon the bed." / I don't say much now any more / I'm sleeping on the edge instead | furry
You can't be really quite alone / With someone who hears every word / I talk the moment I get home / And all of it is calmly heard
~+I called you once, I called you twice / You heard. You had a look at me / You came at last, for chicken and rice / It was your own idea, you see | cat
~+There's one of us who knows the sun / Who knows the second when it moves / The cushion goes to number one / And I have learned what that one approves | cat
~+You've met the postman, met the vet / You've met each lamp post on our way / There's not a soul you don't like yet / You'd let a burglar in to play | dog
~+You know the word, you know the shoe / I only have to think of "out" / There's one whole cupboard shaking, too / You know what Sundays are about | dog
-The stairs have grown, you take them slow / You stop halfway, you look at me / I carry you. You let me, though / You used to run them, one, two, three
~+I've got a job, I've got a degree / I've read some books, I know some French / And here I am on hands and knee / Retrieving something from under a bench | furry`,
    bridges: `
They say you can't buy love. It's true / I signed a form, and love was you
+-And when I'm low, and no one knows / There's breath, and there's a small, cold nose | dog
~+They say that cats are cold. It's true / They've never met a cat like you | cat
~+When I am sad, you're sad. And then / You find a ball, and we're fine again | dog
+-And when I'm low, you don't ask why / You're just the weight where my two feet lie | cat`,
  },
  {
    name: 'fed up',
    words: NEVER,
    mood: '!~',
    choruses: `
I've been polite, I've been so good / I said I'd never. Now I would
One of these days, one of these nights / I'm going to stand up for my rights
Not one more day, not one more word / I'm going to sing it till it's heard`,
    verses: `
I've practised speeches in the bath / I had the words, I had the face / And then we met upon the path / I said, "Good morning." What a disgrace
I've written letters, long and strong / I've read them to the kitchen wall / The wall agreed that it was wrong / I never sent a one at all`,
    bridges: `
And if {he} hear{s} this one, well, good / I'd sing it louder if I could
So turn it up, and let it ring / There's half the street that wants to sing`,
  },
  {
    name: 'roast',
    words: NEVER,
    mood: '~',
    choruses: `
Somebody write it on the wall / It's the greatest story of them all | o
What are we going to do with you / The world is not prepared for two
There's none like you, and just as well / The stories that we have to tell
Nobody told you, nobody dared / So here's a song to show we cared
Somebody should have stopped you then / But oh, we'd love to see it again`,
    verses: `
We love {him} dearly, that's the thing / We'd miss {him} if {he} ever went / We'd have no songs like this to sing / We'd have no story worth a cent
We had a meeting, had a cake / We had a card with "stop it, please" / {He} thought that it was for {his} sake / And ate it, smiling, on {his} knees
And if you think we've made this up / Just come on over, come and see / There's proof in every coffee cup / There's statements here from two or three`,
    bridges: `
We say it all with love, it's true / We'd only make this song for you
And if {he} sing{s} along, we'll know / That nothing's changed. We told you so
So raise a glass, and raise it high / And no one, no one ask {him} why`,
  },
];
