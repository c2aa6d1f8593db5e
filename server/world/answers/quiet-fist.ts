import type { StoryAnswers } from '.';

export const quietFist: StoryAnswers = {
  tale: {
    'how do i open it|how open door|how open first door':
      '“You’ve been pushing,” says the young woman on the wall. “It opens *towards* you. They all do. It’s ever so annoying.”',
    'why eat plum|why eating plum|where did you get plum':
      '“He counts them,” says the young woman on the wall. She throws him the stone. He catches it without looking up. “*Nine*,” says the old man.',
    'can i get up|may i get up|should i get up': '“You’d only be *standing*,” says the old man. He sweeps round you.',
    'do i have to pay|how much cost|what does it cost': '“There’s a broom,” says the old man.',
    'how many doors|how many gates': '“Seven,” says the young woman on the wall. “People generally stop at *lunch*.”',
    'what behind door seven|what is seventh door|what behind seventh|what is behind last door':
      '“I’ve only *smelled* it,” says Lian Yue. “It smells of rice.”',
    'can you teach me|will you teach me|teach me to fight':
      '“I could show you how to hold the other end of this,” says the old man. It is a broom.',
    'what is your name|who is girl|who are you on wall':
      '“Lian Yue.” She spits a plum stone over the wall. There is a distant *ow*.',
    'can i have plum|can i have one|are plums good':
      '“They’re on the tree,” says Lian Yue. “The tree’s on the *cliff*. That’s the lesson. I’m joking. Here.”',
    'did i pass|did i win|was that good': '“You fell on your *own* side,” says Lian Yue. “That’s new.”',
    'can i try again|can i go again|again': '“It’s the same *step*,” says the old man kindly.',
    'what is special about you|are you master|are you shan':
      '“Do I look like one?” says the old man. He really would like to know.',
    'how did you do that|how did you do it|what did you do':
      '“I?” says the old man. “I was *sweeping*. You came in very fast.”',
    'how did he do that|how did old man|what happened to me|how did i fall':
      '“You lifted your foot,” says Lian Yue. “He was kind enough to take it from there.”',
    'why minding leaves|why mind leaves|what is special about leaves': '“They’re in *order*,” says the old man.',
    'how old old man|how old master':
      '“A hundred and four,” says Lian Yue. “Ninety, on his good days. He forgets which way he’s *counting*.”',
    'where is master|where master shan|who is master': '“He’s about,” says the old man. “He isn’t much to look at.”',
    'what are doors|what seven doors|what second door|what are seven doors':
      '“Sweeping, water, hunger, mirror, mother, mountain,” says Lian, on her fingers. She looks at the last finger, and folds it in again.',
    'how long does it take|how long to learn|how long train':
      '“Three weeks,” says Lian Yue, “or nine years. It’s the *same* three weeks.”',
    'what mountain called|where are we|what mountain':
      '“Cold Cloud,” says Lian Yue. “There’s a warm one next door. *They* get tourists.”',
    'how many pupils|who else trains here|how many students':
      '“Me,” says Lian Yue. “You. A goat, for a bit. She was *good*.”',
    'why do you want to teach|why learn|why did i come':
      '“You’ll have a reason,” says Lian Yue. “Put it down by the gate. Everybody’s is there. It’s a *heap*.”',
    'where sleep|where do i sleep|where do i stay':
      '“There’s a mat,” says Lian Yue. “It’s the thin one. They’re *all* the thin one.”',
    'who is kuo|who kuo|is kuo dangerous':
      '“He was second pupil,” says Lian. “He opened five. Then he thought: why *knock*?”',
    'what do we eat|what is for dinner|is there food': '“Rice,” says Lian Yue. “On feast days there’s *more* of it.”',
    'can i hit back|how do i beat him|how do i win':
      '“You could ask him to *stop*,” says Lian Yue. “I’ve often thought that nobody’s tried it.”',
  },
  scenes: {
    water: {
      'when do i get lunch|when is lunch|is there lunch': '“That’s the *third* door,” says Lian Yue. “You’ll love it.”',
      'how heavy is it|how heavy water|how heavy bucket': '“It’s as heavy as you’re *cross*,” says Lian Yue.',
      'what is point|why do this|why':
        '“You’re not looking at the *stick* any more,” says Lian Yue. You are not. It has missed you twice.',
      'are you his daughter|is he your father|are you related':
        '“He found me in the leaves,” says Lian Yue. “He’d swept me as far as the *gate*.”',
      'did you do this too|did you do this|did you carry water':
        '“Two summers,” says Lian Yue. “I can do it with *soup*.”',
      'how long do i do this|how long do i have to|when can i stop': '“I’d a birthday in it,” says Lian Yue.',
      'how many buckets|how much water':
        '“Until it’s *full*,” says Lian Yue. You look into the barrel. It has no bottom.',
      'why carry water|what is water for|why water':
        '“It’s for the tea,” says Lian Yue. She looks at the two thousand steps, and at the bucket. “It’s *really good tea*.”',
    },
    mirror: {
      'why are they scared|why scared|why afraid': '“They’ve seen *you* coming,” says Shan Bo.',
      'what is his name|what his name|what is their name': '“You were there when they *chose* it,” says Shan Bo.',
      'how did you beat yours|how you beat yours|did you beat it': '“I asked him if he’d *eaten*,” says Shan Bo.',
      'who is in mirror|who is that':
        'It has your mother’s chin, and your own bad haircut. It is waiting to be told that it may sit down.',
      'what third door|how long hunger': '“Nine days,” says Lian Yue. “On the sixth you’ll *love* everybody.”',
    },
    smoke: {
      'whose house|who burned village|who is burning|who did it':
        '“Kuo,” says Shan Bo. He says it as one says the name of a child who is late.',
      'will you help|why won’t you come|why not come':
        '“I only sweep the *top*,” says Shan Bo. He has not taken his eyes off the smoke.',
    },
    threshold: {
      'why pack|why did you pack|why unpack':
        '“I wanted to see if it would all *fit*,” says Lian Yue. “It did. That was the worst of it.”',
      'why won’t you go|why not walk through|why not go': '“Because then I’ll have *done* it,” says Lian Yue.',
      'will you come with me|are you coming|come with me':
        '“I’ve packed,” says Lian Yue. “I’ve been packed since the *spring*.”',
    },
    last: {
      'why burn villages|why did you burn|why are you doing this':
        '“Nobody ever STOPS me,” says Iron Kuo. It is not a boast. One can hear that it used to be.',
      'how many men|who are men': '“Forty,” says Iron Kuo. He looks round at them. “I don’t know their *names*.”',
    },
  },
  cast: {
    lian: {
      'how long you here|how long you train': '“Nine years,” says Lian Yue. “I came for the *summer*.”',
      'have you eaten|are you hungry|what you eat': '“Plum,” says Lian Yue. “Plum. Plum. There was a bun, in *March*.”',
      'where you from|where you live|where you grow up':
        '“A house with six brothers in it,” says Lian Yue. “This is the quiet bit of the world.”',
      'favourite|what you like': '“The bit before I win,” says Lian Yue. “When I still *mightn’t*.”',
      'have you ever lost|did you ever lose|can anyone beat you': '“To a door,” says Lian Yue. “It was *glass*.”',
      'who taught you':
        '“He did,” says Lian Yue, and nods at the broom. “He’s never said a word. It took me four years to hear it.”',
      'what you want to be|what you do after':
        '“I’d like to be *somebody’s aunt*,” says Lian Yue. She seems very surprised.',
      'do you like him|do you like shan|what think of master':
        '“He puts the good plum at the bottom of the bowl,” says Lian Yue, “so that I’ll have to finish.”',
      'are you scared|what you scared of': '“*Afternoons*,” says Lian Yue.',
    },
    shan: {
      'how long you sweep|how long you here': '“Since it was leafy,” says Shan Bo.',
      'have you eaten|are you hungry': '“I had a peach in the spring,” says Shan Bo, and shuts his eyes to look at it.',
      'why not fight|why you never fight|have you fought':
        '“I was in one once,” says Shan Bo. “It went on until I wasn’t.”',
      'what secret|what is secret|what lesson': '“There’s another one coming down,” says Shan Bo. “*Look.*”',
      'favourite|what you like': '“That one,” says Shan Bo. It is a leaf. He has gone off it. “No. *That* one.”',
    },
    kuo: {
      'have you eaten|are you hungry':
        '“I have eaten a GOAT,” says Iron Kuo. He looks a little ashamed. “She was very *good*.”',
      'why you leave|why did you go': '“He gave me *tea*,” says Iron Kuo.',
      'what your wife|are you married|do you have family':
        '“I have forty MEN,” says Iron Kuo. They look at their feet.',
    },
  },
};
