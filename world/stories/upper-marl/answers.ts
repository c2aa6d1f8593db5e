/*
 * Supplies ready-made replies to a reader's questions about one story, as plain data with no
 * functions. Each entry pairs several wordings of a question, separated by `|`, with a single
 * reply. The entries sit at three levels: the whole tale, one scene, or one character, so the same
 * question can be answered differently by place or speaker. For example, "where is he now" brings
 * up the trial under `tale`, but "He *stopped*" under `exchange`. The import is type-only, so it
 * checks the shape of the object and loads nothing at run time.
 */
import type { StoryAnswers } from '../../story';

/**
 * The level of an entry guards the plot: "are you voice" gets an alibi under `sisters` and a
 * confession under `twentieth`, so moving replies between scenes can give away the ending. Under
 * `cast` the speaker decides, and "do you trust me" has three replies. Facts recur and must change
 * together: nineteen files against twenty coats, seventeen years, four men in the van. Mr Rooster
 * only whispers, since a reply in `twentieth` says that the others would know his voice by the
 * first word. Apostrophes are curly because a straight one would end the single-quoted string;
 * asterisks mark stress.
 */
export const upperMarlAnswers: StoryAnswers = {
  tale: {
    'who is after them|who are they afraid of|who are you afraid of|who are they hiding from|who is speaking|who are you hiding from':
      'It’s in your files, nineteen times. There was a man whom nobody ever saw. He rang up, and said *please*, and somebody else was never heard of again.',
    'what’s in files|what do files say|what did they witness|what did they see|what did they all see|what did they testify':
      'A photograph, a name that isn’t a potato, and one page of evidence. They had all worked for him, in one way or another. Not one of them had ever seen his *face*.',
    'why potatoes|why are they named after potatoes|who named them|why name them after vegetables':
      '“She had to think of nineteen names before lunch,” says Maris, “and she was a *gardener*.”',
    'who is he|who is man on the phone|who is that voice|whose voice was that|who was that on speaker':
      '“Nobody ever called him anything,” says Maris. “One called him *sir*. One found that one had stood up.”',
    'what did he do|what was his crime|what crime did he commit|what is he guilty of':
      '“He rang people up,” says Maris. “He never did anything else in his life. And then things were on *fire*.”',
    'has anybody seen him|what does he look like|did you ever see him|has anyone seen his face':
      '“I always imagined somebody *enormous*,” says Maris. A page falls off the piano. Mr Rooster picks it up.',
    'where is he now|what happened to him|was he caught|did they catch him|is he in prison|did he go to jail':
      '“There was a trial,” says Maris, “and nobody in the dock. They had a *chair* there, with a tape recorder on it. It got thirty years.”',
    'why suitcases|why do they all have suitcases|why are they packed|why is your suitcase packed':
      '“One’s told to keep it by the door,” says Maris. “But it does look so *unfriendly*, by a door.”',
    'do they know each other|do they know about each other|did you know about the others':
      '“I knew that they were all very private,” says Maris. “I thought that it was the *hills*.”',
    'is there bus|when is next bus|when does bus come|how do we get out|can we leave|is there car':
      '“Thursdays,” says Maris. “It’s been. It brought *you*.”',
    'where are we|what is this place|where is upper marl|is there lower marl':
      '“It isn’t on the map,” says Maris. “There’s a coffee ring there. She did them all by *hand*.”',
    'why is it so quiet|why so quiet|why is nobody talking|what are they listening to':
      '“They’re listening,” says Maris. “It’s a *choir*. They can hear you being worried.”',
    'what time is it|how late is it|how long have we got|how much time':
      '“It’s eleven minutes past the *Elgar*,” says Maris. There’s a clock over the stage. It has been stopped, so that nobody need feel *expected*.',
    'why choir|why do you sing|who started choir|whose idea was choir':
      '“It’s the one thing that you can do with people,” says Maris, “without telling them *anything*.”',
    'are you any good|why never perform|when is concert|have you ever performed|why no concert':
      '“We’re *very* good,” says Maris. “That’s what is so worrying. It carries.”',
    'who is miss larch|what was miss larch like|did you know miss larch|how did miss larch die':
      '“She had gloves with the fingers cut off,” says Maris, “and she cried at the *Fauré*. One doesn’t, at a piano that one’s tuning.”',
    'who is vicar|is he real vicar|is vicar real|is that real vicar':
      '“He’s been marvellous,” says Maris. “He christened a *marrow*.”',
    'why is everyone so nice|why are they so nice|why is everybody so kind|why so polite':
      '“None of us has anything to fall out *about*,” says Maris. “You’d have to know somebody, for that.”',
    'what should i do|what do we do|what do we do now|what now':
      '“You’re the Department, dear,” says Maris. “We’ve all been wondering what it would *look* like.”',
    'are we safe|is it safe here|are we in danger|is he coming|is somebody coming':
      '“He said that he was sending somebody,” says Maris. “He was always so *punctual*.”',
    'can i trust you|can i trust anybody|who can i trust|who is lying':
      '“Everybody’s lying,” says Maris. “I’d trust them with my *life*. It comes to much the same, after a while.”',
    'is anyone here real|is anybody who they say they are|is anything true':
      '“The *dog’s* real,” says Maris. She looks at the dog. “He came with papers,” she says.',
    'who are you all|who are these people|who is everybody':
      '“I never asked,” says Maris. “It’s how one knows one’s *friends*.”',
    'why won’t he speak|why does he whisper|why is he whispering|what’s wrong with his voice|what is wrong with mr rooster':
      '“It’s his throat,” says Maris. “It was bad when he came. I’ve always thought that one shouldn’t *rush* a throat.”',
    'who is coming|who coming|who is he sending|who will he send|who is he going to send':
      '“He never said,” says Maris. “One opened the door, and it was *them*.”',
    'does anyone have actual sister|does anyone here have actual sister|does anyone have sister|does anyone have real sister|who has real sister':
      '“There’s a bass who had a *brother*,” says Maris. “Nobody believed in him.”',
    'what are you running from|what are you all running from|who are you running from|why are you running':
      '“We aren’t *running*,” says Maris. “We’re off to Hove.”',
    'did she put them here on purpose|did miss larch put them here on purpose|did she put them all here|who put nineteen witnesses in one choir|who put them all in one village':
      'You look at the back of the last file. *Still no second tenor*, Miss Larch has written there. It’s *underlined*.',
    'is there king edward|is anyone called king edward|is there sweet potato|who is king edward':
      '“Second bass,” says Maris. “He’d sooner that one didn’t *bow*.”',
    'where is he calling from|where is he ringing from|where is man ringing from|where is man with voice ringing from|where is voice ringing from':
      '“One never asked,” says Maris. “There used to be a clock, behind him. It was always very slightly *ahead*.”',
    'how did you lose your voice|how you lose voice|when did you lose your voice|how did he lose his voice':
      '“I’d been *using* it,” whispers Mr Rooster.',
    'where does your sister live': '“Oh, *away*,” says Maris. “She’s always been very away.”',
    'why are they hiding|why are you all hiding': '“We gave evidence, dear,” says Maris. “Against a *telephone*.”',
    'is there phone here|where is phone|is there telephone':
      '“In the broom cupboard,” says Maris. “Essie does it. It’s never been for *us*.”',
    'what is my job|what do i do|what should i do':
      'You’ve nineteen files, and a form for each. Where two of them have met, it says, they’re to be parted the same *night*.',
    'is one who fainted all right|who fainted|is he all right':
      '“He does it when he’s *pleased*,” says Maris. “He’ll be down there till the second verse.”',
    'how many people are in choir|how many in choir':
      'Nineteen, by the files. You count the coats. You make it *twenty*.',
    'is this trap|is it trap': '“I’d have thought so, dear,” says Maris, “if it had had a better *kettle*.”',
  },
  scenes: {
    opening: {
      'who is not witness|who isn’t witness|is everybody witness|are they all witnesses':
        'Nineteen files, and nineteen suitcases. “I only turn the *pages*,” whispers the man by the piano.',
      'why same village|why are they all in same village|why same address|why are they all here|who put them here|who put them all here':
        'There’s a slip of paper in the last of the files, in Miss Larch’s pencil. *They would each have been so lonely*, it says.',
      'how did miss larch die|what happened to miss larch|what killed miss larch|was miss larch murdered':
        'It was only her heart. She was eighty-one, and it was teatime, and she had just put a ring round the *leeks*.',
    },
    sisters: {
      'was it you|is it you|was it rooster|is rooster voice|it was you|was it you rooster|are you voice':
        '“*Me?*” whispers Mr Rooster. He points to his throat. It’s the best alibi in the room.',
      'what did maris do before|what was maris before|what did you do before|what was maris’s job':
        '“I was in *flowers*,” says Maris. In her file it says *Switchboard*. She has watched you read it.',
      'what are they hiding|what are you hiding|what is everybody hiding':
        'Their names, to begin with. A man in the second row has *CLIVE* on his sandwich box, and is keeping a thumb on it.',
      'why does nobody ask anything|why does nobody ask|why no questions|why doesn’t anybody ask':
        '“If one asks,” says Maris, “they ask *back*.”',
      'what happens if i tell them|what if i tell them|what happens if i tell truth|what if i tell truth':
        'Then they’ll have met. There’s a rule for that. There are also nineteen forms, and they’re in your *briefcase*.',
      'does maris know who i am|do they know who i am|do you know who i am':
        '“You’re the Department,” says Maris. “It’s on the *folder*, dear. There’s some egg on it, too.”',
      'whose names|what names|how do you know my name|why our names':
        '“You’ve spelt *Desirée* with one E,” says Maris. “She’ll mind. She’s had to learn it.”',
      'why is nobody asking|why does nobody ask|why so quiet|why is everybody smiling':
        '“We don’t ask, here,” says Maris. “I once lent a man my spade for a *year*.”',
      'can you read upside down|how can you read that|how did you learn to read upside down|how learn to read upside down|how do you read upside down':
        '“I could do it in the *dark*,” says Maris, “with a plug in each hand.”',
      'who has no sister|do you all have sisters|where do your sisters live':
        '“Mine’s in Hove,” says Maris. All over the hall people are changing theirs to *Brighton*.',
      'who is man in waistcoat|who is that man|who is he|who is man by piano':
        '“Mr Rooster turns for us,” says Maris. “He has never turned too soon. You’d be surprised how *rare* that is.”',
      'what else can you do|what else can you read|any other talents':
        '“Shorthand,” says Maris. “*Backwards*. It’s no use to anybody, in a village.”',
      'when did you last hear that voice|when did you last hear voice|when did you last hear him|when did you last hear it':
        '“Seventeen years and a *Tuesday*,” says Maris.',
      'why don’t you have suitcase|why hasn’t he got suitcase|why no suitcase|where is your suitcase|why haven’t you got suitcase':
        '“It’s behind the piano,” whispers Mr Rooster. “I only packed it to be *sociable*.”',
      'who are you scared of|who are you afraid of|who are you hiding from|who are you all scared of':
        '“I never gave him a face,” says Maris. “One would only have had to *dust* it.”',
      'how long have you had that cold|how long have you had cold|how long you had cold|how long have you been ill':
        '“Since the January,” whispers Mr Rooster. “It hadn’t anywhere else to *go*.”',
      'who picked red waistcoat|who made waistcoat|who knitted waistcoat|who picked waistcoat|why red waistcoat':
        '“The altos,” says Maris. “They wanted to be able to *see* him.”',
      'who looks like killer|who is killer|who’s kindest looking killer|which one is killer|who kindest looking killer':
        '“The second soprano,” says Maris. “It’s the *gloves*.”',
      'have any of you ever met before|have you ever met before|have any of you met before|have you met before':
        '“We’ve been very careful not to *have*,” says Maris.',
      'what do you do when you’re not conducting|when you’re not conducting|what else do you do':
        '“I *listen*, dear,” says Maris.',
      'where does one learn that|where did you learn to read upside down|where did you learn that|who taught you to read upside down':
        '“One had a desk,” says Maris, “and somebody on the *other* side of it.”',
      'who wants truth|who wants pastille|pastille or truth': '“A pastille, please,” says everybody.',
      'who wants theirs|who wants their file|do you want your file':
        'No one moves. Then a small bass comes up, and has a look at the photograph, and holds it against his chest. “I’d *hair*,” says the bass.',
      'why didn’t you pack|why have you not packed|why didn’t you pack sir':
        '“I’d only to turn *over*,” whispers Mr Rooster.',
      'how long have you had it|how long have you had that throat|how long have you had sore throat':
        '“It’s seventeen years in January,” whispers Mr Rooster. “One doesn’t like to *rush* a throat.”',
      'why did practice start at seven|who set time|why start at seven': '“So that nobody need *leave*,” says Maris.',
      'has anybody asked where you’re from|did anyone ask where they were from|ever asked each other':
        '“I once asked him if he took *milk*,” says an alto. She has gone pink. “I thought about it for a week.”',
      'who did you hide from|who was it you hid from|one name anyone':
        'There’s a pause of about eight bars. “He never *gave* one,” says Maris.',
      'who are you hiding from|who are you afraid of': '“A man who was always very *polite*,” says Maris.',
      'how long have you lived here|how long have you been here':
        '“Seventeen years,” says Maris. “I came for the weekend.”',
      'what is wrong with your throat|what is wrong with your voice':
        '“A cold,” whispers Mr Rooster. “It’s one of the *longer* ones.”',
    },
    exchange: {
      'who is coming|who is coming at nine|who comes at nine|who did he send|who will come':
        '“His *people*,” says Maris. “There were always four. They used to bring their own chairs.”',
      'what happens at nine|what will happen at nine|what do they do at nine':
        '“They’ll come up the hill,” says Maris, “and stand at the door, and wait to be *told*. They never did a thing without.”',
      'why sir|why did they call you sir|why do they call her sir|why did he say sir|why call her sir':
        '“He’d said it before I’d even *breathed*,” says Essie. “I don’t think that anybody else has ever had the number.”',
      'why has she no gran|why no gran|why has nobody photos|why are there no photos|why has nobody got gran|why hasn’t she got gran':
        '“We were *all* born seventeen years ago, dear,” says Maris. “You were merely the only one who was small.”',
      'what did he do to you|what did he do to them|what did he do to you all':
        '“He asked me to hold,” says Maris. “For nine *years*.”',
      'can we stop them|how do we stop them|can we stop them from coming|can anybody stop them':
        '“They only do as they’re told,” says Essie. “And there was only ever one person who *told* them.”',
      'why did you do it|why play tape|what were you thinking|why did you ring them':
        '“You know when everyone’s laughing,” says Essie, “and nobody’ll say what *at*? It’s that. Only, they’ve been doing it since I was born.”',
      'who is coming|who did you call|who answered|who are they|who was man on phone|who was on other end|who on other end|who was on other end of phone':
        '“He sounded old,” says Essie. “He picked up before it *rang*.”',
      'how many are coming|how many men|will they have guns|are they armed':
        '“He said, *All four of us, sir?*” says Essie. “He sounded so *pleased*.”',
      'where did you find tape|where was tape|where did you get it':
        '“In the piano stool,” says Essie, “under the *Messiah*. It’s been played. The box is all soft at the corners.”',
      'what is exhibit four|what is on tape|what does tape say':
        '“It’s only ten words,” says Essie. “I counted. And everyone I *know* stood up.”',
      'can you call them back|call them back|can you ring them again|can’t you stop them':
        '“I tried,” says Essie. “It just rings. They’ve *left*. I think that they ran.”',
      'is she in trouble|are you angry with her|will she be punished':
        '“She rang a wrong number,” says Maris. “I put through some *right* ones.”',
      'does she have gran|does she have gran somewhere|where is her gran|does essie have gran|does essie have grandmother':
        '“There’s one in Genoa,” says a voice from the third row. It’s her father’s. “She does a thing with *eels*.” Essie has stopped crying, with her mouth open.',
      'did nobody ever tell you anything|did nobody tell you anything|did nobody ever tell you|did your parents never tell you anything':
        '“They told me about the *bees*,” says Essie. “They’d had to send off for it.”',
      'how do you know it’s local|how do you know it’s local call|how know local call|how can you tell it’s local':
        '“There are starlings on a long one,” says Maris. “You can hear them move up, to let it *by*.”',
      'why was it in your piano|why in your piano|why was it in piano|why was tape in piano':
        '“It was under the *Messiah*,” says Maris. “I never thought that anybody would get as far as that.”',
      'how did you know which button|how come you knew which button|which button|how did you know how to stop it':
        '“It was the one that said *stop*,” whispers Mr Rooster. “I’ve often wished that more things did.”',
      'did you find out who jumped|who jumped|did anybody jump|did you see who jumped':
        '“*Everybody*,” says Essie. “I hadn’t ruled a column for that.”',
      'what did man sound like|what did he sound like|did they sound old|how old were they':
        '“*Old*,” says Essie. “He’d a clock. I could hear him stand up.”',
      'who took it out of court|where are one to three|where are exhibits one to three|who took exhibit':
        '“One’s the hat,” says Maris, “and two’s the *other* hat.” It’s out before she has looked at it. She shuts her mouth.',
      'who did they think she was|who did they think you were|why did they say sir|why sir':
        '“I’ve got a *cold*,” says Essie. “I sound about sixty.” She wipes her nose. “I did the cough, as well. I’d been practising.”',
      'where has real one been|where is real one|where’s real voice|where is he now':
        '“He *stopped*,” says Maris. “One January. Nobody ever rang to say why.” By the piano somebody has dropped a sheet of music.',
      'what does no weather mean|what do you mean no weather|no weather on it|what do you mean by that':
        '“A long line’s got *rain* in it,” says Maris, “and a bit of somebody else’s Tuesday. That one was as dry as a cupboard.”',
      'whose piano stool|whose piano stool was it|is it your piano stool':
        '“It belongs to the *piano*, dear,” says Maris.',
      'who was pregnant|who was pregnant when they got here':
        '“They both said that it was the *puddings*,” says Maris.',
      'what did you think they were|what did you think they were all': '“*Nudists*,” says Essie. “Retired.”',
      'who called them|who rang them':
        '“I did,” says Essie. “It was on the *box*. I thought that it’d be a carpet shop.”',
      'where did tape come from|where did you find tape': '“The piano stool,” says Essie, “under *Abide with Me*.”',
      'what do you miss|what do you miss most':
        '“Being *rung*,” says Maris. “I’d never have thought it. Somebody only wanting to know if you’re in.”',
    },
    twentieth: {
      'man on tape|are you man on tape|you are voice|are you voice|is it your voice':
        '“Yes,” whispers Mr Rooster. You have to read it off his lips. “I’m so *sorry*,” he whispers. “It’s a very good recording.”',
      'what did you do|what did he do|what did he do to people|what did you do to people|what did he do before':
        '“I’d ring up,” whispers Mr Rooster, “and say where somebody lived. I always said thank you. I never asked what came *next*.”',
      'why didn’t you do it|why did you not do it|why did you stop|why didn’t he do it':
        '“I’d come to have her *killed*,” whispers Mr Rooster, “and she told me to mind the step. After that I couldn’t think how one *begins*.”',
      'what happens if he speaks aloud|what happens if he speaks|what happens if you speak|what if he speaks|what happens if they hear you':
        '“They’d know it by the first word,” whispers Mr Rooster. “All nineteen. They’d be on their *feet* before they knew why.”',
      'what happens if i tell them|what if i tell them|what would they do if they knew|what happens if they find out':
        '“They’d be very nice about it,” whispers Mr Rooster. “And nobody would ever again ask me to do the *chairs*.”',
      'do i have to report him|must i report him|do i have to report you|should i report him':
        'You go right through the rules. There’s a good deal about witnesses. There’s nothing at all about somebody who came by *bus*.',
      'how long has he been here|how long have you been here|when did you come|when did he come':
        '“Seventeen years in January,” whispers Mr Rooster. “I only came for the *afternoon*.”',
      'did you come to kill them|were you going to kill them|are you him|are you the voice|is it you|was that your voice':
        '“I was going to have it *done*,” whispers Mr Rooster. “I’d never have dreamt of being there. I only came because the telephone was out of order. It was the *snow*.”',
      'why did you stay|why didn’t you leave|why stay here|why didn’t you kill them|why not kill them|why did he stay|why did rooster stay':
        '“She asked if I would hold a ladder,” whispers Mr Rooster. “I thought, I’ll go when she’s *down*.”',
      'does maris know|does she know|do they know|who else knows':
        '“Heavens, no,” whispers Mr Rooster. “She gives me a *sweet*.”',
      'are you sorry|do you regret it|do you feel guilty|how can you live with it':
        '“I’ve done every gutter in the village,” whispers Mr Rooster. “There are sixty-one. I keep on finding that there’s *rain*.”',
      'is your throat really bad|is your throat still sore|can you talk normally|is your voice back':
        '“I don’t know,” whispers Mr Rooster. “I’ve been very careful not to *look*.”',
      'are they your men|do you know them|who are those men|what are they like':
        '“I never met them,” whispers Mr Rooster. “I believe that one of them is called *Gerald*.”',
      'why tell me|why are you telling me|why me': '“You *counted*,” whispers Mr Rooster.',
      'what happens if they find out|what if they find out|will they hate you':
        '“Then there’ll be a *chair* over,” whispers Mr Rooster.',
      'who gave you list|where did you get list|who sold you list|how did you get list':
        '“Somebody in your office,” whispers Mr Rooster. “It came in a *Christmas card*.”',
      'where is list now|where list|where list now|do you still have list|have you still got list':
        '“I’ve got it *on* me,” whispers Mr Rooster. “It’s mostly gutters, by now.”',
      'what is it like to whisper|what it like to whisper|what is it like to whisper for seventeen years|what is it like being quiet|what is it like not to speak|what it like to whisper for 17 years|what it like whisper seventeen years':
        '“People lean *in*,” whispers Mr Rooster. “They always used to go the other way.”',
      'what did you feel|what did you feel when she gave you sweet|how did it feel|how did you feel':
        '“I wanted to say *thank you*,” whispers Mr Rooster. “I’d only ever said it to people who were about to lose their house.”',
      'was it maris who gave you pastille|was it maris|did maris give you pastille|who gave you pastille|was it maris who gave you sweet':
        '“She’d got her hat on, to go out,” whispers Mr Rooster. “She went *back*, for the tin.”',
      'who did you ring|who did you ring back then|who did you use to ring|who did you call back then':
        '“Whoever was *in*,” whispers Mr Rooster. “I never knew any more about them than that. It does seem odd, now.”',
      'which were you meant to get first|which one first|who was first on list|who were you going to get first|which of them first':
        '“It went by houses,” whispers Mr Rooster. “Hers has the blue gate. I’ve *oiled* it, since.”',
      'what would you say first|what would you say|what would you say if you used it|what would be first thing you say':
        '“*Sorry to ring so late*,” whispers Mr Rooster.',
      'does essie know|does essie know who you are|what would essie think|have you told essie':
        '“She’s asked me to be her *gran*,” whispers Mr Rooster.',
      'what did your voice do to people|what did your voice do|what happened when you spoke|what did voice do':
        '“They sat *down*,” whispers Mr Rooster. “I used to think that it was manners.”',
      'which door was it|whose door was it|whose pastille':
        'Mr Rooster looks at the green cardigan, and then, rather quickly, at a hymn. “The one with the *scraper*,” he whispers.',
      'what happened after you rang|what happened to people after you rang|what happened to people':
        '“I never asked,” whispers Mr Rooster. He shuts the music. “I’d a very good *dinner*, as a rule. I’ve tried to remember one of them, and I can’t.”',
      'are you tenor|what are you tenor|what do you sing':
        '“I’m told that I’m a *baritone*,” whispers Mr Rooster. “It was in the evidence.”',
      'what would your voice say first|what would it say first':
        '“*Mind the step*,” whispers Mr Rooster. “I’ve wanted to say it to the vicar for years.”',
      'when did maris notice|when did you notice|when did she notice':
        '“She has never counted me *wrong*,” whispers Mr Rooster. “I’ve wondered about that.”',
      'would you do it if i stood next to you|if i stood next to you|would you tell them with me':
        '“Would you be on the *left*?” whispers Mr Rooster. “It’s the ear that I blush on.”',
      'why don’t you have file|why is there no file for you|why no file':
        '“Nobody *hid* me,” whispers Mr Rooster. “I was what they were being hidden from.”',
      'who would you ring|is there anyone you’d like to ring':
        '“There’s a number in Leeds,” says Maris. “I only ever want to hear it say that it can’t come to the *phone*.”',
      'how many people did you hurt|how many people have you hurt':
        '“I never *asked*,” whispers Mr Rooster. “I’ve got all their coats by heart, since.”',
    },
    nine: {
      'will they hurt us|are they dangerous|will they kill us|will they hurt anybody':
        '“Not without being *asked*,” says Maris.',
      'what will they do|what happens if nobody says anything|what happens if we do nothing|what if nobody says anything|what happens if we wait':
        '“They’ll *wait*,” says Essie. “They’ve done seventeen years. I don’t think that they know how you stop.”',
      'what happens if he tells them to go in|what if he tells them to come in|what happens if he orders them|what happens if he says go in':
        '“Then they’d come in,” says Maris, “and they’d wipe their feet, and they’d *do* it. It was always the manners that one couldn’t forgive.”',
      'why did she shut tin|why shut tin|why no pastille|why did you shut tin|why doesn’t he get pastille':
        '“They’re for a throat that ought to rest,” says Maris. “It’s *rested*.”',
      'who is driver|what is driver called|who are you driver|who are four men':
        '“Len,” calls the driver. “That’s Gerald, and Roy, and Mr *Pocock*. We’ve not been introduced.”',
      'what would rooster say|what will he say|what would you say to them|what will rooster say':
        '“I’d thank them,” whispers Mr Rooster. “I don’t believe that I ever did, for the *waiting*.”',
      'is rooster going to betray us|will he betray us|can we trust him|can we trust rooster|will rooster betray us':
        '“He has had a key to every house here for seventeen years,” says Maris. “All that’s gone *missing* is the damp.”',
      'did you know|did you always know|how long have you known|when did you find out|how did you know|you knew all along|did you know all along|you knew all along didn’t you':
        '“I’d had that cough in my ear for nine years,” says Maris. “I knew it before I’d got the door *open*.”',
      'why didn’t you say|why not tell anybody|why did you never say|why did you give him sweet':
        '“He was going to speak,” says Maris. “One could see it. So I gave him something to *suck*.”',
      'what do they want|what are they waiting for|why don’t they come in':
        '“They want to be told,” says Essie. “I know the *feeling*.”',
      'what if he won’t speak|what if they don’t listen|what if it doesn’t work':
        '“Then somebody ought to take them out some *soup*,” says Maris.',
      'are you ready|can you do it|will you do it|are you scared':
        '“I’ve been coming in on the wrong beat for sixty-six years,” whispers Mr Rooster.',
      'what should i do|what would you do|what do we do':
        '“I only ever put people *through*,” says Maris. “It was always somebody else who had to speak.”',
      'what will you say to them|what will you say|what would he tell them|what will he say|what will he tell them|what are you going to say':
        '“I’ve only ever told them where to *go*,” whispers Mr Rooster.',
      'are those men armed|are they armed|have they got guns|do they have guns|do they have weapons':
        '“There’s a cosh,” says the driver, who has very good ears. “It’s for the *handbrake*.”',
      'why didn’t they stop waiting|why didn’t they ever stop waiting|why did they never stop waiting|why did you keep waiting|why wait for so long':
        '“He said that he’d *ring*,” says the driver.',
      'does driver know what he came for|do they know why they’re here|do you know why you’re here|what did you come for':
        '“To be *told*,” says the driver. “He liked it to be a surprise.”',
      'how old are you all|how old are you all now|how old are they|how old are men in van':
        '“Two hundred and eighty-one,” says the driver. “That’s between us. Gerald’s the *baby*.”',
      'what if your voice is gone|what if his voice is gone|what if voice is gone|what if voice doesn’t work':
        '“Then I’ll have been telling the *truth*, for seventeen years,” whispers Mr Rooster. “It would be just my luck.”',
      'who is oldest|who oldest in van|who is oldest in van|which of you is oldest': '“The *van*,” says the driver.',
      'you waited seventeen years|did you wait seventeen years|waited seventeen years by phone|you waited 17 years by phone':
        '“In *shifts*,” says the driver.',
      'does driver have family|have you got family|do you have family|does he have family|are you married':
        '“There’s a wife,” says the driver. “She thinks that I’m *parking*.”',
      'is essie allowed to be up|is essie allowed to be up this late|shouldn’t essie be in bed|is essie allowed up':
        '“It’s the first time that there’s been anything to be up *for*,” whispers Essie.',
      'what do you want to tell them|what will you tell them':
        'Mr Rooster’s lips move. There’s nothing to hear. It seems to begin with *thank*.',
      'who fed them|who feeds them|who’s been feeding them':
        '“We’ve a *rota*,” calls the driver. “Thursdays it’s pie.”',
      'how long have you known about him|how long have you known maris':
        '“I know a *breath*, dear,” says Maris, “before there’s any voice on it.”',
      'what’s in van|what is in van|is it their furniture|why furniture van':
        '“Chairs,” calls the driver. “*He* never said how long.”',
      'was it to keep him quiet|keep him quiet or keep him here|to keep him here':
        '“It was for his *throat*,” says Maris. She puts the tin in her pocket, and her hand stays in there with it.',
      'does it still work if you say please|does it work with please':
        '“It only ever worked *with*,” whispers Mr Rooster.',
      'will they do it if he says one word|if he says one word|any word|which word':
        '“They’d do *semolina*,” whispers Essie, “if he said it.”',
      'what if nobody ever tells them|what do they do if nobody tells them|if nobody ever tells them':
        '“Then it’s pie again,” calls the driver. One can hear the other three not *saying* anything.',
      'is that ok|is that ok with you|you’re all staying together':
        '“Could we have it in *writing*?” says Maris. She looks at the urn. “No,” says Maris. “I see.”',
      'what are your orders|what were you told to do':
        '“To stay where we *were*, sir,” calls the driver. “We’ve had the same lunch since 1974.”',
      'how long have you waited|how long have you been waiting':
        '“Seventeen years,” calls the driver. “We’ve had it *serviced*.”',
    },
  },
  cast: {
    maris: {
      'favourite|what you like|what you love':
        '“The bit before they come in,” says Maris. “When they’ve all *breathed*.”',
      'have you ever been married|are you married|have you husband':
        '“According to the file I’m a widow,” says Maris. “I did mourn him. He’d a very nice *moustache*.”',
      'do you like rooster|do you love him|do you like him|are you in love with him':
        '“I’ve never heard him say a word against *anybody*,” says Maris.',
      'what is your real name|what was your name|who were you before': '“Susan,” says Maris. “It’s a bit tight, now.”',
      'do you sleep|are you tired|do you have nightmares':
        '“I wake at ten past three,” says Maris, “and put it *through* to somebody else.”',
      'can you sing|do you sing': '“I did the pips,” says Maris. “For the whole of the *north*.”',
      'do you trust me|do you like me': '“You haven’t dropped a file,” says Maris. “Miss Larch dropped *all* of us.”',
      'what did you do before choir|what maris do before choir|what did you do before|what was your job|what did maris do before choir':
        '“I was in flowers,” says Maris. “One put people *through*. I mean that one sent them tulips.”',
    },
    rooster: {
      'favourite|what you like|favourite song': '“Page seven,” whispers Mr Rooster. “There’s a *repeat*.”',
      'do you sing|why don’t you sing|can you sing|how do you sing in choir with no voice|how do you sing with no voice|how do you sing':
        '“I come in,” whispers Mr Rooster. “I just don’t let it *out*.”',
      'what did you do before|what was your job|what did you use to do':
        '“I was on the telephone,” whispers Mr Rooster. “A good deal.”',
      'why rooster|who named you rooster|where does your name come from':
        '“There was a sack behind her,” whispers Mr Rooster. “It might have been *coal*.”',
      'do you like it here|are you happy|are you happy here':
        '“I’ve a peg,” whispers Mr Rooster. “With a *hook* on it.”',
      'do you trust me|do you like me':
        '“You waited until I’d finished,” whispers Mr Rooster. “That takes people *days*.”',
      'what is your real name|what your real name|what was your name|what are you really called':
        '“It was always *sir*,” whispers Mr Rooster. “There’s not much warmth in it.”',
      'do you miss it|do you miss your voice|do you miss speaking|do you miss talking':
        '“I miss being *answered*,” whispers Mr Rooster. “I don’t miss what they said.”',
    },
    essie: {
      'favourite|what you like': '“Wrong numbers,” says Essie. “I once kept one talking till *teatime*.”',
      'do you have friends|have you friends|have you boyfriend|do you have boyfriend':
        '“There’s a boy in Carlisle,” says Essie. “He’s an *engineer’s test call*.”',
      'what you want to be|when you grow up|what will you do': '“*Rung*,” says Essie.',
      'can you drive|do you drive': '“Only a *tractor*,” says Essie. “You can’t run away on a tractor. People wave.”',
      'do you listen in|do you listen to calls|do you spy on people': '“On *what?*” says Essie.',
      'do you trust me|do you like me':
        '“You’ve got a return ticket,” says Essie. “I’d like you if you were a *lamp*.”',
    },
  },
};
