/*
 * Shows articles in a slider that the link in the section's heading moves on. The heading and the
 * slider are siblings in effect, so the link reaches the slider through a ref to its handle.
 */
import { fillPlaceholders } from '@zek/responsive-common-ui/text';
import { useRef } from 'react';
import type { ListedArticle } from '#core/content/article.ts';
import { SectionBlock } from '#core/sections/SectionBlock.tsx';
import { Slider, type SliderHandle } from '#core/slider/Slider.tsx';
import { Teaser } from '#core/teaser/Teaser.tsx';
import { useTexts } from '#core/texts/useTexts.ts';

/** The articles to read next, one at a time. */
export function UpNext({ heading, articles }: { heading: string; articles: readonly ListedArticle[] }) {
  const t = useTexts();
  const slider = useRef<SliderHandle>(null);
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (articles.length === 0) return null;
  const title = fillPlaceholders(t('upnext.title'), { 0: heading });
  // With a single article there is nothing to move to, so the link gets no text.
  const headingLink = {
    text: articles.length > 1 ? t('global.shownext.label') : '',
    onFollow: () => slider.current?.move(1),
  };
  return (
    <SectionBlock heading={title} headingLink={headingLink}>
      <Slider ref={slider} label={title} items={articles} wraps>
        {(article) => (
          <div className="teaser__slide">
            <Teaser article={article} place="upNext" />
          </div>
        )}
      </Slider>
    </SectionBlock>
  );
}
