/*
 * Supplies the story's written replies to things a player may type, as one constant table with no
 * logic of its own. Each key packs several phrasings into one string, split by a vertical bar, and
 * its value is the single passage they share. The replies sit in two layers: "tale" holds ones
 * that name no scene, and "scenes" holds further sets under scene ids, from "opening" to "last". A
 * phrase may stand in both layers with different text: "hum" gives a verse to the hall under
 * "tale", but falls in with the reading of names under "shoes".
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * The annotation checks the table's shape, but not the phrases inside a key. Two identical whole
 * keys in one block are a compile error, yet one phrase may sit in two groups unnoticed: in
 * "thaw", "open doors" belongs both to the group that begins "open big doors" and to the one that
 * begins "open windows". String keys like these keep their written order when enumerated, so
 * moving a group can matter to code that walks them in turn. Keep the curly apostrophe in keys and
 * replies, since a straight one would end the single-quoted string. Paired asterisks mark stressed
 * words or quoted writing.
 */
export const borrowedWintersReactions: StoryReactionsToPlayer = {
  tale: {
    'hug caelan|wrap my arms around him|arms around him|arms round him|give caelan hug|hug his majesty|hug king|cuddle caelan|cuddle king|arms round caelan|wrap my arms round king|squeeze caelan':
      'You put your arms round him. It is like hugging a church. “You’ll *stick*,” says Caelan, into your hair; and he holds very still, so that you shouldn’t.',
    'kiss caelan|kiss him on neck|kiss his neck|neck|lean in for kiss|kiss him like there’s no tomorrow|kiss him softly|kiss him gently|kiss him passionately|kiss king|kiss caelan cheek|kiss caelan hand|snog king|kiss caelan lips|kiss his majesty|make out with caelan':
      'You kiss him. There is a small click, as of ice in a glass. “Don’t pull,” says Caelan, against your mouth. “One breathes *out*.”',
    'give caelan my coat|blanket over his shoulders|coat over his shoulders|give him my scarf|coat round his shoulders|shawl round his shoulders|put my coat round him|give him my gloves|wrap him up warm|put shawl round caelan|scarf round caelan|warm caelan up|give king gloves|blanket round caelan|offer king my jacket|give caelan blanket|wrap caelan in blanket|give king scarf|put coat round king|knit him scarf':
      'You put it round the Winter King’s shoulders. He stands under it as people stand under a chandelier.',
    'hug sorrel|hug her tight|cuddle sorrel|arm round sorrel|squeeze sorrel|hug my partner|hug my friend':
      'You hug Sorrel. She chimes. “Mind the *teaspoons*,” says Sorrel, and hugs you back with her elbows.',
    'make tea|hot milk|bring him hot milk|hot bath|ask for hot bath|hot chocolate|ask for hot soup|cup of tea|bring tea|coffee please|hot drink|mulled wine|ask for something hot|order tea':
      'You ask for something hot. It leaves the kitchen as soup. By the time it has come the length of the hall it is *sorbet*.',
    'i’m cold|i’m freezing|freezing in here|shivering|fingers are numb|can’t feel my fingers|your hands are cold|your hands are so cold|so cold i shiver|he’s so cold|so cold in here|brr|my teeth chatter|freezing my arse off|it’s freezing|cold as hell|turn up heating|rub my hands|need my coat|nipples':
      'You say that it is cold. It comes out in pieces. A courtier leans nearer, with her eyes shut. It is a long time since anybody brought *castanets*.',
    'i’m scared|bit scared|really scared|scared to death|scared now|very frightened|so scared right now|i want my mummy|getting scared|i’m worried|so worried|scared of dark|heart is racing|crap in crisis|i’m frightened|i’m nervous|heart is pounding|going to be sick|feel sick|so nervous|i’m terrified|shaking with fear|i’m shaking|don’t like this|freaking out|want to go home|creepy place|this is creepy|so scared':
      'You say so. It comes out as a small cloud with a shake in it. The nearest candle leans over, and stands in the cloud until it has stopped.',
    'my dad died|miss my brother|miss my sister|lost my gran|lost my brother|lost my friend|lost my sister|lost my wife|lost my husband|my uncle died|my aunt died|my cat died|my partner died|grandma died|grandpa died|my nan passed away|dad is dead|mum is dead|my dad is dead|my mum died|my gran died|miss my gran|miss my grandad|i lost someone|my friend died|lost my mum|lost my dad|my husband died|my grandad died|miss my mum|miss my dad|my sister died|my brother died|my dog died':
      '“Would you tell me the name?” says Caelan. You tell him. He says it over, once, under his breath, and as if it came at the end of something long.',
    'hum|sing for them|sing for everyone|sing together|sing my heart out|sing quietly|sing happy birthday|sing hymn|sing love song|sing old song|sing in shower|sing christmas carol|sing badly|sing my favourite song|sing beatles|sing abba|hum something|whistle tune|whistle song|everybody sing|sing for house|sing lullaby|hum tune|start humming|whistle|hum song|sing let it go|sing along|sing along with music|hum along|sing loudly|sing carol|sing jingle bells|sing song to caelan|do you want to build snowman':
      'You give them a verse of it. At the far end of the hall a footman comes in on the chorus, and is led away.',
    'moonwalk|dance in rain|dance round room|dance with everyone|dance in circle|dance with joy|tap dance|do twist|do conga|dance like crazy|do silly dance|dance like nobody’s watching|dance like no one’s watching|cartwheel|do cartwheel|handstand|do backflip|slide on my knees|play air guitar|breakdance|floss|twerk|macarena|dance badly|dance on table|do worm|silly dance|dance by myself|dance like idiot|funky dance':
      'You do the one from home, with the elbows. The orchestra has never seen it. The second violin has a *try*.',
    'tell joke|tell them joke|tell everyone joke|tell him joke|tell her joke|tell bad joke|try joke|crack bad joke|tell my best joke|tell dirty joke|make bad pun|joke|knock knock|make them laugh|crack joke|make caelan laugh|tell king joke|make king laugh|ice to meet you|chill out':
      'You tell the one about the bishop and the goose. Nobody laughs. Then, a long way up, something cracks in the roof, and a courtier says, quite distinctly, “*Goose*.”',
    'selfie|take photo|take picture of this|take photo of view|take photo of everyone|take picture of him|take picture of her|get my camera|take snapshot|snap photo|pose for photo|photo for instagram|take selfie|film this|take picture|phone out|check my phone|take out phone|video|call my mum|post on instagram|text my friend':
      'You hold it out at arm’s length, and smile at it. A courtier looks over your shoulder. “What a very small *mirror*,” she says, “and how it does hurry.”',
    'throw snowball|make snowball|snowball fight|snowman|build snowman|snow angel|throw snow at king|catch snowflake|throw snow|snow angel on dance floor|make snow angel on floor|snowball at caelan':
      'You make a snowball. The whole hall goes quiet. They have had four hundred years of the stuff, and it has never crossed their minds to *throw* it.',
    'lick ice|lick wall|lick window|tongue on ice|eat icicle|lick icicle|lick crown|lick throne|taste ice|lick door|lick pillar':
      'You put out your tongue. You are there for some time. A footman comes with a warm spoon. He has it *ready*, on a cushion.',
    'stab caelan|stab king|kill king|knife to his throat|attack king|pour soup on king|draw my dagger|pull knife|throw knife|kill caelan|threaten king':
      'You go for him. There is one small, clear note, and no more point on it. “They go *brittle*,” says Caelan. “You should keep it in your glove.”',
    'flirt|wink at king|bat my eyelashes|fall in love|try not to fall in love|falling for you|falling for him|flirt with caelan|wink at caelan|wink|seduce king|blow king kiss|you’re cute|flirt with king|smile seductively|you’re charming':
      'You try it from under the lashes. There is frost on them. It is a while before they come apart. “*Twice*,” says Caelan, much struck.',
    'marry me|let’s get married|be my husband|propose to caelan|propose to king|marry me caelan|will marry you|i’d marry you':
      '“It’s generally I who am *asked for*,” says Caelan. “Never like that. They say it to the paper.” He has to look for somewhere to put it.',
    'pickpocket|grab stuff|steal stuff|steal something|pick his pocket|pickpocket duke|pickpocket courtier|pickpocket king|steal ring|steal candlestick|steal painting|pocket something shiny|steal wine glass|steal silver|steal plate|steal chandelier|steal necklace|steal earrings|steal fan|steal from courtiers|steal jewellery|swipe purse|steal gloves|steal everything|rob courtiers|steal something small|pinch his buttons|rob everyone|steal diamonds':
      'You come away with a ring, two buttons and a folded paper. *Do take the other glove*, it says, in a very good hand. *It’s a pair.*',
    'light fire|poke fire|add wood|log on fire|sit by fire|warm my hands at fire|stand by fire|feed fire|hands over fire|make real fire':
      'You put a log on. The fire looks at it as one looks at a plate of something that one used to be given as a child.',
    'forget crown|job is off|not stealing it|don’t want crown|changed my mind|call it off|don’t want to steal|won’t steal it|not going to steal|not stealing crown|can’t rob him|plan is off':
      '“You can’t not *want* it,” says Sorrel. “I’ve told the horse.”',
    'i have boyfriend|tell caelan about my ex|my ex|talk about my ex|my ex boyfriend|just got divorced|i’m married|i have girlfriend|i’m gay|got boyfriend|my husband is waiting|already married|seeing someone|engaged':
      '“I’m so *glad*,” says Caelan, and means it; and all down the table the candles go down by about half.',
    'i’m tired|lie on floor|sit on floor|sit on ground|lie on ground|lean against wall|sit in corner|lie down on floor|close my eyes for second|rest for minute|have little rest|power nap|lean on pillar|close my eyes|so tired|take nap|fall asleep|need sleep|sleep|lie down|yawn|exhausted|sit down and rest':
      'You shut your eyes for a moment. When you open them there is a cushion behind your head. It is the only thing in the palace that somebody has *warmed*.',
    'need toilet|need loo|need bathroom|have wee|have pee|desperate for wee|where loo|go for wee|really need pee|quick wee|find toilet|find loo|need wee|need pee|go to loo|bathroom|need piss|powder my nose|use toilet|where toilet|bursting':
      'You ask a footman. He takes you along nine corridors, to a small door with a bow on it. He opens it. The two of you look at the seat. It is beautifully *carved*.',
    'poor king|feel sorry for you|that’s sad|must be lonely|you’re not monster|not alone any more|you’re not alone|not alone|not alone anymore|isn’t monster|poor thing|sorry for you|you poor man|feel bad for you|poor caelan|that must be hard|you’re lonely|feel sorry for king|so sad':
      '“Oh, *don’t*,” says Caelan. There is a drop on the end of his nose. He hasn’t the least idea what one does about it.',
    'slap ysolt|step on ysolt dress|push that witch over|push witch|witch|push ysolt|punch lady ysolt|trip ysolt|spill wine on ysolt|step on her train|hit ysolt|pull ysolt hair|fight ysolt|kick ysolt|kick her in shin|throw drink at ysolt':
      'You go for her. What you get is the train. Lady Ysolt goes on for two more steps, and it doesn’t. “How *rustic*,” says Lady Ysolt, from inside a good deal less violet.',
    'nice dress ysolt|love your gown|compliment ysolt|like your dress|flatter lady ysolt|ysolt you look beautiful|nice fan|curtsey to ysolt|be polite to ysolt':
      '“It was my *mother’s*,” says Lady Ysolt. “She is still in some of it.”',
    'in my village|my valley|tell him about my cat|about my cat|tell caelan about my cat|nan’s bakery|gran’s farm|tell caelan about my family|tell caelan about my village|tell king about home|tell him about my nan|tell him about my mum|about my family|tell him about my dog|come from valley|back home we|grew up on farm|in my country|my home town':
      '“Is that the one with the crooked steeple?” says Caelan. “I keep the wind off it. I’ve always wondered whether anybody *noticed*.”',
    'thank you caelan|thanks your majesty|thank king|thank you your majesty|thanks caelan|much obliged':
      '“Not at all,” says Caelan. He waits, as one does after a sneeze, to see whether there will be another.',
    'sorry caelan|i’m sorry|apologise to king|sorry your majesty|forgive me|my bad|i feel guilty|apologise':
      '“I keep a drawer for those,” says Caelan. “They’re nearly all about *spoons*. I’ll put yours on the top.”',
    'tickle guard|poke guard|make guard laugh|boop guard':
      'You tickle one of the guards under the arm. It will be a quarter of an hour, you think, before he *knows*.',
    'give guard blanket|give guard coat|give courtier my coat|give courtier gloves|help courtiers|warm courtiers up|rub courtier hands|give courtier scarf|coat on courtier|put coat on courtier|hot water bottle':
      'You rub a courtier’s hands between your own. “One really *oughtn’t*,” she says. She has given you the other one.',
    'take deep breath|stay calm|calm down|deep breath|breathe|act natural|keep cool|play it cool|act normal|poker face':
      'You let out a long breath. It hangs there. You walk round it.',
    'punch courtier|slap courtier|push courtier|kick guard|hit guard|punch guard|fight guards|attack guards|fight courtier|trip courtier':
      'You hit him. A piece comes off: it is only lace. “Thank you,” he says. “I’d been wondering whether that was *me*.”',
    'stroke caelan hair|run through his hair|forehead against his|rest my forehead against his|my forehead|pet king hair|touch his hair|ruffle his hair|touch caelan face|fingers through his hair|stroke king hair|poke caelan|boop king nose|boop his nose|poke king':
      'You put out a hand, and tidy the hair off his forehead. It goes back. “It’s been like that since my *christening*,” says Caelan.',
    'smell like snow|you smell nice|smell caelan|sniff him|sniff caelan|smells good|he smells good|he smells nice|you smell good|smells like snow|sniff king|tell him he smells good':
      'You tell him what he smells of: snow, and old paper, and a cupboard where there were once apples. “*Apples*,” says Caelan. He puts his own sleeve to his nose.',
    'kebab|eat pizza|eat burger|eat chips|eat sandwich|eat cake|eat biscuit|eat chocolate|eat crisps|eat apple|eat banana|eat pie|eat noodles|eat dumpling|eat samosa|eat sweets|order burger|want pizza|want burger|make sandwich|find food|buy food|bake cake|cook dinner|make dinner|have some cake|have picnic|snack|want cake|need food|i’m peckish|so hungry|burger|pizza|i want chips|could eat horse|hungry for something hot|order pizza|bring me burger|cheese|i’m vegan|vegetarian|allergic|lactose intolerant':
      'You say what you would really like. The word goes down the hall from mouth to mouth, and two dukes have to sit down at *gravy*.',
    'get drunk|drink wine|drink beer|drink whisky|drink some wine|sip wine|take swig|need stiff drink|pour myself drink|drink vodka|drink rum|open bottle|bottle of wine|get pissed|get tipsy|glass of wine|need drink|have vodka|champagne|raise glass|make toast|grab drink|down my drink|cheers':
      'You lift your glass. It clinks before you have touched anybody’s. “To *March*,” you say, since somebody has to say something; and a hundred glasses stop halfway.',
    'punch caelan|punch king|slap caelan|hit king|fight king|hit him with chair|kick king|kick caelan|headbutt king|push king|push caelan':
      'You hit him. It is like hitting February. “Put it under your other arm,” says Caelan, “and count to a hundred. It generally comes *back*.”',
    'fart|burp|break wind|hiccup|fart loudly|pass gas|i fart|burp loudly|belch':
      'You had hoped that nobody would notice. It hangs in the air, at about the height of a duke, quite *white*.',
    'where’s exit|pull him behind pillar|ditch party|let’s get out of here together|sneak off with caelan|go somewhere quiet|sneak away with king|go outside with caelan|take caelan outside|show me around|tour of palace':
      'You draw him aside, behind a pillar. Nobody has ever done that to him. “Is this a *conspiracy?*” says Caelan. He looks so hopeful.',
    'i’m bored|so bored|bored now|this is boring|boring|it’s boring|get on with it|hurry up|can we hurry up|when does something happen|what a bore|bored to death|twiddle my thumbs':
      'You say that you are bored. There is a stir of real admiration. Some of them have been that for four centuries, and had thought that it was *dignity*.',
    'hug courtier|hug duke|hug old duke|give duke hug|cuddle courtier|hug everyone|group hug|hug guard':
      'You put your arms round the nearest of them. There is a noise like a cupboard that has been painted *shut*.',
    'tickle caelan|tickle king|tickle him|tickle his ribs|tickle neck|tickle back of his neck|tickle his feet|tickle fight|tickle under arm':
      'You find the place, just under the ribs. Nothing happens for a long time. “*Hee*,” says Caelan; and he looks round, to see who it was.',
    'pull funny face|pull face at king|make face at caelan|stick out my tongue|cross my eyes|pull silly face|make funny face|gurn':
      'You pull the face that used to get you sent out of church. A hundred courtiers gaze straight through it. A very old marquis, at the back, is doing it *too*.',
    'breathe on door|breathe on ice door|breathe on window|draw little heart|draw heart|draw heart on ice|draw in frost|draw on window|write my name in frost|write on glass|draw smiley on window|finger on frosty window':
      'You breathe on it, and draw a heart with one finger. The palace thinks that over. Then the frost comes back, and adds an *arrow*.',
    'you creep|creep|stalker|you’re creep|pervert|perv|bit creepy of you':
      '“Yes,” says Caelan. “It’s the *corridors*. One can’t come up to anybody, in four hundred yards of ice, without seeming to have meant it.”',
    'tell courtiers wear jumper|try jumper|courtiers need jumper|tell courtiers get coat|wear something warm|put coat on courtiers|buy jumper|tell them to wear wool|have you heard of socks|wear thermals':
      'You recommend a jumper. It goes round behind the fans, in whispers. “*Sheep?*” says somebody. “On one’s *arms?*”',
    'better dancer than king|bad king|terrible king|worst king|rubbish king|not very good king|crap king|not much of king|bad at being king|lousy king':
      '“My mother said so,” says Caelan. “She’d seen me do both, at the one *christening*.”',
    'could have stolen it already|could rob you now|could have taken it|easy to steal|you’re easy to rob|could steal it right now|could take it any time|nothing stopping me stealing':
      '“I know,” says Caelan. “I’ve been holding my head *still*.”',
    'cold feet|getting cold feet|i’ve cold feet|cold feet joke|feet must be freezing|your feet are cold|feet are like ice':
      'You mention cold feet, with your eyebrows up. “I did have them,” says Caelan. “Before the coronation. They *spread*.”',
    'i’m keeping you|keep you instead|steal you instead|rather steal you|steal king|kidnap king|steal caelan|kidnap caelan|take you instead of crown|put king in sack|put you in my sack|you’re coming with me':
      '“I don’t believe that I’d go in the *sack*,” says Caelan; but he has begun to hold himself a good deal smaller.',
    'rock paper scissors|play chess for crown|arm wrestle|arm wrestle king|play cards for it|play for crown|challenge him to duel|flip coin for crown|toss coin|bet crown|thumb war|gamble for crown':
      'You offer to play him for it. He loses, and asks for another, and loses that. You have known some cheats; but you never saw anybody cheat so hard in that *direction*. “Best of nine?” says Caelan.',
    'not your fault|don’t blame yourself|bit your fault|it’s your fault|partly your fault|not all your fault|you’re to blame|stop blaming yourself':
      '“Some of it is,” says Caelan. “I’ve been going through it at night, to find out *which*.”',
    'nice legs|great legs|nice bum|nice arms|great body|good looking man|nice bod|fit body|lovely legs':
      '“They’re the *original* ones,” says Caelan. He has gone and stood behind a chair with them.',
    'learn harp|play harp for him|teach me harp|i’d learn harp|teach him song|teach him to play|learn to play harp':
      '“I did learn,” says Caelan. “It took ninety years. By that time they’d all *heard* it.”',
  },
  scenes: {
    opening: {
      'you knew all along|you knew|you knew we were coming|you knew about us':
        '“I had left you the side door,” says the Winter King. “You came in by the *roof*. I was sorry about that. It’s so slippery.”',
      'look at crown|examine crown|study crown|what does crown look like':
        'It’s ice, clear right through, with nine points. You look for where it stops, since that’s where one gets a fingernail in. You’re very good at that. It doesn’t *stop*.',
      'under dress|what’s under dress|look under dress|lift dress':
        'Boots, forty feet of rope, and a file. The left boot clinks. “I should lead with the *right*,” says the Winter King.',
      'pin in my mouth|spit out pin|spit pin|spit pins|swallow pin':
        'It lands on the ice, and rings. A footman brings it back to you on a small tray, with a *card*.',
      'stay by doors|sorrel wait here|sorrel stay here|stay there sorrel|guard door sorrel|sorrel keep watch':
        '“I’m *attached*,” mutters Sorrel. She has hold of the back of you by three pins and a thumb. “When you go, I’m what’s left of the *train*.”',
      'i’ll lead|yes but i lead|i lead dance|let me lead|only if i lead|i’m leading':
        '“You would have to,” says the Winter King. “I have only ever been *followed*.” He puts his hands out, and then changes them over.',
      'are you all right king|you all right|are you ok|are you okay king|hope you’re ok':
        '“I am told so every morning,” says the Winter King. “You’re the first to put it as a *question*.” He gives it some thought. “Not very,” he says.',
      'nobody told you my name|nobody told you name|how you know name|just said my name|knew my name|never told you my name':
        '“You sang it, on the kitchen roof,” says Caelan. “It had to rhyme with *goblin*. I thought that you got out of it rather well.”',
      'curtsey|clumsy curtsey|do clumsy curtsey|curtsey wobble|curtsey fall over|wobble curtsey|curtsy|curtsey to left|do curtsey|bow|bow deeply|curtsey badly|bow so low|bow so low my hat falls off|bow low|bow to king|make curtsey':
        'You go down, to the left. Behind you a pin says *ping*. All along the hall people look to see where it will land.',
      'faint|pretend to faint|faint to left|fake faint|collapse dramatically|swoon|pretend pass out|play dead':
        'You faint, to the left. “Oh, *well* done,” says the Winter King, somewhere above you. “They do so often go to the right.”',
      'good evening|good evening your majesty|hello your majesty|hello king|hi king|greet king|evening majesty|nice to meet you|how do you do|pleasure to meet you|hiya':
        '“Good evening,” you say. It comes out as a small white cloud. A hundred people watch it go up, with something very like hunger.',
      'refuse to dance|won’t dance|won’t dance with you|don’t want to dance|no dancing|not going to dance|not dancing with you':
        '“Then we’ll stand,” says the Winter King. He comes and stands beside you. A hundred courtiers look at each other, and begin, rather uncertainly, to stand *in time*.',
      'can’t dance|tell him i can’t dance|my feet hurt|feet hurt|sprained my ankle|bad ankle|two left feet|don’t know how to waltz|bad dancer|terrible dancer|not good at dancing|never danced|can’t waltz|don’t know steps|i don’t dance|can’t dance your majesty':
        '“Nor can any of *them*,” says the Winter King. “They’ve merely stopped falling over.”',
      'what crown|not here for crown|i’m not thief|wrong person|just here for food|wrong party|got wrong party|only here for free food|free food|here for canapes|canapes|free drinks|don’t speak language|pretend i don’t understand|came for party|i’m just bride|i’m innocent|don’t know what you mean|not thief|i’m just guest|i’m princess|princess|i’m duchess|i’m countess|who me|not here to steal|never steal|don’t want your crown|here for buffet':
        '“Of course not,” says the Winter King. “I took that for a handkerchief, in your sleeve. I was rather *touched*.”',
      'here for crown|you got me|crap he knows|shit he knows|oh no he knows|rather just take crown|just want crown|i’d rather have crown|guilty|busted|i’m thief|came to rob you|give me crown|hand it over|rather rob you|i’d rather rob you|hands in air|you’re right|guilty as charged|yes i came to steal|caught me|hand over crown|crown please|give crown|it’s true':
        '“How *refreshing*,” says the Winter King. A hundred courtiers, each of whom has come for something, look at their gloves.',
      'you’re hot|king is hot|hot king|he’s hot|damn he’s hot|so hot':
        '“Nobody has ever called me *that*,” says the Winter King. He holds the word up to the light, to see whether it will drip.',
      'you’re young|you’re handsome|so pretty|you’re beautiful|nice hair|compliment his hair|nice crown|love your castle|nice castle|compliment his crown|compliment crown|nice palace|love your crown|cool crown|nice place|love what you’ve done|like your hair|handsome king|you look young|don’t look like king|not look like king|you don’t look like king|younger than i thought|didn’t expect you young|why so young':
        '“It *keeps*,” says the Winter King. “One only has to put it somewhere cold.”',
      'run away|leg it|bolt|abort|abort mission|run for it|leave hall|walk out|back away slowly|look for exit|another exit|look for way out|where exit|nope|run':
        'You turn round. Sorrel has hold of you by the back of the dress. “*Eleven thousand*,” says Sorrel, through the pins, and turns you back.',
      'whisper to sorrel|look at sorrel|sorrel help|kick sorrel|elbow sorrel|sorrel he knows|glare at sorrel|hide behind sorrel|behind sorrel|push sorrel forward|push sorrel in front|sorrel we’re busted|blame sorrel|sorrel what now|tell sorrel he knows|it was sorrel':
        'You say it out of the corner of your mouth. “*Smile*,” says Sorrel. “And don’t lean forward. That’s where it says *Property of the Bishop*.”',
      'take out pin|pin hurts|dress is itchy|pins hurt|straighten dress|hide pins|fix dress|pull up dress|adjust dress|scratch|dress rips|dress tears|ouch pin|pull out pins|tear my dress|take off dress|these pins are killing me|check my dress':
        'You take out the pin that hurts the most. “That,” mutters Sorrel, “was the *back*.”',
      'wave at courtiers|hello everyone|smile at everyone|wave|clap slowly|start clapping|clap|applaud|hi everybody|blow kiss to crowd|wave at crowd|smile at courtiers|nod to courtiers|wave at everyone':
        'You wave. A hundred fans go up. From behind one of them, low down, somebody waggles three blue fingers.',
      'breathe from top|smile sweetly|smile like i own place|own the place|smile|smile politely|stand up straight|chin up|act posh|posh voice|head high|shoulders back|be elegant|walk like lady|breathe in':
        'You breathe from the top. It turns out that a good deal of you had been holding up the *front*.',
      'buy crown|offer money for crown|trade for crown|borrow crown|swap for crown|pay for crown|lend me crown|bargain for crown|make deal for crown|sell me crown|let’s make deal':
        '“What have you got?” says the Winter King. He looks at the pins, the boots and the mud on the boots, and appears to be finding it very hard to *choose*.',
      'walk towards king|stride across hall|cross hall|go up to king|walk down hall|approach king|walk over to him|step forward|approach throne|walk up to throne|up to throne|walk down aisle|walk like bride|slowly down aisle|walk in confidently|walk slowly towards him':
        'You walk. It is a long hall, and your boots squeak, in two different notes. By the middle of it there is a harp going along with them.',
      'slide across ice|skate|slip on ice|slip|skate across hall|slide over|ice skate|fall flat on my face|trip and fall|slip and fall|trip over dress|try not to trip|try not to trip on dress|step on dress and fall|step on dress|fall':
        'You go the last of the way sitting down. It takes longer than you would think. A duke steps aside for you; and then, when he thinks that nobody is looking, he puts out one foot to *try* it.',
      'mouth open|speechless|say nothing|jaw drops|gawp|stand there|i’m speechless|freeze|stand still|don’t move|stare at king':
        'You say nothing at all. All round the hall people are doing it too, and have had years of practice; but nobody has ever done it with such a *pink* face.',
      'pull out picklock|show him picklock|picklock out of my sleeve|drop picklock|hand him picklock|hide picklock|check picklock|use picklock':
        'You turn back your sleeve. “A Number Four,” says the Winter King. “I had an *uncle* who swore by those.”',
      'hold out my hand|take his hand|accept his hand|take my hand':
        'You hold out your hand. He looks at it as one looks at the first course. Then he looks behind him, to see whether it might be for somebody *else*.',
      'sneeze|cough|i sneeze|loud sneeze|blow my nose|achoo':
        'You sneeze. It goes off in the roof like a gun. “*Bless* you,” says somebody; and the word lies there, on the floor of the hall, and steams.',
      'faint on purpose|faint into his arms|faint in his arms|fall into his arms|faint right into arms|swoon into arms|collapse into his arms':
        'You faint, into his arms. They are sixty yards away, and you hadn’t allowed for that. “Very *trusting*,” says somebody, over the top of a fan.',
      'check on sorrel|check if sorrel ok|turn to sorrel|see if sorrel is ok|turn round to sorrel|look back at sorrel|is sorrel ok|sorrel are you ok|ask sorrel if she’s alright':
        'You look round at her. “I’ve *swallowed* one,” says Sorrel, without moving her lips. She means a pin. She has the air of somebody waiting to see where it will come up.',
      'look tired|look exhausted|haven’t slept|look like you haven’t slept in years|need sleep king|tell him he looks tired|tired eyes|go to bed king|you should get some sleep|bags under your eyes':
        '“There’s a *bed*,” says the Winter King. “It’s very handsome. People are shown it on Thursdays.”',
      'nothing personal|sorry about robbery|no hard feelings|it’s just business|just business|only job|just doing my job|sorry for robbing you':
        '“No,” says the Winter King. “It never is. I should so like, just the once, to be robbed by somebody who *minded*.”',
      'dress is falling apart|dress is about to fall apart|be gentle with dress|tell him dress is curtain|dress is curtain|it’s curtain|dress won’t last|dress is only pinned|wearing curtain|i’m wearing curtains':
        '“I thought that I knew the *tassel*,” says the Winter King. “It used to keep the draught off my aunt. Do take the corners slowly.”',
      'curtsey right|curtsey to right|curtsey wrong way|curtsey other way|curtsey right instead|curtsey to wrong side':
        'You go down to the right. Eleven pins go to the left. “Now you’ve *done* it,” mutters Sorrel; and she gathers you up at the back, like the neck of a sack.',
      'sorrel one job|had one job pins|one job with pins|bad pins sorrel|sorrel your pins|useless pins|sorrel fix pins|sorrel more pins|who taught you to pin':
        '“I had *forty*,” mutters Sorrel. “I’ve still got nine of them in my mouth.”',
      'i’m caterer|say i’m caterer|i’m waiter|i’m maid|i’m cleaner|i’m plumber|i’m chef|i’m musician|with band|i’m staff|i work in kitchen|deliver soup|here to fix heating':
        '“*At last*,” says the Winter King. “It’s about the soup. It left the kitchen at Candlemas.”',
      'offer my hand to kiss|let him kiss my hand|give him my hand to kiss|he kisses my hand|kiss my hand|offer my hand and check his fingers|check his fingers for rings|check for rings|feel for rings|steal his ring':
        'He bows over it, and stops a finger’s breadth short. There is nothing on his own but frost. “I took the rings off,” says the Winter King. “I thought that they might *slow* you.”',
      'grab crown|snatch crown|lunge for crown|straight for crown|leap at crown|go for crown|swipe crown|take crown off his head|nick crown and run':
        'You make a grab for it. The dress stays where it is. “*Pins!*” hisses Sorrel, who has hold of most of you, and whom you have taken some way along the floor.',
      'introduce myself|give fake name|say false name|i’m lady|my name is|i’m called|tell him fake name|use fake name|call me|make up name|pretend name|i’m duchess of':
        'You give him the name on the invitation. “Ah,” says the Winter King. “She’s over by the window. She has been so looking forward to *meeting* you.”',
      'count guards|count exits|look round for guards|count doors|look for guards|scan room|case room|look for exits|check for guards|count courtiers|size up room':
        'You go over the room, as you always do: nine guards, eleven doors. “Twelve,” says the Winter King, who has been reading your lips. “There’s one behind the harp. You have to *lift* it.”',
    },
    dance: {
      'keep dancing|go on dancing|carry on dancing|keep on dancing':
        'You go round again. It’s some time since the music stopped. The orchestra can see that, and has begun, very quietly, to *hum*.',
      'only know two steps|know two steps|only two steps|done both steps|run out of steps':
        '“Then we’ll do the first again,” says Caelan. “I had hoped that it would come *round*.”',
      'your neck is freezing|neck is freezing|neck made me sad|it made me sad|neck is cold|you make me sad':
        'You tell him so. He misses half a beat. “People have said that it was *striking*,” says Caelan. His head goes down, about an inch, towards where your hand is.',
      'put his hand on my back|lean back|let him carry me|pull him closer|move closer|lean on him|head on his shoulder|cheek against his shoulder|cheek on his shoulder|cheek against his chest|head on his chest|hand on his heart|head on chest|hand on his chest|listen to his heart|step closer no gap|step closer|rest my head|press against him|hold him close|get closer|hold him tighter|hold him tight|arms round his neck|both arms round his neck|lean in|pull caelan closer|dance closer|take his hand properly|put his hand on my waist|hold his hand':
        'You close the finger’s breadth. There is a hiss, as of a pan under a tap. Neither of you looks down to see which of you it *was*.',
      'look into his eyes|gaze into his eyes|stare into his eyes|hold his gaze|look him in eye|look deep in his eyes|look at his face|smile at him|lost in his eyes':
        'You look up. They are the sort of eyes that one sees at the bottom of a well. Then, a long way down in them, somebody looks *up*.',
      'dip him|dip him like in movies|like in movies|spin him|twirl him|twirl him round|twirl him like ballerina|twirl|spin him round|twirl under his arm|spin faster|dip caelan|dip king|spin me|twirl me|dirty dancing lift|dip me':
        'You dip him. The Winter King goes over backwards, with his mouth a little open, and sees his own ceiling. “There are *swallows* on it,” says Caelan.',
      'i lead|take lead|let me lead|change direction|speed up|faster song|ask for faster song|play something faster|change song|start leading|i’ll lead|dance faster|go faster|lead him towards door|lead him round|dance him towards exit|waltz him to door|dance towards exit|dance him outside|waltz him out|steer him to window|dance over to door|dance him over to exit':
        'You take him off to the left, round a pillar. “Where are we *going?*” says Caelan. It is plain that nobody has ever taken him anywhere.',
      'one two three|count steps|sorry when i step on him|mumble sorry|count out loud|lose count|mess up steps|i’m bad at this|trip|lose my balance|stumble|wrong foot|count under my breath|i’m terrible at this':
        '“Two comes after *one*,” says Caelan. “But it’s only a custom.”',
      'wake guard|wake guard up|shout at guard|warn guard|count guards|count the guards|try to count guards|let guard sleep|shh guard asleep|don’t wake guard|let him sleep|tiptoe past guard|guard is asleep|poor guard|aww baby':
        'You go past the clock on the sides of your feet, the pair of you. “Whose *turn* is it?” says the guard by the clock, without waking.',
      'talk about weather|small talk|nice weather|keep him talking|make conversation|distract him|cold for time of year|distract king|lovely weather|weather’s been cold|distract caelan':
        'You say that it has been very cold, for the time of year. “Do you know,” says Caelan, “nobody has ever put it to me as *news*.”',
      'glare at sorrel|signal sorrel|wink at sorrel|wave sorrel away|tell sorrel stop|wave at sorrel|tell sorrel to put it back|sorrel put clock back|look for sorrel|keep eye on sorrel|watch sorrel|shake my head at sorrel|she’s not my friend|never seen her before|don’t know her|sorry about my friend|sorry about clock':
        'You make a face at Sorrel, over his shoulder. She makes one back. There is a good deal of clock in front of it.',
      'dance well|this is fun|having fun|could do this all night|do this all night|this is nice|romantic|it’s romantic|so romantic|good dancer|great dancer|he’s great dancer|compliment his dancing|compliment caelan|tell him i’m enjoying this|best dance ever|you’re good dancer|nice dancer|you’re good at this|tell him he dances well|i’m enjoying myself|could dance all night|don’t want it to end':
        '“*Are* you?” says Caelan. He turns you a little, so that the light is on your face, to make sure.',
      'breathe on crown|melt crown|warm crown|breathe on ice|blow on crown|blow warm air|blow on his neck|melt it|warm it with my hands|blow on it|candle to crown|hold candle to crown|melt ice':
        'You breathe on it, as one does on a window. For as long as the cloud lasts you can see in. It is snowing in there, on a *mill*.',
      'whisper in his ear|tell him secret|just give me crown|whisper to caelan|whisper something|whisper|whisper his name|nibble his ear':
        'You put your mouth to his ear. “Again,” says Caelan. “I’m afraid that I was only listening to the *warm*.”',
      'ask courtier to dance|dance with guard|swap partners|grab courtier|change partners|everyone dance|get everyone dancing|pull courtier in|dance with courtier|everybody dance|make courtiers dance|dance with someone else|invite everyone to dance':
        'You put out a hand as you go by, and there is a courtier on the end of it. “One *doesn’t*,” she says. One does; and after her there are nine more, like a string of frozen washing.',
      'stop dancing|spin away|take break from dancing|pull away|push him away|step back|enough dancing|leave dance floor|i need break|sit this one out':
        'You stop. He has gone on for two steps without you. He stands there, with his arms still round somebody. “Oh,” says Caelan. “So *that’s* what it looks like.”',
      'blush|i’m blushing|giggle|blush like tomato|laugh out loud|laugh loudly|i laugh|laugh|go red|my heart is beating|heart racing|butterflies|i’m melting|i’m warm':
        'You can feel it come up, from the collar. Three courtiers have moved nearer. They are holding out their *hands* to it.',
      'warm his hands|rub his hands|your hands are cold|hold his hands to warm them|blow on his hands|warm up his hands|his hands are cold|hands are so cold':
        'You take his hand in both of yours, and blow on it. It snows, a very little, out of his *cuff*. “I do beg your pardon,” says Caelan.',
      'trace edge|trace crown|trace edge where crown meets skin|follow edge of crown|finger along crown|feel edge of crown|run my finger round crown|stroke crown|stroke edge of crown|feel for join|touch where crown begins':
        'You follow the edge round with one finger. It doesn’t stop; it merely goes on, more quietly, as hair. “That *tickles*,” says Caelan. He might be reading the word off a jar.',
      'you can touch me|touch me|allowed to touch me|put your hand on me|don’t be afraid to touch me|you may touch me|go on touch me|hand on my back it’s fine':
        'He lets one finger down, between your shoulders, for as long as it takes to say *one, two*. It is like the first drop inside a collar. “*Thank* you,” says Caelan.',
      'never danced with anyone|never danced before|first dance ever|my first time dancing|you’re my first dance|never danced with anyone before|first time i’ve danced|never danced with king':
        '“Nor have I,” says Caelan, “if you come to that. I’ve danced with four hundred people who were looking at the *hat*.”',
      'you’re terrible dancer|bad dancer|you can’t dance|rubbish dancer|worst dancer|you dance badly|you dance like cow|insult his dancing|terrible dancer has nobody said':
        '“*Am* I?” says Caelan. He steers you, quite radiantly, into a duke. “They’ve *clapped*, you know. Since before there was a roof.”',
      'twist crown|turn crown|unscrew crown|twist crown like jar lid|screw it off|twist it off|wiggle crown|rotate crown|wiggle it loose|rock crown side to side':
        'You give it a quarter turn, as one would a jar. It is the *king* who goes round. “Is this still the waltz?” says Caelan, with his back to you.',
      'pin under crown|slide pin under edge|slide pin under crown|pick crown like lock|picklock on crown|use picklock on crown|use pin on crown|pry crown off|prise crown off|lever crown off|wedge pin under crown|hairpin under crown':
        'You feel along the edge with the point, as you would with a lock. Something in there *clicks*. You go on for some time before you understand that it is only Caelan, swallowing.',
      'guard has right idea|i could sleep too|lucky guard|wish i was asleep|jealous of guard|envy guard|i’d like nap like guard|guard by clock right idea':
        '“I do *envy* him,” says Caelan. “I’ve gone and stood next to him, some nights, to see how it’s done. I’ve never got further than the chin.”',
      'smile at guard with baby|give guard something for baby|present for baby|congratulate guard|what’s baby called|ask about baby|baby’s name':
        '“She’s called *Frost*,” says Caelan. “It was meant as a compliment. I’ve told him that there’s still time.”',
      'hum waltz|sing along|hum along with music|hum along|hum in his ear|sing in his ear|sing to caelan|hum tune':
        'You hum it, a little flat. He has missed the beat. He has missed the next one, too, and he doesn’t go back for them. “They’ve never put the *words* in,” says Caelan.',
    },
    paper: {
      'you want me to die|want me dead|you want to kill me|you’re killing me':
        '“*Die!*” says Lady Ysolt. “Dear child. You’d only be a little *shorter*.”',
      'count names|how many names|count signatures':
        'Four hundred and eleven, in as many hands. One goes uphill. One’s a child’s. After the last there’s a line with nothing on it, and it’s just as long as your *name*.',
      'turn paper over|back of paper|look at back|look at other side|flip paper':
        'There are four words on the back, in a young, round hand, and the ink has gone brown. *Just for one winter. C.*',
      'put on gloves|my gloves on|put gloves on|gloves on first':
        'You put your gloves on. The pen has a look at them, and writes the first letter of your name on the *left* one.',
      'you first ysolt|you first|you sign first|after you ysolt|you sign it':
        '“I’m *staff*,” says Lady Ysolt, and laughs; and the pen, which has been pointing at you, goes slowly round until it is pointing at her.',
      'my worst year made me|worst year made me|keep my worst year|need my bad year|bad years made me':
        '“They all say that,” says Lady Ysolt, “about the one that they’re *keeping*.” She has put a small dot on the paper, and seems not to have meant to.',
      'try door handle|try handle|try door|open door':
        'You try the handle. It comes off, quite politely, in your hand. It was an *icicle*. “We have them made fresh,” says Lady Ysolt.',
      'tear paper|rip paper|tear it to pieces|tear to pieces|tear up contract|crumple it up|rip it up|destroy contract|tear it up|rip contract in half|crumple paper|tear it in half':
        'You tear it across. It makes the noise that a pond makes. “There,” says Lady Ysolt. Both halves have begun to fill up. “Now it’s *two* years.”',
      'take pen|steal pen|pen in pocket|steal paper|steal contract|hide pen|grab pen|snatch pen|snatch paper|steal her pen':
        'You have it up your sleeve before she has got to the end of the sentence. Your sleeve has begun to *sign* things.',
      'write ysolt|write her name|sign her name|write lady ysolt':
        'You write *Lady Ysolt*, with a flourish. The ink looks up at her; and it looks at you; and then it goes back into the pen, rather fast.',
      'won’t sign|lol no|stupid deal|bad deal|terrible deal|it’s stupid deal|not trust you|don’t trust you|don’t trust her|not interested|hell no|no not signing lady|no way lady|sorry no|not signing|no deal|refuse to sign|not signing that|never sign|don’t want to sign|wouldn’t sign|not sign anything|no thanks not today|i’m not signing|not going to sign|can’t make me sign|refuse|no way i’m signing':
        '“*Naturally* not,” says Lady Ysolt. “Nobody does, the first time that they’re asked. It’s so becoming.”',
      'give bad year|give her worst year|year i had braces|my worst year|my teenage years|have last year|have 2020|she can have 2020|can have 2020|have my school years|give 2020|take my worst year|take year i was thirteen|give year i failed|you can have last year|give her 2020|take year i got divorced|offer bad year|give boring year|year i broke up|year i had chickenpox|year i was ill|year i had measles|year i had flu|have year i|chickenpox year|give her lockdown|year my dog died|year i was broke|year of my divorce|have year of my divorce|year divorced':
        'You offer her the worst one that you have. “How *sensible*,” says Lady Ysolt. “And who was it that held your hand, that year? One does lose those as well.”',
      'read small print|read contract|speak to my lawyer|want my lawyer|ask lawyer|lawyer first|read paper first|lawyer|let me read|check terms|read it carefully|read it first|read terms and conditions|call my lawyer|read whole thing':
        'You read it. It is very fair. It goes on being fair for two pages, and then there is a small picture of a *door*.',
      'push past her|walk round her|walk around her|walk around ysolt|dodge her|slip past|go round her|step around her|out of my way|move out of way|duck under her arm|walk past ysolt|walk straight past her|straight past her|walk away|try to get past|get past ysolt|go past ysolt|get to door|excuse me|move from door|you’re in front of door|stand aside|let me past|let me through|you’re blocking door|get away from door|slip round her|move lady|budge':
        'You go to the left. So does Lady Ysolt. You go to the right. It dawns on you that the two of you are *dancing*, and that she is much the better.',
      'touch wet name|thumb over wet name|wet name|thumb over name|touch last name on list|smudge name|wipe ink|dry ink|smear ink|rub it out|rub out name|touch ink|finger on last name|blow on ink|wipe off name|erase names|cross out names|scratch out names|touch last name|cross out all names':
        'You put your thumb on the last name. It is wet; and it is *warm*; and for as long as you leave it there you have somebody’s kitten in your lap.',
      'call caelan|look for caelan|shout for king|tell king|get caelan|king help me|look for king to help|look for king|show paper to king|show king paper|show him paper|ask caelan|go find caelan|find king|look at caelan|caelan help':
        'You look round for him. There are a great many people in the way, all of a sudden, for such a *quiet* party.',
      'need think about it|glass of water|ask for glass of water|sleep on it|maybe later|yawn|yawn in her face|yawn loudly|give me time|ask my mum|not today|give me minute|stall|need more time|time to think|ask for time to think|come back tomorrow|have to ask my partner|think it over|perhaps later':
        '“Take all the time that you like,” says Lady Ysolt. “It’s what we’re *here* for.”',
      'spill wine on paper|spill ink|knock over ink|spill drink|sneeze|pretend to faint|faint|sneeze all over it|blow my nose on paper|spill my drink|spit on paper|spit on contract|spit in ink|lick pen|lick paper|lick contract|spill soup|wipe my nose|drop it in soup|cough on paper|sneeze on contract':
        'You have an accident over it. It freezes as it lands, in the shape of a *signature*.',
      'paper plane|fold paper|make paper plane|paper aeroplane|fold it up|paper dart':
        'You fold it into a dart. Four hundred and eleven names go the length of the hall, and hit a bishop. “He’ll bring it back,” says Lady Ysolt. “They *do*.”',
      'offer something else|give you money instead|give her spoon|my shoes instead|how about week|just month|give you day|one day|week instead of year|offer her week|one week|just week|half year|just weekend|give her tuesday|negotiate|haggle|how about one month|bargain':
        'You offer her a fortnight. “In *August?*” says Lady Ysolt, before she can stop herself. And then there is only the fan.',
      'you sign first|you sign it ysolt|sign it yourself|why don’t you sign|ysolt sign it|make ysolt sign|hand her pen|give pen back|give her pen back':
        'You hold the pen out to *her*. The fan stops. “I’ve already been so *generous*,” says Lady Ysolt, after a time.',
      'burn paper|burn contract|paper in fire|throw it in fire|chuck it in fire|burn that thing|burn it|set fire to it|candle to paper|throw paper in fire':
        'You put it in the fire. The fire reads it, as far as the names; and hands it *back*.',
      'eat paper|eat contract|eat it|swallow it|chew paper|rather eat paper':
        'You eat it. It is like eating a window. “*There*,” says Lady Ysolt. “Now you’ve signed on the inside.”',
      'break pen|snap pen|throw pen|drop pen|throw pen at her|smash pen|snap pen in half':
        'You break it. There is a pause. “How thoughtful,” says Lady Ysolt. “Now there are *two*. Do bring your friend.”',
      'stab ysolt with pen|stab her with pen|pen to stab|stab her|pen in her eye':
        'You go for her with the pen. It gets as far as her sleeve, and there it writes *sorry*.',
      'sign fake name|sign with an X|sign as someone else|sign false name|write someone else’s name|sign different name|write wrong name|sign sorrel name|sign with sorrel’s name|write sorrel on it|sign mickey mouse|lady gaga|donald duck|john smith|batman|sign as duke|taylor swift|sign it as beyonce|harry potter|james bond|santa claus':
        'You sign, with a flourish, as somebody else. The paper smokes a little harder. *Not at home*, it writes underneath. *Shall call again.*',
      'sign king’s name|sign caelan’s name|write king’s name|sign with king name|write caelan on it|sign it caelan':
        'You put down the king’s. The pen stops dead. Then, very small, and quite by itself, it writes: *has none left*.',
      'draw cat|draw smiley|doodle|scribble moustache|draw picture|draw dick|draw cat on it|draw on contract|draw flower on it|scribble on paper|draw on paper|colour it in':
        'You do a small drawing, in the space provided. The ink goes round it twice, thinks, and gives it a *hat*.',
      'write no|write fuck off|write go away|write no in capitals|write rude word|write never|write no thanks|write piss off|write get stuffed|write over my dead body':
        'You put it in capitals, on the line. “And how does one *pronounce* that?” says Lady Ysolt; and she waits, with perfect manners, until you have had to say it to her face.',
      'read names out loud|read all names aloud|read names|read list aloud|shout names|read all names out loud|say every name|run my finger down names|read list of names':
        'You read them out, from the top. By the ninth her fan has stopped. By the twentieth there is somebody else saying them, a long way down the hall, half a beat *ahead* of you.',
      'stuff paper down my dress|paper down my dress|stuff it in my dress|paper in my bra|paper in my pocket|put paper in my pocket|hide it down my front|hide paper in dress|tuck paper in bodice|shove it down my bra|down my bra|shove paper down my top':
        'You put it down your front. It goes through all the pins, like a cold mouse, and comes out at the hem. “People do so like to keep it near the *heart*,” says Lady Ysolt.',
      'fold into swan|fold paper into swan|origami|paper hat|paper boat|make origami|paper bird|fold it into animal|paper crane':
        'You fold it, the way that Sorrel showed you, in the cells. When it has a neck it turns round and *hisses* at Lady Ysolt. It is the first paper that has ever taken your side.',
      'use it as fan|fan myself with paper|fan myself|use contract as fan|wave paper about|fan with contract':
        'You fan yourself with it. It is a small warm wind, with hay in it. Four hundred and eleven summers go by, with their windows *open*.',
      'warm paper|warm paper with my hands|hold paper to warm it|hug paper|blow on paper|thaw paper|stop it smoking|warm up contract|breathe on paper':
        'You hold it flat between your palms until it has stopped smoking. “I’ll take that,” says Lady Ysolt, rather fast. It had just begun to feel like somebody’s *letter*.',
      'nice try|nice try lady|good try|nearly had me|clever lady|i see what you’re doing|know your game|can’t fool me|i’m on to you|see through you':
        '“One doesn’t *try*, dear,” says Lady Ysolt. “One merely goes on holding out the pen.”',
      'tired of guarding doors|must be tired of doors|your arm must be tired|must be boring for you|guard doors all day|do you ever sit down|your job must be boring|tell her she looks tired':
        '“It’s a very good door,” says Lady Ysolt. For a moment she has let her weight down on the other foot. “One grows fond of the *handle*.”',
      'silly voice|read it in silly voice|read print out loud|read small print aloud|read contract in funny voice|read it in posh voice|read it out dramatically|read small print out loud':
        'You do it through your nose. At *the party of the second part* there is a snort from among the courtiers, and they all look round at once for whoever has *brought* it.',
      'swap pen|swap her pen for hairpin|swap pens|replace pen|switch pen|swap pen for pin|swap pen for spoon|exchange pen':
        'You do it between two blinks. “Just *there*, dear,” says Lady Ysolt, and holds it out to you; and it is some time before either of you can think what one does with a hairpin.',
      'my lawyer is stealing spoons|lawyer busy stealing|my friend is stealing your spoons|someone is stealing your spoons|look spoons are gone|your spoons are being stolen|your silver’s being nicked':
        '“They’re numbered,” says Lady Ysolt. “So, if one looks at it calmly, is *she*.”',
      'sign in wrong place|sign wrong line|sign upside down|sign on back|act dumb|play dumb|sign as witness|sign in margin|sign wrong box|sign corner':
        'You sign on the line for the *witness*. “That counts,” says Lady Ysolt. “You’ve now watched yourself not do it. So few people have the *patience*.”',
      'hide in smoke|use smoke|smoke to hide|smoke off paper to hide|slip away in smoke|vanish in smoke|disappear in smoke|smoke as cover':
        'You go into the smoke, bent double, and come out on the far side of it, behind a fan. It is *her* fan. “There you are,” says Lady Ysolt.',
      'give year i haven’t had yet|give year i haven’t had|haven’t had yet|give future year|give last year of my life|give year when i’m old|year when i’m 97|give year from when i’m ninety':
        '“*Everybody* thinks of that,” says Lady Ysolt. “It’s how we came to have so many people who stop at ninety-six.”',
    },
    sorrel: {
      'count spoons|how many spoons|count silver':
        'Eleven, with a swan on each. You hold out your hand. Sorrel looks at the ceiling. You go on holding it out. *Twelve*.',
      'leave without me|you go i’ll stay|go without me|meet me at gate|meet at dawn|you go sorrel':
        '“And say what to the *horse*?” says Sorrel. She sits down on the sack, and folds her arms. It strikes the quarter.',
      'hug her sack and all|hug her|hug sorrel sack':
        'You get your arms round her, and round most of the sack. It plays the first line of something. “That’s the *harp*,” says Sorrel, rather thickly. “I’m fine.”',
      'i liked him|i like him|tell her i liked him|tell her truth liked him|danced with me':
        '“You liked the *bishop*,” says Sorrel. “You liked that dog in Ferrow. I’ve never had to come back for the *silver* before.”',
      'carry sack|help her drag it|drag it|drag sack|pick up sack|grab sack|take sack|carry harp|give me sack|hold sack|look in sack|open sack|peek in sack|help with sack|help carry|lift sack|give me hand with sack|carry it for her|take clock|sack on my shoulder|sack over my shoulder|put sack on my back|walk off with sack|put sack on my shoulder and waltz off':
        'You take one end of it. It plays a chord. On the other side of the pillar somebody says “*Encore*.”',
      'clock back|return clock|give back spoons|swap clock for spoon|put it back|clock back before he notices|put clock back|put spoons back|return everything|return harp|give it all back|put everything back|unpack sack|you have to return it|steal nothing|can’t rob him|can’t steal from him|feels wrong|feel bad stealing|we can’t do this to him|poor guard will get blamed|put clock back or guard gets blamed':
        '“Put things *back?*” says Sorrel. She feels your forehead. “It’s him. It’s *catching*.”',
      'not smiling|deny it|smile a little|i smile a little|not in love|i’m not in love|my face is stuck|face is stuck|just cold|no reason|for no reason|i’m not|i’m not smiling|stop smiling|hide my smile|cover my mouth|frown|wipe smile off|bite my lip|try not to smile|stop my smile|put on serious face|it’s just cold|i always smile|can’t help smiling|can’t help it|my face is frozen|just happy|sit on floor and laugh|burst out laughing|blush|i blush|go red|i’m blushing|sigh|sigh happily|i’m happy':
        'You stop. It takes both hands. “It’s coming out at the *ears*,” says Sorrel.',
      'he’s cute|he’s hot|kinda hot|he’s kinda hot|kind of cute|he’s actually nice|he’s nice|really sweet|he’s really sweet|he’s sweet|he said thank you|said thank you to me|good guy|he’s good guy|he’s actually kind|he’s kind|he made guard’s baby sound sweet|lets guard sleep|he lets guard sleep|didn’t hurt me|he didn’t hurt me|he’s gentle|he’s funny|catching feelings|good dancer|he’s good dancer|he’s not so bad|he danced with me|want to go back to him|go back to him|forgot about crown|i forgot crown|forgot why we came|got distracted|distracted|he’s charming|have you seen him|he’s gorgeous|he smells nice|had fun|he’s lovely|he’s lonely|he’s really lonely|he’s just lonely|nice eyes|because he’s hot|he dances well|he can dance|he dances really well|really good dancer':
        '“He’s *weather*,” says Sorrel. “You don’t go soft on weather. You get a hat.”',
      'crown is stuck|dropped crown idea|forget crown|no join|crown won’t come off|grown into his head|can’t get crown|crown doesn’t come off|stuck on his head|grown on|didn’t get crown|couldn’t get it|it doesn’t come off|no crown|don’t have crown|attached to his head|still on his head':
        '“Then we take the *head*,” says Sorrel. She looks at your face. She says that it was a joke.',
      'go without me|i’m staying|take it and go|run sorrel|save yourself|go home sorrel|you go home|want to stay|i’ll stay here|leave without me|go on without me|i’ll catch up':
        '“Six years,” says Sorrel, “and I’ve never come home with less than I went out with.” She says that she means the harp.',
      'stop clock|shh clock|stop it ticking|quiet sack|sack be quiet|shush sack|hold pendulum|silence clock':
        'You put a hand in, and hold the pendulum. It goes on, in your *wrist*.',
      'play harp|pluck harp|strum harp|play little harp|pluck string|play tune on harp|play one note on harp|take harp out|take out harp|one note to cover chiming|play note':
        'You pluck a string of it, through the sack. All the candles on this side of the hall stand up.',
      'spoon on nose|hang spoon on my nose|spoon on my nose':
        'You hang a spoon on your nose. Sorrel looks at it for some time. “*Professionals*,” she says, to the pillar.',
      'got plan|need one more night|one more night|one more dance|one more day|new plan|have idea|trust me sorrel|sorry sorrel|don’t be angry|messed up|i have plan|promise i have plan|got idea|change of plan|trust me|i’ll get crown|i’ll handle it|let me handle|give me until morning|need more time|give me minute|need to think':
        '“That’s the face from the *cathedral*,” says Sorrel. “We were two days in that chimney.”',
      'hide behind pillar|duck|someone’s coming|peek round pillar|peek round|footman|shh footman|guards coming|guard coming|behind pillar quick|guards are coming|get down|crouch|keep voice down|someone will hear you|somebody will hear|lower your voice|they’ll hear us|sh someone|hide|keep quiet|hide sack|sack under my dress|hide sack under my dress|behind pillar|shh|hush|press against pillar|act natural':
        'You both get well in behind the pillar. There is a footman there already. He has a *ham*. Nobody says anything.',
      'have my share|keep my share|take my half|you take money|don’t want money|keep money|you can have my half|don’t care about money|it’s not about money|money isn’t everything':
        '“Don’t be *nice*,” says Sorrel. “I was going to cheat you. Now I shall have to do it properly.”',
      'punch sorrel|slap sorrel|fight sorrel|kick sorrel|push sorrel|shut up sorrel|mind your own business|none of your business|leave me alone|rat her out|call guards|tell on sorrel':
        '“*That’s* more like it,” says Sorrel. She has gone through your pockets, meanwhile, and put something in.',
      'steal sandwich from buffet|eat something from buffet|pie|steal cake|food in sack|steal snack|steal some food|grab some food|get snack|eat pie|eat the pie':
        'You try the table behind the pillar. You get as far as a small glazed quail. It has a *label* on its leg, with a date; and you put it back, under its napkin.',
      'give sorrel necklace|give her my necklace|pearl necklace|sorrel take this|give sorrel ring|something for sack|give her what i stole|empty my sleeves|show her what i stole':
        'You turn out your sleeves into the sack. Sorrel goes through it with one finger. “That’s *mine*,” says Sorrel. “That’s mine. *That’s* mine.”',
      'take spoon|give me spoon|steal spoon|borrow spoon|spoon in my pocket|spoon down my boot|spoon in my boot|spoon in my dress|pocket spoon|take one spoon|nick spoon from sack':
        'You slip one into your pocket. “*Thirteen*,” says Sorrel, who has her back to you. When you feel for it there is a button there, and a note of what you owe.',
      'look at myself in spoon|check my reflection in spoon|spoon as mirror|reflection in spoon|see my face in spoon|check my hair in spoon':
        'You look at yourself in the bowl of a spoon. You are upside down, and pink, and it is a great deal worse than she *said*.',
      'juggle spoons|play spoons|rattle spoons|spoon trick|throw spoons|bang spoons together|drum with spoons':
        'You get three of them into the air. Four come down. “Don’t *encourage* them,” says Sorrel. “They’ll all want to come.”',
      'drag her to exit|drag her to nearest exit|drag sorrel out|pull sorrel to door|need to leave now|leave right now|drag her out|make run for exit|push sorrel to door|get out of here now':
        'You get her as far as the side door. There are two pairs of galoshes beside it, in your sizes. “I can’t *rob* people who do that,” says Sorrel, and turns round again, and blames you.',
      'wrap clock in coat|muffle clock|wrap clock|scarf in sack|stuff my scarf in sack|muffle sack|wrap it in my dress|stuff something in sack|stop it ringing|stop it chiming|stuff sack so it stops ringing|pad sack':
        'You pack something soft in round it. It has stopped chiming. It has begun to *cough*. “That’s worse,” says Sorrel. “That’s somebody’s aunt.”',
      'you stole harp|stole HARP|why harp|harp really|harp of all things|seriously harp|who steals harp|harp is useless|can’t believe you stole harp':
        '“It was on its *own*,” says Sorrel. “It looked at me.”',
      'he knows|he already knows|he knows about clock|he told me about clock|king knows you stole clock|he saw you steal it|he knows you took clock|he knows about you':
        '“And he let me *lift* it?” says Sorrel. “With *my* back?”',
      'set clock wrong|change clock|turn clock back|wind clock|set clock to midnight|set clock wrong by hour|change time|put clock forward|move hands on clock':
        'You move the hands on by an hour. All over the palace you can hear people sit down to *breakfast*.',
      'jealous|you’re jealous|are you jealous|sorrel is jealous|admit you’re jealous|jealous much':
        '“Of *frostbite?*” says Sorrel. She counts the spoons again, rather loud, and gets a different number.',
      'you do flirting|you flirt with him|swap jobs|you dance with him|your turn to dance|you do flirting i’ll do spoons|you go dance with king|let’s swap|you distract him':
        '“I *tried*,” says Sorrel. “I gave him the shoulder, and the eyes, and the lot. He asked whether I should like the clock *wrapped*.”',
      'steal paper|steal contract|steal list of names|steal piece of paper|steal paper with names|get me that contract|steal it for me|nick paper from ysolt':
        '“*Names?*” says Sorrel. “What do they melt down to?”',
    },
    shoes: {
      'count shoes|how many pairs|count pairs':
        'Four hundred and eleven. Then there’s a bit of shelf with nothing on it. It has been dusted. You look at it, and then, without meaning to, at your own *feet*.',
      'my worst year|tell him my worst year|about my worst year|tell him about my bad year|year i never told sorrel':
        'You tell him, all of it, to the end. He doesn’t say that he is sorry. He gets up, and moves two pairs of shoes along, and leaves the space *empty*. “You keep it,” says Caelan.',
      'say next name|read label|take next label|read it out loud|read out loud|read next name|say names with him|join in|teach me names|learn names|learn names by heart|teach me all names|continue names|read it aloud|say names|say tilda name|tilda’s name with him|all their names with him|all names|read names|read them all out|read them all out together|help him with names|next name|say next one|read labels with him|carry on with names':
        'You read out the next. “*Bettina Roe*,” you say. “The year of the bad apples,” says Caelan; and you hear him put something down that he had been carrying.',
      'pick up shoe|hold boot|hold shoe|pick tiniest one up|tiniest one|smallest one|pick smallest|find smallest shoe|boot with hole|take shoe|look inside boot|take small boot|look at boot|pick up boot|pick up one of shoes|look in shoe|pick up clog|check inside shoes|hide stuff in shoes|people hide things in shoes|inside shoes|pick up smallest pair|smallest pair|dust smallest pair|smallest shoe|pick up small boot|pick up smallest pair and dust':
        'You pick up the small boot with the hole. There is a folded paper in it, to keep out the wet. Somebody has gone on *changing* the paper.',
      'try on shoe|put on shoe|borrow pair|feet are cold|my feet cold|wear pair|wear dancing pumps|try shoes on|try on pumps|slip my foot in|try on clogs|foot in shoe|see if it fits|cinderella|wear clogs|try pair on|try them on':
        'You put your foot to one of the clogs. It is just your size. He looks at that; and he moves the clog back, by an inch.',
      'mend shoe|sew shoe|fix hole|polish shoes|dust shoes|clean shoes|tie laces|line up shoes|tidy shoes|help him dust|help him clean|help tidy|wipe shoes|help polish':
        'You take a duster, and start at your end. He starts at his. You meet somewhere about the year of the *comet*.',
      'leave my boots|take off my shoes|give him my shoes|add my boots|one of my own shoes|my own shoes there|my own shoe|put my boots in row|my shoes next to|take off my boots|put my shoes here|put my shoes with others|kick off my shoes|place my shoes':
        'You take off your boots, and stand them at the end of the row. He has picked them up before you have let go. “*No*,” says Caelan. “Please. Put them on.”',
      'sit by him|stroke his back|fall asleep on his shoulder|rub his back|kneel next to him|kneel by him|kneel beside him|sit closer|sit next to him|lean on him|lean my head|shoulder to shoulder|sit beside him|sit with caelan|scoot closer|sit on floor with him|head on his shoulder|sit next to caelan|sit down next to him|shuffle closer':
        'You move over, until your shoulder is against his. It is like leaning on a window at night. After a time there is a place on it that has *cleared*.',
      'cry|i’m crying|tear up|start crying|tears in my eyes|sob|i’m in tears|tears run down|makes me cry|try not to cry':
        'You cry. It runs down as far as your chin, and doesn’t freeze. “May I?” says Caelan. He only wants to see what it does *next*.',
      'that’s beautiful|sweet of you|kind of you|remember all of them|good memory|lovely thing to do|you kept them|you remember everyone|so kind|so sweet|you’re good man|you’re good person|not bad man|you’re not bad man|you do care|beautiful thing to do|you’re kind':
        '“It’s only *arithmetic*,” says Caelan. “It’s merely that I can’t get it to come out.”',
      'that’s creepy|super creepy|that’s super creepy|weird|lot of shoes|that’s lot of shoes|tell him it’s weird|messed up|really messed up|fucked up|this is fucked up|bit creepy|serial killer|freaky|psycho|this is weird|kind of creepy|bit weird|creepy shoes|that’s weird|weirdo|bluebeard|so creepy|fetish|foot fetish|romantic or serial killer|serial killer thing|very romantic or serial killer':
        '“Yes,” says Caelan. “I did begin to see that, at about the *third* row.”',
      'tell him about my year|my best year|tell him story|tell him about my summer|my favourite year|tell you about my year|my worst year|tell him about best year|share memory|tell caelan about my life|tell him something happy|best year of my life':
        'You tell him about the summer with the ladder. He listens with his whole face. It is only afterwards that you see how very carefully he has not *asked* for it.',
      'get some sleep|you should sleep|tuck him in|sleep now|get some rest|take him to bed|need sleep caelan|you need rest|let’s sleep|come to bed|go to bed|four in morning|it’s four in morning|it’s late|bedtime|go to sleep':
        '“And who’d do *Tilda?*” says Caelan.',
      'lullaby|sing to him|hum softly|hum|sing quietly|sing lullaby|sing him to sleep|sing softly':
        'You hum, not very loud. He goes on with the names. By the next row they have begun to fall on the *beat*.',
      'say my name|my name next|put my name on list|will you say my name|my label|write my name on label|one day my name|remember my name':
        '“I’d so much rather have to *look round* when I say yours,” says Caelan.',
      'say nothing|don’t say word|not say word|keep quiet|stay silent|just listen|listen to him|listen|close door quietly|sneak away|leave him alone|leave quietly|tiptoe out|give him space|just sit there':
        'You let him go on. Two rows later he holds up a dancing pump, without a word, so that you can see the *bow*.',
      'give them back|send shoes back|return shoes|give years back|return them to girls|find owners|take shoes home|let’s return them|could bring them back|post them back|deliver shoes':
        '“I did write,” says Caelan. “They sent such *civil* answers. They’d all bought new ones.”',
      'light candle for them|light candles|light candle|say prayer for them|pray for them|minute silence|say prayer|flowers for them|put flower in shoe':
        'You light a candle, and stand it at the end of the row. It is a very small light. You can see, now, that the rows go on *round the corner*.',
      'steal shoe|steal one shoe|pocket shoe|take one shoe|hide shoe|nick shoe|put shoe in my pocket':
        'You have it under your arm before you have thought about it. He says eleven more names; and then he gets to where it was, and *stops*, with his mouth open, like a clock. You put it back.',
      'dry his tears|wipe his tears|wipe his eyes|wipe his face|wipe his cheek':
        'You put up a sleeve, and wipe his face for him. It’s perfectly dry. “I do go through the motions,” says Caelan. “One likes to keep one’s *hand* in.”',
      'ask if he’s ok|are you ok caelan|you ok|ask him if he’s alright|ask what’s wrong|is he ok':
        'You ask whether he’s all right. “I’ve got as far as the *M*s,” says Caelan. It’s a real answer. He’s thought about it.',
      'open window|let some air in|get up and open window|draw curtains|look out of window|let air in|fresh air':
        'You get up, and let some air in. It is *warmer* out there than it is in here. You can smell the stables. “Horses,” says Caelan. “I’d somehow thought that they would have stopped.”',
      'label that says caelan|write caelan on label|label for caelan|label with his name|put label on him|add his name|add caelan name|write label for him|his own label':
        'You write it out, and stand it up in front of his bare feet. He reads it twice. “And which *year?*” says Caelan. He would really like to know.',
      'liked maud|like maud|maud sounds fun|maud sounds nice|would have liked maud|friends with maud|i’d have liked maud|sounds like maud was fun':
        '“Everybody did,” says Caelan. “She owed them all *money*.”',
      'broke my arm too|broke my arm once|broke my leg|i broke my arm|had broken arm|broke my wrist|broke my foot|i broke bone|my arm was broken':
        'He puts a hand to his own, in the same place. “It’s the *itch*,” says Caelan, “isn’t it? Under the plaster. One goes about looking at other people’s knitting needles.”',
      'picked rubbish years|rubbish years|gave you bad years|bad years|gave you their worst|only gave bad years|you got rubbish years|they gave you leftovers|good for them':
        '“There’s always a *Thursday* in it,” says Caelan. “With a cake, or a heron. They don’t notice that they’ve put it in.”',
      'shoe with no label|look for shoe with no label|shoe without label|missing label|unlabelled shoe|odd shoe|find odd one out|which has no label':
        'There is one, right at the end: a man’s slipper, split at the side. “That’s mine,” says Caelan. “I only wanted to see it in a *row*.”',
      'swap labels|swap two labels|switch labels|mix up labels|change labels|move labels|muddle shoes|swap shoes round|mix up shoes':
        'You change two of them over. He comes along the row; and he stops, and says both names, to the right shoes, and waits, quite kindly, until you have put it *straight*.',
      'stop asking women for years|stop taking years|just stop|don’t take any more|stop asking for years|no more years|you could stop this|could just stop asking|stop bargain':
        '“I did stop,” says Caelan, “for a *morning*. They’re still finding the hay carts.”',
      'nice legs|great legs|nice knees|nice shirt|like your shirt|you’re in your shirt|no trousers|put some trousers on|great legs for man on floor':
        '“They’re my *father’s*,” says Caelan, and pulls the shirt down over his knees. It isn’t clear which he means.',
      'finish name|finish tilda|say rest of name|finish saying tilda|go on tilda|don’t stop at tilda|carry on tilda':
        '“—Marsh,” says Caelan. “The year that she very *nearly*.” He turns the label over. That is all that she wrote on it.',
      'bring him shoes|give him his shoes|put shoes on him|his feet are bare|warm his feet|put socks on him|rub his feet|your feet must be cold|cover his feet|give him socks':
        'You do what you can for his feet. They leave your hands white to the wrist. “I’d forgotten that they were *there*,” says Caelan. He moves a toe, and watches it happen.',
    },
    thaw: {
      'it’s only flower|it’s just flower|ysolt it’s flower': '“It’s *one*,” says Lady Ysolt. “They come in *drifts*.”',
      'primrose in buttonhole|put primrose in buttonhole|flower in his buttonhole|give caelan primrose|pin primrose on caelan':
        'It takes three goes; he will breathe. Then it is in, a little crooked, with a heel mark on it. “*Your Majesty*,” says Lady Ysolt. “It’s only a flower,” says Caelan. “It’s *mine*.”',
      'it was me i brought it|i brought flower in|brought it in on my shoe|say it was me|blame me for flower|i did it':
        '“On your *shoe*,” says Lady Ysolt. Everybody looks at your shoe. There is a daisy on it. You would have sworn that there wasn’t.',
      'open big doors|open doors|let air in|open front door':
        'You put your shoulder to the doors. They have always opened like a breath let go. Today they *drip*, and stick, and then there is a smell of wet grass; and forty people say “Oh”.',
      'protect flower|scarf round primrose|my scarf round primrose|put scarf round primrose|stand between ysolt and flower|between ysolt and flower|between them|plant it in pot|in pot|put flower in pot|plant in pot|stand over primrose|save primrose|shield flower|my hands round primrose|hands round primrose|hands round flower|guard primrose|glass over flower|replant flower|help flower|cover primrose|kneel by flower|build fence round it|little fence|fence round flower|wall round flower|rescue flower|fix flower|save flower|protect primrose|straighten flower|put primrose upright':
        'You get down on the flags, and put your hands round it. Nobody has ever knelt in this hall to anything so *small*.',
      'smell flower|smell primrose|water flower|water primrose|sniff flower|touch flower|stroke primrose':
        'You bend, and smell it. It smells of a ditch in March. All down the hall people have bent forward too, without moving their *feet*.',
      'step on ysolt foot|push ysolt|slap ysolt|kick ysolt|kick her shins|shins|trip ysolt|punch ysolt|shove her|push her off|stamp on her foot|push her away|push lady ysolt|shove ysolt|tackle ysolt|knock her over|hit ysolt|stand on her foot':
        'You give her a shove. “*Oh!*” says Lady Ysolt, in quite another voice. It is somebody’s *voice*. It gets as far as the back of the hall.',
      'ring bell|ring it again|go to bell tower|pull rope|ring thaw bell|ring it louder|listen to bell|find bell':
        'You go and get hold of the rope, below the man who has it already. He is in tears. His family have been the bell ringers here for nine generations, and he is the first to *ring* it.',
      'kiss caelan|kiss him|kiss king in front of everyone|kiss king|kiss him in front of everyone|grab him and kiss|kiss':
        'You kiss him, before the whole court. There is a noise like a lake in April. It is the *chandeliers*.',
      'smile at him|take his hand|stand next to him|stand by caelan|smile at caelan|hold his hand|go to caelan|look at caelan|stand with caelan|hold caelan hand|water off his face|wipe water off his face|wipe his face|walk over to him|stand beside king|smile back|run to him':
        'You go and stand next to him. There is a puddle where he is. Now you are both in it.',
      'cheer|jump for joy|three cheers|three cheers for flower|long live primrose|punch air|finally|shout long live|celebrate|yay|clap|it’s spring|hooray|woohoo|happy spring|shout spring|clap my hands|shout hooray|whoop|applaud|spring is here|yippee|finally spring':
        'You cheer. It is very loud. Behind a fan, in the second row, somebody says “*Hooray*”, as one might try on a hat.',
      'open windows|open doors|open curtains|open window|let some air in|let air in|let light in|open all windows|throw open doors|fresh air|let spring in|smash windows':
        'You throw a window open. What comes in is *mud*, and a cow, a long way down. An old duke takes off his glove, and puts his hand out into it.',
      'jump in puddle|splash|dance in water|dance in puddle|shoes off dance|shoes off|throw my shoes off|take shoes off|stamp in puddle|paddle|puddle|splash in puddle|splash ysolt|splash everyone|barefoot in puddle|splash water at ysolt':
        'You jump in it with both feet. It goes all the way up Lady Ysolt. “Oh, I *say*,” says the second row.',
      'just flower|only flower|just primrose|that’s ridiculous|shout at ysolt|tell ysolt to stop|ysolt bully|tell ysolt she’s bully|bully|leave it alone|it’s not treason|leave flower alone|leave primrose alone|how dare you|poor flower|poor primrose|that was mean|it’s flower not treason|you monster|what did it do to you|you bitch|it’s plant|just plant|it’s only plant|lady it’s plant|it’s just weed|only weed':
        '“That’s how it *starts*,” says Lady Ysolt. “First it’s a flower. Then there’s a *bee*.”',
      'sorrel run|sorrel grab stuff and go|grab stuff|sorrel we should go|time to go|let’s go sorrel|escape now|get sorrel out|sorrel get sack|time to leave sorrel|run for it|get out while we can|sorrel let’s leave':
        '“*Now* they want to go,” says Sorrel. She is up to the ankles in palace. “I left the sledge on the *snow*.”',
      'take off coat|take off gloves|take off scarf|i’m warm|it’s warm|getting warm|unbutton my coat|so warm|take off my shawl|getting hot|i’m sweating|roll up my sleeves|take off my jacket':
        'You take off your gloves. A hundred people look at your hands, and then, with an effort, somewhere else.',
      'it was me|my fault|i did it|i made it thaw|blame me|take blame|don’t blame him|arrest me|it’s mine|flower is mine|i grew it':
        'You say that it was you. “My dear,” says Lady Ysolt, “nobody was going to say that it was the *mice*.”',
      'laugh at ysolt|laugh|laugh in her face|you’re fired ysolt|point and laugh|giggle|mock ysolt|ysolt is wet|ysolt behind you|look behind you ysolt|your wall is melting':
        'You laugh. It is the real one, with the snort. An icicle comes down at the back, and then, to be in the fashion, *nine* more.',
      'pick flower|pick primrose|give caelan flower|give him flower|flower in his buttonhole|flower behind ear|flower in hair|hide flower|flower in my pocket|put flower in his hand|give king primrose|squashed primrose in my hair|scoop up flower|scoop up primrose|stick it in my hair|wear primrose|put flower in my hair|scoop up what’s left|keep flower':
        'You put your hand down, to pick it. It takes hold of your *finger*. It has come a long way, and would like to see what happens.',
      'look under her heel|lift her heel|lift her foot|check under heel|look under ysolt shoe|peek under her heel|look under shoe':
        'You get your cheek down to the floor. There is a good deal of heel. Behind it, in the dark, something yellow has *moved over*.',
      'get foot off flower|foot off flower|foot off my flower|move your foot|get off flower|lift your foot|take your foot off|get off my flower|get your fat foot off|move your heel':
        '“There is nothing *under* it,” says Lady Ysolt. She is standing a little higher, on that side, than she was.',
      'check date|what date is it|check calendar|look at clock|take clock from sorrel|check clock|check time|take clock back from sorrel|see what month it is':
        'You get the clock out of Sorrel’s sack. It says a quarter to *April*. It has the look of a clock that would rather not be asked.',
      'wasn’t me|not me|didn’t do it|nothing to do with me|that wasn’t me|not my fault|wasn’t me i swear|i didn’t do anything|don’t blame me':
        'You say so. Everybody looks at the wet prints across the floor. They are just your size, and there is a daisy in the *fourth*.',
      'let them have spring|let spring come|they need spring|look at their lips|people are cold|courtiers are freezing|let people be warm|let it thaw|people want spring':
        '“They *like* it,” says Lady Ysolt. “One of them told me so, only in the—” She looks along the front row. It has begun, here and there, to go *pink*.',
      'everybody calm down|calm down everyone|only weather|just weather|it’s only spring|don’t panic|relax everyone|calm down it’s only weather|nothing to worry about':
        'You tell them that it’s only weather. It drips. A marquis puts up a finger to it, and looks both ways; and then the finger goes into his *mouth*.',
      'find you new job|new job for ysolt|find ysolt job|get another job|job centre|find you something else|you could be gardener|we can find you something|scared about your job|update your cv':
        '“And what should I *put?*” says Lady Ysolt. “*Reason for leaving: daffodils?*”',
      'arrest primrose|arrest flower|arrest sun|call guards on flower|put flower in prison|then arrest sun|arrest it then|treason arrest|flower on trial':
        '“*Guard*,” says Lady Ysolt. The guard looks at the primrose, and he looks at the size of his hands. “I’d want it to come *quietly*,” says the guard.',
      'look for more flowers|look between flagstones|look for another flower|search for more primroses|any more flowers|check other flagstones|look for more':
        'You go along the cracks. There’s a second, by the door, no bigger than a pin. A very small page has found it, too. He puts his foot *beside* it, and looks at the ceiling.',
      'pour wine on flower|wine on roots|pour wine on roots|give flower drink|pour wine on it|give it wine|courtiers’ wine on roots|water it with wine|tip my drink on it':
        'You give it somebody’s wine. It puts out a leaf; and then, after a moment, another, on the other side, to *steady* itself.',
      'paid actor|flower is paid actor|flower is fake|it’s fake|it’s plastic|not real flower|flower is joke|it’s silk flower|part of show':
        'You explain that it has been engaged for the evening. The primrose bows, as far as the heel lets it.',
      'pick up flagstone|lift flagstone|look under flagstone|lift stone|dig up floor|look under floor|pull up flagstone|pick up stone|see what’s growing under':
        'You get your fingers in, and heave. It is all white down there, and busy, and pointing *up*. You let the stone back, as softly as the lid of somebody else’s birthday.',
      'i was born early|i was early too|mum said i was early|premature baby|mum said about me|born early|i came early':
        '“And did anybody put a *heel* on you?” says Sorrel. She doesn’t look at you when she says it.',
      'steal her shoe|steal ysolt shoe|take her shoe|take ysolt shoe|pull her shoe off|grab her shoe|steal lady ysolt’s shoe|nick her heel|take off her shoe':
        'You have it off her before she can put it down. Lady Ysolt stands there, on one leg, in a stocking that has been *darned*. It is very small, good, poor people’s darning.',
    },
    last: {
      'kneel|sit down next to him|sit next to him|kneel down with him|get on my knees|sit on floor with him|kneel too|kneel next to him|crouch down|kneel in front of him|kneel beside caelan|kneel with him':
        'You get down as well. “That rather defeats the object,” says Caelan. But he looks across at you, and not up, and it seems to make the whole hall a good deal *smaller*.',
      'help him up|stand up|pull him up|help him to his feet|to his feet|don’t kneel|you don’t have to kneel|stand up caelan|get up caelan|off your knees|please get up|help caelan up|tell him to stand up|get up|off floor|get up off floor|stop embarrassing yourself|you’re embarrassing yourself|embarrassing|get off your knees|you look silly down there':
        'You give him a hand up. He comes; and then he goes down again. “I’ve been *practising*,” says Caelan.',
      'kiss him|kiss forehead|kiss crown|kiss the crown|kiss ice|kiss caelan|kiss king|kiss his forehead|kiss his lips|kiss him in front of everyone|kiss|kiss him first|kiss him before i decide|kiss him and decide after|kiss then decide':
        'You kiss him on the forehead, just under the ice. It *moves*. Everybody hears it.',
      'hold his face|touch his face|stroke his hair|ruffle his hair|touch his cheek|brush his hair|wipe his tears|hand on his cheek|fingers through his hair|stroke his cheek|hold his hand|take his hand|cup his face|caress his face|hug him':
        'You put your hand to his cheek. It is cool, as other people’s are who have just come in from the garden.',
      'get you dog|buy dog|find you dog|we’ll get dog|puppy|i’ll get you dog|get dog together|cat|have cat|get cat|get you cat|buy him dog|have dog|i’ll buy you puppy|give him dog|let’s get dog|can have dog now':
        '“A *large* one?” says Caelan. He has quite forgotten that he is on his knees.',
      'can’t choose|don’t know what to do|too hard|not ready|can’t decide|give me minute|need time|don’t know|i can’t|won’t do it|need to think|what should i do|can’t do it|i can’t do|i can’t do this|hesitate|don’t make me choose':
        '“There’s no hurry,” says Caelan. He listens to that. “I do always *say* so, don’t I?”',
      'hug sorrel|comfort sorrel|give sorrel spoon back|give sorrel her spoon|wipe sorrel tears|wipe sorrel nose|sorrel don’t cry|don’t cry sorrel|don’t cry|give sorrel hanky|give sorrel tissue|hold sorrel|arm round sorrel|give sorrel handkerchief':
        'You give Sorrel your sleeve to blow her nose on. It comes off. “It was only *pinned*,” says Sorrel, and cries harder.',
      'shout at court|tell courtiers|speech to court|everybody out|tell court go home|look at court|ask everyone what they want|ask everyone|tell them to leave|address court|glare at courtiers|stop staring|tell courtiers go away|what are you all staring at':
        '“What are you all *looking* at?” you say. They look at one another. It is plain that nobody has ever known.',
      'leave crown|don’t want crown|crown to sea|keep your crown|don’t take it|i don’t want it|don’t want it|keep crown|not take crown|don’t touch it|hands behind my back|hands in my pockets|put my hands behind me':
        'You put your hands behind you. The crown slips by a finger’s breadth, and hangs over one ear. It has never looked so much like a *hat*.',
      'let’s go caelan|come home with me|stay with me|run away with him|run away with caelan|let’s elope|come away with me|take you home|come live with me|run away together|come with me|come with me caelan':
        '“In *this?*” says Caelan. But he looks at the doors. He looks at them for some time, and at how they open outwards.',
      'thank you|thank caelan|thank you for dance|thanks for dance|thank him|good dance':
        '“It was in three,” says Caelan. “I’d never got further than *one*.”',
      'hum waltz|dance again|one more dance|last dance|waltz again|ask him to dance|dance with him|dance with caelan|dance first|shall we dance|let’s dance|invite him to dance|sing waltz':
        'You hum it: the one in three. He can’t get up, and he can’t keep still. The Winter King waltzes from the *waist*.',
      'i’d have summer|go to beach|take him to beach|we’d go to beach|open bakery|i’d open bakery|i’d travel|see world|hot summer|melt it|let it melt|i’d melt it|give you summer|show you spring|beach|show you sea|i’d go home|go fishing|i’d build snowmen|make snowmen|ski|teach you to ski|teach him to ski|go skiing|sledge|i’d have snowball fight|throw snowballs|go sledging|eat ice cream|make ice cream':
        'You tell him what you would do with the first of them. It takes about a minute, and has a tea tray in it, and a *hill*. “Down it?” says Caelan. “On *purpose?*”',
      'wipe my eyes|cry|i’m crying|tears|start crying|sob|tear rolls down|crying':
        'You cry. It runs down your face, and falls on the flagstones. Where it has fallen there is a small green *point*.',
      'don’t die|don’t want you to die|you can’t die|you won’t die|don’t want to lose you|i won’t let you die|stay alive|please don’t die':
        '“I hadn’t *planned* to,” says Caelan. “But I’m told that it’s what makes people look so closely at a Tuesday.”',
      'you’re free|tell him he’s free|he’s free now|you can go now|you’re free now|free at last|set him free':
        '“*Free*,” says Caelan. He looks at it from both ends. “And what do people do with it in the *afternoons?*”',
      'put my hands on crown|hands on crown|rest my hands on crown|don’t pull yet|hold crown but don’t pull|hands round crown|feel crown first|hold crown gently|touch crown with both hands':
        'You lay a hand on either side of it. Nobody breathes. It isn’t cold; it is only *waiting*, like a horse that knows the way. “There’s no hurry,” says Caelan, into your sleeve.',
      'throw it to sorrel|throw crown to sorrel|give crown to sorrel|hand it to sorrel|toss sorrel crown|pass crown to sorrel|sorrel catch crown|let sorrel have crown':
        'You look across at Sorrel, and nod at it. She has never in her life not caught a thing. She puts both hands behind her. “I’ll take the *clock*,” says Sorrel.',
      'put crown on sorrel|put it on sorrel|put it on sorrel’s head|crown sorrel|make sorrel queen|sorrel wear it|queen sorrel|sorrel should be queen':
        'She backs into a duke, with a spoon up on either side. “You put that on *me*,” says Sorrel, “and I’ll pawn it with my head in.”',
      'put crown on ysolt|put crown on lady ysolt|crown ysolt|make ysolt queen|make ysolt wear it|give ysolt crown|hand crown to ysolt|give crown to ysolt|let ysolt wear it|put it on ysolt':
        'You look about for the regent. There is a fan on the floor, and a draught. “She held it for me once,” says Caelan, “while I did up my boot. She has never said what it was *like*.”',
      'don’t want to be rich|don’t want money|not about money|want you to sleep|want you to rest|want you to be happy|just want you to sleep|rather you slept':
        '“I’d want *waking*,” says Caelan. “That’s what has always stopped me. One would have to ask somebody, and they’d have to say yes.”',
      'put spoons down|sorrel put spoons down|drop spoons|this is serious|sorrel this is serious|sorrel be serious|sorrel put those spoons down':
        '“They *are* serious,” says Sorrel, and wipes her nose on one. “They’re for *fish*.”',
      'nobody should do this|nobody should have to do this|nobody deserves this|too long for anyone|not fair on you|it isn’t fair|nobody should carry that|400 years is too long|four hundred years too long|nobody for 400 years|nobody for four hundred years|nobody deserves so long':
        '“I did ring for a *relief*,” says Caelan. “There’s a bell, on the third landing. I don’t believe, now, that it’s fastened to anything.”',
      'give years back|give them their years back|give names their years back|return years|give brides years back|years back first|give everyone their year back':
        '“I’ve *lived* them,” says Caelan. He goes through his pockets all the same. There’s a button, and half a dance card, and some rain.',
      'say my real name|tell him my real name|tell caelan my name|my real name is|tell him my name|give him my real name|say my name to him':
        'You tell him. He has known it since the kitchen roof. “Yes,” says Caelan, “but that time I was only *listening*.”',
      'not good at giving back|not good at giving things back|bad at giving things back|thieves don’t give back|i only take|thief not good at giving|i’m thief i take things':
        '“I’ve been given things for four hundred years,” says Caelan. “I shouldn’t call it an *accomplishment*.”',
      'put it down somewhere|put it on mountain|leave it on mountain|leave winter somewhere|bury crown|put winter in sea|hide crown|take it to north pole|leave crown in snow|throw it in lake|put it down on mountain':
        '“We’re *on* the mountain,” says Caelan. “I did try leaving it on the next one. It walked home. It was very civil about it.”',
      'melt it down|melt crown|make rings|turn it into rings|rings for everyone|melt it into rings|make jewellery from crown|melt it down into rings':
        '“They’d each have one cold *finger*,” says Caelan. He looks along his own. “I dare say that they’d think it was the weather.”',
      'i’d sleep in|i’d have slept in|slept in for most|sleep till noon|sleep until noon|i’d sleep all winter|hibernate|sleep through winter|i’d stay in bed':
        '“All *winter?*” says Caelan. “Like a *bear?*” He looks round at the court. You can see him working out which of them would snore.',
      'i’d learn harp|i’d have learned harp|learned harp|learn piano|learn to cook|learn language|learn to play something|learn to swim|read every book|read all books':
        '“I did learn *everything*,” says Caelan, “by about the second century. And then there was nobody whom it would surprise.”',
      'lever it off|use spoon|spoon to lever|use spoon to lever it off|lever crown off with spoon|pry it off with spoon|spoon under crown|prise it off':
        'You borrow a spoon, and feel for the edge. “It’s *loose*, you know,” says Caelan, from below. “You needn’t open me like an egg.”',
      'rent it out|rent out winter|charge for winter|sell tickets|hire it out|one winter at time|lease winter|rent winter with deposit|charge deposit':
        '“Forty a week,” says Sorrel, through her tears. “Fifty with the *icicles*.”',
      'sell it to somewhere hot|sell winter to desert|send winter to desert|give winter to hot country|somewhere hot|send it to desert|sell winter somewhere warm|they’d love winter':
        '“They did write for a sample,” says Caelan. “It was *water*, when it came. They’ve asked for a great deal more of that.”',
      'read names out loud|say all names|read out names|say names|read all of them out loud|say every name|give it back to names|names of brides':
        'You begin at the top. You have got as far as Anneke Vos when a voice among the courtiers says, “I *knew* her.” It is a very old voice. It has taken off its glove.',
      'ask courtiers to vote|take vote|show of hands|vote on it|let people vote|hands up who|put it to vote|ask court to vote|courtiers vote':
        'You ask for a show of hands. Nobody moves. Then a duke puts his up, to see to his wig; and he looks at it, up there; and he *leaves* it.',
      'sorrel hug him|sorrel come hug him|group hug|sorrel hug caelan|sorrel come here and hug|sorrel come|sorrel come over':
        'Sorrel comes. She hugs him hard, and furiously, with her eyes shut. When she has let go there is a spoon in *his* pocket. She has never before done it in that direction.',
      'take it off gently|take it off slowly|take it off carefully|lift it off gently|lift it little|loosen it gently|take it off him gently|ease it off':
        'You lift it, by the width of a finger. It comes. “*Oh*,” says Caelan, with his eyes shut. “There’s a *breeze*.” You let it down again, to think.',
    },
  },
};
