/*
 * Supplies the replies a text story gives when the player tries something off the main path, as
 * plain data with no logic of its own. Each entry pairs a key, holding several phrasings of one
 * action separated by "|", with the single passage of prose that answers them. The entries sit on
 * two levels: a story-wide table, and a table for each scene, so one action can be answered
 * differently depending on where it is tried. Nothing here splits the keys, compares them with
 * input or chooses between the levels; that falls to whatever reads the exported object. The
 * import is type-only, so it is erased at build time and adds no runtime dependency.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Splitting 'throw plum lian|throw plum|throw stone lian|chuck plum' on "|" gives four phrasings
 * for one reply, so a stray "|" adds a phrasing. Keys are lower case and use the curly ’, which
 * needs no escaping in single quotes; a straight apostrophe would make a different string. The
 * compiler rejects two identical whole keys in one table, but not one phrasing repeated inside two
 * different keys. 'hold dustpan' stands both in tale and in scenes.opening with different prose,
 * so edit both if the action changes. The asterisks around stressed words are part of the stored
 * text.
 */
export const quietFistReactions: StoryReactionsToPlayer = {
  tale: {
    'hug lian|hug lian yue|cuddle lian|put arm lian|hold lian':
      'You put your arms round Lian Yue. You have them round a post. “Anybody would have seen *that* coming,” says Lian Yue, behind you. Then, since you are still standing there with your arms out, she walks back round, and gets into them.',
    'hit lian|punch lian|fight lian|kick lian|attack lian|slap lian|push lian':
      'You go for Lian Yue. It is six steps. At the third she says “*Elbow*,” and at the fifth she says “*Lace*,” and you do not get to find out about the sixth.',
    'throw plum lian|throw plum|throw stone lian|chuck plum':
      'You throw it at Lian Yue, as hard as you can. She eats it.',
    'spit plum stone|spit stone|spit stone wall|spitting contest|spit':
      'You spit the stone over the wall. You both listen. Nothing. “You want to go more *left*,” says Lian Yue. “Mr Wen’s used to it.”',
    'kung fu pose|do karate|crane kick|show moves|strike pose|karate chop|do kung fu|fighting stance|backflip|do cartwheel':
      'You do the Crane. You have it from a plate at home. “That’s a *heron*,” says Lian Yue. She walks all the way round it. “It’s a heron who’s lost something.”',
    'i know kung fu|black belt|i’m master|i do karate|i know karate|i’m great fighter|i can fight|i’m strong':
      '“*Good*,” says Lian Yue. “Then you’ll know what to do with this.” It is a mop.',
    'war cry|shout hiya|hiya|yell hiya|battle cry|roar':
      'You let out a terrible shout. It goes down the whole valley, from rock to rock. At the bottom somebody’s grandmother shouts back that she is *coming*.',
    'meditate|cross legs|empty mind|close eyes breathe|om|sit meditate|do yoga|deep breath|take breath':
      'You sit down, and empty your mind. It goes out quite easily. Then it comes in again, from underneath, and it is soup.',
    'teach me punch|show me move|teach me trick|how to punch|make fist|show me punch|teach me kick':
      '“Give me your hand,” says Lian Yue. She folds the fingers in, one after another, and puts the thumb on the outside. Then she opens them all again, in the same order. “That’s *both* of them,” says Lian Yue.',
    'race lian|race you|arm wrestle|challenge lian|bet lian|race':
      '“To the pine,” says Lian Yue. “I’ll give you a start.” She gives you as far as the pine. When you get there she is sitting in it, with your hat on.',
    'rock paper scissors|play game|play cards|play rock|bored|play chess':
      'You play Stone, Cloth, Shears. She has stone when you have stone, and cloth when you have cloth, eleven times. “It’s your *eyebrow*,” says Lian Yue. “Keep still. No, the other one.”',
    'make dumplings|cook dumplings|dumpling lian|cook for lian|give lian dumpling|make soup|cook dinner':
      'You make dumplings, out of what there is, which is rice, and plum. They are terrible. Lian Yue sits down with her back to you, and eats nineteen.',
    'give lian food|give lian flower|give lian present|give lian tea|offer lian':
      'Lian Yue has caught it before she sees that it was not thrown. “Oh,” says Lian Yue. She looks all round it, for the trick. She holds it in the hand that she does not hit with.',
    'dance|start dancing|dance lian|do dance|bust move':
      'You dance. It is what they do at home, at the end of the harvest, with a pole. Lian Yue’s foot has begun to go. “That’s a *block*,” she says, “and a block, and a— who *taught* you people?”',
    'sing|sing song|hum tune|start singing|whistle tune':
      'You sing the one about the ox who would not cross. Down in the valley an ox puts you right about the second line.',
    'tell joke|joke|crack joke|make laugh':
      'You tell the one about the monk and the ladder. Lian Yue does not laugh. You are half-way through your rice when there is a noise from the roof, and a tile comes down.',
    'call mum|phone mum|text mum|write mother|call my mother|write to mum|shout mum|phone someone|phone home':
      'You go to the edge, and shout that you are all right. It takes its time. “PUT A *HAT* ON,” says the valley.',
    'take selfie|selfie|take photo|take picture|draw picture|paint picture|take pic|pic':
      'You scratch it on the wall with a nail: the mountain, and a small proud person on the top. “Who’s that *behind* you?” says Lian Yue. You look. You had drawn the broom, and not noticed.',
    'jump leaves|kick leaves|throw leaves|play leaves|roll leaves|dive leaves':
      'You take a run, and jump in. It is the best moment of the whole three weeks. It is very long, and gold, and goes *whoosh*. Then you hear that the sweeping has stopped.',
    'feet hurt|my feet hurt|blisters|sore feet|i’m sore|everything hurts|my legs hurt|back hurts|ow|ouch|ow my back|knee hurts|ow hurt':
      '“Show me,” says Lian Yue. She whistles. “That’s a *beauty*. I had one like that in my second year. I called it Ming.”',
    'i’m angry|so angry|lose temper|i’m furious|hate this|i hate this|i’m mad':
      '“Where do you keep it?” says Lian Yue. You show her: here, behind the teeth. “That’s no good,” says Lian Yue. “It’ll get on the *rice*.”',
    'can’t do this|i’m useless|too hard|i’m bad at this|not good enough|i’m weak|i can’t do it|i’m terrible at this':
      '“You fell *quieter*,” says Lian Yue. “I was on the roof. I only heard it once.”',
    'my dad died|my mum died|i lost someone|my gran died|my friend died|my brother died|my dog died|my grandad died':
      'Lian Yue comes down, and sits next to you. She puts a plum in front of you, and a plum in front of herself, and then, not looking, a third, by the empty place. Nobody says whose it is. It is a good one.',
    'i’m lonely|i miss home|homesick|miss my family|no friends|miss my mum|want to go home':
      '“First winter,” says Lian Yue, “I used to lay six extra *bowls*.” She moves along the wall. It is just as hard there. But it has been sat on, and is a bit warm.',
    'hold dustpan|get dustpan|help master sweep|hold pan':
      'You hold the dustpan for Shan Bo. He stops. Ninety years, and every sort of hero has been over that step. He sweeps in one leaf, and then the two of you stand there and look at it, in the *pan*.',
  },
  scenes: {
    opening: {
      'you’re master|you’re master shan|you are master|you are shan bo|i know it’s you':
        '“I’m *ninety*,” says the old man. It isn’t a no. He looks to see whether there’s a leaf on the place where you landed. There is. He is delighted.',
      'look through gate|peer through gate|look in gate':
        'There’s a yard. It has been swept. There’s a rack full of dusty swords, a teapot with three cups, and a wall with a great many *heel marks* on it, rather high up.',
      'count leaves|count the leaves':
        'You get to sixty-one. Then one comes down. “*Sixty-two*,” says the old man happily. He has been keeping count as well. He started in the spring, sixty years ago.',
      'look in bundle|open bundle|open my bag|look in my bag|check my pack':
        'A clean shirt, a letter to Master Shan, and your mother’s rice cake, with a bite out of it. You didn’t bite it. On the wall the young woman wipes her *chin*.',
      'hold dustpan|help sweep|help old man|offer help|help him sweep|get dustpan|start sweeping|help you|help with that|can i help|offer sweep|sweep for him|offer to sweep|sweep for you|can i sweep':
        'There is a dustpan against the wall, as good as new. You hold it for him. The old man looks at you, and at the pan. “It’s generally *Where’s the master*,” he says. He sweeps in one leaf, like somebody signing his name.',
      'stay lying|lie here|stay here|look sky|enjoy sky|keep lying|watch clouds|stay down|stay on floor|look clouds':
        'You stay where you are. There is a cloud like a boot, and a cloud like a smaller boot. “Nobody’s ever *stayed*,” says the young woman on the wall. The old man has leaned on his broom to see which cloud.',
      'jump over leaves|run past|run gate|run through|charge gate|sneak past|sneak gate|jump leaves|rush him|run|sneak in|try sneak in|sneak|jump broom|run past him':
        'You run at it. There is the sky again. It has moved on a bit since you were last here.',
      'tiptoe|walk carefully|step carefully|avoid leaves|go around leaves|careful leaves|mind leaves|mind the leaves|tiptoe leaves|tiptoe round leaves|go round leaves|go round leaves this time':
        'You go round every single leaf, on the tips of your toes. It takes you until noon. “*Good*,” says the old man, at the last. You are so pleased that you step back.',
      'crawl|crawl gate|crawl through|roll gate|slide under|crawl past|roll past':
        'You go through on your stomach. It is very well thought of, on the wall. Then, by a process that you cannot follow, you have gone through on your *back*, and in the other direction.',
      'put leaf back|pick up leaf|fix leaf|tidy leaves|give leaf|put leaves back|pick leaf':
        'You put one back. The old man bends down to it, and turns it by about a hair. “It was looking at the *gate*,” he says.',
      'laugh|laugh at myself|start laughing|giggle|haha|laugh hard|laugh cry|can’t stop laughing':
        'You lie there, and begin to laugh. You had not planned to, on this mountain. The old man laughs too. He has no idea at what, and holds on to the broom for it.',
      'wave girl|hello girl|hi girl|wave|hello|hi|greet woman|hello up there|wave woman|hey girl|hey plum girl|plum girl|flirt girl|wink girl|talk girl':
        '“Hello,” says the young woman on the wall. She moves her feet along. There is room there now for somebody’s *head*.',
      'bow|bow old man|bow deeply|greet old man|show respect|bow to him|kneel|bow low|bow very low|bow head|bow master':
        'You bow. “A bit lower,” says the old man. You bow a bit lower. “*There*,” says the old man, with delight; and from down there you can see it too. It has got a *ladybird* on.',
      'punch old man|fight old man|hit old man|attack old man|kick broom|kick old man|push old man|hit him|grab his leg|trip him|headbutt old man|fight him':
        'You know exactly what you are going to do to him. You have time, on the way down, to go through it again, and you cannot find the mistake.',
      'not fair|you cheated|that’s cheating|cheat|you tripped me|unfair|you pushed me|totally unfair|was unfair|not fair that|that was mean':
        '“I was over *there*,” says the old man. He shows you where. He has swept it.',
      'you’re master|you’re him|i know who you are|you’re shan|old man is master|must be master|you are the master|reckon you’re master|think you’re master|bet you’re master|you’re the master':
        'The old man looks over one shoulder, and over the other. “Don’t tell the *leaves*,” he says. It might mean anything. On the wall somebody has got a bit of plum down the wrong way.',
      'my village|village danger|kuo coming|bandits coming|tell him village|save my village|need help village|forty men|they’re coming for rice|three weeks|village burned|village burned down|my village is gonna|village in trouble|iron kuo coming|need see master|see master urgent|it’s urgent|urgent':
        'You tell him: the rice, and the forty men, and the new moon. It all comes out in the wrong order. The broom has stopped. “And how’s your *mother*?” says the old man.',
      'pay him|give old man money|bribe old man|give coin|offer money|bribe him|give him money|slip coins|few coins|give coins|pay old man':
        'He turns the coin over, and likes both sides. “That’s a good one,” says the old man. He puts it down, among the leaves, where it goes.',
      'take shoes off|take off shoes|barefoot|take my shoes':
        'You take your shoes off, and set them side by side on the step. The old man looks at the hole in the left one. He goes and finds a leaf that is the same shape, and lays it in. “*There*,” he says.',
      'sit next to him|sit down|sit beside old man|sit with him|sit on step|sit next to old man':
        'You sit down on the top step. The old man sits down too. He puts the broom across both your knees. From here there is a whole *mountain*, and none of it is in the way.',
      'my bum hurts|hurt my butt|my butt|ow|ouch|that hurt|hurt myself|my bum':
        '“It’s the *second* step that does that,” says the young woman on the wall, with feeling. A plum comes down, and lands on the place. It is a cold one.',
      'nice broom|like broom|good broom|love your broom|compliment broom': '“It’s *learning*,” says the old man.',
      'plum|have plum|want plum|give me plum|throw me plum|catch plum|take plum':
        'A plum comes down. You catch it, with your forehead. “*Nearly*,” says the young woman on the wall.',
      'sorry leaves|sorry about leaves|sorry about your leaves|apologise leaves|sorry for stepping on leaves':
        '“They’d only just gone *off*,” says the old man, in a whisper, as one says it of babies.',
      'grab broom|take broom|steal broom|snatch broom|grab broom from floor|pull broom':
        'You get both hands on it, and pull. The old man lets go at once. By the time that you have stopped you have swept, with the back of your coat, most of the *step*.',
      'try again|get up and try again|have another go|get up|stand up|one more try|try once more':
        'You do it with the *other* foot. In between he has moved one of the leaves, to make it easier for you. You lie next to it.',
      'pick up leaves one by one|pick up all leaves|collect leaves|gather leaves|leaves one by one':
        'By noon you have an armful. You hold it out to him. The old man goes through it as one goes through a hand of cards, takes one, thanks you, and lets the rest *go*.',
      'didn’t hurt|that didn’t hurt|didn’t even hurt|didn’t hurt at all':
        '“It’s *early*,” says the young woman on the wall.',
      'two thousand steps for this|walked two thousand steps|climbed all those steps|came all this way|two thousand steps|steps beaten up by janitor':
        '“You can have them *back*,” says the old man. He points down the mountain. They are all still there.',
      'throw leaf|throw leaf at him|throw leaf at old man|throw leaves in his face|handful of leaves|handful of leaves in his face':
        'You throw it. It goes about as far as leaves go. The old man has come out from behind his broom to see it the whole way down. “*Beautiful*,” he says. He seems to mean your arm.',
      'sweep leaves aside|brush leaves aside|clear leaves|move leaves|kick leaves aside|clear path':
        'You clear yourself a path, with one foot. It closes up behind you. A little later, and this is the part that you go over afterwards, it closes up in *front*.',
      'do it again|nice trick|again please|one more time|nice trick do it again|show me again':
        'He would be only too glad. You see the broom, and the step, and a kind old face that wants you to enjoy it. Then you see the *sky*.',
      'missed a spot|you missed one|missed bit|missed leaf|missed one':
        'The old man turns round so fast that his beard comes after him. “*Where?*” he says. You have never made anybody so happy.',
      'come here often|you’re pretty|hey beautiful|hey gorgeous|you single|nice view up there':
        '“I *live* here,” says the young woman on the wall. “You’re the one who’s come in lying down.”',
      'knock|knock on gate|ask permission|may i come in|ask to come in|can i come in|knock gatepost':
        'You knock on the gatepost. Nobody ever has. “Come *in!*” cries the old man; and you do, and there is the sky. But somebody has put down a cushion.',
      'go backwards|walk backwards|walk in backwards|try going backwards|go in backwards':
        'You go in backwards, with great cunning. You land on your *front*. “He’s thought about it,” says the young woman on the wall, to somebody who wasn’t there.',
      'i’m here to fight|i challenge you|challenge master|i want fight master|here to fight':
        'You say that you have come to fight. The old man is delighted. He looks all round the step for whoever it is going to be *with*.',
      'dust myself off|get up dust off|brush myself off':
        'You dust yourself off. “That’s *better*,” says the old man. He sweeps up what came off you, and has a look at it, and keeps some.',
      'take other end of broom|other end of broom':
        'You take the other end. For a moment you both have hold of it. Then you’re on your back, with a broom, and he has got a very good grip on *nothing*.',
      'bow to leaves|bow to girl|bow to everybody': 'You bow to the leaves. A few of them get up.',
      'live here now|i’ll live here now|live on floor now':
        '“People do,” says Lian Yue. “That’s a *carpenter*.” It’s a mound, with a fern on it. It waves.',
      'what exactly was door': '“You’d your chin up,” says Lian Yue. “It’s about as high as a *chin*.”',
      'is that one yours': '“It’s the *tree’s*,” says the old man. “He’s only lending them.”',
      'why sweep on top of mountain':
        '“They come back in the *morning*,” says the old man. You can see that he has never got over his luck.',
      'how long did you lie here first time|how long did you lie here':
        '“Till the *Wednesday*,” says Lian Yue. “There was a beetle. I’d begun to follow what it was doing.”',
      'what did they do|who noticed it was shut':
        '“A *goat*,” says Lian Yue. “It stopped. It thought about it. He gave it tea.”',
      'which of you three do i beat':
        '“The one who’s *asking*,” says Lian Yue. She spits out a stone. “Sorry. It’s the view. It makes one talk like that.”',
      'is there way in without fighting|way in without fighting|can i go in without fighting':
        '“You’re *in*,” says the old man. You look round. The gate is on the other side of you. It must have been when you were in the air.',
    },
    water: {
      'hit her|hit lian|punch her|punch lian|slap her':
        '“Whose *turn* is it?” says Lian Yue. She stops, to work it out. There are two people, and one stick; and for as long as it takes nobody on the whole mountain is being hit.',
      'poke hole in bucket|hole in bucket|make hole in bucket|cut hole in bucket|poke hole bucket':
        'It comes out in one thin bright string, and draws a line behind you, all the way up. Lian Yue walks along it, heel to toe, with her arms out. “That isn’t *spilling*,” she says, with some envy. “That’s aim.”',
      'empty bucket on head|bucket on head like helmet|bucket on head|bucket on my head|empty bucket on my head|empty bucket helmet':
        'It comes down to your chin. She hits it. It is like being inside a *bell*; and from the top of the mountain, after a moment, the real one answers. “He thinks it’s *lunch*,” says Lian Yue.',
      'you don’t want to hurt me|you won’t hurt me|you wouldn’t hurt me':
        '“I don’t,” says Lian Yue, and hits you. “It’s the stick that’s *curious*.”',
      'it’s about not spilling|it’s about water|it’s about balance|it’s about staying calm|i only look at water':
        '“That’s what I *told* it,” says Lian Yue. “The water. It said that it had never been about anything else.” But she has let the stick down by an inch.',
      'use cart|make cart|use donkey|build pulley|use rope|make yoke|use pole|get donkey|build machine|make pipe|use wheelbarrow|tie bucket|tie buckets belt|use belt|balance bucket|balance on head|smaller bucket|use smaller bucket|bigger bucket|carry on my head|balance on my head|can’t build pipe|can’t we build pipe|can’t use cart|can’t we use donkey':
        '“I built one of those,” says Lian Yue, and points with the stick. It is a very clever cart. It has been parked in the sun, by the kitchen, for nine years. Somebody has planted it up with *beans*.',
      'give lian drink|give lian water|offer water|share water|offer lian water|want some water|give her water|have sip|you look thirsty|look thirsty|lian drink|thirsty':
        'You hold up the left bucket. She looks at it; she has been jumping about since dawn. Lian Yue drinks, with her eyes on you over the rim. It comes to you both, at the same moment, that she is not *hitting* you.',
      'please stop|stop it|truce|time out|stop hitting me|stop|ask her stop|peace|i surrender|mercy':
        '“*Stop?*” says Lian Yue. The stick stays where it is, up in the air. She turns it over in her mind. “I’d have to go and do something *else*,” says Lian Yue.',
      'look over there|distract lian|look behind you|trick her|distract her|behind you|look a bird':
        '“Look,” you say. “A *leaf*.” On any other mountain it would not have worked. You get eleven whole steps.',
      'fish bucket|look in bucket|look reflection|check bucket|look water|something in bucket|there’s fish|fish|fish in here|put fish back|fish back in stream|save fish':
        'There is a fish in it, no longer than an eyelash. You look at Lian Yue. Lian Yue looks at the two thousand steps. “It’ll want its *mother*,” she says, and puts the stick down, and takes the other handle.',
      'count steps|sing carry|hum carry|sing while walking|count|sing climb|sing as climb|sing':
        'You count. At four hundred and six she hits you, and says “Four hundred and *seven*.” After that it goes much better, in a way. It is like having a clock.',
      'put bucket down|rest bucket|take break|have rest|sit steps|rest|sit down|catch breath|take breather|breather|need break|stop for rest|so tired|i’m so tired|tired|exhausted':
        'You put them down, one on each side, and sit between them. Lian Yue sits down too. It is one of the rules, apparently. There is a lizard on the next step, and for some time all four of you do what *he* is doing.',
      'run up|run fast|sprint|go faster|run steps|hurry|run upstairs|leg it|leg it stairs|run stairs|leg it up stairs|run away|run from her':
        'You run. It is a fine idea, and lasts nine steps. After that there is a good deal of water on the mountain, all going the other way.',
      'trip lian|push her stream|push lian water|push her|trip her|tickle lian|tickle her|bite her|trip|foot trip':
        'You stick out a foot. Lian Yue steps on it, quite lightly, as one does on a stepping stone, and thanks you, from further up.',
      'nice stick|compliment stick|good stick|can i hold stick|swap|swap places|you carry|give me stick|take stick':
        '“Do you *like* it?” says Lian Yue. She holds it out, so that you can see the grain. You have a bucket in each hand. You could have wept, you like it so much.',
      'that hurt|ow|ouch|you hurt me|that’s sore|ow hurt|really hurt|ow that hurt':
        '“Where?” says Lian Yue. You tell her. She taps the place, with two fingers, and the place next to it. “It’s always just beside where you’re *looking*,” she says.',
      'i hate this|this is stupid|pointless|i quit|this is pointless|waste of time|want to cry':
        'You tell her what you think of the water, and the mountain, and of her. You are very thorough. When you have finished you are at the top. “Well, *that* works,” says Lian Yue, and makes a note of it.',
      'thank you|thanks lian|thank lian|say thanks':
        'You say thank you, for the last one; it was a good clean hit. The next goes past you by a foot. “Don’t *do* that,” says Lian Yue.',
      'any tips|ask for tip|advice|give me tip|how do i do it|help me|what’s the trick':
        '“Don’t *help* it,” says Lian Yue. You look at the water. “It’s been lying flat for a lot longer than you’ve been carrying it.”',
      'pour bucket over her head|pour over her head|pour bucket lian head|tip bucket over her|pour water over her head|soak lian':
        'You get it up over her head, and turn it out. There is nobody under it. There is a tap on your shoulder. You look round, and up; and it is your *own* bucket, and it is quite full.',
      'spilling my patience|losing patience|losing my patience|my patience|run out of patience':
        '“That was never *in* the bucket,” says Lian Yue.',
      'arms are dying|my arms are dying|my arms hurt|arms falling off|arms ache|can’t feel my arms|stop it my arms':
        '“That’s only the *arms*,” says Lian Yue. “Nobody asked them to do it.”',
      'want to carry one|carry one|you carry one|carry one for me|carry it for me|help me carry':
        'She takes one. She walks up beside you for eleven steps with it hanging from one finger, and tells you about a *goose*. Then she remembers whose side she is on.',
      'three at a time|stairs three at a time|steps two at a time|stairs two at a time|take steps three at a time':
        'It goes very well for you. The water is three steps behind. It goes a little less well when it *catches up*.',
      'bow|bow to lian|bow to her|put buckets down and bow':
        'You bow. So Lian Yue has to bow; it is the rule; and the stick has to bow, too. While it is down there you are eleven steps *up*.',
      'drink water|drink it all|drink bucket|drink all water|drink both buckets|drink my water':
        'You drink the lot. It takes some time. Lian Yue waits, with the stick on her shoulder. “*Now* don’t spill,” she says.',
      'bucket helmet|use bucket as helmet|wear bucket|wear bucket as helmet|put bucket on like hat':
        'You put it on. It is dark in there, and rather peaceful. Then she begins. She has a good ear; by the second line you know the *song*.',
      'freeze|take hit|stand there and take it|freeze and take it':
        'You stand there, and look at the water. The stick comes down, and stops by your ear, near enough to hear it. “Well, that’s no *fun*,” says Lian Yue.',
      'lids|put lids on|put lid on bucket|use lids|get lid|cover bucket':
        'Lian Yue looks at the buckets. She looks, for some time, at nine years. “*Lids*,” says Lian Yue.',
      'hook stick|hook her stick|hook her stick with bucket handle|catch stick with handle|trap stick':
        'You get the handle over the end of the stick, and twist. It is neat. She lets you have it at once. Now you have *three* things to carry.',
      'hide behind tree|hide|hide from her|hide with buckets|get behind tree':
        'You get behind the pine. There is a good deal more of you than there is of the pine. “*Where* can they be,” says Lian Yue, to the bucket that is sticking out.',
      'hang buckets on her stick|buckets on her stick|hang both buckets on her stick|hang bucket on stick':
        'You hang one on each end. It balances. You both stand back, and look. It is a *yoke*. “Oh,” says Lian Yue. “That’s what he *gave* it me for.”',
      'first hello|nice hello|hello to you too|way to say hello|four days first hello|is that how you say hello':
        '“I said hello on *Tuesday*,” says Lian Yue. “You were underneath it.”',
      'throw bucket away|roll bucket down|kick bucket|bucket down stairs|drop bucket down steps':
        'You let it go. You can hear it on every step, all two thousand, getting smaller. Then there is a long quiet, and then, from the very bottom, an *ox*.',
      'walk backwards|go backwards up steps|turn my back on her|walk up backwards':
        'You go up backwards, so as to keep an eye on her. It is some time before it strikes you that she has gone *round*.',
      'use one bucket|carry one bucket|carry only one|leave one bucket|just carry one':
        'You take only the one. It hangs you over on that side like a badly shut cupboard. “It wants its *friend*,” says Lian Yue.',
      'hit me harder|do your worst|give it your best|best shot':
        'She hits you. It is just where you would have said. Then she looks into the buckets. They are as flat as two tables; and Lian Yue is rather *put out*.',
      'walk behind stick tongue out|stick my tongue out|tongue out':
        'You put out your tongue. It’s the only part of you that she hasn’t hit, and she gives it some *thought*.',
      'spill on her shoes|spill bit on shoes|water on her shoes':
        '“Those were *dry*,” says Lian Yue. She looks at them with an odd sort of pleasure. “They’ve been dry for nine years.”',
      'tell her about mum’s soup|mum’s soup|my mum’s soup':
        'You tell her about the soup. It’s got dumplings in it. The stick has stopped in the air, by your ear. “What *sort*?” says Lian Yue.',
    },
    mirror: {
      'pull face|make face|pull stupid face|pull face at mirror|funny face|silly face|stick tongue|stick tongue out|tongue|tongue out':
        'You do the worst one that you have. They’ve got the same one. Neither of you will be the first to stop; and it’s some time before it comes to you both that nobody is *hitting* anybody.',
      'find shan bo|go find shan bo|find master|go to master|look for shan bo|ask shan bo straight|ask master straight|go and ask shan':
        'You find him behind the kitchen, and put it to him, all of it, forty men and the new moon. He shows you the yard, which he did this morning. It’s ankle deep. He looks at all of it, with great affection, and bends down for *one*.',
      'it’s me|that’s me|person is me|i am person in mirror|it’s only me':
        'You say it out loud. The person in the mirror says it, too, at the same moment, with just the same look of having been *found*.',
      'look in mirror|look into mirror|stare at mirror|look at myself':
        'It has your mother’s chin and your own bad haircut. The fists are up. Over the top of them it’s looking at you exactly as one looks at a dog that may *bite*.',
      'say sorry|say sorry to mirror|apologise to mirror|apologise to myself|forgive myself':
        'You say it. They were in the middle of saying it. You both stop, to let the other one go on, and neither does. It’s the first thing that you have ever *agreed* on.',
      'ask them what they want|ask mirror|ask person in mirror|talk to mirror|what do you want mirror':
        'The lips move just when yours do. “*What do you want?*” you’ve both said, and both of you look as though nobody had ever asked.',
      'smash mirror|break mirror|punch mirror|hit mirror|kick mirror|fight mirror|attack mirror|fight back|hit back|headbutt|headbutt it|hit it|punch it|smash it|punch it first|hit it first|hit first|smash thing|smash thing with elbow|elbow mirror':
        'You hit it. You have been hit. There is nothing in it for either of you, and you both know just where it hurts.',
      'say sorry|sorry|forgive myself|apologise|i’m sorry|sorry me|forgive you|sorry i was mean|sorry mean|sorry i was so mean|been so mean to you|been mean to you|mean to you all my life|i’ve been mean':
        'You say it. You see it *arrive*. You had always wondered what your face did when somebody said that and meant it.',
      'smile|smile mirror|wink|wave mirror|wave|grin|thumbs up|give thumbs up|high five mirror|high five':
        'You try a smile. It is returned, by somebody who had not been at all sure that you would.',
      'give peach|offer peach|share peach|offer food|have you eaten|feed mirror|give them peach|half peach reflection|give half peach|offer half peach|peach to reflection':
        'You hold out what there is of the peach. So do they. You stand there, each with an arm out, each being brought up by the same *mother*, and neither of you will have the last bite.',
      'it’s ok|don’t be scared|you’re ok|it’s all right|don’t be afraid|talk to myself|tell them it’s ok|you’ll be fine|i’m proud of you|going to be ok|be ok|ok mate|you’re safe|tell it brave|you’re brave|it’s brave':
        'You tell them that it is all right. They tell you too. It is the first time that you have been in step.',
      'drop fists|lower hands|put hands down|drop hands|lower fists|relax shoulder|lower shoulder|open hands|don’t fight|won’t fight|put fists down|fists down|put fists|lower my hands|put my hands down|drop my hands|open my hands':
        'You let your hands down. It takes both of you a long time, and each of you is watching the other’s left shoulder, and it is the *shoulder* that goes first.',
      'look behind mirror|turn mirror|cover mirror|move mirror|check behind':
        'You look behind it. There is a nail, and a great deal of wall. On the wall, low down, in different hands, it says *Oh*, and *oh*, and *OH*, and, quite small, *hello*.',
      'close eyes|look away|don’t look|ignore mirror':
        'You shut your eyes. You can hear somebody breathing. They are trying to do it so that *you* won’t hear.',
      'fix hair|brush hair|nice hair|comb hair|look awful|i look terrible|so thin|i’m ugly|i look old|i look tired|look rough|wow look rough|i look rough|look terrible':
        'You lick your thumb, and do something about the bit that sticks up. You both lean in to see. It is a good deal harder to hit a person whose *hair* you have done.',
      'another peach|more peach|thank peach|want peach|thanks for peach|thank shan':
        '“There’s only ever the *one*,” says Shan Bo. He is looking for it as he says so, up his sleeve, and along the wall.',
      'sit down|sit mirror|sit in front of mirror|sit|have seat':
        'You sit down on the floor. So do they. Your knees touch, through the glass. It has been a long nine days for everybody.',
      'i’m scared|i was frightened|i’m frightened|i’m afraid|i’ve always been scared':
        'You say it out loud. Nothing falls down. The person in the mirror looks as one does when the other one has finally brought up the *rent*.',
      'cry|i’m crying|start crying|tears|break down tears|break down in tears|burst into tears':
        'They start first. They have always been quicker. You put up a hand to wipe it off for them, and it is your own face that is dry.',
      'look like my dad|look like dad|i look like my dad|look like my mum|look like my mother|look like my father|family nose':
        'You do. It’s how you stand. It used to stand like that at the gate at home, on the days when there were riders, with the left shoulder down. It had not occurred to you about *them*, either.',
      'turn my back|turn around|turn away|walk away|walk off|leave mirror|go past|turn my back on it':
        'You turn your back on it, and walk. After six steps you look round. So have they. There is nobody in the world who is so easily *missed*.',
      'good looking|hey good looking|hello gorgeous|hey handsome|looking good|hey beautiful|good looking when angry|i’m good looking':
        'You say it out of the side of your mouth, as your uncle does at weddings. You have both gone *red*.',
      'don’t scare me|you don’t scare me':
        '“You don’t scare me,” you say. You’ve said it both together. You look, with some interest, to see which of you was *lying*.',
      'breathe glass|draw heart|breathe on glass|draw on mirror|write on mirror|draw heart on mirror':
        'You breathe on the glass, and draw a heart. They’ve drawn theirs, from the other side, at the very same time. It’s the first thing that you have ever done together without a *fight*.',
      'hand on glass|touch glass|put hand on glass|hand on mirror|palm on glass|touch mirror|put my hand on mirror':
        'Theirs comes up to meet it. You look at the two of them, flat against each other. It is the only hand on this mountain that has not yet *thrown* you anywhere.',
      'hug mirror|hug person in mirror|hug reflection|hug myself|hug them|hug person|cuddle reflection':
        'You get your arms as far round it as arms will go round a mirror. It is cold, and flat. It is also, you notice, *hanging on*.',
      'lift left shoulder|lift my shoulder|raise shoulder|lift shoulder|shoulder up':
        'You put it back up where other people have theirs. So do they. It is a small thing to do, and it seems to let in a good deal more *light*.',
      'drop left shoulder|drop my left shoulder|drop shoulder on purpose|drop my shoulder|drop left shoulder on purpose':
        'You do it on purpose. You see them *see* that. It is the meanest thing that you have ever done to anybody; and both of you put it up again, and look at the floor.',
      'walk through it|walk straight through|walk through mirror|go through mirror|walk into mirror|step into mirror':
        'You walk at it. They walk at you. At the last moment you both stop, to let the other one go *first*.',
      'stand very still|stand still|see if it gets bored|wait for it|stare at it|staring contest|stare':
        'You stand still. They stand still. It gets dark. Somebody goes by with a lamp, and says good night to *both* of you.',
      'throw peach stone|throw stone mirror|throw something at mirror|throw peach stone at it|throw stone at it':
        'You throw it as hard as you can. They have thrown theirs. The two stones meet, with a click, exactly in the middle; and you both say *ooh*.',
      'stop hitting yourself|why hitting yourself|stop hitting myself':
        'You get them by the wrist, as your cousin used to, and say it. It was funnier when it was your *cousin*.',
      'something in your teeth|something in my teeth|food in teeth|got something in your teeth|check my teeth':
        'It is peach. You both go after it with a thumbnail. It is very hard to go back to a fight, after a person has *told* you that.',
      'second mirror|another mirror|two mirrors|mirror against mirror|hold up second mirror|let them fight each other':
        'You hold it up. There is a long, long row of you, each with a fist back, ready to hit the next. Right at the end there is one who has *sat down*.',
      'fight my own face|fight my face|no food and now this|nine days no food|nine days no food and now fight':
        '“It hasn’t eaten *either*,” says Shan Bo.',
      'haircut mistake|bad haircut|terrible haircut|haircut was a mistake|your haircut|what a haircut':
        'You say so. It is the first thing all day on which you have *agreed*.',
      'introduce myself to mirror|hello mirror|hello you|nice to meet me|say hello to reflection|hi me':
        'You say your name. They have got it already. They say it as your mother does, when it is *late*.',
      'tell it secret|tell mirror secret|whisper to mirror|whisper secret':
        'You lean in, and begin to whisper it. So do they. You both stop. You had each thought that you were the only one who *knew*.',
      'hand on left shoulder|stand up straight|put hand on shoulder':
        'You put up a hand to the left shoulder. So do they. It comes down by an inch; and it’s only now that you find out how long it has been *up* there.',
    },
    smoke: {
      'please come with me|come with me shan|come down with me|come with me please|you come too|come too|ask him to come':
        'He looks at the top step, and at the one after it. He has swept as far as that every day for sixty years. “I’d only be in *front* of you,” says Shan Bo; and you see that he has put one foot over the edge, to feel how cold it is.',
      'carry soup|bring soup|take soup|carrying soup|i’m carrying soup|carry pot of soup|pack food|bring food':
        'There’s a pot on, for the morning. You take it as it is, by both its ears, full to the brim. “That’s the *second* door,” says Shan Bo, behind you. “I’d never have thought of putting noodles in it.”',
      'tell me there’s plan|please tell me there’s plan|there must be plan':
        '“There’s a *bridge*,” says Shan Bo. He seems to think that it comes to the same.',
      'use broom as walking stick|half of broom as walking stick|broom walking stick|broom as walking stick|lean on broom|lean on half of broom':
        'It’s just the right height. Ninety years of somebody’s hand have worn a place in it, and yours goes in there as a foot goes into a *slipper*.',
      'say mind leaves|mind leaves|say mind leaves to kuo|tell kuo mind leaves|say mind leaves when we meet kuo':
        '“He’ll look *down*,” says Shan Bo. There’s no doubt in it at all. “He always did. He had such careful feet.”',
      'hide rice|run ahead hide rice|hide rice under leaves|bury rice|hide all rice|rice under leaves':
        'There’s one sack, in the kitchen, and you put it under the leaves, the whole heap of them. Shan Bo looks at the heap. It was *swept*. “Kuo will never find it,” he says. “He could never bear to touch one that was finished.”',
      'you could stop him|you could fight him|you’re strong enough|you could beat him':
        '“With what?” says Shan Bo. He shows you his hands. They have a broom in them, and under the broom there’s nothing but ninety *years*.',
      'look down valley|look at valley|look at smoke|look down into valley|watch smoke':
        'It’s a thin one, and black at the foot. It’s the third roof from the bridge. You re-thatched it yourself in the spring, and you know just how *dry* it is.',
      'jump over broom|leap over broom|climb over broom|duck under broom':
        'You jump. So does the broom. You are sitting on the top step, and there’s a plaster on your knee, and you’ve no idea who *put* it there.',
      'call mother|shout mother|mum|call mum|shout for mum|shout village|mother':
        'You shout for her. All the mountains try it after you, one by one, in case it was how you had *said* it. Lian Yue has turned her face to the wall.',
      'ring bell|strike bell|warn them|warn village|sound alarm|hit bell|ring the bell':
        'You throw your whole weight on the bell. It has never been asked anything that loudly. It goes down into the dark, and, after a time, very small, there are dogs.',
      'take buckets|get water|bring water|carry water|fetch water|put out fire|buckets|throw water on it|water on it|put it out|fill buckets|fill two buckets':
        'You have a bucket in each hand. You do not know when you picked them up. They are full, and perfectly still. It is two thousand steps, and then nine miles. You stand there and do not spill.',
      'cry|fall knees|i’m crying|break down|collapse|sob|kneel|drop knees|fall to knees|on my knees':
        'Your knees have gone. Somebody has got an arm under yours. It is thin, and smells of leaves, and you could lean the whole valley on it. “Up,” says Shan Bo, quite low. “*Then* cry. You’ll want the air.”',
      'my fault|i should have stayed|i’m too late|should have been there|too late|i failed|it’s my fault|all my fault|it’s all my fault|fault|my fault i left|i should never have left':
        '“Perhaps,” says Shan Bo. He has not let go of the broom. “Is it a thing that you can *carry*, and run?”',
      'coward|you’re coward|i hate you|hate you|you’re useless|you don’t care|old fool|you’re selfish|old coward|you old coward|you’re a coward':
        '“Yes,” says Shan Bo. He takes it as he takes anything that comes down: he looks where it has landed. There is smoke in his beard.',
      'lian help|lian come|ask lian|come lian|lian come with me|lian please|help me lian|grab lian hand|take lian hand|grab lian|grab lian’s hand|take lian’s hand':
        'Lian Yue has one foot on the first step. She looks at it, as if she had found it there. “I’m—” she says. You have never before heard her begin a thing, and not land it.',
      'breathe|calm down|stay calm|deep breath|breathe slowly':
        'You breathe out. It is full of other people’s straw. But when you have done it your hands have come back, and they are asking what you want them to *do*.',
      'hug shan|hold shan|hug him|hug master|hug old man|hold him':
        'You take hold of him, because he is there. He weighs about what the broom does. You feel him turn his head, so as to go on watching your village over your shoulder.',
      'pray|say prayer|light incense|please god|pray for them|please let her be ok|let her be ok|please be ok':
        'You put your hands together. The two of them do it as well. Nobody on the mountain says anything for as long as it takes a roof to fall in.',
      'i’m not ready|teach me now|teach me rest|show me last doors|three doors|teach me quickly|i’m scared|open last three doors|open last doors now|open all doors now|open doors all at once':
        '“Nobody has ever gone through a door *ready*,” says Shan Bo. “I’ve watched. They go through it with one shoe.”',
      'i’ll kill him|kill kuo|kill them|revenge|i’ll make him pay|i’ll kill them all|fight them all|i’ll fight them|fight them|fight all of them':
        'You say it twice. The second time you hear how it sounds up here, among the cups. Shan Bo has shut his eyes. Somebody else stood on that step once, you think, and said it just as *well*.',
      'look for my house|look roofs|which roof|find my house|look at village|look smoke':
        'You count along from the bridge. The tanner’s. The two sisters’. You have got as far as the plum tree, and there you have to begin again from the *bridge*.',
      'beg master|i beg you|beg him|please master|plead|please':
        'You say *please*. You have not said it to anybody since you were small. His hand has come up, half-way, like somebody’s who is going to do up a button.',
      'let me past|get off me|move|out my way|let me through':
        '“*Let me go*,” you say. Nobody is holding you. You look. It is only a broom; and it lies across the whole of the way home.',
      'help me|shout help|you have to help|please help|help them|do something|master help|master come|come with me master':
        '“I should only be ninety, and *there*,” says Shan Bo. He is holding the broom as one holds a rail.',
      'my mum is down there|my mother is down there|mum is down there|my family is there|please my mum|my family is down there':
        '“She’ll have got the *hens* out first,” says Shan Bo. It is so exactly what she will have done that you stare at him. You had not known that he was listening, all those days.',
      'lian wake up|wake lian|wake up lian|lian get up':
        'She has been up since the first of it. She has both her shoes on. They are side by side, on the top step, and so is *she*.',
      'half a fist|half fist better than none|half a fist is enough|half fist still punch|half is enough|half fist is still punch in face':
        'You hold it up, to show him. Shan Bo puts his own hand round it, and it is quite lost in there. “He’ll only look at the *gap*,” he says.',
      'slide down railing|slide down handrail|slide down steps|sledge|sled|broom as sled|slide down stairs|slide':
        'There is no rail. There never was. There is only the edge; and, all the way down, you now see, somebody has swept very *close* to it.',
      'never turn up|never turned up|you never show up|never lost because never turn up|you don’t turn up to fights':
        '“Yes,” says Shan Bo. “That’s *how*.”',
      'know that trick|i know that trick now|know trick|know your tricks': '“I’d only the *one*,” says Shan Bo.',
      'grab sleeve|grab shan by sleeve|drag shan along|drag him|pull him along|drag master|drag him along|grab shan bo by sleeve and drag him':
        'He comes with you, as light as washing, to the edge of the top step. There he stops, and you might be pulling at a *pine*. “It isn’t me,” says Shan Bo. He is looking at his own feet.',
      'lian get your stick|get stick lian|shout lian stick|get her stick|shout for lian to get her stick|lian stick':
        'She has got it. She had it before you shouted. She is holding it as people hold on to something in a *boat*.',
      'keep your doors|forget your doors|screw your doors|don’t care about doors|don’t need doors|fuck your doors':
        '“They were never *mine*,” says Shan Bo. “I only keep the leaves out of them.”',
      'throw water|spit|throw plum at him|throw something at shan|throw shoe':
        'You throw it. He could have been somewhere else. It gets him on the cheek. “There,” says Shan Bo. “That’s the first that anybody has ever *got* to me.”',
      'count to ten|wait for morning|wait until dawn|sleep on it':
        'You wait. It is the longest that you have ever stood still on that mountain, and you do it *perfectly*, and nobody says so.',
      'tie scarf on face|wet cloth|wet my scarf|cover my mouth':
        'You wet your sleeve, for the smoke. It is nine miles off. Lian Yue takes hold of the sleeve, and wrings it out, and ties it for you, *properly*, at the back.',
      'look after my peach stone|my peach stone|keep my peach stone':
        'He takes it. He puts it in the crack of the top step, and treads it in. “You’ll want something to be in the way, when you come *back*,” says Shan Bo.',
      'cry for one minute|cry for minute|sit on broom and cry':
        'He gives you your minute. He counts it, on his beard. “That’s *fifty*,” says Shan Bo. “You may have the other ten on the stairs.”',
      'take off shoes you gave me|leave shoes on step|set shoes on step':
        'Shan Bo looks at the shoes, side by side, on the step. He turns them round, so that they’re pointing *up*.',
    },
    threshold: {
      'walk up to kuo|walk up to iron kuo|go up to kuo|go to kuo|find kuo|confront kuo|face kuo|go and see kuo|talk to kuo':
        'You get it ready, whatever it is that you are going to say to him. You say it over all the way down, one word to a step. You have still got it when you see how *wide* he is.',
      'cook|be cook|a cook|i’ll be cook|be chef|cook with terrible temper|open restaurant|run kitchen|open inn':
        '“With *lids*?” says Lian Yue. She has sat up. One would say that she was asking about a position.',
      'carry soup|bring soup|take soup|i’m carrying soup|carry pot of soup|carrying soup':
        'You take the pot by both its ears. It’s full to the brim. Lian Yue walks round you, once, with her stick behind her back. “*Flat*,” she says. She sounds like somebody whose cart has started to go by itself.',
      'you’re afraid|you are afraid|you’re scared|you’re frightened|you’re just scared':
        '“I can hear an arrow being *thought* about,” says Lian Yue. She looks at the doorway, and pulls in her toes. “Yes,” says Lian Yue.',
      'look through door|look through seventh door|look behind door|peer through door':
        'There’s a path, going down. There’s a field at the end of it, with somebody’s washing, and a hoe leaning on a wall. “Is that all?” says Lian Yue. She has never *looked*.',
      'look in pack|look in her pack|open her bag|look in her bag|search her bag':
        'Plums. Under the plums there’s a child’s coat, folded very small, and a list. *THINGS I CAN DO*, it says. *1. Win.* The rest of the page is quite clean.',
      'pull lian through|push lian through|carry lian|drag lian|push lian door|pull her|push her|drag her|carry you|i’ll carry you|c’mon carry you|come on carry you':
        'You take her under the arms, and pull. It is like trying to pick up a *place*. “I’ve tried that,” says Lian Yue. “I got Kuo to do it. He did his back.”',
      'walk through|go through door|step through|go through|walk through door|step over|show her':
        'You walk through it. You walk back. You do it again, with your arms out, like somebody on a wall. Lian Yue watches your feet. “You didn’t even say *goodbye* to it,” says Lian Yue.',
      'look bag|help pack|open bag|pack bag|unpack|look in bag':
        'You look in the bag. It is all plums; and, at the bottom, folded very small, a child’s coat. “It was cold,” says Lian Yue, “when I *got* here.”',
      'come for dinner|meet my mother|mum makes dumplings|come my house|my mum cook|dumplings|come to ours|come ours dumplings|ours for dumplings|mum dumplings|live at our house':
        'You tell her about the dumplings, and how your mother does the edges. Lian Yue’s hands have started to do the edges. “How many does she make?” says Lian Yue. “Does she *count* them?”',
      'you could teach|be teacher|you’d be good teacher|be my friend|be friend|be yourself|make great teacher|great teacher|make teacher|you’d make good teacher|you’d be great|be my sister|like sister|be my family|be brilliant teacher|brilliant teacher':
        'Lian Yue looks at that from several sides. She puts it on, as one puts on a hat in a shop, when there is nobody else there. “Would I have to be *good* at it?” says Lian Yue.',
      'you’re kind|you’re funny|you’re not just winner|more than winning|you’re good person|i like you|more than that|already more than that|you’re more than that|more than winner':
        'She drops the plum. You both look at it roll. It goes over the sill, and out, and down the first of the steps, as easily as anything. “*Show-off*,” says Lian Yue, to the plum.',
      'throw plum|throw it back|throw back|throw plum back|return plum|chuck plum|plum back her':
        'You throw it back. She catches it. She throws it to you. It gets faster, and then it gets slower, and by the end it is only being *handed*.',
      'hold her hand|take her hand|hold lian hand|take lian hand|hold hands|hold lian’s hand|take lian’s hand':
        'You hold out your hand across the sill. She looks at it for a long time, as a person looks who has only ever seen one coming. Then she puts hers in it. It is quite an ordinary hand, and cold.',
      'stay here|don’t come|you can stay|you don’t have to come|stay then|i’ll go alone|i go alone|ok don’t have to come|don’t have come|not have to come':
        '“Don’t be *nice* about it,” says Lian Yue. “I can’t do anything with nice.” She has put one arm through the strap of the bag. She does not seem to know.',
      'fight me|beat me|let’s fight|i’ll beat you|spar|one more fight|i’ll fight you for it|last fight|one last fight|have fight':
        'You put your fists up. She gets as far as one eyebrow. “No,” says Lian Yue. “I’d win.” She has never before said it as you would say *it’s raining*.',
      'i’ll miss you|miss you|goodbye lian|bye lian|i’m leaving|thank you lian|thanks for everything|going to miss you|gonna miss you|really miss you':
        '“You still drop your *elbow*,” says Lian Yue. It takes her two goes. “Somebody ought to be there, to say so.”',
      'race you|race down|last one down|race you down|bet i’m faster|race bottom|race you bottom|race to the bottom':
        'You say that you will race her to the bottom. Every muscle that she has says *go*. It is quite terrible to watch. The only thing that has not moved is the place where she sits.',
      'sit with lian|sit beside her|sit next to lian|wait with her|lean doorpost|sit next to her|sit down|scared together|be scared together|we can be scared together|sit against doorpost|sit against other doorpost|other doorpost':
        'You sit down with your back against hers, and the door between. You can feel her think. From here it is not clear which of you is in, and which is *out*.',
      'i’ll be farmer|be fisherman|i’ll be fisherman|i’ll be happy|be famous|be rich|be hero|be baker|going to be baker|fix roofs|like fix roofs|mend roofs|be doctor|baker maybe|like bread|be weaver|be teacher myself':
        'You say it. It sounds quite possible, in a doorway. Lian Yue tries it after you under her breath, with her own name in front.',
      'kiss lian|kiss her|kiss cheek|kiss her cheek':
        'You kiss her on the cheek. In nine years nothing has ever landed there. Lian Yue puts up a hand, a good deal too late, and *blocks* it.',
      'give her my shoes|give lian shoes|swap shoes|give shoes|lend her shoes':
        'You put your shoes down on the sill, one on each side of it. Lian Yue looks at the hole in the left one. “I could see *daylight* through that, the day you came,” she says. She puts her finger in, and wiggles it, out there.',
      'tickle lian|tickle her|poke lian|tickle':
        'You tickle Lian Yue. She has no guard for it whatever. “That’s not a *style!*” shrieks Lian Yue. She has got hold of the doorpost with both hands, and you can’t tell which way she’s *pulling*.',
      'someone who sleeps in|sleep in|sleep late|lie in|stay in bed':
        '“Until it’s *light?*” says Lian Yue. In nine years nothing has shocked her so much.',
      'plum stall|open plum stall|sell plums|open shop|open stall|have plum stall':
        '“I could mind the plums for you,” says Lian Yue. She has on her most honest face. There is *juice* on it.',
      'fat probably|be fat|get fat|old and fat|eat all day|fat':
        '“*Fat*,” says Lian Yue, slowly, as other people say *the sea*.',
      'someone who came back|i’ll be someone who came back|come back|just come home|somebody who came home':
        'She has a plum half-way to her mouth. It stays there. “I’d forgotten,” says Lian Yue, “that one could be *that*.”',
      'noodles|get noodles|you and me noodles|go for noodles|eat noodles together|afterwards noodles|get noodles afterwards':
        '“There’s a man at the ford,” says Lian Yue, “who does them with the *egg*.” She says exactly how far it is. She has it, you notice, in steps.',
      'don’t know|no idea|i don’t know|haven’t thought about it|not sure yet|don’t know yet':
        '“Oh, *good*,” says Lian Yue. “I thought that it was only me.”',
      'open seventh door|open door|open door myself|push door open|try door|push door':
        'You give it a push. It is a doorway. You go on through it, and some way over the first step, and stop there, because she has you by the *belt*. She has not even put down the plum.',
      'kick door|kick in door|kick doorway|kick it in|smash door':
        'You kick it. There is nothing there to kick. “Kuo did that,” says Lian Yue, when you have finished hopping. “He was so *cross* that he never noticed he was out.”',
      'pick up her bag|carry her bag|carry bag|take her bag|pick up bag hold out hand|hold out my hand|hold out hand':
        'You put the bag on your shoulder, and hold out a hand. Lian Yue looks from the one to the other. “That’s *two* against one,” she says.',
      'you throw plums|plum thrower|you’re plum thrower|throw plums that’s something you are|good at throwing plums|you throw plums lian|lian throws plums':
        '“I *do* throw them well,” says Lian Yue. It is the first time that you have heard her say so as if it were about the plums.',
      'repack bag|repack badly|repack it badly|pack it badly|repack her bag':
        'You do it with the shoes on top. Lian Yue bears that for as long as she can. It is about as long as a *sneeze*.',
      'throw stone back|throw stone forehead|throw stone at her forehead|throw stone at her|stone at lian':
        'It stops between two of her fingers, an inch from her nose. “That was going to *hit*,” says Lian Yue. She looks at it, and at you, and puts it in her pocket.',
      'wants to be stopped|want to be stopped|pack like someone who wants to be stopped|you want me to stop you':
        'Lian Yue takes out one plum, and looks at it, and puts it back exactly where it was. “*Well*,” says Lian Yue, “you’ve not been very quick about it.”',
      'jam bag in door|jam door|wedge door|keep door open|block door|bag in door so it can’t shut':
        'You set the bag down in the doorway. There is nothing there to shut on it. You both look at it, half in and half out, without a care in the *world*.',
      'win badly|trip a bit|trip on purpose|lose on purpose|win by accident|let him win':
        '“I did try it,” says Lian Yue. “I tripped. He walked into the *bell*.”',
      'toss for it|flip coin|spin plum|let plum decide|roll plum|spit stone to decide':
        'You spin a plum stone on the sill: in, or out. It goes round for a long time. It comes to rest on its *point*. “That’s *mine*,” says Lian Yue. “I taught it that.”',
      'do up her shoes|tie her shoe|tie her laces|lace her boots|help with her shoes':
        'You do up her left shoe. She lets you. She looks down on the top of your head, from where she could end it in nine ways, and tells you that it wants a *double* knot.',
      'one foot over threshold|put foot over threshold|step over threshold':
        'You put a foot over. It’s the same stone, on that side. Lian Yue is looking at the foot. She has stopped *chewing*.',
      'carry water come with me|come with me to carry water|not to fight just to carry water':
        '“How many *buckets*?” says Lian Yue. She has got up to ask. She looks at the ground where she was sitting. There’s a Lian Yue in the moss.',
    },
    last: {
      'look at water|look in river|look at river|watch river':
        'It goes under the bridge, and out at the other side, and nobody has ever stopped it by standing there. There’s a plum stone in it, turning. Somebody’s coming *down*.',
      'hug mother|hug mum|hold mum|kiss mum|hug my mother':
        'You put one arm round your mother, and do not take your eyes off Kuo. “You’re all *bones*,” says your mother. She does not take hers off him either. There is flour on your back now, in the shape of a hand.',
      'mum go inside|get back mum|go inside mother|protect mother|stay back mum|get behind me|go home mum|be careful mum|stand in front of mum|mum get inside|mum inside':
        '“I’ve a pan on,” says your mother. “So I’d be obliged if we could get *on*.” She comes and stands next to you. She has brought your other jacket.',
      'take rolling pin|give me rolling pin|use rolling pin|grab rolling pin|borrow rolling pin':
        'She lets you hold it. It is as smooth as a river stone. You have known the weight of it all your life. It comes to you that this has never *once* hit anybody, either.',
      'ask men names|talk to men|hello men|what are your names|talk to soldiers|ask their names|tell men go home|men go home|wave men|greet men|you lot go home|go home|all go home|go home lads':
        'You ask the nearest one what he is called. “Wei,” he says. He looks at Kuo. Then so do thirty-nine others. “He’s called *WEI*?” says Iron Kuo.',
      'say stop|stop|tell him stop|stop it|stop kuo|please stop|no|that’s enough|enough':
        'You say “*Stop*.” You do not say it very loudly. His mouth is still open. “What,” says Iron Kuo, “*NOW*?” He looks round at the forty. None of them can remember what one does.',
      'mind the leaves|mind leaves|careful leaves|watch the leaves|leaf|look a leaf|careful leaf':
        '“Mind the leaves,” you say. He has lifted one foot before he can help it. The whole of Iron Kuo stands there on the other, over a small brown leaf, and he has gone as red as a *boy*.',
      'sweep|sweep bridge|get broom|take broom|start sweeping|sweep leaves':
        'There is a broom by the toll-house. You begin at your own end. It is the only noise there is. Iron Kuo’s arms have stayed open, but they are not waiting for the same thing now. They are *listening*.',
      'push him river|push kuo water|push him in water|push kuo|throw him off bridge|trip him|push him off|tackle him':
        'You put both hands on his chest, and lean. You might as well lean on the *autumn*. “That isn’t it,” says Iron Kuo. He sounds as though he had hoped.',
      'yell at kuo|get angry|insult him|shout at kuo|you monster|i hate you|you burned my village|scream him burning|scream burning home|burned my home|you burned my house':
        'You tell him what he has burned. You tell him whose it was. “*LOUDER*,” says Iron Kuo; but he has shut his eyes, and you see that he is not hearing it in *your* voice.',
      'stand still|wait|look in his eyes|just stand there|do nothing|keep still|put fists down|fists down|lower fists|drop fists|put my fists down':
        'You stand there. The water goes by. He has dropped his left shoulder. You know that shoulder. You have seen it in a *mirror*.',
      'run away|hide|run|retreat|duck|hide behind mum|leg it':
        'You get as far as your mother. “Have you forgotten something?” says your mother. You look. You seem to have left your feet on the bridge, side by side, quite level.',
      'i’m scared|i’m frightened|i’m afraid|i can’t do this|legs shaking|i’m shaking|shake|hands shaking':
        '“You were scared of the *geese*,” says your mother. She does up your cuff. “You went out to them every morning. I watched you from the window. You had a very small stick.”',
      'break bridge|cut bridge|burn bridge|destroy bridge|cut rope|block bridge|untie ropes|untie bridge ropes|untie bridge ropes while he talks|undo ropes':
        'You look at the ropes. Your father tied them, and his father. On the other side of them stands everybody in the world who has ever been *angry* with you. “It’ll want mending after,” says your mother, “whatever you do.”',
      'hold his hand|take his hand|touch his arm|pat him|hand on shoulder':
        'You lay your palm on his arm. Nobody behind him breathes. It is as hard as a door, and you can feel, a long way in, that somebody is leaning on the other *side*.',
      'laugh|laugh at him|laugh in his face|start laughing|giggle':
        'It gets out by itself. It is the arms: he looks like somebody who has been sent to fetch a *cow*. One of the forty snorts. Iron Kuo’s mouth does something, at the corner, that it has not been asked to do for years.',
      'bow|bow to kuo|bow to him|bow low|show respect':
        'You bow. Nobody has bowed to him since he came down from that mountain. It goes through him, from the top, like a crack through *ice*; and his own back has begun to bend, and he stands there, and fights it.',
      'sweeping contest|challenge sweep|challenge to sweep|sweeping competition|sweep off':
        '“A *sweeping* contest?” says Iron Kuo. Nobody laughs. Forty men look at the bridge. It is a mess. One can see him look at the near corner, and how he would *start*.',
      'call lian|shout lian|where’s lian|lian help|lian':
        'You look up at the mountain. There is a light, very high, in a doorway. As you watch, it goes out; or somebody is standing in *front* of it.',
      'sit down kuo|sit with kuo|sit down with me|come sit|sit on bridge|sit down':
        'You sit down on the edge of the bridge, with your feet over the water. You leave a space. Iron Kuo looks at the space. “I’m *ATTACKING* you,” says Iron Kuo.',
      'show empty hands|open hands|show my hands|empty hands|no weapons|open my hands|empty my hands':
        'You hold out your hands, open. His are open already. You stand there, face to face, like two people who have come about a *wardrobe*.',
      'cry|start crying|i’m crying|burst into tears|tears':
        'You had not meant to. “*Don’t*,” says Iron Kuo, very fast. Something has happened to his chin. Forty men take a sudden interest in the *moon*, and there isn’t one.',
      'mum tell him off|tell him off mum|tell him mum|mum shout at him|mum sort him out':
        '“I’ve a good mind to,” says your mother. She looks him up and down. “*Look* at that collar.” Iron Kuo has put his heels together before he can stop them.',
      'like some tea|would you like some tea|do you want some tea|fancy some tea':
        'Forty men look at Iron Kuo. It is years since he was asked. “I—” says Iron Kuo; and he looks about him, quite lost, for whoever is going to *pour*.',
      'kicked in doors|you kicked in two doors|kicked doors that were open|doors were open|you kicked in open doors|go back and close doors':
        '“They were *OPEN?*” says Iron Kuo. He looks at his foot. Behind him forty men look anywhere else.',
      'hug kuo|hug iron kuo|hug him|put arms round kuo|cuddle kuo|walk into his arms|arms round him':
        'You walk in, between the arms, and put your own as far round as they go. It is like holding a barn in a wind. “That’s not a *HIT*,” says Iron Kuo. He does not seem to know how one shuts them.',
      'sorry nobody hit you|nobody ever hit you properly|sorry nobody ever hit you properly|shame nobody hit you':
        '“*THANK* you,” says Iron Kuo. It is out before he has had a look at it.',
      'give kuo plum|give him plum|throw him plum|throw kuo plum|offer plum|plum':
        'You throw it. He catches it by his ear, without looking. There is a silence on the bridge. It comes to everybody, and last of all to Iron Kuo, *where* he learnt that.',
      'hand him rolling pin|give kuo rolling pin|rolling pin to him|give him rolling pin|hand rolling pin to kuo|rolling pin hand it to him':
        'He has had every sort of weapon held out to him, and never yet by the handle. He turns it over. “It wants *wiping*,” says your mother, “before you put it down anywhere.”',
      'master is out|take message|can i take message|leave message|sorry master is out':
        '“Tell him—” says Iron Kuo. He stops. He has had it ready for years. It turns out that it was all *shouting*.',
      'let him hit first|hit me first|hit me instead|you first kuo|you go first|turn other cheek':
        'He draws back his fist. He has hit gates with it, and oxen, and once, in the dark, a hill. “You’ve got your hands *DOWN*,” says Iron Kuo; and there it stays, up in the air, and nobody knows what to do about it.',
      'mum feed them|feed men|feed forty men|give men food|brought a snack|nobody brought snack|not one of you brought snack|not one brought snack|feed men beans|forty men|forty men brought snack':
        '“*Forty*,” says your mother. She looks them over, as one looks at a floor. “There’s beans,” she says; and something goes back along the bridge, from hat to hat, like wind in a *crop*.',
      'poke him|poke kuo|flick him|tap him|flick his nose|poke him in chest|prod him':
        'You put out one finger, and poke him in the chest. Iron Kuo looks down at it. “Is that *IT?*” he says. He sounds like somebody who has opened the parcel, and found a smaller parcel.',
      'offer him broom|give him broom|give kuo broom|hand him broom':
        'He will not touch it. He has put both his hands behind him, all forty men can see it, like a boy at a *stove*.',
      'ask him to mend|help rebuild|make him rebuild|fix what you burned|mend roofs kuo|rebuild village':
        'You point at the roofs, and say what they will want. Iron Kuo looks at them. He has only ever thought of a roof as a thing that was *on*.',
      'tell him about doors|tell him about leaves|tell him about mountain|talk about shan|tell him shan says hello':
        'You tell him that the gate still sticks, and that there are more leaves than ever. “He’ll be sweeping them *TOWARDS* the wind,” says Iron Kuo. His voice has gone. “I *TOLD* him about that.”',
      'feed him|feed kuo|give him dumpling|give kuo food|give him food':
        'He has his mouth open, to shout. Your mother puts a dumpling in it. “*Chew*,” says your mother. Iron Kuo looks at the forty men, and chews.',
      'kick him|kick kuo in shin|kick his shin|kick him in shins':
        'You kick him. Iron Kuo looks down at it. “With the *FOOT?*” he says. He seems to have come a long way, to be hit with the wrong end.',
      'put rolling pin down|mum put rolling pin down|mum put it down':
        '“It’s for the *dumplings*,” says your mother. She hasn’t put it down. She has only begun to hold it as one does for dumplings.',
    },
  },
};
