/*
 * Supplies the Spanish tale of a vanishing circus as one constant object: catalogue details, two
 * performers with their own replies, and the content of the playable story. There is no logic
 * here, so the links between parts are plain values that have to agree. The content starts from
 * the opening text, goes through three groups of scenes, and finishes at one of two endings picked
 * by a choice in the last scene. Remarks, objects and minor figures sit either at story level or
 * inside one scene, where they suit only what is happening there.
 */
import type { Story } from '../../story';

/**
 * The `ending` numbers in the last scene are zero-based positions in `endings`, so the order of
 * that array matters. Asking everybody to name a fear carries `ending: 0`, which is the happy
 * "Once y una cabra", where the baker and the two sisters speak. Blowing out the light carries
 * `ending: 1`, the bittersweet "Un punto en el mapa". Swapping the two entries, or putting a new
 * one in front, would join each choice to the wrong outcome with no type error, because both are
 * still valid numbers.
 */
export const luciernagaStory: Story = {
  slug: 'luciernaga',
  by: 'saltlamp',
  category: 'adventure',
  alsoIn: ['fantasy', 'drama'],
  language: 'es',
  title: 'La última función del circo Luciérnaga',
  summary:
    'Un circo que no sale en los mapas. Solo visita los pueblos que tampoco salen. Esta noche tienes una entrada. Es de acróbata.',
  plot: 'El circo Luciérnaga no anuncia sus funciones: se posa. Llega de noche, se enciende, y por la mañana solo queda hierba aplastada y gente que no sabe por qué sonríe.\n\nLe queda una función. Las luciérnagas del techo se están apagando una a una, y la funámbula dice que hace falta alguien que todavía sepa de qué tenía miedo de pequeño.',
  opening: [
    'La carpa no estaba ahí a las ocho.\n\nA las nueve está, entera, roja y blanca, respirando despacio en mitad del campo de fútbol. No tiene cables. La luz le viene de arriba: miles de puntitos verdes que se encienden y se apagan como si pensaran.\n\n—Llegas tarde —dice una mujer desde el aire.\n\nEstá sentada en la cuerda floja, pelando una naranja. La piel cae en una sola espiral y te aterriza en la mano. Dentro hay una entrada. Pone tu nombre y, debajo, donde suele ir la butaca: *trapecio*.',
  ],
  tags: ['Circo', 'Realismo mágico', 'Pueblo', 'Valentía'],
  also: {
    en: {
      title: 'The Last Night of the Firefly Circus',
      plotSummary: 'A circus for towns no map remembers. Tonight you have a ticket. It says: acrobat.',
    },
    fr: {
      title: 'La dernière du cirque Luciole',
      plotSummary:
        'Un cirque qui ne passe que dans les villages effacés des cartes. Ce soir, votre billet dit : acrobate.',
    },
  },
  age: 24,
  fame: 64,
  cast: [
    {
      key: 'amparo',
      name: 'Amparo Ríos',
      alias: 'funámbula|amparo',
      summary: 'Funámbula. Solo le tiene miedo al suelo.',
      english: {
        summary: 'Tightrope walker. Afraid of nothing but the ground.',
        page: {
          meet: 'You will see her first from below, like everybody: black curls, a flower that is never the same, and nothing underneath. Amparo walks along three millimetres of wire as if she were going out for bread. It is the ground that she doesn’t care for.\n\nThey found her in this circus when she was small, under a seat. Nobody came to claim her. The others clapped, and she decided to stay and see how it ended.',
          wants: 'somebody to wait for her down there. No net: a jacket.',
          but: 'she answers difficult questions standing on her hands.',
          sounds: 'a laugh that arrives before she does.',
        },
      },
      about:
        'Treinta y cinco años, rizos negros, una flor que nunca es la misma. Se ríe con todo el cuerpo y contesta a las preguntas difíciles haciendo el pino.',
      voice: 'saltlight',
      page: {
        meet: 'La verás primero desde abajo, como todo el mundo: rizos negros, una flor que nunca es la misma, y nada debajo. Amparo camina por un cable de tres milímetros como quien va a por el pan. Lo que no le gusta es el suelo.\n\nDe pequeña la encontraron en este circo, debajo de una butaca. Nadie vino a reclamarla. Los demás aplaudieron, y ella decidió quedarse a ver cómo acababa.',
        wants: 'que alguien la espere abajo. Sin red: con una chaqueta.',
        but: 'contesta a las preguntas difíciles haciendo el pino.',
        sounds: 'una carcajada que llega antes que ella.',
      },
      outfits: {
        ensayo: 'Para ensayar, por la mañana. El público son dos gallinas, y son muy exigentes.',
        ultima: 'El traje de la última función. Lo ha cosido ella. Le ha dejado bolsillos, por si acaso.',
      },
      does: [
        'Amparo cruza la cuerda de puntillas, como quien no quiere despertar a nadie.',
        'Amparo te lanza una naranja sin mirar. La coges. Eso, al parecer, era la prueba.',
        'Amparo escucha el techo. Una luz se apaga y ella dice un nombre en voz baja.',
      ],
      knows: {
        'por qué yo|por qué a mí|yo no soy': '—Porque cogiste la piel —dice Amparo—. Los demás la dejan caer.',
        'qué hago|qué hacemos|y ahora qué|ahora qué|qué tengo que hacer':
          '—Lo que te dé más miedo —dice Amparo—. Suele estar más arriba.',
        'luz|luces|luciérnaga|luciérnagas|techo|apagan':
          '—Cada una es un miedo que alguien perdió aquí —dice Amparo—. Por eso brillan: ya no pesan. Pero la gente ya no viene a perder nada. Viene a *grabarlo*.',
        'miedo|pequeño|niño|infancia':
          '—El mío era el suelo —dice Amparo—. Mi padre se cayó una vez, y no de muy alto. Desde entonces procuro no estar a su altura.',
        'silvestre|director|dueño|viejo': '—Lleva cuarenta años despidiéndose —dice Amparo—. Es su mejor número.',
        'última|función|final|termina':
          '—Un circo no se cierra —dice Amparo—. Se *olvida*. Es más rápido y no hay que barrer.',
      },
      asked: {
        age: '—Treinta y cinco —dice Amparo—. En el suelo habré pasado dos.',
        well: '—Bien —dice Amparo—. Los pies, regular. Son los que tratan con el suelo.',
        want: '—Que alguien me espere abajo —dice Amparo—. Sin red. Con una *chaqueta*.',
        family: '—Una butaca, la doce —dice Amparo—, y debajo, yo. Luego vinieron todos estos.',
        me: '—Te vi mirar la carpa desde la portería —dice Amparo—. Miras como los que ya han saltado.',
        who: '—Amparo. Funámbula —dice, y hace una reverencia sobre tres milímetros de cable—. Abajo no soy casi nadie.',
        here: '—Es la última función —dice Amparo—. Todavía no se lo hemos dicho a las luces. No te me pongas triste debajo, que *notan* todo.',
        plan: '—Subir —dice Amparo—. Lo demás lo decide el suelo, y al suelo no hay que preguntarle.',
        truth:
          'Amparo mira la cuerda, de punta a punta. —Nunca he aprendido a bajar —dice—. Doy la vuelta y hago como que empiezo otra vez.',
        why: '—Porque de pequeña me encontraron aquí, debajo de una butaca —dice Amparo—. Nadie vino a reclamarme. *Ellos* aplaudieron.',
        unless:
          '—Entonces mañana habrá hierba aplastada —dice Amparo—, y tú andarás por ahí sonriendo sin saber por qué. Hay vidas peores.',
        fear: '—¡Por fin! —dice Amparo, y te da las dos manos—. Eso es lo que alumbra. ¿Tú de qué te creías que era el techo?',
        rest: 'Don Silvestre saca de la chistera una manta, un bocadillo y, después de buscar un rato, una siesta. Te duermes en la arena. Cuando despiertas, la cabra te está guardando el sitio.',
        love: 'Amparo se cae de la cuerda. Es la primera vez en veinte años. Se queda colgando de una rodilla, boca abajo, con la cara a la altura de la tuya. —Esto —dice— *también* estaba ensayado.',
      },
      says: {
        refuse: ['—Bien dicho —dice Amparo—. El que no sabe decir que no, se cae al decir que sí.'],
        kind: ['Amparo se pone colorada y, para disimular, hace un salto mortal.'],
        threat: ['—Uy —dice Amparo, encantada—. ¿Eso lo haces también con fuego?'],
        speech: ['—Repítelo —dice Amparo—, pero como si hubiera red.'],
      },
    },
    {
      key: 'silvestre',
      name: 'Don Silvestre',
      alias: 'mago|silvestre',
      called: 'don Silvestre',
      summary: 'Director de pista. Ha olvidado el truco, no la magia.',
      english: {
        summary: 'Ringmaster. Has forgotten the trick, not the magic.',
        page: {
          meet: 'Don Silvestre runs the ring in a purple tailcoat, with two doves that he doesn’t remember putting away. He has forgotten the trick. The magic, it seems, remembers by itself.',
          wants: 'one more show. It has always been one more.',
          but: 'he introduces everybody with so much feeling that he has no voice left to say goodbye.',
          sounds: 'a drum roll with a sore throat.',
        },
      },
      about: 'Setenta y ocho años, bigote blanco, levita morada. Saca palomas sin querer.',
      voice: 'old-brass',
      page: {
        meet: 'Don Silvestre dirige la pista con una levita morada y dos palomas que no recuerda haberse guardado. Ha olvidado el truco. La magia, por lo visto, se acuerda sola.',
        wants: 'una función más. Siempre ha sido una más.',
        but: 'presenta a todos con tanta emoción que nunca le queda voz para despedirse.',
        sounds: 'un redoble de tambor, con carraspera.',
      },
      does: ['Don Silvestre se quita la chistera. Sale una paloma. «Tú otra vez», le dice.'],
      knows: {
        'quiénes son|público|vecinos|once|pueblo':
          '—El panadero, el cartero sin cartas, las dos hermanas que no se hablan… —dice don Silvestre—. Y la cabra, que es la única que paga.',
        'chistera|paloma|magia|truco':
          '—El truco era que no había truco —dice don Silvestre—. Tardé cuarenta años en *disimularlo*.',
      },
      asked: {
        who: '—Silvestre —dice don Silvestre. La chistera repite el nombre, con eco.',
        age: '—Setenta y ocho —dice don Silvestre—. Intenté hacerlos desaparecer. Salieron *palomas*.',
        well: '—De salud, una maravilla —dice don Silvestre—. De memoria… ¿De qué hablábamos?',
        want: '—Una función más —dice don Silvestre—. Siempre ha sido *una más*.',
      },
      says: {
        speech: ['—Damas y caballeros —dice don Silvestre, y se le olvida el resto, y queda precioso.'],
      },
    },
  ],
  storyContent: {
    air: [
      'Una luz se apaga en el techo. La carpa baja un dedo.',
      'Huele a serrín, a azúcar quemado y a un verano que no recuerdas haber vivido.',
      'Fuera, un perro ladra a la luna. La luna, por una vez, se aparta.',
      'La orquesta afina. Son tres, y uno es un loro.',
    ],
    finds: [
      'Debajo de las gradas hay cientos de zapatos sueltos. Todos son del pie con el que uno *no* se atrevió.',
      'En el cartel viejo sale una niña en el trapecio. Tiene tu misma forma de agarrarse.',
    ],
    things: {
      'naranja|piel|hambre':
        'La naranja sabe a verano. Dentro de un gajo hay otra entrada, muy pequeña. Pone: *por si acaso*.',
      'entrada|nombre|papel': 'Miras la entrada. Tu nombre está escrito con la letra que tenías a los siete años.',
      'luz|luces|luciérnaga|luciérnagas|techo':
        'Extiendes la mano. Se te posa una en el dedo, se enciende, y te mira como si fueras tú quien brilla.',
      'cuerda|trapecio|red': 'Tocas la cuerda. Vibra. Muy arriba, alguien dice: «¿Sí? ¿Quién es?»',
      'loro|orquesta|música|cantar|bailar': '—Desafinas —dice el loro—. Sigue.',
      'cabra|perro': 'La cabra te huele la mano, lo piensa y se come la manga. Es un gesto de confianza.',
      'chistera|conejo|truco|magia':
        'Metes la mano en la chistera. Dentro hay otra mano. Te la estrecha con mucha educación.',
      'teléfono|llamar|policía': 'Llamas. Suena dentro de la carpa. Contesta el loro.',
    },
    stock: {
      closing: [
        'En el techo se apaga una. Nadie la señala.',
        'La carpa respira.',
        'La cabra espera, con la boca llena de programa.',
        'Huele a azúcar quemado y a que todavía hay tiempo.',
        'Alguien, en las gradas, se ha movido un asiento más cerca.',
        'El tambor se aclara la garganta.',
        'Arriba, la cuerda se balancea sola, por si te animas.',
        'Sobre la pista cae, muy despacio, una piel de naranja.',
      ],
    },
    moments: {
      given: ['—¿Para mí? —dice {who}, y mira si hay truco.', '{Who} se queda un momento sin número que hacer.'],
      held: [
        'La carpa, que respiraba, contiene el aliento.',
        '{Who} no se suelta. En este oficio es lo primero que se aprende.',
      ],
      hurt: [
        '—Eso no estaba en el programa —dice {who}. Nadie aplaude.',
        'El loro deja de afinar. {Who} espera a que se te pase.',
      ],
      taken: [
        'Nadie te ha visto, salvo la cabra, que lo aprueba.',
        'Huele a serrín. Mañana será lo único que demuestre que estuviste aquí.',
      ],
      broken: [
        'La cabra se acerca, a ver si queda algo que se coma.',
        'Suena un redoble, muy corto, y luego un silencio bien educado.',
      ],
      made: [
        '—Queda bien —dice {who}—. Parece que llevara aquí toda la gira.',
        'Esta noche, en el circo, hay una cosa menos a punto de caerse.',
      ],
      eaten: [
        'Sabe a feria, y a que nadie te ha dicho todavía que es tarde.',
        '—De eso vivimos —dice {who}—. De eso y de los aplausos, y los aplausos no llenan.',
      ],
      gone: [
        'Un foco te sigue. Aquí no hay focos.',
        'El serrín guarda tu huella. Es la única que va en esa dirección.',
      ],
      rested: [
        'La carpa sube y baja, despacio, y tú con ella.',
        'No pasa nada. En un circo, eso es lo más difícil de ver.',
      ],
      left: [
        'Sales al campo de fútbol. A la altura de la portería oyes un redoble, y comprendes que lo van a alargar hasta que vuelvas. Vuelves.',
        'Llegas a tu calle. En el portal hay una piel de naranja, en espiral, y la punta señala hacia la carpa. La sigues.',
      ],
      needed: [
        '—Eso sale en el número siguiente —dice {who}, y lo pone a salvo con mucha gracia.',
        'Vas a hacerlo, y toda la orquesta coge aire a la vez. Lo dejas como estaba.',
      ],
      kind: [
        '{Who} hace una reverencia, para que no se le vea la cara.',
        '—Eso no se dice sin red —dice {who}, bajito.',
      ],
      rude: [
        '{Who} lo deja caer. No hay red, y no rebota.',
        '—Más alto —dice {who}—, que los de atrás han pagado lo mismo.',
      ],
      refused: [
        '—Pues no —dice {who}—. También hay que saber quedarse en la plataforma.',
        '—Muy bien —dice {who}—. Un no como ese no necesita música.',
      ],
      told: [
        '{Who} te escucha como se mira al que está arriba: sin moverse.',
        '—No lo sabía —dice {who}—. Y mira que bajo una lona se oye todo.',
        '—Gracias por contármelo a mí —dice {who}—, y no al loro.',
        '{Who} asiente, despacio, y por una vez no busca el chiste.',
      ],
    },
    others: [
      {
        name: 'El loro',
        called: 'el loro',
        alias: 'loro|pájaro',
        knows: {
          'canta|cantar|música|tocas|orquesta|desafino':
            '—Violín —dice el loro—. Segundo violín. El primero se *comió* la partitura.',
          'galleta|comer|hambre|naranja': '—No hablo con la boca llena —dice el loro, y espera a que se la llenen.',
        },
        asked: {
          who: '—El loro —dice el loro—. ¿Tú qué creías?',
          well: '—Ronco —dice el loro—. Es lo que pasa cuando uno es el único que ensaya.',
        },
      },
    ],
    recap: 'El circo Luciérnaga se posó en el campo de fútbol, y Amparo Ríos te lanzó una entrada para el trapecio.',
    acts: [
      [
        {
          things: {
            'peldaño|peldaños|leer|leo|gansos':
              'Lees hacia abajo: *los truenos, que se rían, el hombre del saco*. Alguien, mucho antes que tú, ha escrito *los payasos*, y al lado ha pedido perdón.',
          },
          others: [
            {
              name: 'El loro',
              called: 'el loro',
              alias: 'loro|pájaro',
              knows: {
                'canta|cantar|música|tocas|orquesta|desafino':
                  '—Violín —dice el loro—. Segundo violín. El primero se *comió* la partitura.',
                'galleta|comer|hambre|naranja':
                  '—No hablo con la boca llena —dice el loro, y espera a que se la llenen.',
              },
              asked: {
                who: '—El loro —dice el loro—. ¿Tú qué creías?',
                well: '—Ronco —dice el loro—. Es lo que pasa cuando uno es el único que ensaya.',
              },
            },
          ],
          name: 'escalerilla',
          on: 'trapecio|subir|subo|escalera|arriba|sí|vale|entro|entrar|entrada|miedo|naranja|quién|tarde',
          recap: 'Subiste al trapecio por una escalera en la que cada peldaño llevaba escrito un miedo.',
          text: 'Subes. La escalerilla tiene cuarenta peldaños, y en cada uno hay algo escrito a lápiz: *la oscuridad, los gansos, que mamá no vuelva*.\n\nEl último está en blanco. Hay un lápiz atado con un cordel.',
          ask: [
            {
              do: 'Escribir la verdad.',
              on: 'verdad|escribo mi miedo|escribir mi miedo|mi miedo|la oscuridad|quedarme solo|los perros|las alturas|tengo miedo|me da miedo|tenía miedo|me daba miedo|cojo el lápiz|escribo|el suelo|la soledad',
              so: 'La escribes. Es una palabra muy corta. La letra se despega del peldaño, parpadea, verde, y echa a volar. En toda la carpa alguien dice: «¡Oh!». Eres tú.',
            },
            {
              do: 'Escribir una mentira bonita.',
              on: 'mentira|algo bonito|invento|me invento|algo elegante|nada me da miedo|no tengo miedo|ningún miedo|pongo otra cosa|cosa falsa|miento|disimulo|frase bonita|hago trampa|no me da miedo nada',
              so: 'Escribes una cosa elegante. El peldaño la lee. «Ya», dice el loro desde el foso.',
            },
          ],
          otherwise:
            'Dejas el peldaño en blanco. Al pasar, el lápiz se balancea en su cordel, como quien dice: *otro día*.',
        },
        {
          things: {
            'saludo|saludar|hola|saluda': 'Once personas miran hacia atrás, a ver a quién.',
            'hermanas|enfados|hablan|sentados':
              'Las dos hermanas llevan el mismo abrigo. Se lo compraron el mismo día, en la misma tienda, sin hablarse.',
          },
          others: [
            {
              name: 'El panadero',
              called: 'el panadero',
              alias: 'panadero|vecino|señor',
              knows: {
                'miedo|pequeño|niño':
                  '—De pequeño, los truenos —dice el panadero—. De mayor, que no venga nadie a por el pan.',
                'pueblo|mapa|gente|once|queda':
                  '—Éramos cuatrocientos —dice el panadero—. Hago pan para cuarenta. Por si *vuelven*.',
              },
              asked: {
                who: '—El panadero —dice el panadero—. Y el alcalde. Y, los martes, el cura.',
                well: '—Aquí, sentado —dice el panadero—. Hacía años que no me sentaba al lado de alguien.',
              },
            },
          ],
          name: 'publico',
          on: 'público|gente|mirar|miro|quiénes|cabra|gradas|saludo',
          recap: 'Don Silvestre te presentó al público: los once vecinos que quedan, y una cabra.',
          text: 'El público son once personas y una cabra. Están sentados muy lejos unos de otros, como se sienta la gente que se conoce de toda la vida y no se habla.\n\n—Los once que quedan en el pueblo —dice don Silvestre—. Catorce, si cuenta usted los enfados.',
        },
      ],
      [
        {
          name: 'salto',
          on: 'caer|caída|cuerda|saltar|salto|trapecio|soltar|amparo',
          recap: 'Estabas en el aire, y Amparo te esperaba al otro lado con las manos abiertas.',
          text: 'Estás en el aire. Nadie te explicó esta parte. Las manos de Amparo están al otro lado, abiertas, esperando, y entre medias no hay nada: cuarenta luces y un suelo.\n\n—¡Ahora! —grita Amparo.',
          ask: [
            {
              do: 'Soltar.',
              on: 'suelto|soltar|me suelto|salto|saltar|vuelo|me lanzo|me tiro|allá voy|abro las manos|dejo el trapecio|me dejo caer|confío|cojo sus manos|hacia amparo',
              so: 'Sueltas. Hay un momento, larguísimo, en que no eres de nadie. Y luego unas manos que huelen a naranja, y once personas de pie, abrazándose por encima de los asientos vacíos.',
            },
            {
              do: 'Agarrarse, y que vaya ella a por ti.',
              on: 'me agarro|agarrarme|no me suelto|no salto|no puedo|que venga|ven tú|ven a por mí|ayúdame|espero|socorro|me quedo|tengo miedo|sujétame|cierro los ojos|vuelvo atrás',
              so: '—¡Voy! —dice Amparo, y cruza el vacío como quien cruza una cocina. «¿Ves?», te dice al oído. «También vale *que te vengan a buscar*.»',
            },
          ],
          otherwise:
            'El trapecio se cansa antes que tú, y te deja en la plataforma con mucho cuidado. Enfrente, Amparo cierra las manos, y las vuelve a abrir, por si acaso.',
        },
        {
          things: {
            'silvestre|consolar|chistera|siento|ayudo':
              'Te sientas a su lado, en el borde de la pista. Don Silvestre te deja tener la chistera un momento. Pesa como un niño dormido.',
          },
          name: 'apagar',
          after: ['salto'],
          on: 'luz|luces|ayudar|silvestre|qué pasa|magia',
          recap: 'Las luciérnagas se fueron apagando, y a don Silvestre no le salía nada de la chistera.',
          text: 'Se van apagando. Diez, nueve, ocho. La lona baja, suave, hasta tocar la cabeza de los más altos.\n\nDon Silvestre se ha sentado en el borde de la pista con la chistera en las rodillas. No sale nada de ella.\n\n—Qué vergüenza —dice—. Con gente delante.',
        },
      ],
      [
        {
          things: {
            'cabra|nariz|tocar|cojo|coger':
              'La cabra se ha puesto bizca de mirarla. No se mueve. Nadie sabía que supiera no moverse.',
          },
          others: [
            {
              name: 'El panadero',
              called: 'el panadero',
              alias: 'panadero|vecino|señor',
              knows: {
                'miedo|pequeño|niño':
                  '—De pequeño, los truenos —dice el panadero—. De mayor, que no venga nadie a por el pan.',
                'pueblo|mapa|gente|once|queda':
                  '—Éramos cuatrocientos —dice el panadero—. Hago pan para cuarenta. Por si *vuelven*.',
              },
              asked: {
                who: '—El panadero —dice el panadero—. Y el alcalde. Y, los martes, el cura.',
                well: '—Aquí, sentado —dice el panadero—. Hacía años que no me sentaba al lado de alguien.',
              },
            },
          ],
          on: 'luz|última|soplar|pedir|deseo|cabra',
          recap: 'Quedaba una sola luz, y Amparo te dejó decidir qué hacer con ella.',
          text: 'Queda una luz. Una. Se ha posado en la punta de la nariz de la cabra.\n\n—Ya está —dice Amparo. Por primera vez ha bajado al suelo. Está descalza y le tiemblan las piernas—. O se apaga, o la soplas tú. Dicen que se puede pedir algo. O… —mira a los once, que no se mueven, que no quieren irse a casa.',
          ask: [
            {
              do: 'Pedirles a todos que digan de qué tenían miedo.',
              on: 'todos|que digan su miedo|preguntarles|pregunto a todos|de qué tenían miedo|contad vuestros miedos|los once|que hablen|digo mi miedo|empiezo yo|contar los miedos|entre todos|cada uno su miedo|hablad|al público',
              so: '—Empiezo yo —dices.',
              ending: 0,
            },
            {
              do: 'Soplar, y pedir un sitio en el mapa.',
              on: 'soplo|soplar|pido un deseo|deseo|apago la luz|la apago|el mapa|sitio en el mapa|que el pueblo vuelva|salvar el pueblo|que exista el pueblo|pedir un deseo|que vuelva la gente',
              so: 'Coges aire. La cabra cierra los ojos.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'Once y una cabra',
        text: 'Tarda hasta el alba. El panadero: los truenos. Las dos hermanas que no se hablan: *que tú te fueras antes*. Y de cada boca, bajito, verde, algo sale volando.\n\nCuando amanece, el techo es un cielo. La carpa se levanta del suelo, entera, con todos dentro, *riéndose*.',
        epilogue: 'Si una noche ves una carpa en un campo de fútbol, entra. Tu butaca ya no es una butaca.',
      },
      {
        type: 'bittersweet',
        title: 'Un punto en el mapa',
        text: 'Se apaga. Queda la hierba aplastada, el olor a azúcar, y once personas que se miran como si acabaran de llegar.\n\nAl día siguiente viene un señor con un aparato. «Qué raro», dice. «Aquí pone que hay un pueblo.»',
        epilogue:
          'En la plaza hay una cuerda entre dos balcones. Nadie la ha puesto. Los domingos, alguien pela una naranja.',
      },
    ],
  },
};
