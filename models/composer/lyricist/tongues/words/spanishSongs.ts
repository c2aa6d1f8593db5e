/*
 * Holds the Spanish song themes as plain data: a pattern that recognises the subject in a text, a
 * mood, and the lines to sing. The strings are not parsed here; each starts with a line break,
 * then has one stanza per line, with " / " between sung lines and an optional tag such as "one",
 * "many", "person" or "pet" after " | ". Choruses and bridges are couplets and verses have four
 * lines, so a new stanza should keep the length of its field. {N} and {age} have no dollar sign,
 * so they stay in the text as literal placeholders.
 */
import type { SongTheme } from '../../words/theme';

/**
 * An empty negative lookahead fails at every position, because the empty pattern it forbids always
 * matches, so no text, not even an empty one, can satisfy it. The "many", "tale" and "thing"
 * themes use it to fill words while staying out of reach of text matching; giving one of them a
 * real pattern would let ordinary text select it. The three share one object, which carries no
 * state between uses because it has no g or y flag. The other patterns can overlap: "despedida de
 * soltera" matches both "farewell" and "party".
 */
const NEVER = /(?!)/;

/** Kinds of songs with their lines. Only the vowels of the rhymes match, as is usual in Spanish songs. */
export const SPANISH_SONG_THEMES: readonly SongTheme[] = [
  {
    name: 'apology',
    words: /\b(?:perd[oó]n\w*|lo siento|disculpa\w*|reconciliar\w*)\b/i,
    isSungTo: true,
    hook: 'Perdóname, {N}',
    mood: '+',
    choruses: `
Tener la razón no me sirve de nada / Si tengo la puerta y la boca cerrada`,
    verses: `
Te traje unas flores torcidas / Y un discurso que se me olvidó / Las frases estaban medidas / Y al ver tu puerta, ninguna salió`,
    bridges: `
Enfádate un rato, hasta las tres / Y ríete de mí después`,
  },
  {
    name: 'mourning',
    words: /\b(?:murió|falleció|funeral|en el cielo|en memoria|ya no está|se nos fue)\b/i,
    isSungTo: true,
    mood: '-',
    choruses: `
Dejo la luz del pasillo encendida / Que nadie se va del todo en la vida
Hay una silla de más en la mesa / Y todo tu sitio conmigo reza`,
    verses: `
Hoy casi te llamo, a las tres / Tenía algo que preguntar / Ya sé lo que tú me dirías / Y me lo dije al cenar | person
Tu plato sigue en su rincón / Lo esquivo a oscuras, sin pensar / Y cuando suena el portón / Me giro, por si vas a entrar | pet
El mundo sigue como si nada / El pan, el autobús, la gente / Y yo, con tu risa guardada / Me río también, de repente`,
    bridges: `
Lo que se quiere no se va / Cambia de sitio, y ahí está`,
  },
  {
    name: 'breakup',
    words: /\b(?:me dejó|se fue con|me cambió por|me abandonó|ruptura|desamor|mi ex|me engañó|corazón roto)\b/i,
    isSungTo: true,
    hook: 'Ya no estás',
    mood: '-',
    choruses: `
Me queda tu taza, me queda el café / Me sobra la cama, y no sé por qué`,
    verses: `
Me dicen que salga, que olvide / Que hay miles de peces en el mar / Pero es que el mar no me pide / Que lo venga a acompañar
Guardé en una caja tus cosas / Tus libros, tu taza, tu voz / Las noches son largas y ociosas / Si sigo poniendo para dos`,
    bridges: `
Y un día, no sé cuál será / Tu nombre no me dolerá`,
  },
  {
    name: 'lullaby',
    words: /\b(?:nana|canción de cuna|arrullo|para dormir)\b/i,
    isSungTo: true,
    hook: 'Duerme, {N}',
    mood: '.',
    choruses: `
La luna se queda contigo / Y el sueño te sirve de abrigo | one
La noche es un barco de lana / Y llega sin prisa a mañana`,
    verses: `
Ya duermen en fila las tazas / Ya duermen en par los zapatos / Ya duermen las calles y plazas / Y sueñan con leche los gatos
Una oveja salta la cerca / Y otra la mira saltar / La luna se acerca, se acerca / Y se sienta a tu lado a soñar | one`,
    bridges: `
Cierra los ojos, respira / Que yo te canto, y la noche te mira | one
La casa respira, la casa se calla / Y el mundo se tapa con una toalla`,
  },
  {
    name: 'newborn',
    words: /\b(?:bebé|reci[eé]n nacid[oa]|acaba de nacer|nació ayer|bautizo)\b/i,
    isSungTo: true,
    hook: 'Hola, {N}',
    mood: '+',
    choruses: `
Diez dedos, diez, y una nariz / Y el mundo entero tan feliz`,
    verses: `
Leímos los libros, los cuatro / Practicamos con un melón / Y nadie nos dijo que un rato / Contigo cambiaba el reloj
Un calcetín cuelga al viento / Y cabe en la punta de un dedo / Y toda la casa habla lento / Y todos andamos sin miedo`,
    bridges: `
No sabemos nada, y está bien / Tú bostezas, y nosotros también`,
  },
  {
    name: 'many',
    words: NEVER,
    mood: '+',
    choruses: `
Sin su paciencia, sin su café / Aquí no quedaba nadie de pie`,
    verses: `
No hay copa ni medalla de oro / Tan sólo un café que se enfrió / Y siempre aparecen, en coro / Si algo en la casa se rompió
Hablan muy fuerte y a la vez / Y todos tienen la razón / Pero si faltan, ya lo ves / Le falta música al salón`,
    bridges: `
Y si preguntan quién lo cantó / Que diga el barrio: «Lo canté yo»`,
  },
  {
    name: 'birthday',
    words: /cumpleaños|\bcumple\b|\b\d+ años de\b/i,
    isSungTo: true,
    hook: 'Feliz cumpleaños, {N}',
    mood: '+',
    choruses: `
{age} velas y un solo deseo / Y aquí está la tarta, que ya la veo
Hoy no se barre, hoy no se friega / Hoy se celebra a quien siempre llega
Que corra la tarta, que suene el son / Que hoy cumple años un corazón`,
    verses: `
Cantamos mal, pero con ganas / El perro se ha unido al coro / Hay globos en las dos ventanas / Y un primo vestido de toro
La tía trajo tres ensaladas / Y nadie sabe para quién / Las sillas están ya contadas / Y falta una, y está bien`,
    bridges: `
Pide un deseo, guárdalo bien / Y si hay dos trozos, dame también | one
Que soplen a una, que soplen bien / Y si hay más trozos, dame también | many`,
  },
  {
    name: 'wedding',
    words: /\b(?:boda|se casan|casamiento|novios|matrimonio)\b/i,
    mood: '+',
    choruses: `
Hoy dicen que sí, y lo dicen los dos / Y llora la tía con toda la voz
Que bailen, que bailen hasta el final / Que hoy nadie baila ni bien ni mal`,
    verses: `
El ramo voló por los aires / Cayó en el plato de la abuela / Y ella se puso de pie / Y dijo: «La próxima es ella»
Habrá que pelear por la manta / Habrá que reír por la calle / Y quien más tarde se levanta / Que haga el café, y que se calle`,
    bridges: `
Que venga la lluvia, que venga el calor / Que un solo paraguas ya es un amor`,
  },
  {
    name: 'farewell',
    words: /\b(?:despedida|mudanza|se jubila|jubilación|se muda|se va (?:a|de)|último día|adiós)\b/i,
    isSungTo: true,
    hook: 'Hasta pronto, {N}',
    mood: '+',
    choruses: `
Te guardamos la silla, la taza, el lugar / Y un par de canciones para regresar`,
    verses: `
La tarjeta quedó muy pequeña / Firmamos también por detrás / Y nadie encontraba palabras / Así que firmamos, y ya está
¿Quién va a contar los chistes malos? / ¿Quién va a reírse antes del final? / Se quedan tu risa y tu abrigo / Colgados en este lugar`,
    bridges: `
Escribe pronto, escribe largo / Que sin noticias todo es amargo`,
  },
  {
    name: 'christmas',
    words: /\b(?:navidad|villancico|reyes magos|nochebuena)\b/i,
    hook: 'Feliz Navidad',
    mood: '+',
    choruses: `
No nieva, no nieva, pero qué más da / Que ya huele a horno y a Navidad`,
    verses: `
El árbol está medio torcido / Las luces se encienden si quieren / El turrón ya ha desaparecido / Y todos señalan a Irene`,
    bridges: `
Deja la puerta sin cerrar / Que siempre hay alguien por llegar`,
  },
  {
    name: 'team',
    words: /\b(?:fútbol|equipo|estadio|club|peña|selección|barra)\b/i,
    mood: '+',
    choruses: `
Ganar o perder, lo mismo nos da / Cantamos más fuerte, y ya se verá`,
    verses: `
Tenemos un trofeo de lata / Que alguien compró en el mercado / Corremos con una alpargata / Y el otro zapato, prestado
Después del partido, la cena / Se cuenta la historia otra vez / Y cada cual jura que aquella / Entró, y que entraron tres`,
    bridges: `
De pie todo el mundo, también el portero / Que el último gol vale más que el primero`,
  },
  {
    name: 'pet',
    words: /\b(?:perr[oa]|perrit[oa]|gat[oa]|gatit[oa]|hámster|conejo|loro|caballo|cachorro)\b/i,
    isSungTo: true,
    mood: '~',
    choruses: `
Yo pago la casa, y mandas tú / Y duermo en la esquina, de norte a sur
Con esos ojitos, ¿quién dice que no? / Yo no, desde luego, desde luego yo no`,
    verses: `
Yo tuve un sofá, hace tiempo / Me queda una esquina con pelos / El resto es tu reino, tu imperio / Con migas, juguetes y cielos
Me miras con cara de nadie / Como si no hubieras sido tú / Y quedan las pruebas del crimen / Colgando a la vista, a plena luz`,
    bridges: `
Y cuando regreso, muy tarde ya / No hay nadie en el mundo que salte más`,
  },
  {
    name: 'love',
    words:
      /\b(?:canción de amor|te quiero|te amo|enamorad[oa]|mi (?:novi[oa]|espos[oa]|marido|mujer|amor|pareja)|aniversario)\b/i,
    isSungTo: true,
    mood: '+',
    choruses: `
Quédate un rato, quédate un mes / Que el mundo contigo se ve al revés
Si llueve, que llueva, me da igual / Contigo hasta un charco parece el mar`,
    verses: `
Tenía una frase perfecta / La practiqué frente al espejo / Llegaste, sonó la puerta / Y aquella frase se fue muy lejos
Me robas la manta de noche / Me robas el último pan / Y si me robaras el coche / Me iría contigo detrás`,
    bridges: `
Y cuando tengamos el pelo de nieve / Bailamos igual, aunque sea más breve`,
  },
  {
    name: 'villain',
    words: /\b(?:villan[oa]|malvad[oa]|bruja|tirano|vampir[oa]|reina oscura|maldición)\b/i,
    isTale: true,
    mood: '*',
    choruses: `
Cierra la puerta, apaga el candil / Que hay pasos que vienen, y son más de mil`,
    verses: `
No ladran los perros del pueblo / No canta de noche el reloj / Y aquello que sube la escalera / No tiene ni sombra ni voz`,
    bridges: `
Nadie pregunta cuánto costó / Y todavía se paga hoy`,
  },
  {
    name: 'party',
    words: /\b(?:fiesta|para bailar|bailar toda|discoteca|carnaval|despedida de solter[oa])\b/i,
    mood: '+',
    choruses: `
Otra canción, y nos vamos después / Llevamos diciéndolo desde las tres`,
    verses: `
Dejé los zapatos en la barra / Y el sueño colgado en el perchero / La noche se agarra a la guitarra / Y no la suelta en un mes entero`,
    bridges: `
Encienden la luz, y nadie se va / Que un último baile no hace mal`,
  },
  {
    name: 'roast',
    words: /\b(?:jef[ea]|vecin[oa]s?|suegr[oa]|compañer[oa]|cuñad[oa]|graciosa|divertid[oa]|chistosa)\b/i,
    mood: '~',
    choruses: `
Lo decimos con mucho cariño / Y con tapones, como los niños
Nadie lo dice, lo canto yo / Y luego todos dirán que no`,
    verses: `
Escribimos una carta amable / Con un «por favor» y un «qué tal» / Y cuelga enmarcada en la sala / Porque dicen que no quedó mal
Podríamos mudarnos a Roma / Podríamos llamar al alcalde / Pero esto se cuenta, se toma / Con calma, y la risa es de balde`,
    bridges: `
Y si se acabara, ¿qué haríamos hoy? / ¿De quién cantaríamos esta canción?`,
  },
  {
    name: 'own',
    words: /\b(?:gracias|agradec\w+|día (?:de la madre|del padre))\b/i,
    isSungTo: true,
    mood: '+',
    choruses: `
Te lo he dicho poco, te lo canto hoy / Que un trozo de ti es lo que soy`,
    verses: `
No tienes estatua en la plaza / Ni calle, ni placa, ni flor / Pero en los rincones de casa / Se enciende la luz con tu voz
Si sumo los días de lluvia / En que has llegado a tiempo / No hay lápiz que aguante la cuenta / Ni libro con tanto cuento`,
    bridges: `
Dirás que no es nada, dirás «qué más da» / Por eso lo canto, y cantado está`,
  },
  {
    name: 'place',
    words: /\b(?:mi (?:pueblo|ciudad|barrio|tierra)|nuestr[oa] (?:pueblo|ciudad|barrio|tierra))\b/i,
    isSungTo: true,
    mood: '+',
    choruses: `
Me fui con la maleta sin cerrar / Y en los zapatos te llevo igual`,
    verses: `
El panadero me guarda la barra / Me pregunta cuándo volví / Y suena a lo lejos una guitarra / Que juro que toca por mí`,
    bridges: `
Y un día, sin prisa, aquí volveré / Y en esta misma plaza me sentaré`,
  },
  {
    name: 'tale',
    words: NEVER,
    isTale: true,
    mood: '*',
    choruses: `
Lo cuentan de noche, lo cuentan bajito / Y siempre le añaden un pedacito
Cuéntalo otra vez, y cuéntalo lento / Que falta la luna, que falta el viento`,
    verses: `
Se apaga el farol de la plaza / Se acercan las sillas al bar / Y el viejo que nunca habla / Hoy tiene ganas de hablar
La arena borró las huellas / La lluvia borró la señal / Pero hay quien las ve todavía / Cuando el viento sabe a sal`,
    bridges: `
Y si no fue así, fue casi igual / Que toda verdad necesita sal`,
  },
  {
    name: 'thing',
    words: NEVER,
    mood: '+',
    choruses: `
Hay quien le canta al sol y al mar / Yo a esto le vengo a cantar`,
    verses: `
El mundo tiene reyes y guerras / Y mil canciones de amor / Y yo, que no entiendo de tierras / Le canto a esto, y mejor
Se ríen, y no me importa / Al principio me reí yo también / Después, una noche muy corta / Lo vi por fin, y lo vi bien`,
    bridges: `
Y si me preguntan por qué canté / Diré que por esto, y lo sé`,
  },
];
