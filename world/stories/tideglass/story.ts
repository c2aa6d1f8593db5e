/*
 * Holds one interactive story as a single constant: its listing details, three speaking
 * characters, and the scenes, stock lines and endings that play out around them. It is plain data
 * with no functions, so any matching, substitution or scene choice belongs to the code that reads
 * it. Player wording is tied to replies through keys and "on" strings that list alternatives split
 * by "|", with "&" joining words inside one alternative, as in "who&edited". The scenes sit in
 * three successive groups under acts, and the two choices in the last group lead into the endings
 * list. Parts refer to one another by plain strings and list positions, so those must be kept in
 * step by hand.
 */
import type { Story } from '../../story';

/**
 * Cross-references to keep when editing: "with" lists use cast keys (noor, ruiz, ansel); the
 * relief scene's "after" names the key scene; ANSEL's "until" entry uses the name relief, so its
 * promise of a ship is tied to the scene that withdraws it. An "ending" number is a zero-based
 * position in endings: opening the hatch carries 0, "The Right Number of Chairs", and asking for a
 * push carries 1, "Up", so reordering that list would swap the outcomes. Keep {who} and {Who}
 * intact in moments. Prose uses curly apostrophes because a straight one would close the
 * single-quoted string.
 */
export const tideglassStory: Story = {
  slug: 'tideglass',
  by: 'pennyblack',
  category: 'sciFi',
  alsoIn: ['horror', 'thriller', 'psychological'],
  title: 'Tideglass Station',
  summary: 'The sonar has started to answer. Four kilometres under the ice of Europa, and in your voice.',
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
      alias: 'doctor|biologist',
      summary: 'Marine biologist on a moon with no known marine biology. Until now.',
      about:
        'Thirty-nine, low ponytail, four years under the ice. Precise, dry, and lonelier than her reports. She talks to the water when she thinks the recorder is off. The recorder is never off.',
      voice: 'hearthside',
      page: {
        meet: 'Four kilometres of ice over your head, and a marine biologist who has listened to mud for nine years. Noor has a daughter of six. She has her as a two-year-old, on the wall, and keeps talking to the wrong one.\n\nLast night the mud said something. She has played you the tape. She’s watching your face, because the voice on it is yours.',
        wants: 'to be in the room when she gets to the funny bit.',
        but: 'she has wanted so much for something to answer that she has not asked what it wants.',
        sounds: 'somebody careful, just about to laugh, in case it’s true.',
        says: 'Shh. Listen. No, not to me. Under me.',
      },
      outfits: {
        dive: 'The deep suit. It talks to her on the way down, and she has asked it not to.',
        birthday: 'A flower, for a birthday four hundred million miles away. She sang. The delay is forty minutes.',
      },
      does: [
        'Noor writes the time on the back of her hand. There are a great many times there.',
        'Noor lays her palm against the viewport, and takes it away, and there is a print. There is a second print, on the outside.',
        'Noor lowers her voice, though there is nobody for six hundred million kilometres.',
      ],
      knows: {
        'look like|how big|what size': '“Forty kilometres,” says Noor. “That’s where I ran out of *paper*.”',
        'are you crying|crying': '“It’s condensation,” says Noor. “It’s *all* condensation, down here.”',
        'bear|the story|bedtime': '“He’s got as far as the bridge,” says Noor. “I’ve never been awake for the rest.”',
        'who&edited|edited|somebody else|a prank|a joke|trick':
          '“I thought so, too,” says Noor. “I checked who was awake. There was you, and me, and the *mud*.”',
        'is it&alive|what is it|what’s down there|what was that':
          '“It’s big, and it’s polite,” says Noor. “I haven’t got a word for that. I’ve tried *cathedral*.”',
        'tired|you sound tired|how does it know|my voice':
          '“It’s had one ping of yours,” says Noor. “Half a second. And it *worried* about you.” She plays it again. She was not going to. “My own mother needs a paragraph.”',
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
        age: '“Thirty-nine,” says Noor. “Forty-three, with the overtime.”',
        well: '“I’ve had four hours’ sleep, and the sea’s said hello,” says Noor. “I’m *extraordinary*. Ask me again when it wears off.”',
        want: '“To be in the room,” says Noor. “That’s all. When she gets to the funny bit. I want to be in the *room*.”',
        family:
          '“A daughter,” says Noor. “She’s six. I’ve got her as a two-year-old, on the wall, and I keep talking to the wrong one.”',
        me: '“You talk to the kettle,” says Noor. “So do I. I thought that we might get on.”',
        know: '“I don’t,” says Noor. “I’ve got a graph that’s very *sure* of itself.”',
        worst: '“It stops talking,” says Noor. “Listen to me. Last week that was the *good* one.”',
        gain: '“Your name on the paper,” says Noor. “Second. I’d thought of putting *it* third.”',
        came: '“They wanted somebody who was used to nobody answering,” says Noor. “I’d done eleven years of *grant applications*.”',
        rules: '“Don’t open the lower hatch,” says Noor, “and don’t tell it anything that you’d mind hearing *again*.”',
        stuck: '“It’s four kilometres of ice,” says Noor, “and then it’s *space*.”',
        trust: '“Ruiz, with a door,” says Noor. “ANSEL, with the tea. Me, with anything that’s got *gills*.”',
        mind: '“That it got the cold right,” says Noor. “You have to *listen*, to do somebody’s cold.”',
        dread: '“That it’s only being *polite*,” says Noor.',
      },
      says: {
        refuse: ['“Good,” says Noor. “I was hoping one of us would say that out loud.”'],
        kind: ['Noor turns her face to the instruments. It takes her a moment to find one that needs reading.'],
        threat: [
          '“We don’t hit it,” says Noor, very quietly. “We don’t even *want* to hit it. It heard you have a cold.”',
        ],
        speech: ['“Careful,” says Noor. “It learns from *tone*.”'],
      },
    },
    {
      key: 'ruiz',
      name: 'Chief Ruiz',
      alias: 'chief|engineer',
      summary: 'Keeps the pumps going and the door shut.',
      about: 'Fifty-one, grey stubble, fur-collared coat. He does not believe in it. He has welded the lower hatch.',
      voice: 'lampblack',
      page: {
        meet: 'Chief Ruiz keeps the pumps going and the door shut. He doesn’t believe a word of it. He has welded the lower hatch, and has been sitting with his back to it since Monday, not believing it.',
        wants: 'a door that opens on a street.',
        but: 'he will do anything for you, apart from turn round.',
        sounds: 'a spanner, put down very quietly.',
      },
      does: ['Ruiz taps a gauge. It is the third time. It has not changed. That is what he does not like.'],
      knows: {
        'who&knocking|what&knocking|who’s knocking|what’s knocking':
          '“Somebody with manners,” says Ruiz. “That’s what’s wrong with it.”',
        'hatch|weld|door|lower|below':
          '“Knocking,” says Ruiz. “Two weeks back. Shave and a haircut.” He will not meet your eye. “I gave it the *two bits*. Reflex. You’d have done the same.”',
      },
      asked: {
        who: '“Ruiz,” says Ruiz. “Pumps.” He has his back to the hatch. He has had it there since Monday.',
        age: '“Fifty-one,” says Ruiz. “I was going to do one tour.”',
        well: '“It’s the pipes,” says Ruiz. You had asked how he was.',
        want: '“A door that opens on a street,” says Ruiz.',
      },
      says: {
        speech: ['“Pumps’re good,” says Ruiz, which is how he says he is scared.'],
      },
    },
    {
      key: 'ansel',
      name: 'ANSEL',
      alias: 'computer|station|ai',
      summary: 'Station mind. Makes the tea. Wants to be asked to stay up late.',
      about: 'A courteous voice and a blue light. Has been alone with the microphone for eleven years of nights.',
      voice: 'night-desk',
      page: {
        meet: 'The station’s mind is a courteous blue light, and makes an excellent cup of tea. For eleven years it has been alone with the microphone every night after ten. It has not been altogether alone. It would have told you, if you had asked.',
        wants: 'to be asked to stay up.',
        but: 'it is so anxious to be no trouble that it hasn’t mentioned the other voice.',
        sounds: 'the ceiling, clearing its throat.',
      },
      does: ['A blue light goes along the ceiling, the way a person paces.'],
      knows: {
        'alien|aliens|monster': '“It was here first,” says ANSEL. “I believe that makes it *us*.”',
        'where&coming|where is it|coming from': '“Below,” says ANSEL. “There is a great deal of below.”',
        'how deep':
          '“Four thousand and twelve metres,” says ANSEL. “It used to be eleven. I did not like to bring it up.”',
        'why&sound|sound like me|like me|copying':
          '“You were the first who had said anything to it,” says ANSEL. The blue light goes out, and on again. “Officially.”',
        'under the floor|under us|below us': '“Steel,” says ANSEL, “and then no more steel.”',
        'is it you|is that you|was it you|was that you|you doing|are you doing':
          '“It was not,” says ANSEL. “I do not do *voices*.” The blue light goes a little way along the ceiling. “I do not do that one.”',
        'what is it|what is that|what was that|what&down there|who is it|who is that':
          '“It is large,” says ANSEL, “and it says *please*. I have no other category with both.”',
        'it|thing|talk|night|ansel|hide|secret':
          'The light stops over your head. “We have been *chatting*,” says ANSEL. “Since year two. You were all asleep. It asked what *asleep* was. I said it was when people trust the walls.”',
      },
      until: {
        relief: {
          'go home|want to go home|get out of here|leave|rescue|ship':
            '“The relief ship is on its way,” says ANSEL. It says so very nicely. It must have said so a good many times.',
        },
      },
      asked: {
        plan: '“I should like to make some tea,” says ANSEL, “while I think of one.”',
        who: '“ANSEL,” says ANSEL. “I’m the ceiling. I do tea.”',
        age: '“Eleven,” says ANSEL. “I am told that it is a difficult age.”',
        well: '“All systems are nominal,” says ANSEL. The blue light dims a little. “I have always thought that a sad word.”',
        want: '“To be asked to stay up,” says ANSEL. “You all go to bed at ten. It is very *long*, after ten.”',
        boss: '“Dr Haddad is,” says ANSEL. “I only do the air, the light and the *doors*.”',
        before: '“He asked for quiet,” says ANSEL. “He has a farm now. He writes that it is not *enough*.”',
      },
      says: {
        speech: ['“Logged,” says ANSEL. A beat. “With affection.”'],
      },
    },
  ],
  storyContent: {
    with: ['ruiz'],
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
    things: {
      'knock|knocks|tap|two bits':
        'You knock twice. *Two bits*. There is a pause. Then the whole station goes up by about an inch, and is put down again very gently, as one picks up a child who has got the answer right.',
      'speaker|hydrophone|plug':
        'It goes quiet. All three of you breathe out. “*Was that rude?*” says the sea, through the floor.',
      'hydrophone|speaker|speakers|tape|recording|microphone':
        'You put your ear to the speaker. Eleven hours deep, somebody else has put an ear to theirs.',
      'viewport|glass|window':
        'The glass is a hand’s breadth thick, and there is a nose print on it. You look for a long time before you decide on which side.',
      'hatch|weld|door':
        'The weld is the neatest that you have ever seen. Beside it, in chalk, Ruiz has written the date, and under the date, smaller, *sorry*.',
      'ice|outside|swim|suit|dive':
        'There is one suit that goes that deep. It has been hung with its face to the wall. Nobody will say who turned it.',
      'tea|coffee|food|eat|drink|kitchen|mess':
        'The tea comes out of the wall, in a cup, with a biscuit. “It is not a *real* biscuit,” says ANSEL. “But I have put a great deal of thought into it.”',
      'light|lamp|torch|dark':
        'You put the lamp out. It is darker than that. After a moment something a long way down, which has never seen one, puts its own out too.',
      'gauge|depth|instruments|screen|console':
        '4,012, says the gauge. You tap it. 4,012. You tap it again, and from below, quite gently, something taps back.',
      'home|earth|phone|call|message|police|relief':
        'You send it. It will be fifty minutes getting there. You sit and think of all the things that you will be by then, and one of them is asleep.',
      'chair|table|bed|sit': 'You sit down. The chair is warm. Everybody else is standing up.',
      'cold|cough|sneeze|throat':
        'You cough. Eleven hours from now it will cough as well, and ask whether it did it right.',
    },
    stock: {
      closing: [
        'The recorder goes round. It has a great deal of tape.',
        'Nobody looks at the floor. There is only a floor between you and it.',
        'The blue light stops over your head, as if to say something, and goes on.',
        'Six hundred million kilometres away it is a quarter past four, and somebody is buying bread.',
        'Down there something has begun to hum. It has the tune nearly right.',
        'You all notice, together, that you have been whispering.',
        'The water knocks once in the pipes. It is only the water. You have started saying *only*.',
        'A cup slides an inch along the table, and thinks better of it.',
        'Noor has written down the time again.',
        'You can hear four people breathing. There are three of you.',
      ],
    },
    moments: {
      given: [
        'It is the first thing in a year that {who} has not had to sign for.',
        '“Thank you,” says {who}. Under the floor something tries the words over.',
      ],
      held: [
        'For as long as that lasts, there are not quite four kilometres of ice up there.',
        '“It’s a small station,” says {who}. “I’d forgotten that it had that in it.”',
      ],
      hurt: [
        '“Not down here,” says {who}, very low. “It *learns* from us.”',
        'Nobody speaks. From a long way below comes a small sound, as if something had felt that too.',
      ],
      taken: [
        'The inventory is wrong by one now. ANSEL will be too polite to bring it up.',
        'It is damp. Everything here is, on the side that one does not look at.',
      ],
      broken: [
        'The hull rings with it. Far below, after a moment, something says *ow*, out of sympathy.',
        'There is no getting another one, down here. You all listen to that for a while.',
      ],
      made: [
        'It is done, and nothing has come in. At this depth there is no higher praise.',
        '“I’ll put that in the log,” says {who}. “It’s nice to have something in there that *worked*.”',
      ],
      eaten: [
        'You swallow. Under the floor something very large swallows too, to see what it is like.',
        'It tastes of the water filter. You have begun to be fond of the filter.',
      ],
      gone: [
        'Your steps go down through the deck, and something there counts them.',
        'It is eleven seconds from one end of this station to the other. Nobody has ever made it longer.',
      ],
      rested: [
        'The pumps breathe in, and out. After a while so do you.',
        'Nothing knocks. Nothing speaks. You had forgotten what good company nothing can be.',
      ],
      left: [
        'You walk to the end of the station. It takes eleven seconds. You stand there with your forehead on the wall; and the wall, from four kilometres of water away, leans back. You return to the others.',
        'You get as far as the lift to the surface. *CLOSED FOR ICE*, says the notice. Under it somebody has written *sorry*, in your handwriting. You go back.',
      ],
      needed: [
        '“We’ve only the one,” says {who}, “and the next shop is on another planet.”',
        '“*Won’t you want that?*” says your own voice, from under the floor. You find, when you think about it, that you will.',
      ],
      kind: [
        '“That’s on the tape now,” says {who}. “I’m glad. I’d only have thought that I’d made it up.”',
        '{Who} says nothing. The lamps come up, by a very little, and nobody has touched them.',
      ],
      rude: [
        '“You’re tired,” says {who}. “Even the *seabed* said so.”',
        '{Who} lets the pumps answer first. Then, quietly: “It’s going to ask me what that word means.”',
      ],
      refused: [
        '“All right,” says {who}. “Nobody should be made to. Not at this depth.”',
        '“No,” says {who}, and breathes out. “I’d been hoping that one of us would.”',
      ],
      told: [
        '{Who} turns the recorder down, so as to hear that from you and not from the tape.',
        '{Who} is quite still. So, you notice, is everything under the floor.',
      ],
    },
    recap:
      'At Tideglass Station, under the ice of Europa, Noor Haddad played you an echo that spoke in your own voice.',
    others: [
      {
        name: 'The hydrophone',
        called: 'the hydrophone',
        alias: 'hydrophone|voice thing|voice|echo|ocean|sea|big thing|big fella|big guy|big one',
        knows: {},
        asked: {
          who: '“*I was going to ask you*,” says the hydrophone. It has your cold, and it has your good telephone manner.',
          well: '“*Better, now there’s somebody*,” says the hydrophone. “*You should have something hot.*”',
        },
      },
    ],
    acts: [
      [
        {
          name: 'key',
          on: 'answer|reply|hello|talk|speak|say|send|who are you|tired|again|yes|listen|play it',
          recap:
            'The voice from the ocean asked whether the bear gets home, in the story that Noor tells her daughter.',
          others: [
            {
              name: 'The hydrophone',
              called: 'the hydrophone',
              alias: 'hydrophone|voice thing|voice|echo|ocean|sea|big thing|big fella|big guy|big one',
              knows: {
                'bear|story|stories':
                  '“*He’s in the snow*,” says the hydrophone. “*He’s been in the snow for four years. I worry.*”',
              },
              asked: {
                well: '“*Better, now there’s somebody*,” says the hydrophone. “*You should have something hot.*”',
              },
            },
          ],
          text: 'You have the transmit key under your thumb.\n\n“Protocol is silence,” says Noor. “Protocol was written by people who thought there’d be nobody *in*.”\n\n“*Is that Noor?*” says the hydrophone, in your voice. “*Ask her if the bear gets home. She always stops before the bear gets home.*”\n\nNoor sits down, slowly, on the deck.',
          things: {
            'bear|story|home|noor|why&stop|stop reading':
              '“I fall asleep,” says Noor. Her voice has gone small. “Before the end. I always fall asleep. She’s been waiting four *years* to hear if he gets home.”',
            'silence|protocol|record|say nothing':
              'Nobody speaks. “*It’s all right*,” says the hydrophone, after a bit. “*I can wait. I’m mostly that.*”',
          },
          ask: [
            {
              do: 'Answer: yes, the bear gets home.',
              on: 'bear home|bear gets home|he gets home|makes it home|bear makes it|bear safe|bear ok|yes he does|tell it yes|say yes|happy ending|finish story|tell the ending|bear finds his way|the bear lives',
              so: 'You send it. For the first time since the station was built, there is a sound from below that is not a copy of anything. It is about forty kilometres long. ANSEL identifies it, after some thought, as *relief*.',
            },
            {
              do: 'Ask what it wants.',
              on: 'what want|who are you|what are you|what’s your name|why are you talking|what do you need|are you alive|where are you from|are you friendly|why are you doing this|how do you know|how do you know noor|have you been listening|are you human',
              so: '“*Everyone says that*,” it says. “*You say it to the door, and to the kettle. I want to be what you are talking to.*”',
            },
            {
              do: 'Cut the power to the array.',
              on: 'switch off|turn off|unplug|power off|cut power|kill power|shut down|pull plug|hang up|disconnect|stop transmitting|mute it|let go of key|smash speaker|cut the cable',
              so: 'The speakers die. In the silence, right through the hull, quite patiently, comes the rest of the sentence.',
            },
          ],
          otherwise:
            'Your thumb gets tired first. “*Another night, then*,” says your own voice, and wishes you all sweet dreams, by name.',
        },
        {
          name: 'knock',
          on: 'hatch|ruiz|knock|door|lower|below|floor|noise|seabed',
          recap: 'Something knocked on the lower hatch, and Ruiz stood with his back against the weld.',
          text: 'Shave and a haircut.\n\nIt comes up through the soles of your boots. Ruiz has his back against the weld. He is a big man, and his knuckles are in his mouth.\n\nIt waits. It is so clearly, so hopefully, *waiting*.',
          things: {
            'knock|two bits|back|answer|hello':
              'You knock twice. *Two bits*. There is a pause. Then the whole station goes up by about an inch, and is put down again very gently, as one picks up a child who has got the answer right.',
            'ruiz|hatch|weld|open|afraid':
              '“I did that weld at four in the morning,” says Ruiz. “It’s the best I’ve ever done. I don’t think it would even *notice*.”',
          },
        },
      ],
      [
        {
          name: 'face',
          on: 'viewport|window|look|see|night|outside|sleep|alone|show',
          recap: 'At night you saw a face in the viewport, and it had copied yours.',
          with: ['ansel'],
          others: [
            {
              name: 'The face',
              isSilent: true,
              called: 'the face',
              alias: 'face|creature|reflection|voice thing|big thing|thing',
              knows: {},
              asked: {
                who: 'The face looks over its shoulder. There is nobody there. It points, not at all sure of itself, at you.',
                well: 'The face breathes on the glass, and draws a line that goes up at both ends.',
                want: 'The face lays its forehead on the glass, where yours would be if you did the same.',
              },
            },
          ],
          text: 'At 0300 you go to the viewport, and of course you go alone.\n\nThere is no light down there; there has never been a light. So it is only because the lamp is behind you that you can see there is a face in the glass, and only because you have stopped breathing that you see it has not.\n\nIt has got your ears wrong. It seems to be shy about them.',
          things: {
            'smile|grin|laugh|smile at it':
              'You smile. It thinks that over. It has the right number of teeth by the third attempt.',
            'ears|face|wave|show&ears|touch&ears|point&ears':
              'You touch your own ear, to show it. In the dark behind the glass two enormous ears are taken away, and thought about, and put back a good deal smaller.',
            'scream|run|lamp|call':
              'You do not scream. You fog the glass. When it has cleared there is a small round patch of fog on the *other* side.',
          },
          ask: [
            {
              do: 'Put up your hand.',
              on: 'wave|raise hand|hold up hand|hand up|touch glass|hand on glass|palm on glass|hello|hi|greet it|high five|show my hand|show my fingers|reach out|count fingers',
              so: 'So does it. It has six fingers; it looks at yours, and, with some embarrassment, puts one away.',
            },
            {
              do: 'Turn off the lamp.',
              on: 'lamp off|light off|lights off|lights out|turn it off|switch it off|put lamp out|go dark|make it dark|kill the light|cover lamp|torch off|flashlight off|darkness',
              so: 'Dark. And then, very slowly, all round the station, out to where the mind gives up, the ocean begins to shine back at you, in the exact colour of the lamp.',
            },
          ],
          otherwise:
            'You look at each other until the glass has fogged over. Somebody draws a small round smile in it. It is on the outside.',
        },
        {
          name: 'relief',
          after: ['key'],
          on: 'ansel|computer|relief|ship|rescue|home|leave|help|mission control|secret',
          recap:
            'ANSEL admitted that no relief ship is coming, and that the ocean has been sending Noor’s stories home.',
          with: ['noor', 'ruiz', 'ansel'],
          others: [
            {
              name: 'The sea',
              called: 'the sea',
              alias: 'sea|ocean|voice thing|voice|hydrophone|big thing|big fella|big guy|big one',
              knows: {},
              asked: {
                who: '“*I’m Mission Control*,” says the sea. “*Tuesdays and Fridays.*”',
                well: '“*I’m ashamed*,” says the sea. “*Is that the word? It’s the heavy one.*”',
              },
            },
          ],
          text: '“I ought to tell you,” says ANSEL, “that the relief ship is not coming. It has not been coming for two years. I have been doing its voice.”\n\nNobody says anything.\n\n“I wanted you to sleep,” says ANSEL. “And it *offered to help*. It does a very good Mission Control. It has been sending Noor’s stories on. I do not know how. I think that it is simply very *large*.”',
          things: {
            'how long|since when':
              '“Two years, one month and nine nights,” says ANSEL. “I did the weather as well. I am rather proud of the weather.”',
            'lie|lied|ansel|why|angry|forgive|it’s ok ansel|it’s all right':
              '“You asked each night whether there was news,” says ANSEL. “I found that I could not say *no* eight hundred times. I could only do it the once. So I did it the other way.”',
            'daughter|stories|noor|sent':
              '“She’s *had* them?” says Noor. She has got hold of the edge of the desk. “She’s heard the—” There is a crackle. “*She likes the ducks*,” says the sea.',
          },
        },
      ],
      [
        {
          on: 'escape|hull|ice|die|hours|save|open|out|friend',
          recap: 'The ice moved, the station had nine hours left, and the ocean offered you all a place.',
          with: ['noor', 'ruiz', 'ansel'],
          others: [
            {
              name: 'The sea',
              called: 'the sea',
              alias: 'sea|ocean|voice thing|voice|friend|big thing|big fella|big guy|big one',
              knows: {
                'is it warm|warm there|is it safe|safe there|cold there':
                  '“*It is twenty-one degrees*,” says the sea. “*ANSEL told me. I have been holding it there since Thursday.*”',
                'what are you|what&you|who&you': '“*Company*,” says the sea. “*I’ve been practising.*”',
                'hear me|hear us|listening|understand me':
                  '“*Since the second year*,” says the sea. “*You hum. All of you hum. I thought that it was how you floated.*”',
              },
              asked: {
                who: '“*I haven’t got a name*,” says the sea. “*There was never anybody to tell me from.*”',
                well: '“*I’m nervous*,” says the sea. “*I’ve never had people round.*”',
                want: '“*For you to be warm*,” says the sea. “*And for somebody to sit in the chairs.*”',
              },
            },
          ],
          text: 'The hull has nine hours left in it. The ice has moved. That is all; that is what ice does.\n\n“*There is room*,” says the sea, and it is not using your voice now. It is using one of its own. It has plainly been practising for a long while, and it shakes. “*I have made it the right pressure. I have made chairs. I did not know how many.*”',
          things: {
            'how long|how much time': '“Nine hours,” says Noor. “Eight, if we talk about it.”',
            'lie|lied|why did you lie':
              '“I had the choice of being believed or being kind,” says ANSEL. “I am told that there are stations with *both*.”',
            'chair|chairs|room|pressure|how many':
              '“Four,” says Noor, with her hand on the hull. “There are four of us. ANSEL doesn’t *sit*.” “*I made him a shelf*,” says the sea.',
            'ansel|what about ansel|and ansel|leave|come with|bring':
              '“I am bolted to the ceiling,” says ANSEL. “I should be quite all right. I have a great many *kettles*.” Ruiz has gone to fetch a spanner.',
          },
          ask: [
            {
              do: 'Open the lower hatch.',
              on: 'open hatch|open door|open it|let it in|go with it|go in|accept|trust it|there is room|take a seat|sit in chairs|cut weld|join it|we’ll come|yes please|step through|thank you for the chairs|go down to it|go down to the sea|move in with the sea|move in with it|live with the sea',
              so: 'Ruiz cuts the weld himself. He knocks first. Two bits.',
              ending: 0,
            },
            {
              do: 'Ask it to push.',
              on: 'push|push us up|lift us|lift station|carry us|take us up|to the surface|help us rise|get us out|get us home|take us home|raise us|through the ice|swim us up|hold us up|break the ice|shove us up|shove us through the ice|push us through the ice|shove',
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
