import type { CryptoLearningNote } from '@/services/CryptoService.types';

const glossary = `¡Hola, Lumer! El mundo cripto tiene un idioma propio. La buena noticia es que se aprende rápido: con unas pocas palabras vas a poder leer una cotización, entender una noticia y decidir con más tranquilidad. Guardá esta nota y volvé cuando la necesites.

## Las palabras que más vas a escuchar

**Criptomoneda.** Es dinero digital que no emite ningún banco central. Existe como un registro compartido entre miles de computadoras, que se controlan unas a otras. Ese registro se llama *blockchain*, o cadena de bloques: cada operación queda anotada en un bloque, y nadie puede borrarla ni cambiarla después. Por eso se puede enviar valor de una persona a otra sin que un tercero tenga que dar fe.

**Bitcoin.** Fue la primera criptomoneda, en 2009, y sigue siendo la más conocida. Su cantidad tiene un tope: nunca va a haber más de 21 millones. No hace falta comprar uno entero. Se divide en cien millones de partes, que se llaman *satoshis*, y podés empezar con el monto que quieras.

**Stablecoin.** Es una criptomoneda *estable*: está pensada para valer siempre lo mismo que otra cosa, casi siempre un dólar. USD Coin es un ejemplo. Sirve para quien quiere las ventajas de lo digital sin los saltos de precio de las demás. Estable no quiere decir garantizada: su valor depende de que quien la emite tenga de verdad los dólares que la respaldan.

**Altcoin.** Así se llama a todas las que no son Bitcoin. La palabra junta *alternative* y *coin*. Ether y Litecoin son altcoins, y hay miles más. Algunas tienen años y un uso claro; otras nacen y desaparecen en pocos meses. Antes de elegir una, averiguá para qué sirve y quién está detrás.

**Token.** Es una ficha digital que vive en la cadena de bloques de otra moneda. Puede representar dinero, un lugar en un juego, una entrada o una obra de arte. Toda moneda tiene su propia cadena; un token usa una prestada.

**Trading.** Es comprar y vender seguido para aprovechar las subas y bajas de precio. Pide tiempo, conocimiento y nervios firmes. No es lo mismo que invertir a largo plazo, y la mayoría de las personas que empieza pierde dinero. Si recién arrancás, no hace falta que lo hagas.

**Volatilidad.** Es cuánto y con qué velocidad se mueve un precio. En las criptomonedas es alta: un mismo día pueden subir o bajar más que una acción en un mes. No es buena ni mala por sí sola, pero hay que tenerla en cuenta antes de poner dinero que vas a necesitar pronto.

### ¿Dónde se guardan?

**Wallet.** Es la billetera donde están tus criptomonedas. En realidad no guarda monedas, sino las claves que demuestran que son tuyas. Hay de dos tipos:

***Hot wallet***, o billetera caliente: está conectada a internet. Es cómoda, porque comprás y vendés en el momento, desde el celular.

***Cold wallet***, o billetera fría: está desconectada, por ejemplo en un aparato parecido a un pendrive. Es más lenta para operar y más difícil de atacar a distancia.

**Clave pública.** Es como tu CBU: la compartís para que te envíen criptomonedas. Con ella nadie puede sacar nada.

**Clave privada.** Es como tu contraseña: quien la tiene puede mover todo. *Nunca se comparte*, ni con un amigo, ni con alguien que dice ser del banco. Si se pierde, no hay forma de recuperarla.

Cuando operás desde Lumo no tenés que ocuparte de las claves: las guarda nuestro socio, y vos entrás con tu usuario, como siempre. Igual conviene saber qué son, para reconocer un engaño. **Nadie de Lumo te va a pedir una clave, ni un código, por teléfono, por mail o por redes.**

Y un último consejo: si una propuesta promete ganancias seguras, desconfiá. En este mundo no existen.

¿Escuchaste una palabra que no está en la lista? Contanos en la comunidad online de Lumo: siempre hay otro Lumer con ganas de explicarla.`;

