/*
 * Builds a table of song topics about animals, vehicles, household objects, food and keepsakes
 * from one block of text, once, when the module is first loaded. Blocks are separated by a blank
 * line. Each opens with a line of regular expression alternatives for the words that name the
 * topic, followed by its lyric lines, every one a couplet whose halves are split by a spaced
 * slash. A lyric line may start with the word chorus or with a plus, minus or tilde mark; the rest
 * have no prefix. All interpretation is left to parseLyricsTopics, so the text must keep to this
 * layout.
 */
import { parseLyricsTopics } from './topic';

/**
 * String.raw keeps backslashes as typed: in an ordinary template literal howl\w* would become
 * howlw* and no longer cover howling. A backtick or a dollar sign before an opening brace would
 * still break out of the text, so lyrics must avoid both. Groups are written as non-capturing, as
 * in wol(?:f|ves), which covers wolf and wolves. The lookbehind in the fire block binds only to
 * its first alternative: "after the fire" does not match through fires?, while "after the flames"
 * still matches through flames?. Words may recur across blocks: radio and jukebox head both the
 * first block and the guitar one.
 */
export const ANIMAL_AND_THING_TOPICS = parseLyricsTopics(String.raw`
radio|record player|cassettes?|jukebox
chorus Turn it slowly till it clears / It's kept our song for all these years
+There's one small crack along the dial / It hums a bit, it takes a while
+The news was grey, the weather blue / And then a tune came crackling through
~It only gets one station now / It plays the charts of who knows how
-It still is set to what you heard / I haven't moved it by a third

birds?|sparrows?|swallows?|robins?|nightingales?|pigeons?|gulls?|seagulls?
chorus Up on the wire and out on the wing / Nobody tells them when to sing
A sparrow stole the crust I had / She looked so pleased, I wasn't sad
+They don't know keys, they don't know time / They've got the roof, they've got the rhyme
-They left in lines across the grey / I counted each one of them away

owls?|ravens?|crows?
The crows have met upon the wall / They've read my letters, kept them all
One turned its head the whole way round / And blinked at me without a sound

wol(?:f|ves)|howl\w*
chorus Run with the moon and sleep with the day / Nobody taught us, we know the way
They sang me something from the ridge / I felt it halfway down the bridge
+We run, we run, we know the way / The moon is ours until the day
-I left one light for company / And two were looking back at me

bears?|grizzly
chorus Honey, honey, high in the tree / Everything good is too high for me
~The bear got up, the bear sat down / He'd lost his only dressing gown
+He ate the honey, ate the pot / He said he's sorry, and he's not

frogs?|toads?|pond
chorus Once round the pond and under the reeds / A little green music is all that he needs
~The frog sat down and sang one word / The best one that he'd ever heard
+I kissed him once, he stayed the same / He's green, he's fun, and knows my name

m(?:ouse|ice)|rats?
~The mouse has moved into the clock / He's late for dinner, tock by tock
+He took the cheese, he left the trap / And later on he took a nap

elephants?
~You can't pretend it isn't there / It's got the sofa, and the chair
+She never once forgot my name / I forgot hers, and she still came

penguins?
chorus Left foot, right foot, slip on the ice / Everyone's dressed up, and everyone's nice
~He wore his suit, he slipped, he slid / He bowed as though he'd meant it, he did
+They waddle up in black and white / A wedding party every night

whales?|dolphins?
She sang one note from shore to shore / And someone answered with one more
-The deepest song I ever heard / Had half the sea in it, no word

sharks?
chorus Da-dum, da-dum, the water's fine / There's a fin in the dinner line
There's something smiling down below / It only wants to say hello
+The band swims on, the fin swims, too / It's got more rhythm than have you

horses?|pon(?:y|ies)|gallop\w*|riding
No bridle and no hand to steer / The grass went by, the sky came near
+She shook the morning from her mane / And took the hill, and took the plain

bees?|honey|butterfl(?:y|ies)|insects?|fireflies
chorus Hum it high and hum it low / There's sugar wherever the daisies grow
~The bees have read the garden through / They've got the yellow page to do
+Something with wings sat on my hand / It looked around, it liked the land

snakes?|serpents?
It wore its best, it moved like rain / It shed its coat and came again

chickens?|hens?|rooster|ducks?|goose|geese
~The duck walks in, the bar goes still / He drinks his pond, he leaves a bill
+Eleven hens and one old shoe / They've sat on it since half past two

dinosaurs?|t-?rex
~My arms are short, my heart is wide / I'd hug you if I could, I've tried
+He stamped his foot, the teacups fell / He's very large, he means it well

rabbits?|bunn(?:y|ies)|hares?
~He pulled a wizard from a hat / And no one clapped, and that was that
+We're late, we're late, for who knows where / There's clover, though, so we don't care

trucks?|truckers?|lorry|lorries|pick-?up
chorus Eighteen wheels or only four / She knows the road to my front door
She had six gears, she used up three / She took my heart, she left the key
There's oil still on the drive, a ring / She never said a single thing
+Eighteen wheels and a broken horn / We'll see the coast before the morn
-I washed her Sundays, swept her floor / She's parked outside another door

cars?|engine|wheels?
chorus Roll the window, turn up the sound / As long as the wheels keep going round
The window's down, the heater's on / One tape, one side, and half of it gone
+She starts on hills, she stops on prayer / She's red wherever red's still there
-Your hand has left the gear stick cold / I drive the way that I was told

bus(?:es)?|bus stop|night bus
~I saw the lights, I saw the door / I ran like no one ran before
The driver waved, the driver went / That's my last coin, and that's it spent
+So walk with me, it's only rain / It's only seven miles of lane
The shelter's glass, the bench is wet / The timetable's not sorry yet

bi(?:kes?|cycles?)|cycling
chorus No hands, no brakes, no plan at all / The whole of summer, and one brick wall
No hands, no brakes, no plan, no light / The longest hill in town, at night
+My bell is loud, my chain is loose / I overtook a running goose

planes?|airport|pilots?|flights?
The town became a box of light / The clouds came up and shut it tight
+Fold down your tray, fold up your fear / There's sun, there's always sun up here
-You went through gate eleven A / I watched the board wipe you away

boats?|ships?|ferry|yacht|vessel
chorus Old boat, old friend, one more tide / There's still some harbour left inside
Her paint is blue, her boards are sore / She knows the rocks, she knows the shore
She leaks a bit, she leans a lot / She's all the kingdom that he's got
-They found her drifting, lamp still lit / His coffee warm, a sip of it
+She's named for someone, painted twice / She's danced with every wave but ice

keys?|locked|locksmith
chorus Not on the table, not on the hook / Somebody, somebody, help me look
~I've searched the coat, I've searched the car / I know they know just where they are
~Not in the fridge, not in the shoe / I've met my sofa, through and through
+The neighbour's cat looks far too pleased / She's sitting there, upon my keys

phones?|text(?:s|ing)|messages?
chorus Ring, ring, nobody's there / I talk to you, I talk to the air
Three dots appear, three dots are gone / I've watched that little light since one
-It rang, I ran, it wasn't you / It was a man with boots to view
+One per cent, and I still wrote / You got the "I", and missed the quote

rings?|necklace|jewel\w*|diamonds?
It rolled beneath the hotel bed / It's there, it's not on me instead
+It came out of a paper sack / I said yes, and I'd not take it back

photo(?:graph)?s?|camera|pictures?|album
We're squinting, all of us, at noon / The one who took it left too soon
+Your eyes are shut, your hat is mine / It's terrible, and it looks fine

clocks?|wristwatch|too late|always late
~I'm late, I'm late, I know I'm late / I had a button to debate
The hands go round, they never clap / The hours slip out through the gap
-I stopped the clock at ten to four / It isn't ten to any more

mirrors?|reflection
She shaved when I did, smiled too late / I think she's learned to hesitate
+I said hello, he said it, too / I like the hat he's got on you

doors?|stairs
I know the door, I know the squeak / It says my name when others speak

lamps?|lanterns?|candles?|torch(?:es)?
One little flame, it bows, it stands / It shows the bones inside my hands
+Hold up the lamp, hold up your cup / The dark's gone down, and we've gone up

(?<!after the )fires?|flames?|burn(?:s|ing)?|ash(?:es)?|matches
chorus Come in closer, pass it along / One little spark, and one little song
It only wants to dance, you see / It's warm, it's small, it sits with me
One spark went up to meet the stars / It never said how far they are
-It took the roof, it took the stair / It left the kettle sitting there
Don't be afraid, it's just the sun / That went to bed, and left us one

guitars?|radio|jukebox
Five strings are tuned, the sixth's a friend / It comes in late, it likes the end
+The radio knew every word / It sang the best ones, and we heard

shoes?|boots?|sneakers
~One sock came out, and one sock stayed / It's got a life, it's got it made
+My shoes have holes, my shoes have luck / They've danced in rain, they've danced in muck

hats?|coats?|jackets?|dress(?:es)?|scar(?:f|ves)|jeans
You wore it once, you wore it well / It's kept the shape, it's kept the smell
+A hat like that, you tip your head / And all the street turns round instead

suitcases?|luggage|backpacks?|pack(?:ing|ed)
Three shirts, one book, a tin of tea / A photograph of none of me
+I sat on it to make it close / It's full of hope, and other clothes

payday|being broke|money|cash|rich|coins?|rent|poor|lottery
chorus Empty pockets, holes for two / One for the wind, and one for you
I counted it, it's mostly lint / A button, and a peppermint
+Throw it high and watch it land / The finest nothing in the land
-The rent is due, the fridge is wide / There's one brave lemon left inside

books?|librar(?:y|ies)|pages?|poems?|reading
chorus One more page, then out with the light / Somebody's hero is up all night
I fell asleep on page nineteen / And woke in where the hero's been
+The shelves were whispering all night / They've never once agreed on light

computers?|coding|password|screens?
~It asks me if I'm really me / I've failed the test, it's question three
+Turn it off, and turn it on / That's half the things I've done since dawn

(?:video )?games?|gaming|arcade|controller
~One life left, one coin, one chance / My thumbs have learned a little dance
+The final boss fell off the ledge / I'd only thrown a bit of hedge

umbrellas?
~It turned itself the wrong way out / A flower with a bit of clout
+One umbrella, me and you / One shoulder each is soaking through

furniture|manual|assembl\w+|screws?|flat-?pack|shelf|shelves|wardrobe
chorus Four screws over, one leg short / It leans like something left in port
~Four screws too many, one leg short / It leans like something left in port
~I've got a plank, I've got a peg / I think this door might be a leg
+Who needs a manual? Not me! / It's half a bed, and half a tree
~The picture smiles, the picture lies / There's hammers, and there's battle cries

tea|teapot|kettle
chorus Put on the kettle, pull up a chair / There's nothing a cup of it can't repair
The kettle sings, it knows the tune / It's always nearly afternoon
+Put on the pot, pull up a chair / There's nothing tea can't half repair

beers?|wine|whisk(?:e)?y|rum|pubs?|drink(?:ing|s)?|drunk|hangover
chorus One for the road and one for the rain / One for whoever comes in again
One for the road, one for the dog / One for the lighthouse, one for the fog
+The bar stool knows me, so does Bill / He's bought a round, he's standing still
-The glass has made a ring, a ring / I look through it at everything

chocolate|candy|sweets|ice ?cream|sugar|dessert
~I hid it well, behind the flour / It lived there for a quarter hour
+It's down my wrist, it's on my shoe / It's strawberry, and so are you

apples?|lemons?|bananas?|oranges?|fruit|strawberr(?:y|ies)|vegetables?
I took one bite, the garden stopped / And something in the orchard dropped
+A lemon sat upon a wall / It wasn't bitter, not at all

flowers?|roses?|daisies|tulips?|bouquet|sunflowers?
You brought me weeds, you called them flowers / I've had them in a jug for hours
+They turned their heads to see you pass / The whole lot leaning in the grass
-The petals fell on what we'd said / I swept them up, the brown, the red

teddy|toys?|dolls?
One button eye, one missing ear / He's kept the night off all this year
+He can't stand up, he can't sit straight / He's been to sea, he's never late

treasure|maps?
~The X was there, the sand was deep / We dug up someone else's sheep
+Ten paces left, and five ahead / The gold is where the cook has said

balloons?|kites?|bubbles
I let it go, it went, it went / And nobody knew what it meant

tattoos?|scars?
~I had your name put on my arm / They spelled it wrong, it's got its charm
`);
