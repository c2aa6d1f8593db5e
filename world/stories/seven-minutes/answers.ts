/*
 * Supplies written replies to questions a player might put during one story, as constant data with
 * no logic of its own. The replies sit at three levels: `tale` for the story at large, `scenes`
 * for five particular situations, and `cast` for three characters. Each entry maps a group of
 * phrasings, split by `|`, to one finished reply, so adding a phrasing means extending a key and
 * leaving the text alone. The same question can be answered differently by level: “what now” gets
 * an invitation to sit down in `tale`, but in `pan` Perpetua says not to write.
 */
import type { StoryAnswers } from '../../story';

/**
 * Within a group the whole key string is the property name, so two entries may share a phrase and
 * both remain; “is she pretty” stands in two `tale` keys. Enumeration keeps written order, so the
 * entry about crumbs comes before the one about the cuff. Keys are lower case with curly
 * apostrophes, and many drop articles, as in “where did queen go”; some list a spelling without
 * the apostrophe as well. Replies share facts across groups: a hundred and ninety letters recur in
 * `tale`, `pan` and `dusk`, and four thousand by day plus four thousand by night make the eight
 * thousand dancers at `dusk`.
 */
export const sevenMinutesAnswers: StoryAnswers = {
  tale: {
    'who else is here|is anybody else here|who is here':
      '“Nobody,” says Emeric. “That’s what I’ve got against the *night*.”',
    'where did queen go|where is queen|what happened to queen|where did she go':
      '“She isn’t anywhere,” says Emeric. “It doesn’t hurt. It’s just suddenly *breakfast*.”',
    'how does it work|why do you go out|why day and night|why do they disappear|why do they swap|how come they swap|why do you swap|how come you swap':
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
    'what happens at noon|what happens in eclipse|what will happen tomorrow':
      '“We’ll all be *in*,” says Emeric. “At once. There are four thousand chairs, and I’ve not liked to do the sum.”',
    'can you stay|can she stay|can you be together|how can you stay together':
      '“Whatever’s held when the light comes back, stays with whoever’s holding it,” says Emeric. “It’s only ever been tried with a *clock*.”',
    'is there food|is there toast|are you hungry': '“There’s jam,” says Emeric. “I’ve left the spoon *in*.”',
    'do you love her|are you in love|do you love queen':
      '“I love whoever wrote about the *washing*,” says Emeric. He has chosen his words with great care.',
    'what should i do|what do i do|what now':
      '“You could sit down,” says Emeric. “In nine years I’ve never seen you *sit*.”',
    'why did i write them|why did i write them both|why do i write letters|why did i write letters|who asked me to write them|who asked me first to write them':
      'Nobody asked you. There used to be notes, on the pillow. *YOUR FEET HAVE BEEN ON MY SIDE.* One Tuesday you couldn’t bear it, and put in a *please*; and it got out of hand.',
    'do i get paid per letter|do i get paid for letters|am i paid for letters|how much am i paid|what am i paid':
      'You get nine shillings, and soap. There’s a line on the form for *other duties*. You have never liked to fill it in.',
    'am i in love|am i in love with one of them|do i love one of them|who do i love best|which one do i love':
      'You’ve never gone into it. You have only noticed that you fold back the corners *twice*.',
    'how share toothbrush glass|how do they share toothbrush glass|how do you share bed|how do you share room|how do you share glass':
      '“One leaves it as one would like to find it,” says Emeric. “She leaves it upside *down*. I’ve always thought that that was rather dashing.”',
    'what was queen going to say|what was she going to say|how does her sentence end|what was she saying':
      '“She’ll *finish*,” says Emeric. “She always does, at sunrise. There’s generally a plate goes with it.”',
    'do you remember being gone|what is it like being gone|what is it like when you go out|what is it like to go out|where do you go all day':
      '“It’s like a blink,” says Emeric. “And then somebody’s moved the *jam*.”',
    'do you know her voice|do you know what her voice is like|does he know her voice|does he know what her voice is like|have you heard her voice':
      '“There’s sometimes a bit left over,” says Emeric, “up by the ceiling. I got an *AND*, once.”',
    'what are you afraid of|what scares you': '“That she’ll be *nice* about it,” says Emeric.',
    'is it dark there': '“There isn’t a *there*,” says Emeric. “There’s only the comma.”',
    'why seven minutes': '“On the eighth there’s *luncheon*,” says Emeric. “Hers.”',
    'has she been unkind': '“She once finished the honey,” says Emeric. “She left a *map* of where it had been.”',
    'who asked me first':
      'It was the same week. There were two notes on the one tray, and each said that it was a *secret*. You had only the one pencil.',
    'did you practise|have you practised': '“On the *wardrobe*,” says Emeric. “It went extremely well.”',
    'how many letters are there|how many letters did you get':
      '“A hundred and ninety,” says Emeric. “I’ve had to have the *ribbon* let out.”',
    'when did you last eat|have you eaten':
      '“There was some toast,” says Emeric. “It was *hers*. I only had the edges.”',
    'what do you do all night|what do you do at night':
      '“I count the stars,” says Emeric, “and see who’s missing. Then I write to her. Then it’s about *ten*.”',
    'what happens at sunset|what happens at sunrise':
      '“She goes out, and I come on,” says Emeric. “In the same *chair*, generally. It’s always warm.”',
    'who do you talk to|who do you talk to at night|do you have anyone to talk to':
      '“You,” says Emeric. He thinks about it. “And a lamp like a *duck*.”',
    'how old is she|how old is queen':
      'You think. She has had thirty birthdays, and slept through the *evenings* of all of them.',
    'have you ever seen sun|have you seen sun': '“I’ve seen where it’s *been*,” says Emeric. “The bricks are warm.”',
    'why do you share bed|why share one bed':
      '“There was only the one,” says Emeric. “In the treaty. They’d spent two years on the *spoons*.”',
    'what does she look like|what does queen look like|is she pretty':
      'You tell him that she has crumbs in her hair, and stands as if she had just been told that she couldn’t. He writes it down on his *cuff*.',
    'do i disappear too|do i disappear':
      '“You don’t seem to,” says Emeric. “You’re just *there*. I’ve always thought it very kind.”',
  },
  scenes: {
    opening: {
      'does he know i’m writer|does he know i wrote them|does emeric know|does he know':
        'He’s looking at the ink on your cuff. He’s been looking at it for some time. “It’s the *cuff* that I like,” says Emeric.',
      'do they know about each other|do they know each other|have they ever spoken':
        '“Only by *post*,” says Emeric. “And by crumb.”',
      'how did queen disappear|how did she disappear|why did queen disappear|where did she go':
        '“It’s the sun,” says Emeric. “It goes down, and she goes *with* it. I come on in the same second. It’s in the treaty. There was a quarrel about who should have the noon.”',
      'who wrote them|who wrote it|who really wrote letters|who do you think wrote letters|who do you think wrote them':
        '“It says *Perpetua* at the bottom,” says Emeric. That’s true. He has answered a slightly different question, and he’s holding on to the bundle with both hands.',
      'what is she like|what is queen like|what’s queen like|how is she|what is perpetua like':
        '“I’d hoped that *you’d* say,” says Emeric. “In her treaties she shouts. In her letters she puts one hand on your arm. I can’t get them into the same *boots*.”',
      'what if i say nothing|what happens if i say nothing|what if i don’t help|what if i don’t tell you|what happens if i do nothing':
        '“Then I’ll say *good afternoon*,” says Emeric, “and bow, and there’ll be six and a half minutes of me.” He has plainly timed it.',
      'what would have happened without my letters|what if i had never written':
        '“There was to be a war,” says Emeric. “About the *jam spoon*. It had got as far as maps. And then one evening there was a note that said *please*.”',
      'why have you never met|why did you never meet|why haven’t you met|how come you’ve never met|have you ever met':
        '“I’m only there when she isn’t,” says Emeric. “At sunset she goes out, and I come on. It’s the same *second*. I’ve tried arriving early.”',
      'who else lives here|who else lives in castle|who lives in castle|who else is in castle':
        '“Four thousand by day, and four thousand by night,” says Emeric, “in the same chairs. And you.” He thinks about it. “You’re the only person who has met *everybody*.”',
      'what were old notes like|what were notes like before|what did old notes say|what were first notes like':
        '*YOUR FEET HAVE BEEN ON MY SIDE*, said hers. *It is not a side it is a frontier*, said his. You burnt them in the grate, and wrote two others; and there wasn’t a war that week.',
      'what happens after seven minutes|what happens after|what after eclipse|what happens when it is over':
        '“The sun comes back,” says Emeric, “and I go out, wherever I’ve got to in the sentence. Then it’s twenty-seven *years*.”',
    },
    rehearsal: {
      'whose handwriting is it|whose handwriting is that|who wrote it|whose hand is it':
        '“It slopes a little to the left,” says Emeric, “as if there’d been a *laundry basket* on the other arm.” He folds it up very quickly.',
      'when did you first love her|when did you fall in love|when did it start|when did you first fall in love':
        '“It was about *sheets*,” says Emeric. “‘They have been out all day, and have come in smelling of where they were.’ I read that, and had to sit down on a bishop.”',
      'who looked at sky|who looked at sky for you|who looked at blue|who stood in sun':
        '“Somebody who had the time,” says Emeric. “And a *line* to hang things on. There are pegs in the third paragraph. Queens don’t, as a rule, have pegs.” He stops there.',
      'what else does letter say|what does rest of letter say|what else is in letter|how does letter end|what does letter say':
        '“*I would send you a piece of it*,” reads Emeric, “*but it only comes in the one size.*” After that there’s a blot, in the shape of a peg. He has drawn a small frame round the blot.',
      'why is lamp duck|why is your lamp duck|why duck|why is it duck':
        '“I was four,” says Emeric. “They asked what the dark should have in it. I could have said a *lion*.” He wipes its beak with his sleeve. “I’ve never been sorry.”',
      'what’s in your pockets|what is in your pocket|what do you have in your pocket|what is in pockets':
        'He turns them out on the quilt: a key for the duck, eleven crumbs in a paper, and a clothes peg. “I *found* it,” says Emeric, about the peg.',
      'what if you say nothing|what happens if you say nothing to her|what if you can’t speak|what if you freeze':
        '“Then she’ll talk,” says Emeric. “I’m told that she does. I’d only have to stand there, and be *glad*. I think I could do that.”',
      'what if she doesn’t like you|what happens if she doesn’t like you|what if she hates you|what if she isn’t what you expect':
        '“Then I’d still have the letters,” says Emeric. He looks at your cuff, and away. “I *would* still have the letters?” he says.',
      'why never seen blue|why have you never seen blue|have you never seen blue|why can’t you see blue':
        '“I’m only here at night,” says Emeric. “Everything’s grey, or a sort of *plum*. They tell me that the curtains are blue on the one side. I’ve had to take it on trust.”',
      'which thursday|which thursday was it|what thursday|when was thursday':
        '“The ninth of May,” says Emeric at once. “There was a wind. It says so, in the letter, and one of my *pillowcases* was in a tree.”',
      'what happens when sun comes up|what happens at sunrise|what if sun comes up':
        '“I stop,” says Emeric. “It’s generally in the middle of a word. I come on again at dusk, and have to finish it to whoever’s *there*.”',
      'do you know|do you suspect|do you know who wrote it|what do you know':
        '“I know what’s in the letters,” says Emeric. “I’ve been careful not to know anything *round* them.”',
      'what is your favourite letter|which letter do you like best|favourite letter':
        '“The one that only says *it rained, and I thought of your feet*,” says Emeric. “I’ve had it *framed*. It’s behind the other frame.”',
      'what if she doesn’t like you|what if she hates you|what if you don’t like her|what will you do':
        '“Then I’d still have the *post*,” says Emeric. He does not sound sure.',
      'are my hands inky|why look at my cuff|why are you looking at my cuff':
        '“Was I?” says Emeric. “I was looking at the *cuff*. I mean: at the wall.”',
      'did you hurt your head|is your head ok|does your head hurt|are you hurt|did that hurt':
        '“Only on the *outside*,” says Emeric. “It’s very good of you. I think that it was the post’s turn.”',
      'what have you never seen|what else have you never seen|what else haven’t you seen':
        '“A *shadow*,” says Emeric. “I’ve only ever seen the one, and I was in it.”',
      'have you ever seen day|has he ever seen day|have you ever seen sun|has he ever seen sun|did you ever see daylight':
        '“I had hold of the very end of it, once,” says Emeric. “It was *warm*.”',
      'what does duck lamp look like|what does lamp like duck look like|what does duck look like':
        '“*Surprised*,” says Emeric.',
      'have you noticed my handwriting|did you notice ink|do you know my handwriting|did you notice my cuff|have you seen my handwriting':
        '“I’ve seen your laundry lists,” says Emeric. “I thought that the part about the *bolsters* was very fine.” He shuts his mouth.',
      'what are forty thousand stars like|what’s it like forty thousand stars|what is it like having stars|what are stars like':
        '“One can’t *use* them for anything,” says Emeric. “It’s more like having a very large audience, and a cold.”',
      'what if she isn’t one who looked|what if it wasn’t her|what if she didn’t write it|what if it was somebody else|what if she isnt one who looked':
        '“Then I’m in love with a *Thursday*,” says Emeric. He says it so promptly that he must have gone into it before.',
      'which letter made you cry|did letter make you cry|did you cry|what made you cry':
        '“The one about the gloves,” says Emeric. “Somebody had left them on a wall, and they were holding *hands*. I had to go straight out and open a bridge.”',
      'who told you about harbour|what about harbour|who wrote about harbour|where did harbour come from':
        '“The Queen *thanked* me for it,” says Emeric. “In a treaty. I’ve been meaning to ask somebody what I said.”',
      'how long have you been looking at my cuff|you looked at my cuff':
        '“It’s a very good *blue*,” says Emeric. He stops. “Black,” says Emeric. “I should think. By the look of it.”',
      'what do you do when it’s dark|what do you do when nobody’s there|what do you do at night':
        '“I do the *stars*,” says Emeric. “One only has to look up. It’s surprising how few people will.”',
      'why does king of night need lamp|why do you need lamp|why lamp': '“It’s for the *duck*,” says Emeric.',
      'has nobody told you about blue|did anybody tell you about blue before|nobody ever told you about blue':
        '“I was told that it was *like green*,” says Emeric. “And I was told that green was like blue.”',
      'is it easier|is that easier|easier now':
        '“It’s a good deal easier,” says Emeric, “and I’ve forgotten the *word*.”',
      'which letter is softest|which is softest|which letter have you read most':
        'He doesn’t answer. He only moves his hand, and there’s one that has gone through at the fold, and been mended, with *lint*.',
      'what do you have up there instead|what do you have at night instead|what do you have at night':
        '“There’s one that’s a bit *green*,” says Emeric. “I’ve always thought that it had got in by mistake. It seems to like it.”',
    },
    ambush: {
      'why is there rose on your helmet|why rose|why is there rose|what is rose for':
        '“It’s for *range*,” says Marshal Bodkin. “One sees which way the wind is.” There’s no wind under a bed. He has brought a second one, in case.',
      'who are you going to attack|who will you attack|who do you want to attack':
        '“Only the *Marshal*,” says Marshal Bodkin. “On her left hand. With my right.” He goes over it. “One, two, three,” says Marshal Bodkin. “*One*, two, three.”',
      'what will you do when you meet him|what will you say to him|what will you say when you see him':
        '“I shall be *silent*,” says Perpetua. She tries it. It goes on for very nearly four seconds, and a vase falls over.',
      'do you love king|do you love him|do you love emeric':
        '“I love somebody who noticed that I *stop*,” says Perpetua, “at the top of the stairs. He’s never seen me on the stairs.” She looks at you. You were on the stairs.',
      'who is her|who’s her|who is she|who is it you mean|get at who':
        '“The enemy Marshal,” says Marshal Bodkin. “Purely as a *target*.” The rose in his helmet has been watered.',
      'whom does perpetua mean|who does perpetua mean|who do you mean perpetua|who does queen mean|whom do you mean':
        '“I mean whoever makes this *bed*,” says Perpetua. Then she looks out of the window, and says loudly that it’s a very well-made bed.',
      'will there be war|will there be war at noon|is there going to be war|is there going to be fight':
        '“There’ll be an *engagement*,” says Marshal Bodkin. He hears himself say it. He goes red from the collar up, like a thermometer.',
      'what if we do nothing|what happens if we do nothing|what happens if i do nothing|what if nobody does anything':
        '“Then it gets dark at noon all the same,” says Perpetua, “and two people lie under my bed being *polite*. I don’t call that a war. I call it Tuesday.”',
      'where is emeric|where is emeric now|where is king|where did king go':
        '“Out,” says Perpetua, “like a lamp. He’ll come on at noon, just there, with his hand on the *door*.” She goes and stands next to the place. She moves a chair out of his way.',
      'what were you saying|what was she saying|what were you saying when sun went down|what was sentence':
        '“*I shall ask him to be so good as to say it out LOUD*,” says Perpetua, all in one breath. “There. It’s been in my mouth all *night*.”',
      'what do you want from king|what do you want from him|what do you want him to say':
        '“To say one of them to my *face*,” says Perpetua. “With the commas.” She looks at you for rather longer than one looks at a person about a king.',
      'who waxed moustache|who waxed your moustache|why wax moustache|why did you wax moustache':
        '“The *armourer*,” says Marshal Bodkin. “I told him that it was for the wind resistance.” Nobody under a bed has ever had such a moustache.',
      'what is under bed|why under bed|what are you doing under there':
        '“*Reconnaissance*,” says Marshal Bodkin. There is a second cushion.',
      'how did you sleep|did you sleep well|good morning':
        '“I haven’t slept, I’ve been *interrupted*,” says Perpetua. “Good morning! It isn’t. Where’s my toast?”',
      'do you know who writes letters|do you know who wrote them|who writes king’s letters':
        '“I’m very fond of a comma,” says Perpetua. She looks at you until you drop a *pillow*.',
      'are you nervous|are you nervous about noon|are you nervous about king|are you excited':
        '“I’ve changed my boots three times,” says Perpetua. “They’re the same *boots*.”',
      'how many soldiers|where are soldiers|where are your men':
        '“Two hundred,” says Marshal Bodkin. “In the kitchen. They’ve taken the *soup*.”',
      'what was he saying|what was king saying|what was he saying when he went|how did he finish':
        'It was an *and*. He’ll be back with the rest of it at sunset. Perpetua has put an ear to his pillow, in case there should be any left.',
      'what did he say about me|what did king say about me|did he ask about me|did he say anything about me|what does king say':
        'You say that he asked how tall she was. Perpetua looks at the floor, and at the ceiling. “I can do *either*,” says Perpetua.',
      'what happened twenty-seven years ago|what happened 27 years ago|what happened in last eclipse|what happened last time':
        '“There was a *skirmish*,” says Marshal Bodkin. “I’ve still got the card. She had put me down for all of them.”',
      'did it hurt sinking|did it hurt sinking into mattress|does it hurt|did that hurt':
        '“It’s only the *boots*,” says Perpetua. “The floor’s never where I left it.”',
      'who do you mean|who do you mean your majesty|whom do you mean|tell me who you mean|who do you really mean':
        '“*I?*” says Perpetua. She looks at your cuff, and your apron, and your cuff. “I was speaking *generally*,” says the Queen of the Day, and falls off the bed.',
      'do you sleep down there|do you sleep under bed|did you sleep under bed|have you been there all night':
        '“One *rehearses*,” says Marshal Bodkin.',
      'how do you know she’s friendly|how do you know shes friendly|how do you know they’re friendly|is she friendly':
        '“She *bit* me,” says Marshal Bodkin. He turns down his collar, and looks as other people do over a medal.',
      'why is night enemy|why is night your enemy|why are you enemies|why would they fight|why do they fight|why do you fight':
        '“It’s the *hours*,” says Marshal Bodkin. “One never gets to meet anybody.”',
      'loud what|what loud|what were you saying|what was she saying yesterday|what were you going to say':
        '“That I’d like it said *out loud*,” says Perpetua. “I’d done the *out*. You had it yesterday.”',
      'who gave you rose|where did you get rose|where does rose come from':
        '“It was thrown at me,” says Marshal Bodkin, “in *anger*. I’ve had cuttings off it ever since.”',
      'how many marshals fit|how many marshals fit under bed|how many marshals fit under one bed|how many people fit under bed':
        '“*Two*,” says Marshal Bodkin. He has the figures on him.',
      'is it only every twenty-seven years|is it really every 27 years|is it really just every 27 years|how often is eclipse':
        '“And a *month*,” says Marshal Bodkin. “It’s the month that gets one down.”',
      'does she wax hers|does other marshal wax hers|does she have moustache|does marshal hedwig have moustache':
        '“She’d only a small one,” says Marshal Bodkin, “in burnt cork. It was a very good *ball*. Battle.”',
      'have you seen her once|you’ve seen her once|did you see her once':
        '“Across a *cannon*,” says Marshal Bodkin. “She had her hair up.”',
      'do you love her or want to hit her|do you love her marshal|love her or hit her':
        '“I’ve a *flanking* movement,” says Marshal Bodkin. It’s in his breast pocket. It’s a rose.',
      'what did he say when he went': '“He’d got as far as *not too*,” says Perpetua.',
      'will you be lying side by side|was that plan|side by side under bed':
        '“It’s a *narrow* front,” says Marshal Bodkin. He has measured it. He has measured it twice, and both times he was smiling.',
      'how does enemy know|who has been writing to them|how does enemy know plan':
        '“There was a *leak*,” says Marshal Bodkin. He’s quite crimson. “I may have put up a notice.”',
      'would you like to see stars|would you like to see it|want to see green one':
        '“Is it still *there*,” says Perpetua, “when I’m not?” She has gone over to the window. There’s only sky. She looks at it as people look at a shut shop.',
      'will anybody get hurt|will anyone get hurt at noon|will anyone be hurt':
        '“There may be some *treading* on feet,” says Marshal Bodkin.',
      'do your sentences make sense together|have you written them down|have you ever written them down':
        '“We once declared war on a *cheese*,” says Perpetua. “It was his half.”',
      'what do you love about him|what do you like about him|what do you love most about him':
        '“His *commas*,” says Perpetua. “He stops, and lets one get one’s breath. Nobody has ever thought that I might want it.”',
    },
    pan: {
      'does he love me|does he love me too|does emeric love me|does king love me':
        'You pick one up, in pencil. *I do not know your name*, it says. *I say it anyway. It is the noise that a door makes when it is left open.* Perpetua is reading it, too. “*Well*,” she says. “He can have that one.”',
      'who do they love|who does he love|who do you both love':
        '“It’s *you*, you goose,” says Perpetua. “It says so a hundred and ninety times. What did you think we kept the pencils for?”',
      'what have i done|what did i do':
        '“You said *please*,” says Perpetua, “to two people who had been shouting at a pillow for seven years.”',
      'how could you tell it wasn’t him|how did you know it wasn’t him|how did you know':
        '“I shouted that I’d a cold,” says Perpetua, “and there was a *lemon* by the bed. He goes out at dawn. Lemons don’t walk.”',
      'what do you want me to do|what do you want from me|what now':
        '“Don’t write,” says Perpetua. “It’s noon in ten minutes. He’ll be there, and I’ll be there. *Say* one.”',
      'why me': '“Because you answered,” says Perpetua.',
      'who are you in love with|who do you love|who is it you love|which one do you love':
        '“Whoever put a comma after *well*,” says Perpetua. “I’ve been in love with that comma since *March*. I’ve only now got to look at its face.”',
      'do you love me|are you in love with me|do you like me':
        '“Hundred and ninety *times*,” says Perpetua. She waves at the quilt. “Some of them are underlined. What does one have to do, with you? *Shout?*”',
      'are they for me|are all of them for me|is it all for me|are these all for me|who are notes for':
        'You turn them up, one after the other. *To whoever makes the bed. To whoever makes the bed.* “There’s only the one of you,” says Perpetua. “I *asked*.”',
      'what is at bottom of pan|what’s at bottom|what else is in pan|what is in pan':
        'Under the last of the notes there’s a clothes peg, with a ribbon on it. “That’s from him,” says Perpetua. “I put in the *ribbon*.”',
      'why did i never open them|why didn’t i open them|why did i not open them':
        'You thought that they were love letters. They were. You’d only got the *address* wrong.',
      'what did king write|what did emeric write|what do his say|what does his say':
        '*There was a hot bottle on the Queen’s side*, says one of his, in pencil. *I have never been so glad of somebody else’s feet. Who are you, who thinks of feet.* He has left out the question mark. He always does.',
      'why hide them|why did i hide them|why did you hide them|why pan|why in pan':
        'It’s the one place in the castle that nobody looks into but you. You thought that that made it *safe*. “We thought that it made it a letterbox,” says Perpetua.',
      'what shall we do|what should we do|what do we do when he comes|what do i say to emeric|what now when king comes':
        '“I’d thought of screaming,” says Perpetua. “For joy. But he’s shy. So I’ll stand on the bed, where he can see me, and *you* stand where you always do. In the middle.”',
      'how long have you known|when did you know|when did you find out':
        '“Since the fourth of March,” says Perpetua. “You put in a *semicolon*. I had to lie down.”',
      'are you angry|are you cross|do you forgive me|will you punish me':
        '“I’m *furious*,” says Perpetua. “One hundred and ninety notes! I ran out of *ink*.”',
      'does king know|does he know|does emeric know':
        '“He wrote it on the inside of a pillowcase,” says Perpetua. “You *ironed* it.”',
      'why didn’t you say|why not tell me|why didn’t you tell me|why didn’t you say it to my face|why didnt you just say it to my face|why didn’t you say it out loud|why not just say it':
        '“I did,” says Perpetua. “In writing. You put it in a *pan*.”',
      'what do we do now|what now|what happens now': '“Now it’s ten to,” says Perpetua, “and my hair’s full of *wax*.”',
      'what did king write last|what did he write last|what does last one say|what is in last note':
        '*It is tomorrow*, it says. *I have cut my hair. Please be there.* There isn’t a comma in it. You can see exactly where he’d have *liked* one.',
      'do you know about his notes|do you both know|do you both know about each other’s notes|did you know about his notes':
        '“I knew that the pan got *fuller*,” says Perpetua, “on my nights off.”',
      'what does first one say|what’s first one say from march|what was first note|what did first note say':
        '*THANK YOU FOR THE BOTTLE*, it says. After that there’s a hole. It’s where she has put in a full stop, and *meant* it.',
      'who do you want to meet|who do you want to meet now|who do you want to meet at noon|who will you meet at noon':
        '“I’d thought of going in by the door,” says Perpetua, “and seeing who’s *there*.” She doesn’t take away her shoulder.',
      'is it allowed|is this allowed|is it allowed me and queen|am i allowed|can servant love queen':
        '“There’s a *law*,” says Perpetua. “It would have to be brought to me to sign.” She has sat on the pen.',
      'which ones did you write when you were angry|which ones did you write|which ones were you angry|which ones are angry ones':
        '“The ones with the *holes* in,” says Perpetua.',
      'do i have to pick one|do i have to pick|do i have to choose|must i choose|do i have to choose one':
        '“Nobody’s ever *asked* me that,” says Perpetua. “There were only the two sides to it.” She looks up at the bed. She looks, for some time, at the middle.',
      'was anything true|was anything true in letters|was there anything true in letters i sent|were letters true|did i mean letters':
        'You look back through them. The jam was true. So was the weather; so was the spoon. You had only ever changed the *names*.',
      'why did you never just ask me|why didn’t you ask me|why never ask me':
        '“I ask *everybody* things,” says Perpetua. “They say, *Yes, ma’am*. I couldn’t have borne it, from you.”',
      'who wrote more|who wrote more you or him': '“*I* did,” says Perpetua. “He wrote smaller.”',
      'what’s last one say|what is last note':
        '*It’s nearly noon*, it says. *I’d thought of being brave. Could you be standing where I’d see you?* There’s no name. There’s a very small *duck*.',
      'did that annoy you|did it annoy you that i corrected you|were you annoyed':
        '“I put them in on *purpose*,” says Perpetua. “The mistakes. By May I could spell it perfectly well.”',
      'is that where i go|is that gap for me|is gap for me':
        'Perpetua looks at the gap. She moves her own row over, a very little, so that you shan’t be *pinched*.',
      'can you write it again slower|write it again slower':
        'She writes it again. She puts her tongue out for it. It’s got one comma, and she has gone over that twice.',
      'when did you count them|you counted commas|did you count commas': '“In the *bath*,” says Perpetua.',
      'may i call you perpetua|can i call you perpetua': '“*Quietly*,” says Perpetua.',
      'what happens in fifteen minutes|what happens at noon':
        '“I’d a *speech*,” says Perpetua. “It was to somebody else. I’ll have to do it again with the right face.”',
      'does he know that you know|do you two write to each other about me|do you write to each other about me':
        '“We’ve exchanged *views*,” says Perpetua. It’s on the back of a laundry list. *Is it the ironing one?* it says. And under that, in pencil: *Please let it be.*',
    },
    dusk: {
      'why are you both holding out hands|why are you holding out your hand|why both hands':
        '“One’s for holding on to,” says Emeric. “Whatever’s held when it gets light, *stays*,” says Perpetua. “We’d each thought of it by ourselves.”',
      'what should i do|what do i do|who should i choose|who do you want me to choose':
        '“I wouldn’t *dream*—” says Emeric. “*ME*,” says Perpetua. Then they look at each other, and both go red. “There are two hands,” says Emeric slowly. “You’ve got two, as well.”',
      'is there time for dance|is there time to dance|can we dance':
        '“There’s *one* minute,” says Perpetua. “It’s a very short waltz.” From under the bed somebody’s already counting.',
      'who do you love emeric|who do you love|who are you in love with|do you love me or him|do you love me or her|do you love me':
        '“It’s the *handwriting*,” says Emeric. “It’s always been the handwriting,” says Perpetua. They’ve both said it to your cuff.',
      'what if i take nobody’s hand|what happens if i take nobody’s hand|what if i take no hand|what happens if i do nothing|what if i choose neither':
        '“Then it’s light,” says Perpetua, “and he’s gone, and you’re holding a *sheet*.” “For twenty-seven years,” says Emeric. Neither of them has put a hand down.',
      'whose voice|whose voice under bed|who is under bed|who’s under bed':
        '“*Marshal Hedwig*,” says the bed. “Of the Night.” “And *friend*,” says the bed, in a much deeper voice.',
      'where is duck|where did he put duck|where did you put duck|what about duck':
        'It’s on the pillow, in the middle, where there has never been a head. He has put it facing *you*.',
      'what is happening in hall|what’s happening in hall|what’s going on in hall|what is going on downstairs':
        'Eight thousand people are dancing, in four thousand people’s room. You can hear them beg each other’s pardon in three-four *time*.',
      'how much time|how long left|how much time left': '“One minute,” says Emeric. “It’s a *good* one.”',
      'do you like each other|do you love each other|do you like her|do you like him':
        '“Enormously,” says Perpetua. “It’s like meeting one’s own *elbow*.” Emeric nods. They are both still looking at you.',
      'can i hold both|can i take both|what if i hold both|can we all stay|can three of us stay':
        '“It’s never been tried,” says Emeric. “There were only ever two people who wanted the *clock*.”',
      'what if i choose wrong|what if i don’t choose|what happens if i let go':
        '“Then somebody will have made a very nice *bed*,” says Perpetua.',
      'are you sure|do you mean it|do you want me|do you love me':
        '“It’s in writing,” says Emeric. “A hundred and ninety *times*,” says Perpetua.',
      'how did you lose clock|how did they lose clock|what happened to clock|how did you lose the clock':
        '“My grandfather was only *winding* it,” says Emeric, “and the light came back.” “He’d no business,” says Perpetua, “to be winding OURS.”',
      'who is osbert|who’s osbert|whos osbert': '“*I* am,” says the bed, with dignity.',
      'what happens to one i don’t hold|what happens to one i dont hold|what happens to other one|what happens to one i leave':
        '“One goes *out*,” says Emeric. “It doesn’t hurt,” says Perpetua. Each of them has said it to the other.',
      'does it hurt|will it hurt|does it hurt when light comes back':
        '“Only the first ten thousand *times*,” says Perpetua.',
      'why me|why choose me|why did you choose me|why do you want me|why would you want me':
        '“You *asked*,” says Emeric. “You WAITED,” says Perpetua. “You folded back the corner,” they both say.',
      'would i see sun again|would i ever see sun again|will i ever see sun again|does sun still come up|will sun still come up':
        '“If you come with me,” says Emeric, “you’d have to do it from *memory*.” “I’d WRITE,” says Perpetua.',
      'who is waltzing|who’s waltzing|who is dancing|who is dancing down there':
        '“That’s the *cook*,” says Perpetua. “And the cook,” says Emeric.',
      'who decided this|who decided day and night|who made this rule|who divided day and night':
        '“There were two lawyers,” says Emeric. “One of them slept through his *half*,” says Perpetua.',
      'what happens to me|what happens to me if i’m not holding anyone|what happens to me if im not holding anyone|do i go out':
        'Nothing does. You have never gone out in your life. It’s everybody *else* that does.',
      'is there room in glass for three|is there enough toothbrush glass for three|room for three toothbrushes|is glass big enough for three':
        '“One could have a bigger *glass*,” says Perpetua. In three hundred years nobody had thought of that.',
      'what would you want if i wasn’t here|what would you want if i wasnt here|what would you want|what would you do without me|what you’d want':
        '“*Post*,” they both say.',
      'who will make bed|who’s going to make bed|who makes bed then|who will make bed if i’m in it':
        '“*I* shall,” says Perpetua. “I’ve seen it done,” says Emeric. They both look at it with a good deal of fear.',
      'stays where|in day or in night|does it stay in day or night':
        '“Where it’s *wanted*,” says Emeric. “It isn’t very good geography.”',
      'what happened to last person who held both|did anyone ever hold both|has anyone held both':
        '“Nobody’s ever *had* both,” says Perpetua. “We weren’t in.”',
      'did you let go|did you two let go|twenty seven years ago did you let go':
        '“She’d a *hat* to see to,” says one voice. “He said *ladies first*,” says the other. There’s a pause, under there. It sounds like two people taking off their gloves.',
      'is bed held as well|is bed held too|does bed stay':
        '“It’s the one thing,” says Emeric, “that we’ve *always* both had hold of.”',
      'who leads|who leads dance':
        '“I *do!*” says Perpetua. “After you,” says Emeric. They’re both looking at your feet.',
      'which side do i belong to|where do i belong|what happens to me':
        '“Whichever’s got hold of you,” says Perpetua, “when it comes back *on*.”',
      'who will change sheets|who will make bed': '“We could each do a *side*,” says Emeric.',
      'how long do we have|how much time do we have':
        'The ring of light has begun to get thick at one edge. It’s about as long as it takes to make a *bed*.',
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
      'do you love me or him|do you love me more|do you love me':
        '“I love whoever told me about the *stars*,” says Perpetua. “Don’t look round. There’s nobody behind you. I’ve *checked*.”',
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
