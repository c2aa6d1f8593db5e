/*
 * Holds the canned replies of one story as plain data, with no logic of its own. Each key packs
 * several wordings of one question, split by "|", and its value is the line spoken or narrated in
 * return, with asterisks around stressed words. The replies sit in three groups: tale for the
 * story at large, scenes for one stage of it, and cast for one character. The same question can
 * stand in more than one group with a different reply, so the group an entry sits in is part of
 * its meaning. The import is type-only and leaves nothing behind at run time.
 */
import type { StoryAnswers } from '../../story';

/**
 * Wordings are lower case, without question marks, mostly without articles, and use the curly
 * apostrophe, which needs no escaping here; a straight one would end the string. The compiler
 * rejects a whole key repeated within one group, but not one wording shared by two longer keys.
 * Moving an entry can spoil the plot: "why did you rob bank" gets "closing down" in tale, but the
 * present for Ros in tunnel. Figures must agree across replies: half a mile is 2640 feet, so two
 * feet a minute takes 22 hours, while stopping at four miles an hour leaves about eight minutes.
 * Nine years of 52 Sundays gives 468.
 */
export const fourMilesAnswers: StoryAnswers = {
  tale: {
    'what did you argue about|what argue about|what did you fight about|what was row about|what did you fall out over|why do you two not talk|why don’t you two talk|why don’t you talk|why don’t you speak|how come you two stopped speaking|why stop speaking|when did you stop speaking|stopped talking':
      '“We didn’t,” says Bea. “I was going to call, and then I *hadn’t*. It’s very quiet, is *hadn’t*. You don’t hear it getting bigger.”',
    'what does constable write':
      '*Nothing*, it says, with the time. And then, in a good deal smaller writing: *She has had her hair done.*',
    'why did you need all of it|why all of it|why take all of it|why take everything':
      '“It’s a big *trolley*,” says Bea. “It looks so mean, half full.”',
    'did you know it was our last day|did you know bank was closing|did you know it was last day':
      '“It was on the door,” says Bea. “I thought, well, I’d better *go*, then. You know how one puts things off.”',
    'why doesn’t constable step on|why doesn’t she step on|why doesn’t she just get on|why not get on boat ros':
      '“She’d want *asking*,” says Bea.',
    'why canal boat|why did you use a boat|why not car|why not drive|why so slow|couldn’t you get a car':
      '“I could have hired a car,” says Bea. “It’d have been over in ten *minutes*.”',
    'how much money|how much did you steal|how much is in trolley|how much did you take|how much did you get|how much have you got':
      '“Four hundred thousand, and six pence,” says Bea. “The six pence was on the *floor*.”',
    'why did you rob bank|why rob bank|why did she rob bank|why do you need money|what do you need money for|what need money for|what is money for|what do you need all that money for bea|what need all money bea':
      '“It was closing down,” says Bea. “It was all *reduced*.”',
    'have you done this before|have you robbed bank before|is this your first robbery|have you ever stolen anything':
      '“I once came away from a wedding with the wrong *umbrella*,” says Bea. “I’ve never got over it.”',
    'have you gun|do you have a weapon|did you have a gun|are you armed|is she armed|is bea armed|has she got gun|has she got weapon':
      '“I’d a rolling pin,” says Bea, “but that was for the *rolling*.”',
    'where are we going|where does canal go|where does it end|how long is canal|how far does canal go|how far does it go|how far canal':
      '“It’s thirty-one miles,” says Bea, “and then it stops. They’d run out of *puff*.”',
    'how long will it take|when do we get there|when will we arrive|are we nearly there yet|how far is it':
      '“Sunday,” says Bea. It comes out at once, as one says one’s own *name*.',
    'how fast are we going|how fast can it go|is this top speed|can we go faster|can we outrun him|can’t we outrun him':
      '“Four,” says Bea. “There was a man who did six. They still talk about him at *Sallow Bridge*.”',
    'who is man in pink boat|who is gudgeon|who is following us|who is that behind us|who is lionel':
      '“That’s Lionel Gudgeon,” says Ros. “He owns eleven car washes. Nobody has ever seen a *car* there.”',
    'will he catch us|is he catching up|is he getting closer|how close is he|how far behind is he':
      '“Two feet a minute,” says Ros. “I’ve measured it against a *cow*.”',
    'is he dangerous|will he hurt us|what will he do to us|will he kill us|does he hurt people|has he hurt anyone|has he ever hurt anybody|does he ever actually hurt people':
      '“I’ve a file on him as thick as a *mattress*,” says Ros. “There’s nothing in it. Nobody can remember.”',
    'am i in trouble|am i really a hostage|am i hostage|can i leave|can i go|are you going to let me go|will you let me go':
      '“You can get off when you like, love,” says Bea. “It’s *stew*.”',
    'is anybody looking for me|does anybody miss me|did anyone call about me|has bank called|does anyone know i’m missing|who knows i’m missing|has anyone noticed i’m gone|has anybody reported me missing|does anyone even know':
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
    'what is that chain|what does plug do|is there really plug|what happens if you pull plug|what happens if i pull plug':
      '“Every canal has one,” says Bea. “It’s for the *cleaning*. They pulled one at Sallow in the war, and a man lost his *piano*.”',
    'will you go to prison|are you worried about prison|what if you go to jail':
      '“They do you three meals,” says Bea, “and you’ve to be *in*, when people call.”',
    'why haven’t you seen her|why nine years|why so long|why 9 years|what kept you away|how come nine years|why haven’t you seen your daughter|why not seen daughter':
      '“I’ve been *going* to,” says Bea. “You’d be surprised how long that takes.”',
    'is she going to arrest you|will she arrest you|will ros arrest you|is constable going to arrest you|aren’t you going to be arrested':
      '“She’ll have to *catch* me,” says Bea. “I hope that she’s not left it too long since her breakfast.”',
    'whose boat is this|who owns boat|is this your boat|whose boat|did you steal boat|is boat stolen':
      '“*Mine*,” says Bea. “I’ve robbed a bank, love. I’m not a pirate.”',
    'can i claim overtime|do i get paid|is this paid|do hostages get paid|is this overtime|can i claim expenses|claim overtime':
      '“You were taken at a minute past five,” says Ros. She shows you the page. “That’s your own *time*.”',
    'who is steering|who is driving|who’s driving boat|is anyone steering|who is at tiller':
      '“I am,” says Bea. She’s got both hands in a bowl. “She knows the way. I only *agree* with her.”',
    'what happens to bank clerk|what happens to me now|what will happen to my job|what happens on last day|what happens when bank closes':
      '“You’d have got a *mug*,” says Bea, “with the bank on. I’ve put you out a proper cup.”',
    'how did you plan it|did you plan robbery|how did you rob it|how did you do it|how did you rob bank|did you plan this':
      '“I’d a list,” says Bea. “*Eggs, bank, string*.”',
    'did nobody stop you|why did nobody stop you|was there security|where was guard|where was manager|didn’t anyone stop you':
      '“The manager held the door,” says Bea. “He said, *mind the step*. I thought that was very nice.”',
    'why is there bow|what’s with bow|why bow on trolley|why tartan trolley|where did trolley come from':
      '“You can’t hand a thing to somebody in its *vest*,” says Bea.',
    'what will you do after|what happens after sunday|what happens next|what do we do after|and then what happens':
      '“*Washing up*,” says Bea.',
    'what happens on sunday|why sunday':
      '“The canal stops,” says Bea. “So I’ll have to get *off*, won’t I.” She doesn’t seem to care for it.',
    'how long until he catches us|when will he catch us|how long till he catches up':
      'You’ve worked it out, on a paying-in slip. Two feet a minute; half a mile. He’ll have you by *Sunday*.',
    'what kind of tea do you want|how do you take your tea|what tea do you want':
      '“Strong,” says Bea, “with the bag left *in*. I’ve had a day.”',
    'why don’t you give it back|why not give money back|will you give it back':
      '“I’ve only just got the *lid* on it,” says Bea.',
    'what is your plan bea|what is your plan|have you got plan':
      '“Tea,” says Bea. “Then four more hours of *this*. Then tea.”',
    'can i drive|can i steer|may i steer':
      '“Mind the swans,” says Bea, and gives you the tiller, and doesn’t let go of it.',
    'how do you steer|how does it steer|how do i steer':
      '“You push it where you don’t want to go, love,” says Bea. “It’s like bringing up a *daughter*.”',
    'how do you know canal|do you know this canal': '“Forty years,” says Bea. “I know every duck by its *mother*.”',
    'do you have licence|have you licence': '“It’s for the *wireless*,” says Bea.',
    'what would you buy with it|what will you do with money|what will you buy':
      '“It wanted to be something big,” says Bea. “I’ve been nine years working out how big. I never got as far as *what*.”',
  },
  scenes: {
    opening: {
      'what happens if i get off|what if i get off|what happens if i leave|what if i step off':
        '“Then you’re off,” says Bea. “We’ll not have got far. You could catch us up with a *pram*.”',
      'do it to see daughter|do it for ros|do it to see ros|rob bank to see daughter':
        '“I never said that,” says Bea. She has gone red as far as the rain hat. “Who’s been *talking?*”',
      'why doesn’t she arrest you|why doesn’t she arrest us|why doesn’t she stop you':
        '“She’s not allowed on the boat, love,” says Bea. “She’d have to write *off* for it.”',
      'is she really your mother|is bea your mother|is that your mother|is she your mum':
        '“I’ve seen the paperwork,” says Ros. She writes down that you asked.',
    },
    pink: {
      'why is he following us|why is he chasing us|what does gudgeon want|why is he after us|what is gangster after|what is he after|what is gudgeon after':
        '“It’s something out of one of those boxes,” says Ros. “He doesn’t as a rule walk to the *post*.”',
      'what did you take from boxes|what did you take|what else did you take|did you steal something from him|did you steal from him|steal from gudgeon':
        '“Bits and bobs,” says Bea. “There was a glass eye. There was a jar of something. I thought, that’ll do for your *toast*.”',
      'what will he do when he catches us|what happens if he catches us|what will he do to us|what happens when he gets here':
        '“Legs,” says Ros. “It’s generally legs. He’s known for doing *both*.”',
      'what happens if we stop|what if we stop|what if we stop the boat':
        '“Then he’s here in eight minutes,” says Ros. She looks at her mother’s knees, and walks a little *faster*.',
      'why don’t you call for help|why not call for help|why don’t you call backup|can you call for help':
        '“The radio’s dead,” says Ros. She says it rather quickly, and to a *duck*.',
      'what does gudgeon keep in bank|what does he keep in bank|what’s in his box|what is in gudgeon’s box':
        '“Nobody’s ever seen,” says Ros. “There was a man who asked. He’s in *Malaga*.”',
      'how did you open boxes|how did you open them without keys|how did you open them|how many did you open':
        '“Only the ones with a *number* on,” says Bea. “I’d brought a tin opener.”',
      'are you scared ros|is ros scared|are you scared of gudgeon|are you afraid of him':
        '“I’ve put *alert*,” says Ros. She shows you. She has put it twice, and the second time the pencil went through.',
      'has this thing another gear|does boat have another gear|can it go faster|is there another gear':
        '“There’s *slower*,” says Bea. “I keep it for the bends.”',
      'what happened to ones who didn’t get to spain|what did he do to ones who didn’t get to spain|what did he do to them|who didn’t get to spain':
        '“He sent them a postcard,” says Ros. “*Wish you were there*.”',
      'can you lip read|what is he shouting|what’s he shouting|what does he shout':
        '“It’s either *legs*,” says Ros, “or *eggs*.”',
      'does bea owe him money|do you owe him money|did you owe him money|does she owe gudgeon':
        '“I’ve only ever had a *nod* off him,” says Bea. “It was outside the butcher’s. He went first.”',
      'would that count as leave|can you walk on roof|does roof count|would roof count':
        '“It’s *attached* to the water,” says Ros. But she has laid a hand on it as she goes, as people do on a horse.',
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
      'is company closed|is company really closed|does ros know company closed|do you know company is closed|is navigation company closed':
        '“There’s a brass plate, a letter box and a cat,” says Ros. “I’ve addressed it to whichever’s *senior*.”',
      'who was in charge of water|who used to be in charge of water|who owns canal|who owned canal|who runs canal|who owns water':
        '“The Company *had* it,” says Bea, “and Walter saw to it. They’d a typewriter. He’d a stick.”',
      'why is he on hen do|why hen do|why hen party|is he on hen party|is he hen':
        '“Everything else was out,” says Bea. “It’s the *season*.”',
      'why first class stamp|who will read letter|who’s going to read it|why write to them|why put stamp on it|why did ros use stamp':
        '“Second class looks as if one could *wait*,” says Ros.',
      'what does he do when he catches us|what happens if he catches us|what will he do when he catches us|what if he catches up|what happens when he catches us':
        '“He’s never had to catch anybody,” says Ros. “They generally *come*.”',
      'how do you know him|how do you know gudgeon|have you met him|how did you meet gudgeon|do you know him':
        '“He parks outside the station,” says Ros, “and he always buys a *ticket*. It’s the most frightening thing that I’ve ever seen.”',
      'does he have sash|is he wearing sash|what is he wearing|is that sash|does he have hen party sash':
        '“It says *Mother of the Bride*,” says Ros. “He has folded it, and put it in his top pocket.”',
      'how much do you owe him|do you owe him money|do we owe gudgeon|what do we owe him|do you owe gudgeon':
        '“I’ve never owed anybody a penny,” says Bea. “I’ve only owed a *call*.”',
      'what is he afraid of|what does he fear|what is he scared of losing|is he scared of anything|what scares gudgeon':
        '“Water,” says Ros, “and losing his *deposit*. Today he has got them both in the one place.”',
      'did you look at what you took|did you read what you took|did you check boxes|did you look inside|did you know what was in boxes':
        '“I don’t *pry*,” says Bea. “I only had a taste.”',
      'is he married|is gudgeon married|has he got wife|is gudgeon single|has gudgeon family':
        '“There was a Miss Pugh,” says Ros. “She went to Spain.” She turns over a page. “She *wanted* to.”',
      'what does he want|what does gudgeon want|what is he after':
        '“Something of his that was in a box,” says Ros. “He’s not said what. He’s *shouted* what, but it’s windy.”',
      'what was in boxes|what was in box|what did you take':
        '“Bits and pieces,” says Bea. “A glass eye. Somebody’s letters. There was some *marmalade*.”',
    },
    jar: {
      'why does he want marmalade|why marmalade|why does he want jar|why does he want it|why is marmalade important':
        '“It’s the last that she made,” says Ros. “Dolly Gudgeon. He has kept it for thirty years, and never had a *spoonful*.”',
      'from your mother|from his mother|your mother made it|did your mother make it':
        '“She stood over it for two *days!*” shouts Mr Gudgeon. “I held the *spoon!*”',
      'how deep is it|how high are we|how far down is it|how high up':
        '“It’s a hundred feet on that side,” says Bea, “and four on this. If you’re going to fall in, love, go *left*.”',
      'what happens if i drop it|what if i drop it|what if it breaks':
        '“Then that’s the last of his mother,” says Ros. She doesn’t write it down.',
      'can somebody make more|can’t he make more|can bea make more|why not make more|is there another jar':
        '“She never wrote it down,” says Bea. “It was oranges, and two days, and a good deal of *language*.”',
      'why did you take it|why did you take jar|why did you take marmalade':
        '“You’d nothing on your *toast*,” says Bea.',
      'can you walk it back|can ros take it back|will you take it back to him|could you walk it back to him':
        'Ros takes it, in both hands. She gets nine steps towards him. “I’m in *pursuit*,” she says, quite wretched. “I can’t be seen to go backwards.” It comes back to you over the rail, a good deal warmer.',
      'was it your mum’s|did your mum make it|was it your mother’s marmalade|who made marmalade':
        '“She did twelve a *year!*” shouts Mr Gudgeon. “I’d had the other eleven!”',
      'why did you give it to me|why give me marmalade|did you read label|did you read label first':
        '“You’d got dry *toast*,” says Bea.',
      'do you take butter|do you take butter lionel|do you like butter':
        '“She didn’t *hold* with it!” shouts Mr Gudgeon. There’s a length of rail. “*Yes!*”',
      'who was lionel’s mother|what was his mother like|did you know his mother':
        '“Dolly Gudgeon,” says Bea. “She’d the end house. She used to put her head out, and shout *Lionel!* You could hear it in *Wales*.”',
      'why didn’t he eat it|why did he never eat it|why keep marmalade in bank':
        '“Then it’d be *gone*,” says Ros. She says it quite quickly. She has a tin at home with one toffee in it.',
      'is it good marmalade|what does it taste like|is marmalade nice|is it still good':
        '“It’s got a *bite*,” says Bea. “It’s like being told to stand up straight.”',
      'how much is left|is there any left|how much did i eat|how much have i eaten|how many slices are left|how many slices left|how many spoonfuls left|how much marmalade is left':
        '“There’s a third,” says Bea, “if one’s *careful*.”',
      'can we make more|could you make another|can you make marmalade|can we replace it':
        '“I can make marmalade,” says Bea. “I can’t make *that*.”',
      'how high are we|is it safe up here|will we fall|is this safe':
        '“A hundred and four feet,” says Ros. “It was built by a man who was afraid of *bridges*. It’s very well built.”',
      'is your mum alive|is his mother alive|is she still alive|is your mother dead|is his mother dead|did she die|when did she die|what year did she die|when did your mum die':
        '“It’s on the *label!*” shouts Mr Gudgeon. *1994*, it says. Nobody asks him anything else until the next arch.',
      'does marmalade keep|does it go off|will marmalade go off|does marmalade go off|is it safe to eat|how long does marmalade keep|does marmalade last':
        '“It’s half of it *whisky*,” says Bea. “It’ll see us all out.”',
      'why dark glasses|why did he wear dark glasses|was he crying|did he cry|is that why he wore dark glasses|why sunglasses|was that why dark glasses':
        '“You can’t have a man like that seen with a *hanky*,” says Ros.',
      'did he come every month|did he come to look at it|why did he come every month|how often did he come|did he visit it':
        '“On the first,” says Ros. “We’d a man outside in a van. *Subject is visiting a relative*, he put. We spent two years on that *code*.”',
      'is there anything on bottom|did she write on bottom|what’s on bottom of jar|what else does label say|did she write anything else|is there anything else written':
        'You hold it up, and look underneath. *5p back on jar*, it says. Somebody has worn it nearly away, with his *thumb*.',
      'what will you do to us|what will you do if it’s empty|what if there’s none left|what if it’s all gone|what if only spoonful left':
        '“Something *terrible!*” shouts Mr Gudgeon. One can hear that he’d rather not. “Is there a *spoonful?*”',
      'who built aqueduct|who made this bridge|how old is this bridge|who built trough|who built this':
        '“A Mr Sallow,” says Ros. “He never came up to look. He said that he’d take their *word* for it.”',
      'who made marmalade|who made jam|whose marmalade is it|who wrote label|who made this':
        '“It says *Mum*,” says Ros. “There’s generally only the one.”',
      'how old is marmalade|how old is that marmalade':
        'It says 1994 on the label. You’ve had four slices. It’s the best that you have ever *eaten*.',
    },
    tunnel: {
      'why did you rob bank|who is present for|what is money for|why do you need present|who is money for|what is present for':
        '“It’s for our Ros,” says Bea. “You can’t turn up nine years late with a *cake*.”',
      'what happened nine years ago|what happened that sunday|what happened with pie|what went wrong with pie|what went wrong|what was wrong with pie':
        '“I’d said Sunday,” says Bea, “and the pie caught. That’s all it was, love. It took ten minutes. And then it took nine *years*.”',
      'what happens if you come empty-handed|what if you come empty-handed|what if you bring nothing|what happens if you bring nothing':
        '“She’d say, *never mind*,” says Bea. Left, right. “I couldn’t stand it, if she said *never mind*.”',
      'what is dripping|what is dripping on my face|is that water|is roof leaking':
        '“That’ll be the roof,” says Bea. There’s a good deal of roof in her *voice*.',
      'how long is tunnel|how far is it|how long until end|how far to go':
        '“A mile and a half,” says Bea. “It’s longer when you’ve something to *say*.”',
      'what if we stay in here|what if we just stay|what happens if we stay here':
        '“Then it’d never be Sunday,” says Bea. She thinks about that for eleven *bricks*.',
      'where does ros live|where does she live|which house is hers':
        '“It’s the last house before the end,” says Bea. “There’s a gate, with a bell on it. I’ve never rung it. I’ve been by in the dark, and *polished* it.”',
      'why did you never phone|why not phone|why didn’t you phone|why didn’t you ring her|did you phone':
        '“I did,” says Bea. “I’d ring, and she’d say *hello*. And I’d think, well, she’s all right, then.” Left, right. “She’ll have thought that it was windows,” says Bea.',
      'did you eat pie|what did you do with burnt pie|what happened to pie|what did you do with pie|did you throw pie out':
        '“I had it for my tea,” says Bea. “I had it till *Wednesday*.” Left, right. “It was all right, underneath.”',
      'does she know which sunday|does ros know which sunday|did you say which sunday':
        '“I never *said*,” says Bea. It’s a good many bricks before she goes on. “She’ll not have waited.”',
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
      'are you crying|is it roof|is that you crying|crying or roof|are you crying or is it roof|are you alright':
        '“It’s the *roof*,” says Bea. “It’s had a cold since we came in.”',
      'what sort of pie|what kind of pie|what was in pie|what pie was it|what did pie look like|how burnt was pie':
        '“Meat and potato,” says Bea, “with a leaf on, in pastry. You could still see that it had been a *leaf*.”',
      'what did you last talk about|what was last thing you said|what was last thing she said|when did you last talk|what did you two last talk about|what did you last say to her':
        '“She said, *do you want a lift?*” says Bea. “And I said, *no, you get on*.” Left, right. “She *got* on,” says Bea.',
      'is gudgeon in tunnel|is lionel in here|is he in here with us|is gudgeon behind us|where is gudgeon|where is lionel|is lionel in tunnel':
        '“He’s a way back,” says Bea. “You can hear him. He’s apologising to the *bats*.”',
      'how many feet walked here|how many other feet walked here|who else walked here|who walked here before|how many people walked here|who made hollows':
        '“All Walter’s side,” says Bea. “His granddad did it with a *pig* on.”',
      'what if she isn’t in|what if she’s out|what if nobody’s home|what if she’s not there|will she be home|what if she isn’t home|what if she isn’t in on sunday|what if she isn’t there on sunday':
        '“There’s always a light on,” says Bea. “I’ve had the number nine go round *twice*, to look.”',
      'what kind of ham|what ham|did you get ham|what happened to ham|where is ham':
        '“On the bone,” says Bea. “I got as far as the bus stop with it. Then I thought, she’ll think I’m making a *point*.”',
      'are you afraid of dark|are you scared of dark': '“I like it,” says Bea. “Nobody can see what I’ve got *on*.”',
    },
    locks: {
      'are you helping us|you’re helping us|why are you helping us|why are you opening locks|why open locks':
        '“She’d never manage the gates,” whispers Ros. “Not with her hip. And if she stopped, I’d have to *arrest* her.”',
      'you don’t want to catch her|do you want to catch her|why didn’t you arrest her|why don’t you arrest her|why not arrest her|letting your mum escape|letting her escape|letting her get away|why haven’t you called it in|why not report it':
        '“If I catch her, it’s over,” whispers Ros. “She goes to Ottersby, and I go home. It’s the longest walk that we’ve ever *had*.”',
      'what is in your pocket|what have you got in your pocket':
        '“The battery,” whispers Ros. “And a bun. She doesn’t know that I *kept* the bun.”',
      'what happened on that sunday|what happened that sunday|what happened nine years ago|why don’t you talk':
        '“I’d put the plates to warm,” whispers Ros. “I took them out at six o’clock. They were lovely and *warm*.”',
      'why do you lay for two|who is second plate for|who do you lay for|whose plate':
        '“It’s hers,” whispers Ros. “There’s a chip in it. I put that to the wall, so that she won’t think I’ve *let myself go*.”',
      'do you know where she’s going|where do you think she is going|where is she going':
        '“Away,” whispers Ros. “They generally are.” She has stopped winding. “Why? Where *is* she going?”',
      'what happens on sunday|what happens at basin|what happens at end of canal':
        '“The canal stops,” whispers Ros. “There’s the basin, and forty officers. I’ve been walking as slowly as I *can*.”',
      'whose key is that|whose key|who is w.t|what does w.t mean|who is walter|who is w t|what is w t|what does wt mean':
        '“My dad’s,” whispers Ros. “*Walter Thackray.* I cut my name under it when I was five. He went about for a year pretending that he hadn’t *seen*.”',
      'what do forty officers think|where are other police|where do they think we are|who went to leeds':
        '“They think Leeds,” whispers Ros. “I may have *said* Leeds.”',
      'what if i wake bea|what happens if she wakes|what if she wakes up':
        '“Then she’d see me in my socks,” whispers Ros. “She’d want to *darn* them.”',
      'can i wind|can i wind for bit|can i have go|shall i wind':
        'She gives it to you. It weighs as much as a child, and it’s warm at the one end. “*Quarter* turns,” whispers Ros. “She wakes up for a half.”',
      'why don’t you knock on roof|why not knock|why don’t you just knock|why don’t you wake her':
        '“I’d have to have a *reason*,” whispers Ros. She feels in her pocket. “I’ve only the one,” she says, “and it’s a warrant.”',
      'what will they do to you|what’ll they do to you|what happens if they find out|will you get in trouble':
        '“*Traffic*,” whispers Ros. She thinks about it. “I’d not mind. It goes.”',
      'what would you say to her|what would you say to your mum|what do you want to say to her':
        '“That the gravy was going *cold*,” whispers Ros. “She’d come in for gravy.”',
      'does she know you like her|does your mum know you like her|does bea know you like her|does she know you love her':
        '“I’ve opened her sixteen *gates*,” whispers Ros. “I don’t know how one would put it plainer.”',
      'aren’t you meant to arrest her|shouldn’t you arrest her|why don’t you arrest her|why not arrest us':
        '“It’s out of *hours*,” whispers Ros.',
      'why are you opening locks|why are you helping her|why are you helping us|why open locks':
        '“I’m not,” whispers Ros. “I’m checking that they *work*.”',
      'does your mother know|does she know|does bea know|have you told your mum':
        '“She thinks it’s luck,” whispers Ros. “She’s never had any. I thought that she could do with *sixteen*.”',
      'will you lose your job|what about your job|won’t you get in trouble|what if they find out':
        '“I’ve thirty years in,” whispers Ros. “I’ve never lost a *glove*.”',
      'do you miss her|do you love her|do you miss your mum|are you angry with her|do you hate her|do you hate your mum|are you cross with her':
        '“I drive past, on Wednesdays,” whispers Ros. “She leaves a light on, over the geraniums. I write down what *time*.”',
      'why wait every sunday|do you wait every sunday|how many sundays|why stay in':
        '“Four hundred and sixty-eight,” whispers Ros. “I had the *window cleaner* once.”',
      'how did you know she would rob bank|did you know it was her|when did you know it was her':
        '“They said that it was an old woman,” whispers Ros, “who’d told the *alarm* that it would strain itself. I said, I’ll take this one.”',
      'what do you do with other plate|who gets other plate|what happens to second plate|what do you do with leftovers|do you eat both|what do you do when she doesn’t come':
        '“I wash it *up*,” whispers Ros. “It wouldn’t be fair on the plate.”',
      'who would arrest her if not you|who would arrest her|who else would arrest her|who would have come|why did you take this case|who else would come':
        '“Sergeant Dobbs,” whispers Ros. “He *runs*.”',
      'what joint is it|what joint this week|which joint|is it lamb|what joint lamb|what do you cook on sundays|what joint':
        '“I do what she’d find fault with,” whispers Ros. “It was lamb, last week. She’d have said that it wanted another *hour*.”',
      'how many locks left|how many more locks|how many locks are there|how many locks are left|how many locks to go':
        '“Five,” whispers Ros, “and then it’s the *gate*.” She means her own.',
      'can i come on sunday|can i come too|am i invited|can i come for dinner|is there room for me|can i have dinner too':
        '“*You?*” whispers Ros. She counts it on her fingers: one, two. She has never had to use the next one. It comes up quite *stiffly*.',
      'which sunday did you stop believing|when did you stop believing|did you give up|did you ever give up hope|when did you stop waiting|did you stop believing it':
        '“I’ve *peeled* for this one,” whispers Ros.',
      'did you tell them leeds|why leeds|did you say leeds|why did you tell them leeds|who said leeds|did you really tell them leeds':
        '“I said that people *do* go to Leeds,” whispers Ros. “I didn’t say who.”',
      'is that legal|is this legal|is that allowed|is this even legal|are you allowed to do this':
        '“It’s a lock,” whispers Ros. “I’m the police. I’m *looking into* it.”',
      'nine years of roast dinners|nine years of dinners|roast dinner for two|that’s lot of potatoes|so much roast dinner':
        '“I’ve had a good deal of cold *lamb*,” whispers Ros.',
    },
    sunday: {
      'do you know where she is going': '“In *there*,” says Bea. She doesn’t point. She hasn’t a hand free.',
      'why is table laid for two|who is table laid for|who is second place for|who is table for':
        '“That’s me,” says Bea. “That’s my *side*.” She has counted the forks from here, and it’s the right number of forks.',
      'why won’t you get off|you’re scared of her|are you scared of her|why can’t you go in|why won’t you go in|why can’t you':
        '“She’ll say, *oh, you shouldn’t have*,” says Bea, “and I’ll have to tell her that I *didn’t*. Not for nine years.”',
      'what is plug for|what does plug do':
        '“There’s the whole canal on the end of that,” says Bea. “They pull it when they want to see the *bottom*.”',
      'what happens if we do nothing|what happens if we drift':
        '“Then we go by,” says Bea. “I’ve done it before. I could draw you that *hedge*.”',
      'what happens if police see us|what if police see us|what if they turn round':
        '“Then it’s the van,” says Bea, “and nobody gets any *pudding*.”',
      'what if you go in with nothing|go in with nothing|go empty-handed|what if you go empty-handed':
        '“Then she’d have nothing to look at but *me*,” says Bea. She does up her top button. She undoes it.',
      'what happens to ros|will ros lose her job|would ros get in trouble|what happens to ros if we walk up':
        '“It’s *harbouring*,” says Bea. “She told me so when she was ten. It was about a hedgehog.”',
      'how did they know|how did police know|did leeds not work|why are police here|who told police':
        '“It’s the *end*,” says Bea. “They’d only to sit there. It’s a wonder that they don’t do it more.”',
      'did ros stand in door|did ros stand in that door too|was ros waiting nine years ago|did she wait then':
        '“She’ll have been *busy*,” says Bea. Then she sees the doorstep. It’s worn hollow, at the one side, just where a person would lean.',
      'who has got pen|who’s got pen|has anyone got pen': 'You have. It’s got a *chain* on it.',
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
      'who are chairs for|who is chair for|why four chairs|who are other chairs for|who are other two chairs for|who else is coming':
        '“The one with the arms is for the *gangster*,” says Ros. “He looks as if he’d want arms.”',
      'what is diver looking for|why is there diver|what is diver doing|why diver|what does diver think he’s looking for':
        '“A very fast boat,” says Ros. “He says that if it isn’t on top it must be *underneath*.”',
      'did lionel comb his hair|why did he comb his hair|is his hair combed|who did he comb hair for|is lionel’s hair combed for me':
        '“It’s *Sunday!*” shouts Mr Gudgeon. He’s nearly as pink as the boat.',
      'would ros lose her job|will ros lose her job|will she lose her job|could ros get sacked|would she get in trouble|would ros really lose her job':
        '“They’d have the *whistle* off me,” says Ros. “I’d still have the oven.”',
      'what happens if canal is empty|can launch move|what if canal empties|what happens without water|what if there’s no water|can boat move without water':
        '“Then it’s a *shed*,” says Bea. “I never knew anybody go past in a shed.”',
      'did ros burn anything|is anything burnt|is dinner burnt|has she burnt it|did you burn anything|is it burnt':
        '“The sprouts,” says Ros, “down the one side.” On the boat her mother has let go of the trolley with one *hand*.',
      'who gets arrested|who presses charges|what if nobody presses charges|who will you arrest|who gets arrested if nobody presses charges|will anyone press charges':
        '“There’s a form for that,” says Ros. “It only says *Oh, well*. And then one signs it.”',
      'is it against law to be late|is being late crime|is late illegal|what’s sentence for being late|is it illegal to be late for lunch':
        '“You can get nine years for it,” says Ros. She wipes her hands on the apron. “She’s *done* them.”',
      'what are you scared of|what are you afraid of|why are you scared|what is stopping you|why won’t you go in|what are you actually scared of':
        '“That she’ll be *nice* about it,” says Bea.',
      'why does sign say do not|who pulled plug|has anyone ever pulled it|did anyone ever pull plug|who ever did|has anybody pulled plug':
        '“There’s always *one*,” says Bea. She’s looking at you.',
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
      'are you going to arrest her|will you arrest your mum|will you arrest bea|going to arrest your mother':
        '“In due *course*,” says Ros. “It’s a long course. It’s got locks on it.”',
      'why do you write everything|why write time|why do you write down time|why do you write it all down':
        '“So that I can say where I was,” says Ros, “if anybody should *ask*.”',
      'what did you write about me|what does it say about me|am i in notebook|read me your notebook|what have you written about me':
        '“*Hostage pleasant*,” reads Ros. “*Hostage has had seconds*.”',
      'how many people have you arrested|have you ever lost anyone|have you ever chased anyone|have you arrested many people|best arrest':
        '“There was a burglar,” says Ros. “He’d got the wrong house. I walked him round to the *right* one, and there they had him.”',
      'why did you become policewoman|why did you join police':
        '“Somebody had to write things *down*,” says Ros. “In our house it all went into a pie.”',
      'why did you take out battery|why take battery out': '“It kept asking me where I *was*,” whispers Ros.',
    },
    gudgeon: {
      'favourite|what you like': '“*Pudding!*” shouts Mr Gudgeon.',
      'do you have friends|are you lonely|have you friends':
        '“I’ve *associates!*” shouts Mr Gudgeon. The word goes round the valley, and comes back by itself.',
      'why don’t you eat it|why did you never eat it|why not eat it': '“There’s only the *one!*” shouts Mr Gudgeon.',
      'do you miss your mum|do you miss your mother|what was your mum like':
        '“She’d have *caught* you by now!” shouts Mr Gudgeon.',
      'what is in folder|what does folder say|what are you reading|what does it say in folder':
        '“It says that I’m to *unwind!*” shouts Mr Gudgeon.',
      'where are your men|where is your gang|are you alone|why are you alone|where are your people':
        '“They’re at a *wedding!*” shouts Mr Gudgeon. “I gave them a *toaster!*”',
    },
  },
};
