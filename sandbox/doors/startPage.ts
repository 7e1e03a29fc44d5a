import { html, raw } from 'hono/html';

import { flows } from '../areas/flows.ts';
import { PASSWORD } from '../customers.ts';
import type { Bank } from '../frame/Bank.ts';
import { hasFirstPassword } from '../frame/Customer.ts';
import { timeOf } from '../frame/calendar.ts';
import { written } from '../frame/money.ts';
import { directory } from '../transfers/directory.ts';

const at = (date: string | Date) => timeOf(new Date(date)).slice(0, 16).replace('T', ' ');

/** Draws the practice bank's start page: customers, sent messages, switches and clock. */
export const startPage = (bank: Bank) => html`<!doctype html>
<html lang="es">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Banco de práctica</title>
<style>${raw(STYLE)}</style>
<header>
  <h1>Banco de práctica</h1>
  <p>Todo lo que pasa acá es de mentira: probá tranquilo.</p>
  <a class="button" href="/">Abrir la app</a>
  <nav>
    <a href="#customers">Clientes</a> · <a href="#directory">A quién transferir</a> ·
    <a href="#clock">Reloj</a> · <a href="#features">Funciones</a>
  </nav>
</header>
<main>
  <section id="outbox">
    <h2>Mensajes enviados</h2>
    <p class="quiet">Acá llegan los códigos, mails y SMS de los clientes.</p>
    ${bank.outbox.messages.slice(0, 20).map(
      ({ customer, channel, subject, text, code, link, at: sent }) => html`<article>
        <p class="quiet">${channel === 'EMAIL' ? 'Mail' : channel} para <b translate="no">${customer}</b> · ${at(sent)}</p>
        <h3>${subject}</h3>
        ${code && html`<p class="code">${code}</p>`}
        <p>${text}</p>
        ${link && html`<a href="${link}">Abrir el enlace</a>`}
      </article>`,
    )}
  </section>

  <section id="customers">
    <h2>Clientes</h2>
    <p class="quiet">La contraseña de todos es <b>${PASSWORD}</b>.</p>
    ${bank.customers.map(
      (customer) => html`<article>
        <h3 translate="no">${customer.username}</h3>
        <p>${customer.situation}</p>
        <p class="quiet">
          ${customer.firstName} ${customer.lastName} · DNI ${customer.documentNumber}
          ${!hasFirstPassword(customer) && ' · eligió su propia contraseña'}
        </p>
        ${bank.ledger
          .of(customer.username)
          .map(
            ({ alias, balance, currency }) =>
              html`<p class="quiet"><span translate="no">${alias}</span> · ${written(balance, currency)}</p>`,
          )}
      </article>`,
    )}
  </section>

  <section id="directory">
    <h2>A quién transferir</h2>
    <p class="quiet">Cuentas de otros bancos, por alias o CBU. Los alias de los clientes de este banco están en «Clientes».</p>
    ${directory.map(
      ({ alias, cbu, situation }) => html`<article>
        <h3 translate="no">${alias}</h3>
        <p>${situation}</p>
        <p class="quiet">${cbu}</p>
      </article>`,
    )}
  </section>

  ${bank.guides.map(
    ({ title, text, rows = [], switches = [] }) => html`<section>
      <h2>${title}</h2>
      ${text && html`<p class="quiet">${text}</p>`}
      ${switches.map(
        ({ name, label }) => html`<label>
          <input type="checkbox" role="switch" data-switch="${name}" ${bank.isOn(name) && 'checked'}>${label}
        </label>`,
      )}
      ${rows.map(
        (row) => html`<article>
          <h3>${row.title}</h3>
          ${row.text && html`<p>${row.text}</p>`}
          ${row.detail && html`<p class="quiet">${row.detail}</p>`}
          ${row.picture && html`<img src="${row.picture}" alt="${row.title}">`}
        </article>`,
      )}
    </section>`,
  )}

  <section id="clock">
    <h2>Reloj</h2>
    <p>En el banco son las <b>${at(bank.clock.now())}</b>. Si lo cambiás, la app pide ingresar de nuevo.</p>
    <div class="row">
      <button data-post="clock" data-days="1">Un día más</button>
      <button data-post="clock" data-days="30">Treinta días más</button>
    </div>
  </section>

  <section>
    <h2>Volver a empezar</h2>
    <p>Borra todo lo que hiciste y deja al banco como el primer día, a la hora real.</p>
    <button class="danger" data-post="reset">Reiniciar el banco</button>
  </section>

  <section id="features">
    <h2>Funciones</h2>
    <p class="quiet">Apagá una función para ver el aviso que muestra la app.</p>
    ${flows.of(bank).map(
      ({ flow, name, enabled }) =>
        name &&
        html`<label>
        <input type="checkbox" role="switch" data-flow="${flow}" ${enabled && 'checked'}>${name}
      </label>`,
    )}
  </section>
</main>
<script src="/sandbox/page.js"></script>
</html>`;

