/*
 * Renders a row of links, each with a coloured bullet, from plain data that chartEntries has
 * prepared.
 */
import type { ComponentProps } from 'react';
import './Legend.css';

export interface LegendItem {
  type: string;
  link: string;
  color: string;
  key: string | number;
}

/**
 * The children are data, not elements, which is why the type of the div's own children is left
 * out. Other div attributes pass through to the outer element.
 */
export interface LegendProps extends Omit<ComponentProps<'div'>, 'children'> {
  children: readonly LegendItem[];
}

/** What the colours of the charts stand for, with the way there. */
export function Legend({ children, className = '', ...rest }: LegendProps) {
  return (
    <div {...rest} className={`homepage-legend ${className}`}>
      {children.map(({ key, type, link, color }) => (
        <a
          key={key}
          href={link}
          className="homepage-legend-item"
          data-dctype="link"
          data-unique={`MyHoldingsSummary/${type.replaceAll(' ', '')}/`}
        >
          <span className="homepage-legend-bullet" style={{ background: color }} />
          <span className="homepage-legend-text">{type}</span>
        </a>
      ))}
    </div>
  );
}
