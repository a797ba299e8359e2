/*
 * Lets the pie chart library draw into a div that React itself leaves empty. After mounting, the
 * effect hands the amounts to the library once, and the library later calls back with a segment's
 * index to get its tooltip as a DOM node. New data or colours reach the drawing only through a new
 * mount, which ChartDonut forces by changing the key.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { pageElement } from '../../pie-chart/drawElement.ts';
import { pieChart } from '../../pie-chart/pieChart.ts';
import { amountText, type ChartEntry, shareText, totalOf } from './donutFigures.ts';

interface DonutRingProps {
  id: string;
  data: readonly ChartEntry[];
  colorPalette: readonly string[];
  money: { code: string; multiplier: number };
  size: number;
}

/** The ring of a donut, drawn once. Each segment has a tooltip. */
export function DonutRing({ id, data, colorPalette, money, size }: DonutRingProps) {
  const place = useRef<HTMLDivElement>(null);

  // As an effect event it reads the props of the latest render. The key in ChartDonut leaves out
  // the money, so a new multiplier or code shows in the tooltips without the ring being drawn
  // again.
  const describe = useEffectEvent((index: number): Node => {
    const { type = '', value, link = '' } = data[index] ?? {};
    const amount = Number(value) || 0;
    const typeKey = type.replaceAll(' ', '');
    const mark = `homepage-donut-item-${typeKey}-currency`;
    const bullet = pageElement('span', { class: 'homepage-donut-bullet' });
    bullet.style.background = colorPalette[index] ?? '';
    return pageElement(
      'div',
      { class: 'homepage-donut-tooltip' },
      bullet,
      pageElement(
        'div',
        { class: 'homepage-donut-item' },
        pageElement(
          'a',
          { href: link, 'data-dctype': 'link', 'data-unique': `MyHoldingsSummary/${typeKey}` },
          `${type}: ${shareText(amount, totalOf(data))}`,
        ),
        pageElement(
          'div',
          {},
          'Value: ',
          pageElement('span', { 'data-unique': `${mark}-value` }, amountText(amount, money)),
          ' ',
          pageElement('span', { 'data-unique': `${mark}-code` }, `(${money.code})`),
        ),
      ),
    );
  });

  const draw = useEffectEvent(() => {
    // Masked amounts arrive as an empty list, which leaves the div blank but keeps its size.
    if (data.length === 0) return;
    pieChart({ node: () => place.current })
      .use(['tooltips', 'divider', 'donut'])
      .category('type')
      .value('value')
      .colorPalette(colorPalette)
      .enterAnimation(true)
      .tooltipPosition('inside')
      .tooltipRenderer((_datum: unknown, index: number) => describe(index))
      .update(data.map(({ type, value }) => ({ type: `${type}:`, value: Number(value) || 0 })));
  });
  // The empty dependency list makes this run on mount only, when the ref already holds the div.
  useEffect(() => draw(), []);

  return <div ref={place} id={id} style={{ width: size, height: size }} />;
}
