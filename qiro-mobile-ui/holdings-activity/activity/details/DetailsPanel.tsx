import { BackToTop } from '@zek/responsive-common-ui';
import { FieldsSkeleton } from '@zek/responsive-common-ui/records';
import { ScrollArea } from '@zek/responsive-common-ui/scroll-area';
import { type ReactNode, useRef } from 'react';
import { ButtonRow } from '#core/buttons/ButtonRow.tsx';
import { t } from '#core/texts/index.ts';
import styles from './DetailsPanel.module.css';

interface DetailsPanelProps {
  children: ReactNode;
  isLoading: boolean;
  /** How many fields the placeholder shows while the details load. */
  skeletonFields: number;
  /** Stand in a bar below the details. */
  buttons?: ReactNode;
  /** Puts the buttons below each other. */
  isCascade?: boolean;
  /** Offers a button back to the top, for details that may be long. */
  backToTop?: boolean;
}

/** The details of a record: what scrolls, above the buttons that act on it. */
export function DetailsPanel({
  children,
  isLoading,
  skeletonFields,
  buttons,
  isCascade = false,
  backToTop = false,
}: DetailsPanelProps) {
  const boxReference = useRef<HTMLDivElement>(null);
  return (
    <div className={styles.panel}>
      <div className={styles.body}>
        <ScrollArea ref={boxReference} aria-label={t('common.details')} className={styles.details}>
          {isLoading ? <FieldsSkeleton numberOfFields={skeletonFields} /> : children}
        </ScrollArea>
        {backToTop && <BackToTop elementRef={boxReference} />}
      </div>
      {buttons && (
        // Hidden, not left out: a cancel button has to remember that it failed while the list loads anew.
        <ButtonRow className={styles.buttons} data-cascade={isCascade || undefined} hidden={isLoading}>
          {buttons}
        </ButtonRow>
      )}
    </div>
  );
}
