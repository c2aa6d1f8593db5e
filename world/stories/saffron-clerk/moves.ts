/*
 * Holds the written replies to moves a player types in one interactive story, as plain data with
 * no logic of its own. Each entry pairs a string of alternative phrasings, separated by "|", with
 * the single passage they share, so several wordings lead to the same text. The replies sit at two
 * levels: `tale` has those not tied to a scene, and `scenes` groups the rest under a scene's key,
 * from `opening` to `last`. The same phrase can therefore have different answers: "count them"
 * gives three hundred and ninety-nine worms under `silkworms`, but nineteen riders and a flag boy
 * under `riders`.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Replies lean on one running number, so keep it consistent when editing: the count is ten, the
 * ledger says nine. Under `opening`, "write ten" is mopped back to a nine; `silkworms` still has
 * *nine* in the book; only under `last` does "write ten" rule it through and let ten stand.
 * Phrases are lower case and often drop "the" or "a", as in "hug boss". Apostrophes are the curly
 * kind, since a straight one would end the single-quoted string and is a different character for
 * matching. A new wording joins an existing key after a "|"; paired asterisks mark the stressed
 * words.
 */
export const saffronClerkReactions: StoryReactionsToPlayer = {
  tale: {
    'hug farrukh|hug merchant|put arms farrukh|cuddle farrukh|hug boss':
      'You put your arms round as much of Farrukh as you have arm for. “My daughters took one *side* each,” says Farrukh. He stands quite still, as a wharf does.',
    'hug nasrin|hug bibi|put arms nasrin|hug widow|cuddle nasrin':
      'You put your arms round Nasrin. Something in her sleeve goes *clink*. “Gently,” says Nasrin. “That’s the one that doesn’t come out.”',
    'have melon|eat melon|steal melon|take melon|melon please|want melon|slice melon|i’m hungry|hungry|give me melon|starving':
      'You have some melon. It is gone before you have decided which end of it to begin at. Then there is a lip on your shoulder, large and soft. The camel had been *counting* on the rind.',
    'ride camel|climb camel|get on camel|sit on camel|mount camel|camel ride|hop camel|hop on camel|teach her ride camel':
      'You get up on the nearest. It stands up at the back, and shows you the ground; it stands up at the front, and shows you God. “Lean *away* from whatever it’s doing,” says Nasrin.',
    'pet camel|stroke camel|hug camel|feed camel|kiss camel|pat camel|scratch camel|talk to camel|give camel carrot|give camel apple|give camel treat':
      'You scratch the camel behind one ear. It shuts its eyes. It puts its chin on your head, and, as one does among friends, eats your receipt for the lamp oil.',
    'taste saffron|lick saffron|take saffron|eat saffron|smell saffron|sniff saffron':
      'You put three threads on your tongue. It is a week’s wages. It tastes of hay, and honey, and then of being found out, because it has dyed your *teeth*.',
    'count again|recount|count camels|count them again|count loads|check numbers|count fingers|count on my fingers':
      'You count them again, from the other end, in Persian. Ten. You do it in Arabic. Ten. “You might try it in *Greek*,” says Nasrin. “They’re said to be flexible.”',
    'tap tenth|knock tenth|whisper tenth|talk tenth load|tap load|knock load|whisper load|tickle tenth|poke tenth|poke load|prod tenth|poke tenth load':
      'You tap on the sacking of the tenth load: twice, and then three times. There is a pause. *Five*, taps the tenth load. It sounds rather bored.',
    'sing|sing song|start singing|hum tune|sing with drivers|whistle':
      'You sing the one about the girl at the well in Merv. The drivers take it up, and then the bells. By the third verse forty camels are walking to it, and one of them is doing the *harmony*.',
    'dance|start dancing|dance nasrin|dance drivers|do dance|belly dance':
      'You dance, as they do at home, with a full glass of tea on your head. Nobody looks at your feet. When you have finished there is a long breath all down the line, and somebody drinks the *tea*.',
    'tell joke|joke|crack joke|make laugh|funny story':
      'You tell the one about the judge and the donkey. “That’s *Thursday’s*,” says Nasrin. “You’ll want to keep something back for the pass.”',
    'take selfie|selfie|take photo|take picture|draw my portrait|paint portrait|draw me|take pic|pic':
      'The boy with the tea does you in charcoal, on the back of a saddle. He charges a date for it. You have come out as a rather worried *seven*.',
    'phone someone|call my mum|text mum|send message home|write mother|write home|send pigeon|pigeon':
      '“There’s the pigeon,” says Nasrin. You write very small. You roll it up, and tie it on, and wish her luck. She flies twice round the camp, and goes to *Bukhara*. “She has a friend there,” says Nasrin.',
    'haggle|bargain|buy carpet|sell something|go shopping|buy something|how much carpet':
      'You ask what it costs, and laugh. He laughs. You walk away, and he weeps. You come back. An hour and two glasses of tea later you are the owner of a *bucket*.',
    'i’m accountant|i love numbers|good at maths|love maths|i like maths|i work in finance|i’m good with numbers|accountant real life|accountant too|work in accounting':
      '“And are you *happy*?” says Nasrin. She really wants to know. She has put down her tea for it.',
    'hate maths|bad at maths|can’t count|hate numbers|terrible at maths|can’t do maths|don’t like maths':
      '“Say that *louder*,” says Nasrin. “Say it at frontiers.”',
    'drink water|i’m thirsty|water please|have water|so thirsty':
      'You drink. It tastes of goat. It lives in one. “That’s Fatima,” says the driver, and pats the skin. “She was *always* generous.”',
    'sunburn|boiling|sweating|heat|so hot|too hot|i’m hot|it’s hot|it’s so hot':
      'Nasrin wets the end of a scarf from her own flask, and ties it round your head. It smells of oak gall and roses. “You look like a parcel,” says Nasrin, “for somebody one’s *fond* of.”',
    'wash hands|wash ink|clean thumb|wash thumb|clean hands|scrub ink|wash face|wash my hands|clean my hands':
      'You scrub at your thumb with sand, and then with lemon, and then with language. It has gone from black to *grey*. Now it looks as if you had something to hide.',
    'want raise|pay rise|more money|give me raise':
      '“A *RAISE!*” says Farrukh. He is so moved that he lifts you off the ground. When he has put you down you are holding a melon. You look at it for some time. It seems that that was it.',
    'play backgammon|play game|play cards|play dice|gamble|bored|play chess':
      'You play Nasrin at backgammon, for your shoes. She wins the left one. She looks it over, and gives it back to you, at a very reasonable *rent*.',
    'pray|say prayer|face mecca|pray with them|kneel pray':
      'You go down with the others, with your forehead in the dust. It is cool there, and smells of rain that was years ago. Somewhere on your left one person is half a beat behind, all the way through, and *humming*.',
    'steal camel|steal horse|run away camel|take camel|borrow camel|escape camel':
      'You take the nearest by its rope, and walk off into the night, with a beating heart. It goes with you most obligingly, in a large circle, to where they keep the *barley*.',
    'my dad died|my mum died|i lost someone|my gran died|my friend died|my brother died|my husband died|my wife died|my dog died':
      '“Give me the name,” says Nasrin. She finds a clean sheet. She opens a bottle that you have not seen before, and writes it, and turns it to the light so that you can watch it dry. “That’s the eleventh,” says Nasrin. “I don’t *sell* that one.”',
    'i’m lonely|homesick|miss home|miss my family|miss my mum|i’m sad|feel alone|feel sad':
      'Nobody says anything. But when the boy comes round with the glass, he walks all the way down the line with it, past thirty outstretched hands, and you are *first*.',
    'wink|wink farrukh|wink at him|nudge farrukh|smile at farrukh':
      'You wink at Farrukh. He winks back. It takes the whole of that side of him, and a driver thirty yards off, who had thought that it was for *him*, goes and waters the wrong camel.',
    'laugh|start laughing|haha|giggle|lol':
      'You laugh. One after another, down the line, they take it up, and hand it on. The last man has no idea what it was about. He’ll be telling it in *Merv*.',
    'pinch saffron for my pocket|pocket saffron|steal saffron|saffron in my pocket|pinch saffron for later|stuff saffron in my pocket|pinch bit of saffron':
      'You put a pinch of it in your pocket. By noon it has come through, all down the one side. “I see that your *leg* has come into money,” says Farrukh.',
  },
  scenes: {
    opening: {
      'sniff tenth camel|smell tenth camel|smell tenth load|sniff tenth load|smell camel|sniff load':
        'You go along the other nine first, to be sure, and come back sneezing. And then you put your nose to the tenth. It is the only load of saffron in Samarkand that smells of straw, and *ink*.',
      'count camels|count loads|count again|recount':
        'Ten. You do it from the other end. Ten. When you look up, a driver is trying to get one of them to stand behind a *wall*.',
      'write nine|write it|ok nine|fine nine|put nine|nine then|i write nine|nine it is':
        'You write it. It is a beautiful nine. It looks up at you from the page like a dog that has been told to *stay*.',
      'write ten|put ten|i write ten|write truth|write ten loads|write real number':
        'You write *ten*. “Let me *see!*” says Farrukh, and leans over it with the whole of his melon. He is desolated. He mops. When he has finished mopping it is a nine, and a pip.',
      'write nine and half|nine and bit|write nine and something|write nine dot|nine and kindness|leave gap|leave space':
        'You write *nine*, and after it, very small, a dot. “What’s that?” says Farrukh. “Dirt,” you say. You both look at it. It is the first time that you have ever *entered* any.',
      'won’t lie|won’t write nine|can’t lie|refuse write|not writing nine|don’t want lie|won’t do it|i don’t lie|that’s lie|not lie ledger|not going to lie|not lie my ledger|not lie in my book':
        '“Who speaks of *lying?*” says Farrukh. “It is a question of where one stands.” He comes round, and stands in front of you, in all his robes. You look past him at the line. It is perfectly true. There are nine.',
      'what’s in it for me|want cut|bribe me|pay me|i want share|want money|give me money|my share|costs you|say nine if you give me|nine if you give melon|for that melon|if you pay me|cost you breakfast|write nine but it’ll cost you|nine but it costs you breakfast':
        '“At last!” cries Farrukh. “I had been afraid that you were *honest*.” He feels in his robe, and looks deep into your eyes, and puts something into your hand. It is a walnut.',
      'sigh|breathe out|sneeze|blow saffron|cough|blow on scale|exhale|sneeze saffron|sneeze on saffron|accidentally sneeze|sigh on purpose|big sigh':
        'It gets out before you can stop it. Four dinars’ worth of saffron lifts off the pan, very red in the sun, and goes to see the *town*.',
      'thumb scale|touch scale|lean scale|push scale|cheat scale|press scale|fix scale|finger scale|finger on scale|hand on scale':
        'You lay one finger on the scale, to steady it. All eleven drivers shut their eyes. They have wives, and could be *asked*.',
      'need coffee|want coffee|coffee|too early|go back bed|i’m tired|yawn':
        '“What is *coffee?*” says Nasrin. You open your mouth. You find that you have no idea. You have only, quite strongly, the feeling of having lost something.',
      'help muezzin|honey lemon|give muezzin|bless you muezzin|muezzin cold|give him lemon|listen muezzin':
        'You send a boy up the stairs with some honey. There is a silence, and a swallow that the whole Registan can hear. Then God is great again, and in a much better *mood*.',
      'tell guards|report farrukh|call guards|tell everyone|tell police|shout ten|call police|tell sultan':
        '“The guard has a *third*,” says Nasrin, very low, and doing up your collar for you. “You’d be costing him his roof.”',
      'good morning|hello farrukh|hello|salaam|hi everyone|hello everyone|hi farrukh|peace be upon you|morning all|morning everyone|morning':
        '“And upon *you!*” says Farrukh. “And upon your pen!” He looks at the pen. “Upon your pen *particularly*.”',
      'nice robe|nice beard|compliment farrukh|nice outfit|nice clothes|love outfit|orange suits you|love robe|love robes|robe suits you|great beard':
        '“This?” says Farrukh. He turns right round in it, and a small market is knocked over. “It’s what I wear to be *overlooked*.”',
      'look nasrin|wink nasrin|ask nasrin help|look at widow|help nasrin|nod nasrin':
        'You look at Nasrin. She is looking at the sky, and rubbing her thumb along her finger. She gets to the ninth time, and puts the finger to her lips, as if there had been some *jam* on it.',
      'walk line|inspect camels|walk along camels|check every camel|go along line|look at every load|lift blanket|look under blanket|lift blanket camel|peek blanket':
        'You go down the line with your pen behind your ear. Saffron; saffron. At the end there is a camel that steps on its own toe, and looks at you, and begins to *limp*.',
      'beautiful morning|what a beautiful morning|lovely morning|nice sky|beautiful sky|look at sky|beautiful sunrise':
        '“It cost me *nothing*,” says Farrukh. He looks up at it, with the deepest suspicion.',
      'hold up ten fingers|show fingers|ten look fingers|look fingers|ten boss look|show him ten fingers|hold up my fingers':
        'You hold up all your fingers. Farrukh takes one of them, and folds it down, quite tenderly, and pats it. “*There*,” says Farrukh.',
      'you can’t count|you can’t count farrukh|farrukh can’t count|you counted wrong|learn to count farrukh|you’re bad at counting':
        '“I can count as far as *daughters*,” says Farrukh. “After that I have people.”',
      'write small ten|write ten very small|tiny ten|write ten small|write tiny ten|very small ten':
        'You write it as small as a ten will go. Farrukh sends for a lens. He bends down; he is enchanted. “What a very handsome *fly*,” says Farrukh, and swats it.',
      'give tenth camel water|water tenth camel|give camel water|give camel drink|water camel|water for tenth camel':
        'You hold up the skin. The camel looks at the view. But the water goes on getting *lighter*, all the same; and presently something under the sacking has the hiccups.',
      'write nine if you tell me truth|if you tell me truth|nine if you tell me truth|tell me truth first|truth first|tell me truth and i’ll write nine':
        '“The *truth!*” says Farrukh. “On an empty stomach?” He bends down, until there is nothing else to be seen. “It eats very little,” he says in your ear, “and it is extremely cross.”',
      'my mother said|my mother always said|mum always said|never sign what you don’t count|my mother told me|my father always said':
        '“Mine said never to sign *anything*,” says Farrukh. “She could not write. It made her very difficult to rob.”',
      'ink that washes off|washable ink|write it in water|ink that fades|disappearing ink|write nine in ink that washes off|rub it out later':
        '“You want the *seventh*,” says Nasrin. She has it out already, behind her veil. “It lasts until somebody asks. I sell a good deal of it to bridegrooms.”',
      'fat shadow|just shadow|it’s shadow|maybe it’s shadow|maybe i miscounted|maybe i counted wrong|one is very fat shadow|could be shadow':
        '“A *shadow!*” cries Farrukh. He could kiss you. He does. Behind him the shadow puts down its head, and eats somebody’s breakfast.',
      'count out loud|count them out loud|count aloud|point and count|count them again out loud|count pointing|count slowly pointing':
        'You do it aloud, with one finger. At *seven* the drivers begin to cough. At *eight* somebody drops a kettle. Nobody in Samarkand ever hears what comes after nine; there are too many pans.',
      'give camel name|name camel|name tenth camel|make camel staff|staff and not cargo|call camel something|camel is staff':
        'You put it down by name, as staff. Farrukh embraces you. Nobody *weighs* staff! “It’ll want paying, then,” says Nasrin. “On Thursdays, with the rest.” The camel holds its head quite differently.',
      'hand on tenth camel|pat tenth camel|touch tenth camel':
        'You lay a hand on the tenth. It’s warm, as camels are; and then, lower down, it’s warm in *another* place, and that one holds its breath.',
      'dip my pen|dip pen again|look at him dip pen':
        'You dip your pen. So does everybody look at the melons. It’s wonderful how many people in this trade are fond of *melons*.',
      'look under cloth|look under its cloth|melon rind for camel':
        'You lift one corner. There’s sacking; there’s straw; there’s a very small hole, at about the height of an *eye*. The camel puts its foot on your foot.',
      'what’s tenth carrying': '“*Air*,” says Farrukh. “A special air. For a customer with a chest.”',
      'can i see tenth load weighed|is nine on scale or on camels|weigh tenth':
        '“The scale is *tired*,” says Farrukh. He has sat down on it.',
      'tax man or buyer':
        '“*Cheated!*” says Farrukh. He thinks about it, honestly, with a date. “A prince,” says Farrukh. “And he has others.”',
      'is tenth alive': '“Is any of us?” says Farrukh. “Before *tea?*” Behind him the tenth load has sneezed.',
      'will i hang for this number':
        '“For a *nine?*” says Farrukh. “It has such a good neck. It’s the ten that has a loop in it.”',
      'does tenth smell of saffron|does tenth camel smell of saffron':
        'You put your nose to it. It’s straw, and lamp oil, and a fig that somebody was *saving*.',
    },
    margin: {
      'tell nasrin|show nasrin|wake nasrin|ask nasrin|show nasrin book':
        'You carry it across, and hold it to her fire. Nasrin reads it without moving her eyes. “You’ve had it too near,” says Nasrin. “You’ll *singe* somebody.”',
      'write sum|set sum|ask riddle|write puzzle|test them|write question|write equation|hard sum|maths question':
        'You write down the hardest sum that you know. It took you a winter. The answer has come up before you have warmed the corner. *Another*, it says, underneath.',
      'draw picture|draw camel|draw smile|draw heart|draw something|draw smiley|doodle|draw stick man|stick man|draw man':
        'You draw something small next to it, to be friendly. You hold it to the fire, and wait. *Is that a camel*, says the margin, *or has there been an accident?*',
      'ring bell|count bells|listen bells|jingle bell|shake bell|ring camel bell':
        'You go along the dark line, and give one of the bells a shake that it was not going to have. Back at the fire the margin is quite short with you. *That was YOU*, it says.',
      'goodnight|say goodnight|good night|write goodnight|sleep well|goodnight camel|write good night|go back sleep|back to sleep|go to sleep':
        'You write good night. *Good night*, it says, in the end. *It is two minutes later than you think.*',
      'don’t snore|i don’t snore|i never snore|snore|not snoring':
        'You write down, with some dignity, that you do not. *In G*, says the margin.',
      'fix sevens|practise sevens|write sevens|change sevens|correct seven|take hat off seven|write seven|practice sevens|practice my sevens|my sevens':
        'You do a row of sevens, without any hats. They look like people at a *funeral*. After a time, when nobody is about, you give one of them a very small cap.',
      'leave blanket|leave candle|give candle|leave lemon|leave pen|give blanket|leave cushion|put blanket':
        'You leave it on the sacking, and look at the moon. There is a rustle. When you look round, a corner of it is still sticking out. You tuck it in. Something, on the inside, takes hold of it, and *pulls*.',
      'close book|hide book|hide ledger|sleep on ledger|put book away|shut ledger|close ledger|keep it secret|keep secret':
        'You shut it, and lie down on it. It is hard, and rather warm. All night you can feel somebody under your left ear, *carrying the one*.',
      'tell farrukh|wake farrukh|show farrukh|shout farrukh|ask farrukh':
        'You go and stand over Farrukh with the book. He opens one eye. “It is a *damp* stain,” says Farrukh. “All my ledgers have it. Some of them have it in verse.”',
      'pinch myself|am i dreaming|rub eyes|i’m dreaming|slap face|seeing things|going mad|losing my mind|lose my mind|i’m going mad|going crazy|am i going crazy|am i crazy':
        'You rub your eyes. Now there is ink in them. When it has stopped hurting the margin has had time for a postscript. *The other one too*, it says. *You look lopsided.*',
      'burn book|tear page|throw book|burn ledger|rip page|throw ledger fire|destroy ledger':
        'You get it as far as the flame. *You would have to explain the PARAFFIN account*, says the margin, rather fast. It is a good point. You take it back out.',
      'blow out fire|put out fire|kick fire|cover fire|pour water fire|move away from fire':
        'You kick some sand over it. It gets dark, and then there are a great many stars. Along the line a very small voice says a number, and, after a while, as if it were a name, another.',
      'thank you compliment|thank you|write thank you|thanks for compliment|say thank you':
        'You write your thanks, rather small. *It was an OBSERVATION*, says the margin.',
      'are you ghost|ghost|are you djinn|is it ghost|who did that':
        '*Ghosts*, says the margin, when it has got warm enough, *do not have CRAMP.*',
      'write hello|hello margin|say hello|write hi|hello|hi':
        'You write *Hello*. You hold it to the fire, and look the other way, so as not to crowd it. *AT LAST*, says the margin.',
      'write i’m kind|i am kind|i’m kind|write that i’m kind|say i’m kind|write back i am kind':
        'You write, *I am kind*, and hold it to the fire. *Everybody says that*, says the margin. *What I asked for was a FIG.*',
      'run to tenth camel|go to tenth camel|go to camel|walk to tenth camel|run to camel|stand by tenth camel|creep to tenth camel':
        'You run. You stand there, without your shoes, in front of the tenth camel. It is chewing. Behind its shoulder somebody has stopped breathing, so as not to be any *trouble*.',
      'cut open sacks|open sacks|open every load|cut sack|somebody’s suffocating|let them out|cut sacks open|open loads':
        'You have your knife to the first knot, and the ledger open on your knee, in the light. *I can BREATHE*, it says. *There is a hole. I made it. Go to BED.*',
      'whisper i’m here|whisper into saffron|whisper into load|i’m here|tell them i’m here|whisper to sacks|say i’m here':
        'You put your mouth to the sacking, and say that you are here. There is a silence, as of somebody working it out. “You’re a little to the *left* of it,” says the sacking.',
      'four nights in sack|four nights poor thing|poor soul|poor thing|four nights in box|must be uncomfortable|feel sorry for them':
        '“Don’t be sorry *aloud*,” says Nasrin. “It’ll want two figs.”',
      'fall asleep again|sleep again|see if it was dream|close my eyes|pretend to sleep|pretend to be asleep|pretend i’m asleep|sleep see who comes':
        'You shut your eyes, and count to a hundred. When you open them there is a new line. *You left out SIXTY-ONE*, it says.',
      'don’t be afraid|i won’t tell|won’t tell anyone|i won’t tell anyone|don’t worry i won’t tell|don’t be scared|won’t tell':
        'You put that in the margin, and warm it. *Tell them WHAT?* it says. And then, when the page has nearly gone cold, and very small: *Thank you. There are two L’s in it.*',
      'heat all pages|heat other pages|warm every page|heat all other pages|heat every page|warm all pages':
        'It comes up on every page that you warm: numbers, and then numbers. You have no idea how long you have been at it. *Your SLEEVE is on fire*, says Thursday.',
      'heat cover|warm cover|heat spine|heat cover too|warm spine|check cover':
        'You warm the cover. On the front there is nothing. On the back, in the corner, is what you paid for it, and, next to that, *TOO MUCH*.',
      'homework is talking|my homework talks|talking book|my book is talking|great now it talks|book is talking|accounts are talking':
        '*I have been talking for FOUR NIGHTS*, says the margin.',
      'sniff page|smell page|smell lemon|lemon juice|sniff ledger|smell ledger|smell margin|sniff ink|smell ink':
        'You put your nose to it. Lemon; onion; camel. There is something else as well, and for a moment you are sitting on a very hard bench. It smells of somebody who has *done her homework*.',
      'eat fig|eat fig myself|eat it myself|i eat fig|eat fig and leave note|leave note saying sorry':
        'You eat it; and then you cannot sleep, and you leave the stalk on the sacking, with a note. In the morning the note has been *marked*. It has got four out of ten.',
      'want lawyer|i’d want lawyer|wants fig|he wants fig|only wants fig|just fig|asks for fig':
        '*I had a lawyer*, says the margin. *He was how I came to be in the BOX.*',
      'leave cheese|put cheese|bit of cheese|date and cheese|leave supper|make little plate|leave dinner|leave bread and cheese|date fig and cheese':
        'You lay it out on a vine leaf, with the cheese in the middle. By morning there is only the leaf. *The cheese was a SURPRISE*, says the margin. *I lost count. I have had to begin again at one.*',
      'sit on loads|sit on each load|sit on sacks|see which one says ow|sit on loads one by one|squeeze loads|squeeze sacks':
        'You work your way along. Nine of them sigh, as saffron does. The tenth says, “That is my *head*,” and then, after some thought, “Baa.”',
      'you owe me pages|owe me clean margin|you ruined my book|you wrote in my book|stop writing in my book|get out of my book|owe me nine pages|that’s my ledger':
        '*You weren’t USING it*, says the margin.',
      'warm page over tea|hold page over tea|burn my thumb':
        'You hold it over the glass. *MORE TO THE LEFT*, says the steam. You move it. *Thank you*, it says. *That was my foot.*',
      'write underneath i have looked|write i have looked':
        '*I have looked*, you write. It’s some time before anything comes up. *Then look SHORTER*, says the margin. *There’s a driver behind you.*',
    },
    silkworms: {
      'pick one up|pick up silkworm|hold silkworm|take silkworm in hand|pick up worm':
        'It is cool, like the end of a nose. It goes once round your thumb, and stops, and does it again. “She’s *measuring*,” says Matteo. “You’ll get a glove.”',
      'look into stick|look in stick|what’s in stick|look inside stick|examine stick':
        'It is hollow right to the bottom, with a mulberry leaf for every floor. Under the last of them there’s a gold coin, a comb, and a very small *saint*.',
      'pick up worms|collect worms|gather snails|help collect|catch worms|help matteo|pick up snails|gather worms|put them back':
        'You get down on your knees with him. They are no trouble. They each let go of the mulberry leaf that they’re thinking of, and take hold of your thumb instead. “You’ve done this,” says Matteo. “I do *pennies*,” you say.',
      'count worms|count silkworms|count snails|count them|count them all|count all':
        'You count them in. You can’t help it. Three hundred and ninety-nine. You and Brother Matteo look at the river, and then at each other. He is on your sleeve, and has nearly finished the *cuff*.',
      'dry matteo|wrap matteo|give matteo blanket|give monk blanket|give matteo coat|warm matteo|towel':
        'You put your blanket round him. Water is coming out of his habit, and out of the red coat, and out of a pair of very good *boots*. “The Lord clothes the lilies,” says Matteo. His teeth are chattering.',
      'not snails|those aren’t snails|don’t look like snails|aren’t snails|no shell|where shells|snails have shells':
        '“They’re *undressed*,” says Matteo.',
      'keep secret|your secret safe|promise|i didn’t see anything|i saw nothing|my lips sealed|won’t say anything|won’t say word|won’t say a word|not say a word':
        'Matteo looks at you for a moment with no order on his face at all, usual or other. “I’d got a *speech* ready,” he says. “With a widow in it.” He puts a worm into your palm, and shuts your fingers, like somebody paying.',
      'want share|blackmail matteo|pay me|i want half|half the money|what do i get|give me half|charge him half|half profit|charge him half profit|half or i tell':
        '“Half!” says Matteo. He divides them, with great fairness, down the middle of the bank. You now own two hundred caterpillars. They all turn round to see when you are going to *feed* them.',
      'report matteo|tell captain|arrest monk|turn him in|call guards|you’re criminal|liar|telling farrukh|tell farrukh|tell nasrin':
        'You draw yourself up. You have the ledger under your arm, with *nine* in it. Nobody says anything. It is only that one of the worms, on its way by, appears to *read the spine*.',
      'hide worms|hide in hat|hide in saffron|put worms ledger|hide silkworms|put in my bag|hide snails|hide them|some in hat|stick in hat|put in my hat|put hat|hide them in turban|turban|put in turban':
        'You put them in your hat, and your hat on your head. It is surprising how soon one gets used to it. It is like having a great many small, slow *ideas*.',
      'push matteo|throw matteo river|push him back|push monk|throw him in|kick matteo':
        'You push him back in. He goes under with two fingers raised, and comes up with a *fish*. “You see,” says Brother Matteo, “one only has to *believe*.”',
      'laugh|laugh at matteo|start laughing|haha|giggle':
        'You have to hold on to a camel. Matteo puts on his hat, with what dignity there is, and about a pint of river comes down round his ears. “The early *martyrs*,” says Matteo, “had this as well.”',
      'eat worm|taste worm|lick worm|eat snail|taste snail|eat one|i eat one':
        'You look at it. It looks at you. It has a small round worried face, like somebody’s uncle. You put it on a leaf, and say that you’ve *had* lunch.',
      'keep one|adopt worm|name worm|can i keep one|name snail|pet worm|hold worm|stroke worm|feed leaves|feed them leaves|feed worms|give leaf|have one|can i have one|hold one|let me hold one':
        'You choose one. It chooses your collar. By the time that the tea has come it has made you a very short piece of thread, and is waiting to be told that it is *clever*.',
      'mend stick|fix stick|glue stick|repair stick|put stick together|look inside stick':
        'You fit the two ends together, and bind them with a bit of red tape out of the ledger box. It looks extremely official. “Now it’s a *document*,” says Matteo, and leans on it, and thinks again.',
      'bless snails|amen|hallelujah|pray for worms|say amen|bless them|bless worms':
        '“Amen,” you say. Matteo takes off his hat. It has crept up on you both. For as long as it takes a cloud to pass there are two grown people on a river bank, giving thanks for *lunch*, on behalf of four hundred.',
      'squash worm|step on worm|kill worm|stamp worms|crush worm|squash one|kill them':
        'You lift your boot. Underneath it one of them has reared up on its hind half, and is looking about for whoever it’s going to *rain* on. You put the boot down somewhere else.',
      'set free|free worms|let them go free|release worms|free them':
        'You wave them off towards the trees. They lift up their heads, and look at the horizon; and then, with one accord, they turn round, and come back to the *stick*.',
      'not monk|you’re not monk|fake monk|you’re not really monk|you’re not a priest|not real monk':
        '“I’ve taken *vows*,” says Matteo. “They were somebody else’s. I’m looking after them.”',
      'lovely snails|of course snails|snails of course|nice snails|very leggy|leggy|beautiful snails|lovely snails very leggy':
        '“They’re *Lombard*,” says Matteo, with deep gratitude. “They run to leg, in Lombardy.”',
      'throw them in river|throw worms river|throw them back in river|chuck them in river|drown them|throw them back':
        'You get the first of them as far as the edge. It looks at the river. It takes one turn of thread round your finger, and another, and makes *fast*.',
      'get us killed|you’ll get us all killed|get us all hanged|they’ll kill us|we’ll hang for this|get us all killed':
        '“Not *all*,” says Matteo. “They only hang the tallest. It’s on account of the beam.” He has begun to stand with his knees bent.',
      'put one on leaf|say hello to worm|hello worm|greet worm|talk to worms|hello little one|put one on mulberry leaf|say hello to snail':
        'You say hello. It rears up, to see where that came from. Then it bows to you, from the waist, of which it has a great *many*.',
      'say prayer in latin|prayer in latin|pray in latin|prove you’re monk|say something in latin|say prayer then if you’re monk|say prayer then|speak latin':
        '“*Pater noster*,” says Matteo, very firmly. “*Qui es in*—” He looks about him: at the river; at the camels. “*—Venezia*,” says Matteo.',
      'wrap worms|wrap them in scarf|dry worms|dry them off|dry them with my sleeve|keep them warm|wrap them up|before they catch chill|wrap them in my scarf':
        'You dry the first one, and put it down. You dry the second. It is some time before you notice that they are going round behind you, and joining the end of the *line*.',
      'down my trousers|stuff them down trousers|in my trousers|in my pants|down my shirt|in my boots|stuff them down my trousers':
        'They go down your trousers. It is quite bearable, as long as nobody makes you *laugh*. “I knew an abbot who did that with bees,” says Matteo.',
      'snails my arse|my arse|bullshit|yeah right|sure they are|if you say so|pull other one|don’t believe you':
        '“You’re thinking of the *common* snail,” says Matteo.',
      'in my ink pot case|ink pot case|pen case|hide them in ink pot|hide them in my pen case|in ledger box':
        'You get forty of them into the pen case. That evening, when you sit down to write *lamp oil*, your best reed comes out in a small silk *shirt*.',
      'write them down as passengers|four hundred passengers|write down snails|put them in ledger|write snails in ledger|enter them in ledger|write it down as passengers':
        'You enter them. *Pilgrims*, you put; *four hundred; on foot*. It is perfectly true. “I’ve never seen it said so *kindly*,” says Matteo.',
      'i’m queen of venice|and i’m queen|queen of venice|i’m pope|and i’m pope|i’m king of france':
        'Matteo has his hat off, and is half-way to the ground, before he looks up at you. “Well, it’s *possible*,” he says. “I’ve never seen her wet.”',
      'take his hat|scoop worms into hat|take his hat and scoop|steal his hat|grab his hat|borrow his hat|scoop them into hat':
        'You take his hat. There is one in it already. It is sitting in the very middle, with a good deal of room, like somebody who has *paid*.',
      'you tip your hat|you tipped your hat|tip your hat to them|saw you tip hat|do you tip your hat to them|you tip your hat to them':
        '“They’re *working*,” says Matteo. For once he does not say it slyly. “It’s more than I’ve ever got done in a stick.”',
      'name one kevin|name silkworm|give one name':
        'You give it a name. It lifts its front half, and looks about, to see who was *called*. “Don’t,” says Matteo. “One ends up sending them to school.”',
      'throw coat over them|coat over worms|cover them with coat|hide them under coat':
        'Your coat comes down over all four hundred. It begins to *walk*. It’s going, as far as one can see, to Mecca.',
      'count them back|count them into stick':
        '“*Three hundred and ninety-nine*,” you say. “Look at your cuff,” says Matteo. It has begun on the *button*.',
    },
    girl: {
      'help her out|lift her out|stretch legs|help girl out|help her up':
        'You hold out a hand. She looks it over, and takes it by the wrist, which is more *stable*. Her knees have been folded up since Samarkand, and she falls over. She does it furiously, and stays down there, to see the camels from underneath.',
      'brush straw|comb hair|straw hair|take straw|pick straw|fix her hair|brush hair':
        'You take a straw out of her hair. “Leave that,” says the girl. “That’s *Tuesday*.” They have been bent, each at its own place. You put it back, as nearly as you can.',
      'hug girl|hug her|pat head|comfort girl|put arm girl':
        'She stands it like a tent pole. “Four,” says the girl. “Five.” You let go at six. “You could have gone to *eight*,” says the girl, to a camel.',
      'you’re safe|i’ll protect you|won’t tell anyone|i’ll help you|promise|won’t let them|i’ll look after you|keep you safe|won’t let anyone hurt you|let nobody hurt you|no one will hurt you|nobody will hurt you|nobody is going to marry you off|nobody will marry you off':
        '“What’s the *likelihood?*” says the girl. You tell her, honestly. It is not high. She looks at you with the beginnings of respect. “Everybody else said *certainly*,” says the girl.',
      'wash|give her bath|you smell|she smells|have wash|bring water wash|wash face|stinks|you stink|stink|stink no offence|need bath|you need a bath|take bath':
        'Somebody brings a bucket. She looks into it, and puts in her arm, and marks where the water has come up to. “So *that’s* how much of me there is,” says the girl. You have to remind her about the soap.',
      'disguise her|dress her as boy|give her hat|cut her hair|disguise|dress as boy|put hat on her|wear disguise|driver’s coat on her|drivers coat on her|call her ahmed':
        'You try her in a driver’s cap and a moustache made of camel. It is really very good. “I’d *pay* him,” says Farrukh. Then she opens her mouth, and corrects the date.',
      'close lid|hide her again|put her back|hide girl|shut lid|hide quickly|back in basket|quick back in|quick get back in|get back in basket|back in pannier|hide you|need to hide you|we need to hide you|hide her|get back in sack|back in sack|hide her under saffron|under saffron':
        'You let down the lid. From inside, through the wicker, there is one eye. “You’ve got nine in the book, and ten in the *air*,” says the eye. “It’ll show, over a distance.”',
      'set sum|quiz her|test her|test girl|maths question|ask sum|what is seven eights|hard question':
        'You give her forty-seven loads, at eleven and a quarter, less the duty. She tells you. She tells you the duty on the *duty*. Then she asks if you have got a proper one.',
      'you’re clever|genius|so smart|brilliant|you’re brilliant|very clever|smart girl|clever girl|wow|cleverest person|cleverest person i’ve met|cleverest':
        '“I’m *accurate*,” says the girl. “People will mix them up.” She rubs the brass with her sleeve. She rubs the same place for a good while.',
      'shh|keep voice down|be quiet|quiet|whisper|not so loud|lower your voice|quiet girl|stop shouting':
        '“I’ve *been* quiet,” says the girl, at the top of it. “I’ve been quiet for nine days! I’ve got it all *saved up!*” Two camels along, a driver begins to sing, very loudly, about a well.',
      'marry him|just marry him|marry prince|be princess|could be rich|he can’t be that bad|say yes to him|marry guy|just marry the guy|marry the prince':
        '“He has *four telescopes*,” says the girl. “He uses them to look at the gardens.” She shows you, with one eye shut. It is a whole marriage.',
      'shout farrukh|angry farrukh|you hid girl|farrukh how could you|tell off farrukh|farrukh liar|farrukh you knew|farrukh what hell|what the hell farrukh|what hell|farrukh seriously':
        '“I bought *saffron*,” says Farrukh. “The saffron had a sister.” He has taken a great interest in a strap. It is the one that keeps the sun off the tenth.',
      'give her pen|give her ledger|let her do accounts|show her ledger|give her book|show girl ledger|let her see book|look at my ledger|look my ledger|check my ledger|see ledger':
        'You let her have the ledger. It is like handing somebody your shirt. She goes down nine days in the time that it takes to say so, and stops. “You *rounded*,” says the girl. She says it as one says *you drink*.',
      'give her scarf|give her coat|give her shoes|give blanket girl|give her blanket|give her clean clothes|give girl coat':
        'She puts it on, over the straw and the rest of it. It comes down to her shins. She feels in the pockets straight away, and finds your *abacus*. You do not get that back.',
      'hi i’m clerk|i’m the clerk|hello|hi|introduce myself|nice to meet you|hello girl':
        '“I know your *threes*,” says the girl. “I know your sevens. I’d never thought of there being a *nose*.”',
      'give her water|give food|give her fig|you must be starving|feed her|drink of water|give her bread|starving':
        'It is gone before you have quite let go of it. The girl looks at your hand, and then a little way up your sleeve. “Two hundred and six swallows since Samarkand,” says the girl. “That’s two hundred and *seven*.”',
      'let her see sky|show her sky|look at sky together|take her outside|see the sky|show her stars':
        'She looks straight up. Nobody has asked her to do anything else for nine days, and she has had a *lid*. Her lips are moving. “It’s all still *there*,” says the girl, as one does on getting home.',
      'how did you fit|fit in there|how fit in basket|fit in basket|so small basket': '“*Diagonally*,” says the girl.',
      'you wrote in my margins|you wrote in my book|it was you|you’re margin|you wrote letters|that was you|so it was you|wrote in my margins':
        '“You’d *left* them,” says the girl. “Both sides, all the way down. I thought that nobody could be as wasteful as that, and not be wanting company.”',
      'my sevens are good|perfectly good sevens|elegant sevens|my sevens are fine|i like my sevens|my sevens are perfectly good|sevens and i have been through lot|those are elegant sevens':
        '“They’re very *handsome*,” says the girl. “So’s a peacock. One doesn’t ask it what’s left over.”',
      'blind you for maths|for maths|wanted to blind you|blind you over sums|they wanted to blind you|they would blind you':
        '“It wasn’t for the *maths*,” says the girl. “It was for being right at dinner.”',
      'hold out hand for brass|take brass|touch brass|borrow brass|hold astrolabe|try astrolabe|borrow brass plate|hold brass instrument|hold out my hand for brass instrument':
        'She lets you have it, by the ring, for as long as she can bear to. It is about a breath and a half. “You’re in *Bukhara*,” says the girl. “You’ve got it upside down.”',
      'check her sums|check her working|check her maths|find mistake in her sums|find her mistake|check sums':
        'You go through it twice. You take off your shoes, and go through it again. There is one place where you really think that you have got her. “That’s a *hair*,” says the girl.',
      'leave tonight|we leave tonight|let’s leave|let’s go tonight|we’re leaving|we go tonight':
        '“At the *second* bell,” says the girl. “There’ll be a cloud. I’d have mentioned it; but I’ve been right by myself for nine days, and one gets out of the way of telling people.”',
      'give her comb|offer comb|comb|hand her comb|lend her comb':
        'She takes the comb, and counts it. “Forty-one,” says the girl. “There ought to be forty-*two*.” She looks at your head.',
      'straw out of brass|pick straw brass|clean brass|polish brass|wipe brass|pick straw out of brass thing':
        '“*Don’t!*” says the girl. “That’s the sun.” She had had nothing else in there to mark it with.',
      'your eights|your eights aren’t great|your handwriting is bad|your writing is messy|your eights aren’t great either|cramped writing|your eights are bad':
        'The girl opens her mouth. She gets hold of the ledger, and finds one of her eights, and has a look at it by daylight. “I was upside *down*,” says the girl.',
      'you’re cheerful|well you’re cheerful|someone’s grumpy|cheer up|you’re grumpy|calm down|why so angry|give us smile':
        '“I’m *extremely happy!*” says the girl, between her teeth. “I’ve been out of a basket for four minutes!”',
      'prove it|prove it in sand|show me proof|draw it in sand|prove it here|ask her to prove it|ask her to prove it in sand':
        'She does it with a stick. It goes round the tea, and under two of the camels, and a good part of the way to Merv. “And *there*,” says the girl, out of the distance, “is his noon.”',
      'lend her hat|stand on her side|you’re right|you were right|tell her she’s right|he’s wrong you’re right|sky is wrong|right all along':
        'You say that she is right. She waits for the rest of it. There isn’t any. “People generally go on to *but*,” says the girl. She sits down on the sand, rather suddenly.',
      'turn round so she can wash|turn my back|let her wash':
        'You turn your back. There’s a good deal of splashing. “You may look at the *mountains*,” says the girl. “The third one’s wrong, on your map.”',
      'soap|ask for soap|get soap':
        'Nasrin gives her the good soap. The girl smells it, and sits down, quite suddenly, in the *straw*. “We had that,” says the girl. “At home.”',
    },
    riders: {
      'look at seal|read seal|what does seal say|what’s on seal':
        'It’s a lion, holding up a star; and the star has been put on *crooked*. You have never in your life found it so hard not to say so.',
      'say eleven|say hundred|say eight|eleven|eight|say forty|say wrong number|twelve|say zero':
        '“Eleven,” you say. It surprises everybody. Farrukh looks down the line, to see whether he has been *robbed*. “Eleven?” says the captain. “I’ll come to it again,” you say, and lick your pen.',
      'check seal|read list|ask papers|ask warrant|see warrant|look at list|ask for paperwork|check list|see your papers|see your seal|may i see your seal':
        'You ask to see the list. You can’t help it. There are two mistakes in the spelling, and the date is next Wednesday’s. You point them out, with the pen. The captain takes it back, and looks at it, and a good deal of the *horse* goes out of him.',
      'sneeze|throw saffron|blow saffron|saffron in face|pepper|throw saffron captain|cough':
        'You shake out your sleeve, to be ready to write. Half the captain’s troop goes *yellow*. It is some minutes before there is anybody there who can see, and they are all quite beautiful.',
      'pretend faint|faint|fall over|fake faint|play dead|pretend sick|collapse':
        'You roll up your eyes, and go down. You have chosen the wrong side. It is a *camel* who catches you, and she does not want to give you back.',
      'feed horse|pet horse|stroke horse|talk to horse|give horse date|look at horse|pat horse|give horse apple|horse apple|apple horse':
        'You give the captain’s horse a date. It puts its whole long face into your neck, and sighs. It has been wanting to tell somebody something since *Merv*.',
      'count riders|count soldiers|count men|count them|count horses':
        'You count them. It steadies you. Nineteen, and a boy who holds the flag. The boy sees you doing it, and stands up straighter, so as to be *counted*.',
      'release camels|let camels go|scare camels|set camels loose|stampede|hit camel|free camels|all camels loose|camels loose|let camels loose':
        'You slip the head rope, and say the word. Forty camels look at the horizon, and at you. One of them lies down. It’s three o’clock; it is *hot*.',
      'play dumb|speak another language|pretend not understand|i don’t understand|pretend deaf|speak italian|speak english|no speak english|me no speak english':
        'You answer him in Venetian, or what you have of it, which is off the monk. “What does he say?” says the captain. “He says *Half a pound of candles*,” says his sergeant, “*and how is your mother?*”',
      'distract captain|tell joke captain|sing to captain|ask about his day|compliment captain|nice hat captain|talk about weather|chat captain|nice helmet|like helmet|cool helmet|nice uniform|distract him':
        'You tell him that it must be hard, all that way, in that helmet. His face comes open like a gate. “It’s the *strap*,” says the captain. He has shown you the place before he remembers what he came for.',
      'matteo help|matteo pray|ask matteo|monk bless|matteo bless them|monk help|matteo do something':
        '“*Pax*,” says Matteo, with both hands up. “*Et fax. Et*— thorax.” The captain takes off his helmet. One never *knows*.',
      'stay silent|keep quiet|shrug|stay quiet|don’t answer|act natural|act normal|look innocent|whistle innocently':
        'You do not say anything. It has never before been so clear to you how much you generally *do*. Somewhere in the tenth load a stomach rumbles. “Pardon *me*,” says Nasrin.',
      'fight captain|draw sword|attack captain|punch captain|fight soldiers|hit captain|kill captain|attack riders':
        'You put your hand to your belt. There is a pen there. You draw it. The captain looks at the end of it, and so do you, and a drop falls off on to his *boot*.',
      'one moment|i need to check|check ledger|hold on|wait moment|give me minute|let me count|um let me count|count slowly|count very slowly|count until dark':
        '“One moment,” you say, and open the ledger, and go back to *Bukhara*. You read out the lamp oil. You read out the string. Along the line people are beginning to sit down.',
      'hold nasrin hand|take nasrin hand|look nasrin|nasrin help|hold hands|ask nasrin|squeeze nasrin hand|squeeze hand|squeeze nasrins hand|hold nasrin’s hand|take nasrin’s hand|squeeze nasrin’s hand|squeeze my hand':
        'You feel for Nasrin’s hand, behind your back. She puts something into yours. It is a cork. You have no idea what it was *in*; but it is a comfort to hold on to, and there is some smoke.',
      'run away|hide behind camel|run|hide under camel|ride away|escape|make run for it|make a run|leg it':
        'You take one step back. You are against the tenth camel. Through the wicker, just by your ear, somebody whispers: “*Don’t*. They’d do two hundred paces to your ninety.”',
      'offer tea|give captain tea|give him tea|offer melon|give captain melon|give soldiers tea|offer drink|offer fig|give fig|offer him fig':
        'You hold it up to him. The captain looks at his seal, and his list, and finds that he would need a third *hand*. He gives you the list to hold.',
      'nice horse|love your horse|beautiful horse|what’s your horse called|good horse':
        '“He’s called *Patience*,” says the captain, before he can stop himself. “He bites.”',
      'drop ledger in fire|burn ledger|throw ledger in fire|destroy ledger|ledger in fire|drop ledger|throw book in fire':
        'It slips out of your hand. The captain’s arm goes into the fire after it, and comes out with the book, and without its *cuff*. “You want to be more careful,” says the captain, and gives it back.',
      'tell her to run|tell girl to run|run girl|warn girl|whisper run|tell her run now':
        'You say “*Run*”, out of the side of your mouth. The load says, out of the side of its own, that there are nineteen horses, and that it is sitting on its *shoes*.',
      'count them yourself|you count|count yourself captain|you count them captain|do it yourself|count it yourself|count them himself|let him count':
        'The captain counts, with his lips. He gets as far as *six*, and a camel walks through it. He starts again. “This is why one has *clerks*,” says the captain.',
      'saffron in this wind|you pay for it|open it and you pay|not in this wind|wind will take saffron|open saffron and you pay|it’s worth fortune':
        'The captain wets a finger, and holds it up. He asks you what a load comes to. You tell him. He takes one step away from the saffron, and puts both hands behind his back.',
      'stand in front of tenth|stand in front of camel|block tenth camel|shield camel|block way|guard tenth|stand in front of tenth camel|protect her':
        'You go and stand there. You are not as wide as you had thought. Then Farrukh comes, and stands in front of *you*; and the whole of that end of the caravan goes dark.',
      'horse is limping|horse is lame|look at his hoof|let me look at horse|check horse leg|your horse is limping|your horse is lame':
        'You pick up the near fore. It is perfectly sound. The horse looks round at you, with great patience, and then, as one does for foreigners, holds out the *other* end.',
      'my hand is shaking|hand is shaking|hands shaking|i’m shaking|shaking|my hands are shaking|i’m nervous':
        'Nasrin puts a bottle into it. It is open, and full to the neck, and it is the black that never comes out. You find that you can hold that perfectly *still*.',
      'plague|there’s plague|tell him plague|drivers have plague|has plague|leprosy|it’s infected|contagious|driver has plague|one of drivers has plague|all got plague|they’ve all got plague':
        '“*Plague*,” you say. Farrukh falls down. Nobody had asked him to. All along the line the drivers go over, one after another, like washing; and then, a little late, with her legs in the air, a camel.',
      'dung bags|start with dung|start with dung bags|open dung|open dung first|dung':
        'The captain opens the first of them with the end of his sword. He shuts it again. He looks at you; and you can see him thinking that it would be *just* the place.',
      'sign for each load|sign for it|three copies|in triplicate|fill in form|ask him to sign|sign here|sign for each load he opens':
        'You rule him a form. He signs it. You rule him the second. While you are ruling the third he asks, in quite another voice, whether one mightn’t take some of them as *read*.',
      'nice seal|lovely seal|pretty seal|did your mum give it to you|cute seal|like your seal':
        '“It’s only *lent*,” says the captain. He breathes on it, and rubs it up on his sleeve. “I’m to have one of my own, if I bring her back.” He does not seem to have been looking forward to it.',
      'put matteo in box|give them matteo|offer matteo instead|hand over matteo|swap matteo|put monk in box|put brother matteo in box instead|take monk instead':
        'Matteo is quite willing. He would very nearly fit. “Does he *argue?*” says the captain, with his thumb on the list. “Only about the *bill*,” says Matteo.',
      'drop scale|drop scale on purpose|spill saffron':
        'It goes up like a small sunset. Forty people stop breathing. The captain has got a year’s pay in his *eyebrows*. “Don’t *sneeze*,” says Farrukh, in agony.',
      'captain cup of water|give captain water|water for captain':
        'He drinks it. He looks into the cup. “My wife has one of these,” says the captain. He turns it over, and finds that he has let go of the *reins*.',
      'late uncle’s camel|my uncle’s camel|it’s my late uncle’s camel':
        '“I’d *nine*,” says the captain. He has taken off his helmet. “They used to come all together.”',
      'someone cough if i should lie|cough if i should lie':
        'There’s a silence. And then, from inside the tenth load, with great exactness, somebody *coughs*.',
    },
    last: {
      'toss coin|flip coin|heads or tails|coin|let coin decide':
        'You toss it. It comes down in the snow, on its edge, and stays there. “One in six thousand,” she says, without turning round. “You’ve *wasted* that.”',
      'hug girl|hug her|goodbye girl|say goodbye|goodbye|hug child|goodbye hug|give goodbye hug|give her hug':
        'You put your arms round her from behind, brass and all. She goes on reading off the pole star over your elbow. “*Eight*,” she says, when you have let go. She has written it down.',
      'write ten|correct ledger|write in ledger|open ledger|change nine to ten|cross out nine|fix ledger|write truth':
        'You open the ledger on your knee. *Saffron, nine loads.* You rule it through, and over the top, with the snow coming down on it, you write *ten*. It is the only correction in the whole book. It looks like a door.',
      'go both|both roads|split up|we all go|stay together|everyone together|go together|why not both|split caravan|worms go west sums go south':
        '“One can’t go *both*,” says Matteo. “I’ve tried. It was how I came to be a monk.”',
      'throw snowball|snowball fight|snowball|throw snow':
        'You throw a snowball at Brother Matteo. It takes off his hat. There are eleven of them in there, on a leaf, and they all look up at the sky, with their mouths open. They have never been *told* about this.',
      'give her coat|give girl coat|give her gloves|give her scarf|wrap her|put coat on her|coat round her shoulders|my coat round her shoulders|coat round her':
        'You hang your coat on her. She lifts one arm, and the other, so as not to move the brass. There’s a fig in the pocket. She finds it. She breaks it in two, and one half comes backwards, over her shoulder, to *you*.',
      'can’t decide|i don’t know|can’t choose|too hard|i can’t|help me decide|not my decision':
        '“You weighed saffron for eleven years,” says Nasrin. “In the dark, with people *breathing*.” She brushes the snow off your shoulders, first from the left one, and then, to be fair, from the right.',
      'turn back|go back|go home|go to samarkand|back to samarkand|turn around':
        'You look back. There is the road, and on it, quite small, every night since Samarkand. The snow has begun to go over them, from the *far* end, like somebody blotting.',
      'eat snow|catch snowflake|tongue out|taste snow|stick tongue out|catch snow':
        'You put out your tongue. One comes down on it. It tastes of iron, and nothing, and a very long *way*. The camel next to you has been doing it for some time.',
      'still clerk|i’m clerk|only clerk|i’m just clerk|i like being clerk|i want to be clerk|i’m not clerk anymore':
        'You say it. It hangs there, in front of your mouth, and then it isn’t there. “That’s *breath*,” she says. She sounds interested. “Say something else, and see if it’s the same size.”',
      'look brass|help measure|look through astrolabe|help her|hold brass|see what she’s doing':
        'You hold the brass steady for her, with your sleeves pulled down. There is a gap in the cloud no bigger than a coin. “*Now*,” she says; and you have said the number aloud before you know that you could read it.',
      'drink tea|last tea|make tea|have tea|share tea|tea first|tea':
        'The boy has got the one glass, and has carried it up the whole mountain inside his shirt. It goes round. Nobody drains it. When it comes back to him there is as much in it as before, and it is a little *saltier*.',
      'thank nasrin|thank matteo|thank you all|thank everyone|thanks for everything|thank you|thank farrukh|miss you all|going to miss you all|i’ll miss you|going to miss you':
        '“Is there *discount* for that?” says Nasrin. She has pulled her veil up against the snow. It is snowing from the other side.',
      'stay here|live here|camp here|wait for spring|build hut|wait snow stop|wait|camp tonight|camp here tonight|set up camp':
        'You say that one could stay where one is. All the camels look at you. Snow has settled in their eyelashes. They have known *clerks* before.',
      'build snowman|snowman|make snowman|snow angel|play in snow':
        'You make a small one, with saffron for the hair. She has not turned round. “Its weight’s all in the *hat*,” she says. It falls over.',
      'it was good lie|good lie|it was good lie though|nice lie|it was nice lie|it was good one':
        '“It was very well *made*,” she says. “You carried it as if it had been a number. I only noticed, because I was in it.”',
      'throw pen off mountain|throw pen|throw my pen|throw away pen|break my pen|throw my pen off mountain|snap my pen':
        'You throw it. It turns over, once, a long way down, and goes into the snow on its point, and stands there. “That’s the first straight *line* you’ve done without a ruler,” she says.',
      'name star after camel|name star|name star after|call star|star after camel|name star after girl':
        '“It’s *got* a name,” she says. “It’s called Eleven Degrees.” She has another look at it. “It does rather *spit*, though,” she says, and writes down the camel.',
      'sit next to her|hold lamp still|hold lamp for her|sit with her|hold light|sit next to her and hold lamp|sit by girl':
        'You sit down by her on the rock, and hold the lamp. Presently the wind gets up, and she moves round, so that you are out of it. It ruins her *angle*. She does not say anything about it at all.',
      'hat on her|try hat on her|put matteo’s hat on her|steal matteo’s hat|try matteo’s hat on her|give her matteo’s hat':
        'It comes down as far as her nose. “*Gentlemen*,” she says from inside it, very high and cold; and Brother Matteo has sat down in the snow, and got out something to write on, before he knows.',
      'burn ledger to keep warm|burn ledger|burn book|make fire with ledger|burn ledger to keep everyone warm|light fire with ledger':
        'You burn the lamp oil, and the string. They give out a good heat. When you come to the page with the *nine* on it, a hand comes back, without anybody’s turning round, and takes it away from you.',
      'liar with neat handwriting|poet|i’m poet|could be poet|liar with neat handwriting called|become poet':
        '“A *historian*,” says Nasrin.',
      'ask camel|let camel decide|camel chooses|follow camel|let camels choose|which way does camel go':
        'You let go of the tenth camel’s rope, and stand back. It looks south. It looks west. Then it looks at you, for quite a time, as one looks at somebody who was *hired* for this.',
      'leave fig|leave her fig|give her fig|last fig|share fig|give girl fig':
        'You put a fig down on the rock, next to the brass, and look at the view. When you look back there is the stalk. It is pointing due *north*. She has always been tidy.',
      'throw fig up|toss fig|throw fig in air':
        'It comes down in the snow, on its side, pointing at a *goat*. “It’s as good as most ministers,” says Nasrin.',
      'sit back to back|back to back with her|sit back to back with girl':
        'You sit with your back against hers. It’s thin, and it’s humming. “*Up* a bit,” says the girl. “You’re leaning on my horizon.”',
      'farrukh don’t cry|don’t cry farrukh':
        '“I have *sold* camels,” says Farrukh, “with a dry eye.” There’s ice in his beard. It’s in the shape of a very small ladder.',
    },
  },
};
