/*
 * Holds canned replies to things a player may type during one story, as a single constant with no
 * logic of its own. Replies sit in two layers: `tale` holds lines with no scene attached, while
 * `scenes` groups further lines under a scene key, from `opening` to `standing`. In both layers a
 * property name packs alternative phrasings separated by `|`, and its value is the one reply they
 * share. Some phrases appear in both layers because the right answer depends on where the
 * characters are. The import is type-only, so it is erased at compile time and the constant is the
 * module's sole runtime content.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * `shake keys|jingle keys|rattle keys|swing keys` is one property: four phrasings, one reply.
 * TypeScript compares whole property names, so it won't report a phrase repeated inside two
 * different keys; search the same group before adding one. `hug mrs bhowmik` shows why scenes
 * restate phrases: in `tale` she is within reach, in `pipe` she answers from two floors up, in
 * `standing` through the speaking tube. Keep a scene's replies true to its setting. Phrases are
 * lower case, mostly without articles, and use the curly ’; a straight apostrophe would end the
 * single-quoted string. Asterisks in replies mark stressed words.
 */
export const tamarindHouseReactions: StoryReactionsToPlayer = {
  tale: {
    'pat house|stroke building|thank building|thank you building|love you building|tell lift good lift|hand on wall whisper|whisper hello to wall|thank lift|wave at lift|stroke wall|good house|talk to house|hello house|comfort house|pat wall|pet building|pet house|tell house it is ok|stroke lift|hug lift|pat lift|pat floor|stroke banister|nice house|tell house it’s ok|kiss wall|hug house|hug wall|whisper to building|calm building|love this house|love this building':
      'You pat the wall. All the way up the house, one after another, the bulbs come on a little brighter, like people who have been remembered.',
    'oil wheel|get my toolbox|fetch my toolbox|toolbox|get oil can|grease wheel|wd40|oil hinges|oil joints|oil knee|olive oil|borrow oil can|give it oil|cooking oil|oil it with cooking oil':
      'You give it a drop of oil. There is a sound, several floors away, as of somebody very large undoing a top button.',
    'hug mrs bhowmik|cuddle bhowmik|arm round old lady|hold mrs bhowmik|hug old lady|hug shirin':
      'You put your arms round Mrs Bhowmik. There is an oil can in there, and a set square. “Thank you,” she says, after exactly long enough. “You’re *load-bearing*.”',
    'hug tuli|cuddle tuli|hug girl|hug kid|arm round tuli':
      'You hug Tuli. It is mostly helmet. “Mind the *visor*,” says Tuli, and does not let go first.',
    'knock on helmet|tap helmet|cool helmet|nice helmet|love your helmet':
      'You knock on the helmet. “*Who is it?*” says Tuli.',
    'nice earrings|love your earrings|like earrings|touch earrings|you look nice|you look great|lovely earrings|you look beautiful|look amazing|steal earrings|borrow earrings|compliment earrings':
      '“The left one is a *plumb line*,” says Mrs Bhowmik. She stands still, and it hangs quite straight, and it is the stairs that are out.',
    'sing|sing for them|sing for everyone|sing my heart out|sing quietly|sing happy birthday|sing love song|sing old song|sing in shower|sing christmas carol|sing badly|sing beatles|hum something|whistle tune|whistle song|everybody sing|sing along|sing for house|sing anthem|sing national anthem|sing my favourite song|sing abba|sing yellow submarine|sing titanic song|sing row row your boat|start humming|sing something loud|sing queen|sing hymn|sing lullaby|sing together loudly|sing song|start singing|hum|whistle|sing to house|sing to everyone|sing together|belt out song':
      'You sing the first thing that comes. It goes up all nine floors, and comes down again as a round.',
    'dance|dance in rain|dance round room|dance with everyone|dance in hall|dance on table|dance in circle|dance with joy|dance together|dance on floor|dance around|everybody dance|slow dance|tap dance|do twist|do conga|dance like crazy|do silly dance|want to dance|dance on roof|start conga line|conga|dance with old lady|ask old lady to dance|ask mrs bhowmik to dance|ask daulat to dance|do happy dance|dance in water|break into dance|do little dance|start dancing|dance with mrs bhowmik|dance with tuli|moonwalk|boogie':
      'You dance. A light fitting starts to go in time. “*Please stand clear*,” announces the lift; and then, when nobody is looking, it does two inches up and two inches down.',
    'tell joke|tell them joke|tell everyone joke|tell him joke|tell her joke|tell bad joke|try joke|crack bad joke|tell my best joke|tell dirty joke|make bad pun|joke|knock knock|crack joke|make them laugh|make her laugh|make him laugh|lighten mood':
      'You tell the one about the caretaker and the light bulb. It takes thirty-six of them to get it, one floor after another.',
    'selfie|take photo|take picture of this|take photo of view|take photo of everyone|take picture of him|take picture of her|get my camera|take snapshot|snap photo|pose for photo|photo for instagram|take selfie|film this|film it|film it for tiktok|film whole thing|put it on instagram|put it on tiktok|record this|take video|post online|tiktok|instagram|take pic|photograph house|livestream':
      'You take it. You are in the middle, with your keys. Behind you the wall has breathed in.',
    'call my mum|ring my mum|ring my dad|ring my boyfriend|ring my girlfriend|ring my friend|ring my brother|ring my sister|ring my boss|ring my gran|ring my son|ring my daughter|text my mum|text my dad|text my wife|text my friend|text my brother|text my sister|text my boss|text my gran|text my son|text my daughter|call home|message my friend|call my ex|call my friend|phone my boyfriend|call my brother|text my friends|message my mum|ring mum|text mum|phone my mum|call my dad|ring my wife|call my husband|phone home|text my girlfriend|text my boyfriend|call my sister|ring my parents':
      'You do. *What’s that noise?* comes the answer, at once. You say that it is the building. *Well, tell it to put something warm on.*',
    'i’m scared|bit scared|scared to death|scared now|very frightened|i want my mummy|feel sick|getting scared|i’m worried|so worried|scared of dark|heart is racing|crap in crisis|can’t do this|i can’t do|don’t like this|want to go home|i want to go home|i want to go back down|oh shit|shit shit shit|not ready for this|i’m frightened|want my mum|tell her scared|so scared right now|i’m scared mrs bhowmik|fear|this is scary|i’m terrified|freaking out|i’m shaking|scared shitless|i’m panicking|really scared|so scared|we’re going to die|i don’t want to die|don’t want to drown':
      '“So am I,” says somebody, through the nearest pipe, at once, as if they had only been waiting for it to be allowed.',
    'can’t swim|can’t swim mrs bhowmik|never learned to swim|never learnt to swim|not good swimmer|don’t like water|hate water|scared of water|scared of drowning':
      '“Nor can *it*,” says Mrs Bhowmik. “I gave it legs instead.”',
    'my dad died|miss my brother|miss my sister|miss my grandad|lost my gran|lost my brother|lost my friend|lost my sister|lost my wife|lost my husband|my uncle died|my aunt died|my cat died|my partner died|grandma died|grandpa died|my nan passed away|dad is dead|mum is dead|my dad is dead|my mum died|my gran died|i lost someone|nan would have loved this|gran would have loved this|dad would have loved this|mum would have loved this|thinking of my dad|wish my dad could see this|my friend died|my husband died|my wife died|my grandad died|miss my mum|miss my dad|lost my dad|lost my mum|miss my gran|passed away last year':
      '“Which floor?” says Mrs Bhowmik; and then, “Forgive me. It’s how I think of people. By where the light was *on*.”',
    'i’m cold|i’m freezing|i’m soaked|i’m wet|shivering|soaking wet|need dry clothes|so cold|need coat|i’m in my pyjamas|wearing pyjamas':
      'You say so. A door opens by a hand’s breadth. A cardigan comes out, on an arm, and the door shuts. It says in the collar that it is to go back to the *sixth*.',
    'i’m hungry|eat pizza|eat burger|eat chips|eat cake|eat crisps|eat apple|eat banana|eat pie|eat noodles|eat dumpling|eat samosa|eat sweets|order burger|want burger|make sandwich|find food|buy food|bake cake|cook dinner|make dinner|have some cake|have picnic|snack|want cake|need food|i’m peckish|so hungry|eat something|have snack|eat biscuit|eat sandwich|starving|have some food|need breakfast|eat my sandwich|eat chocolate|want pizza|order pizza|share my food':
      'You feel in your pocket. There is a samosa in it, in a paper napkin. You did not put it there. Somebody in this house has been *feeding* you since Monday.',
    'make tea|put kettle on|cup of tea|need coffee|make coffee|fancy cuppa|offer tea|tea first|make everyone tea|coffee first|need tea':
      'You say the word *tea*. It goes off through the building like a rumour, and by the time it comes back it is four sugars and a plate.',
    'need drink|drink wine|drink beer|glass of wine|drink some wine|sip wine|take swig|need stiff drink|pour myself drink|drink vodka|drink rum|open bottle|bottle of wine|get pissed|get tipsy|hungover|so drunk|still drunk|i’m drunk|drunk|whisky|have beer|vodka|have whisky|drink whisky|get drunk|have drink|pour wine|rum':
      'You say that you could do with a drink. A flask comes along, from hand to hand. *Lost Property*, it says on it. It is cough mixture.',
    'i’m leaving this job|i quit this job|don’t get paid enough|quit my job|resign|not paid enough|hand in notice|want pay rise|need raise|quit this job|worst job ever|hate this job|find another caretaker':
      'You say that you resign. “*Doors closing*,” announces the lift, and doesn’t.',
    'pray|pray for peace|pray for us|pray for them|pray for help|pray to god|pray for luck|start praying|say quick prayer|pray for everyone|pray silently|say prayer|cross myself|god help us|inshallah':
      'You say the one that you know. Through the floor comes another, in another language, and the two of them finish together.',
    'i’m tired|lie on floor|sit on floor|sit on ground|lie on ground|lean against wall|sit in corner|lie down on floor|close my eyes for second|rest for minute|have little rest|power nap|too old for this|getting too old|too tired for this|so tired|close my eyes|take nap|need sleep|exhausted|lie down|sleep':
      'You shut your eyes, for a moment. The whole house begins to rock, a very little, as one does with a pram.',
    'need toilet|need loo|need bathroom|have wee|have pee|desperate for wee|where loo|go for wee|really need pee|quick wee|find toilet|find loo|need wee|need to pee really badly|go to loo|need pee|bathroom|need piss|i’m bursting|use toilet|pee in river':
      '“There are thirty-six,” says Mrs Bhowmik. “Not the one in 6C. That’s the *ballast*.”',
    'transformers|building wants to stand up|house has legs|building has legs|transformer|my god robot|building is alive|house is robot|we are robot|our house robot|tell everyone robot|pacific rim|gundam|this is so cool|awesome|wicked|epic|cool|coolest thing ever|giant robot|we’re in robot|best day ever|love robots|this is amazing|megazord|iron giant|howl’s moving castle':
      'You say that it is the best thing that has ever happened to you. A light that has not worked since Monday comes on, and goes pink.',
    'name house|give it name|name robot|call it steve|name building|call it big':
      'You try a name on it. There is a pause; and then a small scratching, high up, as of somebody sewing it into a *coat*.',
    'thank you mrs bhowmik|bless you mrs bhowmik|thanks mrs bhowmik|thank bhowmik|cheers mrs bhowmik':
      '“You may thank me when it has been *tested*,” says Mrs Bhowmik.',
    'shout at river|tell river go away|river go home|tell river stop|swear at river|fuck off river|argue with river|punch river|ask river to leave|bribe river':
      'You tell the river to go home. It turns round once, in a puzzled way, as if it had thought that it *was*.',
    'pack bag|save my playstation|save my xbox|save my books|save my guitar|save my laptop|save my clothes|get my phone charger|save my stuff|get my laptop|grab my passport|my things are wet|my flat is flooded|save my plant|my telly|get my bag':
      'You think of your own kitchen: one pan, one chair, a plant that came with the job. When you look round, somebody is holding the plant.',
    'it’ll be ok|it will be alright|don’t worry|i’ve got this|trust me|we’ll be fine|i’m caretaker|no need to panic|i’ll take care of it|don’t panic|i’ll look after you|stay calm':
      'You say that it will be all right. You have your keys on, and a good deal of it is in the *jingle*.',
    'shake keys|jingle keys|rattle keys|swing keys':
      'You shake them. On all nine floors people look to see whether they locked up.',
    'i’m new|got here on monday|just got here|started on monday|only started monday|first week|new here|only been here three days|my first week':
      '“Then you won’t have got *used* to us,” says Mrs Bhowmik. “The last man always said that it was the boiler.”',
    'take deep breath|rub my eyes|hold my breath|take few deep breaths|breathe in|breathe out|take big breath|deep breath|breathe|count to ten|pull myself together|focus':
      'You breathe in, and out. On the out, every door in the corridor moves, very slightly, on its latch.',
    'my daughter|my son|i have kids|got kids|i’ve got children|my baby|pregnant|kids at home':
      '“Then you’ll know,” says Mrs Bhowmik. “They stand up for the first time, and one is always in the other *room*.”',
    'give mrs bhowmik my coat|blanket round mrs bhowmik|lend mrs bhowmik umbrella|give mrs bhowmik umbrella|give mrs bhowmik scarf|put coat round mrs bhowmik|give old lady coat|give bhowmik umbrella':
      '“I’m *in* a raincoat,” says Mrs Bhowmik. She looks at yours, and at the ceiling, from which it is dripping; and she hangs it, very neatly, over a fuse.',
    'give mrs bhowmik biscuit|give mrs bhowmik chocolate|give mrs bhowmik sandwich|share my food with mrs bhowmik|offer mrs bhowmik sweet|give old lady food|offer bhowmik mint':
      '“Later,” says Mrs Bhowmik. She wraps it in a corner of sheet nineteen, and writes on it what it *weighs*.',
    'light cigarette|smoke|vape|have fag|smoke cigarette|have smoke|light up|roll cigarette':
      'You light one. The whole corridor clears its throat. On the eighth floor a window opens, by itself, and waits.',
    'play cards|play game|i spy|play cards with tuli|rock paper scissors|play chess|thumb war':
      'You say *I spy*. “Something beginning with R,” says the next floor, at once. “We’ve all *seen* it.”',
    'punch wall|kick wall|hit wall|kick door|smash wall|headbutt wall|bang on wall|throw chair':
      'You hit the wall. There is a pause; and then, from the other side, with great tact, somebody turns down a radio.',
    'thumbs up|at your service|at your service ma’am|salute|nod|bow|wink|give thumbs up|curtsy|tip my hat|reporting for duty|aye aye':
      'You do it. Your thirty-seven keys do it a moment later.',
    'make speech|speech about teamwork|big speech|speech about|give speech|motivational speech|inspire everyone|we can do this|teamwork':
      'You say that we can do it if we all pull together. There is a silence. It is the first time that anybody here has said *we*, and not meant the fourth floor.',
    'my cat|my rabbit|my rabbit’s upstairs|my hamster|my pet|my cat is in my flat|save my cat|save my dog|get my cat|look for my cat|my dog is upstairs|my goldfish|rescue my hamster|is there cat|where’s my cat':
      'You call out. Somebody on the seventh floor holds up a cat, over the banisters, to see whether it is yours. Somebody on the eighth holds up a *goat*.',
    'it’s my birthday|birthday today|my birthday|it’s my birthday today':
      '“*Please stand clear*,” announces the lift. It opens its doors on an empty floor, with the light on; and you see that it has done its best with what it had, and that what it had was a *mat*.',
    'have work in morning|late for work|have exam tomorrow|got school tomorrow|work tomorrow|got job interview|school in morning|exam in morning':
      'You say so. There is a general feeling on the stairs that the morning will have to come and *get* you.',
    'give tuli my coat|give tuli jumper|tuli cold|put coat round tuli|wrap tuli in blanket|blanket round tuli|put my jacket on tuli|dry tuli|give girl my coat':
      'You put your coat round Tuli. It comes down to the floor. “I’m a *tent*,” says Tuli, and looks for somewhere to be put up.',
    'give tuli chocolate|give tuli sweets|give tuli biscuit|share crisps with tuli|give tuli snack|give girl sweets|offer tuli sandwich|give tuli food':
      '“I’ll do the *wrapper*,” says Tuli. She licks it flat, folds it twice, and puts it behind a fuse that has been rattling.',
    'high five tuli|piggyback tuli|give tuli piggyback|carry tuli|tuli on my back|fist bump tuli|high five kid|tuli on my shoulders':
      'You crouch, and up she gets, helmet and all. “You’re only a *small* one,” says Tuli to the top of your head. “But you’ll do to practise on.”',
    'high five mrs bhowmik|fist bump mrs bhowmik|shake mrs bhowmik hand|kiss mrs bhowmik|kiss old lady|kiss bhowmik cheek|wipe mrs bhowmik tears|give mrs bhowmik tissue|high five old lady':
      '“I see,” says Mrs Bhowmik. She takes off one glove to do it properly. There is pencil on every finger, and has been since 1978.',
    'hug everyone|group hug|hug them all|hug all tenants|love you all|love you guys|kiss everyone':
      'You open your arms. Nobody comes. Then somebody does; and then you can’t see anything, and it smells of other people’s *laundry*.',
    'turn off electricity|fuse box|switch off power|turn power off|check fuse box|mains switch|turn off gas|cut power':
      'You put a hand to the fuses. They are numbered from one to thirty-six. The thirty-seventh only says *Thinking*.',
    'shout fire|everybody wake up|wake up everybody|scream fire|shout wake up|bang pots|bang pans|fire':
      'You shout it. Upstairs a man shouts back that it is *water*, and that some people want their ears seeing to.',
    'jump up and down|jump for joy|jump on spot|bounce|skip|star jumps':
      'You jump. There’s a small pause, as there is when somebody is learning the steps; and then the whole floor does it *back*.',
    'i’m bored|so bored|bored now|this is boring|boring|it’s boring|get on with it|hurry up|can we hurry up|when does something happen|what a bore|bored to death|twiddle my thumbs':
      'You say that you are bored. All the way up the building doors open, one after another; and a great many people would like to know whether you play *canasta*.',
    'give tuli my gloves|give tuli hat|give tuli scarf|put hat on tuli|put gloves on tuli|scarf round tuli|lend tuli my hat|lend tuli gloves':
      '“I’ll have it on *top*,” says Tuli. There was something under there already, and something under that. It’s how she gets through the winter.',
  },
  scenes: {
    opening: {
      'look in lift|look into lift|open lift|check lift':
        'You look in. There’s nobody. There are nine brass buttons, worn quite flat; and above *9* there’s a tenth, as good as new. It has a small picture on it, of a *foot*.',
      'call fire brigade|ring fire brigade|call for help|phone for help|call emergency':
        '“You are number four hundred and *eleven*,” says the telephone. It asks whether your building is able to come to *them*. Mrs Bhowmik raises one eyebrow.',
      'house has knees|it has knees|building has knees|house is alive|house can walk':
        '“I’d keep your voice *down*,” says Mrs Bhowmik. “It has been asleep for forty-seven years, and it’s lying on the Patels.”',
      'got two knees|i’ve got knees|own two knees|have knees|yes two|i have knees myself':
        'You say that you have two. “That’s the *usual* number,” says Mrs Bhowmik. “I had hoped for experience.”',
      'bad knee|knee is rubbish|left knee is rubbish|my knee is rubbish|bad back|got bad back|my back is bad|grandma had hers replaced|mum had hers replaced|had mine replaced|had hip replacement|grandma had knee|knees are killing me|knees kill|knees ache|knees are knackered|my own knees are shot|arthritis|knee surgery|left one clicks|clicks when it rains|mine click|my knee hurts|knee replacement|broke my knee|hurt my knee|dodgy knee|knees click|torn ligament|my knees are bad|my nan had her knee done|knee operation|had operation|operation on my left one|had operation on my left one|only my own and they’re rubbish|my own and they’re rubbish':
        '“Does it know when it’s going to *rain?*” says Mrs Bhowmik. She looks at your leg with real respect.',
      'i’m nurse|worked in hospital|used to work in hospital|work in hospital|i’m doctor|retired physiotherapist|i’m physiotherapist|i’m surgeon|i’m vet|i’m carpenter|physio|used to be nurse|i’m engineer|mechanic|i’m builder|did first aid course|studied medicine|i fix cars|i know knees|i’m plumber|footballer|played football|play football|used to play rugby|i run marathons|did yoga|expert':
        '“Oh, *good*,” says Mrs Bhowmik. She takes the cap off her pencil. “And what is the largest that you’ve done?”',
      'no knees|no experience with knees|don’t know knees|never worked with knees|don’t do knees|not knee person|nothing to do with knees|not doctor|bins guy|i do bins|just do bins|i fix lightbulbs|change lightbulbs|change light bulbs|fix lights|change bulbs|no idea about knees|no idea what you’re on about|what are you on about|don’t understand|what are you talking about|no clue|caretaker not doctor|i’m just caretaker|only caretaker|never knees|don’t know anything about knees|can’t say i have':
        '“Nor had I,” says Mrs Bhowmik. “I’d done a *chair*.”',
      'bee’s knees|knees up|weak at knees|knee joke|need knee|knees up mother brown|knee-d|kneedy|head shoulders knees':
        '“I’ve heard them *all*,” says Mrs Bhowmik. “I shared an office with nineteen men. There was a month of nothing but bees.”',
      'four in morning|too early|i was asleep|i was sleeping|half asleep|middle of night|woke me up|just woke up|it’s 4am|4am|bit early':
        '“So was *it*,” says Mrs Bhowmik. “Since 1978.”',
      'good morning|morning mrs bhowmik|good evening|good morning mrs bhowmik|morning':
        'You say good morning. On the floor above, out of habit, somebody says it back, and then looks at a clock.',
      'shut front door|close door|close door before more water|close door water|wade to door|try close door|try to close it|push door shut|lock front door|bolt door|block door|barricade door|close front door|sandbag door|towel under door|block water':
        'You wade across, and push the front door shut. The river opens it again. It is quite civil about it. It even holds it for you.',
      'mop|get mop|pick up mop|pick up my mop|fetch mop|mop up water|get bucket|nick bucket|start scooping|mop floor|mop and bucket|start mopping|bail out water|scoop water|sweep water|grab broom|broom|sweep it out|wet floor sign|hoover|get towel':
        'You go for your mop. It comes to meet you, upright, with the bucket behind it.',
      'lift shut up|lift is haunted|haunted lift|lift haunted|ghost in lift|tell lift stop|turn off lift|hit lift|kick lift|switch off lift|unplug lift|shush lift|lift be quiet|lift calm down|tell lift calm down|tell elevator shut it|elevator shut up|fix lift|lift is broken|stop lift|open lift doors and tell it to calm down|tell it to calm down':
        'You tell the lift to be quiet. “*Doors opening*,” it announces, in a much smaller voice, and opens them, in case that was what was wrong.',
      'step into lift|take lift|go up in lift|ride lift|use lift|enter elevator|into lift':
        'You get in. It is so pleased that it forgets to shut its doors. It goes up by about an inch, and then it comes down again, to see whether you *liked* it.',
      'go to basement|go down cellar|peer down into basement|look down there|light on look down|peer down stairs|go check noise|look under floor|check basement|go downstairs|investigate noise|see what bent|look down stairs|what’s down there|torch down stairs|shine torch down|look at thing bending|go look|fetch torch|fetch a torch|get torch|poke my head down stairwell|head down stairwell|look under stairs|under stairs|wade over|look at bend|wade over and look|lean over banister with torch|lean over banister|torch over banister|go down and look':
        'You go down as far as the water. The next step is the wrong shape for a step. It is a good deal more like an *ankle*.',
      'not my job|not in my contract|wasn’t in advert|not in advert|not paid for this|job description|above my pay grade|call plumber|get plumber|call my boss|ring my boss|phone boss|tell my boss|ring landlord|call landlord|call council|not my problem':
        '“*And such other duties*,” says Mrs Bhowmik. She draws a line under *other*, in the air.',
      'carry drawing|hold your drawing|take drawing|let me help with that|i’ll carry drawing|let me carry that|carry that for you|unroll drawing|open drawing|grab drawing|unroll paper|show me drawing|see drawing|let me see drawing|look at drawing':
        'You hold out a hand for the drawing, and are given one end. The other goes up two stairs and round the corner before it has finished being a *foot*.',
      'back to bed|going to bed|back to sleep|this is dream|i’m dreaming|hope dream|weird dream|strangest dream|bad curry|i’m drunk|too much wine last night|must be dreaming|wake up|five more minutes':
        'You go as far as your own door. The bed is there. It is a little further from the wall than it was, and it is turning round.',
      'offer arm|go to bed mrs bhowmik|you should be in bed|at your age|calm down mrs bhowmik|help mrs bhowmik|hand up stairs|give her hand up stairs|hold her arm|careful on stairs|mind step|help lady upstairs|help lady up|before she slips|careful slippery|carry mrs bhowmik|careful old lady|sit down mrs bhowmik':
        'You offer her your arm. She looks at it as one looks at a bracket. “That will do very nicely,” says Mrs Bhowmik, and hangs her handbag on it.',
      'put wellies on|put boots on|take off socks|off my socks|take off my shoes|get my wellies|rubber boots|take off shoes|roll up trousers|waders|feet wet|socks wet|my slippers|shoes wet':
        'You roll up your trousers. “Oh, *well done*,” says a man on the first landing, who has been waiting for somebody to go first.',
      'splash|slip in water|fall into water|slip and fall|fall over|trip|jump in water|swim|paddle in water|dive in|jump in river|wade into river|kick water|touch water|poke water|poke water with my foot|swim out':
        'You get in as far as the shins. Something brown and patient takes one of your shoes, has a look at it, and gives it back.',
      'bins are floating|bins are gone|save bins|catch bins|bins floating away|it’s bin day|take bins out':
        'You look for the bins. They have gone on ahead, all four, in a line, with the recycling in front.',
      'get everyone upstairs|everyone upstairs|move everyone up|everybody upstairs|tell everyone go upstairs|send everyone upstairs':
        'You shout that everybody is to go upstairs. There is a pause, on eight floors. “From *where?*” says somebody.',
      'sandbags|grab sandbags|fetch sandbags|get sandbags|stack sandbags|pile sandbags|find sandbags|put sandbags down|put some sandbags down':
        'The sandbags are in a cupboard marked *In Case of Flood*. It is at the bottom of the cellar stairs. It opens *outwards*.',
      'you’re soaked|you look cold|you’re soaked mrs bhowmik|you’re wet through|you’re dripping|you look wet':
        'You say that she is soaked. “I’ve been under the *ground floor*,” says Mrs Bhowmik, “holding its hand.”',
      'bang on every door|bang on doors|knock on every door|knock on doors|bang on door on way up|hammer on doors':
        'You bang on doors as far as the second floor. “We’ve *got* one,” says somebody, through a letter box.',
      'put mat down|mat for river|doormat|put doormat down|give river mat|mat in front of river|put doormat in front of river|lay out mat':
        'You put down a mat. The river stops at it. It goes round and round on the spot for a little; and then it comes in, a good deal *cleaner*.',
      'wipe your feet|shout wipe your feet|tell river wipe its feet|shout at river wipe your feet|shout wipe your feet at river':
        '“*Wipe your feet!*” you shout. All the way up the house, in the dark, you can hear people *doing* it.',
      'you look wonderful|look wonderful|look wonderful for four in morning|look good for four in morning|you look lovely|you look smart':
        '“I’ve gone to bed in these since 1978,” says Mrs Bhowmik. “One gets used to the *buttons*.”',
      'put it on list|add it to list|on list with lightbulbs|it’s on my list|write it on list|add to my to-do list|put it on list with lightbulbs':
        'You write it down: *Bulb, fourth floor. Bulb, sixth floor. House.* Mrs Bhowmik reads it, over your arm. “I should do that one *first*,” she says.',
      'waited years to tell me|waited seventy one years|waited till now to tell me|could have told me on monday|could have told me sooner|waited to tell me|you waited seventy one years to tell me':
        '“You only came on *Monday*,” says Mrs Bhowmik. “I thought that I’d let you unpack.”',
      'fixed hinge|i once fixed hinge|i’ve fixed hinge': '“Then it’s only a question of *size*,” says Mrs Bhowmik.',
      'i’d like to resign|i resign|i quit my job|i want to resign':
        '“In writing,” says Mrs Bhowmik, “to the Association. They next meet in *March*.”',
      'thank you lift|say thank you to lift|thank lift':
        '“*Doors closing*,” announces the lift. It doesn’t close them. It’s the nearest that it has got to *you’re welcome*.',
      'since when were you expecting|were you expecting this|you were expecting this':
        '“I’ve slept in the earrings since *1978*,” says Mrs Bhowmik.',
      'is everybody out of ground floor|is ground floor empty|anyone on ground floor':
        '“There’s been nobody on it since the last time,” says Mrs Bhowmik. “There’s only the *bicycles*.”',
      'who is lift going up for': '“It isn’t for *anybody*,” says Mrs Bhowmik. “That’s what it would like you to see.”',
      'why’s it got legs|why does house have legs':
        '“It’s by a *river*,” says Mrs Bhowmik. She looks at you with some patience.',
      'what’s bending|what is bending|what bends':
        '“The left *knee*,” says Mrs Bhowmik. “Don’t stare. It hasn’t been asked in years.”',
      'who else knows|who else knows about this': '“The ministry knew,” says Mrs Bhowmik. “It was *abolished*.”',
      'why me|why caretaker not chairman':
        '“You say good morning to the *lift*,” says Mrs Bhowmik. “The Chairman has only ever written to it.”',
      'does house hear that|can house hear':
        'The banister has moved over, by about an inch, to be under your other hand.',
    },
    clause: {
      'you built this|you built this house|you built house|you designed it|you drew it|you made this':
        '“I only did the *joints*,” says Mrs Bhowmik. She has put a hand flat on the wall, as one does on the back of somebody’s coat. “It has always held itself up.”',
      'read clause nineteen|read clause|read lease|read my lease':
        'It’s on page nine, between *Brass Instruments* and *Damp*. After the word *asked* there’s a small star. You look at the foot of the page, for the other star. *It will say please*, it says.',
      'eat bread|take loaf|make toast|eat some bread and butter|slice bread|eat toast|cut bread|bread hungry|make sandwich|eat loaf|have some bread|feed wheel|give wheel bread':
        'You cut a slice. The wheel leans your way by about a spoke, as a dog does at table. You find that you have broken off a corner for it.',
      'turn over medal|look at medal|wear medal|medal on|you earned it|put your medal on|earned that medal|take medal|flip medal|pin medal on her|read medal|you got medal|give her medal|polish medal':
        'You turn the medal face up. *For Services to Seating*, it says. “They didn’t like to put the *rest*,” says Mrs Bhowmik.',
      'never read contract|didn’t read it|nobody reads contracts|never read it|nobody ever reads these things|no one ever reads|nobody reads these|didn’t know i signed|didn’t sign that|never signed|not read small print|never signed anything|didn’t sign anything|no one reads|thought it was about bins|signed it without reading|signed it thought it was about bins':
        '“I did it in the smallest hand that I had,” says Mrs Bhowmik. “I was rather hoping to be *found out*.”',
      'sue|call lawyer|tear up contract|tear page out|rip rent book|solicitor|that’s not legal|can’t make me|contract is void|is this legal|refuse clause':
        'You tear out page four. There is another page four behind it. “I had them bound in *twice*,” says Mrs Bhowmik.',
      'hang tea towel|hang my jacket on it|hang coat on wheel|hang my hat on it|hang scarf on wheel|put towel on it|put tea towel back|cover wheel|hide wheel|put bread bin back|tea towel on wheel|dry my hands|put bread bin in front|hide wheel behind bread bin|hide wheel again|wheel behind bread bin':
        'You hang the tea towel over the wheel. It turns, by just as much as it takes, and the tea towel is on the floor. It has been meaning to do that since 1978.',
      'talk to wheel|hello wheel|pat wheel|stroke wheel|gentle with wheel|sing to wheel|hum to wheel|be gentle|both hands on it|my hands on wheel|put my hands on it|soon big guy|good wheel|film wheel|take photo of wheel|kiss wheel|whisper wheel|tell wheel wait|wait wheel|tell it we’re coming|wheel we’re coming|hand on wheel feel|answer it|answer wheel|we hear you|sorry wheel':
        'You tell the wheel that you are coming. It stops at once. Nobody has ever *answered* it before.',
      'listen to wheels|listen to others|listen kitchens|listen carefully|ear to wheel|hear others|hear them turn|listen':
        'You stand and listen. A long way up, a child says that the towel is going round *again*, and is told to go to sleep.',
      'use spanner|take spanner|grab spanner|borrow spanner|get toolbox|get my tools|fetch tools|spanner wheel|screwdriver|hit wheel with spanner':
        'You take the spanner out of the bread bin. “That’s the one for the *butter*,” says Mrs Bhowmik, and finds you another.',
      'you’re genius|tell her genius|tell her clever|tell her amazing|you are genius mrs bhowmik|well done|you should be famous|famous|good job|you’re clever|should have been paid more|paid more|this is genius|impressive|that’s brilliant|you’re amazing|so clever|amazing work|respect':
        '“It’s only a *joint*,” says Mrs Bhowmik. But she lays a hand on top of the bread bin, as one does on the shoulder of a child who has come first in something.',
      'poor house|feel sorry for house|it’s lonely|that’s sad|poor thing|poor thing has been sitting for years|sitting for years|must be tired|poor building|it must be lonely|it’s been waiting|that’s so sad|waited so long':
        '“It was told to *sit*,” says Mrs Bhowmik. “Nobody thought to tell it how long.”',
      'nice kitchen|lovely flat|nice place|nice flat|love your kitchen|tidy kitchen|lovely home|cosy':
        '“It’s a *socket*,” says Mrs Bhowmik. “I had it tiled.”',
      'open window|look out window|look outside|peep out of window|peek out window|lean out window|stick head out window|see how high water':
        'You look out. There is a street lamp that was level with the sill when you came in. You could now put a cup on it.',
      'turn mine|my wheel|go to my kitchen|i’ll do mine|run to my wheel|turn my own|i have one too|just like it in my kitchen|do mine too|i want to do mine|do mine|my knees are same|same here|got one in my kitchen|mine does that':
        '“Not before the others,” says Mrs Bhowmik. “That would only be a *limp*.”',
      'jam wheel|finger through spokes|finger in spokes|finger in wheel|stop wheel|hold wheel still|break wheel|kick wheel|tie wheel|hold it still|smash wheel|make it stop':
        'You take hold of the rim, to keep it still. It lets you. It is like being allowed to win at something by a horse.',
      'sit down on floor|sit on kitchen floor|sit at table|take seat|lean on counter|sit on worktop|sit on counter':
        'You sit down. The floor comes up to meet you, rather; and then it stays where it is, very politely, under *all* of you.',
      'thought it was for gas|thought that was for gas|thought it was gas|thought it was heating|thought it was stopcock|thought it was for water|thought it was for boiler':
        '“So I’m told,” says Mrs Bhowmik. “I’ve had it explained to me, in this kitchen, by *nine* different men.”',
      'mine is rusty|mine’s rusty|mine’s been rusty for years|never oiled mine|mine is stiff|didn’t oil mine|mine’s stuck':
        '“So *that’s* why it never looks round,” says Mrs Bhowmik. She has got the oil can out of her handbag before you have finished being sorry.',
      'read me other eighteen|other eighteen|read other clauses|read other eighteen|read whole contract|read rest of lease|read lease':
        '“*One*,” reads Mrs Bhowmik. “*No Hens above the Fourth Floor.*” She turns over. “It’s all hens,” she says, “until one gets to the *walking*.”',
      'check cupboards|look in her cupboards|open cupboards|search kitchen|look in drawers|check her cupboards|check her cupboards for secret stuff|snoop':
        'You open a cupboard. There is a slide rule, and a tin of mustard; and behind the mustard there is a very small house, made of cardboard. You put a finger on its roof. It *curtsies*.',
      'thirty-six flats|there’s thirty six flats|thirty five there’s thirty six|you mean thirty six|that’s thirty six not thirty five':
        '“Thirty-five, and *this* one,” says Mrs Bhowmik. “I’m an architect. One never counts the room that one’s standing in.”',
      'kept it behind bread bin|hid robot behind bread bin|hid it behind bread bin|you hid robot|you kept robot behind bread bin|robot behind bread bin':
        '“I’d tried it behind the *toaster*,” says Mrs Bhowmik. “It made the whole house jump.”',
      'don’t have to do it alone|you’re not alone|not alone|not on your own|don’t have to do this alone|don’t have to do it on your own':
        'Mrs Bhowmik turns her back on you, and fills the kettle. She goes on filling it. It has been full for some time.',
      'knock on pipe|tap on pipe|bang on pipe|morse on pipe|tap pipe|knock on pipe in morse code|knock on pipes':
        'You give the pipe a few. They go off round the building, and come back with a good many more. “You’ve told the seventh floor that it’s their turn for the *bath*,” says Mrs Bhowmik.',
      'spin it like game show|spin wheel like game show|wheel of fortune|big money|game show|spin it like dj':
        'You give it a flick. It ticks round past the fridge, and past the window, and comes to rest at the bread bin. You seem to have won the *spanner*.',
      'i’m here now|i’m with you|count on me|you can count on me|i’m on your side|i’m in|let’s do it':
        '“That’s very good of you,” says Mrs Bhowmik. She writes it down, at the edge of the drawing, next to *Neck*. It has been pencilled in, and rubbed out, a good many times.',
      'your knees have gone|my knees have gone|my knees gave way':
        '“That’s three *pairs*, tonight,” says Mrs Bhowmik, and gets you a chair.',
      'oil wheel|oil her wheel|fetch oil|get oil':
        'You oil it. There’s a sound like somebody getting into a bath. It comes from the *fourth* floor, too.',
      'cut her slice|slice of bread|make her toast':
        'She eats it standing up, in eight exact bites. “I’d forgotten that one did *that*,” says Mrs Bhowmik.',
    },
    meeting: {
      'you found something|you’ve found something|you found eyes|you know something':
        '“They *blinked*,” says Tuli. She pulls you down by the collar, and shows you, on her own face, how slowly. She has told nobody. She’s been feeding them *window cleaner*.',
      'read agenda|look at agenda|take agenda':
        '*1: Bicycles. 2: That We Are A Robot. 3: Gutters.* Under *Any Other Business* somebody has written the same thing every year since 1994, in a small exact hand, and it’s been *crossed out*.',
      'count people|count tenants|count heads|count everyone':
        'A hundred and thirty-nine, and a parrot. You go over it again. It’s one short. There’s a gap, in the third row, which people have left without thinking, about as wide as a *river pilot*.',
      'hold vote|take vote|call vote|put it to vote|vote':
        'Every hand goes up. It’s very moving. “*Against*,” says the Chairman, “what?” It comes out that they had thought that it was the *bicycles*.',
      'second motion|i second that|all in favour|raise my hand|hand up if you want to live|who wants to live|put your hand up|put my hand up|propose motion|point of order|i vote|objection|i object|seconded|wave my hand|vote yes|second item two|i second item two':
        'You put up your hand. The Chairman looks at the stair to the left of it, and at the stair to the right. “*Tenants* only,” says the Chairman.',
      'ring bell|bang on banister|get their attention|take bell|steal bell|grab his bell|snatch bell|ring his bell':
        'You get hold of the bell, and ring it. A hundred and forty people sit down. The Chairman looks at you as at somebody who has picked up his *baby*.',
      'throw bikes in river|got three bikes|i have bike too|throw bicycles out|push bikes out|bikes float away|bikes are floating|bikes are gone|ride bicycle|get on bike|bikes floated off|sell bicycles|sell all bikes|throw away bikes|give bikes away|bicycles are underwater|get rid of bikes|bikes are wet|let bikes go':
        'You point out that two of the bicycles have just left by the front door. “Then there are *nine*,” says the Chairman. He looks ten years younger. “They were *mine*,” says a man at the back.',
      'hand out biscuits|offer round my crisps|offer crisps|pass crisps|share food|share my crisps|share crisps|offer biscuits|give everyone tea|pass round tea|give people blankets|hand out blankets|pass biscuits|hand out towels|give out snacks|biscuits for everyone|pass round sweets':
        'You start your biscuits off along the bottom stair. They come back from the ninth floor with two more in the packet than there were, and a fig.',
      'tuli is right|clap for tuli|cheer for tuli|she’s right|listen to tuli|let girl speak|take tuli side|give tuli my vote|on tuli side|side with tuli|pick tuli up|lift kid up|hold tuli up|tuli on my shoulders|stand up for tuli|back tuli up|agree with tuli|girl is right|kid’s right|lift tuli up|listen to girl|let tuli speak':
        'You say that the girl is right. “*Thank* you,” says Tuli. She takes off the helmet, to be heard; finds that she has nothing else ready; and puts it back on.',
      'carry grandmother|carry toddler|carry baby|carry child up|carry kids up steps|hold baby|help kids up stairs|help grandmother|help old people|carry old lady up|help people up|move people up|help old lady in curlers|old lady|pass babies upstairs|babies first|kids first|women and children first|children upstairs first|old people first|help old man|carry grandma|help elderly|give old woman my hand|carry old woman|help them upstairs|who has small kids|small kids come up first|small kids first|carry old lady from bottom step|old lady from bottom step up':
        'You pick up somebody’s grandmother, and carry her up a stair. She does not come down again. She goes on up, overhead, from hand to hand, and waves.',
      'nice pyjamas|love gown|silk gown|compliment pyjamas|cool dressing gown|like your pyjamas|love cranes|nice dressing gown|love your pyjamas':
        'You tell the man from the seventh floor that you like his cranes. He turns round, so that you can see the back. There is a *lake*.',
      'my tooth hurts|toothache|look at my teeth|wisdom tooth|my tooth|look at my tooth while you’re at it|need dentist|hate dentists|my teeth|open wide|dentist joke|check my teeth|check my molars|check my tooth|molars|brush my teeth|need filling':
        '“*Wider*,” says the Chairman, before he can stop himself. He has the torch in his hand, after all. “Lower left six. *Item one.*”',
      'point at water|water’s coming up|tell them water’s coming up|chairman he’s sitting in river|sitting in river|wet slippers|point at his slippers|his slippers|feet are wet chairman|chairman your feet are wet|shine it at water|torch at water|shine torch at water|your feet are wet|water at your feet|water reached your feet|you’re standing in water|look at water|water is rising|river is behind you|look behind you|look down chairman|water on stairs|flood|your slippers are floating|slippers are floating':
        'You point at the water. Everybody turns and looks at it. “That will come under *Any Other Business*,” says the Chairman.',
      'clap|clap slowly|clap sarcastically|applaud|cheer|boo|heckle|slow clap|clap loudly|boo chairman':
        'You clap. Two whole floors join in. It turns out that they are for *opposite* things.',
      'yawn|wait for my turn|sit on stairs|wait my turn|so boring|yawn loudly|big yawn|stifle yawn|i’m bored|this is boring|boring meeting|fall asleep|roll my eyes|sigh|hate meetings|check my phone|facepalm|head in hands':
        'You yawn. It goes up the stairs a row at a time, and gets as far as the Chairman, who has it *minuted*.',
      'take minutes|write minutes|write it down|take notes|write this down|be secretary':
        'You offer to take the minutes. There is a gasp. The woman who takes the minutes has her own *cushion*.',
      'be nice to chairman|bribe dentist|bribe chairman|offer chairman biscuit|give him biscuit|pat chairman|chairman calm down|you’re doing great chairman|thank chairman|good job chairman|hug chairman|poor chairman|can’t be easy|hug dentist|shake his hand|flatter chairman':
        'You tell the Chairman that it can’t be easy. He lowers the bell. “I’ve only got the *ferns*,” says the Chairman. “They’re no company in a crisis.”',
      'push chairman|hit chairman|punch dentist|push him in river|slap chairman|throw chairman in|kick chairman down stairs|splash chairman|splash dentist|grab chairman|shove him in water|tie up chairman|kick chairman|throw dentist|overthrow chairman|vote for tuli as chairman|tuli for chairman|make tuli chairman|vote chairman out|elect tuli|new chairman|i’m chairman now':
        'You take the Chairman by the cord of his dressing gown. “For *that*,” says the Chairman, quite calmly, “you need two thirds.” Hands begin to go up.',
      'stand on banister|everyone sit down|get on chair and shout|get on chair|stand on chair|climb on chair|tell everyone sit down|everyone please listen|everybody calm down|listen to mrs bhowmik|everybody listen|can i say something|everyone hold hands|hold hands':
        'You put it to them all, very clearly. Everybody turns to whoever is next to them, to see whether they are going to do it *first*.',
      'in favour of not drowning|hands up if you don’t want to drown|favour of not drowning|hands up who doesn’t want to drown|all in favour of not drowning hands up|vote for not drowning':
        'Hands go up, all the way to the ninth floor. “*Against?*” says the Chairman, who is a fair man. It is the gentleman from 2C. He has climbed two stairs, so as to be against it from somewhere dry.',
      'take torch|take torch off him|steal torch|grab torch|take dentist’s torch|steal torch off dentist|snatch torch|take his torch':
        'You get the torch away from him. You have it the wrong way round. There is a long “*Ah!*”, from nine floors. Nobody had ever had a proper look at the *caretaker*.',
      'give chairman blanket|blanket for chairman|you’re shaking|blanket round chairman|wrap chairman in blanket|you’re shaking sir':
        'You put a blanket round the Chairman. He thanks you. Then he thanks you through the *chair*, which is him, and thanks you back.',
      'item three drowning|item three|next item drowning|any other business drowning|item three is drowning':
        '“Item three is the *gutters*,” says the Chairman. He looks over the banister. “I suppose that we may as well take them together.”',
      'river wait outside|ask river to wait outside|river be asked to wait outside|move that river waits outside|move that river be asked to wait outside|river should wait outside':
        'It is put to the vote, and lost by two. The fourth floor had thought that it was about the *fourth floor*. The river abstains.',
      'pass minutes down|float minutes away|throw minutes in river|let minutes float off|drop minutes|throw minutes|minutes in river':
        'The minutes go down from hand to hand, and out at the front door, all forty-seven years of them. “Matters *arising*,” says the Chairman, in a broken voice.',
      'hi welcome|welcome new people|never been to meeting before|first meeting|welcome everybody|my first meeting|who has never been to meeting':
        'Nine hands go up. One of them belongs to a man who has lived here since 1983. He had thought that the noise was the *pipes*.',
      'declare every item passed|all items passed|motion carried|meeting closed|meeting adjourned|everything passed|i declare meeting over|declare everything passed':
        'The Chairman looks at his agenda. It is all *ticks*. He turns it over. He has the face of a man who has got up in the morning, as usual, and found that there were no stairs.',
      'use bicycles|bicycles to turn wheels|pedal power|use bikes to turn wheels|chain bicycles to wheels|connect bikes':
        'A silence falls. Eleven cyclists look at you, and then at the bicycles; and one can see it go from face to face, like a hat, that somebody has at last found out what they were *for*.',
      'give slippers|give my slippers to lady|slippers to lady':
        'You give her your slippers. She thanks you, and looks at her own, which are going past the letter boxes, side by side, as though they had somewhere to *be*.',
    },
    pilot: {
      'take second cup|hold cup for him|pick up second cup|use her cup|move cup|drink from second cup|take other cup|pick up cup|wash cup|use other cup|drink from her cup|touch cup':
        'You pick up the second cup. He does not say anything. You find that you have put it back exactly on its ring.',
      'force wheel|push him away|pull him off|shove him off|push him off wheel|off wheel|drag him off wheel|turn wheel anyway|grab wheel|push past him|shove him aside|pull him up|fight him|drag him away|reach past him|turn it myself|get out of way|try wheel myself|try wheel gently':
        'You get a hand past his shoulder, and pull. You might as well pull a quay. “That isn’t *me*,” says Mr Daulat. “It’s waiting to be told.”',
      'touch scar|look at his hands|kiss his hands|rub his hands|touch line|look at scar|cream on hands|examine his palms|touch his palms|take his hands in mine|both his hands|look at his palms|see your hands|let me see your hands|show me your hands':
        'You run a thumb along the white line, to where his hand ends. On the rim behind him, at the same height, there is a line in the *paint*.',
      'tell me about her|like to have met her|i’d like to have met her|wish i’d met her|take photo of his wife|photo of his wife|look at photo of his wife|look at photo of meena|photo of her|picture of meena|see photo of her|tell me more about her|tell me about meena|she sounds lovely|she was lucky|wish i had met her|sounds amazing|she sounds nice|talk about meena|talk about your wife|she was lucky to have you|bet she was lovely|she sounds wonderful|she sounds great':
        '“She cheated at *cards*,” says Mr Daulat, at once. It is as if somebody had opened a shutter. “She cheated so that I’d win.”',
      'go into next room|look in bedroom|sit on bed|lie on bed|go in bedroom|step into bedroom|walk to her room|go to her room|see her room|look in her room|go next door':
        'You go as far as the door of the next room. You find that you have taken off your shoes.',
      'wave at ferry|wave to ferry|shout at ferry|signal ferry|wave out window|torch at ferry|flash torch at ferry|call ferry':
        'You lift a hand at the window. A long way out, something gives one short toot. Mr Daulat shuts his eyes. “*Late*,” he says.',
      'i lost my wife|my husband died|i know how it feels|my mum died|my dad died|i lost someone|talk about my own grandad|my own grandad|my mum was in hospital|mum in hospital|dad was in hospital|lost my brother|lost my sister|lost my best friend|lost my son|lost my daughter|i lost my brother last year|my gran died|my gran went like that|i lost my dad|i lost my mum|my wife died|my grandad died|know what it’s like|held my dad’s hand':
        '“At night?” says Mr Daulat. You tell him. He pours you your tea, right up to the brim, as one does for somebody who has been standing a long time on a quay.',
      'cry|wipe away tear|wipe my eyes|wipe tear|tear eye|i’m crying|tears|that’s so sad|that is sad|start crying|sob|oh no that’s sad|breaks my heart|heartbreaking|tearing up|i’m going to cry':
        'You wipe your eyes on your sleeve. There is a folded handkerchief on the table, and he moves it across to you with one finger. It has been ironed this week.',
      'it was only furniture|nobody drowned|no one died|only lost furniture|furniture can be replaced|they survived|nobody died|only things|families are fine':
        '“It was *good* furniture,” says Mr Daulat. “I’d know any of it again.”',
      'you’re selfish|how could you|you let them drown|that was wrong|people lost everything|shame on you|eight families lost homes|blame him|that was selfish|you should be ashamed|you could have killed people|you put everyone at risk|angry at him':
        '“Yes,” says Mr Daulat. He looks up at you with something very like relief. “Go *on*. Nobody has ever got past the good morning.”',
      'we need you|shout at him to move|move over|one last time|come on mate one last time|she would want you to let go|she’d want you to|meena would want this|she’d be proud|meena would be proud|meena’d be proud|she would be proud of you|do it for her|do it for meena|let go now|she’d want you to turn it|please turn wheel|everyone needs you|please mr daulat|please help us|need your knee|get up|stand up|house is waiting|they’re waiting|we’ll drown without you|please let it turn|let go of wheel|people will die':
        '“I know,” says Mr Daulat. “I can feel them all *leaning*.” He has not got up. But his laces are tied, you see, and in a knot that is meant to hold.',
      'move mat|save photo|put things up high|lift things up|roll up mat|move shoes|save her things|save his things|put mat on chair|pack his things|put photo somewhere safe|rescue photograph|clear up|tidy up':
        'You lift the mat on to a chair, and after it the shoes from beside the door. There are two pairs. He watches you do the small ones, and breathes out.',
      'thank you for telling me|thanks for telling me|glad you told me|won’t tell anyone|your secret is safe|keep your secret|won’t tell|promise not to tell|thanks for sharing':
        '“It was never a *secret*,” says Mr Daulat. “It was only that nobody asked.”',
      'nice coat|nice suit|why good coat|dressed up|like your coat|smart coat|you look smart':
        '“She’d not have had me do it in the *cardigan*,” says Mr Daulat.',
      'offer him biscuit|give him food|offer him sandwich|give him chocolate|bring him something to eat|make him eat':
        'You find him something to eat. He thanks you, and puts half of it by, on the other side of the table. He has not noticed that he does that.',
      'can’t imagine how hard|sorry about your wife|sorry about his wife|sorry for your loss|can’t imagine|can’t imagine what that was like|did it for her|saw ferries because of you|because of you she saw ferries|you did it for her|did it for love|must have been so hard|must have been awful|that must have been awful|must have been terrible|that’s awful|how awful|that must have been hard|held it for love|out of love|you were brave|that’s real love|five hours is long time|so strong of you':
        '“It was *Tuesday*,” says Mr Daulat. He says it as if people ought to be told that it can be.',
      'kneel in front of him|crouch down|get down on floor|look him in eye|kneel beside him':
        'You get down, until your eyes are where his are. From here you can see what he has been looking at. Under the table, in red wax crayon, somebody has written *STARBOARD*.',
      'kiss his forehead|kiss his cheek|arm around his shoulders|put my arm around him|head on his shoulder|lean on him|he needs hug|needs hug|pat his back|pat his knee|hand on his knee':
        'You lean over, and do it. He smells of lamp oil, and starch, and river. After a little he gives your sleeve two small pats, as one does to a boat that has come *alongside*.',
      'did nothing wrong|you did nothing wrong|nobody blames him|nobody blames you|no one blames you|good husband|you’re good man|good person|you are good man|you were good husband|don’t be hard on yourself|hard on yourself|nothing to be ashamed of':
        '“There’s a difference,” says Mr Daulat, “between *nothing wrong* and *nothing*.” He moves the sugar towards you.',
      'leave him alone|close door quietly|go out quietly|give him time|give him minute|take your time|no rush|no pressure':
        'You get as far as the mat. “You needn’t go,” says Mr Daulat. “It’s only that I’m out of *practice*.”',
      'punch him|hit him|slap him|kick him|threaten him|shake him|point knife at him|hit daulat':
        'You have your hand up. He looks at it, with interest, as one looks at a signal that has gone out of use. You put it down again.',
      'help him turn it|i’ll help you turn it|turn it together|honoured to help|i’ll hold it with you|we do it together|do it together four hands|four hands':
        '“There’s room for *two*,” says Mr Daulat. He looks at the rim. “I never thought of that. I only ever looked at the one side.”',
      'put blanket round him|give him coat|coat round him|blanket over his shoulders|put my coat on him|wrap him in blanket|bring him blanket|give him blanket|blanket|blanket round his shoulders|give him my jumper':
        'You put it round his shoulders. He moves over by an inch or two, so that it will go round the other *side* as well.',
      'give him tissue|offer him tissue|wipe his tears|pass him handkerchief|dry his eyes|wipe his face|give him hanky':
        'You hold out a tissue. He has a handkerchief. He has two. He gives you the other one, so that nobody need be the only person *using* it.',
      'offer to hold it|i’ll hold it|let me hold wheel|i can hold it|i’ll take turn|take over from him|hold it for him':
        'He takes hold of your hands, and turns them over, and has a good look. “You’d want *gloves*,” says Mr Daulat.',
      'there’s kids upstairs|kids upstairs|children upstairs|there are children upstairs|children in house|think of children|kids in house':
        '“Nine,” says Mr Daulat. “I know them by their *feet*. There’s one who only uses the left.”',
      'put kettle on|make him tea|make tea|make him cup of tea|boil kettle|put kettle|brew tea|make us tea':
        'You put the kettle on. There are two cups out already, so you find yourself another. Mr Daulat looks at the three of them for some time. It is a long while since there was an *odd* one.',
      'pour tea into other cup|fill second cup|tea in other cup|pour her tea|pour tea for meena|pour tea in second cup|fill her cup':
        'You pour some out for the other cup. Neither of you says anything. But he moves the handle round, a little further to the left, to where somebody would *reach* for it.',
      'broom handle|tie broom to wheel|use broom handle|lever|use stick to turn wheel|tie broom handle to wheel|use broom':
        'You tie the broom handle on. He watches you. He undoes it, and ties it on *properly*. Then he sees what he is doing, and goes and sits down again.',
      'dodgy hip|let them think it|let them blame her|she’s got dodgy hip|she doesn’t mind|bad hip anyway|her hip’s bad anyway':
        '“It’s a *beautiful* hip!” says Mr Daulat. It comes out so loud that they both look round, he and the wheel.',
      'can’t turn it without you|can’t do it without you|your knee your rules|not without you|can’t do this without you|won’t go without you':
        '“It was never *mine*,” says Mr Daulat. “I only live in it.” All the same, he has laid one palm on the floor, as one does to find out how much there is underneath.',
      'eleven years on kitchen floor|eleven years on floor|for heaven’s sake|oh for heavens sake|still sitting there|eleven years sitting here':
        '“I get up for the *door*,” says Mr Daulat. “It’s only that nobody had knocked.”',
      'wrap his hands|wrap his hands in tea towel|bandage his hands|tea towel round his hands|bandage hands|wrap hands':
        'You take down the tea towel, and do the one hand, and then the other. He holds them up, and looks at the two of them. “Now I can’t get at my *tea*,” says Mr Daulat. It is very nearly a joke.',
      'look for ferries|look out for ferries|watch ferries|look out of window for ferries|see ferries|look at ferries|look at ferry':
        'You look out. There is only the one running. It has got all its lamps lit. It goes by quite slowly; and as it comes level with this window, somebody on the bridge takes off his *cap*.',
      'picked stubborn one|you’re stubborn|stubborn|meena picked stubborn one|stubborn man|stubborn old man|you’re so stubborn':
        '“She said that it was like being married to a *bollard*,” says Mr Daulat. “She said that at least one always knew where to tie up.”',
    },
    pipe: {
      'look in sink|look into sink|look down plughole|peer into sink':
        'There’s a tea leaf, and a plughole. A long way up the plughole there’s a small round light, and in the light, quite distinctly, a gold *earring*.',
      'hug daulat|give him tissue|pass him tissue|give him thumbs up|thumbs up to him|hanky|hug him|squeeze his hand|hold hands|come on hold hands|hold his hand|take his hand|high five rafiq|high five daulat|high five him|shake his hand|pat him on back|hand on shoulder|arm round him|well done mr daulat|proud of you|pat his shoulder|hand on his back|squeeze his shoulder|hug mr daulat|good man':
        'You put a hand between his shoulders. It goes up and down a good deal, for a man who is only standing at a *sink*.',
      'take spoon|knock on pipe|bang pipe|tap pipe|hit pipe|play pipe|bang spoon|knock back|knock twice|knock three times|grab spoon|morse code':
        'You take the spoon, and give the pipe two. “That’s *man overboard*,” says the pipe. “Kindly give it back to him.”',
      'speak into pipe|hello pipe|wave at pipe|kiss pipe|give pipe kiss|shout up pipe|talk into pipe|hello mrs bhowmik|hi mrs bhowmik|it’s me|say hi to her|say hello bhowmik|say hi|talk to pipe':
        '“Good morning, caretaker,” says the pipe. “You’re standing on his *foot*.” You look. You are.',
      'go upstairs|bring her down|go up see her|take him upstairs|knock on her door|go talk in person|get mrs bhowmik|meet face to face|run upstairs':
        '“Not with my hair like *this*,” says the pipe, before he can answer.',
      'he’s crying|tell her he’s crying|he’s smiling|he’s grinning|grinning like idiot|tell him she likes him|tell her he’s smiling|he’s blushing|he likes you mrs bhowmik|tell her he likes her|he misses you|he’s nodding|tell her he’s nodding':
        'You tell her. “I can *hear* that,” says the pipe. “It’s a very thin pipe.”',
      'leave them alone|leave them to talk|give them privacy|step out|hands over my ears|fingers in my ears|cover my ears|give them moment|look out window|step back|tiptoe out|pretend not to listen|wait outside|don’t interrupt|look away':
        'You go and look out of the window. Behind you they tell one another, in full, about eleven years of *weather*.',
      'you should marry|ask her out|tell her how you feel|tell him how you feel|go on date|they’re in love|get room|aww|so cute|so sweet|so sweet together|they’re so sweet together|that’s adorable|invite her for tea|they should kiss|just kiss already|kiss already|invite her for dinner|tell him invite her|just get married|better than netflix|this is better than tv|get popcorn|marry her|kiss her|you love her|ask her to dinner|that’s romantic|adorable|cute|get married already|you fish she draws get married already':
        'You say so. From thirty-four kitchens, down thirty-four pipes, there comes a long, low “*Ooh*”.',
      'hello everyone|shout at neighbours|tell neighbours stop listening|stop listening|we can all hear you|know you’re listening|nosy|nosy neighbours|mind your own business|hello neighbours|are you all listening':
        '“There’s nobody *here*,” says the pipe, in nine or ten voices.',
      'roll up sleeves|get ready|help them turn|good luck|whisper good luck|wish them luck|grip wheel next to him|hold wheel with him|grip wheel|hands on wheel|grab wheel and heave|spit on hands|i’m ready|ready|ready when you are|let’s do this|crack my knuckles|brace myself|brace|stretch|take off my coat|help him with wheel|help with wheel|help turn wheel|stand by wheel':
        'You roll up your sleeves. Over your head, and under your feet, you can hear a good many other people do the same. One of them is taking off her *rings*.',
      'one two three|i’ll count|start counting|count down|count for them|count to three|countdown':
        '“One,” you say. “*She* does that,” says Mr Daulat. He has gone rather pink.',
      'you’re kind mrs bhowmik|that was kind|good of you|you’re good person|kind of her|you covered for him|she’s kind|you are so kind|you’re angel':
        '“It was a matter of *tolerances*,” says the pipe. There is a noise as of a small, exact nose being blown.',
      'cook fish|eat fish|like fish|bring fish|did you eat fish|send her fish|more fish|give her fish':
        '“I fried it,” says the pipe. “With mustard. I used to open a window, so that the *cat* should know that it was appreciated.”',
      'cry|blow my nose|i’m crying|cry at pipe|i’m crying now|wiping away tears|tears|sniff|sob|wipe my eyes|start crying':
        'You sniff. It goes up the pipe. “*Handkerchiefs*,” says the pipe, and you hear thirty-five drawers.',
      'clap|applaud|cheer|whoop|clap hands|quietly cheer|fist pump|do little dance':
        'You clap. Above and below you it is taken up, very softly, by people with *tea towels* in their hands.',
      'ear on pipe|put ear pipe|listen at pipe|lean in closer|listen in|eavesdrop':
        'You lean in. Between his sink and hers, somebody on the fourth floor is telling somebody on the fifth what was just *said*.',
      'clean shirt|put on clean shirt|comb his hair|fix his hair|straighten his tie|fix his collar|brush his coat|tidy him up|comb your hair':
        'You put his collar straight. He holds up his chin for it. “She can’t *see* me,” says Mr Daulat. “I can hear you being tidied,” says the pipe.',
      'hug mrs bhowmik|cuddle bhowmik|hug old lady|kiss mrs bhowmik|give mrs bhowmik coat|give mrs bhowmik biscuit|high five mrs bhowmik|nice earrings|shake mrs bhowmik hand|give mrs bhowmik tissue|hug shirin':
        '“I’m two floors *up*,” says the pipe. “Give it to him. I’ll have it off him later.”',
      'say sorry|go on say sorry|say sorry to her|apologise to her|tell her sorry|apologise mr daulat|tell her thank you|say thank you to her|thank her|say thank you to her mr daulat':
        '“He *has*,” says the pipe. “Every Friday. It was generally mackerel.”',
      'go up for tea|all go up for tea|tea together|come up for tea|make them tea|let’s have tea|invite him for tea|ask her down for cup|ask her down for cup after|ask her for cup':
        '“There’ll be a cup,” says the pipe. There’s a pause. “There has generally been a *cup*.”',
      'one|shout one': '“One,” you say. “*One*,” says the pipe, a little sharply. It had been just about to.',
      'two|shout two|say two':
        '“Two,” you say. All the way up the house there is the sound of a hundred and forty people holding their *breath*.',
      'wipe his face|wipe his tears|dry his face|wipe his face with tea towel|dry his eyes|clean his face':
        'You do his face with the tea towel. It is the one off the wheel. It leaves him with a broad red stripe, like a lifeboat. “What are you *doing* to him?” says the pipe.',
      'tell her yes|say yes louder|say it louder|louder|tell her yes louder|speak up|speak up mr daulat':
        '“*YES!*” says Mr Daulat. It goes up all nine floors. In thirty-four kitchens people say “*Yes*” to whoever is there, and then ask what it was.',
      'hand him spoon|give him spoon|pass him spoon|give spoon back|hand him spoon again|give him spoon back':
        'You hand him the spoon. He breathes on it, and does it up on his sleeve, as one does before one *calls* on anybody.',
      'shout into sink|we’re drowning down here|tell her we’re drowning|we’re drowning|shout into sink that we’re drowning|water’s coming in':
        '“Then stand on the *draining board*,” says the pipe. “I allowed for it. It takes two.”',
      'gold plated|frame spoon|get spoon gold plated|keep spoon|spoon in museum|put spoon in museum|frame that spoon':
        '“It’s *tin*,” says Mr Daulat. But he puts it away in his top pocket, with the bowl showing, as other men do with a medal.',
      'dance with him|straighten his back|stand next to him|stand beside him|stand with him|keep him company':
        'You go and stand next to him at the sink. He moves up. There is a place on the lino there that has hardly been *walked* on.',
      'he’s crying mrs bhowmik':
        '“I should *hope* so,” says the pipe. There’s a small sound, like a gold earring against a sink.',
      'marry this pipe|you two should marry':
        'Mr Daulat drops the spoon. “What did he say?” says the pipe. “He hasn’t said *anything* yet,” says Mr Daulat.',
      'give him towel|hand him towel|towel for mr daulat':
        'He takes the towel. It’s the one off the wheel. He folds it in four, and puts it on the chair by the *window*.',
    },
    standing: {
      'wave at people|wave to low town|wave back|wave at candles|signal them|wave|wave hello|wave my arms|wave to them|wave at kids on roofs|wave to kids|wave my torch|flash my torch':
        'You wave. It takes the house a moment. Then, below you, to the left and to the right, two rows of balconies go up and down.',
      'hold tuli hand|hold tuli|tie tuli|take tuli hand|careful tuli|get away from edge|pull tuli back|grab tuli|tuli come back|hold tight tuli|don’t fall tuli':
        'You take hold of Tuli by the back of her jumper. She is leaning out over nine floors of rain. “It’s got *toes*,” says Tuli.',
      'king of the world|i’m king of world|scream king|whoop|cheer|woohoo|we did it|we’re up|we’re really up|holy shit|omg|bloody hell|fuck yeah|hell yeah|it’s alive|hooray|scream with joy|fist pump|we’re standing|high five tuli|high five|yay':
        'You shout. The hills send it back. Then thirty-six kitchens do, through thirty-six windows, and theirs has *saucepans* in it.',
      'look down|lean over edge|look over edge|going to be sick|vomit|peer over edge|scared of heights|too high|afraid of heights|feel sick|feel dizzy|i feel dizzy|dizzy|vertigo|hold on to chimney|grab chimney|hold chimney|chimney pot|to chimney pot|on to chimney pot|grab onto something|don’t like heights|don’t look down|hate heights|so high up':
        'You look down. There is a great deal of it. Something touches you behind the knees, and it is a plastic chair.',
      'take step|small step|first step|practise walking|make it dance|make house wave|make house dance|wave house arm|kick something|lift leg|lift one foot|one foot carefully|lift foot|one leg|make it jump|make it punch|stomp|try walking|do kick|move leg|wiggle toes|lean left|lean':
        'You lean a little, to see. So does everything. On the fourth floor a dresser goes over like an *argument*. “Rather less than that,” says the speaking tube.',
      'talk into speaking tube|shout in tube|hello everybody|this is your captain|captain speaking|hello passengers|tell everyone to hang on|hang on everyone|caretaker speaking|speak in tube|make announcement|tell everyone brace|everybody brace|brace everyone|tell everyone to hold on|hold tight everyone':
        '“This is your caretaker speaking,” you say. There is a pause, and then applause, and then somebody on the sixth floor has a question about the *bins*.',
      'let tuli drive|tuli drive|tuli say left|let tuli steer|you choose tuli|let tuli decide|give tuli tube|tuli decide|ask tuli which way|tuli which way|hand tuli speaking tube|let kid drive|tuli what do you think':
        'You hold out the speaking tube. Tuli takes it in both hands. “*Um*,” says Tuli. It goes out to a hundred and forty people.',
      'thank house|tell lift we did it|tell house it did great|tell house well done|you did great house|thank you house|good house|good robot|pat chimney|kiss chimney|hug chimney|proud of you house|clever house|good boy|good girl|pat roof|well done':
        'You pat the nearest chimney. It lets out one small round puff of soot, and holds itself very straight.',
      'cry|i’m crying|happy tears|this is beautiful|beautiful|what view|look at view|look at that view|it’s so beautiful|emotional|tears|amazing view|wow':
        '“It’s the *height*,” says Tuli kindly. “I was like that, the first time that I got up here. I was four.”',
      'congratulations|you did it mrs bhowmik|it works mrs bhowmik|well done mrs bhowmik|your house walks|it’s standing mrs bhowmik|tell her it works|it’s beautiful mrs bhowmik|you were right':
        'You say it down the tube. Nothing comes back, for a bit. “I ought to have done the ankles *wider*,” says Mrs Bhowmik.',
      'can’t decide|take vote|vote|ask tenants|you decide|ask everyone|let’s vote|have meeting|don’t know what to do|can’t choose|let them decide|let old people choose|let tenants choose|don’t look at me|don’t make me choose':
        '“All those in favour,” begins the speaking tube, in quite another voice. Then there is the sound of a very small bell going into a *sink*.',
      'jump|pee off roof|spit off roof|piss off roof|jump off|jump off roof|spit over side|spit|climb down|slide down|jump in river|leap off|abseil|dive off':
        'You get a leg over the edge. A washing line has you by the ankle. It has eleven pegs on it, and it is using them all.',
      'wipe eyes|clean lens|tap giant eye|tap eye|poke eye|touch eye|touch lens|hello eye|wipe rain|wipe lens|polish eyes|umbrella|clean its eyes|dry lens|wipe its eyes|wink at it|look in its eyes|sunglasses':
        'You wipe the rain off the nearer one with your cuff. It looks at you; and then, with great concentration, at the cuff.',
      'shout to people|tell them we’re coming|shout to low town|call out to them|shout hello|yell at people|shout to candles':
        'You shout across the water. It is a long way. But all the candles stop, and one of them, after a moment, is held *higher*.',
      'ask house what it wants|ask house|house where do you want to go|let house decide|let it choose|talk to house':
        'You ask the house. Everything that hangs, on nine floors, swings *forward*, and stays there.',
      'look for my flat|my kitchen|find my window|look at my window|can see my flat':
        'You look for your own window. There is a light on in it, and a good many people you don’t know are in there, taking turns at your *wheel*.',
      'hug mrs bhowmik|cuddle bhowmik|hug old lady|kiss mrs bhowmik|give mrs bhowmik coat|give mrs bhowmik biscuit|high five mrs bhowmik|nice earrings|shake mrs bhowmik hand|give mrs bhowmik tissue|hug shirin|hug mr daulat|hug daulat|high five daulat':
        'You say so down the tube. “I have both hands on a *hip*,” says Mrs Bhowmik. “Kindly regard it as done.”',
      'lower lift|lower lift to them|use lift as bucket|lift as bucket|send lift down|lower lift down to them|haul people up in lift':
        'You send down the lift. It gets to the bottom, and opens its doors; and there is nothing there, forty feet of it, and then a roof with people on. “*Going…*” announces the lift. It has twelve sentences. It is not one of them.',
      'let down bedsheets|bedsheets as ropes|let down ropes|fire hoses|throw washing lines|throw rope|washing lines across|let down fire hoses|let down all bedsheets|let down ladder|throw washing lines across to roofs':
        'Down they come, out of every window: sheets, and hoses, and somebody’s *good* tablecloth. They hang there in the rain, nine floors of them. They would do beautifully, for anybody who was underneath.',
      'lift say it again|lift can say it|say it one more time|let lift say it|go on lift|tell lift it can say it one more time|say it again lift':
        'You tell it that it may. “*GOING UP!*” announces the lift. It does it as it does on weekdays; and then, since nobody has stopped it, as it once did for a *wedding*.',
      'walk sideways|crab style|crab walk|walk like crab|sidestep|walk sideways crab style|moonwalk house':
        'You try one step to the side. In thirty-six kitchens everything that was next door comes *in*. “Whose is this *butter?*” says the speaking tube.',
      'squash dentist|kneel without squashing dentist|squashing dentist|don’t squash dentist|dentist will be squashed':
        '“He’s the *right* knee,” says Mrs Bhowmik. “He may feel a little pressure. He’s been saying it to the rest of us for years.”',
      'put kettle on|make tea|make tea for everyone|get tea ready|tea for low town|start making tea|kettle on':
        '“Kettles!” you say, down the tube. Thirty-six of them go on at once. From the Low Town it must look as though the house had *sighed*.',
      'your drawing works|drawing works|shirin your drawing works|it’s just like drawing|like your drawing':
        'There is nothing in the tube but breathing. “Sheet *one*,” says Mrs Bhowmik at last. “I did it on a Thursday. I’d coloured in the sky.”',
      'there’s candles|low town candles|tell them about candles':
        '“How many?” says the tube. You begin to count. You’ve got to sixty when one of them *waves*.',
      'casserole|take casserole|pass casserole':
        'You’ve got a casserole. It’s hot. Where it came from, four more are on their way up, from hand to hand, with the *lids* on.',
    },
  },
};
