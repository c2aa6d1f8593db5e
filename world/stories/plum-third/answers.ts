/*
 * Holds the canned replies for one story as plain data, with no lookup code of its own. Each entry
 * pairs a key, made of several phrasings of one question joined by "|", with the single reply they
 * share. The entries are grouped by reach: "tale" has no scene or speaker attached, "scenes" is
 * split by scene id, and "cast" by character id. The same question can therefore have a different
 * reply in each group: "when is he coming" gives “Ten” under "tale" but “At ten” under the opening
 * scene. The import is type-only, so it leaves nothing behind at run time.
 */
import type { StoryAnswers } from '../../story';

/**
 * Phrasings are lower case without question marks, and many drop articles, as in "how did i put
 * bag down"; new ones should follow suit. Apostrophes are the curly ’, which cannot end the
 * single-quoted literals, and a few keys add a bare spelling too, such as "can’t" beside "cant".
 * The whole joined string is the property name, so the compiler rejects only an exact repeat of it
 * and says nothing when two keys share one phrasing. These keys enumerate in written order, so
 * moving an entry changes what a loop meets first. Asterisks inside replies mark the stressed
 * words and must stay paired.
 */
export const plumThirdAnswers: StoryAnswers = {
  tale: {
    'how many have you mended|how many of these have you mended|how many things have you mended':
      '“I don’t count them,” says Hana. “They’d only *compare*.”',
    'how did i put bag down|how did i put my bag down|what did you hear when i put it down|what did you hear':
      '“Twice,” says Hana. “You put it down; and then you went back, and put it down *properly*.”',
    'how long do i wait|how long do i have to wait|how long should i wait':
      '“Until it’s been too long,” says Hana. “Then you *pour*.”',
    'was bell right once|was it right once|who tuned bell before|was it ever right':
      '“It was right for one afternoon,” says Hana. “Nobody came *in*.”',
    'what if they don’t want to say anything|what if nobody wants to talk|what if there’s nothing they want to say':
      '“Then we’ve had a cup of *tea*,” says Hana. “I’ve built up a whole shop on less.”',
    'why did you pick me|why me|why did you choose me|why pick me':
      '“You wrote that you were no good with your hands,” says Hana, “and you’d *rubbed it out* so nicely.”',
    'is that plum tree|plum tree|what tree': '“It’s *a* tree,” says Hana. “The plums were its own idea.”',
    'what does he owe us|how much does he owe|what he owe': '“He’s *paid*,” says Hana. “I don’t give change.”',
    'what do i hold|what am i holding|why hold this|what part|hold what part|which part do i hold|hold what':
      '“That’s the *middle*,” says Hana. “If you let go, we’ll have a clock.”',
    'do you sleep upstairs|do you live here|do you live upstairs':
      '“There’s a bed over the clocks,” says Hana. “You get used to being *late*.”',
    'how much you charge|how much does it cost|what do you charge|what does it cost':
      '“A story,” says Hana. “A true one. I don’t give *change*.”',
    'when is he coming|when does gentleman come|when customer come':
      '“Ten,” says Hana. “He’ll stand outside until four minutes past. There’s a *lamp-post*.”',
    'how long you have shop|how long shop here|how old shop':
      '“Thirty-four years,” says Hana. “I only came in to have a *heel* done.”',
    'what happens when kettle boils|what happens then|why kettle|why wait':
      '“Then they tell you what’s really broken,” says Hana. “It’s never the *toaster*.”',
    'what is upstairs|what is in back|what other room': '“Things that are getting *used* to it,” says Hana.',
    'can i have break|can i sit|where do i sit':
      '“That one’s Gus’s,” says Hana. “That one’s nobody’s. I’d have *that* one.”',
    'who comes here|who are customers|how many customers':
      '“People who were just *passing*,” says Hana. “Some of them pass for weeks.”',
    'is it broken|can it be fixed|can you fix music box':
      '“It’s in forty pieces,” says Hana. “That isn’t *broken*. That’s only undecided.”',
    'what do i do|what should i do now|what do i do with it':
      '“You hold that,” says Hana. “When you’ve held it for a while you’ll want to know what it is. That’s when we *start*.”',
    'whose was it|whose is it|who does it belong to':
      '“It’s a gentleman’s,” says Hana. “It was somebody else’s *first*. He’ll get to that.”',
    'how old music box|is it old|is it very old|how old is it':
      '“1926,” says Hana. “There’s a date inside, and a *heart*, and another date with a question mark.”',
    'what song play|what tune|what does it play|what song|is there song in it|is there tune in it|does it play song':
      '“It gets as far as the sad part,” says Hana, “and then it thinks better of it.”',
    'why bell off key|why tune bell|why is bell wrong|why bell out of tune':
      '“So that nobody need be *right*, to come in,” says Hana.',
    'who broke music box|how did it break|what is wrong with it|who broke it':
      '“It got to the sad part,” says Hana, “and somebody shut the lid.”',
    'whose music box|who is gentleman|what gentleman called|what gentleman name':
      '“He’s down as *ten o’clock*,” says Hana. “He’ll tell us the rest himself. He’s been practising on the pavement.”',
    'why forty pieces|how many pieces':
      '“Thirty-nine,” says Hana, “and one that’s from a *clock*. I’m fairly sure that it’s happier here.”',
    'how long shop open|how old shop|when did you open':
      '“Nineteen years,” says Hana. “Somebody came in to ask the way. He’d a kettle with him.”',
    'why plum third|where are we|what street':
      '“Plum Street, at the third lamp post,” says Hana. “The second’s a *pear*.”',
    'what time open|when do we close|when do i finish': '“When the last one’s stopped *apologising*,” says Hana.',
    'what most people bring|what do people bring|what is strangest thing':
      '“A doorbell,” says Hana. “There was nothing the matter with it. Nobody’d *rung* it.”',
    'what cat called|whose cat|is there cat': '“He’s the lodger,” says Hana. “He’s never said.”',
    'is there tea|is there coffee|can i have coffee':
      '“Tea,” says Hana. “There’s a coffee machine on the shelf. It’s *not yet*.”',
    'why highest shelf|what not yet': '“They’ve come in too early,” says Hana. “So I keep them company.”',
    'what in my bag|why do you care about bag': '“I said don’t tell me,” says Hana. “I’m only *curious*.”',
    'does he know it’s in pieces|does he know it’s in forty pieces|does gentleman know|does he know it’s broken':
      '“He brought it in *three*,” says Hana. “He’s been very good about not asking.”',
    'what do i do when he’s talking|what do i do when he talks|what do i do while he talks|what do i do when hes talking':
      '“Something small,” says Hana. “With your *hands*. Nobody can say it to a face. They’ll tell anything to a teapot.”',
    'who had shop before|who had shop before you|what was shop before|whose shop was it|what was here before':
      '“It was a bank,” says Hana. “They went in rather a hurry. They never even took the *door*.”',
    'what if it can’t be mended|what if it cant be mended|what if i can’t mend it|what if we can’t fix it':
      '“Then he goes home with forty things,” says Hana, “instead of *one*.”',
    'how did you know about bag|how did you know about my bag|how could you tell about bag|what did you see about my bag':
      '“It didn’t make a noise,” says Hana. “Everybody’s makes a noise. They’re so glad to put it *down*.”',
    'am i paid in tea|am i paid|am i paid for this|do you pay in tea':
      '“You’re paid in *lunch*,” says Hana. “The tea’s only so that you’ll stay for it.”',
    'what happened to last apprentice|who was last apprentice|did you have apprentice before me|how many apprentices have you had':
      '“She does *zips*, now, on Harbour Street,” says Hana. “People go in with an anorak, and come out, and ring their sister.”',
    'what if he thinks it’s worthless|what if he really thinks it’s worthless|why does he say it’s worthless|why does he say worthless':
      '“He’s moved house with it six times,” says Hana. “I’ve a *spoon* that’s as worthless as that.”',
    'does anyone come to collect|does anyone ever come to collect|do people collect their things|do people come back':
      '“They come to visit,” says Hana. “And then one day they’ve brought a *bag*.”',
    'who is coming at ten|who comes at ten':
      '“A gentleman with a stick,” says Hana. “He’s walked past four times since March. Today he’s going to come *in*.”',
    'what are you mending|what are you working on':
      '“An alarm clock,” says Hana. “There’s nothing wrong with it. He only wants to be *woken* by somebody.”',
    'where is kettle': '“Behind the penguin,” says Hana.',
    'does it ever stop raining|will it stop raining': '“On Wednesday,” says Hana. “People bring in their *umbrellas*.”',
    'what do you fix here|what do you mend|what is this shop':
      '“Whatever somebody can’t throw away,” says Hana. “Toasters, as a rule. Once it was a *Sunday*.”',
    'what is my job|what do i do|what should i do':
      '“Hold things,” says Hana, “and don’t say that they’re *only* a toaster.”',
    'how do you pay rent|how do you pay bills': '“The landlord had a *clock*,” says Hana. “I’m good until March.”',
    'what is behind curtain|what is in back':
      '“Everything that nobody has come back for,” says Hana. “I wind it on *Sundays*.”',
  },
  scenes: {
    opening: {
      'when does he come|when does gentleman come|when is he coming':
        '“At ten,” says Hana. “He’ll walk past *twice* first.”',
      'what’s music box worth|what is music box worth|what is it worth|how much is it worth':
        '“He’ll say *nothing*,” says Hana. “You watch how he carries it.”',
      'what’s in my bag|what is in my bag|what is in bag|what’s in bag':
        'You know what’s in it. It isn’t large, and it’s in a good many pieces, and you were the one who was *holding* it. You’ve told nobody. You look to see that the strap’s done up.',
      'what if he doesn’t say why it matters|what happens if he doesn’t say|what if he won’t say|what happens if they don’t tell you':
        '“Then he has a cup of tea,” says Hana, “and takes it home in a *bag*. I’ve had them come back after nine years. They generally start in the doorway.”',
      'why did you hire me|why me|why did you give me job|why did you take me':
        '“You knocked at a shop,” says Hana. “And then you waited to be *told*. I thought: that’s somebody who has broken something.”',
      'who was here before me|who had job before me|who was before me|did you have apprentice before':
        '“A boy called Sam,” says Hana. “He mended a gramophone, and married *into* it. He sends me needles.”',
    },
    'music-box': {
      'why did you lose her|how did you lose her|why did you lose touch':
        '“I’d moved,” says the gentleman. “I sent her the new address. I sent it to her *old* one.”',
      'do you remember melody|do you remember tune|do you know tune|can you hum it':
        'He hums it. It goes up, and round, and stops, with one foot in the air. “It’s just *there*,” says the gentleman.',
      'is she dead|is ines dead|is ines alive|did ines die':
        '“I don’t know,” says the gentleman. He looks at the lid. “I’ve never looked it up. If one doesn’t *look*, you see, she’s only late.”',
      'what happens if i wind it|what if i wind it|what happens if you wind it|what if it’s wound':
        '“It’ll get as far as we did,” says the gentleman. “And stop.” He has his hand half out. “It would be rather nice,” he says, “to stop there with somebody *in*.”',
      'what happens if nobody winds it|what if nobody winds it|what happens if i do nothing':
        '“Then it’s a box,” says the gentleman. “It has been a box for fifty years. I’ve had *stamps* in it.”',
      'is there anything in lid|what’s in lid|what is in lid|is anything written in lid':
        'There’s a bit of looking glass; and scratched in the corner, with a pin: *I. & somebody*. “I never told her my *name*,” says the gentleman. “There was the band.”',
      'why did you come today|why today|why did you come now|why now':
        '“I went to wind it,” says the gentleman, “to show my grandson. And I found that I’d have to tell him what it *was*.”',
      'does ines know you kept it|does she know you kept it|does ines know':
        '“It was she who said *keep it*,” says the gentleman. “I have wondered since whether she meant the tune.”',
      'what would you pay|what would you pay to hear it|how much would you pay':
        '“I’ve my bus fare,” says the gentleman. He puts it on the counter, and squares it up. “I can *walk*.”',
      'how much do i owe|how much|what do i owe':
        '“You’ve *paid*,” says Hana. The gentleman looks at his hands. He has been conducting.',
      'why did you stop|why stop humming': '“There was nobody to do the *other* bit,” says the gentleman.',
      'what was she wearing|what she wear': '“A yellow mackintosh,” says the gentleman at once. “It wasn’t *raining*.”',
      'did you marry her|did you marry ines|did you love her':
        '“I married a *Doreen*,” says the gentleman. “She was very good about the humming.”',
      'remember end|do you remember end|do you remember tune now':
        'He puts his head on one side. His stick has begun to beat time, very quietly, without being asked.',
      'did you see her again|ever see her again|did you meet again|did you ever see ines again|did you see ines again':
        '“Once,” says the gentleman. “From a tram. She’d a *hat*. I waved at the hat.”',
      'who was ines to you|who was she to you|who ines to him':
        '“I was going to find out,” says the gentleman, “at the end of the *tune*.”',
      'who gave|who gave you music box|where did you get|where from|who gave you|did she give it to you|did ines give it to you':
        '“She did,” says the gentleman. “She said that it was broken, and would I *mind* it.”',
      'how does tune end|what is tune|how does song end|how does tune go|how did tune go':
        'The gentleman opens his mouth. It is just there. He shuts it again.',
      'who is ines|what happened to ines|where is ines':
        '“She went to the post,” says the gentleman. “It was a Thursday. I’ve been rather careful of Thursdays.”',
      'why worthless|why did he say worthless':
        '“If it’s worth nothing,” says the gentleman slowly, “then one hasn’t *lost* anything.”',
      'could you write to her|why not find her|have you looked for her':
        '“I did look,” says the gentleman. “There were *four hundred*. One of them was very kind about it.”',
      'what was she like|what was ines like|what did she look like|was she pretty':
        '“*Late*,” says the gentleman. “And then so very pleased to see one.”',
      'which pier|what pier|where is pier|where was pier':
        '“There were two,” says the gentleman. “I was on the other *one*. We must have waved for twenty minutes before it came to either of us that one could walk.”',
      'what happened on pier|what happened pier|what did you do on pier':
        '“Nothing *happened*,” says the gentleman. “That’s what was so nice. We’d one ice between us, and it rained, and nobody went in.”',
      'why today|why did you bring it in today|why bring it today|why now|why bring it in now|why bring it in after all those years|why after all those years':
        '“I’d run out of *drawers*,” says the gentleman. “One moves it from one to the next. And this morning they all had something in them.”',
      'how did my hands do that|how did i do that|how did i mend it|did i do that':
        '“You weren’t *looking*,” says Hana. “They can’t bear it when one looks.”',
      'does it know end|does it know end of tune|does music box know end|does it play end':
        '“It stops where *she* did,” says the gentleman. “One can’t very well blame it.”',
      'did you go back|did you ever go back|did you ever go back there|have you been back to pier':
        '“Every August,” says the gentleman. “I tell people that it’s for my *chest*.”',
      'can you do that too|can hana do that too|can she do that too|can you do that':
        '“Not while anybody’s *looking*,” says Hana.',
      'how old were you|how old were you then':
        '“Nineteen,” says the gentleman. “She was twenty. She never let me *forget* it.”',
      'why did you keep it|why keep it':
        '“I was going to throw it out,” says the gentleman. “I’ve been going to since 1961.”',
    },
    radio: {
      'are you lonely|are you lonely gus|are you all right gus':
        '“It’s the *ten past four*,” says Gus. “I’m all right for the rest of it.”',
      'is anything really wrong with it|is anything wrong with it|is it really broken|is radio broken':
        '“She’s got a screw loose,” says Gus. He’s got a *screwdriver* in his top pocket. He sees you see it, and does up his coat.',
      'since when do you come here|how long have you been coming|when did you start coming|how long have you come here':
        '“April,” says Gus. “Second Tuesday. I’d got on the nine, to go nowhere, and it *stopped* here.” It doesn’t. There’s no stop.',
      'what happens if i do nothing|what if i do nothing|what happens if i don’t mend it|what if i don’t fix it':
        '“Then I’ll sit with her till she comes round,” says Gus. He’s got his cap on his knee. He hasn’t the air of a man who’s in a *hurry* for it.',
      'what did you do before|what was your job|what did you do|what did you work as':
        '“Number nine,” says Gus. “Forty years. Hospital to the sea, by way of *here*.” His foot goes down, on nothing, for the corner.',
      'what happened in 1981|what was in 1981|what was 1981 like|what about 1981':
        '“She got hold of a *recorder*,” says Gus. “She did the whole of the spring. I’m on it as well. I’m saying, *is it on?*”',
      'did you know it was there|did you know tape was there|who put it there|who wound it round aerial|who wound it round':
        '“I put it there,” says Gus. “So as not to *come across* it.”',
      'where did may get on|which stop did may get on|where did you meet may':
        '“Fare stage four,” says Gus. “With a *goldfish*. I charged her a half for it.”',
      'is it always same screw|how many times has it gone|how often does it come loose':
        '“Eleven times,” says Gus. “It knows the *way*.”',
      'did you drive today|did you drive today in your head|where did you drive today':
        '“Only as far as the gasworks,” says Gus. “There was a *diversion*.”',
      'why do you leave on time|why leave on time': '“There might be somebody at the *stop*,” says Gus.',
      'how does it sound|is he crying|is gus crying':
        '“She comes in *early*,” says Gus. His cap is over his face. “She always came in early.”',
      'who is may|what was may like':
        '“She got on at the hospital,” says Gus, “in 1959, in the wrong shoes. She stayed on to the *sea*.”',
      'what is wrong with radio|why break radio|do you break it':
        '“She’s old,” says Gus. He is looking at the screw. “She likes to be *looked at*.”',
      'what songs|which song|what did she sing':
        '“There was one about a lemon tree,” says Gus. “There wasn’t a lemon *in* it.”',
      'did you loosen it yourself|you loosened this yourself|do you unscrew it yourself|did you loosen screw|did you break it yourself':
        '“It’s the *vibration*,” says Gus. There is a very small screwdriver in his top pocket. It’s the twin of one that Hana keeps in hers.',
      'what time did you leave|what time did you leave house|what time did you set off|were you on time':
        '“I was nine minutes early,” says Gus. “I went round the block till it was *right*.”',
      'what happened in april|what happened april|why april|why since april': '“She got *off*,” says Gus.',
      'did she ride your bus|did she ride on your bus|did may ride your bus|was she on your bus':
        '“Front seat,” says Gus. “She never once rang the bell. She’d just say, ‘*Here*, Gus,’ and there it would be.”',
      'how many times has it broken|how many times broken|how often does it break|how often is it broken':
        '“Eleven,” says Gus. “She’s been ever so unlucky, since *April*.”',
      'what station|which station|what station was it on|what did she listen to':
        '“Whichever it *liked*,” says Gus. “She sang over all of them.”',
      'how does it keep breaking|why does it keep breaking|how does it keep breaking every week|why does it break every week':
        '“*Potholes*,” says Gus. He has come on foot.',
      'what is hana doing|what is hana doing with plums|what’s hana doing with those plums|where is hana|where did hana go':
        'You can see her from here. She has picked three, and looked at them, and hung two of them *back*.',
      'what was it like driving|what was it like driving bus|what was it like driving nine|what is it like driving bus':
        '“They’re all facing the same way as you,” says Gus, “and nobody *asks* you anything. It’s a good deal like being married.”',
      'why round aerial|why is it round aerial|why is tape round aerial|why tape on aerial':
        '“So that it’ll know what it’s *looking* for,” says Gus.',
      'how long were you married|how long married': '“Forty-one years,” says Gus, “and eleven minutes late.”',
      'why do you come here every day|why do you come here':
        '“It’s on the *route*,” says Gus. He has been retired since April.',
      'who is gone|who’s gone|who is she':
        '“May,” says Gus. “My wife. She sang along. It’s gone very *quiet* on that side.”',
    },
    balloon: {
      'who did you get it from|who gave it you|where did you get it':
        '“My *dad*,” says the little girl. “At the station. He blew it up as well. You’re not supposed to breathe that much.”',
      'is your dad coming back|when is your dad coming back|will your dad come back|where is your dad':
        '“In *forty* sleeps,” says the little girl. “She was supposed to last.” She looks at what’s on the counter. So do you; and so does Hana.',
      'what was it to you|what does it mean to you|why is it important':
        '“It’s what he left me *in charge* of,” says the little girl.',
      'do you want another balloon|do you want new balloon|shall i get you new one|would you like another one':
        '“No, thank you,” says the little girl. She’s very polite about it. “He didn’t *breathe* in that one.”',
      'what’s your name|what is your name|what are you called|who are you':
        '“Dot,” says the little girl. “*She’s* Susan.” She puts a hand on what’s on the counter, so that you should know which.',
      'what happens if we can’t fix it|what if we can’t fix it|what if you can’t mend it|what happens if i do nothing|what if i do nothing':
        '“Then I’ll carry her *flat*,” says the little girl. She has thought about it, on the way. “I’ve got a pocket.” Her chin’s doing something on its own.',
      'what’s inside balloon|what was inside balloon|what is in balloon|what’s in it':
        '“Dad’s *breath*,” says the little girl. “He did it at the station. It took him three goes.” Hana puts down what she was holding.',
      'was it your birthday|is it your birthday|was it for your birthday|why did you have balloon':
        '“It was for *going away*,” says the little girl. “It was him that went.”',
      'what did it look like|what did balloon look like|what did she look like|how big was she':
        '“*Round*,” says the little girl. She shows you, with both arms. She goes on standing there like that, after she’s shown you.',
      'what burst it|how did it burst|was it tree|who burst it|what popped it':
        '“The *sky*,” says the little girl. “It’s got a corner.”',
      'did she let go|did it go off in her hand|did you let go of it|did you let go':
        '“I was holding her so that she *wouldn’t*,” says the little girl.',
      'is there anything you said no to|have you ever had to say no|what have you said no to|did you ever say no':
        '“A *marriage*, once,” says Hana. “They’d brought it in a hatbox.”',
      'what was it going to be at home|where was she going to live|what was she going to be':
        '“She was having the *top bunk*,” says the little girl.',
      'does it hurt|did it hurt|did it suffer|was it in pain':
        '“Not *now*,” says the little girl, and strokes it with one finger, the way that it goes.',
      'who gave it to you|who gave you balloon|where did you get it':
        '“Dad got her off a *man*,” says the little girl. “He had all of them. I was let to pick.”',
      'did it have name|does it have name|what it called|what balloon called|balloon name|did balloon have name|name of balloon':
        '“Susan,” says the little girl. She looks at what is on the counter. “She’s still Susan. She’s just *thin*.”',
      'what colour balloon|what colour was it|what colour is it':
        '“*Blue*,” says the little girl. “You could see it from the bus.”',
      'where did you get balloon|who gave you balloon':
        '“A man had too many,” says the little girl. “He was *holding* them all. I helped.”',
      'can balloon be fixed|can you mend balloon|can you fix it':
        '“It’s not for flying,” says the little girl. “It’s for *having*.”',
      'what your name|how old you':
        '“I’m five and three quarters,” says the little girl. It appears to be most of her name.',
      'when did it happen|when did it burst|when did balloon burst|when did it pop':
        '“After the *ducks*,” says the little girl.',
      'what would you like it to be|what would you like it to be now|what do you want it to be|what should it be now':
        'She thinks. It takes her all round the shop, and back. “*Mine*,” says the little girl.',
      'does your mum know|does your mum know you’re here|does she know you’re here|does your mum know youre here':
        '“She’s being *outside*,” says the little girl. “I showed her how.”',
      'did it make loud bang|did it go bang|did it make loud noise|what noise did it make|was it loud|bang or pssst':
        '“It said *oh*,” says the little girl.',
      'has hana ever mended one|has hana mended balloon|have you ever mended balloon|has anyone mended one before':
        '“I did a *bubble*, once,” says Hana. “One doesn’t like to say that it’s finished. It’s just that one hasn’t been able to find it since.”',
      'who was with you|who was with you in park|who were you with|who took you to park':
        '“Mum,” says the little girl, “and *her*.” She doesn’t point. It’s rude, when somebody’s lying down.',
      'why does it matter|why matter|why is it important|why does balloon matter':
        '“Because she came *with* me,” says the little girl. You write it on the ticket. There’s a space for it, and it’s too small. Hana has them printed like that.',
      'how brave were you|how brave|how brave were you from one to ten|how brave are you':
        '“*Eleventy*,” says the little girl. Something happens to her chin. “It’s about four, now,” she says.',
    },
    bag: {
      'do you want to see it|do you want to see|would you like to see it|shall i show you':
        '“Only if *it* does,” says Hana. But she has moved the penguin along, and there’s a clear place on the bench, about as large as your two hands.',
      'why are you asking|why do you ask|why do you want to know':
        '“Because you’ve not put it down *once*,” says Hana, “in all this time. You’ve only let go of it.”',
      'will it hurt|will it hurt to open it|does it hurt':
        '“Yes,” says Hana. “It’ll be a *different* one, though. It’s the sort that gets somewhere.”',
      'what’s in bag|what is in bag|what’s in it|what am i carrying|do you know what’s in there':
        '“It’s *small*,” says Hana, “and it’s in pieces, and it isn’t heavy. I’ve only heard it. I don’t know what it was called.” She goes on darning. “You do,” says Hana.',
      'who did it belong to|whose was it|who does it belong to|whose is it':
        'You’ve opened your mouth. It’s somebody’s name, and you haven’t said it since *March*. It seems to be still in there, and in quite good order. Hana has stopped humming.',
      'is it broken|how did it break|who broke it|how was it broken':
        '“You’d not carry a whole thing like that,” says Hana. “You’d *swing* it.”',
      'why do i put it down so carefully|why so carefully|why do i put it down like that|why am i so careful':
        '“So as not to hear it,” says Hana. “It *clinks*. I did that with a telephone, for a year.”',
      'why haven’t i opened it|why have i not opened it|why don’t i open it|why did i never open it':
        '“Because it’s still only *dropped*,” says Hana, “till somebody looks.”',
      'did you lose somebody|who did you lose|did you lose someone|have you lost somebody':
        '“I built a thing that went round the earth,” says Hana, “and my dad rang up to say well done, and I said that I’d ring him *back*.” She does three stitches. “So, yes,” says Hana.',
      'why did you open this shop|why did you start shop|why did you open shop|why open shop':
        '“I’d a toaster of his,” says Hana. “I mended it, and there was nobody to *give* it to. So I put it in a window.”',
      'what would you ask me|what do you want to ask me|what would you ask':
        '“What *colour* it was,” says Hana. “People can always do the colour. And then you’ve begun.”',
      'what if you can’t mend it|what do people do then|what if it can’t be mended':
        '“Then they come in on Thursdays,” says Hana, “and *visit* it.”',
      'did you wait for rain to ask|did you wait for it to rain|did you wait for it to rain to ask me':
        '“I’ve had it ready since June,” says Hana. “It’s been a very *dry* year.”',
      'who taught you to listen|who taught you to listen like that|how did you learn to listen':
        '“My father came home by the *stairs*,” says Hana. “One had the whole evening by the third one.”',
      'would you ask me again|will you ask me again|can you ask me again':
        '“What’s in the bag?” says Hana. She says it to the *penguin*.',
      'why did you start this|why start shop|why mend things':
        '“A man said, *it’s only a clock*,” says Hana. “I’ve been cross about it for thirty-four years.”',
      'what happened to dad|what happened my father':
        'Hana does not ask. She takes out a stitch that was perfectly good, and does it again more slowly.',
      'what are you making|what are you darning|is it penguin|what was penguin before|what was penguin':
        '“He was an otter,” says Hana, “till about four o’clock.”',
      'what do you think is in it|what do you think it is|guess what’s in it|can you guess what’s in it':
        '“It isn’t an *otter*,” says Hana. She won’t be drawn any further than that.',
      'whose penguin|whose penguin is it|who owns penguin|who does penguin belong to':
        '“He’s a judge’s,” says Hana. “He sits with him, under the gown. It’s got about, I’m afraid, that he’s the *lenient* one.”',
      'did you ever carry something|did you ever carry something like that|do you carry anything like that|have you got something like that|do you have something broken':
        '“Top shelf,” says Hana. “In the wedding *hat*.” It takes her two goes to thread the needle.',
      'how does bag sound|how does bag sound when you put it down|what does it sound like|what did my bag sound like':
        '“Like somebody going out of a room where there’s a baby,” says Hana. “You do the *handle* last.”',
      'do you mend your own things|do you ever mend your own things|do you fix your own things|who mends your things':
        '“I’ve a tap upstairs that’s dripped for nineteen years,” says Hana. “Nobody’s ever asked it why it *matters*.”',
      'would you be able to fix it|could you mend it|could you fix it|can it be mended|what if you can’t fix it':
        '“I don’t know what it *is*,” says Hana. “I only know that you’d like me to say yes. So we’ve found out one thing about it.”',
      'how long did it take you|how long did it take you to show someone|when did you show someone yours':
        '“I haven’t, yet,” says Hana. She does two stitches. “I’m nearly sure of the *person*.”',
      'why do you listen|why does she listen|why do you listen and never tell|why do you never tell|why do you never talk about yourself':
        '“I tell the *penguin*,” says Hana. “It goes in at the neck. I’ll have to be quick, now.”',
      'why is it raining|why does it rain|why is it raining only when it’s quiet':
        '“It’s only that you can’t *hear* it,” says Hana, “when there’s anybody in.”',
      'do you say that to all|do you say that to all your apprentices|do you say that to everyone|did you say that to others':
        '“The last one used to *throw* hers,” says Hana. “It was full of shoes.”',
      'do you want to know what is in it|do you want to see it':
        '“I’ve wanted to since Monday,” says Hana. “It’s kept me *out* of things.”',
    },
    suit: {
      'what do you want to build|what do you want to build here|what will you build':
        '“*Plum Quarter*,” says the man in the suit. He looks out of the window, at the tree. “There’d be a picture of one,” he says. “In the lobby.”',
      'will you tear it down|will you tear down shop|will you pull it down|will you knock it down':
        '“In the *spring*,” says the man in the suit. He shakes his watch, and holds it to his ear. “I’d thought that there was plenty of time,” he says.',
      'why did it stop|why did watch stop|why has it stopped':
        '“He used to wind it,” says the man in the suit. “And then I did. And then I got a *telephone*.”',
      'how much time do we have|how long do we have|when do you start':
        '“Till the *first*,” says the man in the suit. “It’s in the letter.” Hana has had the letter since March. There’s a cup on it.',
      'do you miss him|do you miss your father|do you miss your dad':
        '“He was always *late*,” says the man in the suit. “One would be standing there. And then he’d come round the corner, running.” He’s looking at the corner.',
      'what will happen to shop|what happens to shop|are you going to close us|will you close shop|what will you do with shop':
        '“It’s a *lime*,” says the man in the suit. He shows you, on the drawing. He turns the drawing about a bit, as though there might be a door on the other side of it.',
      'what’s in drawing|what is in drawing|what’s on drawing|what does drawing show|what are you building':
        '“Forty flats,” says the man in the suit, “and a *Breakout Space*.” He looks at it. He looks at Gus’s chair. “I think that this may be one,” he says.',
      'what does hana say|what does hana think|what do you think hana':
        '“I think that it’s the *spring*,” says Hana. She doesn’t say of what. She has put out a third cup.',
      'what happens if you pull this down|what if you pull it down|what happens if i do nothing|what happens if shop closes':
        '“One would get *another* watch,” says the man in the suit. He’s listening to this one. You can hear him find out what he has just said.',
      'who lived here before|who was here before|what was here before|who lived here':
        '“There’s a file,” says the man in the suit. He turns it up. *Repairs*, it says, since 1890; and, in pencil, in the margin, in somebody’s hand that he seems to know: *took watch here. Nice woman.*',
      'can we mend it|can you mend watch|can it be mended|can we mend watch':
        '“That depends,” says Hana. “What did he *say*, when he gave it to you?” The man in the suit sits down in Gus’s chair, without looking to see if it was there.',
      'did it stop by itself|did shop stop it|why did watch stop|did shop stop watch':
        '“It heard somebody say *money*,” says Hana. “They’re very delicate.”',
      'did anybody mend anything for you|did anyone ever mend anything for you|did anybody mend things for you':
        '“They used to get me a *new* one,” says the man in the suit. He seems not to have heard it before.',
      'when did you last see him|when did you last see your father|when last see him':
        '“He was looking for his *watch*,” says the man in the suit.',
      'who told you shop’s for money|who said shop is for money|who told you that|who said it first':
        '“It’s on the *form*,” says the man in the suit. “There’s only the one box.”',
      'what would you have charged|what would you charge for balloon|how much for balloon':
        '“Fourpence,” says the man in the suit, after thinking about it harder than you would have expected. “And she keeps the *string*.”',
      'was he good dad|good father|was he nice':
        '“He was *punctual*,” says the man in the suit. It takes him some time to hear how that sounded.',
      'what time did it stop|what time stop|what time on watch':
        '“Ten past four,” says the man in the suit. He goes on looking at it. “He used to get *in*, at ten past four.”',
      'where would people go|where will they go|where would they all go':
        'The man in the suit looks at his drawing. He looks at Gus’s chair. There is not one, on the drawing. “There’s a *bench*,” he says.',
      'what will you do with shop|will you knock it down|are you closing shop|still knocking down':
        '“There’d be a *water feature*,” says the man in the suit. He does not seem to be able to see it any more.',
      'what was your father like|what father like|tell father|was it your dad|tell me about him|tell me about your dad':
        '“He was late for everything,” says the man in the suit. “He used to hold it up to my ear, and say, hear that? *It doesn’t know either.*”',
      'how much|how much did you pay|how much for street':
        '“A great deal,” says the man in the suit. “I had it valued. He went round with a clipboard. He didn’t *sit down*.”',
      'why does it matter|why does watch matter|why does it matter to you|why does your dad’s watch matter':
        'He goes through the maker, and the year, and the price; and then he has come to the end of what it says on the *insurance*. “It was too big for me,” says the man in the suit.',
      'when did he give it to you|did he give it to you|did he leave it to you|did you take it after|how did you get watch':
        '“He’d taken it off, to wash up,” says the man in the suit. “It was on the *draining board*. I’ve been meaning to take it in to him.”',
      'where are we in drawing|where are we in your drawing|where is shop on drawing|are we in drawing|where is this shop':
        'He turns it round. He turns it back. He puts his finger on a *lime*.',
      'have you told others|have you told others on street|do others know|have you told neighbours|does street know':
        '“There was a letter,” says the man in the suit. “It was to *The Occupier*.” He looks along the shelves. “I hadn’t thought that there’d be so many.”',
      'did your father work with his hands|did your father ever work with his hands|what did your father do|what was your father’s job|what did your dad do':
        '“He moved *pianos*,” says the man in the suit. “He couldn’t play. He used to say that he’d carried most of Brahms.”',
      'what did you want to be|what did you want to be when you were little|what did you want to be as child':
        '“A lollipop man,” says the man in the suit. “One held up one’s hand, and everything stopped, and somebody got *home*.”',
      'who drew trees|who drew those trees|who drew it|who did drawing|who made drawing':
        '“A *firm*,” says the man in the suit.',
      'can’t you afford new watch|can you not afford new watch|why not buy new watch|do you have other watches|you bought street and can’t afford new watch':
        '“I’ve nine,” says the man in the suit. “They’re all *right*.”',
      'have you been here before|have you ever been in here before|did you come here as child|did your father come here|have you been in this shop|have you been in here as child|been here as child':
        '“There used to be a shop with a *flat* bell,” says the man in the suit. “He said that they’d done it on purpose. I thought that he was making it up.”',
      'did you stop it|hana did you stop it|did you stop watch|did hana stop it': '“I only *looked* at it,” says Hana.',
      'do you know how to wind it|does he know how to wind it|can you wind it|do you wind it':
        '“One does it in the *evening*,” says the man in the suit. His finger and thumb have gone to the place, and are doing it.',
      'what did he do with broken things|what did your father do with broken things|did he mend things|did your father mend things':
        '“He put them in the shed,” says the man in the suit. “He said that they were having a *rest*.” He looks along the shelves, like somebody at a station. “I had it cleared,” he says.',
      'what would it cost to leave shop|what would you want to leave this shop|how much to leave shop standing':
        '“It isn’t *money*,” says the man in the suit. He’s looking at the watch. “I’d want somewhere to bring this.”',
    },
    last: {
      'will you be sad|will you be sad if i leave|will you be sad if i go|will you miss me':
        '“I’ve mended *satellites*,” says Hana. “I shall be perfectly all right.” She puts the wrong pencil behind the wrong ear, and it falls in the tea.',
      'is shop safe|is shop saved|did we save shop|what happened to shop':
        '“He’s moved the *lime*,” says Hana. “It’s all drawn round us. He comes on Thursdays, to have his watch listened to.”',
      'what’s your advice|what do you think|what do you think i should do':
        '“Put it down,” says Hana, “in the one place, and then in the other. And *listen*. You’re better at it than I am.”',
      'which one should i choose|which should i choose|what should i do|where should i go':
        '“I’m *biased*,” says Hana. There’s a pencil in her hair, and one in her mouth, and one behind each ear. “I’ve gone and bought a second kettle.”',
      'what’s in parcel|what is in parcel|what is in it|what’s in it|what is present':
        'It’s a bell, for over a door. She has cast it herself, out of a tap and two taps’ worth of *spoons*. It says your name, round the rim, and then, since there was room: *come in*.',
      'what was in my bag|what was in my bag in end|did we mend it|did we mend my thing|what about my bag|is my thing mended':
        '“All but the one *piece*,” says Hana. It’s on the bench, under the cloth. You can see all the joins. You’ve had the last bit in your pocket since the summer, and she has never asked.',
      'what happens to you if i go|what if i go|what will you do if i go|what happens if i go':
        '“I’ll hold my own *music boxes*,” says Hana. She gets a pencil out of her hair, looks at it, and puts it back. “It’s only four stops,” she says. “Gus has worked it out.”',
      'what happens if i don’t choose|what if i don’t choose|what happens if i do nothing':
        '“Then it’s a bell on a bench,” says Hana. “It’ll go *thud*, when there’s a lorry. I’d not mind. I’d know that you were still here.”',
      'where is gus|where’s gus':
        '“Outside,” says Hana. He is. He’s got the ladder. He has been holding it for half an hour, in the frost, facing both ways, so as not to *influence* anybody.',
      'what are pencils for|why pencils|why so many pencils|why do you have trouble with pencils':
        '“To have something in my *eye* with,” says Hana.',
      'were they made to go together|do they go together|do bells go together':
        '“They were made to go *wrong* together,” says Hana. “It’s a good deal more work.”',
      'is this firing or promotion|is it promotion|am i fired|firing or promotion': '“It’s a *bell*,” says Hana.',
      'does number nine stop there|does nine stop there|does bus stop there':
        '“No,” says Hana. “I did mention it to *Gus*.”',
      'what is wrong with corner|what’s wrong with corner there|why is corner going':
        '“It’s on the way to *nowhere*,” says Hana. “People only end up there. I’d have thought that was the point.”',
      'could i be at both|can i be at both|can i do both|can i have both':
        '“There was a man who tried it,” says Hana. “He was mostly on the *bus*.”',
      'how would you put it down|how would you put this place down':
        '“With both hands,” says Hana. “And then I’d have to come back, for my *pencil*.”',
      'how long have i been here|how long has it been': '“A year on Monday,” says Hana. “You were early.”',
      'can i stay|should i stay|what do you want me to do':
        '“I’m not going to *say*,” says Hana, and drops a pencil, and says it with her whole face.',
      'who’d do kettle|who would do kettle|who’ll do kettle|who will make tea|who will put kettle on':
        '“It’d do itself,” says Hana. “It’s only that there’d be so *much* of it.”',
      'does number nine go there|does number nine stop at pear|does bus go there|does bus stop there|does number nine stop there':
        '“It’s never *stopped* there,” says Hana. “It’s never had anybody to stop for.”',
      'did you make this|did you make this yourself|did you make it|did you make bell':
        '“It was in with the spoons,” says Hana. “I only found out what it *wanted*.”',
      'did you tune it|did you tune it yourself|did you tune bell|how did you tune it':
        '“With a potato peeler,” says Hana. “Don’t tell the *other* one.”',
      'who gave you your bell|who gave you bell|where did you get your bell|did someone give you bell':
        '“*Nobody*,” says Hana. She looks at the one on the bench. “So I thought that somebody had better start.”',
      'what was on ninth and pear|what was on ninth and pear before|who had shop on ninth|who’s had shop on ninth before|what was there before':
        '“*Wool*,” says Hana. “She knitted till it was gone, and then she shut.”',
      'will you be lonely|will you be lonely without me|will you miss me|will you be ok without me|will you be all right':
        '“I’ve got the clocks,” says Hana. She waits, for one of them to say *something*.',
      'can i have until monday|can i have until monday to think|can i think about it|can i decide later|can i have more time':
        '“You can have as long as you *like*,” says Hana. She puts the kettle on. Then she puts the other one on.',
      'what’s wrong with your pencils|what is wrong with pencils|what’s wrong with your pencils hana|why pencils':
        '“They’ve gone *blurred*,” says Hana.',
      'can i do both|can i do mondays here|can i do mondays here and rest there|can i work here sometimes|can i have both':
        '“That’s what there’s a *bus* for,” says Hana. But it’s the one bell, and she is watching to see which way you’re holding it.',
      'are you crying|are you crying on penguin|hana are you crying|why are you crying':
        '“It’s the *solder*,” says Hana. There isn’t any. She looks at the iron, and switches it on.',
      'did you make one for others|did you make one for your other apprentices|did other apprentices get bell|does every apprentice get one':
        '“They each had a very good *spanner*,” says Hana. It takes you a moment to see that she has answered.',
      'what do you hear|what do you hear when i put it down|what do you hear now|how do i put things down now':
        '“Nothing in it *slides*, any more,” says Hana.',
      'how long did you know|how long did you know i’d be good|when did you know i’d be any good|did you know i’d be good|how long did you know i was going to be good|how long did you know i was going to be any good':
        '“Since the first morning,” says Hana. “You apologised to a *spring*.”',
      'what would you have done|what would you have done if i hadn’t come|what if i hadn’t come|what if i had never come':
        '“Held it *myself*,” says Hana.',
      'which one do you want me to take|which one should i take|which corner':
        '“I’ve put two cups out,” says Hana. “I always put two cups out. Don’t go by *that*.”',
      'are you retiring|are you leaving': '“I’m only getting slower,” says Hana. “It’s how you hear the *small* ones.”',
    },
  },
  cast: {
    hana: {
      'how long you mend|how long you do this|how long you here':
        '“Nineteen years,” says Hana. “I only meant to do the *kettle*.”',
      'who taught you|how you learn':
        '“I took my father’s razor apart,” says Hana. “He grew a beard, rather than say so.”',
      'have you eaten|are you hungry|what you eat':
        '“There was toast,” says Hana. She finds it, in a drawer marked *SPRINGS*.',
      'where you from|where you grow up':
        '“By a railway,” says Hana. “Everything on our shelves was always about to fall *off*. I expect that’s it.”',
      'favourite|what you like best': '“When they’ve got the thing back, and they don’t *go*,” says Hana.',
      'are you married|do you have boyfriend|do you have husband': '“I’ve got a clock that’s fond of me,” says Hana.',
      'what you hum|what you singing': '“Is it a song?” says Hana. She listens. “I thought that it was the *iron*.”',
      'what you miss|do you miss|why leave space':
        '“The *quiet*,” says Hana. “But it never once asked for a cup of tea.”',
      'can you fix me|can you mend people|can you fix anything':
        '“I only do the *screws*,” says Hana. “They do the rest on the way home.”',
      'have you ever failed|what can’t you fix|have you ever not been able to mend something|is there anything you can’t mend|have you not been able to mend something':
        'She turns over the thing that she is working on, and shows you the back. There is no back. “Nineteen years,” says Hana happily.',
    },
    gus: {
      'how long you drive|how long you bus driver':
        '“Forty years,” says Gus. “Never early. People think that it’s *late* they mind.”',
      'have you eaten|are you hungry': '“I had an egg,” says Gus. “I did two. You get into a *way* of it.”',
      'how you meet|how you meet may|where you meet may':
        '“Hospital stop,” says Gus. “She’d no change. I said, *next time*. I said it for eleven months.”',
      'what you do all day|how you':
        '“I go up and down,” says Gus. “On the number nine. I sit *behind* him. I don’t say anything.”',
      'favourite|what you like':
        '“The bit where you come over the top,” says Gus, “and there’s the sea, and everybody shuts up.”',
      'do you live alone|do you live on your own|who do you live with|do you live by yourself':
        '“There’s just the one of me,” says Gus. “It’s a *double-decker*, though. The house.”',
      'is anybody waiting for you|is anybody waiting for you at home|is anyone at home|who is waiting for you':
        '“I leave the wireless on,” says Gus. Then he looks at what’s on the *counter*.',
    },
  },
};
