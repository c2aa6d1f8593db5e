/*
 * Holds the stock replies for talk as three lookup tables, each from a kind of remark, question,
 * topic or story moment to lines that can stand in for one another. Record over the imported
 * unions makes the compiler reject a missing or unknown key, so a kind added to a union needs its
 * entry here too. It does not check that a list has any lines, nor the slots in braces, which are
 * plain text to it: a misspelt {who} still compiles. Where a slot comes in two spellings, the
 * capital one opens a sentence or a quotation, as {Thing} does beside {thing}.
 */
import type { Asked, Said, Told, Topic } from '../../../world/story';

/** What people say to what is said, when they have no words of their own for it. */
export const answers: Record<Said | Asked, string[]> = {
  greet: [
    '“Oh, good,” says {who}. “Manners. I was beginning to think that we’d run out.”',
    '“Hello,” says {who}, and looks a little less like somebody who is about to be left alone with this.',
    '“You’re new,” says {who}. “It’s all right. It only shows from the front.”',
    '“Hello yourself,” says {who}. “Mind where you put your feet.”',
  ],
  bye: [
    '“Goodbye,” says {who} politely, and does not move, and neither do you. It is going to be that sort of goodbye.',
    '“People keep saying that,” says {who}, “and then there they are again.”',
  ],
  thank: [
    '“Don’t thank me yet,” says {who}. “Thank me on the other side of it.”',
    '“What for?” says {who}. And then, quickly: “No, don’t tell me. I’d only start doing it on purpose.”',
    '{who} waves it away, and then rather looks as if it might have been worth keeping.',
  ],
  sorry: [
    '“I know,” says {who}. “It was all over your face. But it’s nice to have it in *words*.”',
    '“Sorry’s a start,” says {who}, and makes room for the rest of it.',
    '“Don’t be,” says {who}. “Or do. But do it while we’re *moving*.”',
  ],
  praise: [
    '{who} looks round to see who is meant.',
    '“You’re only saying that,” says {who}. And after a moment: “You could say it again, though. A bit louder.”',
    '“I *know*,” says {who}. And then, pink at the edges: “I mean: what?”',
  ],
  insult: [
    '{who} considers it fairly. “The first half’s true,” is the verdict. “You want to work on the second.”',
    '“I’ve been called worse,” says {who}, “by people I liked more. Go on. Is there a list?”',
    '“Better out than in,” says {who}. “Anything else? Or shall we get on?”',
    '“My mother used to say that,” says {who}. “It was her way of asking if I’d eaten.”',
    '“Somebody hasn’t had any supper,” says {who}, to nobody in particular.',
    '“Write it down,” says {who}. “I want to read it again when I’m old.”',
  ],
  crude: [
    '“I’m going to pretend,” says {who}, “that a door creaked.”',
    'There is a silence, in which everybody separately decides to look at something else.',
    '“Charming,” says {who}. “Did that come with you, or did you pick it up on the way?”',
    '“Better?” says {who}, and opens a window that is not there.',
    '{who} shuts both eyes, and counts, and opens one. “Still here,” says {who}. “Pity.”',
  ],
  threat: [
    '“You might,” says {who}, without moving. “I’ve been wondering whether you would.”',
    '{who} does not step back. It would have been easier if somebody had.',
    '“Get in the queue,” says {who}. It is said quite kindly.',
    '“That’s the nicest thing that anybody’s threatened me with all week,” says {who}.',
  ],
  agree: [
    '“Then that’s settled,” says {who}, who plainly had not expected it to be.',
    '“You might have asked what it costs,” says {who}. “But good. Yes. Come on.”',
    '{who} nods, and some of the weight goes out of the air.',
    '“That was quick,” says {who}, with some suspicion.',
  ],
  refuse: [
    '“No,” says {who}, trying the word. “People don’t say that here as often as they should.”',
    '“You can’t just say no,” says {who}. There is a pause. “Apparently you can.”',
    '“All right,” says {who}. “Not that, then. What, instead?”',
    '{who} takes your refusal like a coin, and puts it away for later.',
    '“I’d have said the same,” says {who}, “if anybody’d asked me.”',
  ],
  doubt: [
    '“I know how it sounds,” says {who}. “I’ve heard myself say it. I didn’t believe me either.”',
    '“I’d swear on something,” says {who}, “but I’ve nothing left that I’d mind losing.”',
    '“You’re the first to say so,” says {who}. “The others only *looked* it.”',
    '“Don’t, then,” says {who}. “It’ll be true just the same. That’s the annoying part.”',
  ],
  wow: [
    '“I know,” says {who}, rather proud, as if it had been arranged for you.',
    '“You should have seen it yesterday,” says {who}.',
    '“That’s nothing,” says {who}, and is plainly trying to think of something that is more.',
  ],
  joke: [
    '“What?” says {who}. “*What?*” And then, which is worse, the corner of a smile.',
    '“It wasn’t meant to be funny,” says {who}. “Although, now that you say it.”',
    '“I’m glad *somebody’s* enjoying this,” says {who}.',
  ],
  bored: [
    '“Fair enough,” says {who}. “I’d skip this part too, if they let me.”',
    '“You’re right,” says {who}. “We’ve all been standing about. Let’s have the next bit.”',
    '“I could juggle,” says {who}. You both think about it. “No. Let’s get on.”',
    '“Hold on to that feeling,” says {who}, looking over your shoulder. “You’re about to miss it.”',
  ],
  confused: [
    '“Nobody’s told you anything, have they,” says {who}. “No. Nobody told me, either.”',
    '“Slowly, then,” says {who}, “for both of us.”',
    '“Which part?” says {who}. And then: “No. Me too.”',
    '“It made sense when they explained it to *me*,” says {who}. “For about a minute.”',
  ],
  elsewhere: [
    '“{Said}?” says {who}, and looks round for it, quite politely. “It’s hidden itself very well.”',
    'For as long as it takes to say so, you are. You can very nearly smell it. “Are you still with us?” says {who}. And you are.',
    '“That’s nice,” says {who}. “Is there room for two?”',
    '“Then who’s this?” says {who}, and prods you. It is a fair point, and rather a sharp one.',
  ],
  name: [
    '“{Said},” says {who}, trying it for size. “Yes. I can see that.”',
    '“{Said}. I’ll forget it once,” says {who}, “and after that, never.”',
  ],
  confide: [
    '“Tell me about {thing},” says {who}. “Not now. When there’s time. But I want it noted that I asked.”',
    '“I didn’t know that about you,” says {who}, and puts it away with care, where it will not get bent.',
    '{who} does not say anything useful. It is a relief. “Go on,” is all you get, and a nod.',
    '“You too?” says {who}. And then, as if that had been too much: “I mean: interesting.”',
    '{who} turns round to look at you properly. You had not noticed, until now, that this had not happened yet.',
    '“People don’t say things like that here,” says {who}. “They say them in *letters*. Go on.”',
  ],
  propose: [
    '“We could,” says {who}. “I’d been hoping that somebody would say it who wasn’t me.”',
    '“Now?” says {who}. You both look at *now*. It does not seem quite ready.',
    '“After you,” says {who}. And when you do not move: “Well, *somebody* has to.”',
    '“Put it to a vote,” says {who}, and holds up a hand, and looks at it, and takes it down.',
  ],
  claim: [
    '“{Said}?” says {who}. “You hide it very well.”',
    '“{Said},” says {who}, and looks you up and down. “I suppose that somebody has to be.”',
    '“We had {said} here once,” says {who}. “It was a long winter.”',
    '“Of course you are,” says {who} warmly. “And I’m the Queen of Sheba. We should have lunch.”',
  ],
  conjure: [
    '“{Said}?” says {who}, without turning round. “Is it a *big* one?”',
    '“Where?” says {who}, and spins round. There is nothing there. It is some time before anybody cares to turn their back on it.',
    'You can see it quite clearly. Nobody else seems to. “Is it still there?” whispers {who}, to be polite.',
    '“Not *again*,” says {who}. But when you both look, it has thought better of it.',
  ],
  entertain: [
    '“I only know the one,” says {who}, “and it takes a week, and the horse dies.”',
    '“A man walks into a door,” says {who}. You wait. “That’s all,” says {who}. “It was quite a *hard* door.”',
    '{who} starts, gets to the middle, starts to laugh, and cannot be got to say what was so funny about the bishop.',
  ],
  odd: [
    '{who} considers this from several sides. “I’ve had letters from lawyers that made less sense,” is the verdict, “but not many.”',
    'There is a pause in which everybody decides, separately, not to ask.',
    '“Is that a code?” says {who}. “Blink if it’s a code.”',
  ],
  speech: [
    '“{Thing},” says {who} slowly. “It’s always {thing}, in the end. I should have seen it coming.”',
    '“That’s the most sensible thing that anybody’s said since I got here,” says {who}. “I’m not sure what it says about the rest of us.”',
    '“Say that again tomorrow,” says {who}, “and I’ll believe it twice.”',
    '“You’d be surprised,” says {who}, “how few people say it out loud.”',
    '{who} almost smiles. It is put away again at once, but you know now where it is kept.',
    '“I’ll remember that you said so,” says {who}. It is hard to tell whether you have been thanked or warned.',
    'It takes {who} a moment to find where to put that.',
    'You see {who} decide not to argue, and then decide not to mind.',
    '“Hm,” says {who}. It is a whole conversation, that *hm*, and you lose it.',
    '{who} thinks that over, and then thinks it over again from the other end. “No,” says {who}, “you’re right.”',
    '“If you say so,” says {who}. “You’ve got the face for it.”',
  ],

  howMuch: [
    '“{More} than you’d like,” says {who}. “{Less} than *I’d* like.”',
    '“{More} than you’d think,” says {who}. “It fools everybody once.”',
    '“Nobody’s ever measured,” says {who}. “The ones who went to find out came back talking about something else.”',
    '{who} holds both hands apart to show you, and looks at them, and moves them a little. “About that.”',
  ],
  when: [
    '“It was going to be yesterday,” says {who}. “So: any minute.”',
    '“Sooner than we’re ready,” says {who}. “That’s the only time that anything ever happens.”',
    '“When it’s ready,” says {who}. “It’s like toast.”',
  ],
  where: [
    '“{Thing}?” says {who}, and looks, and looks again. “It was *here* when I started talking to you.”',
    '“Where it always was,” says {who}. “It’s us that have moved.”',
    '{who} points. After a moment, and with less conviction, {who} points the other way.',
  ],
  exists: [
    '“{Said}?” says {who}. “There was. There’s a bit less every time that somebody asks.”',
    '“Not so that you’d notice,” says {who}.',
    '“That depends how hard you look,” says {who}. “I stopped at *fairly*.”',
    '“{Said},” says {who} dreamily. “Oh, that would be *nice*.”',
  ],
  feels: [
    '“{Said}?” {who} tries the word on. “I was, this morning. I’ve been too busy since.”',
    '“Only when somebody asks,” says {who}. “Now, for instance.”',
    '“{Said}?” says {who}. “Do I look it?” You have to say something. You say, “A bit.”',
  ],
  howAreYou: [
    '“Still here,” says {who}. “I’m counting that.”',
    '“You’re the first who’s asked,” says {who}, and has to think. “Hungry, mostly.”',
    '“Ask me tomorrow,” says {who}, “if there’s any of me left over.”',
  ],
  ofMe: [
    '{who} looks at you for a good while. “You’ve got something on your chin,” says {who}. It is not a no.',
    '“More than I did this morning,” says {who}. “It was *very* early, this morning.”',
    '“I haven’t decided,” says {who}. “Stand over there, where the light’s kinder.”',
  ],
  likes: [
    'Nobody has asked {who} that for years. It takes so long that you are afraid you have broken something. “The green one,” says {who} at last. “No. Yes. The *green* one.”',
    '“I used to know,” says {who}. “You have to keep using those, or they go stiff.”',
    '“That depends who’s asking,” says {who}, “and what they’ve got in their pockets.”',
  ],
  may: [
    '“You *can*,” says {who}. “I’m less sure about *may*. Do it quickly, and we’ll call it *did*.”',
    '“Who’d stop you?” says {who}. You both look round. It is a fair question.',
    '“I won’t look,” says {who}, and turns round, and looks over one shoulder.',
  ],
  will: [
    '“I can try,” says {who}. “I’m better at trying than I look.”',
    '“Ask me nicely,” says {who}. And then: “That *was* nicely, wasn’t it? All right.”',
    '“For you?” says {who}, and thinks about it for exactly long enough to be rude. “Yes.”',
  ],
  whatIs: [
    '“{Thing}?” says {who}. “I was going to ask *you*.”',
    '“{Thing}?” says {who}. “I’ve gone past it so often that I’ve stopped seeing it. What does it look like, to somebody new?”',
    '“That’s what everybody calls it,” says {who}, “when they don’t want to explain.”',
    '“If I tell you,” says {who}, “you’ll never be able to *not* know.” It sounds like a kind thing to be warned of.',
  ],
  whoIs: [
    '“I’ve heard them mentioned,” says {who}. “It was always in the next room.”',
    '“Nobody you’d want to meet before breakfast,” says {who}.',
  ],
  either: [
    '“The second one,” says {who} at once. “I didn’t hear what it was. It’s always the second one.”',
    '“Both,” says {who}. “That’s what’s wrong with it.”',
    '“Is there a third?” says {who}. “There’s usually a third. They keep it at the back.”',
  ],
  trivia: [
    '“I did know that once,” says {who}. “It was on a card, with a picture of a boat.”',
    '“Is this going to be on the test?” says {who}, suddenly very upright. “Is there a *test*?”',
    '“They never tell us that here,” says {who}. “Is it important, where you come from?”',
    '“Forty-two,” says {who} firmly. You do not think that it is forty-two.',
  ],
  sum: [
    '“{Said},” says {who}, without looking up. “I count things when I’m nervous.”',
    '“{Said},” says {who}. “Why? Is somebody missing?”',
  ],
  whyIs: [
    '“Because nobody stopped it in time,” says {who}.',
    '“Somebody was afraid,” says {who}, “and called it something else. It’s generally that.”',
    '“There are two reasons,” says {who}, “and the good one isn’t the true one.”',
    '“I asked that once,” says {who}. “They gave me a job to do instead.”',
    '“Habit, I think,” says {who}. “It’s what most things are held up by.”',
    '“You’ll see why,” says {who}. “I’d only tell it worse.”',
  ],
  how: [
    '“Badly, at first,” says {who}. “Then one stops noticing.”',
    '“I’ve only seen it done,” says {who}. “It looked like somebody pretending to know how.”',
    '“One end first,” says {who}, “and don’t look at the other.”',
    '“Slowly,” says {who}, “and then with a good deal of noise.”',
  ],
  isIt: [
    '“{Yes},” says {who}, after a moment. “I hadn’t thought that anybody would ask.”',
    '“{No},” says {who}. “I did wonder about it myself.”',
    '“{Yes},” says {who}. It is a plain answer. You are both a little surprised by it.',
    '“{No},” says {who}, and then, because you go on looking: “Truly. {No}.”',
    '“{Yes}. I wish that there were a better way to say it,” says {who}.',
    '“{No}. Not yet,” says {who}.',
    '“{Yes},” says {who}. “You’re quick. It took me a week.”',
    '“Some days,” says {who}. “I couldn’t tell you about *this* one.”',
    '“I think so,” says {who}. “I wouldn’t put my hand in the fire for it.”',
    '“I don’t think so,” says {who}, “and I’ve thought so for a long time.”',
  ],
  question: [
    '“That’s the right question,” says {who}. “You’re asking the wrong person. I wish you weren’t.”',
    '“I had an answer to that this morning,” says {who}. “It doesn’t fit any more.”',
    '{who} starts to answer, stops, and gives you the second thought instead. “I don’t know. I’d like to stop not knowing.”',
    '“Later,” says {who}. “Ask me later, and don’t let me say *later* again.”',
    '{who} turns the question over, as if the price might be on the back. “What would you like to hear?” And then: “No. I’m sorry. You asked properly.”',
    '“If I tell you,” says {who}, “you’ll look at me differently. Give me one more minute of the *old* way.”',
    '“Yes,” says {who}. “And no. And I’d like to sit down for the rest of it.”',
    'For a moment it looks as if {who} will simply tell you. You see it get as far as the teeth.',
    '“You ask as if there were one answer,” says {who}.',
    '“Everybody asks that,” says {who}. “Nobody’s ever waited for the answer. You’re *waiting*, aren’t you? Oh dear.”',
    '“I could make something up,” says {who}. “I’m told that I’m good at it. But you’ve got such a listening sort of face.”',
  ],
};

