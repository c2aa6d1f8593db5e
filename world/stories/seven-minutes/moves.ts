/*
 * Holds the fixed replies for things a player may type during one story, as plain data with no
 * functions and no state. Each entry pairs a key, a list of phrasings joined by "|", with the one
 * passage of prose they share. The entries sit at two levels: "tale" is a single table for the
 * story as a whole, while "scenes" has a separate table for each of opening, rehearsal, ambush,
 * pan and dusk. Matching a player's words to a phrasing, and choosing between the levels, is left
 * to whatever reads the object. The import is type-only, so it is erased at compile time and adds
 * no runtime dependency.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * "dance|waltz|dance with them" is one property name holding three phrasings, so a whole key must
 * be unique within its table, though a phrasing may recur elsewhere: "dance" has replies in tale,
 * ambush and dusk. Phrasings are lower case, mostly without articles, and use the curly ’, which a
 * straight apostrophe does not equal. Replies are only strings, so they cannot move the story on;
 * snatched letters are put back within the same reply. Numbers must agree between entries: the
 * pan's hundred and ninety notes are ninety-five in ink plus ninety-five in pencil, and forty
 * buttons split into thirty-one and nine.
 */
export const sevenMinutesReactions: StoryReactionsToPlayer = {
  tale: {
    'hug emeric|hug king|hug him|arm round emeric|arms round him|hold emeric|cuddle emeric|comfort emeric|hug poor man|hug poor king':
      'You put your arms round Emeric. He counts, under his breath. At four he begins to hope. At seven he puts his chin on your shoulder, as lightly as if it were somebody else’s *chin*.',
    'hug perpetua|hug queen|hug her|arms round perpetua|arm round her|hold perpetua|cuddle queen|comfort perpetua':
      'You put your arms round Perpetua. She is still talking. It goes on for a bit, into your apron, and then it *doesn’t*.',
    'kiss emeric|kiss him|kiss king|kiss his cheek|kiss emeric cheek|peck on cheek':
      'You kiss him on the cheek. “That’s how they all *end*,” says Emeric. He had only ever had it in ink.',
    'kiss perpetua|kiss queen|kiss her|kiss her cheek|kiss perpetua hand':
      'You kiss the Queen of the Day. “WHO—” says Perpetua; and then, in quite another size: “Oh. *You*.”',
    'pat duck|hello duck|name duck|talk to duck|stroke duck|cute duck|i like duck|nice duck|love duck|give duck name|duck name|name for duck|call duck':
      '“His name is *Treasury*,” says Emeric. “It was the only way that I could take him to meetings.”',
    'fix his collar|collar straight|fix his hair|comb his hair|tidy emeric|straighten his crown|brush his coat|fix emeric tie|straighten his collar|straighten collar|his collar|smooth his hair':
      'You put Emeric’s collar straight for him. He stands as still as a horse that is being told *something*.',
    'you look nice|you look handsome|handsome|you look great|you look lovely|looking good|you look good|good looking|you look fine':
      '“In the *dark*, perhaps,” says Emeric.',
    'you’re beautiful|you look beautiful|beautiful queen|you look gorgeous|pretty queen|you look stunning|nice dress|love your boots|look gorgeous|you look gorgeous your majesty|gorgeous':
      '“From WHICH chair?” says Perpetua. She gets up on another, so that you can be *sure*.',
    'tea for emeric|make him tea|bring him cocoa|hot milk|give emeric toast|offer him food|make him toast|get him drink|hot chocolate|make emeric cocoa|cocoa|make cocoa|hot cocoa':
      'You bring him something hot. “And where’s *yours*?” says Emeric. Nobody has ever asked that, in either half of the day.',
    'my dad died|my mum died|my gran died|i lost someone|my friend died|passed away|lost my dad|my grandad died|i miss my mum':
      '“What were they like in the *mornings?*” says Emeric. “One never hears about people’s mornings.”',
    'dad died|mum died|gran died|lost my mum|friend died|miss my dad|my dog died|grandma died|lost somebody':
      '“Say the *name*,” says Perpetua. You say it. “LOUDER,” says Perpetua; and for a while the two of you have it all over the courtyard.',
    'i’m lonely|feel alone|no friends|live alone|always alone|i’m single|nobody loves me|no one loves me|all on my own|on my own|i’m on my own':
      '“Which *half*?” says Emeric. “I’m generally lonely from about ten.”',
    'i’m nobody|just servant|only servant|not good enough|only maid|just maid|i’m not special|only make beds|i’m only chambermaid|never been important|never been anybody important|not important':
      '“Somebody has to be in the *middle*,” says Emeric. “Or else it’s only two edges.”',
    'only make bed|just cleaner|only servant here|i’m nobody special|just chambermaid|not important|i’m not anyone':
      '“ONLY!” says Perpetua. She says it to the ceiling, the washstand and the guard, until it’s *sorry*.',
    'stop shouting|not so loud|lower your voice|quieter please|my ears|indoor voice|too loud|keep your voice down':
      '“This IS—” says Perpetua. She tries it one size smaller. “This is,” she says, and looks round, to see who *said* it.',
    'got kids|my daughter|my son|my baby|kids at home|i’m mum|i’m dad|got little boy':
      '“Do they mind the *dark?*” says Emeric, rather quickly. “Only, I know of a lamp.”',
    'have kids|two kids|have daughter|have son|three kids|my children|got little girl':
      '“And do they ANSWER?” says Perpetua, with the deepest *envy*.',
    'jump on bed|bounce on bed|bounce|jump up and down|trampoline':
      'You jump on it. It is what you have told two courts not to do, for nine years. It’s *everything* that they said.',
    'lie on bed|lie in middle|get in bed|lie down|get into bed|lie between|roll on bed':
      'You lie down in the middle, on the ridge. It fits you like a *drawer*.',
    'pillow fight|throw pillow|hit with pillow|pillow at him|pillow at her|throw cushion':
      'You throw a pillow. It goes from the one side to the other, over the ridge. For three hundred years nothing has gone across there without a *seal* on it.',
    'selfie|take photo|take picture|phone|film this|take video|call my mum|text my mum|polaroid|selfie with king|take selfie|selfie with queen':
      'You have nothing to do it with but a pillowcase. You hold it up by two corners, and look *hard*. It is how you have always done it.',
    'sing|sing song|hum|hum tune|whistle|start singing|sing while i work|sing while working|whistle tune|hum song':
      'You hum it, as you do over the ironing. Down in the hall they have stopped dancing, to hear how it *ends*.',
    'dance with emeric|dance|waltz|dance with him|dance with king|ask him to dance|teach him to dance':
      'You dance, as far as the washstand. “You go backwards as though you could *see*,” says Emeric.',
    'dance with perpetua|dance with queen|dance with her|ask her to dance|waltz with her|waltz perpetua':
      'You put a hand at Perpetua’s back. She leads, for four bars. Then you do. “*OH*,” says Perpetua. In the stables they all wake up.',
    'hide|hide behind curtain|hide in wardrobe|behind curtain|hide from them':
      'You get behind the curtain, exactly at the seam. You are blue down the one side, and black down the *other*.',
    'burn letters|tear up letters|destroy letters|eat letter|burn letter|rip letters|throw letters in fire':
      'You get as far as the candle. The flame leans away. It has *read* them.',
    'write letter|write note|write new letter|leave note under pillow|write to queen|write to king|note under pillow|get pen and paper|write poem|poem':
      'You take the pencil from behind your ear. *Dear*, you write. You have never got further than that without deciding who you *were*.',
    'handkerchief|tissue|blow nose|wipe tears|dry his tears|dry her tears|offer tissue|give handkerchief|hanky|offer hanky|give hanky':
      'You find a clean one, in your apron. There is an H on the corner, and an A, and an N. Nobody has ever been sure about the *rest*.',
    'tell joke|joke|knock knock|make him laugh|make her laugh|funny story':
      'You tell the one about the bishop and the bolster. One side of the castle laughs. For the *other* you will have to wait until the sun moves.',
    'fold sheets|do laundry|iron|fold towels|do ironing|fold sheet|clean room|tidy room|dust':
      'You fold a sheet. It’s a job for two. You have always done it with the *bedpost*.',
    'quit my job|resign|pay rise|not paid enough|day off|hate this job|want raise|quit job':
      'You have asked before. The Day said that it was a matter for the Night. The Night said that it was a matter for the *Day*.',
    'hide in drawer|get in drawer|linen drawer|climb in drawer|hide in linen drawer|sleep in drawer':
      'You get one leg into the linen drawer, the deep one. It has been twenty-seven years. You have *grown*.',
  },
  scenes: {
    opening: {
      'you know i wrote them|you know it was me|you know who wrote them|you know i wrote letters|you already know':
        '“I know that it’s late,” says Emeric, rather fast, “and that there’s ink on your cuff, and that people may have ink on their cuffs for any number of *reasons*.” He winds up the duck.',
      'look under pillow|lift pillow|check under pillow|what’s under pillow':
        'There’s a note, with her seal on it. There has been one every morning since *March*. You don’t open it. You put it in your apron, and look at the warming pan, and away.',
      'read one of his letters|read his letter|read letter on top|read top letter|read one of letters':
        'He gives you the top one. *I am told that you are afraid of nothing*, it says. *I have looked for it all day, on your behalf, and could not find it.* It’s a good letter. You’d had a cold.',
      'tell him she’s lovely|she’s lovely|she’s loud|she is lovely and loud|she’s beautiful|tell him she’s loud|she’s kind':
        '“*Loud*,” says Emeric. He sits down on the bed. It’s quite a new expression, and you see that it’s hope. “Then I’d always know where she *was*,” he says.',
      'calm down|deep breath|breathe|don’t worry|don’t panic|stay calm|sit down emeric|relax majesty|calm down emeric|calm yourself sire|calm yourself|everything will be fine|it will all be fine':
        '“I’ve been breathing all *night*,” says Emeric. It is two minutes past sunset.',
      'say hello|just say hello|say hi|start with hello|tell her hello|just say hi|hello is good':
        '“*Hello*,” says Emeric. He writes it down. He puts a small cross beside it, to show where he’s to *breathe*.',
      'be yourself|just be yourself|be honest|act natural|be natural|just be you|be yourself mate|yourself':
        '“*He* isn’t dressed for it,” says Emeric.',
      'she’s tall|very tall|she’s six foot|quite tall|queen is tall|taller than you':
        '“Tall,” says Emeric. He gets up a little, inside his boots. “Tall like a *door?* Or like somebody who stands on things?”',
      'same size|same height|not tall|she’s short|same boots|your size|she isn’t tall|about your height|your height|same height as you|shorter than you’d think|she’s shorter':
        '“The *same?*” says Emeric. He looks down at his boots, as though he had caught them at it.',
      'she’s beautiful|she’s lovely|you’ll like her|she’s amazing|she’s wonderful|she’s pretty|queen is nice|queen is kind':
        '“And would she *mind?*” says Emeric. He does not say what. He has a look at the dark behind the wardrobe.',
      'she’s loud|very loud|bit loud|shouts a lot|she never shuts up|she talks a lot|shouting all day|bit shouty|shouty|honestly she’s bit shouty|never stops shouting|she never stops shouting':
        '“We had wondered,” says Emeric, “about the *ceiling*.”',
      'get off bed|i just made bed|boots off bed|take your boots off|boots off|get down|off my clean sheets|mind quilt|don’t stand on quilt|stand on quilt|not on quilt|off quilt':
        'He gets down at once, and smooths out both of the dents. Then he looks at where one of them was, and very carefully puts *hers* back.',
      'i wrote letters|i wrote them|it was me|tell him truth|tell him i wrote|i wrote those|i wrote your letters|letters are mine|truth about letters|tell him truth about letters|i have to tell you about letters':
        'You get as far as the *I*. “Would you wind the *duck?*” says Emeric, very fast. He has never in his life let anybody else do it.',
      'curtsey|kneel|bow to king|curtsy|curtsey awkwardly|bow awkwardly|curtsey badly|deep bow':
        'You drop him a curtsey. He drops you one *back*. It’s the nerves.',
      'she loves you|she’s in love with you|she loves your letters|queen loves you|she already loves you|she adores you|going to love you|she’s going to love you|she’ll love you':
        '“She loves my *letters*,” says Emeric. He looks at them as one looks at a handsome brother.',
      'don’t go|don’t meet her|stay in bed|call in sick|skip eclipse|cancel it|pretend you’re ill|hide from her|don’t turn up|she’s going to hate you|she’ll hate you|hate you':
        '“I did think of being *ill*,” says Emeric. “But it’ll be noon. I wouldn’t know what I looked like.”',
      'flowers|bring flowers|give her flowers|buy her flowers|chocolates|bring her jam|roses|buy her something nice|buy something|bring present|buy her some roses|some roses|buy roses':
        '“There’s a bush that’s out at night,” says Emeric. “It’s white. I’m told that they come in *others*.”',
      'laugh|giggle|i laugh|try not to laugh|snort|burst out laughing|smirk':
        '“*Good!*” says Emeric. “I mean, was it? I could do it again at noon.”',
      'perpetua come back|call after queen|shout perpetua|wait queen|come back queen|finish your sentence|bring her back|where’s she gone perpetua':
        'You call after her. There is only the end of her sentence, going about in the rafters, looking for its *verb*.',
      'good evening|evening|hello emeric|hello|hi|evening sire|hello king|good evening your majesty':
        '“*Is* it?” says Emeric. He looks at the window, and is relieved to find it black.',
      'smooth dents|smooth out dents|smooth quilt|plump quilt|smooth bed':
        'You smooth them out. They come up again. They’ve been there for ten years, and they have their *pride*.',
      'talk about weather|tell her about weather|mention weather|discuss weather|say something about weather':
        '“I’ve *read* about it,” says Emeric. “There was some on a Thursday.”',
      'see letters|look at letters|let me see letters|show me letters|read letters':
        'He holds one out to you, by the edges, as one holds a moth. You read as far as the blot. You remember the blot. You’d had a mouthful of *pegs*.',
      'hide my inky fingers|hide inky fingers|hide my fingers|hide my hands|put my hands behind my back|inky fingers':
        'You put your hands behind you. Emeric puts his behind him as well. It seems to be what one *does*.',
      'ask what she had for breakfast|ask about breakfast|ask her about breakfast|talk about breakfast|ask about toast':
        '“*Toast*,” says Emeric at once. He goes red. “One sees the crumbs,” he says. “They point to the window.”',
      'steal letters|take letters|grab letters|take his letters|steal letters off him|snatch letters':
        'You have them out of his hand before he has noticed. His fingers go on holding them. You can see exactly how *thick* they are; and you put them back.',
      'swap bundles|swap bundles of letters|swap two bundles|mix up letters|swap letters':
        'There’s only the one bundle. Hers went where she did. At sunrise it’ll be back, and in the middle of being *waved*.',
      'nine foot|she’s nine foot|tell him she’s nine foot|she’s giant|she’s huge|ten feet tall|she’s enormous':
        '“*Nine*,” says Emeric. He looks at the bed. One can see him putting her into it, in his mind, from corner to corner.',
      'measure dents|measure dents in quilt|compare dents|put my hand in dents|look at dents':
        'They’re a span and two fingers, both of them, and a shade deeper on the left. You have known that for years. It’s in the one from *October*.',
      'make bed with him on it|make bed with him still on it|make bed around him|make bed with him in it|tuck him into bed':
        'You make it with him in it. He comes out at the top, perfectly smooth, with a *corner*.',
      'nail her boots to floor|nail boots down|tie her to bed|tie her boots|stop her from going':
        'You did try that, in your second year, with a ribbon. At sunset there was a *ribbon*.',
      'she snores|queen snores|she hogs blankets|she kicks in her sleep|she steals covers':
        '“What *sort* of a snore?” says Emeric. He has got out his pencil. He doesn’t look like somebody who is going to be put off.',
      'she was standing there|she was just standing there|same spot|she stood right there|standing in same spot':
        '“*Here?*” says Emeric. He gets off it at once. Then he puts back the one foot, a little at a time, as one tries a bath.',
      'open curtain|see last of sun|last bit of sun|look at sunset|open curtain to see last of sun|pull back curtain':
        'There’s a red edge left, as thin as a paring. You hold back the curtain for him. He comes as fast as he can, and it’s gone. “It’s all right,” says Emeric. “I saw it on your *face*.”',
      'met her before|have you met her|have they truly never met|never met|truly never met not once|never met once':
        '“I’ve met her *towel*,” says Emeric.',
      'plump pillows|put out water|glass of water|pillows and water':
        'You do both pillows. His goes down again by itself, in the shape of one ear. “It’s only used to being *listened* through,” says Emeric.',
      'sit in dents|sit down in dents|sit down on dents':
        'You sit down in the dents. One’s hers, and one is his. They’re a good deal closer together than either of them *thinks*.',
      'she stands on furniture|she stands on chairs|you bow to furniture':
        '“All of it?” says Emeric. He looks at the wardrobe with new respect.',
      'tie ribbon again|tie ribbon properly|pick up ribbon|tie ribbon':
        'You tie it up for him. It’s the good knot, the one for sheets. Emeric looks at the bow, and at the bow on your apron. He puts the letters behind his *back*.',
      'what are you most afraid of': '“That she’ll be *nice* about it,” says Emeric.',
      'where were you all day|where was he all day|where do you go all day':
        '“There isn’t a *there*,” says Emeric. “There’s only the comma.”',
      'which letter do you like best|which of letters do you like best|favourite letter':
        '“The one about the *jam*,” says Emeric. He hasn’t had to think. “It’s got a thumbprint.”',
      'who worked that out|what happens on eighth|what happens on eighth minute':
        '“On the eighth there’s *luncheon*,” says Emeric. “Hers.”',
      'has she done anything unkind|ever done anything unkind to you':
        '“She once finished the honey,” says Emeric. “She left a *map* of where it had been.”',
      'whose toothbrush is blue one|whose toothbrush|whose is blue toothbrush':
        '“Is it *blue*?” says Emeric. He picks it up, and holds it to the duck.',
      'who asked me to write first|did king or queen ask me first':
        'It was the same week. There were two notes on the one tray, and each said that it was a *secret*. You had only the one pencil.',
      'can i tell you something|can i tell you something though|i have to tell you something':
        '“Could it be in *writing*?” says Emeric. He has gone pink. “I only mean that I’m better with those.”',
    },
    rehearsal: {
      'show me letter|let me see letter|give me letter|may i see letter':
        'He holds it out, and doesn’t let go of his end. You read it together. In the third line there’s a word that you never could spell. He has drawn a small *heart* round it.',
      'read rest of letter|read letter|read rest|read whole letter|finish letter':
        'You read on, over his arm. *I would send you a piece of it, but it only comes in the one size.* You’d forgotten that. You’d been pleased with it all the way through the *towels*.',
      'back of letter|look at back of letter|turn letter over|turn over letter|other side of letter':
        'On the back, in very small writing that isn’t yours, it says *Thank you* and a date. There’s another under it, and another. He has thanked it every night since *May*.',
      'smell letter|sniff letter|smell paper':
        'Starch, and a little soap, and hot iron. You smell your sleeve. You lower your arm again, slowly. Emeric has found something to look at on the *ceiling*.',
      'wind up duck|wind duck|turn key of duck':
        'You give it eleven turns. It lights up yellow, from the feet, and says *wack*, once, very softly. “It only does that for people it *knows*,” says Emeric.',
      'flannel head|ice on head|rub his head|bumped head|cold cloth|rub bump|plaster on head|kiss forehead|kiss his forehead better|forehead|bump on head|something cold on his bump|cold bump|his bump':
        'You put a wet flannel to his forehead. “Thank you,” says Emeric. He says it to the bedpost as *well*.',
      'show him how to bow|teach him bow|practise bow|bow like this|bow lower|bow again|bow back|demonstrate bow|practise bow on bedpost':
        'You show him. He does it beautifully, to the *washstand*. He doesn’t want to use you up.',
      'tell her about duck|tell her you’re scared|tell her truth|say you’re afraid of dark|tell her about dark|tell her how you feel|tell her you’re nervous|be honest with her|sleep with duck|tell her you sleep with duck':
        '“But then she’d *know*,” says Emeric. He thinks about it. Little by little it seems to strike him as the point.',
      'tell her she’s beautiful|compliment her|say she’s pretty|say i love you|tell her you love her|say you love her|call her beautiful|tell her she’s pretty|nice boots|she’s got nice boots|tell her nice boots':
        '“Straight *off?*” says Emeric. “Without so much as a *Dear?*”',
      'tell her joke|make her laugh|joke|crack joke|say something funny|be funny':
        '“I know one,” says Emeric. “It’s about an owl. You have to have *been* there, and you have to have been an owl.”',
      'ask her to dance|dance with her|invite her to dance|waltz with her|take her dancing|offer dance':
        '“I’d want the lights *out*,” says Emeric. “No. I’d want them *on*. It’s very tiring, wanting things.”',
      'don’t say anything|just smile|don’t speak|just look at each other|say nothing to her|just smile at her|smile and say nothing|stay quiet together':
        '“For *seven minutes?*” says Emeric. He tries it, on you. It lasts for eleven seconds, and nobody looks at the clock.',
      'ask her how she slept|ask about her day|ask her about day|ask her something|ask lots of questions|ask her questions about herself|ask how she feels|what her day was like|ask her what her day was like':
        '“And she’d *tell* me,” says Emeric. He has to sit down on the edge of it: a whole day, with somebody in it.',
      'show him something blue|blue ribbon|show him blue|give him blue|find something blue|blue thread|my blue ribbon|blue cloth|draw sky|draw him picture|picture of sky|paint sky|draw picture of sky|blue cornflower|blue flower|bring blue':
        'You hold a blue ribbon up to the duck. By that light it’s brown. “I *see*,” says Emeric. He doesn’t. He looks at your face, and says it again, and does.',
      'read another|read it again|keep reading|read more|next letter|read next one|read me another|go on reading':
        'He knows the next one without taking it out. Half-way through he stops for a comma, and you have both taken the same *breath*.',
      'that’s beautiful|that’s lovely|well written|nice letter|good letter|beautiful letter|so romantic|lovely words|she writes well|great writing|so beautiful i could cry|beautiful i could cry|that’s beautiful emeric|most romantic thing|most romantic thing i’ve ever heard|romantic':
        '“*Isn’t* it?” says Emeric. “I’d like to shake whoever it is by the hand.” He holds his out. “To practise,” he says.',
      'bad letter|cheesy|corny|so cheesy|that’s terrible|rubbish letter|overwritten|soppy|that’s awful|cringe|bit cheesy|that’s bit cheesy|letter is bit soppy|letter soppy|letter cheesy|cringey|that’s cringey|ooh that’s cringey':
        '“I thought that the *Thursday* was good,” says Emeric. He sounds hurt on somebody’s behalf. It isn’t his own.',
      'go to sleep|you should sleep|get some rest|sleep now|get some sleep|go to bed emeric|tuck him in|tuck emeric in|get some sleep big day|big day tomorrow|need sleep big day|put him to bed|put emeric to bed|off to bed|off to bed with you':
        '“I’m only ever *here* at night,” says Emeric. “It’d feel like leaving in the middle.”',
      'write speech|write script|write it down for him|write on his cuff|cue cards|write him lines|make notes|write it on his hand|lines on his arm|write lines|write on his arm|write lines on his arm':
        'You put it on his cuff for him. Emeric watches the pencil. “That one’s a comma,” he says. “It’s where I’m to stop being *frightened*.”',
      'hide my cuff|hide cuff|hide my inky cuff|roll up sleeve|roll up my sleeves|wash my sleeve|cover ink':
        'You roll it up. There’s some on the *arm* as well. Emeric has begun to take an interest in the curtain rail.',
      'count stars|count stars with him|count his stars|count his stars with him till he’s calm|look at stars together':
        'You get as far as eleven hundred. “I think that that one’s a *baker*,” says Emeric. You go back, and take one off.',
      'hold duck|hold duck lamp|can i hold duck|give me duck|take duck|pick up duck':
        'He gives it into your hands. It’s warm, and it ticks. He keeps hold of the *tail*.',
      'read that beautifully|you read beautifully|you read that beautifully|you read well|nice reading voice|you have lovely voice':
        '“It reads itself,” says Emeric. “One has only to keep *up*.”',
      'step on his foot|tread on his foot|stand on his foot|curtsey and step on his foot|stamp on his foot':
        '“I *beg* your pardon,” says Emeric, from underneath.',
      'bedpost forgives you|bedpost is fine|bedpost forgives|bedpost doesn’t mind|say sorry to bedpost':
        '“Did it *say* so?” says Emeric. He is so much relieved that he bows to it again, and gets the same place.',
      'quack|quack quack|quack like duck|make duck noise':
        '“He can’t hear you,” says Emeric. He looks at the duck. “I don’t *think* that he can hear you,” says Emeric, and winds him up.',
      'read favourite line|read me your favourite line|read his favourite line|your favourite line|favourite bit|read favourite bit':
        '“*P.S.*,” reads Emeric. “*There is a draught on your side. I have done something about it, with a sock.*” He has to put it away for a moment.',
      'spill ink on his cuff|ink on his cuff|ink on his cuff so we match|ink on his sleeve|so we match':
        'It only takes the one drop. He looks at his cuff, and at yours. He holds them side by side, up to the duck. “There,” says the King of the Night. “Now it might have been *anybody*.”',
      'beg pardon of furniture|you beg pardon of furniture|nothing i could teach you|you apologise to furniture|you’re polite to furniture':
        '“It was here *first*,” says Emeric.',
      'say it with your mouth closed|mouth closed|just look at her|stop asking and say it|stop asking':
        'He shuts his mouth, and looks at you. The duck ticks. It’s about a *page* and a half.',
      'hang apron over duck|cover duck|apron over duck|dim duck':
        'It’s nearly dark. There’s only a duck-shaped glow, in cotton. “Oh,” says Emeric. His hand has got hold of your apron string. “No, it’s quite all *right*,” he says. “It smells of letters.”',
      'i want biscuit|give me biscuit|queen wants biscuit':
        'Emeric bows, and brings you the biscuit tin. He stops. “She has the ones with *sugar*,” he says. “You leave them out on Tuesdays. I mean that somebody does.”',
      'red nose|got red nose|someone stood in sun all day':
        '“I’ve *wondered* about the nose,” says Emeric. He has it all written down, it seems, under weather.',
      'say rest without looking|finish letter by heart|take letter from him|know letter by heart':
        'You say it to the end. Emeric’s eyes are on the paper. You’ve put in a word that isn’t there; you took it out, that Thursday, since it was too *much*. He takes a pencil, and writes it in.',
    },
    ambush: {
      'look in helmet|look inside helmet|check helmet|take helmet':
        'Inside it, where another soldier would have a prayer, there’s a dance card, twenty-seven years old. Every line of it says *H*. “That’s *intelligence*,” says Marshal Bodkin, and takes it back.',
      'smell rose|sniff rose':
        'It’s a real one, with the dew on. “It’s from the *north* wall,” says Marshal Bodkin. “She planted it. By night. I do the watering.”',
      'good morning|morning|good morning your majesty|morning your majesty|rise and shine|hello queen|hello your majesty|sleep well majesty|slept well|morning ma’am|ma’am':
        '“PROVE it!” says Perpetua.',
      'make her toast|bring toast|breakfast|coffee for queen|tea for queen|bring her coffee|get toast|bring breakfast|fetch toast|fetch breakfast|make breakfast|get breakfast|get queen toast|queen toast|queen breakfast|bring queen toast|toast majesty|toast':
        'You bring the toast. She eats it on the King’s side, from the middle outwards, and leaves him the *crusts*.',
      'pull boots|drag him out|pull marshal out|grab his boots|help marshal up|pull his legs|get out from under bed|help bodkin up|pull him out|haul marshal|haul marshal out|haul him out':
        'You take hold of both boots, and pull. You get the *boots*. “I’ll be needing those,” says the bed.',
      'nice moustache|compliment moustache|touch moustache|curl moustache|pull moustache|love moustache|great moustache|like your moustache|fabulous moustache|moustache sir|magnificent moustache|moustache|twirl moustache|twirl his moustache|wax moustache':
        '“You don’t find it *hostile?*” says Marshal Bodkin.',
      'rose straight|smell rose|take rose|straighten rose|nice rose|rose in water|water rose|like your rose|fix rose|pretty rose|steal rose|steal his rose|pick rose':
        'You put the rose straight, in his helmet. Marshal Bodkin gazes at the ceiling, like a horse that is having its feet *done*.',
      'get under bed|crawl under bed|lie under bed|join him under bed|under bed with him|lie on cushion|try cushion':
        'You get in. “*Budge* up,” says Marshal Bodkin. “That’s hers.”',
      'write to hedwig|help him write|write him love letter|offer to write|letter to hedwig|letter for marshal|love letter for him|write hedwig letter|hedwig letter|hedwig note|write hedwig':
        '“*Would* you?” says Marshal Bodkin. He has brought the paper. He has had it down his breastplate since spring, and it is quite *curved*.',
      'dance with bodkin|waltz with marshal|practise waltz|teach bodkin dance|dance practice|dance with marshal|practise dancing|waltz with bodkin|waltz|let’s waltz|dance':
        'You hold out your arms. He waltzes like a dream. “*Left* flank,” says Marshal Bodkin, on each of the turns, with his eyes shut.',
      'king is nervous|he’s nervous|he’s shy|he’s scared|tell her about king|king is lovely|he’s afraid of dark|king’s nervous too|he’s sweet|nervous about meeting you|really nervous about meeting you|he’s just as nervous|king loves you|king loves her|he loves you|tell her king loves her':
        '“*Good*,” says Perpetua. “I thought that it was only *my* knees.” You look. The whole bed is going.',
      'he’s handsome|king isn’t tall|he’s tall|he’s short|king is handsome|good looking king|he’s ugly|he’s cute|quite handsome|he’s quite handsome|handsome king':
        '“I don’t care if he’s a *hatstand*,” says Perpetua. “Does he wait until one has finished?”',
      'help queen down|get off bed|get down from bed|i just made bed|stop standing on bed|boots off|come down your majesty|down from there':
        'You hold up a hand. The Queen of the Day comes down off the bed by way of it. She looks at the hand, and at the *cuff*, and gives you back both.',
      'salute|yes sir|stand to attention|salute marshal|at ease|sir yes sir|march':
        'You salute. The Marshal salutes. Perpetua salutes. It’s some time before anybody can *stop*.',
      'help her dress|do her buttons|choose dress|brush her hair|dress queen|pick dress|do her hair|put on crown|choose outfit|get her ready':
        'You do up the back of her good dress: forty buttons. Perpetua talks for thirty-one of them. Then she only breathes, and you have some trouble with the top *nine*.',
      'i wrote letters|i wrote them|it was me|tell her truth|letters are mine|i wrote your letters':
        '“NOT NOW!” says Perpetua. “I’m not *dressed* for it.” She has gone as pink as a Marshal.',
      'untie bow|take sword|steal his sword|grab sword|pull bow|take his sword|draw sword|give me sword|untie ribbon|ribbon sword|untie ribbon on sword|untie sword|undo bow|undo bow on sword|undo sword':
        'You pull one end of the bow on his sword. “I *say*,” says Marshal Bodkin. It had taken him the whole of Tuesday.',
      'laugh|giggle|i laugh|try not to laugh|snort|burst out laughing|chuckle':
        'You laugh. You turn it into a cough; you turn the cough into a *pillowcase*. “That’s not a cough,” says Perpetua. “I’ve had that in a letter.”',
      'i write letters|i wrote his letters|wrote king’s letters|tell queen truth about letters|wrote those letters myself':
        '“LA la la,” says the Queen of the Day, with a finger in each ear, until you have stopped. “It’s only ten past *six*,” says Perpetua.',
      'finish his sentence|finish king’s sentence|finish sentence for him|finish sentence for king|finish it in his voice|say rest of his sentence':
        'You do the end of it for him, low, as he does: *and what would she want me to say?* Perpetua has stopped breathing. “*Tell* him,” she says, “that I’d like to be asked.”',
      'lamp like duck|he has lamp like duck|he has duck|king has duck|he sleeps with duck':
        '“A DUCK,” says Perpetua. Then she says it again, so quietly that she has to sit *down* for it.',
      'bring cake|cake not swords|bring cake not swords|tell his men to bring cake|tell men to bring cake':
        '“They have,” says Marshal Bodkin. “Two hundred. One doesn’t go to war empty-*handed*.”',
      'tie his bootlaces|tie his bootlaces to bed|tie laces to bed leg|tie his laces together|tie his boots to bed':
        'You do it in a double bow. “*Much* obliged,” says Marshal Bodkin. He had been a bit afraid that he might run away.',
      'moustache is crooked|your moustache is crooked|crooked moustache|bodkin your moustache is crooked|moustache is wonky':
        '“*Which* way?” says Marshal Bodkin. It takes three of you, and a ruler.',
      'your moustache looks nice|moustache looks very nice|moustache looks good|your moustache looks very nice':
        '“It’s the *damp* that one has to watch,” says Marshal Bodkin. “Under a bed.” He has brought it a small umbrella.',
      'sweep under bed|clean under bed|dust under bed|count dust|count dust under there|sweep under there':
        'You get the broom in. There’s nothing there. He has *done* it. He has done it with a moustache brush, and put down a doily.',
      'soap on floor|soap floor|put soap on floor|grease floor|soap on floor where soldiers stand|trip soldiers up':
        'You soap the boards. By and by two hundred men go past the door, one after another, sitting *down*. They seem to take it for part of the drill.',
      'ambush to say hello|you planned ambush to say hello|ambush to say hello to lady|all this to say hello|ambush to meet lady':
        '“One can’t just walk *up* to people,” says Marshal Bodkin.',
      'have rose if she says no|rose if she says no':
        '“If she says no,” says Marshal Bodkin, “I shall want something to *hold*.”',
      'say whom you mean|say who you mean|go first ma’am|you go first':
        'Perpetua takes a great breath. It’s the one that she uses for armies. “*You’ve*,” says the Queen of the Day, “got a *peg* in your hair.”',
      'give him pillow|give bodkin pillow|pillow for marshal':
        'The Marshal puts it under the bed, on the left. He gets up, and looks, and moves it over, until there’s room for *two*.',
      'best moustache in army|moustache wasted': '“It isn’t for the *carpet*,” says Marshal Bodkin.',
    },
    pan: {
      'you knew all along|you knew|you knew it was me|you’ve always known':
        '“Since the fourth of *March*,” says Perpetua. “I left you a note about it. I left you a hundred and *ninety* notes about it.”',
      'read last one|read last note|open last one|open last note|newest note':
        'The last one is from this morning. They’ve both written on it, she in ink and he in pencil, on the two sides of one fold. *Today*, says hers. *please*, says his.',
      'read one of his|open one of his|read his note|read king’s note|read emeric’s note':
        '*I heard you laugh on the stairs*, it says, in pencil. *It was just before I went out. I have been using it all day, where I was.* You have to sit down on the floor again.',
      'sorry|i’m sorry|apologise|sorry i didn’t read them|so sorry|forgive me|should have read them|sorry i didn’t open them|can’t believe you knew|you knew|you knew all along|sorry i never looked|never looked|could have just asked|could have asked me':
        '“Don’t be *sorry*,” says Perpetua. “Be SLOW. I want to watch you read them.”',
      'read aloud|read it out loud|read out note|read to perpetua|read one aloud|read out loud|read it out|read it out in whisper|whisper it':
        'You read one of hers out. It’s in capitals. You do it quite quietly. “Is *that* how I sound?” says Perpetua. “When there’s somebody there?”',
      'gather notes|collect letters|letters in apron|keep notes|notes to my chest|kiss note|pick up notes|hold letters|put notes in pocket|hug letters|scoop notes|scoop all notes into apron|notes into apron|notes apron':
        'You gather them up in your apron. They come to about the weight of a large cat that has made up its *mind*.',
      'cry|i’m crying|tears|wipe my eyes|start crying|burst into tears|sob|tear up':
        '“Oh, GOOD,” says Perpetua. “I’ll *join* you.” She does it with both sleeves.',
      'it’s me|my name is|i’m noll|it was me|that was me|i wrote them|i’m the one|guilty':
        'You say who you are. It’s a short name. Perpetua has it three times, in three sizes, and puts the smallest one *away*.',
      'write back|answer notes|reply|write answer|write reply|answer her note|answer letter|answer all notes|write on back|answer one|get pen and answer one|get pen':
        'You turn one over, and write on the back. Perpetua reads it upside down, as it comes. “*COMMA!*” she says, and claps.',
      'don’t deserve this|don’t deserve you|why would you like me|i’m just maid|i’m only servant|not royal|i’m nobody|i make beds|only maid|i’m only maid|just chambermaid':
        '“I’ve had a hot bottle in my bed for nine winters,” says Perpetua. “I’m not asking for a *reference*.”',
      'love him|i love emeric|in love with him|i love king|i like emeric|in love with emeric|love him as well|i love him|i love him as well':
        '“So do I, rather,” says Perpetua. “It’s the *spoon*.”',
      'love you both|love both|i love them both|in love with both|like you both|love both of you|all three of us|like both of you|fancy both of you|i fancy you both':
        '“Can one?” says Perpetua. She looks at the treaty, on the wall, as a burglar looks at a *window*.',
      'sit next to her|lean on her|head on her shoulder|shoulder to shoulder|sit with perpetua|sit beside her|lean against perpetua|sit closer':
        'You move up, until your shoulder is against hers. There’s a noise. You had thought that she was talking. It’s her *heart*.',
      'hide my face|blush|i’m embarrassed|pan on head|hide behind pan|so embarrassing|cover my face|go red|i could die|mortified|i’m mortified|feel stupid|feel so stupid|i’m idiot':
        'You hold the warming pan up in front of your face. It’s copper, and beautifully polished. You did it yourself. It is no place to *hide*.',
      'wax hair|wax out of her hair|fix her hair|brush her hair|clean wax|do her hair|pick out wax|seal in hair|tidy her hair|tidy hair|stroke her hair':
        'You pick the sealing wax out of her hair. “Not the *black* bit,” says Perpetua. “That one’s his.”',
      'shut pan|close lid|throw notes away|hide notes again|close pan|burn notes|back in pan|lid on|shove them back in pan|shove them back|notes back in pan|throw pan out of window|throw pan|pan window|kick pan':
        'You put the lid down on them. It won’t shut. It never would, *quite*.',
      'laugh|giggle|i laugh|laugh at myself|burst out laughing|this is ridiculous|so silly':
        'You laugh till you have to hold on to the pan. “There’s a *dash* that sounds like that,” says Perpetua. “I always wondered.”',
      'open another|open another one|open next one|next one|break another seal|one more note':
        '*I HAVE COUNTED THE PEGS*, says the next one. *THERE IS ALWAYS ONE SHORT. DO YOU HOLD IT IN YOUR MOUTH?* You do. You hadn’t known that one could see that from the *throne*.',
      'thought you loved each other|i thought you loved each other|you loved each other|thought you loved him|thought you were in love':
        '“We’d a *friend* in common,” says Perpetua. She tells it to the warming pan.',
      'read them all|read all of them|read them all quick|read as fast as i can|read them quick|read them all before noon':
        'You read as fast as you can. It’s no good. They were written by people who had all *day*, and all night.',
      'hide under quilt|hide under blanket|get under quilt|quilt over my head|hide under covers':
        'You get in under the quilt. It’s full of paper. It says nice things about you from *both* sides.',
      'you can shout|you can shout if you like|shout if you like|go on shout|you may shout':
        '“I don’t think that I *need* to,” says Perpetua. She tries one, quite a small one, to see. You both listen to it go round the room, and lie down.',
      'can’t spell handkerchief|spell handkerchief|i can’t spell it either|spelled it handkerchief once|i spelled it handkerchief|can’t spell hankerchif either|spell hankerchif':
        '“There’s a D in it,” says Perpetua. “I had that from *you*. I went about with it all day, and didn’t tell a soul.”',
      'count my commas|count commas|count commas in my head|count all commas':
        'You get as far as forty. “That one’s a *crumb*,” says Perpetua. “I’d left it in.”',
      'make bed with letters in it|make bed with all letters in it|put letters in bed|tuck letters in|make bed with notes in':
        'You make it with all of them in. It *rustles*. In three hundred years it’s the first time that anybody has had anything to say in that bed.',
      'dark for me too|it was dark for me too|i was lonely too|it was lonely for me too|i was in dark too|dark until your letters|it was dark until your letters':
        '“You might have SAID,” says Perpetua. Then she hears it. She puts her forehead against your arm, and leaves it *there*.',
      'oh|oh my|oh god|oh wow|oh no':
        '“*Yes*,” says Perpetua. “That’s about what I said, when I got to the semicolon.”',
      'written it bigger|could have written it bigger|could’ve written it bigger|you could’ve written it bigger|write it bigger':
        '“I was in *CAPITALS*,” says Perpetua.',
      'longest night|read one from longest night|one from longest night|read one from winter|note from winter':
        'It’s one of his. *It is the longest night. There is more of me than anybody wants. You left the curtain open a hand.* You had. You’d thought that it was for the *moth*.',
      'not one tip|no tip|hundred and ninety and not one tip|where’s my tip|you never tipped me':
        '“There’s a crown in the one from *June*,” says Perpetua. “I did wonder why you never wore it.”',
      'draw chart|draw me chart|who’s in love with who draw me chart|draw diagram|make chart':
        'She does it on the back of one, in jam. There’s a sun, and a moon, and a line from each of them; and they both come to a small square thing. “It’s a *pillow*,” says Perpetua. “I can’t do people.”',
      'lay them out|lay them out on bed|lay letters side by side|his and hers side by side|sort notes|put notes in order|put them side by side':
        'You lay them out in two rows, hers on the light side, and his on the dark. There’s a gap down the middle. It’s as wide as somebody who is *reading*.',
      'dress is in ash|your dress is in ash|ma’am your dress is in ash|your dress is getting dirty|mind your dress':
        '“It’s my good one,” says Perpetua. “I was keeping it for the love of my life.” She looks at the ash, and at you, and doesn’t *move* it.',
      'count notes|i’m going to count|count them all':
        'You count. Ninety-five are in ink, and shout. Ninety-five are in pencil. “He’s *copying* me,” says Perpetua. She looks at the dates. “Oh,” says Perpetua. “Some of the time I’m copying him.”',
      'i’m the help|you can’t write this to help|you can’t write to help':
        '“You *were*,” says Perpetua. “You were an enormous help.”',
      'has anyone got pencil|i need pencil|get pencil':
        'Perpetua has got one. It’s *yours*. She has been keeping it in the good dress.',
    },
    dusk: {
      'want to be with you|i want to be with you|want to stay with you|i choose you':
        'Two hands come a little nearer, over the quilt. “Then take *hold*,” somebody says. You couldn’t tell which of them it was. There’s three quarters of a minute.',
      'introduce them|shake hands|you two should talk|introduce queen to king|meet each other|emeric meet perpetua|perpetua meet emeric|two have met|so you two have met':
        '“We’ve *met*,” they both say. “You did it.”',
      'laugh|giggle|i laugh|laugh with them|burst out laughing|start laughing|laugh too|laugh till i cry|awkward|this is awkward|so awkward|well this is awkward':
        '“*There* it is,” says Emeric. “It comes after the dashes,” says Perpetua. They have both been looking for it for three years.',
      'cry|i’m crying|tears|burst into tears|start crying|sob|wipe my eyes|happy tears':
        'Two handkerchiefs are held out to you. You can tell, by how they are folded, that they would be spelled *differently*.',
      'make speech|say something romantic|read them letter|read letter|recite|say something clever|poem|say something beautiful|read poem|read them poem':
        'You have it ready. It’s gone. What comes out is that there’s a clean towel on the chair. “That’s like the one from *May*,” says Emeric, with his eyes shut.',
      'look at them both|look at emeric|look at perpetua|look from one to other|step towards them|step closer|give them letters back|letters back':
        'You look from the one to the other. You had made up both those faces, out of two dents and some jam. You weren’t far *out*.',
      'close curtains|draw curtains|stop clock|stop time|keep light out|shut curtains|curtains|block sun|cover window|shut curtains light|curtains light|curtains so light can’t get in|close shutters|shutters':
        'You draw the curtains. The light gets in at the seam. You had always *meant* to see to that seam.',
      'i’m scared|scared|i’m afraid|frightened|i’m nervous|terrified|my heart is pounding|i’m shaking|i shake|shake|trembling':
        '“So am I,” says Emeric. “SO AM I,” says Perpetua. “*Likewise*,” says the bed.',
      'wipe my hands|wipe jam|clean hands|hands on apron|wash my hands|wipe ink|ink off|dry my hands|dirty hands|my hands are inky|inky hands|hands all inky':
        'You wipe your hands on your apron first. There’s no getting the *ink* off.',
      'need moment|give me second|need time|not yet|one more minute|too fast|give me moment to think|i need moment|i need second|wait i need second|need second':
        '“Have *all* of it,” says Emeric. There are fifty seconds.',
      'you’re both beautiful|you’re both lovely|you look amazing|both of you are beautiful|you’re perfect|you’re gorgeous|you both look great|both so pretty|both gorgeous|you two are gorgeous|two are gorgeous|best day of my life|happiest day|i’m so happy':
        '“WHICH?” says Perpetua. “Sh,” says Emeric. “Both. There’s a *comma*.”',
      'goodbye|say goodbye|farewell|bye|goodbye emeric|goodbye perpetua|this is goodbye':
        '“You never end with that,” says Emeric. “You end with *yours*.”',
      'wind duck|pick up duck|light duck|hold duck|turn on duck|where’s duck|take duck|give me duck':
        'You wind up the duck. It lights its own small square of the dark. The rest of the dark doesn’t seem to *need* it.',
      'i wrote letters|i wrote them|it was me|tell them truth|tell them i wrote|letters were mine|i wrote them all':
        '“I *know*,” says Emeric. “I KNOW,” says Perpetua. There is a silence under the bed. “*I* didn’t,” says Marshal Bodkin.',
      'dance|waltz|dance with them|dance with both|ask them to dance|dance together|one dance|one dance first|dance first':
        'You take a step. So do they. There are six feet, and one minute, and nobody treads on *anybody*.',
      'everybody on bed|everyone on bed|come on everybody on bed|all get on bed|get on bed both of you':
        'You all get on to it. There’s a hollow on the left, and a hollow on the right. You’re on the ridge; and you’re the only one of the three who doesn’t *slide*.',
      'look under bed|peek under bed|check under bed|look under there':
        'There are four boots. They have been put down, two and two, in a sort of *waltz*. “Do you *mind?*” says the bed.',
      'everyone hold hands|whole castle hold hands|shout to everyone|shout to everyone to grab somebody|tell everyone to hold hands|everybody grab somebody':
        '*HOLD ON TO SOMEBODY!* you shout, down the stairs. There’s a pause. “We *ARE*,” shout eight thousand people.',
      'crumbs|crumbs ha|you’re crumbs|the crumbs|laugh about crumbs':
        '“They were meant to be *read*,” says Emeric. “I SLEPT on them,” says Perpetua. She has never looked so well.',
      'change sheets|came to change sheets|i only came to change sheets|i should change sheets|just here for sheets':
        '“They can *wait*,” says Perpetua. She has never in her life said that of anything. Emeric puts it down on his cuff, with the time.',
      'look good together|you two look good together|good together|you make nice couple|you’re nice couple|you suit each other|look good together shame about boots':
        'They look each other over, very civilly, as one does in a shop, at a beautiful coat that’s been put by for somebody *else*.',
      'keep marshals|can we keep marshals|what about marshals|keep marshals as well|bring marshals':
        '“We’re a *pair*,” says the bed. “And we’d want the cushions.”',
      'let me think|i’m thinking|shut up i’m thinking|be quiet i’m thinking|quiet i need to think':
        'Perpetua shuts her mouth, with both hands. Emeric shuts his eyes. Under the bed somebody has stopped, with one foot in the *air*.',
      'catch light in glass|catch ring of light|catch ring of light in toothbrush glass|hold glass up to light|catch light':
        'You hold up the glass to it. It fits. For a second there’s something in there, as thin as a hair, going round and round, like somebody who has come into a room and can’t see where to *sit*.',
      'say nothing|stay silent|don’t say anything|say nothing at all|keep silent':
        'You don’t say anything. Nobody interrupts. It’s the best one that you’ve ever *written*.',
      'kiss one then other|kiss one and then other|kiss one then other quickly|kiss each of them|kiss them in turn':
        'You kiss the one, and you kiss the other. One of them tastes of jam. So does the *other*. They’ve both been at the spoon.',
      'put his hand in hers|join their hands|put their hands together':
        'You put them together, and yours on the top. “He’s *cold*,” says Perpetua, delighted. “You’re *loud*,” says Emeric. He has only felt her thumb.',
    },
  },
};
