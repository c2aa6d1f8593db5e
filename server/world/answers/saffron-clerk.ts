import type { StoryAnswers } from '.';

export const saffronClerk: StoryAnswers = {
  tale: {
    'what under blanket|what under last blanket|what in tenth load|what on last camel':
      '“*Melons*,” says Farrukh. The melons sneeze.',
    'what language|what does she write|what script':
      '“*Sums*,” says Farrukh, and looks away. “It is the same in every market.”',
    'who riding last camel|who on last camel|who rides tenth':
      '“Nobody,” says Farrukh. “It is a very *contented* camel.”',
    'where tax man|who is tax man|where customs':
      '“Two days on,” says Farrukh, “in a very small hut, with very large *sons*.”',
    'who else can count|who else knows|does anybody else know':
      '“The Venetian can,” says Farrukh. “He says that he’s a monk. He counts like a man with a *brother*.”',
    'is it illegal|is this legal|is it allowed': '“It is *customary*,” says Farrukh. “That is much older.”',
    'what do you pay me|how much am i paid|what am i paid':
      '“Bread, and a corner of the fire,” says Farrukh, “and now and then the pleasure of my *not noticing*.”',
    'how long have i worked for you|how long i work here|how long have i been clerk':
      '“Since Bukhara,” says Farrukh. “You were thinner. You could not *count* so loudly.”',
    'are you smuggler|are you thief|are you criminal': '“I am a *father of camels*,” says Farrukh.',
    'are there bandits|is road dangerous|is it dangerous':
      '“The road loves me,” says Farrukh. “It’s never let me go home.”',
    'how long journey|how long does it take|how far':
      '“Forty days,” says Nasrin. “Thirty-eight, if Farrukh’s *singing*.”',
    'is it stolen|did you steal it|are we smuggling':
      '“We are *carrying*,” says Nasrin. “Smuggling is when one is asked.”',
    'what is my job|what do i do|who am i':
      '“You write down what is there,” says Nasrin. “It’s a *lovely* job, for as long as nobody looks.”',
    'who is boss|who is in charge|who are you': '“FARRUKH!” says Farrukh, and nine camels kneel.',
    'can i see|can i look in tenth|can i open it': '“You may *brush* it,” says Nasrin.',
    'why are you whispering|why secret|what secret': '“Because that camel *repeats* things,” says Nasrin.',
    'is that true|are you sure|are you sure nine':
      '“I am sure of *nine*,” says Farrukh. “I have been sure of it since Bukhara.”',
    'why nine|why write nine|why should i write nine':
      '“Because nine is a caravan,” says Nasrin, “and ten is a *question*.”',
    'what is in tenth|what in tenth camel|what is tenth load':
      '“Saffron,” says Nasrin. “It has had two figs and a bad night.”',
    'who is in tenth|who is hiding|who is hidden|is someone in there':
      'The tenth camel shifts its feet, and something inside the load says “*Ow*”, in very good Persian.',
    'where are we going|where does caravan go|where going':
      '“Tabriz,” says Nasrin. “Forty days. Thirty-eight, if Farrukh’s *singing*.”',
    'how much is saffron worth|how much saffron|what saffron cost|how much worth':
      '“Its weight in gold,” says Nasrin, “until one needs to *eat* it.”',
    'what is registan|where are we|what city': '“Samarkand,” says Nasrin. “It’s at its best from *behind*.”',
    'what happens if i write ten|what if i write ten|what happens if i tell truth':
      '“Then they will open ten,” says Nasrin.',
    'who weighs|why weigh at dawn': '“There’s no wind,” says Nasrin, “and nobody’s awake to *argue*.”',
    'how many people|how many drivers|who else is in caravan':
      '“Eleven drivers, a monk, a master, me,” says Nasrin. “And a clerk who *counts*.”',
    'what camel called|camel name|do camels have names':
      '“They’re called *Thursday*,” says the driver. “All of them. It’s when we’re paid.”',
    'what time is it|what time': '“The camels are up,” says Nasrin. “So it’s too early, or too *late*.”',
    'can i trust farrukh|is farrukh good|is he honest':
      '“He’s never once cheated a friend,” says Nasrin. “He has been *very careful* about having them.”',
  },
  scenes: {
    margin: {
      'who else reads my book|who reads book|does anyone read': '“I never read,” says Farrukh. “I *weigh*.”',
      'how does ink work|how ink work|what ink': 'It smells of lemon. It smells a little of *camel*.',
      'what is she counting|what count|what she count':
        '*Bells*, says the margin. She has made it two more than you did. You go and check. She is *right*.',
      'how old is she|how old':
        'The hand is small, and in a hurry. It leans on its sevens, like somebody with their elbow on the *table*.',
      'does farrukh know|who knows':
        '“What do you read there, little clerk?” says Farrukh, from under his hat. “Read it *quietly*.”',
      'why fig|what does fig mean':
        'You look at the basket. There are always eleven figs at night. There have always been *ten*, in the morning.',
      'how do i write back|how answer|how reply':
        'There is half a lemon in the cook’s box. It has been squeezed before, by somebody with very small *hands*.',
      'where are you|where you':
        'You write it in the margin, small, with a thumb of lemon. The page takes it. You will have to wait for another *fire*.',
      'who is it for|who is fig for|who wrote letter|who is writing':
        '“Somebody who is alone, and can spell,” says Nasrin. “I sold them the ink. I did not ask.”',
      'why conceited sevens|what is wrong with my sevens|why sevens':
        'You look at your sevens. They do seem, now that you come to look at them, to be about to take a bow.',
    },
    silkworms: {
      'what if they find them|what happens if they find them|what will happen':
        'Matteo draws a thumb across his throat, and then, because he is a monk, makes it into a *blessing*.',
      'how many are there|how many worms': '“Four hundred,” says Matteo. “I have *names* for nine.”',
      'what in padua|what is in padua|where padua':
        '“A garden,” says Matteo, “and a school, and a very *cross* widow.”',
      'why steal|why did you steal them|why you take them':
        '“For a woman in Padua,” says Matteo. “She has a mulberry tree, and a great *need* to be proved right.”',
      'what are those|what are they|are they snails': '“*Holy* snails,” says Matteo.',
      'why did you bring them|why bring silkworms|why steal silkworms|why smuggle':
        '“My sister has one good dress,” says Matteo. He has stopped smiling, and it suits him. “She lends it to the *street*.”',
      'what do they eat|what worms eat': '“Mulberry,” says Matteo. “And, last night, a *psalm*.”',
    },
    girl: {
      'who running from|who chasing us|who is after you':
        '“A *prince*,” says the girl. “He’s not important. He’s only got an *army*.”',
      'what your name|what girl called|what is her name':
        '“I’ll tell you when you’ve got the *moon* right,” says the girl.',
      'how old you|how old girl': '“Fifteen,” says the girl. “I was fourteen when I got *in*.”',
      'who is prince|who wants to marry you|why run away':
        '“He’s building a house for the stars,” says the girl. “I told him that it was crooked. He cried on my *notes*.”',
      'where do you want to go|where would you like to go':
        '“Up,” says the girl. “A roof. I don’t mind whose it is *underneath*.”',
      'what can you do with it|how does it work|how astrolabe work':
        '“You hold it up until it *agrees*,” says the girl. “Then you know where you’re standing. Most people find that they’d rather not.”',
    },
    riders: {
      'want tea|do you want tea|would you like tea':
        'The captain looks at the glass. He has been in the saddle since Merv. “*One*,” says the captain.',
      'how many of you|how many riders|how many are you':
        '“Twenty,” says the captain. You had made it nineteen. He looks round. He begins to count, on his *fingers*.',
      'who sent you|who do you serve':
        '“The observatory,” says the captain. He looks up, quickly, as one looks at an employer.',
      'who are they looking for|who runaway|what did she do':
        '“A girl,” says the captain. He looks at the list. “Fifteen. *Argues*.”',
      'what happens if they find her|what will they do':
        '“You have heard about the *needle*,” says Nasrin, very low. “They heat it.”',
    },
    last: {
      'which is better|which road|where should she go':
        '“South there’s a sky,” says Nasrin. “West there’s a *school*. I’ve never been able to sit still in one.”',
      'will i see her again|will we meet again': '“I’ll write in your margins,” says the girl. “Keep them *warm*.”',
    },
  },
  cast: {
    nasrin: {
      'how long you travel|how long you sell ink|how long you here':
        '“Nine years,” says Nasrin. “I left to buy *thread*.”',
      'have you eaten|are you hungry':
        '“A date,” says Nasrin. “I’m told that there was a *stone* in it. I was thinking.”',
      'where you from|where you live|where you born':
        '“Shiraz,” says Nasrin. “It’s all roses. One gets so that one would give anything for a *plain wall*.”',
      'what happened husband|how did husband die|where husband':
        '“The first fell off a roof,” says Nasrin. “The second was *under* it.”',
      'favourite star|favourite|which star':
        '“That one,” says Nasrin. “It’s late every year. I find that I wait *up* for it.”',
      'who taught you|how you learn astronomy':
        '“A prince,” says Nasrin. “He told me to forget it. It’s the only thing that he ever asked me for that I hadn’t *got*.”',
      'how many blacks|what kind of ink|which ink':
        '“Eleven,” says Nasrin. “You’re writing in the *fourth*. I shouldn’t sign anything in it.”',
      'do you like farrukh|do you trust farrukh|what think of farrukh':
        '“He weeps at weddings,” says Nasrin, “and *charges* for it.”',
    },
    farrukh: {
      'how long you merchant|how long you travel|how long you do this':
        '“Thirty years!” says Farrukh. “I have worn out two roads!”',
      'what daughters called|where daughters|tell daughters':
        '“Parisa, Laleh, Mina,” says Farrukh. He holds up the fourth finger, and looks at it. “She could *count*,” says Farrukh.',
      'have you eaten|are you hungry': '“I am between melons,” says Farrukh.',
      'are you hiding something|what are you hiding':
        '“I am a *merchant*,” says Farrukh, deeply hurt. “I hide nothing that I have been asked to pay duty on.”',
    },
    matteo: {
      'why you bring them|why bring worms|why carry them|why risk':
        '“My sister has one good dress,” says Matteo. “She lends it to the *street*.”',
      'where you from|where you born|where you live':
        '“Venice,” says Matteo. “It’s a lovely town. One’s always slightly *in* it.”',
      'is it nice|what venice like|is venice nice':
        '“At seven in the morning,” says Matteo, “when nobody’s selling it.”',
      'are you really monk|are you monk|are you priest':
        '“I’ve been *called* Father,” says Matteo. “In Ancona. There was a misunderstanding.”',
      'have you eaten|are you hungry': '“I am fasting,” says Matteo, with his mouth full.',
      'what is in stick|what in your stick': '“*Faith*,” says Matteo. The stick rustles.',
      'are you hurt|did you hurt': '“Only in the *hat*,” says Matteo.',
    },
  },
};
