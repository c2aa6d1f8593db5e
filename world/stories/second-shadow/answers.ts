/*
 * Holds the replies for one story as plain data: a king's double has found the king dead and puts
 * questions to the people around him. Each key packs several wordings of one question, parted by
 * bars, and its value is the single reply they share. The replies sit at three levels: those for
 * the whole tale, those for one scene, and those for one character. The same wording can therefore
 * get a different reply by place or by person. Nothing here runs or matches text; the import is a
 * type only, so it is erased at compile time and adds no runtime dependency.
 */
import type { StoryAnswers } from '../../story';

/**
 * Keys are lower case, without question marks or articles, and new ones should follow suit: 'is he
 * heavy|how heavy is he' gives two wordings one reply. A wording may recur under different keys:
 * 'who knows' stands in two tale entries with different replies, and both survive because the
 * whole key strings differ. Repeating a whole key within one block would keep only the later
 * reply. Entries keep their written order, so reordering can matter to a reader that takes the
 * first match. Use curly apostrophes, since a straight one would end the string. Paired asterisks
 * mark stressed words. The name tam is both a scene and a cast member, with separate replies.
 */
export const secondShadowAnswers: StoryAnswers = {
  tale: {
    'what happens if they find out|what happens to me if they find out|what will they do to me|what if they find out':
      '“They’d hang you, sir,” says Tam. “*Twice*, I’d think. There’s one for him, and there’s one for the wave.”',
    'who has key|who else has key|how many keys': '“Me, sir,” says Tam. “Him. And whoever brings the *cocoa*.”',
    'how many cups|how many should there be|how many councillors':
      '“Seven of them, sir, and you,” says Tam. “Somebody always lays for *nine*.”',
    'where queen|is there queen|was he married':
      '“He said that he’d get round to it,” says Tam. “He’d got as far as the *letter M*.”',
    'did he have kids|did he have children|is there heir':
      '“There was a lady, once,” says Tam. “She sent back the *ring*. She kept the book.”',
    'what do i do with body|where put body|where hide body':
      'There is a wardrobe. It is full of his coronation. There is just room, if he bends his *knees*.',
    'who else knows|does anybody know|who knows': '“Him,” says Tam. “Me. And I’d say that the *cat’s* wondered.”',
    'do you know i am not him|do you know who i am|do you know i’m not king':
      '“I’ve been shot at beside you, sir,” says Tam, through the door. “He never once *ducked*.”',
    'what river|which river|what about river':
      '“The Ard, Majesty,” says Orsolya. “Forty thousand people drink it. You’ve a *barge*.”',
    'who brought cup|who brought camomile|who brought drink|who made drink|who gave him cup':
      '“It came up on the tray, sir,” says Tam. “He’d asked for it *special*. He said please.”',
    'what do we tell people|what do we say|what do we tell them|what do i tell':
      '“That His Majesty’s *up*, sir,” says Tam. “It’s generally been enough.”',
    'is he breathing|is he really dead|are you sure he is dead|is he asleep|is he sleeping|is he just asleep':
      'You hold the looking glass to his lips. It stays quite clear. There is only you in it, looking hopeful, in his dressing gown.',
    'was he ill|was king ill|was he sick': '“He was *tired*, sir,” says Tam. “I’ve seen it take men.”',
    'who is chancellor|who is orsolya|what does she want':
      '“She runs the kingdom, sir,” says Tam. “From slightly behind it.”',
    'where should i hide him|where hide body|where can i put him':
      'There is the wardrobe. There is the bed. There is the chest with the Christmas things, and he would hate that.',
    'what time is it|how long do i have|how much time':
      '“She’s on the second landing, sir,” says Tam. “She’s stopped to *straighten a picture*.”',
    'does anyone know|who knows he is dead|who knows':
      '“You,” says Tam, through the door. He clears his throat. “I’ve a feeling that I’m *about* to, sir.”',
    'what do i do|what should i do|what now': '“Chin up, and the left sleeve down, sir,” says Tam. “There’s a stain.”',
    'how did he die|what killed king|how did king die|what happened king':
      '“In his sleep, sir,” says Tam. He is looking at the cup under the bed. “That’s what we’ll be *told*.”',
    'who killed|who did it|who poisoned|who murdered':
      '“One came *out*, sir,” says Tam. “Small. Hooded. She’d a book.”',
    'what is my name|who am i|what am i called':
      'It has been six years since anybody used it. You have to try it over, under your breath, to see whether it still fits.',
    'how long have i been double|how long double|how long have i done this':
      'Six years. You have waved two hundred times from that balcony, and been shot at twice.',
    'what was king like|was king good|did i like him|was he kind':
      '“He was kind, sir,” says Tam. “He was kind the way that some people are *out*.”',
    'who is king now|who is heir|who next king|does king have children':
      '“There’s four dukes, sir,” says Tam. “There’s only the one *chair*.”',
    'what book|which book|what was he reading':
      'It is a book of stories for children. He had got to page ninety. There is a page ninety-three.',
    'what in cup|is it poison|what was in cup':
      'You smell the cup. Camomile, honey, and something underneath, very clean, like a knife that has been wiped.',
    'how old king|how old was he': '“Forty, sir,” says Tam. “He’d a cake. He asked if he might have it *in bed*.”',
    'can i run|can i escape|can i get out|is there way out':
      'There is a door behind the panelling. You have used it for six years. It goes to the kitchens, and the kitchens go to the river, and Tam is standing in front of neither.',
    'what is on today|what on today|what is today':
      '“Council at nine, Majesty,” says Orsolya. “The river at ten. At eleven Your Majesty is generally *tired*.”',
    'why is she in black|why is she in black already|why is she wearing black|why is she wearing black already|why is chancellor in black':
      '“It was *laid out* for her, sir,” says Tam. “Last night. I saw it go by, on a hanger.”',
    'how long has he been dead|how long dead|how long has he been cold|when did he die|what time did he die':
      'He’s cold to the wrist, and not to the elbow. It must have been about when you got up, for some water, and saw that his *light* was on.',
    'is there note|is there note in book|did he leave note|did he leave letter|is there letter':
      'There’s the ribbon; and, in the ribbon, a knot. He used to do that when there was something that he meant to *say*.',
    'what day is it|what day is today|what is day':
      '“Wednesday, sir,” says Tam. “It’s eggs; and then it’s the *river*.”',
    'is window open|was window open|did someone come in by window|did anyone come through window':
      'It’s shut. There’s a cobweb across the catch, and the spider in it has a look of long *service*.',
    'do i sound like him|do i sound exactly like him|do i look like him|do i look exactly like him|am i like him':
      '“You’re a shade *warmer*, sir,” says Tam. “I’d come down a bit on the *good morning*.”',
    'can i trust tam|is tam loyal|can i trust you tam': '“I only know how to face the *one* way, sir,” says Tam.',
    'do i get paid if he’s dead|does anyone get paid if he’s dead|will i get paid|who pays me now|does anyone get paid':
      '“There’s a month in lieu, sir,” says Tam. You can hear him hear that. “For *footmen*,” says Tam.',
    'who brought you this':
      'There’s no mark on it. There’s only the saucer, with a sugar lump, and a bite out of the lump. He’d always have half, and save you the other *half*.',
    'how did he smile|how did he do his smile':
      'He began with the left side, and then the right came along, a bit late, like somebody who’s been *sent for*.',
    'who had night watch':
      '“It didn’t, sir,” says Tam. “I did the *double*.” He hears that. “No offence, sir,” says Tam.',
    'who was here last night|who visited last night|who came last night':
      '“One went out, sir, after ten,” says Tam. “Small. Hooded. She’d a book under her *arm*.”',
    'is there back door|is there another way out': 'There’s a window. It’s forty feet, and then it’s the *geraniums*.',
    'what does chancellor want|what does orsolya want|what does she want':
      '“A signature, sir,” says Tam. “She always wants a signature. She’s never before come for it in *black*.”',
    'where is crown|where is king’s crown': 'It’s on the bedpost. He used to hang his *nightcap* on top.',
    'can i run away|can i escape':
      'There are the back stairs, and the stables; and forty people on the way who would *curtsey*.',
    'who hated him|who wanted him dead|did he have enemies': '“Nobody, sir,” says Tam. “That’s what’s so *nasty*.”',
    'where are guards|where is guard':
      '“I’m them, sir,” says Tam, through the door. “There was to be another. He’d a *cold*.”',
  },
  scenes: {
    opening: {
      'who could have done this|who would do this|who did this|who would want him dead|did someone kill him|did somebody kill him|was he killed|was he murdered':
        '“Somebody he’d have said thank you to, sir,” says Tam. “He’s finished the *cup*.”',
      'what page was he on|which page|what page': 'It’s open at page ninety. The next page is ninety-*three*.',
    },
    wardrobe: {
      'does she know he’s dead|does she know|does chancellor know|does chancellor suspect|does she suspect anything|does she suspect':
        'She’s dressed in black, at ten to nine in the morning. Nobody has *told* her anything.',
      'what happens if she sees him|what if she sees him|what happens if she finds him':
        'Then there’s one king too many; and it’s the *warm* one who’ll have to explain it.',
      'what happens if i do nothing|what happens if i stand here':
        'Then she comes in, and sees two of you, and counts. She has always been quick at *sums*.',
      'is he heavy|how heavy is he': 'He weighs about as much as a long letter.',
      'will he fit|does he fit': 'If he bends his knees. He was always very good about bending his *knees*.',
      'is she coming in|will she come in':
        'The handle has gone all the way down. It has stopped there, as a handle does when somebody is counting to *three*.',
      'does she know|does she suspect|did she notice':
        'She has looked at your left hand, and at your slippers, and at the place where the bed curtains do not quite meet.',
      'what happens if they catch me|what if i’m caught|what will they do to me|what happens if she finds out':
        'There was one before you, in his grandfather’s time. He has a very nice window, in the chapel. He’s the one *under* the horse.',
      'who died|who died orsolya|who is dead|why are you in black':
        '“One hears such *rumours*,” says Orsolya Vey, through the door. “Might I look?”',
      'does she know my voice|does she know what my voice sounds like|has she heard my voice':
        'You have never said a word to her. You’ve *coughed*, on Tuesdays. She sends you lozenges.',
      'why didn’t she knock|did she knock|has she ever come in without knocking|does she always walk in':
        'She always knocks: twice, and then a cough. It’s what one does, with the *living*.',
      'why did she come early|why is she early|why so early':
        'She’s only ever early for bad news. She likes to be there first, and have the *chairs* put out.',
      'does she know there are two of us|does she know about double|does she know theres two of us':
        'You’re in the accounts. She has you between the *string* and the *swans*.',
      'does she do that with living king|does she open door without asking|does she always come in':
        '“He never minded, sir,” says Tam’s voice, very low, from the passage. “He never minded *anything*.”',
      'can it wait|can it wait orsolya|orsolya can it wait':
        '“It has waited since *nine*, Majesty,” says Orsolya. It’s five past.',
      'are you comfortable in there|is he comfortable|comfortable aldric':
        'He’s got his head on the fishing coat. It’s the only one that he ever asked for by *name*.',
      'is that new ring|is that ring new|nice ring':
        '“It was my *mother’s*, Majesty,” says Orsolya. She has turned the stone to the inside.',
      'why did i take this job|why did i take job':
        'There was a roof, and it said *light duties*. Nobody had told you about the *likeness*.',
      'what’s time|what is time chancellor|what time is it chancellor':
        '“It’s *later* than one thinks, Majesty,” says Orsolya.',
      'where does she look|where is she looking|what does she look at first':
        'She doesn’t look at the bed. She looks under it.',
    },
    tam: {
      'who do you think did it|who do you suspect|who did this|is chancellor murderer|did chancellor do it|was it chancellor|did orsolya do it|is orsolya murderer':
        '“Somebody in a hood, sir,” says Tam, “with three earrings. I only know one lady who’s stopped three *wars*.”',
      'what happens if i run|what if i run|can i run away|should i run':
        '“There’s the panel, sir,” says Tam, “and the back stairs, and a grey mare. I’d say that I’d been looking at the *ceiling*.”',
      'does chancellor know|does orsolya know|does she know about me':
        '“She’s had your left hand in her notes since the first Tuesday,” says Tam. “She never told a soul. I’d wondered *why*.”',
      'what do they call me|what guards call me|do i have name':
        '“*The other one*, sir,” says Tam. “I always thought, other than *who*?”',
      'did you like him|did you like king':
        '“He remembered my knee,” says Tam. “Every time it rained, there’d be a *stool*.”',
      'did you do this|did you kill him': '“I’d have done it from the *front*,” says Tam.',
      'who came last night|who was here last night|who visited|who came up after supper|who came up here after supper':
        '“She’d the hood up, sir,” says Tam. “I know the *earrings*.”',
      'will you help me|can i trust you|will you tell':
        '“I’ve took two arrows for you, sir,” says Tam. “I’d sooner not have wasted them.”',
      'what do we do with body|what do we do with him|where hide':
        '“There’s the chapel, sir,” says Tam. “He’d a stone put by. It’s got everything on it but the *day*.”',
      'how long have you known|since when have you known|when did you know|when did you find out':
        '“Since you said sorry to the *horse*, sir,” says Tam.',
      'which of us were arrows for|who were arrows for|were arrows for me|were arrows meant for me':
        '“They’d *his* name on, sir,” says Tam. “But it was your hat.”',
      'what did you say|what did you nearly say|what were you going to say|what was short thing|what short thing did you nearly say|what did you say when you took helmet off':
        '“*Oh, lad*,” says Tam. He looks at the carpet. “One doesn’t, sir. Not to a king.”',
      'who are you kneeling to|who are you kneeling for|why are you kneeling|why kneel':
        '“I’ve only the one knee for it, sir,” says Tam. “I thought that I’d get it *right*.”',
      'did you see anyone|did you see anyone come in|did you see anyone last night|did you hear anything|did you hear anything in night':
        '“*Pages*, sir,” says Tam. “Turning. And then there was one that didn’t.”',
      'which of us did you like better|who did you like better|did you like me better':
        '“I’d hold the umbrella over him, sir,” says Tam. “You’d move *up*.”',
      'are you angry|are you angry with me|are you cross with me':
        '“A bit, sir,” says Tam. “About the *second* arrow.”',
      'does it still hurt|does it hurt where they hit you|do your wounds hurt':
        '“When it rains, sir,” says Tam. “And *Tuesdays*.”',
      'what do you want me to do|what do you want me to do tam|what should i do now':
        '“I’d take it kindly, sir,” says Tam, “if you’d *breathe*.”',
      'did you love him|did you love him tam': '“He was no *trouble*, sir,” says Tam. It takes him two goes.',
      'what was he like when i wasn’t there|what was he like|what was he like without me':
        '“*Quieter*, sir,” says Tam. “He’d save it up. He’d say, I must tell him that on Tuesday.”',
      'is that for him or because somebody must be king|why are you facing me|is that for him':
        '“I heard him stop, sir,” says Tam, “and I heard *you* get up.”',
      'what were words|what did you say to him|what did you just say':
        '“I told him he could *stand down*, sir,” says Tam.',
      'if i were bad king|would you still kneel|would you kneel if i were bad king':
        '“I’d do it *slower*, sir,” says Tam.',
      'did anybody go in after me|was there anybody who went in after you|did anyone go in after me':
        '“Only the *cat*, sir,” says Tam. “She came out again. She’s generally there till noon.”',
      'do you know who i am|do you know i’m double|do you know it’s me':
        '“I’ve been stood behind you for six years, sir,” says Tam. “I know your *neck*.”',
      'how long have you served him|how long have you been guard':
        '“Eleven years, sir,” says Tam. “Six of them were *you*, mostly.”',
    },
    council: {
      'who looks guilty|who looks nervous|who is nervous|who is acting strange':
        'The Duke has dropped his spoon, and the Bishop’s sweating; and the Chancellor is as calm as a *lid*. It’s the lid that you go on looking at.',
      'it was you|was it you duke':
        '“I’ve an *alibi!*” says the Duke. “What for?” says the Bishop. It goes very quiet round the marmalade.',
      'who profits|who would profit|who gains from it':
        'Everybody looks at the Duke of Ard. “*What?*” says the Duke. “I’d be heartbroken. I’ve got the *coat*.”',
      'was it you|did you do it|orsolya was it you':
        '“Was *what* me, Majesty?” says Orsolya. She passes you the salt. She looks to see which hand you take it with.',
      'which of you did it|who is murderer|who did it|which one is killer|who is killer|which of them is killer':
        'Seven people look at one another. It’s a fraction of a second before the eighth thinks of doing it too. She has been looking at your *cup*.',
      'who are seven|who are they|who are councillors|who is in council':
        'There’s the Chancellor, the Duke, the Bishop and the Treasurer. There’s a general, who is deaf, and a judge, who’s asleep; and there’s a small man, for the *minutes*.',
      'what happens if i sign|what happens if i don’t sign|what if i sign|what if i don’t sign':
        '“If you sign, forty thousand people are thirsty,” says Orsolya. “If you don’t, I couldn’t say. We’ve never *tried* it.”',
      'who profits if i die|who gains|who is next king|who would be king|who is heir':
        'Everybody looks at the Duke of Ard. “*What?*” says the Duke. “I’d be heartbroken. I’ve got the *coat*.”',
      'do i look ok|how do i look': '“Majesty looks *rested*,” says the Duke. He makes it sound like a charge.',
      'where coffee|is there coffee':
        'It is in front of you. There are eight cups. There are seven councillors. Somebody has poured one for *you*.',
      'who are these people|who are they|who is who':
        '“Ard, the Bishop, the Treasurer, three cousins, and *me*,” says Orsolya, without moving her lips.',
      'who surprised|who isn’t surprised|who was not surprised|who counts':
        'The Bishop is looking at the toast. The Treasurer is weeping on it. Chancellor Vey is counting the cups.',
      'what is river about|what treaty|why sign river':
        '“Forty thousand people drink that river,” says Orsolya, “and it is to be signed away before *lunch*.”',
      'who are they|who are councillors|what their names':
        'Ard, the Bishop, the Treasurer, two who are asleep, one who is a general, and the Chancellor. You have waved to all of them from a distance, in his gloves.',
      'who poisoned me|who tried to kill me|who tried to poison me|which of you poisoned me':
        'There’s a rustle. It’s seven people, looking very hard at the *jam*.',
      'where did you hear that|who told you that|how did you hear|where did you hear that duke':
        '“At my *tailor’s*,” says the Duke of Ard. He has black on, under the medal. It’s a beautiful fit.',
      'why did you drop spoon|why did duke drop spoon|why did he drop spoon|why drop spoon':
        '“It’s *hereditary*,” says the Duke of Ard.',
      'who is not drinking|who isn’t drinking|who hasn’t touched their cup|who’s not drinking':
        'None of them is. There’s a *skin* on all seven. Only yours has been turned round, ever so slightly, so that the handle should come to your hand.',
      'which chair is hers|which chair is chancellor’s|where does chancellor sit|is chancellor here':
        'It’s the one without a *cushion*.',
      'which one of you was kind to me|who was kind to me|was anyone ever kind to me|was anyone kind to me':
        'They think. You can see them do it. At last the Treasurer puts up a hand. “I once rounded you *up*,” says the Treasurer.',
      'is there cup too many|is there one cup too many|is there one cup too many or too few|is cup missing':
        'There are eight; and the eighth is still *warm* from the kitchen. Somebody has had to run back for it.',
      'does bishop owe me money|who owes me money|does anyone owe me money':
        '“Only in the *next* world,” says the Bishop.',
      'who gets throne if i die|which of them gets throne|which of them gets throne if i die|who would be king if i died':
        'They all look at the Duke. The Duke looks at the ceiling, like a boy who has been told not to look at his *present*.',
      'which of them isn’t surprised|who is not surprised':
        'There’s only one plate with anything *eaten* off it. She has had both her eggs.',
      'why are you so happy|why are you so happy though|why happy treasurer':
        '“There’d have been *four* carriages,” says the Treasurer, “and plumes.”',
      'what were you going to do on thursday|what were you doing thursday|what happens thursday':
        '“I’d only *pencilled* it, Majesty,” says the Bishop. He has put his hand over Thursday.',
      'are there eight cups|is there one too few|are there enough cups|eight cups for eight people':
        'There are eight. One of them was poured before you *came*.',
      'is there always seven|who is missing here|are there always seven chairs':
        '“There’s the *eighth*, Majesty,” says the Duke. He looks at what you’re sitting on. “That’s generally asleep.”',
      'who wrote unwell|who wrote unwell in margin|who wrote unwell in minutes':
        '“It’s a *clerk’s* hand,” says Orsolya. It’s in green ink. Nobody looks at her pen.',
      'which of you loved me|who loved me|hands up who loved me':
        'Nobody moves. Then, at the sideboard, somebody puts up a hand with a *toast rack* in it.',
      'when did you hear i was unwell|when did you hear that|when did you hear':
        '“At *supper*,” says the Duke. He sees the Bishop’s face. “After supper,” says the Duke. “In the sense of today.”',
      'what is on agenda|what’s on today|what are we here to discuss|what is first item':
        '“The river, Majesty,” says the Duke. “Whether it’s to go where it *likes*. You’d said no.”',
      'which of you knew|who knew|which of you did it':
        'Seven people look at their spoons. One of them looks at your *cup*.',
      'why are you crying': '“I’d ordered the *lilies*,” says the Treasurer, and sobs.',
      'who is in charge|who is in charge here':
        'Seven people look at the Chancellor. Then, rather late, they look at *you*.',
      'how long is this meeting|how long will this take': '“Until the *marmalade*, Majesty,” says the Duke.',
    },
    page: {
      'did he want to die|he wanted to die|so he wanted to die':
        '“He wanted to *stop*,” says Orsolya. “Nobody had ever told him that there was another way of doing it.”',
      'you gave him poison|did you give him poison|you poisoned his cup':
        '“I took it up on the tray,” says Orsolya, “with a biscuit. He ate the biscuit *first*.”',
      'who wrote notes|whose handwriting|whose notes|who wrote in margin':
        '“He did,” says Orsolya, “and I did. It’s how we used to do his *sums*.”',
      'what does page say|what does story say|what do notes say':
        'The king goes to sleep, and his shadow gets up, and is a better king. That’s all. In the margin, in a mild round hand, it says: *Would it hurt?*',
      'what is in ring|is there poison in ring|what is poison|poison in ring':
        '“There were two doses,” says Orsolya. “He has had *his*.”',
      'what did he want to happen to me|what did he want for me|what was to happen to me':
        '“He wanted you to have *cows*,” says Orsolya. She shuts her mouth, as if one of them had got out.',
      'why did you help him|why did she help him|why did you agree|why did you say yes|help him die|why did you help him die':
        '“He’d have done it by himself,” says Orsolya, “and got it *wrong*. I always did check his work.”',
      'what happens if i tell council|what if i tell council|what if i tell them|what happens if i tell them':
        '“Then I hang,” says Orsolya, “and the Duke of Ard is king by *pudding*.”',
      'why did he want to die|why did he ask|why did he want it':
        '“He’d been saying yes since he was nine years old,” says Orsolya. “It wears a person through.”',
      'who tore page|who cut page|where was page':
        'It was in the ring, folded as small as a tooth. She had carried it to three councils.',
      'why thursday|what was on thursday|what was he supposed to sign on thursday|what is thursday|what happens thursday':
        '“The *river*,” says Orsolya. “He’d told them that he would. He couldn’t find out how one says that one won’t.”',
      'did he ask you to do it|did he ask for it|did he really ask|did he ask you':
        '“On a *Sunday*,” says Orsolya. “He’d brought me a biscuit.”',
      'who wrote story|who wrote story first|who wrote story first you or him|who wrote book':
        '“My mother did,” says Orsolya. “For me. I was afraid of my *shadow*.”',
      'was shadow me|was shadow supposed to be me|is shadow me|was shadow in story meant to be me':
        '“He’d put in your *initial*,” says Orsolya. She shows you where. You look at it for some time. You had thought that it was a *J*.',
      'how long were you planning|how long did you plan|how long were you two planning this|how long planning this':
        '“Since the *plums*,” says Orsolya. “He wanted to see the plums in.”',
      'why didn’t he ask me|did he think to ask me|did he ever think to ask me|why didn’t he tell me':
        '“You’d have said *yes*,” says Orsolya. “He knew what that does to a person.”',
      'how does story end|how does children’s story end|how does it end|what happens at end of story':
        '“The king wakes up,” says Orsolya, “and there’s *toast*.” She squares the edges. “I always thought it weak.”',
      'why keep it in ring|why did you keep it in ring|why did she keep it in her ring|why was it in your ring':
        '“It’s the only drawer that I have,” says Orsolya, “that the clerks don’t *dust*.”',
      'who was going to tell me|who was supposed to tell me|when were you going to tell me|who was supposed to tell me plan':
        '“There was to have been a *letter*,” says Orsolya. “With a map. He’d put in some cheese.”',
      'does tam know|does tam know about this|did tam know':
        '“Captain Rook knows *doors*,” says Orsolya. “He has never once asked what was behind one.”',
      'signed things for him|would have signed things for him|would have signed for him':
        '“I know,” says Orsolya. “You do it *better*. I’ve had to write to the bank.”',
      'did he ever tell you why|did he tell you why thursday':
        '“There were *nineteen*, sir,” says Tam. “For signing. He’d lined up the pens. He’d given them names.”',
      'whose idea was story|who wrote first line':
        'The first line’s in a child’s hand, with a ruler under it. *Once there was a king who had nobody to be.* It has been marked. He got a *B*.',
      'does she know i’ve read it|does she know i read it|does orsolya know':
        'There’s a hair across the fold. It was *green*; it’s silk. It isn’t there now.',
      'did he mean me|did he say so to anyone|am i shadow':
        'He has drawn him, in the corner: a small man, holding a door. He’s got your *ears*. You’d always thought that you had Aldric’s.',
      'is that really his hand|is that his hand|is it his handwriting':
        '“He never could close his *a*, sir,” says Tam. He has put his thumb on one of them, so as to help.',
      'did she try it on herself|how does one make sure|how did she make sure':
        'There’s a date beside it, and a few words, very small. *One drop. Slept through the treaty. No dreams.*',
      'is that too much|too much':
        'It sits there, under his. It looks just like him. It’s the *sentiment* that’s a forgery.',
      'what is missing page|what does page say': 'It’s a story for children. There’s a king in it who is very *tired*.',
      'who wrote it|who wrote story|who wrote notes':
        'There are two hands in the margin. One of them’s hers. You’ve been signing the other one for *six years*.',
    },
    last: {
      'what should happen to you|what shall i do with you|should you be punished|what do you deserve':
        '“That’s for the *king*,” says Orsolya. She waits. It’s the first time that she hasn’t told you what to say.',
      'what happens if i go out there|what if i go out there|what happens on balcony|what happens if i wave':
        '“Then you’re the king,” says Orsolya, “for as long as your *arm* holds out. It’s all that there ever was to it.”',
      'what is in ring|who is dose for|is dose for me|who is poison for':
        '“It’s mine,” says Orsolya. “I’ve left the desk tidy.”',
      'what does tam want me to do|what would tam do|what do you think tam|what should i do tam':
        '“Whatever you do, sir,” says Tam, “I’ll be on the left of it.”',
      'what happens if i do nothing|what happens if i stay here':
        '“Then they go home,” says Orsolya, “and somebody else comes out tomorrow, and *waves*.”',
      'why did you do it|why did you kill him|why poison':
        '“He asked me *nicely*,” says Orsolya. “Nobody else ever had to look at his face when he asked.”',
      'where is farm|what farm|what farm like':
        '“By the river,” says Orsolya. “One can hear it, from the bed. He’d paced it out.”',
      'what do people want|what does crowd want': 'They want him to wave. They have brought sandwiches.',
      'what will happen to you|what happens to orsolya':
        '“I have packed,” says Orsolya. “It’s a very small bag. I’ve only ever *owned* earrings.”',
      'what would you do|what would you do tam|tam what would you do':
        '“I’d ask the *mare*, sir,” says Tam. “She’s got us home from worse.”',
      'did he say goodbye|did he say goodbye to anyone|did he say anything|did he say anything at end|what were his last words':
        '“He said, *Is that the end?*” says Orsolya. “He meant the *chapter*.”',
      'who will be king if i go|who will be king|who’ll be king if i go|who will rule if i leave|what happens if i go to farm':
        '“Ard,” says Orsolya, “until *lunch*.”',
      'who is last dose for|who’s last dose for|who is dose for|why one more dose|who is poison for':
        '“I’m a *tidy* woman,” says Orsolya.',
      'are there goats|are there goats on farm|are there chickens|what animals are there':
        '“There’s the *one*,” says Orsolya. “It came with a reference.”',
      'can king resign|can i resign|can i abdicate|can kings quit':
        '“He looked it up,” says Orsolya. “It was under *Beheading*.”',
      'what happens to you if i tell them|what happens to you if i tell truth|what will they do to you|what will happen to you if i tell':
        '“They’ll want somebody to be angry with,” says Orsolya. “I’ve the *frock*.”',
      'is there dog|is there dog at farm|does farm have dog': '“He was *coming* to that,” says Orsolya.',
      'when did you last sleep|when did you sleep orsolya': '“On *Sunday*,” says Orsolya. “He read to me.”',
      'you or me|who was it for you or me|was it for me':
        'Orsolya looks at it as one looks at the last biscuit. “I hadn’t got as far as *who*,” she says.',
      'would you go there yourself|would you go to farm|would you like farm':
        '“I’d have the cows in *committee*,” says Orsolya. She’s looking at her hands, all the same, as if they might hold a bucket.',
      'who’d have sat up|what was your plan for day after|what was your plan':
        '“He’d have been ill, from Thursday, for a *month*,” says Orsolya. “I had written the bulletins. In the last of them he asks for soup.”',
      'what do i say first|what should i say first|what do i say to them':
        '“He always began with the *weather*, sir,” says Tam. “They like to be told what they can see.”',
      'what is my name do you know it|do you even know my name|do you know my name':
        '“It’s in the *ledger*,” says Orsolya. “I entered it myself. I looked at it for some time. It’s rather a good name.” She says it. It’s six years since anybody has.',
      'who lives on farm now|who is on farm now':
        '“A Mrs *Pell*,” says Orsolya. “She has been told to expect a quiet man who reads.”',
      'was he smiling|did he smile at end|did he smile|was he smiling at end':
        '“He said *thank you*,” says Orsolya. “He’d have said it to a chair.”',
      'what did he say when he asked you|how did he ask you|what did he say':
        '“He said, *I don’t like to be a nuisance*,” says Orsolya. She gets no further. It’s how he began everything.',
      'do they notice|will they notice|do they notice it’s me': '“They’ll notice that you *looked*, sir,” says Tam.',
      'was i supposed to die|was it meant to be me|did you want me dead':
        '“You were to be free,” says Orsolya. “There was to be a double in the coffin, and there *was* one. It was only that he’d swapped.”',
    },
  },
  cast: {
    orsolya: {
      'how long you chancellor|how long you here|how long you serve':
        '“Eleven years,” says Orsolya. “I came to correct his spelling.”',
      'why black|why wearing black|why are you in black': '“My cat,” says Orsolya Vey. She does not have a cat.',
      'have you eaten|are you hungry': '“I have had a *report*,” says Orsolya.',
      'where you from|where you grow up':
        '“A schoolroom,” says Orsolya. “There was a map. Most of it was blue. I remember thinking that somebody ought to *see to* that.”',
      'why three earrings|what earrings for': '“One for each war,” says Orsolya, “that you’ve never heard of.”',
      'did you love king|did you love him|did you like him': '“I taught him to read,” says Orsolya.',
      'favourite|what you like': '“An agenda,” says Orsolya, “with the last item *crossed off*.”',
      'do you sleep|did you sleep': '“I sat up,” says Orsolya. “With a book.”',
      'what in ring|what is in your ring':
        '“My mother’s hair,” says Orsolya. She turns it half round, and back. Her mother, as you happen to know, was bald.',
    },
    tam: {
      'how long you guard|how long you here|how long you captain':
        '“Eleven years, sir,” says Tam. “Six of them *yours*.”',
      'what happened leg|how did you hurt leg|how is your leg':
        '“Arrow, sir,” says Tam. “Second Tuesday in Lent. You said *mind the step*.”',
      'what daughter called|daughter name|how old daughter':
        '“Posy, sir,” says Tam. “She’s six. She does you with a *saucepan*.”',
      'have you eaten|are you hungry': '“There was a bun at the change of guard,” says Tam. “I gave it the *horse*.”',
      'did you like king|did you love king|do you miss him':
        '“He was all right, sir,” says Tam. He looks at the wall. “He never once *turned round*.”',
      'do you like goats|do you like animals|do you like cows': '“We’ve *met*, sir,” says Tam.',
    },
  },
};
