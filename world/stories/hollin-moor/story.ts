/*
 * Holds one complete interactive story as a single typed constant, with no logic of its own; the
 * import is type-only, so it vanishes when compiled. The cast carries each character's standing
 * replies, while the story content carries scenery, shared reactions and three acts of scenes.
 * Inside a scene, recognised phrases sit beside the text they lead to, and the offered choices
 * pair a suggested action with its outcome. The parts refer to one another by plain values: a
 * scene names an earlier scene or a cast key, and the two choices of the last act carry a number
 * that picks an ending.
 */
import type { Story } from '../../story';

/**
 * The ending numbers are zero-based positions in the endings list: leaving the bargain alone
 * carries 0, which is “Thursday Soup”, and offering the whole night carries 1, “A Good Sandwich”.
 * Reordering that list without the numbers would give each choice the other's close. Likewise
 * “cocoa” names “doors” in its after list, and the last scene names “ottoline”, so renaming either
 * means changing both places. Phrase keys hold alternatives split by bars, and objects keep string
 * keys in written order: “who paid” stands before the bare “paid”, which it also contains.
 * {{user}}, {who} and {Who} are ordinary characters here, since TypeScript fills nothing into
 * quoted strings.
 */
export const hollinMoorStory: Story = {
  slug: 'hollin-moor',
  by: 'marrowby',
  category: 'academy',
  alsoIn: ['fantasy', 'mystery', 'supernatural', 'psychological'],
  title: 'The Night School at Hollin Moor',
  summary: 'Lessons begin at midnight. Fees are taken in memories. Your first term, it turns out, is already paid.',
  plot: 'By day Hollin Moor is a boarding school with damp towels and a good choir. At midnight the bell rings a thirteenth time, and another timetable begins: Doors, Weather, Forgetting, and Advanced Apology.\n\nThe teachers are excellent. The fees are fair. You pay with things you remember, and you choose which. But you arrive to find a full term already paid in your name, and no idea what you gave for it.',
  opening: [
    'The bell has rung twelve, and then, with a small cough, once more.\n\n“You’re late,” says the boy holding the door. His blazer is on inside out and his hair is the colour of a warning. “It’s all right, everyone’s late the first night. I’m Bram. Don’t tell anyone your mother’s maiden name, they’ll try to buy it.”\n\nBehind him is the corridor you walked down this morning. This morning it had not been so long, or quite so pleased.\n\nAt the far end a woman in grey is calling the register. She gets to your name, stops, and turns back a page.\n\n“{{user}},” says Miss Marsh slowly. “How curious. You’ve already *paid*.”',
  ],
  tags: ['Boarding School', 'Magic Lessons', 'Memory', 'Mystery', 'Friendship'],
  age: 12,
  fame: 88,
  point: 0,
  cast: [
    {
      key: 'ottoline',
      name: 'Ottoline Marsh',
      alias: 'teacher|headmistress|ottoline',
      called: 'Miss Marsh',
      summary: 'Headmistress after midnight. Kind, exact, and missing every one of her own birthdays.',
      about:
        'Sixty, silver hair pinned with a pencil, spectacles she looks over rather than through. She runs the Night School as one runs a lifeboat. To found it she sold her whole childhood, and she is not sorry, because she cannot remember whether it was worth keeping.',
      voice: 'good-china',
      page: {
        meet: 'If you are late, she will have started without you. If you are early, she will be sitting in the dark to save the candle. Miss Marsh runs the Night School as one runs a lifeboat, and has not lost a pupil in forty years, though some have lost rather a lot of themselves.\n\nTo found it she sold her whole childhood. She is not sorry. She cannot remember whether it was worth keeping.',
        wants: 'one birthday. She shouldn’t mind which.',
        but: 'she will let you pay too much for a lesson, if the lesson is that you shouldn’t.',
        sounds: 'a page being turned, rather hard, to hide something.',
        says: 'Sit up straight. The dark can tell.',
      },
      outfits: {
        'sports-day': 'Sports day. It is held at two in the morning, and she wins the egg and spoon.',
        founder:
          'The evening she opened the school, at twenty. There was a cake. She has been told that there was a cake.',
      },
      does: [
        'Miss Marsh takes the pencil out of her hair, looks at it, and puts it back.',
        'Miss Marsh makes a note, and underlines it, and is sorry about the underlining.',
        'Miss Marsh regards you over her spectacles, which is where she keeps her real opinion.',
      ],
      knows: {
        'is he happy|he happy|is he all right|is he ok|how is he|what is he like':
          '“He whistles,” says Miss Marsh. “Nobody had whistled in that kitchen for thirty years. The soup is quite *altered*.”',
        'keep both|have both|why not both|another way':
          '“Everybody asks that,” says Miss Marsh. “I asked it myself. No, my dear.”',
        'who paid|paid for me|paid by|when did i pay':
          '“You did,” says Miss Marsh. “In August. In person. In the *rain*.”',
        'does he know|did he know|he remember|does my brother':
          '“All of it,” says Miss Marsh. “He asked for the kitchens. He said that you never *could* walk past soup.”',
        'my memory|one i sold|did i sell|what did i pay|what did i sell|what&gave|which memory':
          '“I am not at liberty to say,” says Miss Marsh. “You made me sign something. It was very well drafted.”',
        'magic|spell|spells|wizard|witch':
          '“We don’t care for the word,” says Miss Marsh. “It’s only paying attention, in the dark, for longer than is comfortable.”',
        'subjects|timetable|what do you teach|lessons|lesson':
          '“Doors, Weather, Forgetting, and Advanced Apology,” says Miss Marsh. “There is no homework. You will find that it *comes home* with you.”',
        'paid|fee|fees|pay|price|cost':
          '“One memory a term,” says Miss Marsh. “Your own, freely given, and never the same one twice; you’d be surprised how often people try. *Yours* was of the very first quality. I had to sit down.”',
        'memory|memories|forget|forgot|remember':
          '“It doesn’t hurt,” she says. “That is the difficulty with it. If it hurt, people would haggle.”',
        'childhood|birthday|past|yourself':
          'For a moment she looks like someone patting a coat for a wallet. “I’m told there was a pony,” says Miss Marsh. “I do hope so.”',
        'ledger|book|record':
          '“The ledger is in my study, in the left-hand drawer, under a charm that makes one want to go and have lunch,” says Miss Marsh. “I mention it purely so that you may avoid it.” She holds your eye a shade too long.',
      },
      asked: {
        who: '“I am Miss Marsh. I teach Doors and take the register.” She looks you over the way one reads the last page first. “The more interesting question, I’m afraid, is who *you* were.”',
        here: '“A school,” says Miss Marsh. “We teach what cannot be taught by day, and we are paid in what cannot be got back. Everybody agrees to it. You agreed with particular firmness.”',
        plan: '“You attend your lessons,” says Miss Marsh. “You keep off the lake. And at some point, since I can see that I shan’t prevent it, you open the left-hand drawer of my desk.” She coughs. “I dine at eight.”',
        truth:
          '“I am hiding one thing,” says Miss Marsh, “and I’m hiding it at your own written request. You were very clear. You had underlined *very*.”',
        why: '“Because in forty years,” says Miss Marsh, “I have seen pupils sell first kisses for a passing grade. I had only once seen anyone overpay.” She straightens your collar, rather hard.',
        unless:
          '“Then you will be asleep by one, and remember us as a draught,” says Miss Marsh. “I’d be sorry. I’ve had your name put on a *peg*.”',
        fear: '“Quite right. It’s the only sense that improves in the dark.” She takes the candle from its bracket and puts it in your hand, and walks the rest of the corridor without one.',
        rest: 'Miss Marsh produces from her sleeve a digestive biscuit, in a handkerchief. “Sit,” she says. “If anybody asks, this is a *lesson*.”',
        love: '“*Detention*,” says Miss Marsh, pink as a geranium, and writes it down, and cannot for the moment think what for.',
        age: '“Sixty,” says Miss Marsh. “I have it on a certificate. I sold the cakes.”',
        well: '“I am perfectly well,” says Miss Marsh. She moves one pencil in her hair, and finds another. “I generally find that I am, until someone asks kindly.”',
        want: '“One birthday,” says Miss Marsh. “I shouldn’t mind which.” She turns a page rather hard. “*Sit up straight.*”',
        family:
          '“I am told that I had a brother,” says Miss Marsh. “He writes at Christmas. He seems so *sure* of me.”',
        me: '“Extremely well,” says Miss Marsh. “You came to me in August. You had walked all night, and you would not sit down.” She closes her mouth, as one closes a drawer.',
        know: '“I wrote it down,” says Miss Marsh. “I don’t remember doing so. But it’s in my hand, and I have always found her *truthful*.”',
        boss: '“I am,” says Miss Marsh, “from the thirteenth stroke until breakfast. I have no idea who does the *days*.”',
        worst: '“You leave with excellent marks,” says Miss Marsh, “and can’t think whom to *tell*.”',
        before:
          '“She’s doing extremely well,” says Miss Marsh. “We have a card from her every Christmas. It begins *To whom it may concern*.”',
        gain: '“An education,” says Miss Marsh. “One has it for life. The only question is how much of the life one *keeps*.”',
        came: '“I founded it,” says Miss Marsh. “It cost me a childhood. I’m told that there was a *pony*.”',
        rules:
          '“Wipe your feet. Knock on whatever knocks,” says Miss Marsh. “And never pay with a *Tuesday* until you know what was in it.”',
        stuck:
          '“The front door’s open all night,” says Miss Marsh. “It’s only that one has to remember which side one *came* from.”',
        trust: '“Your own handwriting,” says Miss Marsh. “Look closely. People *will* try to copy it.”',
        mind: '“That there used to be a word for this,” says Miss Marsh. “I sold it. I think that I got a *kettle*.”',
        noise: '“That’s Forgetting,” says Miss Marsh. “They’re doing it in *rounds*.”',
      },
      says: {
        refuse: ['“You may always refuse,” says Miss Marsh. “It’s the first thing we teach. Nobody takes notes.”'],
        kind: [
          '“That is a dangerous habit in a school where people sell their feelings,” says Miss Marsh. “Pray don’t lose it.”',
        ],
        threat: ['“Detention,” says Miss Marsh pleasantly, “is last Tuesday. You wouldn’t care for it. You didn’t.”'],
        speech: ['Miss Marsh inclines her head the quarter-inch that, the older girls say, is worth a prize.'],
      },
    },
    {
      key: 'bram',
      name: 'Bram Tully',
      alias: 'boy',
      summary: 'Sold his first memory for a sandwich. Says it was a good sandwich.',
      about:
        'Fifteen, freckled, loud, loyal. Bram has sold so many memories that he keeps the important ones written on his arms.',
      voice: 'quick-step',
      page: {
        meet: 'Bram sold his first memory for a sandwich, and it was a good sandwich. He has sold so many since that he writes the important ones on his arms. You are on the left one, near the elbow. You have only just met, but he had a feeling.',
        wants: 'to remember how his sister’s laugh goes.',
        but: 'he would give anybody anything, and the school has a price list.',
        sounds: 'someone running downstairs with good news.',
      },
      does: [
        'Bram reads something off his own wrist and looks relieved.',
        'Bram eats a biscuit he does not remember taking.',
      ],
      knows: {
        'who wrote|note|who is r': '“*You* did,” says Bram. “I can always tell. I get notes from me all the time.”',
        'maiden name': '“*Don’t!*” says Bram, with his hands over his ears. “I’d only go and tell somebody!”',
        'blazer|inside out': '“So the day school won’t know that it’s me,” says Bram.',
        'trust me|are we friends|my friend':
          '“It’s on my arm,” says Bram. “I only put the *true* ones on my arm. There isn’t the room.”',
        'peg|sister':
          '“I’ve got it here that she’s tall,” says Bram. “I haven’t got how tall. I look up, a bit, to be safe.”',
        'late|hurry|first night': '“Everyone’s late,” says Bram. “The bell only rings when nobody’s listening for it.”',
        'arm|arms|writing|wrist|written':
          'He pulls the sleeve down, and then, because it is you, up again. *Your sister is called Peg. You like her. The lake is NOT a short cut.* And lower down, in fresh ink: *Trust {{user}}. Ask why later.*',
        'sandwich|sold|first':
          '“Cheese and pickle,” says Bram dreamily. “I’ve no idea what I paid. That’s how I know it was a fair price.”',
      },
      asked: {
        who: '“Bram. Bram Tully.” He checks the inside of his wrist. “Yeah,” says Bram. “Bram.”',
        age: '“Fifteen,” says Bram. “I’ve got it written here. It says *fifteen, don’t let them tell you fourteen*.”',
        well: '“I’m brilliant,” says Bram. “I sold the time I wasn’t.”',
        want: '“To remember my sister’s laugh,” says Bram. “I’ve got it down that it’s good. I haven’t got how it *goes*.”',
        family:
          '“Peg,” says Bram, off his left arm. “She’s my sister. I like her.” He smiles at the arm. “I bet I do.”',
        me: '“It says to trust you,” says Bram, “and it’s my writing, and it’s underlined. So that’s that.”',
      },
      says: {
        speech: ['“I’m writing that down,” says Bram, and does, on the inside of his elbow.'],
      },
    },
    {
      key: 'isaure',
      name: 'Isaure Vane',
      alias: 'prefect',
      summary: 'Top of every list. Has never paid with a memory she made herself.',
      about:
        'Sixteen, immaculate, a prefect in both timetables. She wins because she buys other people’s memories and revises from them.',
      voice: 'first-frost',
      page: {
        meet: 'First in Doors, first in Lamps, first in the dinner queue. Isaure buys other people’s memories and revises from them, and has a very clean notebook where her own would go.',
        wants: 'to come second, at something she’d done.',
        but: 'she cannot ask for help without asking what it costs.',
        sounds: 'a bell that has never been dropped.',
      },
      does: ['Isaure smiles with the half of her mouth she uses for prefects’ business.'],
      knows: {
        'look like|what&see|what was in it|what was it':
          '“Somebody laughing,” says Isaure. “In a boat. I’ve eleven childhoods, and I’d never had *that*.” She takes her shoe off your lace.',
        'buy|bought|memories|list|win':
          '“I never stole one,” says Isaure. “I pay double. Do you know what it’s like to have had eleven happy childhoods, and none of them with your own face in it?”',
      },
      asked: {
        who: '“Isaure Vane,” says Isaure. “You’ll have seen the *boards*.”',
        well: '“Perfectly,” says Isaure. It was somebody else’s *perfectly*. You can hear the join.',
        want: '“To come second,” says Isaure, “at something I’d *done*.”',
      },
      says: { speech: ['“How sweet,” says Isaure. She means it, a little, and it annoys her.'] },
    },
  ],
  persona: { name: 'Robin Ashdown', about: 'A new boarder with a good memory and one suspiciously tidy gap in it.' },
  storyContent: {
    air: [
      'The portraits have turned their backs for the night lessons, out of tact.',
      'Rain comes down the corridor, looks into the classrooms, and goes away again.',
      'In the dormitory above, your own bed creaks, as though somebody had turned over in it.',
      'The bell clears its throat and decides against it.',
      'Someone has chalked *KEEP LEFT OF YOURSELF* on the floor.',
    ],
    finds: [
      'The names on the honours board are in gold. One has been polished quite away, and it is the same length as yours.',
      'There is a second set of footprints in the chalk dust. They are your shoes. They are going the other way.',
    ],
    things: {
      'register|list|name':
        'You read your name upside down. The ink is four months old. In the margin, in red, somebody has put *Are you sure?* And under it, in your writing: *yes*.',
      'corridor|hall|portrait|portraits|picture':
        'You tap a portrait on the shoulder. It does not turn round. “I’m *off*,” it says.',
      'blazer|uniform|clothes|pocket|shoe|shoelace':
        'There is something in your blazer pocket. It is a spoon. It has been polished, lately, by somebody who was thinking about something else.',
      'cocoa|food|eat|hungry|drink|lunch|pie|soup':
        'The cocoa is exactly as you like it. You have never told anybody how you like it. On the saucer there are two biscuits, where everybody else has one.',
      'bell|clock|midnight|time':
        'You look up at the bell. It has one more tongue than other bells. It puts it out at you, a very little.',
      'candle|light|lamp|dark': 'The candle is the kind that is lit by being believed in. It takes you two goes.',
      'bed|sleep|dormitory|tired':
        'You go up, and look. You are in the bed. You look so peaceful that it seems a shame to mention it. You go down again, on tiptoe.',
      'chalk|board|write|pen|ink':
        'You write it on the board. It stays there a moment, and then the board, tactfully, corrects your spelling.',
      'window|outside|moor|rain':
        'Outside there is a great deal of moor, and one light on it, moving. Somebody is going to the lake with a tray.',
      'mother|family|brother|home|phone':
        'You think of home. It is all there: the stairs, the kettle, two of everybody’s boots. You count the boots again. There is a pair that fits nobody you know.',
    },
    stock: {
      closing: [
        'Somebody is whistling in the kitchens. It is flat, and you know the next line.',
        '“*Quietly*,” says a door.',
        'There is a gap in the register after your name, as if somebody had kept a place.',
        'It is twenty past thirteen.',
        'You have the feeling of a word on the tip of your tongue. It is not a word.',
        'Bram has written something on his arm, and is trying to read it.',
        'Two stairs further up, the carpet has started to remember where it goes.',
        'Somewhere a prefect is smiling. One can hear it from here.',
        'You put your hand in your pocket, to see whether it is still there. You do not know what *it* would be.',
        'The rain has come in, and is waiting for the others.',
      ],
    },
    moments: {
      given: [
        '“I shall remember this,” says {who}. Nobody here says that lightly.',
        '{Who} looks for the price on it, and there isn’t one.',
      ],
      held: [
        'It is not on any timetable. {Who} stays for all of it.',
        '“Somebody ought to write that down,” says {who}, and does not move to do it.',
      ],
      hurt: [
        '“You’ll be wanting to sell *that* one,” says {who}.',
        '{Who} waits for it to be something that happened a while ago. One gets good at that here.',
      ],
      taken: [
        'It seems to have been expecting you. You could not say why.',
        'Now you will have to remember that you have it. Here that is half the work.',
      ],
      broken: [
        '“That’s Advanced Apology,” says {who}. “You’re a term early.”',
        'It makes less noise than it ought to. Somebody must have sold the rest.',
      ],
      made: [
        'It comes out right the first time, as if your hands had been to a lesson that you missed.',
        '“Full marks,” says {who}. “And nobody had to *pay* for it.”',
      ],
      eaten: [
        'It tastes, for some reason, like a Thursday.',
        'For a moment you very nearly know who used to sit opposite.',
      ],
      gone: [
        'You have the feeling that somebody used to race you.',
        'The floor is a little surprised, and gets itself under your feet just in time.',
      ],
      rested: [
        'Thirteen o’clock is a good hour for it. Hardly anybody uses it.',
        'It is quiet. There is a tune in it, as long as you do not listen for it.',
      ],
      left: [
        'At the front door the mat says *OUT*. You stand on it, and cannot for the life of you think what you were running to. Somebody takes you by the sleeve, and leads you back.',
        'You get as far as the moor. There is a green door standing in it, with a light underneath. You go through, and it is the school again, and you are only a little late.',
      ],
      needed: [
        '“That’s been paid for,” says {who}. “I’m not sure that it’s ours to lose.”',
        'Your hand stops. It seems to remember something that you don’t.',
      ],
      kind: [
        '{Who} is quiet. You can see it being put away, with the things that are not for sale.',
        '“I’d have *paid* for that,” says {who}, “and you’ve just gone and said it.”',
      ],
      rude: [
        '“I’ll have forgotten that by breakfast,” says {who}. “I’ll see to it.”',
        '“You’d get about a biscuit for that one,” says {who}.',
      ],
      refused: [
        '“No,” says {who}, with great respect. People here so seldom keep anything.',
        '“No,” says {who}. “I’ll put that down in *ink*.”',
      ],
      told: [
        '{Who} listens as people do who know what a thing like that is worth.',
        '“I’ll keep that,” says {who}. “I won’t sell it. Not for a whole term of Weather.”',
      ],
    },
    recap:
      'At Hollin Moor, where night lessons are paid for with memories, Miss Marsh found that your whole term had been paid already.',
    acts: [
      [
        {
          name: 'doors',
          on: 'lesson|class|door|doors|go in|enter|follow|school|paid|how|learn|teacher|sorry|late',
          recap: 'In the first lesson, Doors, Miss Marsh gave you a green one, with your height marked on its frame.',
          text: 'The first lesson is Doors. There are thirty of you, and thirty doors standing about the hall with no walls to hold them up.\n\n“A door,” says Miss Marsh, “is a question with a handle. Please do not open yours until you’re sure it’s *for* you.”\n\nYours is painted green. There are height marks on the frame, in pencil, with your name beside every one. You did not grow up in a house with a green door.',
          things: {
            'green|height|marks|pencil|frame|name':
              'The lowest mark comes up to your knee. *Two and a bit*, somebody has written, and a small drawing of a fish. It is your hand that goes out to the fish. It knows just where it is.',
            'bram|his door|others': 'Bram’s is a shed door, with a cat flap. “I keep *hoping*,” says Bram.',
            'listen|ear|behind it|smell': 'You put your ear to it. Somebody is laying a table for four.',
          },
          ask: [
            {
              do: 'Open it.',
              on: 'open it|open the door|open mine|open the green door|go through|go in|turn the handle|try the handle|step through|push the door|walk in|look inside|peek inside|enter',
              so: 'It is a kitchen. There is soup. A woman with her back to you is humming, and every part of you that is older than words knows the tune. She begins to turn round, and the door, which is a kind door, closes.',
            },
            {
              do: 'Knock, and wait.',
              on: 'knock|knock on it|knock first|knock politely|tap on the door|rap on it|is anyone in|anybody home|call through the door|ring the bell|say hello to the door|wait for an answer',
              so: 'You knock. From the other side, after a moment, comes a knock exactly like it: three and one, the way only you do it.',
            },
            {
              do: 'Ask Bram what is behind his.',
              on: 'what’s behind yours|behind bram’s door|what did you get bram|what’s in yours|show me yours|your door bram|open yours|where does yours go|ask bram about his|what has bram got|is yours nice|where does bram’s door go',
              so: '“Broom cupboard,” says Bram, too fast. He has not let go of the handle. “It’s just ever such a *nice* one.”',
            },
          ],
          otherwise:
            'The bell goes. Thirty doors are folded up, and put away behind the piano. Yours goes last, and not willingly.',
        },
        {
          name: 'isaure',
          on: 'isaure|prefect|rival|who paid|memory|ask|girl|who',
          recap: 'Isaure Vane had looked at the memory that you sold, for one second, and could not be horrid since.',
          text: '“You’re the one who paid in advance,” says Isaure Vane. She has perfect handwriting and a perfect parting, and she is standing on your shoelace. “I offered Marsh forty memories for yours, you know. Unopened.”\n\n“Why?” says Bram.\n\n“Because I looked at it,” says Isaure, “for one second, before she took it away. And I haven’t been able to be properly horrid since.”',
          things: {
            'shoelace|shoe|get off|move':
              'Isaure looks down. She takes her foot away. In anybody else you would have called it a blush.',
            'horrid|nice|thank|why&offer|forty':
              '“I thought that it would be a *prize*,” says Isaure, “or a first kiss. It’s generally first kisses.” She is looking at the wall. “It was just somebody being glad.”',
          },
        },
        {
          name: 'cocoa',
          after: ['doors'],
          on: 'forget|forgetting|cocoa|eat|drink|next lesson|remember|memory|note',
          recap: 'In Forgetting you found a note on your saucer, in your own hand, telling you not to look for it.',
          text: 'At two there is cocoa, and Forgetting, with Mr Lisle, who may have taught it before.\n\nYou are to forget something small. A colour, a teaspoon. Everybody shuts their eyes. When you open yours, thirty pupils are frowning at thirty empty saucers, and on your own saucer, in your own writing, is a note.\n\n*Don’t look for it. You were right. R.*',
          things: {
            'note|don’t look|right|r':
              'You turn it over. On the back, pressed so hard that it has gone through: *P.S. I mean it. P.P.S. I know you. You’re going to look.*',
            'saucer|teaspoon|colour|forget|cocoa':
              'You forget the teaspoon. You are rather proud of it. It is some time before you notice that you are stirring your cocoa with a *pencil*.',
          },
          others: [
            {
              name: 'Mr Lisle',
              called: 'Mr Lisle',
              alias: 'lisle|teacher|sir',
              does: ['Mr Lisle looks at the blackboard, to see what he teaches.'],
              knows: {
                'how&forget|how do i|what do i do|lesson|teach':
                  '“You think of it,” says Mr Lisle, “quite hard, and then you— what was I telling you?”',
                'note|who wrote|handwriting':
                  '“That’s your hand,” says Mr Lisle. “I never forget a hand.” He looks at his own, front and back.',
              },
              asked: {
                who: '“Lisle,” says Mr Lisle. He leans back until he can see what it says on the door. “*Mr* Lisle.”',
                well: '“I feel that I ought to be somewhere,” says Mr Lisle. “I generally do. It’s generally here.”',
              },
            },
          ],
        },
      ],
      [
        {
          name: 'ledger',
          on: 'ledger|study|drawer|book|search|steal|find out|marsh|office|truth',
          recap: 'With Bram you read the ledger: you had sold one person for another person’s life.',
          text: 'The ledger is in the left-hand drawer. You both want lunch, terribly, at three in the morning, and Bram is crying a little about a pie.\n\nYour page has one line. *Received of {{user}}: one (1) person. In payment for: one (1) person’s life.*\n\n“You sold a memory of *somebody*,” whispers Bram. “All of them. Every bit.” He turns the page toward the candle. “Who do you know who’s alive, and shouldn’t be?”',
          things: {
            'who|alive|shouldn’t be|shouldn’t be|person':
              'You go through them, all the people you know. It is like feeling along a shelf in the dark for a gap. And there it is. It has been dusted round.',
            'pie|lunch|hungry|bram|crying': '“It had *leeks* in,” says Bram brokenly.',
          },
          ask: [
            {
              do: 'Tear out the page.',
              on: 'tear out the page|tear it out|rip it out|rip out the page|take the page|steal the page|steal the ledger|take the ledger|burn the page|burn the ledger|destroy it|cross it out|scribble it out|keep the page',
              so: 'It will not tear. It folds itself round your thumb, quite gently, the way a baby does.',
            },
            {
              do: 'Look up Bram’s page instead.',
              on: 'bram’s page|look up bram|read about bram|what did bram sell|what did you sell bram|your page bram|let’s see yours|see yours|check yours|read yours|look for his name|find peg|your turn bram|his page',
              so: 'He lets you. It is eleven pages. At the bottom of the last, under *Balance*, Miss Marsh has written in pencil: *Do not let him buy any more lunches. I’ll see to it.*',
            },
            {
              do: 'Ask Isaure, who looked.',
              on: 'ask isaure|find isaure|talk to isaure|isaure knows|isaure saw it|isaure looked|what did you see isaure|go to isaure|wake isaure|get isaure|tell isaure|she saw it|she looked|ask the prefect|somebody saw it',
              so: 'Isaure does not ask how you got in. “It was a lake,” she says at last. “You were about seven. You weren’t alone. And you were laughing so hard that *I* had hiccups.”',
            },
          ],
          otherwise:
            'The drawer shuts by itself, with the page in it. You both go and have lunch. It is twenty past three in the morning, and there is nothing whatever that you can do about it.',
        },
        {
          name: 'lake',
          on: 'lake|outside|kitchen|whistle|jetty|walk|who is|window|moon',
          recap: 'At the lake sat somebody from the kitchens, who has your chin, and knew that you would not know him.',
          with: [],
          isQuiet: true,
          guest: {
            name: 'The one on the jetty',
            called: 'the one on the jetty',
            alias: 'brother|stranger',
            does: [
              'The one on the jetty kicks at the moon, and it breaks, and comes back.',
              'The one on the jetty hums four notes, and waits, as if you might know the fifth.',
            ],
            knows: {
              'my brother|are you my|brother|related':
                '“I’m in the *kitchens*,” they say. Their feet have stopped moving.',
              'whistle|whistling|tune|song|hum|humming':
                '“I don’t know the words,” they say. “Somebody else always did the words.”',
              'soup|kitchen|kitchens|cook|work':
                '“I do the soup,” they say. “People cry in it. I’ve stopped taking it personally.”',
              'chin|know you|do i know|have we met|familiar|remember':
                '“No,” they say. They say it very fast, and very kindly. “You’ve just got one of those faces. So have I.”',
              'lake|drown|swim|water|cold':
                '“I don’t go in past the knee,” they say. “I couldn’t tell you why. I used to be a *good* swimmer.”',
            },
            asked: {
              who: '“I’m in the kitchens,” they say. It is not what you had asked. They seem to have practised it.',
              age: '“Nineteen,” they say. “I nearly wasn’t.”',
              well: '“I’m *alive*,” they say, as other people say that they are very well, thank you.',
              want: '“For somebody to ask me in the morning what I dreamed,” they say, “and then not listen.”',
              me: 'They look at the water for a good while. “I’d like to,” they say.',
              family: '“One,” they say. “We’re just starting.”',
            },
            says: {
              speech: [
                '“You always—” they say, and stop. “I mean: people do say that.”',
                '“Sit down, if you like,” they say. “It’s only wet on the one side.”',
              ],
            },
          },
          text: 'The lake is not a short cut. It says so on Bram’s arm.\n\nBut at the end of the jetty someone is sitting with their trousers rolled up, dabbling their feet in the reflection of the moon. They have your chin. They look round, and their whole face starts to light, and then you see them remember that you will not know them, and put it out.\n\n“Hello,” they say. “I work in the kitchens. You’ll be new.”',
          ask: [
            {
              do: 'Sit down next to them.',
              on: 'sit|sit down|sit with them|sit beside them|join them|feet in the water|put my feet in|feet in the moon|dabble|take off my shoes|take off my socks|roll up my trousers|keep them company|budge up|stay with them',
              so: 'You sit. After a while your feet are in the moon as well. Neither of you says anything, and it is the easiest silence you have ever been in; it fits you like an old coat.',
            },
            {
              do: 'Ask whether they had soup, as a child.',
              on: 'soup|had soup|soup as a child|soup as a kid|soup on thursdays|carrots|favourite food|what did you eat|do you like soup|your childhood|when you were little|when you were a kid|where did you grow up|what was your mum like',
              so: '“Every Thursday,” they say, and look hard at the water. “You hated the carrots. You used to put them in my—” They stop. “One hears things,” they say, “in kitchens.”',
            },
          ],
          otherwise:
            'After a time they begin to hum, not at you. You find that you have stood there for the whole of a song.',
        },
      ],
      [
        {
          on: 'marsh|brother|undo|back|remember|bargain|stairs|truth',
          recap:
            'Miss Marsh told you that you had given all your memories of your brother, so that he would not have drowned.',
          with: ['ottoline'],
          isQuiet: true,
          text: 'Miss Marsh is waiting on the stairs in a dressing gown with ink on the cuffs.\n\n“You came to me in August,” she says. “Your brother had drowned. You asked what a life cost, and I told you, hoping to be refused.” She takes off her spectacles. “I can undo it. Everything can be bought back for what was paid. You’d have every day of him again. But he would have drowned.”\n\nOut on the jetty somebody is whistling the tune from the kitchen, flat.',
          things: {
            'what should i do|what would you do|what shall i do|what do i do|should i|which is right|help me decide':
              '“I sold mine,” says Miss Marsh. “I am the last person whom you ought to ask.” She puts the spectacles back on. “I’m so very glad that you did.”',
            'undo|brother|drowned|august|what happened':
              '“You told me about him for an hour,” says Miss Marsh, “so that there should be two of us who had heard it. I wrote it down. I’ve *not* been reading it to myself on Sundays.”',
            'tune|whistle|whistling|jetty|window':
              'It is flat by the same half tone in the same place, every time. You find that you are waiting for it, with your mouth already smiling.',
          },
          ask: [
            {
              do: 'Leave the bargain as it is, and go down to learn him again from the beginning.',
              on: 'leave it|leave the bargain|let him live|don’t undo it|don’t change it|no thank you|he’s alive|keep him alive|rather have him alive|get to know him|learn him again|start again|start over|begin again|meet him again|go to him|go to the lake|introduce myself|don’t need to remember|new memories|make friends with him|begin afresh|say hello to him|i’ll say hello|let him be|have him living',
              so: '“No, thank you,” you say to Miss Marsh. It is your best manners, and it costs what it costs.',
              ending: 0,
            },
            {
              do: 'Offer her another memory instead: this whole night, and Hollin Moor with it.',
              on: 'another memory|different memory|take this night|take tonight|have this night|have tonight|swap memories|trade|offer a memory|pay with something else|take hollin moor|forget the school|forget hollin moor|sell tonight|buy them back|buy him back|something else instead|another price|everything that happened tonight|pay with everything|all of tonight|the school itself|accept the school|memories of this place',
              so: 'Miss Marsh looks at the offer for a long time. It is a very good night. It has Bram in it.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'Thursday Soup',
        text: 'He has saved you a place. “I’m {{user}},” you say, and hold out your hand.\n\n“Yes,” says your brother, and shakes it, and does not let go for some time. “I’ve got a *lot* to tell you. You won’t like the bit about the carrots.”',
        epilogue: 'You pay the second term with the memory of an algebra test. It is the last thing you ever sell.',
      },
      {
        type: 'bittersweet',
        title: 'A Good Sandwich',
        text: 'You wake in a narrow bed in a damp school with a good choir. It is Tuesday. There is a boy with red hair on the next bed, frowning at his own arm.\n\n“Trust {{user}},” he reads out. “Ask why later.” He looks up. “Hello. Do you know anyone called that?”\n\nAnd from the doorway somebody with your chin says, “You’re late for breakfast, you horrible child,” and you have known him all your life.',
        epilogue:
          'Sometimes, at midnight, you count the bell. You always stop at twelve. You could not say why it feels like manners.',
      },
    ],
  },
};
