import { useEffect, useState } from 'react';
import { Icon } from '#core/icons/Icon.tsx';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone } from '#line';
import './BackToTop.css';

/** How far down a page must be scrolled, in pixels. */
const FAR_DOWN = 1024;

/** Floats over a long page and leads back to its top. */
export function BackToTop() {
  const t = useTexts();
  const [isVisible, setVisible] = useState(false);

  useEffect(() => {
    const onScroll = () => setVisible(window.scrollY >= FAR_DOWN);
    window.addEventListener('scroll', onScroll, { passive: true });
    return () => window.removeEventListener('scroll', onScroll);
  }, []);

  if (!isVisible) return null;
  return (
    <button
      type="button"
      className="backToTop__base"
      aria-label={t('backtotop.label')}
      onClick={() => window.scrollTo({ top: 0, behavior: 'smooth' })}
    >
      <Icon iconType={isPhone ? 'arrowback' : 'arrowup'} unique="backToTop" />
      {!isPhone && t('backtotop.label')}
    </button>
  );
}
