/*
 * Canned replies for what a player may type, unprompted, on a slow canal boat chase. It is plain
 * data with no logic: each entry pairs a list of phrasings with the passage to tell in answer. The
 * entries under `tale` fit anywhere on the journey, and those under `scenes` belong to one stretch
 * of it, where the people, the place and the mood are known. Some phrasings stand in both, so that
 * a scene can have its own answer: “sing” gets an alto in boots on the open canal, but an echo and
 * a listener on the hill in the tunnel.
 */
import type { StoryMoves } from '.';

/**
 * A key is several phrasings parted by `|`, so “hug bea|cuddle bea” is two ways to one reply. They
 * are in lower case and without articles (“i’m robber too”), and a new one should keep to that.
 * The apostrophe is the curly one, since a straight one would end the string. Asterisks in a reply
 * mark the stressed word, or something written. Scene keys must be spelt like the story’s scene
 * names: `withMoves` looks moves up by `scene.name`, and as `scenes` is a `Record<string, Moves>`,
 * a misspelt key still compiles and merely finds nothing.
 */
export const fourMiles: StoryMoves = {
  tale: {
    'hug bea|cuddle bea|arm round bea|comfort bea|hold bea|squeeze bea|hug old lady|hug driver':
      'You put your arms round Bea Thackray. They don’t quite meet. She goes on steering, and stirs something behind your *back*.',
    'hug ros|arm round ros|comfort ros|hug constable|hug police|cuddle ros|hug policewoman':
      'You put your arms round the constable. “That’s assault,” says Ros. She looks at her watch. “I’ll give you until *ten past*,” she says.',
    'make tea|put kettle on|cup of tea|pour tea|brew tea|tea for everybody|have cuppa|fill kettle|boil kettle|make coffee|cuppa|cuppa anyone|anyone for tea|who wants tea':
      'You warm the pot. You hadn’t known that anybody was watching. “*There*,” says Bea, to nobody in particular. “I said so, from the queue.”',
    'steer|take tiller|let me steer|can i steer|grab tiller|i drive|drive boat|can i drive|take wheel|steer boat|go at steering|have go at steering|have go':
      'You take the tiller, and push. Nothing happens. You push it back. Then the first one *happens*. “You’ve got to steer for where you were, love,” says Bea.',
    'i’m scared|scared|i’m frightened|terrified|i’m nervous|bricking it|this is scary|i’m shaking':
      'Bea gives you a potato, and something to peel it with. By the time you’ve finished you are a quarter of a mile from where you were frightened.',
    'my dad died|my mum died|my gran died|i lost someone|my friend died|lost my dad|lost my mum|my grandad died|passed away|my dog died|miss my mum|miss my dad|nan died|grandad passed|my grandad passed|my gran passed|my nan passed':
      'Bea turns the engine down, till one can hear the water. “What did they have for their *tea?*” she says. You tell her. You haven’t thought of it for years. She puts some on.',
    'haven’t called my mum|should call my mum|haven’t seen my mum|don’t talk to my mum|don’t speak to my dad|haven’t spoken to my dad|i should visit my mum|should ring my mum|ring my mum|call my mum|text my mum':
      'There’s no signal. There is a telephone box, on the bank, in the middle of a field. The boat slows down. “I’ve got change,” says Bea. She’s holding it out, and looking the other *way*.',
    'i’m lonely|feel alone|no friends|live alone|on my own|all alone|nobody misses me|no one would miss me|nobody knows i’m gone':
      '“You’ve a robber and a police,” says Bea. “There’s people with only the *one*.”',
    'i hate my job|hate working at bank|lost my job|bank is closing|i quit|quit my job|resign|never going back|i’m unemployed|boring job|nineteen years at bank':
      '“What did you want to be?” says Bea. You have to think. It’s a good way back. It’s on the *left*.',
    'sing|sing song|start singing|hum|hum tune|sea shanty|sing sea shanty|whistle tune':
      'You sing. On a canal it doesn’t go away; it comes along with you, under the trees. By the chorus there is somebody on the *alto*, with boots on.',
    'dance|do dance|dance on roof|dance with bea|dance on boat|start dancing|tap dance|do little dance':
      'You dance, on the roof. It’s six foot wide. It makes one very *careful* from side to side, and rather bold from end to end.',
    'tell joke|joke|knock knock|make them laugh|funny story|say something funny':
      'You tell one. There is a silence as far as the next bridge. Then Ros laughs, and has to write down the *time*.',
    'selfie|take photo|take picture|take photograph|group photo|film this|take video|post online':
      'You hold it out, and get all of you in: the robber, the police and the hostage. It’s the first picture with people in it that you’ve taken for *years*.',
    'pet duck|feed duck|feed ducks|throw bread|bread for ducks|hello duck|talk to duck|stroke duck|catch duck':
      'You hold out a crust. The duck takes it, and keeps level with you for a mile. It’s now officially an *accomplice*.',
    'jump in|jump in water|dive in|swim|go for swim|fall in|jump in canal|jump overboard|skinny dip':
      'You jump. It’s up to your waist. You stand there, with a lily on. “Everybody does it *once*, love,” says Bea, and hangs you up to dry with the tea towels.',
    'count money|count notes|throw money|money in air|sit on money|roll in money|smell money|make it rain|play with money|chuck money':
      'You count a brick of it. You can’t help it. There’s one note too many. It has been bothering you since *March*.',
    'put money back|take money back|return money|put money back in bank|take it back to bank|give money back to bank|return money to bank':
      '“I’ve only just got it *out*,” says Bea.',
    'take money|steal money|keep money|pocket money|put money in my pocket|split money|give me half|i want my share|share of money':
      'You have put one note in your pocket. You walk about with it for a while. It’s like having a wasp in there. You put it *back*.',
    'tie me up|act like hostage|scream for help|help i’m hostage|help me i’ve been kidnapped|shout for help|help police|kidnapped':
      '“Help!” you shout. A man on a bridge lifts his cap to you. “*Help*,” he says. It seems to be what one says.',
    'i’m not hostage|i want to join you|can i be robber|join gang|i’m your accomplice|let me help rob|make me partner|i’m on your side|be robber|i want to be robber|want to be robber|i’m robber too|like to be robber|i’d like to be robber':
      '“You can’t be both, love,” says Bea. “There’s only the one *cushion*.” She gives you the cushion.',
    'bribe ros|bribe police|offer police money|offer her money|pay off constable|give ros money|bribe constable|slip ros|slip her fifty|slip ros fifty quid|slip constable money':
      'You hold out a brick of it. “At what time would you say that *was?*” says Ros, with her pencil ready. You hold out a bun, and she puts the pencil *away*.',
    'clean brass|polish brass|wash up|do washing up|dry dishes|clean cabin|sweep|tidy up|wash dishes|scrub deck':
      'You do the brass. You can see your face in it. It’s a bit wide, and seems to be *whistling*.',
    'take off shoes|shoes off|feet in water|dangle my feet|sit on roof|sunbathe|lie on roof|relax|enjoy view|look at view|put my feet up':
      'You lie down among the geraniums. It’s a Friday sort of sky. You’d had no idea that they did them on *other* days.',
    'look behind|look back|check on gudgeon|look at pink boat|is he still there|watch pink boat':
      'You look round. He’s there. He sees you looking, and puts on his *cap*.',
    'wave at gudgeon|wave to gudgeon|wave at him|hello mr gudgeon|blow kiss gudgeon|wave at pink boat|thumbs up':
      'You wave. Mr Gudgeon waves back. Then he remembers, and makes it into a *fist*.',
    'shout at gudgeon|insult gudgeon|rude gesture|stick tongue out|middle finger|moon him|laugh at gudgeon|make fun of pink boat|your boat is pink|flip off gudgeon|flip him off|flip gudgeon off|swear at gudgeon':
      'You do it. It’s some time until it gets there. “That’s going on your *bill!*” shouts Mr Gudgeon.',
    'send gudgeon food|give gudgeon food|food for gudgeon|send him stew|give him sandwich|invite gudgeon|share with gudgeon|sandwich for gudgeon':
      'You put a plate on a plank, and let it go. It takes nine minutes. You see him look at it, and all round. “What’s this *for?*” shouts Mr Gudgeon.',
    'this is ridiculous|this is crazy|worst getaway ever|this is slowest chase|slowest chase ever|unbelievable|this is mad|is this real|you’re mad|bonkers':
      '“There was a quicker one in ’74,” says Bea. “He’d a *horse*.”',
    'got kids|my son|my daughter|my kids|i’m mum|i’m dad|kids at home|two kids|have children':
      '“Do they *ring?*” says Bea. She asks it while she’s looking for a lid.',
    'i love you both|just talk to each other|talk to your daughter|talk to your mum|you two should talk|make up|say you’re sorry|apologise to her|just say sorry|why don’t you two talk|you two just talk|two just talk|talk to each other':
      '“It’s turned out nice,” says Bea, in the direction of the bank. “It *has*,” says Ros. They are both quite out of breath.',
    'she misses you|ros misses you|your daughter misses you|she loves you bea|ros loves you|she misses you bea':
      '“Has she *said* so?” says Bea. “Has she got it written *down?*”',
    'you’re good mum|you’re good mother|good mum bea|best mum|bea you’re good mum|you’re lovely mum':
      '“I’m *late*,” says Bea.',
    'throw rope to ros|pull ros aboard|lift ros on boat|invite ros aboard|come aboard ros|ros get on|let ros sit down|help ros aboard|get on boat|get on boat ros|hop on ros|hop on':
      'You hold out a hand to her, across the eighteen inches. Ros looks at the hand. “I’d need it in *writing*,” she says. She has slowed down, though. The whole *boat* has.',
    'play cards|play game|i spy|play i spy|chess|scrabble|play snap|eye spy|i spy with my little eye':
      'You play I Spy. “Something beginning with W,” says Bea. It’s *water*. It’s water four times running, and then it’s *wasp*.',
    'knit|knit something|borrow wool|learn to knit|teach me to knit|sew|darn sock':
      'Bea gives you two needles, and some green. You do a row. In the next field you do it *again*. You seem to have started a canal.',
  },
  scenes: {
    opening: {
      'turn off kettle|take kettle off|see to kettle|pour water|get kettle|kettle|lift kettle|take kettle off stove':
        'You take it off the ring. Everybody breathes out. It’s clear that until then the situation might have gone *either* way.',
      'get off|step off|jump off|leave boat|step onto bank|get off boat|escape|jump to bank|run away|hop off|make break for it':
        'You step off. You stand on the bank, free. The boat goes by. It goes on going by. “You’ve forgotten your *biscuit*,” says Bea; and you walk along next to it, and get it, and you’re on again.',
      'hands up|i surrender|put my hands up|we give up|surrender|don’t shoot|raise my hands':
        'You put your hands up. “While you’re there, love,” says Bea, “could you reach me down that *jug?*”',
      'hello ros|hello constable|good evening officer|hi officer|hello officer|wave at ros|wave to police|wave at constable':
        '“At 5.33,” says Ros, “hostage *waved*.” She lets go of the pencil, for a moment, with two fingers.',
      'help police|arrest her|arrest this woman|i’ve been kidnapped|save me|rescue me|help me officer|she kidnapped me|get me out of here|help me|somebody help me|somebody help':
        '“I’m rescuing you *now*,” says Ros. “It may take a while. Have you got a cushion?”',
      'do as she says|pull over|stop boat|stop engine|hit brakes|brake|turn off engine|where are brakes|put brakes on':
        'You look for the brake. There isn’t one. “You stop *thinking* about it, love,” says Bea, “and in about ten minutes she’ll notice.”',
      'put on vest|have you got vest|show vest|take vest|i’ve got vest|wear vest|vest on':
        '“*There*,” says Bea. “The hostage has.” On the bank the constable does up her top button, and walks a little faster.',
      'ask for money back|give back money|that’s bank’s money|give me trolley|take trolley|grab trolley|give it back|that’s not yours|that money isn’t yours':
        'You take hold of the trolley. It has got a crocheted cover on the handle. It’s like trying to wrestle with a *tea cosy*. You let go.',
      'have biscuit|eat biscuit|eat something|is there cake|any biscuits|i’m hungry|toast please|have bun':
        'You get a bun, with butter. You’ve been held up for thirty-five minutes, and you’ve already put on a *pound*.',
      'she looks well|yes she does|she does look well|she looks lovely|she looks like you|looks just like you|beautiful daughter|she’s tall|nice daughter|you must be proud':
        '“She’s thin,” says Bea. She says it to you, but she says it so that it’ll *carry*.',
      'this is my last day|it was my last day|bank is closing|closed today|i was going home|my shift is over|i finish at five|i’m off clock|i should be home by now|my last day|this was my last day|last day anyway':
        '“Then you’ve missed nothing,” says Bea. You try to think of something. You get as far as a *tin*.',
      'laugh|giggle|i laugh|burst out laughing|start laughing|try not to laugh|snort':
        'You laugh. It comes out rusty. A moorhen goes *under*.',
      'look at trolley|open trolley|look in trolley|is it real money|how much did you get':
        'You lift the flap. It’s the lot. It’s even got the pen in it, with the *chain* on.',
      'shake hands|introduce myself|my name is|i’m kim|nice to meet you|pleased to meet you|hello bea|hello|hi':
        '“I know who you are, love,” says Bea. “You’ve a *badge*.” You look down. You have. You’ve had it on for nineteen years. You take it off, and the shirt is a different colour *there*.',
      'press alarm|silent alarm|call bank|call my boss|phone boss|call manager|ring bank':
        'It rings for a long time. “This branch is now *closed*,” says your own voice.',
      'don’t hurt me|please don’t kill me|i’ve got family|please don’t hurt me|i’ll do anything|don’t kill me':
        '“Hurt you?” says Bea. She looks at you more closely. “Who’s *hurt* you?”',
    },
    pink: {
      'throw something at gudgeon|throw bun at gudgeon|shoot at pink boat|shoot gudgeon|throw potato|fire at him|catapult|throw things at him':
        'You throw a bun. It falls half a mile *short*. A swan has it. Now there’s a swan following you, as well.',
      'block canal|tree across canal|rope across canal|set trap|sabotage|close lock gate|trap him|put up roadblock|barricade canal|log across canal|drag log|drag tree':
        'You pull a branch across behind you. Twenty minutes later you hear him stop, get off, and put it tidily on the *verge*. It’s in the folder.',
      'hide|duck|hide in cabin|get down|hide under table|hide boat|camouflage boat|disguise boat|paint boat':
        'You put a branch on the roof. You’re now seventy feet of red boat, with a *branch* on.',
      'tell ros to hurry|walk faster ros|run ros|can you run|come on ros|keep up constable|race ros|race':
        'Ros lengthens her stride. She has been walking *slowly*, you realise. She has been doing it all this time.',
      'give her back money|give ros trolley|hand over money|give money to police|give trolley to constable|hand ros trolley':
        'You get the trolley as far as the edge. “I can’t take that,” says Ros. “It’s over *water*.”',
      'what is in boxes|ask about boxes|safe deposit boxes|whose box|check my list|i know boxes|remember boxes':
        'There were forty-four of them. You had the *other* key. You always looked at the wall while they turned theirs.',
      'offer ros boots|plaster for ros|give her plaster|blister plaster|sit down ros|rest your feet|give ros chair|bring ros cushion|here’s plaster|plaster for your foot|plaster':
        'You hold out a plaster, on the boathook. “I’ve no need of that,” says Ros. A field later there is one boot going along by itself, in her *hand*.',
      'do sums|work it out again|calculate|check my sums|do maths|how long till he catches us|redo sums|do sums again|let me redo sums':
        'You do it again, and carry the two. It comes out the same. It’s the first sum for years that you’ve *minded* about.',
      'tell gudgeon to go away|shout go away|leave us alone gudgeon|talk to gudgeon|shout to gudgeon|ask him what he wants|shout what do you want|tell him to leave us alone|leave us alone|go away':
        'You shout it. He puts a hand behind his ear. Then he points to the handle of his boat. It has a sign: *Please keep noise down near dwellings.*',
      'ask ros about mum|talk to your mum|she misses you|your mum misses you|she loves you ros|why don’t you talk to her|go on say hello':
        '“I’m on *duty*,” says Ros. She walks for a while with her notebook open, upside down.',
      'write letter to company|write to navigation company|sign permission|i give you permission|forge letter|pretend to be company|write permission|i’m from company':
        'You write it on a paying-in slip: *You may come aboard.* Ros reads both sides. “It isn’t *dated*,” she says. She folds it up small, and puts it in with her warrant card.',
      'cheers|toast to us|have drink|open wine|beer|whisky|gin|prosecco|drink|any wine|wine on board|any wine on board|any booze|pour wine':
        'There’s elderflower. It’s from before the war, and has been waiting for *somebody*. You sit down. You’ve got one ear that’s singing.',
    },
    jar: {
      'smell marmalade|smell jar|sniff jar|look at jar|hold jar|sniff it|i sniff it|smell it':
        'You smell it. It’s oranges, and a kitchen with the wireless on, and somebody who’s going to call you in a *minute*.',
      'eat more|eat another slice|have more marmalade|finish jar|eat rest|lick spoon|take another bite|eat marmalade from jar|finish it|one more slice|another slice|one more slice won’t hurt|i have another slice':
        'You’ve got the spoon as far as the jar. Five hundred yards behind you a grown man puts his hands over his *eyes*.',
      'don’t look down|hold on|hold on tight|close my eyes|i’m afraid of heights|scared of heights|crawl|hold on to roof|feel sick':
        'You sit down in the middle, and hold on to a geranium. “It’s only a *river*,” says Bea, “with the gap left in.”',
      'swap with ros|hold ros’s hand|take rail|get on side with rail|hold rail|reach for rail|walk with ros':
        'Ros puts out an arm on your side, without looking. She keeps it there, like a gate, the whole way *over*.',
      'tell him his mum loved him|she loved you|your mum loved you|she wanted you to eat it|she said eat it|just eat it|she wrote eat this|it says eat this':
        '“I can *read!*” shouts Mr Gudgeon. He blows his nose. It’s answered by a *train*.',
      'make him toast|send him toast|toast for gudgeon|give gudgeon toast|spread some for him|save him slice|slice for gudgeon|send toast on plank':
        'You do him a slice, and launch it. It goes over the edge at the third arch. You all watch it, down and down. Somewhere a cow has had the best day of its *life*.',
      'hide jar|hide marmalade|put jar in trolley|wrap jar in towel|jar in oven|protect jar|wrap jar|wrap jar up|keep jar safe':
        'You wrap it up in a tea towel, and put it on the bunk. After a moment Bea tucks it *in*.',
      'my mum made jam|my mum wrote notes|my mum used to|my gran made marmalade|reminds me of my mum|my mum’s cooking|my gran’s jam':
        '“Have you any *left?*” says Ros. You shake your head. All three of you look at the jar.',
      'fill it with something else|put jam in jar|replace it with jam|refill jar|buy marmalade|shop marmalade|swap jar|top it up|top up|top it up with shop marmalade|shop stuff|fill it up':
        'You top it up with some out of a shop. It sits there on the dark stuff like a *lodger*. You spoon it out again.',
      'look at gudgeon|watch gudgeon|poor gudgeon|feel sorry for gudgeon|i feel sorry for him|poor man|poor lionel|poor guy|poor bloke|poor thing|aw poor man':
        'You look back. He’s very big, and very pink underneath. He has got a picture of a hen on his life jacket. He’s standing to *attention*.',
      'jump|jump off aqueduct|jump off|climb down|bungee|parachute':
        'You look at how far it is. “You’d have all that time to think,” says Bea, “and no *tea*.” You sit down again.',
    },
    tunnel: {
      'cry|i’m crying|tears|wipe my eyes|sniff|tear up':
        'You do it quietly. It runs into your ears. That’s the trouble with crying on your *back*.',
      'bring pie|bake pie|make another pie|bake new pie|we could bake pie|let’s make pie|cook pie|take her pie':
        '“A *pie?*” says Bea, in the dark. “After nine years? I’d be *ashamed*.”',
      'she doesn’t care about pie|ros doesn’t mind|she doesn’t mind|she forgives you|she’ll forgive you|it’s not too late|never too late|better late than never|she’ll be happy to see you':
        '“That’s what it says on the *cards*,” says Bea. “I’ve looked. There isn’t one for *nine*.”',
      'i do that too|i’m same|i’ve done that|know that feeling|i know feeling|i never called back|i owe someone call|never replied to friend|forgot to reply|do same thing|i do same|i do same thing|me too':
        '“What did it get up to?” says Bea. You work it out. It’s a hamper by now, at the *least*. “Do it while it’s still a *hamper*,” says Bea.',
      'sing|sing in tunnel|echo|shout echo|shout hello|hello echo|whistle|make echo':
        'You sing a bit of something. The tunnel has it for a while, and gives it back *lower*. Somewhere up on the hill a pair of boots has stopped, to listen.',
      'stop walking|stop|rest|take break|i’m tired|legs hurt|my legs are tired|feet hurt|my legs|legs are killing me|legs ache':
        'You stop. The boat goes on by itself, more and more quietly, until it’s only a place where you are both *lying*. “Go on, love,” says Bea. “It won’t get any *nearer*.”',
      'walk faster|push harder|hurry|run|faster|speed up|run on ceiling':
        'You go at a run, upside down, in your socks. There’s a wave. “She’ll not have put the *potatoes* on,” gasps Bea.',
      'you robbed bank for her|that’s sweet|that’s lovely|that’s saddest thing|that’s so sad|you’re good mum|you’re good mother|you silly woman|oh bea|aww':
        '“I got a receipt,” says Bea. “In case she wants to *change* it.”',
      'tell her i’ll come with you|i’ll come with you|i’ll knock|i’ll ring bell|i’ll go first|i’ll hold your hand at door|we’ll go together':
        '“Would you?” says Bea. “You could hold the trolley. And I’d stand a bit behind it.” She’s working out how far. It’s about to the *road*.',
      'turn back|go back|let’s go back|we should turn round|don’t go|turn around|let’s turn around|turn round':
        '“There’s no room to turn,” says Bea. “That’s why I came *this* way.”',
      'is somebody there|what was that noise|what’s that noise|hear something|ghost|bats|something in dark|listen':
        'You listen. A long way behind you in the dark a large man is walking on the ceiling, and saying the *alphabet*, to keep his spirits up.',
    },
    locks: {
      'haven’t called my mum|should call my mum|haven’t seen my mum|don’t talk to my mum|don’t speak to my dad|i should visit my mum|haven’t spoken to my dad|i should ring my mum':
        '“Is she *in?*” whispers Ros. She has got hold of your sleeve. “They’re mostly *in*,” whispers Ros.',
      'give ros coat|cup of tea for ros|make ros tea|bring ros tea|give her blanket|bring her tea|give her my jumper|blanket for ros|soup for ros|make you cuppa|cuppa|make her cuppa|make you tea':
        'You bring her tea. She drinks it standing in the wet grass. “She puts the milk in *first*,” whispers Ros. It’s the first thing that she has said all day without a time on it.',
      'wake bea|wake her mum|get bea|shout for bea|call bea|wake your mother|wake up bea|wake her|wake her up|i’ll wake her':
        'You’ve turned towards the cabin. There’s a hand on your collar. “She’s had a long day,” whispers Ros. “She’s been on the *run*.”',
      'put battery in|give me battery|take battery|put battery in radio|throw battery|throw radio in canal|battery':
        'She shows you the battery. It’s warm. She has had her hand round it since *Friday*.',
      'pinky promise|won’t tell|i won’t tell|i didn’t see anything|secret safe|promise|keep secret|i saw nothing|won’t say word|i won’t say word|say nothing':
        '“At 2.20,” whispers Ros, “hostage saw *nothing*.” She holds out the pencil, so that you can sign.',
      'sit with ros|sit down next to ros|sit on beam|sit beside her|sit next to her':
        'You sit down on the beam. It’s wide enough for three. There’s a dip in it at one end, and another, quite a small one, next to *that*.',
      'chops are fine|chops are lovely|she likes chops|i like chops|she won’t mind chops|we can buy something|go shopping|anything is fine|she doesn’t mind what you cook':
        '“With *what?*” whispers Ros. “It’s two in the morning! I’d want a *pudding!*”',
      'look at gudgeon|is gudgeon asleep|check on gudgeon|listen to gudgeon|pink boat':
        'Two locks down the fairy lights are on. He’s asleep in a chair, on the deck, with his life jacket done up. In his sleep somebody has put a *rug* on him.',
      'untie gudgeon|untie pink boat|sabotage pink boat|sink pink boat|steal pink boat|cut his rope|let his boat go|cut his boat loose|cut boat loose|cut rope':
        'You creep down with a bread knife. He has tied up with four different knots, out of the folder. The last of them is only a *bow*. You leave it.',
      'look at moon|look at stars|look at sky|stars|moon|beautiful night':
        'The moon’s in the lock. It comes up a little higher, with each turn of the *key*.',
      'she’s proud of you|your mum is proud of you|she’s proud|she watches you|she said you look well|she thinks you look well|she loves you':
        '“Did she *say* so?” whispers Ros. She has taken out her notebook. “In those words?”',
      'arrest her now|do your job|you should arrest her|you’re breaking law|this is illegal|you’re helping criminal|that’s against law|meant to arrest her|aren’t you supposed to arrest her|supposed to arrest':
        '“I’m going to,” whispers Ros. “I’ve got it down for *Monday*.”',
      'i wait too|nobody visits me|no one visits me|i’m always in|i’m home on sundays|i stay in too|nobody calls on me|nobody ever visits me|nobody visits|no one ever visits me':
        'Ros looks at you for some time. “What are you doing,” she whispers, “on *Sundays?*”',
    },
    sunday: {
      'ring bell|ring gate bell|ring little bell|knock|call out hello|shout hello ros|hello ros|wave to ros|wave at ros|ding bell|ding little bell|ring it':
        'You can just reach the little brass bell with the boathook. It says *ting*. In the house somebody drops a whole *drawer*.',
      'push bea|push bea off|give bea push|shove bea|carry bea|lift bea|drag bea|help bea off boat|help bea off|shove bea onto bank|shove bea|shove her':
        'You give her a push. It’s like pushing a church. “I’ve the *kettle* on,” says Bea. You have charge of the kettle. It isn’t.',
      'tidy bea|fix her hat|straighten her hat|do her hair|brush her coat|you look fine|you look lovely bea|you look nice|wipe flour off|fix bea’s collar|you look beautiful|look great|you look great|look gorgeous|you look great bea':
        'You put her collar straight. You take a crumb off it. “*There*,” you say. She looks at herself in the teapot for so long that it goes *cold*.',
      'take trolley from her|let go of trolley|put trolley down|leave trolley|go without trolley|go without it|leave money|drop trolley|throw trolley in water|throw money in canal':
        'You get one of her fingers off the handle. When you come to the next, the first one’s back *on*.',
      'hold her hand|take her hand|hold bea hand|come on bea|you can do it|you can do this|be brave|courage bea|deep breath|go on bea|come on|you can do it bea|come on you can do this':
        'You take her hand. It’s the one with the flour. “It’s only a *dinner*,” you say. “That’s what it was the *last* time,” says Bea.',
      'talk to gudgeon|give gudgeon jar|give him jar|give lionel his jar|hand over jar|jar to gudgeon|return jar|hold up jar|here’s your marmalade|your marmalade|here’s your jar':
        'You hold it up. He’s so near that you can see it in his *glasses*, twice. “Is there a spoon?” says Mr Gudgeon. He’s hardly shouting at all.',
      'duck|hide from police|get down|keep down|hide bea|hide trolley|cover trolley|hide':
        'You get down behind the geraniums. So does Bea. So, ten yards back, does a very large man, behind a *garland*.',
      'wave at police|shout to police|tell police|over here|surrender to police|call police':
        'You wave at the forty of them. One waves back. “Mind out, love!” he shouts. “There’s a *getaway* coming!”',
      'i’m hungry|smell gravy|smells good|sniff|smell dinner|what a smell|dinner smells good|smells amazing|smells delicious|smells lovely':
        'It’s beef. It’s beef, and onions; and somebody has opened the window, and is helping it out with a *tea towel*.',
      'i’m scared|nervous|my heart is pounding|i can’t decide|need moment|wait|stop|one moment|slow down|need sec|i need sec|give me sec|hang on':
        'You have a moment. You’ve got about forty of them. It’s the great thing about four miles an *hour*.',
      'read plate|read sign|look at plate|what does it say|touch chain|hold chain|rattle chain':
        'You rub the plate with your sleeve. There’s some more, under the green. *DO NOT*, it says; and then, very small, where somebody has used a nail: *go on, Bea. W.*',
      'laugh|cry|i’m crying|tears|burst into tears|start crying|smile':
        '“Don’t *you* start,” says Bea. She gives you the clean half of her handkerchief.',
    },
  },
};
