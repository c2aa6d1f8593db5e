/*
 * Holds one complete interactive story as a plain typed constant, with no functions and no state
 * of its own. Its parts lean on one another through strings and positions: beats name cast members
 * by key, a beat can name an earlier beat, and the final choices point into the list of endings.
 * The story runs through three acts in array order, from the register and the corridor, through
 * the chairs and the staircase, to the landing, where a choice leads to an ending. Because the
 * import is type-only it vanishes when compiled, so loading this module pulls in nothing at run
 * time.
 */
import type { Story } from '../../story';

/**
 * Cross-references here are bare values, so renames and reordering must be matched by hand.
 * `ending: 0` on “Take it.” is the zero-based position of “Ten to Three”, and `ending: 1` on
 * fetching the child is “Discharged”; swapping the two endings would give each choice the other's
 * text. `after: ['chairs']` repeats a beat's name, and `with: ['anselm']` a cast key. Trigger
 * strings list alternatives between bars and use curly apostrophes, which differ from straight
 * ones in a plain string comparison. Keep the ages consistent too: five plus thirty-one years
 * makes the thirty-six on the landing.
 */
export const roomZeroStory: Story = {
  slug: 'room-zero',
  by: 'pennyblack',
  category: 'psychological',
  alsoIn: ['horror', 'thriller', 'mystery', 'supernatural'],
  title: 'The Patient in Room Zero',
  summary: 'No file. No name. No reflection. He knows what you dreamed last night. He was in it.',
  plot: 'You are the new night psychiatrist at St Odo’s. Sessions are fifty minutes. The patients are in rooms one to forty.\n\nThere is a door before room one. The man behind it is calm, courteous and, according to the register, you.',
  opening: [
    '“You’re left-handed today,” says the patient.\n\nYou are not left-handed. You look down. The pen is in your left hand. You have written the date. The date is correct.\n\nThe room is white. Two chairs, a table, a window with a view of a room. He sits with his ankles crossed. He has silver hair over one eye, and a grey jumper somebody has darned with care.\n\n“Shall we start where we left off?” he says. “You were about to tell me why you don’t go upstairs.”\n\nSt Odo’s has no upstairs. Your mother’s house did.',
  ],
  tags: ['Mind Games', 'Therapy', 'Unreliable', 'Uncanny', 'Slow Burn'],
  rating: 'm17',
  age: 26,
  fame: 78,
  cast: [
    {
      key: 'anselm',
      name: 'Anselm',
      alias: 'patient|man',
      summary: 'The patient. Prefers to ask the questions.',
      about:
        'Silver hair, soft voice, darned jumper. He never lies. He remembers everything that you have taken care to forget, and he has been looking after it for you.',
      voice: 'undertow',
      page: {
        meet: 'You are the doctor. He is the patient. It says so on the form, in your handwriting. All the same it is you who have been talking for an hour, and he has asked two questions, and the second was whether you still slept with the hall light on.\n\nHe never lies. He remembers everything that you have taken care to forget. He has been looking after it for you, and it’s heavy, and he has not once complained.',
        wants: 'to put it down. He’d like you to be there when he does.',
        but: 'he has waited so patiently that it never crossed his mind that you might not come back.',
        sounds: 'your own voice, if it had been kind to you.',
        says: 'You have dotted the A. You always did. Sit down, if you like.',
      },
      outfits: {
        coat: 'A child’s coat, let out and let out. He will not say who first wore it. You know who first wore it.',
        discharge: 'The suit he has been given to leave in. He has hung it up. He isn’t going anywhere without you.',
      },
      does: [
        'Anselm waits. He does it as other people play the cello.',
        'Anselm moves the tissues an inch nearer to you.',
        'Anselm looks at the clock. It has no hands. He nods.',
      ],
      knows: {
        'mother die|mother dead|my mother|my mum|my mom|happened to her|how did she die|where is she':
          '“That’s upstairs,” says Anselm. “I can go with you. I can’t go *for* you. I did try.”',
        'is this a dream|am i dreaming|am i asleep|wake up':
          '“You’re awake,” says Anselm. “It’s the rest of the time that I’d wonder about.”',
        'how do you know|how&know about|who told you':
          '“You told me,” says Anselm. “You used to tell me everything. You had to whisper. There were coats.”',
        'why don’t i go upstairs|why not upstairs|go upstairs':
          '“I don’t like to say it first,” says Anselm. “You’ve got as far as the door, you know, twice. You said that you’d left something in the car.”',
        'end up here|why am i here|what did i do|how did i get here|admitted':
          '“You walked in,” says Anselm, “on the fourth of June, with a small suitcase. You told the desk that you were the doctor. It was such a good coat that they believed you.”',
        'real|mad|crazy|insane|sane|am i the patient|imagining':
          '“I don’t think so,” says Anselm. “I think that you’re somebody who was very frightened, once, and made excellent arrangements.”',
        'window|view|outside':
          '“It looks out on this room,” says Anselm. “If you wave, one of you waves first. I’ve never liked to say which.”',
        'don’t talk about|rather not|don’t want to talk|burned down':
          '“No,” says Anselm. “You never have.” He moves the water a little nearer to you. “I’ll talk about something else, and you can see where it *goes*.”',
        'left-handed|left hand|right hand|other hand':
          '“They trained it out of you,” says Anselm. “It comes back when you’re telling the truth.”',
        'who are you|name|anselm':
          '“You gave it to me,” says Anselm. “You were five. There was a gap under the stairs. You said, *you can be Anselm, and you can be the one it happened to*.”',
        'dream|dreamed|sleep|night':
          '“The corridor,” says Anselm. “You always run. I do wish you’d look at the *doors*.”',
        'upstairs|mother|house|stairs|childhood':
          'He does not answer. He gets up, and stands by the wall, and holds it, with both hands, as if there were something behind it that must not fall.',
        'helene|director|doctor|hospital':
          '“She’s the part of you that’s good at forms,” says Anselm. “Be nice to her. She hasn’t had a day off since the funeral.”',
      },
      asked: {
        who: '“You’ve written *Anselm* on the form,” he says. “I like it. I don’t think that it’s mine.” He turns the pad so that you can see. It is your handwriting, and you have dotted the A.',
        here: '“Fifty minutes,” says Anselm, “in a room that isn’t on the plan, between two people who share a dentist. What would you call it?”',
        plan: '“You ask me how that makes me feel,” says Anselm. “I tell you how it made *you* feel. Then one of us goes home.”',
        truth:
          '“I’ve never told you anything that you didn’t know,” says Anselm. “I do sometimes tell you it *early*.”',
        why: '“Somebody had to stay with it,” says Anselm. “You were only small. I said that I’d wait, and you could go and be a doctor.”',
        unless: '“Nothing at all,” says Anselm. “You’ll be perfectly well. You’ll take the lift.”',
        fear: '“Yes,” says Anselm. “It’s about the size of a cupboard, isn’t it? It has coats in it.” He moves his chair back, so that there is a clear way to the door.',
        rest: 'He gets up, and lets you have the other chair. It is the patient’s. It is a great deal more comfortable than yours. You had always wondered.',
        love: '“People do say that here,” says Anselm, “on Thursdays.” He looks down at his hands, and turns them over. “I’d like it if you could say it to somebody who looks like me when I’m *not in the room*.”',
        age: '“Five,” says Anselm. “I know. I’ve carried it rather well.”',
        well: '“You always ask that at this point,” says Anselm. “I’m tired, thank you. It’s a long time to hold something for somebody.”',
        want: '“To put it down,” says Anselm. His hands are open on his knees. There is nothing in them, and he is holding it very carefully. “I’d like you to be there when I do.”',
        family: '“The same as yours,” says Anselm. “I have their birthdays, if you ever want them back.”',
        me: '“Better than anyone,” says Anselm. “You take the stairs two at a time, except for the fourth.”',
        boss: '“You have the keys,” says Anselm, “and I have the afternoon. I’ve never thought of it as a *contest*.”',
        worst: '“You might remember,” says Anselm. “It’s very like being well. It’s only *louder*.”',
        before: '“You were very good,” says Anselm. “You said that you’d be back on *Tuesday*.”',
        gain: '“You’d sleep,” says Anselm. “I’ve been doing it *for* you.”',
        others:
          '“Dr Marsh has a form about it,” says Anselm. “She’s signed it in the space where one’s supposed to *read*.”',
        rules:
          '“Fifty minutes,” says Anselm. “Nobody touches the door. And whoever cries first gets to be the *doctor*.”',
        stuck:
          '“You do leave,” says Anselm. “Every evening. You’re very thorough about it. You even take your *coat*.”',
        trust:
          '“Whoever darned this,” says Anselm. He holds out the sleeve. They are your stitches. They go the way that your mother *taught* you.',
        mind: '“Exactly what you are,” says Anselm. “Only I’ve got to the *end* of it.”',
        noise: '“That’s the third stair,” says Anselm. There are no stairs. “One learns to step over it.”',
      },
      says: {
        refuse: ['“Good,” says Anselm. He writes it down, on your pad, in your writing.'],
        kind: ['He puts a hand over his eyes. “That isn’t what usually happens,” says Anselm, “at this point.”'],
        threat: ['“You won’t hurt me,” says Anselm. “You went to such *trouble* not to.”'],
        speech: ['“Go on,” says Anselm. You had thought that that was the end of it.'],
      },
    },
    {
      key: 'helene',
      name: 'Dr Helene Marsh',
      alias: 'helene|director|doctor marsh',
      called: 'Dr Marsh',
      summary: 'Director. Signs everything. Blinks on the hour.',
      about: 'Forty-five, blonde bob, white coat. Her pen never runs out.',
      voice: 'first-frost',
      page: {
        meet: 'Dr Marsh will see you now. She has seen you before; you signed for her. She runs a spotless ward, her pen has never run out, and if you look at the clock when she blinks you will find that it’s exactly on the hour.',
        wants: 'a signature, here and here. And somebody to say: go home, Helene.',
        but: 'she has not been home for so long that she has had the address taken off her file.',
        sounds: 'a form, in triplicate, being gentle with you.',
      },
      does: ['Dr Marsh’s heels go by in the corridor. They go by again. She does not come back.'],
      knows: {
        'go home|day off|take a break|get some rest|sleep':
          'Dr Marsh looks at her pen. It has run out. “*Oh*,” says Dr Marsh.',
        'zero|room|patient|file|register': '“There is no room zero,” says Dr Marsh, and unlocks it for you.',
      },
      asked: {
        who: '“Dr Marsh,” says Dr Marsh. “We’ve met. You signed for me.”',
        well: '“There’s a form for that,” says Dr Marsh, and blinks. It is one o’clock.',
        want: '“A signature,” says Dr Marsh. “Here, and here. And somebody to say *go home, Helene*.”',
      },
      says: {
        speech: ['“I’ll put that in your file,” says Dr Marsh. “In *the* file.”'],
      },
    },
  ],
  storyContent: {
    air: [
      'The lights go round the edges of things a little too carefully.',
      'A trolley passes, with one small shoe on it.',
      'You can smell floor polish, and toast, and under that a hot iron.',
      'The window shows a room. In it somebody is sitting with their back to you.',
      'It has been ten to three for some time.',
    ],
    finds: [
      'The underside of the table is covered with drawings, in crayon, from below. In each there is a house, with every window coloured in, and one not.',
      'Your name badge has a pin, and under the pin a different name, and under that a different one. The last is spelled out in fridge magnets.',
    ],
    things: {
      'shout|scream|yell':
        'It is a good deal louder than you had meant it to be. Anselm has not moved. “That’s been in there since the wallpaper was *green*,” says Anselm.',
      'pen|hand|write|notes|date':
        'You put the pen in your other hand. It writes the same thing, a little larger, with the *e* the wrong way round.',
      'window|view|outside': 'You look out. There is a room. In it somebody has just gone to a window.',
      'table|chair|chairs|sit|water|glass':
        'There is a ring on the table, where a glass has stood. You put your glass down on it. It fits. They all do.',
      'jumper|darn|clothes|pocket':
        'The darn on his elbow is blue, in a small square basket stitch. You know who did it like that. You put your hand on your own elbow.',
      'iron|ironing|smell|toast|polish':
        'You smell it again: hot cotton, with a little steam. It is so exactly a Thursday that you look round for your satchel.',
      'door|key|lock|number':
        'There is no number on the door. There is a place where one has been picked off, at about the height of a five-year-old.',
      'clock|time|watch': 'Ten to three. You hold it to your ear. It is going. It only has nowhere to go *to*.',
      'shoe|trolley|toy': 'It is a left shoe, with a strap. You know before you look that there will be a stone in it.',
      'phone|call|police|nurse|help':
        '“Night desk,” says a voice. It is yours. “I’m absolutely fine,” it adds, without being asked.',
    },
    stock: {
      closing: [
        'Forty minutes left. There always are.',
        'Somewhere a wireless is playing a song that you could finish.',
        'The pen has moved back to your left hand.',
        '“Take your time,” says Anselm. He has kept it for you.',
        'There is one stair in the corner of the room. You are nearly sure that there was none.',
        'The light hums. It is in the same key as somebody’s ironing.',
        'He has crossed his ankles the other way. So have you.',
        'You count to ten, as one does in a cupboard.',
        'The date is correct.',
      ],
    },
    moments: {
      given: [
        '{Who} holds it by the edges, as one holds what somebody is going to want back.',
        '“You gave me one of these before,” says {who}. “I’ve still got that, too.”',
      ],
      held: [
        'It is a moment before you can tell whose heart that is.',
        '{Who} keeps very still for it, as one does for a bird.',
      ],
      hurt: ['You are the one who feels it.', '“I know,” says {who}. “You’ve been saving that.”'],
      taken: [
        'You know the weight of it. You could not say from where.',
        '{Who} sees, and lets you. “You’ll want that later,” says {who}.',
      ],
      broken: [
        'It makes less noise than it did the first time. You have never done it before.',
        'Somewhere below you somebody small is holding their breath. When it has been quiet for long enough, they let it out.',
      ],
      made: [
        'Your hands seem to have done it before. They did not ask you.',
        'It is exactly as it was in another room, a long time ago.',
      ],
      eaten: [
        'It tastes of having been let off school.',
        '“Better?” says {who}. It is what one says to somebody small.',
      ],
      gone: [
        'You are walking on the outsides of your feet, as one does in a house where somebody is asleep.',
        'It is fewer steps than it used to be. Your legs were shorter.',
      ],
      rested: [
        'The light hums. Nobody writes anything down.',
        '{Who} waits with you. It seems to be the same thing that you are both waiting for.',
      ],
      left: [
        'You go down the drive as far as the gate. There is a light in one window of St Odo’s, rather high up, where it has no upper floor. You look at it until you are cold, and then you go back in.',
        'You drive home. You have the key in the lock when you hear somebody inside, counting quietly to a hundred. You know how long that takes. You drive back.',
      ],
      needed: [
        '“Not yet,” says {who}. “You’ll want to have looked at it first.”',
        'You find that you cannot let go of it. It isn’t stuck. It is only yours.',
      ],
      kind: ['“Would you say that to *yourself*?” says {who}.', '{Who} looks away, as one does from a bright window.'],
      rude: [
        '“Whose voice was that?” says {who}, quite gently.',
        '{Who} nods, as if you had read out the right line from a long list.',
      ],
      refused: [
        '“No,” says {who}. “There was a time when you couldn’t say that. I’m glad.”',
        '“Then we’ll leave it where it is,” says {who}. “It’s been there a good while. It knows the way.”',
      ],
      told: [
        '{Who} waits until you have heard yourself say it.',
        '{Who} lets it stay in the room for a little, so that you can see how big it is.',
      ],
    },
    recap:
      'On your first night at St Odo’s a courteous patient named Anselm, in the room before room one, seemed to know you.',
    acts: [
      [
        {
          name: 'register',
          on: 'file|register|record|sign|who are you|name|mother|upstairs|left-handed|why|doctor|house',
          recap: 'The register said that you had admitted yourself to room zero, on the fourth of June, as a child.',
          text: 'You check the register. There is a line for room zero. *Admitted: 4 June. By: self. For: self.*\n\nThe signature is yours. It goes up at the end, as it did before you learned joined-up writing.\n\n“Most people stay under the stairs for an hour,” says Anselm kindly. “You’ve done thirty-one years.”',
          things: {
            'sign|signature|signed|forged|mistake|not me|handwriting':
              '“You had to stand on a chair to reach,” says Anselm. “You asked whether you might keep the pen.” You look at the pen.',
            'register|line|page|read on|visitors':
              'You run a finger along to *Visitors*. There is one name. It comes every Thursday, and it is yours.',
            'fourth|june|birthday|date|signature':
              '“Yes,” says Anselm. “There was a cake. You’ve never been able to say what happened to the cake.” He slides the water towards you. “It’s all right. I ate it.”',
            'thirty-one|years|stairs|hour|cupboard':
              'You do the sum. It comes out. It comes out every time, and you have to sit down to it every time.',
          },
          ask: [
            {
              do: 'Say that you are the doctor here.',
              on: 'i’m the doctor|i am the doctor here|i’m the psychiatrist|you’re the patient|i’m not the patient|i’m not a patient|i work here|i’m in charge|you are my patient|i ask the questions|i’m the new doctor|i’m your doctor|i’m staff|i’m not sick|i’m here to help you',
              so: '“You are,” says Anselm at once. “You’re a very good one. You became it to *get in*.”',
            },
            {
              do: 'Ask him what happened on the fourth of June.',
              on: 'what happened on fourth of june|what happened|fourth of june|what happened that day|what happened to me|tell me about june|what happened when i was five|why under the stairs|what was i hiding from|what don’t i remember|tell me what happened|why did i hide|what did i do that day|what did i see|what did i forget',
              so: 'The lights go. When they come back, you are in the other chair. It is a good deal more comfortable, and a good deal lower. “That’s a bit near the top,” says Anselm. “Let’s start with what you had for tea.”',
            },
          ],
          otherwise:
            'Anselm takes the register from you, and shuts it on its ribbon. “It’ll keep,” he says. “It always has.”',
        },
        {
          name: 'corridor',
          on: 'corridor|door|leave|out|run|go|home|escape|stop',
          recap: 'You walked out past forty doors, and came back into Anselm’s room.',
          text: 'You leave. You walk quickly. Forty, thirty-nine, thirty-eight. Behind each door somebody is saying something, and they are all saying it together: *it’s all right, it’s all right, it’s all right.*\n\nThree. Two. One.\n\nYou open the door to the car park. “Hello again,” says Anselm. He has poured you some water.',
          things: {
            'car park|car|drive|outside':
              'You can see your car from here. There is a child’s coat on the back seat. You have never had a child.',
            'door|doors|all right|voices|who':
              'You stop at number twelve. You lift the little flap. There is somebody in there in your second-best shirt, saying it to the wall.',
            'run|again|leave|escape':
              'You go again. You count them again. He has poured a second glass by the time that you are back.',
          },
        },
      ],
      [
        {
          name: 'chairs',
          on: 'try|yes|ok|talk|session|help|game|pretend|fine',
          recap: 'Anselm played you, so well that you laughed, and could not stop.',
          text: '“Let’s try something,” says Anselm. “I’ll be you.”\n\nHe sits up. He crosses his legs your way. He says, in your voice, the one for relatives: “*I’m absolutely fine.*”\n\nIt is so good that you laugh. It is quite a time before you can stop. It has turned into the other thing.',
          things: {
            'told someone|should have told|tell someone|why didn’t':
              '“I did,” says Anselm. “I told *you*. Every night, for thirty-one years. You called them dreams.”',
            'angry|anger|hate':
              '“Good,” says Anselm, and sits a little further forward. “That one was at the bottom of the box.”',
            'laugh|cry|fine|stop':
              '“*I’m absolutely fine*,” says Anselm, once more, very gently. It is not funny at all, this time. He holds out the box of tissues, and it is your box, from your own desk.',
            'swap|chair|be you|your turn':
              'You sit up. You fold your hands. “*I’ve been waiting*,” you say, in his voice. You had not known that you were going to say it. Anselm has shut his eyes.',
          },
          ask: [
            {
              do: 'Be him.',
              on: 'be him|i’ll be you|my turn|swap|switch places|play you|pretend to be you|pretend to be anselm|imitate him|do your voice|act like you|change chairs|sit in his chair|copy him|trade places|i play anselm|i’m anselm',
              so: 'You slump a little. You let your hair fall over your eye. And you hear yourself say, in a soft voice that you do not know: “I’m so *tired* of holding this wall.”',
            },
            {
              do: 'Ask for Dr Marsh.',
              on: 'where is dr marsh|get dr marsh|call dr marsh|ask for marsh|see the director|another doctor|call the director|fetch helene|dr marsh please|get somebody else|second opinion|call a nurse|talk to helene|i want marsh|bring me the director|marsh',
              so: 'She is there. She is holding a clipboard, very tightly, in front of her, like a child with a tray. “I’ve kept it all *running*,” says Helene Marsh. Her chin wobbles. “I’ve never even been sick.”',
            },
          ],
          otherwise:
            'Anselm uncrosses his legs, and is only himself again. He passes you the tissues. You are both rather out of breath.',
        },
        {
          name: 'stairs',
          after: ['chairs'],
          on: 'upstairs|stairs|house|go up|climb|music|mother',
          recap: 'A staircase from your mother’s house stood in the room, and Anselm offered to go up with you.',
          with: ['anselm'],
          isQuiet: true,
          text: 'There is a staircase in the white room. It has a brown carpet, with a burn in it shaped like Africa. You know the creak of the fourth step.\n\nThere is music up there: a wireless. Somebody is ironing.\n\n“I’ll come with you,” says Anselm. “I’ve always been there. I was only ever waiting for the other half.”',
          things: {
            'go up|climb|upstairs|go with':
              'You put your foot on the first step. “Whenever you like,” says Anselm. He has taken your hand. His is quite small.',
            'don’t want|can’t|not ready|afraid|scared':
              '“No,” says Anselm. “Nobody’s ever been ready for the fourth step. One just does the third, and then one’s *there*.”',
            'music|wireless|iron|ironing|smell':
              'It is a dance band. It smells of starch, and of something that has begun, just slightly, to scorch.',
            'step|fourth|creak|carpet|africa':
              'You step over the fourth. Your foot did that by itself. It has been doing it, on every staircase, for thirty-one years.',
          },
        },
      ],
      [
        {
          on: 'door|open|go up|mother|light|go',
          recap: 'Upstairs you saw your mother’s last minutes again, and Anselm gave you back the time.',
          with: ['anselm'],
          isQuiet: true,
          text: 'The landing. The door. The line of yellow light.\n\nYou are five. You are also thirty-six. She is on the floor beside the ironing board, with her shoes off, and the wireless is playing, and you already know that you went down again very quietly, and got under the stairs, and told nobody till it was dark, and that you have thought, every day of your life, that if you had only *called*—\n\n“It was the heart,” says Anselm. “She was gone before the song was over. I looked at the clock. I’ve *got* that for you. I’ve had it the whole time.” He is holding it out. It is ten to three.',
          things: {
            'hold&hand|mother’s hand|take her hand|hold her hand':
              'You hold her hand. It is still warm. You had always thought that you had been too late for that.',
            'iron|scorch|burning|unplug':
              'You stand the iron up on its end. It has been on your mind for thirty-one years.',
            'is she dead|is she asleep|is she breathing|is she gone':
              '“Yes,” says Anselm. “She was tired, and there was some music, and then she wasn’t tired.”',
            'call her|wake her|call for help|ambulance|call a doctor|shout|scream|call mum|call out':
              'You call. It comes out at last, in a very small voice. She lies there, and the song goes on. “You see?” says Anselm, as gently as it can be said. “It would have been just the same.”',
            'go in|go up|open the door|landing|go up the stairs':
              'You go in. The carpet is warm where the sun has been on it. Nobody had ever told you that it was a sunny day.',
            'mother|mum|shoes|hold her':
              'You sit down on the floor. You put her shoes straight, side by side, as she would have. It takes no time at all. It has only taken until now.',
            'fault|guilty|sorry|called|if only':
              '“You were *five*,” says Anselm. He says it as though he had been keeping it dry for you the whole way here.',
          },
          ask: [
            {
              do: 'Take it.',
              on: 'take it|take the time|take his hand|accept|hold out my hands|give it to me|i’ll have it|take the clock|thank you anselm|let me hold it|forgive myself|not my fault|wasn’t my fault|i believe you|i can carry it|say goodbye to her|stay with her',
              so: 'You take it. It is not nearly as heavy as the wall.',
              ending: 0,
            },
            {
              do: 'Go down and get the child from under the stairs.',
              on: 'get the child|find the child|go to the child|fetch the kid|comfort the child|little me|younger me|tell the child|hug the child|look under the stairs|find myself|save the child|child alone down there|help the kid|bring the child up|fetch little one|little one|five year old self|my younger self|hug five year old|pick up the little one',
              so: 'You know just where to put your hand. There is a small one there already, feeling about for it.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'true',
        title: 'Ten to Three',
        text: 'The song ends. The wireless says that it will be fine, with light winds, and the iron ticks as it cools. You sit down on the floor beside her. You are there for as long as you like.\n\nWhen you look up, the room is white, and there is only one chair.',
        epilogue:
          'St Odo’s has rooms one to forty. You go home at six. You take the stairs. The fourth one creaks; you say good morning to it.',
      },
      {
        type: 'bittersweet',
        title: 'Discharged',
        text: '“Is it over?” says the child.\n\n“Yes,” you say.\n\n“Anselm said that you’d come,” says the child. “He said you’d have to get *big* first.”\n\nBehind you somebody in a darned grey jumper puts down a wall that he has been holding for thirty-one years. It does not fall. He looks at his hands, and then he puts them in his pockets, and goes off down the corridor, *whistling*.',
        epilogue: 'Under *Discharged* you write the date. It is in your own hand. You did not notice which.',
      },
    ],
  },
};
