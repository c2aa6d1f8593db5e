import type { StoryAnswers } from '.';

export const upperMarl: StoryAnswers = {
  tale: {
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
  },
  scenes: {
    sisters: {
      'whose names|what names|how do you know my name|why our names':
        '“You’ve spelt *Desirée* with one E,” says Maris. “She’ll mind. She’s had to learn it.”',
      'why is nobody asking|why does nobody ask|why so quiet|why is everybody smiling':
        '“We don’t ask, here,” says Maris. “I once lent a man my spade for a *year*.”',
      'can you read upside down|how can you read that':
        '“I could do it in the *dark*,” says Maris, “with a plug in each hand.”',
      'who has no sister|do you all have sisters|where do your sisters live':
        '“Mine’s in Hove,” says Maris. All over the hall people are changing theirs to *Brighton*.',
      'who is man in waistcoat|who is that man|who is he|who is man by piano':
        '“Mr Rooster turns for us,” says Maris. “He has never turned too soon. You’d be surprised how *rare* that is.”',
    },
    exchange: {
      'what did he do to you|what did he do to them|what did he do to you all':
        '“He asked me to hold,” says Maris. “For nine *years*.”',
      'can we stop them|how do we stop them|can we stop them from coming|can anybody stop them':
        '“They only do as they’re told,” says Essie. “And there was only ever one person who *told* them.”',
      'why did you do it|why play tape|what were you thinking|why did you ring them':
        '“You know when everyone’s laughing,” says Essie, “and nobody’ll say what *at*? It’s that. Only, they’ve been doing it since I was born.”',
      'who is coming|who did you call|who answered|who are they|who was man on phone':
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
    },
    twentieth: {
      'did you come to kill them|were you going to kill them|are you him|are you the voice|is it you|was that your voice':
        '“I was going to have it *done*,” whispers Mr Rooster. “I’d never have dreamt of being there. I only came because the telephone was out of order. It was the *snow*.”',
      'why did you stay|why didn’t you leave|why stay here|why didn’t you kill them|why not kill them':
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
    },
    nine: {
      'did you know|did you always know|how long have you known|when did you find out|how did you know':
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
    },
    rooster: {
      'favourite|what you like|favourite song': '“Page seven,” whispers Mr Rooster. “There’s a *repeat*.”',
      'do you sing|why don’t you sing|can you sing': '“I come in,” whispers Mr Rooster. “I just don’t let it *out*.”',
      'what did you do before|what was your job|what did you use to do':
        '“I was on the telephone,” whispers Mr Rooster. “A good deal.”',
      'why rooster|who named you rooster|where does your name come from':
        '“There was a sack behind her,” whispers Mr Rooster. “It might have been *coal*.”',
      'do you like it here|are you happy|are you happy here':
        '“I’ve a peg,” whispers Mr Rooster. “With a *hook* on it.”',
      'do you trust me|do you like me':
        '“You waited until I’d finished,” whispers Mr Rooster. “That takes people *days*.”',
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
