/*
 * Holds the canned replies for one story as plain data: groups of things a player might type, each
 * paired with the prose that answers them. Nothing runs here and no state is kept; the type-only
 * import is erased on compilation and serves just to check the object's shape. Replies that suit
 * the whole journey sit under `tale`, while those under `scenes` lean on where the boat is at that
 * moment, so the same words can be answered differently: “sing” brings an alto in the first group
 * and a lower echo in the tunnel. Moving an entry between groups therefore means checking that its
 * props, people and light still fit.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Each key is one string holding several phrasings split by `|`, so `'sing|sing song|hum'` would
 * be three ways to one reply, and a stray space or missing bar changes a phrasing. Phrasings are
 * lower case, mostly without articles, and use the curly ’, which also keeps apostrophes from
 * ending the single-quoted literals. TypeScript compares whole keys only, so it stays silent when
 * two keys share one phrasing. Asterisks come in pairs around stressed words. Figures must agree
 * across replies: the pursuer gains two feet a minute, so sixty yards is 180 feet, or ninety
 * minutes, the “hour and a half” in `jar`.
 */
export const fourMilesReactions: StoryReactionsToPlayer = {
  tale: {
    'hug bea|cuddle bea|arm round bea|comfort bea|hold bea|squeeze bea|hug old lady|hug driver':
      'You put your arms round Bea Thackray. They don’t quite meet. She goes on steering, and stirs something behind your *back*.',
    'hug ros|arm round ros|comfort ros|hug constable|hug police|cuddle ros|hug policewoman':
      'You put your arms round the constable. “That’s assault,” says Ros. She looks at her watch. “I’ll give you until *ten past*,” she says.',
    'make tea|put kettle on|cup of tea|pour tea|brew tea|tea for everybody|have cuppa|fill kettle|boil kettle|make coffee|cuppa|cuppa anyone|anyone for tea|who wants tea':
      'You warm the pot. You hadn’t known that anybody was watching. “*There*,” says Bea, to nobody in particular. “I said so, from the queue.”',
    'steer|take tiller|let me steer|can i steer|grab tiller|take wheel|steer boat|go at steering|have go at steering|let me drive boat|have go at driving boat|my turn to steer':
      'You take the tiller, and push. Nothing happens. You push it back. Then the first one *happens*. “You’ve got to steer for where you were, love,” says Bea.',
    'i’m scared|scared|i’m frightened|terrified|i’m nervous|this is scary|i’m shaking':
      'Bea gives you a potato, and something to peel it with. By the time you’ve finished you are a quarter of a mile from where you were frightened.',
    'my dad died|my mum died|my gran died|i lost someone|my friend died|lost my dad|lost my mum|my grandad died|passed away|my dog died|miss my mum|miss my dad|nan died|grandad passed|my grandad passed|my gran passed|my nan passed':
      'Bea turns the engine down, till one can hear the water. “What did they have for their *tea?*” she says. You tell her. You haven’t thought of it for years. She puts some on.',
    'haven’t called my mum|should call my mum|haven’t seen my mum|don’t talk to my mum|don’t speak to my dad|haven’t spoken to my dad|i should visit my mum|should ring my mum|ring my mum|call my mum|text my mum|haven’t rung my mum|haven’t rung my own mum|not rung my mum in ages':
      'There’s no signal. There is a telephone box, on the bank, in the middle of a field. The boat slows down. “I’ve got change,” says Bea. She’s holding it out, and looking the other *way*.',
    'i’m lonely|feel alone|no friends|live alone|on my own|all alone|nobody misses me|no one would miss me|nobody knows i’m gone':
      '“You’ve a robber and a police,” says Bea. “There’s people with only the *one*.”',
    'i hate my job|hate working at bank|bank is closing|quit my job|resign|never going back|i’m unemployed|boring job|nineteen years at bank|i got sacked|got fired|been made redundant':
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
    'i love you both|just talk to each other|talk to your daughter|talk to your mum|you two should talk|apologise to each other|why don’t you two talk|you two just talk|two just talk|talk to each other|talk to her bea|say something to her':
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
    'wave like queen|wave at people|royal wave|wave at walkers|wave to everyone|wave at fisherman|wave at strangers':
      'You do it from the wrist. A man who’s fishing gets to his feet, takes off his hat, and stays like that until you have gone by. It costs him two *bites*.',
    'arrest me any time|arrest me instead|i should be arrested|arrest me any time you like':
      '“What *for?*” says Ros. She has the pencil ready. You think as hard as you can. In nineteen years you have once kept a *biro*.',
    'put up sail|make sail|hoist sail|tablecloth sail|raise sail|stick sail up|use sheet as sail|rig sail':
      'The tablecloth goes up on the boathook, and fills. It’s a checked one. For the length of a field you’re a picnic, running before the wind.',
    'hostage reports|hostage wishes to state|note that hostage|for record|let record show|write in your book|officer please note':
      '“*Slower*,” says Ros. “You’re getting ahead of the boat.”',
    'don’t write this down|don’t write that down|off record|stop writing|put notebook away|put pencil down|leave that out|strike that from record':
      '“I’ve written *nothing*,” says Ros. You look, and so she has. She has put the time next to it.',
    'demand ransom|ransom|ransom note|write ransom note|how much am i worth|what am i worth|ask bank for ransom':
      'Bea has a look at you, and puts down eleven pounds. Then she sees you rinse a cup. She crosses that out, and makes it *guineas*.',
    'stockholm syndrome|stockholm|i’ve got stockholm syndrome|falling for my kidnapper|i like my kidnapper':
      '“Is that where you’d like to go?” says Bea. “It’ll be all *locks*.”',
    'siren|put siren on|where are sirens|blue lights|helicopter|call helicopter|police car|blow whistle':
      '“There’s a whistle,” says Ros, and blows it. A spaniel comes. It’s twenty minutes before it will believe that it isn’t *wanted*.',
    'wear mask|balaclava|tights on my head|disguise myself|put on disguise|wear disguise|mask|tea cosy on my head':
      'You pull a tea cosy down over your face. “There’s a hole for the spout, love,” says Bea. She turns it round, so that you can see.',
    'work on monday|what about monday|i’ve got work monday|monday morning|back to work monday|have to work monday|job on monday':
      '“We don’t go as far as *Monday*,” says Bea.',
    'help cook|peel potatoes|help with dinner|teach me to cook|learn to cook|peel carrots|chop onions|cook with bea':
      'You peel. It comes off in one piece, all the way round. Bea holds it up to the light. “You’ve been *wasted* on coins,” says Bea.',
    'i could live here|live on boat|want to stay|stay forever|can i stay on boat|never want to leave|i love it here on boat|i like living on boat':
      '“There’s the hook by the door,” says Bea. “It’s only got a *colander* on it.” A little later you see that it hasn’t.',
  },
  scenes: {
    opening: {
      'did it to see your daughter|did it for your daughter|did it to see ros|did it for ros':
        '“I never said that,” says Bea. She has gone red as far as the rain hat. “Who’s been *talking?*” says Bea.',
      'look in cabin|go into cabin|explore cabin|search cabin|look around boat':
        'There’s a stove, a bunk, and a row of cups. Everything has been made to fold up. Only the table’s always out. It’s laid for *two*.',
      'take off kettle|take kettle off|lift kettle|move kettle':
        'You take it off. It stops singing; and now you can hear the police. They’ve got a *squeak* in the left boot.',
      'what ros writing|read notebook|look at notebook|read what she writes|look at what she is writing|look at writing':
        'You lean out, and read it upside down. *5.34: hostage looks well. 5.35: hostage leaning OUT.*',
      'open cupboard|look in cupboard|search cupboard':
        'There’s a cake in it. Behind that there’s another cake, with a card: *In case somebody comes.* It’s a new cake. It isn’t a new *card*.',
      'bea are you all right|are you all right bea|are you ok bea|are you all right':
        '“I’ve a kettle on, and a hostage,” says Bea, “and our Ros on the *bank*. I’ve not had a Friday like it.”',
      'read her page|read constable’s page|read her notebook|read notebook|look at notebook|lean over and read':
        '*Nothing*, it says, with the time. And then, in a good deal smaller writing: *She has had her hair done.*',
      'put money back|take money back|return money|put money back in bank|take it back to bank|give money back to bank|return money to bank':
        '“I’ve only just got it *out*,” says Bea.',
      'turn off kettle|take kettle off|see to kettle|pour water|get kettle|kettle|lift kettle|take kettle off stove':
        'You take it off the ring. Everybody breathes out. It’s clear that until then the situation might have gone *either* way.',
      'get off|step off|jump off|leave boat|step onto bank|get off boat|escape|jump to bank|run away|hop off|make break for it':
        'You step off. You stand on the bank, free. The boat goes by. It goes on going by. “You’ve forgotten your *biscuit*,” says Bea; and you walk along next to it, and get it, and you’re on again.',
      'put my hands in air|i surrender|put my hands up|we give up|surrender|don’t shoot|raise my hands':
        'You put your hands up. “While you’re there, love,” says Bea, “could you reach me down that *jug?*”',
      'hello ros|hello constable|good evening officer|hi officer|hello officer|wave at ros|wave to police|wave at constable':
        '“At 5.33,” says Ros, “hostage *waved*.” She lets go of the pencil, for a moment, with two fingers.',
      'help police|arrest her|arrest this woman|i’ve been kidnapped|save me|rescue me|help me officer|she kidnapped me|get me out of here|help me|somebody help me|somebody help|held hostage|being held hostage':
        '“I’m rescuing you *now*,” says Ros. “It may take a while. Have you got a cushion?”',
      'pull over|stop boat|stop engine|hit brakes|brake|turn off engine|where are brakes|put brakes on':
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
      'constable tea|take constable tea|give ros tea|bring police cup of tea|pass ros cup|milk and sugar|one sugar or two|tea for constable|fancy cuppa constable':
        'You hold out a cup to her, across the eighteen inches. “I’m in hot *pursuit*,” says Ros. She leans over, though, as she walks, and blows on it.',
      'steer into bank|ram bank|crash boat|run aground|hit bank|crash into bank|beach boat|drive boat into side':
        'You aim for the bank. It takes a minute and a half. Ros has time to find the page, and write down *collision*. Then you miss.',
      'it’s my job|that’s my job|part of my job|force of habit|old habit|just doing my job':
        '“It *was*, love,” says Bea. She has a look at you, and cuts the next slice thicker.',
      'polite robber|lovely manners|good manners|politest robbery ever|polite bank robber|very polite of you':
        '“You’d a little card up,” says Bea. “*Please wait here*. I thought, well, *they’ve* been civil.”',
      'best day at work|best day ever|best day i’ve had|most fun at work|better than work|i’m having fun|time of my life|loving this':
        '“What was the next best?” says Bea. You have to go back as far as a fire drill. It had rained.',
      'came willingly|went willingly|my own free will|i volunteered|of my own accord|not kidnapped i volunteered|write down i came willingly|write i came willingly|put down that i came willingly':
        '“How do you spell *willingly?*” says Ros. “I’ve been thirty years in the force, and nobody has ever needed it.”',
      'ask for loan|get loan|take out loan|apply for loan|borrow money|overdraft|could have had loan':
        '“There’s a place on the form for what it’s *for*,” says Bea. “It’s ever such a small place.”',
      'put trolley on bank|hand trolley to constable|let police decide|give police trolley|give ros trolley|trolley on grass|throw trolley ashore':
        'You lift it across, and set it down on the grass. By the time Ros has looked up whose grass it is, you’re all past it. Bea has hooked it in again with the boathook.',
      'tie string to constable|tie rope to ros|tie constable|lasso constable|trip constable|tie up police|tie ankle|string round her ankle':
        'You get a loop round her boot. Ros walks on. After a hundred yards it’s quite clear who is towing *whom*. The boat has never gone so straight.',
      'hostage requested biscuit|requested biscuit|request biscuit|hostage would like biscuit|ask for biscuit|demand biscuit':
        '“*Granted*,” says Ros, writing. Then she has to cross it out again. They aren’t her biscuits.',
      'forgot coins|left coins|what about coins|you missed coins|didn’t take coins|you forgot coins|amateur|forgot pennies':
        '“They’re heavy, love,” says Bea. “And I’d *flour* in the bottom.”',
      'hold notebook|hold her notebook|hold constable’s notebook|let me hold notebook|take notebook|borrow notebook':
        'Ros lets you hold the book, and keeps hold of the pencil. You go along like that for a while, the one by land and the other by water, with a sentence between you.',
      'read notebook|read out notebook|let me see notebook|look at notebook|check what she wrote|peek at notebook':
        '*5.34*, it says. *Suspect has cut her hair.* It’s underlined. *5.35: it suits her.* That has been crossed out, but only *once*.',
      'negotiate|let’s negotiate|list of demands|make demands|what are your demands|talk her down|hostage negotiation':
        '“I’d like her to stand up *straight*,” says Bea. On the bank somebody does.',
      'offer bun to ros|throw bun to constable|lend constable coat|give ros vest|throw ros vest|offer constable vest|here’s vest for her':
        'It goes across on the boathook, very white, with the arms out. “I’m not putting that on in front of the *public*,” says Ros. She has got it under her arm, though.',
    },
    pink: {
      'count how long we have|how long we have|work out when|do the sum|calculate':
        'Half a mile, at two feet a minute. You do it twice, and check it with a biscuit. He’ll be here on Sunday, in time for *dinner*.',
      'throw him trolley|throw trolley|give him trolley|give him money|throw money':
        'You’ve got hold of one end of the trolley. Bea has the other. “Not with the *bow* on!” says Bea. It’s half a mile, in any case, and you throw like a *bank*.',
      'follow that boat|shout at duck|tell duck follow|duck follow boat':
        'The duck looks at the pink boat, and it looks at you. It has the air of a cab driver who’s just going *off*.',
      'put money back|take money back|return money|put money back in bank|take it back to bank|give money back to bank|return money to bank':
        '“I’ve only just got it *out*,” says Bea.',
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
      'open boxes|open safe deposit boxes|unlock box|open box forty-one|break open boxes|force boxes open':
        'The boxes are still in the bank, with their little doors open. Only what was in them has come along. It’s in the trolley somewhere, underneath the doily.',
      'hide trolley|trolley under bed|hide money|hide loot|stash money|hide trolley under bunk|put trolley in cabin':
        'You push it in under the bunk. The bow sticks out. You push in the bow; and at the far end the handle comes out, and rings a cup.',
      'get out and push|jump out and push|push boat|swim behind and push|tow boat|pull boat with rope':
        'You stand in it up to your waist, and push. It goes wonderfully. Then it has gone, and you’re a person in a canal. Bea holds out the boathook.',
      'robbed most dangerous man|you robbed gangster|stole from gangster|robbed wrong man|do you know who you robbed|robbed gudgeon|dangerous man in county':
        '“*Him?*” says Bea. She puts up her hand against the sun, and has a good look. “He wants a *scarf* on.”',
      'time for lunch|got time for lunch|plenty of time|no rush|take our time|time for nap|two feet minute|not exactly fast':
        'You have soup, and then cheese, and then another go at the cheese. When you look round he has gained a *cricket pitch*.',
      'company closed|closed in 1961|company doesn’t exist|company is gone|company shut years ago|nobody will answer letter|never get reply|no company any more':
        '“Then they’ll have nothing else to *do*,” says Ros. She’s expecting it by return.',
      'give it back to him|give him his things back|return it to gudgeon|give gudgeon his box|give back his stuff|just give it back':
        '“Which *bit?*” says Bea. She has got the trolley open. There are forty-four people’s worth in there, and not one of them has labelled it.',
      'walk in water|wade|only knee deep|you could wade|it’s shallow|get in water ros|water isn’t deep|paddle across ros':
        '“It’s *their* water,” says Ros. “All the way down.”',
      'not scared|i’m not scared|not afraid of him|he doesn’t scare me|not frightened|don’t scare me|not worried|not scared just bit peckish|tell them i’m not scared just bit peckish':
        '“*Good*,” says Bea. “It’s tripe.”',
      'bit peckish|i’m peckish|i’m hungry|i’m starving|i could eat|any food going|got snacks':
        'Bea has been waiting for that. There’s a plate in your hand before you have got to the end of the word.',
      'more ducks|get ducks to block him|lure ducks|bread in front of gudgeon|duck army|ducks in his way|swans attack':
        'You lay a trail of crusts. Half an hour on he’s in the middle of forty ducks, standing up very straight, like a man at somebody else’s wedding.',
      'hens afloat|boat called hens afloat|hen party boat|hen party|hen do|where are hens|laugh at boat name|gangster on hen party':
        'You laugh until you have to hold on to the chimney. Half a mile off a large man looks up at the letters over his head, and moves a garland across the *HENS*.',
      'spain is nice|i like spain|spain sounds nice|holiday in spain|could do with spain|let’s go to spain|been to spain':
        '“It’s lovely,” says Ros. “We get the postcards. They’re all in the same *handwriting*.”',
      'paddle with frying pan|paddle|row|row boat|use pan as oar|paddle with hands|row with spade':
        'You lean over the side, and paddle with the frying pan. It’s hard to say what that does for the speed. It does wonders for the *pan*.',
      'rope round propeller|tangle his propeller|jam his propeller|trail rope behind us|let go of rope behind us|foul his propeller|drop rope in water':
        'You let out forty feet of rope. It drifts back towards him, inch by inch; and then it stops, and comes along. You’ve tied up the other end. You’re *good* at that.',
      'arrest duck|duck is speeding|overtaken by duck|ticket for duck|book duck|give duck ticket|race duck|duck beat us':
        '“I’ve got the number off its ring,” says Ros. “It’ll be hearing from us.”',
      'let him catch up|wait for gudgeon|slow down for him|let gudgeon catch us|let him catch up and ask|wait for him to catch up':
        '“He’d want his *tea*,” says Bea. She looks back along the water at the size of him. “I’d have to send out.”',
      'bad maths|rub out sum|cross out sum|tear up slip|maths is wrong|rub out his name|rub out name on slip|change sum':
        'You rub it out. You look round. He’s still there. It’s the great weakness of *arithmetic*.',
      'pink is his colour|pink suits him|pink suits you|nice boat gudgeon|love your boat|lovely colour|looks good in pink':
        'You shout it through a funnel. Half a mile away a large man looks down at himself, and then, since nobody can see, at his *reflection*.',
      'turn boat sideways|boat sideways|boat across canal|park across canal|wedge boat across canal|block whole canal with boat|turn our boat sideways and block whole canal':
        'You push the tiller right over. The *Directly* thinks about it. By the time that she has begun to turn there’s a bend; and it’s the one that she’d have taken anyhow.',
    },
    jar: {
      'look over the edge|look down|look over side|see how high':
        'You look down, on the side without the rail. There’s a river, and a very small cow. Your feet have gone quite *light*.',
      'read label|label say|say on jar|look at label|read jar':
        '*LIONEL*, it says. *Eat this. Mum. 1994.* She has underlined the *eat*. She must have known him.',
      'give him jar|hand him jar|give jar back|give it to gudgeon':
        'You hold it out to him, over the stern. He holds out both his arms. There are sixty yards in between. “*Stay* there!” shouts Mr Gudgeon. At two feet a minute, that’s an hour and a half.',
      'give ros jar|pass jar to ros|ros take it back|walk it back to him|ros walk it back|send jar back':
        'Ros takes it, in both hands. She gets nine steps towards him. “I’m in *pursuit*,” she says, quite wretched. “I can’t be seen to go backwards.” It comes back to you over the rail, a good deal warmer.',
      'put money back|take money back|return money|put money back in bank|take it back to bank|give money back to bank|return money to bank':
        '“I’ve only just got it *out*,” says Bea.',
      'smell marmalade|smell jar|sniff jar|look at jar|hold jar|sniff it|i sniff it|smell it':
        'You smell it. It’s oranges, and a kitchen with the wireless on, and somebody who’s going to call you in a *minute*.',
      'eat more|eat another slice|have more marmalade|finish jar|eat rest|lick spoon|take another bite|eat marmalade from jar|finish it|one more slice|another slice|one more slice won’t hurt|i have another slice':
        'You’ve got the spoon as far as the jar. Five hundred yards behind you a grown man puts his hands over his *eyes*.',
      'don’t look down|hold on|hold on tight|close my eyes|i’m afraid of heights|scared of heights|crawl|hold on to roof|feel sick':
        'You sit down in the middle, and hold on to a geranium. “It’s only a *river*,” says Bea, “with the gap left in.”',
      'swap with ros|hold ros’s hand|take rail|get on side with rail|hold rail|reach for rail|walk with ros':
        'Ros puts out an arm on your side, without looking. She keeps it there, like a gate, the whole way *over*.',
      'tell him his mum loved him|she loved you|your mum loved you|she wanted you to eat it|she said eat it|just eat it|she wrote eat this|it says eat this|follow instructions|can’t you follow instructions|can’t you read|it says eat this can’t you follow instructions|read label':
        '“I can *read!*” shouts Mr Gudgeon. He blows his nose. It’s answered by a *train*.',
      'make him toast|send him toast|toast for gudgeon|give gudgeon toast|save him slice|slice for gudgeon|send toast on plank|spread toast for him|spread him slice':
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
      'slow down|steer slower|let him catch up|wait for gudgeon|slow down for him|slow boat|let gudgeon catch up':
        'You ease off. Behind you the pink boat eases off as well. “Not on an *aqueduct!*” shouts Mr Gudgeon. “It’s page *nine!*”',
      'didn’t know|i didn’t know|we didn’t know|had no idea|didn’t know it was yours|we didn’t realise|so sorry gudgeon didn’t know|sorry didn’t know|so sorry i didn’t know|sorry i had no idea|so sorry gudgeon|ever so sorry gudgeon|so sorry mr gudgeon':
        '“You had the other *key!*” shouts Mr Gudgeon. It comes across the valley quite slowly, and sits down beside you.',
      'how could you|how could you spread that|how could you eat his marmalade|bea that was his mum’s|his mother’s marmalade bea':
        '“It was behind a glass *eye*,” says Bea. “I thought, that’ll want using up.”',
      'there’s half left|over half left|plenty left|most of it is left|still some left|lots left':
        '“Is it the *top* half?” shouts Mr Gudgeon. There’s a pause. “She put the big bits in *last!*”',
      'come have toast with us|join us for breakfast|invite lionel to breakfast|come have some lionel|toast with us lionel|come have toast lionel|have toast with lionel gudgeon|have some toast lionel gudgeon':
        '“I’m *threatening* you!” shouts Mr Gudgeon. You go over an arch, and another arch. “Is it *brown* bread?” shouts Mr Gudgeon.',
      'robbed dead mother|stole from dead woman|robbed dead man’s mother|robbed man’s dead mother|stole his mum’s marmalade|stole dead woman’s marmalade|robbed dead woman':
        'Bea gets out a pot of her own damson, and looks from the one to the other. “I could put that in with a *note*,” she says. She can’t think of the note.',
      'give jar to ros|hand jar to constable|jar as evidence|hand it to ros as evidence|evidence|give police jar|bag it as evidence':
        '“I’d have to put it in a bag,” says Ros, “and write on it that it’s *mine*.” She has put both hands behind her back.',
      'hug you|give him hug|hug gudgeon|hug lionel|he needs hug|needs cuddle|i’ll hug you big lump|hug you at next mooring':
        'You hold out your arms to him, over a quarter of a mile of water. Mr Gudgeon looks round, to see who’s behind him. There’s only *Ottersby*.',
      'cried over marmalade|cried over jam|you cried over jam|crying over jam|grown man crying over marmalade|crying about jam':
        '“It’s *marmalade!*” shouts Mr Gudgeon. He has had that ready for thirty years, and nobody ever asked.',
      'delicious|it’s delicious|lovely marmalade|best marmalade ever|tastes amazing|compliments to your mum|your mum made good marmalade':
        '“I *know!*” shouts Mr Gudgeon. There’s a long stretch of rail. “I mean, I *expect!*”',
      'wave toast at him|show him toast|eat toast at him|taunt him with toast|eat it slowly in front of him|toast in his face':
        'You lift your toast, and see his whole face go up with it. You lower it, and down he goes. You put the toast behind your back. You aren’t that sort of *hostage*.',
      'give him spoon|throw him spoon|throw spoon|spoon for gudgeon|send him spoon|bring spoon lionel':
        'You throw him a spoon. It’s the throw of your life. He catches it against his chest, and looks at it, and breathes on it, and puts it away in his *inside* pocket.',
      'scrape marmalade off toast|scrape it off|scrape toast into jar|scrape it back into jar|scrape marmalade off my toast back in|put marmalade back in jar|scrape it back':
        'You scrape it off, and get it back in. There are crumbs in it now. “*Butter!*” shouts Mr Gudgeon. He has wonderful eyes. “She never had *butter* in it!”',
      'hold up jar so he can see|show him jar|show gudgeon jar|hold up jar to show him it’s safe|jar is safe|show him it’s safe|hold up jar so he can see it’s safe':
        'You hold it up, with both hands, against the sun. It goes quite gold. For the length of an arch nobody *threatens* anybody.',
    },
    tunnel: {
      'you were ashamed|you’re ashamed|you are embarrassed':
        '“I’d my face in the oven for ten minutes,” says Bea. “I told the cat that it was the *heat*.”',
      'look at her face|look at bea|see her face':
        'It’s too dark for faces. You look at where it ought to be. It sniffs.',
      'count steps|count the bricks|count footsteps':
        'You count them out loud. At four hundred and sixty-eight Bea says, “That’s how many *Sundays*.” You both do the next few without a number.',
      'owe letter|owe my brother letter|letter to my brother|haven’t written to my brother|tell her about my brother':
        '“What’s he *like?*” says Bea. You tell her. It takes about a quarter of a mile. “Put that,” says Bea.',
      'cry|i’m crying|tears|wipe my eyes|sniff|tear up':
        'You do it quietly. It runs into your ears. That’s the trouble with crying on your *back*.',
      'bring pie|bake pie|make another pie|bake new pie|we could bake pie|let’s make pie|cook pie|take her pie':
        '“A *pie?*” says Bea, in the dark. “After nine years? I’d be *ashamed*.”',
      'she doesn’t care about pie|ros doesn’t mind|she doesn’t mind|she forgives you|she’ll forgive you|it’s not too late|never too late|better late than never|she’ll be happy to see you':
        '“That’s what it says on the *cards*,” says Bea. “I’ve looked. There isn’t one for *nine*.”',
      'i do that too|i’m same|i’ve done that|know that feeling|i know feeling|i never called back|i owe someone call|never replied to friend|forgot to reply|do same thing|i do same|i do same thing|me too|haven’t rung my mum|haven’t rung my own mum|not rung my mum in ages|haven’t called my mum|haven’t phoned my mum since':
        '“What did it get up to?” says Bea. You work it out. It’s a hamper by now, at the *least*. “Do it while it’s still a *hamper*,” says Bea.',
      'sing|sing in tunnel|echo|shout echo|shout hello|hello echo|whistle|make echo':
        'You sing a bit of something. The tunnel has it for a while, and gives it back *lower*. Somewhere up on the hill a pair of boots has stopped, to listen.',
      'stop walking|stop|rest|take break|i’m tired|legs hurt|my legs are tired|feet hurt|my legs|legs are killing me|legs ache':
        'You stop. The boat goes on by itself, more and more quietly, until it’s only a place where you are both *lying*. “Go on, love,” says Bea. “It won’t get any *nearer*.”',
      'walk faster|push harder|hurry|run|faster|speed up|run on ceiling':
        'You go at a run, upside down, in your socks. There’s a wave. “She’ll not have put the *potatoes* on,” gasps Bea.',
      'you robbed bank for her|that’s sweet|that’s lovely|that’s saddest thing|that’s so sad|you’re good mum|you’re good mother|you silly woman|oh bea|aww':
        '“I got a receipt,” says Bea. “In case she wants to *change* it.”',
      'tell her i’ll come with you|i’ll come with you|i’ll knock|i’ll ring bell|i’ll go first|i’ll hold your hand at door|we’ll go together|come with you to door|stand next to you at door':
        '“Would you?” says Bea. “You could hold the trolley. And I’d stand a bit behind it.” She’s working out how far. It’s about to the *road*.',
      'turn back|go back|let’s go back|we should turn round|don’t go|turn around|let’s turn around|turn round':
        '“There’s no room to turn,” says Bea. “That’s why I came *this* way.”',
      'is somebody there|what was that noise|what’s that noise|hear something|ghost|bats|something in dark|listen':
        'You listen. A long way behind you in the dark a large man is walking on the ceiling, and saying the *alphabet*, to keep his spirits up.',
      'not roof|it’s not roof|that wasn’t roof|wipe my face|wipe drip|something dripped on me|wipe my face it’s not roof':
        '“It’s a very old tunnel,” says Bea. There’s another drip. “It *gets* to you,” says Bea.',
      'give hanky|my hanky|give her hanky|handkerchief|give tissue|offer tissue|dry her eyes|pass her hanky':
        'You feel for her hand, and put the hanky in it. There’s a blast like a trumpet. A long way off, at the other end, a *cow* answers.',
      'with nothing|turned up with nothing|turn up with nothing|had you with nothing|she’d have had you with nothing|nothing at all|come with no present|just turned up with nothing daft woman':
        '“What, in *both* hands?” says Bea. Left, right. She’s trying it, in the dark, to see where they would go.',
      'instead of buying pie|buy pie|shop pie|could have bought pie|robbed bank instead of buying pie|get pie from shop|pie from bakery':
        '“A *bought* one?” says Bea. The boat stops. You have to lie there until she’s over it.',
      'never about pie|not about pie|wasn’t about pie|forget pie|never really about pie|nobody cares about pie':
        '“It was about a pound and a *half*,” says Bea. Left, right. “I know, love,” says Bea.',
      'robbed bank because of pie|bank because of burnt pie|all this over pie|all because of pie|bank over pie|whole bank for pie':
        '“You didn’t see it,” says Bea. “The *cat* moved out.”',
      'left right|we’ll get you there|get you there|nearly there|keep going|not far now|left right left right':
        '“You’ll get me there,” says Bea. “It’s getting me *in*. I’m like a piano.”',
      'looked round twice|she looked back|she looked round|looked back at you twice|she looked back at you|did you see her look back':
        '“*Twice?*” says Bea. Left, right. “The once would be for the boat,” says Bea. The boat has begun to go a bit faster.',
      'daft woman|you daft woman|silly old woman|you daft thing|daft old bat|you silly sausage':
        'You get one arm in under the rain hat. It isn’t easy, lying down. She goes on walking with the outside leg, and for some time you both go slightly to the *left*.',
      'write on ceiling|write hi on ceiling|scratch names|scratch our names|write in soot|carve my name|graffiti|names in soot':
        'You do it with your heel, in the soot. There’s some there already, cut in deep. You read it with your toes. *KEEP LEFT*, it says. *W.T.*',
      'needs boots|she needs boots|buy her boots|new boots|boots would do|get her boots|constable needs boots':
        '“*Boots*,” says Bea. She has stopped dead. “It was *boots*. And I’ve gone and got a bank.”',
      'walk backwards|walk slower|go slower|slow down|drag my feet|get there slower|no hurry|slow us down':
        'You drag your heels. So, you notice, has she, for some time. It’s a mile and a half, and you could make it last until *Tuesday*.',
      'bread and jam|that’s pudding|make pudding|bread pudding|jam pudding|trolley is pudding|jam roly poly':
        '“You’d want *eggs*,” says Bea. In the dark you can hear that she’s counting them.',
      'take off hat|hold her hat|lift her hat|mind your hat|mind your head|bump my head|hit my head':
        'There’s a low bit. You hear the rain hat meet it, and go on meeting it for three yards. “That’s my wash and set,” says Bea.',
      'tell her about my flat|i eat soup alone|soup for one|nobody waits for me|no one waits for me|nobody expects me|i’ve nobody to visit':
        '“Who’s got your *spare key?*” says Bea. You say that it’s in a drawer. She doesn’t answer. But a hand comes over in the dark, and stays there, open, until you have *promised*.',
    },
    locks: {
      'read letters on key|letters on key|read key|written on key|look at key':
        '*W.T.*, it says on the handle, and under that, by somebody who’d only just learned how: *AND ROS*.',
      'look in her tent|look in tent|search tent|inside tent':
        'There’s a blanket, a torch and a cup. It’s one of Bea’s cups. It has been washed, and dried, and not given *back*.',
      'look in notebook|read notebook|read what she wrote|look at notebook':
        '*2.15 a.m.*, it says. There’s nothing after that. She has gone over the full stop until it came out on the other *side*.',
      'turn on radio|use radio|call police|switch on radio|take radio':
        'You turn the knob, and nothing comes. Ros pats her pocket, where the battery is, and puts one finger to her *lips*.',
      'wind for bit|take key|let me wind|wind for her|help her wind|wind paddle':
        'She gives it to you. It weighs as much as a child, and it’s warm at the one end. “*Quarter* turns,” whispers Ros. “She wakes up for a half.”',
      'haven’t called my mum|should call my mum|haven’t seen my mum|don’t talk to my mum|don’t speak to my dad|i should visit my mum|haven’t spoken to my dad|i should ring my mum':
        '“Is she *in?*” whispers Ros. She has got hold of your sleeve. “They’re mostly *in*,” whispers Ros.',
      'give ros coat|cup of tea for ros|make ros tea|bring ros tea|give her blanket|bring her tea|give her my jumper|blanket for ros|soup for ros|make you cuppa|cuppa|make her cuppa|make you tea':
        'You bring her tea. She drinks it standing in the wet grass. “She puts the milk in *first*,” whispers Ros. It’s the first thing that she has said all day without a time on it.',
      'wake bea|wake her mum|get bea|shout for bea|call bea|wake your mother|wake up bea|wake her|wake her up|i’ll wake her':
        'You’ve turned towards the cabin. There’s a hand on your collar. “She’s had a long day,” whispers Ros. “She’s been on the *run*.”',
      'put battery in|give me battery|take battery|put battery in radio|throw battery|throw radio in canal|battery':
        'She shows you the battery. It’s warm. She has had her hand round it since *Friday*.',
      'pinky promise|won’t tell|i won’t tell|i didn’t see anything|secret safe|promise|keep secret|i saw nothing|won’t say word|i won’t say word|say nothing|2 16 saw nothing|at 2 i saw nothing':
        '“At 2.20,” whispers Ros, “hostage saw *nothing*.” She holds out the pencil, so that you can sign.',
      'sit with ros|sit down next to ros|sit on beam|sit beside her|sit next to her':
        'You sit down on the beam. It’s wide enough for three. There’s a dip in it at one end, and another, quite a small one, next to *that*.',
      'chops are fine|chops are lovely|she likes chops|i like chops|she won’t mind chops|we can buy something|go shopping|anything is fine|she doesn’t mind what you cook':
        '“With *what?*” whispers Ros. “It’s two in the morning! I’d want a *pudding!*”',
      'look at gudgeon|is gudgeon asleep|check on gudgeon|listen to gudgeon|pink boat':
        'Two locks down the fairy lights are on. He’s asleep in a chair, on the deck, with his life jacket done up. In his sleep somebody has put a *rug* on him.',
      'untie gudgeon|untie pink boat|sabotage pink boat|sink pink boat|steal pink boat|cut his rope|let his boat go|cut his boat loose|cut boat loose|cut rope':
        'You creep down with a bread knife. He has tied up with four different knots, out of the folder. The last of them is only a *bow*. You leave it.',
      'look at moon|starry sky|look at sky|moon|beautiful night':
        'The moon’s in the lock. It comes up a little higher, with each turn of the *key*.',
      'she’s proud of you|your mum is proud of you|she’s proud|she said you look well|she thinks you look well|she loves you':
        '“Did she *say* so?” whispers Ros. She has taken out her notebook. “In those words?”',
      'arrest her now|do your job|you should arrest her|you’re breaking law|this is illegal|you’re helping criminal|that’s against law|meant to arrest her|aren’t you supposed to arrest her|supposed to arrest':
        '“I’m going to,” whispers Ros. “I’ve got it down for *Monday*.”',
      'i wait on sundays too|nobody visits me|no one visits me|i’m always in|i’m home on sundays|i stay in too|nobody calls on me|nobody ever visits me|nobody visits|no one ever visits me':
        'Ros looks at you for some time. “What are you doing,” she whispers, “on *Sundays?*”',
      'dry socks|bring her socks|give her socks|lend her socks|warm socks|give her my socks|clean socks|socks for ros':
        'They’re green, with a cable up the side, and they fit. “Where did you get *those?*” whispers Ros. You got them out of a bunk. There’s a whole bunk full, and they’re all her size.',
      'make cocoa|bring cocoa|hot chocolate|warm milk|pass cocoa|cocoa|pass it over very quietly':
        'You make it without once touching the cup with the spoon. She drinks it without a swallow. It must be the quietest cocoa that was ever had in the middle of a *manhunt*.',
      'soft thing|you soft thing|you’re soft|big softie|you old softie|heart of gold|you’re sweet really':
        '“That’s the *socks*,” whispers Ros. “I’m quite hard in boots.”',
      'as bad as each other|you two are bad as each other|just like your mum|like mother like daughter|you’re both stubborn|pair of idiots|both as daft':
        '“She’s *worse*,” whispers Ros, with a good deal of pride. “I only get it on Sundays.”',
      'not here either|i was not here either|wasn’t here either|neither was i|me neither|i’m not here|we’re not here':
        '“Then we haven’t met,” whispers Ros. She shakes hands with you, to make *sure* of it.',
      'trying to reach you|trying to see you|been coming to you whole time|wants to see you|trying to get to you whole time|been trying to see you':
        '“What, at *four miles an hour?*” whispers Ros. She works it out, on her fingers. It comes to nine years, with the locks.',
      'thought she had to bring something|had to bring something|wanted to bring something|couldn’t come empty-handed|ashamed of pie|she burnt pie|because of burnt pie|needed present':
        '“I’ve a *drawer* for what people bring,” whispers Ros. “It’s where I keep the string.” She has another look at the key. “I’ve never had a thing to put in with it.”',
      'feet killing you|feet must be killing you|poor feet|sore feet|rub her feet|feet must hurt|soak your feet':
        'She lets them down into the lock, socks and all. There’s a small *tss*. “That’s the left,” whispers Ros.',
      'nice socks|like your socks|lovely socks|cute socks|hole in your sock|love socks|your sock has hole':
        '“They’re *plain clothes*,” whispers Ros. She puts the one with the hole in it behind the other.',
      'thinks it’s luck|she thinks it’s luck|mum thinks it’s luck|calls it luck|believes it’s luck|thinks its luck|bea thinks it’s luck|whisper bea thinks it’s luck|tell her bea thinks it’s luck':
        '“What does she say?” whispers Ros. “Does she say it every *time?*” You do it for her, sixteen times, with the little nod. She has shut her eyes.',
      'you sleep i’ll wind|lie down ros|my turn you rest|swap you sleep|ros sleep i’ll wind|let ros sleep':
        'She lies down along the beam. You wind. In a minute she’s breathing like a child; and then, without waking up, “*slower*,” whispers Ros.',
      'grease key|oil key|put grease on key|grease lock|oil gate|bacon fat on key|stop squeak|grease from frying pan':
        'You do it with bacon fat. Now it turns without a sound, and smells of *breakfast*. On the boat somebody says, in her sleep, “Two *eggs?*”',
      'worst police officer|worst constable|terrible police officer|worst policewoman ever|worst copper|you’re terrible at this|bad at your job':
        '“I’ve been getting it wrong since *Friday*,” whispers Ros, “and not one of them has noticed. You’ve got to be very good for that.”',
      'close lock behind us|close gate behind us|shut lock|close gates|shut lock behind us|lock him out|leave it shut for him':
        'You shut it. You’ve gone ten yards when there are feet behind you, in socks. “It’s ever so stiff for *one*,” whispers Ros; and she goes back and opens it for him, too.',
      'better alibi|write alibi|write you alibi|cover for you|be your alibi|give me notebook':
        'You write it for her: *2.15 a.m. Constable asleep.* She reads it through. Then she takes back the pencil, and puts in *deeply*.',
      'bringing you bank|robbed bank for you|whole bank for you|brought you bank|bank is present for you|bank is your present':
        '“A *bank?*” whispers Ros. She sits down on the beam again. “I’d have been happy with a *chutney*,” whispers Ros.',
      'hug ros|hug her|put arm round her|give her hug|big hug|cuddle her':
        'She stands quite still for it, with the iron key held out to one side, so as not to get you *oily*. It’s some time before you notice that she has put it down.',
      'what if someone sees|someone’s coming|i hear someone|hide|duck|keep watch|be lookout':
        'You both get down behind the gate. It’s a hedgehog. It looks at the constable, and at her socks, and goes round by the *road*.',
    },
    sunday: {
      'step on grass|stand on grass|arms out|hold out both arms|hold my arms out':
        'It gives a little, as grass does that somebody has cut on purpose. Bea looks at your hands, back and front. There’s nothing in them at all; and there you *are*, and nobody’s sent you home.',
      'make statement|go to police launch|want to make statement|i’m hostage statement':
        '“Name?” says the sergeant. All forty of them feel for a pen. You’ve got one. It has a *chain* on it.',
      'ring bell|ring gate bell|ring little bell|knock|call out hello|shout hello ros|hello ros|wave to ros|wave at ros|ding bell|ding little bell|ring it':
        'You can just reach the little brass bell with the boathook. It says *ting*. In the house somebody drops a whole *drawer*.',
      'push bea|push bea off|give bea push|shove bea|carry bea|lift bea|drag bea|help bea off boat|help bea off|shove bea onto bank|shove bea|shove her':
        'You give her a push. It’s like pushing a church. “I’ve the *kettle* on,” says Bea. You have charge of the kettle. It isn’t.',
      'tidy bea|fix her hat|straighten her hat|do her hair|brush her coat|you look fine|you look lovely bea|you look nice|wipe flour off|fix bea’s collar|you look beautiful|look great|you look great|look gorgeous|you look great bea':
        'You put her collar straight. You take a crumb off it. “*There*,” you say. She looks at herself in the teapot for so long that it goes *cold*.',
      'let go of trolley|put trolley down|leave trolley|go without trolley|go without it|leave money|drop trolley|throw trolley in water|throw money in canal|pull her hands off trolley|take her hands off trolley':
        'You get one of her fingers off the handle. When you come to the next, the first one’s back *on*.',
      'hold her hand|take her hand|hold bea hand|come on bea|you can do it|you can do this|be brave|courage bea|deep breath|go on bea|come on|you can do it bea|come on you can do this':
        'You take her hand. It’s the one with the flour. “It’s only a *dinner*,” you say. “That’s what it was the *last* time,” says Bea.',
      'talk to gudgeon|give gudgeon jar|give him jar|give lionel his jar|hand over jar|jar to gudgeon|return jar|hold up jar|here’s your marmalade|your marmalade|here’s your jar':
        'You hold it up. He’s so near that you can see it in his *glasses*, twice. “Is there a spoon?” says Mr Gudgeon. He’s hardly shouting at all.',
      'duck|hide from police|get down|keep down|hide bea|hide trolley|cover trolley|hide':
        'You get down behind the geraniums. So does Bea. So, ten yards back, does a very large man, behind a *garland*.',
      'wave at police|shout to police|tell police|over here|surrender to police':
        'You wave at the forty of them. One waves back. “Mind out, love!” he shouts. “There’s a *getaway* coming!”',
      'i’m hungry|smell gravy|smells good|sniff|smell dinner|what a smell|dinner smells good|smells amazing|smells delicious|smells lovely':
        'It’s beef. It’s beef, and onions; and somebody has opened the window, and is helping it out with a *tea towel*.',
      'i’m scared|nervous|my heart is pounding|i can’t decide|need moment|wait|stop|one moment|slow down|need sec|i need sec|give me sec|hang on':
        'You have a moment. You’ve got about forty of them. It’s the great thing about four miles an *hour*.',
      'read plate|read sign|look at plate|what does plate say|touch chain|hold chain|rattle chain':
        'You rub the plate with your sleeve. There’s some more, under the green. *DO NOT*, it says; and then, very small, where somebody has used a nail: *go on, Bea. W.*',
      'laugh|cry|i’m crying|tears|burst into tears|start crying|smile':
        '“Don’t *you* start,” says Bea. She gives you the clean half of her handkerchief.',
      'take her arm|walk her up garden|walk up garden|walk her to door|lead her up path|arm in arm|escort her|take bea to door':
        'You get her as far as the rail. One shoe is already over the side, above her daughter’s grass. Then it remembers something that it has left on the *stove*.',
      'carry trolley to house|wheel trolley up path|bring trolley to door|deliver trolley|carry trolley up garden|present to ros|give ros present|deliver present':
        'You lift it by the one end. Bea lifts the other, and puts it down again. “It wants a bigger *bow*,” says Bea.',
      'throw lionel rope|throw gudgeon rope|tell lionel he’s invited|lionel is invited|you’re invited lionel|he’s invited|invite gudgeon to dinner|invite lionel':
        '“Me?” shouts Mr Gudgeon. “To a *Sunday* one?” He feels in all his pockets. He has a knuckleduster, a cheque book and a comb. You can see him wonder which of them one *brings*.',
      'moor boat|tie up boat|tie boat|tie us up|dock boat|park boat|tie us to tree|tie boat to apple tree|jump onto lawn':
        'You jump for it, and get a rope round the apple tree. It’s a lovely knot. The other end comes along the grass after a while. Bea has undone it, and is looking at the *sky*.',
      'four chairs|there are four chairs|two more chairs|another two chairs|laid for four|chair for you|chairs for everybody|she brought chairs':
        '“She’ll be having *people*,” says Bea.',
      'she means you lionel|one is for you lionel|chair for lionel|chair is yours gudgeon|that chair is for you|chairs she means you lionel':
        'Mr Gudgeon looks at the chair. Somebody has tied a cushion on it. He takes off his life jacket; and then, since there are still ten yards of water, he puts it on *again*.',
      'not next week|now not next week|today not next week|no more next weeks|not next week now|never next week':
        '“I’m very good at *next* week,” says Bea. “I’ve never done a this.”',
      'dinner getting cold|getting cold|gravy’s getting cold|food’s going cold|don’t let it get cold|dinner will be cold':
        '“She’ll have put a plate *over* it,” says Bea. Her chin comes up. “She got that from me.”',
      'bring marmalade|lionel bring marmalade|bring jar to dinner|marmalade for dinner|lionel bring something|bring jar':
        '“*You’ve* got it!” shouts Mr Gudgeon. He holds up both hands, to show you that there’s nothing in them. On this canal one doesn’t do that lightly.',
      'family lunch|tell police to wait|police have to wait|it’s family dinner|tell them it’s lunch|police can wait|family lunch they’ll have to wait':
        'You shout it across the basin. Forty officers look at their watches. One of them, at the back, gets out a *flask*.',
      'get off boat|get off boat bea|step off|go ashore|just step off|off you go|get in there|get in there woman':
        'Bea looks down at the gap. It’s eighteen inches, as it has been since Friday. “It’s *widened*,” says Bea.',
      'i’m guest|i’m not hostage i’m guest|not hostage guest|i’m visitor|tell police i’m guest|just guest|we’re guests':
        'Ros gets her notebook out of the apron. She crosses out *hostage*, and thinks, and writes down something else. Then she goes in, and turns up the *oven*.',
      'throw money at diver|chuck money at diver|give diver something to do|money to diver|throw diver money|chuck diver note':
        'You throw him one note. He goes in after it, with a torch, on a line. Six minutes later he comes up, and hands it in.',
      'lionel carry chairs|ask lionel to carry chairs|gudgeon carry chairs|lionel help with table|lionel carry something|make gudgeon carry':
        '“I’ve people for that!” shouts Mr Gudgeon. He looks round for them. Then he rolls up one *sleeve*.',
      'trolley as gangplank|gangplank|use trolley as bridge|lay plank|put plank down|make bridge|lay trolley across':
        'You lay the trolley across. It’s four hundred thousand pounds, and just the right length. Bea tries it with her foot. “You can’t walk on somebody’s *present*,” says Bea.',
      'brought nothing|we brought nothing|nothing on purpose|came with nothing|we’ve got nothing for you|tell ros we brought nothing|nothing in our hands':
        'You hold up your hands, both sides, and Ros looks at them with great interest. Then she looks at her mother’s. There’s still a *trolley* in those.',
      'wave at bea|sing to bea|count to three|one two three go|ready steady go|three two one':
        '“One,” you say. “Two.” Bea shuts her eyes. “Go back to *one*,” says Bea. “I wasn’t listening.”',
      'smell roast to bea|she cooked for you|she’s cooked for you|she made dinner for you|cooked all morning|she’s gone to so much trouble|look at trouble she’s gone to':
        '“She’s used the *big* tin,” says Bea. One can hear it from here, when it’s set down. “That’s never for one.”',
    },
  },
};
