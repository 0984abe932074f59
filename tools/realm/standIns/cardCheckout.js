// What the card provider's script is to the page. It asks for no card: a button is all it takes to pay with test money.
(() => {
  const origin = new URL(document.currentScript.src).origin;

  async function call(path, clientSecret) {
    const response = await fetch(`${origin}/api/stand-ins/card/${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ clientSecret }),
    });
    if (!response.ok) throw new Error('The checkout could not be reached.');
    return response.json();
  }

  function element(tag, style, text = '') {
    const node = document.createElement(tag);
    node.style.cssText = style;
    node.textContent = text;
    return node;
  }

  function button(text, colors) {
    const shape = 'flex:1;padding:12px;border:1px solid;border-radius:6px;font:inherit;font-weight:700;cursor:pointer;';
    const node = element('button', shape + colors, text);
    node.type = 'button';
    return node;
  }

  async function checkoutFor(clientSecret, onComplete) {
    const { title, usdCents } = await call('show', clientSecret);
    const box = element('div', 'display:grid;gap:16px;padding:4px;font-size:16px;line-height:1.4');
    const head = element('div', 'display:flex;justify-content:space-between;gap:16px;font-size:20px;font-weight:700');
    head.append(element('span', '', title), element('span', '', `$${(usdCents / 100).toFixed(2)}`));
    const note = element('p', 'margin:0;opacity:.85', 'Test money. Nothing real is paid.');
    const said = element('p', 'margin:0;min-height:1.4em');
    said.setAttribute('role', 'status');
    const pay = button('Pay', 'background:#2f6b3a;border-color:#5da46a;color:#fff');
    const decline = button('Decline', 'background:#4a2a24;border-color:#8a5246;color:#fff');
    const row = element('div', 'display:flex;gap:12px');
    row.append(pay, decline);
    box.append(head, note, row, said);

    pay.addEventListener('click', async () => {
      pay.disabled = decline.disabled = true;
      said.textContent = 'Paying…';
      try {
        await call('pay', clientSecret);
        onComplete?.();
      } catch (error) {
        said.textContent = error.message;
        pay.disabled = decline.disabled = false;
      }
    });
    decline.addEventListener('click', () => {
      said.textContent = 'The card was declined. Nothing has been paid.';
    });
    return {
      mount(selector) {
        document.querySelector(selector)?.replaceChildren(box);
        pay.focus();
      },
      destroy: () => box.remove(),
    };
  }

  window.Stripe = () => ({
    createEmbeddedCheckoutPage: async ({ fetchClientSecret, onComplete }) =>
      checkoutFor(await fetchClientSecret(), onComplete),
    initEmbeddedCheckout: ({ clientSecret, onComplete }) => checkoutFor(clientSecret, onComplete),
  });
})();
