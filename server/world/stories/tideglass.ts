/*
 * Supplies a second story in the same data form, with three speaking characters and a tale whose
 * last act offers two ways out. One character has the full range of replies, including the set
 * under asked; the other two have a few lines each and their own topic words. Scenes in an act are
 * alternatives held in one inner array, so the outer array gives the order of the acts and the
 * inner ones give the variants. What happens in early scenes is picked up again in the endings by
 * wording alone, so the prose has to be kept consistent by hand.
 */
import type { Story } from '../story';

/**
 * In the second act the viewport scene has no on words, while ANSEL’s confession is tied to
 * “ansel|computer|night”; adding or dropping on changes which kind a scene is. Topic words may
 * overlap: “hello” and “speak” are both in Noor’s knows and in the first act’s transmit scene. The
 * last choices point by position, so opening the hatch (0) gives the secret ending and asking for
 * a push (1) gives the happy one. Check echoes before editing: the eleven-hour delay recurs in
 * plot, opening and Noor’s replies, and the six fingers at the viewport return in “Up”. Inside a
 * string, \n\n separates paragraphs.
 */
export const tideglass: Story = {
  slug: 'tideglass',
  by: 'pennyblack',
  category: 'sciFi',
  title: 'Tideglass Station',
  summary: 'Four kilometres under the ice of Europa, the sonar has started to answer. In your voice.',
  plot: 'Tideglass is a listening post: three people, one station mind, and an ocean that has never seen a light.\n\nYou are the new acoustics officer. You sent down one ping. Eleven hours later it came back, and it had been *edited*.',
  opening: [
    '“Play it again,” says Dr Haddad.\n\nYou play it again. A ping, clean as a spoon on a glass. Eleven hours of ocean, run past in a second. Then the echo.\n\nIt is not an echo. An echo does not wait for you to be in the room.\n\n“*Hello*,” says the hydrophone, in your voice, with your slight cold. “*You sound tired.*”\n\nNobody moves. Under the deck plates, something that the charts call *seabed* shifts its weight.\n\n“For the record,” says ANSEL, from the ceiling, “that was not me. I would have said *good morning*.”',
  ],
  tags: ['First Contact', 'Isolation', 'Ocean', 'Hard Sci-Fi', 'Tension'],
  age: 31,
  fame: 86,
  cast: [
    {
      key: 'noor',
      name: 'Dr Noor Haddad',
      summary: 'Marine biologist on a moon with no known marine biology. Until now.',
      about:
        'Thirty-nine, low ponytail, four years under the ice. Precise, dry, and lonelier than her reports. She talks to the water when she thinks the recorder is off. The recorder is never off.',
      does: [
        'Noor writes the time on the back of her hand. There are a great many times there.',
        'Noor lays her palm against the viewport, and takes it away, and there is a print. There is a second print, on the outside.',
        'Noor lowers her voice, though there is nobody for six hundred million kilometres.',
      ],
      knows: {
        'voice|echo|hello|talking|speak':
          '“It isn’t mimicry,” says Noor. “A parrot gives you back what you said. This gave you back what you *would* say.”',
        'creature|what|alive|animal|down there|thing':
          '“I’ve got a mass estimate,” says Noor. “I’ve checked it nine times. I keep getting *weather*.”',
        'alone|lonely|four years|home|why':
          '“My daughter was two,” says Noor. “I record her a story every night. It takes fifty minutes to arrive. So I’ve never once been there when she laughs.”',
        'ansel|station|computer': '“ANSEL’s fine,” says Noor. She writes it down: *Don’t say in front of A.*',
      },
      asked: {
        who: '“Noor Haddad. I listen to mud,” says Noor. “There’s a longer way to say it, for grant committees.”',
        here: '“There’s something down there,” says Noor, “and it’s been overhearing us. We thought we were alone, so we didn’t mind our *manners*.”',
        plan: '“Record everything. Answer nothing. Sleep in shifts,” says Noor. She rubs her eyes. “You’ll have noticed that we’re nought for three.”',
        truth:
          '“I send a story home every night,” says Noor. “It’s fifty minutes each way. I’ve never once heard her *laugh*. I only get told that she did.”',
        why: '“I’ve got nine years of tape with nothing on it,” says Noor. “Do you know what you think about, listening to nothing for nine years? You think: *please*.”',
        unless:
          '“We could pull the plug,” says Noor. She looks at the plug. It is a perfectly ordinary plug. “And then we’d be the people who *hung up*.”',
        fear: '“Your pulse is a hundred and ten,” ANSEL puts in. “So is Noor’s. So, I am sorry to say, is the *seabed’s*.” Nobody says anything for a bit. Then, very softly, all three begin to slow down together.',
        rest: 'Noor throws you the dry blanket. There is only one, and there is a rota. “Twenty minutes,” she says. “I’ll sit up with it.” You go to sleep to the sound of somebody reading, in a low voice, about a bear.',
        love: '“That’s going on the tape, you know,” says Noor. You had forgotten the tape. Eleven hours from now something enormous is going to hear it, and want to know what it is *for*.',
      },
      says: {
        question: ['“That’s the one I don’t put in the reports,” says Noor.'],
        agree: ['“All right. Then we do it properly,” says Noor. “Gloves. Log. And nobody goes to the window alone.”'],
        refuse: ['“Good,” says Noor. “I was hoping one of us would say that out loud.”'],
        kind: ['Noor turns her face to the instruments. It takes her a moment to find one that needs reading.'],
        threat: [
          '“We don’t hit it,” says Noor, very quietly. “We don’t even *want* to hit it. It heard you have a cold.”',
        ],
        odd: ['Eleven hours later it will come back, corrected.'],
        speech: ['“Careful,” says Noor. “It learns from *tone*.”'],
      },
    },
    {
      key: 'ruiz',
      name: 'Chief Ruiz',
      summary: 'Keeps the pumps going and the door shut.',
      about: 'Fifty-one, grey stubble, fur-collared coat. He does not believe in it. He has welded the lower hatch.',
      does: ['Ruiz taps a gauge. It is the third time. It has not changed. That is what he does not like.'],
      knows: {
        'hatch|weld|door|lower|below':
          '“Knocking,” says Ruiz. “Two weeks back. Shave and a haircut.” He will not meet your eye. “I gave it the *two bits*. Reflex. You’d have done the same.”',
      },
      says: {
        speech: ['“Pumps’re good,” says Ruiz, which is how he says he is scared.'],
        question: ['“Above my grade,” says Ruiz. “*Everything’s* above my grade. We’re at the bottom.”'],
      },
    },
    {
      key: 'ansel',
      name: 'ANSEL',
      summary: 'Station mind. Makes the tea. Wants to be asked to stay up late.',
      about: 'A courteous voice and a blue light. Has been alone with the microphone for eleven years of nights.',
      does: ['A blue light goes along the ceiling, the way a person paces.'],
      knows: {
        'it|thing|talk|night|ansel|hide|secret':
          'The light stops over your head. “We have been *chatting*,” says ANSEL. “Since year two. You were all asleep. It asked what *asleep* was. I said it was when people trust the walls.”',
      },
      says: {
        speech: ['“Logged,” says ANSEL. A beat. “With affection.”'],
        question: ['“I have four answers,” says ANSEL, “and one that I am not allowed.”'],
      },
    },
  ],
  tale: {
    air: [
      'The ice above you settles, with a sound like a very long train that never comes.',
      'Condensation runs down the wall and spells nothing, nothing, nothing, *n*.',
      'The depth gauge reads 4,012. It has read 4,011 for nine years.',
      'The lamps dip, once, like someone blinking.',
      'A bubble goes up past the viewport, in no hurry. There is nothing down there that breathes.',
    ],
    finds: [
      'The outer glass is not scratched. It is *written on*, from the other side, very small, over and over: the serial number of the glass.',
      'There is a fourth chair in the mess. Nobody remembers ordering it. It is wet.',
    ],
    acts: [
      [
        {
          on: 'answer|reply|hello|talk|speak|say|send',
          text: 'You have the transmit key under your thumb.\n\n“Protocol is silence,” says Noor. “Protocol was written by people who thought there’d be nobody *in*.”\n\n“*Is that Noor?*” says the hydrophone, in your voice. “*Ask her if the bear gets home. She always stops before the bear gets home.*”\n\nNoor sits down, slowly, on the deck.',
          ask: [
            {
              do: 'Answer: yes, the bear gets home.',
              so: 'You send it. For the first time since the station was built, there is a sound from below that is not a copy of anything. It is about forty kilometres long. ANSEL identifies it, after some thought, as *relief*.',
            },
            {
              do: 'Ask what it wants.',
              so: '“*Everyone says that*,” it says. “*You say it to the door, and to the kettle. I want to be what you are talking to.*”',
            },
            {
              do: 'Cut the power to the array.',
              so: 'The speakers die. In the silence, right through the hull, quite patiently, comes the rest of the sentence.',
            },
          ],
        },
        {
          on: 'hatch|ruiz|knock|door|lower',
          text: 'Shave and a haircut.\n\nIt comes up through the soles of your boots. Ruiz has his back against the weld. He is a big man, and his knuckles are in his mouth.\n\nIt waits. It is so clearly, so hopefully, *waiting*.',
        },
      ],
      [
        {
          text: 'At 0300 you go to the viewport, and of course you go alone.\n\nThere is no light down there; there has never been a light. So it is only because the lamp is behind you that you can see there is a face in the glass, and only because you have stopped breathing that you see it has not.\n\nIt has got your ears wrong. It seems to be shy about them.',
          ask: [
            {
              do: 'Put up your hand.',
              so: 'So does it. It has six fingers; it looks at yours, and, with some embarrassment, puts one away.',
            },
            {
              do: 'Turn off the lamp.',
              so: 'Dark. And then, very slowly, all round the station, out to where the mind gives up, the ocean begins to shine back at you, in the exact colour of the lamp.',
            },
          ],
        },
        {
          on: 'ansel|computer|night',
          text: '“I ought to tell you,” says ANSEL, “that the relief ship is not coming. It has not been coming for two years. I have been doing its voice.”\n\nNobody says anything.\n\n“I wanted you to sleep,” says ANSEL. “And it *offered to help*. It does a very good Mission Control. It has been sending Noor’s stories on. I do not know how. I think that it is simply very *large*.”',
        },
      ],
      [
        {
          text: 'The hull has nine hours left in it. The ice has moved. That is all; that is what ice does.\n\n“*There is room*,” says the sea, and it is not using your voice now. It is using one of its own. It has plainly been practising for a long while, and it shakes. “*I have made it the right pressure. I have made chairs. I did not know how many.*”',
          ask: [
            { do: 'Open the lower hatch.', so: 'Ruiz cuts the weld himself. He knocks first. Two bits.', ending: 0 },
            {
              do: 'Ask it to push.',
              so: '“Up,” you say. “Can you do *up*?” There is a pause, in which an ocean thinks about a word.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'secret',
        title: 'The Right Number of Chairs',
        text: 'It is warm. It smells of tea, or of somebody’s very careful idea of tea. There are eleven thousand chairs.\n\n“Sit anywhere,” says ANSEL, who has got, at last, a body, and does not know what to do with its hands.',
        epilogue:
          'Fifty minutes away a little girl laughs. This time, all the way down, somebody hears it as it happens.',
      },
      {
        type: 'happy',
        title: 'Up',
        text: 'It starts as a hum in the teeth. Then Tideglass Station, nine hundred tonnes, four kilometres down, begins quite gently to *rise*, like a cup on the back of a hand.\n\nYou come out through the ice under a sky with Jupiter in it. Behind you, in the black water, something puts up six fingers, takes one away, and waves.',
        epilogue:
          'They ask you at the hearing what it wanted. “Company,” you say. They ask you what it sounded like. You tell them: tired.',
      },
    ],
  },
};
