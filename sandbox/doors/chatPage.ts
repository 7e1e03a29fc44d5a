import { html } from 'hono/html';

/** The practice bank's chat. In a release, it is the page of the real customer service. */
export const chatPage = html`<!doctype html>
<html lang="es">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Chat</title>
<style>
  body { margin: 0; height: 100dvh; display: flex; flex-direction: column; font: 16px/1.4 system-ui, sans-serif; background: #f4f6fb; color: #22252d }
  ol { flex: 1; overflow: auto; margin: 0; padding: 16px; list-style: none; display: flex; flex-direction: column; gap: 8px }
  li { max-width: 80%; padding: 10px 14px; border-radius: 16px; background: #fff; overflow-wrap: anywhere }
  li.mine { align-self: flex-end; background: #4262ff; color: #fff }
  form { display: flex; gap: 8px; padding: 12px; background: #fff }
  input { flex: 1; min-width: 0; font: inherit; padding: 10px 14px; border: 1px solid #c9cfdd; border-radius: 24px }
  button { font: inherit; border: 0; border-radius: 24px; padding: 10px 18px; background: #4262ff; color: #fff }
</style>
<ol aria-live="polite"><li>¡Hola! Soy el chat de práctica. ¿En qué te ayudo?</li></ol>
<form><input aria-label="Tu mensaje" placeholder="Escribí tu mensaje" autocomplete="off" required><button>Enviar</button></form>
<script src="/sandbox/chat/page.js"></script>
</html>`;

export const chatScript = `
  const list = document.querySelector('ol');
  const field = document.querySelector('input');
  const say = (text, mine) => {
    const item = document.createElement('li');
    item.textContent = text;
    if (mine) item.className = 'mine';
    list.append(item);
    item.scrollIntoView();
  };
  document.querySelector('form').onsubmit = (event) => {
    event.preventDefault();
    say(field.value, true);
    field.value = '';
    setTimeout(() => say('Gracias por escribirnos. En el banco real, acá te responde una persona.'), 600);
  };
`;
