/** What the sign-in client loads from Google to talk to its own frame: here without a network. */
(() => {
  /** `other` is the window at the far end. */
  function connect(other) {
    const handlers = {};
    const waiting = [];
    addEventListener('message', async ({data, source}) => {
      if (source !== other()) return;
      if (data.answers !== undefined) waiting[data.answers]([data.result]);
      if (data.name === undefined) return;
      const result = (await handlers[data.name]?.(data.content)) ?? {status: 'ACK'};
      other().postMessage({answers: data.id, result}, '*');
    });
    return {
      register: (name, handler) => (handlers[name] = handler),
      send: (name, content, onAnswer) =>
        other().postMessage({name, content, id: waiting.push(onAnswer) - 1}, '*'),
      restyle: async () => undefined,
      ping: async () => undefined,
    };
  }

  async function open({url, where}, onOpen) {
    const frame = document.createElement('iframe');
    frame.src = url;
    frame.hidden = true;
    await new Promise(resolve => {
      frame.onload = resolve;
      where.append(frame);
    });
    return onOpen(connect(() => frame.contentWindow));
  }

  const context = {open, getParentIframe: () => connect(() => parent)};
  window.gapi = {load: (_name, {callback}) => callback(), iframes: {getContext: () => context}};
  window[new URL(document.currentScript.src).searchParams.get('onload') ?? 'gapi_onload']();
})();