const profiles = `No hay una criptomoneda *mejor* que las demás, Lumer. Hay una que va mejor con vos: con el tiempo que tenés, con lo que querés lograr y, sobre todo, con cuánto te preocupa ver bajar un número en la pantalla. Estas son las cuatro que podés comprar en Lumo, ordenadas de la más tranquila a la más movida.

### Si sos una persona cautelosa

Querés cuidar lo que tenés y dormir en paz. Mirá **USD Coin**. Es una *stablecoin*: está pensada para valer siempre alrededor de un dólar, así que su precio en pesos se mueve más o menos como el dólar. No vas a ganar de golpe, y tampoco vas a perder de golpe.

Es una buena puerta de entrada: aprendés a comprar, a vender y a leer tus movimientos sin sobresaltos. Recordá que estable no es lo mismo que garantizada.

### Si sos una persona moderada

Aceptás algo de riesgo, siempre que puedas esperar. Podés combinar una base de USD Coin con una parte de **Litecoin**. Nació en 2011, dos años después de Bitcoin y con la misma idea, pero con operaciones más rápidas y baratas. Tiene muchos años de historia, aunque su precio sube y baja bastante.

Una forma simple de hacerlo es comprar *siempre el mismo monto, una vez por mes*. Así no tenés que adivinar cuál es el mejor día: algunas veces vas a comprar caro, otras barato, y el promedio trabaja para vos.

### Si sos una persona arriesgada

Pensás en años, y una baja fuerte no te hace vender. Las dos más grandes son para vos. **Bitcoin** es la más conocida y la que más gente usa como reserva de valor, porque su cantidad es limitada. **Ether** es la moneda de Ethereum, una red donde funcionan miles de aplicaciones: su valor depende también de cuánto se usa esa red.

Las dos tuvieron años de subas enormes, y otros en los que perdieron ***más de la mitad*** de su precio. Nadie sabe cuándo llega cada cosa.

Sea cual sea tu estilo, hay tres reglas que sirven siempre:

**Invertí solo lo que no vas a necesitar.** El alquiler, las cuotas y los ahorros para una urgencia van aparte.

**No pongas todo en una sola moneda.** Si una cae, las otras ayudan.

**Decidí antes de empezar** cuánto estás dispuesto a perder, y anotalo. Cuando el precio se mueve rápido, es difícil pensar con calma.

¿Todavía no sabés cuál es tu estilo? Pasá por la comunidad online de Lumo y leé cómo empezaron otros Lumers. Después decidí con tu propia cabeza: la experiencia de otra persona no es un consejo para vos.`;

