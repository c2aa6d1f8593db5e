/*
 * Holds canned prose replies for things a player may type, as one constant table with no logic or
 * state of its own. Each entry pairs a key, a run of alternative phrasings joined by vertical
 * bars, with the single passage that answers them. The entries under `tale` are not tied to a
 * scene, while those under `scenes` are grouped by scene name, from `opening` to `last`. Some
 * phrasings sit in both levels with different passages: "sit with finn" has one reply in `tale`
 * and another in `far-bank`. The import is type-only, so it is erased on compilation and adds no
 * run-time dependency.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * The key 'thank morwenna|thanks morwenna' gives two phrasings one reply, so a new wording joins
 * an existing key between bars. Phrasings are lower case and mostly drop articles: "help old man
 * into boat". Keep the curly apostrophes, since a straight one would end the single-quoted string.
 * A whole key must be unique within its block, as a repeated property name in one object literal
 * is a type error. Five entries, such as the orange and pyjamas ones, are written out identically
 * in `opening` and `gas`, so change both copies together. Asterisks in replies mark stressed
 * words.
 */
export const ferrywomanReactions: StoryReactionsToPlayer = {
  tale: {
    'read dog’s collar|dog’s collar|look at collar|read collar|dog tag':
      '*BISCUIT*, it says, and a telephone number, with two figures fewer than they have now. The dog holds up his chin until you have finished.',
    'look into lantern|what’s in lantern|look inside lantern|open lantern|what burns in lantern':
      'There is no wick in it, and no oil. There is a small green flame, and if you look for long enough there is somebody’s *kitchen* in it. “That’s someone being thought of,” says Finn. “It runs on that.”',
    'give finn coat|put coat round finn|wrap finn|give boy coat|dry finn|give him jumper':
      'You put your coat round Finn. It is wet through before you have done up the button. “It’s *nice*, though,” says Finn, and keeps it on.',
    'hug finn|cuddle finn|hold finn close|hold finn tight|hug boy':
      'You put your arms round Finn. It is like hugging a rained-on hedge. He stands it for as long as a boy of ten can. “You can do it *once*,” says Finn.',
    'pet dog|stroke dog|pat dog|scratch dog':
      'You scratch the dog behind the ears. He is a little thin, where he was solid. He leans on your leg with all the weight that he has left.',
    'throw stick|throw ball for dog|play fetch|play with dog':
      'You throw it, low, along the fog. The dog goes after it over the water, and is back before anybody can say that dogs can’t. He drops it on your foot. He would like it thrown again.',
    'call dog|come here dog|whistle dog':
      'The dog looks round, to see whether there is another dog. Then he comes and sits on your feet.',
    'skip stone|throw stone in river|throw stone|skim stone':
      'You skip a stone. It goes seven times. Then, out in the fog, it comes back, five. “They’ve nothing to *do* out there,” says Finn.',
    'touch water|hand in water|put hand in river|dip hand':
      'You put your hand in. It is cold, and then it is somebody’s hand, and then it is only cold. “It does that,” says Finn.',
    'drink water|taste river|sip river':
      'You taste it. Iron, oranges, and something that you last had at your grandmother’s. You find that you have sat down.',
    'jump in river|jump in|dive in|swim':
      'You get as far as one leg over the side. There is a hook in the back of your collar. “Everybody tries it *once*,” says Morwenna, and puts you back on the thwart.',
    'row|help row|take oar|row for her|give me oars':
      'You take an oar. It does not fight you; it waits, with great patience, for you to stop. “You’ll want to *sit* first,” says Morwenna, and takes it back. “That’s a year’s wages, that advice.”',
    'sing|sing song|hum tune|sing to them':
      'You sing the first thing that comes. By the second line somebody has the harmony. By the third it is everybody, and none of them knows where they know it from.',
    'dance|dance with finn|dance in boat':
      'You dance. There is room for about one step of it. The boat takes it up, and then the river does, and it is Finn who has to say *sorry* to the passengers.',
    'tell joke|joke|make them laugh':
      'You tell the one about the horse. There is a silence. Then somebody at the back, who has been dead since teatime, gets it. It goes round the boat like a dropped plate.',
    'hold up lantern|lift lantern|raise lantern|shine lantern':
      'You hold it up. The fog comes closer to look. “Lower,” says Morwenna. “It’s their *feet* they want.”',
    'blow out lantern|put out lantern|turn off lantern':
      'You blow on it. The flame leans over, politely, and comes back. “It’s not *that* sort of light,” says Finn.',
    'read name|look at name|names in boat|look at thwart':
      'There are names cut in the thwart, one under another, with the dates of a career. The last is *M. Hale*. There is room under it. You put your hand over the room.',
    'sit with finn|sit next to finn|sit by boy|sit down beside him':
      'You sit down next to Finn. He moves up, though there was room. After a bit your elbow is wet, and it doesn’t seem to matter.',
    'give finn food|give finn sandwich|share food|give boy chocolate|give sweets':
      'You give it to Finn. He holds it under his nose with his eyes shut. “I can do about *half* of it, like this,” says Finn.',
    'take photo|selfie|take picture|film':
      'You take it. It shows you, in a boat, beside a great many warm places in the fog. You look as if somebody had just said your name.',
    'phone someone|call my mum|ring mum|text mum':
      'It rings, at home, in the hall. You let it ring until you can hear the coats. Then you put it away, because it is four in the morning, and she would pick up.',
    'pray|say prayer|cross myself':
      'You say the one that you know. All down the boat hats come off, whether or not there are hats.',
    'thank morwenna|thanks morwenna': '“Mm,” says Morwenna. She rows three strokes rather well.',
    'i am scared|i’m scared|i’m frightened|this is scary':
      '“That’s the *alive* in you,” says Morwenna. “Keep it warm. It’s what they come to look at.”',
    'i lost someone|my dad died|my mum died|my gran died|my friend died':
      'Nobody says that they are sorry. Morwenna stops rowing, which is more. “Did they come by night?” she says. “Then I had them. I had them *sitting down*, and they went over dry.”',
    'i want to stay|i’ll stay|i like it here':
      '“That’s the oranges,” says Morwenna. “It wears off by breakfast.” She looks at you twice. “It generally wears off.”',
    'finn come home with me|come with me finn|i’ll look after you finn':
      '“You’ve got a *carpet*,” says Finn. He says it kindly. He looks down at the water that is always round his shoes.',
    'play game|i spy|play with finn':
      'You play I Spy. It is all fog, so it goes quickly. Finn wins with something beginning with L that you don’t see for another ten minutes, and then it is a *lighthouse*, and there has not been one since 1902.',
    'wring jersey|wring out jersey|wring his jersey|squeeze jersey|wring sleeve|squeeze water out':
      'You wring out the hem. It fills your shoe, and then his, and the jersey isn’t a drop the lighter. “There’s a *knack*,” says Finn. “I haven’t got it either.”',
    'take off jersey|take jersey off|pull jersey off|change jersey|swap jersey|wave jersey|borrow jersey':
      'You get it off over his ears. Under it there is another, as red, and as wet, and there is one under that. “It goes *all the way down*,” says Finn.',
    'good boy|who’s good boy|good dog|cute dog|aww dog|hello dog|lovely dog':
      'The dog’s whole back half goes. Two of those present look round as well, and one of them, you could swear, has *straightened up*.',
    'nice arms|fantastic arms|strong arms|great arms morwenna|you look strong|you’re strong|big muscles|do you work out':
      '“That’s the *dead*,” says Morwenna. “They’re no weight. It’s what they’re carrying.” She has pushed up a sleeve, though, and she hasn’t pulled it down.',
    'throw orange peel|throw peel in|float peel|which way river goes|see which way river flows|drop orange in river|throw orange':
      'It goes upstream a little, to look at the steps, and then down, and then straight across, like somebody who has remembered what they came in for.',
    'long shift|hard shift|long night nurses|you must be tired nurses|thank nurses|thanks for your service':
      '“Twelve hours,” says the nurse, “and then the *bus*.” She takes off a shoe, and looks into it, and drops it in the river, and then, with great care, the other one.',
    'ask for manager|speak to manager|rubbish service|complain|one star|want refund|bad service':
      '“*I’m* the manager,” says Morwenna. There is a box for suggestions, too, nailed up under the thwart. There is one in it, from 1923. It says LESS RIVER.',
    'not crying|i’m not crying|it’s just fog|fog in my eye|something in my eye|got something in my eye':
      '“It *gets* in,” says Finn. He gives you the end of a sleeve to do it with. You are a good deal wetter afterwards, and it does seem to help.',
    'kiss morwenna|kiss morwenna cheek|kiss morwenna on cheek|peck on cheek|give morwenna kiss':
      'It tastes of tar and salt. “*Cheek*,” says Morwenna, which may be the word for where it was, or for you.',
    'shake finn hand|shake hands with finn|high five finn|fist bump finn|high five':
      'Finn does it properly, as somebody once took the trouble to teach him. It runs up your sleeve as far as the elbow.',
    'just saying|you always say that|been saying since 1988|just saying since 1988|you said that before|you keep saying that':
      '“It’s still *true*, though,” says Finn. He does a sum on wet fingers. “I’ve said it more than anybody’s ever said anything.”',
  },
  scenes: {
    opening: {
      'help old man into boat|help him in|help him into boat|help old man in|help passengers in|help them in|give old man hand':
        'You have him by the elbow before you think. He stops, with one slipper in the air. “I’d *got* it,” says the old man. So you let go; and he steps over by himself, and looks round to see who saw.',
      'look at old man’s face|look at old man|old man’s face|look at his face':
        'He has a crease down one cheek, from the pillow. He is looking at his own hand on the rail, and opening it, and shutting it. “It doesn’t *hurt*,” says the old man.',
      'is dog with anybody|is dog with anyone|whose dog is it|who does dog belong to':
        '“He was *fetching* something,” says Finn. “He’s still got it.” It is a stick. It’s a very good one.',
      'help him in|help old man in|help them in|give a hand|take his arm|lift dog':
        'You have put out a hand before you think. The old man looks at it, and at the boat, and steps over by himself, very straight. “*Told* you,” says Morwenna, not unkindly.',
      'ask old man name|who old man|talk to old man':
        '“*Pyjamas*,” says the old man, looking down. “Would you credit it. I’ve a suit.”',
      'get in boat|step in boat|climb aboard|board':
        'You step in. The boat dips for you, and only for you. Everybody looks down at the water line, and then, with tact, at something else.',
      'smell oranges|sniff|smell river':
        'Iron, and then oranges. There is a crate of them on the quay, marked for somewhere that has not been there since the war.',
      'count passengers|count them':
        'You count them. You get a different number going back. “Don’t,” says Morwenna. “They count *you*.”',
      'good|fine by me|ok finn|suit yourself|up to you':
        '“*Good*,” says Finn. He had got ready to be argued with. He doesn’t know where to put it.',
      'you should get out|you have to get out|get out finn':
        '“Everybody says that *once*,” says Finn. He sits down on the coil of rope, which has a dent in it of about his size.',
      'wipe steps|clean steps|careful steps slippery|mind step':
        '“Mind the green one,” you say. They all mind it, though there is nothing left in any of them to break. They seem to like being told.',
      'salute|bow|wave at them':
        'You do it. One of the nurses does it back, and gets a look from the other, and does it again.',
      'this is dream|am i dreaming|pinch myself|is this real':
        'You pinch your arm. It hurts. “They can’t do that,” says Finn, with interest. “Do it again.”',
      'eat orange|take orange|peel orange|catch orange|fish out orange|have orange|share orange|pick up orange':
        'You fish one out, and peel it. All round you heads come up. Nobody asks. You go from one to the next, and hold a piece under every nose.',
      'put lantern down|put down lantern|set lantern down|put light down|drop lantern':
        'You put it down by your feet. It shows a great many slippers, and the places where slippers were. Everybody moves a bit nearer to everybody else, until you have picked it up again.',
      'nice pyjamas|like your pyjamas|love pyjamas|sorry about pyjamas|pyjamas very formal|smart pyjamas|cool pyjamas':
        '“They’re the *good* ones,” says the old man. “She keeps them for hospitals.” He does up the top button, and holds himself so that you can see the piping.',
      'give old man coat|give old man my coat|give old man shoes|lend old man slippers|offer old man coat|give old man blanket|old man must be cold':
        'He lets you put it on him, and stands as one stands for a tailor. It hangs there with hardly anybody in it. “I’d only take it *with* me,” says the old man, and gives it back, folded.',
      'give lantern to old man|hand lantern to old man|hand lantern to nurse|pass lantern|let old man hold lantern|let nurse hold lantern|give lantern to dog':
        'You hold it out. The flame looks at who it is, and leans, with great tact, back towards you. “It wants somebody *breathing*,” says Morwenna.',
      'you’re welcome|say you’re welcome|don’t mention it|no problem|hello finn|hi finn|hullo finn|hello everyone|say hello':
        'It goes up the steps from one to the next, like a bucket at a fire; and *thank you* comes down again, from people who had said it already. “Now you’ve *done* it,” says Finn.',
      'hold lantern low|hold lantern lower|lower lantern|lantern low so they see steps|light steps|shine lantern on steps|light their feet|show them steps':
        'You hold it down by the green step. All along the queue people find that they have feet, and are pleased to see them. “*There*,” says Morwenna, to the river. “That one can be taught.”',
      'not waiter|i’m not waiter|not your waiter|do i look like waiter|tips go in hat|tip jar|where’s my tip|tips welcome|any tips':
        'The old man feels in the pocket of his pyjamas, and puts something into your hand, and closes your fingers on it. It is a peppermint, with fluff. “For *yourself*,” he says.',
      'that’s harsh|bit harsh|isn’t that bit harsh|isn’t that harsh|isn’t that mean|bit mean|that’s cruel|too hard on them|that’s cold|have heart|be nice to them':
        'A lady of ninety-six comes down the last step, without a hand on her anywhere, and looks round to see who saw. “Go on,” says Morwenna. “Tell *her* it’s harsh.”',
      'help when she’s not looking|help while she isn’t looking|help behind her back|secretly help|sneak help|secretly help him':
        'You get an elbow as far as the last step. “I’ve no eyes in the back of my head,” says Morwenna, with her back to you. “It’s the *boat* that tells me.” The boat has moved off by a foot.',
      'tickets please|check tickets|ask for tickets|collect tickets|collect fares|where’s your ticket|see your tickets':
        'They all look, in pockets that most of them haven’t got. The younger nurse finds hers. It is for the number nine, and she reads it for rather a long time.',
    },
    gas: {
      'look in old man’s pockets|what’s in pyjama pocket|what’s in his pocket|search his pockets|check his pockets|look in pyjama pocket':
        'A handkerchief, ironed into four, and a list. *Milk. String. Turn off gas.* It isn’t in his writing.',
      'ring his house|call his wife|phone his house|call his house|ring jean|phone jean':
        'You hold the telephone out, so that he can hear. It’s engaged. “That’ll be her *sister*,” says the old man, greatly struck. “She’s up, then.”',
      'turn round|turn boat round|turn back|go back for gas|row back|turn round just once':
        '“She only goes the one way,” says Morwenna, and pats the boat. “I did try. One gets there just the same, with a stiff *neck*.”',
      'hold his hand|take his hand|hold old man':
        'You take his hand. It is dry and light, like a glove that has come back from the cleaner’s. “She always checks it,” says the old man. “*She* does the gas.” The boat stops rocking.',
      'sit him down|make him sit|help him sit|sit down please':
        'You put a hand under his elbow, and he folds up, knees first. “I’ll be no *trouble*,” says the old man.',
      'i’ll turn it off|i’ll go and check|i’ll check gas|give me address|i’ll go to your house|go round in morning and look|i’ll go round in morning|i’ll pop round|go round tomorrow|go check':
        '“*Would* you?” says the old man. He tells you the number, and about the gate, and which ring. He says it twice. The second time he is already sitting down.',
      'call fire brigade|call police|ring gas company|phone his wife':
        'You ring. “Emergency,” says a woman. You look at the old man in his pyjamas. You find that you don’t know how to put it. “It’s all right,” says the old man. “You *rang*.”',
      'tell him he is dead|you’re dead|you died':
        'Nobody breathes, which most of them were not doing. “I *know*, son,” says the old man. “It’s the gas that I’m worried about.”',
      'ask nurse help|ask nurses help|nurses help him|nurse help him|get nurse|nurse talk to him|ask nurse to talk to him|nurses speak to him':
        'The younger nurse has already moved along. She does it as they do on nights, without its looking like anything. “Budge up, my love,” she says to him.',
      'i forget things too|i always do that|happens to me':
        '“Do you?” says the old man. He is so pleased that he forgets it for the length of a bridge.',
      'make him laugh|joke gas':
        'It gets as far as his moustache. “She’d have *hit* you with something,” says the old man, fondly.',
      'eat orange|take orange|peel orange|catch orange|fish out orange|have orange|share orange|pick up orange':
        'You fish one out, and peel it. All round you heads come up. Nobody asks. You go from one to the next, and hold a piece under every nose.',
      'put lantern down|put down lantern|set lantern down|put light down|drop lantern':
        'You put it down by your feet. It shows a great many slippers, and the places where slippers were. Everybody moves a bit nearer to everybody else, until you have picked it up again.',
      'nice pyjamas|like your pyjamas|love pyjamas|sorry about pyjamas|pyjamas very formal|smart pyjamas|cool pyjamas':
        '“They’re the *good* ones,” says the old man. “She keeps them for hospitals.” He does up the top button, and holds himself so that you can see the piping.',
      'give old man coat|give old man my coat|give old man shoes|lend old man slippers|offer old man coat|give old man blanket|old man must be cold':
        'He lets you put it on him, and stands as one stands for a tailor. It hangs there with hardly anybody in it. “I’d only take it *with* me,” says the old man, and gives it back, folded.',
      'give lantern to old man|hand lantern to old man|hand lantern to nurse|pass lantern|let old man hold lantern|let nurse hold lantern|give lantern to dog':
        'You hold it out. The flame looks at who it is, and leans, with great tact, back towards you. “It wants somebody *breathing*,” says Morwenna.',
      'grab sides|hold on to sides|hold sides|hold on tight|steady boat|balance boat|everybody lean left|lean other way|sit still everyone|stop boat rocking':
        'Everybody gets hold of something, and leans. For as long as it takes the boat to make up its mind, the dead are hanging on for *dear life*. The younger nurse catches your eye, and snorts.',
      'dog sit on his feet|make dog sit on feet|put dog on lap|put dog on his lap|use dog|dog sit on him|give him dog|let him hold dog':
        'The dog sees what’s wanted, and does it, with a sigh, all over the old man’s slippers. “Well, I can’t get up *now*,” says the old man, who is up. “He’s comfortable.”',
      'turn boat round|turn boat around|turn boat|turn back|go back|row back|we have to go back|turn around':
        '“She doesn’t go *back*,” says Morwenna. “She goes over, and then she goes over the other way.” The old man looks from one of you to the other, like a child at a party that has gone on late.',
      'pretend ring neighbour|pretend to phone|pretend to call|fake phone call|ring neighbour|call neighbour|phone next door|pretend to ring his neighbour':
        'You put your thumb to your ear, and say *yes*, and *thank you so much*. “Who was that?” says the old man. You say, next door. “You want to keep *in* with them,” he says, looking at your thumb.',
      'you always checked|checked every night|always checked gas|you’d have checked|never forget gas|you’re careful man|always so careful':
        '“I do the *windows*,” says the old man. “She’s gas. We never talked about it. It’s how it fell out, in 1961.”',
      'morwenna help|morwenna help me|little help morwenna|help me out here|bit of help|morwenna do something|morwenna talk to him':
        'Morwenna puts in a stroke, and then another, very even. You have never been told so plainly, by somebody’s shoulder blades, that you were doing quite *well*.',
      'left iron on|left my iron on once for three days|left my oven on|left iron on for week|story of leaving iron on|left tap running|i left mine on once|left oven on':
        '“And it didn’t burn *down*?” says the old man. It didn’t. He has it out of you what was under it, and for how long, and looks like a man who has had good news from abroad.',
      'gas company can’t reach you|can’t send you bill|won’t get bill|gas company can’t reach you here|no more bills|no more gas bill|gas company|gas bill':
        '“*Can’t* they?” says the old man. You see it get to him, from a long way off, like the first warm day. “They’ve been after me since the *spring*,” he says.',
      'sniff air|smell gas|can’t smell gas|sniff for gas|that’s river|smells like river|don’t smell gas':
        'You smell the air for him: iron, oranges. He shuts his eyes and smells it, too, right to the bottom. “It’s not *ours*, then,” says the old man. He seems a little sorry.',
      'pretend to turn off gas|mime turning off gas|turn invisible knob|there it’s off|say it’s off|pretend to switch it off|pretend to turn it off|mime switching off stove':
        'You take hold of the dark between finger and thumb, and turn it to the right. “*Left*,” says the old man. You turn it to the left. “There’s a click,” he says. You do the click.',
      'pull him down|pull him down by pyjamas|pull pyjama cord|pyjama cord|grab his pyjamas|yank him down|tug his pyjamas|pull his trousers':
        'You have hold of the cord. He comes down a little way, and the trousers a little further. “*Steady*,” says the old man, gathering what there is to gather. “There are ladies dead here.”',
      'tell jean|message for jean|pass message to wife|i’ll tell your wife|tell your wife|give your wife message|anything to tell your wife':
        '“Tell her that the spare key’s in the *teapot*,” says the old man, and gets hold of your sleeve. “No. She knows that.” He looks for the rest of it all along the boat. “Well, tell her the teapot,” he says.',
    },
    'far-bank': {
      'look at faces|look at people on bank|see who they are|look at their faces':
        'You see only the backs of heads, and hands. Everybody on that bank is looking at somebody. Nobody at all is looking at the *boat*.',
      'count lights|count candles|how many lights':
        'There were forty, and forty people have got out. It comes out exactly. “I know,” says Finn. “I do it every *night*.”',
      'fold my arms|fold my arms as well|fold my arms too|arms folded too':
        'You fold yours as well. Finn looks to see how you do it. “You’ve left your *thumb* out,” he says, and tucks it in for you.',
      'say there you are|there you are finn':
        '“There you are,” you say. Finn looks at you for a good while. “That’s not *it*,” he says. “But you can have the lantern side.”',
      'sit with finn|stay with finn|wait with him':
        'You sit down in the bottom of the boat with him, among the coats that people have left. He lets you have the dry bit. There isn’t one. He *points*.',
      'wave|wave at lights|call out hello|shout hello':
        'You wave. All along the bank, low down, the lights stop what they are doing. Then, one after another, they wave.',
      'look for my gran|is my dad there|look for someone i know|find my grandad':
        'You look. There is one of them that stands the way that somebody used to, at a gate. You hold the lantern still. So does she. “That’s near *enough*,” says Morwenna, behind you.',
      'push finn out|carry finn|lift finn out':
        'You pick him up. He weighs what a bucket weighs. You get him as far as the side, and there he is, back on his rope, with his arms folded. “I’ve been *carried*,” says Finn. “It doesn’t count.”',
      'ask who should say it|who do you want|whose voice':
        '“You’d know if you heard it,” says Finn. “It’s a bit *cross*.”',
      'bye|goodbye everyone|say goodbye|safe journey':
        '“Goodbye,” you call. “*Mind the step*,” somebody calls back, out of sheer habit.',
      'hold lantern to his face|hold lantern up so they can see his face|shine lantern on finn|light up finn|so they can see finn|show them his face|hold lantern over finn|show them finn':
        'You hold it next to his face. Some of the lights come up a little way to look, and are very sorry: they had thought for a moment that he was *theirs*. “It’s all right,” Finn tells them. “I get that a lot.”',
      'shout finn is here|shout finn is here across fog|finn is here|shout who’s here for finn|who’s here for finn|call out finn name|anyone here for finn|shout for finn|shout his name':
        '“*Finn!*” goes out over the mud; and “Finn?” say a great many kind voices, further and further back, asking one another. “They’ll be ages, now,” says Finn. “They’re ever so *thorough*.”',
      'unfold his arms|unfold finn’s arms|uncross his arms|open his arms':
        'You unfold one. While you are doing the other he folds the first. “I can do this for *years*,” says Finn, and so he can.',
      'pick up little light|pick up one of candles|pick up candle|take candle|take little light|grab one of lights|steal candle|pick up light to see what it is':
        'You have it in your hand. It is warm, and it is somebody’s whole attention, and it wasn’t meant for you. “*Sorry*,” you both say, and it goes back to looking.',
      'she’s not here yet|she isn’t here yet|not here yet|she’ll come one day|she’s on her way|maybe next time|she’ll come':
        '“She’ll be *years*,” says Finn. “She’s got a bus pass.” He says it with his chin up, like a boy whose mother can lift a piano.',
      'glad you stayed|i’m glad you stayed|glad you’re here|happy you stayed|i’d miss you finn|want you to stay|good that you stayed':
        '“Are you?” says Finn. He looks at the place where he didn’t get out, and then at you. “Nobody’s ever said it *that* way round,” he says.',
      'not fair on you|that’s not fair on you at all|so unfair|that’s unfair|unfair|you can be cross|i would be cross|be cross if you like|it’s ok to be angry':
        '“It *isn’t*, is it?” says Finn. He kicks the boat. It hurts neither of them. “Everybody always tells me how *peaceful* it is.”',
      'forgotten at school|i got forgotten at school|nobody picked me up|my mum forgot me at school|got left behind once|nobody came for me|i was always last':
        '“Did you sit on the *wall*?” says Finn. You did. “With your bag on your knees?” He moves up; and for a while the two of you wait, as one does, looking as if you liked it.',
      'morwenna say it to him|morwenna you say it|morwenna you could have said it|why didn’t you say it morwenna|morwenna could have said it to him|morwenna say there you are':
        '“I *did*,” says Morwenna. “In 1988. He was very nice about it. He said that I’d got the wrong *coat* on.”',
      'water in your ears|maybe they said it quietly|maybe you didn’t hear|have you got water in your ears|clean your ears|said it quietly|wash your ears':
        'Finn puts his head on one side, and hops. A good deal comes out, and with it a very small fish. He listens again. “*No*,” he says. “But it’s louder.”',
      'morwenna say something|say something morwenna|you’re being useless|morwenna useless|don’t just sit there morwenna|say something nice to him':
        'Morwenna opens her mouth. She has two hundred years of things that one says, and you watch her go through them, and put every one of them back. “Budge *up*,” she tells the boy.',
      'push off|push boat off|push boat off before he decides|cast off|row away|row away quickly|let’s get away from here':
        'You put a foot against the bank, and shove. “I *was* just going to,” says Finn, when there are ten yards of water behind you. “But you pushed.” You have never seen anybody so obliged to you.',
      'leave jersey on bank|leave his jersey|leave your jersey as sign|leave sign|leave sign for them|hang jersey on bank':
        'You hang it on a post, where it drips, very red, in the light. By the time that you have sat down Finn has it on again. “It *follows* me,” he says. “It’s like a dog, but with arms.”',
      'leave note on bank|write finn was here|write finn in mud|leave message on bank|write his name in mud|write note for them':
        'You write it in the mud with your heel, and an arrow. The river comes up, and reads it, and takes out the arrow. “It knows where I *am*,” says Finn.',
    },
    auditor: {
      'you’ve come to take him|come to take finn|you want to take him|you’re taking him away':
        '“Only *across*,” says the Auditor. “I have brought him a towel.”',
      'read finn’s line|read finn’s line in ledger|find finn in ledger|what does it say about finn|finn’s page|look for finn in ledger':
        '*FINN, 10. One jersey (wet). One ball. Carried forward.* And next to that again, *carried forward*, and again, right off the edge, until it is nearly all arrows.',
      'look at his watch|look at auditor’s watch|what does his watch say|check his watch':
        'It has only the one hand. It has got as far as *Friday*.',
      'hide finn|stand in front of finn|hide boy|put finn behind me':
        'You stand in front of Finn. The river runs out from under your heels, where he is dripping. The Auditor looks at it, and then, which is good of him, at the sky.',
      'dry jersey|wring jersey|wring it out':
        'You wring out a sleeve. It goes on for some time. You could have filled a bath. “We had a *man* do that,” says the Auditor. “He retired.”',
      'hit auditor|punch auditor|push auditor|push him in':
        'Your hand goes into his coat, and comes out at the cuff, with a receipt. “*Received, one blow*,” the Auditor reads out. “I’m afraid that I have to keep the top copy.”',
      'steal ledger|grab ledger|take ledger|throw ledger':
        'You have it under your arm, and he has it under his. It is the same one. “They do *try*,” says the Auditor.',
      'bribe him|offer money|pay for finn|how about money':
        'He looks at what you are holding out as a vegetarian looks at a ham. “It isn’t *that* kind of outstanding,” says the Auditor.',
      'beg|please let him stay|leave him alone|he’s child':
        '“I have a *form* for that,” says the Auditor. He looks through his pockets. He goes on looking for longer than a man needs who has only two. “It seems to have got wet,” he says.',
      'don’t worry finn|it’ll be ok finn|i won’t let him|hold finn hand':
        'Finn puts his hand in yours. It is like holding a fish that trusts you. “He’s quite *polite*,” whispers Finn. “That’s how you know.”',
      'hide jersey|hide jersey under my coat|cover jersey|hide red jersey|button coat over jersey|cover up finn':
        'You do up your coat over the whole of him. It comes through at once, down the front, in the shape of a boy. “I see that you were expecting *rain*,” says the Auditor.',
      'offer seat and cup of tea|offer him cup of tea|give auditor cup of tea|make auditor tea|offer auditor tea|give him tea and biscuit':
        '“Oh,” says the Auditor. Nobody has ever. He sits down on the green step to drink it, and gets up with a green seat.',
      'offer orange|give auditor orange|offer him orange|orange and seat|give orange|have orange|throw orange at him':
        'He sets it down in the middle of the ledger, and looks at it for some time. “I shall have to enter this,” says the Auditor. “And there’s no column for *round*.”',
      'morwenna don’t hit him|don’t hit him|please don’t hit him|don’t hurt him|calm down morwenna|sit down morwenna|morwenna don’t|hold morwenna back|easy morwenna':
        '“I’ve not *touched* him,” says Morwenna. It’s quite true. He has gone up two steps by himself, and is telling the ledger that it was to look at the tide-mark.',
      'can’t have him|you can’t have him|you can’t take him|you’re not having him|over my dead body|put that in your book|write that down|not taking him':
        '“*Cannot have him*,” the Auditor writes, and blots it. He turns the book round, so that you can see that it is spelled correctly, and stands in the column for weather.',
      'he’s crew|he’s with us he’s crew|he’s staff|finn works here|he works here|he’s our cabin boy|he’s one of us|part of crew':
        '“In what *capacity*?” says the Auditor. Everybody looks at Finn. “I do the bridges,” says Finn. The Auditor looks right through the Bs.',
      'lonely job|lonely job counting people|must be lonely|must be lonely job|do you get lonely|sad job|poor you|horrible job|must be hard job|don’t you hate your job':
        '“One has the *numbers*,” says the Auditor. “There was a seven, once, that I was rather—” He shuts the ledger on his finger, and leaves the finger there.',
      'finn get behind me|get behind me finn|get behind me|stay behind me|finn stay close|keep finn behind me':
        'Finn gets behind you. It is like being backed up by a gutter. “Is he still *there*?” says Finn, into your coat; and the Auditor says, quite kindly, that he is.',
      'drip on ledger|drip jersey on ledger|drip wet jersey over his ledger|wet ledger|smudge ink|blow on ink|splash ledger|pour water on book|ruin ledger|spill on book':
        'For a moment it is a very good blue mess. Then, one after another, the names get up, and shake themselves, and go back to their lines. “They’re *used* to water,” says the Auditor.',
      'morwenna eat him|go on morwenna eat him|morwenna get him|bite him|morwenna hit him|set morwenna on him|throw him in morwenna|morwenna attack':
        '“I had one of those in 1851,” says Morwenna. “He was all *string*.” The Auditor moves his watch to another pocket.',
      'you’re late|you’re late too|thirty five years late|late and so are you|took your time|about time|you’re years late':
        '“I have been *exactly* on time,” says the Auditor, “for something else.” He looks, for a moment, as if he were trying to remember whose wedding it was.',
      'no boy here|there’s no boy here|what boy|never seen him|don’t know any boy|i see no boy|we have no boy':
        '“No,” says the Auditor. He has stepped, without looking, over the place where it drips. “There very often isn’t one. It’s how one *finds* them.”',
      'very short nurse|no boy only very short nurse|there’s no boy only short nurse|only very short nurse|that’s nurse|he’s nurse|disguise finn|dress finn up|put nurse hat on finn':
        '“Good evening, Sister,” says the Auditor. “Evening,” says Finn, as low as he can. A good deal of river runs out of his cuff. “And how are the *patients*?” “Dead,” says Finn.',
      'steal pen|steal his pen|nick pen|hide pen|break pen|snap pencil|throw pen in river|steal pencil':
        'You have it up your sleeve. He goes on writing, with another. “I carry them,” says the Auditor, “so that people will have something to *take*.”',
      'never been kissed|look like man who’s never been kissed|you need girlfriend|have you been kissed|when were you last kissed|you need to get out more':
        '“It was carried over,” says the Auditor, “from one year to the next. In the end one wrote it *off*.” He has taken off his spectacles, and there is nobody to hand them to.',
      'hug auditor|hug him|kiss auditor|hold auditor|give auditor hug|put arm round auditor':
        'It is like hugging a very tidy cupboard. Somewhere inside a thing drops off its hook. “Is that all *one* person?” says the Auditor, with his arms held well out from his sides.',
      'hide finn under seat|hide finn under seat and sit on him|put finn under seat|sit on finn|hide finn in boat|finn hide|hide him under blanket':
        'You put him under the stern seat, and sit down on it, and cross your legs. The bilge comes up round your shoes. “He isn’t *here*,” says a voice from underneath, to be helpful.',
      'tear out page|rip page out|tear page|rip up ledger|tear up ledger|burn ledger|eat page|cross out his name|rub out his name':
        'You have the corner of the page between two fingers. It is a good deal heavier than paper. There is a whole football crowd on it. “One has to take *all* of them,” says the Auditor, “or none.”',
      'look at my page|look at page with my name|look at page with my name on it|find my name|look up my name|see my page':
        'He lays his hand over it, so that you only get the first letter. It’s a good firm capital. “One oughtn’t to read *ahead*,” says the Auditor.',
    },
    sunday: {
      'you’re finn’s mum|you are finn’s mother|you’re his mum|you’re finn’s mother|you must be his mum':
        '“*Yes*,” she says. It has come out quite loud. On the far pavement somebody’s dog looks round.',
      'tell her finn in river|finn is down there|finn is in boat|tell her he is there|i’ve met finn|i know finn|i know your son':
        '“Do you?” she says. She looks at your cuff, where it’s wet. She takes hold of it between two fingers, as one tries the bath. “It’s *warm*,” she says.',
      'tell her he’s still ten|he is still ten|he’s ten|still ten':
        '“Is he?” she says. She puts out a hand, flat, at the height of the rail. It knows the height *exactly*.',
      'good manners your boy|he’s got good manners|your boy has good manners|he’s polite your boy':
        'She’s so pleased that she has to look at the water. “He used to thank the *bus*,” she says. “Not the driver. He’d pat it.”',
      'hug her|hug old woman|put arm round her|put my arm round her|cuddle her':
        'You put your arm round her good coat. She goes on looking at the water. But she leans, about as much as a coat leans on a hook.',
      'he’s here|finn is here|he’s down there|i know him|i’ve met finn|i know finn':
        'She does not say that you are mad. “Is he warm?” she says. It is what she has wanted to ask somebody for thirty-six years, and you see her hear it.',
      'drop sandwich|throw sandwich|drop it with her':
        'You hold it over the rail together. “One,” she says. “Two.” She has always done the counting by herself.',
      'come tonight|come at sunset|come back at sunset|meet me here tonight':
        '“I’d miss my *bus*,” she says. She has her hand on the rail, where it is worn. “There’s a later one,” she says.',
      'sorry|i’m so sorry|that’s awful': '“You needn’t be,” she says. “You weren’t at the *window*.”',
      'cry|i’m crying|tear up':
        'She finds you a tissue. It has been in that pocket since a school play. You both laugh, in the wrong place.',
      'look at river|look over rail|look down':
        'You look. From up here it is brown, and has a shopping trolley in it. You would never know.',
      'lean on rail|lean on rail next to her|stand next to her|lean beside her|put my elbows on rail|stand beside her':
        'You lean where it is worn, and your elbows go in as if they’d been measured for it. She looks at them. “That’s *my* dip,” she says. “You can have it till the half hour.”',
      'tell her everything|tell her about finn|tell her about finn everything|tell her all about finn|tell her about her son|tell her about boat|tell her about ferry|tell her about river':
        'You tell her. You leave out the ledger. A bus goes by, and a man with a dog. “And does he *talk*?” says his mother. “He never stopped.”',
      'offer scarf|offer her my scarf|give her my scarf|give her coat|lend her coat|put my coat round her|give her gloves|she looks cold':
        'She lets you put it round her. She tucks in the ends, and then she does the same to your collar, which was quite straight. It’s a long time since she had anybody’s *collar*.',
      'put my hand on hers|put hand on hers|hold her hand|touch her hand|take her hand|pat her hand|squeeze her hand':
        'Under yours her hand is cold, and quite still, all but the thumb. The thumb goes to and fro by itself, as it must have on a smaller one, to get it across a road.',
      'run down steps|fetch boat|run down steps to fetch boat|go down to boat|get boat|look for boat|go down steps|fetch finn':
        'By day there are nine green steps, and a man washing a van. There is no boat. There is a wet ring on the bottom step, as a bucket leaves, and it hasn’t rained since Thursday.',
      'not silly|it’s not silly at all|it isn’t silly|that’s not silly|you’re not silly|nothing silly about it':
        '“It *is*,” she says. “It’s one pound forty, with the good pickle.” She is holding it, all the same, as one holds something that has just gone to sleep.',
      'my hat’s silly|silly hat|look at my hat|like my hat':
        '“He’d have had that off you,” she says, looking at it with her head on one side, “and been a *pirate*.” For a moment she seems to see how it would have sat.',
      'he knows all bridges|he knows all bridges you know|boy who knows all bridges|knows every bridge|tell her boy knows bridges|tell her about bridges':
        '“We said them in the bath,” she says. “He was the *boats*.” She says them over now, with her eyes on the water, all seven, and leaves a little gap after each, to be put right in.',
      'he’s not cold|he isn’t cold|he’s not cold i promise|he wasn’t cold|he’s warm|he’s warm enough|it’s only cold at first':
        '“*Isn’t* he?” she says. She doesn’t ask how you would know. She undoes the top button of the good coat, as if it had been on somebody else’s account that she’d kept it done up.',
      'ask for half|i ask for half|half of it|can i have half|share sandwich|take half|one bite|want bite':
        'She breaks it, and gives you half, and looks at what is left. “He never finished one,” she says. It is very good pickle.',
      'nice coat|good coat|like your coat|lovely coat|you look lovely|you look nice|look smart':
        '“It’s my good one,” she says, and strokes the front of it flat. “I thought, if he ever looked *up*.”',
      'deliver sandwich|promise to deliver it|take sandwich to him|i’ll give it to him|wrap sandwich up|bring him sandwich|give sandwich to finn':
        'She gets as far as putting it into your hands. Then she takes it back. “I’ve got to let go of it *myself*,” she says. “I don’t know why. It’s the only part of it that I’m any good at.”',
      'drop note|drop note over side|write note to finn|throw note over|drop message|message in bottle|drop letter in river|note saying look up':
        'You write it on the back of a bus ticket. She reads it first, and takes the pen from you, and puts in a comma. It goes down, turning over; and something that isn’t the current takes it in under the bridge.',
      'come down steps with me|come with me to boat|take her to steps|take her to finn|come with me|bring her down to river':
        '“I’m not good on steps,” she says. She has looked at them, past your shoulder, for as long as it takes to go down nine. “And he’d only *show off*,” she says.',
    },
    last: {
      'call up to old woman|call to her|shout to old woman|wave to old woman|call up to her':
        'She waves back, as one does to any boat. She hasn’t seen who’s *in* it. “It’s the fog,” says Finn. “She’d see me if we were out in the sun.”',
      'drop sandwich|shout drop sandwich|throw sandwich|tell her to drop sandwich':
        'She looks at the sandwich. She looks to see who’d say a thing like that, and to *her*. She doesn’t let go of it. But she is leaning out a good deal further.',
      'free rides|free rides for boys|free for dogs|new management|change rules|make new rule':
        'The Auditor has written it down before he knows. He looks at it. “That was in *ink*,” he says; and he doesn’t sound altogether sorry.',
      'shout for her|call his mother|shout look down|tell her look':
        'You get as far as the breath. Finn has hold of your sleeve. “She’s got to do it by *herself*,” he says. He has never held on so hard to anything dry.',
      'hug morwenna|goodbye morwenna|hug morwenna before she goes|hug morwenna goodbye|hug morwenna one last time|say goodbye to morwenna|say goodbye morwenna':
        'You put your arms round Morwenna Hale. There is two hundred years of it, and it comes up to your chin. “Mind the *rowlock*,” she says, into your coat.',
      'hold finn hand|take finn hand|ready finn':
        'You take his hand. For the first time since you have known him it isn’t dripping. Neither of you says so, in case.',
      'stop auditor|distract auditor|ask auditor time|talk to auditor|delay auditor|stall auditor':
        'You ask him the time. He has it in his hand. He looks at the watch, and at the sun, and at the boy, and starts, with great care, to wind it. “This may *take* me a moment,” says the Auditor.',
      'i can’t|i’m not ready|i don’t know how':
        '“Nobody *does*,” says Morwenna. “I was nineteen. I cried as far as the second bridge.” The oars have not moved from your hands.',
      'look at her|look at bridge|wave at mother|wave to her':
        'You lift your hand. On the bridge a hand comes up, as it does, before one knows who it’s for.',
      'turn lantern up|turn up lantern|turn lantern up as bright as it goes|lantern brighter|light lantern|hold up lantern|hold lantern high|wave lantern':
        'It doesn’t turn up. But you hold it as if it did. And on the bridge, with the whole of the sunset in her face, an old woman puts up a hand, to shade her eyes from something *small*.',
      'knock watch|knock watch out of his hand|throw watch in water|throw auditor’s watch|break watch|smash watch|grab watch|steal watch|take watch|hide watch|drop watch':
        'It goes over the side, to the end of its chain, and hangs there under the water, ticking. The Auditor makes no move to pull it up. “I can’t very well *read* it down there,” he says.',
      'finn on my shoulders|put finn on my shoulders|lift finn up|lift finn higher|pick up finn|carry finn':
        'You get him up on your shoulders. He weighs what a wet towel does. “She’s got her *good coat* on,” says Finn, from up there. He looks down at the jersey. “Somebody might have *said*.”',
      'call his name|call finn’s name|call him now|say it|come on say it|say there you are|she has to say it|say there you are she has to say it|say his name':
        '“*Say* it,” you tell the bridge, under your breath. Morwenna’s lips are moving, too. So, very neatly, are the Auditor’s. Up there she has got as far as the F.',
      'finn shout mum|tell finn to shout mum|tell finn to shout|finn call her|finn call your mum|shout mum|finn say something':
        'Finn fills his chest. It is mostly river. What comes out is a very small *Mum?*, with a bubble in it, and it gets as far as the second lamp. She turns her head, as one does in a shop.',
      'somebody’s waiting for you morwenna|go on morwenna|somebody’s been waiting 200 years for you|you can go now morwenna|you’ve earned it|you’ve earned rest|off you go morwenna':
        '“They’ll not have kept the *kettle* on,” says Morwenna. She is doing up her hood, and undoing it. You have never known her mind how she looked.',
      'not ready for this river|i’m not ready for this|not ready for this|don’t want this river|too much for me':
        '“Nobody *is*,” says Morwenna. “I was sick in it. It never held it against me.” She has not put out a hand for the oars.',
      'that’s your mum|finn look your mum|look finn it’s her|there she is finn':
        '“I *know*,” says Finn. He is standing as straight as the water will let him, and has washed his face with some more of it.',
      'auditor shut up|auditor sit down and shut up|shut up auditor|auditor sit down|auditor be quiet|give us minute|one minute auditor|give us one more minute':
        'The Auditor sits. He looks for a place to put the ledger, and ends by sitting on *that*. “One minute,” he says. “I shall have to make it up out of somebody’s Monday.”',
      'thank you for teaching me|thanks for teaching me|thank you for everything|thank you for job|taught me so much|does morwenna get thank you':
        '“I never taught you a *thing*,” says Morwenna. “I let you be cold next to me. It’s how it was done to me.”',
      'sandwich for finn|there’s sandwich for him|tell finn sandwich|she brought sandwich|tell him there’s sandwich|she’s got your sandwich':
        '“Is it *pickle*?” says Finn. He has swallowed. You didn’t know that he could still do that.',
      'catch sandwich|catch sandwich when it falls|catch it when it falls|get ready to catch|grab sandwich':
        'You stand under it with both hands out. Up there she has not let go. “You’d better leave it to *me*,” says Finn, kindly. “I’ve been watching where they land since 1988.”',
      'get out of my river|auditor get out of my river|get off my boat|auditor get out|auditor go away|go away auditor|time’s up for you too':
        'The Auditor raises his hat. He has never, you think, done it to a *river* before. “In three minutes,” he says, “with the very greatest pleasure.”',
      'my river|it’s my river|parking free|my river my rules|i own river|i’m boss now':
        '“It’s had four names,” says Morwenna, “and now it’s got *you*. I’d not let it go to your head. It wants talking to, on Thursdays.”',
      'ledger as sunshade|hold ledger up as sunshade|shade finn|hold ledger over finn|keep sun off finn|cover finn from sun':
        'Where its shadow falls he is quite solid: an ear, a knee, and most of a grin. “Do you know,” says the Auditor, “that’s the first *use* that anybody has found for it.”',
      'stop sun|stop sun by rowing away|row away from sun|chase sun|slow down sun|stop sunset':
        'You pull the other way until your back cracks. The sun goes down just the same. But it has to go round you to do it, and that takes, by the Auditor’s watch, eleven seconds.',
      'take me instead|take me not him|i’ll go instead|put my name in your book|promise auditor my name|swap me for finn|have my name instead|promise my own name in his book':
        '“I have you already,” says the Auditor. He turns over a good many pages, to show you where, and goes on turning, and looks up at you with something very like envy.',
    },
  },
};