const STYLE = `
  * { box-sizing: border-box }
  body { margin: 0; font: 16px/1.45 system-ui, sans-serif; background: #f4f6fb; color: #22252d }
  header { padding: 24px 16px; background: #4262ff; color: #fff; text-align: center }
  nav { margin-top: 16px } nav a { color: #fff }
  h1, h2, h3, p { margin: 0 0 8px }
  h1 { font-size: 28px } h2 { font-size: 20px } h3 { font-size: 16px }
  main { columns: 340px 3; column-gap: 16px; max-width: 1200px; margin: auto; padding: 16px }
  section { break-inside: avoid; margin-bottom: 16px; padding: 16px; background: #fff; border-radius: 16px; overflow-wrap: anywhere }
  #outbox { max-height: 600px; overflow: auto }
  article { padding: 10px 0; border-top: 1px solid #e6e9f1 }
  article p { margin-bottom: 2px }
  .quiet { color: #636a7b; font-size: 14px }
  .code { font-size: 28px; font-weight: 700; letter-spacing: 3px; color: #4262ff }
  .row { display: flex; flex-wrap: wrap; gap: 8px }
  .button, button { display: inline-block; padding: 10px 18px; border: 0; border-radius: 24px; background: #e7ebff; color: #2b46cf; font: inherit; font-weight: 600; text-decoration: none; cursor: pointer }
  .danger { background: #ffe9e9; color: #b3261e }
  img { display: block; width: 100%; max-width: 280px; margin: 8px auto; image-rendering: pixelated }
  label { display: flex; align-items: center; gap: 10px; padding: 8px 0; border-top: 1px solid #e6e9f1 }
  input[type=checkbox] { flex: none; width: 20px; height: 20px; accent-color: #4262ff }
`;

// Messages appear by themselves, so that nobody has to reload while waiting for a code.
export const startScript = `
  const send = (door, body) => fetch('/sandbox/' + door, {
    method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body),
  });
  document.addEventListener('click', async ({ target }) => {
    const { post, days } = target.closest('[data-post]')?.dataset ?? {}; // translators wrap a button's text
    if (!post) return;
    const { now } = await (await fetch('/sandbox/clock')).json();
    await send(post, days ? { now: new Date(Date.parse(now) + days * 86400000) } : {});
    await fetch('/sandbox/sessions', { method: 'DELETE' }); // an open app would mix old and new days
    location.reload();
  });
  document.addEventListener('change', ({ target }) => {
    if (target.dataset.switch) send('switches', { name: target.dataset.switch, on: target.checked });
    if (target.dataset.flow) send('flows', { flow: target.dataset.flow, enabled: target.checked });
  });
  let shown = document.querySelector('#outbox').innerHTML; // remembered, since browsers may translate the page
  setInterval(async () => {
    const page = new DOMParser().parseFromString(await (await fetch('/sandbox')).text(), 'text/html');
    const fresh = page.querySelector('#outbox');
    if (fresh.innerHTML === shown) return;
    shown = fresh.innerHTML;
    document.querySelector('#outbox').replaceWith(fresh);
  }, 2000);
`;