/** What every player asks sooner or later, asked of people without an answer of their own. {name} is their whole name. */
export const asked: Record<Topic, string[]> = {
  who: [
    '“{name},” says {who}. It is said the way one puts down a heavy bag.',
    '“{name}. You’ll have heard something,” says {who}. “It was probably the *other* version.”',
    '“{name},” says {who}, and waits to see whether that changes your face.',
  ],
  here: [
    '“You’ve come in at the middle,” says {who}. “So did I. I keep hoping to meet somebody who saw the start.”',
    '“Nothing’s been right since this morning,” says {who}, “and everyone’s being very *normal* about it. That’s how you can tell.”',
  ],
  plan: [
    '“We go on until somebody stops us,” says {who}, “and then we’ll know who it is.”',
    '“I’d start with whatever you least want to do,” says {who}. “It’s generally that one.”',
  ],
  truth: [
    '“I’ve told you nothing that isn’t true,” says {who}. You go back over it. It is not the same as having been told everything.',
    '{who} holds your eye a shade too long. Honest people look away sometimes. “Ask me again when we’re alone.”',
  ],
  why: [
    '“Because I didn’t, once,” says {who}, “and I’ve had a long time to think about it.”',
    '“You wouldn’t ask,” says {who}, “if you’d seen your own face when you came in.”',
  ],
  unless: [
    '“Then it happens anyway,” says {who}, “only without you in the room. I’d sooner have you in the room.”',
    '“You can. Nobody’s locked the door,” says {who}. “I did check.”',
  ],
  fear: [
    '“Good. Stay that way, and stay next to me,” says {who}.',
    '{who} does not tell you that there is nothing to be afraid of. It is oddly comforting.',
  ],
  rest: [
    '“Sit,” says {who}. “It’ll all still be terrible in ten minutes.” There is bread, from somewhere, and the ten minutes are good ones.',
    '{who} takes the first watch without being asked, and does not wake you for the second.',
  ],
  age: [
    '“Old enough to know better,” says {who}, “and young enough to be here all the same.”',
    '“Older than I feel,” says {who}. “Younger than I look. It was a long winter.”',
  ],
  well: [
    '“I’ve been worse,” says {who}. “It’s kind of you. I’d stopped asking.”',
    '“I’m on my feet,” says {who}. “Let’s not look at it any closer than that.”',
  ],
  want: [
    '“A quiet evening,” says {who}. “I’ve wanted it for so long that I’d hardly know where to put it.”',
    '“To have this behind me,” says {who}, “and somebody to tell it to.”',
  ],
  family: [
    '“There’s somebody I write to,” says {who}. “I don’t always post it.”',
    '“A few,” says {who}. “They think that I’m somewhere else, doing something dull.”',
  ],
  me: [
    '“You asked before you touched anything,” says {who}. “That’s most of what I know. It’s a good deal.”',
    '“Not as well as I’d like,” says {who}. “We’ve been busy.”',
  ],
  love: [
    '{who} loses the thread, looks for it, and comes back with a different one altogether. “Where were we?”',
    '“You pick your moments,” says {who}. But nobody has moved away.',
  ],
};

