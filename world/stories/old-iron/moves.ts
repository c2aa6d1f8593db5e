/*
 * Holds the replies to things a player may type or do that get a remark, not a turn of the plot,
 * in a story about a giant old robot, her new pilot and Rook. It is all constant data: nothing
 * here runs, matches input or keeps state. Replies under `tale` are tied to no one scene, while
 * those under `scenes` are grouped by the scene they suit, from `opening` to `last`. The same
 * phrase may stand in both, with a reply fitted to the moment. The import is type-only, so it is
 * erased when compiled and adds no runtime dependency.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * A key is one property name holding several phrasings parted by `|`, so `'sorry i’m late|i’m
 * late|sorry late|am i late|traffic'` is five phrasings with one reply, and looking up `'i’m
 * late'` directly finds nothing until the key is split. Phrasings are lower case with the curly
 * `’`; a straight quote would end the string. Asterisks in replies mark the stressed word. Replies
 * can lean on each other: under `last`, hugging Rook says she does not say *get off*, which
 * recalls her answer in `tale`, so change both together. Numbers are fixed text: the toffee slip
 * reads 41, then 40, with no counter behind it.
 */
export const oldIronReactions: StoryReactionsToPlayer = {
  tale: {
    'hug magpie|hug robot|pat dashboard|kiss magpie|stroke dashboard|hug machine|love her already|love her|pat panel|stroke panel':
      'You put your arms round the nearest part of MAGPIE. It is a pipe, and a little too hot, and you hold on all the same. “That’s only the *overflow*, dear,” says MAGPIE. “But I shall pass it along.”',
    'hug rook|put arm rook|cuddle rook|pat rook|comfort rook|ruffle hair rook':
      'You hug Rook. There is an elbow, and then a spanner, and then another elbow. “Get *off*,” says Rook. She stands quite still, so that you can find your own way out.',
    'give rook toffee|feed rook|rook food|give rook sandwich|offer rook|rook hungry|share rook':
      'Rook eats it with the paper on. “Saves *time*,” says Rook.',
    'rook go home|rook too young|send rook home|rook stay here|not safe rook|rook school|you’re only fourteen':
      '“I’ve got a *note*,” says Rook, and shows you. It says *Please excuse Rook from swimming*. “It doesn’t say what *else*,” says Rook.',
    'borrow spanner|take spanner|use spanner|give me spanner|hold spanner|need spanner':
      '“You can *hold* it,” says Rook. She goes on holding the other end.',
    'swear|bum|say bum|say swear word|damn|say damn|curse':
      'You say it. Low down, in the direction of the knee, a small door swings open. “Was that a *cough*, dear?” says MAGPIE.',
    'high five magpie|shake magpie hand|hold magpie hand|high five|fist bump magpie|shake hands robot|shake magpie’s hand|hold magpie’s hand':
      'You hold up your palm. A shadow comes over three fields and a duck pond. Then one finger, as thick as a lamp-post, touches your hand, exactly as hard as a moth would.',
    'dance|dance magpie|start dancing|dance robot|teach magpie dance|dance rook':
      'You start it off. “Only from the *knees*, dear,” says MAGPIE. It is very restrained. Four slates come off the church, and every cow in the valley ends up facing the other way.',
    'tell joke|crack joke|joke|make laugh|knock knock':
      '“A horse walks into a bar,” you say. “*How* high?” says MAGPIE. She has the first-aid box open already.',
    'take selfie|selfie|take photo|take picture|photo magpie|selfie robot|take pic|pic':
      'You hold it out as far as your arm goes. There is a slice of you, and one of Rook’s plaits. All the rest is a very large blue lamp, trying to look *natural*.',
    'phone mum|check phone|call someone|use phone|phone home|google it|call army|text mum|radio help':
      'It does not ring. It breathes out, slowly, and its little light goes down. They have all been like that since yesterday. “Let it *sleep*, dear,” says MAGPIE. You put it in your top pocket, the warm one.',
    'read manual|look manual|handbook|instructions|read instructions|find manual':
      'You open the handbook. Page one says *Good morning.* There is a gap after it, of three lines, so that you can say it back.',
    'make tea|have tea|cup of tea|drink tea|pull kettle|put kettle|want tea':
      'You pull KETTLE. Something begins to sing, about the left knee; and then tea comes out of the gun, in a perfectly straight line, at a hundred and eighty miles an hour. “*Saucer*, dear,” says MAGPIE.',
    'wear cardigan|put cardigan|i’m cold|so cold|freezing|borrow cardigan|need jumper|freeze':
      'You do up the cardigan. There is a tape in the collar. Three names have been picked out of it, one after another. Somebody has threaded the needle, and left it in.',
    'have toffee|take toffee|eat toffee|eat sweets|toffee please|have sweet|take sweet':
      'You have a toffee. It is from before the war, and your jaws shut on it like a bank. “*Now*,” says MAGPIE, who has been waiting for this, “about your *shoes*.”',
    'water flowers|water plants|smell flowers|look thrush|feed thrush|feed bird|feed swallow':
      'You take the can up to the left shoulder. The wallflowers get some, and the thrush has the rest, standing in it up to the knees. “He’s *very* particular behind the ears,” says MAGPIE.',
    'sound horn|honk horn|beep horn|beep|honk|blow horn|toot':
      'You pull the cord. Soot comes out of every chimney in Cobb’s Landing. Nothing wakes. But on the church one of the weathercocks turns round, to see who that was.',
    'climb shoulder|sit shoulder|climb magpie|climb robot|climb head|sit on head|stand shoulder':
      'You go up by the rungs, and come out on the right shoulder, where there is a bench. You can see four counties from it. All of them have stopped in the middle of a word.',
    'tickle magpie|tickle robot|poke magpie|poke robot':
      'You find a place behind a pipe. “*Don’t*, dear,” says MAGPIE, rather high; and everything in her that was loose comes down one floor.',
    'i can’t drive|no licence|never driven|failed driving test|can’t drive robot|don’t know how to drive|bad driver|don’t have licence|no driving licence':
      '“Nor could *she*, dear,” says MAGPIE. “We had the steeple back up by the Friday.”',
    'call you maggie|hello maggie|maggie|call her maggie|hi maggie|call you mags|mags':
      'You call her Maggie. All the needles on the board go up, and look round for who that might be, and stay there. “You’re *early*, dear,” says MAGPIE. “But I shan’t make a fuss.”',
    'need toilet|need wee|need pee|need bathroom|need the loo|toilet':
      '“There was one at the *gate*, dear,” says MAGPIE.',
    'i’m scared|i’m frightened|i’m terrified|i’m nervous|this is scary|don’t want die|i’m worried|so scary|terrifying|freaking out|gonna die|we’re going to die':
      '“Here,” says Rook, and puts a nut and bolt into your hand. “Do that up. Then undo it. I’m on four *hundred*.”',
    'my gran died|my dad died|my mum died|i lost someone|my friend died|my brother died|my grandad died|miss my gran|my dog died':
      'MAGPIE does not say anything. But the seat belt, which goes across just there, tightens a little, and stays; as an arm comes out, in a car, when somebody has had to stop.',
    'play game|i spy|play cards|bored|play magpie|play noughts and crosses':
      '“Something beginning with *F*,” says MAGPIE. You try everything from the floor up. It is a *fox*. It is in Gloucestershire. “One does look *out*, dear,” says MAGPIE.',
    'clean lamp|clean windscreen|wash windows|wipe window|polish lamp|clean eyes':
      'You do the big blue lamp with your sleeve, round and round, standing on a rung. It shuts, as one does for a face-cloth. “I can see your *freckles*,” says MAGPIE, when it has opened again.',
    'good robot|good girl|well done magpie|you’re amazing magpie|you’re best|clever robot|love this robot':
      '“One does what one can with the *knees*,” says MAGPIE. Behind a panel something has started to purr. She coughs, and it goes on.',
    'fix arm|mend arm|repair arm|new arm|fix your arm|look at arm|build arm':
      'You look for where the other arm went on. There is a plate over the place, with nine good rivets; and on the plate, in chalk, rather low down, and in forty different hands: *THANK YOU MAGPIE*.',
    'you’re annoying|annoying|bossy|you’re so annoying|you’re rude|shut up magpie|you’re mean':
      '“It was in the *manual*, dear,” says MAGPIE.',
    'like my gran|you’re like my gran|remind me of my gran|you sound like my gran|like my grandmother':
      '“I had it from *her*, dear,” says MAGPIE. She thinks. “Or she had it from me. We were rather close *quarters*.”',
    'salute|salute magpie|stand to attention|at your service|yes ma’am':
      'You salute. All the way down, inside her, small brass things stand up straight, that have not been asked to since the war.',
    'old teapot|you old teapot|old bucket|rust bucket|tin can|you soppy tin can|heap of junk|scrap metal|old kettle|you old banger|big tin can':
      '“*Urn*, dear,” says MAGPIE. “I was made up to urn in the second year. There was a certificate.”',
    'compliment her knees|nice knees|love your knees|lovely knees|great legs magpie|nice legs|like your knees|good knees':
      '“The *right* one’s the original,” says MAGPIE. Low down, on the left, something goes *clonk*. “And that one has such a lot of character, dear. I was just coming to you.”',
    'nice eyes|lovely lamps|pretty eyes|like your lamps|blue eyes|nice eyes both of them|beautiful eyes|love your eyes':
      '“They’re off a *lighthouse*, dear,” says MAGPIE. One of them goes out, and comes on again. You rather think that it was a wink. Eleven miles away a very small boat changes course.',
    'curtsey|curtsey to magpie|bow to magpie|bow|curtsey to big lever|curtsey to lever|take bow|bow deeply':
      'You do it as low as the ceiling allows. All along the wall small brass doors come open, to look. “*Very* nice, dear,” says MAGPIE. “From the hip. One so seldom sees it.”',
    'drive yourself|magpie drive yourself|ask magpie to drive herself|you drive|drive herself|self driving|you can drive|autopilot':
      '“I’ve *tried*, dear,” says MAGPIE. “I went round a gasworks for a fortnight. I can’t see my feet.”',
  },
  scenes: {
    opening: {
      'under seat|look under seat|what’s under seat|check under seat':
        'There is a pair of slippers, side by side, with a name tape in each. They would fit you. “I’ve kept them *aired*,” says MAGPIE.',
      'open drawer|look in drawer|what’s in drawer|open little drawer|look into drawers':
        'It is full of toffees, and on top there’s a slip of paper that says *41*. You take one. When you look again it says *40*.',
      'wipe feet|wipe my feet|clean shoes|wipe shoes|take shoes|take boots|wipe boots':
        'You wipe them. You do the left, and the right, and then, because nothing has been said, the left again. “*Thank* you, dear,” says MAGPIE. “You’d be surprised how many have died with mud on.”',
      'hello magpie|hi robot|hello robot|good morning|nice to meet you|how do you do|hello|omg robot|wow robot|hello big robot':
        '“How do you *do*,” says MAGPIE. It is so long since she has had anybody to say it to that she says it again, an octave lower, for the pleasure of the thing.',
      'wear doily|put doily head|fold doily|take doily|steal doily|throw doily|nice doily|doily on my head':
        'You put the doily on your head. “That’s for the *Sunday*,” says MAGPIE. Rook makes a noise through her nose. The door of the knee opens, about an inch.',
      'change clothes|like my clothes|favourite jacket|it’s fashion|rude|my outfit fine|only clothes|nothing wrong hoodie|nothing wrong clothes|my hoodie|wearing hoodie|like hoodie|what’s wrong with my clothes':
        '“I’m sure that it’s what they’re all *wearing*, dear,” says MAGPIE. A drawer comes open, by itself, with a tie in it.',
      'shut hatch|close hatch|slam door|close door|slam hatch|shut door':
        'You pull the hatch to. It gets away from you, and slams. Rust comes down like snow. “*There* she is,” says MAGPIE, very low, and not to you.',
      'gran dead|grandmother dead|gran died last year|gran passed away|she died|she’s dead|gran is gone':
        'The two blue lamps go down by about half, as they do on a street where somebody is ill. “I *thought* that the gate had been quiet,” says MAGPIE.',
      'not getting in|no way|i’m not going in|wrong person|you’ve wrong person|not pilot|i’m nobody|i refuse|leave me|not getting in that|not going in there|nah|don’t want to get in|not going':
        '“You’re letting the *heat* out, dear,” says MAGPIE. It is quite true. You are on the mat, and it is warm there as far as your knees.',
      'gran never told me|never mentioned you|didn’t know gran|gran lied|my gran was baker|never said anything|never told me about this':
        '“She wouldn’t, dear,” says MAGPIE. “She was supposed to have been at *evening classes*.”',
      'step in|climb in|go inside|enter robot|get inside|climb ladder':
        'You go in with your head down, though there is room for a bus. It smells of oil, and lavender, and, from a drawer somewhere, of *lunch*.',
      'sniff sandwich|smell sandwich|look sandwich|throw sandwich|sandwich disgusting|bin sandwich|unwrap sandwich':
        'You unfold one corner of the paper. Something in there has grown a small *coat*. You fold the corner down again, and find that you have patted it.',
      'look hill|look behind me|look back|check hill|watch hill':
        'You look back over Rook’s head. There’s the hill, and the road, and a dog, barking. You can see him do it. Then you see that you can *only* see it.',
      'laugh rook|tease rook|what did you say rook|locked in knee|rook knee|ha ha rook':
        '“There’s a *stool* in there,” says Rook. “And a poster about vowels.” She has gone redder than the rust. “I know all my vowels.”',
      'sit straight|sit properly|posture|sit up|sit nicely|sit still|feet up|put feet up':
        'You put your shoulders back. Something in the seat goes *click*, and comes up to meet you, just there, where you have had that ache since school.',
      'compliment robot|nice robot|wow big robot|cool robot|awesome robot|beautiful robot|massive|so massive|giant robot|you’re tall|big robot|wow':
        '“I’m in my *gardening* things,” says MAGPIE. All the same, ninety tonnes above you, something pulls in its stomach.',
      'sorry i’m late|i’m late|sorry late|am i late|traffic': '“One allows for *traffic*,” says MAGPIE.',
      'eat sandwich|bite sandwich|taste sandwich|lick sandwich|have bite|try sandwich|eat gran’s sandwich|take bite of sandwich':
        'You have one bite. It has been through a war, and it puts up *some* resistance. “She always cut the crusts off,” says MAGPIE. “So I’m not sure what that is, dear.”',
      'put belt on|put on belt|seat belt|do up belt|strap in|buckle up|fasten belt|belt up':
        'You do up the belt. There are nine worn holes in it, and one new one. The new one fits. “I guessed, dear,” says MAGPIE, “from the *gate*.”',
      'straighten doily|tidy doily|smooth doily|put doily straight|fix doily|lift doily|look under doily|move doily|touch doily':
        'You go to put the doily straight. Under it there’s a red button, with a key beside it, and a skull. You put the doily *back*. “Thank you, dear,” says MAGPIE.',
      'give rook leg up|help rook up|lift rook|boost rook|pull rook in|give rook hand up|help rook climb in|leg up into hatch':
        'You make a step with your hands. She goes up you like a squirrel, and you are left holding a *boot*. It weighs about what she does. “That’s my *thinking* one,” says Rook, and wants it back.',
      'climb hill|go up hill|look at noise|see what is making noise|go look over hill|climb hill to look at noise|run up hill|peek over hill':
        'You go up as far as the gate. There’s a blackbird on it, with his beak wide open. You wait for the song; and then, since it doesn’t come, you go back down, on *tiptoe*.',
      'try every lever|pull everything|pull all levers|press everything|push every button|pull lever|press buttons|pull every lever':
        'You try them, from the left. You get a blind, a wiper, and a bunch of violets. “Those are only the *pleasantries*, dear,” says MAGPIE.',
      'we should go|we should leave|need to go now|go right now|let’s go now|we have to hurry|no time to sit|we’ve got to move':
        '“We *are* going, dear,” says MAGPIE. “This is what it’s like. One finds one’s gloves.”',
      'won’t wipe my feet|don’t wipe my feet|refuse to wipe my feet|don’t wipe them|leave muddy footprints|walk in with muddy shoes|not wiping my feet|don’t wipe them see what she does|muddy boots on seat':
        'You walk straight in. Behind you a small brush comes out of the wall, and goes after you, from print to print, without a *word*.',
      'don’t get to talk about outfits|look who’s talking|look at what you’re wearing|you’re covered in rust|you’re rusty|ninety tonnes talk about outfits|you can’t judge my clothes|says rusty robot':
        '“It’s *vintage*, dear,” says MAGPIE. A sheet of it comes off, and goes into the nettles, just to the left of Rook.',
    },
    please: {
      'look behind cuckoo’s door|behind cuckoo door|look into cuckoo clock|what’s behind cuckoo|open cuckoo’s door':
        'There’s a very small armchair in there, and a very small newspaper. The cuckoo looks at you over the top of it, and shuts the door on your finger.',
      'push button marked don’t|pull lever marked don’t|press don’t|pull don’t|push don’t':
        'For a moment nothing happens. Then, quite a long way off, in the village, every single *toilet* flushes. “It does say, dear,” says MAGPIE.',
      'ask what she’s waiting for|what she is waiting for|tell me straight':
        '“It’s only the one word, dear,” says MAGPIE. “Your grandmother had it by the *Tuesday*.”',
      'what time she last walked|ask when she last walked':
        '“A quarter past eight, dear,” says MAGPIE. “I remember thinking that it was rather early, for *peace*.”',
      'thank you|thanks|thank magpie|thank you magpie|cheers|cheers magpie|ta':
        '“That’s the *other* one, dear,” says MAGPIE. “You’re ever so warm.”',
      'abracadabra|open sesame|password|hocus pocus|say password|passcode':
        'You try it. There is a whirr, and a hatch in the roof lets down an umbrella, with great solemnity. “*No*, dear,” says MAGPIE. “But I’d wondered where that was.”',
      'start now|move it|go go go|come on|giddy up|i order you|obey me|start engine now|hurry|let’s go|start|yell move|shout move|move':
        '“I’ve been shouted at by *generals*, dear,” says MAGPIE. She lets you see. There are four of their hats, on four hooks, and the smallest has pegs in.',
      'pull don’t|press don’t|don’t lever|pull lever don’t|push don’t|don’t button|pull says don’t':
        'You pull the one marked *DON’T*. A card comes out of a slot. It says *WELL, REALLY*, and it is signed.',
      'feed cuckoo|pet cuckoo|stroke cuckoo|give cuckoo|give cuckoo sandwich|give cuckoo crumb|give cuckoo food':
        'You offer the cuckoo a crumb. It takes it. It looks over its shoulder, and leans out as far as the spring goes, and moves its beak, without a sound: a long word, you think, beginning with *P*.',
      'ask rook|rook help|rook fix it|rook start it|help me rook|rook do something|rook ideas|any ideas rook|rook any ideas':
        '“I’ve done the pump,” says Rook. “I’ve done the plugs, and the belts, and the *other* pump. It’s not an engine thing. It’s a—” The knee opens. “It’s a *you* thing,” says Rook, very fast.',
      'turn off and on|restart|reboot|reset|check fuel|check battery|look engine|check engine':
        'You look for the main switch. It is behind a little curtain. It says *ASLEEP* on the one side, and *CROSS* on the other, and it has not been on *ASLEEP* since you came in.',
      'push robot|push magpie|get out push|push from behind|push it':
        'You get down, and put your back against one heel, and heave. Nothing whatever moves. “That’s most *considerate*,” says MAGPIE, from high up, “but you’ll strain yourself, dear, and it still won’t have been what you *said*.”',
      'fasten seat belt|put seatbelt|check mirror|adjust mirror|adjust seat|buckle':
        'You do the belt, and the mirror, and look over your right shoulder. “*Beautifully* brought up,” says MAGPIE, to the cuckoo. “And then, you see, they get to the hard bit.”',
      'don’t know what to say|no idea|i don’t know word|i don’t get it|give me hint|hint|no clue|no clue what she wants|don’t know what she wants':
        '“You said it to the *bus driver*, dear,” says MAGPIE. “On Tuesday. I was a hill at the time. I was so *pleased*.”',
      'offer toffee|give magpie toffee|bribe magpie|give her sandwich|give magpie flower|offer money|bribe':
        'You hold it up to the nearest grille. A little door takes it in, and a hand the size of a teaspoon comes out, and straightens your collar. Nothing else moves. “It’s a lovely *thought*,” says MAGPIE.',
      'wait too|i can wait|wait longer|sit and wait|cross arms|fold arms|wait as well|i’ll wait|wait':
        'You fold your arms, and wait. You are good at it; you once waited for a dentist. After an hour you look up at the blue lamps. They are knitting.',
      'pull all levers|pull every lever|press everything|push all buttons|random lever|press red button':
        'You pull all of them. The wipers go. A bed comes down. A great many small brass doors open, all along the wall, and behind each one there is a hand bell, and a look.',
      'pull both levers|both levers|both levers at once|pull both levers at once|pull two levers|pull both together':
        'You pull the pair of them. Two cuckoos come out, at two little doors, and see each other for the first time in forty years. You look the other way.',
      'read labels|read labels on levers|read lever labels|what do labels say|look at labels|check labels|read what levers say':
        'You go along the row with a finger. *KETTLE. WIPERS. STEADY ON.* Under the last of them somebody has put, in pencil: *It isn’t any of these. G.*',
      'which lever starts it|which one makes it go|which lever makes it go|rook which one makes it go|rook which lever|which one starts her':
        '“*None* of them,” says Rook. “I’ve had them all out. That one’s just a *stick*.”',
      'no time for manners|don’t have time for manners|we don’t have time for manners|there’s no time|haven’t got time|no time for this|got no time magpie':
        '“It’s one *syllable*, dear,” says MAGPIE. “I’ve timed it.” The cuckoo holds up a very small watch.',
      'hello cuckoo|talk cuckoo|ask cuckoo|hello little bird|hi birdie|greet cuckoo|good morning cuckoo|talk to cuckoo':
        'You wish it a good morning. Nobody ever has. It’s so overcome that it does the whole of *noon*.',
      'string to cuckoo|tie string to cuckoo|pull cuckoo|pull cuckoo out|grab cuckoo|push cuckoo back|press cuckoo|cuckoo is ignition|yank cuckoo':
        'You get hold of the cuckoo, and pull. It comes out on yards and yards of spring, with its eyes shut. Then it goes back in, and so, as far as the elbow, do *you*.',
      'may we walk|may we go|could we walk|shall we walk|can we walk now|may we go now|good morning may we walk|shall we stroll':
        '“*May* we,” says MAGPIE. “Oh, that’s very near. I’ve lifted a *heel*.” She has. You can hear the field wait to see whether it’s coming down.',
      'curtsey to lever|curtsey to big lever|bow to lever|curtsey big lever or small one|take my hat off|bow to magpie|curtsey':
        'You do it to both of them, to be safe. “Charming, dear,” says MAGPIE. “That’s all of it but the *mouth*.”',
      'punch cuckoo|hit cuckoo|kill cuckoo|strangle cuckoo|shoot cuckoo|slap cuckoo|throttle cuckoo':
        'You take a swing at it. It goes in, and shuts its door. After a moment a very small card is hung out on the handle. *BACK AT SIX*, it says.',
    },
    ines: {
      'count statues|count machines|how many statues|count them':
        'Forty, and all on the same knee. You do it aloud, and after the first ten Ines is doing it with you. “It’s always *forty*,” says Ines.',
      'give her something to eat|give ines food|give ines toffee|give her biscuit|offer her food|give her toffee|feed ines':
        'You hold out a toffee, on the end of Rook’s spanner. The rifle goes down all by itself, to make room for a hand. “Is there *tea?*” says Sergeant Ines Calloway, with her mouth full.',
      'surrender|raise hands|put hands up|i surrender|we surrender|white flag|hands air|put hands air|arms up|hands up|climb down hands up|hands up slowly|raise my hands|put my hands up|my hands up':
        'You put your hands up. So does Rook. There is a long grinding noise, and a shadow, and MAGPIE has put up hers. It stays there, over the whole ridge, like weather. “Right,” shouts Ines. She had not thought what came next.',
      'salute ines|salute|salute sergeant|at ease|at ease sergeant|stand down|permission':
        'You salute. Her own hand has got halfway up before she sees that it is holding a rifle. She looks from the one to the other. “At *ease*,” says Ines, to somebody.',
      'give ines blanket|give ines coat|give ines tea|give her tea|give her coat|wrap ines|offer tea|give sergeant water|give scarf|give ines scarf|cup tea her|bring ines tea|bring her tea|give her scarf|give her jacket|give her food|offer her sandwich|give ines sandwich|offer sandwich|give her sandwich|bring her blanket|bring her water|bring her blanket and some water|give her water|give her blanket':
        'You hold it up to her, at arm’s length, and wait. Ines takes it with two fingers. The rest of them she goes on aiming with, until the steam has got as far as her face.',
      'hug ines|comfort ines|hug her|hold ines|hug sergeant|put arm ines':
        'You walk up to the rifle, and round it. It takes about as long as it takes to thread a needle. “I’m on *duty*,” says Ines, into your shoulder. You can feel her still counting them.',
      'look hands|bandage hands|treat burns|first aid|help hands|clean hands|burned hands|hands hurt|see hands|hurt hands|kiss hands|look my hands|bandage my hands|clean my hands|burned my hands|see my hands|hurt my hands':
        'You turn her hands over. There are the shapes of handles in them. Rook goes off without a word, and comes back with the good rag, the one that she won’t let the *engine* have.',
      'take rifle|grab rifle|take gun|grab gun|steal gun|disarm her|kick gun':
        'You take hold of the barrel. It comes quite easily. She lets go of it as one lets go of a rail, when the boat has stopped; and then she takes it back, because her hands do not know where to be.',
      'join us|get in|come aboard|ines come|climb in ines|hop in|there’s room|room for you|plenty room|come with us|invite her in|ask her in|let her in|open hatch for her|open hatch and invite her in|open hatch|lower hand so she can climb|lower magpie’s hand so she can climb on|put hand down for her|pick her up':
        '“And leave *them*?” says Ines. Behind her there are forty bent necks. MAGPIE puts down one hand in the barley, flat, like a step. She does not say anything. She only leaves it there.',
      'knock machine|wake machine|shake soldier|wake soldiers|wake them|pull them|knock hatch|shout wake up|bang machine|bang on machine|bang machines|bang hatch|knock on one of statues|knock on statue|knock one of statues':
        'You knock on the nearest one. It rings all the way down. Inside somebody turns over, and says, quite clearly, *five more minutes*. Ines has both hands over her mouth.',
      'step on her|shoot back|shoot ines|squash her|fire back|stamp|crush her|attack her':
        'You look at the lever. It says *RIGHT LEG*. Underneath, in the same round hand, it says *and think how you would feel*.',
      'duck|hide|take cover|get down|hide behind magpie|dodge|bullet proof|duck dashboard|duck behind':
        'You get down behind the dashboard. So does the cuckoo. “It’s only my *shin*, dear,” says MAGPIE. “I’ve had a bus in there.”',
      'introduce myself|tell my name|i’m friend|we’re friends|come in peace|friendly|we want help|we’re friendly|from village|we’re from village|don’t shoot friendly|not enemy|we won’t hurt you|won’t hurt you|not going to hurt you|same side|we’re on the same side|on same side':
        'You shout your name, and Rook’s. You shout that you are from the village. “Which *house*?” shouts Ines; and when you have told her the rifle comes down by about a chimney.',
      'get some sleep|you need sleep|rest ines|sit down ines|you should rest|take break|i’ll stand guard|go lie down|keep watch|i’ll keep watch|must be exhausted|you look tired|you’re tired|exhausted':
        'You say that you’ll watch them for ten minutes. She thinks about it. She shows you where to stand. She comes back twice to show you again; and then she sits down where she is, with her eyes open, like a horse.',
      'cover them|blanket statues|pat statue|touch statue|touch machine|look inside|look windscreen|hug statue|pet statue|pet statues|stroke statue|kiss statue|check breathing|pilots breathing|check if breathing|check pilots|listen breathing':
        'You put your palm on one of the great steel backs. It goes up, and it goes down. It is like the side of a boat with the tide under it. “That’s Pru’s,” says Ines. “She *snores*.”',
      'well done ines|great job ines|good job|you’re brave|so brave|proud of you|did so well|you did so well to stay|did well to stay|so proud of her':
        '“I didn’t *do* anything,” says Ines. She looks along the row. Somebody has wiped all forty windscreens, as high up as an arm will go.',
      'magpie wave|tell magpie wave|wave|wave at ines|say hello ines|magpie say hello':
        'MAGPIE waves. She does it from the elbow, as one does from a carriage, and takes the top off an elm. Ines’s own hand has gone up before she could stop it.',
      'cry|cry with her|i’m crying|start crying':
        'You had not meant to. It is the forty backs. “*Stop* that,” shouts Ines. “That’s— you’ll set me *off!*” She has to aim with one eye.',
      'go home ines|you’ve done enough|done enough|go home|you can go home|your shift is over|i relieve you':
        '“I can’t find the *end* of it,” says Ines. She looks along the row, and back. “There’s generally somebody who comes, and *says*.”',
      'throw her sandwich|throw sandwich to ines|throw sandwich|chuck her sandwich|throw her food|throw her gran’s sandwich|toss her sandwich':
        'You throw it to her, overarm. It goes out across the barley, and round the church, and comes *back*. “I ought to have said, dear,” says MAGPIE.',
      'walk past her|ignore her|go round her|step over her|go past ines|no time walk past|walk past soldier|just keep going':
        'MAGPIE lifts a foot; and then she puts it down again, just where it was. “One doesn’t walk *past* people, dear,” says MAGPIE. “Not when they’ve gone to the trouble of shouting.”',
      'don’t shoot|don’t shoot shin|don’t shoot it’s old|it’s got doily|please don’t shoot|don’t shoot shin it’s old|don’t shoot it’s got doily|don’t shoot us':
        '“I’m *not* shooting!” shouts Ines. “I’m AIMING!” She looks down, to see whether that’s true.',
      'you’re not alone|put it down|you can put it down now|lower gun|put gun down|lower your weapon|drop your gun|put rifle down|put it down you’re not alone':
        'She tries to. It gets as far as her knees. “It’s what’s holding me *up*,” says Ines.',
      'magpie be nice|be nice|be polite magpie|magpie behave|don’t embarrass me|be nice magpie|play nice':
        '“I *am* being nice, dear,” says MAGPIE. “I haven’t said one word about her *collar*.”',
      'stop flirting|magpie stop flirting|stop flirting with army|stop flirting with soldier|are you flirting magpie|magpie is flirting':
        '“Somebody has to, dear,” says MAGPIE. “They’re sent out without *any*.”',
      'my name on side|my name is on it|my name is painted|look my name|my names on side here somewhere|my name’s on her':
        'You lean out, and point. It’s there, on the ankle, under nine others, and the paint is still wet. “So’s *mine!*” shouts Ines. “On that one!” She doesn’t turn round, to look at it.',
      'halt yourself|we’re ninety tonnes|you halt|make me halt|make me|halt yourself we’re ninety tonnes|can’t stop us':
        '“Then you’ve got further to *fall!*” shouts Ines. She’s sorry at once. You can see her look for something soft that you might do it on.',
      'i’m in love|in love with her|she’s amazing|still got her buttons done up|love her buttons|she’s hot|fancy her|i think i love her':
        '“It’s always the *buttons*, dear,” says MAGPIE. “I lost a navigator to a cardigan.”',
      'white hanky|hang hanky|wave hanky|wave doily|hang doily out|doily as white flag|wave white doily|hang doily out of window|white hanky out of window':
        'You hang the doily out of the hatch. She looks at it, through the sights, for a long time. “My nan’s got *that one*,” shouts Ines.',
      'aim higher|aim somewhere else|stop aiming at shin|rude to aim|point that elsewhere|point it away|ask her to aim higher|aim at something else':
        'The rifle goes up: the knee; the hip; the flower bed. A thrush looks out. The rifle comes down again, rather fast, to the *shin*.',
      'salute wrong|salute with wrong hand|wrong salute|salute badly|salute wrong on purpose|salute left hand|sloppy salute':
        'You do it with the left. It’s too much for her. She puts down the rifle, and comes all the way across the field, and moves your *elbow*; and then she goes back, and takes aim again.',
      'borrow rifle|borrow her rifle|prop hatch open|use rifle to prop|borrow rifle to prop hatch open|lend me rifle':
        '“It’s *signed* for!” shouts Ines. She has got both arms round it.',
    },
    hum: {
      'look at its reflection|look at reflection|tower’s reflection|what’s in reflection':
        'It is the same tower, upside down, walking on the soles of its own feet. But down there it is carrying something, in both arms. You look up at the real one. Its arms are *empty*.',
      'times table|shout times table|seven sevens|say times table':
        '“*Fifty!*” yells Rook, with her eyes shut. “*Forty-nine*, dear,” says MAGPIE, so sharply that everybody wakes up.',
      'cover ears|plug ears|block ears|earplugs|cotton ears|fingers ears|wax ears|headphones|put headphones|headphones on|wear headphones':
        'You put your fingers in your ears. It is no good. It is coming up through the *seat*. It goes on past your ears, tucking things in.',
      'slap myself|pinch myself|slap face|hurt myself|punch myself':
        'You slap your own face. It is a good hard one, and a very long way off. “Do me, do me,” says Rook, with her eyes shut.',
      'sing loud|shout loud|sing loudly|make noise|make loud noise|belt song|sing song|belt out song|sing over it|sing|sing anything|play loud music|la la la|la la la la|la|sing something loud':
        'You shout the loudest thing that you know, which is a song about a goat. Rook does the chorus on a pipe. For as long as the goat lasts, your arms are your own.',
      'coffee|drink coffee|strong tea|black coffee|energy drink|espresso|caffeine|need coffee|want coffee|get coffee|make coffee':
        '“There’s *Camp*,” says MAGPIE. It was put up in a bottle before you were born. You drink it. You can hear your own hair.',
      'wake rook|shake rook|slap rook|rook wake up|stay awake rook|keep rook awake|poke rook':
        'You shake Rook by the shoulder. “I’m *up*,” says Rook, “I’m up, I’m *dressed*.” She has one arm in a sleeve of her plait.',
      'open window|fresh air|splash water|cold water|water face|cold air|pour water':
        'You get the window down. The air is cold, and smells of barley. It *helps*; and then, very gently, from the outside, something begins to wind it up again.',
      'raise bunting|help bunting|pull bunting|get bunting|hang bunting|wave flag|wave bunting|hoist bunting|bunting up|bunting':
        'You haul. It comes up hand over hand, flag after flag, from a locker marked *JOY, MISC.* “*Smartly*, dears!” says MAGPIE. She always did love an occasion.',
      'so tired|so sleepy|five minutes|close eyes|lie down|just nap|let me sleep|kneel down|go to sleep|i kneel|five more minutes|just five more minutes|can’t stay awake|yawn|can’t keep eyes open|keep eyes open|eyes closing':
        'You only mean to rest your eyes. At once the seat tips forward, and puts you on your feet. “*After*, dear,” says MAGPIE. “I’ll do you a hot-water bottle. But after.”',
      'hold rook hand|hold hand rook|hold hands|hold on rook|link arms|take rook hand|hold rook|grab rook|hang on rook|cling rook|hold rook’s hand|take rook’s hand':
        'You get hold of Rook’s hand. It is black to the wrist, and gripping. Each time that one of you goes under, the other one squeezes. “That’s *me* twice,” says Rook. “You owe me one.”',
      'shoot tower|attack tower|fight tower|hit tower|punch tower|kill tower|smash tower|shoot it|shoot damn thing|shoot thing|attack it|fight it|blast it':
        '“With *what*, dear?” says MAGPIE. “I’ve the one hand, and it’s steering.” The tower has put its head on one side. It does not seem to know what a fist is. It hums at it.',
      'happy birthday|sing happy birthday|happy birthday mrs cobb|birthday|happy bday|bday mrs cobb':
        'You sing it. There is nothing else that is so hard to kneel to. At *dear Mrs Cobb* the whole white tower sways a little, the wrong way, to somebody else’s *tune*.',
      'stamp feet|jump up down|jump|jumping jacks|run on spot|exercise|do star jumps|move around':
        'You jump up and down. The levers jump as well. Rook does it beside you, with her eyes shut and her boots on the wrong beat; and MAGPIE, to be company, lifts one *heel*.',
      'turn back|go back|run away|retreat|turn around|turn round|let’s turn round|let’s go back':
        'You look for a way round. There are forty machines on the road behind, all fast asleep, with their hands open. It would be like going home along a *dormitory*.',
      'bite tongue|bite my tongue|bite finger|bite my arm|bite lip|bite cheek|bite my tongue to stay awake|bite my hand':
        'You bite, hard. “*Ow*,” you say. It’s the right note, too. It goes in just there, as if the tune had been keeping a place for it.',
      'stomp|stomp magpie|stamp with magpie|make earthquake|stomp ground|stomp big lever':
        'You bring ninety tonnes down on the road. Every door knocker in Cobb’s Landing goes, once. The tower looks at its own foot, and puts it down, as softly as a cat: *like this*, it seems to say.',
      'no sleeping|don’t sleep|nobody sleep|must not sleep|don’t fall asleep|stay awake|stay awake everyone|no sleeping no|nobody fall asleep':
        'You say that nobody’s to sleep. There’s a yawn in the middle of it. Rook catches that; and then, before you can stop her, she has passed it to the *cuckoo*.',
      'it’s pretty|kind of pretty|it’s beautiful|lovely tune|nice song|beautiful song|what lovely tune|catchy tune|good tune|nice music':
        '“Well, it would be, dear,” says MAGPIE. “One doesn’t send people off to sleep with the *drains*.”',
      'tell me off|talk to me magpie|shout at me|keep me awake magpie|scold me|lecture me|tell me off magpie|nag me':
        '“Your *hair*,” says MAGPIE. “That gate. And when did you last write to your aunt?” You sit bolt upright. You had forgotten that you had an aunt.',
      'bread in my ears|stuff bread in my ears|toffee in my ears|bun in my ears|sandwich in my ears|stuff food in ears|cheese in my ears':
        'It keeps nothing out. But for a minute and a half you can smell *raisins*; and nobody has ever knelt down to raisins.',
      'bang levers|bang levers together|bang on pipes|drum on dashboard|bang saucepan|bang pots|hit pipes|clang something':
        'You hit everything that there is. However hard you hit it, it comes out *slow*; and Rook, on the pipes, has begun to sway.',
      'cuckoo scream|pull cuckoo out|make cuckoo scream|let cuckoo scream|wake cuckoo|cuckoo help|pull cuckoo out let it scream':
        'You get the cuckoo out, and hold it up to the hatch. It fills its chest, and opens its beak, and does a quarter past four, *very* softly, and puts its head under its wing.',
      'count backwards|count backwards from 100|count backwards in swear words|count sheep|count to ten|count to hundred|say alphabet backwards|count in swear words':
        'You start at a hundred. By ninety-four there’s a gate in it somewhere, and something is going over the gate. “Not *sheep*, dear!” says MAGPIE.',
      'hold up mirror|put mirror in front|show it mirror|put reflection in front of it|show it its reflection|mirror|shaving mirror|use mirror':
        'Rook unhooks the shaving mirror, and you hold it up. The tower bends down. It hums two notes at the glass, and waits, with its head on one side, for the glass to say something *back*.',
      'magpie tell story|tell me story|tell story to keep awake|recite something|recite poem|say poem loudly|tell ghost story':
        '“There was once a *tram*,” says MAGPIE. It’s a dreadful story. Nobody in it shuts a single door behind them. You are still awake, all three of you, out of sheer *vexation*.',
    },
    lullaby: {
      'hug ines|hold ines hand|comfort ines|take ines hand|hold her hand|put arm ines|hold ines’s hand|take ines’s hand|hold ines':
        'You take Ines’s hand. She does not notice. She has begun to rock, from one foot to the other, with her weight back; and after a little, so have you.',
      'i have baby|i have kids|my baby|my son|my daughter|my baby had colic|i have child|had colic':
        '“Then you *know*,” says Ines. “Four in the morning. That bit of carpet.” You do. You both look at your feet, and they have been doing it since the trumpet.',
      'touch tower|stroke tower|pat tower|hug tower|put hand tower|touch it|pat it|hug it':
        'You lean out, and put your palm on the white of it. It is cold, and so smooth that there is nothing to hold. It stops humming, for one note, as you do when a child turns out to be *awake*.',
      'give tower toffee|give tower blanket|give tower toy|offer toffee|give it toffee|give it blanket|give it doily|give it flower|offer sandwich|give it sandwich|give tower sandwich|offer it sandwich|show doily|hold doily|hold up doily':
        'You hold it out of the window. It is looked at, from very high up, for a long time. Then it is put back into your hand, and your fingers are folded over it, one by one, by something that has done a great many *mittens*.',
      'it’s mother|it’s mum|she’s mother|it’s parent|she’s mum|singing to children|it’s lullaby|putting them to bed|it’s a baby song|mum|trying to get us to sleep|thinks we’re babies|it thinks we’re its children|it wants us to sleep':
        '“Oh, my *dear*,” says MAGPIE. She is not speaking to you. Behind the dashboard all nine of the little drawers have come open, just by a crack.',
      'poor thing|so lonely|it’s lonely|so sad|poor tower|aww|that’s sad|poor baby|i feel bad for it':
        'Rook has put down her spanner. It is the first time that you have seen both of her hands. “I was going to *hit* it,” says Rook.',
      'tell it shh|be quiet|shut up tower|stop humming|tell it stop|quiet|stop singing|shut up':
        'You tell it to hush. It is delighted. It hums the same two notes, and puts one long white finger to where its lips would be, and nods. You are *getting* it.',
      'walk up down|rock baby|walk ines|rock|sway|pace|walk like her|rock magpie|rock magpie from one foot to other|from foot to foot|show me walk|teach me walk|ines show me walk':
        'You do the walk: six steps, and round, with something heavy against your shoulder that isn’t there. MAGPIE does it after you. She treads on a barn. Over the barley the tower has turned its head to watch how you manage the *corner*.',
      'listen trumpet|put ear trumpet|listen again|turn up trumpet|listen|listen closer|listen carefully':
        'You put your ear right down to the brass. Up; and down; and up. There is a catch in it, always at the same place, as there is in a stair that you learn to step over in the dark.',
      'photo son|show photo|ines photo|show tower photo|show picture|picture of dan|photo dan':
        'Ines has one, inside her cap. He is in a bath, with a beard of foam. She looks at it, and then, not very high, and not for very long, she holds it *up*.',
      'magpie say something|magpie talk|talk to it magpie|magpie help|magpie sing|ask magpie':
        '“I only speak *English*, dear,” says MAGPIE, “and a little *Artillery*.” But she has turned both of her lamps down, as one does on a landing.',
      'i’m crying|cry|tear up|start crying|i cry|tears|not crying|i’m not crying':
        'You find a handkerchief in your pocket that you did not put there. It has a *G* on it. “It’s the *bass*, dear,” says MAGPIE. “It goes straight to the knees.”',
      'wave tower|wave|smile at tower|bow|wave it|curtsy|blow kiss':
        'You wave. It looks at its own arm. It lifts it, a street at a time, and holds it there, and has no idea what to do with the *end*.',
      'wrap tower|wrap it bunting|bunting tower|give it bunting|put bunting on it|dress tower':
        'Rook throws, and you tie. It looks down at itself. It says HAPPY 90TH across the middle. Very slowly, like somebody with a new frock, it turns a little from side to *side*.',
      'show photo gran|photo gran|photo of gran|show it gran|show tower gran|show picture gran':
        'You hold up the photograph from the visor, with her boots on the levers. The tower looks at her for a long time, and then at you, and then at her. “*Yes*,” says MAGPIE. “It’s the ears.”',
      'step toward it|step toward it slowly|walk towards it|go closer|move closer|approach tower|get closer|step closer|tiptoe closer':
        'You take her forward by one step, heel first, as one crosses a bedroom. Something creaks. It’s the *bridge*. The tower puts up a hand, and holds its breath, just as anybody would.',
      'switch everything off|turn everything off|turn off engine|turn off lights|make it quiet so it can hear|switch off lamps|switch everything off so it can hear|turn boiler down':
        'You turn them off, one after another: the wipers, the kettle, the left knee. It’s only then that you can hear it *breathe in*, before the first note, like anybody who has done this since tea.',
      'there there|shh shh|it’s ok tower|it’s alright|calm down tower|hush little baby|it’s alright big one|shh there there':
        '“There, there,” you say. It’s only what one says. The tower puts its head on one side. It has said that to so *many* people. You can see it wonder what they do next.',
      'nobody shoot|don’t shoot it|don’t shoot|hold your fire|put gun down ines|don’t hurt it|nobody shoot it|don’t shoot nobody shoot it':
        'Ines looks down. She has still got hold of the rifle. She has been patting it, quite gently, on the *back*.',
      'you’re not alone|not alone any more|say into trumpet|talk into trumpet|tell it it’s not alone|you’re not alone any more i say in trumpet|speak into trumpet':
        'You say so, down the trumpet. It comes out at the far end as a kind of *moo*. In the next field forty cows look up. The tower looks at them; and it moves over a little, to make room.',
      'hum happy birthday|happy birthday to tower|sing happy birthday to it|hum happy birthday at it|happy birthday tower':
        'You get as far as *dear*, and stop, since nobody knows its name. It waits. It waits as one does for the whole of the last week before one is *seven*.',
      'play trumpet|play trumpet badly|blow trumpet|toot trumpet|play ear trumpet|play trumpet really badly|blast trumpet':
        'It’s an *ear* trumpet; but you blow it. Every lamp in the place comes on. “That, dear,” says MAGPIE, when she is able to, “was the inside of my head.”',
      'open hatch|open window|lean out|shout out of hatch|my real voice|open hatch so it hears my real voice|put my head out|stick my head out':
        'You get the hatch open, and put your head out. Without the glass in between there’s hardly a tune at all. It’s only *breath*, a mile high, and a little hoarse.',
      'yawn at it|yawn|yawn at tower|yawns are catching|fake yawn|yawn loudly|big yawn':
        'You yawn at it. It’s one of your best. The tower stops. It hasn’t a mouth; but all up the front of it, for about a hundred yards, something goes *wide*.',
      'rock it to sleep|put tower to sleep|tuck tower in|tell it to go to bed|you go to sleep tower|tell tower it can sleep|it needs sleep|let it rest':
        '“It *won’t*,” says Ines. “Not while anybody’s up. You could tell me that till you were blue.” She’s looking at its feet. They are both still going.',
    },
    last: {
      'hug magpie|hold magpie|put arms magpie|kiss magpie':
        'You lay your cheek on the dashboard. It is warm, and it ticks. You can hear all the way down, past the kettle and the knees, to where something is going very steadily, and has been since your grandmother was *your* age. “There, now,” says MAGPIE.',
      'i’ll stay with you|i’ll go with you|come with you|i’m staying|won’t leave you|not leaving you|i won’t leave|together|i’m coming with you|coming with you|i’m coming|go with you':
        '“I know that you would, dear,” says MAGPIE. The buckle of your belt has come undone, by itself, and very quietly. You do it up. It comes undone.',
      'hug rook|comfort rook|hold rook|hold rook hand|it’s ok rook|don’t cry rook|put arm rook|hold rook’s hand':
        'You put your arms round Rook. She does not say *get off*. She has a bolt in her fist, three-quarter-inch, and has been looking everywhere for the place where it goes.',
      'take its hand|hold tower hand|touch tower|hold its hand|touch its hand|take tower hand|touch it|hold big hand|hold white hand|hold big white hand|hold tower’s hand|take tower’s hand':
        'You put your hand into the white one. You would fit in the crease of it. It shuts, slowly, a good way short of you, as one shuts one’s hand round something with *wings*.',
      'i’m sorry|sorry tower|sorry for loss|sorry about children|so sorry|sorry you lost them|say sorry|tell it sorry|sorry about your children|i’m so sorry about your children':
        'You say it out of the window, as people do, because there is nothing else that size. The humming stops. All over the valley you can hear the barley. Then it begins again, a little lower, with a place left in it for you.',
      'not your children|those aren’t children|they’re machines|wrong children|tell it truth':
        'You say it as gently as you can. It bends down to the nearest machine, and feels along the shoulder, and the neck. It has known that for some time, you think. It tucks the barley in round it all the same.',
      'tuck machines|help tuck|help it|tuck them|help tower|tuck them in|tarpaulin':
        'You climb down, and pull a tarpaulin up over one steel knee. From the other side, very high up, two white fingers take hold of the other corner. You do the whole of the first row like that, and not a word.',
      'thank you magpie|thanks magpie|thank you for everything|thank magpie|thank you':
        '“You wiped your *feet*,” says MAGPIE. “They don’t, always.” A wiper goes over one blue lamp, and then, though it is not raining, goes over it again.',
      'love you magpie|i love you|we love you magpie|love you|we love you|love you maggie|love maggie|i love you maggie|love you old bucket|love you old girl':
        'Every needle on the board goes up, and stays there. “*Well*,” says MAGPIE. It comes out as steam. “That’s the tenth time,” she says. “One never gets up any *speed* at it.”',
      'there must be another way|another way|other way|think of something|we find another way|find another way|don’t do it|can’t let you|won’t let you|can’t let you do that|don’t sacrifice yourself|send me instead|take me instead|i’ll go instead|let me do it|won’t let you die|don’t want you to die|don’t want to lose you|don’t blow yourself up|please don’t blow up':
        '“I’ve *been* thinking, dear,” says MAGPIE. “I’ve had forty years, and a hill.” The drawer by your knee slides in, and slides out again, a little further than before.',
      'ines help|ask ines|ines say something|ines sing|ines talk to it|ines':
        'Ines has got down into the barley. She is standing in front of the tower with her arms hanging, as one stands at the school gate with another mother. “You’ll be worn *out*,” says Ines.',
      'cry|i’m crying|start crying|this is so sad|tears|i can’t do this|can’t choose|i can’t':
        'Nobody tells you to stop. The doily has slipped off, and Rook picks it up, and gives it to you, and you blow your nose on it; and the ceiling, for once, has nothing to say.',
      'read letter|look letter|open letter|who letter from|letter':
        'You unfold it. *Dear Maggie*, it says. *They say that you can’t read, so I shall come and do it for you on Sundays.* It is worn through at the folds. She did not, you think, need to have it *read*.',
      'sit down|sit in seat|sit quietly|wait|stay quiet|need second|need sec|need minute|give me minute':
        'You sit down on the nine cushions. Somebody has been in this seat before you, at just this moment, nine times over; and each time, you can tell, it was the left armrest that they held on to.',
      'hug tower|hug it|give it hug|hug finger|cuddle it':
        'You put your arms round the end of one white finger. It is like holding on to a mast. A long way up, the whole of the rest of it bends over, to see who that *is*.',
      'give tower doily|give doily|give it doily|show it doily|doily tower':
        'You put the doily on the tip of one white finger. It is turned round, and round again. There’s no top to it, and no bottom. It seems to be the first thing that it has met for a very long time that was only made to be *nice*.',
      'plant seeds|plant seed|sow seeds|put seeds in ground|plant flowers':
        'You push one seed into the ground with your thumb. The tower watches. Then it puts one of its own fingers in beside it, as far as the first joint, and *waits*.',
      'give it sandwich|give tower sandwich|offer it sandwich|feed tower|give it gran’s sandwich|hand it sandwich|offer tower sandwich':
        'You hold it up, on both hands. One white finger comes down, and touches the paper, and goes back. The tower is looking all round the valley, to see whom it *belongs* to.',
      'get rook off|get rook and ines off|get everyone off|evacuate|rook get out|rook go|rook leave|get rook out|get rook to safety':
        'You get Rook as far as the ladder, and watch her down it. Then you turn round. There’s a second ladder, on the other side, and it has Rook on it, coming *up*.',
      'not walking into anything|you’re not walking into it|not blowing up|you’re not dying|not going anywhere|you’re not going|you’re not blowing up|you’re not walking into anything':
        '“I’d put it in the *diary*, dear,” says MAGPIE; but all the needles on the board have dropped, like people who had been hoping that somebody would say so.',
      'i’m your tenth|tenth pilot|i’m number ten|magpie i’m your tenth|i’m pilot ten|keep me too|you have to keep me too':
        '“I *know*, dear,” says MAGPIE. “I’ve only been saying *nine* so that you shouldn’t feel hurried.”',
      'we’re awake|we like them awake|tell it we’re awake|they’re meant to be awake|let them wake up|tell it ours are awake|tell tower we’re awake and that’s fine|they should be awake':
        'You tell it so, as plainly as you can, with both arms. It looks at the sun, which is nearly down; and at Rook, who is nowhere near it. It hums two notes. Any child would know what they mean. They mean *teeth*.',
      'sit magpie|sit down magpie|magpie sit|stay there magpie|no magpie sit|stay magpie|you sit down':
        '“I *would*, dear,” says MAGPIE. “I’ve wanted to since the hip. It’s only that nobody has ever been by, afterwards, who could get me *up*.”',
      'let rook fix it|rook fix it|rook can fix it|rook fix tower|rook mend it|let rook fix it she’s furious enough':
        'Rook goes all the way round its foot. She comes back, and sits down on her toolbox. “It’s not *broken*,” says Rook. “I don’t know what you do if it’s not broken.”',
      'doily on its foot|put doily on foot|doily under its foot|slide doily under it|put doily on its foot|lay doily down|put doily down for it':
        'You lay the doily down, in front of one enormous toe. There’s a long wait. Then the foot comes up; and slowly, and with great care, the tower *wipes* it.',
      'ask their names|ask it their names|names of its children|tell me their names|ask it their names all forty thousand|ask tower its children’s names|let it say names':
        'It begins. It’s one note for each. The first star is out before you understand that it isn’t going to leave anybody *out*. Rook sits down on the step. Nobody coughs.',
      'tell tower about gran|tell it about my gran|tell it about my family|tell it story|tell it about us|tell tower our story':
        'You tell it about the washing-up. It can’t have understood a word. But it has stopped tucking in; and it has put its chin, if that’s a chin, down on the *church*.',
    },
  },
};
