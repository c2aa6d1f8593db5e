import type { StoryAnswers } from '.';

export const fourMiles: StoryAnswers = {
  tale: {
    'why canal boat|why did you use a boat|why not car|why not drive|why so slow|couldn’t you get a car':
      '“I could have hired a car,” says Bea. “It’d have been over in ten *minutes*.”',
    'how much money|how much did you steal|how much is in trolley|how much did you take':
      '“Four hundred thousand, and six pence,” says Bea. “The six pence was on the *floor*.”',
    'why did you rob bank|why rob bank|why did she rob bank|why do you need money':
      '“It was closing down,” says Bea. “It was all *reduced*.”',
    'have you done this before|have you robbed bank before|is this your first robbery|have you ever stolen anything':
      '“I once came away from a wedding with the wrong *umbrella*,” says Bea. “I’ve never got over it.”',
    'have you gun|are you armed|do you have a weapon|did you have a gun':
      '“I’d a rolling pin,” says Bea, “but that was for the *rolling*.”',
    'where are we going|where does canal go|where does it end|how long is canal':
      '“It’s thirty-one miles,” says Bea, “and then it stops. They’d run out of *puff*.”',
    'how long will it take|when do we get there|when will we arrive|are we nearly there yet|how far is it':
      '“Sunday,” says Bea. It comes out at once, as one says one’s own *name*.',
    'how fast are we going|how fast can it go|is this top speed|can we go faster|can we outrun him|can’t we outrun him':
      '“Four,” says Bea. “There was a man who did six. They still talk about him at *Sallow Bridge*.”',
    'who is man in pink boat|who is gudgeon|who is following us|who is that behind us|who is lionel':
      '“That’s Lionel Gudgeon,” says Ros. “He owns eleven car washes. Nobody has ever seen a *car* there.”',
    'will he catch us|is he catching up|is he getting closer|how close is he|how far behind is he':
      '“Two feet a minute,” says Ros. “I’ve measured it against a *cow*.”',
    'is he dangerous|will he hurt us|what will he do to us|will he kill us':
      '“I’ve a file on him as thick as a *mattress*,” says Ros. “There’s nothing in it. Nobody can remember.”',
    'am i in trouble|am i really a hostage|am i hostage|can i leave|can i go|are you going to let me go|will you let me go':
      '“You can get off when you like, love,” says Bea. “It’s *stew*.”',
    'is anybody looking for me|does anybody miss me|did anyone call about me|has bank called':
      '“I put out a description,” says Ros. “They rang back, to ask if you were sure that it was a *person*.”',
    'why don’t you talk to each other|why don’t you speak to her|why haven’t you spoken|why not talk to your daughter':
      '“We talk,” says Bea. “I’ve said *vest*. I’ve said *sandwich*.”',
    'why is boat called directly|what is boat called|what is name of boat|why directly':
      '“It’s what I say,” says Bea. “*I’ll be with you directly.*” She rubs at the D with her thumb. “It means presently,” she says. “It’s got to mean a good deal *longer*.”',
    'is there toilet|where is toilet|where is bathroom|i need toilet':
      '“It’s the little door,” says Bea. “Mind your head, and don’t *hurry* it.”',
    'why is it so quiet|why so quiet|is it always this quiet':
      '“It’s the *speed*,” says Bea. “It never gets up enough to make a noise.”',
    'where do we sleep|where do i sleep|is there bed|when do we sleep':
      '“You’re in the good bunk,” says Bea. “It’s dark at nine, and then nobody may go anywhere. It’s the *law*. Even he stops.”',
    'what is for dinner|what’s for tea|what are we eating|is there food|what’s cooking':
      '“Stew,” says Bea. “There’s a bit for him, as well. I’ll send it back on a *plank*.”',
    'what should i do|what do i do now|what now|what do hostages do':
      '“You see to the kettle,” says Bea, “and if anybody asks, you’re *terrified*.”',
    'what is that chain|what does plug do|is there really plug|what happens if you pull plug':
      '“Every canal has one,” says Bea. “It’s for the *cleaning*. They pulled one at Sallow in the war, and a man lost his *piano*.”',
    'will you go to prison|are you worried about prison|what if you go to jail':
      '“They do you three meals,” says Bea, “and you’ve to be *in*, when people call.”',
  },
  scenes: {
    pink: {
      'what did you write to company|what did letter say|when will company answer':
        '“I asked if I might step on their water,” says Ros. “I enclosed a stamped *envelope*.”',
      'can’t you just jump|why don’t you jump|could you jump aboard|can you swim':
        '“It’s eighteen inches,” says Ros. She looks down at it. She has been looking at it for nine *years*.',
      'what does he want|why is he chasing us|why is he after us|what have we got of his':
        '“I don’t know,” says Ros. “He’s got more money than the *bank*.”',
      'why is his boat pink|why pink boat|where did he get boat':
        '“It’s the hen-party one,” says Bea. “The other’s in for its *rot*.”',
      'what is sandwich|what’s in sandwich|what kind of sandwich':
        '“Ham,” says Bea. “With the crusts off. She never would eat a *crust*.” On the bank the constable has begun to walk rather close to the edge.',
    },
    jar: {
      'who was lionel’s mother|what was his mother like|did you know his mother|is his mother dead':
        '“Dolly Gudgeon,” says Bea. “She’d the end house. She used to put her head out, and shout *Lionel!* You could hear it in *Wales*.”',
      'why didn’t he eat it|why did he never eat it|why keep marmalade in bank':
        '“Then it’d be *gone*,” says Ros. She says it quite quickly. She has a tin at home with one toffee in it.',
      'is it good marmalade|what does it taste like|is marmalade nice|is it still good':
        '“It’s got a *bite*,” says Bea. “It’s like being told to stand up straight.”',
      'how much is left|is there any left|how much did i eat|how much have i eaten':
        '“There’s a third,” says Bea, “if one’s *careful*.”',
      'can we make more|could you make another|can you make marmalade|can we replace it':
        '“I can make marmalade,” says Bea. “I can’t make *that*.”',
      'how high are we|is it safe up here|will we fall|is this safe':
        '“A hundred and four feet,” says Ros. “It was built by a man who was afraid of *bridges*. It’s very well built.”',
    },
    tunnel: {
      'why didn’t you just go|why not go without pie|why not go anyway|why didn’t you go':
        '“I got as far as the gate,” says Bea. “I’d my good coat on. And I’d these two *hands*.”',
      'does ros know|does she know|does she know where we are going|have you told her':
        '“She thinks that she’s chasing me,” says Bea. “I’d not like to spoil it. She was always so pleased when she *won*.”',
      'did she ever call you|did ros ever visit|did she ever come to you|why didn’t she come':
        '“She’s busy,” says Bea. “She’s a *constable*.” Left, right. “She’s got a lovely gate,” says Bea. “I’ve seen it from the bus.”',
      'is money really present|is money for ros|you’re giving her the money|you robbed bank for present':
        '“I did think of a voucher,” says Bea.',
      'what will she say|what if she says no|what if she’s angry|are you scared':
        '“She’ll say *you shouldn’t have come all this way*,” says Bea, “and I’ll say *it’s no distance*.”',
      'how long is tunnel|how much further|are we nearly out': '“You’ll smell the nettles,” says Bea.',
    },
    locks: {
      'aren’t you meant to arrest her|shouldn’t you arrest her|why don’t you arrest her|why not arrest us':
        '“It’s out of *hours*,” whispers Ros.',
      'why are you opening locks|why are you helping her|why are you helping us|why open locks':
        '“I’m not,” whispers Ros. “I’m checking that they *work*.”',
      'does your mother know|does she know|does bea know|have you told your mum':
        '“She thinks it’s luck,” whispers Ros. “She’s never had any. I thought that she could do with *sixteen*.”',
      'will you lose your job|what about your job|won’t you get in trouble|what if they find out':
        '“I’ve thirty years in,” whispers Ros. “I’ve never lost a *glove*.”',
      'do you miss her|do you love her|do you miss your mum|are you angry with her':
        '“I drive past, on Wednesdays,” whispers Ros. “She leaves a light on, over the geraniums. I write down what *time*.”',
      'why wait every sunday|do you wait every sunday|how many sundays|why stay in':
        '“Four hundred and sixty-eight,” whispers Ros. “I had the *window cleaner* once.”',
      'how did you know she would rob bank|did you know it was her|when did you know it was her':
        '“They said that it was an old woman,” whispers Ros, “who’d told the *alarm* that it would strain itself. I said, I’ll take this one.”',
    },
    sunday: {
      'what should i do|what would you do|what do we do':
        '“You’re the only one of us who’s any good with a *counter*,” says Bea. “There’s always been somebody on the other side of it.”',
      'is that ros’s house|whose house is that|is that her house|who lives there':
        '“She’s done the step,” says Bea. “Look at it. She’s *done* it.”',
      'what is for dinner|what is she cooking|what’s that smell':
        '“That’s a joint,” says Bea. She has both nostrils open. “At this notice! Where’s she got a *joint?*”',
      'can we stop|can’t we just stop|why won’t you stop': '“I’ve not got my good *coat* on,” says Bea. She has.',
      'what does gudgeon want now|is gudgeon still angry|what is he doing':
        '“Is that a dinner?” calls Mr Gudgeon. He has taken off his dark glasses. “A proper *one?*”',
      'how did you get joint|where did you get food|how did you cook so fast':
        '“I had one in,” says Ros. “I’ve always got one *in*.”',
    },
  },
  cast: {
    bea: {
      'favourite|what you like|what you love': '“The bit when they sit down,” says Bea, “and nobody says anything.”',
      'do you like being criminal|do you like robbing|are you sorry': '“I wrote them a thank-you letter,” says Bea.',
      'do you love her|do you miss her|do you love ros|do you miss your daughter':
        '“I’ve knitted her something every winter,” says Bea. “There’s a *bunk* full.”',
      'are you tired|do you sleep|do your feet hurt':
        '“I can sleep at the tiller,” says Bea. “It’s only *bends* that wake me.”',
      'do you like me|do you trust me':
        '“You rinse the pot,” says Bea, “and then you *warm* it. I could tell from how you did the coins.”',
      'can you swim|do you swim': '“I’ve lived on it for forty years,” says Bea. “I’ve never wanted to be *in* it.”',
    },
    ros: {
      'favourite|what you like': '“Doors,” says Ros. “When they’re *knocked* on.”',
      'do you like your job|do you like being police|why did you join police':
        '“You turn up,” says Ros. “People don’t have to *ask* you.”',
      'are you married|have you husband|do you have family|have you boyfriend':
        '“There was a sergeant,” says Ros. “He liked to go out on *Sundays*.”',
      'are you lonely|are you ever lonely|do you get lonely|do you live alone':
        '“I’ve a neighbour,” says Ros. “He has been away since *March*.”',
      'do your feet hurt|are you tired|do you want a rest':
        '“At 9.40 it stopped hurting,” says Ros. “I’m looking into it.”',
      'do you like me|do you trust me':
        '“You’ve been a model hostage,” says Ros. “I’ve put you down for a *certificate*.”',
      'do you want to come aboard|would you like to sit down|do you want to get on':
        '“I haven’t been *asked*,” says Ros. Then she remembers the Company.',
    },
    gudgeon: {
      'favourite|what you like': '“*Pudding!*” shouts Mr Gudgeon.',
      'do you have friends|are you lonely|have you friends':
        '“I’ve *associates!*” shouts Mr Gudgeon. The word goes round the valley, and comes back by itself.',
      'why don’t you eat it|why did you never eat it|why not eat it': '“There’s only the *one!*” shouts Mr Gudgeon.',
      'do you miss your mum|do you miss your mother|what was your mum like':
        '“She’d have *caught* you by now!” shouts Mr Gudgeon.',
    },
  },
};