/**
 * Keyed by the turn the story has taken, not by what was said. The lines of closing, onward,
 * lastly and won have no slots, so they read properly with nobody to name, while each line of
 * which, absent and hush needs {who}. The wording also states facts: won says that the way is
 * open, failed that it is shut for good, and again that the thing was tried before, so a new line
 * has to claim the same outcome as its neighbours. The last onward line ends in a colon and only
 * makes sense with more text straight after it.
 */
export const told: Record<Told, string[]> = {
  closing: [
    'Somebody ought to say something. Nobody wants to be the one.',
    'It is your turn, by the feel of it.',
    'For a moment it could still go either way.',
    'You have the feeling that somebody is keeping count.',
    'None of which makes it any earlier.',
    'And still it is there, the thing that you have both been talking round.',
    'You could leave it there. You are not going to leave it there.',
    'There is something that nobody has mentioned yet, and it is getting larger.',
  ],
  onward: [
    'Then the thing happens that had been standing behind all this, waiting for a gap.',
    'It might have stayed like that. It does not.',
    'You have just time to think that it has gone well.',
    'And there it would have rested, if anybody here knew how.',
    'Nobody has ever found out what would have happened next, because this did.',
    'That is when it starts.',
    'And then, because no quiet here is ever left alone:',
  ],
  which: [
    '“Yes to *which*?” says {who}.',
    '“That was a choice,” says {who}. “I’d have said so, only I thought that you’d noticed.”',
    '“Good,” says {who}. “All of it, or did you have a favourite?”',
  ],
  lastly: [
    'And so it comes down to this.',
    'There is no more road behind the question.',
    'They are all looking at you now. Nobody means to.',
    'You have put it off as long as it can be put off, and it has waited, and here it still is.',
    'Whatever you do next is what you will have done.',
    'It would be a good moment for somebody else to decide. You look round. There is only you.',
  ],
  won: [
    'It works. You feel it work, the way a key feels it. What was in your way is behind you.',
    'For once your luck has done its homework. There is nothing now between you and the next thing.',
    'It goes as smoothly as a story told afterwards, and the way is open.',
  ],
  failed: [
    'It very nearly works. *Nearly* makes a good deal of noise, and when the noise has stopped that way is shut. It will have to be another.',
    'You do everything right, in slightly the wrong order. “Not like *that*, then,” says {who}. There will be no second try at it.',
    'Your luck looks at it, and at you, and is suddenly needed elsewhere. Whatever you do next, it will not be this.',
  ],
  again: [
    '“You’ve tried that,” says {who}. “It remembers you.”',
    'It is no more possible than it was. You had rather hoped that it might have forgotten.',
  ],
  absent: [
    '“{Absent} isn’t here,” says {who}. “I could say that you asked.”',
    'You say it before you have looked round. {Absent} is somewhere else. {who} is very kind about it.',
    '“I’m not {absent},” says {who}. “People do say it, when they’re tired.”',
  ],
  hush: [
    '“Yes,” says {who}, quite quietly.',
    '{who} nods. There is nothing clever to say to that, and nobody says it.',
    '“I know,” says {who}. “I know.”',
    '{who} looks at you, and for once does not look away.',
    'It is a small thing to say, just now. {who} seems glad of it.',
    '“In a minute,” says {who}, gently. “Stay there, though.”',
  ],
  softly: [
    'You do it quietly. It seems the only way to do anything, here.',
    'Nobody stops you. Nobody has any room, just now, for stopping people.',
    '{who} watches you do it, and says nothing, and moves a little nearer.',
    'It is something to do with your hands. {who} understands that.',
  ],
};
