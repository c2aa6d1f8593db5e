/*
 * Holds the canned replies of one story as a single constant, with no logic or changing state of
 * its own. Questions are grouped at three levels: the whole tale, one scene, or one character.
 * Each entry maps several phrasings of a question to one finished piece of prose. The same
 * question may stand at more than one level with a different answer, because what is true or known
 * shifts as the plot moves: "what day is it" gives Wednesday the second under the tale, but the
 * third under the ship scene.
 */
import type { StoryAnswers } from '../../story';

/**
 * Each key packs alternative phrasings into one string, split by "|", so a new wording goes inside
 * an existing key. Phrasings are lower case, without question marks, and mostly drop articles.
 * Apostrophes are the curly kind; a straight one would end the literal. Asterisks in replies mark
 * the stressed word. Keep figures consistent across entries: the second is followed by the
 * fourteenth, so eleven dates vanish; aboard, the third matches the fourteenth ashore (3 + 11),
 * leaving four days until Monday the seventh; Robert was sixteen, seventeen years ago, hence
 * thirty-three.
 */
export const noSuchMondayAnswers: StoryAnswers = {
  tale: {
    'can she go|can she go then|is she free|can she go free': '“There’s no form for *going*,” says Mr Lusk.',
    'is she still condemned|is there sentence|is she condemned or nothing|if there’s no seventh is there sentence':
      '“She is condemned *until*,” says Mr Lusk. He looks about for the rest of it.',
    'does she get eleven days older|does she still get older|am i eleven days older|do we get eleven days older':
      '“I’ve been fifty since I was *nineteen*, bor,” says Keziah.',
    'what would you do if you walked out|what would you do if you were free|what would you do outside':
      '“I’d go *up* something,” says Keziah. “I’ve been on the level since March.”',
    'is seventh crossed out|is seventh on act|what does act say about seventh':
      'The Act doesn’t cross out anything. It goes from the second to the fourteenth, like a man stepping over a *puddle*.',
    'what day is it|what is date|what date is it|which day is it':
      '“Wednesday the second,” says Mr Lusk. He looks at his watch. “For another two hours and fifty minutes. After that I should have to *ask*.”',
    'why eleven days|why take days|why are days missing|why is there no seventh|why no seventh|what happened to seventh':
      '“The sun’s been running on ahead of us since Julius Caesar,” says Mr Lusk. “They’re letting it have the *eleven days*. It was thought to be cheaper.”',
    'where do days go|where did days go|what happens to days|who gets days':
      '“The landlords,” says Keziah. “You ask anybody who pays by the *month*.”',
    'what did she do|what did you do|what is her crime|what is she guilty of|why is she being hanged|why hang her|what was crime':
      '“She personated a mariner,” says Mr Lusk. “With intent. There was a *coat*.”',
    'hang for coat|hang for four pounds|hang for that|is that hanging offence|death for that':
      '“Item: there are about two hundred things that one may be hanged for,” says Mr Lusk. “One of them is a *rabbit*.”',
    'who wrote warrant|whose handwriting|who wrote it|whose hand is it':
      'You know that seven. It has a small foot at the end. You were taught it by somebody who used a *ruler*.',
    'did i do it on purpose|was it mistake|did i make mistake|did i mean it':
      'You think back. There was a fly. There was the sun on the page. There was a woman in the dock with her hands folded, looking out of the window. Then there was a *seven*.',
    'who signed it|who signed warrant|didn’t judge notice|did judge read it|why did nobody notice':
      '“His Lordship signed it,” says Mr Lusk. “He signed it *beautifully*. He also signed the blotter.”',
    'can you still hang her|can you hang her anyway|why not another day|hang her on another day|why not hang her today':
      '“A warrant’s good for its own day,” says Mr Lusk. “Before it, that’s murder. After it, that’s murder, and one has also been *late*.”',
    'what happens if you don’t|what happens to you|what if you don’t hang her|would you be punished':
      '“There’s a fine,” says Mr Lusk. “It isn’t the fine. They send somebody to go through one’s *papers*.”',
    'what happens to me|am i in trouble|will i be punished|will they hang me':
      '“I’d say that you were tired,” says Mr Lusk. “Were you tired? I’d need it in *writing*.”',
    'when is she going to hang|when is hanging|what time is hanging': '“At eight,” says Mr Lusk. “It’s the *day*.”',
    'who made gallows|who built gallows|how much gallows cost':
      '“Two carpenters, a week,” says Mr Lusk. “One of them proposed a little *roof*.”',
    'why rail|what is rail for|why is there rail':
      '“They always put out a hand,” says Mr Lusk. “There was never anything *there*.”',
    'where did apple come from|whose apple|who gave you apple|where you get apple':
      '“*He* bring them,” says Keziah. “He asked if I’d sooner have pears. He’d gone quite white.”',
    'are you nervous about hanging|how can you eat|how can you be calm|why so calm|aren’t you scared':
      '“I’ve been up since five,” says Keziah. “I can’t be doing that all *day*.”',
    'where are we|what is this place|what town is this|where is marram':
      '“Marram,” says Keziah. “That’s a church, a harbour, and a *smell*.”',
    'what year is it|what century': '“Seventeen hundred and fifty-two,” says Mr Lusk. “What’s *left* of it.”',
    'who is king|who is on throne': '“George,” says Mr Lusk. “It’s been George for some time. One gets to *like* it.”',
    'who is ned|who is edward|who is brother|who is edward thirkettle':
      '“Ned was at Porto Bello,” says Keziah. “He took a splinter, and they gave him four pound a year for that. He’d sooner have had the *wood*.”',
    'where is ned|where is your brother|is ned dead|is your brother alive|what happened to ned':
      '“He’s not been seen for eight year,” says Keziah. “There’s people would say that’s *restful*.”',
    'what is in your pocket|what paper is that|what crackles|what have you got in pocket':
      '“An old *account*,” says Mr Lusk.',
    'where are your spectacles|why no spectacles|did you forget your glasses':
      '“On the hall table,” says Mr Lusk. You’ve been to his house. There’s a *clock* on the hall table.',
    'do people mind|are people angry|are people upset about days|what do people think about it':
      '“There’s a man in Fish Street who owes for eleven days’ lodging,” says Mr Lusk. “He’s *counted*. He would like to see them first.”',
    'can we change date|can’t you change date|change seven|can i change it|can i write it again':
      '“It’s signed,” says Mr Lusk. “If one may put in what one *likes*, after it’s signed, then I don’t know what we’ve all been doing.”',
    'how do you know law|how does she know law|who told you that|how do you know about warrant':
      '“I’ve had six weeks in here,” says Keziah, “and they’d papered the wall with that.”',
    'does it hurt|will it hurt|how long does it take':
      '“I’ve been very careful about the *length*,” says Mr Lusk. He does not go on with his apple.',
    'who is hangman|is there hangman|who does hanging':
      '“He was booked for the seventh,” says Mr Lusk. “He’s a baker from Norwich. He says that he can’t bake eleven days’ bread in a night, *and* come here.”',
    'what should i do|what do i do|what now|what can i do':
      'You’re a clerk. You have a pen, a clean sheet, and a name for never making a mistake. It’s a good deal more than most people have who want to do something *wrong*.',
    'is there tea|is there anything to drink|can i have drink|is there beer|is there rum':
      '“There’s small beer,” says Mr Lusk. “It was brewed to be ready on the *ninth*.”',
    'what do you want for last meal|last meal|last wish|last words':
      '“I’ve got some words,” says Keziah. “I’m not *finished* with them.”',
    'what does bor mean|why do you call me bor|why bor|what is bor':
      '“That’s what you say,” says Keziah, “when you don’t know the name, and you’ve took to the *face*.”',
    'why do you say item|why item|what is item|why always item':
      '“It keeps them from running into each other,” says Mr Lusk. He means his *thoughts*.',
    'what is porto bello|where is porto bello|what was porto bello':
      '“That’s hot,” says Keziah, “and that belonged to the Spanish, and then we’d broke it.”',
    'what is chatham chest|what is chest|what is pension for':
      '“That’s a box for them who’ve left a bit of theirselves at sea,” says Keziah. “Four pound for a hip. You get more for an *arm*, but then you can’t count that.”',
    'who else is in gaol|are there other prisoners|who else is here|is anyone else locked up':
      '“There was a man who took a ham,” says Keziah. “He’s gone. You can still *smell* him.”',
    'what is under-sheriff|where is sheriff|who is real sheriff|who is your boss':
      '“There’s a Sheriff above me,” says Mr Lusk. “He’s at Bath. He is always at *Bath*.”',
    'is it cold|what is weather like|is it raining|what is weather':
      '“That’s backing,” says Keziah. She hasn’t looked. “You’ll want that *window* shut by Sunday.”',
    'who made rail|who made it|who polished rail|who paid for rail|who made rail on gallows':
      '“I did,” says Mr Lusk. “Of an evening. It’s *pear*.” He takes out his handkerchief, and wipes nothing off it.',
    'what happens to people born on seventh|what about people born on seventh|people born on seventh|what about birthdays|what happens to birthdays':
      '“They’re to go straight on to the *next* one,” says Mr Lusk. “I don’t say that it can’t be done. One would have liked a run at it.”',
    'why thank him|who thanks man for rail|why did you thank him|why like rail|why do you like rail':
      '“I know what that is,” says Keziah, “to put out your hand, in a blow, and there’s nothing *there*.” She looks at her apple. “On the stairs,” says Keziah.',
    'when did you notice|when did she notice|when did you see it|when did keziah notice|when did you find out':
      '“I see that the day he wrote it,” says Keziah. “I thought, shall I *say?* And then I thought, no, they’re so busy.”',
    'does law say anything about days|does law say anything|what does law say|what does act say about it|is there law about missing days':
      '“It says that nobody’s to be the worse for it,” says Mr Lusk. He has it by heart, and he has tried it on *everybody* in this room, and it won’t go.',
    'is apple evidence|is apple evidence too|is that evidence':
      '“Not until the *core*,” says Mr Lusk. He has a small bag ready.',
    'why didn’t you check calendar|why build it before you checked|how come you built it before you checked|why build gallows first|didn’t you check calendar':
      '“One begins with the *wood*,” says Mr Lusk. “I’ve never known a Monday that didn’t come.”',
    'can’t hang her on day that isn’t there|can we hang her on day that isn’t there|hang her on day that doesn’t exist|can you hang her on day that isn’t there':
      '“One can’t do anything on it,” says Mr Lusk. “I’d thought of getting some *sleep* there.”',
    'what happens to me if it was mistake|what happens to me|what if it was my mistake':
      '“A clerk who has made one mistake is a man who makes *mistakes*,” says Mr Lusk. “I’d have to find another. They blot.”',
    'why are you eating apple|why eat apple': '“That was on the tree,” says Keziah, “and I had a minute.”',
    'where is key|who has key': '“On my belt, item,” says Mr Lusk, and puts a hand on it, to hear it *jingle*.',
    'how long has she been in prison|how long have you been in prison|how long in cell':
      '“Since Lammas,” says Keziah. “That’s a good dry cell. I’ve had *berths* that were worse.”',
  },
  scenes: {
    opening: {
      'did you do it|did keziah do it|is she guilty|did she do it|are you guilty':
        '“I had the coat on,” says Keziah. “They’ve got that right. That’s about all they *have*.”',
      'what did you do|what did keziah do|what has she done|what did she do':
        '“I put my brother’s coat on,” says Keziah, “and went and drew his pension. Eight year. They always said, *mind how you go, Ned*.”',
      'why is there no monday|why no monday|why is there no seventh|why no seventh|why isn’t there monday':
        '“After Wednesday the second comes Thursday the fourteenth,” says Mr Lusk. “The seventh is one of those that the King is taking. It won’t *happen*.”',
      'what happens to eleven days|where do eleven days go|where do days go|what happened to eleven days':
        '“They’re struck out,” says Mr Lusk. “One goes to bed on the second, and gets up on the fourteenth, and is not to ask for *breakfast*.”',
      'what happens if there’s no seventh|what happens now|can they still hang her|can she go free|will she go free|can she go free now|is she free':
        '“On *this* paper nobody can hang her,” says Mr Lusk. He looks at the clock. “There would have to be another.”',
      'what does warrant say|what’s in warrant|what is written on warrant':
        'That the prisoner shall hang, on Monday, the seventh of September, 1752, at eight in the morning. It’s beautifully spaced. There isn’t a *blot* on it.',
      'who am i|what am i|what’s my job|what is my job':
        '“You’re the clerk, bor,” says Keziah. “You wrote me down. I’ve never been done so *neat*.”',
      'can he write new one|can you write new one|can i write new one|can you write new warrant|write new warrant':
        '“Not I,” says Mr Lusk. “It takes a magistrate. Item: there’s *one*.” He looks out at the dark.',
    },
    keys: {
      'are you ned|you are ned|are you edward|you’re edward':
        '“They asked me that on a Bible,” says Keziah. “You were there, bor. You wrote down what I *said*.”',
      'is there really brother|is there brother|do you have brother|does ned exist|is ned real':
        '“There’s his *coat*,” says Keziah.',
      'what happened to your brother|what happened to ned|is ned dead|is your brother dead':
        '“He came ashore, and he was married,” says Keziah. “When she died he hung that coat up. Nobody’s seen him *since*.”',
      'did i mean seven|did i mean it|did i do it on purpose|did i mean seventh':
        '“Don’t you ask *me*, bor,” says Keziah. “I only know that’s a handsome seven. You didn’t hurry that.”',
      'what happens if magistrate signs|what if magistrate signs|what happens if he signs|what happens if he gets back in time':
        '“Then I’ve got till *breakfast*,” says Keziah.',
      'how much did you take|how much money did you take|how much did you steal|how much was it|how much did she take':
        '“Four pound a year, eight year,” says Keziah. “I never had so much as a *hat* out of that. That all went on the one stone.”',
      'where would you go|where would you go if i open this|if i open door where would you go':
        '“As far as the *water*,” says Keziah. “After that I’d want asking.”',
      'are you angry with me|are you angry|are you cross with me':
        '“That’s a beautiful seven,” says Keziah. “I’d have that on a *wall*.”',
      'does limp hurt|does limp hurt when it’s cold|does it hurt in cold|does your hip hurt':
        '“That don’t *know* that’s a copy,” says Keziah.',
      'who told them|who sold you out|who told them at chatham|how did they catch you':
        '“There was a new clerk,” says Keziah. “He looked *up*.”',
      'how long do you have to wear coat|how long did you wear coat|how long to learn coat buttons':
        '“Eleven year,” says Keziah. She does up the top one. “So they *tell* me.”',
      'is there anybody i should write to|who should i write to|who would you like me to write to':
        '“There’s only one who’d mind,” says Keziah, “and she never could abide a *letter*.” She’s looking out, to where the yew is.',
      'why limp|why are you limping|why do you limp|does your leg hurt':
        '“Got to keep in *practice*,” says Keziah. She sits down rather slowly, and lifts the leg up after her with both hands.',
      'what happens at midnight|what happens if he is late|what if he doesn’t come back':
        '“Then that’s the fourteenth,” says Keziah, “and I’m a woman with an old bit of *paper*.”',
      'does coat fit|is that your coat|whose coat is it|why does coat fit':
        '“We were always of a size,” says Keziah. “Ned’s a bit broader when he’s *asked* something.”',
      'what did mary look like|who was mary|who is mary|tell me about mary':
        '“Ned’s wife,” says Keziah. “Red hands. She sewed for the whole of the harbour. She’d bite off a thread as though that had *said* something.”',
      'why didn’t you defend yourself|why not tell court|why say nothing|why didn’t you speak':
        '“They only asked the one question,” says Keziah, “and that was the wrong way *up*.”',
      'where will you go|where would you go|what will you do when you’re free|what will you do tomorrow':
        '“Up to the yew,” says Keziah, “with a *bucket*. There’ll be eleven days of birds.”',
      'are you cold|are you comfortable|do you need anything':
        '“You could talk, bor,” says Keziah. “That’s the *quiet* I’m not used to. There was four hundred of us. He say.”',
      'will he find magistrate|will magistrate sign|will he make it':
        '“He’ll be there on the *minute*,” says Keziah. “There’s nothing else he know how to be.”',
      'how did you learn to button|who taught you to button|who taught you to button coat|why button it like that|how did you learn to button it like that|how do you button without looking':
        '“In the dark,” says Keziah, “with a *bell* going.” She does the top one. “Ned, that was. I was stood very near.”',
      'what happened to your leg|what happened to your hip|how did you hurt your leg|how did you get limp':
        '“I slept on that,” says Keziah. She thinks. “For about thirteen *year*.”',
      'where does it hurt|where does it hurt when you limp|where hurt':
        '“*There*,” says Keziah. She has put her thumb to the place before she thinks. She takes it away. “That’d be where Ned’s hurt,” says Keziah. “I’d suppose.”',
      'how long will lusk be|when will lusk be back|how long until he’s back|when does he come back|how fast is his horse|how long will he take|when will he be back':
        '“That’s nine mile there, and nine mile back,” says Keziah, “and he’ll get down and *walk* at the bridges.”',
      'does it get warm|is it ever warm|does it ever get warm here|does it ever get warm|does it ever get warm in this place':
        '“That did on Tuesday,” says Keziah. “Then we had all the *herring* back.”',
      'what is on ticket|what is written on ticket|what does ticket say|what does it say on ticket':
        '*Thirkettle, E.*, it says, and under that, *coat, one*. You’d had some ticket left over. You had put in a small *anchor*. You can’t think why.',
      'will you miss ned|do you miss ned|do you miss your brother|do you miss him':
        '“I see him of a Lady Day,” says Keziah. She turns up the collar. “He keep his *hat* on.”',
    },
    brig: {
      'can they hang her here|can he hang her here|is it legal here|can she be hanged here':
        '“Here the seventh hasn’t *been*,” says Captain Brask. “It comes on Monday. I’m very sorry. I had always thought of that as a good thing about her.” He pats the ship.',
      'what is idea|what is mr lusk’s idea|what is lusk’s idea|why are we on ship|why did he bring us here|what does mr lusk want':
        '“Ashore the seventh is gone,” says Mr Lusk. “Aboard this ship it’s on Monday, and I have a warrant for it.” He waits. “I thought of that by *myself*,” says Mr Lusk.',
      'what happens if she swims ashore|what if she swims ashore|what happens if she goes ashore|what if she escapes':
        '“Then it’s the fourteenth,” says Mr Lusk, “and I’ve no *paper* for it.”',
      'what happens on monday|what will happen on monday|what happens on seventh':
        '“At eight, from the yard,” says Mr Lusk. “Item: you read out the warrant. Item: I shall have sent for the *rail*.”',
      'why did magistrate not sign|why didn’t magistrate sign|what did magistrate say|why would magistrate not get up':
        '“He put his head out,” says Mr Lusk, “and asked whether there was a *fire*.”',
      'how many days has she got|how many days|how long has she got|how much time has she got':
        '“Four,” says Captain Brask. “Today’s the third. I can’t give her any more than that, but they’re good ones. They’ve hardly been *used*.”',
      'why does lusk want to hang her|why do you want to hang her|why does he want to hang her':
        '“*Want?*” says Mr Lusk. He looks at the word from both sides, as one looks at a coin from abroad.',
      'who signs log|who signs it|who writes log': '“I do,” says Captain Brask. “On Sundays also the *cook*.”',
      'why did magistrate say no|did magistrate know it was wrong|what did magistrate say':
        '“He said that he had lost eleven days already,” says Mr Lusk, “and was not going to lose his *sleep*.”',
      'what happens if ship sails|what if ship sails before monday|when is your tide|can ship sail':
        '“Then Monday would be at *sea*,” says Captain Brask. “It’s very hard to find one there.”',
      'did anybody ask you to do this|who asked you to do this|did anyone tell you to do this':
        '“Nobody asked me *not* to,” says Mr Lusk. The water runs out of his sleeve.',
      'is that what you want|do you want to hang her|do you want this':
        '“It isn’t a thing that one *wants*,” says Mr Lusk. “It’s a thing that one is for.”',
      'why is she still prisoner|why can’t she go|isn’t she free|why isn’t she free':
        '“Item: there’s no warrant to hang her today,” says Mr Lusk. “Item: there’s none to let her *go*.”',
      'is this legal|can you do that|is that allowed|can you hang her here|is he allowed to do that|is he allowed|allowed on swedish ship':
        '“It’s the King’s prisoner, on the right day,” says Mr Lusk. “It’s only the *wood* that’s Swedish.” He looks as though he’d rather that you had found something.',
      'why do you help him|why do you let him|why did you agree|why are you helping':
        '“If I don’t know what to do,” says Captain Brask, “I make *soup*, and see who stays.”',
      'what is really date|what day is it here|what date is it here|what day is it':
        '“The third,” says Captain Brask. “Over there it’s the fourteenth. They’ve had a shower, and somebody has painted a *door*.”',
      'what does hoppet mean|what is ship called|what is name of ship':
        '“*Hope*,” says Captain Brask. “She leaks a little.”',
      'who is fifth plate for|who is extra place for|why five bowls|who is fifth spoon for|why five places':
        '“It’s only a *spoon*,” says Captain Brask. He gives it a rub with his thumb.',
      'have you been on ship before|do you like ships|what do you think of ship':
        '“Never set foot,” says Keziah. She has just put right three ropes, in passing, as one straightens a picture.',
      'why is she smiling|why are you smiling|are you happy': '“That *move*,” says Keziah. She means the floor.',
      'where does she sleep|where will she sleep|where do we sleep|is there bed':
        '“In the sail locker,” says Keziah. “That’s *dry*. I mean, I’d suppose.”',
      'what does ännu mean|what does annu mean|what is that word|what does word mean':
        '“*Still*,” says Captain Brask. “Or *yet*. We have only the one word, and one has to look at the face.”',
      'whose law counts|whose law is it|whose law counts on boat|which law counts here|what is law here|what law counts on ship':
        '“There’s the King’s,” says Captain Brask, “and there’s mine. Mine is that one *rinses* the bowl.”',
      'what does dog think|what does dog think happened|does dog know|why did dog bark|why is dog barking':
        '“He’d been promised a bone for the *tenth*,” says Keziah. “I’d bark.”',
      'how fast can ship leave|how fast can we leave|how fast is she|how fast can this thing leave|how fast is this ship':
        '“With a wind, at once,” says Captain Brask. “Without a wind, at once also. But then it’s a good deal *slower*.”',
      'how far is sweden|how far to sweden|how long to sweden|how long does it take to sweden':
        '“Nine days,” says Captain Brask. “You’d be there two days before you *started*.”',
      'do you get your birthday twice|birthday twice|do we have birthday twice|do we get two birthdays|can i have two birthdays':
        '“If one’s a good *rower*,” says Captain Brask. Mr Lusk, who had been looking at the yard, has begun to look at the boat.',
      'how can it be third|how can it be 3rd|how can it be 3rd over here|how is it third here|why is it third here|how can it be two dates':
        '“On the land it’s the King’s day,” says Captain Brask. “This is only the one that was *next*.”',
      'why do you want this|why want this so badly|why do you want this so badly|why do you want to hang her so badly':
        '“I don’t want it,” says Mr Lusk, astonished. “I only want it to have *been*.”',
      'what do you think of hanging|what does captain think of hanging|do you like hanging captain|what do you think of hanging captain':
        '“It’s a very short way to go,” says Captain Brask, “with so many people to see one *off*.”',
      'what is in soup|what soup is it': '“Peas,” says Captain Brask, “and a bone that we have known for some *time*.”',
      'captain will you help us|will you help us|will you let them hang her':
        '“It’s my yard,” says Captain Brask. “I have *sails* on it. Nobody has yet asked me in Swedish.”',
      'how long will you stay here|how long do we stay here':
        '“Until the wind has a *date* for us,” says Captain Brask.',
    },
    paper: {
      'can’t read|can he not read':
        '“I know them all by *heart*,” says Mr Lusk. It’s some time before he can get out the rest. “It isn’t the same,” says Mr Lusk.',
      'did he hang|was he hanged|did robert hang|did robert pask hang|was robert pask hanged|did you hang him':
        '“At eight,” says Mr Lusk. “It was my first. I was so anxious not to be *late*.”',
      'why did he ride so fast|why was he riding so fast|why so fast|why did rider ride so fast':
        '“For nine shillings’ worth of rope?” says Mr Lusk. “I have *asked* myself.”',
      'why cross at top|why is there cross|why cross|what is cross for':
        '“So that I’d know which way up to *worry* about it,” says Mr Lusk.',
      'how old was he|how old was robert|how old was robert pask|how old was boy':
        '“Sixteen,” says Mr Lusk. “He’d be thirty-three. I do the *sum*, every September.”',
      'who read them to you|how did you learn them by heart|who read them to you first time|how did you learn them|how do you know forms|how did you learn forms|how do you know law':
        '“My mother,” says Mr Lusk. “She couldn’t either. She had them off the curate, through a *wall*.”',
      'what did robert look like|what was robert like|what did he look like':
        '“He’d a good deal of *wrist*,” says Mr Lusk. “He was going to be tall.”',
      'did man stay|did he say anything|did rider stay|did rider say anything|what did man on horse do':
        '“He took off his hat,” says Mr Lusk. “I thought that it was for the *occasion*.”',
      'does anybody else know|does anyone else know|who else knows':
        '“Mrs Pask has never asked,” says Mr Lusk. “She *bows*.”',
      'since when did you know|did you know then|when did you know|you knew since when':
        '“One doesn’t ride like that,” says Mr Lusk, “for one and *sixpence*.”',
      'why did you keep it|why keep paper|why did you keep that paper':
        '“One keeps a bill,” says Mr Lusk, “until one has seen it *paid*.”',
      'who gave you job|how did you get job if you couldn’t read|did they not ask|who gave you job if you couldn’t read':
        '“They asked whether I could *write*,” says Mr Lusk. “I said, quite as well as I could read.”',
      'do you want me to lie|are you asking me to lie|are you asking me to read it or to lie':
        '“I am asking what it *says*,” says Mr Lusk. And after some time: “You’re very kind, as a rule.”',
      'is tonight night for it|tonight or after monday|should i read it tonight':
        '“I’d be obliged,” says Mr Lusk, “if it were *before*.”',
      'what does it say|what does paper say|what is written|what is written there|what is it about':
        '“That’s what I had been hoping that *you’d* say,” says Mr Lusk.',
      'can you read|can’t you read|you can’t read|why can’t you read|did you never learn to read':
        '“I know them to *look* at,” says Mr Lusk.',
      'who was robert pask|who was robert|who was boy|what did he do':
        '“It was a pear tree,” says Mr Lusk. “It came up again, in the spring. I go and *see* it.”',
      'what happened|what happened to him|did you hang him|did you hang robert': '“At eight,” says Mr Lusk.',
      'why me|why ask me|why do you ask me|why did you come to me|why come to me|why did you come to me with it':
        '“You don’t put in anything that isn’t *there*,” says Mr Lusk. “That’s what I’ve always said of you.” He looks at the paper. “You might wish to.”',
      'why did you never ask|why not ask anyone|why didn’t you ask|why wait':
        '“Then it’d have *said* something,” says Mr Lusk.',
      'who else knows|does anyone know|did you tell anyone|does your wife know':
        '“There’s a horse,” says Mr Lusk, “that gave me a look.” He isn’t joking. He has never known how.',
      'what do you think it says|what do you think it is': '“Nine shillings,” says Mr Lusk. “On *weekdays*.”',
      'how did you get this job|how did you become sheriff|how do you do your job':
        '“My mother read it all to me,” says Mr Lusk, “until I had it. She thought that I’d be a *bishop*.”',
      'do you really want to know|do you want to know|are you sure|do you really want me to|are you sure you want to know':
        '“I’ve wanted to for seventeen years,” says Mr Lusk. “I’ve also wanted *not* to. They’ve been company for each other.”',
      'who was man on horse|who was rider|who was he on horse|who brought paper|who gave you paper':
        '“I gave him a shilling,” says Mr Lusk. “He looked at me so strangely. I’ve always thought that it must have been too *little*.”',
      'how long have you carried this|how long carried it|how long have you had it|how long in your pocket|how long have you carried it':
        '“Seventeen years,” says Mr Lusk. “Four *coats*.” He moves it over himself, each time, before the tailor comes.',
      'did robert say anything|did he say anything|what did he say|what did robert say|what were his last words':
        '“He said, *There’s a man coming*,” says Mr Lusk. “He had very good eyes.”',
      'when did you find out|when did you find out you can’t read|when did you know you can’t read':
        '“At five,” says Mr Lusk. “We were all given slates. Everybody else’s seemed to be *saying* something.”',
      'did you ever ask anyone else|did you ask anyone else|have you asked anyone else|ever asked anyone':
        '“I showed it to the rector, once,” says Mr Lusk. “I kept it folded. I asked him whether it looked *serious*.”',
      'does it have seal|does it have seal on it|is there seal|is it sealed|has it got seal':
        '“There’s a bit of something *red*,” says Mr Lusk. “I’d hoped that it might be jam.”',
      'was he first|was he your first|was robert first|was he first one you hanged|was he first one':
        '“He was the first,” says Mr Lusk. “I’ve kept a list. I began it with the *second*.”',
      'did his mother come|did his mother ever come|what about his mother|did he have mother|did his mother know':
        '“There was a pear on my step,” says Mr Lusk, “the first year that the tree bore again. I’ve never been able to make out what it *said*.”',
      'did you pick me because|did you pick me because i read nicely|did you pick me because i wouldn’t laugh|did you choose me|why did you pick me|did you pick me':
        '“You copied out the old register,” says Mr Lusk, “and where it said *the felon*, you put, *the late Robert Pask*.” He smooths the paper. “Somebody read it to me. I didn’t report it.”',
      'what do you hope it is|what do you hope it says|what do you want it to say|what do you hope':
        '“I hope that he was riding to see his *sister*,” says Mr Lusk. “And that somebody had asked him just to hand that in on the way.”',
      'what does paper say|what is written on paper':
        'Four pieces, a seal, and not many lines. He’s holding out the lot of them to you. He has never once *looked* at it.',
      'why can’t you sleep|why are you awake':
        '“It’s the rail,” says Mr Lusk. “I keep thinking that I can feel the *grain*.”',
      'can you read|why do you never read':
        '“I have everything by *heart*,” says Mr Lusk. It takes him some time to say the next thing, and then he doesn’t.',
    },
    gale: {
      'who is edward thirkettle|who is edward|who is ned|who is brother|are you ned|are you edward|you are ned|you’re edward':
        '“*I* am,” says Keziah. “Since I was nineteen. I only ever put Keziah on to go to the *shops*.”',
      'why won’t she say it|why not say it|why don’t you tell them|why don’t you tell judge|why doesn’t she tell them|why not tell judge|why don’t you say it':
        '“If I’m Ned, then Mary never had a husband,” says Keziah. “They’d have four letters off her with a chisel. I’ve got a neck, bor. She’s only got the *stone*.”',
      'what is burford|what’s burford|who is burford|what was burford':
        '“Seventy guns,” says Keziah, “and the best foretop in the fleet. I’d know her now by the *squeak*.”',
      'what happens if she tells them|what if she tells them|what happens if you tell them|what happens if she says it|what happens if she doesn’t say it|what happens if you don’t tell them|what happens if she keeps quiet':
        '“If I say that, I walk out of there,” says Keziah, “and past me, going in, there’s a man with a *chisel*. If I don’t, I hang at eight, and Mary stay married.”',
      'is she innocent|are you innocent|is keziah innocent|is she guilty':
        '“She has drawn her own pension,” says Captain Brask, “in her own coat. I don’t know what one *calls* that, in England.”',
      'what is crime|what’s left of crime|so what is crime|what did you do wrong': '“Owning *up*,” says Keziah.',
      'were you happy|were you happy up there|what did it feel like up there|how did it feel up there':
        '“I was *thirty*,” says Keziah.',
      'did vicar know|did anyone else know|who else knew|did anybody know':
        '“The parson married us,” says Keziah. “He’d a cold. He never once looked up off the *book*.”',
      'what else does it say on stone|what does stone say|what is on her stone':
        '“*Mary*,” says Keziah, “*wife of E. Thirkettle, mariner*. And there’s a bit of room left underneath.”',
      'where was it|who carried you down|where did you get hurt|what did burford do to you|how did you get hurt':
        '“Porto Bello,” says Keziah. “They carried me as far as the surgeon. Then I got up, and *walked*. I didn’t want him looking.”',
      'is that what you want|what do you want me to do|do you want me to tell them':
        '“I want her stone let *be*,” says Keziah. “The rest of me’s had a lot of use.”',
      'why didn’t you tell them|why not tell court|why not say so|why don’t you tell truth|why didn’t you say':
        '“They’d have fetched a *chisel*,” says Keziah.',
      'did mary know|did your wife know|did she know you were woman': '“She let out my *breeches*, bor,” says Keziah.',
      'how did you hide it|how did nobody notice|did nobody know|how did you fool them|how did nobody find out|how did no one find out':
        '“There’s four hundred men on a ship,” says Keziah, “and not one of them look at anything but his *dinner*.”',
      'why did you go to sea|why join navy|why become ned|why dress as man':
        '“I saw one come in,” says Keziah. “I was nineteen. I had a basket of washing. I put that *down*.”',
      'why did you stop|why stop being ned|why go back to dress|why did you stop being edward':
        '“He was *hers*,” says Keziah. “I’d got nobody to be him for.”',
      'how did you meet mary|where did you meet mary|how did you meet':
        '“I’d a shirt wanted mending,” says Keziah. “Then I’d got nineteen. I used to tear them on the way *over*.”',
      'does lusk know|did he hear|did lusk hear|does sheriff know':
        '“He’s asked for a *third* bucket,” says Captain Brask. “I don’t think that he hears us.”',
      'are your hands all right|are you hurt|does it hurt':
        '“That’s only the *skin*,” says Keziah. “The rest’s singing.”',
      'can i tell them|should i tell them|can i tell lusk|may i tell':
        '“That’s mine to say, bor,” says Keziah. “If somebody was to ask me *straight*.”',
      'what was battle like|what was porto bello like': '“Loud,” says Keziah. “And then they gave us an *orange*.”',
      'what was it like on burford|what was burford like|what was ship like|what was life on burford like':
        '“*Damp*,” says Keziah. “There was four hundred of us. I could tell you who was coming by his feet.”',
      'how long were you on burford|how long were you in navy|how long were you sailor|how long at sea':
        '“Nine year in her,” says Keziah. “I could find my way about that ship in the dark, if they hadn’t gone and built a *wharf* with her.”',
      'what happened to your hip|how did you get hurt|what happened to your leg|how did you get wounded':
        '“I’d stopped to look at the sunrise,” says Keziah. “That was very fine. There was *two* of them. One had come out of a Spaniard.”',
      'does hip still hurt|does it still hurt that bit in your hip|does your hip hurt|does it hurt your hip':
        '“Only when that’s going to *rain*,” says Keziah. It’s running off her chin. “So I’ve had my money’s worth.”',
      'would you rather hang|would you rather hang than say it|would you rather die than say it|rather hang than say it':
        '“I’d *rather* have my supper,” says Keziah. “They never put that in, do they, when they ask you.”',
      'what did stone cost|how much was stone|what did it cost|how much did stone cost|what did whole stone cost':
        '“Two and tuppence,” says Keziah. “They asked, would I want an angel. I said, she’d only have that *dusting*.”',
    },
    seventh: {
      'will you hang her|will you really hang her|will he hang her|are you going to hang her|will lusk hang her':
        '“It says so,” says Mr Lusk. He has gone rather white about the mouth. “It *does* say so?”',
      'what will lusk do|what will mr lusk do|what happens after eight|what happens when i read it|what will he do':
        '“What you *read*,” says Mr Lusk. “To the letter. I’ve never in my life done anything else.”',
      'who is to be hanged on warrant|who is on warrant|whose name is on warrant|what name is on warrant|who does warrant name':
        '*The prisoner*, it says, and then comes a line with nothing on it, for what she answers when she’s asked. You ruled that line yourself. You left plenty of *room*.',
      'what happens if captain cuts cable|what happens if we cut cable|what if he cuts cable|what happens if you cut cable':
        '“Then the tide takes us,” says Captain Brask, “and it’s *September* for as long as we like.”',
      'is she afraid|are you afraid|is keziah afraid|are you scared':
        '“I’ve been higher up than that,” says Keziah, with her eye on the yard, “in a worse *wind*.”',
      'can you find r|where is r|can you see r':
        'His finger goes down the page, and stops. “There,” says Mr Lusk. “*Rex*,” you read. “Is it?” says Mr Lusk. “I had so thought that it’d be *rope*.”',
      'is magistrate there|is magistrate here|where is magistrate|did magistrate come':
        '“He has sent word,” says Mr Lusk, “that by his reckoning it was *last week*.”',
      'what time is it in sweden|does anyone know what time in sweden|what time is it on ship':
        '“*Breakfast*,” says Captain Brask.',
      'can you stand it if both are true|can both be true|what if both are true':
        '“I have only the one *column*,” says Mr Lusk.',
      'where are we|what country is this|is this england':
        '“That,” says Captain Brask, “is a thing that one might ask *loudly*.”',
      'what does it say|what does warrant say|what is written there|what is on paper':
        'It says what you wrote. There’s a line at the top for the prisoner’s name, to be asked for and answered. There’s a good deal of *whereas*. It would take you about a minute.',
      'do you want to do this|do you want to hang her|must you do it':
        '“I’m very well *prepared*,” says Mr Lusk. There’s some soap on his ear. His hands aren’t fit to shave with.',
      'are you ready|are you afraid|are you scared|are you all right':
        '“That’s a nice *day* for it,” says Keziah. She’s looking at the yew.',
      'what is axe for|why axe|what are you going to do with axe':
        '“It’s for *wood*,” says Captain Brask. It’s a hemp cable.',
      'is there wind|can we sail|can ship sail|how would we get out':
        '“There’s no wind,” says Captain Brask. “But the tide is going. It’s only that we’re *tied* to England.”',
      'any last words|last words|do you want to say something':
        '“There’s a man over there selling them,” says Keziah. “I’d like to hear how they come *out*.”',
      'how much time|how long do we have|what time is it':
        '“Fifty seconds,” says Mr Lusk. He has never before said it as though it were *few*.',
      'will you do what i read|will you really do what it says|do you trust me':
        '“You’ve never made a mistake,” says Mr Lusk. It’s not clear whether he’s telling you, or *asking*.',
      'why is rail here|why did you bring rail|who brought rail':
        '“It would have been a *pity*,” says Mr Lusk, “just to leave it there.”',
      'can captain read it|can brask read english|can brask read warrant|can anybody else read it':
        '“I read Swedish,” says Captain Brask, “and *clouds*.”',
      'what are people doing|who are those people|why are they watching|who is on quay':
        '“There’s the baker, and there’s Mrs Pask,” says Keziah. She stops. “She come to all of them,” says Keziah. “She stand at the *back*.”',
      'is there mistake in it|did i leave another mistake|is there another mistake|any other mistakes|did i leave another one':
        'You go down it with your thumb. There isn’t one. There’s only the line at the top, that’s been left open, with *To be asked* beside it in your own hand. You always leave that open. It looks so *clean*.',
      'why won’t he look at rope|why don’t you look at rope|why not look at rope|why doesn’t he look at rope':
        '“I know what it *says*,” says Mr Lusk. It’s the one thing on this ship that he has never needed read to him.',
      'what are you thinking|what are you thinking about|what is on your mind|what are you thinking keziah':
        '“That my washing’s out,” says Keziah. “That’s been out since *July*.” She looks up at the sky over Marram, and seems to think that it might stay out.',
      'how sharp is axe|is axe sharp|is that axe sharp|how sharp is that axe':
        '“It goes through *cheese*,” says Captain Brask. He tries it with his thumb, and doesn’t look at the cable. “It goes through a good deal of the table.”',
      'does it say england|does it say where|what does it say about place|what place does it say|where does it say':
        '*At Marram*, it says, *at the accustomed place*. You look across at the gallows. There’s nobody on it but a gull. “One could get accustomed to *this*,” says Mr Lusk, not hopefully.',
      'what time by swedish clock|what time is it by swedish clock|what time is it on ship|what is swedish time|what does captain’s clock say':
        '“It’s the *same* time,” says Captain Brask. “Nobody has ever quarrelled over the minutes. It’s only the days that they want.”',
      'can we cut cable|should we cut cable':
        'Captain Brask has the axe in both hands, and is looking at you. He won’t do it until you’ve *nodded*.',
    },
  },
  cast: {
    keziah: {
      'where you from|where you born|where you grow up':
        '“The back of a boat shed,” says Keziah. “You could see *out*.”',
      'what you do for living|what your job|what your trade':
        '“Washing,” says Keziah. “That’s all sails, if you *think*.”',
      'favourite|what you like': '“Four in the morning,” says Keziah, “with nobody about, and the wind gone *round*.”',
      'do you like me|do you trust me':
        '“You share an apple fair,” says Keziah. “I’ve sailed with— I’ve *known* men who didn’t.”',
      'do you believe in god|do you pray|are you religious': '“When there’s a rope,” says Keziah, “I hold the *rope*.”',
      'can you sing|do you sing|what you sing':
        '“Ned know some,” says Keziah. “There’s one about a bishop. I’d have to put my *hand* over the end.”',
      'can you read|can you write':
        '“I do a cross,” says Keziah. “Ned do a cross as well. That was *noticed*, in court.”',
      'do you sleep|did you sleep': '“Four hours, and then I’m up and looking for the *bell*,” says Keziah.',
      'were you married|are you married|ever been in love':
        '“Fifteen year,” says Keziah. She looks as if she’d trodden on something. “I *lived* with them,” she says, “fifteen year.”',
      'do you hate lusk|do you hate him|are you angry with lusk':
        '“You can’t hate a man who’s *sanded* something for you,” says Keziah.',
      'do you have children|have you kids': '“There was a cat,” says Keziah. “He’d *her* nose.”',
    },
    lusk: {
      'where you from|where you born|where you grow up': '“Marram,” says Mr Lusk. “Item: the *back* of it.”',
      'favourite|what you like': '“A quarter *past* eight,” says Mr Lusk.',
      'do you like your job|do you like hanging|do you enjoy it':
        '“I like the *list*,” says Mr Lusk. “First this, and then that. It’s only the last thing on it.”',
      'do you like me|do you trust me':
        '“I’ve signed whatever you gave me for nine years,” says Mr Lusk. It seems to strike him for the first time.',
      'are you married|have you wife|ever been in love':
        '“There was a Miss Utting,” says Mr Lusk. “She wrote to me.” He straightens his cuffs. “I never *answered*.”',
      'do you have friends|who your friends': '“There’s the man who does the clock,” says Mr Lusk. “We *nod*.”',
      'how many people you hanged|how many hanged': '“Nineteen,” says Mr Lusk. “The fourth had kippers.”',
      'do you sleep|did you sleep': '“From ten until I hear the *horse*,” says Mr Lusk. There is no horse.',
      'what you have for breakfast|have you eaten|are you hungry':
        '“An egg,” says Mr Lusk. “I couldn’t tell it what it was *for*.”',
      'do you believe in god|do you pray|are you religious':
        '“I have the whole of the Psalms,” says Mr Lusk. “You may say a *number*.”',
    },
    brask: {
      'where you from|where you born|where you grow up':
        '“Gävle,” says Captain Brask. “There’s a river, and on the river there are *logs*. One gets ideas.”',
      'favourite|what you like': '“The evening before,” says Captain Brask. “It doesn’t matter *what*.”',
      'how long you sail|how long you captain|how long at sea':
        '“Forty-one years,” says Captain Brask. “Once I was early.”',
      'do you like england|what you think of england': '“It’s very near,” says Captain Brask. “I mean, to *itself*.”',
      'are you sad|are you lonely|do you miss her|do you miss your wife':
        '“Not yet,” says Captain Brask. He has had a great deal of practice in saying it.',
      'do you like me|do you trust me': '“You finished your *soup*,” says Captain Brask.',
      'do you have children|have you kids':
        '“A girl, in Gävle,” says Captain Brask. “She says, Papa, come *home*, it’s the nineteenth. I say, I’ll look.”',
      'where is crew|how many crew|where are your men|who else is on ship':
        '“There’s the mate, and there’s a boy,” says Captain Brask. “The mate has one arm in a *sling*, and the boy has gone to see the gallows.”',
      'what in soup|what your recipe':
        '“Peas,” says Captain Brask, “and the bone of something, and then one goes *away* from it.”',
      'can you help us|will you help|are you on our side|whose side are you on|which side are you on|whose side are you on captain':
        '“I’m on the side of the *third*,” says Captain Brask.',
    },
  },
};
