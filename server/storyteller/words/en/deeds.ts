import type { Done } from '../../../world/story';

/** What comes of a deed, wherever it is done and whoever stands by. */
export const deeds: Record<Done, string[]> = {
  go: [
    '{Thing} turns out to be nearer than it looked. Most things do, once you have decided.',
    'You make for {thing}, and {thing}, to its credit, stays where it is.',
    'It is further than it looked. It is also, now that you are moving, a good deal less frightening.',
    'You set off. “That’s one way,” says {who}. You notice that nobody says it is the wrong one.',
    'You get about as far as a person can in one go, and turn round, and find that the quiet has kept up with you.',
    'You go first. It is easier to be brave with your back to people.',
  ],
  leave: [
    '“Nobody’s stopping you,” says {who}. You wait for somebody to. It is surprisingly hard to leave a place that lets you.',
    'You leave. It is a good, firm exit, and you are proud of it for nearly a minute. Then you remember that you were in the middle of something.',
    'You get as far as the edge of things. Behind you nobody calls. That is what does it: you never could bear not to know what people say when you have gone.',
    '“Take your time,” says {who} to your back. “It’ll still be happening when you get home.” You slow down. You had rather hoped that it would not.',
  ],
  look: [
    'You look at {thing} for longer than is polite. {who} looks at you looking.',
    'The first look at {thing} tells you what it is. The second tells you that somebody else has been looking, and not long ago.',
    'You take your time over it. The second look is always the honest one.',
    'Nothing moves. That is the odd part: *nothing* moves.',
    'You look round slowly, the way you would read a letter meant for somebody else. “Found it?” says {who}, who has not asked what you are looking for.',
  ],
  take: [
    '{Thing} is heavier than it looked. Nobody says that you may. Nobody, you notice, says that you may not.',
    'You have {thing} before anybody thinks to object. “I was going to *offer*,” says {who}.',
    '{Thing} comes away easily, as if it had been waiting to be asked.',
    'It fits your hand a little too well.',
    'Nobody stops you. {who} only makes a small note of it, somewhere behind the eyes.',
  ],
  steal: [
    '{Thing} is yours now, in the way of stolen things: you will have to keep an eye on it.',
    '“You do know that you could have *asked*,” says {who}.',
    'You are good at this. Not good enough. “I saw that,” says {who}, looking the other way.',
  ],
  give: [
    '“{Said},” says {who}, holding it a little away from everybody. “Other people give me *socks*.”',
    '{who} takes {thing} with great care, and does not ask what it is for. That is how you know that it will be kept.',
    'It is a small thing. It is received like a large one.',
    '“For me?” says {who}. And then, suspiciously: “What’s wrong with it?”',
  ],
  open: [
    '{Thing} resists for exactly as long as it takes you to doubt yourself, and gives.',
    'It gives all at once, like somebody who has been waiting to be asked.',
    'There is a small, final sound, of the kind that cannot be taken back.',
  ],
  break: [
    'It makes a splendid noise. After that it is very quiet, and {thing} is not what it was, and you did that.',
    '“Well,” says {who}, looking at what is left of {thing}. “Now there are two of them.”',
    'It breaks more easily than it should have. “Did that help?” says {who}. It is a real question. You find that it did, a bit.',
  ],
  burn: [
    '{Thing} burns with a small blue edge, and smells of something that you had forgotten.',
    'It catches. Fire is like gossip: it only ever needs one corner.',
    '“Warmer,” says {who}, holding out both hands to it. “I’ll say that for you.”',
  ],
  climb: [
    '{Thing} was not made to be climbed, and says so the whole way up. It holds.',
    'Up you go. It is the sort of climb that is mostly elbows. From the top it all looks smaller, and so, you suppose, do you.',
    '“Can you see the end from there?” calls {who}. You can see that there is one.',
  ],
  jump: [
    'You jump. For a moment nothing is holding you at all, and it is the best moment of the day so far.',
    'It is a longer way than you had thought, and you have time to think so. “*Now* what?” says {who}, when you have stopped.',
  ],
  hide: [
    'There is just room behind {thing} for one person who does not mind breathing in.',
    'You become furniture. You have rarely been so good at anything. “You’re on my foot,” whispers {who}, who has had the same idea.',
    'You make yourself small. The moment walks past with its lamp up, and does not find you.',
  ],
  throw: [
    '{Thing} goes up, and over, and for a moment everybody has the same expression.',
    'It flies a good deal better than it has any right to. Somewhere out of sight it lands on something that says *ow*.',
  ],
  fight: [
    'It lands. It also, you learn at once, costs you something. “Was that for *me*?” says {who}. “Or was I only nearest?”',
    '{who} does not hit back. It would have been so much simpler.',
    'There is a scuffle. Nobody comes out of it looking like a picture of a hero. “Finished?” says {who}, out of breath. “Good. So am I.”',
  ],
  touch: [
    '{Thing} is colder than you expected, and then, a moment later, warmer.',
    'It is a small thing to do with a finger. You wonder why everybody has stopped talking.',
  ],
  embrace: [
    '{who} stands quite stiff, like a parcel, and then, all at once, does not. “Don’t say anything,” you are told, somewhere near your ear.',
    'There is a moment of elbows, and then there is not.',
    'It lasts one second longer than either of you had planned.',
  ],
  help: [
    '“I could have managed,” says {who}, who could not.',
    'You do not make a speech about it. You just do it, and something in the air sits down that had been standing for years.',
    '“Thank you,” says {who}. It seems to be a word that had to be looked for.',
  ],
  make: [
    'Nobody would call {thing} finished. But it is better than it was, and {who} keeps glancing at it.',
    'You work with your tongue between your teeth. It will not win any prizes. It holds.',
    '“Where did you learn that?” says {who}. You would rather not say that you are learning it now.',
  ],
  write: [
    'You write it down. It looks truer like that, and rather more alarming.',
    '{who} reads it upside down, and pretends not to have.',
    'It takes you three goes to get it short enough. “That’s *good*,” says {who}. “Is it about me?”',
  ],
  eat: [
    '{Thing} is gone in four bites. {who}, who had been going to ask for half, says nothing, in a marked manner.',
    'You had not noticed how hungry you were. It is extraordinary how much of the end of the world is only not having had lunch.',
    '“Any good?” says {who}. You cannot answer. It is very hard to be afraid with your mouth full; you recommend it.',
  ],
  drink: [
    'It goes down like good advice: warm, and a little late.',
    '“Leave me some,” says {who}. You leave some. It is the first treaty of the day.',
  ],
  rest: [
    '“Ten minutes,” says {who}. When you open your eyes it has been rather more than ten, and there is a coat over you that is not yours.',
    'You sleep the way one does in strange places: with one ear on. Nothing happens to the ear.',
  ],
  sit: [
    'It is surprising how much better the world behaves when you stop hurrying at it. After a moment {who} has stopped as well.',
    'You stay there a while, being no trouble to anybody. “Room for one more?” says {who}.',
  ],
  wait: [
    'You wait. It is surprising how much walks up to a person who does not move.',
    'Nobody says anything for a while. It is not an empty while.',
    'It is a good silence, with room in it, and it is {who} who has to fill it in the end. “All right,” says {who}. “*All right.*”',
    'You leave the next move to the world. The world, which is not used to it, coughs.',
  ],
  perform: [
    'You are not good at it, and you do it anyway, and for a moment nobody here is thinking about anything else.',
    'There is a silence afterwards. “Again,” says {who}.',
    'By the second verse {who} has joined in underneath, like somebody steadying a ladder.',
  ],
  laugh: [
    'It is out before you can dress it up as anything else. {who} tries to look stern, and has to turn away.',
    'You hear how it sounds in this place, where it is not often done.',
    '“What?” says {who}. “*What?*” It is no use. It is catching.',
  ],
  cry: [
    'Nobody tells you to stop. {who} looks carefully at something else, and stays exactly within reach.',
    'It does not take as long as you were afraid it would. It never does. “There,” says {who}. “That’s *that* lot.”',
  ],
  gesture: [
    '{who} sees it, and gives it back to you, one size smaller.',
    'Not a word is said, and yet everybody here has understood something. You hope that it was the same thing.',
  ],
  think: [
    'You think about it. {who} waits. It makes the thought come slower, being waited for.',
    'It almost comes to you. It gets as far as the door, and stands there wiping its feet.',
  ],
  pretend: [
    'You do it rather well. {who} believes you for nearly a whole minute, and is sorry when it is over.',
    'It is a good lie. It has a beginning and a middle. “And then?” says {who}, who would plainly like to hear the end.',
  ],
  phone: [
    'It rings for a long time. “And what exactly *is* the emergency?” says a voice at last. You look about you. You open your mouth. You hang up.',
    'There is one bar. Then the bar thinks better of it. “Who were you going to tell?” says {who}, quite gently.',
    '“Is that a very small *window*?” says {who}, looking over your shoulder. There is nothing in it but your own face, lit from below, which could do with some advice.',
  ],
  magic: [
    'You concentrate. {who} steps back, to give you room. Nothing happens, though for a moment the air does seem to consider it.',
    'For as long as you can hold your breath, it is true. Then you have to breathe, and you are the size you were, in the place you were, and {who} is applauding very quietly.',
    '“Does that *usually* work?” says {who}, with real interest.',
  ],
  shout: [
    'It comes back to you from further off than it should, and a little altered.',
    '“I’m right *here*,” says {who}.',
    'That has woken something up. Possibly you.',
  ],
  do: [
    '{who} looks at {thing}, then at you, and quietly changes a plan.',
    'You will never see {thing} in quite the same way again. Nor, by the look of it, will {who}.',
    'It is done before anyone has an opinion. “Right,” says {who}. “So we’re doing *that*.”',
    '“I wouldn’t have thought of it,” says {who}. It is hard to tell whether you have been praised.',
    'You do it as if you had been meaning to all along. Only your hands know better.',
    'It works, or near enough that nobody asks.',
    'So that is how it is going to be. You have rather surprised yourself.',
  ],
};