const afterBuying = `¡Felicitaciones, Lumer! Ya tenés tu primera criptomoneda. Seguro que ahora mirás la cotización a cada rato. Es normal, y se pasa. Mientras tanto, hay dos preguntas que conviene contestar con calma: cuánto tiempo la vas a tener, y cuánto riesgo querés correr.

### ¿Y ahora qué hago?

La primera respuesta es: *nada, si no hace falta*. Comprar fue una decisión; quedarse también lo es. Lo que sigue depende del plazo que pensaste.

**A corto plazo**, es decir, días o pocas semanas, el precio puede ir para cualquier lado. Si vas a necesitar ese dinero pronto, una baja te puede obligar a vender en el peor momento. Para plazos así suele ir mejor algo estable.

**A mediano plazo**, unos meses, conviene mirar una vez por semana y no una vez por hora. Elegí un día, revisá cómo viene y seguí con tu vida.

**A largo plazo**, un año o más, las subas y bajas de cada día pesan menos. Es el plazo en el que más gente encontró sentido a invertir en cripto. También es el que más paciencia pide, y tampoco asegura una ganancia.

El riesgo va de la mano del plazo. Una manera sencilla de medirlo es imaginar que mañana tu inversión vale *la mitad*. ¿Podrías esperar? Entonces el monto está bien para vos. ¿Te arruinaría el mes? Entonces invertiste de más, y vender una parte no es un fracaso: es ordenarte.

Si querés sumar, hacelo de a poco y con un monto fijo. Si querés probar otra moneda, empezá con una cantidad chica. Y si alguien te recomienda *entrar ya*, porque mañana va a ser tarde, ***no entres***: el apuro es la herramienta preferida de quien quiere engañarte.

### ¿Cuándo puedo vender?

**Cuando quieras.** El mercado cripto no cierra nunca: funciona de día, de noche, los domingos y los feriados. Si un sábado a las tres de la mañana necesitás tus pesos, los tenés.

Vender desde Lumo lleva tres pasos. Entrás a tu moneda, tocás *Vender* y escribís cuánto. Antes de confirmar vas a ver la cotización y los pesos que vas a recibir. Esa cotización vale unos segundos, porque el precio se mueve todo el tiempo; si se vence, pedís otra y listo.

Al confirmar, **los pesos se acreditan en el momento** en tu caja de ahorro. Podés usarlos enseguida: para pagar, para transferir o para dejarlos ahí. También podés vender solo una parte y quedarte con el resto.

Cada compra y cada venta tiene su comprobante. Guardalos: te sirven para saber cuánto ganaste o perdiste de verdad, y para tu declaración de impuestos.

Antes de vender, preguntate *por qué* lo hacés. Si llegaste a tu objetivo, si necesitás el dinero o si cambió tu plan, son buenas razones. Si es solo porque hoy bajó, respirá, cerrá la app y volvé a mirar mañana.

¿Querés saber cómo lo hacen otros Lumers? En la comunidad online de Lumo se habla de esto todos los días.`;

const saving = `Ahorrar es guardar para después. Invertir es poner ese ahorro a trabajar, sabiendo que puede salir bien o mal. Con las criptomonedas podés hacer las dos cosas, Lumer, siempre que sepas cuál de las dos estás haciendo.

### ¿Se puede ahorrar en cripto?

Sí, con una **stablecoin** como USD Coin, que busca valer siempre un dólar. Podés comprar desde montos chicos, a cualquier hora, y volver a pesos cuando los necesites. Es útil para juntar de a poco para un viaje o una compra grande.

Con Bitcoin, Ether o Litecoin ya no hablamos de ahorro, sino de **inversión**: su precio puede crecer mucho, y también caer mucho, en poco tiempo.

### ¿Qué riesgo corro?

El principal es que, cuando quieras vender, tu moneda valga *menos que cuando la compraste*. Nadie lo puede evitar, y ningún organismo garantiza lo que invertís en cripto. Para que no te quite el sueño:

**Separá primero tu fondo de emergencia**, en pesos o en dólares.

**Empezá con poco** y sumá a medida que aprendés.

**Repartí** entre monedas distintas.

**No te endeudes** para comprar. Nunca.

Y desconfiá de quien te prometa una ganancia fija. Si tenés dudas, preguntá en la comunidad online de Lumo antes de decidir. Tomarte un día más para pensarlo no te va a costar nada.`;

/** The articles about crypto-currencies, in the order of their cards. */
export const cryptoLearningNotes: CryptoLearningNote[] = [
  { learningType: 'BITCOIN', title: 'Glosario para entender de cripto', readingTime: 3, content: glossary },
  { learningType: 'WHATSISBLOCKCHAIN', title: '¿Qué cripto va con vos?', readingTime: 2, content: profiles },
  {
    learningType: 'CASHVSCRYPTO',
    title: 'Ya compré cripto, ¿y ahora?',
    readingTime: 1,
    content: afterBuying,
  },
  {
    learningType: 'WHATOTHERCRYPTOS',
    title: 'Ahorrar e invertir en cripto',
    readingTime: 1,
    content: saving,
  },
];
