/*
 * Holds canned replies to things a player may type during one story, as plain data with no logic.
 * Each entry pairs a key, which packs several wordings of one action between pipes, with the
 * single passage that answers them. Entries under tale belong to no particular scene, while those
 * under scenes are grouped by scene name, from opening through to pilot. The same wording can
 * stand in both places with different text, as "sing anthem" does in tale and in pilot. The import
 * is type-only, so it is erased on compilation and leaves the table with no runtime dependency.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Values are bare strings, so a reply cannot record that anything happened, and the prose often
 * puts things back itself: the kicked boiler is still off, the pen dropped in tea turns up dry,
 * and Joss's name is rubbed off the line. A new reply that lit the match or filled in that line
 * would contradict its neighbours. Head counts must agree too: Oru plus the hundred and eighteen
 * behind her make a hundred and nineteen. Wordings are lower case, mostly without articles, and
 * use the curly apostrophe, which is a different character from the straight one. Asterisks mark
 * stress in replies only.
 */
export const smallSunReactions: StoryReactionsToPlayer = {
  tale: {
    'hug oru|put arms oru|cuddle oru|hold oru hand|pat oru|comfort oru|hold oru’s hand|pat her head':
      'You put your arms round Oru. It is like holding a hot-water bottle that somebody has left out on the step. Behind her a hundred and eighteen people turn to whoever is next to them, and do the same, so that it shall have been done *properly*.',
    'hug joss|put arms joss|cuddle joss|put arm joss|lean on joss':
      'You put your arms round Joss. There is a spoon in it somewhere. “Is this for *warmth?*” says Joss, into your hat. It is a perfectly fair question. It goes on being one for some time.',
    'kiss joss|kiss joss cheek|peck joss|kiss flatmate':
      'You kiss Joss. It lands on the end of his nose, since that is what was sticking out. “Was that—” says Joss. “I mean, is it—” He has put down the kettle. There was nothing *there* to put it down on.',
    'take joss hand|hold joss hand|hold hands joss|touch joss hand|hold his hand|take joss’s hand|hold joss’s hand|touch joss’s hand':
      'You take Joss’s hand. It is cold, and black to the first joint. When you have let go there is a thumb on your palm, with all its lines. You rub it. It has been *fixed*, like a photograph.',
    'share blanket|get under blanket|joss blanket|under his blanket|borrow blanket joss|snuggle joss':
      'You get in under Joss’s blanket. He holds his breath, to make room.',
    'give oru hat|give oru scarf|put hat oru|give her my hat|give oru jumper|give oru blanket|give oru gloves|give oru socks':
      'You put it on Oru. There is a good deal more of it than of her. “Is it a *loan?*” says Oru, from inside. You say that it isn’t. It is some time before it says anything else.',
    'give boy glove|give boy mitten|give child hat|hug boy|give boy scarf|give child glove|give kid mitten|give children':
      'You give the boy your glove. He puts it on. It goes up as far as his shoulder. He thinks; and he takes it off, and holds it open, and the next time that you look there are three of them in it, up to the *neck*.',
    'sing anthem|sing|sing song|start singing|hum anthem|national anthem|hum|sing something|let’s sing':
      'You begin it, quite low: *print, print*. They have never in their lives heard the landlord do it. By the second line there is not a hat on. By the third you have had to make up the tune, and they are all singing *that*.',
    'dance|conga|start conga|start dancing|dance joss|dance oru|dance party':
      'You start a conga, to keep warm. It goes as far as one can go, and there it meets itself. “Is it *urgent?*” says Oru, as she is carried by.',
    'tell joke|joke|crack joke|make laugh|funny story':
      'You tell the one about the two snowmen. It is passed back, from mouth to mouth, with great care. Ten minutes later it comes home again. It has been *seconded*.',
    'take selfie|selfie|take photo|take picture|group photo|film this|instagram|take pic|pic':
      'You hold up your phone, and count to three. A hundred and nineteen people look into it, very upright, and say “*Landlord*.”',
    'call mum|phone mum|text mum|ring mum|phone my mother|call my mother':
      'You ring your mother. You tell her that there are some people here, from a star. “Have they *eaten?*” says your mother.',
    'call police|call nasa|phone police|call ambulance|call fire brigade|call 999|call army|tell news|ring emergency':
      '“Which service?” says the voice. You look at all of them; and they look at you, and try to be of *use*. “Plumber,” you say.',
    'order pizza|order food|get takeaway|order takeaway|call pizza|get pizza':
      '“A hundred and nineteen,” you say, and put your hand over the phone, and ask what they would like on it. It goes all the way to the back. It comes all the way up again. “*Whatever’s least trouble*,” says Oru.',
    'hairdryer|use hairdryer|electric heater|turn oven|oven|plug heater|turn on oven|microwave|toaster|plug in heater|plug hairdryer|use the hairdryer':
      'You plug it in. For eleven seconds it is the warmest place for several light years. Then every lamp in the building goes out. “That was *lovely*,” says somebody, in the dark, and finds you the fuse.',
    'burn chair|burn furniture|make fire|light fire|campfire|burn table|start fire|burn something':
      'You have the chair by one leg. Nobody says no. But somebody at the front has got out a very small *stool*, with a cushion on, and is holding it up to you, to go on first.',
    'jumping jacks|star jumps|jump up down|exercise|run on spot|jump around|keep moving|jog':
      'You jump up and down. So do they. It is a remarkable thing to see: a hundred and nineteen people, leaping, without a *sound*, out of consideration for the flat below.',
    'i’m cold|freezing|so cold|i’m freezing|my hands cold|blow on hands|warm hands|brr|freeze|i freeze|really cold|blow on my hands|warm my hands':
      'Joss takes hold of your hands, and blows on them, as one does on soup. Then he sees what he is doing. He goes on with it, in a more *technical* way.',
    'give mug|give oru mug|smash mug|break mug|throw mug|sell mug|drop mug':
      'You hold out the mug. Everybody has breathed in. “Oh, not *that*,” says Oru. “That’s the regalia.” She turns it a little in your hand, until the writing is to the front.',
    'my dad died|my mum died|i lost someone|my gran died|my friend died|my brother died|my grandad died|my dog died':
      'Oru asks you the name. She does not write it down. She turns round, and says it to the next one; and he takes off his hat, and says it to the one behind. You can hear it going back, very quietly, from hand to hand, until it is out among the *stars*.',
    'i’m lonely|no friends|nobody likes me|i feel alone|i have no one|i’m sad|feel lonely':
      '“There are rather a *lot* of us,” says Oru anxiously. She turns to a clean page, and draws a line down it. You look over. It is a rota. You’ve got two for supper every evening until *June*.',
    'hate my landlord|my landlord awful|rent too high|my rent|my landlord is terrible|can’t afford rent|my landlord never|i hate landlords|my landlord nightmare|landlord nightmare|landlord nightmare too|landlord is worse':
      '“Have you tried standing on his *stairs?*” says Oru. “One feels dreadful. But it does seem to work.”',
    'you’re sweet oru|so cute|you’re cute|they’re so cute|adorable|aww|love them|i love them|so sweet':
      '“Thank you,” says Oru. “I’ll *minute* that.” She has gone mint to the tips of her ears. It’s spreading, row by row, like a street when the lamps come on.',
    'play game|i spy|play cards|bored|play hide and seek|board game|play charades':
      'You suggest hide and seek. You count to a hundred, and turn round. There is nobody there at all. “*We’re in the wardrobe*,” says a voice, after a moment, in case you should be worried.',
    'nice ink|ink thumb|clean joss thumb|wash joss thumb|wipe his thumb|look joss thumb|what’s on your thumb':
      'You have a go at Joss’s thumb, with your sleeve and some spit. It gets no whiter. He does. “It’s *archival*,” says Joss, hardly moving his lips.',
    'hug vint|put arms vint|hug mr vint|cuddle vint|hug him vint':
      'You put your arms round Mr Vint. He holds his own out to the sides, as one does to be *searched*. “What have you taken?” says Mr Vint. He goes over his pockets, twice. It seems to worry him a good deal that it’s all still there.',
    'offer biscuit|give oru biscuit|share crackers|offer crackers|give food|feed them|give biscuit|give oru cracker':
      '“Oh, a *whole* one,” says Oru. It goes off, from hand to hand. It’s ten minutes before you see it again. It has a hundred and nineteen very small bites out of it, all round the edge, like a *stamp*.',
    'laugh|start laughing|haha|giggle|lol':
      'You laugh. There’s a pause, while it’s translated; and then it comes back at you from a hundred and nineteen people, all at once, and very nearly *right*.',
    'wrap everyone|toilet paper|tin foil|bubble wrap|wrap them|wrap them in foil|wrap everyone in toilet paper':
      'You begin at the front, with the kitchen foil. They hold up their arms for it. By the time that you’ve got to the end of the roll they look like a very polite *roast*.',
    'hug radiator|kiss radiator|sit on radiator|stroke radiator|touch radiator':
      'You put your arms round the radiator. It is like putting them round somebody who has already *heard*.',
    'hug everyone|group hug|hug all of them|hug them all|everyone hug':
      'You open your arms, and that’s as far as it was thought out. It takes about a minute for all of them to get in. From the middle, somewhere near your belt, somebody says, quite happily: “I’ve lost my *shoe*.”',
    'high five joss|high five|fist bump|high five oru|fist bump joss':
      'You hold up your hand. It is met, a good way below, by Oru’s; and then by a boy’s; and by the time that Joss has put down the kettle there’s a *queue*.',
    'cry|i’m crying|start crying|tears|burst into tears':
      'You cry a little. It’s the cold. All round you people look for something of their own to be sad about, so that you shan’t have to do it by *yourself*.',
    'huddle|hug it’s physics|hug for warmth|everyone huddle|penguin huddle|share body heat|everybody hug it’s physics':
      'They know this one. The outside goes in, and the inside comes out, and everybody says *after you*. It would work a good deal faster if there were anybody who would agree to be in the *middle*.',
    'give jumper to smallest|give my second jumper to smallest one|give my jumper|give smallest one my jumper|give jumper to child|lend jumper':
      'It goes down over the smallest like a house. Two holes appear in it, and there is an eye at each. “Who lives in the *arms?*” says the jumper.',
    'read back of certificate|turn over certificate|look at back of certificate|read small print|back of certificate|read back of deed':
      '*The Landlord shall keep the Star in good repair*, it says, very small, *and not play the trumpet after ten.* It’s word for word what’s in your own lease. Joss has become extremely busy with a *spoon*.',
    'everyone breathe out|breathe together|people breathing heat flat|hundred people breathing|could hundred people breathing heat flat|breathe on radiator|all breathe out':
      'On three, you say. They all breathe out. The windows go white, and the wallpaper lets go at one corner, and for a moment it’s *five* degrees. Then everybody has to breathe in.',
    'stop feeling sorry for me|don’t feel sorry for me|don’t pity me|don’t look at me like that|stop looking at me|it’s embarrassing|stop staring':
      'They look somewhere else, all at once, and with the greatest goodwill. It isn’t a large place. They end up looking at your *washing*.',
    'give joss hat|give joss my hat|give joss scarf|put hat on joss|give joss jumper|give joss my coat|give joss my hat back':
      'He has a hat on. Now he has got two. So he takes off the under one, which is warm, and puts that on *you*. It has been going round like this since November.',
    'look good in blanket|you look good in that blanket|joss you look good|nice blanket joss|suits you joss|you look cosy joss|look handsome joss':
      'Joss looks down at it. “It’s only the *tartan*,” says Joss. For the rest of the night he wears it the other way round, where there’s less of a hole.',
    'you muppet|joss you muppet|you absolute muppet|you idiot joss|joss you idiot|you daft thing|you fool joss':
      '“*Yes*,” says Joss. He says it with such relief that you wonder what he had been expecting. He seems to be filling up a little, from the feet.',
    'throw snowball|make snowball|snowball fight|snowball|throw snow at them|start snowball fight':
      'It hits a hat. The hat says *sorry*. Then a hundred and nineteen people bend down, and make one each, and hold them out to you, in case you should have run *out*.',
  },
  scenes: {
    opening: {
      'wrong person|you’ve got wrong person|you have wrong person|wrong address|not me|it’s mistake':
        'Oru looks at her form, and at the number on your door, and at the mug. “*I own a star*,” she reads out. She’s too polite to say any more than that. So are the stairs.',
      'shut door|close door|slam door|lock door|shut the door|ignore them':
        'You shut it. “Quite right,” says the letterbox. “It lets the cold *out*.” Nobody goes. You can hear a hundred and nineteen people being careful not to lean on anything.',
      'not landlord|wrong flat|wrong door|wrong person|wrong address|not your landlord|i’m not landlord|you’ve got the wrong person|think wrong flat|got wrong flat|sorry wrong flat|think you’ve wrong flat':
        'Oru looks at her clipboard. She turns it round, so that you can check. There is a drawing on it of a mug. It is *very* like.',
      'this is prank|prank|very funny|hidden camera|where are cameras|good joke|am i on tv|it’s a joke|who’s filming|filming this|funny filming|very funny filming':
        '“Is it?” says Oru, enchanted. She passes it down the stairs. “Where do we all *stand?*”',
      'pinch myself|i’m dreaming|i’m drunk|too much cheese|wake up|rub eyes|am i dreaming|it’s a dream':
        'You pinch your arm. It takes some doing, through two jumpers. “Would you like somebody to *help?*” says Oru.',
      'hide mug|mug behind back|put mug behind back|cover mug|put down mug':
        'You put it behind your back. All down the stairs people look at the ceiling, as one does when somebody has come to the door in a *towel*.',
      'hello|hi|good evening|shake hands|welcome|hello there|nice to meet you|shake her hand|good morning|hi little lady|hi there little|hello little|hello green|hi green lady|shake my hands':
        '“Good evening,” says Oru. “*Good evening*,” says the first landing. “*Good evening*.” You hear it go round the bend, and out into the snow; and a long way off, very civilly, a *dog*.',
      'look joss|ask joss|call joss|joss help|pick up spoon|joss come here|joss what did you do|help joss|joss get over here|joss get here|joss over here|joss':
        'You look round. Joss is standing quite still in the dark, with his hand out, and no spoon in it. “I’ve only *dropped* it,” says Joss. You had not asked him anything yet.',
      'drink from mug|drink soup|sip mug|take sip|drink tea|drink from my mug|have a sip':
        'You have a sip, to give yourself time. It’s cold soup. When you look up, all the way down the stairs, as far as there is light to see by, they have raised their own cups, and had one *too*.',
      'come back tomorrow|it’s midnight|too late|office hours|middle of night|go to bed|it’s late|come back later|do you know what time it is':
        '“We did think of the morning,” says Oru. “But then it would have *been* the morning.” She looks at the window as she says it, and moves her scarf up a little.',
      'read clipboard|take clipboard|fill in form|sign form|look clipboard|see form|complaint form|see clipboard|see that clipboard|sign clipboard':
        'You take the form. There is only the one question. *How cold?* it says; and then a large empty box, and, on a string, a *crayon*.',
      'panic|faint|freak out|run away|hide|aliens|aaah|aliens!':
        'You let out a small scream. “*Thank* you,” says Oru, and writes it down. “That’s just what we’ve been trying to say.”',
      'grab umbrella|get weapon|frying pan|get bat|grab broom|get knife|pick up umbrella|threaten them':
        'You snatch up the first thing that comes to hand. It is the umbrella. “Oh, how *thoughtful*,” says Oru. It goes down the stairs over everybody’s heads; and out in the snow, by and by, there are nine people under it.',
      'nice coat|like coat|whose coat|your coat|love your coat|compliment coat':
        '“Is it a *good* one?” says Oru. “It was on a hook. It’s got a whole person’s Tuesday in the pockets.” She shows you. There is a shopping list. It says *eggs*, and then it says *be nicer to Pam*.',
      'wave|wave at queue|wave at them|salute|bow|curtsy|smile at them|wave hello|wave at everyone|wave everybody':
        'You wave. A hundred and nineteen arms go up. It is a narrow staircase, and everybody has a cup; and for some time after that there’s a sort of *drip*.',
      'best birthday|birthday|it’s my birthday|happy birthday|best birthday ever':
        '“Is it your *birthday?*” says Oru. Behind her, as far as the bend in the stairs, a hundred and eighteen people have begun to go through their pockets for something to wrap.',
      'put kettle on|kettle on|boil kettle|put on kettle|make tea|offer tea|make her tea':
        'The line on the kettle says *2 CUPS*. You fill it to the brim. All down the stairs, with a noise like a very long xylophone, people hold out their *own*.',
      'heating’s off too|my heating’s off as well|mine’s off too|my boiler’s broken too|my heating broken|no heating here either|my heating is off too':
        '“You’re *wearing* it,” says Oru, of the second jumper, with great admiration. She passes it down the stairs that the landlord is joining *in*.',
      'count people|count them|count people on stairs|count queue|count tenants':
        'You get to thirty-one; and somebody moves up a step, to be helpful. You begin again. They’ve started to call out their numbers. There are two *sixty-twos*, and each is begging the other to go first.',
      'walk along queue|walk along whole queue|go down and walk along queue|walk down queue|inspect queue|go down stairs':
        'It’s like visiting troops. Each of them says *good evening*, and lifts a cup. The last one is out in the snow. When you turn round he comes up after you, to see what it was that you’d been *looking* for.',
      'open door again|open it again|open door again to see if they’re there|check if they’re still there|open door':
        'You open it. They’re all there, and they’ve taken off their hats. “Oh, *good*,” says Oru. “We thought that perhaps we’d been the wrong ones.”',
      'i’m just person|person in two jumpers|just person in two jumpers|i’m nobody':
        '“It’s the *jumpers* that one hears about,” says Oru. She has a drawing of them, too. In the drawing there’s only the one. Somebody on the landing goes to see about getting it *corrected*.',
      'you’re green|you are green|you’re green did you know|why you green|she’s green':
        '“It’s these *stairs*,” says Oru. “One’s a much better colour sitting down.” Behind her a hundred and eighteen people sit down.',
      'fill cup with snow|fill her cup with snow|give her snow|cup of snow|cup with snow help yourself':
        '“How very *fresh*,” says Oru. She takes one flake of it, between finger and thumb, and hands the cup on. There’s a flake each, and it comes back with seventy *over*.',
      'knock something off rent|lower rent|reduce rent|half rent|no rent this month|discount on rent|knock off rent':
        'It takes some time to explain. They look at their pebbles, and at one another. In the end somebody asks, very shyly, if they might still be allowed to be *late* with it.',
      'give her my second jumper|give her my jumper|jumper for her':
        'You give her the top jumper. It comes down to the bus ticket. She does up all the buttons that it hasn’t got.',
      'hat on smallest one|give small one my hat|put hat on little one':
        'The hat comes down over both ears, and the nose. “It’s gone *night*,” says the hat, in a small voice. It doesn’t sound as though it minded.',
      'joss only drops spoons when he’s lying|joss are you lying|why did joss drop spoon':
        '“It was a *slippery* one,” says Joss. He has picked it up. He drops it.',
      'what did joss drop': '“A *spoon*,” says Joss. There’s a pause. “Two spoons,” says Joss.',
      'who told you i was landlord|who told you i’m landlord':
        '“It was on the *deed*,” says Oru. “Flat Three, and then a drawing of a bell. It’s a very good likeness.”',
      'is somebody still at home|is anybody still at home|anyone still at home':
        '“Oh, we’ve all come *out*,” says Oru. She hears the word. She turns over a page that she had finished with.',
      'how long has this complaint been open|how long has complaint been open|since when complaint':
        '“Since *Thursday*,” says Oru. “I did it in pencil first. I didn’t want it to sound as if we were cold.”',
      'why did you bring cup|why did everyone bring cup|did someone promise something hot':
        '“One oughtn’t to come with nothing in one’s *hands*,” says Oru.',
      'doesn’t star heat itself|how does star work':
        '“There’s a hatch,” says Oru. “You bend down, and it goes *whoomph*. I’ve only ever seen it done by a cousin.”',
    },
    queue: {
      'you made certificate|you made it yourself|you made it|you faked it|you made that certificate yourself|you forged it':
        '“It’s got a *seal* on it,” says Joss. He has gone red as far as the blanket. He puts his inky thumb behind his back, and finds that there’s a person there, who shakes it.',
      'not just low|it’s not just low|it isn’t low|it’s not low|it’s worse than low|sun is out':
        'Oru drops her pen. It takes her some time to pick it up. “There are *children* in your sink,” she says, down there, where only you can hear. “It’s low.”',
      'look in bath|look into bath|check bath|who is in bath':
        'There are thirty-one of them in it, standing, with their coats buttoned. They’ve taken off their shoes, so as not to mark it. The shoes are in a row, on the edge, by *size*.',
      'look out of window for star|look for star|look for star out of window|find star|look at star':
        'Left of the chimney, and up a bit. It’s small, and yellow, and quite steady. “That’s how it looked when I was a *girl*,” says Oru at your elbow. “It takes thirty-eight years to get here. Isn’t it nice?”',
      'kick boiler|fix boiler|hit boiler|mend boiler|look at boiler|repair boiler|say hm|bang boiler|thump boiler':
        'You go and stand in front of the boiler. “*Hm*,” you say. “*Hm*,” say a hundred and nineteen people. You kick it. There is a burst of applause, in mittens. It is still off; but everybody feels that they have been *seen to*.',
      'open fridge|look in fridge|look fridge|get food|check fridge|find food|anything to eat':
        'You open the fridge. It is warmer in there than in the kitchen. There is a family of four on the middle shelf. “We’re only having our *turn*,” says the father.',
      'need toilet|use bathroom|need wee|go to toilet|use toilet|bathroom|need the loo':
        'You knock at the bathroom door. “*Occupied*,” say about forty people. And then: “But do come in!”',
      'make speech|stand on chair|give speech|house rules|announcement|welcome everyone|say few words|address everyone':
        'You get up on the chair. It all goes quiet. You can’t think of a single thing. “Mind the hot tap,” you say. “It sticks.” It is taken down. It is read back to you. Somebody would like to have it on a *tea towel*.',
      'read story|tell story|bedtime story|read to children|read to them|tell them a story|read book':
        'You read them what there is, which is the handbook of the boiler. They sit round on the lino with their chins up. At *should a fault occur* there is a sob, and somebody has to be told that it comes out all right.',
      'like mug|nice mug|i love mug|it’s good present|it was nice present|good present joss|love present|i like the mug|it’s ok joss|love mug|actually love mug|tell joss love mug|joss i love mug':
        '“It’s a really *good* mug,” you say. “It’s dishwasher safe,” says Joss. It is all that he can manage. He looks as if you had taken him by both ears.',
      'knock neighbours|ask neighbours|wake neighbours|call neighbours|go next door|borrow heater|ask next door|neighbours heater|next doors heater|next door borrow heater|borrow heater next door':
        'You knock at Flat Four. “Is it about the *heating?*” says the door. “Yes,” you say. It stays shut. But after a bit the flap goes up, and a blanket starts to come out of the letterbox, an inch at a time.',
      'put on music|play music|radio|play guitar|turn on radio|put on record|play song':
        'You put the radio on, low. It is the weather. “*Light winds*,” says the radio, “*and snow on high ground*.” They take it very well. One of them asks if that was about *us*.',
      'give bed|use my bed|sleep my bed|lie down bed|go to bed|my bedroom|let them sleep in my bed':
        'You open the bedroom door. They are asleep in there already, crossways, like spoons in a drawer. Somebody has left a gap in the middle, of about your length, and turned down the *corner*.',
      'count them|roll call|name tags|count tenants|learn names|ask their names|introduce myself':
        'You ask the nearest one his name. It’s Print. So is hers. It is Print Name, and Little Print, and old Mrs Here. “We called them after the *paperwork*,” says Oru. “We hadn’t anything else of yours.”',
      'squeeze in|make room|sit on floor|sit down|find seat|sit with them|sit bath|sit in bath|squeeze floor|squeeze next|squeeze':
        'You sit down where there’s a space. It’s the shape of you exactly. It turns out that they have been keeping it since *midnight*, and that a very old man has been lying in it, from time to time, to take the chill off.',
      'look at joss|stand next to joss|nudge joss|smile at joss|wink joss|glare joss|stare at joss|elbow joss|poke joss|kick joss':
        'You look at Joss, over a hundred and nineteen heads. He looks at you. He looks at the kettle. It has been boiling for a good while, and you have both been thinking that it was the *other* one.',
      'take pebble|collect rent|collect pebbles|hold pebble|accept rent|refuse rent|don’t want rent|no rent|no rent today|rent free|no rent tonight':
        'You say that there’s no rent tonight. There is a silence. They look at their pebbles. “Would you mind if we just gave them to you to *hold?*” says somebody in the sink.',
      'throw them out|kick them out|tell them leave|send them home|get out all of you|everybody out|all out|go home everyone|make them leave|throw them all out':
        'You say that they’ll have to go. “Of *course*,” says everybody, and a hundred and nineteen people turn round at once. There is a kind of click, like a suitcase. “We seem to be *in*,” says somebody in the sink.',
      'have party|let’s party|throw party|party time|party|housewarming':
        '“Is this a *party?*” says somebody in the wardrobe. It goes very quiet. They’ve had one on the agenda since the spring, under *Any Other Business*, and have never once got down as far as that.',
      'get in wardrobe|hide wardrobe|hide in wardrobe|sit in wardrobe|go in wardrobe':
        'You get into the wardrobe. They budge up. It’s rather nice in there. Somebody has taken down your good shirt, and looked at the collar, and is turning it.',
      'bang radiator|bang on radiator|bang on radiator with spoon|hit radiator|bang pipes|kick radiator|knock on pipes':
        'You bang on it, twice. There is a silence. Then, from the flat below, somebody bangs back, twice; and a hundred and nineteen people turn to you with shining eyes. “It *answered*,” says Oru.',
      'bleed radiator|bleed radiator with spoon|let air out of radiator|open radiator valve|drain radiator':
        '*Fff*, it says. It goes on saying it for a good while; and then there’s one drop, and it’s brown. In the sink somebody takes off his hat. “It was very *peaceful*,” he says.',
      'ring landlord|call landlord|phone landlord|ring my landlord and scream|scream at landlord|call my landlord|ring our landlord|ring my landlord right now':
        '“*Your warmth matters to us*,” says a voice like a folded napkin, and then there’s the music. Joss comes in on the second violin. By the third time round the whole *bath* has got it.',
      'off my toothbrush|get your feet off my toothbrush|get out of my sink|get out of my bath|please get out of sink|get off my bed|don’t stand on that':
        'They’re *mortified*. Everybody moves one place to the left. It goes right round the flat; and when it comes home there are two other feet there, in cleaner socks.',
      'don’t flush|whatever you do don’t flush|nobody flush|don’t flush toilet|don’t touch anything|don’t touch that':
        'It’s passed on. It’s passed on with such respect that by the time that it gets to the street it has become a *commandment*. They’d been wondering what yours would be.',
      'round radiator|all round radiator|put them all round radiator|gather round radiator|everyone round radiator|sit round radiator':
        'They sit round it in rings, with their hands held out to it. It’s as cold as a gate. “I think that I felt *something*,” says a very old man. And everybody moves up, so that the next ones can have it.',
      'wrap family in coats|wrap family of five in my coats|give family coats|winter coats|wrap them in my winter coats|give them my winter coat':
        'The family of five come out in your winter coat. It’s all the one coat. There’s a head at the collar, and one at each cuff, and something is going on in the *pockets*.',
      'lovely present joss|it was lovely present|it was lovely present joss|best present ever joss|great present joss|i loved it joss':
        '“It’s got a *dishwasher* symbol,” says Joss. “The mug.” He is explaining this to the tea towel. The tea towel has ears, it turns out, and is somebody’s *grandmother*.',
      'open wardrobe|open wardrobe wider|hand in blanket|blanket for wardrobe':
        'The blanket is taken in. The door’s pulled to again. After a moment a very small hand puts out one of your own *hangers*, so as not to be greedy.',
      'nobody use sink|you can stay in sink|stay in sink':
        'The gentleman in the sink thanks you. He’s only got his feet under the tap. He has been holding the *plug*, in case you should want it.',
      'joss you’re wearing my blanket|that’s my blanket|give blanket to lady':
        '“It was on the *line*,” says Joss. He gives it to the lady. Underneath he’s wearing your dressing gown.',
    },
    pen: {
      'try pen|test pen|scribble with pen|write with pen':
        'You try it on the back of a menu. It writes beautifully, and what it writes is your *signature*. You had only wanted to draw a cat. You screw up the menu, and Joss eats it.',
      'you turned off heating|you turned off our heating|you did it on purpose|you turned it off on purpose|you switched off boiler|you broke boiler':
        '“I didn’t break it,” says Mr Vint. “I’ve the *knob* here.” He has. It’s brass, with your flat’s number on it. He lets you look, and puts it back in his coat, next to eight others.',
      'ring landlord|call landlord|phone landlord|call the landlord|ring our landlord':
        'You ring the landlord. Nobody says anything while it goes through. Then, very small, and not at all far away, in the breast pocket of Mr Vint, there is some *music*.',
      'break pen|throw pen|snap pen|hide pen|steal pen|pen drawer|throw away pen':
        'You put his pen in the drawer with the batteries. Mr Vint takes out another. It’s just as beautiful. “One oughtn’t to get *attached*,” says Mr Vint. He does look, for a moment, at the drawer.',
      'hit vint|punch vint|push vint|fight vint|grab vint|slap vint|kick vint|attack vint':
        'You take hold of his lapels. It is like taking hold of a railing, in January. “People do generally let go,” says Mr Vint, “as soon as they *can*.” It needs Joss, and some warm tea.',
      'give vint hat|give vint blanket|give vint scarf|warm vint|put hat vint|wrap vint|give him hat|give him blanket':
        'You put your second hat on Mr Vint. He stands under it, in grey, with snow on his shoulders, and a *bobble*. “What are the terms?” says Mr Vint. You tell him. He takes it off, and folds it, and gives it back to you by the edges.',
      'give vint mug|give vint present|offer vint mug|give him mug|give vint gift|have my mug|he can have mug|have mug':
        'You hold it out to him. Mr Vint has got the chair between you before you have seen him move. “I couldn’t *possibly*,” says Mr Vint. He has dealt with mobs, and with receivers. Nobody has ever tried to give him *anything*.',
      'steal key|take key|grab keys|change locks|get our key|take his keys|steal keys|take our key back|give key|give us key|give us our key':
        'You have the ring off his belt. “That’s *ours*,” says Joss. He takes one off it, and puts it in the bowl, with a clink. He gives back the rest. Mr Vint looks at the bowl. He does not seem ever to have seen where a key *goes*.',
      'spill tea|tea contract|pour tea contract|tear contract|pour tea on vint|throw tea|ruin contract|rip contract|spit tea|spit in his tea':
        'You spill your tea on the contract. There’s a pause, and then, in the bath, and the sink, and the wardrobe, a hundred and nineteen people spill *theirs*. “I always bring two,” says Mr Vint, and dries his shoe.',
      'hide tenants|protect them|hide them|guard bath|protect tenants|stand in front of them':
        'You stand in front of the bath with your arms out. He looks at you. Over your head, and round both sides of you, and out from under your arms, there are *faces*.',
      'tenant rights|report you|sue you|call council|legal advice|call lawyer|complain|that’s illegal|citizens advice|i’ll report you':
        '“There’s a number for that,” says Mr Vint. “I *bought* it.”',
      'brush snow|dust snow|wipe snow|snow off shoulders|touch snow|brush snow off him|brush his shoulders':
        'You brush the snow off his shoulders. It does not melt in your hand, either; you can see all the points. He keeps very still for it, and puts up his chin a little. Somebody must once have told him to, on a *step*.',
      'joss do something|help joss|look joss|ask joss|joss help|what now joss|joss say something':
        'Joss has gone and put himself in front of the radiator, with his arms folded, in his blanket. It has been off for three weeks. He is *defending* it.',
      'offer chair|give him chair|take chair away|sit on chair|make him stand|move chair|take his chair|offer seat|offer him seat|have a seat':
        'There is the one chair. You look at it, and so does Mr Vint. It’s the one with the short leg. Somebody small gets down out of the sink, and puts a folded bus ticket under that; and then he doesn’t know where to look, and nor does *anybody*.',
      'sing at him|sing to vint|hum hold music|sing hold music|dance for vint':
        'You hum it, under your breath: the hold music. Joss comes in on the second part. So does the bath. They have only had it off you tonight, but they’re a musical people. Mr Vint has begun to look like a man who has been kept *waiting*.',
      'beg him|please mr vint|please help them|ask him nicely|be kind vint|please turn heating on|plead|please':
        '“One would *like* to,” says Mr Vint. He says it to his gloves. He sounds like somebody reading out a word that he has only ever seen written down.',
      'you look lonely|you’re lonely|poor vint|poor mr vint|you look sad|feel sorry for him|feel sorry for vint':
        '“I’m *solvent*,” says Mr Vint. He says it as anybody else would say that they had a cold.',
      'take shoes off|take your shoes off|ask him to take his shoes off|wipe your feet|shoes off':
        'There are a hundred and nineteen pairs of boots on the mat, and then there are his. Mr Vint bends down. He does it all in grey, gloves and laces. But his socks have been darned, some time ago, by somebody who only had *yellow*.',
      'fix radiator first|fix radiator|mend radiator|fix heating first|turn heating on first|fix boiler first|mend boiler first':
        '“*First?*” says Mr Vint. He holds the word a little away from him, like a man who has been handed a baby. He has never, he says, had occasion to do it in that *order*.',
      'did this on purpose|three weeks no heating|three weeks|you did this on purpose|you turned it off|you turned off our heating|it was you|you broke our boiler|you broke boiler':
        '“I never break anything,” says Mr Vint. “I only stop *mending* it.”',
      'bring pen|you bring pen|pen instead of heating':
        '“It has a very good *grip*,” says Mr Vint. He is looking at your fingers. “One finds that people can still hold it when they’ve let go of everything else.”',
      'put pen in mug|put pen in my mug|put pen in toaster|drop pen in tea|drop pen into oru’s tea|pen in toaster|put pen in tea|pen in sink':
        'When you look round it is lying on the draining board again, quite dry, with its cap towards you. “It’s very well *brought up*,” says Mr Vint.',
      'read every line|read every line before anything|read contract|read it first|read it properly|read contract carefully|check contract':
        'It’s all about you, and really rather kind. It knows about the jumpers. It’s only on the last page that you see what was odd about it: it has been speaking of you, the whole way through, in the *past* tense.',
      'never ring back|you never ring back|man who never rings back|it’s man who never rings back|answer your phone|you never answer|why don’t you answer phone':
        '“But I *listen*,” says Mr Vint. “You had a cold on the ninth. You’ve said *please* eleven times. I’ve kept them.”',
      'stand between him and them|stand between him and bath|stand between him and bath people|stand between vint and tenants|get between them|get in his way':
        'You stand there, with your arms out. He looks at you; and over your head, and round both sides of you, and out from under your elbows, there are *faces*. “I see that it’s a shared house,” says Mr Vint.',
      'draw moustache|draw moustache on certificate|draw on certificate|doodle on certificate|draw moustache with his pen|draw on contract|doodle':
        'It’s a very good moustache. That’s the pen. Mr Vint looks at it, and then at what it’s drawn on; and then he moves the paper, just a little, nearer to the *lamp*.',
      'breathe on his shoulder|breathe on snow|blow on snow|melt snow|melt his snow|breathe on his shoulder to see if it melts|warm his shoulder':
        'It doesn’t melt. But Mr Vint has turned his head, by an inch or so, towards where it was warm, as people do in their *sleep*.',
      'say hello to mr vint|everyone say hello to mr vint|say hello to vint everyone|introduce everyone|introduce tenants|everyone in bath say hello':
        '“*Good evening, Mr Vint*,” says the bath. “*Good evening*,” says the sink. The wardrobe opens, and asks after his journey. Mr Vint has taken a step back. He generally does this by *post*.',
      'tch|tch yourself|tut|tut at him|tsk|tch at vint':
        '“*Tch*,” says the bath. “*Tch*,” says the sink. It goes round the flat like a cold. No one has ever done it back to Mr Vint before, and he appears to be wondering if there’s a *fee*.',
      'pick his pocket|pick vint’s pocket|pick his waistcoat pocket|hand in his waistcoat|reach in his pocket|steal from waistcoat|steal what’s in waistcoat':
        'You’ve got two fingers in it. It’s round in there, and cold, and seems to be glad that you *came*. Mr Vint lifts out your hand, quite gently, as one does with a child’s, and a stove.',
      'put kettle on him|kettle on vint|pour kettle on vint':
        'Joss holds the kettle over Mr Vint’s hat. He stops. “Do you take *milk*?” says Joss.',
    },
    apricots: {
      'look at other columns|read other columns|other columns|look at columns':
        '*Found*: eleven. *Taken*: four hundred pages. *Bought*: all the rest, and most of them in one thin grey hand. Mr Vint looks at the ceiling. *Given*: you.',
      'you lied joss|angry joss|how could you joss|shout at joss|forger|joss you liar|you faked it|joss lied':
        '“Yes,” says Joss. He shuts his eyes, to get it all out. “I did the serial number with a *potato*.”',
      'you lied oru|angry oru|how could you oru|shout at oru|oru you liar|oru lied|liar':
        'Oru holds out her clipboard. On the last page but one it says *sorry*, in very small writing, a hundred and eighteen times. She has been doing one for every *stair*.',
      'good forgery|nice work joss|clever joss|well done joss|amazing joss|it’s brilliant|great forgery|impressive|you made this':
        '“The border’s a *doily*,” says Joss. He can’t help it. He has had nobody to tell. “And the gold’s off a cheese.”',
      'eat jam|jam toast|find jam|make joss toast|give joss jam|toast for joss|give him toast|make him toast':
        'You make Joss a piece of toast. You put on it all the apricot jam that there is. He holds it in both hands, and looks at it. “That’s a *week*,” says Joss.',
      'read register|look register|look book|see line|read book|show me book|look at the line|see my name|let me see register|see register':
        'You look over Oru’s arm. *Taken*: pages of it. *Bought*: the whole of the rest. And there, by itself, in the middle of a clean white sheet, is a line in green ink, and it’s *you*. Somebody has put a small balloon next to it.',
      'tear certificate|burn certificate|rip certificate|throw certificate|destroy certificate|rip it up':
        'You have it by one corner. “It’s on the *heavy* paper,” says Joss faintly. “They wouldn’t give me the discount.” You lay it down on the draining board, and dry it, where it has got some tea on.',
      'laugh|start laughing|giggle|haha|can’t stop laughing|burst laughing|burst out laughing|burst into laughter':
        'It begins with the jam lid. You try to keep it in. There’s a snort out of the wardrobe; and then it has gone all through the flat, in the dark, and Oru is holding on to the tap. Nobody could tell you what’s *funny*. It is a good deal warmer.',
      'cry|i’m crying|start crying|tears|tear up':
        'Something is put into your hand. It is a handkerchief, the size of a stamp. Then there’s another. They go on coming, hand over hand, out of the bath, until you have got enough for one *eye*.',
      'comfort boy|hug child|hold child|comfort child|talk to boy|pick up boy|carry child|hold boy':
        'You pick up the boy from the second landing. He weighs about what a cat does. “Is out worse than *low?*” he says, in your ear. You think about it. “It’s easier to find the *switch*,” you say.',
      'vint shut up|look at vint|ha vint|told you vint|take that vint|vint get out|laugh at vint|in your face':
        'You turn round to Mr Vint. You had something very good ready. He has still got the seal up by his nose. He has shut his eyes. It was a Tuesday smell, evidently. You find that you have let it *go*.',
      'eleven pounds|you had eleven pounds|give joss money|pay him back|pay joss back|buy joss something|you were broke|eleven quid|only had eleven quid|only eleven pounds':
        '“I’d eleven pounds, and you’d a *birthday*,” says Joss. He seems to think that this is the whole of the sum. You do it again, with your lips moving, and there’s a person left over.',
      'four nights|you sat on roof|on roof for me|you were on the roof|nobody ever did that|so romantic|that’s romantic|you did that for me|most romantic thing|romantic thing|most romantic thing ever|romantic':
        '“It was quite mild,” says Joss. You remember that week. There had been an *icicle* in the bath. He had said that it was a cold, and he had said it through your scarf.',
      'say something tenants|tell tenants|speak to tenants|talk to tenants|comfort tenants|tell them it’s ok|it’s going to be ok|don’t worry everyone|all safe here|you’re all safe here|safe here':
        '“It’s going to be all right,” you say. You hear yourself say it. They have lived for five days on somebody’s saying that. They look at you, and at one another, and they take it, very carefully, by the *handle*.',
      'i knew it was you|i knew it|knew it was you joss|i always knew|i guessed|i knew':
        '“Did you?” says Joss. “When?” You try to think. It was before the mug. There’d been a morning when both the crusts were on *his* side. “I’d *like* to have,” you say.',
      'look joss|smile at joss|look at joss|stare at joss|nod at joss':
        'You look at Joss. He’s looking at the lino. There’s a good deal of him that one never sees, as a rule, on account of the *kettle*.',
      'put kettle on|kettle on|make tea|boil kettle|tea everyone|put kettle on joss':
        'Joss does it. It takes him three goes to get it under the tap. His hands have only just owned up to something, and they aren’t used to the *air*.',
      'say it joss|say it|just say it|go on say it|say it out loud|come on joss say it':
        'He opens his mouth. All over the flat a hundred and nineteen mouths have opened too, to be of help. “*M*,” says Joss.',
      'lick seal|taste seal|eat seal|bite seal|eat evidence|eat certificate|lick certificate|eat jam lid':
        'You lick the one side of it. It’s apricot, and a bit of lid. Joss, who hasn’t had any jam since March, is looking at the other side. You hold it out to him.',
      'why that star|why that star of all of them|that one of all stars|why that one|of all stars':
        '“It was on its own,” says Joss. “And it was sort of leaning in. Like you do in *doorways*.”',
      'jam lid|you made it from jam lid|it’s jam lid|i own jam lid|legally i own jam lid|so i own jam lid|made from jam lid':
        '“It’s got a *motto*,” says Joss. He tilts it to the lamp for you. *REJECT IF CENTRE CAN BE DEPRESSED*, it says. You both look at that for a while, and then you look at Joss.',
      'most anyone ever spent on me|eleven pounds is most anyone ever spent on me|nobody ever spent that much on me|that was all your money|you spent everything you had':
        '“There was nineteen pence *over*,” says Joss, to be fair. He had that done up, too. You remember it. It was in your Christmas *cracker*.',
      'coats on|coats on everyone|right coats on|get your coats|put your coats on|everyone get your coats':
        'There’s a great doing up of buttons, in the bath and in the sink. Then they all look at you, to see which way one *goes*. Nobody likes to ask with what.',
      'write in book|write in register|write paid in book|write in ledger|write paid one kiss in book|write paid in register|sign register':
        '“Oh, *don’t*,” says Oru. She has put her whole arm across the page. “One penny, and it’s in the wrong column.”',
      'rub it in|rub vint’s nose in it|rub his nose in it|rub vint’s nose in word real|in your face vint':
        '“*Given*,” you say to Mr Vint. You spell it for him. He moves his lips. He looks like a man who has been shown a photograph of the sea, and told that one can go *in*.',
      'oru sit down|sit down oru|sit on bin':
        'Oru sits down on the bin. The lid goes up at the back, and she’s very nearly *in* it. “Thank you,” says Oru. “I’ve wanted to do that since Thursday.”',
      'i’m cross|i’m cross with you|best thing anyone’s ever given me':
        '“Could you do them one at a *time*?” says Joss. “I’d like to have a good look at the first one.”',
      'don’t cry in sink|don’t cry oru|lilac suits you':
        '“It’s quite *all right*,” says the man in the sink. “It’s the first warm water that we’ve had.”',
    },
    pilot: {
      'you want it for yourself|you want it vint|you want it for yourself vint|you just want star':
        '“I want the *wall*,” says Mr Vint. It’s out before he can put a price on it. He looks at the wall by the bandstand. It’s low, and just the right height for somebody of six.',
      'look through window|look in window|peek through window|look into house':
        'There’s a table laid for five, and frost on the soup. On the wall hangs a picture of a *balloon*. It’s off the card. Under it they’ve written: *Our Landlord*.',
      'hang coat|hang my coat|coat hook|use hook|put coat on hook|hang up coat':
        'You take off your coat, and hang it on the nearest hook. It’s quite quiet. A very old man has taken off his hat. He’s dusted that hook, he tells you, every *Saturday*.',
      'sit with vint|sit wall|sit next to vint|sit beside vint|sit on wall|sit by vint':
        'You sit down on the wall by Mr Vint. There’s a dip in it, as in any wall that has been sat on. “One’s feet ought not to touch the *ground*,” says Mr Vint. He draws his up, to show you.',
      'hold joss hand|take joss hand|hug joss|kiss joss|hold hands|hold his hand|hold joss’s hand|take joss’s hand':
        'You take Joss’s hand. The match is in it. You stand there, with that between the two of you, like people who have been asked to mind a very small *baby*.',
      'protect match|shield match|keep match dry|cover match|block wind|shelter match|guard match|stop wind':
        'You turn your back to the wind. So does Oru; and then all of them come, with their cups, and stand round you, in rings. It’s the warmest that you have been for three weeks. Nobody has lit anything *yet*.',
      'use lighter|another match|find matches|get lighter|lighter|spare match|go back for matches|buy matches':
        '“It has to be the one that *came* with it,” says Oru. “It’s the same with keys.” Four people who had been feeling in their pockets stop, and look at yours.',
      'find earth|look for earth|find our sun|wave home|look at sky|where’s home|find home|look at earth':
        'You look for yours. It’s Joss who finds it: a small yellow one, right of the bandstand, and down a bit. You both look at it for some time. “It’s got its *coat* on,” says Joss.',
      'ask tenants|let them vote|ask everyone|vote|ask them what they want':
        '“We shouldn’t like to *influence* you,” says Oru. You look round. All over the square, up to the last one on the bandstand steps, they have shut their eyes, so as not to.',
      'make wish|close eyes|think of star|think star|wish on star|make a wish':
        'You shut your eyes, and think of your star. It is quite hard, from this *close*. When you open them everybody has got theirs shut, and their lips are moving; and Mr Vint looks quickly away.',
      'sing anthem|sing|start anthem|hum anthem|sing song|sing together':
        'You start the anthem. It has a ring to it, out here, on the iron. Mr Vint doesn’t know the words. He’s got the *tune*, though, every note, in a small cracked voice. They must all have been to the same one.',
      'touch ground|feel ground|lie down|stamp|kneel ground|put hand on ground|listen to ground|knock on ground|warm ground|warm the ground|put my hand on ground':
        'You get down, and lay your palm on it. It’s as cold as a stove in an empty house. You keep it there. After a time you have made one small warm place, of the shape of a *hand*, and somebody has put their cup on it.',
      'go bandstand|dance bandstand|bandstand|stand on bandstand|play music|look at bandstand|climb bandstand|sit bandstand|sit on bandstand':
        'You go up the steps. On each of the chairs there’s a pair of gloves, with the fingers cut off. They’d been half-way through something, on Thursday. One of the *triangles* is still very slightly going.',
      'give vint tea|give vint cup|pour tea|share tea|give vint blanket|offer vint tea|drink tea|tea for vint|give mr vint cup too|give mr vint cup|give vint cup too|cup for mr vint|mr vint needs cup|get vint cup':
        'Somebody has carried the pot the whole way, under a cosy. It goes round. When it comes to the wall there are a hundred and nineteen cups, and yours, and Joss’s, and there’s one *over*. Nobody will say who packed that. Mr Vint looks into it as one looks down a well.',
      'can’t decide|i don’t know|don’t know what to do|too hard|i’m scared|i can’t choose|what if it fails|help me decide|too much pressure':
        '“There isn’t any *rush*,” says Oru. Everybody nods. Behind her, along the edge of the sky, it’s getting light. One after another, and as if by chance, they move along, until they are standing in front of it.',
      'knock door|try door|open door|unlock door|visit house|look in house|go in house|look through window':
        'You try the door of number nine. It’s locked. “Oh, do you want to come *in?*” says somebody behind you. She has gone down on her knees with the key before you can answer, and is wiping the step.',
      'hurry|quick|light it now|just light it|do it|strike match|light match':
        'You have the match against the box. “What’ll I *put?*” says Joss, with the certificate flat on his knee. “On the line. It’s got to say *something*.” He has taken off the cap, and shut his eyes, and is holding the pen out to you.',
      'tell everyone ok|going to be ok|it’ll be ok|don’t worry|it’s going to be ok|we’ve got this|we can do this':
        '“Yes,” says Oru. She looks at her clipboard for the place where one ticks that. There isn’t one. She draws a small box, and holds the pen over it, and *waits*.',
      'ask boy|give match boy|what boy think|let boy light it|ask the boy|give match to boy|ask little boy':
        'You get down, and ask the boy. He looks into the hatch. “Does it know that we’re *here?*” he says. Nobody has thought to tell it. Four or five people clear their throats.',
      'so beautiful|it’s beautiful here|beautiful here|beautiful|nice place|lovely place|pretty here':
        '“You should see it with the *light* on,” says Oru.',
      'look joss|look at joss|look at joss for help|ask joss|joss what do i do|joss help':
        'You look at Joss. “Don’t ask *me*,” says Joss. “I’d put you on everything.”',
      'hold everyone hands|hug everyone|group hug|everyone hold hands|hold everyones hands|everyone hold my hands':
        'You put out a hand to each side, and it’s taken. It goes all the way round the square. It comes back, at the wall, to Mr Vint, with one small green hand held out, and nobody on the other *end*.',
      'light it|light pilot|light sun|light it up|let’s light it|i light it|light fire':
        'You have the match against the box. The wick leans over, and looks at the certificate, and leans back. “It wants to know what to *call* you,” says Oru. The line is still empty.',
      'pass pen round|pass paper round|pass certificate round|hand pen round|ask them to sign':
        'It goes from hand to hand, and the pen with it. It’s a very short line. When it comes back there’s nothing on it but some *dots*, where each of them had begun, and thought that somebody else might need the room.',
      'write joss|write joss on line|put joss on line|write joss’s name|sign joss’s name|i write joss':
        'You’ve got as far as the *J*. He has hold of the pen as well. “It can’t be *me*,” says Joss. “I’m who it’s *from*.” He wets his thumb, and rubs it out. The line is as empty as it was, only greyer.',
      'she kept books|oru kept books|oru should do it she kept books|oru should do it|oru deserves it|oru did all work':
        '“I only kept the *minutes*,” says Oru. “It was the others who kept on with the hours.” She has put her hands behind her, so as not to be given anything.',
      'don’t trust your writing|don’t trust you|i don’t trust you vint|don’t trust vint|don’t believe you|i don’t trust your writing|it’s trick':
        '“Nor do *I*,” says Mr Vint. “I keep looking for the catch.” He turns the paper over, and holds it up against all those suns. He has the face of somebody who has come out without his *umbrella*.',
      'hold candle together|joss hold candle with me|hold candle with joss|hold candle|joss hold candle|hold match together':
        'You both take hold of it. It’s a very short candle. There’s room on it for one hand, and for whatever is round *that*.',
      'you can stay vint|you can have front door|have front door like anybody else|you can have front door like anybody else|live here vint|there’s room for you vint':
        '“There isn’t a *vacancy*,” says Mr Vint, very quickly. “I’ve seen the plans.” All over the square people have begun to move up.',
      'drop match|drop match and catch it|catch match|lose match|fumble match|nearly drop match':
        'It turns over, twice. Nine people have fainted, with their cups held *up*. And you have got it, by the wrong end. “Is it *wet?*” says Oru, from the ground.',
      'think of my star|think of my star like it says on packet|do what it says on packet|think of star like it says|read packet|read candle packet':
        'You do as it says. It’s quite hard, from this *close*. What you get is a kitchen, at ten past six, with a spoon in it. The wick has turned a little, as a cat’s ear does.',
      'blow on match|check match|check match is dry|blow on match check it’s dry|dry match|warm match|breathe on match':
        'You breathe on it. So, from rather further off, does everybody. It’s the best looked-after match for a good many *light years*.',
      'sign with jam lid|sign it with jam lid|use jam lid|stamp it with jam lid|seal it with jam lid|press jam lid on it':
        'You press it down on the line. It leaves a ring, and a smell. For a moment the wick sits up, like somebody who thinks that he has heard his *name*. Then it lies down again.',
      'get stuffed|get stuffed vint|get stuffed vint in writing|get lost vint|go to hell vint|sod off vint|up yours vint':
        '“In *writing?*” says Mr Vint, and holds out the pen. He would really rather like to have it. It seems that nobody has ever sent him a letter.',
      'vint sign it too|can vint sign it too|let vint sign|add vint’s name|write vint’s name|vint can sign':
        '“I only do the *other* line,” says Mr Vint. “Underneath. Where it says *witness*.” All the same he has taken off a glove.',
      'burn certificate|burn certificate to light it|set fire to certificate|use certificate to light it|light it with certificate':
        '“It doesn’t *burn*,” says Joss. “It’s the heavy paper. I did try. I was making it look old.” He shows you the corner. It looks, if anything, *younger*.',
      'nice knowing you|nice knowing you joss|it was nice knowing you|if it blows up it was nice knowing you|goodbye joss|in case we die':
        '“I left the *landing light* on,” says Joss. “For whichever of us is late.”',
      'split match|split match in two|cut match in half|split match with knife|halve match':
        'You have the knife on it. Everybody has shut their eyes. You put away the knife. “One’s such a good *number*,” says Oru, when she can.',
      'cup my hands round it|cup hands|cup my hands|everyone cup hands|cup my hands round match|everyone else cup theirs':
        'You put your hands round it. Somebody puts theirs round yours; and so it goes on, out to the edge of the square. If anybody were looking on from next door they’d think that there was a large green *cabbage* there, taking care of something.',
      'one letter each|everybody one letter|everybody write one letter':
        'They line up. They’ve had *practice*. “I’ll be the dot,” says the very smallest, who has looked, and found that there isn’t one.',
      'blow on my fingers|warm my fingers|my fingers are cold':
        'A hundred and nineteen people blow on them as well. It’s very kindly meant. It’s a hundred and nineteen times *colder*.',
    },
  },
};
