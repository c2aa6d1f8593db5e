/*
 * Holds the English phrases as plain data, sorted by what the player did, what was asked or where
 * the story stands. Some entries are whole sentences and others only the tail of one, so a phrase
 * cannot be moved between groups without checking how it begins and ends. Names in braces are gaps
 * to be filled, and asterisks mark stressed words. `thinks` is set apart from the narration: it
 * holds remarks about how to carry on, sorted by what was heard and what comes next.
 */
import type { Words } from './words';

/**
 * Lines in `after` continue a sentence: they bring their own leading comma, full stop or space and
 * leave the closing stop off, so “You wait” plus “, and let the quiet do some of the work” still
 * needs one. `alone` has the same keys but whole sentences. `{who}` takes singular verbs and is
 * never followed up with he or she, so any name fits. `{vow}` is followed by its own punctuation
 * and must come without a final stop. There is no `traces` list, so `traceOf` returns undefined
 * when a page uses this table as it stands.
 */
export const en: Words = {
  after: {
    go: [
      ', and the distance turns out to be mostly in your head',
      ', and behind you somebody decides to follow after all',
      ', quicker than is sensible, slower than you would like',
      ', and the place lets you, which is worth remembering later',
    ],
    look: [
      ', and go on looking after the first answer, which is how one gets the second',
      '. Nothing moves. That is the odd part: *nothing* moves',
      ', carefully, the way you would read a letter meant for someone else',
      '. It takes a moment for your eyes to stop seeing what they expect',
    ],
    take: [
      ' before anyone thinks to object',
      ', and it is heavier than it has any right to be',
      '. Your hand has made up its mind a little before the rest of you',
      '. Nobody says you may. Nobody, you notice, says you may not',
    ],
    open: [
      '. It resists for exactly as long as it takes you to doubt yourself, and gives',
      '. There is a small, final sound, of the kind that cannot be taken back',
      ', and the air on the other side has been waiting',
    ],
    fight: [
      ', and for a moment everything in the world is elbows',
      '. It lands. It also, you learn at once, costs you something',
      ', and the silence afterwards is very attentive',
      ' with more conviction than aim',
    ],
    hide: [
      ', and discover how loud a person is, breathing',
      '. You become furniture. You have rarely been so good at anything',
      ', and count to ten, and then to ten again, because the first ten was cowardly',
    ],
    kind: [
      '. It is a small thing. It is received like a large one',
      ', and something in the room sits down that had been standing for years',
      '. For once nobody has a clever answer',
    ],
    wait: [
      ', and let the quiet do some of the work',
      '. It is harder than it looks. Most brave things are',
      ', and the moment, which had been about to pass, thinks better of it',
    ],
    feel: [
      ', and for once nobody here is quicker than you',
      '. It takes up more room than a speech would have',
      ', and hear how it sounds in this place, where it is not often done',
      '. {who} looks away, to give you somewhere to do it',
    ],
    do: [
      ', and nobody stops you, which is an answer of a kind',
      '. It works, or near enough that nobody asks',
      ' as if you had been meaning to all along',
      ', and only afterwards notice that your hands are not quite steady',
      '. It is not what anyone here would have done. You can see them turning that over',
    ],
  },
  alone: {
    go: [
      'You go, and find that the others have gone with you.',
      'There is a way through. There usually is, for people who have stopped asking for one.',
    ],
    look: [
      'You take your time over it. The second look is always the honest one.',
      'You look, and the place puts up with it.',
    ],
    take: ['You have it before anybody thinks to object.', 'It fits your hand a little too well.'],
    open: ['It gives, all at once, like a person who has been waiting to be asked.'],
    fight: [
      'It is over faster than it takes to be sorry.',
      'There is a scuffle, and then there is the part where everyone pretends there was not.',
    ],
    hide: ['You make yourself small. The moment walks past with its lamp up and does not find you.'],
    kind: [
      'Whatever they expected of you, it was not that.',
      'It costs you nothing, and changes the temperature of the room.',
    ],
    wait: ['You wait. It is surprising how much walks up to a person who does not move.'],
    feel: ['It is out before you can dress it up as anything else.', 'Nobody had a plan for that. It helps.'],
    do: [
      'You do it quickly, before it can become an idea.',
      'It is done before anyone has an opinion.',
      'So that is how it is going to be. You have rather surprised yourself.',
    ],
  },
  withThing: [
    'You have {thing} to think about now, and so, it seems, has {who}.',
    '{who} looks at {thing}, then at you, and quietly changes a plan.',
    'You will never see {thing} in quite the same way again.',
    'There is more to {thing} than you had been told. There generally is.',
  ],
  reply: {
    question: [
      '“You ask as if there were one answer,” says {who}.',
      '{who} starts to answer, stops, and gives you the second thought instead. “I don’t know. I’d like to stop not knowing.”',
      '“Later,” says {who}. “Ask me later, and don’t let me say *later* again.”',
      '“That’s the right question,” says {who}. “You’re asking the wrong person. I wish you weren’t.”',
      '“I had an answer to that this morning,” says {who}. “It doesn’t fit any more.”',
      '{who} turns the question over, as if the price might be on the back. “What would you like to hear?” And then: “No. I’m sorry. You asked properly.”',
      '“If I tell you,” says {who}, “you’ll look at me differently. Give me one more minute of the *old* way.”',
      '“Yes,” says {who}. “And no. And I’d like to sit down for the rest of it.”',
      'For a moment it looks as if {who} will simply tell you. You see it get as far as the teeth.',
    ],
    agree: [
      '“Then that’s settled,” says {who}, who plainly had not expected it to be.',
      '{who} nods, and some of the weight goes out of those shoulders and into yours.',
    ],
    refuse: [
      '“No,” {who} repeats, trying the word. “People don’t say that here as often as they should.”',
      '{who} takes your refusal like a coin, and puts it away for later.',
    ],
    kind: [
      '{who} finds something very interesting to look at on the floor. “Thank you,” the floor is told.',
      '“Don’t,” says {who}. “I was managing.” And, after a moment: “Go on, then.”',
    ],
    threat: [
      '“You might,” says {who}, without moving. “I’ve been wondering whether you would.”',
      '{who} does not step back. That is worse, somehow, than if they had.',
    ],
    odd: [
      '{who} considers this from several sides. “I’ve had letters from lawyers that made less sense,” is the verdict, “but not many.”',
      'There is a pause in which everybody decides, separately, not to ask.',
      '“Is that a code?” says {who}. “Blink if it’s a code.”',
    ],
    wait: [
      'Nobody says anything for a while. It is not an empty while.',
      '{who} seems grateful for the silence, and a little afraid of it.',
    ],
    speech: [
      '{who} hears you out, which is rarer than agreement.',
      '“Say that again tomorrow,” says {who}, “and I’ll believe it twice.”',
      '“Hm,” says {who}. It is a whole conversation, that *hm*, and you lose it.',
      'It takes {who} a moment to find where to put that.',
      '“I’ll remember that you said so,” says {who}. It is hard to tell whether you have been thanked or warned.',
      '{who} almost smiles. It is put away again at once, but you know now where it is kept.',
      '“You’d be surprised,” says {who}, “how few people say it out loud.”',
      'You see {who} decide not to argue, and then decide not to mind.',
    ],
  },
  asked: {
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
    love: [
      '{who} loses the thread, looks for it, and comes back with a different one altogether. “Where were we?”',
      '“You pick your moments,” says {who}. But nobody has moved away.',
    ],
  },
  heardOut: [
    '{who} hears you out to the end, and does not tell you a better one. That is rarer than it sounds.',
    '“And that’s a true story?” says {who}. And before you can answer: “No. Leave it. I’d like it to be.”',
    'Nobody interrupts. When you have finished, {who} goes on listening for a moment, in case there is more.',
  ],
  promise: [
    '“*{vow}*,” says {who} suddenly. “That’s what you said. I’ve been carrying it about. I thought you’d like to know it’s still warm.”',
    '{who} is looking at you sideways. “You said, ‘{vow}.’ I’m not holding you to it. I’m only saying I was listening.”',
  ],
  skip: [
    'Time goes by, as it does when nobody is watching it.',
    'Some days are only there to stand between two others. You live through them, and then it is this one.',
    'Later, then. Late enough for the tea to be cold and the decision to feel like somebody else’s.',
  ],
  cut: [
    'Elsewhere, at the same hour:',
    'Leave them there a moment. Something is happening that they do not know about.',
  ],
  improvise: [
    'It goes better than you had rehearsed it.',
    'That is not quite how you had planned to put it. It is, you realise, what you meant.',
    'And because you have begun, you finish.',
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
  win: [
    'It works. You feel it work, the way a key feels it, and you have the grace not to look surprised.',
    'For once your luck has done its homework.',
    'It goes as smoothly as a story told afterwards.',
  ],
  lose: [
    'It very nearly works. *Nearly* makes a good deal of noise.',
    'You do everything right, in slightly the wrong order.',
    'Your luck looks at the thing, and at you, and is suddenly needed elsewhere.',
  ],
  lastly: [
    'And so it comes down to this.',
    'There is no more road behind the question.',
    'They are all looking at you now. Nobody means to.',
    'You have put it off as long as it can be put off, and it has waited, and here it still is.',
    'Whatever you do next is what you will have done.',
    'It would be a good moment for somebody else to decide. You look round. There is only you.',
  ],
  outside: {
    options: 'Out of the story for a moment: where we are, you could',
    nothing:
      'Out of the story for a moment: do whatever you like, in your own words. Speak to people, look closely, go somewhere, refuse. Nothing you try is wrong; some of it will have consequences.',
    who: 'Out of the story for a moment:',
    shorter:
      'Understood, out of the story: I’ll keep the next replies shorter. The response length in the chat settings makes that last.',
    longer:
      'Understood, out of the story: I’ll take more time over the next scenes. The response length in the chat settings makes that last.',
    noted: 'Noted, out of the story. I’ll lean that way from here on. Carry on whenever you like.',
  },
  thinks: {
    heard: {
      question: [
        'They asked something. Who here would know, and would they say it?',
        'A question. {who} has half an answer; the half should cost something.',
      ],
      agree: ['They said yes. A yes should move things.', 'Agreement. Let it have a price they notice later.'],
      refuse: [
        'They refused. Good: respect it, and let the story walk round it.',
        'A no. {who} should take it seriously.',
      ],
      kind: [
        'That was kind. Nobody here is used to it; {who} least of all.',
        'Kindness. Let it land before anything else happens.',
      ],
      threat: [
        'They went for it. Consequences first, drama second.',
        'Violence, or nearly. {who} must not just shrug.',
      ],
      odd: ['That makes no sense in the scene. Let the people in it notice, lightly, and keep going.'],
      wait: ['They are waiting. Then the story has to come to them.'],
      speech: ['They spoke to {who}. What does {who} hear in it?', 'Take up what they said, don’t repeat it.'],
      act: [
        'They did something concrete. Show it working, or not, before the scene moves.',
        'An action. It needs weight, then a reaction from {who}.',
      ],
    },
    next: [
      'Then the next turn of the screw.',
      'After that, one new thing. Only one.',
      'Keep it close to the senses. End while it is still open.',
    ],
    choice: ['This is a fork. Offer ways that are all tempting and all cost something.'],
    dice: ['I should not decide this one. Let the dice.'],
    end: ['This is where it has been going. Give it room, and stop in time.'],
  },
};
