/*
 * Supplies the English phrases, which also serve as the fallback when a requested language has
 * none. Unlike German and Spanish, they are written out in the full StorytellerPhrases shape
 * without the helper, so each stance of a message and each stage of a reply can have thoughts of
 * its own. They also fill the two optional lists about characters who have left. A caller picks a
 * list by event, stance or stage, takes a line from it and replaces the placeholders. Since other
 * languages can end up here, removing a list affects more than English stories.
 */
import type { StorytellerPhrases } from './storytellerPhrases';

/**
 * Two lists are called gone, and they are not interchangeable. The one inside plain belongs to a
 * kind of event and is empty; the one beside it answers words spoken to {absent}. Each line of the
 * latter also needs {who}, because somebody must still be there to hear. In away, the first and
 * third lines do without {who}, so they suit a scene where nobody else is left. The improvise list
 * is empty as well, so a caller that picks from it must cope with getting no line. Five of the
 * moves work without {name}; the other four need a character to insert.
 */
export const en: StorytellerPhrases = {
  plain: {
    given: ['{Who} takes it. “Thank you,” says {who}.', '{Who} takes it.'],
    held: ['{Who} lets you.', '{Who} doesn’t move away.'],
    hurt: ['“Don’t,” says {who}.', '{Who} moves out of your reach.'],
    taken: ['{Who} sees you take it, and says nothing.'],
    broken: ['{Who} sees it, and says nothing.'],
    made: ['{Who} has a look at it.'],
    looked: ['{Who} looks too.'],
    eaten: ['{Who} watches you finish.'],
    gone: [],
    played: ['{Who} watches, and nearly smiles.', '{Who} has not seen that done before.'],
    rested: ['{Who} waits with you.', '{Who} lets you be.'],
    left: [
      'You get a little way. Then you turn round.',
      'You do not get far. {Who} is still there when you come back.',
    ],
    needed: ['“Not that,” says {who}. “We need it.”', '{Who} gets there first, and holds on to it.'],
    kind: ['“Thank you,” says {who}.', '“That’s kind,” says {who}.'],
    rude: ['{Who} does not answer that.', '“That’s enough,” says {who}.'],
    refused: ['“All right,” says {who}. “You don’t have to.”', '“No, then,” says {who}.'],
    told: ['“I see,” says {who}.', '“I didn’t know that,” says {who}.', '{Who} listens.'],
    bidden: ['“All right,” says {who}.', '“Yes,” says {who}.'],
    asked: ['“I don’t know,” says {who}.'],
  },
  gone: [
    '“You’ve just missed {absent},” says {who}. “I’ll pass it on.”',
    '{Absent} has gone, and does not hear it. {Who} does.',
    '“{Absent}’s not here,” says {who}. “I’ll say that you asked.”',
    'You turn round to say it to {absent}, and there is only {who}, who has heard.',
  ],
  away: [
    'You look round for {absent}, who has gone.',
    'There is only the place where {absent} was. {Who} looks at it too.',
    '{Absent} has gone. It will keep.',
  ],
  changed: {
    them: [
      'You look at {person}, and then you look again. *{news}*',
      'Something about {person} is not as it was, and nobody pretends otherwise. *{news}*',
      'It takes you a moment to see what is different about {person}. *{news}*',
    ],
    you: [
      'Nobody says it aloud, but everybody here has seen it in you. *{news}*',
      'You are not quite who you were when this began, and it shows. *{news}*',
    ],
  },
  moves: [
    { label: 'Look closer', content: 'I look around slowly. *What does not belong here?*' },
    { label: 'Wait', content: 'I say nothing, and wait.' },
    { label: 'Ask {name}', content: '“{name}, what is going on here?” I ask.' },
    { label: 'Ask {name} for the truth', content: '“{name}, what are you not telling me?”' },
    { label: 'Say no', content: '“No,” I say. It is a small word. I put all my weight on it.' },
    { label: 'Be kind', content: 'I sit down beside {name}. “You don’t have to be brave just now.”' },
    { label: 'Make a plan', content: '“What do we do now?” I ask.' },
    { label: 'Ask about {name}', content: '“{name}, who are you really?”' },
    { label: 'Change the subject', content: '“Has anybody eaten?” I ask.' },
  ],
  talked: 'You talked with {names}.',
  decided: 'You decided to {way}',
  ended: 'So it ended: {title}.',
  skip: ['Later.', 'A little later.'],
  cut: ['Elsewhere, at the same hour:'],
  improvise: [],
  outside: {
    controls:
      'Out of the story for a moment: everything here is kept by itself. Any reply can be told again or taken back with the buttons below it.',
    abroad:
      'Out of the story for a moment: I’ll answer you in English as well as I can. The story itself goes on in its own language.',
    teller:
      'Out of the story for a moment, since you ask: yes, this is a story in an application, and I am its own storyteller, a program and not a person. I understand plain sentences best. Do or say whatever you like; the people in here will take it seriously.',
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
    aboutMessage: {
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
