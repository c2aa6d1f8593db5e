/*
 * Holds the replies to things a player may type in one story, as plain data with no logic of its
 * own. Each key packs several wordings of one action, split by "|", and its value is the single
 * passage they share. One table belongs to the tale as a whole, and the others are grouped under
 * named scenes, where the same wording can be given a reply that suits the moment. The import is
 * type-only, so it vanishes on compiling and serves just to check the shape of the object.
 * Matching a player's words to a key is left to whatever reads the export.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * The same wording may stand in more than one table: "i’m fine" has one passage under tale and
 * another under scenes.chairs, so moving an entry between them changes where its reply belongs.
 * Within one table, TypeScript rejects two identical keys, but it compares whole strings:
 * "run|sprint" beside "run|walk" would compile with "run" in both, so search for a wording before
 * adding it. Keys are in lower case and use the curly ’, since a straight apostrophe would end the
 * single-quoted string. Asterisks in a reply mark the stressed words and are part of the text, so
 * keep them in pairs.
 */
export const roomZeroReactions: StoryReactionsToPlayer = {
  tale: {
    'hug anselm|hug him|hug patient|put arms anselm|give hug|cuddle anselm':
      'You put your arms round him. He is warm, and a good deal smaller than he looked from the chair. After a moment he pats you on the back, twice, and stops, and then twice more. It is how *you* do it.',
    'hold anselm hand|take anselm hand|hold his hand|take his hand|hold hands|hold anselm’s hand|take anselm’s hand':
      'You take his hand. There is ink all down the side of it, where it has been dragged across the page. There is ink on yours. You have both got the left.',
    'shake hands|shake his hand|shake anselm hand|introduce myself|nice to meet you|how do you do|shake my hands|shake anselm’s hand':
      '“How do you do,” says Anselm. You shake hands. It goes so smoothly that it takes you a moment to see that neither of you has had to cross over.',
    'drink water|sip water|have water|take water|pour water|take sip':
      'You drink it. It is bathroom water, out of a tooth glass, in the middle of the night. You look at it. It is a perfectly ordinary tumbler.',
    'take tissue|blow nose|use tissue|grab tissue|have tissue|wipe eyes|hand me tissue|pass me tissue|have you got tissue|hand me tissue please':
      'You take a tissue. The next one comes up behind it, half-way, and waits there. “They don’t *mind*,” says Anselm.',
    'cry|start crying|i’m crying|burst into tears|tears':
      'You cry. He does not say *there, there*. He gets up, and turns the lamp a little, so that it is not shining in anybody’s eyes.',
    'wave window|wave reflection|knock window|wave at person|wave at myself|tap window':
      'You wave. In the other room somebody waves back, who looks as though they had been just about to.',
    'climb window|break window|smash window|open window|jump window|climb out through window|climb out through window with view|climb out of window':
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
    'inkblot|show him inkblot|inkblot test|rorschach|show him picture cards|ink blot':
      'You hold up the first card. “It’s a butterfly,” says Anselm. He leans across, to see the back. “That’s from my side. From yours it’s an *ironing board*.”',
    'hypnotise him|hypnotise anselm|hypnotize him|hypnosis|swing watch|you’re feeling sleepy|put him in trance':
      '“You’re feeling sleepy,” you say. When you next look at the clock there’s a blanket over your knees, and somebody has taken off your *shoes*.',
    'word association|free association|say first word that comes|play word association|first word you think of|i say word you say word':
      '“Mother,” you say. “*Thursday*,” says Anselm. “Stairs.” “*Four*.” “Fine,” you say; and he laughs so much that he has to hold on to the table.',
    'end session|time’s up|our time is up|session is over|that’s all we have time for|finish session|wrap up session':
      '“How do you *know?*” says Anselm, with real interest. You both look at the clock. “I’ve always had to go by your knees,” he says. “They turn to the door.”',
    'don’t remember|can’t remember|i don’t remember|don’t remember anything|i forgot|don’t remember that|no memory of that':
      '“No,” says Anselm. “That’s what I’m *for*.”',
    'turn off light|lights off|sit in dark|switch off light|turn lights off|turn out light':
      'It is very dark. You hear him wait for his eyes to get used to it. Yours *are*.',
    'smoke|light cigarette|have cigarette|vape|strike match|light match|smoke cigarette':
      'You have a match out of the box. Anselm has it out of your fingers before either of you has moved. “Not *matches*,” says Anselm. He is holding it as if it had somebody’s name on.',
    'for god’s sake|oh for god’s sake|ffs|jesus christ|bloody hell|for fuck’s sake|oh for fuck’s sake':
      '“That’s what the *removal men* said,” says Anselm. “There were a great many stairs.”',
  },
  scenes: {
    opening: {
      'go upstairs|go up stairs|walk upstairs|i go upstairs':
        'You have got up, and gone over to the wall, and lifted one foot. There isn’t a step there. “There was one the last time,” says Anselm. “You came down it so very *quietly*.”',
      'throw pen|drop pen|put pen down|break pen|put down pen|snap pen|let go of pen':
        'You put the pen down. It rolls across the table, and round the glass, and stops against your left hand, like a cat.',
      'not left-handed|i’m right-handed|i’m not left handed|not lefty|definitely right handed|definitely right-handed|right-handed':
        '“No,” says Anselm. “You were ever so good about it.” You look at the date that you have written. It is in the best handwriting that you have had for years.',
      'no upstairs|there’s no upstairs|there is no upstairs here|no stairs here|isn’t an upstairs|building has no upstairs':
        '“No,” says Anselm. “You asked about that at the *interview*.”',
      'never met|first session|we haven’t met|start again|first time here|i’m new here|i’m new doctor|never met before|we’ve never met before|never seen you|not met before|never been here|never been here before|didn’t leave off|we didn’t leave off|didn’t leave off anywhere never met':
        'You say that this is your first night. “Then we’ll begin at the beginning,” says Anselm. He moves your mug on to its mat. It is your mug. It has got a *ring* in it.',
      'bad knees|take lift|i hate stairs|don’t like stairs|i use lift|afraid of stairs|it’s my knees|i’m just lazy|prefer lift|just prefer lift|like lift better|take the elevator|use elevator|don’t go upstairs because of my knees|because of my knees|don’t go up because of my knees':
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
      'switch pen to right hand|swap pen to right hand|pen in right hand|change hands|move pen to other hand|use my right hand|swap hands|switch hands':
        'The right one takes the pen, and holds it very correctly, as one holds a fork. It can’t think of anything to *write*.',
      'leave room|walk out|go to door|storm out|leave room and close door|open door and leave':
        'You get up, and open the door. It is a cupboard. There are *coats*. “It’s the other one,” says Anselm. He says it to his knees, so as not to have seen.',
      'give him blanket|do you want blanket|turn up heating|you look cold|blanket for anselm|put blanket on him|looks cold':
        '“It isn’t the *cold*,” says Anselm. He has held out both arms for it, all the same.',
      'hold up mirror|hold mirror to him|show him mirror|show him his reflection|hold up mirror to him|show him his face':
        'You hold it up. There is the chair; and the jumper, from behind; and on a hook on the wall a very small *coat*. “I never come out well,” says Anselm.',
      'see my reflection|hold pen to window|look for my reflection|reflection in window|find my reflection|pen to window to see my reflection':
        'There is somebody in the glass, who holds up a pen. They have it in the left hand. So have you. You had always thought that that was how one *told*.',
      'shut up about my mother|leave my mother out of it|my mother is none of your business|shut up about my mother’s house|stop talking about my mother|none of your business|leave my mum alone':
        '“I’m sorry,” says Anselm. He is quiet for some time. “It’s only that I’m still *in* it,” says Anselm.',
      'cross out date|write yesterday’s date|change date|write different date|rub out date|cross out date and write yesterday’s|write yesterday':
        'You put down yesterday’s, and feel better at once. “Yes,” says Anselm. “You never minded a *Wednesday*.”',
      'sit in his chair|take his chair|sit in patient’s chair|swap seats|steal his chair|sit in his chair instead':
        'It has kept the shape of somebody. You fit it very well, as far up as the *elbows*. Anselm looks at your chair, and thinks that he had better stand.',
      'look at other room|person in window|look at person in other room|look at who is in other room|who is in other room':
        'Somebody is sitting in there with a pad on their knee, listening as hard as they can. You know that back. One only ever sees it at the *hairdresser’s*.',
      'look at pad|read my notes|read pad|check my notes|look at my notes':
        'You turn back a page. It is all there, in your handwriting, with the times. *Patient asked about the stairs. Said knees.* You look for what you had *answered*. That is what you had answered.',
      'look at his ankles|pull my chair back':
        'You move your chair back by a foot. He doesn’t move. There’s still exactly the same *table* between you.',
      'try to write with left hand|write with my left hand|left hand beautiful':
        'It writes your name, and *is a good girl*, or *boy*; there’s a blot, just there. Then it lays the pen down, straight, as it was taught to.',
      'bungalow rule|hospital is bungalow|we have bungalow rule':
        '“You put it in the *plans*,” says Anselm. “They asked you why, and you said *wheelchairs*.” There aren’t any wheelchairs.',
      'when was that|when did we leave off|where did we leave off':
        '“On Thursday,” says Anselm, “at the *fourth step*. You said that you could hear the telephone.”',
      'what’s today according to you|what is today according to you':
        '“I’ve only the one,” says Anselm. “It’s been a very *long* one.”',
      'what do you know about my mother’s house|what do you know about house':
        '“The bathroom tap has to be turned *twice*,” says Anselm. “I wouldn’t want you to think that I’d forgotten the nice things.”',
      'is there mirror|is there mirror anywhere|mirror':
        '“They were sent back,” says Anselm. “You signed for them. You said that there was somebody *in* them.”',
      'how long have you been patient|how long have you been patient here':
        '“I’m only *visiting*,” says Anselm. “It’s been a good many years. One doesn’t like to leave before the person.”',
    },
    register: {
      'look for dr marsh in register|look for marsh|find marsh in register|is marsh in register':
        'She’s at the bottom of every page, where it says *Seen by*. It’s a beautiful signature. It leans the same way as yours.',
      'cross out name|rub out name|cross it out|scribble out|scratch name|scratch my name out|cross out self':
        'You cross it out. You press quite hard. On the next page, and the next, all the way to the back of the book, there is the line, coming up through the paper, like something that has been *sat on*.',
      'sign out|sign myself out|discharge myself|check out|write discharged|i sign out|leave hospital|write discharge date|write discharge date for today|how do i check myself out':
        'You find the column. *Discharged.* You put the pen to it. “There’s a box underneath,” says Anselm, “for who’s come to *collect* you.”',
      'sign my name|sign again|compare signature|sign underneath|show my signature|write my name|write name':
        'You sign underneath, so that he can see the difference. It goes up at the end. “It always does,” says Anselm, “when there’s somebody *watching*.”',
      'that’s impossible|impossible|no way|not real|this isn’t real|it’s fake|don’t believe it|no that’s not true|can’t be true|not possible|thats not possible|can’t be|no no no|not true|that’s forgery|forgery|forged|fake':
        '“No,” says Anselm, “it *isn’t* likely, is it?” He says it as one does about the weather, to somebody who has come a long way in it.',
      'i was five|five years old|i was child|just kid|i was little|i was only five|only a child|little kid':
        '“You’d a coat with toggles,” says Anselm. “You couldn’t do the *top* one.” He shows you, on his own collar, how you used to hold it shut.',
      'close register|shut book|put register down|close book|put it away|put book away|don’t want to see':
        'You shut it. There is a ribbon in it, to keep the place. It is the kind that goes in *hair*.',
      'read other names|other names|look room one|look other rooms|who is room one|read other lines|check other patients|see other patients lines|want to see other patients|other patients lines':
        'You look at the others. Room one has a person in it who is good in a crisis. Room two sends cards. They were all admitted a little after you, and every one of them has given *you* as the next of kin.',
      'check badge|look badge|check id|show badge|show my id|driving licence|look at my name badge|check wallet|driving license|show license|show licence|passport':
        'You show him your badge. He reads it, front and back, with attention. “It’s a very good likeness,” says Anselm. “Were you in the *room*?”',
      'i’m sorry|sorry i left you|sorry i took so long|sorry anselm|sorry you waited|sorry|forgive me':
        '“You’re not late,” says Anselm. “I *said* that I’d wait. It isn’t anything, when one’s said.”',
      'thank you for waiting|thanks for waiting|thank you|thank anselm|thanks anselm':
        'He goes pink, right up under the silver hair. “There were *coats*,” says Anselm. “I wasn’t uncomfortable.”',
      'show dr marsh|tell dr marsh|call director|get marsh|report this|complain|tell marsh|ask marsh|where marsh|call director now|ring director|fetch director':
        'You carry it to the hatch. A hand comes out, with a very clean cuff, and stamps it, and gives it back. *SEEN*, it says. There are a great many of those on the one page.',
      'laugh|start laughing|this is ridiculous|haha|ridiculous|that’s funny|silly':
        'You laugh. It is a perfectly good laugh. “That’s the one for *waiters*,” says Anselm.',
      'stand on chair|kneel|sit on floor|get down low|crouch|need sit|need to sit down|sit down':
        'You get down until your eyes are where hers would be, or his, or *yours*. The desk goes up like a cliff. From here one can see that somebody has stuck a gold star underneath it.',
      'tear page|tear register|rip page out|tear page out|eat page|burn register|destroy register|tear it out|rip it up':
        'It comes out quite easily. You fold it as small as it will go, and put it in your pocket. There is something in there already. It is the one from *last* time.',
      'thirty one years since what|since what|thirty-one years since what|years since what|thirty-one years of what':
        '“Since *coming, ready or not*,” says Anselm.',
      'turn back page|page before|flip back page|previous page|look at earlier page|flip back page to see who came before|turn to page before|turn page':
        'The page before is all *B*, in pencil, going downhill. The one before that is all *A*. Some of them have been given *ears*.',
      'dark under there|it’s dark under there|dark under stairs|must have been dark|dark in there':
        '“There was a line of light,” says Anselm, “along the bottom of the door. We said that it was the *sea*.”',
      'no cushion|haven’t got me cushion|still haven’t got me cushion|get me cushion|give me cushion|could have got cushion':
        '“There was a *bear*,” says Anselm. “You sat on that. He said that he didn’t mind.”',
      'change self to anselm|write anselm instead of self|change self|write anselm|put his name instead|change name to anselm|change self to his name|self':
        'You put *An* in front of it, and alter the one letter. It is done in no time. You go on looking at it for a good deal longer. “I did think that you’d see that *sooner*,” says Anselm.',
      'hold page to light|hold it up to light|rubbing out marks|watermark|hold page up to light for rubbing out marks|look for rubbing out':
        'There is some more, underneath. *Self*, it said; and that was rubbed out, and it said *nobody*; and that was rubbed out. Whoever it was had pressed a good deal harder for the *nobody*.',
      'where’s my lunch|if i’m patient where’s my lunch|where is my lunch|do i get lunch|bring me my lunch|patient’s lunch':
        '“You had it at twelve,” says Anselm. “You left the peas. I’ve still got the *peas*.”',
      'smell register|smell book|smell page|sniff page|touch signature|trace signature|run my finger over signature':
        'You put your finger on the first letter, and go round it. Half-way your hand wants to stop, and put out its *tongue*.',
      'hide register|steal register|take register home|put register in my bag|keep register|lock register away':
        'You put it in your bag. There is not much room. There is a lunch box in there, with a *duck* on it, and one plimsoll.',
      'slam register|slam book|close register hard':
        'You shut it. It goes *bang*, like a door; and you’ve both looked up at the ceiling. There’s only one floor.',
      'you have to wear tie|fine i’m patient|i’m patient then|wear tie':
        'You take off the tie. He puts it on. He does it up as a child does, with the tongue out, and the thin end in *front*. “I’ve only ever watched,” says Anselm.',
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
      'go other way|turn left|walk backwards|go backwards|try other way|take another door|different door|other way|leg it other way|back other way|walk backwards out of room|backwards out of room this time':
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
      'you win|ok you win|i give up|fine you win|ok you win i’ll sit down|alright you win':
        '“It isn’t a *race*,” says Anselm. “You’d have been miles ahead.”',
      'throw glass|throw glass at wall|smash glass on wall|chuck glass|throw tumbler|hurl glass':
        'It hits the wall, and drops, and rolls back to your foot. There isn’t a chip in it. “They’re *nursery* ones,” says Anselm.',
      'not all right|it’s not all right|nothing is all right|isn’t alright|not alright|it’s not all right though':
        'It grows so quiet that you can hear the floor polish. Then, behind number thirty-one, somebody says: “Oh, thank *goodness*.”',
      'pour him glass|pour him water|pour him glass too|glass for anselm|give him water|offer him water|pour anselm water':
        'You pour him one. He takes it in both hands. “I’ve never had it come *this* way,” says Anselm.',
      'let me out|i want out|get me out|let me out now|get me out of here|open this door':
        '“It isn’t *locked*,” says Anselm. “You have to lift it a little, and then push. It’s the same as the *gate*.”',
      'walk slowly|slowly this time|one more try|try again|try once more|go slowly|one more try this time walk slowly':
        'You take your time, and read the notices. *NO RUNNING*, says one. *NOW WASH YOUR HANDS*. The last of them is rather low down, in crayon. *BACK SOON*, it says.',
      'pour water on floor|which way it runs|spill water on floor|see which way water runs|pour water on floor and see which way it runs|tip water on floor':
        'It runs away into the corner. There it begins to go *up*. It goes up a little, and along a little, and up a little, and along.',
      'shoe in door|prop door open|wedge door|hold door open|leave door open|keep door open|leave my shoe in door so it stays open':
        'You leave a shoe in it. When you come round again there it still is, holding the door for you. There is a smaller one *next* to it.',
      'said please stay|ask me to stay|should have said stay|could have asked me to stay|you could have just said please stay|just say stay':
        '“*Please* stay,” says Anselm at once. He seems astonished at how easily it comes out. He says it again, to see.',
      'walk with eyes shut|close my eyes and walk|walk with eyes closed|go out again eyes shut|go out again but keep my eyes shut':
        'You go by the wall, with one hand. Round about number twenty you meet another, coming the other way. It says excuse me, and goes *under*.',
      'put ear to door|listen at door|listen to voices|ear against door|listen to door|eavesdrop':
        'You put your ear to number sixteen. The words come through quite clearly. So does the rocking. They are saying it to something about the size of a *bear*.',
      'wedge chair under handle|barricade door|lock door|block door|chair against door|lock him in':
        'You wedge the chair under the handle, and stand back. You are on the inside. “It’s a lovely job,” says Anselm. “You were always good at *that* side.”',
      'open door seventeen|door seventeen|go in seventeen':
        'It’s a very small room. There’s a wireless in it, turned to the wall. “*It’s all right*,” it is saying. It stops when it sees you, and plays some *music*.',
      'take my shoes off|out of breath|catch my breath':
        'He has put out slippers. They’re your size. They’ve got *rabbits* on, and they are your size now.',
    },
    chairs: {
      'look under chair|what’s under chair|under chair|feel under chair':
        'There’s a piece of chewing gum, gone hard, with a row of small tooth marks in it. One is missing. You put your tongue to the *place*.',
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
      'stop it|stop that|don’t do that|stop copying me|stop being me|enough|not funny|shut up|be quiet|stop doing my voice|don’t do my voice|stop my voice':
        'He stops at once. It leaves a hole in the air, just your size. You find that you have sat down in it, and are holding your own elbow, where there is no darn. “Sorry,” says Anselm. “I forget that you can *feel* it.”',
      'laugh again|laugh|keep laughing|can’t stop laughing|giggle|haha':
        'It has got you under the ribs again. You have hold of the table, and of his sleeve, and of a good deal besides, and it comes up hand over hand, like a bucket, and there is *water* in it.',
      'deep breath|breathe|calm down|breathe slowly|take breath|i need minute':
        'You breathe in. He breathes out. You go on like that, turn about, as two people do with a long *saw*.',
      'your turn to talk|what do you want to say|you talk|i’m listening|go on anselm|let him talk|i’ll listen':
        'You put the pad face down. You do not say anything. Nobody has ever done it to him before. “Well,” says Anselm. “It’s my *arms*, mostly.” He looks at the door, to see whether that was all right.',
      'swap jumper|wear jumper|try jumper|put on his jumper|borrow jumper|give me your jumper':
        'He has it off over his head, and holds it out. It fits. One sleeve is longer than the other, by as much as a person has been *pulled* by.',
      'hug marsh|comfort marsh|hug helene|hold marsh|hug director|be nice to marsh':
        'You look round for Helene Marsh. You can hear her heels. You hold out an arm, at about the place, as one leaves a hall light on; and the heels, just there, miss a *beat*.',
      'you’re not me|not me|i’m not you|i am not you': '“No,” says Anselm. “But somebody had to keep your *place*.”',
      'pull my hair over one eye|hair over one eye|cross my ankles and pull my hair over one eye|do his hair|copy his hair|do my hair like his':
        'You do the ankles, and then you do the hair. From behind it the room looks smaller, and a great deal safer. “*Yes*,” says Anselm. “That’s what it’s for.”',
      'knock chair over|tip chair over|kick chair|throw chair|tip chair backwards|fall off chair|tip my chair over backwards|chair over':
        'It goes over with a bang. You both look at the ceiling. Nobody comes. Anselm sets it back on its legs, and tells it that it’s all right, nobody *heard*.',
      'better at being me|better me than i am|you do me better|you’re better at being me than i am|better at me than me':
        '“I’ve never had to do it with *people* there,” says Anselm.',
      'sorry you had to hold|sorry you had to carry|sorry you held all that|sorry you had to do it alone|sorry you had to hold all that|sorry i left you with it':
        '“It was only *heavy*,” says Anselm. “It never said anything unkind.”',
      'do me again|do me taller|again but taller|do me again but taller|do me happier|do me older|do me drunk':
        'He does you again, from rather higher up. It is you on the telephone to a bank. You had no idea what you do with your other *hand*.',
      'uncross my legs|uncross legs|uncross|cross legs other way|uncross my legs out of spite|put my feet on floor':
        'You put both feet flat on the floor. It’s surprisingly *draughty*. “Isn’t it?” says Anselm.',
      'not what i sound like|don’t sound like that|i don’t talk like that|that’s not what i sound like|don’t sound like me':
        '“*That’s not what I sound like*,” says Anselm. It is all there, the breath and the little lift. He puts a hand on his throat. “I do beg your pardon,” he says. “It’s like *hiccups*.”',
      'sit on table|no sides|sit on table so there’s no sides|perch on table|sit on table so no sides':
        'You sit on the table. After a moment so does he. Your feet don’t reach the floor. You look at them, all four, going to and *fro*.',
      'hand over his mouth|cover his mouth|gag him|put my hand on his mouth|put my hand over his mouth|shut his mouth':
        'You put your hand over his mouth. “*I’m absolutely fine*,” says somebody. It is a moment before you find out where you felt that. It was in your own *teeth*.',
      'you’re hired|do relatives on monday|you can do relatives|take my shift|you’re hired do relatives':
        '“I do *Christmas*,” says Anselm. “You’ll have noticed that you never remember it.”',
      'say it properly|say it like i mean it|i’m not absolutely fine|say truth instead|say how i feel|say it out loud':
        'You open your mouth. There are a great many of them in there, all trying to get through at once. “Take the *small* one,” says Anselm. “I’m cold,” you say. He is already taking off his jumper.',
      'write prescription for myself|prescribe myself|write myself note|write myself sick note|sick note|sign me off':
        '*Please excuse*, you write; and then your name. You can’t think from what. Anselm reads it. “I’d leave it at *that*,” says Anselm.',
      'don’t use my voice|don’t use my voice anselm':
        '“I’m sorry,” says Anselm. It’s so soft that you have to lean in. “It’s the only one that anybody *answered*.”',
      'straighten his collar|fix his collar':
        'You put it straight. He holds up his chin for it, with his eyes shut, like somebody who is being got ready for a *party*.',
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
      'you go first|anselm first|send anselm|go ahead|after you|you first anselm|go together|let’s go together|together|two at a time|you first ghost|you first ghost boy|you go up first':
        'He puts his foot on the first step, and takes it down again. “I only know it up to here,” says Anselm. “After that I’ve always had it from *you*.”',
      'love you mum|i love you mum|tell her i love her|i miss you mum|i miss her|miss you mum':
        'You say it up the stairs. It is an ordinary thing to say up a stair. The light on the landing is yellow, and a shadow goes over it, with a shirt in its *arms*.',
      'wait|stand still|just listen|wait song over|stay here|i need time|not yet|give me second|need second|give me minute':
        'You wait. It turns out to be a thing that the two of you are extremely good at.',
      'bring tea|make tea|take her tea|make her tea|bring her flowers|cup of tea':
        'There is a cup in your hand, with a saucer. It has slopped a bit. It was meant to be a *surprise*. You can feel the face that you had on, for carrying it up.',
      'count steps|count stairs|how many steps count':
        'You count them with your eyes. Thirteen. You have to do the fourth with your eyes *shut*.',
      'skip fourth step|step over fourth|miss out fourth step|jump fourth step|avoid fourth step|skip fourth|skip fourth one|miss fourth step':
        'You show him how it’s done, from the third to the fifth, and back again. He does it after you. When you are both at the bottom the fourth one *creaks*.',
      'step on fourth|step on fourth step on purpose|step on creaky one|step on creaky step|creak on purpose|tread on fourth|make it creak|creaky one on purpose so she hears me':
        'It creaks. The iron stops. “Is that *you?*” says somebody up there, in no hurry at all. It goes on again, along a sleeve.',
      'run up stairs|run upstairs|run up before i change my mind|take stairs at run|run up before i change mind|let’s run up stairs':
        'You take the first three at a run. “*Walk*,” says Anselm; and somebody overhead says it a little after him.',
      'touch burn|feel burn|stroke burn|touch africa|touch burn shaped like africa|finger on burn':
        'You put your finger on it, about where Egypt would be. It is still a little *warm*.',
      'looks like south america|more like south america|burn looks more like south america|doesn’t look like africa|looks like italy|not africa':
        '“It depends which way you come *down*,” says Anselm. “You used to do it on your front.”',
      'shout hello up stairs|hello up there|call up stairs|shout up stairs|anyone up there|shout hello upstairs|say hello up stairs':
        '“*Hel-lo*,” says somebody, with pins in her mouth. That’s all. You might have been down here for a *biscuit*.',
      'pull up carpet|lift carpet|look under carpet|underneath carpet|tear up carpet|see what’s underneath carpet':
        'There’s newspaper, and a bus ticket, and a milk tooth in a twist of tissue. Anselm puts it all back just as it was, and treads it down. “She’s *keeping* that,” says Anselm.',
      'bum down stairs|slide down banister|slide down rail|slide down stairs|bounce down stairs|slide on banister':
        'You come down it as one did, with your arms out. It used to be the longest ride in the *world*. Anselm is at the bottom, to catch you. He catches about a third.',
      'smell air|sniff|smell starch|breathe in|take deep breath|smell ironing':
        'You breathe it in, right down. There it is: starch, hot dust, and a birthday. You had been buying the wrong sort of *candles*, all these years.',
      'straighten my clothes|comb my hair|tidy myself up|tuck my shirt in|wipe my face|brush my hair':
        'You tuck yourself in. Anselm licks the corner of a handkerchief, and does the place by your mouth. “You’d been at the *icing*,” says Anselm.',
      'hand on burn':
        'It’s warm. There’s a ring of brown, and, if you put your fingers into it, it’s just as far across as the end of an *iron*.',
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
      'thank you for staying|thanks for staying|thank anselm staying|you stayed with her|staying with her|thank you for keeping it|thanks for keeping it for me|thank you for looking after it|keeping it for me':
        '“It was no—” says Anselm. He stops. He never lies. “It was *long*,” he says.',
      'wouldn’t have saved her|calling wouldn’t have saved her|wouldn’t have helped|it wouldn’t have helped|couldn’t have saved her|nobody could have saved her|so calling wouldn’t have saved her':
        '“No,” says Anselm. “They said so. They said it to each other, over your *head*.”',
      'mum i’m here|i’m here mum|mum it’s me|hello mum|hi mum|i’m home mum|i’m back mum':
        'You say it from the door, as you used to, with your coat still on. “Yes,” says Anselm. “You *are*.”',
      'i grew up|hi mum i grew up|i got big|i’m grown up now|look mum i grew up|i grew up it’s weird|i’m big now':
        'You stand up straight for it, with your heels against the door frame. There are pencil marks. You would have to get down on your knees to find the *last* of them.',
      'put her shoes on|shoes back on her|put shoes back on|put her shoes back on|put her shoes back on for her|do up her shoes':
        'She had taken them off because it was hot, and there was nobody there but you. You do up the straps for her. You get the left one wrong, and she lets you *start again*.',
      'i was only five|i was child|five years old|i was little|only five years old|i was just kid':
        '“Yes,” says Anselm. “That’s all that I’ve ever had to *say*.”',
      'you can rest now|you can rest|rest now anselm|you can sit down now|you can stop now|anselm you can rest now|you’ve done enough':
        '“Am I allowed on the *bed?*” says Anselm. It’s her whom he has asked.',
      'ten to three|it’s ten to three|it says ten to three|still ten to three':
        '“Yes,” says Anselm. He holds it to his ear. “I think that it’s just going to be *nine* minutes to.”',
      'carry him upstairs|bring little one up|carry little one|go get little one and carry him upstairs|fetch little one|go get little one carry him':
        'You have one foot on the stair. “You’ll want both hands for that,” says Anselm. He looks at what he’s holding out, and at the dark down there, and does not say which should come *first*.',
      'your pockets must be awful|kept it all that time|you kept it all this time|kept it for thirty years|in your pocket all this time|carried it all this time':
        '“I took it out on Thursdays,” says Anselm, “and *wound* it.”',
      'set my watch|wind watch|wind clock|set watch to ten to three|wind it on|wind it forward|set my own watch to ten to three':
        'You wind your watch. It is stiff, for the first minute. After that it goes by itself, and you have only to *wear* it.',
      'blow out candles|eat cake|light candles|have some cake|where’s cake|cake|birthday cake|sing happy birthday':
        'There is a slice on the landing, on a saucer, with the icing gone. There are six candles beside it, in a row, and no *matches*. You had been bringing them up.',
      'open present|open parcel|unwrap present|open blue parcel|unwrap parcel|what’s in parcel':
        'It is a watch, on a small red strap. The card has a bear on it. *Now you’ll always know*, it says, *when to come up for tea*.',
      'i couldn’t read clock|i was five couldn’t read clock':
        '“I didn’t read it,” says Anselm. “I *drew* it. The little hand was nearly at the three. You learned to read it at school, in September, and you were sick on your shoes.”',
      'call out loud now|call her now|call it as loud as i can|call down whole house':
        'You call. It goes down through the house, into the coats. There’s a bump, down there; and a small voice says, “*What?*”',
      'tell her what i became|i’m doctor mum|tell mum i’m doctor':
        'You tell her. You tell her about the white coat. Her sleeve’s rolled up, on the one side. You put it down for her, and do up the *button*.',
    },
  },
};
