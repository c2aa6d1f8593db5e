/*
 * Supplies the fixed replies for another story, in plain nested data that nothing here computes or
 * alters. A player’s phrase leads to a line of prose through one of two levels: the story-wide
 * entries, or the entries of a named scene. The scene entries lean on what is at hand there, such
 * as the piano in the hall, the watering can on the roof or the bell rope on the step, so moving
 * one to another scene can leave its reply talking about things that aren’t present. The index is
 * imported for its type alone, which leaves no import behind at run time.
 */
import type { StoryMoves } from '.';

/**
 * Replies are constants and can’t look at what happened earlier, so each has to read sensibly
 * whenever its phrase is used in that scene, and again if it is repeated. The speaker depends on
 * the block: “good evening” is answered by Mildred under `opening` and by Augusta under `hall`.
 * “hug mildred” has three replies, in `tale`, `infants` and `step`, and the last has her grown to
 * about one county, which would be wrong any earlier. Asterisks mark the stressed words and belong
 * in replies, not in keys. Keep the bars single, since a doubled one would put an empty phrase in
 * the list.
 */
export const stormCalledMildred: StoryMoves = {
  tale: {
    'hug mildred|hug her|arms round mildred|cuddle mildred|embrace mildred|hold mildred|comfort mildred|give mildred hug':
      'You put your arms round Mildred. It’s like hugging a tent, in March, with somebody kind *in* it. Your feet come back down a moment after you do.',
    'hug augusta|hug head girl|arms round augusta|cuddle augusta|embrace augusta|hold augusta|comfort augusta':
      'You get in between the chalk and the hymn books, and put your arms round Augusta. In there it’s so quiet that you can hear her *badge*.',
    'hug norris|hug boy|arms round norris|cuddle norris|embrace norris|pick up norris|carry norris|comfort norris':
      'You put your arms round Norris. “Get *off*,” says Norris. He has climbed up you like a ladder, and got his socks in your pockets.',
    'kiss mildred|kiss her cheek|kiss mildred cheek|kiss her forehead':
      'You kiss Mildred on the cheek. There’s a small clap of thunder. “Excuse *me*,” says Mildred.',
    'brush her hair|comb her hair|hairband|hair clip|tie her hair|plait her hair|braid her hair|fix her hair|give her hairbrush|do her hair|hat for mildred':
      'You hold her hair for her, with both hands, and get a band round it. It points west-north-west. It does it in a much more *organised* way.',
    'my dad died|my mum died|my gran died|lost my mum|lost my dad|my friend died|miss my dad|miss my mum|passed away|my dog died|my cat died|lost someone|grandad died|i’m grieving':
      'Mildred doesn’t say anything. She takes it outside for you, and walks it up and down. You can hear it, going round the chimneys; and after a time it’s only *wind*.',
    'dad is dead|mum is dead|lost my husband|lost my wife|my brother died|my sister died|husband died|wife died':
      'Augusta takes a hymn book out of the air, finds the page, and gives it to you *open*. She has it open at that one as a rule.',
    'i’m lonely|feel alone|no friends|live alone|always alone|i’m single|nobody cares|i’m on my own|i don’t have friends':
      '“You could leave a window open,” says Mildred. “Just a crack. I mean, as a *rule*. One never knows who’s passing.”',
    'i’m not teacher|i’m not teacher actually|not real teacher|i’m imposter|i only came about roof|i came to complain|mistake i’m not teacher|never taught anyone|i’m no teacher|confess i’m not teacher':
      '“I did wonder,” says Mildred. “You looked at the register as though it might *bite*.” She turns to a new page all the same. “I don’t think it matters, if you know about *arriving*.”',
    'sing|sing song|hum|hum tune|whistle|start singing|whistle tune|lullaby':
      'You sing. All the keyholes come in on the *second* line.',
    'dance|dance with mildred|waltz|dance with her|start dancing|spin round|twirl':
      'You dance. You’re a good deal higher up by the end than you were at the beginning. “Sorry,” says Mildred, and lets you down on the *one*.',
    'selfie|take photo|take picture|phone|film this|record video|call my mum|text my mum|take selfie|ring home|call home':
      'You get your telephone out. It’s in Norway before you’ve found the *button*.',
    'tell joke|joke|knock knock|make her laugh|make mildred laugh|crack joke|funny story':
      '“Knock, knock,” you say. Mildred looks at the door, and goes *scarlet*.',
    'fart|burp|break wind|pass wind|sneeze':
      'There’s a silence. “*Force two*,” says Norris, with respect. “South-westerly.”',
    'open umbrella|put up umbrella|umbrella|use umbrella|hold umbrella':
      'You put it up. It does you good for about a second, and then it’s a *tulip*.',
    'shut window|close window|close all windows|shut door|close door|shut all windows|block draught':
      'You shut it. There’s a pause; and then all the others open, so that it shan’t feel *left out*.',
    'fly kite|make kite|paper plane|make paper aeroplane|kite|paper aeroplane':
      'You make it out of the bill for your roof. It goes up like an angel. It’s the first time that you’ve seen that sum look *light*.',
    'eat soup|eat something|have soup|have dinner|drink tea|make tea|cup of tea|have biscuit|eat sandwich|eat biscuit':
      'You have some. It’s a matter of getting your face to where it’s *going* to be.',
    'insult mildred|you’re monster|you destroyed my house|you wrecked my roof|vandals|you’re all vandals|hooligans|look what you did to my roof|i hate storms|i hate wind':
      'Mildred takes it down, in full, with the date. “People never *stay*, to say it to us,” says Mildred. “It’s very useful.”',
    'cry|i’m crying|burst into tears|start crying|tears|sob|weep':
      'You cry a bit. Mildred watches closely. “That’s *it*,” she says. “That’s just the size of drop that I mean.”',
    'i’m from|i come from|i live by sea|from london|from scotland|from ireland|from america|from wales|from australia|from germany|from france|from spain':
      '“Is that on the way?” says Norris. “I could do yours *first*.”',
    'fix door|mend door|repair door|put door back|hang door|nail door|glue door':
      'You hang it again. Mildred holds the screws. She gives you them one at a time, and shuts the door after you’ve finished, with one *finger*, and they all wait to see.',
    'good girl|well done mildred|proud of you|i’m proud of you|you’re amazing|you’re wonderful|i believe in you|you can do it|you’re good student':
      'Mildred looks behind her. Then she takes out the register, and puts a small star next to her own *name*; and then, to be fair, one next to Norris’s.',
    'tidy up|clean up|sweep|sweep floor|pick up papers|tidy room|clean mess|dust':
      'You make a neat pile of it all. It’s a neat pile for as long as everybody holds their *breath*.',
    'tickle norris|give norris sweet|give norris hat|give him my hat|give norris my hat|norris have my hat|give norris torch|sweets for norris':
      'Norris takes it. He’s been having it since you came in. Now that he has it he doesn’t seem to know what you *do* next.',
  },
  scenes: {
    opening: {
      'yes it’s mine|yes that’s mine|that’s my door|thank you for door|thanks for bringing it back|take door|take door back|yes thank you|it is mine|yes it is|put it over there|put door down|lean it against wall':
        'You take it from her. It’s much heavier than it looked. “I’ll get the *frame*,” says Mildred.',
      'not mine|it’s not mine|don’t think it’s mine|i don’t think that’s mine|no it isn’t|never seen that door|i don’t own door|it’s school’s':
        '“Then I’d better put it back where I found it,” says Mildred. She found it in the *wall*.',
      'come in|sit down|take seat|please sit|welcome|have seat|good evening|hello mildred|hi mildred|hello|hi|nice to meet you|pleased to meet you|good afternoon':
        '“Good evening,” says Mildred. She shakes your hand. It’s quite a small shake; you get your *shoulder* back almost at once.',
      'of course you can|you can be drizzle|yes be drizzle|drizzle is fine|that’s fine by me|please be drizzle|i love drizzle|drizzle sounds lovely|sure why not|be whatever you want|be what you want to be|you can be anything':
        '“Oh,” says Mildred. She had four pages of reasons, in case it was no. She doesn’t know what to do with them; she gives you a *reason*, to hold.',
      'no you can’t|sorry you’re storm|you are storm|you must be storm|rules are rules|no drizzle|you’re storm|you have to be storm|storms don’t drizzle|don’t be silly':
        '“I see,” says Mildred. She writes down *no*, and rules a line under it. She leaves a good deal of *room* beneath the line.',
      'that’s my house|i live there|that’s my street|point at map|my house on map|look at map|that line goes through my house|not my house|please don’t hit my house|don’t go over my house|move line|rub out line|change map|erase line|redraw line':
        'You put your finger on the map, on Pump Lane. Mildred looks at your finger; and for a moment there’s no wind in the room at *all*. “Which number?” says Mildred.',
      'next question|what’s second question|second question|go on with questions|ask me questions|read me your questions|what are other questions|question two|other questions':
        '“The second is about washing,” says Mildred. “If it’s been left out. Does one *fold?*”',
      'run|run away|jump out window|escape|leave|back away|hide|hide under desk|climb out of window|sneak out':
        'You go for the window. There’s a row of small marks on the sill, from other people’s *shoes*.',
      'check register|take register|call register|do register|read names|tick her name|read register|mark her present|take attendance|is mildred here':
        '“*Mildred*,” you read. “Here,” says Mildred. You put a tick. It’s extraordinary how much better you both *feel*.',
      'show her bill|give her bill|give mildred bill|here’s bill|who’s paying for my roof|i want to complain|take out bill|hand her bill|about my roof|wave bill':
        'She reads it standing up. “*To making good*,” reads Mildred. She reads it again, with her finger under it. “Is that what it’s *called?*”',
      'laugh|giggle|burst out laughing|chuckle|try not to laugh|lol':
        'You laugh. She waits until it’s over, with her head on one side, and then she makes a *note* of how it went.',
      'good question|let me think|that’s good question|i’ll have to think|hmm let me think|let me think about it':
        'You think. She sharpens your pencil for you while you do. The shavings go round and round the room, like something that’s been let *out*.',
      'call my neighbour|ring neighbour|warn town|warn village|call neighbours|bring in geraniums|ask neighbour to take in geraniums|warn everyone|tell them to evacuate|evacuate|tell neighbours':
        '“They’ve had it on the wireless,” says Mildred. “They’ve been told to stay in, and tie things *down*.” She looks at her shoes. “I heard them say my name,” she says. “It didn’t sound like me.”',
      'straighten my gown|pretend i’m teacher|i’m teacher|yes i’m teacher|i’m landfall|look official|act like teacher|pretend to be teacher|clear my throat|write on blackboard|write my name on board|stand behind desk|put on teacher voice|play along':
        'You clear your throat, and write LANDFALL on the blackboard. It looks very well. You turn round. She has written it down, and *underlined* it. You’ve nothing else.',
    },
    hall: {
      'grab piano|stop piano|catch piano|play piano|jump on piano|ride piano|sit on piano|duck|duck under piano|dodge piano|mind piano|get out of way':
        'You get down just in time. It goes over you, with its lid open. “You’ll find that it comes round on the *half-hour*,” says Augusta.',
      'catch shoe|grab shoe|take hymn book|catch hymn book|catch chalk|grab chalk|pick up shoe':
        'You put up a hand, and you’ve got it. It’s still pulling. You let it go again, as one does with a small *fish*.',
      'walk up to augusta|walk right up to augusta|stand next to augusta|go closer to augusta|touch augusta|shake her hand|shake augusta hand|step into middle|reach augusta|get closer|walk to head girl|step closer':
        'You try to walk straight up to her. You come out on the other side of the hall, next to a *trombone*. “One does,” says Augusta.',
      'get down norris|get down before break neck|get down from there|catch norris|pull norris down|help norris down|come down norris|tell norris to get down':
        '“*Make* me,” says Norris. You hold up your arms. He looks at them; then he lets go, with all of himself, as though he’d been waiting for somebody to put up some *arms*.',
      'straighten umbrella|put umbrella straight|umbrella straight|straighten card|straighten clement umbrella':
        'You put it straight, too. It was straight. Mildred looks at you as one looks at a guest who has taken off their shoes without being *asked*.',
      'umbrella back|look at umbrella|touch umbrella|take umbrella|open umbrella|pick up umbrella|steal umbrella|fix umbrella|mend umbrella|turn umbrella right way':
        'You turn it the right way out. Mildred’s hand comes over your shoulder, and turns it back. “It’s his *best* one,” says Mildred.',
      'that’s horrible|that’s terrible|that isn’t great|it’s not honour|that’s not honour|people died|people lost homes|think of people|why be proud of that|that’s awful|that’s nothing to be proud of|shame on you':
        'It goes quiet. Even the chalk *listens*. “I polish them every Sunday,” says Augusta. “One has to do something with one’s *hands*.”',
      'clement is better|clement was best|clement deserves portrait|hang umbrella|hang clement portrait|draw clement|i like clement best|i prefer clement|clement should have portrait|umbrella is best':
        'Mildred doesn’t say anything. But all the way down that wall the pegs begin to *hum*.',
      'thank augusta|curtsey|bow|salute|yes augusta|yes head girl|of course augusta|good evening augusta|hello augusta|good evening':
        '“You’re very *upright*,” says Augusta. “We’ll see how long that takes.”',
      'refuse to teach|i won’t teach her|no i won’t|she doesn’t want to howl|she doesn’t have to|leave her alone|it’s her choice|let her choose|stand up for mildred|defend mildred|she wants to be drizzle|tell augusta she wants to be drizzle':
        '“*Drizzle*,” says Augusta. She says it as other people say the name of a place where they were once on *holiday*. Then something breaks, and she turns to see to it.',
      'cover ears|fingers in ears|fingers in my ears|plug ears|cotton wool|earplugs|hands over ears|hold on to something|hold on tight|grab curtain|hold on to mildred|tie myself down':
        'You get hold of the curtain. So has *Norris*. “That’s mine,” says Norris, and moves up.',
      'paint over portrait|take down portrait|turn portrait round|break portrait|take down beatrix|tear down portrait|take portrait|steal portrait|throw portrait|smash portrait':
        'You lift the corner of a frame. On the wall behind it somebody has measured two children, with a pencil. *A*, it says, and *B*. B is on *tiptoe*.',
      'give norris something|shake hands norris|hello norris|ask norris to be quiet|be quiet norris|shut up norris|behave norris|tell norris off':
        '“You’re not my teacher till *Thursday*,” says Norris.',
      'go home|leave school|storm out|leave hall|run away|run for it|escape':
        'You turn round, and walk out, with dignity. You pass the piano. You pass Augusta. You pass the *piano*.',
    },
    roof: {
      'thank mildred|thank you mildred|sweetest thing ever|sweetest thing i’ve ever heard|thanks for looking after my flowers|thanks for looking after flowers|thank you for watering|thanks for geraniums|thank you|thanks|bless you|that’s so kind|that’s lovely|that’s so sweet|that’s beautiful|so sweet|how lovely':
        'Mildred does up a button that’s done up. “It was only *water*,” she says. It rains a little, on the far side of the chimney, where she thinks that you can’t see.',
      'give back cup|i don’t deserve cup|cup is yours|give her my cup|you should have cup|you deserve cup|cup belongs to you|give mildred cup|you won cup|it’s your cup':
        '“There’s a *cup?*” says Mildred. She has to sit down on the gutter. “What did they say? About the *soil?*”',
      'water with her|take can|help her water|help water|hold can|carry can|fill can|fill watering can|water flowers|come with her|go down with her|help mildred water':
        'You take the other side of the handle. She tips, and you tip. It’s a long way; you can’t hear it *land*. Then, down in the dark, somebody’s gutter begins to tick.',
      'pull her back|grab her|careful|don’t jump|get down|get off edge|come away from edge|mildred come down|hold on to her|step away from edge|don’t fall|grab norris|pull norris back|hold norris':
        'You catch hold. “I’m *weather*,” says Mildred kindly. “It’s you who’d go down.” She moves over, so that you’re on the side with the *wall*.',
      'take norris to bed|put norris to bed|tuck norris in|go to bed norris|back to bed norris|bedtime|read norris story|tell norris story|tell him to go to bed|off to bed':
        '“Is there anything *under* it?” says Norris. “Not that I mind.” You say that you’ll look. He gives you the torch for it; it takes him two *tries* to let go.',
      'move geraniums|bring pots inside|bring pots in|take pots in|bring flowers inside|take pots inside|take in geraniums|bring plants indoors|dig up flowers|save geraniums|hide geraniums':
        '“I thought of that,” says Mildred. “But there’s the moss. One can’t ask moss to come *in*.”',
      'sit with her|sit down next to her|sit beside mildred|sit on roof|sit next to mildred|sit down|watch lights|look at stars|watch porch light':
        'You sit down on the gutter next to her. Below you there’s one small yellow light, in all that dark. You’d only left it on because you couldn’t find the *switch*.',
      'teach her to arrive|how to arrive|tell her how to arrive|knock and wait|wipe your feet|tell her to ring bell|you ring bell|just knock|ring doorbell|knock gently':
        '“And then one *waits?*” says Mildred. “Outside? Until somebody comes?” She writes it down. She has never heard of anything so *brave*.',
      'read folder|read more|turn page|look at folder|look at drawings|read her notes|look at other pages|read other pages|nice drawings|you draw well':
        '*No. 12. Baby. Cries at four. Hum something low.* You look up. “It’s only the *chimney*,” says Mildred. “I go across the top of it.”',
      'tell augusta|report her|i have to report this|you’re not allowed|you’re in trouble|detention|you should be in bed|go to bed mildred|bed now|against rules':
        '“I know,” says Mildred. She holds out her wrists, in case there’s something that you put on them. She’s still got hold of the *can*.',
      'i do forget|i always forget|i’m busy|i’m unhappy|i am unhappy|bit of both|both|i’m just busy|i’ve been unhappy|i’m not unhappy':
        'Mildred turns to the page, and looks for a place, and adds something in pencil. She holds it so that you can’t *see*. But she has drawn the lamp again.',
      'cry|tears|i’m crying|wipe my eyes|tear up|start crying':
        'Something’s running down your face. Mildred puts out a finger, and looks at the end of it, as one looks at a *pearl*. “And you do that by *hand*,” says Mildred.',
    },
    infants: {
      'pick up clement|hold clement|hold baby|pick up baby|cuddle baby|hold draught|hug clement|cradle clement|kiss clement|give clement to mildred|let mildred hold him|hand clement to mildred':
        'You pick him up. There’s nothing there, and it *wriggles*. You put him into Mildred’s arms; and her hair, that’s been west-north-west since the day she was born, lifts up, all round her, like grass.',
      'rock cradle|sing lullaby|sing to them|sing to babies|hum|hum lullaby|sing|tuck them in|tuck in baby|whistle|whistle to clement|sh|hush':
        'You hum something. Eleven blankets go up; and eleven blankets come *down*.',
      'open umbrella again|umbrella again|do umbrella again|play with umbrella|make him laugh|make clement laugh|pop umbrella|do it again|again|tickle clement':
        'You do it again. Pop. He laughs as though it had never been done before by *anyone*. “He’ll go on till breakfast,” says Augusta. “I generally hide it behind a *peg*.”',
      'forgive augusta|it’s not your fault|not your fault|you were only child|you were child|it wasn’t your fault|you were scared|i forgive you|tell augusta it’s ok|she’d forgive you|beatrix would forgive you':
        '“She said, *keep my place*,” says Augusta. “At breakfast. I’ve kept it. I lay the *spoon*.”',
      'hug augusta|hold augusta|comfort augusta|put my arms round augusta|arm round augusta|embrace augusta|cuddle augusta':
        'You put your arms round Augusta. For once there’s nothing in the way. She weighs what a girl of seventeen weighs, who has carried a good many *sheets*.',
      'how could you|you lied|you lied to them|you lied to us|coward|you coward|that’s unforgivable|you killed beatrix|shout at augusta|you should have told them|shame on you':
        'Augusta nods at each word. It’s what she has been saying to herself, at the sink, for forty-two years. She seems to be glad of a *second voice*.',
      'hug mildred|hold mildred|comfort mildred|sit with mildred|sit on floor|sit down with mildred|hold her hand|sit next to mildred':
        'You sit down on the floor beside her. “He still can’t do the *low* one,” says Mildred. Her nose is running. “I’ll have to teach him *again*.”',
      'look for beatrix|find beatrix|call beatrix|beatrix cradle|change bernard to beatrix|write beatrix on card|write her name back|write beatrix|paint beatrix back|scratch off paint|scrape off paint|bring back beatrix|give name back':
        'You scratch at the paint with your nail. There’s an *x*, and a bit of an *i*. In the second cradle somebody who’s nobody but Bernard takes hold of your finger. You leave it at the *x*.',
      'tell everyone|tell whole school|tell all of them|wake everyone|tell others|they should know|everyone should know|take down portraits|turn portraits round':
        '“At breakfast,” says Augusta. She tries how it would go. “*Good morning*,” says Augusta. “*I hid.*”',
      'norris it’s ok|comfort norris|hug norris|hold norris|explain to norris|norris come here|pick up norris|tell norris he can come back':
        'Norris has gone along the cradles to the fourteenth. It isn’t made up yet. He gets in, to see if it *fits*. His feet hang out.',
      'lie down in cradle|look at mildred’s cradle|touch her cradle|mildred’s cradle|feel bed|look at her bed|smell pillow|turn down corner|look at thirteenth cradle':
        'You put your hand under the blanket. It’s warm. There’s a hot-water bottle, in a knitted *cover*. Somebody has been doing this every time, for each of them, at three in the morning, without ever saying.',
      'wow|oh my god|i can’t believe it|so they come back|they come back|reincarnation|that’s amazing|it’s him|it really is him|he’s back|clement came back':
        '“It’s only the quiet ones,” says Augusta. “One never *notices* them go. So one doesn’t notice that they’ve come.”',
      'cry|tears|i’m crying|wipe my eyes|start crying|sob':
        'You’re crying; so’s Norris; so are cradles four to *nine*. Augusta goes along the row. “There,” says Augusta, to each of you, and does up whatever there is.',
    },
    step: {
      'hug mildred|hug her|hold mildred|hold her tight|goodbye mildred|say goodbye|kiss mildred|give her hug':
        'You put your arms round her. They don’t go round any more. They go round about as much as one *county*.',
      'button her coat|wrap scarf round her|wrap my scarf round her|scarf round her|do up her coat|fix her collar|check her buttons|give her scarf|give her my scarf|wrap her up|give her my gown|give her sandwich|packed lunch|give her my hat|straighten her collar':
        'You do up the top one again. It pings off, and goes out over the sea; and, a good while later, somewhere in *Denmark*, a dog begins to bark.',
      'tell her it’ll be ok|you’ve got this|got this mildred|you’ll be fine|i believe in you|you’ll be great|you can do it|good luck|good luck mildred|i’m proud of you|be careful|take care|don’t be afraid|encourage her|wish her luck':
        '“Thank you,” says Mildred. She writes it down. Then she sees that she has given you the *folder*; so she writes it on her hand.',
      'give her folder|give folder back|keep folder|read folder|hug folder|take folder|promise to water flowers|i’ll water them|i’ll look after flowers|promise to look after street|i’ll look after them':
        '“Not on the *leaves*,” says Mildred. “Not in the sun. And if it’s the fern, you needn’t do anything. One only goes and *stands* there.”',
      'ring bell|pull rope|take bell rope|take rope from augusta|grab rope|stop bell|hold rope|cut rope|steal rope':
        'You put out a hand for the rope. Augusta doesn’t give it to you, and she doesn’t pull it. “I always look at the *clock*,” she says. “So as not to see their faces.”',
      'hold norris|hug norris|take norris by hand|comfort norris|take norris hand|hold norris hand|pick up norris|pull norris off':
        'Norris gives you one hand. The other stays in Mildred’s belt. It makes you all three a bit like a *washing line*.',
      'shout to town|warn street|shout to people|wave at house|take in washing|warn number four|wave at porch light|shout down|wake street|warn people':
        'You shout it down, with your hands round your mouth. It’s Mildred who *carries* it. At number four a light comes on; and somebody in a dressing gown looks up, and feels for rain.',
      'breathe|breathe slowly|deep breath|breathe out slowly|tell her to breathe|little by little|breathe out little|let out little|little at time|slowly|do it slowly|let out small bit':
        'She tries it, through her nose. One slate comes off the school, turns over twice, and lies down on the grass without a *chip*. “Oh,” says Mildred. “But that was *nice*. I’d only need somebody to go on saying it.”',
      'take down my bill|tear up bill|forget bill|never mind roof|i don’t care about roof|forget about my roof|it’s only roof|roof doesn’t matter':
        'You take what’s left of the bill, and let it go. It’s off, over the water, like a thing that’s been told it *may*.',
      'count to ten|wait|look at sea|look at sky|hold my breath|say nothing|close my eyes|look down':
        'Nobody says anything. It’s that yellow minute, when all the birds have stopped. You’d always spent it under the *table*.',
      'augusta come here|stand by augusta|stand beside augusta|go to augusta|look at augusta|take augusta hand|hold augusta hand|hug augusta|stand next to augusta|talk to augusta|comfort augusta|ask augusta for help':
        'You go and stand in the smooth place by the wall, next to her. It’s just wide enough for *one*. “You do see very well from here,” says Augusta. “I’ve never been sure what I was *saving* it for.”',
      'cry|tears|i’m crying|start crying|wipe my eyes':
        'The wind dries it before it’s got as far as your chin. “I’ll have that with me, then,” says Mildred. “That’s *one*.”',
    },
  },
};
