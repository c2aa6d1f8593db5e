/** The words of the songs that have any, by the key of their track. A tag in brackets names a part. */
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
};
