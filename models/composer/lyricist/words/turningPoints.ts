/**
 * Holds verses for events that change a life or a day, such as a new job, a wedding, a rescue or a
 * loss, each stored with the pattern that recognizes the event. The text is plain data until
 * `specificActions.ts` joins it with its sister tables and hands the result to `parseTextTable`,
 * which cuts it at blank lines. From each head come a kind and a regular expression, and from the
 * rows below it the lyrics. `findFactKindsWithOwnLyrics` then tests a fact against the patterns,
 * and `findLyricsForFactKind` fetches the verses by kind.
 */
export const LYRIC_LINES_ABOUT_TURNING_POINTS = String.raw`
first job: ^(?:got|gets|has|starts?|started|landed|begins?) (?:\S+ )?(?:\S+ )?(?:first|new|dream|summer) job\b
+ The shirt's too big, the shoes are new / (The walk was practised in the hallway) / They're lucky, and they'll see it, too
further +~There's one small slip that says the pay / It isn't much, it isn't bad / {He} looked at it for half a day / And bought us chips with all {he} had
chorus +Shirt tucked in and head held high / The bus can wait, and so can the sky

promoted: \bpromot(?:ed|ion)\b|^(?:is|became|becomes) (?:the )?(?:new )?(?:boss|manager|captain|head)\b
+~ The chair goes up, the chair goes round / (There is a plant now, and a window) / There's nodding with a boss's sound

exam: ^(?:has |is |finally )?(?:passed|passes|passing|aced|got (?:through|into)|finished|graduated from)\b.*\b(?:exams?|tests?|bar|finals|degree|course|school|university|college|a-levels|thesis|phd|licen[cs]e)\b
+ So burn the notes, and ring the bell / (The books can go and prop up tables) / The whole street knows. I had to tell
further +The lamp was on till half past three / The pens ran out, the coffee, too / There's paper where the floor should be / And now it's done. And now it's through
chorus +It's on the fridge, it's in the news / There's somebody dancing without any shoes
chorus +Frame the letter, hang it straight / They wrote your name, and they spelled it great | you

tries: ^(?:failed|flunked)\b|\b(?:second|third|fourth|fifth|sixth|2nd|3rd|4th|5th|6th) (?:try|attempt|time)\b
+~ But who still counts the times you fall / (There's some who sat there in the armchair) / They never failed a thing at all

last day: ^(?:is leaving|are leaving|leaves|left|is retiring|retires|retired)\b(?! me\b| us\b).*\b(?:years|team|work|company|office|school|job|factory|firm)\b
+~ The card went round from floor to floor / (It came back full, and slightly sticky) / There's someone sobbing by the door
further +~There's cake in every room today / There's someone's speech, it's on page nine / We'd all have liked to skip the day / We practised saying we'd be fine
chorus +~Leave your mug and leave your chair / We'll keep on saying that you're still there | you
chorus +~Who'll have the desk, and who'll have the chair / We'll look up at nine, with nobody there

asleep: \bfell asleep on (?:my|her|his|your|their|each other's) (?:shoulder|lap|arm|coat)\b
+~ The stop went by, then two, then three / (And no one moved, and no one minded) / Some sleep is meant, apparently
further +There's people who have flowers and wine / There's people with a moon, a boat / And there's the end of that long line / One tired head, one winter coat
chorus +Miss your stop and miss the next / It's how the best things start, I expect

on the way: \bmet (?:each other )?(?:on|at|in) (?:the|a|an) .*\b(?:bus|train|tram|plane|ferry|metro|tube|flight)\b(?! (?:stop|station|shelter))
+ The last two seats, the windows steamed / (The driver sang, or cursed, or both, then) / It went much further than it seemed
further +One ticket each, one way to ride / One rainy night, one empty street / And who'd have thought, on that inside / There'd be a life on one small seat
chorus +Room for one more, move along / Nobody knew they'd be in a song

stuck: ^(?:once )?(?:got|gets|was|is) (?:\S+ )?(?:stuck|locked (?:in|out)|trapped)\b
~+ It took some soap, it took a rope / (There was a crowd there, there were pictures) / The fireman said he still had hope
further ~+We've marked the place, we've hung a sign / There's guided tours at half past two / They let you touch it, nine to nine / They ask us for the other shoe
chorus ~+Push from the front and pull from behind / Some things you never get out of your mind

burns: ^(?:always )?(?:burns?|burned|burnt)\b(?! down)
~+ The smoke alarm has learned our names / (It clears its throat when someone's cooking) / We like it dark. We like the flames

rebuilt: ^(?:rebuilt|rebuild|built it|saved it|repaired it)\b
+ With borrowed bricks and borrowed nails / (Somebody's aunt was mixing concrete) / It leans a bit. It never fails
chorus +Brick by brick and hand by hand / It may not be straight, but look at it stand

second: \b(?:come|came|comes|finish|finished) (?:second|third|last|nowhere)\b
~+ We had it written, crossed it out / (It was a river. It was Belgium) / It's not the winning it's about
further ~+We know the kings, we know the seas / We know who sang in eighty-three / We don't know cheese. It's always cheese / We wrote down "blue". It was a brie
chorus ~+Second is first if you stand on your head / That's what the barman always said

wed: ^(?:is getting|are getting|got|gets?|get) (?:married|hitched|engaged)\b
+~ The suit's been let out once or twice / (The speech is nine pages, and growing) / There's aunts from everywhere, and rice

expecting: ^(?:is|are) (?:pregnant|expecting|having a baby|having twins|going to be (?:a )?(?:dad|mum|mom|father|mother|parents))\b
+ The room is yellow, just in case / (There's books on sleep beside the bedside) / There's no one yet who's seen that face

clubbing: ^(?:still )?goe?s? (?:clubbing|dancing|partying|out (?:every|all)|to (?:raves|clubs|parties|concerts|gigs|discos|festivals))\b
+~ The bouncer nods, he knows the face / (We left at ten. We both had backache) / We heard who was last to leave the place
further +~There's glitter on the garden gate / There's neon shoes beside the mat / We asked, "And isn't it quite late?" / There's just one word for folk like that
chorus +~Half past three and still not done / There's nobody here who's half as young

kept: ^kept (?:the|my|our|his|her|all)\b
-+ It's not so much the things you keep / (It's what you listen for at evening) / It's which side of the bed you sleep

ran off: ^(?:ran|run|went|took) (?:off|away) with\b
-~! You left a note, you took the car / (You spelled it wrong, the word "forever") / I hope it rains on where you are | you
further -~!The dog still looks at me, and then / He looks outside, he looks at me / I tell him, "Any day. But when?" / We share the toast. We watch TV
chorus -~!My coffee's cold, my bed's half bare / And all of the town knows who and where

no post: ^(?:get|got|gets) no (?:letters?|mail|post|calls?|answers?)\b
-~ I check the box at half past eight / (There's just a spider, and he's busy) / He's had no word. He said he'd wait

sold: ^(?:sold|pawned|sells?|is selling)\b
*-+ It left a square upon the floor / ({He'd} dusted it the day they came there) / It wasn't half so quiet before
+- It fetched enough, it fetched its due / (I took the bus, I said I liked it) / I'd do it twice again for you | you

in the garage: ^(?:was|am|were|had been) .*\b(?:repairing|fixing|mending|building|painting)\b
+~ I had the oil up to my chin / (I saw the date upon a rag there) / I dropped the spanner on my shin

bought back: ^(?:bought|got|won) (?:it|the|my|our|him|her) ?.*\bback\b
+~ It cost me twice what it was worth / (I counted coins out on the counter) / I'd ride to you from the ends of the earth | you
+~ It cost me twice what it was worth / (I counted coins out on the counter) / I'd do it for no one else on earth

last words: ^(?:writes?|wrote|is writing) (?:the|a|an|his|her|one|in)\b
*- The ink is low, the pen is slow / (There's one more line that won't be written) / There's things that only lamps would know
further *-The wind, the hour, the depth, the rain / A ship from Oslo, heading west / The same old words, set down again / And then one line, unlike the rest
chorus *-Write down the weather, write down the hour / Leave the last line to the sea and the tower | sea
chorus *-Write down the weather, write down the date / Some of it's early, and some of it's late

machine: \b(?:automatic|automated)\b|\breplaced by (?:a|an|the) (?:\S+ )?(?:machine|robot|computer|screen|app)\b
*- It needs no hand, it needs no name / (It turns and turns, and never wonders) / The ships won't know. It looks the same | sea
*-! It needs no sleep, it needs no name / (It hums a bit, it never whistles) / They say that it will do the same

loot: ^(?:has |have )?(?:stolen|stole|steals?|taken|took|takes?) (?:all|every)\b
*~! They shine at night, they clink, they glow / (I count them once, I count them over) / I'd give you one. On second thoughts, no | self
*~! They're counted twice, they're polished, each / (They clink at night, like someone laughing) / And every one is out of reach
further *~!So let them beg, and let them shout / And let them bring their biggest key / There's just one thing they've not worked out / How very good it looks on me | self
chorus *~!All of it's mine, and none of it's yours / I've locked it behind a hundred doors | self
chorus *~!Hide what you've got, and hide it well / Somebody's coming, and who can tell

proud: ^(?:am|is|are) (?:\S+ )?proud (?:of|about)\b
*~! I've had my portrait done, in oil / (I've had one done of me admiring it) / A modest heart would only spoil | self

cleared: \b(?:empty house|(?:sort|clear|pack)(?:s|ed|ing)?(?: out| up| through)? (?:her|his|the|their|my|our)(?: \S+)? (?:things|clothes|house|stuff|flat|room|belongings))\b
*-+ A box for "keep", a box for "go" / (The calendar's still on November) / There's things that only kitchens know
further *-+One holds a cup without an ear / One holds a coat up to the light / "Do you remember?" "It was here." / And no one says a word till night
chorus *-+Who takes the clock, and who takes the chair / And who takes the smell that's still on the stair

smuggles: ^(?:hides?|smuggles?|carries|smuggled|hid)\b
*+ The guards looked here, the guards looked there / (They stopped to talk about the weather) / And walked right past it, unaware
further *+There's someone waits upon the quay / There's someone breaks it, warm and sweet / And reads, "I live. Remember me" / And there's a stillness in the street
chorus *+Say not a word, and lift not a lid / Nobody knows what nobody hid

rescue: ^(?:saved|rescued|pulled) (?:a|the|my|our|someone|somebody|two|three)\b
+* And asked for nothing, went back home / (There was a sandwich, still half eaten) / There's heroes made of less than foam

discharged: \b(?:out of|left|home from|back from|out from) (?:the )?(?:hospital|surgery|intensive care)\b
+~ We've read the chart, we've had the grapes / (The nurses waved, and rather quickly) / There's been a party. There's been escapes
further +~There's one small bag, there's one balloon / There's one enormous list of pills / We'd said, "There's no rush. Sometime soon." / You'd packed by six. You'd paid the bills | you
chorus +~Throw out the slippers, throw out the jelly / You're back on the sofa in front of the telly | you

opened: ^(?:opens?|opened|started|runs?|founded) (?:up )?(?:a|an|her|his|their|the|my|our) .*\b(?:shop|caf[eé]|bakery|restaurant|bar|business|studio|garden|bookshop|salon|pub|farm|stall)\b
+ The sign's hand-painted, slightly tall / (The first day brought one lost old fellow) / He bought the smallest thing of all
further +There's one small bell above the door / There's one long key, there's one long day / There's nobody to ask what for / There's nobody to say, "No way"
chorus +Turn the sign and sweep the floor / Nobody tells you "no" any more

walked out: ^(?:left|divorced|walked out on) (?:his|her|their) (?:\S+ )?(?:husband|wife|boyfriend|girlfriend|partner|fianc\S+)\b
+ One bag, one hat, one pair of shoes / (The taxi driver asked, "Where to, then?") / And there was all the world to choose
chorus +It's never too late, and it's never too far / Put on the red ones, and get in the car

mistaken: ^(?:thinks?|calls?|believes?) (?:that )?(?:I'm|I am|me|we're|we are)\b
+- And I say yes, and take that hand / (We talk of boys, of hats, of dances) / I'm there. I think we understand
further +-We've been to places I don't know / With people I have never met / We've danced with someone, years ago / He hasn't said goodbye quite yet
chorus +-Call me whatever you want to, today / I'll come when you call, and I'm going to stay | you

marks: \b(?:pencil marks?|door ?frame)\b
-+ There's "six", there's "ten", there's one on toes / (You can't take doors. I asked the movers) / It's how a wall finds out who grows
further -+I took a photo, held it near / The light was wrong, my hand was, too / It's just some lines, a name, a year / It's all the time we had in you

repainted: ^(?:will |are going to |is going to |'ll )?(?:paint|knock|pull|tear)(?:s|ing|ed)? (?:\S+ )?(?:over|down)\b
-+ They'll choose a white, a nice one, too / (They'll never know what's underneath it) / The wall will know. It always knew

set alight: \bset .{1,40} on fire\b|\bcaught fire\b
+~ The sprinklers came, the teacher swore / (There was a smell of singed good manners) / I'd never met a spark before

falls in: ^(?:fell|falls|jumped) (?:into|in|off|down|over|through)\b(?! love)
~*+ We heard a splash, and then a cheer / (We threw a rope. It came back empty) / "No hurry," came a voice, quite clear
further ~*+They say the taste was never the same / They say it's stronger, since that night / They've given it a brand-new name / And put a little ladder right
chorus ~*+Mind the edge, and mind the drop / Some of us never know when to stop

colours: \b(?:green|red|blue|yellow|white|black|orange|purple|pink|striped) (?:shirts?|jerseys?|kit|scar(?:f|ves)|socks|boots)\b
+! You'll see us coming down the lane / (They washed them hot, they came out smaller) / We shine the brightest in the rain

tired: \bthe one (?:who is |who's |that is )?(?:crying|in tears|nervous|scared)\b|^(?:am|was) (?:crying|in tears|a mess)\b
+~- I've got a tissue in each sleeve / (I said it was the wind, the pollen) / I'm fine. I'm fine. I just can't leave

cancelled: ^(?:cancelled|delayed|messed up|overcharged|ignored) (?:my|our|me|us|the|all)\b
!~ A voice said, "We apologize" / (It's one recording. It's not sorry) / I know it now. I harmonize
chorus !~We're sorry for this, we're sorry for that / I'd like to know where the sorry is at

sailed: ^(?:sailed|emigrated|fled|crossed|arrived|came over|came here|moved here)\b
+*- One trunk, one name, one photograph / (The quay got small, the hymn got smaller) / {He} kept the ticket's other half
further +*-The letters took about a year / "The bread is strange. The sky is wide." / And somewhere in me, I can hear / That ship still turning with the tide
chorus +*-Over the water and under the rain / And never a road to go back again

comes home: ^(?:comes?|came|returns?|returned) (?:back )?home\b
*+- The well's still there, the gate's been moved / (A child looks up, and asks who's calling) / There's nothing left by which it's proved
further *+-They'd kept no chair, they'd kept no plate / They'd carved a name upon a stone / {He} read it, standing at the gate / And thought, "That's me. And I've come home."
chorus *+-Knock on the door, and say your name / Nothing you left is quite the same

race: \b(?:enters?|joins?|runs?|won|wins|starts?|started|entered) (?:in )?(?:a|the|his|her) (?:\S+ )?race\b
+*~ The hare had lunch, the mouse had tea / (The flag went down at nine on Monday) / {He'd} passed a leaf by half past three
further +*~The crowd went home, the crowd came back / The moon came up to have a look / And there, along the garden track / Was one more inch. That's all it took
chorus +*~Slow and steady, round the bend / Everyone's first when they get to the end

asked: ^proposed\b
+~ One knee was wet, one voice was high / (A lady with some shopping waited) / And not one soul went walking by
chorus +~Down on one knee, in the middle of things / Nobody plans where the telephone rings

holiday: \bbetter (?:\S+ )?(?:holiday|vacation|time|life|trip|summer)\b
~+ It sent a card. It's had the sun / (It's met a trunk there, from Verona) / It asks if I am having fun

painted: ^(?:have |has )?(?:painted|drew|drawn|coloured|covered) (?:on )?(?:the|a|my|our|all)\b
+~ It won't come off with soap, or tea / (It's signed as well, in two-inch letters) / It's in our hall of fame, you see
chorus +~Blue on the table, blue on the floor / And nobody knows who it was any more

badge: ^(?:hands|handed|gives|gave) (?:in|up|over|back) (?:his|her|their|the)\b
*- It made a small sound on the wood / (The clerk looked up, the clerk looked elsewhere) / There's things you leave there while you could
chorus *-Leave it there, and close the door / Nobody's asking for it any more

threat: ^(?:wants?|plans?|are going|is going) to (?:turn|close|sell|knock|tear|demolish|cut|shut|bulldoze|pave|build)\b
!~+- A man came round in shiny shoes / (He said the word "potential" nine times) / He never asked us what we'd choose
further !~+-We've got a drum, we've got a sign / We've got a flask, we've got a chair / There's forty of us in a line / And someone's gran is always there
chorus !~+-Not for sale, and not today / We were here first, and we're going to stay

left out: ^(?:didn't|did not|never) (?:get|got|win|make) (?:the|a|into|in)\b
+ The list went up, your eyes went down / (I know that hallway, know that silence) / There's better things than any crown | you

widowed: ^(?:has |have |just |recently )*lost (?:my|her|his|their|our) (?:\S+ )?(?:husband|wife|partner|mother|father|mum|mom|dad|son|daughter|brother|sister|grand\w+|friend|dog|cat)\b
+- There's still two cups, there's still two chairs / (I'll come on Sundays, I'll come Mondays) / I'll be the footstep on the stairs
further +-You needn't put the radio on / You needn't say you're doing well / We'll sit, and talk of who is gone / I'll bring the bread. I'll ring the bell | you
`;
