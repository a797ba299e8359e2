/*
 * Draws a button that reloads the page, and a list with a single record.
 */
import { Button, List, RDefault } from '@zek/responsive-common-ui';
import { createRoot } from 'react-dom/client';

createRoot(document.body).render(
  <>
    <Button label="Reload" onClick={() => location.reload()} />
    <List uniqueId="records" data={[{ value: 'Grant' }]} rowDecorator={<RDefault />} recordHeight={88} />
  </>,
);
