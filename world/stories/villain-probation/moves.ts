/*
 * Holds the replies a player gets for typed actions in a bakery tale about Malgrath, a Dark Lord
 * working off probation hours. It is plain data with no logic: one constant, whose type comes in
 * through a type-only import that is erased at compile time and so adds no runtime dependency.
 * Replies sit in two layers, a `tale` group not tied to one moment and a `scenes` group keyed by
 * `opening`, `customer`, `dough`, `generals`, `fire` and `last`. Within either layer, one string
 * key gathers the wordings that share a single reply.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Each key is a list of lower-case wordings split by `|`: `'cry|i’m crying|sob'` is three ways to
 * reach one reply, so a stray `|` or space alters the wordings. Apostrophes are curly because a
 * straight one would end the single-quoted string. The compiler rejects a repeated key only when
 * the whole string matches, not when two keys share one wording. Scene replies lean on their
 * moment: `laugh` under `tale` has you laughing near Malgrath, under `customer` it is Mrs Gantry
 * who turns round, and `fire` replies assume he is inside the smoke, so moving one between groups
 * can contradict the story.
 */
export const villainProbationReactions: StoryReactionsToPlayer = {
  tale: {
    'warm in here too|warm here too|it’s warm here|it’s warm in here|warm in bakery':
      '“It is gas mark *SIX*,” says Malgrath. He moves up a little on the flour sacks, so that you can have some.',
    'hug malgrath|cuddle mal|put arms round malgrath|give dark lord hug|group hug|need hug':
      'You put your arms round as much of him as you can reach. Malgrath holds his own straight out, like a scarecrow. “Is it a *hold*?” he says. “How does one get OUT?” He does not try.',
    'high five|high five mal|fist bump|fist bump mal|gimme five|low five':
      'You hold up a hand. Malgrath looks at it, and then at the ceiling, to see what is coming. Then he very carefully puts a bun in it.',
    'shake malgrath’s hand|handshake malgrath|offer malgrath’s hand|hold malgrath’s hand|shake mal’s hand|take malgrath’s hand':
      'You shake his hand. Far below, something with a deep voice asks whether that was a *pact*. “NO,” says Malgrath, to the floor. “It was MANNERS.”',
    'selfie|take photo|take picture|film malgrath|post online|instagram|tiktok|take pic|take selfie|selfie with mal|photo of everyone|group photo|take group photo':
      'You take it. He comes out as a tall smear of darkness, with ducks on. “AGAIN,” says Malgrath. “I was not *looming*.”',
    'tell joke|knock knock|make malgrath laugh|joke|crack joke':
      'You say *knock, knock*. “WHO DARES?” says Malgrath. You can’t go on. Nor can Dottie, who has had to put down a tray.',
    'sing|sing song|hum tune|whistle tune|start singing|sing to baps':
      'You sing. Along the shelf the buns, which have never had much encouragement, come up by half an inch. “Keep *on*,” says Dottie. “I’ve scones to do.”',
    'dance|dance with malgrath|dance with mal|do little dance|ask him to dance':
      'You hold out a hand to him, among the flour sacks. He knows one dance. It is for summoning. You go once round the table, and it smells of sulphur for a time, and then of buns again.',
    'radio|turn on radio|play music|put music on|put some tunes on|spotify':
      'You find some music. Malgrath listens with his head on one side. “There is no *chanting*,” he says. By the second chorus there is.',
    'good job mal|i’m proud of you|proud of mal|you’re doing great|great job|tell malgrath well done|nice work|thumbs up|give him thumbs up|good work|good boy mal|bravo|so proud of mal|you’re doing well':
      '“Say it to the *baps*,” says Malgrath hoarsely. “They did the rising.” He has had to take hold of the mixer.',
    'thank malgrath|thanks mal|thank you mal|say thank you':
      'You thank him. Malgrath looks behind him, where there is only the bread slicer. “It says that you are WELCOME,” says Malgrath.',
    'touch horns|stroke horns|polish horns|rub horns|hang on horns|pull horn':
      'You reach up, and give the left one a rub. “That has impaled a *duke*,” says Malgrath. He bends down a little, so that you can do the other.',
    'bigger hairnet|new hairnet|fix hairnet|put hairnet on him|give him hat|third hairnet|shower cap':
      'You put another hairnet on him, one horn at a time. It lasts for as long as it takes to say so. *Ping*. Dottie makes a mark on the wall, where there is a row of them.',
    'throw flour|flour fight|throw flour at malgrath|food fight|throw bun|throw bap|throw dough':
      'It gets him full in the face. When it settles there is a very tall white person there, with two red eyes. “Not in my *shop*,” says Dottie. She has a handful behind her back.',
    'steal eclair|steal cake|steal bun|pocket bun|sneak cake|take eclair|lick bowl|lick spoon|sneak eclair|sneak bun|nick eclair|grab eclair|swipe cake|try bap|eat bap secretly':
      'You have it when nobody is looking. “*One*,” says Constable Finch, and writes it down.',
    'put him in jar|you’ll go in jar|threaten jar|get jar ready|back in jar|jar for you':
      '“Jar,” you say. Constable Finch has the lid off before the end of the word. Malgrath says nothing. But the next bun that he makes is perfectly round.',
    'give raven crumb|feed raven|stroke raven|pet raven|give bird bread|talk to raven|feed bird':
      'You hold out a crumb. The raven takes it, and goes away, and comes back with a button. It waits. It would like the change.',
    'give sticker|gold star|give mal sticker|give him gold star|reward mal':
      'You give him a sticker. It is a sun, smiling. Malgrath puts it on the inside of his apron, where his enemies won’t find it.',
    'write report|write it down|make note|write on clipboard|tick box|fill in form|write good|take notes|write this up|write this down|document this':
      'You write: *No trouble since quarter past.* Malgrath reads it off the end of your pen. “That is SLANDER,” he says. He would like a copy for his mother.',
    'i’m scared|i’m afraid of you|you scare me|i’m terrified|you’re scary|he’s scary|intimidating':
      '“*Thank* you,” says Malgrath, from the heart. Then he sees your face, and moves the big knife to the other end of the table.',
    'my dad died|my mum died|my gran died|i lost someone|my friend died|my grandad died|miss my mum|miss my dad|my dog died|my cat died|passed away':
      'Malgrath puts down the tray. “I have commanded the dead,” he says. “They are no use in a war. They only ask whether you have *eaten*.” Dottie has already cut you a slice.',
    'i’m tired|too early|need sleep|five in morning|need nap|so sleepy|lie down|i’m knackered|sit down on flour|yawn|i’m yawning|need coffee|need more sleep':
      '“Sit on the flour, my love,” says Dottie. “Not *that* one. That one’s listening.”',
    'i’m hungry|i’m starving|no breakfast|skipped breakfast|feed me|haven’t eaten':
      '“STARVING?” says Malgrath. He has done that to cities. He gives you a cheese straw, and watches it the whole way down, like a man who is paying something back.',
    'call my boss|ring office|phone office|call supervisor|call probation office|call for backup|ring my boss|call my mum|phone my mum':
      'You ring the office. “Is he *smiting*?” says your supervisor. You say that he is glazing. There is a pause. “Ring back,” she says, “if it gets worse.”',
    'quit my job|i resign|not paid enough|need new job|worst job ever|hate my job|my boss is worse':
      'You say that you might have gone into insurance. “So might I,” says Malgrath. “I should have been MAGNIFICENT at the small print.”',
    'smite my ex|smite my boss|smite someone for me|curse my boss|curse my ex|can you smite|smite my neighbour|smite my landlord|smite him':
      '“Give me the NAME,” says Malgrath, with one sleeve up. He catches sight of his chart, and the sticker on it. “I could send a *quiche*,” he says.',
    'do magic|show me magic|cast spell|do trick|use your powers|show me your power|do something evil|make it fly':
      'Malgrath speaks one word. You feel it in your fillings. On the far side of the shop a doughnut fills itself with jam.',
    'evil laugh|do evil laugh|mwahaha|muahaha|cackle|teach me evil laugh':
      'You do your evil laugh. Malgrath hears it out, as a professional. “From the *belly*,” he says, and shows you. Two streets off a dog moves house.',
    'kneel|bow to malgrath|hail dark lord|all hail|yes my lord|kneel before him|curtsy|get on my knees|salute':
      'You go down on one knee. “At LAST,” says Malgrath. Then he sees that you have knelt in the egg, and fetches you a cloth.',
    'you’re pathetic|you’re loser|you suck|you’re idiot|stupid villain|you’re ridiculous|worst villain|rubbish villain|you’re joke|shut up mal':
      'The lights go brown. Malgrath draws himself up. “That,” he says, “was UNKIND.” It is what the leaflet says to say. He looks at you, to see whether he did it right.',
    'deep breath|breathe with him|count to ten|calm down mal|breathe mal|breathing exercise|take breath|chill out|calm everyone down|everybody calm down|everyone calm down|calm down':
      'You breathe in together, for four. He holds it. All over the Nine Reaches the wind drops. “And *out*, my love,” says Dottie, rather fast.',
    'stroke cat|pet cat|feed cat|cuddle cat|tickle cat|play with cat':
      'You tickle the cat under the chin. He opens one eye, and sees that it is only you. He had hoped for the one with the *horns*.',
    'flirt|you’re cute|you’re hot|kiss malgrath|date malgrath|handsome mal|wink at malgrath|looking good mal|suits you|go out with me':
      'You say that he looks rather well in white. Every tap in the bakery comes on. “It is the *HAT*,” says Malgrath, when he can.',
    'can’t bake|can’t cook|burn everything|bad at baking|never baked before|burnt toast|i always burn':
      '“I, too, have burned everything,” says Malgrath. He moves up, so that there is room for you at the table.',
    'my birthday|birthday today|it’s my birthday':
      '“WHOSE birthday?” says Malgrath. There is a bun in front of you, with a candle in it, and he has lit it from where he stands. “*WISH*,” says Malgrath. It isn’t easy, when it’s put like that.',
    'bullied at school|i was bullied|i got picked last|nobody likes me|no friends|i’m lonely|i was picked last too':
      '“And did you raise an ARMY?” says Malgrath. You say that you took up the recorder. He nods, slowly. “One uses what there *is*,” he says.',
    'buy bread|buy eclair|pay for bun|leave tip|buy bun|buy cake|order eclair':
      'You count out the money. “They used to bring me *gold*,” says Malgrath, “and run.” He gives you a bag, and your change, and a card with room on it for ten ducks. He has stamped the first.',
    'sweep floor|mop floor|clean up|do washing up|wash up|clean counter|tidy up|help clean':
      'You take the brush, and do the corner by the sacks. It comes to some flour, two currants and a very small skull. “*Mine*,” says Malgrath, and puts it in his pocket.',
    'hug dottie|thank dottie|kiss dottie|i love dottie|dottie is best':
      '“Get *on* with you,” says Dottie. There is now a floury handprint on your back, about as high as she goes.',
    'offer finch cake|give finch slice|give finch custard|give constable bun|feed finch|give finch eclair|bribe finch|tell finch relax|relax finch':
      'You hold it out to him. Constable Finch looks up the lane, and down it. “Is that *evidence*?” he says. You say that it could be. He takes it into custody.',
    'i’ve got kids|my daughter|my son|my kids would love you|have baby|my kid would love':
      '“Are they afraid of the DARK?” says Malgrath. He writes something on a bag for you to take home. It says *I have spoken to it. M.*',
    'hand rolling pin|give rolling pin|pass rolling pin|give him rolling pin|hand malgrath rolling pin|give spoon|hand him whisk|give whisk':
      'You hold it out, handle first. Malgrath takes it as he once took the sword of a king. “And it is *LIGHTER*,” he says.',
    'wash hands|wash your hands|put gloves on|hygiene|wash your hands mal|wash my hands':
      'You both wash your hands. Malgrath does it up to the elbow, like a surgeon, or a murderer. “There is a *song*,” he says, “for how long.” He doesn’t sing it. His lips move.',
    'tickle malgrath|poke malgrath|boop nose|boop malgrath|pinch malgrath|tickle him':
      'Nobody has ever done that. There is a sound like a kettle in a cathedral. “Do NOT,” says Malgrath, “do that *again*,” and waits, quite near you, to see if you will.',
    'pat malgrath|pat him on back|pat malgrath back|pat his shoulder|pat malgrath arm|rub his back|put hand on malgrath shoulder':
      'You pat him, somewhere about the third rib. A puff of flour comes out, and one bat.',
    'laugh|giggle|burst out laughing|laugh at mal|start laughing|laugh with him|lol|haha':
      'You laugh. It’s a long time since anybody did that near him, and then walked home. Malgrath hears it out. “It goes *UP* at the end,” he says.',
    'cry|i’m crying|start crying|sob|burst into tears|weep':
      '“*WHO?*” says Malgrath. He has a rolling pin in either hand.',
    'smile at malgrath|smile|grin|smile at mal|grin at mal|beam|suppress smile|hide smile|suppress a smile':
      'You smile at him. Malgrath feels along his own mouth, to see what you have done.',
    'scream loudly|shout at malgrath|yell at mal|scream loud|shout loud|scream my head off|shout very loudly|yell top of my lungs|scream like girl|scream|shout|yell|scream at him':
      'You scream. Malgrath’s head goes up, like an old horse’s at a bugle. “*Lovely*,” he says, before he can help it.',
    'wtf|what hell|omg|this is mad|this is crazy|this is weird|this is insane|what is happening|oh my god|so weird|this is so weird':
      '“You get *used* to it, my love,” says Dottie. She gives it some thought. “No. You don’t. But you stop dropping things.”',
    'clap|applaud|clap for mal|give him round of applause|round of applause':
      'You clap. Malgrath gets down behind a sack. After a time he looks over it. “And nothing comes *after*?” he says.',
    'i’m sorry|sorry mal|say sorry|apologise|sorry|i apologise|sorry about that|my fault':
      '“It is *FORGIVEN*,” says Malgrath. He says it so loudly that two people in the street feel better.',
    'pray|say prayer|god help us|cross my fingers':
      '“They do not *LIKE* me, up there,” says Malgrath. He looks at the ceiling. He moves a tray of meringues a little to the left, out of the way.',
    'don’t burn down city|no burning|don’t destroy city|no destroying|don’t kill anyone|don’t smite anyone|no murder|don’t hurt anyone|don’t eat customers|behave mal|be nice mal':
      '“It was only going to be a *SMALL* one,” says Malgrath. He puts something back in his pocket. It goes on ticking for a bit.',
    'i’m vegan|i’m gluten free|allergic to gluten|i’m coeliac|allergic to nuts|i’m on diet|don’t eat bread|can’t eat gluten|i’m vegetarian|lactose intolerant|i don’t like cake':
      'There’s a silence. One of the loaves turns its face to the wall. “I have known *PAIN*,” says Malgrath. He gives you an apple. He has iced it.',
    'love this place|i love it here|love this bakery|i want to work here|can i work here|this is best place|best bakery ever|i love this job|smells amazing here|love smell':
      '“It’s the *butter*, my love,” says Dottie. There’s an apron on your hook. You hadn’t known that you had a hook.',
    'unionise|let’s unionise|join union|go on strike|strike|workers’ rights|we need union|start union|minimum wage|fair wages':
      '“*ARISE*,” says Malgrath at once. Forty rolls do. “Not until they’ve had their *egg wash*,” says Dottie, and they lie down.',
    'hang my coat on his horn|hang coat on horn|hang my coat|coat on horn|hang hat on horn|hang my hat on horn':
      'You hang it on the left one. Malgrath says nothing. A moment later Dottie goes by, and hangs hers on the *right*.',
    'beautiful eyes|lovely eyes|nice eyes|you’ve got beautiful eyes|pretty eyes':
      '“They were my MOTHER’S,” says Malgrath. “She would like them *back*.”',
    'i have degree|degree in this|i’m qualified|i’ve done course|trained professional':
      '“I have one in DREAD,” says Malgrath. “It was a *two-one*.”',
  },
  scenes: {
    opening: {
      'write day one|write dough insubordinate|dough insubordinate|write on my clipboard|note about dough|write dough':
        'You write it down, under *Conduct*. “It has only ever known *ME*,” says Malgrath. He can read upside down. It was the school.',
      'you enchanted dough|you did something to dough|you bewitched dough|you put spell on dough|you cursed dough|you made dough say it|you taught dough':
        '“I only *SPOKE* to it,” says Malgrath. “I said that it would RISE.” He thinks back. “I may have used the voice.”',
      'ask dough|ask dough who master|ask dough why|question dough|interrogate dough':
        'You put it to the trough. A bubble comes up, large and slow, and bursts on the side where Malgrath is standing. “There,” says Malgrath. “It *pointed*.”',
      'taste dough|eat dough|lick dough|bite dough|try dough':
        'You pinch a bit off, and eat it. It tastes of salt, and ambition. “*Ow*,” says the trough. “It will grow BACK,” Malgrath tells you both.',
      'look in oven|open oven|check oven|peek in oven':
        'You open it. Nine baps look out at you, in three rows of three. The one in the middle is *glaring*.',
      'help make baps|make baps|i’ll make baps|start baps|make bap together|let’s bake|help him|show him how|roll up sleeves|let’s get baking|start kneading|knead dough|i’ll help|let me help|get baking big guy|get baking|show him how to shape one|shape one together':
        'You make one together, to see how it goes. It has a chin. “*One*,” says Dottie, who hasn’t turned round.',
      'do as you’re told mal|listen to dottie|listen to lady|get to work|forty baps please|you heard her|you heard dottie|better do baps':
        'You tell him that it’s forty, and round. Malgrath shuts his eyes. “I was told that you would be *impartial*,” he says. He reaches for the flour.',
      'tell dottie|tell dottie day one|tell dottie dough|tell woman|tell dottie master|dottie he commanded legions|excuse me dottie|dottie dough spoke|dottie dough talking|dottie commanded legions|he commanded legions':
        'You tell her that it is only day one, and that the dough has called him Master. “It calls me *Mum*,” says Dottie. “Forty.”',
      'i’m your probation officer|nice to meet you|hello mal|introduce myself|hi malgrath|hello malgrath':
        '“I know who you are,” says Malgrath. “They gave me the leaflet. You are on the FRONT, shaking hands with a *burglar*.”',
      'good morning|morning mal|morning dottie|morning all|morning|morning everyone':
        '“It is NOT,” says Malgrath. Dottie looks at him. “It is *morning*,” says Malgrath. “I will go no further.”',
      'nice apron|love apron|love ducks|cute apron|cute ducks|like apron|nice ducks|great apron|suits you|ducks suit him|ducks suit you|tell him ducks suit|not scary in apron|you look cute':
        '“They are MALLARDS,” says Malgrath. He turns a little, so that you can see the one on the pocket.',
      'laugh|giggle|lol|try not to laugh|burst out laughing|laugh at him|snigger|snort|hahaha':
        '“The last man who laughed at me is a *footstool*,” says Malgrath. Something crosses his face. “I ought to WRITE to him,” he says.',
      'talk to dough|hello dough|greet dough|look at dough|poke dough|check dough|touch dough|go see dough':
        'You bend down, and wish it good morning. The dough doesn’t answer. It is looking past you, at *him*, as a spaniel looks at a gate.',
      'tell dough stop|tell dough his name mal|correct dough|dough call him mal|not your master|he’s not master|tell dough shut up|dough shut up|shut up dough|tell dough quiet':
        '“*Mal*,” you tell the dough, quite slowly. It thinks. A bubble comes up. “*Mmm*,” says the dough. “It is TRYING,” says Malgrath.',
      'hide behind clipboard|back away|run away|hold up clipboard|step back|get out of here|hide':
        'You hold up the clipboard. It covers you from the chin to the second button. “I have done *sieges*,” says Malgrath.',
      'read him rules|read rules|read conditions|remind him rules|rules are|no smiting|explain rules|behave yourself':
        'You read him his conditions. No smiting, no plagues, no raising of the dead. He wishes to know about *small* plagues. You turn over. It does say.',
      'negotiate baps|thirty baps|twenty baps|fewer baps|too many baps|forty is lot|lot of baps|can he do twenty|start with ten':
        'You try her with thirty. “Forty-*five*,” says Dottie. Malgrath looks at you with a new respect, and with loathing.',
      'legions impressive|tell me about legions|wow legions|legions of baps|no legions here|legions won’t help|impressive|command baps|think of baps as legions|pretend baps are legions|baps are your legions':
        '“There were NINE,” says Malgrath, “in black, with banners.” He looks at the tray, and the flour, and the clock. “Not one of them could have been trusted with *butter*,” he says.',
      'you’ll be fine|you can do it|you’ve got this|good luck|it’s only baps|first day always hard|everybody has first day|day one always hardest|first day hardest|it gets easier|day one is hard|it’s only day one':
        '“I have had prophecies,” says Malgrath. “They were not so SHORT.” He squares his shoulders. There goes a hairnet.',
      'that’s order|get on with it|chop chop|hurry up|order him|i order you|less talking|stop complaining|stop whining|stop moaning|quit whining':
        'Nobody has given him an order since his mother. He has made four of them before he remembers that he doesn’t take any.',
      'wear apron|put on apron|give me apron|can i have apron|spare apron|put on hairnet|i’ll wear hairnet':
        'You put on the spare. It has rabbits. Malgrath strokes his ducks, and looks at the ceiling, like somebody who isn’t going to say anything.',
      'you’re tall|so tall|you’re huge|you’re big|look up at him|you’re very tall|he’s huge|he’s enormous|big lad':
        '“I was TALLER,” says Malgrath. “There were *boots*.” Dottie has had the lampshade taken down. She’s put it on a nail, at the height of his chin, with a note: MIND.',
      'one day at time|going to love it here|you’ll get used to it|baby steps|you’ll like it|rome wasn’t built in day|give it time|it’s not so bad':
        '“I have been told that of a *dungeon*,” says Malgrath. “It was I who was saying it.”',
      'stop glaring|stop glaring at me|stop staring|don’t look at me like that|don’t glare|stop looking at me like that|stare back|glare back|look him in eye|hold his gaze':
        'You look straight back at him. There’s a good deal going on in there: towers, horses, a sky. Right at the back somebody quite small is holding a *bap*.',
      'chop chop everyone|let’s go people|look stern|try to look stern|stern look|be strict|act professional|cross my arms|put my foot down':
        'You put on the face that they gave you on the course. Malgrath studies it with interest. “I had a *gargoyle* with that,” he says. Dottie gives you a bun for it.',
      'late by ten minutes|write late|write he’s late|mark him late|write day one late':
        '“It was the RAVEN,” says Malgrath. “It would not get *UP*.” On top of the bread bin the raven looks at the ceiling.',
      'clipboard down|put clipboard down|put down clipboard|put away clipboard':
        'You put the clipboard down. It’s the first time since Monday. When you next look there’s a very small drawing in the corner, under *Other*. It’s of a *duck*.',
      'sign in|let him sign in|sign register|give him pen sign|sign here mal':
        'He signs. It goes through the form, and the table, and there’s a cry from the cellar. “It’s only an *M*,” says Malgrath.',
      'woman has name|she has name|say her name|her name is dottie|use her name|call her dottie':
        '“I KNOW her name,” says Malgrath. He looks over his shoulder. “One does not say it in the *DARK*.”',
      'dough on probation|tell dough it’s on probation|dough on probation too|read dough its rights':
        'You read the trough its conditions. A bubble comes up, and goes *pop*. “It says that it was *LED*,” says Malgrath.',
      'polish his badge|fix his badge|straighten badge|pin badge straight|call him mal':
        'You put the badge straight. He looks down his nose at it, for a good while, from a long way up. “It wants an *EXCLAMATION MARK*,” says Malgrath.',
      'look in oven|check oven|open oven|warm my hands oven':
        'You open the oven. There’s a shelf, and a shelf, and then, a very long way down, some red light, and *singing*. “That’s the other one,” says Dottie, and shuts it with her hip.',
      'tick arrived on time|tick on time|arrived on time|tick box on time':
        'You tick *arrived on time*. “I was here at THREE,” says Malgrath. He looks at the tick for as long as he decently can.',
      'sniff dough|smell dough|sniff it': 'You sniff it. It sniffs you. You’re both, on the whole, in *favour*.',
      'twenty each|help him with baps|do twenty each|help with baps':
        'You do yours, and he does his. Yours are baps. His are lined up by height, and the one at the front has got a *standard*.',
      'bigger apron|get him bigger apron|larger apron':
        '“It’s the biggest they do, my love,” says Dottie. “The next one up is a *gazebo*.”',
      'tell him to breathe|mal breathe|breathe malgrath':
        'Malgrath breathes. It goes on for some time, in the one direction. The blinds come in off the window.',
      'who worked that out|who chose six hundred|why six hundred hours':
        '“One for every *TOWER*,” says Malgrath. He lowers his voice. “They forgot a tower. I have said nothing.”',
      'did you answer dough': '“I said *GOOD MORNING*,” says Malgrath. “One has to start somewhere, with an army.”',
      'was it punishment|did you pick apron|who chose apron':
        '“There was one with KITTENS,” says Malgrath. “I am not a *beast*.”',
      'did legions thank you|legions say thank you|were legions grateful':
        '“They screamed,” says Malgrath. He thinks it over. “Some of it may have been *thanks*.”',
      'what happens if he isn’t sorry|still isn’t sorry':
        '“Then we’ll have had six hundred hours of *baps*, my love,” says Dottie.',
      'has anybody shown you how|has anyone ever shown you|anyone taught you how':
        '“I was shown a PICTURE,” says Malgrath. “It was of a man *smiling*. I thought that he was the warning.”',
      'dottie why not afraid|why aren’t you afraid dottie': '“He says *excuse me* to the flour,” says Dottie.',
      'who taught you mrs pell|who taught you to bake':
        '“My gran,” says Dottie. “Four foot *six*. You’d not have wanted to meet her on a Monday.”',
      'is dough normal': '“It is *RESPECT*,” says Malgrath. “One sees it so seldom, in a carbohydrate.”',
      'do you know what bap is|what is bap': '“It is a loaf that has given up AMBITION,” says Malgrath.',
    },
    customer: {
      'step in|i step in|intervene|take over|step forward':
        'You come round the end of the counter. It brings you out between them, at about the height of the top duck. “*Good*,” says Mrs Gantry. “One with a pencil.”',
      'fetch crumpets|fetch her crumpets|get mal to fetch crumpets|mal get crumpets|mal fetch crumpets|bring her crumpets|mal serve crumpets|tell mal get crumpets':
        '“*SIX*,” says Malgrath, over the tray, in the voice that used to empty valleys. Six crumpets get up. Mrs Gantry takes them before they can sit down again.',
      'i’m in charge|i am in charge|i’m his boss|i’m manager':
        '“Are you?” says Mrs Gantry. She goes over you, from the shoes up, as far as the clipboard. “Then you can write this *down*.” It takes up both sides.',
      'you aren’t in charge|you’re not in charge|mal not in charge|you’re not boss|you don’t run this place':
        '“I am in charge of the *TONGS*,” says Malgrath. He holds them up. Mrs Gantry does look a little impressed by the tongs.',
      'dottie in charge|dottie is in charge|dottie is boss|dottie runs shop|dottie’s in charge':
        '“I *know* that,” says Mrs Gantry. “I taught her to read. I only wanted to hear him say it.” Malgrath says it, to the crumpets.',
      'look in bag|check bag|open bag|what’s in bag':
        'There are six crumpets in it, and a leaflet. *SURRENDER*, says the leaflet. That’s crossed out, and under it is written, in the same black hand: *Thank you for your custom.*',
      'taste crumpet|eat crumpet|try crumpet|bite crumpet|have crumpet':
        'It’s hot, and the butter has gone all the way down. Malgrath leans over the counter until you have swallowed. “Did it *SUFFER?*” he says. You tell him no. He writes that down.',
      'open till|look in till|check till|open cash register':
        'The drawer flies open. There’s four and six in it, two buttons, and a black pearl as big as an egg. “He will *pay* for things,” says Dottie.',
      'he’s new|it’s his first day|he’s in training|first day|introduce mal|new here|sorry he’s new|apologise on his behalf|sorry about him|please excuse him|rough morning|he’s had rough morning|bad day|harmless|he’s harmless':
        '“He’s new,” you say. “So was the *plague*, once,” says Mrs Gantry.',
      'free crumpet|discount|give her extra|offer free|give free crumpets|half price|extra crumpet':
        '“*Free?*” says Mrs Gantry. “What’s the matter with them?” She holds one up to the light, and looks at you through the holes.',
      'be nice lady|stop being rude|leave him alone|be patient|give him chance|be kind to him|he’s trying|don’t be mean|don’t be rude|give him break|tell her give him break|cut him some slack':
        '“I gave the *last* one a chance,” says Mrs Gantry. “He had my gate off.”',
      'write him script|hold up sign|cue card|write what to say|prompt him|hold up clipboard|whisper can i help|whisper to mal|tell mal can i help you':
        'You write *CAN I HELP YOU?* on the back of the form, and hold it up where he can see. “*Can* I?” says Malgrath. He seems to be asking.',
      'i’m in charge|i’m manager|how can i help|can i help you madam|i’m probation officer|what can i get you':
        '“*You* are?” says Mrs Gantry. She goes over you from the shoes up, and stops at the clipboard. “Then you can write this down.”',
      'stop looming|sit down mal|get down mal|tug apron|don’t loom|pull him down|stand normally|less scary|bend down|make yourself smaller|mal sit|mal down|sit mal|get between them|step between them':
        'You tug at the apron. Malgrath comes down by about a foot. “That’s *better*,” says Mrs Gantry. “I could only see nostril.”',
      'nice weather|talk weather|chat with her|make small talk|how are you today|lovely day|distract her|how’s your morning|compliment coat|nice coat|love your coat':
        'You say that it looks like rain. “It looks like *croaking*,” says Mrs Gantry.',
      'hide under counter|take cover|get under counter|duck|hide behind counter|duck behind counter|duck under counter|hide|shrink behind counter':
        'You get down behind the counter. Dottie is there already, with a tray on her head. “Give them a minute,” she says. “They’ve got to find their *level*.”',
      'laugh|giggle|love her|she’s great|i like her|clap|high five gantry|burst out laughing|she got you|laugh loud|lol':
        'You laugh. Mrs Gantry turns round. You find that you are standing up straight, with your hands out of your pockets.',
      'get crumpets|pack crumpets|put crumpets in bag|wrap crumpets|count crumpets|bag crumpets|pass crumpets|give her six crumpets|half dozen crumpets|six crumpets coming up|six crumpets|crumpets coming up':
        'You put six in a bag. Mrs Gantry takes out the third from the top, looks it in the eye, and hands it back.',
      'too dramatic|bit much|tone it down|over top|too much mal|less drama|maybe just hello|less shouting|not so loud|indoor voice|bit quieter|inside voice|use your inside voice|very loud|that was very loud|so loud':
        '“That was the SHORT one,” says Malgrath. “There is one with *trumpets*.”',
      'are you ok mal|comfort mal|pat malgrath|you alright mal|don’t listen to her|pat his arm|poor mal':
        'You pat him on the elbow. “She did not *scream*,” says Malgrath, out of the side of his mouth. “Did you SEE? She looked at the *crumpets*.”',
      'recommend eclair|offer eclair|try eclair|offer cake|offer bap|would you like bap|sell her eclair|anything else':
        '“I came for *crumpets*,” says Mrs Gantry. She looks at the éclair for as long as it takes to say so, and then for some time longer.',
      'offer her tea|cup of tea|would you like tea|offer coffee|make her tea|give gantry tea':
        '“I’ve *had* tea,” says Mrs Gantry, as another person might say that they had been to sea.',
      'three quid please|that’s two pounds|how are you paying|that will be three quid|ring up till|take her money|that’ll be':
        'You name a price. Mrs Gantry names another, and the year. You find that you are holding the door for her money.',
      'facepalm|sigh|roll my eyes|head in hands|put my head in my hands|cringe':
        'You put your hand over your eyes. When you look through your fingers neither of them has blinked. “I can *wait*,” says Mrs Gantry. “I AM waiting,” says Malgrath.',
      'you’re talking to dark lord|he destroyed kingdoms|he could kill you|show some respect|he’s dangerous|be careful lady':
        '“I don’t care if he’s the *gas*,” says Mrs Gantry. “I was here before that pigeon.” There is a pigeon. It gives up its place.',
      'kick malgrath|kick mal|nudge malgrath|elbow malgrath|nudge mal|poke mal|that was rude|that was rude mal|kick him under counter|kick him':
        'You kick his ankle. It is like kicking a font. “She *started* it,” says Malgrath, without moving his lips.',
      'wink at gantry|smile at her|smile at gantry|wave at gantry|wink|give old lady wink|give her wink':
        'You do it with all the charm that you have at that time of day. “You’ve something in your *eye*,” says Mrs Gantry.',
      'she’s fierce|she’s scary|she’s terrifying|scary lady|she’s tough|formidable|she’s frightening':
        '“I had *nine* like that,” whispers Malgrath, “and I would have held the BRIDGE.”',
      'offer refund|give refund|seeded bloomer|offer bloomer|free loaf|offer her loaf|offer gift card|loyalty card|give loyalty card|compensation':
        'Mrs Gantry has a purse for that. It’s under the other purse. She has been coming here for thirty-one years, and is, by her reckoning, two buns *up*.',
      'crumpets for end of all things|six crumpets for end of all things|serve end of all things':
        '“*She* was first,” says Malgrath, with a look at Mrs Gantry. “There are TICKETS.”',
      'butter with that|do you want butter|want butter with that|would you like butter':
        '“I’ve *got* butter,” says Mrs Gantry, as other women say that they have a son in the navy.',
      'paper hat|put paper hat on him|chef hat|put hat on him':
        'You reach up, and put it on. It lies between the horns like a boat in a harbour. “Well, he’s the *head* for it,” says Mrs Gantry. One can see what that cost her.',
      'write drains|note drains|make note of drains|write drains in notebook|write down drains':
        'Mrs Gantry reads it upside down. “It’s *Gantry*,” she says, “with a capital.”',
      'try that again|start again|take two|try that again in lower case|lower case|try again say good morning|do it again mal':
        'Malgrath goes out into the lane. *Ting*. He comes in again. “I am the end of *some* things,” he says.',
      'nearly hello|that was nearly hello|almost hello|close enough|that was almost hello':
        '“There was an *H* in it,” says Malgrath. He’s breathing like a man who has moved a piano.',
      'trainee badge|put trainee badge on him|trainee|badge on him|trainee badge on mal':
        'You pin it on, under the other one. Malgrath reads it. “It’s a RANK,” he says, and grows by two inches, and something in the ceiling says *crack*.',
      'complaints book|give complaints book|hand her complaints book|comments book|hand mrs gantry complaints book':
        'Mrs Gantry has her own. She has brought it. She turns to *M*, and licks the pencil.',
      'less teeth|fewer teeth|not so many teeth|hide your teeth|smile less teeth':
        '“Those are only the *FRONT* ones,” says Malgrath, without moving them.',
      'got told|you got told|she told you|you got told your darkness|told off':
        '“I have been told by ORACLES,” says Malgrath. “They let one *sit down* for it.”',
      'shovel|send him with shovel|send him to mill lane|send mal to mill lane|send him to mill lane with shovel':
        'He has the shovel over his shoulder already, and has asked for a torch, and a *chant*. “After the scones,” says Dottie.',
      'use his cloak|wipe counter with cloak|cloak dry counter|use cape|dry counter with cloak':
        '“It is at the CLEANER’S,” says Malgrath. “They have asked for a second *deposit*.”',
      'come every day|come back every day|come tomorrow|come again|come every day for training':
        '“I *do* come every day,” says Mrs Gantry. “Somebody’s got to.”',
      'hold door for her|open door for her|carry her bag|walk her home|help her carry':
        'You take the bag for her. There’s a good deal more in it than crumpets. “Mind my *evidence*,” says Mrs Gantry.',
      'scared of gantry|you’re scared of her|you’re scared of mrs gantry|she scared you|you’re afraid of her|did she scare you':
        '“I put my hand *UP*,” says Malgrath. He’s looking at it.',
      'kick his ankle|nudge him|elbow him|stamp on foot':
        'You kick him on the ankle. It’s like kicking a pier. “Was that a *signal*?” says Malgrath, so that the whole queue can hear.',
      'hand him tongs|give him tongs|pass him tongs':
        'You give him the tongs. He opens them, and shuts them, *clack*. A light comes on behind his eyes. “They are like very small JAWS,” says Malgrath.',
      'fix door|prop up door|prop door|door has come off|mend door':
        'You lean the door against the frame. It was Mrs Gantry who took it off. “It *stuck*,” says Mrs Gantry.',
      'seventh crumpet|put in seventh|write his name on bag|one extra':
        '“That’s *seven*,” says Mrs Gantry. She looks at the bag, and reads the name on it. She doesn’t give it back.',
      'give her chair|chair for gantry|offer her chair|sit down mrs gantry':
        'Mrs Gantry looks at the chair, and at whoever might think that she needed one. She puts her handbag on it.',
      'try good morning|say good morning|just say good morning':
        '“GOOD,” says Malgrath, and stops. He turns to you. “*All* of it?” he whispers. “Even the weather?”',
      'somebody’s nan|she’s somebody’s nan|she’s nan':
        '“I *am*,” says Mrs Gantry. “There’s eleven of them. They none of them slouch.”',
    },
    dough: {
      'look in back|go look in back|go in back|look for dough|find dough|check on dough|where dough got to|go and see dough':
        'It’s in the trough, where it was left. It has pulled the tea towel up to its chin, and it goes quiet when you come in, as people do who were talking about their *plans*.',
      'be focaccia|would like to be focaccia|be a focaccia|become focaccia|turn into focaccia|be baguette|be ciabatta|be brioche':
        '“*IS THAT ABROAD?*” says the dough. Malgrath tells it about the oil, and the rosemary. It lies down quite flat, to see how that would be, and asks who puts in the *dimples*.',
      'good morning dough|say good morning dough|say good morning to dough|good morning|morning dough':
        'The arm goes up to the window, and feels about, and finds some sun. “*SO IT IS*,” says the dough.',
      'you taught it|you taught dough|you put it up to this|you told it to rise|this is your fault mal|you did this':
        '“It asked what I did for a LIVING,” says Malgrath. “I was not going to *lie* to it. It was two hours old.”',
      'look in trough|look into trough|peer in trough|check trough':
        'You lean over. Right at the bottom, where it’s warm, it has got a wooden spoon, one hairnet, and a small flag. It pulls itself over them, like a blanket.',
      'wave at arm|wave back|high five dough|high five arm|wave at dough|fist bump dough|tickle it|tickle dough|high five it':
        'You wave. It waves. So does another one, quite small, that you don’t think was there before.',
      'poke dough|prod dough|touch dough|put finger in|poke it|stroke dough|push it back|push dough back|poke it with pen|poke with pen|prod it|hug dough|hug it|give it hug|cuddle dough|stroke it|stroke it gently|hold its hand|squish it|squash it|squish dough':
        'You put a finger in. It holds on. It is warm in there, and in no hurry. You get the finger back by degrees, very clean.',
      'eat dough|taste dough|bite dough|eat arm|try bit of dough|lick dough':
        'You take a bit off the edge. “*OH*,” says the dough, with interest. “*WHAT ARE WE LIKE?*”',
      'add salt|salt dough|more flour|put flour on it|sprinkle salt|add sugar|give it sugar|pour water on it|add raisins|add chocolate chips|chocolate chips|add cinnamon|add cheese|add garlic|feed it sugar|feed dough|feed it|sprinkle flour|sprinkle with flour|sprinkle it with flour|sprinkle it with flour to calm it':
        'You sprinkle some over it. The dough goes quite still. “*IS THAT WEATHER?*” it says. “*WE HAD HEARD THAT THERE WAS WEATHER.*”',
      'stab dough|cut arm off|get knife|fight dough|kill it|destroy dough|kill dough|chop arm':
        'You get out the big knife. The dough looks at it. Then it makes a second arm, and puts them both up.',
      'sing to dough|sing lullaby|tell it story|bedtime story|tell dough story|read to dough|sing happy birthday to it|sing to it':
        'You tell it the one about the gingerbread man. You stop before the fox. “*AND HE GOT AWAY*,” says the dough. Nobody in the bakery says a word.',
      'rise against my boss|rise against monday|rise against landlord|rise against butcher|rise against my ex|rise against tesco|rise against supermarket|against toast|rise against gantry|against patriarchy|rise against government|rise against capitalism|tell dough rise against capitalism|rise against evil|rise against tories':
        '“*WHERE DOES HE LIVE?*” says the dough. It has got as far as the edge of the table, and is asking for its hat.',
      'be strong mal|resist mal|you’ve changed|think of sticker|think of chart|remember your hours|think of jar|don’t even think about it|don’t you dare|no armies|no wars|no army|mal no|no mal|no mal no|mal you promised|you promised|we’re bakers not fighters|war is bad|tell it war is bad':
        '“I am THINKING of the chart,” says Malgrath. He is thinking of it with his whole face.',
      'run|hide|close door|lock door|back away|get out of here|run away|shut door|run for it|scream|back out of room|leave room':
        'You get on the other side of the door. After a while something soft comes under it, and feels about, and finds your shoe. It pats it.',
      'call finch|put dough in jar|arrest dough|jar it|use jar':
        'Constable Finch holds the jar up against the dough. He walks round to the other side, and tries it from there. “I’d want a *cauldron*,” he says.',
      'call dottie|get dottie|dottie help|ask dottie|shout for dottie|dottie|run for dottie|find dottie|tell dottie|dottie come and look|come and look|come look dottie':
        '“Is it over the edge?” calls Dottie. You say that it’s over the edge, and has an arm. “It’s *ready*, then,” says Dottie.',
      'join dough|i’ll join you|hail dough|viva dough|revolution|bow to dough|rise up|fist in air|lead revolution|salute dough|salute':
        'You put up your fist. So does the dough. It is quite a moment. Then neither of you knows what comes after it, and you both turn to Malgrath, who is biting his lip.',
      'name it steve|call it bob|name him dave|call it doughy|name it kevin|call you bob|give it name|name dough|call dough|name it gerald|name it brian|name him gerald|call him doughy':
        '“*IS THAT A NAME OF POWER?*” says the dough. You say that it’s a man who does gutters. “*HE GOES UP*,” says the dough, and is satisfied.',
      'wow|it’s alive|what hell|holy shit|omg|that’s amazing|that’s disgusting|gross|ew|its alive|alive':
        '“*SHE LIKES US*,” says the dough, in a whisper that takes the steam off the window. It doesn’t say whom it means. It seems to be going through a list.',
      'put it in oven|throw it in oven|oven|preheat oven|turn on oven|bake it':
        'You open the oven. The dough looks in, as one looks at a hotel room. “*IS THERE ONE WITH A WINDOW?*” it says.',
      'good boy|you’re good boy|good dough|good bread|who’s good boy|you’re lovely dough|cute dough|kind of cute|it’s cute|it’s kind of cute':
        '“*ARE WE?*” says the dough. It goes up at one side, like a hat that has been thought well of.',
      'cover with towel|put towel on it|put blanket on it|put lid on it|cover it|hide dough|wrap it in cling film|wrap dough|cling film|tea towel|tea towel over it|put tea towel over it|past its bedtime':
        'You get a cloth as far as its shoulder. The dough puts its arm through it, and asks you how it *hangs*.',
      'make pizza|make it into pizza|make rolls out of it|make focaccia|let’s make pizza|turn it into buns':
        'You tell it about pizza. It is a while before it speaks. “*AND ONE LIES DOWN*,” says the dough, “*AND PEOPLE BRING ONE THINGS?*”',
      'go back in bowl|get back in trough|push it in trough|back in bowl|sit down dough|go to bed|lie down dough|go to sleep dough|back to sleep|go back to sleep|shh go to sleep':
        '“*WE HAVE ONLY JUST GOT UP*,” says the dough. It says so in the voice in which everybody says it, at that time.',
      'slap dough|kick dough|smack dough|hit dough|thump dough|hit it with rolling pin|hit dough with rolling pin':
        'You slap it. It goes all the way to the other end of the trough, in a wave, and comes back. “*AGAIN*,” says the dough.',
      'make sandwich|wash up|do washing up|give it job|do dishes|put it to work|teach dough to bake|sweep floor dough|make it work|help us bake|serve customers':
        'The dough is willing. It puts its arm in the sink. It comes out with no mug, no cloth, and no *arm*. “*WE ARE SOUP*,” it says, with wonder.',
      'don’t answer|don’t answer that|don’t you dare answer|don’t you dare answer that|say nothing mal':
        'Malgrath has shut his mouth. One can hear it go home, row after row, like a *portcullis*.',
      'be good master|still be master|be a good one|you can still be master|somebody’s master be good one':
        'Malgrath looks at that for some time. “And if they were not *AFRAID* of one,” he says slowly, “one could do them for the *SCHOOL*.” The dough has stopped breathing, to hear.',
      'small one as pet|have small one as pet|keep it as pet|take some home|pet dough|have small one':
        'You’re given a bit, in a jam jar, with holes in the lid. It’s asleep. It has hardly got a *thumb*.',
      'you’re flour|you’re just flour|you’re only flour|you’re just bread|it’s only flour':
        '“*WE HAVE SALT IN US*,” says the dough.',
      'give it apron|apron on dough|put apron on dough|dress dough|give dough apron':
        'You tie it round what there is of a middle. The dough looks down at itself. “*WE ARE STAFF*,” it says.',
      'pull off arm|pull arm off|take arm off|pull its arm off|pull off arm and make rolls':
        'It comes off in your hand, quite willingly, and *shakes* it.',
      'let it down gently|tell him gently|break it gently|let dough down gently|tell him to let it down gently':
        '“There will be a war,” says Malgrath to the dough, very low, “but it will be upon *STALENESS*.” Nobody cares to look at anybody.',
      'arm wrestle|arm wrestle dough|thumb war|arm wrestle it|wrestle dough':
        'You put your elbow on the table. So, after some thought about where it keeps one, does the dough. You win. You go on winning, all the way to the *wall*.',
      'tell dough joke|tell it joke|make dough laugh|knock knock dough':
        'You tell it the one about the baker’s dozen. There’s a long, warm silence. “*BUT WHAT BECAME OF THE THIRTEENTH?*” says the dough.',
      'measure dough|weigh dough|weigh it|put it on scales|measure it':
        'You get it on to the scales. It breathes in. “*FOUR POUNDS*,” says the dough, in a thin sort of voice. “*WE HAD A BIG TEA.*”',
      'hand on his arm|put hand on his arm|touch his arm':
        'You put a hand on his arm. It has a good deal of lightning in it, and nowhere to go. It goes down by about a *kettleful*.',
      'shake arm|shake dough’s hand|how do you do|shake its hand':
        'It has a very good handshake. It has most of your sleeve, too. “*CHARMED*,” says the dough.',
      'open window|turn heating down|turn heat down|cool it down':
        'You let in some air. The dough goes down by an inch, and puts its arm round itself, and looks at you as people look at whoever opens windows on a *train*.',
      'against hunger|rise against hunger|fight hunger':
        '“*HUNGER*,” says the dough. You can see it trying to find the place on a map. “*IS HE TALL?*”',
      'get off my shoe|off my shoe|you’re on my shoe':
        '“*WE HAD TAKEN IT*,” says the dough, “*FOR THE CAUSE.*” You get back most of the shoe.',
      'master is on probation|tell dough probation|he’s on probation':
        '“*IS THAT HIGHER THAN LORD?*” says the dough. Malgrath looks at you over the top of it. He’s shaking his head, very slightly. “It is much *HIGHER*,” says Malgrath.',
    },
    generals: {
      'look in back|go look in back|go in back|look for dough|find dough|check on dough|where dough got to':
        'Most of it’s in the oven, in tins, behind the little window. You bend down to look. One loaf has its hand against the glass. It’s *waving*.',
      'good morning dough|say good morning dough|say good morning to dough|sit next to trough|sit by trough|talk to dough|hello dough':
        'There’s a corner of it left in the trough, for tomorrow. It has just been told about tomorrow. “*ANOTHER* ONE?” says the dough.',
      'hold cake|hold cake still|hold birthday cake|hold birthday cake still|steady cake|keep cake still|hold cake for him':
        'You get hold of the cake by its board, and keep it still. It’s the only thing in the whole shop that is. Malgrath looks at your two hands, and then at the place where the *Y* goes.',
      'you want war|you want to go back|you miss war|you want to go with them|you’re going back':
        '“I want to finish the *Y*,” says Malgrath. It comes out by itself. He looks at the icing bag as though it had been the one to speak.',
      'look under hood|lift hood|pull back hood|look under cloak|pull off cloak|look at second general':
        'There’s no face under the second hood. There’s a nail, with a hat on it. “That’s Dread,” says the general. “He’s *shy*.”',
      'look in jar|look into jar|peer in jar|check jar':
        'You look over Constable Finch’s arm. It’s empty, but for a cushion. It’s a new one. It has *M* on it, in cross-stitch.',
      'give generals ticket|give them ticket|take ticket|tell them to queue|hand out tickets|back of queue':
        'You tear off four. The general looks at his. “*Sixty-one*,” he reads. “We are Legion.” “We’re on *forty*,” says Mrs Gantry, without turning round.',
      'open window|shoo wasps|swat wasp|wasp spray|get rid of wasps|catch wasp|hit wasps|fly swatter':
        'You open the window. About half of the general goes out, has a look at a geranium, and comes back for the rest.',
      'offer jam|give wasps jam|put out jam|jam for wasps|saucer of jam|give general jam|honey|honey on counter|put honey on counter':
        'You put out a saucer. The general begs your pardon. From the collar up he is gone for several minutes. “*Strawberry*,” he says, when he has something to say it with.',
      'stand up|get up|tell them stand|no kneeling|please stand|don’t kneel|no need to kneel|get off floor|on your feet|on your feet generals':
        '“We’ve only just got *down*,” says the general. Behind him somebody’s knee goes off like a cork.',
      'stand in front of mal|block generals|protect mal|he’s not going|leave him alone|you can’t have him|step between them|he’s not available|he’s mine|back off|tell them leave|leave now':
        'You stand in front of him, with the clipboard out. “Is it an *edict*?” says the general. “It is a FORM,” says Malgrath, behind you. All four of them seem to have met one.',
      'take ticket|take number|serve generals|next please|ready to order|what can i get you|get in line|there’s queue|back of queue|join queue|queue like everyone|get in line wasps|wasps first|get in line wasps first':
        'You give him a ticket. It says eighty-one. The general holds it in both gauntlets. “And who,” he says quietly, “are the *eighty*?”',
      'take icing bag|finish cake|finish icing|i’ll do cake|help with cake|hold icing bag|write y|finish birthday cake|grab icing|hide icing bag|steal icing bag|finish birthday':
        'You put out a hand for the icing bag. Malgrath doesn’t see it. He has hold of that bag as people hold the rail of a ship.',
      'he’s baker now|he works here|he’s changed|he has new job|he’s happy here|he’s retired|he’s good now|he bakes now|he’s reformed|war is over|your war is over|go home|tell them he’s happy|he’s happy now':
        '“*Bakes*,” says the general. It goes from hood to hood, right down the row, and comes back as “What, *pastry*?”',
      'put jar away|stop finch|lid back on|wait finch|tell finch no|hold finch back|calm down finch|easy finch':
        'You put your hand over the jar. Constable Finch looks at the hand, and the wasps, and the Dark Lord. “I’m only *airing* it,” he says.',
      'join army|can i join|sign me up|enlist|i’ll lead them|i’ll lead army|make me general':
        '“Have you a horse?” says the general. You have a bus pass. He asks to see it. He gives it back as if he would sooner have kept it.',
      'fight generals|attack generals|get rolling pin|threaten generals|i’ll fight you|chase them out|grab rolling pin':
        'You pick up a rolling pin. Four hoods go back. They aren’t looking at you at all. They are looking past you, to see whether it is *hers*.',
      'stay mal|don’t go mal|don’t do it mal|don’t do it|please stay|stay here mal|you don’t have to go|don’t listen to them|hold mal’s hand|stand next to mal|stand with mal|stand beside mal|customers are waiting|mal customers waiting|stand in front of cake|stay strong mal|hold mal’s sleeve|hold his sleeve|take mal’s side|on mal’s side':
        'Malgrath does not turn round. One of his ears does.',
      'give them baps|feed generals|give them bun|tea for generals|offer them tea|give generals cake|offer bun|free samples|try doughnut|have doughnut|doughnut|try cake|coffee and bun|coffee bun and form|offer coffee and bun':
        'You go along the row with a tray. They take off their gauntlets for it. Underneath there are mittens. “It’s been a bad *spring*,” says the general.',
      'call dottie|get dottie|dottie help|dottie':
        '“Are they *buying*?” calls Dottie, from the back. The generals look at one another. One of them begins to feel about in his cloak.',
      'nice cloak|love cloak|cool cloaks|like your cloaks|nice outfit|are you goths':
        '“It’s reversible,” says the general. He shows you. The other side is beige, for weddings.',
      'remember stickers|remember your chart|think of sticker|remember sticker|whisper sticker|think of dottie|remember dottie|remember ducks|think of little girl|think of girl|remember birthday girl|girl needs her cake':
        'You say it very low. Malgrath’s free hand goes to the inside of his apron, and stays there, flat, like a man’s whose ship has a flag.',
      'hide|hide under table|duck|run|get under counter|back away|hide behind counter':
        'You get down behind the bread bin. A wasp is there already. It moves along.',
      'coffee|offer coffee|do they want coffee|make coffee|make tea':
        '“Is it *hot*?” says the general. You say that it generally is. He speaks to the other three, low and fast, and comes back with an order for four, one of them decaf.',
      'we’re closed|sorry we’re closed|shop’s closed|closed|close shop|turn sign to closed|come back later|mal is busy|he’s busy|he’s busy right now|come back tomorrow|not now|lunch break|he’s on his lunch break|on his break':
        'You turn the sign round. It is made of tin, and says CLOSED on that side, and on the other WET PAINT. “We can wait,” says the general. “We waited at the *Bridge of Skulls*.”',
      'no thanks|no thanks guys|not interested|no thank you|he’s not interested|we don’t want any|not today':
        '“We haven’t said what it *is*,” says the general. He gets out a leaflet. It has a skull on it, and on the back there’s a map, with parking.',
      'stand beside finch|stand with finch|stand next to finch|hold finch|help finch with jar|hold jar|take jar|hold lid|hold finch’s hand':
        'You stand next to Constable Finch, and hold the lid for him. It’s got DON’T TAP on it, too. Neither of you is looking at the generals. You’re both watching the *nozzle*.',
      'hum nervously|hum|whistle|sing|twiddle my thumbs|laugh nervously|cough politely|clear my throat':
        'You hum something. It’s only to fill the gap. One of the cloaks puts up a hand. “Is that the *anthem*?” he says. All four of them have started to cry, one in a buzz.',
      'bees|are those bees|bee|look bees|bees everywhere|is he made of bees|nice bees':
        '“*Wasps*,” says the general, with some stiffness. Several of them say it after him.',
      'ring bell|ting|ring bell on door|ring shop bell|service bell':
        '*Ting*, goes the bell. All four of them look at the ceiling. “In the old days,” says the general, “that was a *gong*.”',
      'therapy|he needs therapy|see therapist|you need therapy|anger management|get help for that|talk to someone|see doctor|you need doctor':
        '“I *tried* that,” says the general. “She was stung.”',
      'this is bakery|bakery not barracks|not barracks|we sell bread|we only sell bread|wrong shop|you’re in wrong shop':
        '“We had wondered about the *smell*,” says the general. Behind him a cloak breathes in, and goes on breathing in, like somebody who’s remembering a grandmother.',
      'awkward|this is awkward|well this is awkward|awkward silence|so awkward':
        '“It was worse at the *Battle of Teeth*,” says the general. “Nobody had brought chairs.”',
      'no wasps|no wasps in shop|no wasps allowed|no insects in here': '“They’re *with* me,” says the general.',
      'lock door|bolt door|lock shop|lock shop door':
        'You lock it. All four of them are on the inside. “Very *sound*,” says the general, and draws the blind.',
      'word is baps|the word is baps|word is bread|word is buns|the word is bun':
        'Four hoods go up. “*BAPS*,” they say, all together, in the voice that used to be for *torches*. One of them puts up a hand. He would like to know what that’s in yards.',
      'take cloaks|take their cloaks|hang up cloaks|give them hairnets|hairnets|give generals hairnets':
        'You take their cloaks. There’s a good deal less of them underneath. The general lets you do his hairnet; and for the first time in nine years everybody has *stayed in*.',
      'sell doughnuts|sell them doughnuts|dozen doughnuts|sell them dozen doughnuts|sell generals buns':
        '“For nine *hundred*?” says the general. He works it out, on his own fingers, and then on somebody else’s. “We could have them *near* us,” he says, “and take it in turns.”',
      'look at me mal|mal look at me|look at me|look at me malgrath':
        'He looks at you. It takes him some time to get there from where he has been, and there’s *smoke* on him.',
      'newspaper|swat tall one|swat general|hit him with newspaper|swat tall one with newspaper|rolled up newspaper':
        'You get him across the hood with the *Mill Lane Advertiser*. For a moment he is all over the shop. “Is there a *crossword*?” says the general, from several places.',
      'spell name|spell it out|spell it letter by letter|spell name out loud|spell birthday|spell it for him':
        '“*Y*,” you say. “I have HEARD of it,” says Malgrath. His hand has moved by about an inch.',
      'tie their shoelaces|tie shoelaces together|trip generals|tie cloaks together':
        'You get down behind them, and tie two of the cloaks together. You’re rather pleased with it. Then you see that the other two have been tied together for *years*.',
      'call mrs gantry|get mrs gantry|mrs gantry help|where’s mrs gantry':
        'She’s in the queue. She has been behind them since ten to twelve. “I’ve a *bus*,” says Mrs Gantry, to nine hundred years of terror, and all four of them shuffle up.',
      'hold bag steady|steady his hand':
        'You hold the end of the bag. It’s trembling. You had thought that it was you; and so, from his face, had *he*.',
      'kneel down too|kneel with them|kneel next to general|get on floor':
        'It’s cold, down there, and there’s a raisin. “One gets to know the *skirting*,” says the general.',
      'give general stool|give him stool|offer chair|offer stool':
        'The general looks at the stool. “In front of *HIM?*” he whispers. He sits on a quarter of it.',
      'eat first then evil|first eat|eat first':
        '“Is that the *order* of it?” says the general. “We’ve always done it the other way, and there’s never been anything left.”',
      'you can say no to people':
        '“I have only ever said it to *MERCY*,” says Malgrath. He tries it, without the voice. “No.” A wasp falls off something.',
      'can say no to people who kneel|you can refuse them|refuse people who kneel':
        '“I have only ever said it to *MERCY*,” says Malgrath. He tries it on, small. “*No*.” A wasp falls off something.',
    },
    fire: {
      'leave cat|mal leave cat|tell mal leave cat|forget cat|never mind cat|cat isn’t worth it':
        '“I put him in a *TREE*, once,” says the smoke. “I did not go back to see how he got down.” There’s the sound of a shelf being moved, with great care, out of somebody’s way.',
      'believe in you mal|i believe in you|you can do it mal|you’ve got this mal|trust you mal|be careful mal|good luck mal':
        '“Say it to the *CAT*,” says the smoke. “It is he who is undecided.”',
      'love you mal|i love you mal|i love you malgrath|love malgrath':
        'It goes very quiet in there. Even the fire has stopped, to see. “*NOW?*” says the smoke.',
      'shout|yell|shout for him|yell for him|call out to him|shout into smoke|yell into smoke|call into smoke':
        'You shout into it until your voice cracks. Something is put down, in there, so as to have a hand free; and out of the smoke, quite slowly, comes a *thumb*.',
      'look for another way in|another way in|find another way in|go round back|round back|look for back way|try side door':
        'Round the back there’s a window, with a cat in it, looking out, in no particular hurry. Then a hand as big as a tray comes up out of the smoke, and moves it away from the *draught*.',
      'order him out|order mal out|i order you out|as your probation officer|as his probation officer|order malgrath to come out|breach of conditions':
        'You read him the section, at the top of your voice. “It is *NOTED*,” says the fire. It’s the first time that he has broken his conditions. He’s doing it very politely.',
      'get dottie out into street|get dottie into street|take dottie outside|dottie into street|drag dottie into street|dottie out into street|lead dottie outside':
        'She comes as far as the kerb, because you’ve got her by both hands, and there she turns round. It’s where she stood the *last* time. One can see her notice that, then, there was nobody holding on.',
      'there’s fire|there is fire|shop on fire|bakery on fire|shout fire|yell fire|fire fire|it’s on fire':
        'It goes up Mill Lane from window to window: “*Fire!*” By the time that it has got to the chemist’s and back it has forty people with it, in slippers.',
      'say something|mal say something|say something mal|answer me|answer me mal|talk to me mal|can you hear me|mal can you hear me':
        '“*SOMETHING*,” says the fire, after a moment. It has always done as it was asked, in that voice. Dottie lets out a breath that she has had since the first tile.',
      'look in apron pocket|look in pocket|check pocket|what’s in pocket|search apron|look in pocket of apron':
        'There’s a sticker in it, for *not smiting*, and a list. *10: scones. 11: thank D.P. (HOW?)* You put it back, on the cool side.',
      'open back door|open door|back door':
        'It’s the wrong thing. The fire takes one great breath, and goes up as high as the lamp. “SHUT that,” says a voice inside it, “there is a *DRAUGHT*.” You shut it.',
      'look through smoke|peer through smoke|look into fire|look for malgrath|look for him|try to see him':
        'You go down on your knees, where it’s thinner. You can see two very large boots, and behind them four white paws, going *backwards*.',
      'count everyone|count people|is everybody out|head count':
        'You count. The queue’s out, and the raven, and a man who wants to know about his scones. It comes to two short. One of them has *horns*.',
      'hold dottie’s hand|take her hand|hold hand|squeeze her hand|take dottie’s hand':
        'You take her hand. There is flour on it, and under the flour it is as cold as a step. She lets you have it, as one lets somebody hold one’s coat.',
      'get everyone out|evacuate|everybody out|get out dottie|pull dottie away|get dottie outside|drag dottie|move dottie|come away dottie|get people out|get everyone outside|everyone outside|outside everyone|have to get out|we have to get out|we need to get out|everyone stand back|stand back|stay back|get customers out|customers out':
        'You get them into the lane: the queue, and the raven, and a man who wants to know about his scones. Dottie you can’t get. She is four foot eleven, and it is like pushing a church.',
      'fire extinguisher|use extinguisher|grab extinguisher|find extinguisher':
        'You pull the pin. There is a sigh, and a spoonful of foam, and a little card with the date of the last inspection. It was a *purple* one.',
      'shout for mal|call his name|mal come back|mal come out|call malgrath|shout his name|come back|malgrath|mal|scream mal|mal’s name|shout mal name|shout mal name in smoke|scream':
        'You shout his name, all of it, with the Reaches. In there something stops roaring, to listen. “I am BUSY,” says a voice.',
      'not your fault|not your fault dottie|it’s just wall|we’ll rebuild|we can fix it|shop can be rebuilt|only building':
        '“I chose those *tiles*,” says Dottie. That is all she says. Another of them goes, like a plate.',
      'he’ll be fine|it’ll be ok|he’ll be ok dottie|don’t worry dottie|it’s ok dottie|he’ll come back|he’ll be ok|everything will be ok|stay strong|he’ll make it|it’s going to be alright|going to be ok|he’s strong|he’s tough':
        '“He *folded* it,” says Dottie. It is the apron that she is looking at, on the floor, with its corners square.',
      'pick up apron|hold apron|take apron|grab apron|look at apron|save apron':
        'You pick up the apron before the sparks get to it. He has folded it with the ducks on the inside, where it’s cool.',
      'pray|please please|cross my fingers|hope|hold my breath':
        'You say *please*, to whoever does these things. Beside you Constable Finch has taken off his helmet. He has the jar under one arm, and seems to have forgotten what it’s for.',
      'call cat|here puss|puss puss|shout for cat|call sponge|here kitty|where’s cat|cat|look for cat|find cat':
        'You call the cat. Inside a shelf comes down, and then the one under it. Then somebody very large says, quite low, “*Puss.*”',
      'turn off gas|turn off oven|shut gas|find gas tap|turn gas off|switch off oven':
        'You get to the tap by the door, and turn it until it stops. The fire takes no notice. But Dottie has seen you do it, and breathes in.',
      'cover my mouth|can’t breathe|cough|tie cloth round face|wet towel|tea towel|soak towel|cover my face|soak cloth|wet cloth':
        'You wet a tea towel, and tie it over your nose. You wet another. Dottie holds still while you do hers, like a child at the seaside.',
      'bucket chain|form line|organise buckets|make line|get neighbours|line up|everybody grab bucket|human chain':
        'You get them into a line, from the pump to the door, in their dressing gowns. The buckets come up it from hand to hand. Nobody has asked who it is that they are doing it for. Somebody says, “Is *Mal* in there?” and they go faster.',
      'save baps|grab baps|save bread|rescue bread|save till|grab money|get money out':
        'You come out backwards with a tray. There are forty. They are all facing the same way, towards the smoke.',
      'cry|i’m crying|sob|oh no|oh my god|swear|shit|not bakery|not again|not the bakery|wtf|what hell|this is mad|this is insane|this is crazy|omg':
        'Your eyes are running. So are Constable Finch’s. “Smoke,” he says. It is all going the other way.',
      'finch do something|finch help|do something finch|tell finch help|finch go in|send finch|ask finch|call brigade|call fire brigade':
        'Constable Finch looks at his book. He turns to the back of it. Then he gives it to a child to hold, and gets hold of the hose.',
      'hug dottie|put arm round dottie|hold dottie|comfort dottie|hold her|hold tight|sit with dottie|sit down with her|look at me dottie|put my arm around her|arm around her':
        'You hold on to her. She smells of bread, and then of smoke, and then of bread. “*Forty*,” says Dottie, into your sleeve. She seems to be counting something.',
      'break window|kick back door|kick door in|smash window|open window|break door':
        'It gives at the second go. The smoke comes out past you like a crowd that has been waiting. Behind it there is a shape, on its hands and knees, with horns. It is looking *under* things.',
      'throw flour on fire|throw flour|smother fire|flour on flames|bag of flour|fire blanket|get blanket|smother flames':
        'You have a sack of it up on your shoulder. “Not *flour*,” says Dottie. It is the first thing that she has said like herself. “It goes *up*, does flour.”',
      'somebody do something|do something|someone help|help|help us|anybody help|somebody help':
        '“Right,” says a woman in curlers. She has nobody’s bucket in her hand, and she’s never been in the shop; there was a *queue*. “Which end?” she says.',
      'wrap coat round dottie|put my coat on dottie|give dottie my coat|put coat round her|blanket round dottie|wrap dottie in blanket|put coat on her|cover her with my coat|wrap my coat round her':
        'You put your coat round Dottie. It comes down to her shoes. She does it up, one button after another, to the top, like somebody who has been told that she can *go* when she’s dressed.',
      'run to pump|work pump|pump water|get hose|use hose|go to pump|man pump|fill buckets|pass buckets':
        'You get on to the pump. There’s a small boy on the other end of the handle. You go up, and he goes down. Neither of you can see the shop from there. You both go by Dottie’s *face*.',
      'deep breath|breathe|calm down|stay calm|breathe dottie|take breath|count to ten|don’t panic|keep calm':
        'You breathe in, for four. So does Dottie. She’s very good at it. It was she who taught *him*.',
      'i’m scared|i’m afraid|i’m terrified|scared|i’m frightened|are you scared dottie|don’t be scared':
        '“So am I, my love,” says Dottie. She gives it a moment, to see whether the sky will fall. It’s only a beam.',
      'sorry|i’m sorry|sorry dottie|i’m so sorry|i’m so sorry dottie|apologise|my fault':
        '“He’s got his *hat* on,” says Dottie. “It’s only paper.” She hasn’t heard a word that you’ve said. She has got hold of your thumb.',
      'throw water|throw water on it|throw water on fire|bucket of water|pour water on it|water on fire':
        'You throw a bucketful. The fire steps back, and has a look at you, and comes on. But there’s a wet black place now, about as big as a doormat, and it doesn’t get *that* back.',
      'wet apron|soak apron|soak apron with ducks|wet the apron|apron over my face':
        'You’ve got it under the pump before you see which one it is. The ducks look up at you, through the water. It’s the first that they’ve ever been *in*.',
      'save dough|rescue dough|get dough out|save the dough|save sourdough':
        'You needn’t have troubled. It’s coming out by itself, over the sill, with a tea towel on its head, and the scones under one *arm*.',
      'he folded it|folded it he’s coming back|he’s coming back|he folded apron|folded his apron':
        '“Corners *in*,” says Dottie. “I never showed him that.”',
      'carry her out|carry dottie|pick up dottie|lift dottie|carry dottie out|carry her out won’t walk|carry dottie out won’t walk':
        'You get your arms round her, and lift. What comes up is a bit of *apron*. People have tried to shift Dottie Pell who had it in writing from the council.',
      'throw sourdough|throw sourdough on it|throw dough on it|dough on fire|sourdough on fire':
        'You throw it on by the armful. “*OH, IT IS LOVELY AND WARM*,” says something; and in that corner, under a thick brown crust, it’s quite suddenly *dark*.',
      'that’s an oven|you idiot that’s oven|mal you idiot that’s an oven|idiot|mal you idiot':
        '“It is MY oven,” says the smoke. Next to you Dottie makes a very small noise. He has never called it that.',
      'beat it out|wet tablecloths|beat flames|beat out flames|wet hairnets|beat fire':
        'You go at the near end of it with a wet tablecloth. There’s one of you; there are three; there’s a *vicar*. Each time that it lies down, somebody stands on it.',
      'call generals|wasps guy|call wasps|get generals|call wasps guy':
        'A wasp comes. It’s only the one. It has a look at the fire, and a look at Dottie’s face, and goes off very fast in the direction of the *chemist’s*.',
      'open drains|drains|use drains|water from drains|drain water':
        'You get up the grating. What comes out is most of Mill Lane, brown, and a foot deep. There are frogs on it. They seem to have been waiting to be *asked*.',
      'give order dottie|dottie give order|tell dottie give order|any order|tell dottie to give order':
        '“*Mind*—” says Dottie. It stops there. There’s nobody in front of her to mind anything.',
      'cash box|grab cash box|save cash box|get cash box|grab cash box and cake':
        'You come out with the cash box. It’s full of buttons, and bus tickets, and every note that anybody has ever left for the *milkman*.',
      'left a bit|shout left a bit|shout directions|guide him out|shout where to go':
        '“Left a *bit*,” you shout. “WHOSE?” says the smoke. Something heavy goes over, and is apologised to.',
      'light candle in window|wave lamp|shine torch|ring bell|ring shop bell|shine light for him':
        'You reach in, and swing the bell over the door. *Ting*. It’s the smallest noise in the whole of that roaring. In there somebody stops, and turns *towards* it.',
      'get out of there|get out of there mal|mal get out of fire|get out of fire|mal get out|come out mal|come out of there|please get out|paperwork isn’t finished':
        'You shout it into the smoke. “*FIVE* MINUTES,” says something, deep inside, in the voice of every child that has ever been called in to tea.',
      'finch’s jar water|fill jar with water|water in jar|use jar|take jar':
        'You fill the jar at the pump. Constable Finch sees what you’ve got. He opens his mouth. Then he holds out his *helmet*.',
      'he’s been in worse|he’s burned worse|it’s only fire': '“That was *other people’s*,” says Dottie.',
      'dough in pram|put dough in pram|shh dough':
        'You get it under a blanket. It has stopped screaming. “*MASTER IS IN THE WARM*,” it says, and holds on to your thumb.',
    },
    last: {
      'read paper|read document|read form|look at paper|turn paper over':
        'You read it through. *RELEASED*, it says. On the back there’s *Occupation*, and a line. He’s tried *Scourge*, and *Lord*, and rubbed them out. You can just make out the third: it begins with a *B*.',
      'open jar|look in jar|look into jar|check jar':
        'The lid’s stiff. Nobody has had it off since the summer. Inside there are four pounds nine, a button, and a cushion with *M* on it.',
      'read paper again|check paper|read small print|double check|read it out again|read it again':
        'You go over it once more. It is all in order. There are three stamps on it and, low down, a thumbprint in jam.',
      'clap|cheer|hip hip hooray|jolly good fellow|applaud|three cheers|celebrate|we should celebrate|let’s celebrate|raise glass to mal|raise glass|toast to mal':
        'You clap. Constable Finch does, and then Dottie. Malgrath looks round, to see who has come in.',
      'shake malgrath’s hand|shake his hand|hold out my hand':
        'You put out your hand, and Malgrath takes it in both of his. There is flour in every line of them now. It doesn’t come out.',
      'i’ll miss you|i’m going to cry|cry|i’m crying|sob|i’m not crying|start crying|tears|sniff|going to miss you|miss him':
        '“There is SOMETHING in that icing,” says Malgrath, and turns his face to the wall. Nobody has had any yet.',
      'congratulations|proud of you|you did it|congrats|good job mal|we did it|so proud|earned it|you’ve earned it|you deserve it|so proud i could burst|changed so much|you’ve changed|you’ve changed so much|come so far|you’ve come so far|happy freedom day|freedom day|well done mal|well done':
        '“It was chiefly *standing*,” says Malgrath. He reads the cake through, as if somebody else had sent it, and straightens a rosette.',
      'do baps|make baps|start baps|forty baps|baps won’t make themselves|what about baps|i’ll do baps|forty baps then|who’s doing baps|who is doing baps|who’s making baps':
        'You look at the place where forty baps ought to be. So does he. Down at his sides his hands have begun, very slightly, to *shape*.',
      'ask dottie|dottie say something|what about dottie|look at dottie|tell him dottie|dottie what do you think|dottie say something before he goes':
        'Dottie is wiping a table that she has already wiped. “It’s *his* paper,” she says. She starts again from the other end.',
      'open door|hold door open|show him door|there’s door|open door for him|free at last|you’re free|off you go|go be free|fly free':
        'You hold it open for him. There is Mill Lane, with a bit of rain in it. *Ting*, says the bell. Nobody goes anywhere.',
      'make speech|say few words|give speech|speech|say something mal|go on say something':
        'You had it on a card. It says HAS MADE GOOD USE OF THE FACILITIES. “I *have*,” says Malgrath. “I HAVE.”',
      'give present|give him my pen|give mal present|leaving present|give him pen|give him card|give mal card|leaving card':
        'You give him your pen. It has ticked six hundred boxes. Malgrath puts it behind the left horn, where a baker would have it.',
      'behave yourself|no smiting|stay out of trouble|no conquering|don’t conquer|don’t smite anyone|no more evil|don’t do anything evil':
        '“WITHIN REASON,” says Malgrath. He asks to see that bit again.',
      'go on holiday|take holiday|go to beach|have rest|take day off|travel world|see world|take over world|go wherever you like|go anywhere|do anything':
        '“I have SEEN the world,” says Malgrath. “It was lying down at the time.” He looks at the clock over the oven. “Who has the *five o’clock*?” he says.',
      'your parole is over|i’m proud to say|sign paper|stamp paper|give him paper|hand him paper|here’s your paper|take paper':
        'You hold out the paper. Malgrath wipes his hands, and goes on wiping them. He has done every finger twice, and is looking for more.',
      'open your own bakery|own bakery|start bakery|get job here|you could work here|work for dottie|get paid|hire him|give him job|apply for job|work here|stay and work here|you could stay|could stay|you can stay|stay if you like|doesn’t want to leave':
        '“I should need a *reference*,” says Malgrath. He looks at you, and at the clipboard, and then, very hard, at a teaspoon.',
      'visit us|come back and visit|come visit|keep in touch|write to us|send postcard':
        '“There is a *ting*,” says Malgrath, “when one comes in.” He says it as people say that there is a beach.',
      'blow out candles|make wish|light candles|light candle|candles':
        'There is one candle. He has put it where the dot would go, if there were a dot. It lights as you look at it. “I was SAVING that,” says Malgrath.',
      'hug malgrath|give malgrath hug|hug mal|group hug|cuddle malgrath|one last hug|last hug|hug him|hug him mind horns':
        'You hug him. He has had some practice by now, and puts his arms where people put them. Two or three of the ducks get in between, and don’t seem to mind.',
      'give him his cape back|give cape back|cape|give him his crown|give him his armour|his old clothes|give his things back|return his belongings|hand back his sword|take off his badge|take badge':
        'You give him the bag with his things. There’s a cape in it, a crown of thorns, and a sword that screams. Malgrath looks in. “Is there a RECEIPT?” he says. He shuts the bag rather quickly, because of the *noise*.',
      'say goodbye to dough|goodbye dough|tell dough|what about dough|say bye to dough|goodbye baps|let dough say goodbye|dough will miss you':
        '“*IS HE GOING OUT?*” says something in the trough. Nobody answers it. “*WE COULD RISE FOR HIM*,” it says. It begins to. It’s holding the lid on with its own arm.',
      'eat cake|have cake|cut cake|eat some cake|slice of cake|eat w|have slice|get cake|do i get cake':
        'You have the *W*. It’s lemon. Malgrath watches it go, like a man who has just got a letter into the post.',
      'put on apron with ducks|put on ducks|wear his apron|put on his apron|put on apron':
        'You put it on. It comes down to your shoes. Malgrath looks at you in it, and then, one after another, at the ducks. “Somebody will have to *TELL* them,” he says.',
      'nobody’s free until forty baps|nobody free until baps|not free until baps|nobody’s free till there’s forty baps|free baps first':
        '“*AH*,” says Malgrath. It’s the noise that people make in the water, when somebody has thrown them a rope.',
      'give clipboard|give him clipboard|give him clipboard to keep|give mal clipboard|let him keep clipboard':
        'You give it to him. He holds it as he has seen you hold it, against the chest. He looks you up and down. Then he turns it round, to show you. He has ticked *all* of them.',
      'ducks back on him|put ducks back on him|put apron back on him|tie apron on him|give him apron back':
        'You hold it up. He bends, from old habit, so that you can reach. And then he stays there, bent, because nobody has said *whether*.',
      'hide cloak|hide his cloak|hide his cape|hide his things|hide suitcase':
        'You push it down behind the flour. There’s a pair of his boots there already, and a suitcase, and Dottie Pell, with his hat under her *apron*. Neither of you has seen the other.',
      'letters lean|ls still lean|your ls still lean|icing wobbly|crooked letters|six hundred hours and letters still lean':
        '“They are not leaning,” says Malgrath. “They are *EAGER*.”',
      'job application|application form|hand him job application|paper pen job application|fill in job application':
        'He fills it in at once. Under *Previous employment* he puts *The Dark*. Under *Reason for leaving* he thinks for a long time, and puts *butter*.',
      'give him time|give him minute|let him think|take your time mal|one bap’s worth of time|give him time to decide':
        'You give him a minute. Everybody has it with him. It’s the first in six hundred hours that nobody has written *down*.',
      'start rolling|start rolling badly|roll baps badly|shut up and start rolling|roll one badly':
        'You make one. It looks as if it had been sat on, and had *minded*. Malgrath looks at it, and at the door, and at it. “It is in *PAIN*,” he says.',
      'ask you out|can i ask you out|not my client anymore|you’re not my client|ask mal out':
        '“I have one good SHIRT,” says Malgrath, in rather a high voice, to nobody. All the taps come on.',
      'frame paper|hang it on wall|put it on wall|pin paper to wall|frame certificate':
        'You hold it up against the wall, to see. There’s a nail there already. It has been knocked in dead straight, at about the height of a *horn*.',
      'read first page|read old reports|look back through clipboard|read my notes|look at first form':
        'You turn back the pages. They’re all there: the hairnets, the drains, the Thursday without a smiting. “I come out of it rather *WELL*,” says Malgrath, over your shoulder.',
      'count hours again|count hours|five hundred ninety nine|count on my fingers':
        'You count on your fingers, out loud. Malgrath’s lips are moving. He has got a different number from yours, and it’s a good deal *larger*.',
      'write baker|write baker in box|cross out dark lord':
        'You write *BAKER*, and turn it round. He reads it. He breathes on the ink, so that it will dry, and sets fire to a *corner*.',
      'iced your own cake|you iced your own cake|spelled right':
        '“I had to,” says Malgrath. “Constable Finch puts *TWO* Ls in Mal.”',
    },
  },
};
