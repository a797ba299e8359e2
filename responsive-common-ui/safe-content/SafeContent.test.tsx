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
