/*
 * Renders markup in a browser and looks at the resulting DOM: what cleaning removes, what it must
 * leave for the page, and which frames survive. The last test taps links and follows them through
 * window messages, the address and the default action of the click. It switches the stored handler
 * midway, so its two halves depend on their order.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { writeStorage } from '../host/index.ts';
import { fillPlaceholders } from '../text/index.ts';
import { escapeValues } from './escapeMarkup.ts';
import { LinkSender } from './LinkSender.ts';
import { SafeContent } from './SafeContent.tsx';

test('formatting stays, and neither the text nor what is filled in can run anything', async () => {
  const markup = fillPlaceholders(
    '<b onclick="alert(1)">{company}</b><script>alert(1)</script> <a href="javascript:alert(1)">terms</a>',
    escapeValues({ company: '<img src=x onerror=alert(1)> & Sons' }),
  );
  const { container } = await render(<SafeContent as="p" markup={markup} />);
  // The company's own tag shows as text because it was escaped before it was filled in. The second
  // link loses its address but not its element, and without an address it gets no `target` either.
  expect(container.innerHTML).toBe(
    '<p><b>&lt;img src=x onerror=alert(1)&gt; &amp; Sons</b> <a>terms</a></p>',
  );
});

test('what a page needs to find its elements stays, and the page may change them before they show', async () => {
  const markup =
    '<div id="first" class="cell"><a href="/a/b">a</a><video class="film" data-player="{\'id\': 1}" onplay="alert(1)"></video></div>';
  // This runs before links are set to open beside the page. The address starts with "#" by then,
  // so the link gets no `target` or `rel`, and the expected markup has none.
  const prepare = (content: DocumentFragment) => {
    for (const link of content.querySelectorAll('a')) link.href = `#${link.getAttribute('href')}`;
  };
  const { container } = await render(<SafeContent markup={markup} prepare={prepare} />);
  expect(container.innerHTML).toBe(
    `<div>${markup.replace(' onplay="alert(1)"', '').replace('"/a/b"', '"#/a/b"')}</div>`,
  );
});

test('a text neither asks for a PIN nor restyles or covers the page', async () => {
  const { container } = await render(
    <SafeContent
      markup={`Terms<style>button { display: none }</style><form action="https://thief.example">Your PIN <input name="pin">
        <button>Send</button></form><p style="position: fixed; color: red;">Agreed</p>`}
    />,
  );
  expect(container.querySelector('form, input, button, style')).toBeNull();
  // Only `position` is taken out of an inline style; the colour beside it shows that the rest
  // stays.
  expect(container.querySelector('p')?.getAttribute('style')).toBe('color: red;');
});

test('a text that may have frames shows those of other sites, in a sandbox', async () => {
  const markup = ['https://films.example/1', 'http://films.example/2', '/page', 'javascript:alert(1)']
    .map((address) => `<iframe src="${address}" srcdoc="<script>alert(1)</script>"></iframe>`)
    .join('');
  const { container } = await render(
    <>
      <SafeContent markup={markup} />
      <SafeContent markup={markup} hasFrames />
    </>,
  );
  const frames = [...container.querySelectorAll('iframe')];
  // One frame is left of eight: the first text may have none, and the second keeps only the https
  // address of another site. Adding `srcdoc` to the address also proves that attribute gone.
  expect(frames.map(({ src, srcdoc }) => src + srcdoc)).toEqual(['https://films.example/1']);
  expect(frames[0]?.sandbox).toContain('allow-scripts');
  expect(frames[0]?.sandbox).not.toContain('allow-top-navigation');
});

test('a tapped link opens in the phone app, or beside the page where there is none', async () => {
  const postMessage = vi.fn();
  Object.assign(window, { phoneApp: { postMessage } });
  writeStorage('handler', 'phoneApp');
  window.location.hash = '/order';
  onTestFinished(() => {
    window.location.hash = '';
  });
  const { getByText } = await render(
    <LinkSender value="transactionUI">
      <SafeContent
        markup={`<a href="https://terms.example/a"><b>Terms</b></a> <a href="#the%20end">End</a> <a href="#/other">Other</a>
          <p id="the end" style="margin-top: 3000px">Last words</p>`}
      />
    </LinkSender>,
  );
  // "End" comes last because its scrolling is checked next. Its address is found only after
  // decoding, as "the%20end" is no id but "the end" is.
  for (const name of ['Terms', 'Other', 'End']) await getByText(name).click();
  await expect.element(getByText('Last words')).toBeInViewport();
  expect(postMessage.mock.calls.map(([message]) => message)).toEqual([
    expect.objectContaining({
      appName: 'transactionUI',
      action: 'url',
      value: { url: 'https://terms.example/a', external_browser: false },
    }),
  ]);
  // With a sender, even a link that looks like a route is prevented, so "#/other" has not changed
  // the address.
  expect(window.location.hash).toBe('#/order');

  // The page alone has nobody to ask, but may be listened to.
  writeStorage('handler', 'self');
  const heard = vi.fn(({ data }: MessageEvent) => data.action);
  window.addEventListener('message', heard);
  onTestFinished(() => window.removeEventListener('message', heard));
  // The array reads `defaultPrevented` first and only then prevents the click, so the mock returns
  // what `followLink` had decided while no new tab opens during the test.
  const open = vi.fn((event: Event) => [event.defaultPrevented, event.preventDefault()][0]);
  window.addEventListener('click', open, { once: true });
  await getByText('Terms').click();
  expect(open).toHaveReturnedWith(false);
  await vi.waitFor(() => expect(heard).toHaveReturnedWith('url'));
  await expect.element(getByText('Terms').element().closest('a')).toHaveAttribute('target', '_blank');
});
