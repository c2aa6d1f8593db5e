/**
 * Holds a table of habits as one string: each blank-line-separated block opens with a name, a
 * colon and a regular expression, and lyric entries written for that habit follow. An entry runs
 * from an optional label (further, chorus or memory) through mood marks to the text, whose sung
 * lines are split by " / ", with an optional " | you" at the end. Nothing is compiled or checked
 * here, so a slip in a pattern or a separator stays plain text until the string is parsed. The
 * same layout has to hold from the first block to the last.
 */
export const LYRIC_LINES_ABOUT_HABITS = String.raw`
misnamed: ^(?:called|calls|named) (?:him |her |them |(?:his|her|your|their|the) (?:\p{Ll}+ ){1,2})\p{Lu}\p{L}+$|\bthe wrong name\b|^(?:called|calls) (?:our|my|his|her|the) (?!(?:dear|own|old|poor|sweet|little) )\p{Ll}+ (?:mum|mom|mummy|mommy|dad|daddy|darling|honey|baby)\b
+~- And someone coughed, and someone stared / (It's just a name. It was the wrong one) / And no one laughed, for no one dared
further +~-I've written down each name I know / I've learned them forwards, learned them back / I've got a chart. I've got a row / Of photographs, and one red tack

phones: ^(?:phones?|phoned|rings?|rang|calls?|called)\b(?! (?:(?:me|us|him|her|it) (?:an?|the|names)|everyone|everybody|people|himself|herself)\b)(?! (?:him|her|them|(?:his|her|your|their|the) (?:\p{Ll}+ ){1,2})\p{Lu}\p{L}+$)(?! (?:our|my|his|her|the) (?!(?:dear|own|old|poor|sweet|little) )\p{Ll}+ (?:mum|mom|mummy|mommy|dad|daddy|darling|honey|baby)\b)
+~ I know that ring, I know the hour / (The soup goes cold, the peas look worried) / I once picked up inside the shower
further +~We talked of knees, we talked of rain / We talked of someone in the choir / I said goodbye. It rang again / We'd both left out the kitchen fire
chorus +~Ring me early, ring me late / I'll pick it up, and the peas can wait
memory -+ I never knew how still a phone / (I carry it from room to kitchen) / Can be when it is left alone

cold: \b(?:is|are|was) (?:\S+ )?(?:cold|freezing)$|\bcold (?:feet|hands)\b
+~ There's two cold feet, and both find me / (It's August, and the sun's still shining) / I've known some warmer things at sea
further +~{He} {has} a blanket for {his} knees / {He} {has} a jumper for the sun / {He} ask{s} us, "Close the window, please." / It's closed. It's June. There isn't one
chorus +~Bring the blankets, bring the tea / And put those icicles next to me

the best: ^(?:makes?|made|cooks?|cooked|bakes?|baked) (?:the|a) (?:world's )?(?:best|greatest|finest|meanest|most)\b
+~ The plates come back without a crumb / (We send no word to tell the cousins) / They smell it, and the cousins come
further +~I've asked about the recipe / {He} wrote it down for me to keep / "A bit of this, as much as three / And stir it till you fall asleep"
chorus +~Save me a corner, save me a slice / I've had it once, and I'm coming back twice
memory -+ I've got the card, the stains, the pan / (I do it all the way it's written) / It's not the same. It never can

finder: ^(?:always )?knows? (?:exactly )?where\b
+~ My other glove, the tape, the key / (Behind the bread, beneath the cushion) / The thing that's right in front of me
further +~I looked for hours, in every nook / The bag, the bath, the garden shed / And one short glance was all it took / "It's in your hand," was all {he} said
chorus +~Lost your glove or lost your way / Just ask once, and you've saved the day

birthdays: ^(?:knows?|remembers?|never forgets?) .*\bbirthdays?\b
+ There's always been a cake, a card / (We've all signed yours. We did it badly) / We've tried to do it, and it's hard | you
+~ There's no one here who's turned a year / Without a candle on a biscuit / And "For {he's} a jolly" in one ear

guards it: ^(?:guards?|protects?|defends?|hides?) (?:the|his|her|their) (?:\S+ )?(?:stapler|remote|biscuits?|cookies|fridge|kitchen|keys?|thermostat|heating|mugs?|pens?|scissors|chocolate|coffee|printer)\b
~+ You sign your name, you have to swear / (There's one form green, there's one form yellow) / It goes no further than that chair
further ~+A man from Sales once tried his luck / He came on tiptoe, after four / They say he's fine. They say he's stuck / On floor eleven. There's one floor more

served: ^(?!.*\b(?:building|renovating|redoing|decorating|trying|waiting)\b)(?:has been|have been|has worked|have worked|worked|works|has run|ran|has taught|taught|spent)\b(?!.*\b(?:married|together|sober|clean|sick|ill)\b).*\b(?:\d+|\p{L}+) years\b
+~ That's more "good mornings" than I can count / (The plant was small then, and the lift worked) / And no one's checked the full amount
further +~The walls were green, the walls are blue / The bosses come, the bosses go / And anything that no one knew / Was just a thing to let you know | you

sober: \b(?:sober|clean for|(?:stopped|quit|gave up) (?:drinking|smoking|gambling))\b
+ One day, and then the one that's next / (Nobody claps for what's not happened) / So here's a cheer, and not a text
chorus +One more morning, clear and bright / You did it by day, and you did it by night | you

dawn: ^(?:gets?|got|wakes?|woke|is|are) up\b.*\b(?:[3456]|three|four|five|six|early|dawn|sunrise)\b
+ The foxes know that early tread / (The lamps still nod, the street's still folded) / The rest of us are still in bed
further +~By six, there's half the work all done / By seven, there's a second tea / By eight, {he} greet{s} the rising sun / With "You're a bit late", cheerfully
chorus +Up before the birds have sung / That's how the biggest bells get rung

nights: ^(?:works?|worked|is working|was working) (?:\S+ )?(?:nights?|night shifts?|double shifts?|two jobs|three jobs|late|shifts)\b
+- And home by six, when streets are grey / (The milk was coming, sleep was going) / The dark was only half the day
further +-There's coffee rings on every page / There's coins in jars, there's aching feet / There's dreams that don't fit any wage / And one lit window on the street
chorus +One more cup and one more mile / Look who's wearing that tired smile

secret: ^(?:never|hasn't|didn't) (?:\S+ )?(?:told|tells?)\b
+- Some things get carried, lips pressed tight / (They weigh much more than books, do secrets) / It's out today. It's in the light

quiet: ^(?:never|didn't|doesn't|hardly(?: ever)?) (?:says?|said|talks?|talked|speaks?|spoke) (?:much|a lot|a word|very much)\b
+ But there's a nod, and that will do / (I've heard whole speeches that said less) / I've had one nod. I've had just two
memory -+ But one nod said it, clear and plain / (I've heard whole speeches that said less) / I'd give a lot for it again

whistles: ^(?:whistles?|whistled|hums?|hummed)\b
+~ The kettle tries to join the tune / (The blackbird's asked to learn the chorus) / It's Christmas songs. We've just had June
further -+I've tried it at the mirror, too / I get as far as three, or four / The end of it was only you / I leave it open, like a door | you
memory -+ I catch that tune on other streets / (I stop, I stand, I nearly answer) / And something in me skips two beats

the light: ^(?:left|leaves|kept|put) (?:the|a|one|that) (?:\S+ )?(?:light|lamp|candle)\b
+ You see it from the corner, there / (It says the soup is warm, the door's not locked) / It says that somebody's aware
further -+And moths come by, and neighbours wave / And someone asks me if I know / It's burning still. It's what you gave / I wouldn't want to see it go | you
chorus -+There's still a light outside the door / It's on for you. It was mine before | you
memory -+ It's me who puts it on these days / (I do it early, when it's evening) / It's only fair. It goes both ways

no fuss: \b(?:like|liked|want|wanted|made|make|hates|hated|stand) (?:any |a |the |all that |all the )?(?:fuss|attention|speeches|ceremony|compliments)\b
+~ So this one's short, and sung quite low / (We've hidden all the bunting quickly) / Just look surprised, and then we'll go | you
memory -+ So I'll be brief, and I'll be plain / (You'd look at me, you'd check your watch now) / I loved you. There. I won't explain | you

stories: ^(?:tells?|told) .*\b(?:same|story|stories|tales?)\b
+~ We know the storm, we know the goat / (We mouth the words, we pass the gravy) / It's bigger every time, that boat
memory -+ I'd hear the one about the boat / (I'd even let you start it over) / I'd ask about the storm, the coat | you

laughs: ^(?:laughs?|laughed|giggles?|cackles?|snorts?)\b
+~ It gets here first, and then the door / (It sets off dogs, it sets off uncles) / By ten, we're lying on the floor
chorus +~Laugh it loud and laugh it long / It's worth much more than any song
memory -+ I'd know it anywhere, that sound / (I heard one like it at the station) / I couldn't help it. I turned round

builds: ^(?:builds?|puts? up|assembles?|drills?|renovates?|(?:has been|have been|is|are) (?:building|renovating|assembling|redoing|decorating))\b
~+ It's nearly straight, it nearly stands / (There's three screws left, they're called "the extras") / We hold it up with both our hands
chorus ~+Hammer on Monday, plaster by noon / It's all going to be quite finished soon

drives badly: ^(?:can't|cannot|never learned to) (?:\S+ )?(?:park|drive|reverse)\b|^(?:drives?|parks?) (?:\S+ )?(?:badly|terribly|like|too|as if|everywhere)\b
~+ The kerb has learned to jump aside / (The cones hold hands, the hedge has fainted) / We close our eyes, and say, "Nice ride"

fan: ^(?:supports?|supported|follows?|watches|never misses|never missed|loves?) .*\b(?:football|rugby|match|matches|united|rovers|fc|cricket|hockey|the game)\b
~+ That scarf has not been washed since May / (It's luck, we're told. It smells of mustard) / They've lost in it since, anyway
memory -+ I've got your scarf, I've got your seat / (I shout at the referee for two now) / You'd know him. He's still half asleep | you

gamer: \b(?:video games?|playstation|xbox|nintendo|minecraft|fortnite|computer games?|console)\b
~+ "Just one more level." Half past two / (There's crisps in places crisps should not be) / The world's been saved. The dishes, too?

screen: \bon (?:his|her|their) phone\b|\b(?:scrolls?|instagram|tiktok|selfies?)\b
~+ We sent out "Dinner!" from the hall / (It got a heart, it got a thumbs-up) / The chair stayed empty, after all

coffee: ^(?:drinks?|needs?|lives? on|can't .* without) .*\b(?:coffee|tea|espresso)\b
~+ Before the first, don't say a word / (Before the second, keep it simple) / There's smiles for people by the third

reads: ^(?:reads?|read|is reading)\b
+ The bath goes cold, the toast goes black / (There's one more page, there's always one more) / We wave. We'll wait till {he} come{s} back
memory -+ There's still a ticket on page nine / (I don't dare read on past that corner) / The end was yours. It isn't mine | you

lists: ^(?:writes?|makes?|has|have) .*\blists?\b
~+ There's one for shops, there's one for socks / (There's one that lists the other lists there) / They live together in a box

puzzles: \b(?:crosswords?|sudokus?|puzzles?|jigsaws?)\b
+~ Nine letters, and it starts with P / (The soup can wait, the phone can wonder) / The whole house thinks of number three
memory -+ I left nine down, eleven, too / (I know the answers, I don't write them) / I like to leave the gaps for you | you

swims: ^(?:swims?|swam|goes swimming)\b
+~ The ducks have seen it, and they shake / (It's two degrees. The word is "bracing") / There's steam still rising from the lake

runs: ^(?:runs?|ran|is running|jogs?)\b.*\b(?:marathons?|race|races|miles|10k|5k|park|morning|hills?)\b
+~ The left knee says it's had enough / (The right one's in negotiations) / And still {he} wave{s} between each puff
chorus +One more lamp post, one more tree / Save a banana and wait for me

hikes: ^(?:hikes?|hiked|climbs?|climbed|walks?|walked) .*\b(?:hills?|mountains?|everywhere|miles|alps|coast)\b
+ The map is wet, the bread is flat / (The top is always one more top off) / We'd all go anywhere for that

teaches: ^(?:teaches|taught) (?!me\b|us\b|myself\b)
+ And half the town can spell today / (The other half is late with homework) / They cross the road to say good day

holds hands: ^(?:held|holds) (?:my|our|his|her|their) (?:\p{L}+'s? )?hands?\b
+- I wasn't there, but you were. You / (It's only fingers, it's not magic) / It's all the best that hands can do | you
further +-They'll tell you that it's just the job / They'll hand you gloves, a chart, a pen / I heard of it. I had to sob / I'd like to thank you once again | you
memory -+ I've looked at mine. It's empty now / (It closes sometimes, by a crossing) / It hasn't quite forgotten how

talks along: ^talks? to (?:(?:her|him)self|themselves|the (?:cat|dog|birds?|car|tv|telly|radio|fridge)|strangers|everyone|everybody)\b
+~ And what is strange, they answer, too / (They had a row about the weather) / I looked. I'd thought there must be two

cries: ^cries\b|^cr(?:y|ies) (?:at|over|when|every)\b
+~ At weddings, adverts, films with dogs / (We've tissues now in every pocket) / Last week it was a show on frogs

cleans: ^(?:cleans?|tidies|hoovers|vacuums|irons?|polishes|dusts?)\b
~+ I put my cup down, turned my head / (It's washed, it's dried, it's in the cupboard) / My chair's been folded, like my bed

stingy: \b(?:never pays|never buys|never gets a round|stingy|tight-fisted|forgets? (?:his|her|their) wallet)\b
~ The moths have families in there / (That wallet opens once a decade) / We heard a creak. We heard a prayer
chorus ~Whose round is it? Nobody knows / Somebody's suddenly tying their toes

heating: ^(?:never|won't|refuses to|still hasn't|hasn't|doesn't) (?:fix|repair|mend)\w*\b
!~ I wear my coat to go to bed / (The shower screams, and so do I, then) / "I'll send a man," is all {he} said
further !~There was a man. He had a case / He looked, he sucked his teeth, he went / He left a drip, he left no trace / The only thing that works is rent
chorus !~Knock on the pipe and bang on the wall / The rent's on time, and that is all

rent: ^(?:raises?|raised|puts? up|increases?|increased|doubled) (?:the|my|our) rent\b
!~ It's two small rooms, it's one small sink / (The damp has got its own small bedroom) / And that lives there for free, I think

agrees: \b(?:never|can't|don't|hardly)\b.*\bagree[sd]?\b|^(?:argues?|argued|bickers?) (?:about|over)\b
+~ One says it's blue, one says it's grey / (One takes the jam, and one the butter) / Nobody'd miss it for a day
further +~They asked them once about the moon / The one said "full", the other "new" / It took them all that afternoon / They looked. The sky was cloudy, too
chorus +~One says yes, and one says no / Same time next week, and there they go

same table: \b(?:coffee|tea|lunch|breakfast|cake|drink)\b.*\b(?:table|every|caf[eé])\b|\bsame table\b
+. The cups all know which one is whose / (The chairs have bent themselves to fit them) / And no one asks them what they'd choose

sweets: ^(?:always )?(?:has|gives|hides|carries|brings|had|gave|hid) .*\b(?:sweets|candy|chocolates?|biscuits|cookies|toffees?)\b
+~ It's in the left, it's in the right / (Those pockets rustle like a forest) / And not a word before a bite
memory -+ I put your coat on, just for now / (There was a toffee in the pocket) / I kept it. I don't quite know how | you

dozes: ^(?:always )?falls? asleep (?:in|on|during|at|with|before|while)\b
~+ Don't touch the channel. Don't you dare / (It's only resting both the eyelids) / The whole film's seen from in that chair

socks: \b(?:socks?|clothes|towels?|shoes|cups)\b.*\b(?:floor|everywhere|stairs|around)\b
~+ There's one in here, there's one out there / (They're heading slowly for the basket) / They've never met, that lonely pair

meetings: \b(?:meetings?|e-?mails?|reply all|replies to all|spreadsheets?)\b
~! It could have been a note, a sign / (We had a meeting on the meeting) / The next one is at ten to nine
chorus ~!Can you hear us? You're on mute / We're all in slippers below the suit

my space: ^(?:always )?parks? (?:in|on|across|right)\b
!~ I've put a cone out, and a chair / (The cone's been moved, the chair's been sat on) / I'd like one day with no car there

crazes: ^(?:loves|adores|knows) .*\b(?:dinosaurs?|trains?|rockets?|space|tractors?|unicorns?|pirates|lego|diggers?|sharks?)\b
+~ There's one in bed, there's one in the bath / (I stood on one at half past seven) / I know their names now. Don't you laugh
. There's one that's sleeping by your ear / (It's had its tea, it's brushed its teeth, too) / There's nothing big or loud in here

greens: ^(?:hates|won't eat|refuses to eat|never eats) (?:\S+ )?(?:broccoli|vegetables|sprouts|peas|carrots|spinach|mushrooms|salad|cabbage|onions|tomatoes)\b
~+ We hid it once inside a pie / (The pie got eaten, all around it) / It sat there, looking at the sky

tooth: \b(?:tooth|teeth)\b
+~ It's in a glass, it wears a bow / (The fairy's had a busy Tuesday) / There's wind comes whistling through that row
. Two little stars in one small smile / (They've had a busy day of chewing) / They'd like to rest a little while

pet names: ^calls? (?:everyone|everybody|people|all|me|us)\b
+~ The vicar answers, so does the cat / (The postman's sixty-four on Sunday) / I've thought it over. I'm fine with that

steers: ^drives? (?:his|her|their|a|an|the|that) (?:\S+ )?(?:tractor|van|truck|bus|car|motorbike|scooter|moped)\b
+~ The cars behind are all in line / (They've had their lunch, they've made some friendships) / {He} wave{s} them on. {He's} doing fine
further +~The indicator's on since May / The radio knows just one tune / And anyone who's in the way / Has all the time till afternoon
chorus +~Slow round the corner, and slow down the hill / Whoever's in a hurry is sitting there still

sells: ^(?:sells?|is selling|sold) (?!my|our|the|his|her|it\b|a\b|an\b)
+ The first one up, the last one in / (The oil would sing, the coins got counted) / That's where my lessons all begin

dentist: \b(?:afraid|scared|terrified|frightened) of .*\b(?:dentists?|doctors?|needles?|injections?|hospital)\b
+~. There's one big chair that goes like this / (It's up, it's back, it's nearly rockets) / And all you do is "Aah". Then "Hiss" | you
further +~.And when you've shown them, one to ten / And when they've said, "Now, these are grand" / You get a sticker, there and then / And all the way, you've got my hand | you
chorus +~.Open up wide and count to three / You're much, much braver than you can see | you

ate it all: ^(?:ate|eats|drank|finished) (?:a|an|the) (?:whole|entire)\b
+~ There was one crumb, there was one rose / (There was a silence, and a napkin) / The evidence was on a nose
chorus +~Hide the biscuits, hide the pie / Somebody's giving the cake the eye

old friends: \b(?:known|knew|know) each other\b
+ One stole the other's only shoe / (They shared a desk, they shared the measles) / It's strange how long a thing is true

took in: ^(?:took|takes) (?:me|us) in\b|^(?:adopted|fostered) (?:me|us)\b
+- There was a bed, there was a light / (You said, "The soup's on," nothing bigger) / I slept. I hadn't slept a night | you
further +-You never asked for what I'd been / You cleared a shelf, you cleared a hook / And on the fridge, where it was seen / You hung the first thing that I'd took | you
chorus +-You opened the door, and you put on the light / And everything after that turned out all right | you

steady: ^never (?:once |ever )?missed (?:a |an |one |any )?(?:single )?(?:day|morning|night|shift|lesson|train|bus|deadline|delivery|round)\b
+~ The clocks were set by it, they say / (In snow, in fog, with half a cold on) / And there {he} {was}, the same old way

was there: ^never (?:once |ever )?missed\b(?! (?:a |an |one |any )?(?:single )?(?:day|morning|night|shift|lesson|train|bus|deadline|delivery|round)\b)
+ Third row, left side, still in that coat / (I knew my line, I lost the others) / You mouthed them, with a lump in your throat | you

became: ^(?:am|'m) (?:now )?(?:an?|the) (?:\S+ )?(?:nurse|doctor|teacher|engineer|lawyer|mother|father|mum|dad|captain|chef|baker|pilot|vet)\b
+ And some of that is down to you / (I caught it, like a cold, by standing) / I do it all the way you do | you
+ I wear the badge, I wear the shoes / (I told the mirror first, then no one) / I told the street. It's front-page news

names: ^(?:knew|knows) (?:all )?(?:our|everyone's|everybody's|the children's|the kids') names?\b|^(?:knew|knows) .* by name\b
+ And who was late, and who'd been sad / (And whose was that one glove on Tuesday) / And every single dog we've had

bad cook: \bcan(?:'t|not) cook\b
+~ The spoon stood up. It stood alone / (The dog looked in, and then looked elsewhere) / I know the pizza man by phone

the alarm: \bset off (?:the|every|all) (?:\S+ )?alarms?\b
+~ The fireman asked to see the dish / (He wrote it down, he went out quickly) / He'd thought that it was maybe fish

the smell: ^(?:smells?|smelled|smelt|reeks?|reeked|stank|stinks?) (?:of|like)\b
+~ You'd know it, even late at night / (It's in my coat still, in the collar) / I breathe it in, and it's all right

sayings: ^(?:said|says|asked|answered|replied|shouted)\b
+~ We've had it printed on a mug / (We've had it stitched upon a cushion) / It mostly ends up in a hug
`;
