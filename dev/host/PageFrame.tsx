import type { Ref } from 'react';
import { enlargeText } from './enlargeText.ts';
import { microFrontends, type OpenPage, pageAddress } from './microFrontends.ts';
import styles from './PageFrame.module.css';
import type { Situation } from './situation.ts';

interface PageFrameProps {
  page: OpenPage;
  situation: Situation;
  title: string;
  ref: Ref<HTMLIFrameElement>;
}

/** A partner page leaves it to the phone app how high its frame is. */
function showWholePartner(page: Window): void {
  const setIframeHeight: unknown = Reflect.get(page, 'setIframeHeight');
  if (typeof setIframeHeight === 'function') setIframeHeight(page.innerHeight);
}

/** The web view with one page of a micro-frontend, or a notice where this release has none. */
export function PageFrame({ page, situation, title, ref }: PageFrameProps) {
  const address = pageAddress(page, situation);
  if (address) {
    return (
      <iframe
        ref={ref}
        className={styles.frame}
        src={address}
        title={title}
        onLoad={({ currentTarget: { contentDocument, contentWindow } }) => {
          if (contentDocument) enlargeText(contentDocument, Number(situation.textSize) / 100);
          if (contentWindow) showWholePartner(contentWindow);
        }}
      />
    );
  }
  return (
    <div className={styles.missing}>
      <h2>{microFrontends[page.appName]?.title ?? page.appName}</h2>
      <p>This release has no such page.</p>
      {page.route && <code>{page.route}</code>}
    </div>
  );
}
