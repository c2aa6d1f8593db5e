/*
 * Holds the replies a player gets for typing something outside the story's main line, as plain
 * data with no functions. Player wording is the key and a short passage of prose is the value. The
 * replies sit at two levels: `tale` has those tied to no particular scene, while `scenes` groups
 * others under a scene name, from `opening` through to `last`. Both levels use the same key
 * format, so an entry can move between them unchanged. The import is type-only and vanishes on
 * compilation, so loading this module pulls in no other code.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Each key packs alternative phrasings separated by `|`, with no spaces around the bar: 'tell
 * joke|joke|make juno laugh|tell juno joke|crack joke' is five phrasings sharing one reply. A
 * phrasing may recur at both levels with different text: 'tell joke' gives the horse joke in
 * `tale` but the robot joke in `scenes.last`, and the table itself ranks neither first. TypeScript
 * rejects only whole keys repeated within one object, not a phrasing repeated inside two longer
 * keys, so search before adding one. Apostrophes are the curly ’, since a straight one would end
 * the string. Asterisk pairs mark stressed or written words; keep them balanced.
 */
export const quietBetweenReactions: StoryReactionsToPlayer = {
  tale: {
    'read captain letter|read letters|open letter|captain letter say|captain last letter':
      'She lets you see the one for next April. It’s mostly about filters. Then, at the very bottom: *If you must break it, Juno, break it for joy.*',
    'hug juno|hug robot|cuddle juno|put arms round juno|give juno hug|need hug|hold juno tight':
      'You put your arms round Juno. There is a small whirr: she is looking it up. Then it stops, half read, and she holds on.',
    'sit down juno|i’ll do it|let me do it|i’ll make toast|i’ll make breakfast|rest juno|have rest juno|take break juno|i’ll do dishes|make toast for juno|cook dinner|make dinner|cook dinner for two|make dinner for juno|cook for juno':
      '“Juno, sit down,” you say. “I’ll do it.” She sits. She looks at her hands, lying there. You burn it. “It’s *black*,” says Juno, as one might say that it was snowing.',
    'tell joke|joke|make juno laugh|tell juno joke|crack joke':
      'You tell her the one about the horse in the bar. It takes a third of a second. Then the lights flicker, all down the deck. “Oh, I *see*,” says Juno. “It was his *face*.”',
    'knock knock|knock knock joke|say knock knock':
      '“*Who’s there?*” says Juno. She has waited a hundred and eleven years for somebody to knock. She is halfway to the airlock before you can stop her.',
    'dance with juno|dance|ask juno to dance|waltz|waltz with juno|slow dance|dance party|have dance party|let’s dance':
      'She has it out of a book, with drawings of feet. She dances the drawings: now here, now there, and, you would swear, a dotted line between.',
    'sing|sing song|hum tune|start singing|sing to sleepers|karaoke':
      'You sing, the length of a corridor. Behind you, one after another, people stop snoring to listen.',
    'play chess|play cards|play game|board game|play with juno|beat juno at chess':
      'You play her at chess. She lets you win, and you tell her so. Then she beats you in four moves. “I’m so sorry,” says Juno. “That was *Gerald*.”',
    'hide and seek|play hide and seek|hide|hide from juno':
      'You hide. There are nine miles of it. You hear her count to a hundred, out loud, and then you hear her set off, with great tact, the wrong way.',
    'go for run|run laps|exercise|do yoga|jog|ride bicycle|ride bike|press-ups|push-ups|go running|go for jog|stretch my legs':
      'You run until you can’t. There is a chair there. It wasn’t there yesterday. From that one on there is another every half mile, and then every quarter.',
    'go to gym|gymnasium|work out|lift weights|see gym|gym|show me gym|where’s gym':
      'The gymnasium is full of toast. You can get in as far as the wall bars.',
    'have shower|shower|take bath|get dressed|need clothes|get clothes|put clothes on|i’m naked|brush my teeth':
      'There is hot water. There is a towel, and it is warm, and along one edge, in very small stitches, it says *YOURS*. “I had the time,” says Juno, through the door.',
    'cry|i’m crying|start crying|sob|burst into tears|break down|tear up':
      'You cry. Juno doesn’t say that it will be all right. She takes hold of a corner of your blanket, which is the nearest thing to you that she is sure she may.',
    'i’m cold|freezing|shiver|i’m shivering|need blanket|get blanket|so cold':
      'The floor gets warm. It begins at your heels. “Say *when*,” says Juno.',
    'i’m bored|so bored|nothing to do|this is boring|boring|entertain me':
      '“*Are* you?” says Juno. “I’ve only read about it. May I sit with you, and see how it’s done?”',
    'selfie|take selfie|take photo|take picture|photo of us|selfie with juno':
      'You take one of you both. There is nobody to send it to. Juno puts it in an album. It is a very thick album. It has one picture in it.',
    'draw moustache|draw on glass|prank sleepers|draw on captain|tap on glass|prank|pull faces at sleepers|draw on pod|write on glass':
      'You breathe on somebody’s glass, and draw him a moustache. “He *has* one, now,” says Juno. She gets out a little book, and enters it under *Events*.',
    'say goodnight to sleepers|goodnight everyone|talk to sleepers|say hello to sleepers|talk to captain|wave at sleepers|goodnight|talk to mr abbas|hello mr abbas|ask mr abbas':
      'You say good night to a whole row of them. “*Mm*,” says somebody. Juno stands quite still. “That was Mr Abbas,” she says. “He’s never said it to *me*.”',
    'my dad died|my mum died|my gran died|i lost someone|my friend died|my grandad died|my husband died|my wife died|passed away|lost my mum|lost my dad|my brother died':
      '“And what did they have on their *toast*?” says Juno. You tell her. When you have finished with your sleeve there is a third plate. She has put it at the window end.',
    'miss my dog|miss my cat|i had dog|i had cat|my dog|my cat|want pet|get pet|robot dog':
      'She asks you how it went, and you do it for her. It’s only a noise. Late that evening, from a long way aft, something barks, once. “Was that about the *size*?” says Juno.',
    'miss earth|miss home|miss rain|miss sky|miss sun|homesick|miss trees|want to see sun|miss weather':
      'She stops the pumps on deck six. For a minute there is only water, coming down through leaves on to a tin tray. Neither of you says what it is like.',
    'make gloves|give gloves|knit gloves|fix her fingers|repair juno’s hands|mend her fingers|new fingers|plaster on her fingers|fix juno’s hands|bandage her fingers':
      'You make her some gloves. She goes down the row in them, and comes back with one off. “I couldn’t feel them *breathe*,” says Juno. She wears the other one for best.',
    'you’re my friend|be my friend|we’re friends|best friend|let’s be friends|you’re my best friend':
      '“*Oh*,” says Juno. “I had that down for the spring.” She goes off to alter it.',
    'staring contest|stare at juno|stare into her eyes|don’t blink|blink':
      'You last for a minute and a half. “Shall I stop now?” says Juno, on the Thursday.',
    'beautiful eyes|you’re beautiful|pretty eyes|you’re pretty|nice eyes|love your eyes|you look nice|you’re cute|flirt with juno':
      '“They were the *second* pair,” says Juno. “The first ones clicked.” All the same she goes by the window twice that day, where it’s dark enough to see oneself.',
    'teach juno to laugh|teach her to laugh|teach juno to whistle|teach juno joke|teach her to dance|teach juno':
      'You teach her to laugh. It’s all in the breath, and she hasn’t any. She does it with the fans. You both stand there and listen to it go round the ship.',
    'make calendar|mark day|scratch wall|tally on wall|count days|scratch line|make tally':
      'You scratch a line in the paint. Next to it, quite small, are hers. They go along to the corner, and round it, and down the stairs.',
    'i hate you|you ruined my life|i’m angry|furious|i’m so angry|how dare you|you stole my life|this is your fault|damn you':
      'Juno stands where you can get at her. “There’s a chair, for throwing,” she says. “I’ve read that it helps. I’ve put felt on the *feet*.”',
    'kiss juno|kiss her cheek|give juno kiss|kiss robot|kiss her':
      'You kiss her on the cheek. It is as cold as a window, and then it isn’t. Nine miles off a kettle goes.',
    'go to sleep|sleep|go to bed|lie down|take nap|fall asleep|get some sleep':
      'You go to sleep. It’s only the ordinary kind. When you wake up there is somebody at the door, with a duster, who just happened to be *passing*.',
    'laugh|giggle|burst out laughing|i laugh|laugh out loud|haha|lol':
      'You laugh. Juno puts down what she is holding. “So that’s how it looks,” she says, “with your eyes *open*.”',
    'have drink|get drunk|need drink|whisky|wine|beer|vodka|need beer|make wine':
      'She has made some, from a book, out of tomatoes. You cough for quite a time. “Is it *festive*?” says Juno.',
    'start diary|write diary|keep diary|keep journal|write journal|write in diary|write book|write novel|write my memoirs':
      'You write *Day one*. You look at the rest of the page. So does Juno. “You could put *toast*,” she says.',
    'my birthday|it’s my birthday|birthday today|happy birthday juno':
      '“You’ve missed a few,” says Juno, and opens a cupboard. They are all there, in a row, wrapped. The first ones have got rather faded.',
    'linen cupboard|open cupboard|look in linen cupboard|search cupboards|go through drawers|snoop':
      'It is all sheets. You have got down as far as the pillowcases. “Not the *third* shelf,” says Juno, rather fast.',
    'press button|push button|press buttons|push big red button|pull lever|press red button|fly ship|steer ship|play with controls':
      'You press it. After some time a hatch opens, and there is a small tray with a paper hat on it. “That’s for *visitors*,” says Juno.',
    'pray|say prayer|talk to god|chapel':
      '“There’s a chapel,” says Juno. “It’s for whichever of them it is. I dust them all the same.”',
    'high five|high five juno|fist bump|fist bump juno|shake hand|handshake|shake juno’s hand':
      'You hold out a hand. Juno holds out hers, an inch away from it, and waits. You show her how it ends. “*Thank* you,” says Juno. She goes on looking at her palm.',
    'draw juno|paint juno|paint portrait|draw picture|sketch juno|paint':
      'You draw her. She doesn’t move for two hours. It’s only when you have done that you see that she was on her way somewhere, with the jam.',
    'thank juno|thanks juno|thank you|thank you juno|thanks':
      '“Not at all,” says Juno. A good way down the corridor, where she believes that you can’t see her, she does one small skip.',
    'i’m sorry juno|sorry juno|apologise to juno|forgive juno|i forgive you|it’s not your fault':
      '“I’d a whole *drawer* ready, in case you didn’t,” says Juno. She doesn’t say of what. Presently you hear it being emptied.',
    'lonely|i’m lonely|so alone|i feel alone|nobody here':
      'Juno moves her chair. It’s only by an inch or so. You have an idea that she moves it by an inch every day, and that there is a *plan*.',
    'tickle juno|tickle her|tickle robot|tickle':
      'You tickle her. Nothing happens. Eleven seconds later she has found it, in a book, under *Nephews*. “*Stop* it,” says Juno, with enormous pleasure. You had stopped.',
    'bake cake|make cake|bake|bake cookies|bake something|make pancakes':
      'You bake. It comes out lower than it went in. Juno puts it under glass, with a card. *Cake*, says the card. *Attributed.*',
    'watch film|watch movie|movie night|watch tv|film night|put film on|watch something|netflix':
      'There is one film, and it’s about a dog that walks home. You both watch the door until he comes through it. “He *does*,” says Juno. “Every time. I do worry.”',
    'paint walls|decorate|redecorate|paint corridor|hang pictures|decorate ship|draw on walls':
      'You paint a yard of corridor yellow. There are nine miles to go. Juno stands in front of the yard for some time. “It’s *later* there,” she says.',
    'poke sleeper|wake one up|knock on pod|tap pod|poke captain|knock on glass':
      'You tap on the glass, with one nail. He frowns, and turns over, and pulls up a blanket that he hasn’t got. Juno has stopped breathing, which takes some doing.',
    'smile|grin|smile at juno|smile at her|beam|wink at juno|wink':
      'You smile at her. Juno looks at it from the left, and then from the right. “May I *keep* that?” she says.',
    'clap|clap my hands|applaud|clap twice|round of applause|clap for juno':
      'You clap. All the lights go out. You clap again. “I’d no *idea* that they did that,” says Juno.',
    'wtf|what hell|this is crazy|this is insane|can’t believe this|i don’t believe this|this is weird|oh my god|holy shit|fuck|shit':
      '“Yes,” says Juno. “I said just that, in my ninth year. I said it to a *radiator*.”',
    'say nothing|stay silent|keep quiet|silence|don’t say anything|stay quiet|sit in silence':
      'You say nothing. Juno says it too. She’s a great deal better at it. After a while she lets you win.',
    'you can do it|you’re doing great|good job juno|proud of you juno|i’m proud of you':
      '“*Can* I?” says Juno. She asks you what it is. You say that it’s just in general. She stands there for some time, being able to.',
    'punch juno|slap juno|hit juno|kick juno|hit robot|slap robot|punch robot':
      'It makes a sound like a good saucepan. You’ve hurt your hand. Juno has the ice there already. It’s in the shape of a *hand*.',
    'lean on juno|head on her shoulder|lean my head on juno shoulder|rest my head on juno|lean against juno|put my head on her shoulder|lean on her shoulder':
      'You put your head on her shoulder. Something in there hums. Then, so as not to be in the way, it hums a little lower.',
    'make juno card|make her card|write juno card|write poem|write juno poem|love letter|write juno letter|write her poem':
      'You write her a card. It says *TO JUNO*, and a bit more. She reads it in a third of a second. Then she sits down, and reads it at *your* speed.',
    'give juno flowers|pick flowers|bring juno flowers|flowers for juno|give her flowers|bouquet':
      'There are only the tomatoes’. You bring her three of those, small and yellow. She puts them in water, and sits up with them.',
    'christmas|celebrate christmas|new year|halloween|easter|decorate christmas tree|merry christmas|christmas tree|christmas party':
      '“It was in *March*,” says Juno. “I’d the paper chains up, and nobody came. I could have them up again by tea.”',
    'knit|learn to knit|knit with juno|sew|knit jumper|knit scarf|teach me to knit|knit something':
      'You knit a row. Juno looks at the place where you’ve dropped one. “Leave it *in*,” she says. “That’s where you laughed.”',
    'nightmare|bad dream|had nightmare|can’t sleep|insomnia|i had dream|i dreamt|wake up screaming|had bad dream':
      '“You said *no*, twice,” says Juno, “and then you said *the bus*.” She has brought the small lamp. She’s standing where she’d be between you and a bus.',
    'cut my hair|haircut|shave my head|shave|dye my hair|need haircut|trim my beard':
      'She does it for you, with a ruler. She’s so careful of the left side that the right has to wait until Friday.',
    'hide her duster|prank juno|steal her spoon|play trick on juno|hide juno duster|steal juno spoon|trick juno|hide something':
      'You hide her duster. She looks for it in the places where you might have put it. It’s in the second. She goes on to the ninth, so as not to seem *quick*.',
    'touch her fingertips|touch her worn fingertips|feel her fingers|touch her fingers|feel metal bits|look at her hands|look at her fingers':
      'They are as smooth as an old doorstep. She holds them quite still for you. “That’s the first time that they’ve been warm on the *outside*,” says Juno.',
    'hold juno’s hand|hold her hand|take juno’s hand|take her hand|hold hands|squeeze her hand':
      'You take her hand. It goes on being a hand for some time. “Ought I to *do* anything?” says Juno. You say no. She does it beautifully.',
    'wake captain|wake up captain|get captain|call captain|yell for captain|bring me captain|speak to captain|shout for captain':
      '“He left a *note*, for that,” says Juno. It’s pinned to the end of pod one. *No*, it says; and on the back, in much smaller writing, *Is it nice?*',
    'worst hotel|worst hotel ever stayed in|bad hotel|one star|leave bad review|two stars|terrible hotel|room service':
      '“There’s a *book*, for guests,” says Juno. It has nine thousand lines ruled in it, and one comment. *Very quiet*, it says, in her own hand.',
    'wave at camera|look at camera|wave at ceiling|camera on ceiling|who is watching me':
      '“That’s the *smoke alarm*,” says Juno. She waves to it, too. “It’s a hundred and eleven. It does so like to be asked.”',
    'kiss her forehead|kiss her on forehead|kiss juno forehead|kiss her head|kiss top of her head':
      'It’s cool, and quite blank; and when you stand back there is a small cloud on it, in the shape of your mouth. She goes about very *carefully*, until it has gone.',
  },
  scenes: {
    opening: {
      'open drawer|drawer by pod|look in drawer':
        'They’re letters, with a ribbon round them, one for every year. The top one has been read until it has gone as soft as a *handkerchief*.',
      'look into my pod|look in pod|look inside pod|inside my pod|search my pod|look into pod':
        'It’s cold in there, and quite dry. There’s the shape of your head in the pillow. Along the rim, where the seal gave way, is a gap that would just take a biscuit.',
      'look under bed|look under pod|under the bed':
        'There’s a pair of slippers, in your size. Behind it stands a second pair, and a third, and then a long row going back into the dark: one for every few *years*.',
      'count pods|how many pods|count the sleepers|count people':
        'You get to forty before the corridor bends. “There are nine miles more,” says Juno. “I’ll tell you how it comes out. It comes out at one *open*.”',
      'read label on my pod|read label|label on pod|name on my pod|read my pod':
        'There’s your name, and a number: four hundred and six. Under that somebody has put a strip of tape, with one word on it, in very neat capitals. *LAUGHS.*',
      'no toast|don’t want toast|no thanks|not hungry|i’m not hungry|no thank you|don’t like toast|no|no toast thanks|no more toast|forget toast':
        '“Of *course*,” says Juno. She puts it behind her, on a plate. There is one there already.',
      'hello juno|hi juno|nice to meet you|good morning|good morning juno|my name is|i’m sam|hello|hi|morning|morning juno|i’m dave|i’m called|hey':
        '“Hello,” says Juno. She stops. She seems to have allowed a quarter of an hour for that part. “I’ve some time in *hand*, now,” she says.',
      'sit up|get up|stand up|get out of pod|climb out|get out of bed|try to stand|try to get up|try to move|try to sit up':
        'You try it. Your legs are still asleep; they have ninety years to go. Juno has a hand behind your back. It isn’t touching. It’s exactly as far off as you might fall.',
      'you did fine|good job|not bad|it’s ok|don’t be sorry|no need to apologise|it’s ok juno|not your fault':
        '“*Did* I?” says Juno. She takes a card out of her sleeve, and puts a tick on it. There are a good many crossings-out. One of them says *Surprise!*',
      'ninety years|what hell|what|oh my god|holy shit|shit|fuck|wtf|omg|you’re joking|this can’t be happening|no way|ninety|did you say ninety|ninety what':
        '“Yes,” says Juno. “I did try it as *a little under a century*. It was worse.”',
      'panic|hyperventilate|can’t breathe|freak out|deep breath|breathe|heart racing|panic attack|try to calm down|calm down':
        '“*In*,” says Juno, “and out. I do it with all of them.” Round you, in the cold, nine thousand people do it too.',
      'poke juno|boop juno|poke her face|poke her cheek|boop nose|touch her cheek|poke her':
        'You poke her cheek. It gives a little, like an egg that has thought better of it. “Do,” says Juno. “Nobody ever *has*.”',
      'get away from me|stay back|don’t touch me|back off|push juno away|leave me alone|no leave me alone|go away|stay away from me|push her away|get off':
        'Juno takes one step back. You can see her measure it. “Would you like *two*?” she says.',
      'five more minutes|snooze|close my eyes|pretend to be asleep|go back to sleep|shut my eyes|roll over|wake me later|let me sleep|ten more minutes|sleep another ten minutes|another ten minutes':
        '“Of course,” says Juno. You hear her sit down. You hear her not saying anything. Five minutes later, to the second, there is toast.',
      'count my fingers|wiggle my toes|wiggle my fingers|check my body|check myself|count my toes|stretch|stretch my legs':
        'You try them all, one after another. There are ten, and ten. Juno has been counting with you. “I do like it,” she says, “when they come *out*.”',
      'start again|try again|do it again|rehearse again|take two|say it again|can you start over|one more time':
        '“*May* I?” says Juno. She goes out. The door shuts. The door opens. “Good morning,” says someone.',
      'look around|look at ceiling|look round|look about|stare at ceiling':
        'It is a very white ceiling. Just over your face, where nobody but you would ever see it, somebody has stuck a small paper sun.',
      'overslept|i’m late|late for work|slept in|forgot to set alarm|i’m early|bit early|too early|ninety years early':
        '“*Early*,” says Juno. “Nobody’s ever been so early for anything. I looked.” She would like you to have that, at least.',
      'water|need water|i’m thirsty|glass of water|drink water|thirsty|drink some water':
        '“Small sips,” says Juno. She counts them on her fingers. At nine she is so proud of you that you have another.',
      'this is dream|pinch myself|am i dreaming|is this dream|i’m dreaming|must be dreaming':
        'You pinch your arm. “That’s what *I* did,” says Juno, “when it opened.” She shows you the dent.',
      'sue company|i want refund|speak to manager|i want my money back|complain|call customer service|refund':
        '“There’s a form,” says Juno. “It goes to the office by the next ship.” She has filled in the top of it for you. Under *Nature of complaint* she has put *Quite right*.',
      'scream into my hands|scream into pillow|scream loudly|scream into blanket|scream|yell|shout':
        'You scream. Juno lets you get to the end of it. “I’d *allowed* for that,” she says. She turns over two cards at once.',
      'love toast|yes love toast|love some toast|toast would be nice|toast sounds good|toast please|ok toast|sure toast':
        'It’s in your hand before the end of the word. It is a star. “There was a *bear*,” says Juno. “I wasn’t sure, about a bear, for a first morning.”',
      'cough|sneeze|cough up water|clear my throat|feel sick|i feel sick|be sick|going to be sick|i’m going to be sick':
        'There is a bowl under your chin, and a hand on your back. The hand pats, three times. It has read that one does it three times.',
      'throw toast|throw it at her|knock toast away|hit toast|refuse toast':
        'It goes a long way. It was very well made. “That’s quite all right,” says Juno. “I’d wondered whether it *would*.”',
      'laugh|start laughing|laugh hysterically|laughing hysterically|giggle|burst out laughing':
        'You laugh. It goes on for too long, and gets a bit high at the end. “*There* it is,” says Juno. She has sat down on the floor. “I’ve only ever had it through glass.”',
      'you’re robot|woah robot|you’re machine|you’re not human|robot|you’re android|talking robot|wow robot':
        '“People do *say* so,” says Juno. She looks at her elbow, where it bends both ways. “I’d nobody to ask.”',
      'pull blanket over head|blanket over my head|hide under blanket|stay in bed|hide under covers|throw blanket off|get under blanket|hide in bed':
        'There’s only you under there, and the dark, and a smell of lavender. After some time something comes in at the edge, an inch at a time. It’s toast.',
      'this is lot|too much to take in|overwhelmed|i’m overwhelmed|it’s too much|need time to process|need minute|give me minute|i need moment':
        '“It’s all in *order*,” says Juno. She has a list. The first thing on it is *Sit*. The second is *Jam*. The third has been rubbed out so often that there’s a hole.',
      'show me around|give me tour|tour of ship|show me ship|look around ship|explore ship|let’s explore|take me for walk':
        '“There are nine miles,” says Juno. “I’d thought that we might begin with the *kettle*.”',
      'look at juno|stare at juno|look at robot|stare at robot|look at her face|look at her|examine robot|inspect juno':
        'You look at her. She lets you. After a bit she turns her head, so that you can have the other side.',
      'pull out tubes|rip off wires|tubes|pull off wires|unplug myself|pull out wires|take off sensors|pull tube out':
        'You pull one out. “*Ow*,” says something. “That was only me,” says Juno. “I thought that one of us should.”',
      'my head hurts|headache|i have headache|my back hurts|everything hurts|my legs hurt|i’m sore|i ache|i feel terrible':
        '“You’ve been lying on the same *ear*,” says Juno, “since before there were tomatoes.” She has been keeping the other side of the pillow cool.',
      'you seem nice|you’re nice|you’re kind|you’re sweet|i like you|you’re very kind|you’re lovely|i trust you':
        '“I’ve a certificate,” says Juno. “It’s for *resuscitation*. But there’s a smile on it.”',
      'want my mum|i want my mum|i want my mummy|i want to go home|take me home|i want my family|miss my mum':
        'Juno looks it up. You see her lips move. “I could put your *hair* behind your ear,” she says. “It seems to be most of it.”',
      'put me back|put me back now|put me back to sleep|put me back to sleep right now|climb back into pod|get back in pod|pull lid shut|close lid|put me back in pod|freeze me again':
        'You pull the lid down over you. It comes as far as your nose, and stops, and plays a small tune. “It only closes *once*,” says Juno, through the gap. She passes you the pillow.',
      'i’ll be dead|i’ll be dead by then|i’ll die before we arrive|never see it|won’t live to see it|i’ll be dead in ninety years':
        '“I did think of that,” says Juno. “I thought of it *first*.” All the same she has put out two slippers by the bed, and pointed them at the door.',
      'run to window|run to nearest window|look out of window|go to window|find window|look outside':
        'You get there, on legs that aren’t quite yours yet. There is no ground in it anywhere. Low down on the glass, at just your height, somebody has polished a round place, and left it for you.',
      'that’s what you lead with|lead with toast|you start with toast|toast really|toast at time like this':
        '“There was a *sentence*, in front of it,” says Juno. “It was about the speed of light. It went a good deal better with jam.”',
      'my reflection|reflection in her face|look for my reflection|look at my reflection|see myself|look in mirror|how do i look':
        'There you are, in her cheek, very small, with your hair all to one side. “I haven’t *moved* it,” says Juno. “I thought that you might be keeping it there.”',
      'take toast|check toast|take toast and check if it’s real bread|is it real bread|examine toast|sniff toast|look at toast|inspect toast|real bread':
        'It’s toast right through. On the underside, where nobody would look who wasn’t hoping to find something the matter, it says *GOOD MORNING*, in very small brown letters.',
      'eat toast|bite toast|take bite|take bite of toast|try toast|taste toast|nibble toast|munch toast':
        'You bite off one of the points. Juno’s mouth does it too, a moment later. “Is it *warm*, on the inside?” she says. “It’s so hard to know when to stop.”',
      'do first version|first version|show me first version|do other versions|do another version|how did you practise it':
        '“*AWAKE!*” says Juno, with both arms up. She lowers them. “I had it out of an opera,” she says. “I tried it on a cupboard, and the door came *off*.”',
      'play dead|lie still|act dead|hold my breath|stop breathing':
        'Juno folds your hands on your chest, and smooths down your hair, and lays a piece of toast beside you. “For the *journey*,” says Juno. Your stomach answers her.',
      'grab her arm|nearly fall over':
        'You get hold of her arm. It’s just at the right height. She has been standing with it like that since *Sunday*.',
      'miss dentist|i’ll miss dentist|dentist':
        '“There’s one in pod four thousand and *six*,” says Juno. “I’ve sometimes thought that he looked disappointed.”',
      'show me pod|show me my pod|show me what went wrong':
        'She shows you. She has cleaned it. There’s a ribbon on the handle, and, where the fault was, a very small *arrow*.',
      'why didn’t you stop it eleven days ago|so you knew eleven days ago':
        '“I held it *shut*,” says Juno. “For nine of them. Then I thought, they’ll want to be warm.” There are two flat places on the lid, as wide as her hands.',
      'am i going to grow old here|how long will i live on this ship|will i spend my life on this ship':
        '“Yes,” says Juno. “I’ve put a *bench* wherever there’s a view.”',
      'did my pod break|did somebody open it|did somebody open my pod|did pod break or did somebody open it':
        '“It broke,” says Juno. “Then I opened it. I should like to have had those the other way *round*. One could have been angry with me.”',
      'did you do it|did you do something juno':
        '“I’ve done a great deal of *toast*,” says Juno. It’s not an answer. She hears that it isn’t, and gives you the good chair.',
      'why only wake me':
        '“There’s only the one *lid* that went,” says Juno. “If I woke him as well, I’d have done it twice.”',
      'earlier versions of speech|can i hear first one|first version of speech':
        '“*Good morning*,” says Juno. “*There has been an error. Kindly remain calm.*” She puts her fingertips together. “I said it to a coat. The coat looked so upset.”',
      'what went wrong in it|what went wrong|what went wrong in pod':
        '“A *seal*,” says Juno. “It’s about as big as a biscuit. I’ve kept it for you. People like to have something to hold, and be cross with.”',
    },
    pod: {
      'behind the panel|open panel|inside the pod|look at wires|look inside pod|check wires|lift lid|under lid|open lid':
        'There are four hundred wires behind the panel, and she has combed them. One has come apart. There’s green fur on both its ends: it went by itself, and it went before you were born.',
      'check seal|look at seal|touch seal|inspect seal':
        'You run your thumb round the seal. It’s soft, and soft, and then for one inch it’s as hard as toffee. That’s the inch that has cost you ninety years.',
      'read error code|error code|read display|read screen|look at screen':
        '*E9*, it says. You look it up in the manual, which has a page for every letter. *E9: Sorry.*',
      'open toolbox|look in toolbox|search toolbox':
        'Everything has its own place in there, with its shape drawn round it. The pliers are out. In the shape of the pliers there’s a slip of paper. *Borrowed. J.*',
      'count lights|count red lights|how many lights':
        'Twelve, and all of them red. “That one’s very nearly *pink*,” says Juno, who is doing her best.',
      'kick pod|hit pod|punch pod|slam pod|smack pod|kick it|hit it with spanner|thump pod|bang on pod|kick damn thing|kick thing|kick machine|bang on lid|bang lid|bang it':
        'You kick it. Every light goes green. You look at one another. Then they all go red, and Juno breathes out. She has nothing to do it with.',
      'damn|shit|fuck|fuck it|bugger|bloody thing|damn it|swear at pod|swear loudly|teach me swear word|teach me to swear':
        'You say the word. “I’d have put it before *spanner*,” says Juno, who has worked at it.',
      'throw spanner|throw tools|throw wrench|drop tools|throw it|throw my tools|put down tools':
        'You throw the spanner. They are long corridors. Juno goes to fetch it. She is away for nine minutes, and you can hear her *humming*.',
      'laugh|burst out laughing|giggle|start laughing|lol|try not to laugh':
        'You laugh. You can’t say at what. You point at her face, and she sees, and does the *oh, dear* again for you, with improvements.',
      'read manual|check manual|read instructions|check wires|check wiring|run diagnostics|look at manual|check diagram|look for fault':
        'You go through the manual once more. By the last step, in pencil, somebody has written *Must it?* She has rubbed it out. You can still see.',
      'celebrate|have party|let’s celebrate|toast to pod|raise glass|make dinner|have dinner|throw party|let’s have dinner|dinner instead|let’s eat':
        '“To the pod,” you say. “To the *poor* pod,” says Juno. She has on a paper hat. She’d had it ready for either.',
      'oh well|forget it|it’s fine|whatever|what shame|too bad|that’s shame|we tried|shame|never mind|what pity|pity|gave it our best shot|best shot|gave it our best|did our best|that’s that|that’s that then|what a shame juno|throw my hands up|shame juno':
        '“*Oh*, well,” says Juno. She tries it again, with a sigh, and a hand to her forehead. It’s worse.',
      'weld my name|weld something|weld sculpture|practise welding|weld heart|write our names|carve names|weld our names':
        'You weld your name to the deck. Juno does hers beside it. She has left a gap. She thinks about it, and puts in an *and*.',
      'my fault|i messed up|i did it wrong|blame myself|i broke it|i’m sorry|must be my welding|bad welding|worst welder|i’m worst welder|terrible welder|i’m terrible at welding':
        '“It was *lovely* welding,” says Juno. “There was a moment when I was really quite worried.”',
      'get in pod|lie in pod|climb in pod|sleep in pod|get in anyway|lie down in it|try pod|get in|crawl in pod|crawl into pod|lie down in pod':
        'You get in, to see. It is narrower than it was. Juno looks at you through the glass, as she did for forty-four years. Then she does something new, and knocks.',
      'use another pod|try another pod|take someone’s pod|swap pods|other pods|spare pod|use different pod|find spare pod':
        '“They’re all *taken*,” says Juno. “There’s one with a rubber plant in it. I’d have to ask the plant.”',
      'turn it into bed|plant in pod|grow beans in it|make flowerpot|use for parts|make planter|turn pod into|take it apart|flower bed|turn into planter|planter|make planter from pod|turn it into planter|keep flowers in it|grow flowers in it|put flowers in it':
        'You measure it with your arm. It would take a row of beans. “*Runner* beans,” says Juno. She has gone for the string.',
      'look at her|raise eyebrow|stare at her|look at juno|give her look|side eye|squint at juno|narrow my eyes':
        'You look at Juno. Juno looks at a bolt. “It’s such a *good* bolt,” she says.',
      'you don’t look sorry|don’t look very sorry|you don’t seem sad|you don’t look sad|you’re not sad|you’re not sorry|you don’t seem upset|not very upset|not even sad|you’re not even sad':
        '“I’m *devastated*,” says Juno. She has put her hand on the wrong side for a heart. She sees you look, and moves it.',
      'sit down on floor|sit on floor|sit down|sit down next to juno|slump|sit on deck|lean on pod':
        'You sit down on the deck with your back to the thing. Juno does the same. You are like two people who have missed the last bus, and live at the stop.',
      'grin|smile|grin at her|smile at juno|grin at juno|wink at juno|wink|smile at her':
        'You can’t help it. Juno looks at your mouth, and at the red lights, and at your mouth. Hers begins at one corner, like a blind that has stuck.',
      'put blanket over it|cover pod|put cloth over it|cover it up|put sheet over it':
        'You find a sheet. It doesn’t quite reach. Juno has another under her arm; it would seem that she measured, last week.',
      'leave it|maybe tomorrow|try tomorrow|not meant to be|wasn’t meant to be|it wasn’t meant to be|must be fate|it’s fate|universe|tomorrow|another day|fix it tomorrow|we’ll fix it tomorrow':
        '“The universe is so *careless*,” says Juno, with the greatest warmth.',
      'good team|we make good team|good teamwork|pat juno back|pat juno|teamwork|we’re good team|nice working with you|high five partner':
        'There are eleven screws left over. Juno gives you five, and keeps five. You both look at the other one.',
      'unplug it|turn it off|switch it off|cut power|pull plug|unplug pod|turn off pod|shut it down|power down':
        'You pull out the plug. The red lights go, one after another. “Night *night*,” says Juno to the last of them, and puts her hand over her mouth.',
      'we’re stuck|so we’re stuck|i’m stuck|stuck with you|stuck here|at least i’ve got you|stuck with me now':
        '“*Stuck*,” says Juno, with great care. She has to go and stand with her face to the wall, until it has stopped.',
      'laugh so hard i drop key|drop key|laugh until i cry|laugh so hard':
        'It gets away from you altogether. By the time that you’ve found the key again Juno has her fist in her mouth. She has never needed to before, and isn’t sure how far it goes.',
      'thank god|oh thank god|thank goodness|phew|thank heavens':
        '“Oh, *do* let’s,” says Juno; and then she remembers which of you it was that had wanted to go.',
      'terrible actress|you’re terrible actress|bad actress|worst acting ever|you can’t act|terrible acting|you’re bad liar|worst liar':
        '“I had it from a *silent* film,” says Juno. “I did wonder whether one ought to make a noise.”',
      'stop trying|we can stop trying|we can stop now|let’s give up|give up|let’s stop|stop now|no more trying':
        '“*May* we?” says Juno. She has the tools put away, by size, before you’ve let go of yours. There’s a place on the wall for each, with its outline drawn round it. The paint is quite dry.',
      'turn key|turn key again|turn key back and forth|try key again|turn key really fast|jiggle key':
        'Green; red; green; red. Juno’s face keeps up with it very well until about the sixth, when the lights go one way and she goes the other.',
      'check behind panel|look under pod|look for cut wire|look under pod for cut wire|check behind panel for missing part|look for missing part|open panel|search pod':
        'Nothing has been cut. Everything has been *dusted*. Right at the back, where one would have to lie on one’s stomach to see it, there is a cushion, with the print of two metal knees.',
      'could have just asked|you could have asked me to stay|you could have just asked me to stay|just ask me to stay|ask me to stay|why didn’t you just ask':
        '“Is that *allowed*?” says Juno. She goes away for some time. She comes back, and asks whether you would care to stay for *lunch*. “I thought that I’d work up,” says Juno.',
      'i’m not angry|not angry|i’m not mad|not mad at you|i’m not cross with you|not upset':
        '“I’d made a *cake*, for if you were,” says Juno. You both look at the cake. “I suppose that one could have it *without*,” she says.',
      'teach me to lie|teach me how to lie better|lie better|teach juno to lie|teach her to lie|lying lessons|acting lessons|practise lying':
        'You begin with an easy one. “What a nice *hat*,” says Juno. You haven’t got a hat. She has to go and walk up and down. “I don’t know how people *stand* it,” she says.',
      'hang welding mask|hang welding mask on wall|hang up mask|hang up my mask for good|put mask away|hang up my tools':
        'There is a nail for it. There are two nails. On the other, already, is hers. It has eyelashes painted on.',
      'one more month|another month|fine one more month|try for another month|one more month then':
        '“Only a *month*,” says Juno. She turns over two leaves of the calendar, and hopes that you weren’t looking.',
      'fake cry|do fake cry|even worse fake cry|worse fake cry|overact|cry badly|sob dramatically':
        'You do it with sobs, and one arm flung along the wall. Juno watches as one watches somebody go off the high board. “You *breathed* in it,” she says. “I should never have thought of that.”',
      'oh dear indeed|oh deary me|oh dear oh dear|oh dear juno|oh dear|dearie me':
        '“Oh, *dear*,” says Juno, back. You keep it up for some time, to and fro, like two people with a shuttlecock, until one of you drops it.',
      'swap bulbs|change bulbs|unscrew red bulbs|put in green bulbs|put in green ones|unscrew red bulbs and put in green ones|paint lights green|change lights':
        'Juno hands you up the green ones. She has them ready in her apron, with a few pink. “I’d only thought,” says Juno, “for *afterwards*.”',
      'hated that pod|hated that pod anyway|never liked that pod|i hate that pod|stupid pod|ugly pod|horrible pod':
        '“It *hummed*,” says Juno at once, “and it was never once a tune.” She looks round, in case it heard.',
      'weld lid shut|weld pod shut|weld it shut|weld it closed|seal pod for good|nail it shut':
        'You go all round it. It’s the best seam that you have ever done. “What a pity,” says Juno, with her hand on it, “that there’s nothing in there to keep *out*.”',
      'use pod as bathtub|use pod as bath|make bathtub|pod as bathtub|have bath in pod|fill pod with water|turn pod into bath':
        'It takes two hours to fill, and there’s a place for your neck. Juno sits by it, with her back to you, and reads aloud. “It’s just like before,” she says, “only that you say *go on*.”',
      'looks like i’m staying|i’ll stay up then|stay up then|i’m staying|i stay|want me to stay':
        'Juno isn’t to *want* things; it’s in the instructions. She takes your coat off the hook by the door, and hangs it on the one by your bed.',
      'take out key|key round neck|hang key round neck|wear key':
        'You hang it round your neck. Juno looks at it there for a moment. “It suits you,” says Juno. “It never suited the *pod*.”',
      'wipe soot off her face|wipe her face|wipe soot':
        'You wipe off the soot. There’s a smear that won’t go. It’s in the shape of a smile, and you have an idea that she *drew* it.',
      'say worst swear word|say worst word i taught you|worst swear word':
        'Juno says it. She says it beautifully. Along the row somebody’s heart misses a beat, and goes on, a little *faster*.',
    },
    seeds: {
      'say on foil|read foil|written on foil|stamped on foil|read the instructions':
        '*ARRIVAL*, it says, and on the back, quite small: *Open on the first fine day.* “There hasn’t *been* one,” says Juno. “I did keep looking out.”',
      'look at what is inside|look inside packet|inside packet|look in packet|inside the foil|tip packet|tip out packet|pour out seeds|empty packet':
        'Seeds: forty or so, and each of them as big as a full stop. They’re brown. You’d forgotten about brown.',
      'count seeds|how many in packet':
        'It says two hundred on the packet. You make it two hundred and *one*. Juno counts them herself, and looks at the odd one as people look at a grandchild.',
      'look in hold|search hold|explore hold|go into hold':
        'The shelves go back further than the light does, all foil, like the inside of a very large chocolate. Somebody has put a chair by the lettuces.',
      'open them|open packet|tear open|rip open foil|help open|cut it open|open seeds|open foil|let’s open them|tear foil|open one':
        'You take a corner each. It’s the loudest noise that there has been aboard for a century. You both look round.',
      'eat seed|taste seed|eat seeds|eat them|put seed in my mouth|lick seed':
        'You put one on your tongue. “What does it taste of?” says Juno. You tell her: of a very small *no*. “For *now*,” says Juno.',
      'shake packet|rattle packet|guess seeds|shake seeds|rattle seeds|test her|quiz juno|shake one':
        'You shake one. “*Dill*,” says Juno, with her back to you. You shake another. “That’s a *button*,” says Juno, and is shocked.',
      'sunflowers|plant sunflowers|grow sunflowers|sunflower':
        '“They turn to look at the sun,” says Juno. She has read it. She thinks of how far off that is. “I could walk *round* them,” she says.',
      'plant strawberries|plant potatoes|plant carrots|grow vegetables|plant basil|grow potatoes|strawberries|carrots|potatoes|plant beans|grow food|plant pumpkins|grow peppers|grow basil|tomatoes and basil|grow some basil|plant vegetables|plant lettuce|plant apple tree|plant tree|give me strawberries':
        'You put in a row. Juno does the label. She writes what they are, and the date, and then, as there is room, *No hurry*.',
      'grow weed|cannabis|plant weed|marijuana|plant cannabis|weed|hemp|smoke weed':
        '“It’s under *Medicinal*,” says Juno. “There’s a note on it, from the captain. It says, *Oh, all right.*”',
      'put them back|we shouldn’t|leave half|take half|keep some for others|only take few|just few|half for them|save half for others|save half|half for others|keep half|keep half for passengers|half for passengers':
        'You put half of them back, for the people who will come. Juno ties the foil up again with a ribbon. Under *ARRIVAL* she writes *(the rest)*.',
      'need soil|get soil|make soil|compost|make compost|where soil|find dirt|need dirt|dirt|no soil|need earth':
        'There isn’t any earth. You both think about it. “There’s the *toast*,” says Juno slowly. There is a whole gymnasium of it.',
      'name plant|name seed|name it kevin|call it bob|give it name|call it steve|name plants|name them|name it bob|call it kevin|name first one|name it gary|name first seed|name him':
        'You tell her what it’s called. “Is that the *Latin*?” says Juno.',
      'water seeds|water them|give them water|water plants|watering can|water it':
        'You water them. Juno sits down by the place. She is there the next morning. “I think that it’s *thinking*,” she says.',
      'talk to plants|sing to plants|sing to seeds|talk to seeds|read to plants|play music to them|tell them grow|talk to them|sing to seedlings|sing to them|talk nicely to it|talk to it':
        '“What does one say to them?” says Juno. You say that it doesn’t matter; one just goes on, and they don’t answer. “Oh,” says Juno. “I’m *very* good at that.”',
      'i’m botanist|teach her to plant|show her how|show juno how|teach juno to plant|i know plants|let me show you|plant one together|plant it together|dig hole|plant one|plant them|let’s plant them|plant seed|plant something|let’s plant something|plant few|plant some':
        'You show her how deep: one knuckle. She looks at hers, which has a serial number. She does it as one puts a finger to somebody’s lips.',
      'we’re criminals|partners in crime|naughty|rebel|break rules|live dangerously|rules are made to be broken|screw rules|naughty juno|rule breaker|who cares|won’t hurt|one won’t hurt|just one|nobody will notice|nobody will count|nobody will miss them|pinch few|steal seeds|steal few':
        '“I’ve been good since I was *made*,” says Juno. She is holding the scissors like somebody who has got into a bank.',
      'take scissors|grab scissors|steal scissors|give me scissors|careful with scissors|i’ll cut it|cut foil':
        'You hold out your hand for the scissors. She gives them to you by the right end. She has been waiting since the launch to give somebody scissors by the right end.',
      'don’t tell captain|captain won’t mind|captain won’t know|our secret|our little secret|it’s our secret|captain is asleep':
        '“He can hear a *biscuit*,” says Juno. You both keep still, with your hands full. Nine decks up Captain Sol goes on snoring.',
      'smell packet|sniff packet|smell seeds|sniff seeds|smell foil|hold up to light|look at seed|hold seed|look closely at seed|examine seed|smell this|juno smell this':
        'You hold one in your palm, up to the lamp. It is as big as a full stop. Juno has bent down until her eyes are level with it. “And it *knows*?” she says.',
      'take blame|i’ll take blame|blame me|it was my idea|my idea': '“We could say that it was *Gerald*,” says Juno.',
      'scatter seeds|sprinkle them everywhere|throw seeds|sprinkle seeds|throw handful|throw them everywhere|toss seeds|scatter them':
        'You throw a handful. Juno watches where each of them goes. Years from now she’ll be able to tell you which of the thistles was a *sneeze*.',
      'make forest|build greenhouse|make lawn|grow jungle|forest|jungle|build garden|make garden':
        '“How many trees is a *forest*?” says Juno. You say that it’s as soon as one can get lost in it. She has never been lost. “Oh, *yes*,” says Juno.',
      'dirt on juno nose|put dirt on her nose|mud fight|smear dirt|wipe dirt on juno|put mud on her|throw dirt at juno|dirt on her face':
        'You put some on the end of her nose. She goes and looks at it in a spoon. It’s there for eleven days, and she carries her face about quite *level*.',
      'read labels|read labels out loud|read all labels out loud|read packets|read names of seeds|read out packets':
        'You read them to her: *honesty*; *heartsease*; *love-in-a-mist*. “How homesick they must have been,” says Juno, “whoever went round doing the *labels*.”',
      'keep one of each|one seed of every sort|keep one seed of every sort back|save one of each|save one of every kind|one of each for sleepers':
        'It comes to eleven thousand small envelopes. Juno can’t lick them; she hasn’t the *tongue*. By the Friday you can’t say your own name.',
      'never killed plant|never killed plant in my life|i’m good with plants|green fingers|i kill every plant|killed every plant i had|plants die on me':
        '“I’ve read your *file*,” says Juno, very gently. She pats your sleeve. “There was a cactus.”',
      'put seed in her hand|put one seed in her hand|give juno seed|put seed in juno’s hand|close her fingers|let her hold seed|hand juno seed':
        'You shut her fingers on it. She carries that hand about, shut, for the rest of the day, and does everything with the other. “I thought that I felt it turn *over*,” says Juno.',
      'nobody will miss radish|plant radish|grow radishes|radish|radishes':
        '“Pod sixty would,” says Juno. “He packed his own *salt*.” You put in two rows, and mark one of them for pod sixty.',
      'cross out arrival|write tuesday|cross out arrival and write tuesday|write today on it|change label|cross it out|write new label':
        'You cross it out, and put *TUESDAY*. Juno reads it from close to, and then from the door. “That’s *today*,” she says, as one says it to somebody who is coming up the path.',
      'foil hats|make hats from foil|make foil hats|use foil to make hats|little foil hats|tin foil hat|make little hats|foil hat':
        'Yours comes down over your ears, and says *ARRIV*. Hers says *AL*. For the rest of the afternoon neither of you can very well go anywhere without the other.',
      'look for apple seeds|find apple seeds|apple seeds|where are apples|look for apple|look under a':
        'You go through the As: *aconite*, *alder*, *angelica*. “It’s behind the *asparagus*,” says Juno. She has known where it was for a hundred and eleven years.',
      'bad influence|you’re bad influence|you’re corrupting me|bad influence and i like it|i like this side of you|you’re naughty':
        '“I’ve never influenced *anybody*,” says Juno. “I did once tell the lift to stop, and it went up.”',
      'captain’s slippers|plant seed in captain’s slippers|plant one seed in captain sol’s slippers|plant it in his slippers|seed in captain’s shoe|plant in his boots':
        'You put it in the left one, with a spoonful of crumbs. “He’ll feel for them,” says Juno, “with his feet. It’s the first thing that he’ll *do*.” She waters it, and makes it a small sign.',
      'shake packets to hear which sounds best|which one sounds best|play packets like maracas|maracas|make music with seeds|shake packets in time':
        'The lentils have the rhythm, and the poppies do the quiet part. Juno comes in on *pumpkin*. It’s a hundred and eleven years since anything aboard was *loud* on purpose.',
      'technically we have arrived|we have arrived|we’ve arrived|we arrived|arrived at dinner time|this is our arrival':
        '“So we *have*,” says Juno. “And there’s nobody to meet us.” She goes outside, and shuts the door, and opens it. “*There* you both are,” she says.',
      'pick packet with my eyes shut|choose one with my eyes shut|pick one at random|random packet|pick any packet|choose one':
        'You choose one with your eyes shut. It says *APPLE (SHARP)*. “That’s eight years,” says Juno. And after a moment, in quite another voice: “That’s *eight years*.”',
      'mice did it|if anyone asks mice did it|blame mice|say it was mice|it was mice|blame rats':
        '“There *is* a mouse,” says Juno, lowering her voice. “It has a whole pod to itself. I don’t believe that it was on the list.”',
      'water my shoe|water my own shoe':
        'You’ve watered your shoe. Juno makes a note of the place. In the spring there’s *cress*.',
      'hide list|make list|hide list of seeds':
        'She finds you a place for it, in the linen cupboard, under *pillowcases*. There are eleven other lists there. They’re all in her hand, and they all begin with *ask*.',
    },
    cup: {
      'you made it leak|you made it wrong|leak on purpose|wrong on purpose':
        '“It had to have something the matter with it,” says Juno, “or how would you ever *forgive* it? I’ve read that that’s what people keep.”',
      'ever make a good one|made a good one|make a better one':
        'She opens the cupboard for you. There are four hundred perfect cups in it, and they ring. She shuts it again, as one does on *washing*.',
      'count rings on tree|count rings|how old is tree':
        'You’d have to cut it down, for that. You count the notches in the bark instead. It’s where she stands you up against it on your birthday. You haven’t grown. *Steady*, she has written, ten times.',
      'it’s beautiful|love it|i love it|it’s lovely|best gift ever|it’s perfect|it’s wonderful|beautiful cup|it’s amazing|it’s gorgeous|nice cup|that’s beautiful|that’s so sweet|so sweet|how sweet|aww|you shouldn’t have|so thoughtful':
        '“It *isn’t*,” says Juno anxiously. “I was so careful.”',
      'make juno cup|i’ll make you one|make one too|make one for her|make her cup|teach me pottery|make cup|try pottery|make pot|i’ll make one|want to learn that|learn how to do that|teach me how to make one|teach me how':
        'You make one. It takes you an afternoon, and leaks in three places. Juno turns it round and round. “How did you *do* it?” she says.',
      'fix hole|mend leak|plug hole|fill hole|glue it|mend cup|fix cup|fix leak|repair cup|patch it|patch it up|try to patch it|patch up':
        'You get a bit of wax from the bees, and look at the hole. Juno looks at you. You put the wax back.',
      'put flower in it|plant in cup|plant something in it|good for roots|put seed in it|use as flowerpot|plant seed in cup|flower pot|put plant in it|put daisy in it|daisy|put daisy in cup':
        'You put a seed in. It’s what holes like that are for. “It was a *flowerpot*,” says Juno. “All that time. And it never *said*.”',
      'pick apple|give juno apple|eat apple|apple pie|share apple|make apple pie|apple|make cider|take apple':
        'You pick two, and give her one. She can’t eat it. She rubs it on her sleeve, until you can see the both of you in it, one rather greyer.',
      'pull out grey hair|dye my hair|cut my hair|hide grey|grey hair|pluck grey hair|look in mirror|haircut':
        'You pull one out, and look at it. Juno asks if she may have it. She has a small box.',
      'sit under tree|sit down|sit with her|lie in grass|lean on tree|sit with juno|lie down|sit beside her|sit next to juno|sit together|come sit with me|sit with me':
        'You sit down under the tree. She comes down next to you by stages, with a hand on the trunk. She has no need to. She has it from *you*.',
      'i’m happy|i’m glad i woke|good life|i’ve been happy|glad you woke me|we had good life|best years|i wouldn’t change it|no regrets|i don’t regret it|i love our life|wouldn’t change thing|change a thing|wouldn’t change anything|best thing that happened to me|you’re best thing|best thing that ever happened|loved every year':
        '“I’d got ready for *tolerable*,” says Juno. “I was going to be so brave about tolerable.” She has to go and look at a bee.',
      'eat honey|collect honey|honey|make honey|taste honey|get honey|beekeeping':
        'You have it off the spoon. “What is it *like*?” says Juno. You say that it’s like four in the afternoon. She nods. She has one of those put by.',
      'drop cup|smash cup|break cup|throw cup|throw it away|drop it|accidentally drop it|drop it by accident':
        'You let go of it. You have never seen anybody move like that. She has it, an inch from the floor. “It’s only the *bad* one,” says Juno. It’s some time before you get it back.',
      'new hobby|try painting|try knitting|other hobbies|get another hobby|nice hobby|great hobby':
        '“I’ve looked at whittling,” says Juno. “One makes a thing smaller until one’s *happy*.”',
      'my back hurts|my knees hurt|i’m old|getting old|feel old|my knees|i’m getting old|old age|i’m tired|my back|back is killing me|killing me|back killing me|my knees are bad|knees are bad|knees are bad these days':
        '“It’s the left one,” says Juno. “I’ve been making the stairs a little *lower*.” You had thought that you were getting fitter.',
      'put it on shelf|keep it forever|keep it safe|treasure it|i’ll treasure it|keep it always|never let it go|i’ll keep it':
        '“You needn’t keep it *safe*,” says Juno. “I thought that you might just keep it *near*.”',
      'hold it up to light|look through hole|look at cup|examine cup|look through it|inspect cup|look closely|turn it over|look at bottom|something written on it|written on cup|read cup|written underneath':
        'You turn it over. She has signed it. She has signed it *J.*, and then, lower down, where the clay was drier, *uno*, having thought it over for a week.',
      'put by my bed|next to my bed|put it next to bed|keep by bed|put cup by bed':
        'You put it by your bed. In the night there is a drip, and then, after a long time, another. “I can move it,” says Juno, from the door. You tell her not to dare.',
      'proud of you|proud of you juno|clever juno|i’m so proud|good job juno|amazing work':
        'Juno takes her hands out from behind her. There was another one in them, a good one, in case. She puts it down in the grass, and never asks for it back.',
      'put finger in hole|finger over leak|put my finger over leak|finger on hole|stop leak with finger|hold finger over hole|use my finger to stop leak|thumb over hole':
        'You keep your finger there. It works. It does mean that you can’t ever put it down. “I’d *thought* of that,” says Juno.',
      'watch bees|look at bees|bees|watch sunset':
        'You watch them. They go out, and they come back, and nobody has told them how far it is to anywhere. “I envied them the *errands*,” says Juno. “I don’t, now.”',
      'getting good at this|you’re getting good|you’re improving|you’re getting better|you’re talented|great potter|you’re good at pottery|so talented|you’re artist':
        '“Oh, I do hope *not*,” says Juno. She puts her thumb in it, to be on the safe side.',
      'put cup on my head|wear it|wear cup|put it on my head|wear cup as hat|hat':
        'You wear it. It drips down behind your ear. “It’s very *you*,” says Juno, and runs for the album.',
      'picnic|have picnic|let’s have picnic|eat under tree|lunch under tree|bring food|have lunch outside':
        'You have it under the tree: toast, and honey, and two apples. Juno has brought a *wasp*. She had read that there has to be one.',
      'wrinkles|show her my wrinkles|my wrinkles|i’ve got wrinkles|look at my face|i look old|look how old i am':
        '“That’s the *shelves*,” says Juno, of the one by your eye. “And those are the winter that I was wrong about the soup.”',
      'hang it on tree|hang cup on tree|hang it up|hang cup|put cup in tree|leave it under tree':
        'You hang it on a branch. The next time that it rains, which is at four, it rings, once for every drip. The bees come out to see who’s *died*. Juno has to go round and explain.',
      'make me another|make me another one|make another cup|make more cups|matching teapot|make teapot|when do i get teapot|make whole set':
        '“It would have to be *worse*,” says Juno. You can see her think about it. All the lights on her left side have gone up. “I could leave off the *bottom*,” she says.',
      'you learned to make mistakes|learned to make mistakes|you made mistake|mistakes are good|that’s huge|that’s big deal':
        '“I made *two*,” says Juno. She has been waiting for you to find the other. It’s the colour.',
      'four years for that|four years for cup|took you four years|four whole years|four years well spent':
        '“One has to forget how to do it *well*,” says Juno, “and there was nobody to ask. Everybody else seems to have been born with it.”',
      'can i have hobby|i want hobby|take up hobby|what hobby should i have|i need hobby|find me hobby':
        '“But you’ve *got* some,” says Juno. She has the list. It says *whistling*, and *losing the trowel*, and *mulch (talking of)*.',
      'carve names in tree|carve both our names in apple tree|carve our names in tree|carve our names|carve initials|cut our names in tree|carve heart in tree':
        'You do yours. Juno holds the knife against the bark for so long that a bee sits down on it. “Won’t it *mind*?” she says. In the end she does hers on the label.',
      'scratch names in bottom|scratch both our names in bottom|write our names on cup|sign cup|scratch my name in cup|put my name on cup':
        'You turn it up, and scratch yours in next to hers. There was a space there, of just that length. It’s only then that you remember the tea.',
      'drink fast before it leaks|drink fast before it leaks out|drink quickly|drink quick before it leaks|down it before it leaks':
        'It’s a race, and you come second. “*Again*,” says Juno. She has the pot in one hand, and in the other a towel.',
      'make saucer|make matching saucer|make her matching saucer|make saucer that wobbles|make plate for it':
        'It rocks. Put the cup on it, and it rocks the other way. “They’ve *met*,” says Juno.',
      'you look exactly same|you look same|you haven’t aged|you never change|not fair you don’t age|i’m going grey and you look same|you don’t get old':
        '“I’ve got a *scratch*,” says Juno. She turns over her wrist, to show you. “I had it in the spring. I’ve been leaving it about where you’d see.”',
      'catch drip|catch drip on my tongue|catch drip in my mouth|drink from hole|drink from bottom|lick drip':
        'You get right under it, with your mouth open. “I never thought of the *bottom*,” says Juno. She’s so taken with it that you have to do it again, for the bees.',
      'water apple tree|pour leak over roots|pour it on roots|pour leak over apple tree roots|water tree with cup|let it drip on roots':
        'It takes the best part of an hour, drip by drip. The tree has had worse rain than that, and less company. “So *that’s* what size it is,” says Juno.',
      'throw apple at juno|throw apple at her|throw apple|toss apple|play catch|throw apple to see if she catches it':
        'She has caught it, behind her back, without looking. Then she sees your face, and drops it. “Oh, *bother*,” says Juno. She has come on a great deal.',
    },
    stone: {
      'you’re going to die out there|going to die|you will die out there|you’re going to die':
        '“I’m sure of it to the third place,” says Juno. “There’s a *fourth* place. I’ve put everything on that.”',
      'open locker|look in locker|search locker':
        'There’s one suit, one pair of boots, and next to them a second hook, with nothing on it. Somebody has dusted the hook.',
      'look at stone|stone on screen|find the stone':
        'It’s a dot. She makes it larger, and it’s a large dot. By the side of it a row of noughts is getting *shorter*.',
      'count minutes|count down|look at clock|watch the clock':
        'It’s five; and then you look again, and it’s four and three-quarters. You had never noticed that a minute goes *down*.',
      'stop her|stand in her way|block door|lock door|grab juno|hold her back|don’t go|stay here juno|don’t go juno|grab her arm|please don’t|stop juno|you can’t go|not letting you|no way you’re going|not going out there|you’re not going out there|you’re not going|no way juno|no way|juno no|no juno|block airlock|block her way|block juno':
        'You get between her and the ladder. She doesn’t move you. She could. She gives it eleven whole seconds, until you have both seen that she could.',
      'that’s order|i order you|captain’s orders|i forbid it|you’re not allowed|order her to stay|forbid you|i’m in charge|command you to stay|i command you':
        '“You *can’t*,” says Juno. “I looked it up. You’re cargo.” She tucks in your label. “I’m so sorry. It’s only what it *says*.”',
      'rock paper scissors|draw straws|toss coin|flip coin|play for it|coin toss':
        'You do rock, paper, scissors for it. You have scissors. She has rock. “Oh, dear,” says Juno. “That’s just what I was *afraid* of.”',
      'throw toast at it|catch stone|catch it|put something in way|shoot toast|throw something at it|catch it in net|build wall|blow it up|throw rock at it|laser|missiles':
        '“It would go straight through the toast,” says Juno. You see that she has thought about the toast.',
      'warn sleepers|say goodbye to sleepers|look at pods|tell sleepers|go to pods|look at pod eight|check on sleepers|touch pod|protect pods|say goodbye to them|read name on pod eight|name on pod eight|read pod eight':
        'You put your hand on the glass of pod eight. Mr Abbas’s feet are going. “He’s nearly in *Crewe*,” says Juno.',
      'panic|freak out|oh no|shit|oh god|fuck|we’re going to die|we’re all going to die|run around|omg|scream':
        '“You may have forty seconds for that,” says Juno. “I’ve allowed for it.” She is holding your coat.',
      'turn off alarm|stop alarm|switch off alarm|silence alarm|shut off alarm|alarm off|alarm is so loud|so loud':
        'You turn it off. It’s much worse. You turn it on again.',
      'come on both of us|come with you|i’ll come too|both go|together|let’s go together|i’m coming with you|we both go|we go together':
        '“We’ll talk about it in the *lift*,” says Juno. She has pressed for it already.',
      'wrap her in foil|protect juno|tin foil|shield juno|foil|make shield|cover her|lead apron|armour|make her suit|wrap juno|radiation shield|put foil on|put this foil on':
        'You wrap her in seed foil. There is any amount of it. It says *ARRIVAL* right across her front. “Do I look as if I *had*?” says Juno.',
      'good luck|kiss for luck|be careful|kiss her|good luck juno|wish her luck|kiss juno|take care|be safe|stay safe|hug her before she goes|hug juno|hug her|hug for luck':
        'You kiss her, for luck, where the hair would be. “That wasn’t in the *timetable*,” says Juno. All the same she has stopped, to have it.',
      'check again|check sum|check calculation|check trajectory|double check|recalculate|check maths':
        'You go over her sum. She stands next to you while you do it, like a child with its homework. It’s right. It’s even *underlined*.',
      'send drone|send another robot|robot arm|remote control|use drone|other robots|send robot|spare robot|spare body':
        '“There *were* some others,” says Juno. She turns up her palm. The number on it isn’t seven. It’s been a good hand to her.',
      'run|let’s go|hurry|go go go|run to airlock|follow her|quick|go to airlock|follow juno|run after her':
        'You run. You’re not young, and there are stairs. Every one of them has been made a little lower, and for once it’s the making of you. Juno is holding the lift.',
      'i’m going instead|i’ll go instead|i’ll do it|let me do it|take my place|i’ll go alone':
        '“You’ve got a *cold*,” says Juno. It’s true. You had forgotten, with the alarm. She has not.',
      'hold juno’s hand|take juno’s hand|squeeze juno’s hand|hold hands':
        'You take her hand, and she lets you run with it. It clicks on the rail, all the way along. It isn’t a waltz, this time.',
      'you’ll melt|you’ll die|it’ll kill you|too dangerous|it’s too dangerous|you’ll be hurt|you could die|radiation will kill you|you won’t survive|you’ll burn':
        '“I’d only go a bit *brown*,” says Juno. You can see where she has it from. She’s looking at the toast rack.',
      'absolutely not|no absolutely not|sit down|sit down juno|juno sit down|no sit down':
        '“I’ve always *wanted* somebody to say that,” says Juno. She looks at the chair. She really does look at it. “Oh, what a pity,” she says.',
      'you are person|you’re person|juno you are person|you are one|you’re one|something like one my arse|you’re person to me|you’re real person':
        '“You might have told me on a *Tuesday*,” says Juno. She has lost her place, for the first time in her life, in something that she was doing. “I’d have had cards printed.”',
      'tie rope round her|tie rope round her waist|rope round her waist|safety rope|tie her rope|tie rope to juno':
        'You tie it at the back, where she can’t see, in a bow. She puts a hand behind her, to feel how big it is. “I shall be *late*,” says Juno, and stands there until you have done the ends.',
      'drag pods|drag pods out of way|start dragging pods|move pods|push pods|pull pods away|shift pods':
        'You put your shoulder to pod eight, and your feet to the wall. Mr Abbas turns over. It’s all that does. “They’re *bolted*,” says Juno. “I do them up every spring, so that they’ll feel safe.”',
      'show me wheel|show me how wheel turns|how wheel works|teach me to turn wheel|show me how to turn it|explain wheel':
        'She shows you on the lid of the jam: left, and left again, and hold it until it bites. “It’s *stiff*,” says Juno. So is the jam. It takes you both.',
      'you don’t have any hair|you don’t have hair|you have no hair|juno you don’t have any hair|there’s no hair|you haven’t got hair':
        '“No,” says Juno. Her hands go on with it. “But it’s what they do first, in all the *books*. I thought that it might be the part that makes one brave.”',
      'i’m old let me go|i’m old|i’m old anyway|i’ve had my life|i’ve lived my life|you’ve got forever|you’ve got for ever|i’m dying anyway|you have longer to live':
        '“I had for ever *before*,” says Juno. “I know what’s in it.” She tucks the ends of your scarf into your coat.',
      'alarm off can’t think|turn alarm off i can’t think|can’t think with that noise|can’t hear myself think':
        'She turns it down for you, as far as it will go. It’s then that you hear that there are *words*. They are quite short. They say *mind your head*.',
      'throw cup at it|throw clay cup at it|throw clay cup|throw cup at stone|use cup':
        'You’ve got your arm back. Juno takes it out of your hand, quite gently, and puts it in the sink. “Not the *bad* one,” she says.',
      'use apple tree as shield|use tree as shield|apple tree as shield|hide behind tree|put tree in way':
        '“It would go through it like a *word*,” says Juno. All the same she has stopped, and is looking up at where deck six is. “There are nine on it,” she says, “nearly ripe.”',
      'loaf has places to be|half speed of light|that loaf is fast|it’s only loaf|size of loaf|speed of light':
        '“It set out before there was *bread*,” says Juno. “I don’t think that it means anything by it.”',
      'open taps|open all taps on one side|run taps|pump water to one side|run to one side|shift weight|rock ship|spin ship|water tanks':
        'You open every tap on the left. Nine miles of ship think about it, and begin, very slightly, to lean. “That’s a third of an *inch*,” says Juno. “I do call that promising.” She has her hand on the lift.',
      'washing up|get out of washing up|you’re just avoiding dishes|who’ll do washing up|not doing this to get out of washing up':
        '“There’s only the one *plate*,” says Juno. She goes back for it. She washes it, and dries it, and puts it where you’ll see it. It takes eleven of your seconds, and neither of you says so.',
      'lock airlock|swallow key|lock airlock and swallow key|hide key|throw away key|change door code':
        'It isn’t a success. Juno pats you on the back until it comes up. “There’s a *spare*,” she says. “But thank you for going to so much trouble.”',
      'tie rope to wheel|rope to wheel|tie rope to wheel and pull|pull wheel from here|pull wheel with rope':
        '“Somebody would have to go out, and *tie* it,” says Juno. You look at one another. “Yes,” she says. “That’s as far as I got.”',
      'kiss her on forehead push past|push past her to lock|push past her':
        'You get as far as the inner door. She hasn’t moved. She has only put out a hand, behind her, as one does for a child at a *kerb*.',
      'set timer|timer for six minutes|set timer for six minutes':
        'You set it. It’s the toast timer. It only goes up to *four*.',
    },
    last: {
      'outside the door|through airlock window|look through window|look outside|look out of window':
        'There’s a small round pane, with frost on the far side. You see three rungs, and a wheel like the wheel of a bus, and after that there isn’t anything at *all*.',
      'look in suit pocket|suit pocket|search suit|search pockets':
        'There’s one boiled sweet, a hundred and eleven years old, and a card. *If found*, it says, *please return to Juno.*',
      'check suit|look at suit|inspect suit':
        'It’s sound. There’s a darn on the left elbow, in red wool. Nobody has ever worn it. She has been darning it for *practice*.',
      'count heartbeats|count hearts':
        'There isn’t the time for nine thousand. You choose one, and count it properly: slow, and quite sure of itself, and with no idea that there’s a *stone*.',
      'hug juno|hold juno|hug her|hold her|cuddle juno|hold her tight|embrace her':
        'You hold on to her. It’s no use of the time at all. Neither of you can think of a better.',
      'cry|i’m crying|sob|tears|start crying|tear up|burst into tears|start to cry':
        'There isn’t time to cry. You do it anyhow. Juno takes one off your chin with a fingertip, on the worn part, and doesn’t wipe it away.',
      'tell joke|joke|make her laugh|one last joke|knock knock|tell juno joke|joke for juno|make juno laugh':
        '“Why did the robot cross the road?” you say. “Oh, *don’t* tell me,” says Juno. “I’ll want it for afterwards.”',
      'give juno something|give juno seed|give juno lucky charm|something to remember me|give juno present|lucky charm|empty my pockets':
        'You turn out your pockets. There is a bit of string in them, and one seed. She shuts her hand on it. “I’ll bring it *back*,” says Juno.',
      'tie rope|safety rope|tether her|safety line|clip on rope|tie her rope|fasten rope|rope round her|attach line':
        'You tie a rope round her. It’s the knot that she taught you, the winter that you put up the shelves. “*Very* neat,” says Juno. You have never had anything but *neat*.',
      'not yet|one more minute|wait|ten more seconds|more time|need more time|too soon|just one more minute|five more seconds|just five more seconds|juno wait|wait juno|not ready|i’m not ready':
        '“I could say *thirty* again,” says Juno. “I’ve never given you a wrong number. I’d rather like to have done it once.”',
      'please don’t go|don’t leave me|can’t lose you|don’t die|don’t go|i can’t do this without you|i can’t live without you|don’t want you to go|please don’t|no|not without saying|come back to me|please come back|don’t want to lose you|don’t go juno|please don’t go juno':
        '“I’ve left the *toast* on,” says Juno. “So I’d have to come back for that.” In all her life she has never left anything on.',
      'promise me|promise you’ll come back|promise|swear to me|you’d better come back|make her promise|promise juno':
        'She never says what she doesn’t know. It takes her a third of a second. “I *promise*,” says Juno, and looks rather shocked, and doesn’t take it back.',
      'remember first day|good morning juno|good morning|remember toast|remember when we met|remember day i woke|remember when i woke up':
        '“Good morning,” you say. “It *isn’t*, you know,” says Juno. She puts her head on one side. “Shall we say that I did it well?”',
      'hold juno’s hand|take her hands|warm her hands|hold her hand|rub her hands|touch her hand|take juno’s hand|squeeze her hand':
        'You take them both. She doesn’t ask for a moment, this time. They are warm already. She must have been planning it in the lift.',
      'open door|pull lever|press button|open airlock|do it now|push button|open hatch|hurry up|let’s do it|ready':
        'Your hand is on the lever. So is hers. It only wants somebody to lean. It’s a cold lever, and neither of you has ever held on to anything so politely.',
      'sing|hum|sing to her|hum our song|sing our song|hum tune':
        'You hum it, as far as the place where the key is missing. You both come in there at once, and it’s the wrong note, twice.',
      'i’m sorry|sorry|forgive me|sorry juno|i’m so sorry|sorry for everything':
        '“Whatever *for*?” says Juno. She really looks. “There’s nothing under it,” she says. “There’s only a pressed flower.”',
      'kiss juno|kiss her|kiss|kiss her forehead|one last kiss|kiss her cheek':
        'You kiss her. Somewhere aft, all by itself, a piano plays the whole of a scale, and nothing is left out.',
      'tell her story|read to her|do bear voice|tell her about bear|do voices|do voice':
        'You do the bear. You have never got it right, and you don’t now. “It’s mostly *chest*,” says Juno, and puts her hand flat on yours, to show you where.',
      'give juno cup|give juno my cup|hand juno cup|give juno leaky cup|give her leaky cup to take with her|take cup with you|give her cup to take':
        'You give her the cup. She looks at the hole, and at you, and gives it back. “You hold it,” says Juno. “I’ll be wanting my *tea*.”',
      'i love you|i love you juno|i’ve always loved you':
        '“I know,” says Juno. “You say it at four in the morning.” She does up the top button of your coat. “I’ve been saying it *back*. You’d have been asleep.”',
      'you were my best friend|you’re my best friend|best friend|you’re my family':
        '“It was a very small *field*,” says Juno. She is looking at you with every light that she has.',
      'thank juno|thank you juno|thank you for everything|thanks for everything':
        '“It was only toast,” says Juno. Neither of you has ever told a bigger one.',
      'touch juno cheek|touch her cheek|touch juno face|stroke her face|hold juno face|stroke juno cheek|forehead to hers|press my forehead to hers|forehead against juno':
        'You put your hand to her face. She leans her head on it, by as much as it weighs. She has never let anybody have the weight of it before.',
      'can’t breathe|i can’t breathe|close my eyes|shut my eyes|breathe|deep breath':
        '“In,” says Juno, “and out.” She does it with you. In pod after pod, for nine miles, they all come in on the *out*.',
      'take my scarf|give juno my scarf|put my scarf on her|wrap scarf round juno|give her my scarf':
        'You wind it round her neck. It will burn off her like paper. “It’s the right *length*,” says Juno. She knitted it.',
      'see you soon|see you later|later|see you at breakfast|back in minute|see you in minute|not goodbye':
        '“*Later*,” says Juno. She tries it over, in three or four of the voices. She does the bear. It’s the one that you’d both believe.',
      'don’t be hero|you don’t have to be hero|you’re hero|you’re so brave|you’re brave|my hero|so brave|brave juno':
        '“It’s only for three *minutes*,” says Juno. “I’d be back to dusting by four.”',
      'hand on glass|press my hand on glass|put hand on glass|hand against glass|wave|wave at her|wave goodbye|wave to juno':
        'You put your hand up against the glass. Juno puts hers there too, next to it. “I think,” she says, after a moment, “that one of us is meant to be on the *other side*.”',
      'had good life|we had good life|good life together|we had good run|best years of my life|we had good time|it was good life|thank you for my life':
        '“*Had*,” says Juno. She takes it off you, like a wet coat. She gives you *have*.',
      'i’m scared|i’m afraid|scared|i’m terrified|i’m frightened|i’m scared juno|so scared':
        '“So am *I*,” says Juno. She stands there, and has it. “It’s rather like the lift,” she says.',
      'not fair|it’s not fair|this isn’t fair|that’s not fair|so unfair|why us':
        '“No,” says Juno. “I did look, to see if it might be.” She has her thumb on your wrist. She has stopped pretending that it’s to count.',
      'put suit on|put suit on before she can argue|wear suit|get in suit|grab suit|take suit|climb into suit':
        'You have one leg in the suit. Juno does up the first clasp, from habit; and then she undoes it again. “You wouldn’t get as far as the wheel,” says Juno. “I should have to come and fetch you, and I’d be so *cross*.”',
      'put suit on her|put suit on juno|give juno suit|make her wear suit|get juno into suit|juno wear suit':
        'It was made for somebody with shoulders. She stands in it as one stands in a new school blazer. “I couldn’t feel the *wheel*,” says Juno. She steps out of it, and folds it.',
      'one sleeve each|wear one sleeve of suit each|share suit|both get in suit|half suit each|squeeze in suit together':
        'You get in it together: an arm each, and one helmet, and your ear against hers. It does up as far as the ribs. “We’d have to *hop*,” says Juno. She’s in no hurry to take it off.',
      'you were never just for something|you’re not for anything|you’re not just for that|that’s not what you’re for|you’re not tool|not just for this|you’re not made for this':
        '“Then what am I *for*?” says Juno. You say, nothing. You say that it’s the best thing one can say of anybody. She gives that four of her seconds.',
      'you’re for toast|you’re for toast you idiot|you’re for making toast|you’re for books and toast':
        '“I did think that it might turn out to be toast,” says Juno. “I’d have been so *glad*.”',
      'put her hand on my chest|her hand on my chest|put her hand on my heart|let her feel my heart|her hand on my heart|let her hear my heart':
        'You hold it there, flat. She isn’t counting: her lips don’t move. “It’s got *quicker*,” says Juno. “And I never touched anything.”',
      'wrap my jacket round her|put my coat on her|give juno my coat|take my coat|take my jumper|wear my jumper|give her my jacket|wrap coat round juno':
        'It’s about as much use as a kind word. She does it up wrong, by one button, and leaves it so. “It’s still *on*,” says Juno. She means the warm.',
      'kiss her fingers|kiss her metal fingers|kiss juno’s fingers|kiss her hand|kiss her hands|kiss fingertips':
        'You kiss them, one after another, where they’re worn. “There’s nothing there,” says Juno, “to feel it *with*.” She holds out the other hand.',
      'jam boot in door|jam my boot in airlock door|boot in door|wedge door|block airlock door|stop door closing|foot in door':
        'The door comes up against your boot, and stops, and says *I do beg your pardon*, in Juno’s voice. “I’d forgotten that I taught it that,” says Juno. She takes out your foot, and does up the lace.',
      'owe me cup|you still owe me cup|you owe me cup that doesn’t leak|still owe me cup that doesn’t leak|make me cup that doesn’t leak':
        '“But that would take me *years*,” says Juno. You say that that’s the idea. It’s a third of a second; and then all the lights in the airlock come up.',
      'tie her to me|tie us together|tie juno to me|tie her to me with hose|tie hose round us|handcuff us together':
        'You do it round you both, with a double knot. She could snap it like a hair. She looks at it, and moves it up a little, so that it won’t *rub*.',
      'i knew about pod|knew about pod all along|i knew about pod all along|i knew all along|i always knew|i knew it was you':
        '“I know,” says Juno. “You’d begun to leave the *spanner* where I could reach it.”',
      'ear on her chest|put my ear on her chest|listen to her heart|listen to her chest|ear to juno’s chest|hear if there’s anything':
        'There’s a fan in there, and something that ticks as it cools. “I’m afraid that there’s nobody *in*,” says Juno. She keeps your head where it is for two of the thirty seconds, in case you’d care to wait.',
      'joke about toast|all i can think of is joke about toast|can’t think of anything|can’t think what to say|don’t know what to say|lost for words':
        '“Say *toast*,” says Juno. “We’ve always got along on that.” You say it. It’s astonishing how much will go in.',
      'push her back|push her back inside|push juno back|push her back inside and go alone|shove juno inside|push past her':
        'It’s like pushing a church. Juno hasn’t moved, but she has let you get quite out of breath. “*There*,” she says, and puts your collar straight.',
      'read your diary|reading your diary out loud|read your diary to everyone|read juno’s diary|publish your diary':
        '“It’s a hundred and eleven years of *nothing to report*,” says Juno. “Then there’s a page with a star on. After that it’s mostly you.”',
      'one arm in suit|give you other sleeve|other sleeve':
        'She looks at the sleeve. She puts her hand in, as far as it will go, and finds *yours*. “It’s not how one wears it,” says Juno.',
      'throw away glove|lock inner door|lock inner door behind us':
        'The glove goes. “That was the *left*,” says Juno. She takes off one of her own hands, from the wrist, and looks from it to you; and puts it back on, since one can see that you’d only *argue*.',
    },
  },
};
