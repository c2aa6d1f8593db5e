/**
 * Holds sung replies to particular things a person does, each kind paired with the regular
 * expression that recognises it. A paragraph opens with a head of the form "kind: pattern", which
 * `closely.ts` splits at the first colon and space and compiles. Short rows answer a fact in three
 * lines, while rows starting with `further` give four lines for a later verse and those starting
 * with `memory` replace the answer where the person has died. The text is plain data until it is
 * parsed, so a typing slip in a head changes which facts are recognised and not just how a line
 * sings.
 */
export const LYRIC_LINES_ABOUT_ACTIONS = String.raw`
promises: ^(?:(?:always|keeps|still) )?(?:says?|saying|promises?|promising)\b.*\b(?:tomorrow|later|soon|will|won't)\b
~! Tomorrow's come, tomorrow's gone / (It left a note, it couldn't stay long) / Tomorrow has its slippers on
further ~!We've marked the date, we've baked a cake / We've sung the day it all began / There's half a plan, for heaven's sake / There's one whole drawer for half a plan

stands: ^(?:held|defended|guarded|kept) (?:the|a|her|his) (?:\S+ )?(?:bridge|gate|wall|door|line|pass|tower|city|village)\b|^is the .* who (?:held|defended|guarded|kept|saved|fought)\b
*+~ They came in hundreds, more and more / (The stones remember where they shouted) / They found one shield. They found one door
further *+~And when the morning found the hill / It found one shape against the red / A little bent, and standing still / "You took your time," was all it said

cycles: ^(?:(?:still|always|loves to|loves) )?(?:cycles?|cycling|rides? (?:a|his|her|the) (?:\w+ )?bike)\b
+~ And every hill has heard the bell / (The traffic lights go green from habit) / The dogs come out to wish {him} well
further +~The wind has tried from left and right / It's given up, and rides along / {He} wave{s} at every traffic light / And hum{s} a bit of some old song

wonders: ^(?:always |never stops )?ask(?:s|ing)? (?:why|(?:\w+ )?questions)\b
+~ Why is it wet, and why is it blue / (I looked it up, I looked much older) / And why is the moon not finished, too
further +~We've done the sun, we've done the sea / We've done what spiders think about / It's half past nine. What's left is me / And why I'm bald. We're working it out

dishes: ^never (?:does|washes|cleans|tidies)\b
~! There's something living in the pan / (It's learned to wave, it's learned to whistle) / It says it's leaving when it can
further ~!The mugs have formed a little town / They've got a mayor, they've got a flag / There's one who went to settle down / And lives alone inside a bag

stern: ^(?:never|hardly ever) (?:smiles?|laughs?)\b
~+ We told the one about the cow / (The room was down, the room was crying) / And there it was: one lifted brow
further ~+We tried a hat, we tried a hen / We tried a song with too much brass / It twitched, that corner, now and then / We've got it framed, behind some glass

choosy: ^(?:only steals?|steals? only)\b|^is (?:an?|the) .* who (?:only steals?|steals? only)\b
*+~ There's always left a little note / (The writing's good, the paper's better) / It's signed with nothing but a coat
further *+~The rich have bars, the rich have bells / The rich have dogs of every size / And through the hall, and no one yells / The dogs roll over, shut their eyes

smells: ^(?:(?!never|won't|doesn't|can't|hardly)\S+ )?(?:heats? up|microwaves?|fries|eats?|cooks?) .*\b(?:fish|eggs?|cheese|garlic|tuna|onions?|kebabs?|cabbage)\b.*\b(?:office|work|train|bus|microwave|meeting\w*|night|morning|day|[Mm]onday)\b
~! The windows open, doors as well / (The plant has packed, the plant is leaving) / There's monks who couldn't stand the smell
~! The printer coughed, the lights went low / (The cleaner crossed herself and left us) / The lift came up, and said, "Oh, no"
further ~!The boss came by, and boldly sniffed / He'd had a speech to make at ten / He made it shortly, in the lift / We haven't seen the boss since then

knits: ^(?:always |loves to |still )?(?:knits?|sews?|crochets?)\b
+~ And every winter, so it goes / (I've got a drawer that won't shut any more) / I'm warm from here down to my toes
further +~There's one too long, there's one too wide / There's one that would fit two or three / I wear them all with equal pride / They've all been made with love, for me
memory -+ I've worn it thin, I've worn it through / (I'll never let a moth come near it) / It's still the warmest thing. It's you | you

gardens: ^(?:(?!never|won't|doesn't|can't|hardly)\S+ )?(?:looks? after|grows?|waters?|talks? to|takes? care of) .*\b(?:plants?|tomatoes|roses|flowers|vegetables|garden|orchids?|cactus|trees?)\b
+ And tell{s} them things when no one's near / (They've heard more secrets than the doctor) / I think that's why they're big this year
+~ The beans have heard it all by June / (They know who married, know who shouldn't) / They lean in closer every noon
further +~The slugs have taken time off, too / They saw {him} come, and turned around / And everything that {he} walk{s} through / Stands up a little from the ground
memory -+ They've come up by themselves this year / (I don't know how they know the season) / I said your name. I think they hear | you

snores: ^(?:(?!never|won't|doesn't|can't|hardly)\S+ )?snores?\b
~+ The windows hum, the glasses shake / (The neighbours think it's roadworks starting) / And only one is not awake
further ~+We moved {him} once to down the hall / We moved {him} out into the shed / We heard it fine through every wall / We heard the birds fall out of bed
memory -+ I used to hold a hand to each ear / (I'd swap this silence any evening) / For all that noise, if you were here | you

repairs: ^(?:(?!never|won't|doesn't|can't|hardly)\S+ )?(?:repairs?|repaired|fixes|fixed|mends?|mended|fix)\b
+~ There's always one small screw to spare / (It's in a jar with all the others) / It runs. We don't ask how. We stare
further +~The clock goes backwards, but it goes / The toaster rings, the doorbell's hot / And where it's held with tape, it shows / But broken is the thing it's not
memory -+ There's tape of yours on half the shelf / (It holds. I wouldn't dare to change it) / I tried to do the tap myself | you

types: ^(?:\w+ )?(?:sleeps?|sits?|lies|walks?|lives) .{1,60}\b(?:keyboard|laptop|computer)\b
~+ I type one-handed, on the side / (The letter P has gone for ever) / I asked {him} nicely, and I tried
further ~+{He} sent an email to my boss / It said "hhhhh" and then a three / They wrote me back, and none were cross / They gave the job to {him}, not me

bed: ^(?:always )?sleeps? .*\b(?:bed|sofa|pillow|couch|blanket|head)\b
~+ And take{s} the bit that's meant for me / ({He} start{s} off small, and then {he} widen{s}) / By four o'clock, I'm out at sea

steals: ^(?:always |still )?steals? (?:my|our|the|all|his|her)\b
~+ I've found the place, behind the chair / (It's sorted there by size and colour) / I let it be. I wouldn't dare
~+ There is no shame, there are no sides / ({He} sit{s} on top, like any dragon) / The case is closed, and no one chides
further ~+We bought a lock, we bought a bell / We bought a box with double lid / The box has disappeared as well / We'd love to know just where it's hid

seeks: ^(?:never finds?|always loses?|can't find|keeps losing|loses) .*\b(?:glasses|keys|gloves|slippers)$
~+ They're in the fridge, they're in the bread / (We've looked in both, and in the garden) / We've found them. They were on {his} head
further ~+We tied them once around {his} neck / We wrote the places in a book / And now there's one more thing to check / Who had the book? We'll have to look

guards: ^(?:still )?(?:guards?|watches over|keeps watch)\b
*- No cart, no king, no one in sight / ({He} say{s} "Who's there?" for form's sake only) / The river answers every night
further *-The moss has grown on boot and shield / A robin nests beside {his} hand / {He} could go home across the field / There's no one left to give command

spices: ^(?:always )?puts? .*\b(?:in|on) everything\b
~* The porridge burned, the tea did, too / (The bravest cried, and asked for seconds) / There's steam still rising from the crew
further ~*The gulls came down to try a bite / They turned around and flew to Spain / We saw them glowing in the night / By Friday, they were back again

sings: ^(?:always |loves to )?sings?\b(?!.*\b(?:night|midnight|badly|off|out)\b)
+~ The kettle tries to find the key / (The spoons join in, the dog leaves quickly) / There's nothing on I'd sooner see
memory -+ I know the words, I know the key / (I leave the second line for you, still) / It's a short song with only me | you

dances: ^(?:always |still |loves to )?(?:dances?|dancing)\b
+~ The soup can wait, the chairs make room / (There's one old step that's {his} invention) / And if there's no one, there's a broom
+~ The spoons keep time, the lamp swings, too / (The neighbour taps along, or cursing) / There's not a floor it couldn't do
memory -+ The floor still creaks at that one place / (I put the record on on Sundays) / I leave a little dancing space

shops: \b(?:online shopping|shops? online|orders? .*online|buys? .*online)\b
~+ The postman comes at nine, at two / (They're on first names, they swap their recipes) / He's asked if he could live here, too
further ~+We've got a drone, we've got a gong / There's something blinking in the hall / The manual's Dutch, and rather long / It peels an egg. Well, not at all

talks: ^(?:always |never stops |is always )?(?:talks? (?:too much|all|for|without)|talking|on the phone)\b
~+ I put the phone down, had some tea / (I watered plants, I did my taxes) / The phone was telling things to me

knows best: ^(?:always )?(?:knows? (?:everything|it all|best|better)|gives? (?:\S+ )?advice)\b
~! {He} told the pilot how to land / (The pilot thanked {him}, rather quietly) / {He} told the beach about its sand
further ~!We had a quiz on New Year's Eve / The card said one thing, {he} said two / {He} wrote to them. You won't believe / They changed the card. What can you do

drinks: ^(?:always )?(?:drinks?|takes?|finishes) .*\b(?:last|all the|everyone's|my) .*\b(?:coffee|tea|milk|beer)\b
~!+ The pot is warm, the pot is dry / (There's just one drop that hangs there, shaking) / I've seen a grown accountant cry

awake: ^(?:never |won't |doesn't |refuses to )(?:wants? to )?(?:go(?:es)? to (?:bed|sleep)|sleeps?)\b
.+~ One drink of water, one more song / (One question on the moon, one teddy) / The night is short. The list is long

fishes: \b(?:to fish|fishing|fishes|never catch\w* (?:a |any)\w*)\b
+~ The fish all know {him} by {his} hat / (They swim up close to say good morning) / They nod, they turn, and that is that
further +~{He} {has} a rod, {he} {has} a chair / {He} {has} the patience of a tree / {He} once pulled something in from there / It was a boot. {He} set it free
memory -+ The lake's still there, your chair's there, too / (I sit. I don't catch anything, either) / I think I see it now. So did you | you

enjoys: ^(?:(?!never|won't|doesn't|can't|hardly)\S+ )?(?:enjoys? it|enjoys? (?:it |this |that )?(?:way |far )?too much|laughs? (?:about|at) (?:it|them|everyone)|has (?:so much |great )?fun)\b
*!~ {He} hum{s}, {he} twirl{s}, {he} bolt{s} the door / ({He} say{s}, "Oh dear!" to those who heard it) / {He} take{s} a bow. {He} take{s} one more

collects: ^(?:(?!never|won't|doesn't|can't|hardly)\S+ )?(?:collects?|collected)\b
+~* And know{s} each one, its age, its name / (You mustn't touch, you mustn't breathe there) / To all the rest, they look the same
further +~There's some upon the window sill / There's some upon the cellar stair / There's one that watches, sitting still / When someone takes the comfy chair

plays: ^(?:always |still )?(?:plays?|practi[sc]es) (?:the )?(?:drums|trumpet|trombone|saxophone|guitar|bass|violin|piano|accordion|bagpipes|flute)$
+~ The cups move slowly to the edge / (The neighbours know each tune by heart now) / There's no more birds upon the hedge

offKey: \b(?:thinks? (?:he|she|they|you) can sing|sings? (?:badly|off[- ]key|out of tune|terribly)|can't sing)\b
~+ The mirror cracked, the milk went off / (The cat has moved in with the neighbours) / And when it stopped, we dared to cough
further ~+There was a wedding, in July / They handed {him} the microphone / The bride's own mother started to cry / The cake got up and left alone

not alone: ^(?:is|are) not alone\b|^(?:isn't|aren't) alone\b
+- I know you know. I'll say it, though / (I'll say it on the stairs, on Sundays) / I'll say it till you say, "I know."

falls: ^(?:falls?|fell|is) (?:head over heels )?in love with\b
*+~ It wasn't planned, it isn't wise / (There's just a glove left on the table) / It happened round about the eyes
further *+~{He} lost the thread, {he} lost the key / {He} lost {his} place, {he} lost {his} hat / {He} ordered coffee, stirred the tea / And smiled at it. And that was that

worked: ^(?:worked|drove|taught|cooked|ran|cleaned|carried|drives|works) .*\b(?:years|(?:all|whole) (?:his|her|their) life)\b
+- You never made much noise of it / (The keys, the flask, the five-ten morning) / So here's some noise. I think it's fit | you
+- I thought that hands just looked that way / (I thought that all of them were tired) / I hold them differently today | you
further +-I know the sound: the key, the light / The cup, the coat, the closing door / You went to work in half the night / I never asked what it was for | you

calls: ^(?:always )?called (?:me|us)\b
+- I held the phone with both my hands / (You never had that much to tell us) / "It rains." "Here, too." One understands | you

newHere: \bthe new (?:kid|girl|boy|one|guy|student|colleague)\b|^am new\b
+- I know the hall, I know the stair / (I know one name. It's on a poster) / Tomorrow, I'll say hi. I swear
further +-There's one who waved, or scratched his ear / There's one who laughed at what I said / There's one free seat. It's over here / I'll take it, and I'll turn quite red

moved out: ^(?:has )?moved (?:out|away)\b
- There's half the hooks left in the hall / (There's half the cups, and half the noise, too) / There's one clean square upon the wall
further -I cook for one, and make too much / I leave a light on, down the hall / There's things of yours I mustn't touch / And then I find there's none at all | you

gone: \bnever came (?:home|back)\b|\b(?:ran away|disappeared|went missing)\b
-+ The bowl is full, the door's ajar / (I call the name along the hedges) / I look beneath the neighbour's car
further -+I put your picture on the trees / The rain has nearly had your face / I still get down upon my knees / To look behind that one warm place | pet

lost: ^(?:always )?gets? lost\b
~+ We got a postcard from the sea / ({He'd} gone to fetch some milk on Friday) / {He} ask{s} us where {he} ought to be
further ~+The first one told {him} "left", and sighed / The second told {him} "right", and swore / The third one just broke down and cried / {He} thanked them all, and asked for more

borrows: ^(?:always )?(?:borrows?|takes?|wears?) my\b
~! I saw my jumper on a train / (It waved at me, it looked quite happy) / I don't think we'll meet up again

speechless: ^(?:didn't|did not) know what to say|^couldn't (?:say|speak|find)\b
+~ I said the weather wasn't bad / (I'd had such clever words all ready) / You laughed. The best reply I've had
`;
