import type { StoryAnswers } from '.';

export const lastHorse: StoryAnswers = {
  tale: {
    'what do i do|how do i ride her|what should i do':
      '“Sit still,” says Nolwenn. “She does the rest. At the church, get *down*.”',
    'who else rides|who are others|who is racing':
      '“A butcher, a boy, two sisters, and her,” says Nolwenn. You do not have to ask which *her*.',
    'what church|whose church|why is there church':
      '“Saint Gwen’s,” says Nolwenn. “It had a good roof. It’s got a good *reef*.”',
    'is she nice|does she bite|does she kick':
      '“She’ll lean on you,” says Nolwenn. “It’s only when she *likes* you. It’s worse.”',
    'why blind horse|why race blind horse|why not other horse':
      '“She doesn’t look down,” says Nolwenn. “Down is where the *houses* are.”',
    'am i going to win|can we win|do we have chance':
      '“You’ve only to get there,” says Nolwenn. It is an odd thing to say about a race.',
    'what does she eat|is she hungry|has she eaten':
      '“She’s had my brother’s breakfast,” says Nolwenn. “She has it every day. I can’t seem to *stop*.”',
    'how fast mare|how fast is she|how fast horse':
      '“She was first, last year,” says Nolwenn. “There was nobody *on* her.”',
    'what did he win|won what|what win|what did last rider win':
      '“The race,” says Nolwenn. “You keep your front door.” She does up a strap that was done up. “*We* kept it.”',
    'where did he go|what happened last rider|where last rider|what happened to him':
      '“They found the horse,” says Nolwenn. “They found her *brushed*.”',
    'what happens loser|what happens last horse|what do they lose|what is prize|why race':
      '“Whoever’s last gives the winter their house,” says Nolwenn. “There’s no prize. You get to go on *living* there.”',
    'how old mare|how old horse': '“Nineteen,” says Nolwenn. “She’s got good legs, and bad manners.”',
    'how long blind|why blind|how did she go blind':
      '“Since she was six,” says Nolwenn. “She looked at the sea too long. That’s what we *say*. It was only cataracts.”',
    'how many horses|how many riders|who else rides':
      '“Six,” says Nolwenn. “There were forty. There were forty *houses*.”',
    'when start|when race start|when do we start': '“When the plate breaks,” says Nolwenn.',
    'how far church|how far is it|how far do we ride':
      '“A mile out,” says Nolwenn, “and a mile home. If you’re coming h—” She does something to a buckle.',
    'why sea go out|why does sea leave|where sea go':
      '“Nobody’s asked it,” says Nolwenn. “It’s got a day off. You would, too.”',
    'what village called|where are we|what place':
      '“Ker-Goff,” says Nolwenn. “There’s a sign. It used to be in the *middle*.”',
    'is it safe|is it dangerous|can we drown':
      '“It’s been forty-one minutes since last year,” says Nolwenn. It is not what you asked, and you both know it.',
    'why did you hire me|why me|why stranger':
      '“You’re light,” says Nolwenn. “And you’ve nobody here.” She shuts her mouth on the second half like a drawer.',
    'who lives in church|who is in church|who is out there|is anybody there':
      '“It’s a church,” says Nolwenn. “It’s been under water for two hundred years.” The bell rings. Neither of you looks at it.',
    'why sorry|what are you sorry for|who wrote sorry|why note say sorry':
      '“It’s what one puts,” says Nolwenn. “With money.”',
    'what mare eat|does she like carrots|what horse like':
      '“Carrots,” says Nolwenn. “Hats. She had a curate’s, once, at a wedding.”',
  },
  scenes: {
    plate: {
      'who is grandmother|whose plate|why plate|why break plate':
        '“It’s from whoever went last,” says the boy. “It’s so that they’re still *in* it.”',
      'what your name|what boy called|how old boy':
        '“Yann,” says the boy. “I’m nine. He’s called Thunder.” The pony eats a bit of weed.',
    },
    doors: {
      'who lives here|who lived here|whose houses|are they empty': '“They *did*,” says Madame Tanguy.',
      'who cooked mussels|who laid table|who put mussels':
        'Somebody who has been practising. The fork is on the left, and the napkin has been folded into a boat.',
      'why sea take houses|why take houses':
        '“We have always *given* them,” says Madame Tanguy. “It did not occur to anybody to find out whether it was asking.”',
    },
    rope: {
      'how long you ringing|how long ring|how long you here':
        '“A year,” says Corentin. “It’s eleven thousand strokes a day. One gets to know some of them *quite well*.”',
      'when sleep|how sleep|do you sleep': '“On the upstroke,” says Corentin.',
      'why not stop|why not let go|what happens if you stop':
        '“We’d have about as long as it takes to say *oh*,” says Corentin.',
      'why sea listens|why does it listen|what does sea want':
        '“I think that she likes to be *called*,” says Corentin. “Don’t you?”',
    },
    boots: {
      'would you have left me|were you going to leave me|did you mean to':
        '“Yes,” says Nolwenn. “And then I’d have laid *three* plates.”',
      'what whistle for|why whistle':
        '“She comes to it,” says Nolwenn. “I’d only to blow.” She looks at it as if it had been somebody else’s mouth.',
    },
    'nobody-stops': {
      'why did you come back|why turn back':
        '“There was nobody there,” says Madame Tanguy. “I had *won*. You cannot think how quiet it is.”',
      'how long left|how much time': '“Nine minutes,” says Corentin. “I’d call it eight. I was showing off.”',
      'can we take bell|how heavy bell|can horses pull bell':
        '“It is two pins,” says Madame Tanguy, looking up. “I have had *teeth* out that were better held.”',
    },
  },
  cast: {
    nolwenn: {
      'how long you here|where you live|where you from|where you grow up':
        '“Third house,” says Nolwenn. “I was born in the kitchen. He was born in the hall. He couldn’t *wait*.”',
      'what you do|what your job|how long you salt':
        '“Salt,” says Nolwenn. “You rake it, and it rains, and you rake it.”',
      'have you eaten|are you hungry|what you eat': '“I had his,” says Nolwenn. “It was going cold.”',
      'what your brother like|what corentin like|tell brother':
        '“He whistles,” says Nolwenn. “He leaves *every* door open. He’d stop a race to let a duck past.”',
      'why you not ride|why don’t you ride|can you ride': '“Somebody has to be on the steps,” says Nolwenn.',
      'what you miss|do you miss': '“Being interrupted,” says Nolwenn.',
      'favourite|what you like': '“Six o’clock,” says Nolwenn. She hears it. “I *did*.”',
      'do you like me|do you trust me': '“I was doing my best not to,” says Nolwenn.',
    },
    corentin: {
      'what you miss|do you miss':
        '“Doors,” says Corentin. “I used to leave them open. I’d give anything to leave one *open*.”',
      'what crab called|who father yves|who is crab':
        '“Father Yves,” says Corentin. “He doesn’t hold with me. He’s *Low Church*.”',
      'are you cold|are your arms tired|does it hurt': '“They stopped telling me in March,” says Corentin.',
      'what first thing|what you do first|when you home':
        '“Sit *down*,” says Corentin. He says it as other people say the names of cities.',
    },
    tanguy: {
      'how many races|how long you race|how long you ride':
        '“Forty,” says Madame Tanguy. “I have been first nine times, and *frightened* forty.”',
      'why top hat|why hat':
        '“So that they can see that somebody is coming,” says Madame Tanguy. “And so that nobody can see what I am *thinking*.”',
      'are you married|did you marry|where husband':
        '“He packed,” says Madame Tanguy, “in the ninth winter. I had won. He was a Morvan. He went with his *mother*.”',
      'have you eaten|are you hungry': '“One rides *empty*,” says Madame Tanguy.',
    },
  },
};
