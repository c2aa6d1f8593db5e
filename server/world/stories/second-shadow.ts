/*
 * Holds a second interactive story in the form of one typed constant, again pure data. The player
 * is a king's double who finds the king dead minutes before the council arrives, and must pass as
 * him while learning who did it. The first act hides the body and brings in an ally, the second
 * moves from the council table to the missing page that explains the death, and the third offers
 * two ways to face the crowd. Clues scattered through the cast and the object tables lead to that
 * page, so the murder details must agree across all of them.
 */
import type { Story } from '../story';

/**
 * Aldric is in `cast` although he is dead. `isSilent` is set, `knows` and `says` are empty
 * objects, and he has no `asked` table or `temper`, so there is no reply text for him anywhere. He
 * still has a `does` line, a `page` and aliases, which include `body` as well as `king`. Lines
 * written about him therefore belong in `does` or in `things`, whose `body|king|aldric` entry
 * describes what the player does with him and not what he answers.
 */
export const secondShadow: Story = {
  slug: 'second-shadow',
  by: 'marrowby',
  category: 'betrayal',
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
  cast: [
    {
      key: 'orsolya',
      name: 'Chancellor Orsolya Vey',
      temper: 'dry',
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
        question: ['“Your Majesty never used to ask,” says Orsolya. “It’s most becoming.”'],
        agree: ['“Then I’ll draw it up,” says Orsolya Vey. It is already drawn up.'],
        refuse: [
          'She looks at you over the paper. It is like seeing a portrait lean out of its frame. “*Say that again*,” says Orsolya, “to the Duke.”',
        ],
        kind: ['The ring snaps shut. “Don’t,” says Orsolya. “I had it all *worked out*.”'],
        threat: [
          '“The window’s behind you,” says Orsolya helpfully, “and it’s sixty feet. I only mention it because he never looked, either.”',
        ],
        odd: ['“That’ll be the *cheese*,” says Orsolya to the council.'],
        speech: ['“I’ll have that minuted,” says Orsolya. Her pen does not move.'],
      },
    },
    {
      key: 'tam',
      name: 'Captain Tam Rook',
      temper: 'shy',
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
      },
      says: {
        speech: ['“Sir,” says Tam. There is a good deal in it.'],
        question: ['“I only do doors,” says Tam Rook.'],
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
  tale: {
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
        'There is an egg. You look at the egg. You think about everybody in the kitchen, by name, and in the end you put its hat back on.',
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
      leave: [
        'You know nine ways out of this palace. You have got as far as the fourth when a kitchen maid drops a curtsey, and says, with her whole heart, “God save you, sir.” You find that you have forgotten the other five.',
      ],
      fight: [
        'There is a small, dreadful pause. Nobody in this room has ever been hit by a king before. “As Your Majesty *pleases*,” says {who}, and makes a note of it.',
      ],
      phone: [
        'You pull the bell rope. A long way down a bell rings, and somebody runs. You stand there and try to think of something that a king might want.',
      ],
      magic: ['You are very good at becoming other people. It turns out that there is only the one left.'],
      sit: ['You sit. Everybody else at once stands up straighter. You had not known that it worked both ways.'],
      pretend: [
        'You do the voice. You have always done the voice. This time there is no one in the next room to laugh at it.',
      ],
      cry: [
        'You cry as he did, without any noise, towards the window. {who} hands you a handkerchief with the wrong initials on it. They are yours.',
      ],
      isIt: [
        '“{Yes},” says {who}, “Your Majesty.” The last two words are set down as one sets down a full glass.',
        '“{No},” says {who}. “Not before *nine*.”',
      ],
      whyIs: ['“It’s in the protocol,” says {who}. “I wouldn’t look at the date on the protocol.”'],
      how: ['“With the left hand,” says {who}, “and a slight look of wanting to be in bed. That’s how *he* did it.”'],
      speech: [
        '“{Echo}?” says {who}. “I’d not say so on the *balcony*.”',
        '“{Echo}?” says {who}, with a glance at the bed, and then at the clock.',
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
            'bath|not decent|wait|minute|go away':
              '“Of course, Majesty,” says Orsolya Vey, and goes on turning the handle. It is a slow handle. She has never had it oiled.',
            'king|aldric|sorry|close|body': 'He does not help at all. He never did like getting up.',
          },
          ask: [
            {
              do: 'Get into the bed beside him, and pull up the covers.',
              on: 'bed|hide|sleep|lie down|blanket',
              so: 'She comes in. She looks at the pillow. You open one eye, and yawn, in his way, with the little squeak. Every drop of colour goes out of the Chancellor’s face; and then, and this is what you will lie awake over, she *smiles*.',
            },
            {
              do: 'Put him in the wardrobe, and get into the bed.',
              on: 'wardrobe|closet|hide him|hide the body|put him in|shove him',
              so: 'He goes in quite easily, between the ermine and the fishing coat. You have the covers up to your chin when she comes in. “Majesty,” says Orsolya Vey. She looks at you. She looks, for rather longer, at the wardrobe. “You’re *up*,” she says.',
            },
            {
              do: 'Meet her at the door, in the crown.',
              on: 'crown|door|greet|open',
              so: 'She walks right into you. For a heartbeat there is only a woman in black, who has seen a ghost. “Your Majesty’s up,” says Orsolya. “I feel *marvellous*,” you tell her. You watch it land.',
            },
          ],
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
              on: 'cup|duke|drink',
              so: 'You hold it out. It is only milk. He looks at it as if it had teeth. “I’ve *given up* milk,” says the Duke of Ard. And Orsolya Vey, who has not taken her eyes off you, reaches across, and drinks it to the bottom.',
            },
            {
              do: 'Announce that you have changed your mind about the river.',
              on: 'river|changed my mind|announce',
              so: 'It is so quiet that you can hear it, out there, going by under its forty thousand buckets. “You *never* change your mind,” says Orsolya. Her voice is not quite under control. “You never *had* one.”',
            },
          ],
        },
        {
          name: 'page',
          after: ['council'],
          on: 'page|book|ring|search|look|read|orsolya|poison|murder|who',
          recap: 'The missing page was in Orsolya’s ring: Aldric himself had asked her for his death.',
          isQuiet: true,
          text: 'You find the missing page. It has been folded very small, and it is in Orsolya’s ring.\n\nIt is a story for children. The king sleeps; the shadow gets up, and is a better king. In the margin are notes, in two hands: hers, and *his*.\n\n*Would it hurt?* he has written. *No*, she has written. *I’d make sure.* And under that, in his round, mild, tired writing: *Then could it be before Thursday? I do so hate signing things.*',
          things: {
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
              on: 'balcony|wave|be king|king',
              so: 'You have done it two hundred times. You have never done it *first*.',
              ending: 0,
            },
            {
              do: 'Tell them the truth, from the balcony, with his letter in your hand.',
              on: 'truth|letter|confess|tell them',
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
