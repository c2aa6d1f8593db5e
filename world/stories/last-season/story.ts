/*
 * Holds one complete interactive drama as plain data, told in the second person to a prompter who
 * feeds an ageing actress her lines. Cast entries pair trigger words and stock questions with
 * replies, while the story content supplies scenery, reactions and three acts of scenes. Control
 * is written into the data: a scene can name an earlier one in `after`, a question offers choices
 * with their own trigger words, and the choices in the last act carry a number that selects one of
 * two endings. Since the import is type-only, it vanishes on compilation and the object brings in
 * no runtime dependency.
 */
import type { Story } from '../../story';

/**
 * Several entries refer to each other and must change together. `ending` is a zero-based position
 * in `endings`: answering “a king” carries 0, giving “Every Inch”, and telling the truth carries
 * 1, giving “The Voice”, so reordering that array would swap the outcomes. `after: ['pause']`
 * repeats a scene’s `name`, and `with: ['vivian', 'june']` repeats cast `key` values, so a rename
 * has to reach both places. In trigger strings `|` separates alternatives, while `&` joins words
 * within one, as in `drop&curtain`. `{Who}` stands where a sentence begins and `{who}` elsewhere,
 * which keeps the capitals right once a name is filled in.
 */
export const lastSeasonStory: Story = {
  slug: 'last-season',
  by: 'pennyblack',
  category: 'drama',
  alsoIn: ['comedy', 'sliceOfLife'],
  title: 'The Last Season at the Marlowe',
  summary:
    'Vivian Marlowe is losing her lines. She is seventy-two and magnificent. You are her prompter, and the only one who knows.',
  plot: 'The Marlowe has been in the family for a hundred years, and on the market for six weeks.\n\nThere is one more play. Vivian will give her Lear. Her son has mortgaged the roof for it. You sit in the box under the stage with the book and a torch, and lately you have been doing more than whispering.',
  opening: [
    'She has stopped.\n\nFrom the box you can see her hem, the light, and one hand. The hand is perfectly still. Four hundred people think that this is acting.\n\n“*Blow, winds*,” you breathe.\n\nNothing. And then Vivian Marlowe looks down, straight into the dark where you are, and her face is the face of somebody who has come downstairs in the night and cannot find the switch.\n\n“I’m so sorry,” she says to you, clearly, in front of everyone. “Have we met?”',
  ],
  tags: ['Theatre', 'Family', 'Found Family', 'Bittersweet'],
  age: 74,
  fame: 58,
  point: 10,
  cast: [
    {
      key: 'vivian',
      name: 'Vivian Marlowe',
      alias: 'actress|star|lear',
      summary: 'Actress. Has died on stage two thousand times and intends to go on.',
      about:
        'Seventy-two, white hair, red silk, a voice that reaches the back of the gods without being raised. She can forget the name of the street and remember every laugh she ever got.',
      voice: 'hearthside',
      page: {
        meet: 'You sit in the dark, four feet from the greatest actress in the country, with the book open on your knee. Nobody else can see how long she waits for you. She waits beautifully. The gallery takes it for art.\n\nVivian Marlowe has died two thousand times on that stage. She can lose the name of her own street between the door and the kerb, and still tell you which laugh came late on a wet Wednesday in 1974.',
        wants: 'one more entrance. Anybody can leave.',
        but: 'she would rather fall off the stage than be helped down from it.',
        sounds: 'red velvet that has had a good life.',
        says: 'Darling, do not whisper it. Breathe it. I will hear.',
      },
      outfits: {
        juliet: 'Juliet, the eleventh time. She was fifty-four. There was not a dry eye, including the Nurse’s.',
        'stage-door': 'For the stage door. The scarf hides the safety pin, and the fur is somebody else’s.',
      },
      does: [
        'Vivian touches the scenery as she goes by, like a person counting stairs.',
        'Vivian puts on her lipstick without a mirror, and it is perfect.',
        'Vivian listens for a laugh that was in another year.',
      ],
      knows: {
        'where you are|where are we|what day|what year|know where':
          '“In the light,” says Vivian. “It’s the only address that I’ve ever needed.”',
        'have we met|i’m your prompter|it’s me|prompter|remember me':
          '“Of course we have,” says Vivian. She takes your face in both hands, and studies it like a part. “You’re where the *words* come from.”',
        'the line|next line|blow winds|crack your cheeks|prompt':
          '“‘*And crack your cheeks!*’” says Vivian, and the dust comes down off the lights. She turns to you, blazing. “It was there the whole time! It was behind the *cat*!”',
        'lines|forget|memory|forgot|remember':
          '“It isn’t the *long* words,” says Vivian. “It’s ‘and’. One gets to ‘and’, darling, and there’s simply no floor.”',
        'son|cassius|family':
          '“He thinks I’m doing it for the house,” says Vivian. “I’m doing it so that he’ll have seen me *win*.” She frowns. “Have I told you that? Tell me if I’ve told you that.”',
        'lear|play|part|king': '“Everyone plays him as a man who goes mad,” says Vivian. “He’s a man who *notices*.”',
        'theatre|marlowe|building|stage':
          '“My mother was born in the wardrobe,” says Vivian. “Between the Tudors and the cats.”',
      },
      asked: {
        who: '“My dear, I’m on the *poster*,” says Vivian. And then, more quietly, with her hand on your sleeve: “You might tell me, though. What it says.”',
        here: '“We’re dying, darling,” says Vivian. “Magnificently, eight times a week, with a matinée.” She listens to the house. “I don’t believe that they’ve noticed.”',
        plan: '“I go on,” says Vivian. “That’s the plan. It’s been the plan since 1958. You hold the other end of it.”',
        truth:
          'She looks at you in the mirror; it is easier there. “I have your name on a card in my glove,” says Vivian. “It’s a lovely name. I read it every night, just before you come in.”',
        why: '“Because there’s a moment,” says Vivian, “when nine hundred people breathe *in*. I don’t always know what day it is, darling. But I always know that.”',
        unless:
          '“Then I shall stand there,” says Vivian, “and smile, and wait for a voice out of the floor. And it will be the longest pause in English theatre. And some idiot will call it *brave*.”',
        fear: '“Oh, *good*,” says Vivian. “I was sick in a fire bucket before every Juliet. The night I wasn’t, they yawned.” She gives you her hand. It is shaking quite as much as yours.',
        rest: '“The throne’s comfortable,” says Vivian. “It’s the only thing in the building that is. Go on. I’ll be the crowd.” She finds you a humbug, and murmurs *rhubarb, rhubarb* until you laugh.',
        love: '“Say it again,” says Vivian, “to the back of the circle.” You do. She shuts her eyes. Up in the dark an usherette drops a torch.',
        age: '“Seventy-two,” says Vivian. “Lear was eighty. I’m *playing up*.”',
        well: '“I’m in marvellous voice,” says Vivian. She is holding on to the edge of the table. “It’s only the rest of me that’s understudying.”',
        want: '“One more entrance,” says Vivian. “Exits are nothing. Anybody can *leave*.”',
        family:
          '“There’s a boy,” says Vivian. “He has my nose, and a calculator.” She looks alarmed. “Cassius. *Cassius*. There. I’ve got him.”',
        me: '“You’re the voice,” says Vivian. “I’d know you anywhere, darling, in the dark. It’s only when they put the *lights* up.”',
        know: '“I don’t, darling,” says Vivian. “I say it as if I did, and then *they* do.”',
        before:
          '“There was a dear old man down there,” says Vivian. “He knew every word. And then one night he *sighed*.”',
        gain: '“The best seat in the house,” says Vivian. “You’ll only ever see knees. But they have been very great *knees*.”',
        came: '“I had one line,” says Vivian. “*The carriage is here, my lady*. I said it so well that they had to go without her.”',
        rules:
          '“Never whistle, never say the name of the Scottish one,” says Vivian, “and never, darling, let them see you *count*.”',
        stuck: '“Leave?” says Vivian. “Darling, one can only *exit*. And for that one must first have been noticed.”',
        trust: '“Whoever’s in the dark,” says Vivian, “with the *book*.”',
        mind: '“What comes next,” says Vivian. She smiles, beautifully, at nothing. “I generally find that it *does*.”',
      },
      says: {
        refuse: ['“Good,” says Vivian. “Never say yes till they’ve brought you flowers.”'],
        kind: ['She takes your face in both hands. “I shan’t remember this,” says Vivian. “*You* do it.”'],
        threat: ['“Project, darling,” says Vivian. “I’ve been threatened by *professionals*.”'],
        speech: ['“That’s a curtain line,” says Vivian. “Don’t step on it. Exit.”'],
      },
    },
    {
      key: 'cassius',
      name: 'Cassius Marlowe',
      alias: 'son',
      summary: 'Manager. Has never been on stage. Has never left it, either.',
      about: 'Forty-five, unshaven, owes money to everybody in the front row.',
      voice: 'spare-key',
      page: {
        meet: 'He owes money to the whole of the front row, and has sat each of them behind a pillar. Cassius manages the theatre, the bills and, when she lets him, his mother. He knows every line of every part. He has never told anybody that.',
        wants: 'somebody to tell him what to do, in a good loud voice.',
        but: 'he has never been on the stage, and has never left it, either.',
        sounds: 'a calculator, being brave.',
      },
      does: ['Cassius adds something up on a programme. It does not come out.'],
      knows: {
        'money|sell|debt|roof|buyer|theatre': '“Flats,” says Cassius. “Luxury ones. They’re going to keep the *sign*.”',
        'mother|vivian|ill|sick':
          '“She’s tired,” says Cassius. He says it like a line he has rehearsed. “She’s just tired. Isn’t she? You’re closest.”',
      },
      asked: {
        who: '“Cassius Marlowe,” says Cassius. “I run the place. I run round the place. I run *after* it.”',
        well: '“Fine!” says Cassius. He has had that shirt on since Sunday. “We’re nearly half full. We’re *nearly* half full.”',
        want: '“For somebody to tell me what to do,” says Cassius, “in a good loud voice.” He looks at the stage.',
      },
      says: {
        speech: ['Cassius nods, at a point some way behind your head.'],
      },
    },
    {
      key: 'june',
      name: 'June Park',
      alias: 'stage manager',
      summary: 'Stage manager. Calls the cues, holds the roof up.',
      about: 'Twenty-nine, blacks, headset. Knows everything and says *standing by*.',
      voice: 'flint',
      page: {
        meet: 'All in black, in the dark, with a headset and a torch held in her teeth. When June says “go”, a castle falls down. When she says “standing by”, nine hundred people are safe, and will never know it.',
        wants: 'nobody to die, except on cue.',
        but: 'she has a cue for everybody’s troubles but her own.',
        sounds: 'a very calm pilot, whispering.',
      },
      does: ['“Standing by,” says June, to no one you can hear.'],
      knows: {
        'drop&curtain|lower&curtain|close&curtain|curtain&down|bring&curtain|stop&show|stop&play|call&doctor|doctor|ambulance|is she ill':
          '“I’ve had my thumb on that curtain since March,” says June. “I’ve never in my life wanted so much to be *slow*.”',
        'know|secret|tell|notice':
          '“I call her cues a breath late,” says June. “Since March. I move the *storm*.” She does not look at you. “I thought I was the only one.”',
      },
      asked: {
        who: '“June,” says June. “I’m the reason it goes dark when it’s meant to.”',
        well: '“Standing by,” says June. She has not been home since March.',
        want: '“Nobody to die,” says June, “except on cue.”',
        boss: '“I am,” says June. “Don’t tell them. They’d want it on the *poster*.”',
        worst:
          '“The roof,” says June. “Then her. Then the critics.” She looks at her book. “I’ve got a cue for *each*.”',
        noise: '“That’s the roof,” says June. “It’s got a cue at ten. It’s *early*.”',
      },
      says: { speech: ['“Copy that,” says June softly.'] },
    },
  ],
  storyContent: {
    with: ['june'],
    air: [
      'The iron comes down between you and the dark with its long tired sigh.',
      'Somewhere up in the flies a rope ticks against a batten.',
      'There is glitter in the floorboards from every Christmas since the war.',
      'A bucket in the circle catches the rain, and keeps time.',
    ],
    finds: [
      'Behind the mirror she has pinned a row of little cards. *June. Headset. Kind.* *Cassius: yours.* The newest has your name on it, and *THE VOICE.*',
      'In the prompt book, in pencil, sixty years old: *Mother dried here. I gave her the line. She said it was love.*',
    ],
    things: {
      'book|script|line|lines|prompt|page':
        'You run your thumb down the margin. Here and there, in pencil, in a firm round hand, she has written *BREATHE*. Further on she has written *who?*',
      'torch|light|lamp|dark':
        'You put the torch out. Four hundred people breathe in the dark, like one large kind animal.',
      'stage|boards|trap|curtain':
        'You walk out to the middle. It is smaller than it looks, and goes back for a hundred years.',
      'crown|costume|bell|bells|motley|dress':
        'The crown is cardboard, and weeds, and one real sapphire. Nobody has ever been told about the sapphire.',
      'roof|bucket|rain|ceiling|wire':
        'You look up. There is a hole the shape of a boot. Through it, if you stand just here, you can see one star, and it is not even a good one.',
      'mirror|card|cards|dressing room|make-up':
        'There are little cards round the glass. *Your son is Cassius. You take two sugars. It is all right.*',
      'drink|champagne|tea|eat|cat|cats':
        'The theatre cat has had nineteen kittens in the wardrobe. They are all called Yorick, to save time.',
      'seat|audience|box|theatre|door':
        'Row F, seat nine. Somebody has left a glove there, every night, for six weeks. June will not have it moved.',
    },
    stock: {
      closing: [
        '“*Beginners*, please,” says the speaker, to the whole building.',
        'The bucket in the circle catches one, and waits.',
        'A rope ticks. It is only a rope.',
        'You find that your lips are moving.',
        'There is a light left on, in the middle of the stage, for the ghosts. It is the only bill that is always paid.',
        'Four hundred seats fold themselves up, one after another, like people being tactful.',
        'It smells of size, and dust, and oranges.',
        'You have lost your place. It does not matter. You have your thumb in hers.',
        'On the board behind the door June has changed *SIX WEEKS* to *FIVE*.',
      ],
    },
    moments: {
      given: [
        '{Who} holds it as one holds flowers on a first night: a little way off, to see the whole of them.',
        '“Nobody’s sent me anything round in years,” says {who}.',
      ],
      held: [
        '“Don’t move,” says {who}. “Count ten. It always reads better from the back.”',
        'Up in the flies a rope stops ticking.',
      ],
      hurt: [
        '“That one was real,” says {who}, quite surprised. “We don’t do those.”',
        'Somewhere in the dark a seat goes up, as when a person has seen enough.',
      ],
      taken: [
        '“Props table,” says {who}, from habit, “when you’ve done.”',
        'Where it was there is a strip of tape, and on the tape, in pencil, its name.',
      ],
      broken: [
        '“There’s another in the basement,” says {who}. “There are eleven. They don’t match.”',
        'A little dust comes down out of the gods. It has come down for larger things.',
      ],
      made: [
        'From row F you would never know.',
        '“That’ll last out the run,” says {who}. In here it is the longest time there is.',
      ],
      eaten: [
        'It is real. In this building one gets out of the way of expecting that.',
        'It tastes of greasepaint and throat sweets, like every supper that you have had since you came.',
      ],
      gone: [
        'You keep to the boards that do not creak. Everybody here knows them in the dark.',
        'Your shadow gets there first, and is a good deal more sure of itself.',
      ],
      rested: ['It is a good pause. Nobody treads on it.', 'The rain in the bucket counts for you.'],
      left: [
        'By the stage door hangs a poster of her as Juliet, forty feet high. Somebody has given her a moustache. By the time you have got it off you have missed your bus, and you go back in.',
        'At the corner you find that you have the book under your arm, and that nobody in there has another. You run.',
      ],
      needed: [
        '“Not that. That’s *set*,” says {who}. “It’s wanted for the last act.”',
        'It is on June’s list, with a space beside it for the tick. You put it back in its place.',
      ],
      kind: [
        '“Once more,” says {who}, “so that I’ve got it by heart.”',
        '{Who} takes that as they take flowers here: as though it were nothing, and with both arms.',
      ],
      rude: [
        '“That carried,” says {who}, quite softly. “They’ll have had that in the gods.”',
        '{Who} waits for the line after it. There usually is one, and it is usually kinder.',
      ],
      refused: [
        '“Then we’ll cut it,” says {who}. “It’ll play without.”',
        '“No,” says {who} after you, trying it. “It’s a good short line. One can do a lot with that.”',
      ],
      told: [
        '{Who} turns round to you for that. In a theatre it is a thing that one notices.',
        '{Who} lets it go right up to the back of the house. “Thank you,” says {who}, when it has got there.',
      ],
    },
    recap:
      'In the middle of Lear, Vivian Marlowe forgot her line, looked down at you in the prompt box, and asked whether you had met.',
    others: [
      {
        name: 'The audience',
        isSilent: true,
        called: 'the audience',
        alias: 'audience|crowd|everyone|everybody|people',
        knows: {},
        asked: {
          who: 'Four hundred people look at you kindly. They are quite sure that you are part of it.',
          well: 'Somebody in the stalls coughs. It is the sort that means *do go on*.',
        },
      },
    ],
    acts: [
      [
        {
          name: 'pause',
          on: 'tell|truth|cassius|son|line|whisper|prompt|help|blow|yes|no|interval|play|king',
          recap: 'Cassius Marlowe asked you whether his mother’s pause had been on purpose.',
          text: 'Cassius is waiting by the pass door with a glass in each hand.\n\n“She was *extraordinary*,” he says. “That pause! Have we met! Nobody’s ever— it’s not even in the text!” His eyes are wet. He wants it so much. “It was on purpose. Wasn’t it?”',
          things: {
            'cassius|eyes|drink|glass':
              'You take the glass. It is cold tea. It always was; the whisky was sold in March.',
            'vivian|door|behind the door|hear':
              'Behind the door she is singing, quite happily, all of a song but the one word.',
          },
          ask: [
            {
              do: 'Say that it was on purpose.',
              on: 'on purpose|yes|yes it was|of course|of course it was|she meant it|it was planned|it was acting|all acting|she’s a genius|lie|lie to him|say yes|definitely|absolutely|nothing’s wrong|she’s fine|brilliant wasn’t it',
              so: '“I knew it,” says Cassius, and drinks both glasses. Behind him June has taken off her headset, and is looking at you as one looks at somebody who has just picked up the other end of a piano.',
            },
            {
              do: 'Say: ask her.',
              on: 'ask her|ask vivian|ask your mother|ask your mum|talk to her|talk to your mother|you should talk|truth|tell truth|she forgot|she forgot her line|she didn’t know me|not on purpose|it wasn’t planned|she’s ill|she’s sick|losing her memory|she needs a doctor|something’s wrong|dementia',
              so: 'He goes up. You hear him knock. You hear him say *Mum?* in a voice that is about eight. He does not come down for an hour.',
            },
          ],
          otherwise:
            '“No. Quite right,” says Cassius. “One oughtn’t to ask how it’s done.” He goes on standing there, with a glass in each hand.',
        },
        {
          name: 'fool',
          after: ['pause'],
          on: 'help|vivian|how|plan|costume|together|stage|talk to her',
          recap: 'Vivian asked for a fool in the play, so that you could stand beside her and give her the lines.',
          text: 'She has found a way. She has asked for a fool, and she wants it to be you.\n\n“He follows the king about, and tells him who he is,” says Vivian, pinning a bell to your cap. “Shakespeare knew all about prompters. Don’t be frightened. Nobody *looks* at the fool.”',
          things: {
            'bell|bells|cap|hat|costume|put on|wear':
              'It jingles when you breathe. You will have to learn not to breathe on the consonants.',
            'can’t act|scared|terrified|nobody looks|stage':
              '“Nor could he,” says Vivian, with her mouth full of pins. “The real one. He just loved somebody, and talked *nonsense* at him in the rain.”',
          },
        },
      ],
      [
        {
          name: 'juliet',
          on: 'line|prompt|whisper|stage|play|perform|fool|tonight',
          recap: 'For nineteen nights you fed Vivian her lines as the fool; on the twentieth she answered as Juliet.',
          text: 'It works. It works for nineteen nights. You sit at her feet in motley, and say her lines up to her like jokes, and she says them back like thunder.\n\nOn the twentieth you give her the line. She looks at you with enormous tenderness, and says a different one. It is Juliet’s.',
          things: {
            'juliet|line|romeo|tender':
              'You have never seen anybody look so young. There are four hundred people out there, and every one of them has stopped unwrapping whatever it was.',
          },
          ask: [
            {
              do: 'Give her Romeo’s answer.',
              on: 'romeo|be romeo|play along|play romeo|answer as romeo|answer juliet|kiss her hand|take her hand|swear by the moon|go with it|go along with it|improvise|balcony|balcony scene|i love you juliet|follow her lead|call me but love|yes my lady',
              so: 'You give it. Somewhere a critic drops his pencil. For six minutes, in the middle of a heath, in a storm, a woman of seventy-two is fourteen, and nobody in that building will ever forget it but her.',
            },
            {
              do: 'Shake your bells, and bring her home.',
              on: 'bells|shake bells|ring bells|jingle|bring her back|lear|remind her|whisper the right line|give her the line|say the line again|prompt her|correct her|wrong play|wrong line|we’re doing lear|make a joke|get her back on track|nuncle',
              so: '“Nuncle,” you say, “thou art out of thy *play*.” She blinks. The house roars. She puts her hand down on your head, and it stays there, quite heavy, until the end.',
            },
          ],
          otherwise:
            'June does it with the lights. The storm turns into a moon, and then, quite slowly, it is a storm again, and Vivian walks home through it.',
        },
        {
          name: 'buyer',
          after: ['juliet'],
          on: 'buyer|sell|money|roof|cassius|theatre',
          recap: 'The buyer came to measure the theatre, and wept, and asked Cassius what a roof costs.',
          others: [
            {
              name: 'The buyer',
              called: 'the buyer',
              alias: 'buyer|man|sir|mister|developer',
              knows: {
                'flats|why&buy|plans|knock it down|tear it down':
                  '“Forty-one flats, and a gym,” says the buyer. He looks at the stage, as if somebody had just shown him where the treadmills go.',
              },
              asked: {
                who: '“I’m in property,” says the buyer, and blows his nose. “I’m not *like* this.”',
                well: '“Hay fever,” says the buyer. It is pouring with rain.',
              },
            },
          ],
          text: 'The buyer comes to the matinée. He sits in the royal box with a tape measure.\n\nAt the interval he is crying. “My gran brought me,” he says to Cassius, very angry about it. “*Peter Pan*. That old woman was *flying*.” He looks at the ceiling, where the wire still is. “How much is it to mend a roof?”',
          things: {
            'wire|flying|peter pan|ceiling|roof':
              'You all look up. It is only a wire. There is a bit of green stocking caught on it, from 1961.',
            'cry|crying|handkerchief|gran':
              'Cassius gives him the handkerchief from *Othello*. It seems to be the right one.',
          },
        },
      ],
      [
        {
          on: 'last|night|vivian|closing|end|dressing room',
          recap: 'On the last night Vivian knew neither the play nor the year, and asked you who she was.',
          with: ['vivian', 'june'],
          isQuiet: true,
          text: 'Closing night. The half. June’s voice on the speaker, quite level, like somebody carrying a full cup.\n\nShe does not know the play. She does not know the year. She sits in front of the mirror in her crown of weeds, among the little cards, and turns round, and there you are with your bells.\n\n“Oh, *good*,” says Vivian Marlowe. “It’s you. Now, darling: who am I?”',
          things: {
            'card|cards|mirror|notes':
              '*Left shoe first. June is the kind one. You had soup.* And the last, in the corner, by itself: *There is somebody under the stage. You love them.*',
            'half|speaker|june|time':
              '“Ten minutes, Miss Marlowe,” says June’s voice. And then, because nobody has switched off the microphone, the sound of June putting her head down on the desk.',
          },
          ask: [
            {
              do: 'Tell her: a king.',
              on: 'king|a king|lear|king lear|you are lear|you are the king|queen|every inch|every inch a king|your majesty|my lord|bow to her|kneel to her|tonight you are king|you play lear|put her crown straight|ruler of all britain|ruler of britain|you wear the crown|wear the crown tonight|tonight you rule|you rule',
              so: '“Every inch,” you say.',
              ending: 0,
            },
            {
              do: 'Tell her the truth, all of it, from the wardrobe and the cats.',
              on: 'truth|tell truth|everything|tell her everything|vivian|you are vivian|vivian marlowe|you’re an actress|greatest actress|a star|her whole life|tell her her story|cassius’s mother|you’re a mother|you’re my friend|you are loved|the wardrobe|start from the beginning|about your life|your life from the start|tell you about your life|cassius’s mum|never missed a cue|who she has been',
              so: 'You sit on the floor. June holds the curtain. She holds it for eleven minutes, and not one person coughs.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'bittersweet',
        title: 'Every Inch',
        text: 'She goes on. She never looks down once. Not a line, not an *and*. When it is over she stands in the light with her arms full of flowers, and listens, and listens; and then she bends to the little box under the stage, where there is nobody any more, and says, “*Thank* you, darling.”',
        epilogue:
          'They kept more than the sign. There is a seat in the front row that is never sold. It gets a programme.',
      },
      {
        type: 'true',
        title: 'The Voice',
        text: '“What a *part*,” says Vivian at last. She wipes her eyes, and yours. “Did I do it well?”\n\n“You’re on,” says June, very gently, at the door.\n\n“Am I?” says Vivian Marlowe. “Then you’d better come too. I’d hate to get to ‘and’ by myself.” And she takes your hand, and you walk out together into all that light.',
        epilogue: 'On good days she still does Juliet. You know all the Romeos by heart.',
      },
    ],
  },
};
