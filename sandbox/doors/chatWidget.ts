/** Replaces the customer service's widget: shows the chat over the whole page, and a button that reopens it. */
export const chatWidget = `(() => {
  const page = document.createElement('iframe');
  const button = document.createElement('button');
  const heard = [];
  page.src = new URL('/sandbox/chat', document.currentScript.src);
  page.title = 'Chat';
  page.style = 'position:fixed;inset:0;width:100%;height:100%;border:0;background:#fff';
  button.style = 'position:fixed;right:16px;bottom:88px;width:48px;height:48px;border:0;border-radius:24px;background:#4262ff;color:#fff;font-size:20px';
  const show = (open) => {
    page.hidden = !open;
    button.textContent = open ? '×' : '…';
    button.setAttribute('aria-label', open ? 'Cerrar el chat' : 'Abrir el chat');
    if (!open) for (const tell of heard) tell();
  };
  button.onclick = () => show(page.hidden);
  const calls = { boot: () => document.body.append(page, button), show: () => show(true), onHide: (tell) => heard.push(tell) };
  const waiting = window.chatWidget?.q ?? [];
  window.chatWidget = (name, ...given) => calls[name]?.(...given);
  for (const call of waiting) window.chatWidget(...call);
})();`;
