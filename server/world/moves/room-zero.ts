/*
 * Supplies the written replies for one story, as plain data with no logic of its own. Each entry
 * pairs a set of typed phrasings with the passage that answers them. Entries under `tale` belong
 * to the story as a whole, while those under `scenes` are grouped by scene id, so one phrase can
 * be answered differently as the story moves on: `sit down` has its own reply in five of the six
 * scenes. The import is type-only and is erased when compiled, so this module needs nothing from
 * the index at run time.
 */
import type { StoryMoves } from '.';

/**
 * A key is one string holding alternatives parted by `|`: `hold her|hug her|hug mum|cuddle
 * her|hold mum|take her in my arms` is six phrasings for one reply. Phrases are lower case with
 * the curly ’, mostly without articles, so keep new ones alike. The compiler compares whole keys,
 * so a phrase repeated inside two different keys of one group goes unreported. Some overlap
 * between groups is there already: `laugh` is in `tale`, `register` and `chairs`. Values are bare
 * text and carry no scene change, so `climb window` ends back at your own chair. Asterisks mark
 * stressed words.
 */
export const roomZero: StoryMoves = {
  tale: {
    'hug anselm|hug him|hug patient|put arms anselm|give hug|cuddle anselm':
      'You put your arms round him. He is warm, and a good deal smaller than he looked from the chair. After a moment he pats you on the back, twice, and stops, and then twice more. It is how *you* do it.',
    'hold anselm hand|take anselm hand|hold his hand|take his hand|hold hands|hold anselm’s hand|take anselm’s hand':
      'You take his hand. There is ink all down the side of it, where it has been dragged across the page. There is ink on yours. You have both got the left.',
    'shake hands|shake his hand|shake anselm hand|introduce myself|nice to meet you|how do you do|shake my hands|shake anselm’s hand':
      '“How do you do,” says Anselm. You shake hands. It goes so smoothly that it takes you a moment to see that neither of you has had to cross over.',
    'drink water|sip water|have water|take water|pour water|take sip':
      'You drink it. It is bathroom water, out of a tooth glass, in the middle of the night. You look at it. It is a perfectly ordinary tumbler.',
    'take tissue|blow nose|use tissue|grab tissue|have tissue|wipe eyes':
      'You take a tissue. The next one comes up behind it, half-way, and waits there. “They don’t *mind*,” says Anselm.',
    'cry|start crying|i’m crying|burst into tears|tears':
      'You cry. He does not say *there, there*. He gets up, and turns the lamp a little, so that it is not shining in anybody’s eyes.',
    'wave window|wave reflection|knock window|wave at person|wave at myself|tap window':
      'You wave. In the other room somebody waves back, who looks as though they had been just about to.',
    'climb window|break window|smash window|open window|jump window':
      'You get one leg over the sill, and then the other. It is the same floor. Your chair has been turned round, so that you can sit down in it from *this* side.',
    'hide under table|get under table|crawl table|hide|hide behind chair|get table':
      'You get in under the table. It is a great deal roomier than it looked. There is a jumper there, folded, at just the right height for a head.',
    'sing|hum|sing song|hum tune|start singing|whistle':
      'You hum a little. Anselm hums the next line. You could have sworn that you did not know a next line.',
    'tell joke|knock knock|joke|crack joke|lighten mood|make laugh':
      '“Knock, knock,” you say. Anselm does not answer. He has looked at the door, and his finger has gone to his lips. Then he sees what it was. “*Oh*,” says Anselm. “Who’s there?”',
    'dance|start dancing|do dance|dance anselm|dance with him':
      'You do a few steps, between the chairs. Anselm watches your feet. “I used to get that through the *ceiling*,” he says. “I never knew about the arms.”',
    'take selfie|selfie|take photo|take picture|photo anselm|film him|take pic|pic':
      'You take it. It shows two chairs, and somebody in one of them. You look for some time at which.',
    'eat toast|have toast|i’m hungry|want food|eat|have snack|order food|sandwich':
      'There is toast, on a saucer, with the crusts cut off. You have eaten two pieces before you remember that you *like* crusts. “You do now,” says Anselm.',
    'draw|doodle|draw house|draw picture|draw on pad|doodle pad':
      'You draw a house, as one does, while one is thinking. You do all the windows. Anselm turns the pad round, to see. He takes the pencil, and puts a very small light in one that you had left.',
    'take pulse|check pulse|stethoscope|listen heart|take temperature|check heartbeat':
      'You take his pulse. You count it against the clock, which is no help, and then against your own. After that there is only the one to count.',
    'give pill|prescribe pills|give medicine|medicate him|sedate him|diagnose|inject him|give him pills|prescribe something|prescribe you|going to prescribe|prescribe':
      '“I’ve had those,” says Anselm. “You *took* them.”',
    'discharge him|you’re free to go|you can go home|release him|discharge anselm|send him home|you’re free to leave|patient free':
      '“Thank you,” says Anselm. He gets up at once. He takes down his coat, and goes and stands by the door. He is holding *yours*.',
    'hide and seek|play game|play cards|play hide|i spy|let’s play|play chess':
      '“I’d better not,” says Anselm. “I haven’t finished the *last* one.”',
    'count to ten|count ten|hold breath|count hundred|count':
      'You count. At ten you both look at the door. It is what one does at ten.',
    'can’t breathe|panic attack|panic|i’m panicking|chest hurts|dizzy|faint|headache|got headache|feel sick|feel dizzy':
      'Anselm gets down on the floor by your chair. “Five things that you can see,” he says. You begin with his elbow. The wool is grey. The darn is blue. By the third thing you have got some air, and by the fifth you are arguing about what counts as a *lamp*.',
    'i have therapist|i’m in therapy|i hate therapy|therapy doesn’t work|i see therapist|tried therapy|don’t need therapy':
      '“Do you tell them about me?” says Anselm. He puts it very lightly. He has begun to straighten the tissues.',
    'my dad died|my mum died|i lost someone|my gran died|my friend died|my brother died|my mum is dead|my dog died|lost my mum|lost my dad':
      '“Yes,” says Anselm. He does not say it sadly. He says it as somebody comes and takes the other end of a thing that you have been carrying by yourself.',
    'i’m fine|i’m ok|i’m absolutely fine|i’m okay|i am fine|nothing wrong|totally fine|i’m totally fine|fine thanks|doing fine|perfectly fine':
      '“That’s very good,” says Anselm. “Now try it with your shoulders *down*.”',
    'look mirror|check reflection|look reflection|is there mirror|see my face|look at myself':
      'There is only the side of the water jug. In it sits somebody small and wide, with a pen. You move your head. They take a little longer over it than you did.',
    'laugh|start laughing|haha|giggle|lol|that’s funny':
      'You laugh. Somewhere low down, behind the wall, somebody else does, with a hand over their mouth. “Oh, *good*,” says Anselm.',
  },
  scenes: {
    opening: {
      'throw pen|drop pen|put pen down|break pen|put down pen|snap pen|let go of pen':
        'You put the pen down. It rolls across the table, and round the glass, and stops against your left hand, like a cat.',
      'not left-handed|i’m right-handed|right handed|i’m not left handed|not lefty|definitely right handed|definitely right-handed|right-handed':
        '“No,” says Anselm. “You were ever so good about it.” You look at the date that you have written. It is in the best handwriting that you have had for years.',
      'no upstairs|there’s no upstairs|there is no upstairs here|no stairs here|isn’t an upstairs|building has no upstairs':
        '“No,” says Anselm. “You asked about that at the *interview*.”',
      'never met|first session|we haven’t met|start again|first time here|i’m new here|i’m new doctor|never met before|we’ve never met before|never seen you|not met before|never been here|never been here before':
        'You say that this is your first night. “Then we’ll begin at the beginning,” says Anselm. He moves your mug on to its mat. It is your mug. It has got a *ring* in it.',
      'bad knees|take lift|i hate stairs|don’t like stairs|i use lift|afraid of stairs|it’s my knees|i’m just lazy|prefer lift|just prefer lift|like lift better|take the elevator|use elevator':
        '“It’s the knees,” you say. “Which?” says Anselm, with real concern. You both look at them.',
      'write notes|take notes|write that down|make note|write patient calm|write patient|write report|note':
        '*Patient is calm*, you write. *Patient is frightened of the stairs.* You look at that for a little. You have not put down which.',
      'call security|press alarm|press button|get guard|panic button|ring bell|call guard':
        'You press the button under the table. A long way down the corridor a bell rings. You hear somebody push back a chair, and say that they will go; and you know the *chair*.',
      'offer tea|give biscuit|offer biscuit|give him tea|offer cigarette|offer sweet|give him food|offer food':
        '“You have it,” says Anselm. “I’ll be *full*.”',
      'tell me about childhood|talk about you|tell me about your mother|tell me about yourself|your childhood|let’s talk about you|your mother':
        '“I’d a lovely mother,” says Anselm. “She did voices. You’d have liked her.” He waits, with his head on one side, as one does at a letter-box.',
      'think of number|read my mind|guess number|guess what i’m thinking|i’m thinking of number|pick a card':
        '“Eleven,” says Anselm. It was. “It was always going to be,” he says. “It was on the *gate*.”',
      'liar|prove it|stop playing games|it’s trick|this is trick|you’re lying|stop messing|mind games|don’t believe you|kind of trick|some kind trick|this trick|nice trick|is trick':
        '“You can look up my sleeves,” says Anselm. You do. In the right there is an arm. In the left there is a clean handkerchief, with your name on it, in *red thread*.',
      'ring mum|phone mum|call my mum|call my mother|text mum|phone my mother':
        'You know the number. You have done four figures of it when you see that your hand is *small*. Then it is not, and the tone goes on, quite steady, as it does when one has stopped in the middle.',
      'cross ankles|copy him|uncross ankles|sit like him|sit back|sit down|lean back|mirror him|cross arms|cross my arms|fold arms':
        'You sit back, and cross what there is to cross. So has he. You undo it again, quickly, to see; and he has the kindness to be a little *late*.',
      'ask questions|i ask questions|i ask the questions|i’m the doctor|i’m doctor here|answer my questions|you’re the patient':
        '“Of course,” says Anselm. He folds his hands, and makes his face ready. You look at your pad for the first one. It says *Do you still sleep with the hall light on?*',
      'nice jumper|like jumper|love jumper|nice hair|like your hair|nice to see you|you look well':
        '“You chose it,” says Anselm. He pulls the cuffs down, so that you can have the whole of it. “You said that it was like being let *alone*.”',
      'lived in bungalow|bungalow|mum lived in bungalow|we had bungalow|no stairs at home':
        '“Yes,” says Anselm. “That was *after*.”',
      'you’re creepy|creepy|creeping me out|you’re scaring me|you’re weird|this is creepy|this is weird':
        '“I’m so sorry,” says Anselm. He moves his chair a little, so as to be less in front. “I’ve only ever seen you from the *inside*.”',
    },
    register: {
      'tear page|burn register|cross out name|rub out name|rip page|tear register|cross it out|scribble out|destroy register|scratch name|scratch my name out':
        'You cross it out. You press quite hard. On the next page, and the next, all the way to the back of the book, there is the line, coming up through the paper, like something that has been *sat on*.',
      'sign out|sign myself out|discharge myself|check out|write discharged|i sign out|leave hospital':
        'You find the column. *Discharged.* You put the pen to it. “There’s a box underneath,” says Anselm, “for who’s come to *collect* you.”',
      'sign my name|sign again|compare signature|sign underneath|show my signature|write my name|write name':
        'You sign underneath, so that he can see the difference. It goes up at the end. “It always does,” says Anselm, “when there’s somebody *watching*.”',
      'that’s impossible|impossible|no way|not real|this isn’t real|it’s fake|don’t believe it|no that’s not true|can’t be true|not possible|thats not possible|can’t be|no no no|not true|that’s forgery|forgery|forged|fake':
        '“No,” says Anselm, “it *isn’t* likely, is it?” He says it as one does about the weather, to somebody who has come a long way in it.',
      'i was five|five years old|i was child|just kid|i was little|i was only five|only a child|little kid':
        '“You’d a coat with toggles,” says Anselm. “You couldn’t do the *top* one.” He shows you, on his own collar, how you used to hold it shut.',
      'close register|shut book|put register down|close book|put it away|put book away|don’t want to see':
        'You shut it. There is a ribbon in it, to keep the place. It is the kind that goes in *hair*.',
      'read other names|other names|look room one|look other rooms|who is room one|read other lines|check other patients':
        'You look at the others. Room one has a person in it who is good in a crisis. Room two sends cards. They were all admitted a little after you, and every one of them has given *you* as the next of kin.',
      'check badge|look badge|check id|show badge|show my id|driving licence|look at my name badge|check wallet|driving license|show license|show licence|passport':
        'You show him your badge. He reads it, front and back, with attention. “It’s a very good likeness,” says Anselm. “Were you in the *room*?”',
      'i’m sorry|sorry i left you|sorry i took so long|sorry anselm|sorry you waited|sorry|forgive me':
        '“You’re not late,” says Anselm. “I *said* that I’d wait. It isn’t anything, when one’s said.”',
      'thank you for waiting|thanks for waiting|thank you|thank anselm|thanks anselm':
        'He goes pink, right up under the silver hair. “There were *coats*,” says Anselm. “I wasn’t uncomfortable.”',
      'show dr marsh|tell dr marsh|call director|get marsh|report this|complain|tell marsh|ask marsh|where marsh':
        'You carry it to the hatch. Dr Marsh’s hand comes out, and stamps it, and gives it back. *SEEN*, it says. It is a rubber stamp. It has a great many of those on the one page.',
      'laugh|start laughing|this is ridiculous|haha|ridiculous|that’s funny|silly':
        'You laugh. It is a perfectly good laugh. “That’s the one for *waiters*,” says Anselm.',
      'stand on chair|kneel|sit on floor|get down low|crouch|need sit|need to sit down|sit down':
        'You get down until your eyes are where hers would be, or his, or *yours*. The desk goes up like a cliff. From here one can see that somebody has stuck a gold star underneath it.',
    },
    corridor: {
      'knock door|open doors|open door|knock all doors|try door|knock on doors|open room|bang doors|bang door|peek room|look in room|look through flap|look in door|open number seven|number seven|open seven|open twelve':
        'You knock at number seven. The voices stop, all forty. “It’s only *you*,” says somebody inside, with great relief; and they begin again.',
      'join in|say it’s all right|it’s all right|say it back|repeat it|it’s alright|say along|say it along|say it together|chant':
        'You say it too. It is easier to walk in time. You have got to number twelve before you hear that you are not saying it *to* anybody, and number four before you hear that you are.',
      'shout shut up|tell them quiet|shut up|be quiet|stop saying that|stop it':
        'You shout at them to stop. They do. It is a great deal worse. One can hear what they were saying it *over*.',
      'unlock doors|free patients|free them|release them|unlock rooms|help them|let everyone out|let everybody out|open all doors':
        'You go along with your keys, and leave every door open by a hand. Nobody comes out. But one after another, all down the corridor, somebody turns off the *light*, and you hear them get into bed.',
      'mark door|leave trail|breadcrumbs|draw cross|chalk|scratch door|leave mark|write on wall|draw arrow|arrow wall|draw arrow wall|draw on wall':
        'You put a cross on number thirty, so as to know it again. When you come round there is a nought beside it. It seems to be your *go*.',
      'go other way|turn left|walk backwards|go backwards|try other way|take another door|different door|other way|leg it other way|back other way':
        'You walk it backwards. One, two, three. It is perfectly polite about it. At forty you feel the handle in the small of your back. “Mind the *step*,” says Anselm.',
      'fire alarm|fire exit|pull alarm|smash glass|break glass|emergency exit|pull fire alarm':
        'You break the little glass. No bell rings. There is a key behind it, on a loop of wool, to go round somebody’s neck who would otherwise *lose* it.',
      'come with me|let’s both leave|leave together|take anselm|come anselm|we leave together|bring anselm':
        'He comes at once. He holds on to your sleeve. You go out past one, and two, and three, and at number nine you look round, and there’s only the sleeve, pulled a little out of *shape*. “I did try,” says Anselm, holding the door.',
      'hello again|hi again|hello anselm|hi anselm|hello|hi|shout hello':
        '“You were quicker,” says Anselm. “You didn’t stop to read the *notices*.”',
      'sit on floor|sit corridor|lie down|lie floor|sit down|rest|slide wall|slide down wall|sit there|sit against wall':
        'You sit down where you are, with your back to the wall. The wall is warm. On the other side somebody sits down as well, and you lean on each other, with the *hospital* in between.',
      'throw water|spill water|knock over water|smash glass water|pour water out|refuse water|don’t want water':
        'You tip it into the plant. Anselm pours you another. “It likes you,” says Anselm, about the plant. It has had eleven of those today, and is up to the *ceiling*.',
      'run faster|run|sprint|keep running|run away|run quicker|run run run':
        'You run. The numbers go by like a ruler along railings. Behind one of the doors somebody says, kindly, and quite out of time with the rest, *walk, darling*.',
      'count doors|count rooms|count again|check numbers':
        'You count them as you go. There are forty; and one more, rather low, between nineteen and twenty, with a hook on the *outside*. You find that you have gone on counting.',
      'this can’t be happening|can’t be happening|not happening|i’m dreaming|going mad|i’m going crazy|losing my mind':
        '“You said that on the *stairs* side, last time,” says Anselm. He sounds encouraged. He has put the date on it.',
      'ask for keys|car keys|where are my keys|get my keys|find keys':
        'You feel in your pocket. There are two keys. One is for the car. The other is for a back door, and is on a bit of string that is much too *short* for you.',
      'cover ears|cover my ears|fingers in ears|hands over ears|block ears':
        'You put your hands over your ears. It’s a good deal *clearer*, like that.',
    },
    chairs: {
      'i’m not fine|not fine|not ok|i’m not okay|i’m not ok|i am not fine|i feel terrible|not fine at all|actually not fine|not fine all':
        'It is out before you have looked at it. Anselm puts both of his hands over his mouth. He is so pleased that he cannot say anything at all for a moment. “*No*,” says Anselm. “No, you’re not. Oh, well *done*.”',
      'i’m fine|i’m absolutely fine|say it back|do voice|i’m ok':
        'You do it after him. He does it after you. By the fourth time neither of you could say whose it is. It has begun to sound like somebody with a tray, outside a *door*.',
      'clap|applaud|good impression|you sound like me|well done|do it again|spot on|spot on impression|great impression|wow impression|impression good|so me|that’s so me|that’s me':
        '“I’ve had the *seat*,” says Anselm. He makes a small bow. It is the one that you do at weddings.',
      'be my mother|be mum|do my mum|play my mother|do my mother voice|pretend to be my mum|talk like mum':
        'He opens his mouth, and there is a breath in it that you know. He shuts it again. “I’d sooner you *asked* her,” says Anselm.',
      'never cry|don’t cry|haven’t cried|i don’t cry|i never cry|not crying':
        '“No,” says Anselm. “I do that on Sundays. It’s generally the *washing-up*.” He looks at your face, with some professional interest. “You’re not bad,” he says.',
      'change subject|talk about weather|something else|talk about something else|nice weather|let’s change subject|got dark|ok that got dark|that was dark|awkward':
        '“It’s clouding over,” says Anselm at once. He looks at the window. You both talk, with some warmth, about a cloud. It is the shape of an *iron*.',
      'stop it|stop that|don’t do that|stop copying me|stop being me|enough|not funny|shut up|be quiet':
        'He stops at once. It leaves a hole in the air, just your size. You find that you have sat down in it, and are holding your own elbow, where there is no darn. “Sorry,” says Anselm. “I forget that you can *feel* it.”',
      'laugh again|laugh|keep laughing|can’t stop laughing|giggle|haha':
        'It has got you under the ribs again. You have hold of the table, and of his sleeve, and of a good deal besides, and it comes up hand over hand, like a bucket, and there is *water* in it.',
      'deep breath|breathe|calm down|breathe slowly|take breath|i need minute':
        'You breathe in. He breathes out. You go on like that, turn about, as two people do with a long *saw*.',
      'your turn to talk|what do you want to say|you talk|tell me how you feel|i’m listening|go on anselm|let him talk|i’ll listen':
        'You put the pad face down. You do not say anything. Nobody has ever done it to him before. “Well,” says Anselm. “It’s my *arms*, mostly.” He looks at the door, to see whether that was all right.',
      'swap jumper|wear jumper|try jumper|put on his jumper|borrow jumper|give me your jumper':
        'He has it off over his head, and holds it out. It fits. One sleeve is longer than the other, by as much as a person has been *pulled* by.',
      'hug marsh|comfort marsh|hug helene|hold marsh|hug director|be nice to marsh':
        'You look round for Helene Marsh. You can hear her heels. You hold out an arm, at about the place, as one leaves a hall light on; and the heels, just there, miss a *beat*.',
      'you’re not me|not me|i’m not you|i am not you': '“No,” says Anselm. “But somebody had to keep your *place*.”',
    },
    stairs: {
      'sit stairs|sit bottom step|sit step|sit down|sit on first step|sit on stairs':
        'You sit down on the bottom step. It is the right height for it. Anselm sits beside you, and does not say that there is any hurry. The carpet has worn, just here, in *one* place, and you both have to share it.',
      'hold banister|touch banister|hold rail|touch rail|grab banister|stroke banister|hold bannister|bannister|grab rail':
        'You put your hand on the rail. It goes up. It used to go up a great deal *further*. There are tooth marks in it, at about the level of your hip.',
      'mum|call mum|shout mum|hello mum|call out mum|mummy|call mother|call her name|shout her name':
        '“Mum?” you say, not very loud. Overhead the iron is stood up on its end. Somebody listens. Then it is taken up again, and goes on along the sleeve.',
      'turn back|go back|leave|run away|walk away|close eyes|turn around|run|want to get out|want to leave|nope':
        'You turn round. There is the white room, and two chairs, and your good coat. It looks like something that has been put out for a *photograph*. The wireless goes on, behind you, at just your height.',
      'carry anselm|piggyback|carry him|give piggyback|lift him|hop my back|hop on my back':
        'You bend down, and he gets on your back. He weighs as much as a coat with a child in it. “I can see the *top*,” says Anselm, by your ear.',
      'look under stairs|open cupboard|look in cupboard|hide under stairs|cupboard under stairs|small door|go under stairs|open cupboard stairs|open it|open small door|peek in cupboard':
        'There is a small door, and in the door a round hole, to open it by. You put one finger in. From inside, quite lightly, somebody takes hold of it.',
      'take shoes off|tiptoe|go quietly|walk quietly|creep up|quietly|take off shoes|take shoes|take my shoes|shoes off|don’t make noise|make no noise':
        'You take off your shoes, and put them together against the wall. There is another pair there, with a strap, one of them on its side. Anselm stands it up.',
      'sing along|hum song|hum along|dance|sing|listen to song':
        'You know the words. Your mouth has got them ready, one after another, like plates. Upstairs somebody is singing too, a little behind the band, and leaves out the same *line*.',
      'turn off music|turn off radio|stop music|switch off wireless|turn music down':
        'You would have to go up, to do that. “It’s only the *second* verse,” says Anselm. He has put his shoulder against yours. “There’s a bit with a clarinet.”',
      'you go first|anselm first|send anselm|go ahead|after you|you first anselm|go together|let’s go together|together|two at a time':
        'He puts his foot on the first step, and takes it down again. “I only know it up to here,” says Anselm. “After that I’ve always had it from *you*.”',
      'love you mum|i love you mum|tell her i love her|i miss you mum|i miss her|miss you mum':
        'You say it up the stairs. It is an ordinary thing to say up a stair. The light on the landing is yellow, and a shadow goes over it, with a shirt in its *arms*.',
      'wait|stand still|just listen|wait song over|stay here|i need time|not yet|give me second|need second|give me minute':
        'You wait. It turns out to be a thing that the two of you are extremely good at.',
      'bring tea|make tea|take her tea|make her tea|bring her flowers|cup of tea':
        'There is a cup in your hand, with a saucer. It has slopped a bit. It was meant to be a *surprise*. You can feel the face that you had on, for carrying it up.',
      'count steps|count stairs|how many steps count':
        'You count them with your eyes. Thirteen. You have to do the fourth with your eyes *shut*.',
    },
    last: {
      'kiss her|kiss mum|kiss forehead|stroke her hair|touch face|kiss her forehead|stroke hair|touch her face|kiss cheek|kiss her head|kiss head':
        'You kiss her on the forehead. Starch, and salt, and a little bit of the *bus*. You had not known that you remembered. You had only never been able to find it from the front.',
      'cover her|blanket|put cardigan her|cover her blanket|fetch blanket|keep her warm|put coat over her|put blanket|blanket her|get blanket|cover mum':
        'There is a sheet on the board, half done, and still warm. You put it over her, as far as the shoulder. You tuck it in on the left. It is the side that she always did *last*.',
      'lie down next to her|lie beside her|lie down|lie next to her|lie with her':
        'You lie down on the carpet, with your head by hers. One can see under the bed from here. There is a parcel, in blue paper, and a label with a *six* on it.',
      'finish ironing|fold shirt|iron shirt|fold ironing|finish shirt|pick up shirt|fold clothes|do ironing':
        'It is a small white shirt, for school. She has done both the sleeves, and there is the collar to do. You do the collar.',
      'turn off radio|turn off wireless|stop music|turn music off|switch off radio|turn off song':
        'You have your hand on the knob. “It’s nearly *finished*,” says Anselm. You let it be. It is a thing that one can do for a song.',
      'sing to her|sing|finish song|sing along|hum|hum song|sing with radio':
        'You sing it to her, rather low, to the end of the verse. You do the clarinet as well. She never could keep a straight face at the *clarinet*.',
      'do cpr|cpr|save her|try save her|pump chest|mouth to mouth|revive her|resuscitate|i’m doctor help her|do chest compressions|try cpr|give cpr|start cpr':
        'You are down on your knees. Your hands know; they have taught it to other people, for years, and it was always on this carpet. You do it properly, all through the chorus. “That was right,” says Anselm. “That was just as it should be. You can stop, now.”',
      'i love you mum|love you mum|tell her i love her|i miss you mum|i miss her|tell her i missed her':
        'You tell her. It is not late. It is ten to three, on a Thursday, and the sun is on the floor, and it is exactly when you would have *said* it.',
      'tell her about my life|tell her i’m doctor|i became doctor|tell mum about me|talk to her|talk to mum|tell her everything':
        'You tell her. You tell her about the exams, and the flat with the damp, and that you can do a roast. It is the sort of thing that one tells somebody’s *back*, while they are busy. It goes very easily.',
      'open window|open curtain|let air in|let light in|look out of window|open curtains':
        'You put up the sash. There is a street. There is a boy on a bicycle, and a gate that somebody has got to lift. Nobody out there is holding their *breath*.',
      'cry|i’m crying|sob|break down|start crying':
        'You do it aloud. It fills up the landing, and goes down the stairs, a step at a time, and over the fourth. Down there, in the dark, somebody has been waiting for one of the grown-ups to *do* that.',
      'hug anselm|hold anselm|lean on anselm|put arm anselm':
        'You lean on him. He has only the one arm for it. The other he keeps held out, quite steady, with what he has brought you. He has had a great deal of *practice*.',
      'i can’t|not ready|i can’t do this|can’t look|i’m scared|i want to go|can’t do this|can’t do it|don’t want this':
        '“You’re *in*,” says Anselm. “That was the bit that you couldn’t.” You look. There is the door, behind you, and it is only a door, with a dressing gown on it.',
      'look clock|check clock|look at time|see the time|watch clock':
        'You look at it on his palm. It is a little nickel alarm clock, with one leg gone. It has been *polished*. You can see the place where a thumb has gone round and round.',
      'close her eyes|shut her eyes|close mum eyes':
        'You close them, with two fingers, as you have done for other people’s. They had been looking at the ceiling. There is a crack up there like a rabbit. It was she who *showed* you.',
      'say goodbye mum|goodbye mum|bye mum|goodbye|say goodbye':
        '“Bye, then, Mum,” you say. It’s what you used to shout up, every morning, with the door open. You wait, out of habit. There is a little warm air, and some starch.',
      'kneel next to her|kneel|sit next to her|sit down|sit beside her|kneel down':
        'You get down on your knees. It is not nearly as far as it was. There’s a pin in the carpet, just there. You pick it up, so that she shan’t *tread* on it.',
      'turn off iron|iron off|unplug iron|switch off iron|turn iron off':
        'You go round the board, and turn it off at the wall. You have gone back for that on eleven holidays. There. It was *this* one.',
      'close door gently|close door|shut door|shut door quietly':
        'You push the door to, until it is almost shut, and stop. You look at the gap. It’s what you always asked for. Somebody always *left* it.',
      'hold her|hug her|hug mum|cuddle her|hold mum|take her in my arms':
        'You take her head on your knee. It’s the other way round; neither of you would have known what to do with your *hands*.',
      'thank you for staying|thanks for staying|thank anselm staying|you stayed with her|staying with her':
        '“It was no—” says Anselm. He stops. He never lies. “It was *long*,” he says.',
    },
  },
};
