import type { StoryAnswers } from '.';

export const sevenMinutes: StoryAnswers = {
  tale: {
    'where did queen go|where is queen|what happened to queen|where did she go':
      '“She isn’t anywhere,” says Emeric. “It doesn’t hurt. It’s just suddenly *breakfast*.”',
    'how does it work|why do you go out|why day and night|why do they disappear':
      '“There was a wedding, three hundred years ago,” says Emeric. “It went wrong. They divided *everything*.”',
    'why don’t i go out|why do i stay|why am i different|what am i|why am i still here':
      '“You were born in the last eclipse,” says Emeric. “In the linen drawer. Neither side had the *form*.”',
    'who wrote letters|who writes letters|did she write them|did he write them':
      '“The Queen,” says Emeric. He says it like somebody who is holding a door shut with his *foot*.',
    'is she nice|what is she like|is she pretty|is queen tall|how tall is she':
      '“I’ve only ever met her *crumbs*,” says Emeric. “They’re very confident.”',
    'what do i say|what should you say|what should i say to her|what does one say':
      '“In the letters I’d know,” says Emeric. “In the letters there’s always somebody there *already*.”',
    'when is eclipse|how long is eclipse|how long does it last|when is next eclipse':
      '“Noon,” says Emeric. “Seven minutes. Then not for twenty-seven years. I’ve had it worked out by three *owls*.”',
    'what is blue|what does blue look like|have you seen blue':
      '“I’ve had it described,” says Emeric. “I’m really very *nearly* there.”',
    'why duck|what is duck for|why lamp like duck':
      '“It came with the crown,” says Emeric. “There’s a *fish* for best.”',
    'are you afraid of dark|are you scared of dark|why afraid of dark':
      '“I’m the *King* of it,” says Emeric. He looks at the corner behind the wardrobe. “One worries about one’s subjects,” he says.',
    'what did old notes say|what did real notes say|what did they write before':
      '“*Your feet have been on my side*,” says Emeric. “That was a Christmas one.”',
    'will there be war|is there going to be war|why war|what does marshal want':
      '“The Marshals want one,” says Emeric. “They’ve hated each other for twenty-seven years. They never talk about anything *else*.”',
    'do you sleep|when do you sleep|where do you sleep':
      '“From two to four,” says Emeric. “On the left. You turn down the *corner*.”',
    'what happens at noon|what happens in eclipse|what will happen':
      '“We’ll all be *in*,” says Emeric. “At once. There are four thousand chairs, and I’ve not liked to do the sum.”',
    'can you stay|can she stay|can you be together|how can you stay together':
      '“Whatever’s held when the light comes back, stays with whoever’s holding it,” says Emeric. “It’s only ever been tried with a *clock*.”',
    'is there food|is there toast|are you hungry': '“There’s jam,” says Emeric. “I’ve left the spoon *in*.”',
    'do you love her|are you in love|do you love queen':
      '“I love whoever wrote about the *washing*,” says Emeric. He has chosen his words with great care.',
    'what should i do|what do i do|what now':
      '“You could sit down,” says Emeric. “In nine years I’ve never seen you *sit*.”',
  },
  scenes: {
    rehearsal: {
      'do you know|do you suspect|do you know who wrote it|what do you know':
        '“I know what’s in the letters,” says Emeric. “I’ve been careful not to know anything *round* them.”',
      'what is your favourite letter|which letter do you like best|favourite letter':
        '“The one that only says *it rained, and I thought of your feet*,” says Emeric. “I’ve had it *framed*. It’s behind the other frame.”',
      'what if she doesn’t like you|what if she hates you|what if you don’t like her':
        '“Then I’d still have the *post*,” says Emeric. He does not sound sure.',
      'are my hands inky|why look at my cuff|why are you looking at my cuff':
        '“Was I?” says Emeric. “I was looking at the *cuff*. I mean: at the wall.”',
    },
    ambush: {
      'what is under bed|why under bed|what are you doing under there':
        '“*Reconnaissance*,” says Marshal Bodkin. There is a second cushion.',
      'how did you sleep|did you sleep well|good morning':
        '“I haven’t slept, I’ve been *interrupted*,” says Perpetua. “Good morning! It isn’t. Where’s my toast?”',
      'do you know who writes letters|do you know who wrote them|who writes king’s letters':
        '“I’m very fond of a comma,” says Perpetua. She looks at you until you drop a *pillow*.',
      'are you nervous|are you nervous about king|are you excited':
        '“I’ve changed my boots three times,” says Perpetua. “They’re the same *boots*.”',
      'how many soldiers|where are soldiers|where are your men':
        '“Two hundred,” says Marshal Bodkin. “In the kitchen. They’ve taken the *soup*.”',
    },
    pan: {
      'how long have you known|when did you know|when did you find out':
        '“Since the fourth of March,” says Perpetua. “You put in a *semicolon*. I had to lie down.”',
      'are you angry|are you cross|do you forgive me|will you punish me':
        '“I’m *furious*,” says Perpetua. “One hundred and ninety notes! I ran out of *ink*.”',
      'does king know|does he know|does emeric know':
        '“He wrote it on the inside of a pillowcase,” says Perpetua. “You *ironed* it.”',
      'why didn’t you say|why not tell me|why didn’t you tell me':
        '“I did,” says Perpetua. “In writing. You put it in a *pan*.”',
      'what do we do now|what now|what happens now': '“Now it’s ten to,” says Perpetua, “and my hair’s full of *wax*.”',
    },
    dusk: {
      'how much time|how long left|how much time left': '“One minute,” says Emeric. “It’s a *good* one.”',
      'do you like each other|do you love each other|do you like her|do you like him':
        '“Enormously,” says Perpetua. “It’s like meeting one’s own *elbow*.” Emeric nods. They are both still looking at you.',
      'can i hold both|can i take both|what if i hold both|can we all stay|can three of us stay':
        '“It’s never been tried,” says Emeric. “There were only ever two people who wanted the *clock*.”',
      'what if i choose wrong|what if i don’t choose|what happens if i let go':
        '“Then somebody will have made a very nice *bed*,” says Perpetua.',
      'are you sure|do you mean it|do you want me|do you love me':
        '“It’s in writing,” says Emeric. “A hundred and ninety *times*,” says Perpetua.',
    },
  },
  cast: {
    emeric: {
      'favourite|what you like': '“The *P.S.*,” says Emeric. “It’s where people stop being brave, and say it.”',
      'do you like me|do you trust me': '“You’ve seen the *duck*,” says Emeric.',
      'are you married|have you ever been in love': '“Only by post,” says Emeric.',
      'can you dance|do you dance':
        '“In the dark,” says Emeric. “One hopes for the best, and says *sorry* to the pillars.”',
    },
    perpetua: {
      'favourite|what you like': '“Doors,” says Perpetua. “I’d love to *slam* one, and have somebody come after me.”',
      'do you like me|do you trust me':
        '“I’ve let you make my bed for nine years,” says Perpetua, “and I’ve never once *checked*.”',
      'have you eaten|are you hungry|what you eat': '“Toast,” says Perpetua. “In bed. On *his* side.”',
      'why shout|why are you shouting|why do you shout':
        '“There’s an echo,” says Perpetua. “I used to think that it was *company*.”',
      'can you dance|do you dance': '“I lead,” says Perpetua. “I’ve never been *asked* whether I’d like not to.”',
    },
    bodkin: {
      'favourite|what you like': '“Three-four time,” says Marshal Bodkin, before he can stop himself.',
      'are you married|have you wife': '“I’m *engaged*,” says Marshal Bodkin. “With the enemy. In a military sense.”',
      'what she like|what hedwig like|tell hedwig':
        '“She trod on my foot,” says Marshal Bodkin. “I’ve still got the *boot*.”',
    },
  },
};
