import { CHAT_WIDGET_HOST, CHAT_WORKSPACE } from '@/constants/config';

const workspace = JSON.stringify(CHAT_WORKSPACE);

/** The script that loads the widget after the page. Calls to the widget are queued until it is there. */
const loader = `
  const widget = (...call) => widget.q.push(call);
  widget.q = [];
  window.chatWidget = widget;
  const load = () => {
    const script = document.createElement('script');
    script.async = true;
    script.src = ${JSON.stringify(`${CHAT_WIDGET_HOST}widget/`)} + ${workspace};
    document.body.append(script);
  };
  if (document.readyState === 'complete') load();
  else addEventListener('load', load);
`;

/** The page that holds the widget, and says how to reopen it once it was closed. */
export const chatDocument = `<!doctype html>
<html lang="es">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>
  p { position: fixed; top: 50%; left: 0; right: 0; text-align: center; font-family: sans-serif; opacity: 0; transition: opacity 0.5s }
  p.show { opacity: 1 }
</style>
<p>Click en el icono para abrir el chat</p>
<script>${loader}</script>
</html>`;

/** The script that opens the chat in `chatDocument`. */
export const openChatWidget = `
  setTimeout(() => {
    try {
      chatWidget('boot', { workspace: ${workspace} });
      chatWidget('show');
      chatWidget('onHide', () => document.querySelector('p').classList.add('show'));
    } catch (error) {
      alert('No pudimos cargar el chat: ' + error.message);
    }
  }, 500);
  true;
`;
