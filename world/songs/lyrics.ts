/** Tags in brackets mark the parts of a song. */
export const lyrics: Record<string, string> = {
  'extra-time': `[Verse]
Eleven on the pitch if you're counting the baker
And one of us only got on the wrong bus
The ref wants a word and the council an acre
There's a car park been drawn on the middle of us

[Chorus]
Thirty lost, none drawn
Thirty lost, none drawn
We've never once come from behind
But look at the time, look at the time
We're never so good as when we're out of time

[Verse]
The keeper is brilliant as long as she's blinking
The left back is mending the net while we play
And Saoirse has scored, and she's stood there, she's thinking
If she gives it to one of us, would it run away

[Bridge]
Pass it
Just once
Pass it
She looked up

[Chorus]
Thirty lost, none drawn
Thirty lost, none drawn
The whistle is right by his mouth
And look at the time, look at the time
It's not over, it's only run out`,

  'one-careful-owner': `[Verse]
I had forty crowns and I wanted a pony
Something to stand in a field and look kind
He said, "She's a mare, sir, she's only a bony,
A long sort of horse, with a leg more behind"

[Chorus]
One careful owner, low miles on the wing
Small dent to the side where she sat on a king
She's frightened of geese and she's frightened of flame
But she comes, when she comes, if you call her by name

[Verse]
I walked her on home, for she won't look at heaven
She held to my coat past the edge of the hill
She's two for the plough, and for breakfast she's seven
The neighbours said nothing. They're saying it still

[Chorus]
One careful owner, low miles on the wing
The horn doesn't work but she's learning to sing
He gave me no papers, I gave her a name
And nobody's asked for their money again

[Outro]
I had forty crowns and I wanted a pony
I go by the stables some evenings, and then
I go by`,

  'lanterns-up-the-stairs': `[Verse]
The bell has struck thirteen, your shoes in your hand
A light on the landing, a light on the next
There's chalk on your sleeve that you don't understand
And your name, in your writing, in somebody's text

[Pre-Chorus]
What did I give for this?
What did I give for this?

[Chorus]
Lanterns up the stairs, one for every year
Run, before the morning says that we were never here
If I can't remember you, remember me to you
Third step from the top, it creaks. It always used to

[Verse]
They teach us the weather, they teach us the door
They teach us to say it and mean it as well
I had a best friend that I'd not met before
She laughed at the place where I started to tell

[Bridge]
Take the summer, take the sea
Take the dog, he'd not mind
Leave the part where you waited for me
Leave that one behind

[Chorus]
Lanterns up the stairs, one for every year
Run, before the morning says that we were never here
If you can't remember me, I'll introduce us two
Third step from the top. It creaks. I'll wait there for you`,

  'everyone-on-the-roof': `[Verse]
Somebody's cousin has carried the speakers
Six floors up in the heat of the day
Mrs Okoye has brought her good glasses
And nobody's asked who invited her, hey

[Chorus]
Everyone on the roof
Everyone on the roof
The city's been down there all of our lives
You have to get up here for proof

[Break]
Mind the washing
Mind the washing
Dance with the washing

[Chorus]
Everyone on the roof
Everyone on the roof
The sun's going down like it's never been seen
We'll stay till it does it again`,

  'mum-has-notes': `[Verse]
I wrote her a dragon, I gave it a lair
She turned to page seven and gave me the stare
"He's lovely," she said, "but he'd not say it so,
And where does he wash? And does somebody know?"

[Chorus]
Mum has notes! Mum has notes!
In the margin, on the napkin, on the backs of envelopes!
I can win against the darkness, I can swim across the moat,
But there's no one in the kingdom who can stop her. Mum has notes!

[Verse]
I wrote her a battle, ten thousand a side
She asked who was cooking, and where, and had tried
To follow the bit with the bridge and the spear
But "I'd not go that way, love. Not this time of year"

[Chorus]
Mum has notes! Mum has notes!
In the chapter that was finished, in the pocket of my coat!
I can tell the end is coming by the clearing of her throat,
And it's better. Yes, it's better. Don't you tell her. Mum has notes!`,

  'lamp-oil-blues': `[Verse]
Woke up this evening, and the lamp was already lit
I said I woke up this evening, and the lamp was already lit
There's two plates on the table
I laid the one, and the other one's been bit

[Verse]
I write it in the logbook, I write it plain and small
Yes, I write it in the logbook, wind and water, that is all
But there's somebody's been reading
There's a thumb of lamp oil halfway down the wall

[Bridge]
Tide going out
Tide going out
Never heard it coming in

[Verse]
Now the dust says that there's nine books, and the shelf says that there's eight
Lord, the dust says that there's nine books, and the shelf says that there's eight
If you're rowing out to find me
Bring some toffees, and you'd better not be late`,

  'last-tram-home': `[Verse]
Neon on the river and a ticket in my shoe
Everyone's a stranger with a better place to be
Somebody is laughing in a coat I thought I knew
Eleven stops of window, and the window's full of me

[Chorus]
Last tram home, last tram home
Take the long way over water
Let the city turn its collar up and leave us both alone
I was going to say something
I was going to say something
Ring the bell. I'll say it on the last tram home

[Verse]
You were in the doorway when they said to mind the door
You were always good at leaving just a little bit ajar
We could miss the morning like we've missed it twice before
We could live on vending machines and never say how far

[Chorus]
Last tram home, last tram home
Take the long way over water
There's a light on in the kitchen of a flat we'll never own
You were going to say something
You were going to say something
Two more stops. I love you on the last tram home`,

  'your-side-of-the-stairs': `[Verse]
I know your keys by now, I know your tread
You miss the seventh step, the way I do
I've had a bowl of sugar by the bed
Since March, in case it's what you came up to

[Chorus]
There's your side of the stairs, and there's mine
And there's one step in the middle that we share
I've been sweeping it since winter
I've been sweeping it since winter
And I've never, not a morning, found you there

[Verse]
You sing when you are carrying the coal
You stop outside my door to get it right
I've learnt the tune. I've learnt it as a whole
Except the line you only do at night

[Bridge]
Knock
Or don't
I made enough for two
I always make enough for two

[Chorus]
There's your side of the stairs, and there's mine
And tonight there was a light across the floor
You were sitting in the middle
You were sitting in the middle
With a broom. You said, "I thought it was next door"`,

  'sugar-no-sugar': `[Verse]
You take the shade, I'll take the sun
You take the book, I'll say who's done it
We had a quarrel, and I won
I've looked all morning where I'd won it

[Chorus]
Sugar, no sugar
You never could recall
Eleven summers pouring
And you've never got it right at all
Sugar, no sugar
I drink it anyhow
I could have told you years ago
I'd rather miss it now

[Verse]
The sea comes in to hear us out
It's heard it all, it brings a pillow
You ask me what it was about
I ask you if you want the window

[Chorus]
Sugar, no sugar
The waiter knows our names
He brings us one of each by now
And we swap them, and it's just the same`,

  'tired-not-broken': `[Verse]
He brought in a toaster at quarter to ten
He said it was worthless, he said it again
She gave him a stool and she gave him a spring
And he sat there till lunch, and he told her the thing

[Chorus]
It isn't broken, it's only tired
Of being held the way you hold it
It isn't finished, it isn't fired
It only stopped where someone told it
So put it down. Put the kettle on
You can tell me when it's gone

[Verse]
There's a tin on the shelf where she keeps what she's paid
There's a wedding, a dog, and a boat never made
There's a man who comes weekly with nothing to mend
She loosens a screw, so he'll come back again

[Chorus]
You aren't broken, you're only tired
Of being held the way you hold you
You aren't a puzzle that lost its wire
You only stopped where someone told you
So put it down. Put the kettle on
You can stay here when it's gone

[Outro]
He left with the toaster at quarter to six
It never was broken. She'd nothing to fix`,

  'the-plan-is-fine': `[Intro]
Right. Sit down. Who's got the map?
Who's eaten the map?

[Verse]
Step one, we go in by the door, it's a door
Step two is like one, but a bit further in
Step three is a ladder. I drew it to floor four
The building has three, so we'll need to begin
With a bit of a jump, and a bit of a prayer
Step five is the guard, and his name is Pierre
He's allergic to cats, so the cat goes in there
Step six, we go back for the cat. Because, fair

[Hook]
The plan is fine
The plan is fine
It was fine on the napkin, it was fine at the time
You're looking at me like the plan isn't mine
Nobody run. The plan is fine

[Verse]
Step seven's the safe, and it opens to jazz
So I've hired a trombone, and he's all that he has
He's got one good tune and he's got a bad knee
Step eight, there's a lift, and the lift doesn't see
Step nine, we walk out in the clothes of the band
With a cat, and a safe, and a horn in each hand
Did I mention the river? It's just as I planned
Step ten is a boat. There's a boat. Understand?

[Hook]
The plan is fine
The plan is fine
There's a step called eleven, I've not drawn the line
If you hear any shouting, then that is the sign
Now everyone run. The plan is fine`,

  sprinkles: `[Verse]
Pink on the ceiling, pink on the cat
I said "just a pinch", and the pinch went splat
You said it was plain, and I couldn't have that
I couldn't, I couldn't, I couldn't have that

[Pre-Chorus]
One for the bun and
Two for the floor and
Three for the fun and
More and more and more and

[Chorus]
Sprinkles! On the sofa, on the stairs!
Sprinkles! In the pockets of the mayor's!
If your heart is feeling beige and nobody cares
Hold still
Sprinkles!

[Break]
The doctor says no
The doctor says no
The doctor has some on her nose

[Chorus]
Sprinkles! On the sorrow, on the sea!
Sprinkles! On the boy who laughed at me!
There is nothing in the world that you have to be
Hold still
Sprinkles!`,

  'keep-the-umbrella': `[Verse]
地図にない駅で 雨を待ってる
棚のすみっこに わたしの名前
忘れたことさえ 忘れていたの
黄色い切符が まだあたたかい

[Chorus]
傘は返さなくていい
そのかわり 濡れないでいて
言いそびれた「ごめんね」が
今日 届きました

[Verse]
駅員さんは 時計を見ない
雨がやんだら 終電だから
手袋かたほう 約束ひとつ
あずかったまま 大人になった

[Bridge]
ぽつり
ぽつり
まだ 帰らないで

[Chorus]
傘は返さなくていい
どこかで だれかに貸して
言いそびれた「またね」なら
ここに 置いていく`,

  'ultima-luciernaga': `[Verso]
No salimos en el mapa, ni falta que nos hacía
Una carpa en el barbecho se encendió sin avisar
Me pidieron por la entrada lo que yo más escondía
Un miedo de cuando niño que no supe dónde echar

[Estribillo]
Baila, última luciérnaga
Que la noche no se acaba si la bailas al revés
Tengo miedo, y tengo música
Y el miedo no sabe contar hasta tres

[Verso]
La que anda por el alambre solo teme a las aceras
Don Silvestre saca un truco y se le olvida cuál es
Y en la última fila un viejo, con su silla y sus maneras
Está aplaudiendo a la lluvia como si fuera después

[Estribillo]
Baila, última luciérnaga
Que mañana solo queda hierba rota y un porqué
Y si alguien pregunta al pueblo
Diremos que no. Y nos reiremos los tres`,

  'leave-a-light': `[Recitative]
They have sold the chairs. They have sold the moon.
It was plywood. It was very good.

[Aria]
Leave a light on the stage when you go
One will do, on a stand, on the bare boards
For the dead like to practise, you know
And the living forget the words

I have died here two thousand times over
And got up, and gone home on the bus
There was always a hand from the prompter
There was always a "Now" from below us

[Recitative]
What comes after "never"?
(Never.)
And after that?
(Never, my love. There are five.)

[Aria]
Leave a light on the stage when you go
Not for me, I could find it in thunder
For whoever comes late to the show
And sits down in the dark, and wonders`,
};
