import { parseLyricsTopics } from './topic';

/** Specific situations are searched before general topics. */
export const SITUATION_TOPICS = [
  ...parseLyricsTopics(String.raw`
\bdays of the week\b
chorus Monday, Tuesday, Wednesday, too / Thursday, Friday, nearly through
Seven friends who live in a row / Round and round and round they go
There's one for school, there's one for sleep / There's one that's rather long and steep
There's one for swimming, one for bread / And one for staying late in bed
They never argue, never race / And each one always knows its place

(?:gas|petrol|service) station|night ?shifts?|graveyard shift|working nights
chorus The whole town's sleeping, I'm still on / I'll see the sun when the sun is gone
The sign hums blue, the clock says three / There's no one at pump four but me
The coffee's burnt, the floor is wet / The morning hasn't happened yet
~A man bought gum at half past two / That's all the news I have for you
-The headlights come, the headlights go / They're all bound somewhere I don't know
!My eyes are sand, my feet are lead / I sell the world its milk and bread

sew(?:s|ing|ed)?(?: machine)?|knit(?:s|ting|ted)?|needles?(?: and thread)?|quilts?
chorus Over and under and round once more / A thread on my sleeve and some more on the floor
+The pedal ticked, the needle flew / And out came something warm and new
The button tin, the scissors' bite / The lamp bent low to lend its light
+You mended knees, you mended more / Than anything that people wore
I've got your thimble on my thumb / I hear the wheel begin to hum

propos(?:e|al|ing)|marry me|engagement ring
chorus I've got one knee and I've got one ring / And one small question that I can't sing
~I had a speech, I had it down / I've lost it halfway through the town
+I've carried this for half a year / It's small, it shines, it's brought us here
+So say it fast or say it slow / There's just one word I need to know
~My knee is wet, my hands both shake / I'd do it twice for your sweet sake

\b(?:boxing|wrestling|tennis|hockey|basketball|chess|big)? ?(?:match|race|competition|tournament|championship|cup final|title fight)\b(?: (?:on|this|next) (?:\w+day|weekend))?
chorus Hands up, head up, hear them shout / This is what the mornings were about
+You ran the hill when it was dark / The only footprints in the park
+They've got the height, they've got the name / You've got the heart, and that's the game
+You'll hear the bell, you'll hear your breath / You've practised this one half to death
+And if you fall, you know the way / You've got back up like every day
~The other one looks large, it's true / But he's not met the likes of you

\b(?:mow(?:s|ing|ed)?|lawn ?mowers?|leaf ?blowers?|hedge ?trimmers?|drill(?:s|ing)|hammer(?:s|ing))\b(?: (?:his|her|their|the) (?:lawn|grass|hedge|garden|walls?))?
chorus Pull the plug and drop the key / Nothing that's green is worth waking me
!The sun's not up, the engine is / I've got a headache. It's all his
!He shaved that grass till it was bald / I didn't wave. I yelled. I called
~It's up and down and down and round / He's missed a bit. He's turned around
!I shut the window, stuffed my ears / That thing's the only thing one hears
~One day I'll buy a goat, I swear / And park it, hungry, over there

hoodie|sweater|jumper|t-?shirt|shirt|jacket|scarf|clothes
chorus One sleeve for the day, one sleeve for the night / It doesn't fit me, and it fits just right
-It smelled of you until last week / I wear it now, and I don't speak
-I pull the sleeves down past my hands / It's only cotton. It understands
-You'd want it back, I'd say it's lost / It's all I've got of what you cost
It's far too big, it always was / I wear it, and I wear it because

\bforg[eo]t\w* (?:\w+ ){0,2}(?:anniversary|birthday|valentine'?s?(?: day)?)\b
chorus Turn the page back, ring the bell / I meant to, and I love you well
~You wore the dress, you lit the light / I said, "What's special here tonight?"
~The date was circled, red and wide / I'd hung my coat on the other side
~The flowers I've got are from the pump / I ran, I fell, I've got a lump
+I know the year, I know the place / I know by heart your happy face

brush\w* (?:your |our |my |her |his |their )?teeth|toothbrush\w*|toothpaste
chorus Up and down and round we go / Shiny teeth, all in a row
+Up and down and round and round / Hear that lovely scrubbing sound
~There's foam on my nose, there's foam on my knee / There's foam on the cat, and she's looking at me
+One for the front ones, two for the back / Three for the one that ate the snack
+The mirror's wet, the tap's still on / Show me a grin. The crumbs are gone

tooth|teeth
chorus A little gap for the sun to come in / The proudest, widest, windiest grin
It wobbled Monday, wobbled more / On Tuesday it was on the floor
+There's a window now in the middle of the grin / It lets the summer whistle in
+Beneath the pillow, safe and low / The fairy has been told, you know
+One little tooth in a matchbox bed / And one new gap to laugh instead
~An apple won, the tooth came out / And everybody danced about

won't start|doesn't start|didn't start|never starts|broke(?:n)? down|breaks down|flat t[iy]re|stalled|dead battery|out of gas|out of petrol
chorus I turn the key, I say a prayer / I'm all dressed up and going nowhere
The key goes round, the engine coughs / The radio comes on, goes off
~I kicked the tyre, it kicked me back / The bonnet's tied with string and a sack
I begged that engine, called it "dear" / It's had a harder week, I fear
-The neighbours wave and drive on by / There's me, four wheels and half the sky
The bus went past, the driver grinned / My battery is gone with the wind

letters?|writ(?:es?|ing) to|wrote to|postcards?|pen ?pals?
chorus Wait for the tide, wait for the mail / Your words come in beneath a sail
The letter smells of salt and rain / I read it, and begin again
There's half an ocean on the stamp / I read you by the kitchen lamp
-"It's warm," you write, "the sea is wide" / I felt the paper where you cried
I fold the page, I seal it tight / And send it out into the night
+The last line says, "I'll come in spring" / The kettle heard, began to sing

laundry|washing machine|ironing|dirty (?:clothes|socks)|socks?
chorus Feel the spin cycle shake the floor / There's always, always one load more
~One sock went in, and none came out / The drum knows what it's all about
~My shirt went in as white as snow / It's pink now. I don't want to know
The mountain grows beside the door / I washed it all the day before
Forty degrees and spinning fast / This load of darks won't be the last
+Hang them high and let them fly / A pirate fleet against the sky

better than (?:my|your|her|his) ex
chorus He stays when I say "stay", you see / Which is more than my ex ever did for me
~My ex forgot my birthday twice / He brings me slippers, which is nice
~He snores, he sheds, he steals the bed / My ex did, too, and talked instead
~My ex said, "We should take it slow" / He's at the door before hello
+He never lies, except on rugs / He's bad at words, he's good at hugs

ex|exes|ex-?(?:girlfriend|boyfriend|wife|husband)
chorus I changed the locks, I changed my hair / I changed my mind, and I didn't care
~My ex got the sofa, the cat and the car / I got the peace, and the peace is a star
-Your name still lights up on my phone / I let it ring, I leave it alone
+I found my laugh behind the chair / You must have left it lying there

(?:afraid|scared|terrified|frightened) of (?:the )?(?:water|sea|ocean|swimming)|can't swim
chorus Keep him dry, boys, keep him dry / There's far too much of it going by
~He loved his ship, he couldn't abide / The wet bit on the other side
~He'd face a storm, he'd face a shark / But not a puddle in the park
~He took no bath, he drank no tea / He tied himself to the nearest tree
+But when a wave came over the bow / He bailed us out, I don't know how
~He asked for land by day and night / We rowed him out with his eyes shut tight

driv(?:e|es|ing) (?:\w+ )?(?:through|around|across|in|at|all) (?:the )?(?:\w+ )?(?:city|night|town|streets?)(?: (?:at|by|all|in the) night)?|night drive
chorus Neon river, carry me slow / Nowhere is where I want to go
The lights run up the window glass / They write my name there as I pass
One hand, one wheel, the radio low / And every signal telling me, "Go"
+The bridge is strung with little moons / The tyres are humming all our tunes
The city folds and opens wide / With all its windows lit inside
-I take the turn that leads by you / The lamp's still on, the curtain, too

(?:last|final|great) (?:battle|stand|fight)|battles?|siege
chorus Raise it high, the final light / No one stands alone tonight
We stood as one, we stood as all / A line of lanterns on the wall
The ground began to shake and ring / We heard the iron on the wing
-We said our names into the dark / So each could leave one little mark
+And when the dawn came up in red / We were still standing, like we said
They had the night, they had the storm / We had each other, and were warm
The gates came down, the sky came, too / We held the bridge, and then broke through

\bcoffee\b
chorus Pour me another, take it slow / There's nowhere good I have to go
~My coffee's cold, it's been an hour / It's got the warmth of an April shower
+I drink it slow, I drink it black / I'll never get that hour back
~I made it strong, I made it hot / I put it down, and I forgot
The spoon goes round, the cup stays full / The clock can push, the clock can pull

\bmondays?\b
chorus Let the Monday wait outside / There's not a tide you have to ride
Monday morning, on the mat / It wiped its feet, and there it sat
~The alarm went off, and so did I / I wore one shoe, I don't know why
+Slow down, Monday, pull up a chair / The world can wait, the world's still there
~Monday knocked, I wasn't in / I heard it cough, I heard it grin

stud(?:y|ies|ying)|exams?|essays?|thesis|homework|revision
chorus Page by page and line by line / One more lamp, and I'll be fine
One lamp, one page, one cup of tea / The words swim off, come back to me
~I've read this line eleven times / By now it's practically in rhymes
The rain is turning pages, too / We'll both be finished, me and you
+The city sleeps, the margins glow / There's one more chapter left to go

running|jogging|runner|marathon|workout|gym|training
chorus Don't look down and don't look back / Just the beat and the open track
Left foot, right foot, feel it start / The road is drumming like a heart
The street is empty, breath is white / I chase the last bit of the night
+One more corner, one more hill / My legs won't do it, but I will
~I ran a mile, I ran it wrong / The last half was a bench, so long

retir\w+|last day at work|colleagues?|co-?workers?
chorus Hang your badge up on the door / Monday isn't yours any more
+No more alarm at half past six / No more machines for you to fix
~We've signed the card, we've cut the cake / The stapler's yours, for old times' sake
~Your chair still turns, your mug's still there / We're drawing lots for who gets the chair
+Go fish, go sleep, learn the guitar / We'll ring to ask where all things are

mov(?:es?|ed|ing) (?:away|out|abroad)|leav(?:es?|ing) (?:home|town|for)|goodbye|farewell|moving house|last day (?:in|at|of)
chorus Wave till the corner, wave till it's gone / Somebody leave the porch light on
-The van is packed, the street is small / Our heights are pencilled on the wall
-We said we'd write, we said we'd call / We said too much, and meant it all
+It's only miles, it's only sky / A see-you-soon, and no goodbye
The boxes all have names on, too / There isn't one that's labelled "you"

(?:dog|cat|pet|horse|puppy|kitten|hamster|rabbit)(?: \w+)?(?: who| that)? (?:just )?(?:died|passed|is gone)|(?:lost|miss|missing) my (?:dog|cat|pet|horse)|old dog
chorus Run, old friend, the field is wide / You've still got room here by my side
-I still step over where you lay / I keep the crust, I look your way
-Your bowl is clean, your lead hangs still / There's one small nose-print on the sill
-You never learned to shake a hand / You always seemed to understand
+Run on ahead, you always did / I'll bring the ball, I've kept it hid

steals?|stealing|stole|thief|(?:cat )?burglar
chorus Lock your doors and hide your shoes / There's nothing here that's safe to lose
~The evidence is on the mat / One chewed-up glove, one widowed hat
~The neighbours knocked. I said, "What crime?" / It's been like this for quite some time
~There's footprints from the kitchen shelf / The cheese has not removed itself

cats?(?! burglar)|kittens?|kitty
chorus She rules the house with one raised paw / She is the judge, she is the law
~She pushed the glass, she watched it fall / She felt no kind of guilt at all
~It's four a.m., she's on my face / She'd like to talk about the place
+She owns the chair, she owns the bed / She lets me have the floor instead
-Her dish is where it was before / I still say "careful" at the door

dogs?|pupp(?:y|ies)|hound
chorus A tail like a drum against the door / Nobody's loved me so before
~He knows three words, and one is "cheese" / He's brought me somebody else's keys
+He thinks the world is here to play / "You're back! You'd been a year away!"
~He chased a leaf, he chased a van / He's got a heart, he's got no plan
-His lead still hangs beside the coats / I find his hair on all my coats

wi-?fi|internet|online|router
chorus Turn it off and turn it on / Half my youth's already gone
~One little bar, and then there's none / I've met my family. They're quite fun
~The circle turns, the circle spins / I've waited since I had no chins
~I read a book, I saw a tree / It had no button there for me

\b(?:office )?(?:printers?|copier)\b
chorus Paper jam in tray number three / It knows exactly what it does to me
~It prints at night, when no one's there / A single page. It says "Beware"
!I've fed it paper, fed it ink / It ate my thesis in a blink
!One day I'll take it to the sea / There won't be room for it and me
~It wants more blue to print in grey / It's jammed again, it's jammed all day
~It blinks its light, it hums, it sighs / I think it likes it when somebody cries

boss|office|meetings?|zoom|emails?|spreadsheets?|nine to five|overtime
chorus This could have been a mail, I say / And there goes one more sunny day
~We held a meeting, long and deep / On why the others fall asleep
!I gave ten years of legs and back / They gave a pen, and then the sack
~You're on mute, you're still on mute / One half pyjamas, one half suit
~I nod at all the graphs and charts / My soul goes home before it starts
+I put my tie inside a drawer / And danced out through the office door

traffic(?: jams?)?|commut\w+|parking|rush hour
chorus Red light, red light, red light, green / The longest mile I've ever seen
~We've moved a foot since half past eight / I've named the truck in front "Old Kate"
I know the man in lane two now / We wave, we nod, we raise a brow
~I could have walked, I could have flown / I could have built a road of my own

quit\w*|resign\w*|last shift
chorus Nine to five can do without me / There's a whole wide day about me
+I left my badge upon the chair / And took the stairs like I was air
~I wrote "Dear Boss", and then I wrote / A smiling sun. That was the note

in love|girlfriend|boyfriend|fall(?:s|ing)? (?:for|in love)|crush|first kiss|first love|first date|love song|secretly loves?
chorus If I could say it, I would sing / Your name goes well with everything
+You said hello, I dropped my tea / I've been no earthly use to me
+I've learned your bus, I've learned your street / I only say hello to my feet
+Your laugh gets in through every door / I leave them open, want some more
-You're looking past me, over there / I might as well have been a chair
We talked until the lamps went out / I don't know what it was about

heart ?br(?:eak|oken)\w*|broken heart|broke my heart|break-?up|breaking up|broke up|left me|divorce\w*|cheated
chorus -I'm all right, I tell the phone / I'm getting good at all alone
chorus +Wide is the bed and light is the air / I looked for the hurt, and it wasn't there
chorus !You had your chance, you had your key / You've had the last of the best of me
-The songs we liked come on in shops / I stand by the soap until it stops
!You wanted space. I've got a few / There's one out there the shape of you
!You lied so well, you lied so long / I'd clap, but that would still be wrong
-I took the long way round your street / Don't blame my heart, just blame my feet
-I made two cups again today / I drank them both. It's just my way
-Your side of the bed's gone flat and wide / I sleep like something left by the tide
-We split the books, we split the tea / I got the quiet, you got me
~You took the lamp, you left the plug / You took the good half of the rug
~I miss the toaster more than you / At least it did what it could do
+You left the door a little wide / I danced right through to the other side

newborn|(?:new|first) baby|was born|new (?:mum|mom|dad|parents?)|pregnan\w+|expecting
chorus Ten tiny toes and one big yawn / And everything's new since you were born
+Welcome, small one, pull up a chair / The world's a mess, but we'll be there
~It's three a.m., we're wide awake / We'd give the house for one small break
+Ten little fingers, none of them still / The moon's come down to the window sill

first day (?:of|at) (?:\w+ )?school|starts? (?:\w+ )?school|kindergarten
chorus Off you go, and don't look round / I'll be here, I'll hold the ground
+The bag is bigger than the back / There's half an apple in the pack
-You let my hand go at the gate / I stood there waving far too late
+New shoes, new friends, a peg with your name / And nothing will ever be quite the same

childhood|hometown|home town|grew up|growing up|back home|village|homesick
chorus Every road I take goes back / Past the barn and the railway track
My name's still scratched behind the bar / I've taken it so very far
-They shout a name across the square / I turn around, there's no one there
One shop, one bus, one Sunday band / They know I'm home before I land
+Somebody's mother fed us all / And wiped our hands along the wall

(?:apple |cherry |pumpkin )?pies?|recipes?|home ?made|(?:chocolate |birthday )?cakes?
chorus Butter and sugar and half a song / A slice of home, and it won't last long
The kitchen smelled of butter and rain / You cut it once, and cut it again
+I licked the spoon, I licked the bowl / It's good for the elbows, good for the soul
-I've got the card in your own hand / It says "a pinch". I understand
~I followed every word you wrote / It came out as a kind of boat

single (?:mum|mom|mother|dad|father)|two jobs|three jobs|night shift
chorus Two tired hands and one good heart / Up in the dark for the day to start
One job by day and one by night / One lunchbox packed by kitchen light
+She counts the coins, she counts to ten / She laughs, and does it all again
-The bus is late, the shoes are thin / The house is asleep when she comes in
+There's drawings on the fridge door, there / A queen with tired and golden hair

polar bears?|iceberg|melting ice(?! cream)|glaciers?|extinct\w*|climate|last of (?:his|her|its|their) kind
chorus White on white, and less each day / Somebody melted the world away
-The ice went out with a single sigh / There's twice the sea and half the sky
-He stood where all his fathers stood / He'd swim for home, if he only could
The water's warm, the moon is thin / He holds the last of the winter in

left behind|never came back|never returned|waits? for (?:him|her|you)|waiting for (?:him|her|you)
chorus One on the quay and one on the foam / One of us never quite came home
-I carved your name into the mast / The wood has worn, the name will last
-In every port I looked, and then / I set the sails, and looked again
-You held a scarf up, small and red / I see it still, in my narrow bed
I meant to turn, I meant to write / The tide was high, the wind was right

motorbikes?|motorcycles?|harley
chorus Kick it once and hear it roar / Nobody's sitting still any more
The road leaned left, and so did we / The whole night tasting of the sea
There's chrome and rust, there's a dent or two / And every one has a tale for you
+The neighbours like us less and more / The dog's got goggles, the dog wants more

fox(?:es)?
chorus Red in the morning, red in the snow / What does he want there? Nobody knows
He brushed his tail, he combed his chin / He knocked, and the hens said, "Don't come in"
+He bowed to me, he took the hen / He'll come on Thursday, bow again
~He found a crown, it was a tin / It said "Best Peaches", he climbed right in

anniversary|married|marriage|my (?:wife|husband)
chorus All these years and all these days / I'd pick you still, a hundred ways
+You steal the sheets, you hum, you snore / I've never loved a silence more
+We've painted every wall but one / I hope that we are never done
+Your cold feet found me every night / I'd know them now without a light
You've heard them all, you know the end / You laugh before I get there, friend
+We've got one side of bed each way / And meet in the middle by break of day
-Two cups still come down from the shelf / I drink the second one myself

wedding|bride|groom|getting married|proposal
chorus Two old coats on a single hook / The first good page of a long, long book
+You said "I do", the rain said "too" / And every hat turned round to you
~The rings went missing, then were found / The dog had worn them all around
~Your aunt is dancing with the cake / It's yes, it's yes, for heaven's sake

danc\w+ in the kitchen|kitchen danc\w+
chorus Turn me round by the kitchen light / Nobody's watching, the step's all right
+The pots are drums, the fridge is bass / There's flour in your hair and on your face
+The soup boils over, let it go / We're halfway through the slowest slow
The radio knows what we need / You step on me, I take the lead

bakers?|bakery|bak(?:es?|ing)|bread|cookies
chorus Flour to the elbow, moon on the tray / Somebody has to bake the day
Up before the birds have tuned / To knead the dark, and bake the moon
+The whole street wakes to cinnamon / And follows it, and here they run
~It rose like hope, it sank like stone / We ate it warm, we ate it alone
~The smoke alarm has learned the tune / It sings along by half past noon

light ?houses?
chorus Round and round and out to sea / One good light, and it's not for me
He trims the wick, he winds the clock / He reads the paper to a rock
The lamp goes round, the gulls complain / A hundred steps, and down again
-He lit it for a single sail / That must have met the bigger gale
+And far away some tired crew / Looked up, and saw, and steered home, too

mermaids?|sirens?
chorus Come down, come down, where the water is green / To the finest town you've never seen
She combed the moonlight out of her hair / And sang to sailors who weren't there
-She traded singing for two feet / And found no music in the street

\bdragons?\b
chorus Fire above and gold below / And nowhere else for a dragon to go
The shadow crossed the barley field / It had no need of sword or shield
Its wings were wider than the town / The bells all rang, and then fell down
!It opens one eye, and the mountain breaks / Run for the river, the dragon wakes
!The sky goes red from end to end / There's no wall left that we can defend
!Ring every bell and wake the king / It beats the dark with either wing
!The ground remembers, the stones all shake / We built our town on the back of a snake
~A dragon cried behind the hill / He'd burned his tongue, he burns it still
~He sneezed, and there went half the wood / He's sorry, and he would, he would
~He counts his gold, he counts his toes / He keeps a handkerchief for his nose

pirates?|buccaneers?
chorus Yo ho, yo ho, the wind is free / And none of us is home for tea
~He had one eye, he had one leg / He'd steal your hen and leave the egg
+The flag goes up, the night comes down / We'll drink the cellar of the town
~The map was right, the map was wet / We haven't found the island yet

astronauts?|rockets?|spaceships?|outer space|lost in space|on mars|space station
chorus Ground control, the stars are near / You'd love the quiet way out here
The earth is small behind the glass / I watch the oceans, watch them pass
~Three, two, one, and off we go / My tea goes up, my socks below
-I turned the radio down low / There's no one left for miles to know
No up, no down, no left, no floor / And one small planet, not much more

robots?|androids?
chorus Beep for yes and beep for no / A little lamp began to glow
I have a heart, it's under guard / It's mostly screws, it's working hard
+Your hand is cold, my hand is steel / They never told us we could feel
~I wrote you verse in ones and noughts / It crashed you. You were deep in thoughts
-They switched me off, they said good night / I lay there counting out the light

christmas|santa|advent
chorus Light the window, hang the star / Come on home from where you are
The star's on crooked, like last year / The cat's in the tree, and she's sincere
+There's one more chair, there's one more plate / The goose is burnt, and we can't wait
-There's snow on all the roofs but mine / I hung the lights up in a line

halloween|pumpkins?|trick or treat
chorus Knock, knock, knock on every door / Who's that breathing? One knock more
~The pumpkin grins, it's missing teeth / There's someone small in sheets beneath
+It's trick or treat, it's treat, it's sweet / It's sixteen little ghostly feet

birthdays?|turn(?:s|ing) \d+
chorus Blow them out and make it count / We won't tell anyone the amount
+There's cake for lunch, there's cake for tea / There's glitter where no glitter should be
+Put on the hat, put on the crown / There's nobody allowed to frown
The paper's torn, the ribbon's curled / You're the best idea in the world

football|soccer|netball|volleyball|our (?:\p{L}+ )?team|the team|stadium|basketball|hockey|baseball|cup final
chorus Sing it loud from the cheap seats, then / We'll lose next week and come again
The whistle blew, the rain came on / We sang till half the voice was gone
+One roar, one scarf, ten thousand throats / The ball went in, up went the coats
~He hit the post, he hit the drum / He hit the man who sells the gum

garden\w*|tomato\w*|vegetables?|plants?|allotment|cactus|houseplants?
chorus Dig a little, hope a lot / There's summer asleep in a flowerpot
+You talk to beans, you scold the peas / The roses bend to hear you sneeze
~You said, "It's just a little weed" / It's in the hall now, spreading seed
~I planted beans, I planted hope / And up came one long washing rope
The tomatoes wear a blush today / They heard what the carrots had to say

fishing|fisherm[ae]n|angler
chorus The one that got away was long / It's longer every time in song
The nets came up with weed and stars / And one old boot, and two guitars
He knew the tide by how it smelled / And every story that he held
-The line hangs slack, the lake is glass / I wait for nothing much to pass

insomnia|can't sleep|awake|sleepless
chorus Sheep four hundred, sheep four-and-one / They've all lain down, and I've had none
~It's ten past three, the night is long / The fridge is working on a song
-The ceiling has eleven cracks / I know the ones that answer back
I turn the pillow, try that side / The moon looks in, the moon has pried

getting old(?:er)?|growing old(?:er)?|grey hair|gray hair|wrinkles?|midlife|my knees|turning (?:forty|fifty|sixty|40|50|60)
chorus Older, wiser, slower, wide / I'm twenty-one on the inside
~My knees predict the rain at nine / My ears have heard it, and they're fine
+We're older than the songs we play / We know the words, though, either way
~I bent to tie a shoe just now / I'm staying down. I don't know how

soldiers?|war|army|troops?
chorus March me out and march me in / Nobody tells you who will win
We marched in step, we marched in song / And no one asked who got it wrong
-He wrote her name inside his sleeve / So there'd be one who wouldn't leave
+The horns are up, the line holds fast / The longest night has broken at last

cancer|recover\w*|sober|surviv\w+|never give up|don't give up|giving up|strong(?:er)?|overcom\w+|depression
chorus Still here, still here, and breathing deep / With one more promise left to keep
+The worst of it is out at sea / You're thinner, louder, still you, still free
You counted days like stepping stones / With winter sitting in your bones
+I fell down seven, stood up eight / The last one took a while, so wait

pizza|burgers?|tacos?|noodles|spaghetti|pasta|sandwich\w*|midnight snack|fries|cheese
chorus One bite for me, one bite for you / And nobody needs to count the two
~The last piece lay between us two / We looked at it, and I looked at you
~Some count their money, some count sheep / Some count the cheddar in their sleep
+There's sauce upon my Sunday shirt / I'd say I'm sorry, but: dessert

spiders?
chorus Eight small shoes on the bathroom floor / I'll wash tomorrow. Shut the door
~She's in the bath, she's got eight knees / I said, "Excuse me." She said, "Please"
~I fetched a glass, I fetched a card / She fetched her cousins from the yard

goats?|llamas?|alpacas?|donkeys?
chorus Shut the gate and hide the hay / It's going to be that kind of day
~He ate the gate, he ate the rope / He ate my diary, and the soap
~He stood on top of the neighbour's car / He likes the view from where things are

parrots?|budgies?|cockatoo
chorus Who's a pretty boy? It's me / I'll say it loud from tree to tree
~He heard it once, he says it all day / It's not a word that parrots should say
~He does the phone, he does the door / He does my mother's voice, and more

hamsters?|guinea pigs?|hedgehogs?|squirrels?|raccoons?|ferrets?
chorus Small and round and up at night / With pockets full, and eyes so bright
~There's someone small in the pantry, who / Has had my lunch by half past two
~A wheel goes round, a whisker's bent / And no one knows where the biscuits went

snails?|tortoises?|turtles?|sloths?
chorus Take your time, the road is long / We'll wait for you, we'll hold the song
He packed his house, he shut the door / He'd be there in a year or more
+The flag went down, the crowd went home / He crossed the line all on his own
~They beat him by a week or two / He saw much more than they could do

miners?|coal|factory|shipyard|steel ?workers?
chorus Haul it up and carry it through / There's someone waiting home for you
The lamp goes down, the cage goes deep / The mountain mutters in its sleep
-The whistle blew its last in May / They've sold the gates and the bricks away
+Black hands, white cups, the bread goes round / The finest table above the ground

road ?trip|highway|route 66|camper|van life|hitchhik\w+
chorus Windows down and the map all wrong / We'll get there by the end of the song
The white line's got a lot to say / It says it all the live-long day
+One more tune and one more town / The sun has got his roof folded down
~The map said left, the cow said right / We slept beside the cow that night

(?<!\b(?:we|they|I|you|to|always|and) )trains?(?! (?:in|for|on|every|hard)\b)|railway|(?<!\b(?:gas|petrol|police|fire|radio|power|space|service) )station|platform
chorus Wheels say yes and wheels say no / One more whistle, and on we go
The rails were singing, thin and low / Before there was a train to go
-You wiped the window with your sleeve / I waved as if I'd like to leave
+All aboard, and mind the gap / The driver's dancing in his cap

start(?:s|ing)? over|new beginnings?|fresh start|new life|second chance|start(?:s|ing)? again
chorus Start again, start again, nobody's late / The sun has never once asked for a date
She painted the door, she painted the chair / She turned up the music, and cut her own hair
+The first day is wobbly, the second is tall / The third one is dancing along on the wall
The suitcase is little, the morning is wide / There's somebody new looking out from inside

elevators?|escalators?|stuck in a lift
chorus Going up, or so they say / I pressed the button yesterday
~We stopped between the fourth and five / A man called Ted said, "We'll survive"
~We've sung, we've shared a single mint / I know his wife's name, and his squint
+The doors went "ding", the light came through / We stayed another verse or two

miss(?:ing)? you|long[ -]distance|far away|moved to|moves to|living abroad
chorus Half a world and half a day / I'm only ever a voice away
Your clock says noon, and mine says night / I send you rain, you send me light
-I set the table, then I laugh / I've cooked for two, I eat the half
+One day a plane, one day a door / One day we won't need phones any more
The map is small, it fits my hand / With all that water, all that land

toasters?|fridges?|blenders?|microwaves?|vacuum|dishwashers?|kettles?
chorus Plug me in and let me hum / Everyone hungry is welcome to come
~The toaster said, "I'm hot, I'm quick" / The fridge said, "Cool it. That's my trick"
~The kettle whistled, "Who invited you?" / The blender said a word or two
+The light comes on, the door swings wide / There's half a birthday still inside

balcony|terrace|paris
chorus Two small chairs and a rail of rust / All of the rooftops belong to us
The street below was selling bread / A violin went by, you said
+You dropped a grape, it hit a hat / He bowed, and that was all of that
The evening climbed from stair to stair / And found us both already there

jokes?|puns?
chorus Stop me now if you've heard this one / Nobody stops it, and nobody's won
~Have you heard the one about the hen? / You have. You're going to hear it again
~We groaned, we groaned, we rolled our eyes / And laughed till supper, in disguise
+It's old, it's bad, it's got no end / It's better told by an old, old friend

promises?|broken word|trust
chorus You crossed your heart, you crossed your toes / You crossed the street, and there it goes
You said "for sure", you said "of course" / You said it riding backwards off a horse
-I kept your word upon a shelf / I dust it there, I tell myself
~You swore it by the moon above / It left by ten. It had enough
+I'll make my own, I'll make it small / I'll keep it, too. I'll keep them all

tractors?
chorus Full steam, boys, at seven an hour / Look at her lean, and look at the power
~The flag went down, we took the bend / By supper time we saw the end
~The cows had come to watch us pass / They had the time to eat the grass
+There's mud on the trophy, there's hay on the crown / The fastest slow machine in town

violins?|fiddles?|pianos?|accordions?|trumpets?|cellos?|trombones?
chorus Somebody tune me, somebody try / There's one more waltz here, you and I
The dust lies soft upon the wood / It hums a bit, as if it could
-The last tune's sleeping deep inside / It turns in its sleep when a door swings wide
+Pick it up and play it wrong / It's waited for you all along

toothache|dentist
chorus Open wide and say your prayers / There's nothing wrong with soup and pears
~"Open wide," and in he went / With half a shed of instrument
~It throbs in time, it throbs in tune / I've howled with it at half the moon

plant(?:s|ing|ed) (?:\w+ )?(?:trees?|forest|seeds?)
chorus One little tree, and one little more / The birds will know what the branches are for
A spade, a seed, a bucket of rain / We'll teach the hill to be green again
+Black was the ground, and black was the sky / Now there's a leaf, and it's nearly this high
+Somebody's children will sit in its shade / And never once ask how a forest is made

project|deadline|launch(?:ed)?|our team|my team|start-?up
chorus Sign it and seal it and ring the bell / We only cried a little. Well
+We burned the night, we burned the toast / We sent it with the final post
~The list had ninety things to do / We did them all. We did them. Two
+High five the wall, high five the door / There's cake on the second and every floor

skeletons?|bones
chorus Knee bone, hip bone, rattle and shake / What an unholy sound we make
~He searched his pockets. He had none / He rattled home at half past one
~He drank his tea, it hit the floor / He smiled. He'd always smiled before
+He lost his head, he found it, too / It rolled off laughing, two by two

chess|cards|checkers|dominoes|board games?|bingo
chorus Your move, my move, nobody's won / We'll finish it with the setting sun
The king's a cork, the queen's a stone / They've never played this game alone
~He moved a horse in nineteen-ten / He's thinking how to move again
+The pigeons lean to see who leads / They're only in it for the seeds

porridge|oats|sausages?|bacon|soup|stew|beans|bread|toast|butter|jam|rice|eggs?|pancakes?|waffles?|dumplings?|curry|barbecue|sauce|ketchup|mustard|breakfast|kebabs?
chorus Bring out the big spoon, bring out the bowl / There's nothing like it for body and soul
+~The pan was hot, the plates were near / The smell went up, and the whole street's here
+~My doctor said, "A little bit." / I asked him how he'd measure it
+~I've eaten things with foreign names / On tiny plates, in tiny frames
+~I've loved a few, I've lost them all / But this one's never failed to call

potato\w*|carrots?|onions?|fries|chips|pickles?
chorus Salt on the window, salt on the wind / Everyone's beautiful under the skin
~It lay in the dark with a hundred eyes / And every one dreamed of a golden surprise
~The carrots laughed, the onion cried / The oil was warm, the door was wide
+Some want a crown, some want a yacht / It wanted paper, salted and hot

vikings?|longships?|rowing|oars?
chorus Pull for the hearth, boys, pull for the shore / One for your mother, and one stroke more
The fog came down as thick as wool / We knew the way by the oars' own pull
The dragon's head had ice on its chin / It smelled the smoke, and it nodded us in
+There's bread on the stone, there's a light on the hill / And somebody's dog who is waiting there still

plastic|pollution|litter|oil spill
chorus One piece, two piece, bend your back / Give the whale his ocean back
The gull has built her nest of string / And bottle tops, the poor bright thing
-A bag went by like a jellyfish / The whale thought that, and made his wish
+We came with gloves, we came with sacks / The tide looked up, and smoothed our tracks

rain\w*|drizzle|puddles?
chorus Let it drum and let it pour / I'm dry, and listening at the door
It rains on bakers, rains on kings / It plays the roof, the gutter sings
+The drops run races down the pane / Mine's won, mine's won, and it's just rain
-It fell all day on your side, too / I watched it, and I thought it through

first snow|snow\w*|winter|blizzard
chorus Snow on the roof and snow on the sill / All of the world is standing still
The street's gone quiet, white and wide / We wrote our names there, side by side
+The snowman's wearing father's hat / He's got more friends than all of that
-The frost has written on the pane / I breathe, and it is gone again

summer|beach(?:es)?|seaside|surf(?:ing|er)?|holidays?|vacation
chorus Bare feet, long light, nothing to do / One more summer, me and you
There's sand in all the books I own / There's one whole summer in my phone
+The wave stood up, and so did I / It sat back down. I'm nearly dry
-Our names were there till half past two / And then the water read them, too
The tar was soft, the days were long / We only knew one half a song

autumn|falling leaves|october|november
chorus Let them fall, the red, the gold / We've got the whole year left to hold
The trees let go, they make it seem / As easy as the end of a dream
+We kicked through gold down to the gate / With muddy boots, an hour late
-The geese went over, calling low / As if they'd told me where they go

freedom|break(?:ing)? free|escap\w+|run(?:ning)? away
chorus Open road and open sky / Nobody asks me where, or why
No one to ask, no one to tell / One key gone down into a well
+I left my watch, I left my name / I've got the wind, it left the same

protest|revolution|rebel\w*|injustice|uprising
chorus One voice is thin, ten thousand sing / You'll hear the city's windows ring
We painted it on every wall / They painted grey, it showed through it all
One shoe, two shoes, a thousand, then / They shut the street. We came again

diet|vegetables|broccoli|spinach|salad
chorus One more bite, and one bite more / The dog's had four beneath the door
~It's green, it's round, it looks at me / It used to be some kind of tree
~I dreamt of cake, I woke in tears / I've been so good. It's felt like years

procrastinat\w+|lazy|laziness|doing nothing|sofa|couch|hammock
chorus Tomorrow's good, tomorrow's free / I'll do it then, just wait and see
~I'm busy watching paint get old / I'm doing it as I was told
+My feet are up, they're staying there / I'm growing into this old chair

lullab(?:y|ies)|bedtime|sleep|sleepy|go(?:es)? to sleep|goodnight|good night
chorus Hush, the night is soft and near / Only the stars can see us here
The moon has hung its lantern low / The wind has nowhere else to go
One little boat, one blanket sail / One star to tell you half a tale
The mice have put their shoes away / The owl will mind the end of day
The clock is whispering, not to wake / The ducks are folded on the lake
`),
  ...parseLyricsTopics(`
grand(?:mother|ma|parents?)'?s?|grann(?:y|ies)|granny's|nana'?s?
chorus You're in the bread, you're in the tea / You're in the way I laugh, in me
+You had a drawer with everything / A button, a key, a ball of string
+"You're thin," you say. "Have one more slice" / You've said it thrice, I've had it thrice
The good cups waited on the shelf / The chipped one you would take yourself
+You fed the postman, fed the cat / You asked us twice, and that was that
-Your glasses lie beside the bed / Still folded on the page you read
+A pocket full of peppermint / A wink, a coin, a little hint

grand(?:father|pa|ad|dad)'?s?
chorus You let me steer, you let me win / You left the light on to let me in
+You had a shed, you had a rhyme / You had a pocket full of time
+You let me hammer, let me paint / You called it art. You were a saint
You cut your bread against your thumb / And hummed the tunes that old men hum
Your cap still hangs where caps are hung / I've got your jokes, I've got your tongue
-Your chair is where it always stood / I sit there less than I thought I would
+You taught me knots, you taught me cards / You let me win, and played it hard

mothers?|mum|mom|mama|mother's|mum's|mom's
chorus Everything good I know by heart / You were humming it from the start
+You knew from how I shut the door / You'd put the kettle on before
~You ring to tell me that it's cold / I know. I'm there. I'm forty years old
You tied the lace, you cut the crust / You called it luck, I called it trust
+You sang me home through half the town / Two bags, one child, the rain coming down
-I dial your number now and then / To hear it ring, and ring again

fathers?|dad|daddy|papa|father's|dad's
chorus You ran beside me, then let go / I'm riding still. I thought you'd know
+You never said it, not out loud / You clapped the longest in the crowd
~You've got one joke, you've got it still / We groan at it. We always will
+You checked the oil, you checked the tyres / It's how you say what love requires
You held the saddle, ran behind / And let me go, and didn't mind
~You danced like someone chased by bees / And mother laughed down to her knees
-Your coat still has your shoulders in / I put it on, and I begin
+You fixed the roof, you fixed the sink / You fixed us, too, with a nod and a wink

sisters?|sister's
chorus Two halves of a secret, two ends of a string / Pull on yours, and mine will sing
We shared a room, we shared a comb / We shared the blame the whole way home
~You stole my jumper, took my shoes / You always win, I always lose
-I keep your half of every joke / There's no one here to hear it spoke
+You know my secrets, every one / You'd never tell. Well, only one

brothers?|brother's
chorus You broke my kite, you broke my fall / You're taller than the garden wall
We fought about the window seat / And shared one blanket, four cold feet
-You left your room the way it was / I never go there, just because
+You beat me up the apple tree / And saved the biggest one for me

best friends?|friendship|friends?|buddy|mates?|roommates?
chorus One of us laughs, the other one falls / We've got no secrets, we've got thin walls
+You came at two, you brought the van / You never asked me for the plan
+We haven't talked since who knows when / We start mid-sentence, there and then
You had the map, I had the car / We never got so very far
+We split the bill, we split the blame / And every week we do the same
You know the worst, you know the rest / You laugh at both, and like them best
`).map(topic => ({ ...topic, isPerson: true })),
];
