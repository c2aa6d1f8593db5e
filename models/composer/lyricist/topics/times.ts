/*
 * Turns one block of text into a list of topics, each with rhymes to sing when its words turn up.
 * The text goes through parseLyricsTopics once, when the module loads. There the head of each
 * paragraph becomes a case-insensitive, whole-word pattern, and the pairs below it are kept as
 * text next to that pattern. Choosing a topic and splitting its pairs happen elsewhere, so this
 * module only holds data. The parser fills in words, lines and chorus, which leaves isTurn and
 * isPerson undefined for these topics.
 */
import { parseLyricsTopics } from './topic';

/**
 * String.raw keeps the backslashes: in an ordinary template, \b would become a backspace and \w a
 * plain "w". A head that isn't a valid pattern throws while the module loads, because it goes
 * straight into new RegExp. The parser adds word boundaries around the head, so roofs? finds
 * "roof" but not "roofing". The lookbehind in the weekend head skips deadlines: "on Friday"
 * matches, "by Friday" doesn't. Heads may overlap, as "midnight kiss" fits both the night and the
 * new year topics. A backtick or a dollar sign with a brace would still break the text.
 */
export const PLACE_AND_TIME_TOPICS = parseLyricsTopics(String.raw`
smok(?:e|ing)|cigarettes?|vap(?:e|ing)|tobacco
The pack is in the kitchen drawer / I know it's there, I've locked the door
~I chewed a pen, I chewed a straw / I chewed the handle off the door
+Day nine, I smelled the rain come in / I'd clean forgotten where it's been
-My hand goes up, my hand goes down / There's nothing in it but the town

roofs?|rooftops?|chimneys?|gutters?
The tiles are warm, the sky is near / There's half the town to look at here
+We climbed up through the attic light / And sat on top of Friday night

islands?|palm|tropical
~Two palms, one shade, one rubber ring / And nothing for the phone to bring
+The ferry comes, we let it go / There'll be one more, a day or so

deserts?|dunes?|camels?|sahara|oasis
The road gave up, the sand went on / The well was there, the well was gone
-I drew a door upon the dune / It stood there for an afternoon

mountains?|hills?|climb(?:ing|ers?)?|summit|hiking
chorus One more ridge and one more stone / Nobody gets to the top alone
The top was never where it showed / It's one more ridge, one more abode
+We shouted, and it shouted back / It knew our names, it liked our snack

forests?|woods?|trees?|camping|campfire
chorus Moss on the north side, owls on the wing / The deeper we go, the more of them sing
We lost the path, we found a stream / We lost the tent, we found the dream
~The sausage fell, the sausage burned / And that was all the woods have learned

rivers?|streams?|waterfalls?|canal
chorus Down to the bend and under the bridge / Past the mill and over the ridge
The river doesn't know your name / It said it to me all the same
+Jump in, jump in, it's only cold / We'll have it warm by when we're old

lakes?|rowing|canoe|swimming
The lake had put the mountains on / One stone, one ring, and they were gone
+We swam across, we swam back twice / The middle part was not so nice

bridges?
We met halfway, as bridges do / The river went on passing through

hotels?|motels?|reception
Room twelve has got a view of wall / And someone singing down the hall

markets?|shops?|shopping|supermarkets?|malls?
~I came for milk, I came for bread / I've got a paddling pool instead
+Two for one, and three for none / I've saved so much, the money's gone

church(?:es)?|chapel|pray(?:er|ing)?|gospel|hymn
The bell was cracked, it rang it out / The truest thing I've heard about
+Clap your hands till the rafters shake / There's mercy here for each mistake

prisons?|jail
The window's four bars wide, no more / I know the sun by how it's floor
-I wrote to you on every wall / The answer never came at all

moon(?:light|lit)?
chorus She's only half, she's doing fine / She's leaning on the washing line
The moon came down to try the lake / It liked the fit, it stayed awake
+She's only half, she's doing fine / She's leaning on the washing line

stars?|comets?|telescope|galax(?:y|ies)
chorus Wish on the old ones, wish on the new / One of them's bound to be looking at you
That light you see left long ago / It's late, it's lovely, let it show
+I picked one out, I gave it you / It's still up there, it's still for two

graveyards?|cemeter(?:y|ies)|graves?|funeral|tomb
The names are soft, the moss has come / It reads them slowly, with its thumb
-I brought you what you always had / One beer, one joke, the joke was bad

ballrooms?|masquerade|chandelier
The dust gets up, the dust takes hands / It dances to the silent bands
-A glove was left upon the stair / Still holding somebody who's not there

attic|cellar|basement
The box was marked "not this one, please" / I opened it, upon my knees

cit(?:y|ies)|downtown|skyscrapers?
chorus Lights on the river, lights on the stair / A million windows, and you in there
The city hums in minor thirds / It's only lifts, it's only birds
+Eight million people, one of them you / The lights went green the whole way through

(?<!\b(?:before|by|until|till) )\b(?:fridays?|weekends?|saturdays?)\b
chorus Shoes by the door and the lamps all lit / Here comes the weekend, and we're in it
The tie comes off, the lights come on / By nine o'clock the week is gone
+It's Friday, and the shoes know where / They dance me halfway down the stair

sundays?
The paper's late, the toast is slow / There's nowhere anyone must go

mornings?|sunrise|dawn|waking up|alarm
~The light came in without a knock / And sat down next to the alarm clock
+The birds have got it all worked out / It's mostly worms, it's mostly shout

nights?|midnight|insomnia|can'?t sleep|awake
chorus Half past midnight, half past one / The night's a road, and it's just begun
~The fridge and I are both awake / It hums. I hum, for company's sake
-The ceiling has eleven cracks / I know the ones that answer back

sleep(?:y|ing)?|lullab(?:y|ies)|bedtime|dreams?
The day has put its shoes away / It's lying down where kittens lay
+Shut one eye first, and then the other / The night's a coat, pull up the cover
The stars sit down upon the sill / They'll hold it dark, they'll hold it still

springtime|april|blossoms?
The cherry tree forgot its years / It's pink right up behind the ears

new year(?:'?s)?|fireworks|midnight kiss
Ten, nine, eight, I looked at you / I lost the count at number two
+The sky's on fire, the dog's in bed / I'll keep one promise, like I said

late again|miss(?:ed|ing) the (?:last )?\w+
chorus Run for it, run for it, wait for me / I had it, nearly. I was nearly free
~I ran, I waved, I lost a shoe / I saw the back of it, and through

danc(?:e|ing|er|ers)|disco
chorus Left foot, right foot, what's next? Who knows / We'll make it up as the music goes
~Two left feet, and both of them free / They're going left, they're taking me
+The floor is ours, the lights are low / My hips know things I didn't know

clean(?:ing)?|dishes|hoover|tidy|chores
~I found the floor, I found a fork / I found a thing that used to be pork

wait(?:ing|s)?
I learned the wall, I learned the chair / I know who's coming: no one there
+I'd wait a week, I'd wait till June / I'd wait, but do come fairly soon

driv(?:e|ing)|road ?trip|highway|route
The white line's got a lot to say / It says it all the live-long day
+One more song, and one more town / The sun's got his roof folded down

lost (?:my |the |his |her )?(?:keys?|phone|umbrella|glasses|wallet|way|thing)s?|lost and found|searching
~I looked where looking's never been / I found three pens, I found a queen

forget\w*|forgot\w*|remember\w*|memor(?:y|ies)
chorus It's on my tongue, it's in my hand / It's one of those things that I had planned
I had it here, it had a name / It's gone to where the others came
-It's strange what stays: your scarf, your cough / The way you turned the hall light off

afraid|fears?|scared|frightened|brave|courage
chorus Hold my hand, and I'll hold yours / There's only the night there, out of doors
You needn't look, just hold my hand / It's only dark, it's only land
+My knees are water, still they go / That's all of brave you need to know

ang(?:ry|er)|rage|furious|hate
~I slammed the door, it slammed me back / I've kicked a very solid sack
+I'm going to shout it till it's small / And then I'll draw it on the wall

jealous\w*|cheat\w*|liar|lies|lying|betray\w*
You said "a friend", you said "just me" / The second cup said "company"
-You lie so well, it's almost true / I'd half believe that you were you

alone|lonely|loneliness|solitude
chorus One in the mirror, one in the chair / That makes two, and I'm hardly there
I talk to toast, I talk to air / I set the table for the chair
-The phone is charged, the hall is swept / The secret that I had, I kept

hope|tomorrow|future
chorus Low in the ground where the cold can't go / Something green has begun to grow
There's something green between the stones / It's got more stubborn than have bones
+Tomorrow's got its sleeves rolled up / It's poured the sun into a cup

secrets?
I'll tell you once, I'll tell you low / And then we'll neither of us know

thank(?:s| you)?|grateful|sorry|apolog\w+|forgiv\w+
I owe you one, I owe you ten / I'd say it wrong, and say it again
`);
