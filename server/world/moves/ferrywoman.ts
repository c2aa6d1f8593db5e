/*
 * Pairs things that somebody might try in this story with the prose that answers them. It is data
 * and nothing runs here: the groups under tale belong to the story as a whole, and those under
 * scenes are filed by the scene in which they make sense, from the quay to the bridge. A key is a
 * row of short phrasings with bars between them, and its value is the one reply that they share.
 * The import is of a type only, so it is gone at run time and this module does not load the index
 * that it names.
 */
import type { StoryMoves } from '.';

/**
 * The bar parts phrasings, so 'sing|sing song|hum tune|sing to them' is four ways to one reply,
 * and a bar cannot be part of a phrase. Phrasings are in lower case with small words mostly left
 * out, as in “give finn coat”. Apostrophes are the curly kind, in keys and prose alike; a straight
 * one would end the string. A phrase may stand in two groups with different replies: “hold finn
 * hand” is in auditor, where his hand is like a fish, and in last, where it has stopped dripping.
 * A reply moved to another scene can therefore contradict the story.
 */
export const ferrywoman: StoryMoves = {
  tale: {
    'give finn coat|put coat round finn|wrap finn|give boy coat|dry finn|give him jumper':
      'You put your coat round Finn. It is wet through before you have done up the button. “It’s *nice*, though,” says Finn, and keeps it on.',
    'hug finn|cuddle finn|hold finn|hug boy':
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
  },
  scenes: {
    opening: {
      'help him in|help old man in|help them in|give hand|take his arm|lift dog':
        'You have put out a hand before you think. The old man looks at it, and at the boat, and steps over by himself, very straight. “*Told* you,” says Morwenna, not unkindly.',
      'you’re welcome|say you’re welcome|don’t mention it|no problem':
        '“You’re welcome,” you say. It goes down the whole queue, like a draught. Nobody had thought to say it to them before.',
      'hello finn|hi finn|hello boy|hullo finn':
        '“Hullo,” says Finn again. He seems to have liked how it went the first time.',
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
    },
    gas: {
      'hold his hand|take his hand|hold old man':
        'You take his hand. It is dry and light, like a glove that has come back from the cleaner’s. “She always checks it,” says the old man. “*She* does the gas.” The boat stops rocking.',
      'sit him down|make him sit|help him sit|sit down please':
        'You put a hand under his elbow, and he folds up, knees first. “I’ll be no *trouble*,” says the old man.',
      'turn back|go back|row back|we have to go back':
        '“She doesn’t go *back*,” says Morwenna. “She goes over, and then she goes over the other way.” The old man looks from one of you to the other, like a child at a party that has gone on late.',
      'i’ll turn it off|i’ll go and check|i’ll check gas|give me address|i’ll go to your house':
        '“*Would* you?” says the old man. He tells you the number, and about the gate, and which ring. He says it twice. The second time he is already sitting down.',
      'call fire brigade|call police|ring gas company|phone his wife':
        'You ring. “Emergency,” says a woman. You look at the old man in his pyjamas. You find that you don’t know how to put it. “It’s all right,” says the old man. “You *rang*.”',
      'tell him he is dead|you’re dead|you died':
        'Nobody breathes, which most of them were not doing. “I *know*, son,” says the old man. “It’s the gas that I’m worried about.”',
      'ask nurse help|nurse help him|get nurse':
        'The younger nurse has already moved along. She does it as they do on nights, without its looking like anything. “Budge up, my love,” she says to him.',
      'i forget things too|i always do that|happens to me':
        '“Do you?” says the old man. He is so pleased that he forgets it for the length of a bridge.',
      'make him laugh|joke gas':
        'It gets as far as his moustache. “She’d have *hit* you with something,” says the old man, fondly.',
    },
    'far-bank': {
      'say there you are|there you are finn|tell finn there you are':
        '“There you are,” you say. Finn looks at you for a good while. “That’s not *it*,” he says. “But you can have the lantern side.”',
      'sit with finn|stay with finn|wait with him':
        'You sit down in the bottom of the boat with him, among the coats that people have left. He lets you have the dry bit. There isn’t one. He *points*.',
      'wave|wave at lights|call out hello|shout hello':
        'You wave. All along the bank, low down, the lights stop what they are doing. Then, one after another, they wave.',
      'look for my gran|is my dad there|look for someone i know|find my grandad':
        'You look. There is one of them that stands the way that somebody used to, at a gate. You hold the lantern still. So does she. “That’s near *enough*,” says Morwenna, behind you.',
      'be angry|that’s not fair|not fair':
        '“It *isn’t*,” says Finn, astonished. “Everybody always says that it’s very peaceful.”',
      'push finn out|carry finn|lift finn out':
        'You pick him up. He weighs what a bucket weighs. You get him as far as the side, and there he is, back on his rope, with his arms folded. “I’ve been *carried*,” says Finn. “It doesn’t count.”',
      'ask who should say it|who do you want|whose voice':
        '“You’d know if you heard it,” says Finn. “It’s a bit *cross*.”',
      'bye|goodbye everyone|say goodbye|safe journey':
        '“Goodbye,” you call. “*Mind the step*,” somebody calls back, out of sheer habit.',
    },
    auditor: {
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
      'offer tea|give him tea|give auditor biscuit':
        '“Oh,” says the Auditor. Nobody has ever. He sits down on the green step to drink it, and gets up with a green seat.',
      'don’t worry finn|it’ll be ok finn|i won’t let him|hold finn hand':
        'Finn puts his hand in yours. It is like holding a fish that trusts you. “He’s quite *polite*,” whispers Finn. “That’s how you know.”',
    },
    sunday: {
      'hug her|hug old woman|put arm round her|hold her hand':
        'You put your arm round her good coat. She goes on looking at the water. But she leans, about as much as a coat leans on a hook.',
      'he’s here|finn is here|he’s down there|i know him|i’ve met finn|i know finn':
        'She does not say that you are mad. “Is he warm?” she says. It is what she has wanted to ask somebody for thirty-six years, and you see her hear it.',
      'take sandwich|eat sandwich|can i have bite':
        'She breaks it, and gives you half, and looks at what is left. “He never finished one,” she says. It is very good pickle.',
      'drop sandwich|throw sandwich|drop it with her':
        'You hold it over the rail together. “One,” she says. “Two.” She has always done the counting by herself.',
      'come tonight|come at sunset|come back at sunset|meet me here tonight':
        '“I’d miss my *bus*,” she says. She has her hand on the rail, where it is worn. “There’s a later one,” she says.',
      'sorry|i’m so sorry|that’s awful': '“You needn’t be,” she says. “You weren’t at the *window*.”',
      'cry|i’m crying|tear up':
        'She finds you a tissue. It has been in that pocket since a school play. You both laugh, in the wrong place.',
      'tell her about boat|tell her about ferry|tell her about river':
        'You tell her. You leave out the ledger. A bus goes by, and a man with a dog. “And does he *talk*?” says his mother. “He never stopped.”',
      'look at river|look over rail|look down':
        'You look. From up here it is brown, and has a shopping trolley in it. You would never know.',
    },
    last: {
      'shout for her|call his mother|shout look down|tell her look':
        'You get as far as the breath. Finn has hold of your sleeve. “She’s got to do it by *herself*,” he says. He has never held on so hard to anything dry.',
      'hug morwenna|goodbye morwenna|thank you morwenna':
        'You put your arms round Morwenna Hale. There is two hundred years of it, and it comes up to your chin. “Mind the *rowlock*,” she says, into your coat.',
      'hold finn hand|take finn hand|ready finn':
        'You take his hand. For the first time since you have known him it isn’t dripping. Neither of you says so, in case.',
      'stop auditor|take watch|hide watch|distract auditor':
        'You ask him the time. He has it in his hand. He looks at the watch, and at the sun, and at the boy, and starts, with great care, to wind it. “This may *take* me a moment,” says the Auditor.',
      'i can’t|i’m not ready|i don’t know how':
        '“Nobody *does*,” says Morwenna. “I was nineteen. I cried as far as the second bridge.” The oars have not moved from your hands.',
      'look at her|look at bridge|wave at mother|wave to her':
        'You lift your hand. On the bridge a hand comes up, as it does, before one knows who it’s for.',
    },
  },
};
