import { parseLyricsTopics } from './topic';

export const PEOPLE_TOPICS = parseLyricsTopics(String.raw`
(?:lost|losing) (?:my|her|his) job|fired|laid off|redundan\w+|unemployed|factory|plant closed
-They shook my hand, they took my key / My mug's still there, it's not for me
-The whistle blows at ten to eight / I wake for it, and then I wait
-The gate is chained, the lot is bare / There's only pigeons clocking in there
+I took my boots, I left the clock / It's someone else's turn to knock

bab(?:y|ies)|newborn
Ten little fingers, none of them still / One small hand on the window sill
~You sleep like nobody ever slept / Except when anybody stepped
~You laughed at nothing, you laughed at me / Best joke I've told since ninety-three

child(?:ren)?|kids?|sons?|daughters?|toddlers?
chorus Off like a kite and home like a bird / Ask me again, and I'll give you my word
+There's chalk all down the garden wall / A horse, a sun, and that's us all
+You asked me why, you asked me when / I told you, so you asked again
-The shoes got bigger by the door / Until they weren't there any more

cooks?|chefs?|cooking|recipes?
~The soup went grey, the toast went black / The dog took one, and gave it back
+He rang the bell, we came in fear / There's pudding on the chandelier
~He stirred it once, he stirred it twice / And something moved that had been rice
~He burned the water, spilled the salt / And swore it was the oven's fault

sailors?|crew|captains?|seam[ae]n|deck
chorus Pull for the shore, boys, pull for the light / Somebody's mother is up tonight
~The captain's drunk, the compass, too / They both agree the sky is blue
+The deck is steep, the rum is dark / We'll tell them all we fought a shark
There's forty hands and one good spoon / We'll see the land, or see it soon

detectives?|mystery|clues?|murder|crime|police|cops?
chorus Who had the key, and who had the time? / Everyone's guilty of something like crime
A glove, a glass, a lipstick stain / And nobody came in out of the rain
He wrote the name, he tore the page / He locked the door of his own cage
Two shots, two chairs, two cups of tea / And one of them was meant to be free
The lamp was warm, the glass was dry / And everybody told one lie
I count the steps, I count the stairs / I count who lies, and no one cares
-The rain got in the evidence / The rest of it made too much sense

thie(?:f|ves)|robbers?|heist|steal(?:ing)?
We took the painting, left the frame / And nobody can prove our name
+In by the roof, and out by the bar / The getaway was grandma's car
I had soft shoes, I had the key / The only thing I took was me

sp(?:y|ies)|agents?
I've seven names, I've seven hats / I trust in doors, I don't trust cats
She said the word, I said the word / And neither said what we had heard

teachers?|school|classroom|homework|exams?|students?|university|graduat\w+
chorus Ring the bell and open the door / There's a bit more of me than there was before
The chalk dust hung, the clock stood still / The summer stood on the window sill
+Throw up your hats, throw up your books / We passed, we passed, despite our looks
I wrote my name on the wooden seat / It's still there, under someone's feet

doctors?|nurses?|hospital|sick(?:ness)?|flu|medicine
chorus Say it with flowers, say it with soup / There's many a sparrow that flies out of the coop
The corridor was green and long / And every clock in it was wrong
They brought you grapes, they brought you cards / You ate them all, and beat the guards
-The kettle clicks, the night nurse hums / We wait for when the doctor comes

cowboys?|cowgirls?|rodeo|saloon|outlaws?|sheriff
chorus Ride on, ride on till the day is done / There's one more hill, and there's one more sun
The dust came up, the sun went down / I sold my saddle in the town
+My horse knows every word of this / She sings the parts that I would miss
The sheriff's slow, the sheriff's kind / He always leaves one door behind

witch(?:es)?|wizards?|cauldrons?|spells?|potions?
chorus Stir it left and stir it slow / Nobody needs to really know
A pinch of salt, a crow's left shoe / A word I had from someone who
+The broom's gone off without its crew / It's on the roof, and dancing, too
Stir it left, and stir it slow / It knows a thing you'd like to know

ghosts?|haunt(?:ed|ing)?|spirits?|phantom
chorus Knock on wood and knock on stone / Nobody's ever quite alone
The stairs complain when no one's there / And someone's humming, combing hair
They still set out the silver tray / For guests who never went away
+He walks through walls, he walks through me / He only wants a cup of tea
-The candle leans, the curtain sighs / The portrait's got my father's eyes

vampires?|dracula|fangs?
chorus Close the curtain, here comes the day / I'd love to, love, but I can't stay
~I cannot come to lunch, my dear / I'm really not a morning peer
+He brings you flowers every night / He's very shy, he doesn't bite
-Two hundred winters, all the same / And no one left who knows my name

werewol(?:f|ves)|full moon
~I'm fine, I'm fine, I'm nearly fine / It's only when the moon's in line
~I ate the slippers, chased the van / By breakfast time I'm just a man

zombies?|undead
~He walks so slow, he's got no plan / He'd like to hold your other hand
+They came for brains, they came to mine / They left again, they're doing fine

monsters?|demons?|devils?|hell
chorus Look in the wardrobe, look under the bed / He's twice as frightened as you are, he said
There's something living under the bed / It's scared of me, is what it said
-It has my coat, it has my grin / I bolt the door, it's always in
+The devil asked me for a dance / I took his hat, I took my chance

angels?|heaven
You had no wings, you had a bike / You came as fast as angels like
-They say there's light, they say there's song / I hope they let you hum along

unicorns?|fair(?:y|ies)|elf|elves|pix(?:y|ies)|gnomes?
The mushrooms lit their little lamps / For thumb-high people pitching camps
+She's got a horn, she's got a plan / She's eaten all the marzipan

kings?|queens?|prince(?:ss)?(?:es)?|throne|crown|palace|castles?
chorus Heavy's the crown and long is the hall / Somebody's cat is the king of it all
The crown's too big, the throne's too cold / The soup's been tasted till it's old
~Ring every bell and roast the goose / The king has got his trousers loose
-The gate is up, the hall is bare / There's only dust upon the stair

knights?|armou?r|swords?|duel
chorus Ride to the tower, ride through the rain / Polish the armour, and ride out again
My sword is bent, my horse is lame / I'll fight you for it all the same
~I fought a dragon, so I said / It was a goose, it's still not dead
He knelt down slow, his armour creaked / And that was all the speech he'd speak

clowns?|circus|acrobats?|trapeze
~The elephant forgot the trick / The clown went home, the clown was sick
+The tent goes up, the horses bow / There's someone juggling with a cow
-He wipes the red from round his mouth / And takes the late bus going south

farmers?|farms?|tractors?|harvest|fields?|cows?|sheep
chorus Up with the sun and home with the crow / Half of the world is waiting to grow
~The rooster shouts, the tractor coughs / The sheep have got their jumpers off
+The corn stood higher than my hat / The summer fed us all on that
-He sold the field, he kept the gate / He opens it, he shuts it late

job|work(?:ing)?
~The coffee's cold, the meeting's long / I nod at all the parts that are wrong
+I put my tie inside a drawer / And danced out through the office door
~My back hurts, my boss hurts, too / They've sent a form for me and you

landlords?|radiators?|heating|flatmates?|roommates?
~The radiator coughs at eight / It's only telling me to wait
I called him up, he's out, he's out / I heard him breathe, I heard him shout
-There's frost on this side of the glass / He'll send a man when winters pass
+He wants the rent, I want the heat / I've got his coat on both my feet

neighbou?rs?|next door
chorus Bang on the wall and bang on the floor / They've joined in. It's a band of four
~He drills at dawn, he drills at noon / He's drilling something like a tune
She lent me sugar, lent me light / We talked across the fence all night

musicians?|rock ?stars?|my band|our band
The van broke down, the drummer, too / We played for two, and one was you
+Turn up the amp until it smokes / We know three chords, and fourteen jokes

strangers?|passers-by
You held the door, you had a cold / I've thought of you till I was old
-We never spoke, the train was late / I should have said I like to wait
`);
