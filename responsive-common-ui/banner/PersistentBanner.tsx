import { useState } from 'react';
import { classes } from '../components/classes.ts';
import { picture, stroke } from '../components/icon/Icon.ts';
import { currencyText } from '../components/renderers/currencyText.ts';
import { KOL_COLORS } from '../tokens/tokens.ts';
import type { BannerAppName } from './bannerConstants.ts';
import styles from './PersistentBanner.module.css';

/** Stands in for the logo of a company that has none. */
const OFFICE = picture(
  32,
  stroke(
    'M6 27V8l11-4v23M17 12l9 3v12M3 27h26M11 12v.1M11 17v.1M11 22v.1M21.5 19v.1M21.5 23v.1',
    KOL_COLORS.TERTIARY_TEXT,
    2,
  ),
);

export interface PersistentBannerProps {
  /** Where the banner is shown. */
  appName: BannerAppName;
  logoUrl: string;
  onLogoClick: () => void;
  companyName?: string;
  showTotal?: boolean;
  /** A number in `currency`; a text is shown as it is. */
  totalValue?: number | string;
  totalLabel?: string;
  currency?: string;
  className?: string;
}

/** The band above a page's content: the company's logo and the total of what the participant holds. */
export function PersistentBanner({
  appName,
  logoUrl,
  onLogoClick,
  companyName = 'company logo',
  showTotal = false,
  totalValue,
  totalLabel,
  currency,
  className,
}: PersistentBannerProps) {
  const [missingLogo, setMissingLogo] = useState<string>();
  return (
    <div className={classes(styles.banner, className)} data-app={appName}>
      <button type="button" className={styles.logo} data-touch-area onClick={() => onLogoClick()}>
        <img
          src={logoUrl === missingLogo ? OFFICE : logoUrl}
          alt={companyName}
          onError={() => setMissingLogo(logoUrl)}
        />
      </button>
      {showTotal && (
        <div className={styles.total}>
          <div className={styles.label}>{totalLabel}</div>
          <div>{currencyText({ value: totalValue, fractional: 2, symbol: currency })}</div>
        </div>
      )}
    </div>
  );
}
