import type { StoryAnswers } from '.';

export const velvetKnives: StoryAnswers = {
  tale: {
    'money on pip|i think it’s pip|is it pip|pip is traitor': '“*Me?*” says Pip. He has gone the colour of the cards.',
    'why pip sweating|why pip nervous|what wrong with pip|why are you sweating|why you nervous':
      '“It’s a *wool* shirt,” says Pip. Everybody looks at the shirt. It is cotton.',
    'whose club|whose place|who owns this place': '“Mine,” says Sabine. “Until the bank opens.”',
    'why would anyone sell us|why sell us|why betray us':
      '“Money,” says Sabine. “Or love. It’s so dull when it’s money.”',
    'who is who|introduce me|who is everybody|who are they':
      '“Pip does the locks,” says Sabine. “Dominic does the *smile*. You do whatever it is that you do, darling. I’ve never liked to ask.”',
    'is pip ok|why did pip laugh late|why is pip nervous':
      '“It’s past his *bedtime*,” says Sabine. She has moved the ashtray away from his sleeve.',
    'who took photo|who sent photo|where photo': '“Somebody who was standing very near my gin,” says Sabine.',
    'why are you smoking|are you nervous|is your hand shaking':
      '“My hand’s like a rock,” says Sabine. It is. It is only the ash that has grown so long.',
    'what do i do|what is my part|what is my job':
      '“You go down the rope,” says Sabine. “The rest of us are *holding* it.”',
    'can we cancel|can we call it off|should we stop':
      '“We could,” says Sabine. “Then I’d only know that it was one of *four*.”',
    'what are other cards|what cards|what did others get':
      '“A queen, a knave and the two of clubs,” says Sabine. “I dealt them *fairly*. I always do, the second time.”',
    'is this about money|is it about money|is it money':
      '“It’s *never* about the money, darling,” says Sabine. “That’s how one knows that it’s somebody one loves.”',
    'what are we stealing|what is target|what do we steal|what is widow’s tear':
      '“The Widow’s Tear,” says Sabine. “It’s a diamond, and it’s very well named.”',
    'how much is diamond worth|how much is it worth|how much money|what is my share':
      '“Eleven million,” says Sabine. “In four. Or in three, and a *funeral*.”',
    'who owns diamond|whose diamond|who are we robbing':
      '“A man who bought it from a man who *found* it,” says Sabine, “on my finger.”',
    'where is it|where is diamond|where is vault|where casino':
      '“The Alcazar,” says Sabine. “Forty floors down from the roof, and one floor up from *hell*.”',
    'when is job|when do we do it|what day is job':
      '“Friday,” says Sabine. “Nine minutes. Wear something that you can be *seen* in.”',
    'why joker|what does joker mean|why did i get joker':
      '“It means that you can be anything,” says Sabine. “I dealt it to you on purpose.”',
    'how do you know there is traitor|how do you know|who told you traitor':
      '“Somebody sent me a photograph,” says Sabine. “Of *this table*. We’re all laughing.”',
    'how long crew together|how long have we known each other':
      '“Six years,” says Sabine. “It’s longer than any of my *marriages*.”',
    'who is fifth|why five glasses|who was fifth glass':
      '“There’s always one for the house, darling,” says Sabine. She does not look at the mirror.',
    'what happens to traitor|what will you do to traitor':
      '“I shall be *civil*,” says Sabine. Nobody at the table breathes.',
    'where are we|what is this place|whose flat':
      '“It’s over a dancing school,” says Sabine. “If you hear a shot, it’s generally a *tango*.”',
  },
  scenes: {
    mirror: {
      'who else|who else have they got|who else pictures':
        '“There’s one of Pip, *smiling*,” says Dominic. “I’d no idea that he had so many teeth.”',
      'who were you kissing|who are you kissing|who is that with you':
        '“A *notary*,” says Dominic. “It was business. It started as business.”',
      'how long has mirror been there|how long mirror':
        '“Since the *spring*,” says Dominic. “I’ve been doing my hair in it.”',
      'why mirror there|why hang mirror there|who put mirror|who hung mirror':
        '“It came with the flat,” says Sabine. “I was told that it was *lucky*. I never asked for whom.”',
      'who is watching|who is behind camera|who behind mirror':
        '“Somebody who likes us from the *left*,” says Dominic.',
    },
    alley: {
      'what is dog called|what dog called|dog name': '“*Interest*,” says Dominic.',
      'what did he say|who is man|what did man want':
        '“He asked after Pip,” says Dominic. “By the *surname*. Pip hasn’t got one.”',
      'how much does he owe|how much you owe':
        '“Ten thousand,” says Dominic. “It was four, in the spring. It’s been *eating*.”',
    },
    roof: {
      'how high|how far down|how high is it': '“Forty storeys,” says Sabine. “You’ll only notice the *first*.”',
      'who let go|is anybody hurt|who is holding rope':
        '“All of us, darling,” says Sabine in your ear. “It’s only that one of us is holding it *beautifully*.”',
      'who is crying|who crying': '“It’s the *wind*,” says Pip’s voice, quite thick.',
    },
    vault: {
      'can you hear me': 'There is a very small noise on the line. It is a lighter, that will not *light*.',
      'how much air|is there enough air|how long can i breathe':
        'It is a small room. You have seen bigger *wardrobes*. You breathe out, and the card moves.',
      'who shut door|who closed door': 'Silence on the line. Somebody is counting.',
      'where is diamond|who took diamond':
        '“It’s in my *shoe*,” says Sabine. “It’s been in my shoe since Tuesday. I’ve been *limping*, and not one of you said.”',
    },
    last: {
      'why did you do it|why pip|why betray us':
        '“They showed me the *form*,” says Pip. “It had a box on it. It said SURNAME.”',
      'who are they|who paid pip|who did you tell':
        '“There was a lady,” says Pip. “She’d a nice pen. She called me *Mister*.”',
    },
  },
  cast: {
    sabine: {
      'how long you thief|how long you do this|how long you steal': '“Since I was *invited* somewhere,” says Sabine.',
      'what happened husband|where husband|how did husband die': '“He fell,” says Sabine, “off a very *small* boat.”',
      'have you eaten|are you hungry': '“An olive,” says Sabine. “I’m saving the stone.”',
      'where you from|where you live|where you grow up':
        '“A convent,” says Sabine. “I got *out* of it. It’s how one starts.”',
      'favourite|what you like': '“The lift,” says Sabine. “Afterwards. When nobody’s said anything *yet*.”',
      'do you love dominic|do you like dominic':
        '“He sends me violets,” says Sabine, “and signs them *from the bank*.”',
      'are you scared|what you scared of': '“Of being *right*, darling,” says Sabine.',
      'what name|is that your real name|what your real name': '“I lent it to somebody,” says Sabine.',
      'do you sleep|did you sleep': '“With one shoe *on*,” says Sabine.',
    },
    dominic: {
      'who ringing you|who calling you|who phone|who is on phone|who rings so late':
        '“Nobody,” says Dominic. He puts it face down. It goes on ringing, face down. “He’s very *patient*.”',
      'how long you thief|how long you crack safes':
        '“I was nine,” says Dominic. “It was a piano. I thought that there’d be a *person* in it.”',
      'have you eaten|are you hungry': '“I had lunch,” says Dominic. “I watched a man have it.”',
      'where you get shoes|why good shoes':
        '“On account,” says Dominic. “Everything from the ankle down is the *bank’s*.”',
      'do you love sabine|do you love her': '“Eleven years,” says Dominic lightly. “She thinks I stay for the *work*.”',
      'where you from|where you grow up': '“Next door to money,” says Dominic. “One could hear it *laughing*.”',
    },
    pip: {
      'how old you': '“Seventeen,” says Pip. “About. We do it on a *Tuesday*.”',
      'have you eaten|are you hungry': '“I’ve got a sandwich,” says Pip. “I’ve got *Dom’s* sandwich.”',
      'where parents|where your parents|who your mother': '“There was a coat,” says Pip. “I sort of started *there*.”',
      'are you ok|are you crying|what is wrong': '“It’s just my *face*,” says Pip.',
      'favourite|what you like': '“When you’re all talking,” says Pip, “and somebody passes me the *salt*.”',
    },
  },
};
