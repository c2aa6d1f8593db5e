/*
 * Holds the canned replies for one story as plain data: each key lists player phrasings of a
 * question, separated by pipes, and each value is the prose given back for any of them. The
 * replies sit in three groups: one for the whole tale, one split by scene, and one split by
 * character. The same question can therefore have different answers by place, as "how does it end"
 * does in `opening` and `last`. Nothing here runs or matches text; the constant is only read by
 * whatever imports it, and the type-only import leaves no runtime dependency on the story module.
 */
import type { StoryAnswers } from '../../story';

/**
 * A new phrasing goes between pipes in an existing key, in the same lowercase, article-free style
 * without a question mark, as in "who is in audience". Apostrophes are curly, so they need no
 * escaping inside the single quotes. Whole keys must stay unique within their object, though one
 * phrase may recur: "how long you play" opens two different `julian` keys. Replies share facts
 * across groups, so change them together: three years at one desk, sixty years since the piece was
 * played. Scenes also ration what is known: Petra covers the last page in `opening`, and `last`
 * reveals its words.
 */
export const secondViolinAnswers: StoryAnswers = {
  tale: {
    'how long piece|how long is it|how long is this piece':
      '“Forty minutes,” says Petra. “And then the last page. I’ve not been able to *time* that.”',
    'why breathe so loud|why do you breathe|do i breathe loud':
      '“It’s *scored*,” says Julian. “Bar nine. You’ve only never let me get there.”',
    'how long did you practise|did you practise|how long practise last night':
      '“Four hours,” says Julian. “I heard you *through the wall*. You did five.”',
    'do i have to sit next to him|must i sit with him|can i sit elsewhere':
      '“You’ll be a good deal closer than *that*,” says Petra.',
    'why so old|how old is it|how old music': '“It’s been in a *drawer*,” says Petra. “So have I.”',
    'what did you do to me|what did he do|what happened between you':
      '“I turned your page,” says Julian. “*Once*. A bar early. In *Brahms*.” “It was the *slow* movement,” you tell him.',
    'has anyone played it|who played it before|who played this|what happened to last people|what happened to last people who tried|which friends tried it|what happened to last two|who tried it':
      '“Two people,” says Petra. “Sixty years ago. They lived in the same street, after that, and used different *trams*.”',
    'do we share violin|share one violin|do we have to share':
      '“Four hands,” says Petra. “One violin. Nobody’s to *count* aloud.”',
    'are you single|are you married|do you have girlfriend':
      '“I am in the second *desk*,” says Julian. “It leaves very few evenings.”',
    'why one part|why only one part|why one violin':
      '“There were two,” says Petra. “One of them wouldn’t be in the same *envelope*.”',
    'what does it say on cover|what written on cover|what on cover':
      '*Not to be attempted by friends.* Under that, in another hand, and much later: *Quite right.*',
    'am i flat|was i flat': '“By a hair,” says Julian. “Nobody else would hear it.”',
    'why is it so cold|why no heating|is it cold': '“We can have the heating,” says Petra, “or the *trombones*.”',
    'when do we play|when is concert|how long to practise': '“Friday,” says Petra. “There are nine Fridays.”',
    'what is it about|what is piece about|what is music about':
      '“Two people in a kitchen,” says Petra. “One of them’s *leaving*. I’ve never been able to hear which.”',
    'do i have to|do we have to|can i say no':
      '“I’d thought of a cactus,” says Petra. “It wouldn’t have *minded* him enough.”',
    'why me|why us|why did you choose us':
      '“Because you listen to each other,” says Petra. “You do it to find *fault*. I don’t mind what it’s for.”',
    'are we good|are we any good|was that good': '“It was *accurate*,” says Petra. “I’ve sent flowers for less.”',
    'why do we hate each other|why hate each other|why don’t we get on':
      '“You tapped your *foot*,” says Julian. “The first morning. On my side of the stand.”',
    'who wrote not to be attempted|who wrote that|who wrote on cover|whose handwriting':
      '“There are two hands,” says Petra. “They argue about the key.”',
    'who wrote piece|who composed|who wrote music|what is piece called':
      '“It hasn’t a title,” says Petra. “My mother called it *ours*. My aunt called it *yours*.”',
    'what orchestra|which orchestra|what are we called':
      '“The Halvard,” says Petra. “It was a man. He left us the hall, and the *bill*.”',
    'how many concerts|when do we close|how long have we got':
      '“Nine concerts,” says Petra, “and then it’s a car park. It’s got the echo for it.”',
    'how long have we sat together|how long have we played together':
      '“Three years,” says Julian. “I’ve counted it in *rests*.”',
    'is it difficult|how hard is it|can we play it':
      '“It’s impossible,” says Petra. “It’s only that two people once *did* it.”',
    'why only one violin|why one violin': '“There’s only the one,” says Petra. “That’s what the piece is *about*.”',
    'what did other musicians bet|who is betting|what are odds':
      '“It’s you, or murder,” says the cellist. “Murder’s the favourite.”',
    'is it cursed|is score cursed': '“It’s *married*,” says Petra. “It’s not the same thing. It only sounds it.”',
    'who plays who turns pages|who turns pages|who turns page|who will turn pages':
      '“You’ll both be playing,” says Petra. “The page will have to see to *itself*.”',
    'are you punishing us|is this punishment|why are you punishing us|petra are you punishing us':
      '“I’ve listened to the pair of you for three *years*,” says Petra. “I’d call it a draw.”',
    'does car park hear everything|can you hear us from car park|how did you hear it from car park|can people hear us outside':
      '“There was a wedding party going by,” says Petra. “They’ve decided to *wait*.”',
    'what sound|what sound exactly|which sound|what sound do you mean|what sound were you looking for':
      '“Two people,” says Petra, “breathing *at* one another.”',
    'do we have to stand close|how close do we stand|do we have to touch|how close do we have to be':
      '“You’ll have the use of each other’s *ears*,” says Petra.',
    'does he always smell nice|does he always smell that nice|why does he smell so nice|does he smell nice':
      '“It’s a new soap,” says the cellist, behind you. “It’s been a week. We’ve got a *book* on that, too.”',
    'who gets violin|who gets to hold violin|whose violin is it|who holds violin': '“It gets *you*,” says Petra.',
    'what has he got against me|what does he have against me|why does he hate me|what his problem with me':
      '“You were better,” says Petra, “and he got the chair. He’s never been able to sit down in it *properly*.”',
    'who gets it': '“You may have the left-hand *pages*,” says Julian.',
    'were they friends': '“They wrote it to *stop*,” says Petra. She doesn’t say what.',
    'where did you get it petra': '“It was in the piano stool,” says Petra, “under the *bills*.”',
    'who was last to have this|who had this last': '“Somebody who read in the *kitchen*,” says Petra.',
    'what was i supposed to have done':
      '“You came in *better*,” says Julian. He turns to the score. “Than the time before,” says Julian. “I’d only just got used to that one.”',
    'why did they stop speaking|why did last two stop speaking':
      '“They got as far as the last *page*,” says Petra. She won’t say what’s on it.',
    'how do you play with four hands|how do we play it|how does it work':
      '“One of you holds the neck, and one of you holds the bow,” says Petra, “and you both hold your *tongues*.”',
    'why are you so grumpy|why are you in bad mood|why so grumpy':
      '“I was up until two,” says Julian, “with your *part*. It’s full of breathing.”',
    'why did he get chair|why did he get chair i wanted':
      '“He played as if somebody were listening,” says Petra. “You played as if somebody were *marking*.”',
    'is it love song|is it about love': '“It’s a duet,” says Petra. “One would have thought that it *said* so.”',
    'who is in audience|who comes to concerts': '“Friends of the building,” says Petra. “They bring *rugs*.”',
    'what do you think of me|what do you think about me':
      '“You’re the best second violin that I’ve ever heard,” says Petra. “It’s a great *pity* about the second.”',
    'where do i sit|where should i sit': '“On the same chair,” says Petra. “I’ve had the *other* one taken away.”',
    'who were last players|who were last two players|who played it last':
      '“Two sisters-in-law,” says Petra, “of a *kind*.”',
  },
  scenes: {
    opening: {
      'who were friends|which friends|who were they|who was it written for':
        '“Two women with one *kitchen*,” says Petra. “They’d like it known that they were never friends.”',
      'how old is it|how old is piece|how old is score|when was it written':
        '“Sixty years,” says Petra. “It’s been played for an audience of one. She was in her *nightdress*.”',
      'do i have to play with him|must i play with him|do i have to|can i play with someone else':
        '“There’s only the one *part*,” says Petra. “You could always play with nobody. He’s been doing that for years.”',
      'what’s wrong with julian|what is wrong with him|what’s his problem':
        '“He has been turning your pages early for three *years*,” says Petra. “You’ll have to ask him. I’ve got a theory, and a hall to fill.”',
      'what happens if friends play it|why can’t friends play it|what if friends play it':
        '“They’re *polite*,” says Petra. “They let each other in. It was written for two people who’d sooner die than let the other one be right.”',
      'what happens if i refuse|what if i refuse|what if i say no|what happens if i do nothing':
        '“Then I’ve a hall to shut,” says Petra, “and eighty people to tell, and a car park coming on the first. I had thought of this as *nicer*.”',
      'whose violin is it|whose violin|who does violin belong to|where is violin from':
        '“It was my mother’s, on Mondays,” says Petra. “On Tuesdays it was my *aunt’s*. I never saw either of them put it down.”',
      'what’s on last page|what is on last page|how does piece end|how does it end':
        '“Don’t look,” says Petra. She has put the flat of her stick on it. “Everybody looks. Then they play the whole thing as if they *knew*.”',
    },
    'four-hands': {
      'can you feel my heart|can you feel my heartbeat|is that your heart|can you hear my heart':
        '“It’s in the *wood*,” says Julian. “It’s coming out at the F-hole. It’s in four, and we’re in *three*.”',
      'what happens between us|what’s going on between us|what is happening':
        '“Music,” says Julian, too quickly. “In a *minute*.”',
      'what does music say|what does score say|what is written in music|what does page say|what’s on page one|what is on page one':
        '*Together*, it says, over the first bar, in brown ink. Over that somebody has put, in blue: *NO.* “There’s a good deal of that,” says Julian.',
      'why are we rivals|why are you my rival|why don’t we get on|why do we fight':
        '“There was one chair,” says Julian. “I got it. And then you sat down next to me, and played the first bar, and we both *knew*.” It’s the most that he has ever said into your ear.',
      'where did you learn|who taught you|where did you learn violin|how did you learn':
        '“On a *boat*,” says Julian. “My father said that if I played badly the fish would leave.” You can feel him check, along the whole length of the bow, that you’re not laughing.',
      'what do you smell of|what aftershave|what is that smell|do you always smell of rosin|do you always smell like that|why smell of rosin':
        '“*Rosin*,” says Julian. “And toast. Could we please—”',
      'are you nervous|why are you shaking': '“It’s a *vibrato*,” says Julian.',
      'is your arm tired|does your arm hurt|is your shoulder ok|is your arm ok':
        '“It went to *sleep* on the second page,” says Julian. “It’s been playing rather better.”',
      'how did they do this|how did they do this without killing each other|how did last two do this|how did they manage':
        '“I’ve thought about that,” says Julian. “I think that one of them must have been *left-handed*.”',
      'what are you thinking|what are you thinking about|what you thinking':
        '“I’m *counting*,” says Julian. He has been on three for some time.',
      'what am i thinking|what am i thinking then|can you read my mind|what do i think|what am i thinking clever':
        '“*Don’t drop it*,” says Julian. “And then something about my ear.”',
      'did you eat garlic|have you eaten garlic|did you have garlic|what did you have for lunch':
        '“It was for the *distance*,” says Julian. “I’d been given to understand that there would be one.”',
      'who invented this|who invented this torture|who thought of this|who came up with this|whose idea is this':
        '“Two people with one violin,” says Julian, “and a very small *kitchen*.”',
      'why do you close your eyes|why does he close his eyes|why are your eyes closed|why are his eyes closed':
        '“So as not to look,” says Julian. He has heard it. “At the *music*,” says Julian.',
      'how did they do page turns|how do we turn pages|how do we turn page|how did they turn pages':
        '“Look,” says Julian. In the corner of page two there’s a row of small, neat *teeth*.',
      'what happens if one of us sneezes|what if i sneeze|what if one of us sneezes|what if you sneeze':
        '“Then we’d have to *marry*,” says Julian. “I mean the violin. I mean that it would need a new bridge.” He has gone the colour of a cello.',
      'have you ever been this close|have you ever been this close to anyone|have you been this close before|ever been this close to somebody':
        '“In a lift,” says Julian. “With a *harp*.”',
      'why not at arm’s length|why can’t it be done at arm’s length|is violin too short':
        '“It’s in the fingering,” says Julian. “Bar two, there’s a note that one can only reach by *leaning*.” He has gone over it with a ruler.',
      'who decided you get bow|why do you get bow|why not other way round|who decided bow':
        '“*Petra*,” says Julian. “She said that I’d only hold on too tight.”',
      'when were you last this close|when were you last this close to anybody|last this close to anyone':
        '“There was a *dentist*,” says Julian.',
      'what was i thinking|exact words':
        '“*Not the C*,” says Julian, “*not the C, oh, it’s the C.*” It was word for word.',
      'does it work if we swap|can we swap at page four|could we swap':
        '“Then I’d have your *left* hand,” says Julian. He looks at his own, and puts it in his pocket.',
      'could we try it without being clever|try it without being clever|without being clever':
        '“What would I do with my *face*?” says Julian.',
      'what do you feel it in|how can you feel me thinking|do you feel it in my shoulder':
        '“In the *wood*,” says Julian. “You go very slightly sharp.”',
      'where do i put my chin|where does my chin go': '“There,” says Julian. “No. That’s *mine*.”',
    },
    cold: {
      'what’s going on between us|what is going on between us|what is this|what are we doing':
        '“*Circulation*,” says Julian. He looks at your hand, which is warm, and which he has had since ten past. “In a manner of speaking.”',
      'how long have you liked me|how long have you felt this|since when do you like me':
        '“I’ve *disliked* you since a Tuesday,” says Julian. “Three years ago. You’d a green scarf. It’s been the greatest strain.”',
      'what will you do when hall closes|what will you do then|what will you do after':
        '“Sit on the left of somebody else,” says Julian. He tries to see it. “I’d keep *turning* for you,” he says. “They’d have me seen to.”',
      'why did you blow on my hand|why did you do that|why did you take my hand|why blow on my hand':
        '“It’s the left,” says Julian. “It’s the one that *knows* things. If it stops, I’m only a man with a stick.” He hasn’t given it back.',
      'what did we get wrong|what goes wrong|what are we doing wrong|why does it go wrong':
        '“You wait for me,” says Julian, “and I wait for *you*. It’s so courteous. It’s like two people in a doorway, with a violin.”',
      'what happens to hall|what will happen to hall|what happens to building|is hall closing|is building closing':
        '“They sell it on the first,” says Julian. “It’s to be a *car park*. There’s to be a plaque.” He breathes on your thumb, as if that at least could be seen to.',
      'who else is here|is anyone else here|are we alone|is anybody here':
        '“No one,” says Julian. You both look at eighty empty chairs. Far up in the dark, in the gallery, somebody who isn’t there puts out a *cigarette*.',
      'what’s in your pocket|what’s in your coat pocket|what is in your pocket|what do you have in your pocket':
        '“A biscuit,” says Julian. “And your *other* glove. You left it in March. I kept meaning to be rude about it.”',
      'what’s in your violin case|what’s in his violin case|what’s in case|what is in violin case':
        '“A duster,” says Julian. “Strings. A programme.” It’s from your first night here. It isn’t signed. He has drawn a small cross by one name in the second *desk*.',
      'what do you do when you’re not playing|what do you do at home|what do you do outside music':
        '“I go over it,” says Julian. “What you did in the slow movement. What I ought to have *said* about it. It takes me up to supper.”',
      'was that mistake|are we doing that again|what was that':
        '“I’ve looked in the score,” says Julian. “There’s a repeat.”',
      'why are your hands cold|are you cold':
        '“They’re a musician’s,” says Julian. “The blood’s got somewhere else to *be*.”',
      'do you do this for all second violins|do you do this for everyone|does he do this with cellists too|is that how you treat all your professionals|do you do this with everybody':
        '“I did offer the *tuba*,” says Julian. “He has his own.”',
      'what went wrong|what went wrong this week|is it me|is it my fault|what keeps going wrong':
        '“It isn’t you,” says Julian. He has plainly been to some *trouble* to find out.',
      'is anybody else in building|are we alone|are we alone in building|is anyone else in building':
        '“There’s the boiler man,” says Julian. You both listen. “There *isn’t* the boiler man,” says Julian.',
      'did someone do that for you|did someone do that for you when you were small|did your mother do that|who did that for you':
        '“My father,” says Julian. “There was generally some *herring* in it.”',
      'who paying heating|who is paying heating|who pays for heating|are we closing down|are we closing':
        '“They’ve sold it to the car park,” says Julian. “They’re having it *early*.”',
      'what is hourly rate|what hourly rate|how much do you charge|what do i owe you':
        '“There’s a minimum call,” says Julian. “It’s three *hours*.” He goes on to the other hand.',
      'did you turn off heating|was it you who turned off heating|who turned off heating|did you switch off heating':
        '“How could I possibly?” says Julian. He’s holding a small brass *wheel*. He puts it behind him.',
      'always at same step|where does it go wrong|is it bar forty|which bar goes wrong':
        '“Forty-*one*,” says Julian. “In forty you look at me.”',
      'do you do this for oboes|do you do this for others':
        '“They’ve got *reeds*,” says Julian, to your thumb. “One wouldn’t know what to hold.”',
      'how long have you known my left one gets cold|how did you know my left gets cold|my left one gets cold first':
        '“You sit on it,” says Julian, “in the *Brahms*.”',
      'why hasn’t petra come|where is petra|where’s petra this week':
        '“She’s in the foyer,” says Julian. “She has been in the foyer all *week*. One can see her hat.”',
      'whose courtesy|what profession|is that in contract|in what profession':
        '“*Clause nine*,” says Julian. “Care of instruments.” He has moved on to the little finger.',
      'first time on big stage|tell me about first time you played|first big stage':
        '“I bowed to the *wrong* side,” says Julian. “There was a fire door. I thought that it was a very reserved house.”',
      'is it still wrong|still wrong now':
        '“It’s wrong in a *different* place,” says Julian. You have never heard him so hopeful.',
    },
    supper: {
      'what’s on last page|what is on last page|what is on very last page':
        '“I’ve only ever heard them *not* play it,” says Petra. “They’d get as far as the turn. You could hear the page; and then you could hear the kettle.”',
      'what were two reasons|what was other reason|what was other one|what other reason':
        '“Hunger,” says Petra. “And each other.” She says it to the empty stage. “The door had a very good *lock*, for a kitchen.”',
      'why were you sent to bed|why did they send you to bed':
        '“I was eight,” says Petra, “and I’d asked whether they were going to have the *argument* again. My mother went the colour of the curtains.”',
      'which one was your mother|which was your mother|who was your mother':
        '“The left hand,” says Petra. “She did the notes. My aunt did the *breathing*.” She looks from you to Julian, to see how it has come out this time.',
      'what is after page nine|what comes after page nine|what’s on page ten|what is on page ten':
        '“The same tune,” says Petra. “Only slower, and nobody’s trying to *win* it. They never told me why. I was meant to be asleep.”',
      'what happens if we stop there too|what happens if we stop there|what if we stop there|what happens if i do nothing':
        '“Then I’d go and put my coat on,” says Petra, “and be a long time finding the *sleeves*.” She says it without turning round.',
      'did they ever finish it|did they finish|did they ever play last page|did they play it to end':
        '“Never,” says Petra. “There’s one page that they’d always leave for *tomorrow*.” She looks at the snow on her sleeve. “There were a great many of those,” she says.',
      'were they your parents|who were they|who were last two|who were players':
        '“My mother and my aunt,” says Petra. “My aunt wasn’t *anybody’s* sister.” She lets you catch up.',
      'what happened to them|where are they now|what happened your mother':
        '“The war,” says Petra, “and then Chicago. They were both too proud to write. They had *beautiful* handwriting.”',
      'were they in love|did they love each other|were those two in love':
        '“They did the washing-up together,” says Petra. “I’ve never heard anything like it since.”',
      'what did they eat|what did they have for supper|what was for supper|who cooked|whose supper was it':
        '“Toast,” says Petra. “They burnt it. They burnt it every night. I thought that it was a *recipe*.”',
      'were they happy|were they happy after|were they happy together|were they happy afterwards':
        '“They *hummed*,” says Petra. “I’ve heard each of them do it, at a sink, four thousand miles from the other.”',
      'how old were you|when did you work it out|when did you find out|how old were you when you worked it out':
        '“Thirty,” says Petra. “I was waiting for a *kettle*.”',
      'why did you never conduct it|why never conduct it|why didn’t you conduct it before|why have you never conducted it':
        '“It wants two people who can’t leave one another *alone*,” says Petra. “One so seldom gets them at the same desk.”',
      'who sent you to bed|did they send you to bed|who put you to bed|which one sent you to bed':
        '“Whoever had the *bow*,” says Petra.',
      'do you want us to stop|should we stop|shall we stop|do you want us to go on':
        '“For forty-seven years,” says Petra, “I’ve wanted somebody *not* to.”',
      'did they hate each other|did they hate each other at start|did they fight|did they argue|did they hate each other too':
        '“There was something about a *coat hook*,” says Petra. “It was in the papers.”',
      'do you want to hear it again|want to hear it again|do you want to hear more|shall we play it again':
        '“From a little further back,” says Petra. “I’d like to hear it *coming*.”',
      'could you hear it through wall|could you hear them|did you hear them through wall|could she hear it through wall|if she could hear it through wall':
        '“I had a *glass* to it,” says Petra. “They’d have given me a chair, if I had asked. It wouldn’t have been the same.”',
      'did you plan this|did you plan this petra':
        '“I plan *entries*,” says Petra. “I’ve never had the least control over what people do in the rests.”',
      'did you write it on cover|you wrote it on cover|is that child’s handwriting':
        '“I was *eleven*,” says Petra. “I’d missed supper three nights running. I thought that somebody ought to be warned.”',
      'which of them held bow|who held bow|which one held bow':
        '“My *aunt*,” says Petra. “My mother said that it was the only way to know where her hand was.”',
      'why did you give it to us|why give it to us|if you knew why give it to us':
        '“Because the hall’s coming *down*,” says Petra. “I thought, this time nobody can hear the kettle.”',
      'do your feet hurt|why did you sit down|do your feet hurt petra':
        '“It’s where *I* sat,” says Petra. She puts a hand on the arm of the seat, and finds something there, with her thumb. It’s a P, and a good deal of a treble clef.',
      'did they play on after supper|what did they do after supper|did they go on playing':
        '“They’d start at the *same* bar,” says Petra. “You’d have said that it was another piece.”',
    },
    chicago: {
      'why did you mark my breathing|why did you mark where i breathe|why breathing|why did you mark it':
        '“So that somebody’d *wait* for you,” says Julian. “There. In Chicago. They’ll come straight in, otherwise. They don’t know.”',
      'do you love me|are you in love with me|do you love me julian':
        '“I’ve turned down a hundred and twelve *corners*,” says Julian. “I don’t know what you call it. I’d a blister.”',
      'what do you want|what do you want julian|what do you really want':
        '“For you to be *early*,” says Julian. “Once. On a Monday. On this side of the sea.”',
      'what will happen|what happens now|what happens next':
        '“Monday happens,” says Julian. “And then I should think that there’d be a *Tuesday*.” He has run out of days that he can say in that voice.',
      'should i go|should i go to chicago|should i take job|do i go':
        '“It’s a *chair*,” says Julian. “A real one. One would be a fool.” He looks at your case, and the part, and the turned-down corners. “I’ve always thought that you were a bit of a *fool*,” says Julian hopefully.',
      'who turned corners down|who turned pages down|who did this to my part|who turned down corners|who folded corners':
        '“It might have been *damp*,” says Julian. There are four hundred bars, and it has only been damp where you breathe.',
      'what did chicago say|what did they say|what do they want|what did chicago want':
        '*Second desk, first chair*, they said; and, *Monday*; and had you anybody who’d be coming with you? You said no. You’d said it quite fast. Your own part was open on your knee.',
      'what is job|what’s job|what is chair|what would i do there':
        '“First chair,” says Julian. “Nobody on your left. You’d turn your own *pages*.” He makes it sound like something that one gets from a bad oyster.',
      'when do i leave|when do i have to leave|when must i go|when would i go':
        '“Monday,” says Julian. “The concert’s on the *Friday*.” He has got it written on his cuff. He’s written it so small that you would have to be sitting next to him.',
      'what happens if i go|what if i go|what happens if i leave|what happens if i say yes':
        '“They’d give me somebody,” says Julian. “Somebody who turns on *time*.” He looks at the other half of the stand, as one looks at a tooth that has gone.',
      'what happens if i say no|what if i say no|what if i stay|what happens if i stay|what happens if i do nothing':
        '“They’ll ask the next one down,” says Petra. “They did *then*, too.” She’s putting on her coat. “There’s always another chair. I’ve never seen anybody get the same *supper* twice.”',
      'is there note in case|is there note|is there letter in case|did he leave note':
        'There’s none. There’s only the part; and on the last of the corners, very small, in pencil, a breath mark. It’s over a bar where you have got nothing to *play*.',
      'how much do they pay|how much money|what do they pay': '“Double,” says Julian. “And a *dentist*.”',
      'when would i go|when do i have to decide':
        '“They want you on *Monday*,” says Julian. He says it very well. He has been practising it on the stairs.',
      'do you want me to go|should i go|should i stay|will you miss me':
        '“It’s a marvellous hall,” says Julian. “The acoustics are dry. You’d hate it. You’d be *wonderful*.”',
      'who turned pages|who folded pages|who did this':
        '“They came like that,” says Julian. There is a paper cut on every one of his fingers.',
      'why didn’t you say anything|why did you never say anything|why didn’t you say it|why not tell me|why didn’t you tell me':
        '“I’ve turned three years’ worth of *pages*,” says Julian.',
      'how long did that take him|how long did it take you|how long did that take|when did he do that|when did you do that':
        '“Two nights,” says Julian. “I kept having to stop. I kept breathing *in*.”',
      'is there chair for him too|is there chair for julian|is there second chair free|is there second chair|is there chair for you':
        '“There’s a vacancy in the *library*,” says Julian. “I rang. I said that I was somebody’s uncle.”',
      'did petra give them my name|who gave them my name|did you give them my name|who recommended me':
        '“I wrote to them in the spring,” says Julian. “I said that you were *adequate*. It took me nine drafts.”',
      'why did he congratulate me|why did you congratulate me|why did he congratulate me like that|why congratulate me':
        '“I’d practised something else,” says Julian. “It was *shorter*.”',
      'who will sit next to you|who will sit next to him|who is going to sit next to him|who’s going to sit next to him|who gets my chair':
        '“I’m to have a *cushion*,” says Julian.',
      'what happens to piece|what happens to piece if i go|what happens to duet|who will play it if i go':
        '“Half of it will be *beautiful*,” says Julian.',
      'what would petra do|what would petra say|what would petra do now':
        '“She’s been *waiting*, since she was eleven, for somebody to do it,” says Julian.',
      'why hurry|why monday|who had that chair':
        '“It was a man called *Pell*,” says Julian. “He’s gone to live on a boat, with an oboe.” It sounds, the way he says it, like sense.',
      'did you let him in|petra did you let him in|who let him in':
        '“I gave him the *key*,” says Petra. “He asked for a pencil. I thought that it was for the bowings.”',
      'did you tell them about me|did you tell chicago about me|somebody told them about me':
        '“I may have said that you were *flat*,” says Julian. “I said it on four pages.”',
      'where do i breathe on last one|where do i breathe on last page|breathe on last page':
        'There’s a corner turned down there, too. There aren’t any notes. He has put, very small: *Here, I should think.*',
      'do you want me to leave':
        'Julian takes a breath, *before* the bar. It’s a bar’s rest; it’s two. “It’s a very good *chair*,” says Julian.',
    },
    last: {
      'am i going to chicago|will i go to chicago|am i leaving':
        'There’s a ticket in your coat, in the wings. It’s for Monday. It’s still the last bar of *Friday*.',
      'what’s last line|what is last line|what does last line say':
        '*Say it.* That’s all. It’s in brown and in blue, and they’ve both pressed rather hard on the *it*.',
      'why is page empty|why is stave empty|why are there no notes|why is it empty':
        'Each of them had left it for the *other* to write.',
      'what did two women want to say|what did they want to say|what did they never say':
        'It’s three words. They’d said it in *washing-up*, and in burnt toast, and in forty pages; and they’d never once said it in three words.',
      'do you have something to tell me|do you want to tell me something|do you have something to say':
        'He breathes in. You know that breath. You’ve sat next to it for three years: he does it just before he turns the *page*.',
      'what does say it mean|what does it mean say it|say what|what am i supposed to say':
        'You look at it, in the two inks. They’d had sixty years, and two tram lines, and never did. It’s three words. It’s whatever you’d sooner *die* than say to Julian Reyes.',
      'what happens if i say nothing|what if i say nothing|what happens if nobody speaks|what if nobody speaks|what happens if i do nothing':
        'Then it ends as it did the last time: two people put down a violin, and go home by different *trams*. In the dark by the rail a stick has begun to tremble.',
      'how does it end|how does piece end|what is ending|what comes now':
        'It doesn’t. They never wrote it. There’s an empty stave, and two people with their chins together, and it has been waiting for sixty years to hear what *they* would say.',
      'who is in audience|who is out there|who is listening|who came':
        'Nine hundred. There’s the tea lady, and both the trombones’ wives, and a man with a *clipboard*, for the car park. He has taken off his hat, and seems to have forgotten why he came.',
      'do you love me|do you love me julian|are you in love with me':
        'He can’t turn his head: there’s a violin on it. But you can feel his jaw, through the wood. It has started on a word, and stopped. “*Read the stave*,” whispers Julian.',
      'what does it say|what is on last page|what is written': '*Say it*, it says, in two inks.',
      'say what|what do i say|what should i say':
        'It is only three words. You have been humming them in the rests since the autumn.',
      'which ink is older|which of two inks is older|who wrote first|who wrote in brown ink|whose ink is it':
        'The brown. You can see how long it had to wait. The *blue* has hurried.',
      'what were you going to say|what were you going to say julian|what do you want to say|what did you want to say':
        '“It’s on the *page*,” whispers Julian.',
      'how long can they hold their breath|how long can people hold their breath|how long can nine hundred people hold their breath|how long can 900 people hold their breath':
        'In the third row a man has begun to go blue. His wife has got hold of his sleeve. She isn’t going to have it *spoiled*.',
      'why has your hand stopped|why his hand has stopped|why has his hand stopped|why did you stop|why have you stopped':
        '“It’s waiting for the *other* one,” whispers Julian. He means yours.',
      'will hall close|will hall really close|will building really close|will hall close after tonight|does hall close after tonight':
        '“He’s here,” whispers Julian. “Row F. He’s brought the tape measure.” You look. The man in row F is *sobbing* on it.',
      'is he shaking|is he shaking or is it me|are you shaking|who is shaking':
        'It’s the *violin*. It’s getting it from both sides.',
      'did they say it|did two who wrote it say it|what did they say petra':
        'Down in the front row Petra shakes her head. She’s got a hand on each of the *seats*.',
      'how long is empty stave|is there tempo on it|how long is it':
        'There’s only one mark. It’s the one that means: *for as long as you can bear to.*',
      'will you share stand with me tomorrow|share stand with me tomorrow|will you share stand with me':
        '“I’ve *brought* it,” whispers Julian. He nods at the wings. It’s there, folded, with a label on, like a child who’s being sent to the country.',
      'did i come in too early|was i too early':
        '“I wasn’t *counting*,” whispers Julian. He has gone so white that the second oboe half gets up.',
    },
  },
  cast: {
    julian: {
      'did you bring flask|is there tea|did you bring tea': '“Soup,” says Julian. “There’s one cup. I’ve *looked*.”',
      'why being nice|why are you being nice|why so nice':
        '“I need that hand on *Saturday*,” says Julian. He goes on holding it.',
      'how long you play|how long you played|when did you start playing':
        '“Since I was four,” says Julian. “I was a very *tiring* four.”',
      'how long you play|how long you violinist|when you start':
        '“Since I was six,” says Julian. “It was that or *nets*.”',
      'where you from|where you live|where you grow up':
        '“A harbour,” says Julian. “Everything there was out of tune, and *waving*.”',
      'have you eaten|are you hungry|what you eat': '“I had your biscuit,” says Julian. “You’d *finished* with it.”',
      'favourite|favourite music|what music you like':
        '“The bar before the tune comes back,” says Julian. “When you breathe. When *one* breathes.”',
      'are you single|do you have girlfriend|do you have boyfriend|are you married':
        '“I’ve got a *metronome*,” says Julian.',
      'do you hate me|do you like me|what do you think of me':
        '“I dislike you very carefully,” says Julian, “every day, at ten.”',
      'why you so smug|why are you like this': '“It’s load-bearing,” says Julian.',
      'do you sleep|did you sleep': '“I got as far as the *coda*,” says Julian.',
      'what you scared of|are you scared': '“Applause,” says Julian. “It means that it’s *stopped*.”',
      'do you want coffee|do you want drink|do you want chips':
        '“Is that a truce,” says Julian, “or a *trap*? I’ll get my coat.”',
      'what bruise|what is on your neck':
        '“It’s where it *lives*,” says Julian. You have one too. It is on the same side.',
      'why did you become violinist|why did you choose violin|why do you play violin|why violin':
        '“There was one on the boat,” says Julian. “It was that, or talk to my *uncle*.”',
    },
    petra: {
      'are you crying': '“It’s *snow*,” says Petra. “It’s only doing it indoors.”',
      'did you hear us|how long you listen|were you listening':
        '“From the car park,” says Petra. “I left the engine running. It’ll have *stopped*, by now.”',
      'how long you conduct|how long you conductor|how long you here':
        '“Thirty-one years,” says Petra. “I’ve had my back to people for all of them. It’s very *restful*.”',
      'have you eaten|are you hungry': '“A mint,” says Petra. “In the slow movement.”',
      'did your mother teach you|what mother like': '“She taught me to be *quiet* in time,” says Petra.',
      'are you married|do you have someone': '“I had eighty,” says Petra. “They’re always *late*.”',
      'why you never play it|do you play': '“I’ve only the two hands,” says Petra.',
    },
  },
};
