/*
 * Holds one interactive story as a single typed constant, with no functions and nothing computed.
 * Its parts refer to each other by plain strings and positions: a scene's `with` list repeats the
 * `key` of cast members, `after` repeats the `name` of a scene in the same act, and `ending` is an
 * index into `endings`. The story runs through three nested arrays in `acts`, from hiding the
 * body, through the council and the missing page, to the balcony, where both choices carry an
 * ending. The import is type-only, so it is erased on compilation and this module loads nothing at
 * run time.
 */
import type { Story } from '../../story';

/**
 * The `Story` annotation checks the shape of the literal, but a string or index that points at
 * another entry can still go stale, so change both ends together. Endings count from zero: going
 * out on the balcony has `ending: 0`, which is 'Aldric the Second', and telling the truth has
 * `ending: 1`, which is 'The Shadow’s Name'; swapping the two array entries would give each choice
 * the other's text. Likewise, renaming the 'council' scene means editing `after` on 'page'. Phrase
 * keys overlap, as 'why' does in two of Orsolya's `knows` entries, and objects keep these string
 * keys in written order, so avoid sorting them. Keep {who} and {Who} distinct, since the capital
 * form opens sentences.
 */
export const secondShadowStory: Story = {
  slug: 'second-shadow',
  by: 'marrowby',
  category: 'betrayal',
  alsoIn: ['mystery', 'historical', 'comedy'],
  title: 'The King’s Second Shadow',
  summary:
    'You are paid to look like the king. This morning the king did not wake up. Nobody has noticed but you, and whoever did it.',
  plot: 'For six years you have stood in windows, opened bridges and been shot at, so that Aldric the Mild could stay in bed with a book.\n\nNow there is a body in the bed. It is ten to nine. At nine the council comes in, and one of them will be very surprised to see him sitting up.',
  opening: [
    'He looks younger. They say that people do.\n\nThe book is open on his chest. The cup has rolled under the bed. You close his eyes, which are your eyes, and sit down on the edge of the mattress, in his second-best dressing gown, and try to think.\n\nThere are three knocks. Tam’s knock.\n\n“Majesty?” says Captain Rook, through the door. “The Chancellor’s early.” A pause. “She’s wearing *black*. Is there something on?”',
  ],
  tags: ['Court Intrigue', 'Impostor', 'Whodunit', 'Loyalty'],
  age: 66,
  fame: 76,
  point: 30,
  cast: [
    {
      key: 'orsolya',
      name: 'Chancellor Orsolya Vey',
      alias: 'chancellor',
      summary: 'Has run the kingdom for eleven years, from slightly behind it.',
      about:
        'Fifty, dark bun, green silk, three earrings for three wars she stopped. Brilliant, dry, dressed for a funeral at nine in the morning.',
      voice: 'flint',
      page: {
        meet: 'For eleven years she has run the kingdom from slightly behind it. You have stood in front of her in a dead man’s crown for one morning, and she has already corrected your chin.\n\nOrsolya Vey wears three earrings for three wars that she stopped. Nobody has sung about it. It is hard to sing about a war that didn’t happen, and she would only have asked to see the accounts.',
        wants: 'a quiet Thursday. It’s Wednesday.',
        but: 'she taught the king to read, and she will not let herself grieve until it’s minuted.',
        sounds: 'dry sherry, and a seal coming down.',
        says: 'Chin up, Your Majesty. No. That is yours. Use his.',
      },
      outfits: {
        'fourth-war': 'Plain grey, with the fourth earring in her pocket. She is hoping not to need the hole.',
        river: 'The river, in August. She has a boat. The boat has a filing cabinet.',
      },
      does: [
        'Orsolya Vey turns a ring. There is a hinge on it.',
        'Orsolya reads you, from the slippers up, like a clause.',
        'Orsolya moves a paper out of your reach. It is the way one moves a glass away from a child.',
      ],
      knows: {
        'wanted to die|want to die|why&die|why&ask you|so tired|why did he':
          '“He’d been saying yes since he was nine years old,” says Orsolya. “It wears a person through.”',
        'burying|funeral|who died|someone died|black|mourning':
          '“Nobody yet,” says Orsolya. “One likes to be *early*.”',
        'who killed|who did it|killed him|murderer|who poisoned':
          '“That is a heavy question to ask in a dressing gown,” says Orsolya. She is turning a ring on her finger, half round, and back. “Your Majesty looks so very *well*.”',
        'black|dress|funeral|why': '“My cat,” says Orsolya Vey. She does not have a cat.',
        'king|aldric|poison|murder|kill|cup': '“He was a kind man,” says Orsolya. You notice the tense. So does she.',
        'war|council|plan|treaty':
          '“On Thursday he was going to sign away the river,” says Orsolya. “He thought it would be *nice*. Forty thousand people drink that river.”',
        'know|double|me|impostor':
          '“You hold your cup in the left,” says Orsolya, very low. “He never did. I’ve been *so* fond of your Tuesdays.”',
      },
      asked: {
        who: '“Orsolya Vey. Your Majesty’s Chancellor,” says Orsolya. “As it has been for eleven years.” She lets a moment pass. “I’m sure that Your Majesty only *asked* in order to hear it said.”',
        here: '“A perfectly ordinary morning,” says Orsolya. “There is the council, the river, and the matter of Your Majesty’s being in such *remarkable* health.”',
        plan: '“Your Majesty smiles, and I write,” says Orsolya. “It has served the realm. I see no reason to start *thinking* in front of people.”',
        truth:
          '“Everyone in this palace is hiding something,” says Orsolya. “The trick is to know what it weighs. Yours, I should say, is about eleven stone.”',
        why: '“I taught him to read,” says Orsolya. It seems to have got out by itself. She squares the papers, edge to edge, until there is nothing left to square.',
        unless:
          '“Then there’s no king,” says Orsolya, “and four dukes, and by Michaelmas there will be three dukes, and so on. It’s simple arithmetic. It’s only *long*.”',
        fear: '“Kings aren’t,” says Orsolya. “They are *pensive*.” And she shows you, with two fingers under her own chin, how he used to do it.',
        rest: '“His Majesty will be at his devotions,” Orsolya tells the corridor, and shuts the door on it. There is a sofa. There is a pie. You have nine minutes of being nobody at all.',
        love: 'The pen stops. There is a blot. In the whole of the royal archive, from end to end, it is the only one. “I shall have to write that page again,” says Orsolya, and does not turn it.',
        age: '“Fifty,” says Orsolya. “The realm is nine hundred. We have both begun to need a *little* powder.”',
        well: '“Your Majesty is gracious,” says Orsolya. She has not slept, and she has been crying, and you could cut yourself on her collar.',
        want: '“A quiet Thursday,” says Orsolya. She looks at the date on the paper. It is Wednesday.',
        family: '“I have a river,” says Orsolya, “and forty thousand people who drink it. They don’t write.”',
        me: '“For six years,” says Orsolya. “You knock on doors. *He* never had to.”',
      },
      says: {
        refuse: [
          'She looks at you over the paper. It is like seeing a portrait lean out of its frame. “*Say that again*,” says Orsolya, “to the Duke.”',
        ],
        kind: ['The ring snaps shut. “Don’t,” says Orsolya. “I had it all *worked out*.”'],
        threat: [
          '“The window’s behind you,” says Orsolya helpfully, “and it’s sixty feet. I only mention it because he never looked, either.”',
        ],
        speech: ['“I’ll have that minuted,” says Orsolya. Her pen does not move.'],
      },
    },
    {
      key: 'tam',
      name: 'Captain Tam Rook',
      alias: 'captain|guard',
      summary: 'King’s guard. Has taken two arrows that were meant for you. Thought it was him.',
      about: 'Forty, russet beard, dented breastplate. Loyal the way a wall is.',
      voice: 'lampblack',
      page: {
        meet: 'Loyal the way that a wall is. Captain Rook has taken two arrows that were meant for you, in the belief that you were the king. He has only now found out. He is standing exactly where he was.',
        wants: 'to have been on the right side of that door.',
        but: 'he can stop anything except thinking about it.',
        sounds: 'boots, coming to attention, in the dark.',
      },
      does: ['Tam Rook stands a little to your left, where the arrows come from.'],
      knows: {
        'my name|my real name|what am i called': '“I never heard it, sir,” says Tam. “Six years. I’m ashamed of that.”',
        'what do we do|what should i do|what now|help me':
          '“Chin up, and the left sleeve down, sir,” says Tam. “There’s a stain. After that I’d go by what *you* would do. He never knew, either.”',
        'how&die|how did he die|what happened to him|how&dead':
          '“In his sleep, sir,” says Tam. He is looking at the cup under the bed. “That’s what we’ll be *told*.”',
        'bath|ill|not ready|a minute|one moment|asleep|sleeping':
          '“Very good, sir,” says Tam. You hear him say it, outside. You hear her think about it. “She’ll wait, sir,” says Tam. “She’s brought a *chair*.”',
        'who killed|who did it|killed him|who came|murderer':
          '“Nobody went in past me, sir,” says Tam. “One came *out*. Small. Hooded. She’d a book.”',
        'black|wearing black|why&black':
          '“She’s never worn it before noon, sir,” says Tam through the door. “Not for her own mother.”',
        'king|you|know|notice|double':
          '“He never once asked after my leg,” says Tam. He is looking straight ahead. “*You* did. Six years. I know which of you I’ve been guarding, sir.”',
        'night|door|who|visitor|came':
          '“Nobody in,” says Tam. “One out. Small, hooded. Had the *book* under its arm, and brought it back.”',
      },
      asked: {
        who: '“Rook, sir. Captain,” says Tam. He lowers his voice. “What do I call *you*, sir? I’ve never liked to ask.”',
        age: '“Forty, sir,” says Tam. “Forty-one if we get to dinner.”',
        well: '“Leg’s bad, sir. It’s the damp,” says Tam. He stands a little straighter. “Thank you, sir. *He* never did ask.”',
        want: '“To have been on the right side of that door,” says Tam.',
        family: '“A girl, sir. Six,” says Tam. “She does you. With a *saucepan*. She does the wave.”',
        me: '“I know your step, sir,” says Tam. “It’s the one that waits for mine.”',
        boss: '“*You* are, sir,” says Tam. He says it to the wall opposite. “As of about ten to nine.”',
        worst: '“You do it well, sir,” says Tam, “and they *keep* you.”',
        before: '“He was a good one, sir,” says Tam. “He used to say thank you to the *doors*.”',
        gain: '“Breakfast, sir,” says Tam. “It comes on a *trolley*.”',
        came: '“I was the tallest, sir,” says Tam. “They were after something to stand in a *draught*.”',
        rules: '“He never ran, sir,” says Tam. “He never shouted, and he never finished his *egg*.”',
        stuck:
          '“There’s a back stair, sir,” says Tam. “It comes out in the kitchens. There’s forty people in there, doing your *breakfast*.”',
        trust: '“Me, sir,” says Tam. “I don’t say it to be *liked*. I’m only standing here.”',
        mind: '“I’m not paid to, sir,” says Tam. He looks at the bed. “I do it in my own *time*.”',
        noise:
          '“Council, sir,” says Tam. “They’ve got new shoes on, most of them. You can hear who was *expecting* something.”',
      },
      says: {
        speech: ['“Sir,” says Tam. There is a good deal in it.'],
      },
    },
    {
      key: 'aldric',
      name: 'Aldric the Mild',
      alias: 'king|body',
      isSilent: true,
      summary: 'The king. Late.',
      about: 'Fair, tired, gentle. Taught you to read. Never asked your name.',
      voice: 'undertow',
      page: {
        meet: 'You were paid to look like him, and so you looked at him more than anybody ever had. A fair, tired, gentle man, who taught you to read and never asked your name. You are going to have to work out what he was like. You are wearing his coat.',
        wants: 'somebody to finish the chapter.',
        but: 'he was mild, in a job that takes it for permission.',
        sounds: 'the place in a book where the ribbon is.',
      },
      does: ['The king’s face has slipped into an expression that you do not do.'],
      knows: {},
      says: {},
    },
  ],
  storyContent: {
    air: [
      'The bells ring nine for a king. They are not to know.',
      'Dust goes through the coloured light, gold, red, gold.',
      'Down in the square somebody is selling little plaster kings. They have your nose.',
      'A draught stirs the bed curtains. You wish that it had not.',
      'Behind the panelling a mouse, or a duke, moves its feet.',
    ],
    finds: [
      'The page that he had got to has been *cut out*. The knife was very sharp. The next page begins: *and so the shadow, seeing him asleep,*',
      'Under the pillow is a letter. It begins with your name. Not his; yours. He had known it all along.',
    ],
    things: {
      'kiss|forehead|say goodbye|say a prayer|pray':
        'He is not quite cold. “Good night, sir,” you say. He always used to say it first.',
      'cup|poison|drink|wine|tea':
        'You smell the cup. Camomile, honey, and something underneath, very clean, like a knife that has been wiped.',
      'book|read|page':
        'He had got to page ninety. There is a page ninety-three. You turn back, and forward; and run your thumb down the gutter, where something has been torn out by somebody with extremely good manners.',
      'crown|robe|dressing gown|clothes|dress|wardrobe':
        'The crown is lighter than the copy. You have worn the copy for six years. It gave you a better neck.',
      'body|king|aldric|bed|corpse|face':
        'You fold his hands. You have practised those hands in the mirror. It is strange to see them not waiting for a cue.',
      'mirror|glass':
        'You look in the glass. You do the smile. It comes at once; it has never come so easily; and there is nobody left to tell you that it is a little too wide.',
      'window|balcony|outside|crowd':
        'You lift the curtain by a finger. A thousand people take off their hats to the finger.',
      'door|key|lock|panel|secret':
        'There is a door behind the panelling. You have used it for six years. This morning there is candle wax on the latch, and it is soft.',
      'ring|seal|letter|sign|paper|papers':
        'You sign his name. You sign it better than he did. Under the blotter there are eleven letters, all of them waiting, and one that is addressed to you.',
      'breakfast|food|eat|egg|hungry':
        'You take the hat off the egg. You think about everybody in the kitchen, by name. In the end you put the hat back on.',
      'police|help|guards|call|doctor':
        'You open your mouth to call the guard. You remember, just in time, whom the guard is guarding.',
    },
    stock: {
      closing: [
        'Ten to nine, says the clock. It is the only one here that has not been told.',
        'In the glass he is still a little more convincing than you.',
        'Somebody in the passage is standing very quietly, for a servant.',
        'You find that you are holding your cup in the right hand. You change over.',
        'The dressing gown smells of peppermint, and of nobody else.',
        'They are practising the anthem down in the yard. They have got as far as *long*.',
        'You would give a good deal to know who is not surprised.',
        'His slippers are exactly your size. They would be.',
        'A feather comes out of the pillow, and takes its time.',
        'Behind the curtain the day has started without either of you.',
      ],
    },
    moments: {
      given: [
        '{Who} takes it in both hands, as one takes things from a king. You had forgotten that that is what you are.',
        '“From *you*?” says {who}, and holds it a good deal more carefully after that.',
      ],
      held: [
        'Nobody touches a king. It takes {who} a moment to think what one does with one’s arms.',
        '{Who} stands quite still, and for about as long as it takes to count to four there is no palace.',
      ],
      hurt: [
        '{Who} does not step back. One doesn’t, from a crown.',
        '“Not the face,” says {who}, quietly. “They’ll be looking at faces today.”',
      ],
      taken: [
        'As far as anybody knows, it was yours already.',
        'For six years you have touched nothing in this palace that was not handed to you. It is easier than you had thought.',
      ],
      broken: [
        'Behind the panelling somebody stops to listen.',
        'By noon it will have been swept up, and by evening it will never have been here. It is that sort of palace.',
      ],
      made: [
        'He would have rung for somebody.',
        '“I didn’t know that Your Majesty could,” says {who}, and then hears it.',
      ],
      eaten: [
        '“Slower,” says {who}. “He never finished anything.”',
        'It is only when it has gone down that you remember that kings have theirs tasted.',
      ],
      gone: [
        'The boards creak for you as they did for him.',
        '“A little slower,” says {who}, not unkindly. “He always looked as if he’d rather have stayed behind.”',
      ],
      rested: [
        'Down in the square they are still waiting. It does them no harm.',
        '{Who} waits with you. It is most of what one does at court.',
      ],
      left: [
        'You are down the back stairs, and nearly at the stables, when a groom looks up, and the whole of his face lights. You ask after the horse. After that you have to go back.',
        'You go out by the kitchens in a plain coat. On the gate is a new proclamation, with your face on it, and his name. You read it to the end, and go back in.',
      ],
      needed: [
        '“Not that,” says {who}, very low. “Somebody is going to ask to see it.”',
        'You have been careful of his things for six years. Your fingers go on being careful.',
      ],
      kind: [
        '“I—” says {who}, and looks round for the protocol. There isn’t one.',
        '{Who} bows, rather lower than the rank calls for, and stays down there a moment longer than the bow does.',
      ],
      rude: [
        '“As Your Majesty says,” says {who}. In this palace that is what people say *instead*.',
        '{Who} does not blink. “He’d have apologised by now,” says {who}.',
      ],
      refused: [
        '“No?” says {who}, and listens to it go away down the corridor. “Nobody’s said that here for eleven years.”',
        '“As you like,” says {who}. “It does make you look taller.”',
      ],
      told: [
        '{Who} glances at the door, comes a step nearer, and hears you to the end.',
        '“Thank you for telling *me*,” says {who}. “You might have told a duke.”',
        '{Who} nods, slowly. At court it is the nearest thing to a signature.',
      ],
    },
    recap:
      'King Aldric, whose double you are, lay dead in his bed, with Captain Tam Rook and Chancellor Orsolya Vey at the door.',
    acts: [
      [
        {
          name: 'wardrobe',
          on: 'open|come|enter|chancellor|bed|hide|wait|answer|moment|yes|let her in|black|body|dress',
          recap: 'You had ninety seconds to hide the dead king before Orsolya Vey came in.',
          text: 'You have ninety seconds, a dead king, and a wardrobe.\n\nYou look at him. He never weighed very much.\n\n“Majesty?” says Orsolya Vey’s voice. The handle goes down.',
          things: {
            'under the bed|behind the curtain|out of the window':
              'He will not go under the bed. It is full of books, right up to the slats. He had never told anybody.',
            'bath|not decent|wait|minute|go away':
              '“Of course, Majesty,” says Orsolya Vey, and goes on turning the handle. It is a slow handle. She has never had it oiled.',
            'king|aldric|sorry|close|body': 'He does not help at all. He never did like getting up.',
          },
          ask: [
            {
              do: 'Get into the bed beside him, and pull up the covers.',
              on: 'lie down beside him|lie next to him|get in with him|pretend to sleep|pretend to be asleep|pull up the blanket|pull up the covers|hide under the covers|go to sleep|under the blanket|yawn|snore|act asleep|cover us up|jump into bed|lie in bed|hide in the bed',
              so: 'She comes in. She looks at the pillow. You open one eye, and yawn, in his way, with the little squeak. Every drop of colour goes out of the Chancellor’s face; and then, and this is what you will lie awake over, she *smiles*.',
            },
            {
              do: 'Put him in the wardrobe, and get into the bed.',
              on: 'put him in the wardrobe|hide the body|hide him|drag him|shove him in|stuff him in|hide the king|get him out of sight|move the body|lock him in|get rid of the body|hide the corpse|lift him out of bed|into the wardrobe|into the closet|into the cupboard|in the wardrobe with him',
              so: 'He goes in quite easily, between the ermine and the fishing coat. You have the covers up to your chin when she comes in. “Majesty,” says Orsolya Vey. She looks at you. She looks, for rather longer, at the wardrobe. “You’re *up*,” she says.',
            },
            {
              do: 'Meet her at the door, in the crown.',
              on: 'meet her|put on the crown|wear crown|crown|open the door|answer the door|greet her|go to the door|let her in|come in|good morning chancellor|act like the king|be the king|welcome her|say hello|walk out to her',
              so: 'She walks right into you. For a heartbeat there is only a woman in black, who has seen a ghost. “Your Majesty’s up,” says Orsolya. “I feel *marvellous*,” you tell her. You watch it land.',
            },
          ],
          otherwise:
            'The handle has gone all the way down. You have drawn the bed curtains, and are standing in front of them. That is all that there was time for.',
        },
        {
          name: 'tam',
          on: 'tam|guard|captain|trust|help|tell him|rook|truth|who did it',
          recap: 'You let Tam Rook see what had happened, and he knelt to you.',
          with: ['tam'],
          isQuiet: true,
          text: 'You let Tam in. You have to let somebody in.\n\nHe looks at the bed. He takes off his helmet. He stands there for as long as it takes to say something short, and then he puts it on again, and turns round, and goes down on one knee. It is the bad one.\n\nHe is not facing the bed.',
          things: {
            'tam|thank|stand up|knee|cry':
              'You try to help him up. He will not be helped. “I’d like to stay down here a minute, sir,” says Tam, “if it’s all the same.”',
            'who|king now|not the king|i’m nobody':
              '“I know who you are, sir,” says Tam. “You’re the one who says *mind the step*.”',
          },
        },
      ],
      [
        {
          others: [
            {
              name: 'The Duke of Ard',
              called: 'the Duke',
              alias: 'duke|ard',
              knows: {
                'unwell|heard|who told|ill|why&think':
                  '“One *hears*,” says the Duke. He looks at the Chancellor, and then, at once, at the jam.',
                'cup|milk|poison|surprised|spoon':
                  '“It’s this *spoon*,” says the Duke of Ard. “It’s always been a nervous spoon.”',
              },
              asked: {
                who: '“Ard,” says the Duke. “I’m your *cousin*,” he adds, with a look at the others.',
                well: '“Never better,” says the Duke of Ard. He moves his chair back by six inches.',
              },
            },
            {
              name: 'The Bishop',
              called: 'the Bishop',
              alias: 'bishop|father',
              knows: {
                'pray|cross|god|sermon':
                  '“I had prepared a few words,” says the Bishop. He folds them up, and sits on them. “They’ll keep.”',
              },
              asked: {
                who: '“Your Majesty’s confessor,” says the Bishop. “Your Majesty generally *drops off*.”',
                well: '“I was about to say grace,” says the Bishop. “I’d brought the long one.”',
              },
            },
            {
              name: 'The Treasurer',
              called: 'the Treasurer',
              alias: 'treasurer',
              knows: {
                'cry|crying|tears|happy':
                  '“I had already priced the *candles*,” says the Treasurer, and has to be given a napkin.',
              },
              asked: {
                who: '“The Treasurer, Majesty,” says the Treasurer. “Oh, you *asked*!”',
                well: '“I’m so happy,” says the Treasurer. “It’s not in the budget.”',
              },
            },
          ],
          name: 'council',
          on: 'council|duke|table|sign|river|nine|meeting|go|ministers|breakfast',
          recap: 'At nine you sat before the council as the king, and looked for the one who was not surprised.',
          with: ['orsolya', 'tam'],
          text: 'Seven chairs, seven councillors. Each has come with a face prepared, and you go along them, one by one, saying good morning. You are looking for the one who *counts the cups*.\n\nThe Duke of Ard drops his spoon. The Bishop crosses himself. The Treasurer bursts into tears of joy.\n\n“We had heard that you were *unwell*,” says the Duke.',
          things: {
            'cup|cups|count|who':
              'The Bishop looks at the toast. The Treasurer looks at you. Only one pair of eyes goes along the table: *seven, eight*. They are green, and they stop at the cup in front of you.',
            'unwell|better|fine|sick|duke':
              '“I was,” you say. “I got *over* it.” Someone laughs a little too long. It is the Duke of Ard, and he has egg on his medal.',
          },
          ask: [
            {
              do: 'Offer the Duke your cup.',
              on: 'offer duke cup|give duke my cup|give him my cup|duke drink|drink this|swap cups|pass the cup|have my milk|taste it for me|you drink it|drink first|make the duke drink|let him drink|after you duke|exchange cups|hand him the cup',
              so: 'You hold it out. It is only milk. He looks at it as if it had teeth. “I’ve *given up* milk,” says the Duke of Ard. And Orsolya Vey, who has not taken her eyes off you, reaches across, and drinks it to the bottom.',
            },
            {
              do: 'Announce that you have changed your mind about the river.',
              on: 'changed my mind|won’t sign|not signing|refuse to sign|keep the river|river is not for sale|cancel the treaty|no treaty|won’t give away the river|river stays|tear up the treaty|say no to the treaty|talk about the river|river belongs to the people|save the river|i have decided',
              so: 'It is so quiet that you can hear it, out there, going by under its forty thousand buckets. “You *never* change your mind,” says Orsolya. Her voice is not quite under control. “You never *had* one.”',
            },
          ],
          otherwise:
            'You ask for the butter. The council of the realm passes you the butter, from hand to hand, and rises with relief.',
        },
        {
          name: 'page',
          after: ['council'],
          on: 'page|book|ring|search|look|read|orsolya|poison|murder|who',
          recap: 'The missing page was in Orsolya’s ring: Aldric himself had asked her for his death.',
          isQuiet: true,
          text: 'You find the missing page. It has been folded very small, and it is in Orsolya’s ring.\n\nIt is a story for children. The king sleeps; the shadow gets up, and is a better king. In the margin are notes, in two hands: hers, and *his*.\n\n*Would it hurt?* he has written. *No*, she has written. *I’d make sure.* And under that, in his round, mild, tired writing: *Then could it be before Thursday? I do so hate signing things.*',
          things: {
            'the note|notes|margin|does it say|did he write|it say':
              '“*So the shadow got up*,” you read, “*and put on the coat, and it fitted.*” Beside it, in his round writing, it says: *It always did.*',
            'did it hurt|hurt him|suffer|in pain|did he feel':
              '“No,” says Orsolya. “I sat with him. I read him the end.”',
            'hurt|thursday|he asked|read|story':
              'You read it again. He has drawn a very small crown next to *Thursday*, and then crossed it out, as if it had been a nuisance to somebody.',
            'orsolya|ring|confront|why':
              'There is a line in her hand that has been rubbed out, and can still be read. *You could just say no to them*, it says. *I’ve never known how*, says his.',
          },
        },
      ],
      [
        {
          on: 'orsolya|confess|why|window|balcony|people|crowd|farm|truth',
          recap: 'Orsolya Vey told you that Aldric had wanted you to go free, and the crowd was calling for its king.',
          text: 'Orsolya Vey is at the window. She has taken off the ring, and put it on the sill between you. There is one more dose in it.\n\n“He was so *tired*,” she says. “He asked me. I was to say that you’d died; the double. You’d have been free. There’s a farm.” She laughs. It is not a good sound. “And then you sat *up*.”\n\nThe crowd is calling for the king. There is a balcony. There is a farm. Tam is at the door, where he always is.',
          things: {
            'did it hurt|hurt him|suffer|in pain|did he feel':
              '“No,” says Orsolya. “I sat with him. I read him the end.”',
            'what would he want|what did he want|he have wanted':
              '“To be *asked*,” says Orsolya. “I believe that it was only ever that.”',
            'farm|go|free|cows':
              '“There are four cows,” says Orsolya. “He named them himself. One of them is called *You*.”',
            'ring|dose|poison|put it down':
              'You put your hand over the ring. She lets you. It is warm still. It weighs nothing at all; you had thought that it would.',
            'crowd|balcony|people|wave':
              'They are calling a name. It is his. They are looking at the window where for six years, each Tuesday, they have seen *you*.',
          },
          ask: [
            {
              do: 'Go out on the balcony.',
              on: 'go out on balcony|wave|be the king|i’ll be king|be their king|stay king|take the crown|keep pretending|go out there|greet the people|face the crowd|rule|long live the king|carry on|i’m the king now|step outside|show myself|step up to the railing|in his place|rule in his place',
              so: 'You have done it two hundred times. You have never done it *first*.',
              ending: 0,
            },
            {
              do: 'Tell them the truth, from the balcony, with his letter in your hand.',
              on: 'tell truth|confess|tell them he’s dead|king is dead|i’m not the king|i’m not him|tell everyone who i am|say my name|my real name|no more lies|admit it|show them the letter|be honest|i’m his double|i am the shadow|read them the letter|read the letter to them|read his letter to them|read his letter aloud|read the letter out|let everybody know|aldric has passed away|aldric is dead|read out what he wrote|read it to the people|read it to them|read it out|read it out loud|read it aloud|only a double|i’m only a double|i’m a double|tell the crowd',
              so: '“People,” you say, and your voice cracks, and it is not his.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'bittersweet',
        title: 'Aldric the Second',
        text: 'They roar. You lift your hand: the left one. Nobody minds.\n\nBehind you, in the dark of the room, a woman in black is kneeling by a bed. She is doing up the top button of a dressing gown, and telling him, very quietly, how it is going.',
        epilogue:
          'The river is still theirs. There is a small grave at a farm. It has a book on it. You change it on Tuesdays.',
      },
      {
        type: 'true',
        title: 'The Shadow’s Name',
        text: 'You read it to them. *I have been asleep*, he had written, *for most of my reign, and you did not notice, because somebody kind was awake. His name is—*\n\nAnd you say it. You had forgotten how it went. It comes back to you off the far wall of the square; then off the near one; then, rather raggedly, from forty thousand throats.',
        epilogue: 'They had to make new plaster kings. They kept the nose.',
      },
    ],
  },
};
