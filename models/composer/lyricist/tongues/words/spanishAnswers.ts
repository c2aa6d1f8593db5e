import { parseFactResponses } from '../answers';

/** Same format as `germanAnswers.ts`. */
export const SPANISH_FACT_RESPONSES = parseFactResponses(String.raw`
carn[eé]t de conducir|examen de conducir
Los conos respiran al fin / El examinador pide un café / Y tiembla un poquito el jardín

hoy cumple[sn]? \d
Las velas no caben en el pastel / El horno pregunta si es un error / Y ya se derrite un poco la miel

habla(?:s)? (?:demasiado|mucho|sin|todo|por)
El té se enfría, la oreja arde / El reloj ya no quiere escuchar / Y se toma aire, quizá, más tarde

colecciona
Los bolsillos llegan a la rodilla / No queda sitio en la ventana / Y tiene su nombre cada cosilla

otra ciudad|distancia|lejos
El tren ya conoce nuestros besos / La luna hace turno de noche / Y caben dos mundos en dos pañuelos

tráfico|atasco
Me adelanta un caracol, y saluda / Me sé de memoria esa matrícula / Y ya tengo aquí hasta la muda

\blunes\b
Estaba sentado en la escalera / Con su maleta y su café / Y dijo «Hola», como si nada fuera

carrera\b
Los otros pararon a merendar / A hablar del tiempo, a atarse un zapato / Y la meta se puso a esperar

nunca (?:sonr|ríe)
Probamos un chiste, probamos dos / Se vino abajo el edificio / Y apenas se oyó un amago de tos

nos conocemos desde|amig[oa]s desde
Partimos el pan y la merienda / Un patín y la misma rodilla / Y no hay quien nos compre ni nos venda

quieres? ser
Ya tiene su casco, que es de cartón / Se ensaya despacio en el pasillo / Y se saluda desde el balcón

no quieres? dormir|nunca (?:quieres? )?duerm
.+*~El duende del sueño está cansado / Subió tres veces la escalera / Y al final él mismo se ha acostado

impuestos|formulario|factura
Busco el recibo del mes de abril / Está en un zapato, está en el pan / Y aún me queda la hoja mil

matemáticas|examen|deberes|tarea
Yo miro la hoja, la hoja me mira / El lápiz ya se fue a descansar / Y la equis suspira, suspira

máquina|impresora|computadora|ordenador|móvil|celular|wifi|internet|despertador
La apago, la enciendo, le pido perdón / Parpadea tres veces, muy amable / Y hace otra vez lo que quiere el botón

teje|tejer|cose\b
Las mangas me llegan a la rodilla / Hay gorros para toda la calle / Y el frío se queda en la otra orilla

tienes? \d+ años
Las velas no caben ya en la tarta / Harán falta dos, y una escalera / Y el número, quien quiera, lo descarta

olvidé
Estaba en rojo en el calendario / Estaba pegado en la nevera / Y yo lo leía, y a diario

café
La taza humea, no hay prisa ya / La cuchara da otra vuelta / Y lo demás muy lejos está

\bmar\b|playa|\bolas?\b
El agua se acerca, se quita el sombrero / Nos moja los pies sin preguntar / Y se lleva una chancla al extranjero

lluvia|llueve|otoño|nieve|niebla
El paraguas tiene un agujero / El charco conoce mi pie / Y es hermoso igual, si soy sincero

verano|\bsol\b|vacaciones
El helado corre más que la mano / El reloj se ha quedado en un cajón / Y en los libros hay arena del verano

\bluna\b|estrellas?|noche
Se queda despierta toda la calle / Un gato pasea por el tejado / Y no falta nada, ni un solo detalle

lava|friega|limpia|platos|basura|ordena
La torre de platos ya tiene nieve / Allí vive alguien, nos dice adiós / Y nadie la toca, y nadie se atreve

quem.{0,40}(?:carne|comida|arroz|cena|salsa|pan\b)|asador|parrilla|barbacoa
El humo saluda a los vecinos / Los bomberos ya traen el pan / Y todos repiten, con vino

(?<!nunca )cocin|paella|arroz|tortilla|pastel|croquetas|sopa|empanad
La casa se llena de gente / Que sólo pasaba a saludar / Y nadie se va fácilmente
-Y queda en la casa el aroma / Repito el puñado de sal / Y pongo tu plato, por si se asoma

chiste|\bríe|reír|\brisa
Sabemos de sobra el final / Y nos reímos un poco antes / Que un chiste de casa no sale mal

calcetin|zapatos?\b
Con rayas, lunares y un agujero / Y dicen más de mí que yo / Por eso los saco del cajón primero

conoci|encontra
Un poco de suerte, un poco de viento / Un sitio vacío, una frase al azar / Y mira hasta dónde llegó aquel momento

despiert|madrug|mañana
El sol todavía se está peinando / La luna me mira con compasión / Y alguien en pijama va protestando

trueno|tormenta
.El cielo sólo cambia los muebles / Arrastra una silla, un sillón / Y luego se acuesta, y ya no se mueve
Que truene, que truene, que estoy a tu lado / El cielo sólo mueve un sillón / Y pronto estará todo ordenado

oscur|monstruo
.Lo oscuro es el día que está descansando / Guardó los colores en un cajón / Y el sol por la puerta los va sacando

elefante|león|leones|osit|peluche|conejit|dinosaurio|jirafa
.Y vienen en fila, con pasos de lana / Se quitan los grandes zapatos / Y beben la luna por la ventana
Y cabe uno grande en el pasillo / Si dobla la oreja un poquito / Y guarda la trompa en un bolsillo

te fuiste|murió|falleci
-Y quedan las cosas tal como estaban / La puerta, la manta, el reloj / Y el hueco en la tarde en que me esperabas

extrañ|echo de menos|falta
-Lo digo bajito, por si me oyes / Lo digo al abrir y al cerrar / Lo digo de día, lo digo de noche

dominó|cartas|mus\b|ajedrez|parchís|trampa
La mesa ya sabe cómo termina / Ponemos nosotros el café / Y habrá revancha, en la cocina

gol|fútbol|perdemos|pierden|partido|último lugar
La culpa es del sol, la culpa es del viento / Del césped, del árbitro, del balón / Y el domingo otra vez, con más aliento

cantamos|nunca nos rendimos|seguimos|rendi
Y quien no se sabe la letra, la inventa / Y quien no la inventa, la hace sonar / Que aquí el silencio no trae cuenta

bail
La escoba es pareja, la sala es salón / La lámpara marca el compás / Y el barrio se asoma por el balcón

\bcantas?\b(?!.*\b(?:mal|fatal|desafin\w*|noches?|ducha)\b)
Y hasta la radio se calla, ya ves / La calle se para y sonríe / Y pide que suene la misma otra vez

\bvendes?\b|\bmercado\b
Y huele a domingo la calle entera / El puesto de al lado tiene celos / Y ya hay una fila en la acera

canta|guitarra|música|trompeta|ruido|taladr|tambor
Las tazas tiemblan en el armario / El gato se muda a otro hogar / Y así es el concierto diario

jardín|tomate|flores|plantas|huert
Las plantas escuchan, y crecen deprisa / Los caracoles piden perdón / Y huele la tarde a tierra y a brisa

espera|puerto|barco|marinero|vuelve
*El faro se cansa, la bruma se sienta / Las olas no saben mentir / Y cada barco de lejos se cuenta
*La mar tiene cartas que nunca ha leído / Las guarda debajo de la sal / Y el viento regresa, también perdido

oficina|trabaj|reunión|correo
El café se enfría, la tarde se va / Los lunes se quedan a dormir / Y alguien pregunta si falta ya

llegas? tarde|tarde a|impuntual
Decimos las siete, pensando en las nueve / La sopa ya sabe esperar / Y llega el postre, y nadie se mueve

llaves|gafas|lentes|olvid|pierdes? (?:todo|sus|tus)
Estaban en la nevera, detrás del queso / O encima de una cabeza / Y toda la casa buscando por eso

ronca
Tiembla la casa, se mueve el colchón / Las ovejas se han ido de viaje / Y ya hasta el vecino se sabe el son

roba|se come|jamón
La prueba del crimen está en el bigote / La cara, de no saber nada / Y el plato vacío, como un islote | alive
*Se nota tan sólo por la mañana / Que falta algo, y no se sabe qué / Y queda un silencio en la ventana

niet[oa]s|hij[oa]s|niñ[oa]s
Y nadie se quiere marchar a casa / Hay dulces en cada bolsillo / Y el tiempo en esa cocina no pasa

muda|se va|te vas|vivir a
Tres cajas esperan junto a la entrada / En una pone «no sé qué» / Y nadie se atreve a decir casi nada

dejó|dejaste|se fue con|abandon|engañ
-Y no lo ponía en ningún contrato / Quedé con la taza en la mano / Mirando la puerta durante un rato

miedo|teme
Y todo el valor, que es mucho y es bueno / Se mete debajo del sofá / Y espera a que el mundo esté más sereno
.Yo guardo la puerta, yo guardo el pasillo / Los miedos se quitan el sombrero / Y caben los tres en un solo bolsillo

años (?:casad|junt|trabaj)|\d años
Se dice muy pronto, se cuenta despacio / Son muchas mañanas y un solo café / Y aún queda en la casa bastante espacio

dragón|caballero|espada|reina|rey\b
*El casco le aprieta, el caballo protesta / La espada la tiene que devolver / Y el mapa termina en plena cuesta

\b(?:amas?|amaba|adoras?|adoraba|gustan?|encantan?)\b
Se nota en los ojos, se nota en la voz / Se nota a dos calles de aquí / Y no hay quien lo pare, ni el mismo reloj

.
Se lo conté a la peluquera / Le dije: «Que quede entre tú y yo» / Y ya lo sabe la ciudad entera
El cartero lo vio al pasar / Dejó las cartas, se sentó / Y no se quería marchar
Lo he contado una vez, y dos, y tres / Y siempre me sale lo mismo / Aunque lo cuente del revés
-Lo digo en voz baja, por no romperlo / Lo digo a la taza, lo digo al mantel / Y hay noches en que me cuesta creerlo
Lo saben en casa, lo sabe el barrio / Lo cuentan hasta en el bar / Y debería estar en el diccionario
Quien lo ha visto una vez, no lo olvida / Y quien no, que lo venga a ver / Son esas cosas que tiene la vida
No sale en los libros, no está en la prensa / No hay premio ni diploma ni flor / Y es más importante de lo que se piensa
-Me quedo en silencio cuando lo pienso / La lluvia da vueltas a la casa / Y el cuarto de pronto parece inmenso
-Y eso se queda, aunque pase el tiempo / Como una luz en el pasillo / Que nadie apaga, ni sopla el viento
.La luna lo escucha, lo guarda y sonríe / Lo arropa con hilos de plata / Y deja que el viento, bajito, lo guíe
.Ya todo se acuesta, ya todo se calla / Mañana estará donde estaba / La noche lo envuelve como una toalla
*Se oye si sube la niebla del río / Se oye si doblan campanas / Y a quien lo vio todo le entra el frío
*Lo vio la lechuza, lo vio la luna / Las dos se quedaron sin voz / Y no hay otra historia como ninguna
`);
