/*
 * Holds the replies to things a player may type during one story, as plain data with no logic of
 * its own. Each entry pairs a key, made of alternative phrasings joined by "|", with a single
 * piece of prose that answers them all. The entries sit at two levels: one table under tale that
 * is tied to no scene, and one table for each named scene under scenes. The same phrase may stand
 * at both levels with different prose, so a scene can word its own answer to an act that the tale
 * table also covers. The import is type-only and vanishes when compiled, so the table brings in no
 * runtime dependency.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * Phrases are lower case and use the curly apostrophe, since a straight one would end the quoted
 * key. Splitting on "|" turns 'cry|i’m crying|sob|start crying|weep|tears' under page into six
 * phrasings of one reply; bare 'cry' is also listed under tale, tam and last, each with other
 * prose, while opening has no such phrase. TypeScript rejects a whole key repeated in one table,
 * but not a phrase repeated inside two different keys, so search the table before adding one.
 * Asterisks in replies mark stress and belong to the text, as do the curly quotes around speech.
 */
export const secondShadowReactions: StoryReactionsToPlayer = {
  tale: {
    'look under pillow|under the pillow|search pillow':
      'Under the pillow is a letter. It begins with your name. Not his; yours. He had known it all along.',
    'read letter under pillow|read letter|open letter|read king’s letter':
      'There are two sheets. You get as far as *I have been asleep for most of my reign*. Then somebody coughs, much too near, and you put it inside your shirt.',
    'practise wave|do wave|royal wave|wave|wave like king|practise waving':
      'You do the wave. It’s all from the wrist, and says that you wouldn’t dream of being any trouble. Your hand knows it so well that it goes on for a little by itself.',
    'do his voice|talk like king|imitate king|speak like him|practise his voice|do impression|use his voice|talk like him|sound like king|do king’s voice|put on his voice':
      '“Oh, *must* we?” you say. It’s so good that the hair gets up on your arms.',
    'steal spoon|steal silver|take jewels|steal jewels|pocket spoon|steal something|take silverware|rob palace|steal crown jewels|pocket silver|take some gold':
      'You have a spoon up your sleeve. It has his head on the handle. Whichever way you turn it, it goes on looking tactfully at something else.',
    'my dad died|my mum died|my gran died|i lost someone|my friend died|my grandad died|passed away|lost my mum|lost my dad|my brother died|my husband died|my wife died':
      '“Was there anybody with them, sir?” says Tam. You tell him. “I’d have stood outside,” says Tam, “if I’d *known*.”',
    'cry|i’m crying|start crying|sob|weep|tear up|burst into tears':
      'You cry. You do it without any noise. It was in the contract.',
    'laugh|giggle|burst out laughing|laugh out loud|hysterical laughter|start laughing|laugh nervously':
      'You laugh. It comes out as his: down the nose, and sorry to have disturbed anybody. You try to think how your own one went.',
    'sing anthem|hum anthem|sing|sing song|hum|whistle|start singing|sing national anthem|sing loudly':
      'You sing a line of it, under your breath. You’re the one person in the realm who mayn’t. One doesn’t wish *oneself* long life.',
    'dance|do little dance|waltz|do jig|start dancing|practise dancing':
      'You do some of the Coronation Pavane. It’s nearly all turning away, very slowly, from people. One can see why he was good at it.',
    'tell joke|joke|knock knock|crack joke|make joke|lighten mood':
      'You tell the one about the swan. Somebody, somewhere, laughs the moment that you stop. Somebody always does. You’ve never found out if it’s a good one.',
    'take photo|selfie|take selfie|take picture|portrait|paint portrait|have my portrait painted|instagram':
      'There’s a man who comes for that, with brushes. He has been at it for six years. He doesn’t know that there were two of you. He only says that Your Majesty is so very hard to *finish*.',
    'phone someone|call my mum|text someone|send messenger|ring my mum|use my phone|send for someone|write to my mother|google it':
      'There’s a boy, who runs. In six years he has never been given anything to carry but *yes*. He’s very quick with it.',
    'hate this job|need pay rise|i want raise|not paid enough|worst job ever|i resign|pay rise|i want more money|i’m underpaid':
      'You are paid as a second footman. There’s a shilling extra when you’re shot at. You’ve always had to *ask* for the shilling.',
    'hug orsolya|comfort orsolya|hold orsolya|put arms round orsolya|hug chancellor|give orsolya hug':
      'You put your arms round the Chancellor of the realm. It’s like holding a shut umbrella. It takes you a moment to notice that it’s *raining*.',
    'thank tam|thanks tam|good man tam|thank you tam|you’re loyal|good job tam':
      '“Sir,” says Tam. It’s the word that he always uses. He has put it down, this time, where you can reach it.',
    'nice earrings|nice dress|like your ring|nice ring|you look lovely orsolya|beautiful ring|love your earrings|compliment orsolya|black suits you|you look nice|nice dress orsolya':
      '“They’re *old*,” says Orsolya. You hadn’t said what. Her hand has gone to the ring.',
    'scratch my nose|pick my nose|burp|fart|sneeze|hiccup|yawn|scratch my head|scratch my beard|scratch':
      'You do it. There was no help for it. By the evening people of good family will all be doing it too.',
    'stroke cat|pet cat|call cat|feed cat|find cat|where’s cat|cuddle cat':
      'The cat looks at your ankles. She has always known. She used to sleep on *him*, and be sick in your shoes.',
    'wash my face|splash water on my face|wash my hands|wash|splash my face|rinse my face':
      'You wash your face. You half expect it to come off.',
    'jump out window|climb out window|use sheets|rope of sheets|climb down|tie sheets together|jump':
      'You look down. It’s sixty feet, and a rose bush. There’s a sheet there already, tied to the bar, with one knot in it, quite grey with age. Somebody had begun that, once, and then had thought of all the *bother*.',
    'stop clock|turn back clock|change clock|put clock back|break clock|wind clock|smash clock|look at clock':
      'You put the clock back by ten minutes. They’re very good ones. It’s only that nobody else has got them.',
    'deep breath|stay calm|act normal|calm down|breathe|take breath|act natural|act casual|pull myself together|keep calm|compose myself|stay cool|act like nothing happened|pretend nothing happened|nothing happened':
      'You breathe in for *Al*, and out for *dric*. It was he who taught you that. He had been doing it since he was nine.',
    'hide cup|hide evidence|wrap up cup|pocket cup|keep cup|take cup with me|put cup in my pocket|keep evidence|save cup|collect evidence':
      'You do it up in a handkerchief, and put it in his pocket. It knocks on your hip at every step, like a small second opinion.',
    'shout king is dead|announce death|king is dead|tell everyone he’s dead|shout he’s dead|scream he’s dead|he’s dead|king’s dead|yell king is dead':
      'You get as far as *the*. Out in the passage forty people have stopped, to hear what. “*—marmalade*,” you say. It is brought.',
    'i miss him|he was good man|he was kind|miss him already|i’m going to miss him|i’ll miss him|i loved king|i loved aldric|i loved that man':
      'There’s a thing that you used to do: you’d cough, so as to know which of you it was. You cough. You both used to laugh. You give it a bit longer.',
    'it wasn’t me|i’m innocent|i didn’t kill him|not my fault|they’ll blame me|they’ll think it was me|i’ll be blamed|they’ll hang me|not me i swear|it’s not me|wasn’t me':
      'You say it aloud, to see how it sounds. It sounds like the king, saying that it wasn’t him. You believe it at once. It’s a most *convincing* face.',
    'have drink|need drink|pour brandy|get drunk|whisky|brandy|drink brandy|drink whisky|need whisky|find brandy':
      'There’s a decanter. He had it for the ambassadors. It’s full, and so is the little book beside it, where he has put down who had how much, and that he *hoped* it had been nice.',
    'read to him|read him story|finish chapter|read aloud|read story|finish story|read last page':
      'You read aloud, from where the ribbon is. You do it in your own voice. It has got quite rusty. It’s a better story than he used to make it sound.',
    'i’m king now|i’m king|be king|i could be king|i am king|long live me|i’ll be good king|it’s good to be king|i like being king|i’m in charge now|sit on throne|get used to being king|i could get used to being king':
      'Nothing happens. You’d thought that there might be a *feeling*. There’s only a man in a dressing gown, with his chin up, and a slight draught.',
    'slap orsolya|slap her|punch orsolya|hit orsolya|slap chancellor|shake orsolya|push chancellor':
      'You have a hand up. Orsolya looks at it, and waits. “The *left*,” she says. “They’d know you by that in Norway.”',
    'look for clues|search room|investigate|search for clues|examine room|look for evidence|play detective|inspect room|look around room|solve crime|be detective':
      'You go over the carpet, on your knees. It’s a very clean crime. The only thing out of place, in the whole of the room, is a king, on his knees, on the carpet.',
    'you look tired tam|are you ok tam|cheer up tam|tam are you ok|don’t worry tam|it’ll be ok tam|it’s ok tam|it’s alright tam':
      '“I’ve stood *up* since Monday, sir,” says Tam. It’s not a complaint. He seems to want you to know that it has been done.',
    'smile|grin|smile his smile|do his smile|fake smile|smile like king|smile mildly':
      'You smile. It’s the wide one. You take it in by a quarter of an inch on either side, as one does a coat.',
    'sit down|take seat|sit|sit in his chair|sit in armchair|sit down slowly|sit in king’s chair':
      'You sit as he sat: right on the edge, as though it had been kept for somebody.',
    'wtf|what hell|oh my god|shit|fuck|holy shit|swear|damn|this is insane|this is crazy|omg|bloody hell':
      'You say a word that the king never used. It does the room a great deal of good.',
    'clap|clap my hands|applaud|snap my fingers|ring bell|ring for servant|call servant|pull bell rope':
      'You do it once. A long way down, somebody starts to run a *bath*.',
    'sorry|i’m sorry|say sorry|apologise|sorry tam|my fault|sorry about that|i apologise|forgive me':
      '“Kings don’t, sir,” says Tam. He thinks. “He did it *all* the time,” he says.',
    'you can do it|i can do this|i can do it|i’ve got this|believe in myself|give myself pep talk|pep talk|be brave|be strong':
      'You tell yourself so, with your chin up. “*Thank* you,” you say, before you can stop. It’s what he always said, when you told *him*.',
  },
  scenes: {
    opening: {
      'look under bed|under the bed|search under bed':
        'There’s the cup, on its side, and behind it are books, right back to the wall. He’d told nobody. You push them in again, as one does with somebody’s shirt.',
      'chancellor did it|orsolya did it|chancellor killed him|she killed him':
        '“She’s in *black*, sir,” says Tam, through the door. “At ten to nine. I only say what I see.”',
      'good morning tam|morning tam|hello tam|hi tam|greet tam|good morning captain|hello|good morning|hello captain|one sec tam|one second':
        '“Good morning, sir,” says Tam. There is a pause, with a good deal of oak in it. “You’ve your *own* voice on, sir,” says Tam.',
      'tuck him in|pull sheet over him|cover him|cover his face|put blanket over him|blanket over him|cover king|cover body|pull up sheet|cover his body|pull blanket over him':
        'You pull the sheet up to his chin. You look at it. You turn it down again, by an inch, from his ears.',
      'shake him|wake him up|slap him|check pulse|check his pulse|cpr|listen to his heart|wake up sir|try to wake him|do cpr|check if he’s breathing|feel for pulse|wake king|shake king|wake up|slap him awake|slap king awake|ear to his chest|put my ear to his chest':
        'You shake him by the shoulder. “*Sir*,” you say. You’d never had to wake him. It was always he who came down the passage, at two in the morning, to see whether you had a light.',
      'bookmark|mark his page|put ribbon in book|mark page|put ribbon in|save his page|put bookmark in|close book|close his book|put book away':
        'You put the ribbon in at his place. It’s of no use to anybody. He did so hate to lose it.',
      'stall her|delay her|keep her busy|tam stall|distract chancellor|get rid of her|send her away|buy me time|tam distract her|stall chancellor|tell her to wait|keep her out|buy time|tell her i’m busy|come back later|tell her come back later|come back tomorrow|tell her later':
        '“I could fall *over*, sir,” says Tam, through the door. He thinks about it. “I could do it on the stairs.”',
      'comb my hair|shave|brush my hair|trim my beard|fix my hair|comb his hair|do my hair|make myself look like him|brush his hair|get ready|do my make-up':
        'You do your hair like his. Then you do his like yours. It’s a moment before you see what you’ve done.',
      'panic|oh no|shit|freak out|oh god|scream into pillow|fuck|oh shit|i’m screwed|i’m dead|i’m so dead|hyperventilate|holy shit|my god|oh my god|scream':
        'You get the pillow over your mouth, and scream into it. There’s a cough outside the door. “I’d do the other one now, sir,” says Tam, “while there’s *time*.”',
      'swap places|say double died|dress him as me|switch clothes|pretend double died|he’s double|pretend he’s me|say it was double|swap clothes|tell them double died':
        'You look at the two of you, in one dressing gown and one nightshirt. Nobody living could say which was which. It’s just what you’d have told *him*, and he’d have put down his book to laugh.',
      'hold his hand|take his hand|talk to him|sit with him|stay with him|hold king’s hand|touch his hand|squeeze his hand|sit beside him|talk to king':
        'You hold his hand. You’d shaken it only once. *How do you do?* he had said, six years ago; and then he’d looked up, and said, *Oh. I see.*',
      'lock door|bolt door|barricade|block door|chair under handle|lock it|barricade door|lean on door|block door with chair|push wardrobe in front of door|push bed against door':
        'You turn the key. There are eight doors to this room. It’s a matter of principle, with kings. That was one.',
      'she did it|suspicious|that’s suspicious|she killed him|it was her|why black|she’s guilty|very suspicious|that’s weird|that’s odd|she knows|she knows something|why else wear black|she definitely knows':
        '“It’s a very *good* black, sir,” says Tam, through the door. “It’s been taken in. She’ll have had it by her.”',
      'tell her nothing on|tell her to change|it’s tuesday|it’s just tuesday|nothing’s on|nothing is happening|it’s normal day|nothing special|not that i know|no nothing|all is well|everything’s fine|i’m fine':
        '“Very good, sir,” says Tam. You hear him tell her. You hear her not say anything, for about as long as it takes to look at a *sleeve*.',
      'search his pockets|check pockets|look in drawers|search desk|search drawers|check his pockets|look through his things|go through his pockets|open drawer|search bedside table':
        'There’s a peppermint. There’s a list, in his round writing. *Bridge (him). Hospital (him). Nap.* You had always supposed that the nap was you as well.',
      'ask tam for advice|tam help|i need your help|help me tam|can you keep secret tam|something’s happened|tam something happened|something bad happened':
        '“I’m just *here*, sir,” says Tam. You hear him put his back against the door. It’s the side that things come from. Both sides are, this morning.',
      'tell truth|he’s dead tam|king is dead tam|tell him king is dead|tell tam he’s dead|tell tam truth':
        'You say it to the crack of the door, so low that it’s hardly more than breath. “I didn’t *catch* that, sir,” says Tam. In six years he has never failed to catch anything. “I’d not say it twice, sir. She’s very good ears.”',
      'kiss his forehead|kiss king forehead|say goodbye|goodbye sir|goodbye majesty|rest in peace|sleep well|say sorry to him|sorry sir|i’m sorry sir|kiss his hand|say farewell':
        'You say it quite low. You’d got into the way, at night, of being the one who answered. The room waits for the other half of it, and so do you.',
      'run away|run|flee|escape|leave by secret door|get out of here|use secret passage|sneak out|leave palace|hide|go out back way':
        'You have got as far as the panelling. You’re in his slippers. They go *flap*, and then *flap*, like somebody coming after you with a message. You take them back, and put them side by side, where he’d look for them.',
      'close curtains|draw curtains|shut curtains|close bed curtains|draw bed curtains|pull curtains round bed':
        'You draw the curtains round the bed. They’re red, and have lions on. It looks like the start of something.',
      'headache|i have headache|tell her i have headache|i’m not feeling well|i’m under the weather|upset stomach|say i’m ill|tell her i’m sick|tell her i’m ill|i feel ill':
        '“She has brought you a *powder*, sir,” says Tam, through the door. You hear him look at it. “I’d say no to the powder, sir,” says Tam.',
      'fake my own death|play dead|pretend to be dead|pretend i’m dead|lie down next to him|act dead|lie on floor|pretend to faint|faint|lie down beside king':
        'You lie down on the other side of the bed, and do it. He’s a great deal better at it.',
      'put his slippers on|slippers on|give him his slippers|warm his feet|cover his feet|put socks on him|straighten his slippers':
        'You put his slippers on him. His feet are cold. They always were. He used to say that it was the *kingdom*.',
      'close his mouth|shut his mouth|close king’s mouth|close mouth|wipe his mouth|kiss his cheek':
        'You close his mouth. It comes open again by a very little, as if there had been just one more thing.',
      'coming|one minute|just minute|be right there|i’ll be right out|coming one minute|wait minute|two minutes':
        '“Take your time, sir,” says Tam, through the door; and then, in the voice that he keeps for stairs: “I’d take it *quickly*.”',
      'put on his crown|put on crown|try on crown|wear crown|crown on my head|wear his crown|try crown on|pick up crown':
        'It sits just where the copy sits. Inside the band, where nobody would ever see it, he has stuck a small piece of *felt*.',
      'tell her i’m in bath|say i’m in bath|i’m in bath|in bath|tell her i’m bathing|say king is in bath|i’m having bath':
        '“She’ll talk through the *door*, sir, she says,” says Tam. “She did the whole of the last war like that.”',
      'tell her i’m asleep|tell her king is asleep|tell chancellor king is asleep|tell her i’m sleeping|say king is sleeping':
        '“She says, *Is he?* sir,” says Tam, through the door. “Like that. With the *is*.”',
      'scream murder|shout murder|cry murder|yell murder|scream for help|shout for help|yell help':
        'You shout it. It’s the first time that anybody has heard the king raise his voice. All that comes of it is some *clapping*, down in the yard.',
      'not decent|i’m not decent|not dressed|not dressed tam|i’m naked tam|i’m in my pyjamas|not decent yet|i’m naked':
        '“That’s never stopped the *Bishop*, sir,” says Tam.',
      'read open page|check open page|what’s written on open page|read what he was reading|read his book|see what he was reading|look at page|read page':
        'It’s about a bear, who is asked to tea. The bear says that he’d rather not. Beside that, very small, in pencil, the king has put a *tick*.',
      'best dressing gown|first best dressing gown|put on best dressing gown|change dressing gown|other dressing gown|put on first best dressing gown|better dressing gown':
        'It’s the one with the swans. There’s a pin in the collar still, and a card, in his round writing: *For when I feel up to it*.',
      'how slimming|black how slimming|black is slimming|tell her black suits her|compliment her black|black suits you|very chic':
        '“I’ll not pass that *on*, sir,” says Tam. There’s a pause. “She heard,” says Tam.',
      'snore|snore loudly|fake snore|pretend to snore|snore like king|do his snore':
        'You do the snore. It’s a small one, and sorry for itself. “Very good, sir,” says Tam; and then, a great deal lower: “He only did it on his *back*.”',
      'king is late|tell her king is late|running late|say king is late|i’m running late|king is running late|i’ll be late':
        '“I’ll say *delayed*, sir,” says Tam.',
      'lick cup|taste cup|drink from cup|drink dregs|finish cup|taste what’s left|lick his cup|dip finger in cup':
        'You put out your tongue; and you see it, small and pink, in the silver, coming the other way. You put it *in* again.',
      'keep finger in page|finger in page':
        'You keep your finger in. It’s page ninety. It’s the bit with the bear. He’d asked you on Monday how it ended, and you’d said that you would *see*.',
      'push cup under bed|push cup further|kick cup under bed':
        'The cup rolls a good deal further than you’d meant, and stops against something. There’s a small *chink*. There is another cup under there.',
      'second best dressing gown|i’ve had worse mondays':
        '“He’d be *pleased*, sir,” you think; and you’ve thought it in Tam’s voice, since there is nobody else here who’d say so.',
      'how do i sound this morning|do i sound like him':
        '“*Better*, sir,” says Tam. There’s a silence on both sides of the door.',
      'what did she say exactly':
        '“She said *good morning*, sir,” says Tam, through the door. “She’s not done that before.”',
      'who wears black to breakfast|who wears black|why is she in black before anyone told her':
        '“The *ravens*, sir,” says Tam, “and they’ve been up a while.”',
      'who brought this cup|who brought cup':
        'There’s no mark on it. There’s only the saucer, with a sugar lump, and a bite out of the lump. He’d always have half, and save you the other *half*.',
      'did you know aldric|did you send for me because you knew':
        'He’d sent for you at ten. He’d wanted you to hear the bear. Then he’d said that you looked tired, and it would *keep*.',
      'is it just you two out there': '“Me, and her, and a *tray*, sir,” says Tam. “I don’t care for the tray.”',
      'when did guard change|when did guard change tam':
        '“It didn’t, sir,” says Tam. “I did the *double*.” He hears that. “No offence, sir,” says Tam.',
      'is anything torn out|is page missing':
        'Page ninety. You turn on, to see if the bear gets home. It goes from ninety-two to *ninety-five*.',
      'how did he do it':
        'He began with the left side, and then the right came along, a bit late, like somebody who’s been *sent for*.',
    },
    wardrobe: {
      'look behind curtain|behind curtain|open curtain':
        'There’s the window, and a long way down a thousand people. They take off their hats to your *elbow*.',
      'another door|secret door|panel door|hidden door|behind panelling':
        'There’s the one in the panelling. It’s as wide as one person going sideways. There are two of you, and one of you has stopped *helping*.',
      'hide cup|take cup|pick up cup|pocket cup':
        'You put it in the pocket of the dressing gown. There’s a biscuit in there already. He’d been keeping it for the end of the *chapter*.',
      'look at his face|look at king':
        'It’s your own face, with nobody working it. The pillow has left a crease in the one cheek. You find that you’re feeling your *own*.',
      'hold handle|hold door|push against door|lean on door|block door|lock door|hold door shut|barricade|stop handle|grab handle|push door':
        'You take hold of the handle, on your side. It goes on going down. There’s no force in it whatever. It’s like arm-wrestling with a *treaty*.',
      'pretend to be sick|cough|fake cough|sneeze|i’m ill|have cold|i have plague|infectious|i’m sick|plague|it’s plague|contagious|i’m not well|not feeling well|vomit noises|stay back i’m ill|i’m sick orsolya|sick orsolya|i’m sick don’t come in':
        'You cough. “Oh, *dear*,” says Orsolya Vey, through the wood. You’ve never heard so much interest put into two words.',
      'prop him up|sit him up|make him wave|pretend he’s alive|puppet|move his arm|weekend at bernies|put book in his hands|sit him in chair|make him talk|prop king up|open his eyes|make him sit|sit him in his chair':
        'You sit him up, and put the book in his hands. It’s just like him. It’s so like him that you say *sorry*, and turn to go.',
      'say he’s double|double is dead|pretend he’s me|say double died|tell her double died|he’s my double|tell her it’s double|i’ll say double died|say it’s double|that’s my double':
        'You try it, under your breath. *It’s only the other one.* It would do. On the far side of the door the handle has stopped, as a person stops who has heard her own name.',
      'hum|sing|run bath|make noise|whistle|sing loudly|hum tune|splash water|sing in his voice|pretend to sing|start singing':
        'You hum. He always hummed, in the mornings: four notes, and then he’d give it up. Outside the door somebody breathes in, and doesn’t breathe *out*.',
      'hide|get in wardrobe|hide in wardrobe|hide behind door|hide myself|i hide in wardrobe|climb in wardrobe|hide me|hide behind curtain|look in wardrobe|open wardrobe|inside wardrobe':
        'You get into the wardrobe. There are eleven of him in there, with their arms hanging down. You get out again.',
      'call tam|tam help|tell tam stop her|tam stop her|shout for tam|tam distract her|tam|tam do something|get tam to stop her|ask tam to stall her|tam stall her|ask tam to delay her':
        'There’s a crash on the landing. “It’s my *leg*, ma’am,” says Tam’s voice. “You’d best step over me.” There’s a rustle of silk. She does.',
      'make bed|fix pillow|tidy up|straighten sheets|clean up|kick cup under bed|fluff pillow|smooth sheets|make room look normal|hide cup|tidy bed|wipe cup':
        'You shake up the pillow. There’s a dent in it, and the dent comes back. You put your own head there, to see. It *fits*.',
      'grab candlestick|get weapon|poker|hit her|grab knife|knock her out|grab sword|take candlestick|get poker|attack her|stand behind door with|grab poker|find weapon':
        'You have a candlestick in your hand. It’s solid gold, and has a cherub on it, laughing at something just behind you. You put him down, with his face to the wall.',
      'panic|run in circles|freeze|oh no|pray|shit|fuck|do nothing|pace|oh god|help|freak out|aaah|run around|scream|quick|hurry|quick quick':
        'You go twice round the bed. He always did say that you were the *energetic* one.',
      'count|think|count seconds|think fast|think quickly|come on think|think of plan|need plan|make plan':
        'You think. By *sixty* you have had three ideas. By *thirty* you can see what’s the matter with all of them, and it’s lying there with its hands folded.',
      'run|escape|secret door|open panel|use secret door|leave|secret passage|go through panel|run away|sneak out|get out|climb out window':
        'You have the panel open. It’s dark, and there’s a step, and your feet know it. You look back. He has one slipper half off. You find that you have gone over to see to the *slipper*.',
      'roll him up in carpet|roll him in rug|rug|carpet|roll him in carpet':
        'You get the corner of the carpet up. It’s the Treaty of Ard, in wool, with real pearls. It’s *nailed*. He’d had it done himself, so that nobody should trip.',
      'carry him|lift him|pick him up|throw him over my shoulder|carry king|lift king|give piggyback|drag his feet|grab his legs|grab his arms|take his arms|drag to bath|drag him to bath|drag him to bathroom':
        'You get your arms under him, and lift. His head comes down on your shoulder. He’d been shot at on that shoulder, for years, and had sent it *grapes*.',
      'i’m naked|don’t come in|i’m naked don’t come in|not dressed|i’m not dressed|no clothes on|i’m in bath|i’m changing|i’m indecent|don’t open door|do not enter|stay out|go away|one moment chancellor|one moment orsolya|just moment|give me moment':
        '“I’ve seen the *tapestry*, Majesty,” says Orsolya Vey. It’s over the stairs. It’s of his great-grandfather, at the sea, and is held to be a very good likeness of you all.',
      'throw blanket over bed|cover him|cover him with blanket|put blanket over him|cover body|throw cloak over him|put cushions on him|cover him with cushions|pile pillows on him|hide him under pillows|put sheet over him|shove him under duvet|duvet over him':
        'You throw the eiderdown over him. It comes down slowly, with a sigh. It now looks exactly like a king, under an eiderdown.',
      'put hat on him|put sunglasses on him|put hat on king|disguise him|put wig on him|give him hat|moustache|draw moustache on him':
        'You put a hat on him. It’s the fishing one. He looks so much *happier* that for a moment you forget what it was for.',
      'put him in chest|put him in trunk|hide him in chest|open chest|trunk|put him in box|hide him in trunk|big chest|laundry basket|put him in laundry basket':
        'You get the lid up. It’s presents, from towns: forty small silver bridges. He had kept them all. He used to say that every one of them had been somebody’s *afternoon*.',
      'laundry chute|drop him down laundry chute|dumbwaiter|put him in dumbwaiter|send him down dumbwaiter|rubbish chute|chute|food lift':
        'You open the hatch. It goes straight down to the kitchens. A face looks up it, and bobs. “Morning, *Majesty*,” it says. You don’t know which of you it means.',
      'faint|i faint|play dead|pretend to faint|lie on floor|collapse|lie down on floor|pretend to be dead|fall over':
        'You lie down on the carpet, and shut your eyes. It comes to you, down there, that that makes *two*.',
      'act drunk|pretend to be drunk|pretend drunk|slur my words|act crazy|pretend i’m drunk|act mad|pretend to be mad':
        'You do it drunk. He never was. “*Shplendid!*” you call. Outside the door somebody is so interested that she forgets about the handle. It goes up again by half an inch.',
      'get dressed|get dressed fast|put on his clothes|put on robe|put on coat|put on his robe|get dressed quickly|put on trousers|put on his coat|throw on robe':
        'You have one arm in his coat. It knows its own way. There’s a peppermint in the sleeve, and a note, *Handkerchief!*, and the handkerchief.',
      'good morning orsolya|morning orsolya|good morning|hello orsolya|good morning chancellor|come in orsolya|morning chancellor':
        '“Good *morning*,” you call. There’s a silence out there like a dropped tray that hasn’t landed. “Good morning, Majesty,” says Orsolya Vey, at last, in the voice of somebody who’s reading it off a card.',
      'cover him with curtains|draw bed curtains|close bed curtains|pull curtains round him|shut bed curtains|close curtains|hide him with curtains|draw curtains':
        'You draw the bed curtains. They don’t quite meet. He used to lie there, of a morning, and look at the day through the *gap*, in case it should go away.',
      'throw shoe at door|throw slipper at door|throw something at door|throw book at door|throw pillow at door|throw shoe|throw slipper|throw vase at door':
        'It hits the panel with a slap. The handle goes up at once, like a hand that has been *told*. You have time to be ashamed of yourself before it comes down again.',
      'done hiding|tired of hiding|let her see|just let her see|no more hiding|i give up|just let her see him|let her find out':
        'You stand where you are, and let your arms hang. The handle has stopped as well. It would seem that neither of you had planned any *further* than this.',
      'prop him at desk|pen in his hand|put him at desk|sit him at desk|make him sign|at desk with pen|put pen in his hand':
        'You get him to the desk, and put the pen in his hand. The hand *opens*. You try it again, and it opens again. It’s the most that he has ever said on the subject.',
      'under bed|roll him under bed|push him under bed|hide him under bed|shove him under bed|put him under bed|slide him under bed':
        'You get him as far as the edge. It’s all library books down there; and every one of them is *overdue*. You look at him. You would never have thought it.',
      'expecting answer|not expecting answer|knock like someone|you knock like someone who isn’t expecting answer|knock properly|learn to knock':
        '“I hadn’t been—” says Orsolya Vey, through the door. There’s a short, bad silence. “—*early* enough,” says Orsolya Vey.',
      'throw dressing gown over him|sit on him|dressing gown over him|sit on king|use him as cushion':
        'You throw it over him, and sit down. He makes quite a good *sofa*. He’d have asked if you were comfortable.',
      'dying to see you|been dying to see you|dead tired|dead on my feet|over my dead body|you’ll be death of me|i’m dead tired':
        'You hear what you have said. So has she. “How *very* good of Your Majesty,” says Orsolya Vey.',
      'chair under handle|chair against door|wedge chair|put chair under handle|block door with chair|jam chair|chair in front of door':
        'You wedge the little gilt one under it. It’s from the reign of Osric the *Slight*. There’s a crack; and, with great dignity, it kneels.',
      'groan|groan about my stomach|moan|stomach ache|say my stomach hurts|groan loudly|my stomach hurts|moan in pain':
        'You groan. “Is it the *chest*, Majesty?” says Orsolya Vey, through the wood. She would appear to know which it ought to have been.',
      'i’m king|i am king|say i’m king':
        'You say it to the glass. “You *are*, sir,” says Tam, through the wall. You hadn’t known that you could be heard through the wall. You think of six years of Tuesdays.',
      'cover up to my nose|pull cover up|jump into bed':
        'It’s still warm on the one side. You lie there, very straight, with your toes together, as one does in somebody else’s *bed*.',
    },
    tam: {
      'hug tam|kneel with him|kneel beside tam|kneel down|hold tam|put hand on his shoulder|kneel next to tam|kneel too|hand on tam shoulder|get down beside him|hand on shoulder|kneel|kneel down so it’s less weird|kneel so it’s less weird|kneel less weird':
        'You get down next to him. There are two of you on the carpet now, kneeling to nobody. “You can’t *do* that, sir,” says Tam, after a while. He doesn’t get up, either.',
      'knight him|knight tam|rise sir tam|make him duke|promote tam|make him knight|i knight you|make tam general|arise sir tam|sir tam|promote him|give tam medal|give him medal':
        'There’s only the poker. You touch him with it on the one shoulder, and then on the other. “I was all right as a *captain*, sir,” says Tam. His beard isn’t quite steady.',
      'arrest me|i’m impostor|take me to jail|i’m fraud|you should arrest me|lock me up|i’m fake|i’m liar|are you going to arrest me|i’m imposter|i’m criminal':
        '“What *for*, sir?” says Tam. “Getting up?”',
      'light candle|cover king|pull sheet up|close curtains|put flowers|cover him|draw curtains|light candles|close bed curtains|cover his face|straighten blanket|put candle by bed':
        'You light the candle by the bed. Tam gets hold of the screen, without looking round, and walks it over, until the flame stands straight. “He *felt* it,” says Tam, “in his neck.”',
      'find who did it|get revenge|justice|find killer|catch killer|we’ll find them|avenge him|we need to find killer|let’s find murderer|revenge|solve murder|make them pay|find murderer|help me find who did it|help me find killer|help me catch them':
        '“Yes, sir,” says Tam. His hand goes to his sword. Then it goes on down, and rubs the knee. “Would that be before the *stairs*, sir?” he says.',
      'say few words|eulogy|say something nice|moment of silence|bow my head|say prayer|say something about him|silence|pay respects|say words|pray together|minute of silence|rest in peace':
        'You say that he was kind, and that he read aloud well. You look about for a third thing. “He said *after you*,” says Tam. “To doors.”',
      'think of your daughter|go home to your girl|go home tam|your daughter|how’s posy|go to your family|you have daughter|think of posy|think of your girl|your daughter needs you':
        '“She’s doing the *crowd*, this week, sir,” says Tam. “With clothes pegs. She has one peg that you always wave at.”',
      'can’t do this|don’t know how to be king|i’m not king|i can’t be king|not good enough|i’m not ready|i can’t|don’t want to be king|i’m no king|i’m just double|i’m only double|i’m not real king|not real king':
        '“You did the bridge, sir,” says Tam, “and the hospital, and that time with the *goat*. He did the reading.”',
      'run away with me|let’s run|escape together|leave together|let’s escape|get out of here|let’s leave|we should run|let’s run away|we have to go|run|let’s get out':
        '“There’s the grey mare, sir,” says Tam. “She’d take *two*.” So he has thought of it. You both listen to the bells for a bit, like people who have left something on the stove.',
      'pour drink|share drink|have brandy|give tam drink|have drink with tam|pour tam brandy|drink to king|toast to king|raise glass|drink together|offer tam drink|drink to him|brandy|pour us both whisky|whisky|pour whisky':
        'You find the brandy. Tam has yours first, from habit. You both wait. “It’s *good*, sir,” says Tam, and gives you what’s left.',
      'check his leg|sit down tam|get chair for tam|look at his knee|rest your leg|get stool|offer tam chair|get tam stool|rest your knee|mind your knee|how’s your knee|get cushion|give tam cushion':
        'You fetch the little stool. “That’s *his*, sir,” says Tam. He looks at it. It has a knee-shaped place in it, and it isn’t the king’s knee. He puts his own there, very gently, as if it might wake somebody.',
      'tell him my name|my name is|call me by my name|i’m called|tell tam my name|my real name is|use my name|don’t call me sir|don’t call me majesty|stop calling me sir|my name is john|my name is tom':
        'You open your mouth to tell him. Six years. It begins with the tongue behind the teeth; you’re nearly sure of that. “There’s no *rush*, sir,” says Tam.',
      'swear oath|i accept|i swear|take his oath|promise to be good king|i promise|i’ll be good king|i won’t let you down|i’ll do my best|i’ll try|accept his oath|i’ll be worthy':
        '“You said *mind your head* to me, sir,” says Tam. “First day. There was a beam.” He appears to think that that’s your oath, and that you’ve kept it.',
      'nod|say nothing|bow|bow to tam|salute|salute him|salute tam|stay silent|stand there|stand quietly|wait|nod to tam':
        'You don’t say anything. Nor does he. A feather comes down between you, and Tam Rook holds out a hand in a steel glove, and lets it *land*.',
      'don’t have to do that|you don’t have to kneel|please get up|no need to kneel|don’t kneel|get up|please don’t kneel|on your feet':
        '“I know I don’t *have* to, sir,” says Tam. He thinks about it. “I had to for *him*.”',
      'cry on his shoulder|cry with tam|cry|i’m crying|sob|cry together|break down|tear up|start crying|weep':
        'There’s a dent in the breastplate. It’s from the first of the arrows. You find that it’s just the right depth to put one’s forehead in. “It was always going to be good for *something*, sir,” says Tam.',
      'i’m scared tam|i’m scared|i’m afraid|i’m terrified|scared|i’m frightened|they’ll kill me next|i’m in danger':
        '“Left side, sir,” says Tam. He means that that’s where he’ll be. He means, too, you think, that it’s where he *was*.',
      'bury him|let’s bury him|where do we bury him|give him funeral|funeral|dig grave|bury king|we should bury him|proper burial':
        '“He liked it under the *quince*, sir,” says Tam. “He said that you could hear people not finding you.”',
      'need plan|we need plan|act fast|we have to act fast|we need to hurry|we have to hurry|make plan|think of plan|what’s plan|no time to lose|quickly':
        '“I’ve one as far as the door, sir,” says Tam. “I *open* it.” He looks at you. It would appear that the rest has always been yours.',
      'like brother|he was like brother|like brother to me|he was my only friend|he was like family|he was like father|he was my best friend':
        '“You’d the same *cough*, sir,” says Tam. “I’d hear it go down the passage, nights. Then I’d hear it answer.”',
      'always loyal|you were always loyal|you’re loyal|you’re brave|you’re good guard|good soldier|you’re my friend|you’re hero tam|good heart|you’ve got good heart':
        '“I only ever stood where you *were*, sir,” says Tam. He seems to think that anybody might have.',
      'tell everyone truth|tell them truth|we could tell everyone|tell people|tell kingdom|people deserve truth|confess to everyone|should tell truth|tell council':
        '“They’d believe it, sir,” says Tam, “if *you* told them.” You can see him get to the end of that, and meet himself coming back.',
      'i’m not him|not him|i’m cheap one|only copy|i’m cheap copy|i’m just copy|not him tam|i’m only fake one':
        '“I know the back of *his* head, sir,” says Tam. “I’ve stood behind it for eleven years. I’m not facing it now, if you’d noticed.”',
      'took arrows for me|you took those arrows|took those arrows for me|saved my life|you saved me|you took two arrows for me|you got shot for me':
        '“I *thought* that it was him, sir,” says Tam. He considers it. “The second one I wasn’t sure about,” he says. “There wasn’t time to ask.”',
      'turn round|turn him round|he’s over there|wrong way|king is over there|facing wrong way|other way tam|turn him round to face real king|bed is behind you':
        '“I know where he *is*, sir,” says Tam. He doesn’t turn. “You face away from him. That’s the job. You face whoever’s going to be *shot* at.”',
      'help him up|pull him up|give him hand up|help tam up|lift tam up|take his hand pull him up|pull tam to his feet|help him to his feet':
        'You get a hand under his elbow. It’s like helping up a *church*. After a time it’s you who have been steadied.',
      'don’t tell chancellor|don’t tell anyone|swear you won’t tell|promise you won’t tell|swear you won’t tell chancellor|don’t tell orsolya|won’t tell her':
        '“She’s never *asked* me anything, sir,” says Tam. “Eleven years. She says, *Door*.”',
      'arrest her|arrest orsolya|arrest chancellor|go arrest her|we go arrest her|let’s arrest her|lock her up':
        '“Yes, sir,” says Tam. “In what *name*, sir?” He isn’t being difficult. He has to put it on the form. You both look at the bed, and then at each other.',
      'put crown on tam|crown on his helmet|put crown on tam’s helmet|crown tam|make tam king|put crown on him|tam wear crown':
        'It goes on over the helmet, with a clink. He holds his breath until you have taken it off again. “It’s *noisy* in there, sir,” says Tam.',
      'give him cup to smell|let tam smell cup|show him cup|show tam cup|smell this tam|give tam cup|tam smell cup':
        '“*Camomile*, sir,” says Tam. He goes on for rather longer than one does with camomile. “We’d that for the old grey,” he says, “when she couldn’t get *up*.”',
      'show him mole|show him my mole|show scar|prove i’m not him|show birthmark|show tam my mole|mole i’ve got':
        '“I’ve *seen* it, sir,” says Tam. “The time that you fell in the Ard. I was looking at a tree.”',
      'swear at him|swear at tam|shout at him to stand|order him up|order tam to stand|swear at him till he stands up|yell at tam|call him idiot':
        'You call him everything that you know. He hears it out, with his head a little bent. “*He* never called me anything, sir,” says Tam.',
      'get up tam|i’m the spare':
        '“It’s *locked*, sir,” says Tam. He means the knee. You get him up in the end, between you, by way of the bedpost. It’s not a thing that one sees on coins.',
      'look at him together|put helmet on chair|put helmet down':
        'You stand there, the two of you. The helmet’s on his chair. “He’d have moved it,” says Tam. “So’s I’d have somewhere to *sit*.”',
    },
    council: {
      'it was you|you did it|you killed him|was it you duke':
        '“I’ve an *alibi!*” says the Duke of Ard. “What for?” says the Bishop. It goes very quiet round the marmalade.',
      'in my cup|drink from my cup|taste my milk|drink my milk|sip my cup':
        'You take a sip. It’s milk. It’s only milk. Seven people watch it go *down*.',
      'read treaty|supposed to sign|treaty say|look at treaty|read paper':
        'It gives away the river, from the bridge to the sea, in return for *every good wish*. There’s a small cross in pencil, where you’re to put his name.',
      'look under table|under table|drop my napkin':
        'There are fourteen shoes. Twelve of them point at the door. The other two are green silk, and they’re pointing at *you*.',
      'eat toast|butter toast|have jam|eat|eat egg|have breakfast|eat breakfast|take toast|toast|eat some toast|pass jam|have some toast|take bite|grab toast|eat something':
        'You take some toast. All seven of them take some toast. You put down your toast.',
      'accuse duke|arrest duke|blame duke|duke killed him|stare at duke|glare at duke|point at duke|arrest ard|interrogate duke|you look guilty duke':
        '“*Me?*” says the Duke of Ard. “I was in bed by nine. There are *witnesses*.” He hears that. So does the Bishop, who has gone red, and looks into the honey.',
      'accuse orsolya|arrest orsolya|blame chancellor|stare at orsolya|point at orsolya|arrest chancellor|glare at orsolya|look at orsolya':
        '“Is that for the *minutes*?” says Orsolya. The pen is quite steady. It has written down the date, and after it, the date.',
      'say nothing|stare at them|wait|stay silent|keep quiet|silence|stare at everyone|look at each one|stare|look them in eye|watch them|study their faces|look round table|watch their faces|look at them one by one':
        'You say nothing. You had that from him. Before the minute is out two of them have apologised. One of those was about a *lake*.',
      'tell joke|joke|make them laugh|crack joke|knock knock|tell funny story':
        'They’re all laughing before you have got to the duck.',
      'bang table|stand up|slam fist|get angry|slam table|hit table|throw plate|pound table|bang my fist|flip table|silence|raise my voice|shout|yell|shout at them':
        'You bring your fist down. Seven spoons stand up, and sit down. “He’s never done *that*,” whispers somebody, in what sounds very like hope.',
      'comfort treasurer|give treasurer handkerchief|hug treasurer|thank treasurer|pat treasurer|give treasurer tissue|don’t cry treasurer|give treasurer napkin|be nice to treasurer|pat treasurer back':
        'You give the Treasurer your handkerchief. It has a crown on it. “I shall have to put this down,” sobs the Treasurer, “under *income*.”',
      'say grace|bishop say grace|amen|pray|bishop pray|ask bishop to pray|bless food|bow my head|let us pray|bless us bishop':
        'The Bishop says grace. He does the short one. There’s rather a lot in it about people who *rise*.',
      'not king|i’m not king|tell truth|king is dead|i’m double|i’m impostor|real king is dead|i’m not him|tell them truth|tell them king is dead|i’m his double':
        'There’s a silence. “Ha, *ha*,” says the Duke of Ard. Everybody does it. It goes right round the table, and misses out the same two people, both ways.',
      'spill milk|knock over cup|drop cup|pour away milk|pour milk out|spill cup|knock over milk|throw milk|tip over milk|pour milk on floor|spill my drink|pour milk in plant|accidentally spill':
        'It goes over the cloth, in the direction of the Duke. It’s only milk. He’s standing on his *chair*.',
      'dismiss council|meeting over|everyone out|end meeting|abdicate|resign|leave|walk out|i’m tired|leave room|get out all of you|adjourn|go back to bed|early lunch|take break|meeting adjourned|adjourned|adjourn meeting|send everyone home|dismiss them all|dismiss everyone|dismiss all of them':
        '“Is it on the *agenda*?” says Orsolya. There’s an agenda. There’s only the one word on it, and it’s wet.',
      'look at tam|ask tam|signal tam|tam|nod to tam|glance at tam|whisper to tam|tam what do you think|wink at tam':
        'You look round at Tam. He’s behind your left shoulder. He’s one flagstone nearer than he was, since the Duke picked up a knife for the *butter*.',
      'lower taxes|free bread|declare holiday|make law|new law|raise taxes|build hospital|cake for everyone|day off for everyone|free beer|ban taxes|free food for poor|raise wages|abolish taxes|national holiday|give money to poor|abolish monarchy|build schools|everyone gets holiday|we should have holiday|holiday for everyone':
        '“Majesty?” says the Treasurer. You say it again. It gets written down. You look at it, there on the paper, with sand on it. It would seem that it’s now the *law*, and you’ve not had your egg.',
      'pretend to choke|clutch my throat|pretend to die|fall off chair|choke|fake being poisoned|cough|act poisoned|pretend i’m poisoned|pretend to be poisoned|fake death|collapse|pretend to faint|gasp|fake choking|fake choke|cough loudly':
        'You put a hand to your throat. Nobody moves. Then you see them, all seven, ever so slightly, look at the *clock*.',
      'good morning|good morning everyone|hello everyone|greet them|hello|morning all|smile|smile at them|wave|hi everyone|smile at everyone|good morning gentlemen|wave at them|good morning council':
        'You do the good morning. “*And* to Your Majesty,” they say. One of them is half a beat late. You look along the row, and they’re all wiping their mouths.',
      'feeling great|i feel great|never felt better|slept well|i slept like log|slept like baby|i feel fine|slept like dead|best sleep ever|i feel wonderful|slept wonderfully':
        '“How *delightful*,” says the Duke. He has been buttering the same piece since you came in. It’s now mostly Duchy.',
      'smell cup|sniff cup|sniff milk|smell milk|taste milk|call taster|get taster|check my cup|make someone taste it|inspect cup|give milk to cat|give it to cat|give it to dog|test milk':
        'You put your nose in it. It’s milk. All round the table there’s a stir, as of people who have not, until now, thought of *smelling* theirs.',
      'raise my cup|raise glass|propose toast|cheers|drink to health|to my health|toast to king|raise my glass|to long life|raise toast|watch who doesn’t drink|raise toast watch who drinks':
        '“My *health*,” you say. Seven cups go up. They stay up. Nobody likes to be the first.',
      'pass salt|pass butter|ask for salt|pass sugar|pass honey|pass milk|salt please|more milk please|pass pepper|pass bread':
        'You ask for the salt. It sets out from the other end. By the time that it gets to you every one of them has *held* it, and you have gone off the idea.',
      'stand on table|jump on table|dance on table|climb on table|walk on table|get on table|get up on table':
        'You get up on the table. From there you can see that the Duke has a letter on his knee, that the Bishop has no shoes on, and that Orsolya Vey alone is looking at your *feet*.',
      'bishop confess|ask bishop to confess|confess bishop|accuse bishop|look at bishop|stare at bishop|arrest bishop':
        '“I?” says the Bishop. He looks about for somebody to tell it to, and there’s only you. “There was a *goose*,” he says, very low. “In Lent.”',
      'throw egg|throw egg at duke|food fight|throw food|throw toast at duke|throw toast|throw jam|throw egg at him|start food fight|throw spoon':
        'It gets him on the medal. There was egg there already. “Is it *war*?” says a general, waking up. He’s told that it’s breakfast.',
      'somebody here wants me dead|one of you wants me dead|someone wants me dead|one of you did it|one of you is murderer|one of you killed|there’s murderer in this room|one of you is traitor|traitor|somebody poisoned me':
        '“Only *one*?” says the Duke of Ard. He looks as if he would like to have that back, with the butter.',
      'feed dog|give toast to dog|feed my toast to dog|pet dog|give dog my milk|is there dog|throw toast to dog|feed cat':
        'There’s a dog. There’s always a dog. It looks at the toast, and at you, and takes it round to the Treasurer, to be *entered*.',
      'nice medal|nice medal duke|look at medal|what’s medal for|polish medal|wipe egg off medal|egg on your medal|you’ve egg on your medal':
        '“It’s for *Ard*,” says the Duke. He lays a hand on it. The hand comes away yellow. “It was a very *wet* day,” he says.',
      'whisper to orsolya|lean over to orsolya|ask orsolya quietly|whisper to chancellor|whisper something to orsolya|hide my hands|hands under table|keep my hands under table':
        'You lean over. “The *left*, Majesty,” breathes Orsolya, who hasn’t turned her head. You put the cup in the other hand. Nobody has noticed; or else they all have.',
      'have mine duke|have mine|here have mine|have mine instead|try mine':
        '“No, *no*,” says the Duke of Ard. “I couldn’t possibly. I’ve had— I’ve had somebody *else’s*.”',
      'lock doors|ask tam to lock doors|nobody leaves|nobody leaves this room|lock everyone in|tam lock doors|bar doors|no one leaves':
        'Tam turns the key. Seven people find, all at the one moment, that they had been just about to *go*.',
      'new man|feel like new man|i’m new man|feel reborn|feel like different person|changed man|i’m different man':
        'Everybody’s delighted. Only the Chancellor has looked to see how *new*.',
      'boo|say boo|shout boo|pretend to be ghost|make ghost noises|haunt them|i’m ghost|wooo':
        'You say *boo*. The Bishop is under the table. He’s asked, by several people, what he has lost. “My *place*,” says the Bishop.',
      'seen ghost|you look like you’ve seen ghost|look pale bishop|you look pale|bishop seen ghost|looks like he’s seen ghost|white as sheet':
        '“I’m only allowed the *one*,” says the Bishop, faintly.',
      'sit in wrong chair|take someone else’s chair|sit in duke’s chair|swap chairs|wrong seat|steal duke’s chair|musical chairs':
        'You take the Duke’s. So the Duke takes the Bishop’s, and the Bishop takes the Treasurer’s. It ends with a general, in *yours*, who looks as if he had always said so.',
      'taste my porridge|porridge|treasurer taste this|ask treasurer to taste|eat my porridge|ask treasurer to taste my porridge|taste my food':
        'The Treasurer has a spoonful. Nobody breathes. “There’s *cream* in it,” says the Treasurer, in a dreadful voice, and reaches for the accounts.',
      'pick up spoon|give duke spoon back|hand duke his spoon|pick up his spoon|hand it to him slowly|pick up duke’s spoon|return spoon':
        'You hold it out to him, by the bowl. He takes the other end. For a moment you both have it; and you can feel his *pulse*, in the silver.',
      'get grip|pull yourself together|get grip treasurer|stop crying treasurer|it’s only breakfast|calm down treasurer|get hold of yourself':
        '“I’d *done* you,” sobs the Treasurer. “Right down to the last candle. You came out so *reasonable*.”',
      'lovely faces|nice faces|practise in mirror|did you practise in mirror|did you all practise your faces|you practised those faces|all those faces':
        'They put them away at once, and get out the *other* ones.',
      'new will|written new will|i’ve changed my will|announce new will|read my will|i’ve written new will|change my will':
        'You say that you have made a new will. It’s a pleasure to see seven people sit up so *straight*. “Would there be—” says the Duke. “Would there be *lakes?*”',
      'yawn|yawn like aldric|yawn like king|yawn widely':
        'You do the yawn, with the little squeak. Three of them have caught it before they can help it. There’s one who hasn’t; and she’s holding her pen rather *tight*.',
      'stare at orsolya’s ring|look at ring|look at her ring|nice ring chancellor|watch her hands|look at orsolya’s hands|check her ring':
        'She lays the other hand over it. It’s the sort of thing that one does on a cold morning. It isn’t a cold *morning*.',
      'hand on each chair|walk round behind them|walk behind them':
        'You go round behind them, with one finger along the chair backs. Seven necks go stiff, one after another. One of them had gone stiff *before* you got there.',
      'give treasurer hanky|treasurer hanky|hanky for treasurer':
        'The Treasurer blows his nose, and looks for the crown on it. “Is it *deductible*?” says the Treasurer.',
    },
    page: {
      'notes in margin|read notes|read margin|look at notes':
        '“*So the shadow got up*,” you read, “*and put on the coat, and it fitted.*” Beside it, in his round writing, it says: *It always did.*',
      'look in ring|open ring|take ring':
        'There’s a catch, as fine as an eyelash. Inside there’s a place for two grains of something. There is one grain.',
      'it was a mercy|it was mercy|you were being kind':
        '“It was a *favour*,” says Orsolya. “I’ve been most careful not to call it anything larger.”',
      'hold orsolya’s hand|hold her hand|hug orsolya|comfort orsolya|hug her|take her hand|put arm round her|take orsolya’s hand|put hand on her shoulder|squeeze her hand':
        'You don’t know what one does. You put the page back into her hand, and shut the fingers over it, one at a time. There’s ink on every one of them.',
      'cry|i’m crying|sob|start crying|weep|tears':
        'It doesn’t make a sound. But a drop has gone on the word *Thursday*. It runs; and after that it might be any day at all.',
      'burn page|destroy page|tear page|rip it up|burn it|tear it up|burn letter|burn evidence|destroy evidence|tear up page|throw it in fire|rip page|burn it before somebody reads it|burn it before anyone reads it':
        'You hold it to the candle. One corner goes brown. It’s the corner with the crown in it. You’ve put it out, with your hand, before you knew.',
      'you killed him|murderer|how could you|monster|you’re murderer|you murdered him|you’re monster|killer|i hate you|you did this|you’re killer|shout at orsolya|you poisoned him|it was you|i knew it was you|you should be in prison|you belong in prison|you’ll hang for this|you’ll pay for this':
        '“Yes,” says Orsolya. She says it as she does to a clerk, when the sum has come out.',
      'arrest her|tam arrest her|call guards|lock her up|guards|arrest orsolya|arrest chancellor|execute her|off with her head|throw her in dungeon':
        'Tam has her by the sleeve. He does it as one takes a sleeve to cross a road. “Was he *warm* enough, ma’am?” says Tam.',
      'forgive her|i forgive you|it’s ok|you did right thing|i understand|you were kind|i forgive you orsolya|it’s not your fault|i don’t blame you|it was mercy|i’m not angry|it was kindness':
        '“Don’t be *quick* about it,” says Orsolya. “I shouldn’t trust it.”',
      'read it aloud|read story|read end|finish story|read to her|read page|read it out loud|read out loud|read aloud|read it to her|read page aloud|read rest':
        'You read it out. It’s a good story, and a little long in the middle. Where the page stops, somebody goes on with it, quite low, without a book.',
      'i would have helped|i could have helped him|he could have talked to me|i’d have helped|i wish he’d told me|if only he’d said something|i should have noticed|he could have trusted me|he should have trusted me|didn’t trust me|he should have talked to me|would have signed things for him|i’d have signed them|i would have signed for him|would have signed them for him':
        '“He thought that you’d *mind*,” says Orsolya.',
      'keep page|put in my pocket|fold it|hide page|put page back in book|put it back|put page in book|keep it safe|pocket page|fold page|put it back in ring|save page|fold it up':
        'You fold it. It does it by itself. It has learned the shape of somebody’s finger, and won’t lie flat for anyone.',
      'sit down|need to sit|i feel sick|lean on wall|sit on floor|my legs give way|feel faint|sink to floor|fall to my knees|i need to sit down|collapse|feel dizzy|sit':
        'You sit down. It’s the floor. Orsolya Vey looks at it, and at her silk, and comes and sits there too. You’ve never seen her before from the same *height*.',
      'write on page|write reply|write in margin|answer him|add my note|write back|write note|write something|write to him|add note|write underneath|write him answer|take pen|sign page':
        'You take her pen. There’s a bit of the margin left. You write, *I’d have signed them for you.* You blow on it, until it’s dry.',
      'say nothing|silence|wait|stay silent|stare at page|stand there|look at page|do nothing|stay quiet|stare at it|long silence|look at orsolya':
        'Nobody speaks. In the margin his little crossed-out crown goes on not wanting to be in the way.',
      'that’s so sad|so sad|poor king|poor man|poor aldric|poor guy|how sad|heartbreaking|oh no|that’s terrible|that’s heartbreaking|oh god|that’s awful|poor thing':
        '“He *thanked* me for the pencil,” says Orsolya. She has it still, behind her ear. It’s quite a short one, and has been chewed, at the king’s end.',
      'he was depressed|he needed help|he needed doctor|someone should have helped him|he needed friend|he was lonely|he was ill|he needed rest|you should have stopped him|he just needed rest|why didn’t you stop him|you could have stopped him|asked for holiday|he should have asked for holiday|he needed holiday|he just needed holiday':
        '“I cancelled two Thursdays,” says Orsolya. “I cancelled *August*.” She looks at what she has left in her hands. “It ought to have been somebody who knew how to do anything but cancel,” she says.',
      'laugh|laugh sadly|giggle|can’t help laughing|smile sadly|laugh through tears|smile|chuckle|i can’t help laughing':
        'It’s the last line that does it: *I do so hate signing things.* It comes out of you like a hiccup in church. There’s another one, straight after it, and that’s *hers*.',
      'need air|i need air|open window|get some air|go outside|need fresh air|leave room|walk out|walk away|look out of window':
        'You get the window open. It’s quite an ordinary sort of morning. Down in the yard somebody is shaking a rug.',
      'she loved him|you loved him|you must have loved him|did you love him|you cared about him|you were his friend|he loved you|you were good friend to him':
        '“He’d leave the door open when he read,” says Orsolya. “So that one could go on *working*.”',
      'head in my hands|put my head in my hands|cover my face|hide my face|face in my hands|bury my face in my hands|close my eyes|rub my eyes':
        'You put your face in your hands. They’re his hands. It’s no help at all.',
      'can’t forgive|i can’t forgive this|never forgive|i won’t forgive you|i’ll never forgive you|can’t forgive you|i don’t forgive you|unforgivable':
        '“*Good*,” says Orsolya. “Somebody ought to mind.”',
      'so angry|i’m so angry|i’m angry|i’m furious|angry|furious|i’m angry at him|i hate this':
        '“So was I,” says Orsolya. “I corrected the *comma*.” She shows you. It’s a very angry comma. It has gone through to the other side.',
      'thank you for being with him|thank you for staying with him|thank you|thank orsolya|thank you orsolya|i’m glad you were there|glad you were with him|he wasn’t alone':
        '“He held the *place*,” says Orsolya, “while I turned the page.” She shows you how: with one finger, lightly, as one holds a door that one is about to go through.',
      'give her ring back|give ring back|return ring|hand her ring|give orsolya ring|give her back ring':
        '“*Thank* you,” says Orsolya, and puts it on. One would think that you had picked up a glove.',
      'put ring on|put ring on my finger|wear ring|try on ring|ring on my own finger|try ring on|put her ring on':
        'It goes as far as the knuckle, and stops. There’s a small click, from the hinge, like somebody clearing her *throat*. You give it back.',
      'slap page on desk|slam page down|throw page at her|page on her desk|slam page on table|slap it on her desk|throw it on desk':
        'You bring it down on her desk. She has moved the *inkwell*. She did it before you had lifted your hand.',
      'show tam|show it to tam|show tam page|give page to tam|let tam read it|call tam show him|tam read this|tam look at this':
        'Tam reads it, with his lips. Then he goes back, and reads the one word again. “He’d ask me that, nights,” says Tam. “Whether it was *Thursday* yet.”',
      'look for end of story|end of story on back|look at back of page|turn page over|turn it over|check back|look on other side':
        'There’s nothing on the back but a sum. It’s *days*. He has taken off the weekends.',
      'saddest joke|saddest thing|saddest thing i ever read|sad joke|saddest joke i ever read|that’s dark joke':
        '“He was so *pleased* with it,” says Orsolya.',
      'open ring|look in ring|check ring for poison|check if there’s poison in ring|still poison in ring|look inside ring|examine ring|is there poison left':
        'You feel for the catch. She closes her hand, quite gently, as one does on a *moth*.',
      'died of signing|hated signing|hated signing things|hated signing so much he died|who hates signing that much|over signatures':
        '“People have died of *less*,” says Orsolya. “I have the file.”',
      'compare handwriting|check handwriting|is that his handwriting|compare writing|compare handwriting with death warrants|check writing|is this his writing':
        'You would know it anywhere. You’ve *forged* it for six years. He does the tail of the *y* just as you do. It comes to you that it may have been the other way about.',
      'daft man|you daft man|no friends|whole kingdom no friends|had no friends|he had no friends|whole kingdom and no friend':
        '“He had *three*,” says Orsolya. “He wrote them down, on his birthday. One was the cat.”',
      'cancel thursday|ban thursday|no more thursdays|abolish thursday|royal order cancel thursday|cancel thursday by royal order|outlaw thursdays':
        '“I had that *drafted*,” says Orsolya. “It only wanted his signature.”',
    },
    last: {
      'open ring|look in ring|inside ring':
        'There’s one white grain in it, and a very small piece of paper, folded and folded. *Sorry to be a nuisance. A.*',
      'read letter|read his letter|letter say|his letter|look at letter':
        'It isn’t to you, after the first line. It’s to *them*, down there in the square; and it’s all about you. He has got your name in it. He has spelt it right.',
      'throw ring away|throw ring out window|throw ring|throw poison away|get rid of ring|throw it out window|toss ring|throw it in river|throw dose away|throw ring in river|chuck ring out':
        'You have your arm back to throw it. “That’s the *river*, down there,” says Orsolya. You put it back on the sill, a good deal further over to your side.',
      'stop her|hold orsolya’s hand|please don’t|don’t drink it|step away from window|come away from window|hug orsolya|hug her|don’t take it|hold orsolya|don’t you dare|you don’t have to die|pull her away from window|don’t die|live orsolya|orsolya live|you must live|please live|you deserve to live|don’t do it|both live|let’s both live|take orsolya’s hands|don’t jump|take her hands':
        'You take her hand off the sill. There’s a white place on it, where the ring was. “One likes to leave a thing *finished*,” says Orsolya. She hasn’t taken the hand away.',
      'i forgive you|forgive her|forgive orsolya|i forgive you orsolya|you’re forgiven|i don’t blame you|it’s ok orsolya|it’s not your fault|i understand|you were kind to him|he forgave you':
        '“There’s nowhere to *sign* for that,” says Orsolya. One earring is shaking. The other two are still at war.',
      'arrest her|tam arrest her|call guards|arrest orsolya|guards|lock her up|throw her in jail|execute her|you’re under arrest|off with her head|put her in dungeon':
        '“Sir,” says Tam. He doesn’t stir. “I’d have to leave the *door*, sir.” You’ve never known him so slow.',
      'stay with me|help me orsolya|i need you|stay chancellor|work with me|we could do it together|stay orsolya|don’t leave|help me rule|i need your help|we can do this together|stay and help me|teach me|can’t do this without you':
        '“You hold your cup in the *left*,” says Orsolya. She looks for a paper to put straight. There isn’t one. She puts your collar straight.',
      'come to farm|come with me to farm|tam come with me|take tam to farm|come with me orsolya|all go to farm|we could all go|come with me tam|let’s all go|bring tam|take posy to farm|all of us':
        '“There are only two chairs,” says Orsolya. “He went to the sale for them himself. He came back with *candle wax* on his knees. He’d sat in every one, to see which you’d like.”',
      'ask tam|tam what do you think|look at tam|tam what should i do|turn to tam|tam advise me|what would you do tam|tam help me':
        '“I’d be outside it, sir,” says Tam. “Whichever *door* it was.”',
      'cry|i’m crying|sob|weep|tear up|start crying|burst into tears':
        'You cry. It’s quite loud. You haven’t been allowed one for six years, and it has *kept*.',
      'laugh|laugh with her|laugh too|giggle|burst out laughing|start laughing|snort':
        'You laugh as well. It isn’t his. It’s a good way lower down, and has a snort in it. Orsolya stops, to listen. “So *that’s* what it is,” she says.',
      'give orsolya crown|you be queen|give tam crown|be queen|take off crown|give crown away|give crown to orsolya|you should be queen|make orsolya queen|you take crown|orsolya should rule|offer her crown|put crown on orsolya|push her onto balcony|push orsolya onto balcony|crown orsolya':
        'You hold out the crown. She looks at it as one looks at somebody’s wet dog. “I’ve run it for eleven years,” says Orsolya, “so as not to have to wear the *hat*.”',
      'need minute|give me moment|i don’t know|can’t decide|wait|let me think|think|i need time|i need to think|i don’t know what to do|not ready|i’m not ready|i need minute|just minute|one moment':
        '“Nobody’s coming through here, sir,” says Tam, “until you’ve *had* it.”',
      'drink poison|take dose|drink it|take poison|take it myself|drink dose|i’ll take it|swallow it|drink it myself|take last dose|jump|jump out window|jump off balcony|poison myself':
        'There’s a hand on your wrist. It’s a large one, in a steel glove. “No, sir,” says Tam. In eleven years it’s the first time that he has said it to anybody in a crown.',
      'look at bed|say goodbye to him|say goodbye to king|talk to aldric|look at king|goodbye aldric|say goodbye aldric|thank aldric|thank him|goodbye sir|what would you do aldric|bow to him|kiss his forehead':
        'You look over at the bed. He’s as he always was when there was a crowd: lying quite still, with his eyes shut, in the hope that it would turn out to be for *you*.',
      'tell crowd to go home|shout at crowd|close curtain|shut window|close window|make them go away|go away|draw curtains|close curtains|tell them to be quiet|tell them come back tomorrow|send them home':
        'You pull the curtain across. There’s a cheer. They think that you’re about to open it.',
      'deep breath|breathe|take deep breath|calm down|chin up|stay calm|straighten my robe|fix my collar|get ready|fix my crown|straighten crown|compose myself':
        'You breathe in. Out in the square it goes quiet, one row after another, right to the back. You’d forgotten that they could *hear* you do that.',
      'look at crowd|wave at crowd from inside|peek at crowd|look out window|look outside|peek through curtain|listen to crowd|look down at people':
        'You look. There’s a small girl on somebody’s shoulders, with a saucepan on her head. She’s doing the wave. She’s doing it with the *left*.',
      'you loved him|you must have loved him|you miss him|she loved him|you loved him orsolya|he loved you|you were in love|you miss him too':
        'She puts the ring straight on the sill, with one finger. “It was never *minuted*,” says Orsolya.',
      'pack our bags|pack my bags|pack bags|let’s pack|get ready to leave|pack|get my things|pack my things|tam pack':
        '“Mine’s behind the door, sir,” says Tam. “It’s been there since the first *arrow*.”',
      'hold tam’s hand|hug tam|shake tam’s hand|take tam’s hand|shake hands with tam|hug captain|offer tam my hand|embrace tam':
        'You put out a hand. Tam looks at it. One doesn’t, with a king. He takes off the *glove*.',
      'tired of pretending|i’m tired of lying|tired of lying|sick of pretending|no more pretending|can’t pretend anymore|i can’t pretend any more|tired of acting':
        '“You were never very *good* at it,” says Orsolya. “You kept saying thank you.”',
      'never wanted it|never wanted this|never wanted any of it|didn’t want any of it|never asked for this|i never wanted to be king|never wanted crown':
        '“No,” says Orsolya. “That makes *two* of you. The people who want it are all called Ard.”',
      'good friend to him|you were his friend|you were good friend to him|good friend to aldric|his only friend':
        '“I was his *diary*,” says Orsolya. There’s a place in her voice, just there, where something has been rubbed out.',
      'pour dose into plants|pour dose in flowerpot|dose in flowerpot|pour poison in plant|pour it away|empty ring|drop dose in flowerpot|pour last dose into plants':
        'You hold it over the fern, and press. Nothing comes out. “It only opens for *me*,” says Orsolya. “I had it made so. I didn’t want anybody to be hurt.”',
      'let them shout|let them shout minute|they can wait|let them wait|crowd can wait|ignore crowd|let crowd wait|let them shout a minute':
        '“They’ll be a while, sir,” says Tam. “There’s only the two verses; but they do the *first* one twice.”',
      'you lied to me|lied for eleven years|you lied|liar|you lied to me for eleven years|you’ve been lying to me|you lied for years':
        '“*Six*,” says Orsolya. “For the other five I hadn’t met you.”',
      'ruined perfect murder|ruined your plan|i ruined everything|spoiled your plan|sorry i sat up|ruined perfect murder by getting out of bed|messed up your plan':
        '“I’d written the *sermon*,” says Orsolya. She seems, on the whole, to be glad that she needn’t hear it.',
      'send duke to farm|duke to farm|send ard to farm|make duke milk cows|send duke instead|duke can have farm':
        '“And what have the *cows* done?” says Orsolya.',
      'laugh like door|you laugh like door|nice laugh|funny laugh|your laugh|strange laugh|you’ve got funny laugh':
        '“It hasn’t been *used*,” says Orsolya. She tries it again, rather lower, with a hand over her mouth.',
      'hang dressing gown on balcony|dressing gown on balcony|put dummy on balcony|wave dressing gown|let them cheer at dressing gown|hang his robe on balcony|put crown on broom':
        'You put it out, on the end of a curtain rod, and work one sleeve. There’s a roar. It’s a full minute before you see that they are quite *happy* with it.',
      'eat something|have breakfast first|breakfast first|have his egg|i’m hungry|need cup of tea|tea first|have some toast':
        'There’s an egg, under a hat. It’s been there since eight. Tam has the top off before you can reach for it, and eats a third, and *waits*. “It’s only an egg, sir,” says Tam.',
    },
  },
};
