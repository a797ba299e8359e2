import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { fillPlaceholders } from '../text/index.ts';
import { escapeValues } from './escapeMarkup.ts';
import { SafeContent } from './SafeContent.tsx';

test('formatting stays, and neither the text nor what is filled in can run anything', async () => {
  const markup = fillPlaceholders(
    '<b onclick="alert(1)">{company}</b><script>alert(1)</script> <a href="javascript:alert(1)">terms</a>',
    escapeValues({ company: '<img src=x onerror=alert(1)> & Sons' }),
  );
  const { container } = await render(<SafeContent as="p" markup={markup} />);
  expect(container.innerHTML).toBe(
    '<p><b>&lt;img src=x onerror=alert(1)&gt; &amp; Sons</b> <a>terms</a></p>',
  );
});

test('what a page needs to find its elements stays, and the page may change them before they show', async () => {
  const markup =
    '<div id="first" class="cell"><a href="/a/b">a</a><video class="film" data-player="{\'id\': 1}" onplay="alert(1)"></video></div>';
  const prepare = (content: DocumentFragment) => {
    for (const link of content.querySelectorAll('a')) link.href = `#${link.getAttribute('href')}`;
  };
  const { container } = await render(<SafeContent markup={markup} prepare={prepare} />);
  expect(container.innerHTML).toBe(
    `<div>${markup.replace(' onplay="alert(1)"', '').replace('"/a/b"', '"#/a/b"')}</div>`,
  );
});
