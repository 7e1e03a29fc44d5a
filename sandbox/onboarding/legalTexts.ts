import { table } from '../frame/table.ts';

const page = (title: string, ...paragraphs: string[]) => `<!doctype html>
<html lang="es"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>body { margin: 16px; font: 14px/1.5 system-ui, sans-serif; color: #333 } h1 { font-size: 16px } p { margin: 0 0 12px }</style>
<h1>${title}</h1>
${paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join('\n')}
</html>`;

/** The legal texts for applicants, by the type that the app requests. */
export const legalTexts = table<string>({
  'init-app': page(
    'Términos y condiciones de la apertura',
    '<b>1. Qué aceptás.</b> Estas condiciones regulan el pedido de una caja de ahorro en pesos y otra en dólares desde la app de Lumo.',
    '<b>2. Quién puede pedirla.</b> Personas mayores de 18 años con DNI argentino vigente. Cada persona puede tener una sola cuenta.',
    '<b>3. Tus datos.</b> Usamos las fotos de tu DNI y de tu cara solo para comprobar tu identidad. Podés pedir que los corrijamos o los borremos.',
    '<b>4. Costo.</b> Abrir y mantener la cuenta no tiene cargo. Los precios de cada servicio están en el anexo, que podés leer antes de terminar.',
    '<b>5. Mientras tanto.</b> Si dejás el pedido a medias, guardamos lo que hiciste por 7 días. Después lo borramos.',
    '<b>6. Cuándo empieza.</b> La cuenta existe desde que te lo confirmamos. Podés arrepentirte sin costo dentro de los 10 días hábiles.',
    '<b>7. Reclamos.</b> Nos encontrás en la app y por teléfono. También podés acudir al organismo de defensa del consumidor.',
  ),
  renaper: page(
    'Consentimiento para validar tu identidad',
    'Autorizás a Lumo a confrontar tus datos, las fotos de tu DNI y las de tu cara con el Registro Nacional de las Personas.',
    'La consulta sirve solo para comprobar que sos vos quien abre la cuenta. El Registro no recibe información sobre tus productos.',
    'Podés retirar el consentimiento cuando quieras. Sin él no podemos abrir una cuenta a distancia.',
  ),
});
