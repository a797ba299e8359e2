import { useEffect, useState } from 'react';
import { useLocation } from 'react-router';
import { BackButton } from '#core/controls/BackButton.tsx';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone } from '#line';

/** Stands in place of a page that cannot be drawn, until the participant goes on to another one. */
export function UnshownPage({ retry }: { retry: () => void }) {
  const t = useTexts();
  const { pathname, search } = useLocation();
  const address = pathname + search;
  const [failed] = useState(address);
  useEffect(() => {
    if (address !== failed) retry();
  }, [address, failed, retry]);
  return (
    <>
      {isPhone && <BackButton />}
      <p role="alert">{t('error.default')}</p>
    </>
  );
}
