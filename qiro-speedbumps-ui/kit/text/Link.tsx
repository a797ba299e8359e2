import styles from './Link.module.css';

export interface LinkProps {
  src: string;
  text: string;
  /** Told the address before the browser follows it. */
  onClick?: (src: string) => void;
  dataTestId?: string;
}

/** A link to an address. */
export function Link({ src, text, onClick, dataTestId }: LinkProps) {
  return (
    <a
      className={styles.link}
      href={src}
      title={text}
      data-testid={dataTestId}
      onClick={() => onClick?.(src)}
    >
      {text}
    </a>
  );
}
