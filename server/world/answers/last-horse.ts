import type { StoryAnswers } from '.';

export const lastHorse: StoryAnswers = {
  tale: {
    'did he win|did last one win|did he really win':
      '“He was *first*,” says Nolwenn. She does up a buckle. “He was such a long way first.”',
    'who favourite|who is favourite|who will win':
      '“Madame,” says Nolwenn. “She’s won eleven. She’s got *two* front doors.”',
    'when do i stop|when stop|when do i have to stop':
      '“When you see him,” says Nolwenn. She shuts her mouth as one shuts a gate. “When you see the *tower*,” says Nolwenn.',
    'do i get helmet|is there helmet|do i need helmet': '“There’s a *scarf*,” says Nolwenn.',
    'why nobody else here|where is everybody|where others':
      '“They’re at their windows,” says Nolwenn. “Nobody likes to be seen to *pick*.”',
    'where finish|where finish line|where does race end':
      '“Here,” says Nolwenn. “You come *back*. That’s the whole of it.”',
    'what is horse called|what is horse name|name of mare|mare name':
      '“She’s the *mare*,” says Nolwenn. “He called her something. It was between them.”',
    'are you going to race|why don’t you ride|do you ride': '“I’ve a *kitchen* to see to,” says Nolwenn.',
    'how old is mare|how old horse|is she old': '“Nineteen,” says Nolwenn. “She’s only ever been *beaten* by a gate.”',
    'what is that bell|why bell|where bell':
      '“That’s so that you’ll know the *way*,” says Nolwenn. Her hands have stopped.',
    'why is sea leaving|where does sea go|when does sea come back':
      '“It goes to see who it’s got,” says Nolwenn. “It’s never gone *long*.”',
    'who was last one|what was his name|who won last year':
      '“Corentin,” says Nolwenn. She does up a buckle. It was the right buckle, and the wrong *horse*.',
    'why won’t you look at me|why not look at me': '“I looked at the last one,” says Nolwenn.',
    'how long race|how far is race|how far church':
      '“A mile out,” says Nolwenn. “It’s longer coming back. It’s got the *sea* in it.”',
    'how do i win|how do you win|how to win race|how win':
      '“Be first to the church, ring it, and come home before the water does,” says Nolwenn. “It’s the *third* bit that people forget.”',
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
      'what is boy called|who is boy|how old is boy':
        '“Yann,” says the boy on the pony. “He’s called *Biscuit*. He bites. He’s *sorry*.”',
      'who are sisters|why don’t sisters look|what is wrong with sisters': '“They’ve the one *house*,” says Nolwenn.',
      'why plate|what is plate for|why drop plate':
        '“It’s the last one of the *set*,” says Nolwenn. “They’ve been at it for thirty-nine years.”',
      'what won’t i like|what will i hear|what hear in there|who in there':
        '“Somebody being *cheerful*,” says Nolwenn.',
      'who is good man|who good man': '“You’ll know him,” says Nolwenn. “He’ll say *sorry* about the chairs.”',
      'who competition|who am i racing|who other riders':
        '“A butcher, a boy, two sisters, and *me*,” says Madame Tanguy. “I should look at me.”',
      'who is grandmother|whose plate|why plate|why break plate':
        '“It’s from whoever went last,” says the boy. “It’s so that they’re still *in* it.”',
      'what your name|what boy called|how old boy':
        '“Yann,” says the boy. “I’m nine. He’s called Thunder.” The pony eats a bit of weed.',
    },
    doors: {
      'why curtains closed|why are curtains closed': '“It’s expecting somebody,” says Madame Tanguy.',
      'how deep|how deep is it here|how deep sea here':
        '“It’s as high as the *chimneys*, at supper time,” says Madame Tanguy.',
      'which one was yours|is your house here|where your house':
        '“I have never *lost* one,” says Madame Tanguy. She does not look at number nineteen.',
      'does sea live here|who looks after houses|who polishes numbers':
        'There is a tidemark on the brass. It goes round and *round*, like a cloth.',
      'why won’t she look|why not look':
        '“One counts one’s own,” says Madame Tanguy. “I’ve *eleven* on the left side.”',
      'are you crying|why crying': '“It is *spray*,” says Madame Tanguy. There is no wind.',
      'who le goff|who is le goff|who are they':
        '“Baker,” says Madame Tanguy. “I beat him by a nose. I had his *bread* for thirty years.”',
      'why mussels|why are there mussels':
        '“They’re his favourite,” says Madame Tanguy. “It does its best. It only knows what comes *down* to it.”',
      'who in last one|who lives in last house|who in last house':
        '“Nobody,” says Madame Tanguy. “*Yet*.” She does not look at the mussels.',
      'who lives here|who lived here|whose houses|are they empty': '“They *did*,” says Madame Tanguy.',
      'who cooked mussels|who laid table|who put mussels':
        'Somebody who has been practising. The fork is on the left, and the napkin has been folded into a boat.',
      'why sea take houses|why take houses':
        '“We have always *given* them,” says Madame Tanguy. “It did not occur to anybody to find out whether it was asking.”',
    },
    rope: {
      'what do you eat|are you hungry|have you eaten':
        '“She leaves mussels,” says Corentin. “I do *wish* she’d think of a potato.”',
      'are you alive|are you dead|are you ghost': '“I get *hungry*,” says Corentin. “I’ve gone by that.”',
      'what is in the sea|what is sea doing|what is behind glass':
        '“She’s *listening*,” says Corentin. “She’s ever so fond of it. She’s only no idea how *big* she is.”',
      'how get you home|how do we get you home|how get you out':
        '“Somebody else would have to like bells,” says Corentin.',
      'are you nolwenn husband|are you her husband|are you married':
        '“She’ll have told you that I *won*,” says Corentin. “I’ve never liked to say what.”',
      'how long you ringing|how long ring|how long you here':
        '“A year,” says Corentin. “It’s eleven thousand strokes a day. One gets to know some of them *quite well*.”',
      'when sleep|how sleep|do you sleep': '“On the upstroke,” says Corentin.',
      'why not stop|why not let go|what happens if you stop':
        '“We’d have about as long as it takes to say *oh*,” says Corentin.',
      'why sea listens|why does it listen|what does sea want':
        '“I think that she likes to be *called*,” says Corentin. “Don’t you?”',
    },
    boots: {
      'how could you|how could you do it': '“One day at a time,” says Nolwenn, “and a saddle at the end of it.”',
      'why didn’t you come yourself|why not come yourself':
        '“I weigh *more* than you,” says Nolwenn. “That’s what I told the mare. She looked at me.”',
      'did you know|did you know he was here':
        '“I could hear it,” says Nolwenn. “Every night. He’s always been a little *flat*.”',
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
